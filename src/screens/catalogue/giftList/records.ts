import type { AppliedFilter, ClassicFacet, ClassicFilterResult } from '@/base/giftFilters';
import type { Amount } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { GiftListScreenParams } from '@/base/routes/listsAndDates';

/** What the list reads beside the parameters of its route; no opener passes these at present. */
export interface GiftListParams extends GiftListScreenParams {
  selectedDate?: string;
  selectedOccasion?: string;
  selectedGiftType?: string;
  TypeselectedCity?: string;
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

/** Something that gifts can be narrowed by. */
export interface FilterFacet extends Omit<ClassicFacet, 'filterOptions'> {
  /** Groups on the filter screens of the classic back end, options in the filter sheet. */
  filterOptions?: FilterOption[] | ClassicFacet['filterOptions'];
}

/** What a filter sheet or screen hands back. */
export interface FilterResult extends Partial<Omit<ClassicFilterResult, 'filterStatus'>> {
  /** NO_FILTER, FILTER_APPLIED or CLEAR_FILTER of `AppConstant`. */
  filterStatus: number;
  /** The complete new list; the classic screens hand back their facets and one choice instead. */
  allFilters?: AppliedFilter[];
}

export interface SortOption extends LooseRecord {
  /** The label. */
  level?: string;
  value?: string;
}

/** An entry of the row above the gifts: it opens the sort or the filter sheet, or is a filter itself. */
export type QuickFilterPill =
  { type: 'sort' | 'filter' } | (FilterOption & { type?: undefined; facetFieldName: string; value: string });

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
