import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { openCall } from '@/base/navigation';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { Services } from '@/network/services';
import { isNotCategoryPage, parseDeepLink } from '@/utils/deepLinks';
import { findScreen, findWebPage } from '@/utils/linkScreens';
import { handleBrowserForIos } from '@/utils/systemCalls';
import { LatestTap } from '../../latestTap';
import { ScreenModel } from '../../screenModel';
import { listOf } from './menuEntries';

const { SUBCATEGORY, PLP } = AppConstant;

/** A page with entries of the category menu: knows where each leads. */
export abstract class MenuModel<State extends object> extends ScreenModel<State> {
  readonly latestTap = new LatestTap();

  /** The group that the entries stand in, for analytics. */
  protected abstract readonly groupName: string;
  /** Some categories are sold on a site of their own. */
  protected abstract isSoldOutside(categoryId: string): boolean;

  protected override onBlur(): void {
    this.latestTap.forget();
  }

  navigateAccordingly = (entry: MenuCategory, index: number): void => {
    // What an entry leads to may have to be asked for; by then the shopper can have chosen something else.
    this.latestTap.follow((isLatest) => this.open(entry, () => isLatest() && this.navigation.isFocused()));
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

  private async open(entry: MenuCategory, isWanted: () => boolean): Promise<void> {
    const link = Services.mSiteDomain + entry.productCategoryId;
    if (isNotCategoryPage(link)) await this.openPage(link, isWanted);
    else if (this.isSoldOutside(entry.productCategoryId)) handleBrowserForIos(FeatureControl.singaporeWebURL);
    else await this.openList(entry, isWanted);
  }

  protected async openList(entry: MenuCategory, _isWanted: () => boolean): Promise<void> {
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
