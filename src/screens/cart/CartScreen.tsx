/*
 * Shows the shopper's cart, or what stands in for it while it loads, after a failure or when it is
 * empty. CartScreen makes the model and shares it through CartProvider; the views below read
 * slices of its state and call its methods. CartBody chooses between them by the number of items
 * and the failure flag. An empty cart goes on to look at the unpaid orders.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../screenModel';
import { CartProvider, useCart, useCartState } from './cartContext';
import { CartModel } from './cartModel';
import { CartPncView } from './shared/CartPncView';
import { EmptyCart } from './shared/EmptyCart';
import { CartBar } from './views/CartBar';
import { CartGroupList } from './views/CartGroupList';
import { CartSheets } from './views/CartSheets';

const FullCart = () => {
  // List and bar share this ref, so that asking for the prices in the bar scrolls the list to its
  // end. Before the list is mounted the ref is null and the call does nothing.
  const list = useRef<ScrollView>(null);
  return (
    <>
      <CartGroupList ref={list} />
      <CartBar onShowPrices={() => list.current?.scrollToEnd()} />
    </>
  );
};

/** With the orders that still wait for their payment, if there are any. */
const NothingInCart = () => {
  const { navigation } = useScreen<'CartScreen'>();
  const { unpaid } = useCart();
  const subOrders = useCartState((state) => state.subOrders);
  const completeOrderFetched = useCartState((state) => state.completeOrderFetched);
  const isOrderFetched = useCartState((state) => state.isOrderFetched);
  // Unpaid orders are shown as soon as there is one, even before isOrderFetched is set. Without
  // any, the loader stays until that flag says that none will come.
  if (subOrders.length)
    return (
      <CartPncView
        subOrders={subOrders}
        completeOrderFetched={completeOrderFetched}
        isOrderFecthed={isOrderFetched}
        fetchPNCOrders={unpaid.fetchPNCOrders}
        onSubmitClick={unpaid.onSubmitClick}
        navigation={navigation}
      />
    );
  return isOrderFetched ? <EmptyCart navigation={navigation} /> : <LoaderCenter />;
};

const CartBody = () => {
  const { makeApiCallGiftList } = useCart();
  // Undefined means that no cart has arrived yet, and 0 that it arrived empty. The checks below
  // keep the two apart.
  const count = useCartState(({ cart }) => cart?.cartItems.length);
  const hasFailed = useCartState((state) => state.hasFailed);
  // The order counts. With 3 items the cart stays on screen even if hasFailed is set, while with 0
  // or no count a failure offers a retry instead of calling the cart empty.
  if (count) return <FullCart />;
  if (hasFailed) return <LoadFailed onRetry={makeApiCallGiftList} />;
  return count === 0 ? <NothingInCart /> : <LoaderCenter />;
};

export const CartScreen = () => {
  const { navigation, params } = useScreen<'CartScreen'>();
  const cart = useScreenModel(() => new CartModel(params, navigation));
  // Read from the model itself, because this component renders the provider and so stands outside
  // its context.
  const showLoader = useModelState(cart, (state) => state.showLoader);
  return (
    <CartProvider value={cart}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="My Cart" onPressBack={cart.back} />
        <CartBody />
        <CartSheets />
        <ProgressLoader isVisible={showLoader} />
      </View>
    </CartProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
