import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { centred } from '@/theme/layout';
import { scaled } from '@/theme/scaling';

interface FieldButtonProps {
  label: string;
  onPress?: () => void;
  children: ReactNode;
}

/** A glyph or a picture at the right end of a field that does something of its own. */
export const FieldButton = ({ label, onPress, children }: FieldButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={scaled(10)}
    onPress={onPress}
    style={styles.button}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { ...centred, alignSelf: 'stretch', minWidth: 36 },
});
