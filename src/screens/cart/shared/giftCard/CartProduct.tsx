/*
 * Shows one line of a gift on the delivery page and works out its discount from the list price. It
 * holds no quantity of its own: the stepper reports a wish, the parent's callbacks carry it out,
 * and the new number comes back through `product`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DAProductDetail } from '@/base/deliveryGroups';
import { asNumber } from '@/base/records';
import { Picture } from '@/platform/picture';
import { Color } from '@/theme/color';
import { outline, row, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getDiscount } from '@/utils/prices';
import { addRupees } from '../../costs/amounts';
import { QuantityStepper } from '../../views/QuantityStepper';

/**
 * Removal is told by place, quantity by the product itself, so `cartIndex` and `productIndex` must
 * match the order of the parent's lists when a line is removed.
 */
export interface ProductChanges {
  /** Asks whether the line is to go. */
  deleteCartItem: (cartIndex: number, productIndex: number, product: DAProductDetail) => void;
  /** For gifts and add-ons alike. */
  updateBaseProductQuantity: (product: DAProductDetail, quantity: number) => void;
}

interface CartProductProps extends ProductChanges {
  product: DAProductDetail;
  /** Place of the gift among those of the page, and of the line among the gift's, from 0. */
  cartIndex: number;
  /**
   * Also decides the size of the picture: 0 is drawn large as the gift, anything above it small as
   * an add-on. The gift therefore has to come first.
   */
  productIndex: number;
}

/** A gift or an add-on on the delivery page: what, how many, for how much. */
export const CartProduct = ({
  product,
  cartIndex,
  productIndex,
  deleteCartItem,
  updateBaseProductQuantity,
}: CartProductProps) => {
  const { productName, productPrice, productListPrice, productImage = '', quantity } = product;
  // The list price is counted per piece and multiplied here, while `productPrice` is used as it
  // comes. With a list price of 500, a quantity of 2 and a `productPrice` of 800, the discount is
  // taken from 800 against 1000.
  const listPrice = addRupees(asNumber(productListPrice) * quantity);
  // At 0 or below, the struck-out price and the percentage both stay away, and the price stands
  // alone.
  const discount = getDiscount({ price: productPrice, listPrice });
  return (
    <View style={styles.line}>
      <Picture uri={productImage} style={[styles.picture, productIndex > 0 && styles.small]} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyle.mPrimaryBlackMedium}>
          {productName}
        </Text>
        <View style={styles.foot}>
          <View style={styles.prices}>
            <Text style={textStyle.mPrimaryBlackBold}>{`₹${productPrice}`}</Text>
            {discount > 0 && (
              <>
                <Text style={[textStyle.sGrey5, styles.usual]}>{`₹${listPrice}`}</Text>
                <Text style={textStyle.sGreenOfferMedium}>{`${discount}% off`}</Text>
              </>
            )}
          </View>
          <QuantityStepper
            name={productName}
            quantity={quantity}
            onChange={(next) => updateBaseProductQuantity(product, next)}
            onRemove={() => deleteCartItem(cartIndex, productIndex, product)}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * The small picture keeps the texts in line with those of the gift: 48 plus a margin of 12 on both
 * sides makes the 72 of the large one.
 */
const styles = StyleSheet.create({
  line: { ...row, columnGap: 12, padding: 12 },
  picture: { ...outline(Color.GREY_2), ...square(72), borderRadius: 8 },
  small: { ...square(48), marginHorizontal: 12 },
  texts: { flex: 1, rowGap: 8 },
  foot: { ...rowApart, columnGap: 8 },
  prices: { ...row, flexShrink: 1, flexWrap: 'wrap', columnGap: 6 },
  usual: { textDecorationLine: 'line-through' },
});
