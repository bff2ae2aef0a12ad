import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { latestOnly } from '@/base/latestOnly';
import { openCall } from '@/base/navigation';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { Services } from '@/network/services';
import { isNotCategoryPage, parseDeepLink } from '@/utils/deepLinks';
import { findScreen, findWebPage } from '@/utils/linkScreens';
import { handleBrowserForIos } from '@/utils/systemCalls';
import { ScreenModel } from '../../screenModel';
import { listOf } from './menuEntries';

const { SUBCATEGORY, PLP } = AppConstant;

/** A page with entries of the category menu: knows where each leads. */
export abstract class MenuModel<State extends object> extends ScreenModel<State> {
  private readonly takeTurn = latestOnly();

  /** The group that the entries stand in, for analytics. */
  protected abstract readonly groupName: string;
  /** Some categories are sold on a site of their own. */
  protected abstract isSoldOutside(categoryId: string): boolean;

  navigateAccordingly = (entry: MenuCategory, index: number): void => {
    this.open(entry);
    const { productCategoryId, categoryName, parentProductCategoryId } = entry;
    AdobeAnalyticsTracker.userClicks(`shopByCat:${categoryName}`);
    CDPAnalyticsTracker.cdp_hamburger(
      '',
      `${PLP}~${productCategoryId}`,
      'menu',
      String.shop_by_category,
      this.groupName,
      parentProductCategoryId,
      categoryName,
      index + 1,
    );
  };

  private open(entry: MenuCategory): void {
    const isLatest = this.takeTurn();
    // What an entry leads to may have to be asked for; by then the shopper can have chosen something else.
    const isWanted = () => isLatest() && this.navigation.isFocused();
    const link = Services.mSiteDomain + entry.productCategoryId;
    if (isNotCategoryPage(link)) this.openPage(link, isWanted);
    else if (this.isSoldOutside(entry.productCategoryId)) handleBrowserForIos(FeatureControl.singaporeWebURL);
    else this.openList(entry, isWanted);
  }

  protected openList(entry: MenuCategory, _isWanted: () => boolean): void {
    this.navigation.push('GiftListScreen', listOf(entry));
  }

  /** A page of the site, such as its answers to questions. */
  private async openPage(link: string, isWanted: () => boolean): Promise<void> {
    const target = await parseDeepLink(link);
    const screen = findScreen(link, target, { WebViewScreen: { fromScreen: SUBCATEGORY } });
    if (screen?.[0] !== 'WebViewScreen' || !isWanted()) return;
    const webPage = findWebPage(screen);
    if (webPage) handleBrowserForIos(webPage);
    else openCall(screen);
  }
}
