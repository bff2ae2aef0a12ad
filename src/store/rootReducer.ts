/*
 * Joins the reducers of the slices into the one reducer that the store runs, and derives the type
 * of the whole state from it.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { MyAccountReducer } from './account';
import { addOnsReducer } from './addOns';
import { addressReducer } from './addressBook';
import { appConfig } from './appConfig';
import { cartCountReducer } from './cartCount';
import { category } from './category';
import { HomeScreenReducer } from './confirmOrder';
import { daReducer } from './deliveryAddress';
import { gatePopUpReducer } from './gatePopUp';
import { loaderReducer } from './loader';
import { LoginReducer } from './login';
import { pdpReducers } from './pdp/reducer';
import { recentlyViewedReducer } from './recentlyViewed';
import { userReducer } from './user';
import { walletReducer } from './wallets';

/**
 * The keys are the names by which the state is read, as in `readAppState('userReducer',
 * 'isLoggedIn')`, and under which kept slices are stored, so renaming one of those loses what a
 * phone has kept there.
 */
export const rootReducer = combineReducers({
  login: LoginReducer,
  category,
  addressReducer,
  pdp: pdpReducers,
  loader: loaderReducer,
  addOns: addOnsReducer,
  CustomerAccountDetails: MyAccountReducer,
  cartCount: cartCountReducer,
  recentlyViewed: recentlyViewedReducer,
  confirmOrder: HomeScreenReducer,
  wallets: walletReducer,
  gatePopUp: gatePopUpReducer,
  appConfig,
  deliveryAddress: daReducer,
  userReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
