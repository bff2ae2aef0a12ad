/*
 * Runs the Google, Facebook and Apple sign-ins for a login page and resolves each to whether
 * somebody is logged in. A flow first gets an account or an access token from the provider, then
 * talks to the server inside whileLoading, so the wait covers only what follows the provider's
 * dialog. A reply counts as a login only when hasLoggedIn accepts it. The shopper is then stored
 * through saveUserData, which Google and Apple reach by way of keep and Facebook calls itself. A
 * dialog that yields nothing gives false.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { logError } from '@/base/errorLog';
import { asText, isRecord } from '@/base/records';
import type { LoginProvider } from '@/base/routes/loginAndPlace';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { facebookUser, googleUser, loginWithApple } from '@/network/operations/account';
import { showAlert } from '@/platform/alert';
import { appleSignIn } from '@/platform/appleSignIn';
import { facebook } from '@/platform/facebook';
import { type GoogleAccount, googleSignIn } from '@/platform/googleSignIn';
import { tellFailure } from './failure';
import { type LoginType, saveUserData, type UserData } from './storedLogin';

const { GOOGLE_LOGIN, FACEBOOK_LOGIN, APPLE_LOGIN } = AppConstant;

/** What a sign-in needs of the page that it begins on. */
interface SignInPage {
  /** Shows the wait. */
  whileLoading: <Value>(work: () => Promise<Value>) => Promise<Value>;
  /** For the product page's analytics. */
  reportStep: (action: string) => void;
}

/**
 * Success alone is not enough: keep reads fields from the data, and saveUserData does nothing
 * without a record.
 */
const hasLoggedIn = (reply: ServerResponse): boolean => isSuccess(reply) && isRecord(reply.data);

/**
 * Anything can be thrown, so only a real Error is asked for its message; other values go through
 * asText.
 */
const messageOf = (error: unknown): string => (error instanceof Error ? error.message : asText(error));

/** Stores who has logged in, and tells the engagement service. */
const keep = ({ data }: ServerResponse, loginType: LoginType, method: string): void => {
  const { emailAddress, userLoginId } = data as UserData;
  // An empty address counts as missing here, so emailAddress "" with userLoginId "u7" gives the
  // identity "u7".
  const identity = emailAddress || userLoginId;
  // First, since each event tells whether somebody is logged in.
  saveUserData(data, loginType);
  CleverTapTracker.userLoginJourney.loginSuccess({ login_method: method, phone_number_available: false });
  CleverTapTracker.userProfile.onUserLogin({ Identity: identity, Email: identity, login_src: 'SOCL' });
  // saveUserData has just written EMAIL from the record, so this must come after it: the login id
  // takes the place of the missing address and would be overwritten if it were stored earlier.
  if (!emailAddress) Preferences.setItem(Preferences.EMAIL, asText(userLoginId));
};

/** Nothing when the shopper chooses none. */
export const chooseGoogleAccount = async (): Promise<GoogleAccount | undefined> => {
  try {
    // The await keeps a rejection inside this try; a bare return of the promise would let it pass
    // the catch and reach the caller.
    return await googleSignIn.choose();
  } catch (error) {
    logError('GOOGLE_SIGNIN', error);
    return undefined;
  }
};

/** Logs in with a chosen account. Whether the server has taken it stands in the reply. */
export const logInWithGoogle = async (account: GoogleAccount) => {
  const reply = await googleUser({
    firstName: account.givenName,
    lastName: account.familyName,
    emailAddress: account.email,
    googleUserId: account.id,
    authCode: account.serverAuthCode,
  });
  const isLoggedIn = hasLoggedIn(reply);
  if (isLoggedIn) keep(reply, GOOGLE_LOGIN, 'Gmail');
  // Nothing is shown to the shopper here. The reply goes back with the verdict, so that the caller
  // can tell why the server refused.
  return { isLoggedIn, reply };
};

