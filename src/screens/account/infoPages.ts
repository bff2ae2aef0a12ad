import { openScreen } from '@/base/navigation';
import type { WebViewScreenParams } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/reachability';
import { getInfo } from '@/utils/deepLinks';

const { MYACCOUNT, Screen_Raise_Query, PRIVACY_POLY, privacy_URL } = AppConstant;

/** A page of the content platform as HTML; nothing while the shop does not take its pages from there. */
const loadPage = async (path: string): Promise<string | undefined> =>
  FeatureControl.isInfoPageR2Enable ? getInfo(path) : undefined;

const showPage = (htmlString: string, heading: WebViewScreenParams): void =>
  openScreen('WebViewScreen', { ...heading, isHtmlView: true, htmlString });

/** For a page that has no text. */
export const tellMissing = async (): Promise<void> => {
  // Without a network the shopper has been told so already.
  if (await isConnected()) showAlert('Message', String.Something_Went_Wrong_Please_try_Again);
};

/** A service of the shop, such as decorations for a wedding. */
export interface ServicePage {
  title: string;
  urlEndPoint: string;
  /** On the content platform. */
  path: string;
}

export const openServicePage = async ({ title, urlEndPoint, path }: ServicePage): Promise<void> => {
  const html = await loadPage(path);
  if (html) showPage(html, { urlEndPoint, fromScreen: MYACCOUNT, headerTitle: title });
  else await tellMissing();
};

/** From the content platform, else the page of the mobile site. */
export const openPrivacyPolicy = async (headerTitle: string): Promise<void> => {
  const html = await loadPage(privacy_URL);
  if (html) showPage(html, { fromScreen: MYACCOUNT, headerTitle });
  else
    openScreen('WebViewScreen', { fromScreen: 'drawermenu', isHtmlView: false, urlEndPoint: PRIVACY_POLY });
};

export const openFaq = async (): Promise<void> => {
  const fromScreen = Screen_Raise_Query;
  if (!FeatureControl.isInfoPageR2Enable) {
    openScreen('WebViewScreen', { fromScreen, isHtmlView: false, urlEndPoint: '/appinfo/faq' });
    return;
  }
  const html = await loadPage('/info/faq');
  if (html) showPage(html, { fromScreen, title: "FAQ's" });
  else await tellMissing();
};
