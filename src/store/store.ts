import { configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { useStore } from 'zustand';
import { provideAppState } from '@/base/appState';
import { FeatureControl } from '@/config/featureControl';
import { MyAccountAction } from './account';
import { ActionTypes } from './actionTypes';
import { AddOnsAction } from './addOns';
import { AddressAction } from './addressBook';
import { CartCountAction } from './cartCount';
import { HomeScreenAction } from './confirmOrder';
import { resetPdpData } from './pdp/loadProduct';
import { pdpChange } from './pdp/reducer';
import { forgetSavedAddresses } from './pdp/savedAddresses';
import { keepState, persistor, tellWhenReady, withKeptState } from './persistence';
import { forgetRecentlyViewed } from './recentlyViewed';
import { type RootState, rootReducer } from './rootReducer';
import { shopperChanges } from './shopper';
import { UserAction } from './user';
import { WalletAction } from './wallets';

const store = configureStore({
  reducer: withKeptState(rootReducer),
  middleware: (defaults) =>
    defaults({ serializableCheck: false, immutableCheck: false }).concat(tellWhenReady),
  // In front, so that the middleware hears when the kept state is back.
  enhancers: (defaults) => defaults().prepend(keepState),
});

provideAppState(store);

shopperChanges.add((change) => {
  if (change === 'back again') return;
  store.dispatch(UserAction.setLoginStatus(false));
  // The next person at this phone must not read about the last, also not in answers that are still on their way.
  store.dispatch(MyAccountAction.resetUserData());
  store.dispatch(WalletAction.walletPrice(false));
  store.dispatch(HomeScreenAction.forgetRecentOrders());
  store.dispatch(AddressAction.resetData());
  store.dispatch(forgetSavedAddresses());
  store.dispatch(forgetRecentlyViewed());
  store.dispatch(pdpChange(ActionTypes.FORGET_RECEIVERS));
  // When a login has ended, the shopper goes on as a guest, with the cart and the gift on the page.
  if (change !== 'ended') store.dispatch(CartCountAction.updateCurrentCartData([]));
  if (change === 'somebody else') store.dispatch(pdpChange(ActionTypes.FORGET_OTHER_GIFTS));
  if (change === 'logout') {
    store.dispatch(resetPdpData());
    store.dispatch(AddOnsAction.resetAddOns());
    if (FeatureControl.plpAddToCartEnable) store.dispatch(CartCountAction.fetchCartProductIds([]));
  }
});

export type { RootState };
/** An action that runs at once with the store's dispatch and getState; dispatching it gives its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/** False until the last run's state is back; nothing is to be drawn before. */
export const useIsStoreReady = (): boolean => useStore(persistor, ({ isReady }) => isReady);

export { persistor };
export default store;
