import { StyleSheet, View } from 'react-native';
import { Color } from '@/theme/color';

interface WaitingProps {
  /** Of each line, as a share of the page. */
  widths: `${number}%`[];
  lineHeight?: number;
}

/** Grey lines where texts are about to stand, so that nothing moves when they come. */
export const Waiting = ({ widths, lineHeight = 16 }: WaitingProps) => (
  <View accessible accessibilityLabel="Loading" style={styles.lines}>
    {widths.map((width, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places
      <View key={index} style={[styles.line, { width, height: lineHeight }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 12, padding: 16 },
  line: { borderRadius: 4, backgroundColor: Color.GREY_1 },
});
