/*
 * Picks the view for the state of a payment: a wait, a check, a failure or a success. The screen
 * makes one model from the route's params and shares it through a context, so that the header and
 * the content follow the same order.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../screenModel';
import { ThankYouContext, useThankYouState } from './thankYouContext';
import { ThankYouModel } from './thankYouModel';
import { PaymentCheck } from './views/PaymentCheck';
import { SuccessAnimation } from './views/SuccessAnimation';
import { ThankYouFailurePage } from './views/ThankYouFailurePage';
import { ThankYouSuccessPage } from './views/ThankYouSuccessPage';

/**
 * Without an order nothing can be said of the payment, so that question comes first. An unpaid
 * order ends in the failure page before the animation is considered.
 */
const Content = () => {
  const order = useThankYouState((state) => state.order);
  const isUnanswered = useThankYouState((state) => state.isUnanswered);
  const isAnimate = useThankYouState((state) => state.isAnimate);
  if (!order) return isUnanswered ? <PaymentCheck /> : <LoaderCenter />;
  if (!order.isPaymentReceived) return <ThankYouFailurePage />;
  return isAnimate ? <SuccessAnimation /> : <ThankYouSuccessPage order={order} />;
};

/** What became of a payment. */
export const ThankYouPageScreen = () => {
  const { navigation, params } = useScreen<'ThankYouPage'>();
  const model = useScreenModel(() => new ThankYouModel(params, navigation));
  // Undefined while no order has come, which counts as unpaid: the header with its way back also
  // stands above the loader and the check.
  const isPaid = useModelState(model, ({ order }) => order?.isPaymentReceived);
  return (
    <ThankYouContext value={model}>
      <View style={styles.page}>
        {!isPaid && <Header leftIcon="back" headerTitle={String.Payment} onPressBack={model.back} />}
        <Content />
      </View>
    </ThankYouContext>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
