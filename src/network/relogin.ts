import { logError } from '@/base/errorLog';
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { ProtectedConfigFile } from '@/config/ciphers';
import { logoutListeners, Preferences } from '@/config/preferences';
import { codeOf, handBackLogged } from './replies';
import { ServiceApi } from './serviceApi';
import { Api } from './transport';
import { UrlBuilder } from './urls';

let isLoggingOut = false;
let logouts = 0;
const countLogout = (): void => {
  logouts += 1;
};
logoutListeners.add(countLogout);

/**
 * Sends a logout. Nobody is logged in again meanwhile; and since the shopper counts as logged out whatever the back end
 * says, a session that it may not have ended is forgotten.
 */
export const logOut = async (send: () => Promise<ServerResponse>): Promise<ServerResponse> => {
  isLoggingOut = true;
  countLogout();
  const reply = await send();
  if (codeOf(reply) !== 200) await Preferences.removeItem(Preferences.SESSION_TOKEN);
  isLoggingOut = false;
  return reply;
};

/** Login id and access token, enciphered with keys that the server gives for this one login. */
const credentials = async (): Promise<string> => {
  const { data } = await Api.getRequest(UrlBuilder.getUrl(ServiceApi.getEncrpytionKeys));
  const { sk, ik } = asRecord(data);
  const key = ProtectedConfigFile.decryptAES256(asText(sk));
  const vector = ProtectedConfigFile.decryptAES256(asText(ik));
  const encipher = async (preference: string) =>
    ProtectedConfigFile.encryptAES256(key, vector, (await Preferences.getItem(preference)) ?? '');
  return UrlBuilder.getPostRequestBody({
    uli: await encipher(Preferences.USER_LOGIN_ID),
    fat: await encipher(Preferences.USER_LOGIN_TOKEN),
  });
};

/**
 * Logs the shopper in again without asking; an empty reply when it did not come that far. A login that comes back after
 * a logout is dropped: the next person at the phone would be the last one.
 */
export const logInAgain = async (): Promise<ServerResponse> => {
  const logoutsBefore = logouts;
  const isWanted = () => !isLoggingOut && logouts === logoutsBefore;
  if (!isWanted()) return {};
  try {
    const url = UrlBuilder.getUrl(ServiceApi.loginByAccessToken);
    const reply = await Api.postRequest(url, await credentials());
    const token = asText(asRecord(reply.data).vlrAccessToken);
    if (token && isWanted()) await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, token);
    await handBackLogged({ url }, reply, isWanted);
    return isWanted() ? reply : {};
  } catch (error) {
    logError('logInAgain', error);
    return {};
  }
};

export const isLoggedInAgain = (reply: ServerResponse): boolean =>
  isSuccess(reply) && reply.responseStatus === 'success';
