import { AnalyticsTracker } from '@/analytics/facade';
import { getString } from '@/base/getString';
import { asText, isRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { greetShopper } from '@/store/shopper';
import store from '@/store/store';
import { UserAction } from '@/store/user';

/** What the server tells of a shopper after each login and registration. */
export interface UserData {
  customerId?: string;
  /** Empty for an Apple account that keeps it to itself. */
  emailAddress?: string;
  /** False when this login has created the account. */
  emailAddressExists?: boolean;
  firstName?: string;
  lastName?: string;
  phoneNum?: string;
  /** With "+"; India without it. */
  countryCode?: string;
  userLoginId?: string;
  /** Logs the shopper in again when the session has ended. */
  vlrAccessToken?: string;
  responseMessage?: string;
}

const { NORMAL_LOGIN, OTP_LOGIN, SIGNUP_LOGIN, FORGOT_LOGIN, GOOGLE_LOGIN, FACEBOOK_LOGIN, APPLE_LOGIN } =
  AppConstant;

const LOGIN_TYPES = [
  NORMAL_LOGIN,
  OTP_LOGIN,
  SIGNUP_LOGIN,
  FORGOT_LOGIN,
  GOOGLE_LOGIN,
  FACEBOOK_LOGIN,
  APPLE_LOGIN,
] as const;

/** How the shopper has logged in. */
export type LoginType = (typeof LOGIN_TYPES)[number];

/**
 * Remembers on the device who has logged in: every way to log in ends here. Given the record as the server sent it;
 * without one it does nothing. What is read from the preferences afterwards is the new login.
 */
export const saveUserData = (userData: unknown, loginType: LoginType = NORMAL_LOGIN): void => {
  if (!isRecord(userData)) return;
  const user: UserData = userData;
  greetShopper(asText(user.customerId));
  const kept: [key: string, value: unknown][] = [
    [Preferences.IS_LOGIN, 'true'],
    [Preferences.USER_DATA, getString(user)],
    [Preferences.USER_ID, user.customerId],
    [Preferences.USER_LOGIN_TOKEN, user.vlrAccessToken],
    [Preferences.EMAIL, user.emailAddress],
    [Preferences.FIRST_NAME, user.firstName],
    [Preferences.LAST_NAME, user.lastName],
    [Preferences.PHONE_NUMBER, user.phoneNum],
    [Preferences.USER_LOGIN_ID, user.userLoginId],
    [Preferences.LOGIN_TYPE, loginType],
  ];
  for (const [key, value] of kept) Preferences.setItem(key, asText(value));
  AnalyticsTracker.login(user, loginType);
  store.dispatch(UserAction.setLoginStatus(true));
};

/** Who has logged in, for showing; "" for what the login has not told. */
export interface Shopper {
  name: string;
  email: string;
  phoneNum: string;
}

export const readStoredLogin = async (): Promise<Shopper> => {
  const { FIRST_NAME, LAST_NAME, EMAIL, PHONE_NUMBER } = Preferences;
  const stored = await Preferences.getMultipleItems([FIRST_NAME, LAST_NAME, EMAIL, PHONE_NUMBER]);
  const [firstName = '', lastName = '', email = '', phoneNum = ''] = (stored ?? []).map(
    ([, value]) => value ?? '',
  );
  return { name: `${firstName} ${lastName}`.trim(), email, phoneNum };
};
