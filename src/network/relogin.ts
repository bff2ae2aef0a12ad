import { logError } from '@/base/errorLog';
import { createListeners } from '@/base/listeners';
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { ProtectedConfigFile } from '@/config/ciphers';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { otherTabs } from '@/platform/otherTabs';
import { codeOf, forgetSession, handBackLogged } from './replies';
import { ServiceApi } from './serviceApi';
import { Api, storedSession } from './transport';
import { UrlBuilder } from './urls';

/** Told, with the shopper's `user_id`, when the server has ended a login: it refuses to renew it. */
export const loginEndings = createListeners<string>();

let isLoggingOut = false;
/** How many logins have ended, and how many were renewed: a reply about an earlier one changes nothing. */
let ended = 0;
let renewed = 0;
/** The one under way. */
let renewal: Promise<ServerResponse> | undefined;

// The tabs of a browser share the login.
otherTabs.onChange(Preferences.USER_ID, (before) => {
  if (before) ended += 1;
});

/** The function tells whether the login of this moment has ended since. */
export const noteLoginEnd = (): (() => boolean) => {
  const before = ended;
  return () => isLoggingOut || ended !== before;
};

/** Milliseconds for which a shopper who logs out waits for the server. */
const LOGOUT_WAIT = 3000;

/**
 * Sends a logout, which is about the session of this moment. Nobody is logged in again meanwhile; and since the shopper
 * counts as logged out whatever the back end says, a session that it may not have ended is forgotten.
 */
export const logOut = async (send: (session: string) => Promise<ServerResponse>): Promise<ServerResponse> => {
  isLoggingOut = true;
  renewal = undefined;
  const session = await storedSession();
  const reply = (await waitAtMost('logout', send(session), LOGOUT_WAIT)) ?? {};
  if (codeOf(reply) !== 200) await forgetSession(session);
  isLoggingOut = false;
  ended += 1;
  return reply;
};

const readLogin = async () => {
  const { IS_LOGIN, USER_LOGIN_ID, USER_LOGIN_TOKEN, USER_ID } = Preferences;
  const stored = await Preferences.getMultipleItems([IS_LOGIN, USER_LOGIN_ID, USER_LOGIN_TOKEN, USER_ID]);
  const [isLogin, loginId = '', token = '', userId = ''] = (stored ?? []).map(([, text]) => text ?? '');
  return { isLoggedIn: isLogin === 'true', loginId, token, userId };
};

/** Login id and access token, enciphered with keys that the server gives for this one login. */
const encipher = async (loginId: string, token: string): Promise<string> => {
  const { data } = await Api.getRequest(UrlBuilder.getUrl(ServiceApi.getEncrpytionKeys));
  const { sk, ik } = asRecord(data);
  const key = ProtectedConfigFile.decryptAES256(asText(sk));
  const vector = ProtectedConfigFile.decryptAES256(asText(ik));
  return UrlBuilder.getPostRequestBody({
    uli: ProtectedConfigFile.encryptAES256(key, vector, loginId),
    fat: ProtectedConfigFile.encryptAES256(key, vector, token),
  });
};

export const isLoggedInAgain = (reply: ServerResponse): boolean =>
  isSuccess(reply) && reply.responseStatus === 'success';

/** Whether the server does not let the shopper in, as opposed to not being able to. */
const isRefusal = (reply: ServerResponse): boolean =>
  AppConstant.AUTH_ERROR.includes(codeOf(reply)) ||
  (isSuccess(reply) && reply.isLoggedIn === false) ||
  // The account was closed.
  reply.userStatus === 'disabled';

const renew = async (): Promise<ServerResponse> => {
  if (isLoggingOut) return {};
  const hasEnded = noteLoginEnd();
  const isWanted = () => !hasEnded();
  try {
    const url = UrlBuilder.getUrl(ServiceApi.loginByAccessToken);
    const { isLoggedIn, loginId, token, userId } = await readLogin();
    if (!isLoggedIn) return {};
    const reply = await Api.postRequest(url, await encipher(loginId, token));
    const now = await readLogin();
    if (!isWanted()) return {};
    // Somebody has logged in meanwhile, perhaps in another window: this reply is about an older login.
    if (now.token !== token) return renew();

    const newToken = asText(asRecord(reply.data).vlrAccessToken);
    if (newToken) await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, newToken);
    await handBackLogged({ url }, reply, isWanted);
    if (!isWanted()) return {};
    if (isLoggedInAgain(reply)) renewed += 1;
    else if (isRefusal(reply)) {
      ended += 1;
      loginEndings.tell(userId);
    }
    return reply;
  } catch (error) {
    logError('logInAgain', error);
    return {};
  }
};

/**
 * Logs the shopper in again without asking, once for all who want it at the same time; an empty reply when it did not
 * come that far. A login that comes back after a logout is dropped: the next person at the phone would be the last one.
 */
export const logInAgain = (): Promise<ServerResponse> => {
  if (renewal) return renewal;
  const started = renew().finally(() => {
    if (renewal === started) renewal = undefined;
  });
  renewal = started;
  return started;
};

/**
 * For a request that is about to be sent. Should the server say that its login is lost, the function gets it back, and
 * tells whether that has worked.
 */
export const noteLogin = (): (() => Promise<boolean>) => {
  const hasEnded = noteLoginEnd();
  const renewedBefore = renewed;
  return async () => !hasEnded() && (renewed > renewedBefore || isLoggedInAgain(await logInAgain()));
};