const google = async ({ whileLoading, reportStep }: SignInPage): Promise<boolean> => {
  CleverTapTracker.userLoginJourney.googleLoginSelected();
  const account = await chooseGoogleAccount();
  // Covers a failed dialog too, since chooseGoogleAccount logs the error and gives undefined; both
  // are reported as abandoned, and the server is not asked.
  if (!account) {
    reportStep('google login abandon');
    return false;
  }
  const { isLoggedIn, reply } = await whileLoading(() => logInWithGoogle(account));
  if (isLoggedIn) reportStep(GOOGLE_LOGIN);
  else tellFailure(reply);
  return isLoggedIn;
};

const logInWithFacebook = async (accessToken: string, reportStep: SignInPage['reportStep']) => {
  let profile: Awaited<ReturnType<typeof facebook.readProfile>>;
  // A profile that cannot be read ends here with its own alert. Without this try the error would
  // reach the catch of viaFacebook and be reported as an abandoned login.
  try {
    profile = await facebook.readProfile(accessToken);
  } catch (error) {
    showAlert(`Error fetching data: ${messageOf(error)}`);
    return false;
  }
  // The profile may lack fields, such as an e-mail address that the shopper did not share; each
  // missing one is sent as empty text.
  const reply = await facebookUser({
    firstName: profile.first_name ?? '',
    lastName: profile.last_name ?? '',
    emailAddress: profile.email ?? '',
    fbId: profile.id ?? '',
    accessToken,
  });
  if (!hasLoggedIn(reply)) {
    tellFailure(reply);
    return false;
  }
  saveUserData(reply.data, FACEBOOK_LOGIN);
  reportStep(FACEBOOK_LOGIN);
  return true;
};

const viaFacebook = async ({ whileLoading, reportStep }: SignInPage): Promise<boolean> => {
  try {
    const accessToken = await facebook.logIn(['public_profile', 'email']);
    // Without a token the answer is false, with no wait and no alert. The await matters: an error
    // thrown during the server call then lands in the catch below.
    return accessToken ? await whileLoading(() => logInWithFacebook(accessToken, reportStep)) : false;
  } catch (error) {
    showAlert(`Login fail with error: ${messageOf(error)}`);
    reportStep('fb login abandons');
    logError('getCurrentAccessToken', error);
    return false;
  }
};

/** The chosen account as the server wants it; nothing when Apple no longer vouches for it. */
const readAppleAccount = async () => {
  // Stands outside the try on purpose of its outcome: a rejection here travels to apple, which
  // ends without a message, whereas a failure of stateOf gives undefined and so leads to a
  // refusal.
  const { user, authorizationCode, fullName } = await appleSignIn.ask();
  try {
    const state = await appleSignIn.stateOf(user);
    if (state !== 'AUTHORIZED' || !user || !authorizationCode) return undefined;
  } catch (error) {
    logError('AppleSignInSetup', error);
    return undefined;
  }
  // A null or undefined fullName becomes an empty record, and parts that are undefined become
  // empty text. Apple gives the name only at the first authorization, so later logins come through
  // here without one.
  const { givenName = '', familyName = '' } = fullName ?? {};
  return { authorizationCode, firstName: givenName, lastName: familyName, user };
};

const refuseApple = (): boolean => {
  showAlert(AppConstant.message, AppConstant.AppleAlertStr);
  return false;
};

const apple = async ({ whileLoading }: SignInPage): Promise<boolean> => {
  CleverTapTracker.userLoginJourney.appleLoginSelected();
  let account: Awaited<ReturnType<typeof readAppleAccount>>;
  try {
    account = await readAppleAccount();
  } catch {
    // The shopper has cancelled.
    return false;
  }
  // Undefined is not a cancellation, which has already returned in the catch; it means that the
  // state was not AUTHORIZED, could not be read, or came without a user or a code, and the shopper
  // is told.
  if (!account) return refuseApple();
  const reply = await whileLoading(() => loginWithApple(account));
  if (!hasLoggedIn(reply)) {
    logError('Apple Login Error', reply);
    return refuseApple();
  }
  keep(reply, APPLE_LOGIN, 'Apple');
  return true;
};

/** Each gives whether the shopper is logged in now; if not, and not by choice, they have been told. */
export const providerLogins: Record<Exclude<LoginProvider, ''>, (page: SignInPage) => Promise<boolean>> = {
  google,
  facebook: viaFacebook,
  apple,
};
