/*
 * Takes the shopper from the product page to other gifts, the cart, the search, the reviews or
 * back, and shares the gift. Gifts from a strip or a combo open on the same page through
 * GiftLoads.show, whereas the other ways out use navigation. noteOpening() keeps the place at the
 * start, and tellList() compares it with the present one to inform a list beneath.
 * GiftLoads.leave() takes the gift out of the store, so whatever is needed of it has to be read
 * beforehand.
 */
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { logError } from '@/base/errorLog';
import { notePreview } from '@/base/giftPreviews';
import { leaveToHome } from '@/base/navigation';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { shareAddress } from '@/platform/share';
import store from '@/store/store';
import { getGiftLink } from '@/utils/deepLinks';
import { getCatalogAndCategoryIdRecentlyViewed } from '@/utils/storedProducts';
import type { GiftLoads } from './loading';
import type { PdpPage } from './pdpPage';

const { PDP, PdpPage: PDP_PAGE, INDIA_CATALOG, SAME_DAY_DELIVERY } = AppConstant;

/** The strips of other gifts, from the top of the page down. */
const strips = {
  1: { fromScreen: AppConstant.PDP_YMAL, widget: AppConstant.YOU_MAY_ALSO_LIKE },
  2: { fromScreen: AppConstant.PDP_WOAV, widget: AppConstant.what_others_viewing },
  3: { fromScreen: AppConstant.PDP_RVBY, widget: String.recently_viewed_by_you },
};

/** Where the page leads, and how the shopper leaves it. */
export class HandOffs {
  /** The place that held when the page opened. */
  private previousPinCode = '';
  /**
   * Once true, tellList() does nothing more. Ways out that need no word to the list, or give their
   * own, set it themselves.
   */
  private hasLeft = false;

  constructor(
    private readonly page: PdpPage,
    private readonly loads: GiftLoads,
  ) {}

  /**
   * Must run before the place can change: until then the noted one is empty, and any pin code
   * would count as new.
   */
  noteOpening = (): void => {
    this.previousPinCode = store.getState().pdp.pinCode;
  };

  /** Shows a gift of one of the strips in place of the present one. */
  openFromStrip = async (gift: LooseRecord, position: keyof typeof strips): Promise<void> => {
    const productId = asText(gift.productId);
    const { fromScreen, widget } = strips[position];
    this.page.reports.giftOfStripOpened(gift, { widget, fromScreen, position, country: this.catalogue() });
    const { param } = this.page.state.getState();
    // Strip 3 looks up the ids stored for the gift and goes on with empty ones if there are none;
    // the other strips take the catalogue and category of the present gift.
    const { prodCatalogId = '', prodCategoryId = '' } =
      position === 3
        ? ((await getCatalogAndCategoryIdRecentlyViewed(productId)) ?? {})
        : { prodCatalogId: this.catalogue(), prodCategoryId: param.categoryId };
    this.open({
      productId,
      catalogId: prodCatalogId,
      categoryId: prodCategoryId,
      fromScreen,
      url: asText(gift.url),
    });
  };

  /** Shows a part of a combo, to be bought alone. */
  openComboPart = (part: LooseRecord): void => {
    // Read before open(), as loading the part takes the present gift, and with it the image
    // domain, out of the store.
    const { productDetailsMain } = store.getState().pdp;
    const productId = asText(part.productId);
    const [picture] = Array.isArray(part.productImages) ? part.productImages : [];
    notePreview(productId, {
      name: asText(part.productName),
      picture: `${productDetailsMain?.imageDomain ?? ''}${asText(picture)}`,
      price: asRecord(part.productPrice),
    });
    const fromScreen = AppConstant.PDP_COMBO;
    // The 0 starts the strip of viewed gifts at its first page; openFromStrip leaves it out, and
    // the strip goes on with its next page.
    this.open(
      { productId, catalogId: this.catalogue(), categoryId: '', fromScreen, url: asText(part.url) },
      0,
    );
  };

  /** Back to the home tabs; nothing of the way here stays. */
  continueShopping = (): void => {
    this.loads.leave();
    this.hasLeft = true;
    leaveToHome(this.page.navigation);
  };

  openCart = (): void => {
    this.page.reports.headerClicked('CART');
    this.page.navigation.push('CartScreen', { fromScreen: PDP });
  };

  openSearch = (): void => {
    this.page.reports.headerClicked(AppConstant.SEARCH);
    const { param } = this.page.state.getState();
    // With || an empty catalogId falls through as well. This has to be worked out before
    // tellList() empties the store's gift.
    const catalogId = param.catalogId || store.getState().pdp.productDetailsMain?.catalogId || INDIA_CATALOG;
    // The way back from the search leads to the list beneath.
    this.tellList();
    this.page.navigation.replace('SearchScreen', { fromScreen: PDP_PAGE, catalogId });
  };

