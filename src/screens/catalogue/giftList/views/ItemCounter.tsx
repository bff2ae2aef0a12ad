import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Color } from '@/theme/color';
import { productInfoModalStyles } from '@/theme/productInfoModalStyles';
import { textStyle } from '@/theme/textStyle';

interface ItemCounterProps {
  /** Place of the last gift in full view, from 1. */
  position: number;
  total: number;
  onPress: () => void;
}

/** Tells how far down the list one is, and leads back to its top. */
export const ItemCounter = ({ position, total, onPress }: ItemCounterProps) => (
  <Pressable
    role="button"
    aria-label={`Gift ${position} of ${total}, back to the top`}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [
      productInfoModalStyles.scrollListStyle,
      styles.counter,
      pressed && styles.pressed,
    ]}
  >
    <Text style={[textStyle.sWhiteMedium, styles.digits]}>{`${position} / ${total}`}</Text>
    <MaterialIcons aria-hidden name="arrow-upward" size={14} color={Color.WHITE} />
  </Pressable>
);

const styles = StyleSheet.create({
  counter: { gap: 4, opacity: 0.9 },
  pressed: { opacity: 0.6 },
  // The pill keeps its width while it counts.
  digits: { fontVariant: ['tabular-nums'] },
});
