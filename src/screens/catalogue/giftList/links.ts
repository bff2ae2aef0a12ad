import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asText, type LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { checkforLp } from '@/network/forms/listing';
import { Services } from '@/network/services';
import { system } from '@/platform/system';
import { type DeepLinkTarget, getCatalogId, parseDeepLink } from '@/utils/deepLinks';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { handleBrowserForIos } from '@/utils/systemCalls';
import type { GiftListStore } from './giftListState';
import type { GiftListParams } from './records';
import type { ListReports } from './reports';

const { INR, KEEPSAKE_PLAN_CATEGORY, KEEPSAKE_PLAN_URL } = AppConstant;

const REVIEWS_PAGE = '/appinfo/testimonials?pageType=category&categoryId=';

/** The iOS app does not sell the plan. */
const isPlanForBrowser = (page: string): boolean => system === 'ios' && page.includes(KEEPSAKE_PLAN_CATEGORY);

/** Follows banners, pills and the links of pages to where they lead. */
export class ListLinks {
  constructor(
    private readonly list: GiftListStore,
    private readonly reports: ListReports,
    private readonly navigation: ScreenNavigation,
    private readonly params: GiftListParams,
  ) {}

  /** Opens the link of a banner or pill, else its category. */
  open = async (entry: LooseRecord): Promise<void> => {
    const link = asText(entry.category_link);
    if (!link) return this.openCategory(asText(entry.categoryId), asText(entry.childCategoryId));
    const target = await parseDeepLink(link);
    FirebaseAnalyticsTracker.updateEvent(
      FirebaseConstant.Event_Select_Content,
      asText(entry.categoryId),
      asText(entry.categoryId),
      asText(entry.targetScreen),
    );
    // What a link leads to may have to be loaded; by then the shopper can be elsewhere.
    if (this.navigation.isFocused()) await this.follow(link, target);
  };

  /** Opens a link to the shop's site in the app, any other one outside. */
  openAddress = async (link: string): Promise<void> =>
    link.includes(Services.domainId) ? this.open({ category_link: link }) : handleBrowserForIos(link);

  /** What has no screen in the app does nothing. */
  follow = async (link: string, target: DeepLinkTarget): Promise<void> => {
    const { navigation } = this;
    switch (target.targetScreen) {
      case 'GiftListScreen':
        return this.openList(link, target.categoryId ?? '');
      case 'WebViewScreen':
        return this.openPage(target);
      case 'ProductDetailScreen':
        return this.openGift(target);
      case 'MyOrderPage':
        if ((await Preferences.getItem(Preferences.IS_LOGIN)) === 'true') navigation.navigate('MyOrderPage');
        return;
      case 'MyReminder':
        return navigation.navigate('MyReminder', { horizontal: false });
      case 'MyAddressScreen':
      case 'DeliveryAddress':
        return navigation.navigate(target.targetScreen);
    }
  };

  openReviews = (): void =>
    this.navigation.push('ReviewScreen', { categoryId: checkforLp(this.list.getState().categoryId) });

  private async openCategory(categoryId: string, childCategoryId: string): Promise<void> {
    const productCategoryId = categoryId || childCategoryId;
    if (shouldRedirectToSingapore(productCategoryId))
      return handleBrowserForIos(FeatureControl.singaporeWebURL);
    this.navigation.push('GiftListScreen', {
      productCategoryId,
      ...this.origin(),
      catName: categoryId,
      catalogId: this.list.getState().catalogId,
    });
  }

  private async openList(link: string, categoryId: string): Promise<void> {
    if (isPlanForBrowser(categoryId)) return handleBrowserForIos(KEEPSAKE_PLAN_URL);
    if (shouldRedirectToSingapore(categoryId)) return handleBrowserForIos(FeatureControl.singaporeWebURL);
    this.navigation.push('GiftListScreen', {
      productCategoryId: categoryId,
      ...this.origin(),
      catName: categoryId,
      isFrom: this.params.isFrom,
      catalogId: getCatalogId(link),
      category_link: link,
    });
  }

  private async openPage(target: DeepLinkTarget): Promise<void> {
    const { urlEndPoint, urlIdentifier = '', htmlString, isHtmlView } = target;
    const page = urlEndPoint || urlIdentifier;
    if (isPlanForBrowser(page)) return handleBrowserForIos(KEEPSAKE_PLAN_URL);
    if (page === REVIEWS_PAGE + checkforLp(this.list.getState().categoryId)) return this.openReviews();
    const { fromScreen } = this.origin();
    this.navigation.push('WebViewScreen', { urlEndPoint: page, fromScreen, htmlString, isHtmlView });
  }

  private openGift({ urlIdentifier = '', catalogId = '', categoryId = '', url }: DeepLinkTarget): void {
    const { isFrom = '', isSame: isSameDayDelivery = '' } = this.params;
    const param = {
      urlIdentifier,
      currencyUomId: INR,
      catalogId,
      categoryId,
      fromScreen: this.reports.tag,
      isFrom,
      // The product page takes "" for a gift that is still to be found.
      url: url || ' ',
      isSameDayDelivery,
    };
    if (isFrom === 'CountryList') this.navigation.replace('Pdp', { param });
    else this.navigation.navigate('Pdp', { param });
  }

  private origin() {
    return { sourcePath: this.params.sourcePath, fromScreen: this.reports.tag };
  }
}
