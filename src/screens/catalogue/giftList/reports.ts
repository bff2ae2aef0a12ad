import { setProductList } from '@/analytics/customerData/productRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { common } from '@/analytics/engagement/shopper';
import { AnalyticsTracker } from '@/analytics/facade';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { system } from '@/platform/system';
import store from '@/store/store';
import { setWidgetListAttr } from '@/utils/engagementTexts';
import { filterRecord, offeredFacets } from './facets';
import type { GiftListState, GiftListStore } from './giftListState';
import { browsedCatalogue, chosenCountry, isAbroad } from './places';
import type { GiftListItem, GiftListParams } from './records';

const { CLEVERTAP, PLP, CDP_PLP, QUICK_SEARCH, HTML_PAGE, NORMAL_LIST, MICROSITE } = AppConstant;

/** With so many gifts the strip of recently viewed ones stands among them. */
const GIFTS_WITH_STRIP = 14;

/** The list's name for analytics and for the screens that it opens. */
export const pageTag = (categoryId: string, from?: string): string => {
  const subject = categoryId || (from === QUICK_SEARCH ? QUICK_SEARCH : '');
  return subject ? `${PLP}~${subject}` : PLP;
};

/** Tells analytics what the shopper gets to see. */
export class ListReports {
  /** The category page is to be reported with the next gifts. */
  private isPageDue = true;
  /** The shopper has chosen a place, and waits to see what it offers. */
  private isPlaceDue: boolean;
  private hasToldOfStrip = false;
  /** The next gifts are seen in the same view of the page. */
  private isSameView = false;

  constructor(
    private readonly list: GiftListStore,
    private readonly params: GiftListParams,
  ) {
    this.isPlaceDue = Boolean(params.isFromGate);
  }

  get tag(): string {
    return pageTag(this.list.getState().categoryId, this.params.from);
  }

  /** The next gifts are another page to analytics, though the screen is the same. */
  expectPage(): void {
    this.isPageDue = true;
  }

  expectPlace(): void {
    this.isPlaceDue = true;
    this.isSameView = false;
  }

  /** The shopper has named a place in the sheet over the list, and never left it. */
  stayOnPage(): void {
    this.isSameView = !this.isPageDue;
  }

  /** Given the newest page of gifts. */
  giftsArrived(gifts: GiftListItem[]): void {
    const state = this.list.getState();
    const { categoryId, giftList, totalResults } = state;
    this.placeArrived(!gifts.length || state.noResultsFound);
    if (state.isPlpListR2 && !giftList.length)
      CDPAnalyticsTracker.onFilterNoDataReceived(PLP, filterRecord(state), 'Filter_NPA');
    if (this.isPageDue) this.tellCategoryPage(state);
    this.isPageDue = false;
    CDPAnalyticsTracker.cdp_pagination(
      this.params.fromScreen,
      this.tag,
      giftList.length,
      totalResults,
      setProductList(gifts, giftList.length),
      categoryId ? CDP_PLP : 'SearchListing',
    );
    this.tellOfStrip(giftList.length);
    if (state.viewIndex === 0 && !this.isSameView) this.tellPageViewed(state);
    this.isSameView = false;
  }

  micrositeArrived(): void {
    this.tellMicrosite();
    this.placeArrived(false);
  }

  /** A search suggestion led to nothing. */
  nothingArrived(): void {
    const { isFromSearch, suggestion, keyword, deviceId } = this.params;
    if (!isFromSearch) return;
    AnalyticsTracker.noResultsFoundOnSearch(this.params.fromScreen ?? '', {
      suggestion: suggestion ?? '',
      keyword: keyword ?? '',
      deviceid: deviceId ?? '',
    });
  }

  left(): void {
    this.isPageDue = true;
  }

  /** The shopper is back from a screen above the list. */
  cameBack(): void {
    const state = this.list.getState();
    if (state.dataType === HTML_PAGE) {
      AdobeAnalyticsTracker.trackMicrosite();
      this.tellMicrosite();
    } else if (state.dataType === NORMAL_LIST) this.tellCategoryPage(state);
  }

  private tellCategoryPage(state: GiftListState): void {
    const { from, searchString } = this.params;
    AnalyticsTracker.categoryPage({ ...state, ...state.finderChoice, from }, searchString);
  }

  private placeArrived(isEmpty: boolean): void {
    if (!this.isPlaceDue) return;
    this.isPlaceDue = false;
    const { locationDetails } = store.getState().pdp;
    const { catalogId } = this.list.getState();
    const { countryName = '', cityName = '' } = chosenCountry(catalogId);
    AnalyticsTracker.gateContinueClicked(PLP, {
      ...(isAbroad(catalogId)
        ? { location1: countryName, location2: cityName }
        : { location1: locationDetails?.pincode ?? '' }),
      ...(isEmpty ? { pdp: 'No Products Found' } : {}),
    });
    if (isEmpty) this.nothingArrived();
  }

  private tellOfStrip(shown: number): void {
    if (!this.hasToldOfStrip && shown >= GIFTS_WITH_STRIP) {
      const { recentlyViewedList } = store.getState().recentlyViewed;
      CDPAnalyticsTracker.cdp_widget(
        this.params.fromScreen,
        this.tag,
        runValues.widgetClicked,
        'products',
        String.recently_viewed_by_you,
        1,
        setWidgetListAttr(recentlyViewedList, true),
        'PLP_Widget',
      );
    }
    this.hasToldOfStrip = true;
  }

  private get siteAddress(): string {
    return `${FeatureControl.imagePersonalizeDomain}/${this.params.productCategoryId ?? ''}?`;
  }

  private tellMicrosite(): void {
    common.pageViewed(CLEVERTAP.Microsite_Page_Viewed, {
      page_type: MICROSITE,
      clean_url: this.siteAddress,
      platform: system,
    });
  }

  private tellPageViewed(state: GiftListState): void {
    const { pinCode, locationDetails } = store.getState().pdp;
    const cityName = locationDetails?.cityName ?? '';
    common.pageViewed(CLEVERTAP.PLP_Page_Viewed, {
      page_name: state.categoryId,
      page_type: CDP_PLP,
      is_international: isAbroad(browsedCatalogue() ?? ''),
      plp_category: state.categoryName,
      plp_rating: state.categoryRatingValue || '',
      plp_review_count: state.categoryTotalReview,
      is_microsite: false,
      is_pill_available: !Array.isArray(state.topBanners) || state.topBanners.length > 0,
      // The service knows the word so.
      is_filter_avialable: offeredFacets(state.filterOptions).length > 0,
      default_sort: state.sortOptions[state.selectedSortPosition]?.level,
      total_products: state.totalResults,
      is_banner_available: false,
      clean_url: this.siteAddress,
      pincode: pinCode,
      system_pincode: pinCode,
      area: cityName,
      city: cityName || state.finderChoice.selectedCity,
      country: browsedCatalogue() ?? '',
    });
  }
}
