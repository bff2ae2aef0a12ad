/*
 * Draws one delivery group as a card: the place on top, its gift and add-ons in the middle, the
 * delivery box at the bottom. The lines get the whole group along with their product, because some
 * changes in the cart need both. The delivery box gets `cartIndex`, by which the date is changed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Divider } from '@/components/texts/Divider';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { MyCartData } from '../records';
import { CartDelivery } from './CartDelivery';
import { CartProduct } from './CartProduct';

interface CartItemProps {
  /**
   * An empty `deliveryLocation` leaves the heading out. The items are keyed by their `index`,
   * which must therefore be unique within the group, and a rule stands above all but the first.
   */
  cartItem: MyCartData;
  /** Place of the group, from 0. */
  cartIndex: number;
}

/** What goes to one place at one time. */
export const CartItem = ({ cartItem, cartIndex }: CartItemProps) => (
  <View style={styles.card}>
    {Boolean(cartItem.deliveryLocation) && (
      <LinearGradient
        colors={[Color.GREY_2, Color.WHITE]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.place}
      >
        <Image source={icons.location} style={square(18)} />
        <Text role="heading" numberOfLines={2} style={[textStyle.mPrimaryBlackMedium, styles.placeName]}>
          {cartItem.deliveryLocation}
        </Text>
      </LinearGradient>
    )}
    {cartItem.items.map((product, place) => (
      <View key={product.index}>
        {place > 0 && <Divider style={styles.rule} />}
        <CartProduct product={product} item={cartItem} />
      </View>
    ))}
    <CartDelivery deliveryDetails={cartItem} cartIndex={cartIndex} />
  </View>
);

/**
 * `overflow: 'hidden'` keeps the square ends of the gradient inside the rounded card. With `width:
 * 'auto'` the rule is shortened by its margins of 12 on both sides.
 */
const styles = StyleSheet.create({
  card: {
    ...outline(Color.DIVIDER),
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  place: { ...row, columnGap: 8, paddingHorizontal: 12, paddingVertical: 10 },
  placeName: { flexShrink: 1 },
  rule: { width: 'auto', marginHorizontal: 12, backgroundColor: Color.GREY_2 },
});
