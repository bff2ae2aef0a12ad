import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { Header } from '@/components/header/Header';
import { useFeature } from '@/config/useFeature';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import type { SinglePayment } from '../paying/singlePayment';
import { amountText } from './amountText';
import { CartExpiryInPaymentPage } from './CartExpiryInPaymentPage';
import { OfferSheet } from './OfferSheet';
import { PayBar } from './PayButton';
import { ProgressOf } from './PaymentProgress';

interface SinglePaymentPageProps {
  payment: SinglePayment;
  title: string;
  onBack: () => void;
  /** For the button that names the sum; a page without it has a button of its own. */
  onPay?: () => void;
  children: ReactNode;
}

/** A screen for one way to pay: what is to be chosen or typed, the button, and the payment over it. */
export const SinglePaymentPage = ({ payment, title, onBack, onPay, children }: SinglePaymentPageProps) => {
  const { bill, step, payingAmount, isCartExpiry } = useStore(payment.store);
  const more = useFeature(({ textOnPayButton }) => textOnPayButton);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={title} onPressBack={onBack} />
      <View style={styles.filling}>
        <CartExpiryInPaymentPage isCartExpiry={isCartExpiry} cartExpiryNavigation={onBack} />
        <AboveKeyboard
          // A page with a button of its own sees to that itself.
          enabled={onPay !== undefined}
          style={[styles.filling, isCartExpiry && styles.blocked]}
        >
          {children}
          {onPay && (
            <PayBar
              title={`Pay ${amountText(bill.total)}${more}`}
              isBusy={step !== undefined}
              onPress={onPay}
            />
          )}
        </AboveKeyboard>
        <ProgressOf step={step} amount={payingAmount} />
      </View>
      <OfferSheet question={payment.offerQuestion} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  filling: { flex: 1 },
  blocked: { opacity: 0.5, pointerEvents: 'none' },
});
