import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/platform/picture';
import { Color } from '@/theme/color';
import { outline, row, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useCart } from '../cartContext';
import type { MyCartData, MyCartList } from '../records';
import { QuantityStepper } from './QuantityStepper';

interface CartProductProps {
  product: MyCartList;
  /** Its group. */
  item: MyCartData;
}

/** A gift or an add-on: what, how many, for how much. */
export const CartProduct = ({ product, item }: CartProductProps) => {
  const cart = useCart();
  const { productName, price, quantity, imagePath } = product;
  const isGift = product.addOn === 'N';
  const picture = <Picture uri={imagePath} style={[styles.picture, !isGift && styles.small]} />;
  return (
    <View style={styles.line}>
      {isGift ? (
        <Pressable role="link" aria-label={productName} onPress={() => cart.onItemClick(product)}>
          {picture}
        </Pressable>
      ) : (
        picture
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyle.mPrimaryBlackMedium}>
          {productName}
        </Text>
        <View style={rowApart}>
          <Text style={textStyle.mPrimaryBlackBold}>{`₹${price}`}</Text>
          <QuantityStepper
            name={productName}
            quantity={quantity}
            onChange={(next) =>
              isGift ? cart.updateBaseProductQuantity(product, next) : cart.updateQty(product, next, item)
            }
            onRemove={() => cart.onDelete(product, item)}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { ...row, columnGap: 12, padding: 12 },
  picture: { ...outline(Color.GREY_2), ...square(72), borderRadius: 8 },
  small: { ...square(48), marginHorizontal: 12 },
  texts: { flex: 1, rowGap: 8 },
});
