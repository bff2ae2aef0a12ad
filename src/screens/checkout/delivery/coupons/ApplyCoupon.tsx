/*
 * Draws the row that opens the coupons from the cart's amounts. It keeps no state: the code in
 * force and its saving come in as props, and a press passes that code on with true, leaving the
 * rest to the caller.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { CartAmountDetails } from '@/base/routes/payment';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

interface ApplyCouponProps {
  /**
   * Only these two fields are needed, so the caller need not have the whole of the amounts.
   */
  cartAmountDetails: Pick<CartAmountDetails, 'promoCode' | 'priceSummary'>;
  /** Called with true and the coupon in force, if there is one. */
  applyAndRemoveCoupon: (apply: boolean, code?: string) => void;
}

/** Leads to the coupons, and tells what the one in force saves. */
export const ApplyCoupon = ({ cartAmountDetails, applyAndRemoveCoupon }: ApplyCouponProps) => {
  // Without a code, be it undefined or empty, the line about the saving is left out; Boolean()
  // keeps an empty string from landing in a View outside of Text. With a code but no price summary
  // the saving is shown as that of 0.
  const { promoCode, priceSummary } = cartAmountDetails;
  return (
    <Pressable role="button" onPress={() => applyAndRemoveCoupon(true, promoCode)} style={styles.whole}>
      <Image source={icons.discount} style={square(24)} />
      <View style={styles.texts}>
        <Text style={textStyle.mPrimaryBlackBold}>Apply Coupon</Text>
        {Boolean(promoCode) && (
          <Text style={textStyle.sGreenOfferMedium}>
            {`Coupon Saving ${priceText(priceSummary?.totalPromoDiscountAmount ?? 0)} (${promoCode})`}
          </Text>
        )}
      </View>
      <MaterialIcons name="chevron-right" size={24} color={Color.PRIMARY_GREEN} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  whole: { ...row, columnGap: 12, minHeight: 56, padding: 16, backgroundColor: Color.WHITE },
  texts: { flex: 1, rowGap: 4 },
});
