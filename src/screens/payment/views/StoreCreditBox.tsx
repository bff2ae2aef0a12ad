/*
 * Shows store credit on the payment page: a notice with a retry button while the balance is not
 * known, and otherwise the credit box or nothing. The amounts come from `useBill`, the wallet from
 * the Redux store and the switches from the features. Ticking the box goes to the model's
 * `storeCredit`; the change returns through the payment state, from which `useBill` works out the
 * amounts again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { CashView } from '../../cart/costs/CashView';
import { walletLabels } from '../../cart/costs/walletLabels';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCreditBarred } from '../ways/storeCredit';
import { useBill } from './useBill';

/** The page has opened without the balance, and the order can be paid so. */
const MissingCredit = () => {
  const { billLoads } = usePayment();
  const { vlrcash } = walletLabels(useAppSelector(({ wallets }) => wallets.walletInfo));
  // This notice stands for any state of `credit` but `known`, so it also stays up during a new
  // attempt, with its button busy.
  const isAsking = usePaymentState(({ credit }) => credit === 'asked for');
  return (
    <View role="alert" style={[styles.place, styles.missing]}>
      <Text style={[textStyle.mPrimaryBlack, styles.text]}>
        {`We could not look up your ${vlrcash || 'store credit'}. You can pay without it.`}
      </Text>
      <ButtonVLR look="second" title={String.Try_Again} isBusy={isAsking} onPress={billLoads.loadCredit} />
    </View>
  );
};

/** The shopper's store credit, as long as the shop offers it. */
export const StoreCreditBox = () => {
  const { storeCredit, sheets } = usePayment();
  // Called without an argument, so the bill follows the shopper's own choice of credit on or off.
  const { VLRCashView, usedAmount, availableBal } = useBill();
  const { walletInfo, walletData } = useAppSelector(({ wallets }) => wallets);
  const offer = usePaymentState((state) => state.offer);
  const totalPromoDiscountAmount = usePaymentState((state) => state.totalPromoDiscountAmount);
  const vlrcashwithgiftcoupon = useFeature((features) => features.vlrcashwithgiftcoupon);
  const isOffered = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const isKnown = usePaymentState(({ credit }) => credit === 'known');
  // The early returns come after all the hooks, since React needs the same hooks in the same order
  // on each drawing.
  if (!isKnown) return <MissingCredit />;
  if (!isOffered) return null;
  // Changes only the look: `handleVLRWallets` is passed on whether or not credit is barred.
  const isDimmed = isCreditBarred({ offer, totalPromoDiscountAmount }, { vlrcashwithgiftcoupon });
  // `setUsableBalancePopUp` gets a boolean, but only true does something here: it opens the terms.
  // Closing them is left to the sheet.
  return (
    <View style={styles.place}>
      <CashView
        VLRCashView={VLRCashView}
        handleCheck={storeCredit.handleVLRWallets}
        walletInfo={walletInfo}
        availableBal={availableBal}
        usedAmount={usedAmount}
        usableBalance={walletData?.usableBalance}
        setUsableBalancePopUp={(isOpen) => isOpen && sheets.open('creditTerms')}
        isLoggedIn
        style={isDimmed && styles.dimmed}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { padding: 16 },
  missing: { gap: 12 },
  text: { textAlign: 'center' },
  dimmed: { opacity: 0.5, backgroundColor: Color.LIGHTEST_GREEN },
});
