import type { DACartDetail } from '../deliveryGroups';
import type { AppliedFilter, ClassicFacet, ClassicFilterResult } from '../giftFilters';
import type { Amount } from '../product';
import type { LooseRecord } from '../records';
import type { SlotChoice } from '../shipping';

/** The list reads them once, when it opens. */
export interface GiftListScreenParams {
  /** The category to list. */
  productCategoryId?: string;
  /** What was tapped: the title until the list brings its own. */
  title?: string;
  /** "india" or a country's; without one, or "", the catalogue that is being browsed. */
  catalogId?: string;
  /** Address of the category on the site; names the catalogue when `catalogId` does not. */
  categoryUrl?: string;
  searchString?: string;
  /** Indian pincode; without one the saved place. */
  pinCode?: string;
  /** The gifts that still arrive today. */
  isSame?: 'Y';
  pageType?: 'search';
  /** Whether `productTypeFilter` is used. */
  filterApplied?: boolean;
  productTypeFilter?: AppliedFilter[];
  /** Page before, for analytics; "pdp" also falls back to all gifts when there are none. */
  fromScreen?: string;
  /** "PdpPage": the product page beneath takes over the gift that is tapped here. */
  sourcePath?: string;
  /** Back leads to the home tabs, and a notice tells where gifts go. */
  isFromDeepLink?: boolean;

  // For analytics only

  /** The kind of search that led here. */
  from?: 'QUERY' | 'SUGGESTION' | 'popular';
  isFromGate?: boolean;
  /** Reports an empty result with the next three. */
  isFromSearch?: boolean;
  keyword?: string;
  suggestion?: string;
  deviceId?: string;
}

/** The one filter in force: a facet's field and a value; both "" for none. */
interface ClassicChoice {
  filterTag: string;
  filterQuery: string;
}

export interface GiftFilterScreenParams extends ClassicChoice {
  tempFilterOptions: ClassicFacet[];
  /** Called once, with "APPLY" and with back; the screen then closes itself. */
  onResultReceived: (result: ClassicFilterResult) => void;
}

export interface GiftSubFilterScreenParams extends ClassicChoice {
  tempFilterOptions: ClassicFacet[];
  /** The facet to show. */
  currentFilter: ClassicFacet;
  /** After "APPLY" the opener closes both screens; after back this one closes itself. */
  onResultReceived: (result: ClassicFilterResult) => void;
}

export interface SearchScreenParams {
  /** "home", "subcategory", "PdpPage" or the tag of a list; handed on to the list of results. */
  fromScreen: string;
  /** Voice input starts by itself. */
  fromVoice?: boolean;
  /** "" counts as "india". */
  catalogId?: string;
}

/** An entry of the category menu. */
export interface MenuCategory {
  productCategoryId: string;
  categoryName: string;
  childCategoryLists?: MenuCategory[];
  parentProductCategoryId?: string;
  /** Picture of the row. */
  imageSource?: string;
  /** Picture of the tile. */
  imageUrl?: string;
  /** Campaign and kind of content, for analytics. */
  promo?: string;
  shopByCat?: string;
}

export interface SubCategoryParams {
  /** For analytics. */
  categoryName?: string;
  /** The entries under it. */
  categoryDetails: MenuCategory[];
}

export interface DelDateAndTimeSlotParams {
  data: {
    productId: string;
    /** Abroad the key of the city. */
    pinCode: string;
    countryGeoId: string;
    /** "DD-MM-YYYY" */
    selectedDate: string;
    productPrimaryCategoryId: string;
    /** The gift had no date yet. */
    isNewDate: boolean;
    from?: 'PDP' | 'CheckOut' | 'cart';
  };
  /** Called by "SUBMIT", which closes this screen and the calendar beneath; `category` is the one given. */
  returnData: (choice: SlotChoice, category: string) => void;
}

export interface CalenderParams {
  /** Days are "YYYY-MM-DD". */
  data: {
    startDate: string;
    /** Without one, or with an empty record, there is no last day. */
    endDate?: string | Record<string, never>;
    selectedDate: string;
    from: 'reminder';
    /** "Select Delivery Date" without it. */
    pageTitle?: string;
  };
  /** Called with the day as "DD-MM-YYYY"; the calendar then goes back by itself. */
  returnData: (day: string) => void;
}

