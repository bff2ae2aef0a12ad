import { Keyboard, Platform } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { parseJson } from '@/base/json';
import { asNumber, asRecord, asText, isRecord } from '@/base/records';
import type { LoginProvider } from '@/base/routes/loginAndPlace';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Form } from '@/components/form/form';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLogin, checkLoginOtpUserExists } from '@/network/operations/account';
import { ServiceApi } from '@/network/serviceApi';
import { Services } from '@/network/services';
import { showAlert } from '@/platform/alert';
import { facebook } from '@/platform/facebook';
import { system } from '@/platform/system';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { watchStore } from '@/store/watchStore';
import { getInfo } from '@/utils/deepLinks';
import { isValidEmail } from '@/utils/validation';
import { ScreenModel } from '../screenModel';
import { type LoginKind, type Opener, reportLogin, returnToOpener } from './afterLogin';
import { tellFailure } from './failure';
import {
  type InfoPage,
  type InfoText,
  type LoginScreenState,
  newLoginState,
  restingHeight,
  typingHeight,
} from './loginState';
import { getAdobePageName, getCDPPageName } from './pageNames';
import { fetchPhoneCountries } from './phoneCountries';
import { providerLogins } from './providerLogins';
import { newRegistration } from './registration/registrationModel';

const { CLEVERTAP } = AppConstant;

const infoPages: Record<InfoPage, { path: string; address: () => string }> = {
  terms: {
    path: AppConstant.TC_URL,
    address: () => `${Services.mSiteDomainInfo}${ServiceApi.termsandconditions}`,
  },
  privacy: {
    path: AppConstant.privacy_URL,
    address: () => `${Services.mSiteDomain}${AppConstant.PRIVACY_POLY}`,
  },
};

/** Milliseconds for which a text is worth the wait. */
const INFO_WAIT = 4000;

/** From the content platform where it has the page and sends it soon, else the page of the mobile site. */
export const loadInfo = async (page: InfoPage): Promise<InfoText> => {
  const { path, address } = infoPages[page];
  const html = FeatureControl.isInfoPageR2Enable && (await waitAtMost('loadInfo', getInfo(path), INFO_WAIT));
  return html ? { text: html, isHtml: true } : { text: address(), isHtml: false };
};

const isWrongEmail = (email: string): string =>
  isValidEmail(email) ? '' : String.Please_enter_valid_email_ID;

/** The login screen: an e-mail address first, then a code for who is known, or the form for who is new. */
export class LoginModel extends ScreenModel<LoginScreenState> {
  private isClosingReported = false;
  /** Nothing that comes now may lead the shopper anywhere. */
  private isLeft = false;

  readonly emailForm = new Form(
    { email: '' },
    { email: { kind: 'email', check: isWrongEmail } },
    (_name, validation_text) =>
      CleverTapTracker.validations.validationViewed({
        page_name: String.login,
        page_type: String.login,
        validation_text,
        validation_for: String.Email,
      }),
  );

  readonly registration = newRegistration();

  constructor(private readonly opener: Opener) {
    super(newLoginState(), opener.navigation);
  }

  /** An address or a new shopper is on the way: nothing else begins meanwhile. */
  private get isSubmitting(): boolean {
    return this.emailForm.store.getState().isBusy || this.registration.store.getState().isBusy;
  }

  private get flag(): string | undefined {
    return store.getState().login.flag;
  }

  protected override onOpen(): void {
    CleverTapTracker.common.pageViewed(CLEVERTAP.Login_Page_Viewed, {
      page_name: 'LOGIN',
      page_type: 'LOGIN',
      platform: system,
    });
    if (this.opener.params.fromScreen === AppConstant.CartScreen)
      AdobeAnalyticsTracker.checkoutPageLoginPopUp('checkout:cartsummary', []);

    this.untilClosed(() => {
      this.isLeft = true;
    });
    this.readProviders();
    this.loadCountries();
    const onOpened = (toValue: number) => {
      if (toValue === 1) this.readProviders();
    };
    this.untilClosed(watchStore(({ login }) => login.toValue, onOpened));
    this.untilClosed(watchStore(({ login }) => login.flag, this.followFlag));
  }

  /** The shop may switch each provider off. Until it has said anything, all are on that work on this phone. */
  private async readProviders(): Promise<void> {
    const [stored, hasFacebook] = await Promise.all([
      Preferences.getItem(Preferences.SOCIAL_LOGIN_STATUS),
      facebook.canLogIn(),
    ]);
    const status = stored
      ? asRecord(parseJson(stored, 'SocialLoginStatus'))
      : newLoginState().socialLoginStatus;
    this.set({ socialLoginStatus: hasFacebook ? status : { ...status, enableFacebookLogIn: false } });
  }

  private async loadCountries(): Promise<void> {
    this.set({ countryList: await fetchPhoneCountries() });
  }

  readonly whileLoading = <Value>(work: () => Promise<Value>): Promise<Value> =>
    this.whileBusy('isLoading', work);

  /** The banner makes room for the keyboard. */
  readonly setTyping = (isTyping: boolean): void =>
    this.set({ height: isTyping ? typingHeight(this.state.pageName) : restingHeight() });

  // The e-mail step

  readonly submitEmail = (): Promise<void> => {
    Keyboard.dismiss();
    return this.emailForm.submit(({ email }) => {
      CleverTapTracker.userLoginJourney.emailEntered();
      return this.findAccount(email);
    });
  };

