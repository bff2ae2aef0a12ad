import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import { asRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { googleSignIn } from '@/platform/googleSignIn';
import { LoginAction } from '@/store/login';
import store from '@/store/store';

/** Offers a guest the Google sign-in by itself: after a while on the page, and once a run. */
export class GooglePrompt {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly page: string) {}

  offerLater = (): void => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.offer().catch((error) => logError('SocialLoginStatus', error));
    }, FeatureControl.timerForGoogleLoginPopup);
  };

  /** The shopper has left the page. */
  cancel = (): void => clearTimeout(this.timer);

  private async offer(): Promise<void> {
    const [[, isLogin] = [], [, providers] = []] =
      (await Preferences.getMultipleItems([Preferences.IS_LOGIN, Preferences.SOCIAL_LOGIN_STATUS])) ?? [];
    const { showGooglepopup, toValue } = store.getState().login;
    const { enableGoogleLogIn } = asRecord(parseJson(providers, 'fetchSocialLoginOptions'));
    if (isLogin === 'true' || !showGooglepopup || toValue !== 0 || !enableGoogleLogIn) return;

    store.dispatch(LoginAction.setShowGooglepopup(false));
    FirebaseAnalyticsTracker.updateAutoGooglePopupShownEvent(false, this.page);
    await googleSignIn.choose();
  }
}
