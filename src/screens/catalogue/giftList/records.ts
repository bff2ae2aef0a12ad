import type { Amount } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { AppliedFilter } from '@/network/forms/listing';

/** What the list is opened with. */
export interface GiftListParams extends LooseRecord {
  /** The category to list. */
  productCategoryId?: string;
  /** "india" or a country. */
  catalogId?: string;
  /** Address of the category on the site; names the catalogue when nobody else does. */
  categoryUrl?: string;
  searchString?: string;
  pinCode?: string;
  /** "Y": the gifts that still arrive today. */
  isSame?: string;
  pageType?: string;
  productTypeFilter?: AppliedFilter[];
  filterApplied?: boolean;
  /** Page before, for analytics. */
  fromScreen?: string;
  /** The kind of search that led here. */
  from?: string;
  /** "PdpPage": the product page beneath takes over the gift that is tapped here. */
  sourcePath?: string;
  /** "CountryList" for a list that was chosen from the countries. */
  isFrom?: string;
  isFromDeepLink?: boolean;
  isFromGate?: boolean;
  isFromSearch?: boolean;
  keyword?: string;
  suggestion?: string;
  deviceId?: string;
  fromWebView?: boolean;
  selectedDate?: string;
  selectedOccasion?: string;
  selectedGiftType?: string;
  TypeselectedCity?: string;
  /** Told the catalogue when the shopper goes back to the countries. */
  toCheckIsSelectedCatalog?: (catalogId: string) => void;
}

/** One gift of a list, as the listing service sends it. */
export interface GiftListItem extends LooseRecord {
  productId?: string;
  productName?: string;
  brandName?: string;
  productImage?: { path?: string; imageUrl?: string };
  price?: {
    price?: Amount;
    listPrice?: Amount;
    mrp?: Amount;
    percentSaved?: number;
    currencyUsed?: string;
  };
  rating?: { ratingValue?: number; ratingCount?: number };
  review?: { ratingValue?: number; reviewCount?: number };
  /** "COURIER" for gifts that are sent by courier. */
  primaryCategoryId?: string;
  vlrProductType?: string;
  /** Keys of badges; the first one is shown. */
  productAttributes?: string[];
  sku?: string;
  url?: string;
  productUrl?: string;
  /** Its place, when the service counts. */
  pos?: number;
  isRakhiProduct?: boolean;
  isPersonalizedProduct?: boolean;
  /** Its place in the list, from 0. */
  index?: number;
}

/** One choice of a facet. */
export interface FilterOption extends LooseRecord {
  displayName?: string;
  value?: string;
  /** How many gifts it would show. */
  count?: number;
  priceFrom?: Amount;
  priceTo?: Amount;
}

/** One choice on the filter screens of the classic back end. */
export interface ClassicFilterOption extends LooseRecord {
  text?: string;
  value?: string;
  parentTypeId?: string;
}

export interface ClassicFilterGroup {
  parentTypeId?: string;
  value: ClassicFilterOption[];
}

/** Something that gifts can be narrowed by. */
export interface FilterFacet extends LooseRecord {
  filterFacetField?: string;
  filterName?: string;
  /** Groups on the filter screens of the classic back end, options in the filter sheet. */
  filterOptions?: FilterOption[] | ClassicFilterGroup[];
}

/** What a filter sheet or screen hands back. */
export interface FilterResult {
  /** NO_FILTER, FILTER_APPLIED or CLEAR_FILTER of `AppConstant`. */
  filterStatus: number;
  /** The complete new list. */
  allFilters?: AppliedFilter[];
  /** The classic screens hand back their facets and one choice instead. */
  tempFilterOptions?: FilterFacet[];
  filterTag?: string;
  filterQuery?: string;
}

export interface SortOption extends LooseRecord {
  /** The label. */
  level?: string;
  value?: string;
}

/** An entry of the row above the gifts: it opens the sort or the filter sheet, or is a filter itself. */
export type QuickFilterPill =
  { type: 'sort' | 'filter' } | (FilterOption & { type?: undefined; facetFieldName: string });

/** A banner among the gifts. */
export interface PromotionalBanner extends LooseRecord {
  /** From 1; gifts and banners are counted together. */
  position?: number;
  productImageTile?: string;
  redirectionLink?: string;
  index?: number;
}

/** A row of small categories above the gifts. */
export interface CapsuleStrip extends LooseRecord {
  capsuleType?: string;
  data?: {
    categoryName?: string;
    categoryId?: string;
    redirectionUrl?: string;
    imageUrl?: string;
    backGroundDetail?: { backGroundColor?: string };
  }[];
}

export interface ReviewEntry extends LooseRecord {
  identifier?: string;
  reviewerName?: string;
  /** 0 to 10. */
  overallRating?: number;
  createdDateMillis?: number;
  reviewText?: string;
  deliveryOccasion?: string;
  deliveryCity?: string;
  productImageLink?: string;
  /** "viewAllReviews" for the last entry, which leads to all reviews. */
  type?: string;
}

export type ListTile =
  | { kind: 'gift'; index: number; gift: GiftListItem }
  /** `index` is that of the gift that follows. */
  | { kind: 'banner'; index: number; banner: PromotionalBanner };

/** What stands side by side in the list: one or two tiles, or a strip as wide as the page. */
export type ListRow = { kind: 'tiles'; tiles: ListTile[] } | { kind: 'recentlyViewed' } | { kind: 'reviews' };

/** What the product page tells the list about another place of delivery. */
export interface PlpRefreshInfo {
  isRefresh?: boolean;
  /** The new place is abroad. */
  intl?: boolean;
  countryChanged?: boolean;
  /** "" when the place was cleared. */
  pinCode?: string;
  fromPDP?: boolean;
}

/** How the sheet that asks for the place of delivery behaves on lists. */
export interface GateSheetConfig extends LooseRecord {
  isAutoPopupOn?: boolean;
  isAutoGateEnabledOnPLP?: boolean;
  /** Milliseconds until it opens by itself. */
  autoTriggerLock?: number;
  isAutoPoupMandate?: boolean;
  isAutoGateMandateOnPLP?: boolean;
  title?: string;
  description?: string;
}
