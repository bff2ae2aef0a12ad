/*
 * Lists the parts of the cart's price, with rows for a donation and a carry bag where they apply.
 * Prices come from the cart, the credit used from `useCredit`, and the name of the credit from the
 * wallet in the store.
 */
import { StyleSheet, View } from 'react-native';
import { asNumber } from '@/base/records';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { priceText } from '@/utils/prices';
import { useCartState, useCredit } from '../cartContext';
import { rupees } from '../costs/amounts';
import { PriceRows } from '../costs/PriceRows';
import { SummaryRow } from '../costs/SummaryRow';
import { walletLabels } from '../costs/walletLabels';

/** What the cart's price is made of; the sum stands in the bar below. */
export const CartSummary = () => {
  // The fallback stands outside the selector: made inside, it would be a new object at each read
  // and look like a change.
  const prices = useCartState(({ cart }) => cart?.cartPrice) ?? {};
  const donationStrip = useCartState((state) => state.donationStrip);
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const walletInfo = useAppSelector(({ wallets }) => wallets.walletInfo);
  const { usedAmount } = useCredit();
  // Amounts of zero get no row. The comparison yields false rather than 0, which React Native
  // would try to render as text outside a `Text`.
  return (
    <View style={[styles.card, hasCredit && styles.belowCredit]}>
      <PriceRows
        page="cart"
        prices={prices}
        usedAmount={usedAmount}
        labelVlr={walletLabels(walletInfo).vlrcash}
      >
        {asNumber(prices.donationAmount) !== 0 && (
          <SummaryRow label={donationStrip} value={rupees(prices.donationAmount)} />
        )}
        {asNumber(prices.carryBagAmount) !== 0 && (
          <SummaryRow label="Carry Bag" value={priceText(prices.carryBagAmount)} />
        )}
      </PriceRows>
    </View>
  );
};

/**
 * The thick top border is a grey band that parts the summary from the store credit above, and is
 * needed only when that feature is on.
 */
const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: Color.WHITE },
  belowCredit: { marginTop: 12, borderTopWidth: 8, borderTopColor: Color.GREY_1 },
});
