import { configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { useStore } from 'zustand';
import { provideAppState } from '@/base/appState';
import { logoutListeners } from '@/config/preferences';
import { MyAccountAction } from './account';
import { AddressAction } from './addressBook';
import { HomeScreenAction } from './confirmOrder';
import { forgetSavedAddresses } from './pdp/savedAddresses';
import { keepState, persistor, tellWhenReady, withKeptState } from './persistence';
import { type RootState, rootReducer } from './rootReducer';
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
logoutListeners.add(() => {
  store.dispatch(UserAction.setLoginStatus(false));
  // The next person at this phone must not read about the last, also not in answers that are still on their way.
  store.dispatch(MyAccountAction.resetUserData());
  store.dispatch(WalletAction.walletPrice(false));
  store.dispatch(HomeScreenAction.forgetRecentOrders());
  store.dispatch(AddressAction.resetData());
  store.dispatch(forgetSavedAddresses());
});

export type { RootState };
export type AppDispatch = typeof store.dispatch;
/** An action that runs at once with the store's dispatch and getState; dispatching it gives its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** False until the last run's state is back; nothing is to be drawn before. */
export const useIsStoreReady = (): boolean => useStore(persistor, ({ isReady }) => isReady);

export { persistor };
export default store;
