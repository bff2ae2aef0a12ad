import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';

const COLORS = new Map([
  ['Waiting', Color.GP_RED],
  ['Confirmed', Color.VLR_GREEN_NEW],
  ['Delivered', Color.VLR_GREEN_NEW],
]);

interface TextMyOrderProps {
  firstName: string;
  /** A status of the server. */
  secondName: string;
  /** Of the first text, of the others, and of the status beside that. */
  style?: StyleProp<TextStyle>;
  styleText?: StyleProp<TextStyle>;
  extraStyle?: StyleProp<TextStyle>;
}

/** A name and how it stands: "Status: Delivered". */
export const TextMyOrder = ({ firstName, secondName, style, styleText, extraStyle }: TextMyOrderProps) => (
  <View style={row}>
    <Text style={style}>{firstName}</Text>
    <Text style={styleText}>:</Text>
    <Text style={[styleText, extraStyle, styles.status, { color: COLORS.get(secondName) ?? Color.BLACK }]}>
      {` ${secondName === 'Confirmed' ? 'Order Confirmed' : secondName}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({ status: { textAlign: 'center' } });
