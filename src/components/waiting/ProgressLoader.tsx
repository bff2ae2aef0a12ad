import { ActivityIndicator } from 'react-native';
import { Layer } from '@/components/sheets/Layer';
import { Color } from '@/theme/color';

/** Blocks the whole screen during a wait that only the caller can end. */
export const ProgressLoader = ({ isVisible }: { isVisible: boolean }) => (
  <Layer
    isVisible={isVisible}
    position="centre"
    motion="fade"
    duration={150}
    backdropColor={Color.OVERLAY_COLOR}
    label="Please wait"
  >
    <ActivityIndicator size="large" color={Color.PRIMARY_GREEN} accessibilityLabel="Loading" />
  </Layer>
);
