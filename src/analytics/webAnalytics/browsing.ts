/*
 * Reports how the shopper browses: taps on the home screen, product lists and searches, filters
 * and sorting, and the question where a gift is to go. Each function builds a set of "app." keys
 * and hands it to a shared helper: baseTagging for pages, baseShopperAction, basePageNameAction or
 * trackAction for taps. When a list arrives, categoryPage decides by the list's origin whether it
 * is told as a search or as a category, and it compares with the previous page name to leave out
 * some repeats. String is here the app's table of texts, not the global of JavaScript.
 */
import { asList, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { system } from '@/platform/system';
import { getCategoryName, getGiftFinderDetails } from '@/utils/engagementTexts';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { trackAction } from './bridge';
import { getPLPProductstring } from './productPageStrings';
import { giftFinderResult, type ListRecord, searchAutoSelectResult, searchResult } from './search';
import {
  basePageNameAction,
  baseShopperAction,
  baseTagging,
  getAdobeTrackOSType,
  getInLowerCase,
  previousPageName,
} from './tagging';

/** Of a longer list no products are reported. */
const MOST_TILES = 20;

/** A tap on anything of the home screen, the menus or the tabs. */
export const onSelectCategory = guarded(
  'HomePageAssetTracking',
  (linkName: Known = '', campaign: Known = '') =>
    baseShopperAction('home:selectCategory', {
      'app.linkpagename': `${getAdobeTrackOSType()}home:india`,
      'app.linkname': getInLowerCase(linkName),
      'app.pagecategory': String.HOME_SCREEN,
      'app.internalcampaign': getInLowerCase(campaign),
      'app.event.homePageAssetsClick': '1',
    }),
);

/**
 * Serves product pages and lists alike. An empty name leaves the page name ending in a colon.
 */
export const onClickViewAvailableGifts = guarded(
  'HomePageAssetTracking',
  (campaign: string, pageType: string, name = '') => {
    // Only AppConstant.PDP counts as a product page; any other page type is reported as a list.
    const isProductPage = pageType === AppConstant.PDP;
    // The computed key at the end counts the tap for one kind of page, so pdpClicks and plpClicks
    // do not occur together.
    return baseShopperAction(String.view_all_gifts, {
      'app.linkpagename': `${getAdobeTrackOSType()}${pageType}:india:${name}`,
      'app.linkname': String.view_all_gifts,
      'app.pagecategory': isProductPage ? String.product : String.category1,
      'app.internalcampaign': getInLowerCase(campaign),
      [isProductPage ? 'app.event.pdpClicks' : 'app.event.plpClicks']: '1',
    });
  },
);

// Product lists

export const productList = guarded('productList', (pageName: string, catalogId: string, list: ListRecord) => {
  // The number of tiles decides whether products are named: with 20 the product string is sent,
  // with 21 the key is left out altogether while the page is still reported.
  const tiles = asList(list.giftList);
  // An empty pincode leaves out both the pincode and its status, so the status is not sent without
  // the pincode it describes.
  const pincode = asText(list.selectedCountry?.pincode);
  baseTagging(
    pageName,
    {
      ...(tiles.length <= MOST_TILES
        ? { '&&products': getPLPProductstring(tiles, catalogId, list.categoryId) }
        : {}),
      'app.productcatalog': getInLowerCase(catalogId),
      'app.event.prodlist': '1',
      ...(pincode ? { 'app.delpincode': pincode, 'app.pincodestatus': String.pincode_retained } : {}),
    },
    'plp',
    'category',
  );
});

/** The first page of a list has come: a search is reported as what it was, any other list as a category. */
export const categoryPage = guarded('categoryPage', (list: ListRecord, searchText: string) => {
  // The defaults stand in for undefined only; a null from the list passes through.
  const { catalogId = '', categoryName = '', totalResults = 0 } = list;
  const pageName = `search results:${catalogId}`;
  // The previous name has to match with the system prefix included, so the prefix is added before
  // comparing. For catalogId "india" the name after the prefix is "search results:india". The
  // search text is not part of it, so two different searches in one catalog have the same page
  // name.
  const isRepeated = previousPageName() === `${getAdobeTrackOSType()}${pageName}`;
  switch (list.from) {
    case AppConstant.QUICK_SEARCH:
      // A gift finder result is skipped when the same results page came just before. This name has
      // a leading colon, unlike the one for suggestions below.
      if (!isRepeated) giftFinderResult(`:${pageName}`, getGiftFinderDetails(list), totalResults);
      break;
    case AppConstant.SUGGESTION:
      if (!isRepeated) searchAutoSelectResult(pageName, categoryName, totalResults);
      break;
    case AppConstant.QUERY:
      // Typed and popular searches are reported even when the page name repeats.
      searchResult(`:${pageName}`, searchText, totalResults, list);
      break;
    case AppConstant.POPULAR:
      // A popular search takes its text from the list, and the searchText argument is not used.
      searchResult(`:${pageName}`, list.searchString, totalResults, list);
      break;
    default:
      // The category name arrives through a callback, so the report is made when that runs.
      // productList has its own guard, which covers errors even if this function has already
      // returned.
      getCategoryName(catalogId, (name) => productList(`${name}:${categoryName}`, catalogId, list));
  }
});

/**
 * Reported with the same page type and counter as productList, but without products or pincode.
 */
export const productdetails = guarded(
  'productdetails',
  (pageName: string, catalogId: string, record: { purchaseid?: string }) =>
    baseTagging(
      pageName,
      {
        'app.purchaseid': getInLowerCase(record.purchaseid),
        'app.productcatalog': getInLowerCase(catalogId),
        'app.event.prodlist': '1',
      },
      'plp',
      'category',
    ),
);

export const trackMicrosite = (): void =>
  baseTagging('microsite', { 'app.event.microsite': '1' }, 'plp', 'microsite');

/**
 * Unlike trackMicrosite, this takes the page's own name and counts as a product list.
 */
export const onMicrosite = (pageName: string): void =>
  baseTagging(pageName, { 'app.event.prodlist': '1' }, 'plp', 'Homepage');

export const productFilter = guarded('productFilter', (filter: string, linkName: string) =>
  basePageNameAction(getInLowerCase(linkName), {
    'app.filterused': getInLowerCase(filter),
    'app.event.filter': '1',
  }),
);

/**
 * The sorting is part of the action's name as well as a value, so each way of sorting is an action
 * of its own. The blank before the colon belongs to that name.
 */
export const productSort = guarded('productSort', (sorting: string, _linkName?: string) =>
  basePageNameAction(getInLowerCase(`sortby :${sorting}`), {
    'app.sortby': getInLowerCase(sorting),
    'app.event.sort': '1',
  }),
);

/**
 * Goes straight to trackAction, which puts the name in small letters and adds the campaign if
 * there is one. The filter and the category name are sent as given, without changing capitals.
 */
export const onApplyFilter = guarded('filterby:apply', (filter: string, categoryName: string) =>
  trackAction('filterby:apply', {
    'app.linkpagename': `${getAdobeTrackOSType()}plp:india:${categoryName}`,
    'app.linkname': 'filterby:apply',
    'app.platform': system,
    'app.event.filter': '1',
    'app.filterused': filter,
  }),
);

/** Taps that the screens tell of and the service is not told. */
const notReported = (..._told: unknown[]): void => undefined;
/**
 * These four share one function that does nothing and accepts any arguments, so screens can call
 * them freely. Giving notReported a body would affect all four at once.
 */
export const onFilterClick = notReported;
export const onFilterClose = notReported;
export const onFilterDiscard = notReported;
export const onFilterReset = notReported;

// The question where the gift is to go

export const plpGatePopUp = guarded('plpGatePopUp', (page: string, categoryName: string) =>
  baseTagging(
    `${page}:${categoryName}`,
    { 'app.gatepopup': String.auto_gate_popup_viewed },
    'plp',
    'category',
  ),
);

/**
 * Pages not listed here give undefined, and the caller then falls back to AppConstant.HOME.
 */
const GATE_CATEGORIES: Record<string, string | undefined> = {
  [AppConstant.PLP]: String.category1,
  [AppConstant.PDP]: String.product,
};

/**
 * The single pincodeOrCity input holds a pincode for the default catalog and a city for any other,
 * so catalogId must match what the shopper entered.
 */
export const plpGatePopUpUserAction = guarded(
  'plpGatePopUpAction',
  (
    page: string,
    catalogId: string,
    linkName: string,
    pincodeOrCity: string = '',
    isManual: boolean = false,
    isUpdated: boolean = false,
    pageType: string = AppConstant.PLP,
  ) => {
    const name = `${getAdobeTrackOSType()}${page}`;
    // Capitals in catalogId do not matter for this test, though the country name is sent as given.
    const isIndia = getInLowerCase(catalogId) === String.default_Catalog;
    // Pincode and city are both sent, one of them as "". In the default catalog "110001" goes into
    // app.delpincode and the city is empty; elsewhere "Dubai" goes into app.city and the pincode
    // is empty. The status key appears only when the entry was both manual and an update.
    return baseShopperAction(name, {
      'app.linkpagename': name,
      'app.countryname': catalogId,
      'app.linkname': linkName,
      'app.pagecategory': GATE_CATEGORIES[pageType] ?? AppConstant.HOME,
      'app.delpincode': isIndia ? pincodeOrCity : '',
      'app.city': isIndia ? '' : pincodeOrCity,
      ...(isManual && isUpdated ? { 'app.pincodestatus': String.pincode_updated } : {}),
    });
  },
);
