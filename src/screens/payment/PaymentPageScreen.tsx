/*
 * Puts together the payment page around one `PaymentModel`, which the provider shares with
 * everything below it. `Content` decides between the failure notice, the loader and the page
 * itself, and `Options` decides which ways to pay are offered. Both follow the payment state and
 * the maintenance feature, so a change in either redraws them without the screen passing anything
 * down.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { settings } from '@/config/settings';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { CheckoutWindow } from '@/platform/checkoutWindow';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { CheckoutHeader } from '../cart/shared/CheckoutHeader';
import { useScreenModel } from '../screenModel';
import { DownTime } from './options/DownTime';
import { PaymentOptions } from './options/PaymentOptions';
import { VlrWalletOption } from './options/VlrWalletOption';
import { PaymentProvider, usePayment, usePaymentState } from './paymentContext';
import { PaymentModel } from './paymentModel';
import { isCovered } from './paymentState';
import { CartExpiryInPaymentPage } from './views/CartExpiryInPaymentPage';
import { PayButton } from './views/PayButton';
import { PaymentProgress } from './views/PaymentProgress';
import { PaymentSheets } from './views/PaymentSheets';
import { SafeAndSecureText } from './views/SafeAndSecureText';
import { StoreCreditBox } from './views/StoreCreditBox';
import { useBill } from './views/useBill';

/**
 * The order of the checks counts. A bill that is covered shows the wallet option even during
 * maintenance, and maintenance hides the other options.
 */
const Options = () => {
  const isExpired = usePaymentState(({ isCartExpiry }) => isCartExpiry);
  const isDown = useFeature(({ appMaintenance }) => Boolean(appMaintenance.visible));
  // `useBill` is a hook, so it has to run on every render; it may stand inside this condition
  // because no return comes before it.
  if (isCovered(useBill())) return <VlrWalletOption />;
  if (isDown) return null;
  // After the cart has expired the options stay visible but faded, and `pointerEvents: 'none'` in
  // `blocked` keeps taps from reaching them.
  return (
    <View style={isExpired && styles.blocked}>
      <PaymentOptions />
    </View>
  );
};

const Content = () => {
  const { cartExpiryNavigation, loads } = usePayment();
  // `undefined` means that no list has arrived yet; an empty list counts as loaded.
  const isLoaded = usePaymentState(({ paymentList }) => paymentList !== undefined);
  const hasFailed = usePaymentState((state) => state.hasFailed);
  const isExpired = usePaymentState(({ isCartExpiry }) => isCartExpiry);
  const isDown = useFeature(({ appMaintenance }) => Boolean(appMaintenance.visible));
  // Failure is checked before loading: when a failed load leaves no list behind, the check below
  // would show the loader and the shopper would never get the retry.
  if (hasFailed) return <LoadFailed onRetry={loads.loadOptions} />;
  if (!isLoaded) return <LoaderCenter />;
  return (
    <>
      <CartExpiryInPaymentPage isCartExpiry={isExpired} cartExpiryNavigation={cartExpiryNavigation} />
      <FormScroll style={styles.content} footer={<PayButton />}>
        <CheckoutHeader formScreen="PaymentPage" />
        {isDown && <DownTime />}
        <StoreCreditBox />
        <View style={styles.rule} />
        <Options />
        <View style={styles.rule} />
        <View style={styles.foot}>
          <SafeAndSecureText />
          <Image source={icons.acceptedCards} contentFit="contain" style={styles.brands} />
        </View>
      </FormScroll>
    </>
  );
};

/** The last step of the checkout: how the order is paid. */
export const PaymentPageScreen = () => {
  const { navigation, params } = useScreen<'PaymentPage'>();
  // The model takes the route's parameters and the navigation from `useScreen`, so that hook has
  // to come first.
  const payment = useScreenModel(() => new PaymentModel(params, navigation));
  return (
    <PaymentProvider value={payment}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle={String.Payment} onPressBack={payment.back} />
        <View style={styles.filling}>
          <Content />
          <PaymentProgress />
        </View>
        <PaymentSheets />
        <CheckoutWindow host={settings.checkoutHost} />
      </View>
    </PaymentProvider>
  );
};

/**
 * `filling` takes the height left under the header and holds both the content and
 * `PaymentProgress`, so the header stays outside the area they share.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  filling: { flex: 1 },
  content: { gap: 0, padding: 0 },
  blocked: { opacity: 0.5, pointerEvents: 'none' },
  rule: { height: 8, backgroundColor: Color.GREY_1 },
  foot: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  brands: { width: 250, height: 25 },
});
