import { StyleSheet, Text, View } from 'react-native';
import { asNumber } from '@/base/records';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useCartState, useCredit } from '../cartContext';
import { rupees, wholeRupees } from '../costs/amounts';
import { SummaryRow } from '../costs/SummaryRow';
import { walletLabels } from '../costs/walletLabels';

/** What the cart's price is made of; the sum stands in the bar below. */
export const CartSummary = () => {
  const prices = useCartState(({ cart }) => cart?.cartPrice) ?? {};
  const donationStrip = useCartState((state) => state.donationStrip);
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const walletInfo = useAppSelector(({ wallets }) => wallets.walletInfo);
  const { usedAmount } = useCredit();
  return (
    <View style={[styles.card, hasCredit && styles.belowCredit]}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        Price Details
      </Text>
      <SummaryRow label={String.Total_product_price} value={rupees(prices.orderTotalMRP)} />
      {asNumber(prices.discountOnMRP) !== 0 && (
        <SummaryRow label={String.Discount_On_MRP} value={`- ${rupees(prices.discountOnMRP)}`} isSaving />
      )}
      {wholeRupees(prices.totalPromoDiscountAmount) !== 0 && (
        <SummaryRow label={String.Discount_Coupon} value={rupees(prices.totalPromoDiscountAmount)} isSaving />
      )}
      <SummaryRow
        label={String.Delivery_Charges}
        value={wholeRupees(prices.totalShipping) ? rupees(prices.totalShipping) : 'Free Delivery'}
        isSaving={!wholeRupees(prices.totalShipping)}
      />
      {prices.additionalPromoAdjustment?.map(({ promoText, additionalAmount }) => (
        <SummaryRow key={promoText} label={promoText} value={rupees(additionalAmount)} />
      ))}
      {asNumber(prices.donationAmount) !== 0 && (
        <SummaryRow label={donationStrip} value={rupees(prices.donationAmount)} />
      )}
      {asNumber(prices.carryBagAmount) !== 0 && (
        <SummaryRow label="Carry Bag" value={`₹${prices.carryBagAmount}`} />
      )}
      {hasCredit && usedAmount > 0 && (
        <SummaryRow label={walletLabels(walletInfo).vlrcash} value={`- ${rupees(usedAmount)}`} isSaving />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: Color.WHITE },
  belowCredit: { marginTop: 12, borderTopWidth: 8, borderTopColor: Color.GREY_1 },
  title: { marginBottom: 8 },
});
