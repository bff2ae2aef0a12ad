import {
  CommonActions,
  createNavigationContainerRef,
  type NavigatorScreenParams,
} from '@react-navigation/native';
import type { LooseRecord } from './records';

export type TabName = 'Home' | 'Same Day' | 'All Gifts' | 'Send Abroad' | 'Account';
export type TabRoutes = Record<TabName, LooseRecord | undefined>;

/** The screens above the tabs, in the order of their registration, after "main", which holds the tabs. */
export const MAIN_SCREENS = [
  'GiftListScreen',
  'MyOrderPage',
  'RaiseQueryScreen',
  'SearchScreen',
  'GiftFilterScreen',
  'GiftSubFilterScreen',
  'Pdp',
  'PdpImage',
  'DelDateAndTimeSlot',
  'Calender',
  'Intl_City',
  'DelIntl',
  'CartScreen',
  'SubCategory',
  'AddOnsScreen',
  'DeliveryAddress',
  'UpdateAddressScreen',
  'CartAddressListScreen',
  'WebViewScreen',
  'MyAddressScreen',
  'EditAddressScreen',
  'TrackOrder',
  'MyReminder',
  'EditReminder',
  'ChangePassword',
  'WebViewInfo',
  'MessageCard',
  'PaymentPage',
  'Linkwallet',
  'CreditCard',
  'ThankYouPage',
  'WebViewWallet',
  'NetBankPayment',
  'LazyPay',
  'RaiseQueryListScreen',
  'RaiseQueryListDetail',
  'PinSelectionScreen',
  'PersonalizedImageScreen',
  'DigitalProductScreen',
  'CountryCategorySelectionScreen',
  'CategoryScreen',
  'EditProfile',
  'BNPLPaymentScreen',
  'MyAccountPage',
  'ReviewScreen',
  'DeleteVlrAccount',
  'GateMainViewScreen',
  'LoginOtpScreen',
  'WalletStatementScreen',
  'CardMessageTemplate',
  'LoginScreen',
  'DaCalenderView',
  'SendersInfoPopUp',
  'LinkWalletWithPhoneNumberScreen',
  'PaymentWV',
] as const;

export type MainScreenName = (typeof MAIN_SCREENS)[number];
export type MainRoutes = { main: NavigatorScreenParams<TabRoutes> | undefined } & Record<
  MainScreenName,
  LooseRecord | undefined
>;

export type RootRoutes = {
  Splash: undefined;
  OnBoardingScreen: LooseRecord | undefined;
  MainStackNavigator: NavigatorScreenParams<MainRoutes> | undefined;
};

/** Reaches the navigator from code outside screens. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** The route on screen; nothing before the navigator is ready. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Shows the home tabs with nothing beneath them; the tab "Home" may get parameters. */
export const resetToHome = (homeParams?: LooseRecord): void => {
  if (!navigationRef.isReady()) return;
  const params = { screen: 'main', ...(homeParams && { params: { screen: 'Home', params: homeParams } }) };
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MainStackNavigator', params }] }));
};

/** Opens a screen of the main stack from anywhere; a name that nobody registered does nothing. */
export const openScreen = (screen: MainScreenName, params?: LooseRecord): void => {
  if (!navigationRef.isReady()) return;
  // Right after a reset the tabs are not drawn yet: without `initial` the screen would take their place.
  const nested = { screen, params, initial: false };
  navigationRef.dispatch(CommonActions.navigate('MainStackNavigator', nested));
};
