import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverPageProps } from './overPage';

/** Not a `Modal`: iOS shows only one of them at a time, and a dialog over a sheet would never appear. */
export const OverPage = ({ label, onRequestClose, children }: OverPageProps) => (
  <FullWindowOverlay>
    <View
      accessibilityViewIsModal
      accessibilityLabel={label}
      onAccessibilityEscape={onRequestClose}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  </FullWindowOverlay>
);
