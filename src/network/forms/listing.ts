import type { AppliedFilter } from '@/base/giftFilters';
import type { Amount } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Services } from '../services';
import { UrlBuilder } from '../urls';

/** What a list of gifts shows. */
export interface GiftListQuery {
  /** Number of the page, from 0. */
  viewIndex: number;
  viewSize: number;
  sortFields?: string;
  filterApplied?: boolean;
  allFilters?: AppliedFilter[];
  catalogId?: string;
  categoryId?: string;
  searchString?: string;
  pinCode?: string;
  /** Only gifts that can go to the pincode. */
  isForPinCode?: boolean;
  /** Abroad, its pincode is the key of the chosen city. */
  selectedCountry?: { pincode?: string };
  pageType?: string;
}

/** A query that may name a field several times. Fields with nothing to say are left out. */
const queryText = (fields: [name: string, value: Amount | undefined][]): string =>
  fields
    .filter(([, value]) => value !== undefined && value !== '')
    .map(([name, value]) => UrlBuilder.getPostRequestBody({ [name]: value }))
    .join('&');

const narrowedTo = (filterTag = '', filterQuery = ''): [string, string] => [
  'fq',
  filterQuery && `${filterTag}:${filterQuery}`,
];

export const checkforLp = (categoryId: string): string => categoryId.replace(/-lp$/, '');

const categoryPath = (categoryId: string): string => {
  const path = categoryId.includes(Services.domainId) ? categoryId : `${Services.domainId}/${categoryId}`;
  return path.includes('-lp') ? path : `${path}-lp`;
};

/**
 * In India the listing wants a pincode for lists that promise what can go there; for all others only while some categories
 * are named that do without it.
 */
const listedPlace = ({ catalogId, categoryId, pinCode, isForPinCode, selectedCountry }: GiftListQuery) => {
  if (isForPinCode && (!catalogId || catalogId === AppConstant.INDIA_CATALOG)) return pinCode;
  if (catalogId !== AppConstant.INDIA_CATALOG) return catalogId && selectedCountry?.pincode;
  const withoutPincode = FeatureControl.categoriesLiveForR2Intl;
  return withoutPincode.length && !withoutPincode.includes(checkforLp(categoryId ?? '')) ? pinCode : '';
};

/** The query of a list on the content platform. */
export const getR2GiftList = (query: GiftListQuery): string => {
  const { viewIndex, viewSize, sortFields, filterApplied, allFilters = [] } = query;
  const { catalogId, categoryId, searchString, pageType } = query;
  const isMarked = viewIndex === 0 && FeatureControl.addExtraKeyInPLPApi;
  return queryText([
    ['page', viewIndex],
    ['size', viewSize],
    // The platform decodes the sort value twice.
    ['sortOption', encodeURIComponent(sortFields ?? '')],
    ...(filterApplied
      ? allFilters.map(({ filterTag, filterQuery }) => narrowedTo(filterTag, filterQuery))
      : []),
    ['geoId', catalogId || AppConstant.INDIA_CATALOG],
    ['categoryUrl', categoryId && categoryPath(categoryId)],
    ['qs', searchString],
    ['lang', 'en'],
    ['currency', AppConstant.INR],
    ['domainId', Services.domainId],
    ['pincode', listedPlace(query)],
    ['pageType', pageType],
    ['isFacetEnabled', `${!searchString && !pageType}`],
    ['quickFilter', 'true'],
    ['isFromApp', isMarked ? FeatureControl.addExtraKeyValueInPLPApi : ''],
  ]);
};

/** What a list of the classic back end shows; it knows a single filter. */
interface ClassicListQuery extends Omit<GiftListQuery, 'allFilters' | 'selectedCountry' | 'isForPinCode'> {
  currencyUomId?: string;
  filterTag?: string;
  filterQuery?: string;
  getSuggestedProduct?: boolean;
  /** Where the list was opened from. */
  from?: string;
  selectedDate?: string;
  selectedOccasion?: string;
  selectedGiftType?: string;
  selectedCity?: string;
}

/** The query of a list on the classic back end. */
export const getGiftList = (query: ClassicListQuery): string => {
  const { catalogId, categoryId, searchString, pinCode } = query;
  return queryText([
    ['currencyUomId', query.currencyUomId],
    ['viewIndex', query.viewIndex],
    ['viewSize', query.viewSize],
    ['sortFields', query.sortFields],
    narrowedTo(query.filterTag, query.filterApplied ? query.filterQuery : ''),
    ['pincode', catalogId === AppConstant.INDIA_CATALOG ? pinCode : ''],
    ['pageType', pinCode && query.pageType],
    ['qs', searchString],
    ['VLR_CURRENT_CATALOG_ID', searchString && (catalogId || AppConstant.INDIA_CATALOG)],
    ['getSuggestedProduct', query.getSuggestedProduct ? 'true' : ''],
    ['categoryId', query.from === AppConstant.QUICK_SEARCH ? '' : categoryId],
    narrowedTo('deliveryDate', query.selectedDate),
    narrowedTo('OCCASION_TAGS', query.selectedOccasion),
    narrowedTo('PRODUCT_TYPE_TAGS', query.selectedGiftType),
    narrowedTo('CITY_TAGS', query.selectedCity),
    ['earliestDatesRequired', 'N'],
  ]);
};

export const getR2ProductSummary = ({ productIds }: { productIds: string }): string =>
  queryText([['productIds', productIds]]);

export const getPopularSearchParam = ({ catalogId }: { catalogId: string }) => ({ catalogId });

export const getTextSuggestionsParams = (typed: { catalogId: string; searchText: string }) => ({
  catalogId: typed.catalogId,
  qs: typed.searchText,
});
