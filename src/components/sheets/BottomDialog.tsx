import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appWindow } from '@/platform/window';
import { dialogStyle } from '@/theme/dialogStyle';
import { Layer } from './Layer';

interface BottomDialogProps {
  isVisible: boolean;
  onClose: () => void;
  label?: string;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white box at the bottom edge, as high as its content up to four fifths of the screen. */
export const BottomDialog = ({ style, children, ...layer }: BottomDialogProps) => (
  <Layer {...layer}>
    <View style={[dialogStyle.container, styles.box, style]}>{children}</View>
  </Layer>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1, maxHeight: appWindow.height * 0.8, paddingBottom: appWindow.bottomBar },
});
