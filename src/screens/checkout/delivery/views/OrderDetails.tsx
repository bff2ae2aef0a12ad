/*
 * Draws the part of the delivery page that concerns the order as a whole: sender, coupon and store
 * credit in one block, then a curved image and the price summary. Sender, StoreCredit and Summary
 * get no props; each reads its values from the delivery state or the app store and takes its
 * actions from the object that useDelivery returns. The credit figures in StoreCredit and Summary
 * come from the same hook, useDeliveryCredit, so the amount used is read from one source in both
 * places.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { CashView } from '../../../cart/costs/CashView';
import { walletLabels } from '../../../cart/costs/walletLabels';
import { ApplyCoupon } from '../coupons/ApplyCoupon';
import { useDelivery, useDeliveryCredit, useDeliveryState } from '../deliveryContext';
import { donationStripOf } from '../extras';
import { CartSender } from '../people/CartSender';
import { CartSummary } from './CartSummary';

const Sender = () => {
  const { people } = useDelivery();
  const senderDetails = useDeliveryState((state) => state.senderDetails);
  const senderInfo = useDeliveryState((state) => state.senderInfo);
  return (
    <CartSender
      senderDetails={senderDetails}
      senderInfo={senderInfo}
      showSenderPopUp={people.showSenderPopUp}
      isFromScreen="Delivery Detail"
    />
  );
};

const StoreCredit = () => {
  const delivery = useDelivery();
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  const VLRCashView = useDeliveryState((state) => state.VLRCashView);
  const { walletInfo, walletData } = useAppSelector(({ wallets }) => wallets);
  const { usedAmount, availableBal } = useDeliveryCredit();
  // The switch is checked only after all hooks have run. React needs the same hooks in the same
  // order on each render, so returning earlier would break once the switch changes.
  if (!hasCredit) return null;
  return (
    <CashView
      VLRCashView={VLRCashView}
      handleCheck={delivery.handleVLRWallets}
      usedAmount={usedAmount}
      availableBal={availableBal}
      walletInfo={walletInfo}
      usableBalance={walletData?.usableBalance}
      setUsableBalancePopUp={() => delivery.sheets.open('creditTerms')}
      isLoggedIn
    />
  );
};

const Summary = () => {
  const { extras, showTermsCondition } = useDelivery();
  // The state is taken whole because donationStripOf works on all of it, so this selector does not
  // narrow down which changes concern the summary.
  const state = useDeliveryState((whole) => whole);
  const walletInfo = useAppSelector(({ wallets }) => wallets.walletInfo);
  const { totalAmount, usedAmount } = useDeliveryCredit();
  const { cart, deliveryMessage, enableDonationStrip } = state;
  // Without a cart there are no amounts to list. Only the summary stays away then; the blocks
  // above it are still drawn.
  if (!cart) return null;
  return (
    <CartSummary
      cartAmountDetails={cart.cartAmountDetails}
      total={totalAmount}
      usedAmount={usedAmount}
      labelVlr={walletLabels(walletInfo).vlrcash}
      deliveryMessage={deliveryMessage}
      showTermsCondition={showTermsCondition}
      enableDonationStrip={enableDonationStrip}
      donationStrip={donationStripOf(state)}
      addDonationAmount={extras.addDonationAmount}
      removeDonationAmount={extras.removeDonationAmount}
      carryBagEligibleFlag={cart.carryBagEligibleFlag}
      carryBagAmount={state.carryBagAmount}
      carryBagWithAdd={state.carryBagWithAdd}
      carryBagWithoutAdd={state.carryBagWithoutAdd}
      addCarryBagAmount={extras.addCarryBagAmount}
      removeCarryBagAmount={extras.removeCarryBagAmount}
      getCarryBagMessage={extras.getCarryBagMessage}
    />
  );
};

/** What belongs to the whole order: who sends it, what takes something off, and what it costs. */
export const OrderDetails = () => {
  const { coupons } = useDelivery();
  // The empty object is put in outside the selector, so the selector returns just what the state
  // holds and not a fresh object at each call. ApplyCoupon thus gets an object even before there
  // is a cart.
  const amounts = useDeliveryState(({ cart }) => cart?.cartAmountDetails) ?? {};
  return (
    <>
      <View style={styles.blocks}>
        <Sender />
        <View style={styles.coupon}>
          <ApplyCoupon
            cartAmountDetails={amounts}
            applyAndRemoveCoupon={(isOpening, code = '') => coupons.applyAndRemoveCoupon(isOpening, code)}
          />
        </View>
        <StoreCredit />
      </View>
      <Image source={icons.topCurveCart} contentFit="fill" style={styles.curve} />
      <Summary />
    </>
  );
};

/**
 * The hidden overflow on the coupon box clips its content to the rounded corners.
 */
const styles = StyleSheet.create({
  blocks: { rowGap: 12, marginHorizontal: 16 },
  coupon: { ...outline(Color.DIVIDER), borderRadius: 12, overflow: 'hidden' },
  curve: { height: 20, marginTop: 12 },
});
