import type { StoreApi } from 'zustand/vanilla';
import type { AppliedFilter } from '@/base/giftFilters';
import type { CountryChoice } from '@/base/location';
import type { LooseRecord } from '@/base/records';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import type { PageSheets } from '@/components/sheets/pageSheets';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import type { GiftListQuery } from '@/network/forms/listing';
import { Services } from '@/network/services';
import { getCatalogId } from '@/utils/deepLinks';
import type { GiftFinderChoice } from '@/utils/engagementTexts';
import type { TopBanner } from '@/utils/listingBanners';
import { browsedCatalogue, isAbroad, savedPlace } from './places';
import type {
  CapsuleStrip,
  FilterFacet,
  GiftListItem,
  GiftListParams,
  ListRow,
  PromotionalBanner,
  QuickFilterPill,
  ReviewEntry,
  SortOption,
} from './records';

export interface GiftListState extends GiftListQuery {
  // What is asked for

  /** The newest page that has come, from 0. */
  viewIndex: number;
  viewSize: number;
  categoryId: string;
  /** "" counts as "india". */
  catalogId: string;
  searchString: string;
  pinCode: string;
  /** The list was promised to show what can go to the pincode. */
  isForPinCode: boolean;
  pageType: string;
  /** Value of the chosen sort; "" while the server chooses. */
  sortFields: string;
  filterApplied: boolean;
  allFilters: AppliedFilter[];
  /** The place abroad that the list was asked for; it stays the same from page to page. */
  selectedCountry: CountryChoice;
  /** The product page has asked for gifts like one that is gone: when there are none, all gifts are shown, once. */
  mayFallBack: boolean;
  /** What the shopper picked in the gift finder. */
  finderChoice: GiftFinderChoice;

  // What has come

  /** Nothing can be shown yet: the page has only its loader. */
  showProgress: boolean;
  /** The next page of the list is on its way. */
  loading: boolean;
  /** The page that did not arrive: `pages.retry()` asks for it again. */
  failedPage?: number;
  /** What the page shows: "normalList" the gifts, "htmlpage" the HTML of a microsite. */
  dataType: string;
  htmlDOM: string;
  /** What a microsite is told about the shopper. */
  cookies: LooseRecord;

  giftList: GiftListItem[];
  /** The gifts as they are drawn, with the banners and strips among them. */
  rows: ListRow[];
  /** How many gifts the whole list has. */
  totalResults: number;
  /** The search found nothing; other gifts are shown instead. */
  noResultsFound: boolean;
  serviceable: boolean;
  categoryName: string;
  categoryRatingValue: number;
  categoryTotalReview: number;

  sortOptions: SortOption[];
  selectedSortPosition: number;
  filterOptions: FilterFacet[];
  /** The row above the gifts; without it the bar at the bottom sorts and filters. */
  quickFilters: QuickFilterPill[];

  topBanners: TopBanner[] | CapsuleStrip;
  noOfColumnsTopBanners?: number;
  plpPromotionalBanners: PromotionalBanner[];
  /** Reviews of the category and the entry that leads to all of them; empty when there are none. */
  ratingReviews: ReviewEntry[];
  /** How the badge of each product attribute looks. */
  productAttrs: LooseRecord;
  /** The content platform serves this list: the filter sheet opens, and tiles read the platform's prices. */
  isPlpListR2: boolean;

  // Place of delivery

  /** The list has something to deliver, so the strip above it names the place. */
  showPinCodeSelection: boolean;
  /** Shows a shopper who came by a link where gifts go: `text`, `textColor`, `bgColor`; nothing for all others. */
  locationNotice?: LooseRecord;

  /** A few words as HTML about the gift of the quick-info sheet; "" until they have come. */
  infoSummary: string;
  /** A gift is being put into the cart. */
  showLoader: boolean;
}

/** The question where gifts go, over the list. */
export interface PlaceQuestion {
  paramsInfo: ParamsInfo;
  /** Without a place the list is not to be seen. */
  mendatory: boolean;
  title?: string;
  description?: string;
  /** False when it comes back unanswered. */
  logOpenPopUpEvent: boolean;
}

/** The sheets of the page, each with what it is about. */
export type ListSheets = PageSheets<{
  sort: undefined;
  filter: undefined;
  info: GiftListItem;
  place: PlaceQuestion;
}>;

export type GiftListStore = StoreApi<GiftListState>;

/** The gifts for today of a country abroad have a category of their own. */
const openedCategory = ({ productCategoryId = '', isSame }: GiftListParams): string => {
  const browsed = browsedCatalogue() ?? '';
  return isSame && isAbroad(browsed)
    ? `${Services.domainId}/${browsed}/${productCategoryId}`
    : productCategoryId;
};

/** The address of a category tells its catalogue only once the countries are known. */
export const openedCatalogue = ({ catalogId, categoryUrl }: GiftListParams): string => {
  if (catalogId) return catalogId;
  const browsed = browsedCatalogue() ?? '';
  return isAbroad(browsed) ? browsed : categoryUrl ? getCatalogId(categoryUrl) : '';
};

/** The switch may come with the first gifts. */
export const isListedByPlatform = (): boolean => FeatureControl.allPlpToR2 || FeatureControl.isPlpSwitchToR2;

export const newGiftListState = (params: GiftListParams): GiftListState => ({
  viewIndex: 0,
  viewSize: 20,
  categoryId: openedCategory(params),
  catalogId: openedCatalogue(params),
  searchString: params.searchString ?? '',
  pinCode: params.pinCode || savedPlace(openedCatalogue(params)).pincode,
  // Who opens a list for a pincode has told the shopper so.
  isForPinCode: Boolean(params.pinCode),
  selectedCountry: {},
  mayFallBack: params.fromScreen === AppConstant.PDP,
  finderChoice: {
    selectedDate: params.selectedDate,
    selectedOccasion: params.selectedOccasion,
    selectedGiftType: params.selectedGiftType,
    selectedCity: params.TypeselectedCity,
  },
  pageType: params.pageType ?? '',
  sortFields: '',
  filterApplied: params.filterApplied ?? false,
  allFilters: params.productTypeFilter ?? [],

  showProgress: true,
  loading: false,
  dataType: '',
  htmlDOM: '',
  cookies: {},

  giftList: [],
  rows: [],
  totalResults: 0,
  noResultsFound: true,
  serviceable: false,
  categoryName: '',
  categoryRatingValue: 0,
  categoryTotalReview: 0,

  sortOptions: [],
  selectedSortPosition: 0,
  filterOptions: [],
  quickFilters: [],

  topBanners: [],
  noOfColumnsTopBanners: 2,
  plpPromotionalBanners: [],
  ratingReviews: [],
  productAttrs: {},
  isPlpListR2: isListedByPlatform(),

  showPinCodeSelection: true,

  infoSummary: '',
  showLoader: false,
});

/** The list goes on after the gifts that have come. */
export const hasMorePages = ({
  giftList,
  viewIndex,
  viewSize,
  totalResults,
}: Pick<GiftListState, 'giftList' | 'viewIndex' | 'viewSize' | 'totalResults'>): boolean =>
  giftList.length > 0 && (viewIndex + 1) * viewSize < totalResults;
