import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { openCall } from '@/base/navigation';
import { asText, type LooseRecord } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { checkforLp } from '@/network/forms/listing';
import { Services } from '@/network/services';
import { type DeepLinkTarget, parseDeepLink } from '@/utils/deepLinks';
import { followLink, type LinkScreen } from '@/utils/linkScreens';
import { shouldRedirectToSingapore } from '@/utils/queries';
import { handleBrowserForIos } from '@/utils/systemCalls';
import type { GiftListStore } from './giftListState';
import type { GiftListParams } from './records';
import type { ListReports } from './reports';

const REVIEWS_PAGE = '/appinfo/testimonials?pageType=category&categoryId=';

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
    const title = asText(entry.categoryName);
    if (!link) return this.openCategory(asText(entry.categoryId) || asText(entry.childCategoryId), title);
    const target = await parseDeepLink(link);
    FirebaseAnalyticsTracker.updateEvent(
      FirebaseConstant.Event_Select_Content,
      asText(entry.categoryId),
      asText(entry.categoryId),
      asText(entry.targetScreen),
    );
    // What a link leads to may have to be loaded; by then the shopper can be elsewhere.
    if (this.navigation.isFocused()) this.follow(link, target, title);
  };

  /** Opens a link to the shop's site in the app, any other one outside. */
  openAddress = async (link: string): Promise<void> =>
    link.includes(Services.domainId) ? this.open({ category_link: link }) : handleBrowserForIos(link);

  /** What has no screen in the app does nothing. */
  follow = (link: string, target: DeepLinkTarget, title?: string): void => {
    const { isSame: isSameDayDelivery = '' } = this.params;
    const { fromScreen, sourcePath } = this.origin();
    followLink(link, target, this.openScreen, {
      GiftListScreen: { sourcePath, fromScreen, title },
      WebViewScreen: { fromScreen },
      // The product page takes "" for a gift that is still to be found.
      Pdp: { fromScreen, url: target.url || ' ', isSameDayDelivery },
    });
  };

  openReviews = (): void =>
    this.navigation.push('ReviewScreen', { categoryId: checkforLp(this.list.getState().categoryId) });

  private async openCategory(productCategoryId: string, title: string): Promise<void> {
    if (shouldRedirectToSingapore(productCategoryId))
      return handleBrowserForIos(FeatureControl.singaporeWebURL);
    this.navigation.push('GiftListScreen', {
      productCategoryId,
      title,
      ...this.origin(),
      catalogId: this.list.getState().catalogId,
    });
  }

  private openScreen = (screen: LinkScreen): void => {
    const [name, params] = screen;
    const reviews = REVIEWS_PAGE + checkforLp(this.list.getState().categoryId);
    if (name === 'WebViewScreen' && params.urlEndPoint === reviews) this.openReviews();
    else openCall(screen);
  };

  private origin() {
    return { sourcePath: this.params.sourcePath, fromScreen: this.reports.tag };
  }
}
