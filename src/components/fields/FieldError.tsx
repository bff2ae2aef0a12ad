import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { textStyle } from '@/theme/textStyle';

interface FieldErrorProps {
  id?: string;
  style?: StyleProp<TextStyle>;
  children?: string | null;
}

/** The line under a field that says what is wrong with it; nothing while all is well. */
export const FieldError = ({ id, style, children }: FieldErrorProps) =>
  children ? (
    <Text id={id} role="alert" style={[textStyle.mRed, styles.line, style]}>
      {children}
    </Text>
  ) : null;

/** What a text box says of its error line: browsers take the line's id, phones its text. */
export interface ErrorDescription {
  'aria-invalid'?: boolean;
  'aria-describedby'?: string;
  accessibilityHint?: string;
}

export const describeError = (id: string, error?: string): ErrorDescription =>
  error ? { 'aria-invalid': true, 'aria-describedby': id, accessibilityHint: error } : {};

const styles = StyleSheet.create({ line: { marginTop: 4 } });
