/*
 * Decides whether the store-credit box of the cart is drawn and whether it reacts to touch, and
 * feeds CashView with what it shows. Two feature switches come in: one shows the box at all, the
 * other goes into isCreditBarred together with the cart state. Amounts come from the cart's
 * credit, wallet details and login from the app store, and presses go back to the cart.
 */
import { StyleSheet, View } from 'react-native';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { useCart, useCartState, useCredit } from '../cartContext';
import { isCreditBarred } from '../cartState';
import { CashView } from '../costs/CashView';

/** The store-credit box of the cart. It is out of reach while a coupon is in force that cannot be combined with it. */
export const StoreCredit = () => {
  const cart = useCart();
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const mayCombine = useFeature(({ vlrcashwithgiftcoupon }) => vlrcashwithgiftcoupon);
  const isBarred = useCartState((state) => isCreditBarred(state, mayCombine));
  const VLRCashView = useCartState((state) => state.VLRCashView);
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const { walletInfo, walletData } = useAppSelector(({ wallets }) => wallets);
  const { usedAmount, availableBal } = useCredit();
  // Stands below all hooks, because React needs the same hooks in the same order at each drawing,
  // even if the switch changes.
  if (!hasCredit) return null;
  return (
    <View aria-disabled={isBarred} style={[styles.whole, isBarred && styles.barred]}>
      <CashView
        VLRCashView={VLRCashView}
        handleCheck={cart.handleVLRWallets}
        usedAmount={usedAmount}
        availableBal={availableBal}
        walletInfo={walletInfo}
        usableBalance={walletData?.usableBalance}
        setUsableBalancePopUp={cart.setUsableBalancePopUp}
        isLoggedIn={isLoggedIn}
      />
    </View>
  );
};

/**
 * The opacity only makes the box look disabled; pointerEvents is what keeps touches from
 * everything inside it.
 */
const styles = StyleSheet.create({
  whole: { marginHorizontal: 16, marginVertical: 4 },
  barred: { opacity: 0.5, pointerEvents: 'none' },
});
