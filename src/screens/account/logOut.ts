import { AnalyticsTracker } from '@/analytics/facade';
import { logError } from '@/base/errorLog';
import { resetToHome } from '@/base/navigation';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { logout } from '@/network/operations/account';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { googleSignIn } from '@/platform/googleSignIn';
import { AddOnsAction } from '@/store/addOns';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import { PdpAction } from '@/store/pdp/pdpAction';
import { forgetRecentlyViewed } from '@/store/recentlyViewed';
import store from '@/store/store';
import { logOutToastMsg } from '@/utils/systemCalls';

/** What the device keeps of a shopper beside the login itself. */
const KEPT_OF_SHOPPER = [
  Preferences.USER_DATA,
  Preferences.WALLLET_PRICE,
  Preferences.SENDER_EMAIL,
  Preferences.SENDER_PHONE,
  Preferences.PAYMENT_EMAIL,
  Preferences.PAYMENT_PHONE,
  Preferences.PAYMENT_METHOD,
  Preferences.PAYMENT_GATEWAY,
  // The next person must not pay with the account of the last.
  Preferences.RANDOM_KEY,
  Preferences.LAZY_PAY_USER_ID,
  Preferences.LAZY_PAY_ACCESS_TOKEN,
  Preferences.LAZY_PAY_REFRESH_TOKEN,
  Preferences.LAZY_RANDOM_KEY,
  Preferences.ORDERLIST_HOME_PAGE,
  Preferences.ORDER_HISTORY_TRACK,
  Preferences.GIFT_AGAIN_PRODUCTS,
  Preferences.RECENTLY_VIEWED_LIST,
];

const forgetShopper = (): void => {
  if (FeatureControl.plpAddToCartEnable) store.dispatch(CartCountAction.fetchCartProductIds([]));
  Preferences.clearLoginDetails();
  for (const key of KEPT_OF_SHOPPER) Preferences.removeItem(key);
  // The place stays, without the person who lives there.
  const { locationDetails } = store.getState().pdp;
  if (locationDetails)
    Preferences.setItem(Preferences.SELECTED_LOCATION_DETAILS, JSON.stringify(locationDetails));
  store.dispatch(CartCountAction.updateCurrentCartData([]));
  store.dispatch(AddOnsAction.resetAddOns());
  store.dispatch(forgetRecentlyViewed());
  store.dispatch(LoginAction.setToValue(0, 'Success'));
};

/** Logs the shopper out, whatever the server says to it, and shows the home page as a guest sees it. */
export const logOut = async (isAccountDeleted = false): Promise<void> => {
  store.dispatch(PdpAction.resetPdpData());
  const { USER_ID, USER_LOGIN_TOKEN, LOGIN_TYPE } = Preferences;
  const login = await Preferences.getMultipleItems([USER_ID, USER_LOGIN_TOKEN, LOGIN_TYPE]);
  if (!login) return;
  await logout(ParameterBuilder.getLogout(login));

  const isFromGoogle = new Map(login).get(LOGIN_TYPE) === AppConstant.GOOGLE_LOGIN;
  if (isFromGoogle) googleSignIn.signOut().catch((error) => logError('MY_Account_Google_SignOut', error));
  forgetShopper();
  if (isAccountDeleted) showToast({ type: 'sucessToast', text1: 'Account deletion initiated' });
  else logOutToastMsg();
  AnalyticsTracker.logout();
  resetToHome();
};
