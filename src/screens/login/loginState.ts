import { Platform } from 'react-native';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { appWindow } from '@/platform/window';
import { scaled } from '@/theme/scaling';

/** Which providers the shop lets people sign in with. */
export interface SocialLoginStatus {
  enableFacebookLogIn?: boolean;
  enableGoogleLogIn?: boolean;
  enableAppleLogIn?: boolean;
}

export type InfoPage = 'terms' | 'privacy';

/** The text itself, or the address of a page. */
export interface InfoText {
  text: string;
  isHtml: boolean;
}

export interface LoginScreenState {
  /** The e-mail address is asked for, or the form of a new shopper is shown. */
  pageName: 'password' | 'register';
  /** Of the new shopper. */
  email: string;
  /** Proves at the registration that the address was asked for. */
  logintoken: string;
  isLoading: boolean;
  socialLoginStatus: SocialLoginStatus;
  countryList: CountryCodeWithFlag[];
  infoTexts: Partial<Record<InfoPage, InfoText>>;
  openInfo?: InfoPage;
  /** The part of the page's height that the banner takes. */
  height: number;
}

/** Room for the steps below the banner. */
const STEP_HEIGHT = scaled(470);

export const restingHeight = (): number => Math.max(0, (appWindow.height - STEP_HEIGHT) / appWindow.height);

/** Android's window shrinks with the keyboard, so more of the rest can stay. The form of a new shopper is long. */
export const typingHeight = (pageName: LoginScreenState['pageName']): number => {
  if (pageName === 'register') return 1 / 7;
  return Platform.OS === 'android' ? 0.5 : 0.25;
};

export const newLoginState = (): LoginScreenState => ({
  pageName: 'password',
  email: '',
  logintoken: '',
  isLoading: false,
  socialLoginStatus: { enableFacebookLogIn: true, enableGoogleLogIn: true, enableAppleLogIn: true },
  countryList: [],
  infoTexts: {},
  height: restingHeight(),
});