  openReviews = (): void => {
    const { productDetails, productDetailsMain } = store.getState().pdp;
    const productId = productDetailsMain?.productId ?? productDetails?.productId ?? '';
    this.page.navigation.navigate('ReviewScreen', { from: PDP_PAGE, productId });
  };

  share = async (): Promise<void> => {
    // Held from before the wait, so the report names the gift that was shared even if another one
    // is shown by then.
    const { productDetails: gift, productDetailsMain: main } = store.getState().pdp;
    const productUrl = getGiftLink(gift?.urlIdentifier || main?.urlIdentifier || '');
    try {
      // A false answer ends it without a report; a failure is logged and does not reach the
      // caller.
      if (!(await shareAddress(productUrl))) return;
      FirebaseAnalyticsTracker.shareContentEvent(FirebaseConstant.Event_Product_Shared, {
        productId: gift?.productId ?? '',
        productUrl,
      });
    } catch (error) {
      logError('onShareClick', error);
    }
  };

  /** Leads to gifts that do reach the place: back to the list beneath, else to a new one. */
  showOtherGifts = (): void => {
    const { openedWith, navigation } = this.page;
    const { previousScreen, getDatafromPDP, isFromDeepLink } = openedWith;
    const { pinCode, productDetails, productDetailsMain } = store.getState().pdp;
    const isOverList = previousScreen === 'plp';
    const campaign = isOverList ? String.adobe_vag_pdp_sameplp : String.adobe_vag_pdp_allgifts;
    AdobeAnalyticsTracker.onClickViewAvailableGifts(
      `${campaign}${pinCode}`,
      PDP,
      productDetails?.productName,
    );

    const { catalogId = '', primaryKeywordId } = productDetailsMain ?? {};
    const productTypeFilter = primaryKeywordId
      ? [{ filterTag: 'product_type_tags', filterQuery: primaryKeywordId }]
      : [];
    const query = {
      pinCode,
      pageType: 'search',
      catalogId,
      filterApplied: productTypeFilter.length > 0,
      productTypeFilter,
      fromScreen: 'pdp',
    } as const;
    this.loads.leave();
    // Keeps tellList() from calling backToPlp as well: a list beneath gets the whole query through
    // getDatafromPDP.
    this.hasLeft = true;
    if (isOverList) {
      getDatafromPDP?.(query);
      navigation.goBack();
    } else {
      navigation.replace(
        'GiftListScreen',
        isFromDeepLink ? { pinCode, catalogId, productCategoryId: String.defaultAllGiftsPLP } : query,
      );
    }
  };

  /** Closes the page. */
  leave = (): void => {
    const { openedWith, navigation } = this.page;
    const isForToday = this.tellList();
    // A changed place over a same-day list is the one case in which fromBack stays as it was.
    if (!isForToday) runValues.fromBack = PDP;
    if (openedWith.isFromDeepLink) leaveToHome(navigation);
    else navigation.goBack();
  };

  /** The gift's place ends with it. A list beneath hears when another one holds now, however the page was closed. */
  tellList = (): boolean => {
    if (this.hasLeft) return false;
    this.hasLeft = true;
    const { isSameDayDelivery, backToPlp } = this.page.openedWith;
    // The catalogue is read before loads.leave() and the place after it, as leaving drops the gift
    // but not the pin code. Opened at 560038 and left at 110001, the list is told; left at 560038,
    // it hears nothing.
    const { catalogId = INDIA_CATALOG } = store.getState().pdp.productDetailsMain ?? {};
    this.loads.leave();
    const { pinCode, delivery_location } = store.getState().pdp;
    if (pinCode === this.previousPinCode) return false;
    const change = { pinCode, delivery_location, isRefresh: true } as const;
    const isForToday = isSameDayDelivery === 'Y';
    backToPlp?.(
      isForToday
        ? { ...change, productCategoryId: SAME_DAY_DELIVERY, intl: false }
        : { ...change, fromPDP: true, intl: catalogId !== INDIA_CATALOG },
    );
    return isForToday;
  };

  /**
   * Loads the gift into this same page without navigating, so no further page lies on the way
   * back.
   */
  private open(
    gift: Omit<ProductPageRequest, 'currencyUomId'> & { productId: string },
    stripPage?: number,
  ): void {
    runValues.fromBack = PDP;
    this.loads.show({ ...gift, currencyUomId: 'INR' }, stripPage);
  }

  /**
   * Goes from the loaded gift to the page's own request, which matters while the store has no
   * gift. An empty string counts as an answer, since ?? passes over missing values alone.
   */
  private catalogue(): string {
    const { productDetails, productDetailsMain } = store.getState().pdp;
    const { param } = this.page.state.getState();
    return productDetailsMain?.catalogId ?? productDetails?.catalogId ?? param.catalogId ?? '';
  }
}
