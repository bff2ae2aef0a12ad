import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';

/** The number of gifts in the cart, at the corner of the cart's icon; nothing for an empty cart. */
export const CartBadge = () => {
  const count = useAppSelector(({ cartCount }) => cartCount.count);
  if (!count) return null;
  return (
    <LinearGradient
      colors={[Color.RED_GRADIENT, Color.RED_GRADIENT2]}
      start={{ x: 1, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={[commonComponentStyle.cartCountContainer, styles.grown]}
    >
      <Text style={textStyle.sWhiteBold}>{count}</Text>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  // A circle for one digit; longer numbers grow away from the cart.
  grown: { end: 'auto', start: 26, width: 'auto', minWidth: 16, paddingHorizontal: 3 },
});
