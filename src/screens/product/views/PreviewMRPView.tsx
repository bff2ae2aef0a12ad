/*
 * Shows the price of the gift from the store, either as one row or as list price, selling price
 * and saving. `getListPriceCondition` alone decides between the two forms, so the struck price,
 * the second row and the saving appear and vanish together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getDiscount, getDiscountPrice, getListPriceCondition, priceText } from '@/utils/prices';

/** How the price of the gift comes about. */
export const PreviewMRPView = () => {
  const productPrice = useAppSelector(({ pdp }) => pdp.productPrice);
  // The `{}` lets the view draw before a price is in the store; `price` is then an empty text and
  // `listPrice` undefined.
  const { price = '', listPrice } = productPrice ?? {};
  const isReduced = getListPriceCondition(productPrice);
  // For a gift counted as reduced from 600 to 450, the first row shows 600 struck through and the
  // second 450. If it is not reduced, 450 moves up into the first row, unstruck, and the rest is
  // left out.
  return (
    <View style={pdpStyles.offersTCView}>
      <View style={pdpStyles.offersShadowChildView}>
        <Text role="heading" style={textStyle.xlBlackBold}>
          Price Details
        </Text>
      </View>
      <View style={styles.rows}>
        <View style={rowApart}>
          <View>
            <Text style={textStyle.mPrimaryBlackMedium}>Maximum Retail Price</Text>
            <Text style={textStyle.sGrey5}>(Inclusive of all taxes)</Text>
          </View>
          <Text style={[textStyle.lPrimaryBlack, isReduced && styles.struck]}>
            {priceText(isReduced ? listPrice : price, ' ')}
          </Text>
        </View>
        {isReduced && (
          <>
            <View style={rowApart}>
              <Text style={textStyle.mPrimaryBlackMedium}>Selling Price</Text>
              <Text style={textStyle.lPrimaryBlackBold}>{priceText(price, ' ')}</Text>
            </View>
            <View style={styles.line} />
            <Text style={textStyle.mGreenBold}>
              {`You save ${priceText(getDiscountPrice(productPrice), ' ')} (${getDiscount(productPrice)}%) on this product`}
            </Text>
          </>
        )}
      </View>
    </View>
  );
};

/**
 * `struck` also sets the colour, so it must stay last in the style list, where it overrides the
 * one from `textStyle`.
 */
const styles = StyleSheet.create({
  rows: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  struck: { color: Color.GREY_5, textDecorationLine: 'line-through' },
  line: { height: 1, backgroundColor: Color.DIVIDER },
});
