/*
 * Keeps the savings, the amount to pay and the button to proceed below the cart. The savings come
 * from the cart's own prices, the total from `useCredit`, which `CartSummary` also reads for the
 * credit used. The button hands over to `onClickContinue` of the cart.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, row } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { useCart, useCartState, useCredit } from '../cartContext';
import { hasCoupon } from '../cartState';
import { AmountToPay } from '../costs/AmountToPay';
import { CartSavingsView } from '../costs/CartSavingsView';

/** What is to be paid, and the way on. */
export const CartBar = ({ onShowPrices }: { onShowPrices: () => void }) => {
  const { onClickContinue } = useCart();
  const prices = useCartState(({ cart }) => cart?.cartPrice);
  const { totalAmount } = useCredit();
  // Undefined means that it is not yet known whether the coupon is a bank's; false is an answer
  // and ends the wait. Without store credit or without a coupon nothing is awaited.
  const isCouponAwaited = useCartState(
    (state) => state.VLRCashView && hasCoupon(state) && state.isBankCoupon === undefined,
  );
  return (
    <View style={styles.whole}>
      <CartSavingsView priceSummary={prices} />
      <View style={styles.bar}>
        <AmountToPay total={totalAmount} isCouponAwaited={isCouponAwaited} onShowPrices={onShowPrices} />
        <ButtonVLR look="main" title={String.Proceed} onPress={onClickContinue} style={styles.button} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  bar: { ...row, columnGap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  button: { flex: 1 },
});
