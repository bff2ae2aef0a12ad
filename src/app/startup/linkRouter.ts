import { CommonActions } from '@react-navigation/native';
import { logError } from '@/base/errorLog';
import { type MainScreenName, navigationRef, resetToHome } from '@/base/navigation';
import type { LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { CampaignAction } from '@/store/deliveryAddress';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { type DeepLinkTarget, getCatalogId, parseDeepLink } from '@/utils/deepLinks';
import { getParameterFromUrl } from '@/utils/queries';

/** Links of the attribution service lead to the app's own links, which it resolves. */
export const isAttributionLink = (link: string): boolean => link.includes(AppConstant.onelink);

/** The decoded value of a parameter, wherever in the link it stands. */
export const getURLParams = (name: string, link: string): string | undefined => {
  const value = new RegExp(`[?&]${name}=([^&#]*)`).exec(link)?.[1];
  if (!value) return undefined;
  try {
    return decodeURIComponent(value.replaceAll('+', ' '));
  } catch (error) {
    logError('getURLParams splash screen', error);
    return undefined;
  }
};
