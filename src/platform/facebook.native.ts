/*
 * Logs in through the Facebook SDK and reads the profile over HTTP with the token that the login
 * gave. Events go on to `facebookEvents`. Without an app id the local version is exported instead.
 */
import { type FacebookProfile, facebook as local } from './facebook.ts';
import { facebookEvents } from './facebookEvents';
import { trackingConsent } from './trackingConsent';

const PROFILE = 'https://graph.facebook.com/me?fields=id,email,first_name,last_name';

const sdk: typeof local = {
  /** The token of an iPhone's shopper who may not be tracked tells who they are, and opens no profile. */
  canLogIn: async () => (await trackingConsent.status()) !== 'denied',
  async logIn(permissions) {
    const { AccessToken, LoginManager } = await import('react-native-fbsdk-next');
    // Drops the former session first, so that the login doesn't simply carry on with the earlier
    // account.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    return isCancelled ? undefined : (await AccessToken.getCurrentAccessToken())?.accessToken;
  },
  async readProfile(accessToken) {
    const response = await fetch(PROFILE, { headers: { Authorization: `Bearer ${accessToken}` } });
    // `fetch` resolves on a 401 too, and without this check the error's body would pass for a
    // profile.
    if (!response.ok) throw new Error(`Facebook answers with ${response.status}`);
    return (await response.json()) as FacebookProfile;
  },
  logEvent: (name) => facebookEvents.logEvent(name),
};

export const facebook = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ? sdk : local;
