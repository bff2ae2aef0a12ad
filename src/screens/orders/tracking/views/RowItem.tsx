import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface RowItemProps {
  heading: string;
  value: string;
  /** For both texts, in place of the usual grey. */
  textStyles?: StyleProp<TextStyle>;
}

/** A name and its amount on one line. */
export const RowItem = ({ heading, value, textStyles }: RowItemProps) => (
  <View style={styles.row}>
    <Text style={[textStyles ?? textStyle.mGrey5, styles.heading]}>{heading}</Text>
    <Text style={textStyles ?? textStyle.mGrey5Medium}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { ...rowApart, columnGap: 16 },
  heading: { flexShrink: 1 },
});