  /** An answer about this address comes too late: the shopper has left, or corrected it meanwhile. */
  private isTooLate(email: string): boolean {
    return this.isLeft || this.emailForm.values.email !== email;
  }

  /** Leads who is known to the code, and everybody else to the registration. */
  readonly findAccount = async (email: string): Promise<void> => {
    const reply = await checkLogin({ un: email });
    if (this.isTooLate(email)) return;
    if (!isSuccess(reply) || !isRecord(reply.data)) return tellFailure(reply);
    const { eae: accounts, le: mayLogIn, lgt: logintoken } = reply.data;
    if (asNumber(accounts) !== 1) return this.showRegistration(email, asText(logintoken));
    if (mayLogIn !== false) return this.sendCode(email);
    if (FeatureControl.accountDisableMsgOnLogin) showAlert(FeatureControl.accountDisableMsgOnLogin);
  };

  private async sendCode(email: string): Promise<void> {
    const reply = await checkLoginOtpUserExists({
      USERNAME: email,
      vlrSalesChannelEnumId: getSalesChannel(),
    });
    if (this.isTooLate(email)) return;
    if (!isSuccess(reply)) return tellFailure(reply);
    this.navigation.navigate('LoginOtpScreen', {
      email,
      phoneNum: asText(asRecord(reply.data).phoneNumber),
      checkLoginNavigation: this.checkLoginNavigation,
    });
  }

  private showRegistration(email: string, logintoken: string): void {
    if (this.state.pageName !== 'register') CleverTapTracker.userLoginJourney.registrationViewed();
    this.set({ pageName: 'register', email, logintoken, height: restingHeight() });
  }

  /** The newest one: a sign-up that was refused has asked for the address again. */
  readonly getLogintoken = (): string => this.state.logintoken;

  readonly isLoginView = (): void => this.set({ pageName: 'password' });

  // Sign-in providers

  readonly signInWith = async (provider: Exclude<LoginProvider, ''>): Promise<void> => {
    if (this.isSubmitting) return;
    const reportStep = (action: string) => this.reportToProduct?.('pdp:loginFlow', action);
    const { whileLoading } = this;
    if (!(await providerLogins[provider]({ whileLoading, reportStep }))) return;
    this.checkLoginNavigation(this.state.pageName === 'register' ? 'signup' : '', provider);
  };

  /** The steps of a login that the product page has asked for go into its analytics. */
  get reportToProduct() {
    return this.flag === AppConstant.PdpPage ? this.opener.params.adobePdpTacking : undefined;
  }

  // Terms and privacy

  readonly showInfo = async (page: InfoPage): Promise<void> => {
    if (this.isSubmitting) return;
    const { infoTexts } = this.state;
    if (!infoTexts[page]) {
      const text = await this.whileLoading(() => loadInfo(page));
      this.set({ infoTexts: { ...infoTexts, [page]: text } });
    }
    this.set({ openInfo: page });
  };

  readonly closeInfo = (): void => this.set({ openInfo: undefined });

  // Leaving

  /** Somebody has logged in: closes the login, and goes on where they came from. Who has left stays where they are. */
  readonly checkLoginNavigation = (kind: LoginKind = 'login', provider: LoginProvider = ''): void => {
    const { flag, isLeft } = this;
    reportLogin(kind, flag);
    this.handleClose(true, provider);
    if (!isLeft) returnToOpener(this.opener, flag, provider);
  };

  private handleClose(isLoggedIn: boolean, provider: LoginProvider = ''): void {
    Keyboard.dismiss();
    if (!isLoggedIn) {
      this.giveUp();
      return;
    }
    const { getSavedAddress, screenName } = this.opener.params;
    store.dispatch(LoginAction.setToValue(0, 'Success'));
    if (screenName === 'Gate' && !this.isLeft) getSavedAddress?.(provider);
    store.dispatch(WalletAction.walletPrice(true));
  }

  /** A page that draws the login on itself has closed it with the back key. */
  private readonly followFlag = (flag?: string): void => {
    if (flag !== 'onBackNavigation' || this.state.pageName === 'password') return;
    const isOpen = store.getState().login.toValue === 1;
    this.handleClose(false);
    if (!isOpen) return;
    this.emailForm.reset();
    this.isLoginView();
  };

  private giveUp(): void {
    const { flag } = this;
    const { onLoginClose, screenName, handleHeight } = this.opener.params;
    const needsLogin = flag === AppConstant.MyAccountPage || flag === AppConstant.MyOrderPage;
    if (needsLogin || store.getState().login.isFromNotification)
      this.navigation.navigate('main', { screen: 'Home', params: undefined });
    else if (flag === AppConstant.AddonScreen) onLoginClose?.();

    const page = getAdobePageName(flag);
    if (page === String.loginPopUpClose && !this.isClosingReported) {
      this.isClosingReported = true;
      AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Home_Page);
      AdobeAnalyticsTracker.skip(page);
    }
    if (Platform.OS === 'android' && screenName === 'Gate') handleHeight?.(false);
    FirebaseAnalyticsTracker.updateLoginEvent(FirebaseConstant.LOGIN, `${getCDPPageName(flag)}:skip_login`);
    store.dispatch(LoginAction.setToValue(0, 'Login'));
  }
}
