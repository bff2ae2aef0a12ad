import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

interface StruckPriceProps {
  /** "₹649" */
  price: string;
  style?: StyleProp<TextStyle>;
}

/** What a gift costs without the reduction. Nobody hears the line through it. */
export const StruckPrice = ({ price, style }: StruckPriceProps) => (
  <Text accessibilityLabel={`instead of ${price.trim()}`} style={[style, styles.struck]}>
    {price}
  </Text>
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
