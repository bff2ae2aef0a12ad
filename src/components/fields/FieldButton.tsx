import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { centred } from '@/theme/layout';
import { scaled } from '@/theme/scaling';

interface FieldButtonProps {
  label: string;
  onPress?: () => void;
  children: ReactNode;
}

/** A glyph or a picture at the right end of a field; without a press it is there to be seen only. */
export const FieldButton = ({ label, onPress, children }: FieldButtonProps) =>
  onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={scaled(10)}
      onPress={onPress}
      style={styles.button}
    >
      {children}
    </TouchableOpacity>
  ) : (
    <View style={styles.button}>{children}</View>
  );

const styles = StyleSheet.create({
  button: { ...centred, alignSelf: 'stretch', minWidth: 36 },
});
