import { Preferences } from '@/config/preferences';

const { LAZY_PAY_ACCESS_TOKEN, LAZY_PAY_REFRESH_TOKEN, LAZY_PAY_USER_ID, USER_ID } = Preferences;

export interface LazyPayTokens {
  accessToken: string;
  refreshToken: string;
}

export const NO_TOKENS: LazyPayTokens = { accessToken: '', refreshToken: '' };

const read = async (key: string): Promise<string> => (await Preferences.getItem(key)) ?? '';

/**
 * The tokens of an earlier payment, with which LazyPay takes the money at once. They outlive the login, so they count
 * only for the shopper who has paid with them.
 */
export const getAccessAndRefreshToken = async (): Promise<LazyPayTokens> => {
  const [accessToken = '', refreshToken = '', owner, shopper] = await Promise.all(
    [LAZY_PAY_ACCESS_TOKEN, LAZY_PAY_REFRESH_TOKEN, LAZY_PAY_USER_ID, USER_ID].map(read),
  );
  const isOwn = owner && owner === shopper;
  return isOwn && accessToken && refreshToken ? { accessToken, refreshToken } : NO_TOKENS;
};

export const keepTokens = async ({ accessToken, refreshToken }: LazyPayTokens): Promise<void> => {
  // They are nobody's until both are written.
  await Preferences.removeItem(LAZY_PAY_USER_ID);
  await Preferences.setItem(LAZY_PAY_ACCESS_TOKEN, accessToken);
  await Preferences.setItem(LAZY_PAY_REFRESH_TOKEN, refreshToken);
  await Preferences.setItem(LAZY_PAY_USER_ID, await read(USER_ID));
};
