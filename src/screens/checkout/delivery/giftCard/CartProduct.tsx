/*
 * Draws one line of a gift with its price and, where there is a discount, the struck list price
 * and the percentage. It works out the amounts itself and leaves name, picture and quantity to
 * ProductLine. The calls that come back from there are completed with the product and its places
 * before they go on to the page.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DAProductDetail } from '@/base/deliveryGroups';
import { asNumber } from '@/base/records';
import { StruckPrice } from '@/components/gifts/StruckPrice';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getDiscount, priceText } from '@/utils/prices';
import { addRupees } from '../../../cart/costs/amounts';
import { ProductLine } from '../../../cart/views/ProductLine';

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
   * 0 marks the gift itself and higher places its add-ons; isGift rests on this alone.
   */
  productIndex: number;
}

/** A gift or an add-on on the delivery page. */
export const CartProduct = ({
  product,
  cartIndex,
  productIndex,
  deleteCartItem,
  updateBaseProductQuantity,
}: CartProductProps) => {
  const { productName, productPrice, productListPrice, productImage = '', quantity } = product;
  // The list price is for one piece, while productPrice is compared and shown as the amount of the
  // whole line. So only the list price is multiplied: 3 pieces at 30 make 90, and a price of 75
  // against that is 17% off.
  const listPrice = addRupees(asNumber(productListPrice) * quantity);
  const discount = getDiscount({ price: productPrice, listPrice });
  return (
    <ProductLine
      name={productName}
      image={productImage}
      isGift={productIndex === 0}
      quantity={quantity}
      onChange={(next) => updateBaseProductQuantity(product, next)}
      onRemove={() => deleteCartItem(cartIndex, productIndex, product)}
    >
      <View style={styles.prices}>
        <Text style={textStyle.mPrimaryBlackBold}>{priceText(productPrice)}</Text>
        {discount > 0 && (
          <>
            <StruckPrice price={priceText(listPrice)} style={textStyle.sGrey5} />
            <Text style={textStyle.sGreenOfferMedium}>{`${discount}% off`}</Text>
          </>
        )}
      </View>
    </ProductLine>
  );
};

const styles = StyleSheet.create({
  prices: { ...row, flexShrink: 1, flexWrap: 'wrap', columnGap: 6 },
});
