/*
 * Shows the delivery page of the checkout around one model, which the provider hands to all views
 * below. The body follows the cart in the model: gifts with the pay bar, a failure with a retry,
 * an empty cart, or a loader. The login is a layer on the same page, so the body stays mounted
 * beneath it.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { Color } from '@/theme/color';
import { EmptyCart } from '../../cart/shared/EmptyCart';
import { LoginPage } from '../../login/LoginScreen';
import { useModelState, useScreenModel } from '../../screenModel';
import { DeliveryProvider, useDelivery, useDeliveryState } from './deliveryContext';
import { DeliveryDetailsModel } from './deliveryDetailsModel';
import { GiftList } from './views/GiftList';
import { PageOverlays } from './views/PageOverlays';
import { PayBar } from './views/PayBar';

const FullCart = () => {
  // The pay bar and the list are siblings, so this ref lets a tap on the prices scroll the list to
  // its end. It is null until the list is mounted, hence the "?." below.
  const list = useRef<Pick<ScrollView, 'scrollToEnd'>>(null);
  return (
    <>
      <GiftList ref={list} />
      <PayBar onShowPrices={() => list.current?.scrollToEnd()} />
    </>
  );
};

const Body = () => {
  const { navigation } = useScreen<'DeliveryAddress'>();
  const { getCartDetails } = useDelivery();
  // Undefined means no cart yet, 0 an empty one. The checks below depend on that difference: only
  // 0 shows the empty cart.
  const count = useDeliveryState(({ cart }) => cart?.productDetails.length);
  const hasFailed = useDeliveryState((state) => state.hasFailed);
  // Comes before the failure, so a reload that fails does not take away gifts already on show.
  if (count) return <FullCart />;
  if (hasFailed) return <LoadFailed onRetry={getCartDetails} />;
  return count === 0 ? <EmptyCart navigation={navigation} /> : <LoaderCenter />;
};

/** The login has run out: it is asked for on the page itself, and the page goes on behind it. */
const Login = () => {
  const { navigation } = useScreen<'DeliveryAddress'>();
  const { getCartDetails, closeLogin } = useDelivery();
  const showLogin = useDeliveryState((state) => state.showLogin);
  if (!showLogin) return null;
  // Going back from the login closes this layer and does not leave the page, as goBack is replaced
  // for it.
  return (
    <View style={[StyleSheet.absoluteFill, styles.page]}>
      <LoginPage navigation={{ ...navigation, goBack: closeLogin }} getCartDetails={getCartDetails} />
    </View>
  );
};

export const DeliveryDetailsScreen = () => {
  const { navigation, params } = useScreen<'DeliveryAddress'>();
  const delivery = useScreenModel(() => new DeliveryDetailsModel(params, navigation));
  // Read from the model directly, since this component stands outside the provider that it
  // renders.
  const showLoader = useModelState(delivery, (state) => state.showLoader);
  // Later siblings are drawn over earlier ones, so the login has to follow the header and the body
  // to cover them.
  return (
    <DeliveryProvider value={delivery}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="Delivery Details" onPressBack={delivery.back} />
        <Body />
        <PageOverlays />
        <Login />
        <ProgressLoader isVisible={showLoader} />
      </View>
    </DeliveryProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
