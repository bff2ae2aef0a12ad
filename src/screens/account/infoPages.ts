import { createStore } from 'zustand/vanilla';
import { latestOnly } from '@/base/latestOnly';
import { openScreen } from '@/base/navigation';
import type { WebViewScreenParams } from '@/base/routes/loginAndPlace';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/reachability';
import { getInfo } from '@/utils/deepLinks';

const { MYACCOUNT, Screen_Raise_Query, PRIVACY_POLY, privacy_URL } = AppConstant;

/** A page to read. */
export interface InfoPage {
  title: string;
  /** What its screen is opened with; nothing when it has no text. */
  load: () => Promise<WebViewScreenParams | undefined>;
}

/** The text of the content platform. */
export const loadText = async (
  path: string,
  heading: WebViewScreenParams,
): Promise<WebViewScreenParams | undefined> => {
  const htmlString = await getInfo(path);
  return htmlString ? { ...heading, isHtmlView: true, htmlString } : undefined;
};

/** A service of the shop, such as decorations for a wedding. `path` is that of the content platform. */
export const servicePage = (title: string, urlEndPoint: string, path: string): InfoPage => ({
  title,
  load: async () =>
    FeatureControl.isInfoPageR2Enable
      ? loadText(path, { urlEndPoint, fromScreen: MYACCOUNT, headerTitle: title })
      : undefined,
});

/** From the content platform, else the page of the mobile site. */
export const privacyPolicy: InfoPage = {
  title: String.privacy_policy,
  load: async () => {
    const heading = { fromScreen: MYACCOUNT, headerTitle: String.privacy_policy };
    const text = FeatureControl.isInfoPageR2Enable ? await loadText(privacy_URL, heading) : undefined;
    return text ?? { fromScreen: 'drawermenu', isHtmlView: false, urlEndPoint: PRIVACY_POLY };
  },
};

export const faq: InfoPage = {
  title: 'FAQ’s',
  load: async () =>
    FeatureControl.isInfoPageR2Enable
      ? loadText('/info/faq', { fromScreen: Screen_Raise_Query, title: "FAQ's" })
      : { fromScreen: Screen_Raise_Query, isHtmlView: false, urlEndPoint: '/appinfo/faq' },
};

/** For a page that has no text. */
export const tellMissing = async (): Promise<void> => {
  // Without a network the shopper has been told so already.
  if (await isConnected()) showAlert('Message', String.Something_Went_Wrong_Please_try_Again);
};

/** Opens pages to read, from a page whose rows lead to them. A row that is tapped meanwhile takes over. */
export class InfoPages {
  /** The page that is on its way: its row is busy. */
  readonly store = createStore<{ awaited?: InfoPage }>(() => ({}));
  private readonly takeTurn = latestOnly();

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'isFocused'>,
    /** Those of the page: whoever has opened one meanwhile is busy with it. */
    private readonly sheets?: { readonly opened?: unknown },
  ) {}

  readonly open = async (page: InfoPage): Promise<void> => {
    if (this.store.getState().awaited === page) return;
    const isLatest = this.takeTurn();
    this.store.setState({ awaited: page });
    const params = await page.load();
    if (!isLatest()) return;
    this.store.setState({ awaited: undefined });
    if (!this.navigation.isFocused() || this.sheets?.opened) return;
    if (params) openScreen('WebViewScreen', params);
    else await tellMissing();
  };
}
