/*
 * Draws an error text with the alert role, taking the room its row leaves.
 */
import { StyleSheet, Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';

export const TextError = ({ label }: { label: string }) => (
  <Text role="alert" style={[textStyle.xsRed, styles.wide]}>
    {label}
  </Text>
);

const styles = StyleSheet.create({ wide: { flexGrow: 1, flexShrink: 1 } });
