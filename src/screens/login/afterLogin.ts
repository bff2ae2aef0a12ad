import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { LoginProvider, LoginScreenParams } from '@/base/routes/loginAndPlace';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { closeLoginScreens } from './closeScreens';
import { getAdobePageName, getCDPPageName } from './pageNames';

/** "loginOtp" after a code, "signup" after a registration, "" after a sign-in with a provider. */
export type LoginKind = 'login' | 'loginOtp' | 'signup' | 'setNewPwd' | '';

/** Who has asked for the login: a screen that opened it, or one that draws it on its own page. */
export interface Opener {
  navigation: ScreenNavigation;
  params: LoginScreenParams;
  getCartDetails?: () => void;
}

type Way = (opener: Opener, provider: LoginProvider) => void;

const loadAddress: Way = ({ params }) => params.loadAddress?.();

/** Where a login leads, by the flag of who has asked for it. */
const ways = new Map<string | undefined, Way>([
  // Their page is in front again, and sees to itself.
  [AppConstant.MyAccountPage, () => undefined],
  [AppConstant.HomeSavedAddress, () => undefined],
  [AppConstant.PdpPage, loadAddress],
  [AppConstant.PDP, loadAddress],
  [AppConstant.HOME, loadAddress],
  [AppConstant.PLP, ({ params }, provider) => params.checkUserLogin?.(provider)],
  [AppConstant.CartDateLogin, ({ params }) => params.changeDeliveryDate?.(params.cartIndex ?? 0)],
  [
    AppConstant.DeliveryDetailsScreen,
    ({ navigation, params, getCartDetails }) => {
      const goOn = params.updateCartAndGetNext ?? getCartDetails;
      if (goOn) goOn();
      else navigation.navigate('DeliveryAddress');
    },
  ],
  [
    AppConstant.AddonScreen,
    ({ navigation }) => navigation.navigate('DeliveryAddress', { VLRCashView: true }),
  ],
  [AppConstant.MyOrderPage, ({ navigation }) => navigation.navigate('MyOrderPage')],
  [AppConstant.MyReminderPage, ({ navigation }) => navigation.navigate('MyReminder')],
  [AppConstant.WalletStatementScreen, ({ navigation }) => navigation.navigate('WalletStatementScreen')],
  [AppConstant.MyAddressScreen, ({ navigation }) => navigation.navigate('MyAddressScreen')],
]);

const leadToTabs: Way = ({ navigation }) => navigation.navigate('main', undefined);

/** Gives the page back to who has asked for the login, and goes on as their flag says. */
export const returnToOpener = (opener: Opener, flag: string | undefined, provider: LoginProvider): void => {
  // The gate comes back by itself.
  if (opener.params.screenName !== 'Gate') closeLoginScreens(opener.navigation);
  const goOn = ways.get(flag) ?? leadToTabs;
  goOn(opener, provider);
};

/** Tells every service that wants to know of a login, and which page it was asked for by. */
export const reportLogin = async (kind: LoginKind, flag?: string): Promise<void> => {
  const page = getAdobePageName(flag);
  const customerDataPage = getCDPPageName(flag);
  if (kind !== 'signup')
    AdobeAnalyticsTracker.login(page === 'splash' ? 'login popup' : page, customerDataPage);
  AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Home_Page);
  if (kind === 'signup') AnalyticsTracker.homePage();
  CDPAnalyticsTracker.cdp_login('login', customerDataPage);
  const loginType = await Preferences.getItem(Preferences.LOGIN_TYPE);
  FirebaseAnalyticsTracker.updateLoginEvent(FirebaseConstant.LOGIN, `${customerDataPage}:${loginType}`);
};
