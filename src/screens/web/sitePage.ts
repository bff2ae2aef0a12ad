import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import type { DeepLinkTarget } from '@/utils/deepLinks';
import { followLink, openAbove } from '@/utils/linkScreens';
import { ScreenModel } from '../screenModel';

interface SitePageState {
  /** What the page is told about the shopper. */
  cookies: LooseRecord;
}

/** A page of the mobile site: tells it about the shopper, and opens the app's screens for its links. */
export class SitePage extends ScreenModel<SitePageState> {
  constructor(
    private readonly navigation: ScreenNavigation,
    /** The mark of the screen that has opened the page. */
    private readonly isFrom: unknown,
  ) {
    super({ cookies: {} });
    const { widgetClicked } = runValues;
    CDPAnalyticsTracker.getCommonObject(asText(isFrom), 'info', widgetClicked, '', (cookies) =>
      this.set({ cookies }),
    );
  }

  /** A link without a screen in the app does nothing. */
  openLink = async (link: string, target: DeepLinkTarget): Promise<void> => {
    const { navigation, isFrom } = this;
    if (
      target.targetScreen === 'MyOrderPage' &&
      (await Preferences.getItem(Preferences.IS_LOGIN)) !== 'true'
    ) {
      // The login goes on to the screen that has asked for it.
      store.dispatch(LoginAction.setToValue(1, AppConstant.MyOrderPage));
      return navigation.navigate('LoginScreen');
    }
    followLink(link, target, openAbove(navigation), {
      GiftListScreen: { toScreen: 'plp~', catName: '', isFrom, fromWebView: true },
      ProductDetailScreen: { isFrom },
    });
  };
}
