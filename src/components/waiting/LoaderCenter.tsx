import { ActivityIndicator, View } from 'react-native';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';

/** Fills the place of a page that is still loading. */
export const LoaderCenter = () => (
  <View style={commonComponentStyle.loaderCenterContainer}>
    <ActivityIndicator size="large" color={Color.PRIMARY_GREEN} accessibilityLabel="Loading" />
  </View>
);
