import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import type { OtherGiftsQuery, ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getR2ProductSummary } from '@/network/forms/listing';
import { fetchGiftItemInfo, fetchGiftItemInfoForR2 } from '@/network/operations/catalogue';
import store from '@/store/store';
import type { DeepLinkTarget } from '@/utils/deepLinks';
import { moveToPDP } from '@/utils/openProduct';
import type { ListGate } from './gate';
import type { GiftListStore, ListSheets } from './giftListState';
import type { ListLinks } from './links';
import type { GiftListItem, GiftListParams, PromotionalBanner } from './records';
import type { ListReports } from './reports';
import { reportBanner, reportGift, reportHeader, reportPill } from './tapReports';

const { PLP, CDP_PLP, PdpPage, INR } = AppConstant;

/** Where taps on the list lead, and how the shopper leaves it. */
export class HandOffs {
  constructor(
    private readonly list: GiftListStore,
    private readonly gate: ListGate,
    private readonly links: ListLinks,
    private readonly reports: ListReports,
    private readonly navigation: ScreenNavigation,
    private readonly params: GiftListParams,
    private readonly sheets: ListSheets,
  ) {}

  openGift = (gift: GiftListItem): void => {
    const { productId = '', pos, index = 0, url, productUrl } = gift;
    const { sourcePath, isSame } = this.params;
    if (sourcePath === PdpPage) {
      // The product page beneath takes the gift over.
      Preferences.setItem(Preferences.IS_SEARCHED, 'true');
      Preferences.setItem(Preferences.PRODUCT_ID, productId);
    }
    if (!productId) return;
    const { tag } = this.reports;
    const state = this.list.getState();
    runValues.widgetClicked = PLP;
    CDPAnalyticsTracker.cdp_productSend(tag, gift, CDP_PLP);
    reportGift(state, gift);
    const param: ProductPageRequest = {
      productId,
      currencyUomId: INR,
      catalogId: state.catalogId,
      categoryId: state.categoryId,
      pos: pos || index + 1,
      fromScreen: tag,
      isSameDayDelivery: isSame === 'Y' ? 'Y' : undefined,
      backToPlp: this.gate.backToPlp,
      url: url || productUrl,
      previousScreen: PLP,
      getDatafromPDP: this.showOthers,
    };
    this.navigation.push('Pdp', { param });
  };

  /** A gift of the strip "Recently viewed", and its place there from 1. */
  openRecentlyViewed = (gift: GiftListItem, pos: number): void => {
    reportGift(this.list.getState(), gift, true);
    const { productId = '', url } = gift;
    moveToPDP({ productId, url, pos }, PLP, this.navigation);
  };

  /** Opens the quick-info sheet (a long press on a tile). */
  showInfo = async (gift: GiftListItem): Promise<void> => {
    const { productId: productIds = '' } = gift;
    this.list.setState({ infoSummary: '' });
    this.sheets.open('info', gift);
    const reply = this.list.getState().isPlpListR2
      ? await fetchGiftItemInfoForR2(getR2ProductSummary({ productIds }))
      : asRecord((await fetchGiftItemInfo({ productIds })).data);
    if (this.sheets.opened?.about !== gift) return;
    this.list.setState({ infoSummary: asText(asRecord(reply.productSummaryDetails)[productIds]) });
  };
  closeInfo = (): void => this.sheets.close('info');

  /** A banner, pill or slide above the gifts. */
  openTopBanner = (banner: LooseRecord): void => {
    reportPill(this.list.getState(), banner);
    this.links.open(banner);
  };

  /** A banner among the gifts. */
  openBanner = (banner: PromotionalBanner, index: number): void => {
    reportBanner(this.list.getState(), banner, index);
    if (banner.redirectionLink) this.links.openAddress(banner.redirectionLink);
  };

  /** A link of the microsite page, which has found out where it leads. */
  followSiteLink = (link: string, target: DeepLinkTarget): void => {
    runValues.widgetClicked = AppConstant.MICROSITE;
    this.links.follow(link, target);
  };

  openReviews = (): void => this.links.openReviews();

  openCart = (): void => {
    reportHeader(this.list.getState(), 'CART');
    this.navigation.push('CartScreen', { fromScreen: AppConstant.HOME });
  };

  openSearch = (): void => {
    const state = this.list.getState();
    reportHeader(state, 'search');
    const { catalogId } = state;
    this.navigation.navigate('SearchScreen', { fromScreen: this.reports.tag, catalogId });
  };

  /** For the product page, when its gift cannot be had: the list shows others of its kind. */
  private showOthers = (query: OtherGiftsQuery): void => {
    const { catalogId, filterApplied, productTypeFilter, pinCode, pageType } = query;
    this.gate.refresh({
      catalogId,
      filterApplied,
      allFilters: productTypeFilter,
      pinCode: store.getState().pdp.pinCode || pinCode,
      isForPinCode: true,
      mayFallBack: true,
      pageType,
      // Otherwise only those of the list's own category or search would be found.
      categoryId: '',
      searchString: '',
    });
  };
}
