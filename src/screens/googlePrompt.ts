/*
 * Waits a while, then asks a guest to pick a Google account and, once the login succeeds, reports
 * it and dispatches the wallet and cart actions. A page calls offerLater when it wants the wait to
 * begin and cancel when it is left; after the timer has fired, cancel no longer stops an offer
 * that is under way. The flag showGooglepopup lives in the shared login state, so lowering it
 * holds back the other pages' prompts too.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { showNotice } from '@/platform/alert';
import { facebook } from '@/platform/facebook';
import { CartCountAction } from '@/store/cartCount';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { chooseGoogleAccount, logInWithGoogle } from './login/providerLogins';

/** Offers a guest the Google sign-in by itself: after a while on the page, and once a run. */
export class GooglePrompt {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly page: string) {}

  offerLater = (): void => {
    // A second call starts the wait anew. Without this, two timers would run and cancel would
    // reach just the later one.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.offer().catch((error) => logError('SocialLoginStatus', error));
    }, FeatureControl.timerForGoogleLoginPopup);
  };

  /** The shopper has left the page. */
  cancel = (): void => clearTimeout(this.timer);

  private async offer(): Promise<void> {
    const providers = await Preferences.getItem(Preferences.SOCIAL_LOGIN_STATUS);
    // Read after the stored providers have come, so that a change of the login state during that
    // wait still counts.
    const { showGooglepopup, toValue } = store.getState().login;
    const { enableGoogleLogIn } = asRecord(parseJson(providers, 'fetchSocialLoginOptions'));
    if (isLoggedIn() || !showGooglepopup || toValue !== 0 || !enableGoogleLogIn) return;

    // Lowered before the chooser opens: another offer that starts while this one waits for an
    // answer finds the flag down, and a refusal is not followed by a second offer.
    store.dispatch(LoginAction.setShowGooglepopup(false));
    FirebaseAnalyticsTracker.updateAutoGooglePopupShownEvent(false, this.page);
    await this.logIn();
  }

  private async logIn(): Promise<void> {
    const { permissionPopUpViewed, permissionPopUpActionDone } = CleverTapTracker.permissionPopUP;
    const prompt = { page_name: this.page, page_type: this.page, popup_name: AppConstant.GOOGLE_LOGIN };
    permissionPopUpViewed(prompt);
    const account = await chooseGoogleAccount();
    if (!account) return permissionPopUpActionDone({ ...prompt, action: 'Denied' });

    // Within this method isLoggedIn is the outcome of this login and hides the imported function.
    // A login that throws ends in the catch of offerLater, with no action reported.
    const { isLoggedIn } = await logInWithGoogle(account);
    // "Allowed" means that an account was picked; it is reported even when the login then fails.
    permissionPopUpActionDone({ ...prompt, action: 'Allowed' });
    // Nobody has asked for this login, so nobody is told that it failed.
    if (!isLoggedIn) return;
    FirebaseAnalyticsTracker.updateAutoGooglePopupShownEvent(true, this.page);
    facebook.logEvent(String.FBEVENT_LOGIN);
    showNotice('Logged in successfully');
    store.dispatch(LoginAction.setToValue(0, 'Success'));
    store.dispatch(WalletAction.walletPrice(true));
    store.dispatch(CartCountAction.fetchCartCount());
  }
}
