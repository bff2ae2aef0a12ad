import { logError } from '@/base/errorLog';
import { getCurrentRoute, navigationRef, openCall, resetToHome, type ScreenCall } from '@/base/navigation';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { CampaignAction } from '@/store/deliveryAddress';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { type DeepLinkTarget, parseDeepLink } from '@/utils/deepLinks';
import { findScreen } from '@/utils/linkScreens';
import { getParameterFromUrl } from '@/utils/queries';

const { onelink, whatsapp, utm_campaign, SPLASH_SCREEN } = AppConstant;

/** A screen above the home tabs. */
export type Destination = ScreenCall;

/** A guest whom a link wants to bring here lands on the home tabs. */
const OF_AN_ACCOUNT: DeepLinkTarget['targetScreen'][] = [
  'MyAddressScreen',
  'MyOrderPage',
  'MyReminder',
  'DeliveryAddress',
  'PaymentPage',
];

/** Such links are resolved by the attribution service, which then brings the app's own. */
export const isAttributionLink = (link: string): boolean => link.includes(onelink);

/** The link for web pages, which an attribution link may carry in itself; "" without one. */
export const innerLink = (link: string): string => {
  const value = /[?&]af_web_dp=([^&#]*)/.exec(link)?.[1] ?? '';
  try {
    return decodeURIComponent(value.replaceAll('+', ' '));
  } catch (error) {
    logError('getURLParams splash screen', error);
    return '';
  }
};

/** The checkout takes the campaign of a cart reminder for a coupon. */
const keepCampaign = (link: string): void => {
  const campaign = link.includes(whatsapp) && getParameterFromUrl(link, utm_campaign);
  if (campaign) store.dispatch(CampaignAction.setCampaignCode(`${utm_campaign}=${campaign}`));
};

/** Each screen learns which link has opened it. */
const destinationOf = (link: string, target: DeepLinkTarget): Destination | undefined => {
  const { targetScreen, urlIdentifier: orderId, urlIdentifierKey, url = '' } = target;
  const from = { fromScreen: link };
  if (targetScreen === 'chatBotScreen') return ['MyAccountPage', { openChatbot: true }];
  if (targetScreen === 'PaymentPage')
    return [
      'PaymentPage',
      { urlIdentifierKey: urlIdentifierKey || undefined, orderId, from: SPLASH_SCREEN, ...from },
    ];
  return findScreen(link, target, {
    GiftListScreen: { ...from, isFromDeepLink: true, categoryUrl: link },
    WebViewScreen: from,
    Pdp: { ...from, isFromDeepLink: true, url },
    MyOrderPage: { ...from, isFromDeepLink: true },
    MyReminder: from,
    DeliveryAddress: { ...from, isFromNotification: true },
  });
};

/** The screen that a link asks for; nothing when that is the home tabs. */
export const findDestination = async (given: string): Promise<Destination | undefined> => {
  const link = isAttributionLink(given) ? innerLink(given) : given;
  const { isLoggedIn } = store.getState().userReducer;
  store.dispatch(WalletAction.walletsInfo());
  if (isLoggedIn) store.dispatch(WalletAction.walletPrice(true));
  const target = await parseDeepLink(link);
  const { targetScreen } = target;

  if (targetScreen === 'DeliveryAddress') {
    keepCampaign(link);
    if (!isLoggedIn) store.dispatch(LoginAction.setShowGooglepopup(true));
  }
  if (!isLoggedIn && OF_AN_ACCOUNT.includes(targetScreen)) return undefined;
  return destinationOf(link, target);
};

/** Shows a screen with nothing but the home tabs beneath it, or just these. */
export const goTo = (destination?: Destination): void => {
  runValues.widgetClicked = '';
  const isHomeBeneath = getCurrentRoute()?.name === 'Splash' && navigationRef.canGoBack();
  if (isHomeBeneath) navigationRef.goBack();
  else resetToHome();
  if (destination) openCall(destination);
};