/** The gift as the calendar shows it. */
export interface CalendarProduct {
  productName: string;
  /** Address of the picture. */
  productImage?: string;
  /** Of one piece. */
  productPrice: Amount;
  quantity: number;
  /** Delivered on several days in a row. */
  isMultiOrderProduct?: boolean;
  multiOrderProductDetails?: { noOfDays?: number };
}

/** The item's present choice; an item without a date has none. */
interface PresentDelivery {
  shippingMethodId?: string;
  shippingMethodName?: string;
  shippingPrice?: Amount;
  timeSlotId?: string;
  /** "DD-MM-YYYY" each. */
  selectedDatesList?: string[];
}

interface CalendarItem {
  /** The days on offer as "DD-MM-YYYY", earliest first. */
  calenderList: string[];
  /** The first and the last of them as "YYYY-MM-DD". */
  startDate: string;
  endDate: string;
  /** The item's day as "YYYY-MM-DD". */
  selectedDate?: string;
  productId: string;
  /** Abroad the key of the city. */
  pinCode: string;
  /** Only sent on: "IND" from the delivery page, "india" from the cart. */
  countryGeoId: string;
  /** "EXPRESS", "CAKE", "COURIER", "PERSONALIZED" or "INTERNATIONAL". */
  productPrimaryCategoryId: string;
  /** "COURIER" or "PERSONALIZED". */
  isCourier: boolean;
  isInternational: boolean;
  /** The item had no date yet. */
  isNewDate: boolean;
}

interface ShippingEvents {
  nextAvailableDateDiff?: number;
}

export interface CartCalendarData extends CalendarItem {
  from: 'cart';
  productDetails: CalendarProduct & { hasAddon?: boolean };
  deliveryDetails: PresentDelivery & {
    deliveryDate: string;
    dateForReport: string;
    deliveryTime: string;
    deliveryLocation: string;
  };

  // For analytics only

  /** "DD MMM YYYY" */
  selectedDateForCT: string;
  /** The cart's prices, with the store credit in use as `vlrCashAmount`. */
  cartPrice: LooseRecord;
  shippingEvents: ShippingEvents;
}

export interface CheckoutCalendarData extends CalendarItem {
  from: 'CheckOut';
  productDetails: CalendarProduct;
  /** `deliveryDateId` is "DD-MM-YYYY". */
  deliveryDetails: PresentDelivery & { deliveryDateId?: string };
  /** The whole item, for analytics. */
  productDataCT: DACartDetail & { shippingEvents?: ShippingEvents };
}

/** A day that was picked, while the calendar stays open: all fields for a courier gift, only the day for one abroad. */
export interface PickedDay {
  /** "DD-MM-YYYY" */
  selectedDate: string;
  productId?: string;
  pinCode?: string;
  countryGeoId?: string;
}

export interface DaCalenderViewParams {
  data: CartCalendarData | CheckoutCalendarData;
  /**
   * Called without a category by "Save & Continue", which closes the calendar. Called with the item's category for each
   * day picked for a courier gift or, from the delivery page, for one abroad: the opener finds method and slot.
   */
  returnData: (
    ...result: [choice: SlotChoice, category: undefined] | [day: PickedDay, category: string]
  ) => void;
}

export interface MyReminderParams {
  /** "ThankYouPage": back leads to the home tabs. */
  fromScreen?: string;
}

export interface ListsAndDatesRoutes {
  GiftListScreen: GiftListScreenParams | undefined;
  GiftFilterScreen: GiftFilterScreenParams;
  GiftSubFilterScreen: GiftSubFilterScreenParams;
  SearchScreen: SearchScreenParams;
  SubCategory: SubCategoryParams;
  CategoryScreen: undefined;
  DelDateAndTimeSlot: DelDateAndTimeSlotParams;
  Calender: CalenderParams;
  DaCalenderView: DaCalenderViewParams;
  DelIntl: undefined;
  MyReminder: MyReminderParams | undefined;
  EditReminder: undefined;
}
