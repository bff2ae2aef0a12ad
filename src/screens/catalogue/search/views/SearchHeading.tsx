/*
 * Draws a section title with the heading role, by which a screen reader can tell it from plain
 * text.
 */
import { StyleSheet, Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';

export const SearchHeading = ({ text }: { text: string }) => (
  <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  heading: { paddingTop: 20, paddingHorizontal: 16, paddingBottom: 12 },
});
