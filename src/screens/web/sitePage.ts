import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { system } from '@/platform/system';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { type DeepLinkTarget, getCatalogId } from '@/utils/deepLinks';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { handleBrowserForIos } from '@/utils/systemCalls';
import { ScreenModel } from '../screenModel';

const { KEEPSAKE_PLAN_CATEGORY, INR, MyOrderPage } = AppConstant;

/** The plan is not sold in the iOS app. */
const isPlanForBrowser = (page: string): boolean => system === 'ios' && page.includes(KEEPSAKE_PLAN_CATEGORY);
const openPlanInBrowser = (): Promise<void> => handleBrowserForIos(AppConstant.KEEPSAKE_PLAN_URL);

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

  /** A link to a screen that is missing here does nothing. */
  openLink = async (link: string, target: DeepLinkTarget): Promise<void> => {
    const { navigation, isFrom } = this;
    const { targetScreen, urlIdentifier = '', catalogId = '', categoryId = '' } = target;
    switch (targetScreen) {
      case 'GiftListScreen':
        return this.openList(link, categoryId);
      case 'WebViewScreen':
        return this.openPage(target);
      case 'ProductDetailScreen': {
        const param = { urlIdentifier, currencyUomId: INR, catalogId, categoryId, isFrom };
        return navigation.navigate('Pdp', { param });
      }
      case 'MyOrderPage':
        return this.openOrders();
      case 'MyReminder':
        return navigation.navigate('MyReminder', { horizontal: false });
      case 'MyAddressScreen':
      case 'DeliveryAddress':
        return navigation.navigate(targetScreen);
    }
  };

  private async openList(link: string, categoryId: string): Promise<void> {
    if (isPlanForBrowser(categoryId)) return openPlanInBrowser();
    if (shouldRedirectToSingapore(categoryId)) return handleBrowserForIos(FeatureControl.singaporeWebURL);
    this.navigation.push('GiftListScreen', {
      productCategoryId: categoryId,
      toScreen: 'plp~',
      catName: '',
      isFrom: this.isFrom,
      catalogId: getCatalogId(link),
      fromWebView: true,
    });
  }

  private async openPage({
    urlEndPoint,
    urlIdentifier,
    htmlString,
    isHtmlView,
  }: DeepLinkTarget): Promise<void> {
    const page = urlEndPoint || urlIdentifier || '';
    if (isPlanForBrowser(page)) return openPlanInBrowser();
    this.navigation.push('WebViewScreen', { urlEndPoint: page, htmlString, isHtmlView });
  }

  private async openOrders(): Promise<void> {
    if ((await Preferences.getItem(Preferences.IS_LOGIN)) === 'true')
      return this.navigation.navigate('MyOrderPage');
    // The login goes on to the screen that has asked for it.
    store.dispatch(LoginAction.setToValue(1, MyOrderPage));
    this.navigation.navigate('LoginScreen');
  }
}
