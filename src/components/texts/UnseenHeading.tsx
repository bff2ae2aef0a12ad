import { StyleSheet, Text } from 'react-native';
import { Color } from '@/theme/color';

/** Tells a screen reader what a page is that shows no title, and names the browser's window. */
export const UnseenHeading = ({ text }: { text: string }) => (
  <Text role="heading" numberOfLines={1} style={styles.unseen}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  // An iPhone passes over what has no size, or is wholly clear.
  unseen: { position: 'absolute', width: 1, height: 1, color: Color.TRANSPARENT, pointerEvents: 'none' },
});
