import { StyleSheet, View } from 'react-native';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { CashView } from '../../cart/costs/CashView';
import { usePayment, usePaymentState } from '../paymentContext';
import { isCreditBarred } from '../ways/storeCredit';
import { useBill } from './useBill';

/** The shopper's store credit, as long as the shop offers it. */
export const StoreCreditBox = () => {
  const { storeCredit, sheets } = usePayment();
  const { VLRCashView, usedAmount, availableBal } = useBill();
  const { walletInfo, walletData } = useAppSelector(({ wallets }) => wallets);
  const offer = usePaymentState((state) => state.offer);
  const totalPromoDiscountAmount = usePaymentState((state) => state.totalPromoDiscountAmount);
  const vlrcashwithgiftcoupon = useFeature((features) => features.vlrcashwithgiftcoupon);
  const isOffered = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  if (!isOffered) return null;
  const isDimmed = isCreditBarred({ offer, totalPromoDiscountAmount }, { vlrcashwithgiftcoupon });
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
  dimmed: { opacity: 0.5, backgroundColor: Color.LIGHTEST_GREEN },
});
