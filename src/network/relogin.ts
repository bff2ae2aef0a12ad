import { logError } from '@/base/errorLog';
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { ProtectedConfigFile } from '@/config/ciphers';
import { Preferences } from '@/config/preferences';
import { handBackLogged } from './replies';
import { ServiceApi } from './serviceApi';
import { Api } from './transport';
import { UrlBuilder } from './urls';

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

/** Logs the shopper in again without asking; an empty reply when it did not come that far. */
export const logInAgain = async (): Promise<ServerResponse> => {
  try {
    const url = UrlBuilder.getUrl(ServiceApi.loginByAccessToken);
    const reply = await Api.postRequest(url, await credentials());
    const token = asText(asRecord(reply.data).vlrAccessToken);
    if (token) await Preferences.setItem(Preferences.USER_LOGIN_TOKEN, token);
    return await handBackLogged({ url }, reply);
  } catch (error) {
    logError('logInAgain', error);
    return {};
  }
};

export const isLoggedInAgain = (reply: ServerResponse): boolean =>
  isSuccess(reply) && reply.responseStatus === 'success';
