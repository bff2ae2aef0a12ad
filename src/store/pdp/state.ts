import type { AddressRecord, LocationDetails, LocationDetailsList } from '@/base/location';
import type {
  AddOn,
  Amount,
  PersonalizedEntry,
  PriceRecord,
  ProductDetails,
  VariantButton,
  VariantMap,
} from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type {
  DeliveryDay,
  ExpressShippingDetails,
  ShippingData,
  ShippingMethodList,
  TimeSlot,
} from '@/base/shipping';
import { Color } from '@/theme/color';
import type { HomePageTimer } from '../homePageTimer';
import { type DateBox, dateBox, type PhotoBox, photoBox, type TextBox, textBox } from './colourSets';
import type { LoadKind } from './loads';

/** The gift on the product page. */
export interface ProductState {
  /** The gift shown: the chosen variant, or the twin after a switch between hand delivery and courier. */
  productDetails?: ProductDetails;
  /** The gift as loaded, whose variants are on offer. */
  productDetailsMain?: ProductDetails;
  /** What the gift costs as it is chosen; missing while that is not known. */
  productPrice?: PriceRecord;
  hmVariants?: VariantMap;
  /** The screen that the shopper came from, for the trackers. */
  fromScreen: string;
  variantKey: string;
  productVariants: VariantButton[];
  productSubVariants: VariantButton[];
  productFlavourVariants: VariantButton[];
  productComboComponents: LooseRecord[];
  /** Stock by product id; "N" is out of stock. */
  productStock: Record<string, string>;
  productImages?: LooseRecord[];
  productVideoLink: string;
  /** The carousel has the pictures of the gift shown. */
  isViewReady: boolean;
  showProductNoLongerAvailableView: boolean;
  /** What the address form or the cart wants the page to load. */
  productParams?: LooseRecord;
}

/** What stands around the gift: reviews, other gifts, add-ons. */
export interface RelatedState {
  reviewsAndRating?: LooseRecord[];
  productYouMayAlsoLike?: LooseRecord[];
  whatOthersAreViewing?: LooseRecord[];
  lastViewIndex: number;
  totalIndex: number;
  /** Offered with the gift; quantity 1 for those that are chosen. */
  freqAddons: AddOn[];
  addonCategory: string;
  socialStripMessage: string;
  socialStripNumber: number;
  timerDetails: HomePageTimer;
  surgePriceDetails?: LooseRecord;
  blockedDates: LooseRecord;
  isProductAddedToCart: boolean;
  showSupressedProductPopUp: boolean;
}

/** Where the gift goes. */
export interface LocationState {
  locationDetailsList?: LocationDetailsList;
  /** The location in force for the gift shown. */
  locationDetails?: LocationDetails;
  pinCode: string;
  catalogId?: string;
  delivery_location: string;
  delivery_location_name: string;
  delivery_location_header: string;
  delivery_city?: string;
  delivery_location_error: boolean;
  delivery_location_borderColor: string;
  /** Asks the page once to point at the missing location. */
  showLocation: boolean;
  selectedCountry: '' | { catalogId?: string; categoryId?: string };
  savedAddress: AddressRecord[];
  addressIndex: { viewIndex?: number; completeSize?: number };
  /** What the choice of the place has noted. Who gets a gift stands in the place itself. */
  selectedAddressPosition: number;
  selectedContactMechId: string;
}

/** The method that was chosen in the slot sheet for a gift abroad. */
interface SheetShipping {
  shippingDetails: { shippingMethodName: string; timeSlotsList: TimeSlot[] };
  selectedPosition: number;
}

/** When the gift arrives: days on offer, methods and slots, and what is chosen. */
export interface DateState {
  shipping_data?: ShippingData;
  /** When it was asked for, in milliseconds since 1970. */
  datesLoadedAt?: number;
  /** Days on offer as "DD-MM-YYYY", earliest first. */
  calenderList: string[];
  selectedDeliveryDate: string;
  /** A day that was tapped and whose answer is still awaited. */
  dayAskedFor: string;
  /**
   * The slot that was tapped, as long as nothing else was chosen since. Days that are loaded anew put it out of sight;
   * then it is chosen again with its day.
   */
  tappedSlot?: { methodId: string; timeSlotId: string };
  /** What the trackers have heard last for this place, "" when the gift does not reach it; missing until then. */
  reportedDay?: string;
  /** The gift does not reach the place. After a failed request nobody knows: see `failedLoads`. */
  isNoDateAvailable: boolean;
  deliveryDay: DeliveryDay;
  /** Methods at home are a list; abroad they stand with the chosen position in one record. */
  shippingDetails?: ShippingMethodList | ExpressShippingDetails | SheetShipping;
  currentShippingData?: ShippingMethodList;
  shippingDetailsTomorrow?: ShippingMethodList;
  shippingDetailsLater?: ShippingMethodList;
  selectedPosition: number;
  selectedPositionToday: number;
  selectedPositionTomorrow: number;
  slotSelectedPosition: number;
  sShipMethodId: string;
  sShipMethodName: string;
  sShipMethodPrice: Amount | PriceRecord;
  sTimeSlotId: string;
  sTimeSlotStart: string;
  sTimeSlotEnd: string;
  dynamicStartTime: string;
  dynamicEndTime: string;
  deliveryDateDisable: DateBox;
}

/** A gift that is sold both ways: the records of its hand-delivered and its couriered form. */
export interface TwinState {
  courierSku?: ProductDetails;
  expressSku?: ProductDetails;
  courierShip?: ShippingData;
  expressShip?: ShippingData;
  courierSelectedDate: string;
  expressSelectedDate: string;
  courierShipMethodId: string;
  courierTimeSlotId: string;
  courierShipMethodPrice: Amount;
  expressShipMethodId: string;
  expressTimeSlotId: string;
  expressShipMethodPrice: Amount;
  courierPrice?: PriceRecord;
  expressPrice?: PriceRecord;
  courierSkuEnabled: boolean;
  expressSkuEnabled: boolean;
  courierEarliestDate: string;
  expressEarliestDate: string;
  courierKnowMore: string;
  expressKnowMore: string;
  showSameSkuToast: boolean;
}

/** What makes the gift personal. */
interface PersonalState {
  /** What was entered for the gift `UpdatedProductID`. */
  personalizedOptions: PersonalizedEntry[];
  UpdatedProductID: string;
  /** What was entered for other gifts, by their ids. It comes back with them. */
  personalizedElsewhere: Record<string, PersonalizedEntry[]>;
  /** Photos and films are there, all that the gift needs. */
  uploadedDetailsSuccessfully: boolean;
  /** So are its texts. */
  enterOtherDetailsSuccessfully: boolean;
  /** Number of photos. */
  uploadImageCount: number | '';
  imageUploadCompleted: boolean;
  isAddToCart: boolean;
  personalizedTextMsg: string;
  cakeTextMsg: string;
  serverImagePath: string;
  /** Anything but 0 turns the preview by 90 degrees. */
  orientation: number;
  uploadPhoto: PhotoBox;
  personalizedText: TextBox;
}

/** What the product page and the screens around it share. */
export type PdpState = ProductState &
  RelatedState &
  LocationState &
  DateState &
  TwinState &
  PersonalState & {
    /** The loads that got no answer, so that a screen can offer to try again. */
    failedLoads: Partial<Record<LoadKind, boolean>>;
  };

export const initialPdpState: PdpState = {
  failedLoads: {},

  fromScreen: '',
  variantKey: '',
  productVariants: [],
  productSubVariants: [],
  productFlavourVariants: [],
  productComboComponents: [],
  productStock: {},
  productVideoLink: '',
  isViewReady: false,
  showProductNoLongerAvailableView: false,

  lastViewIndex: -1,
  totalIndex: 1,
  freqAddons: [],
  addonCategory: '',
  socialStripMessage: '',
  socialStripNumber: 0,
  timerDetails: {},
  blockedDates: {},
  isProductAddedToCart: false,
  showSupressedProductPopUp: true,

  pinCode: '',
  delivery_location: '',
  delivery_location_name: '',
  delivery_location_header: '',
  delivery_location_error: false,
  delivery_location_borderColor: Color.ORANGE,
  showLocation: false,
  selectedCountry: '',
  savedAddress: [],
  addressIndex: {},
  selectedAddressPosition: -1,
  selectedContactMechId: '',

  calenderList: [],
  selectedDeliveryDate: '',
  dayAskedFor: '',
  isNoDateAvailable: false,
  deliveryDay: { today: true, tomorrow: false, later: false },
  selectedPosition: 0,
  selectedPositionToday: 0,
  selectedPositionTomorrow: 0,
  slotSelectedPosition: -1,
  sShipMethodId: '',
  sShipMethodName: '',
  sShipMethodPrice: '',
  sTimeSlotId: '',
  sTimeSlotStart: '',
  sTimeSlotEnd: '',
  dynamicStartTime: '',
  dynamicEndTime: '',
  deliveryDateDisable: dateBox.disabled,

  courierSelectedDate: '',
  expressSelectedDate: '',
  courierShipMethodId: '',
  courierTimeSlotId: '',
  courierShipMethodPrice: '',
  expressShipMethodId: '',
  expressTimeSlotId: '',
  expressShipMethodPrice: '',
  courierSkuEnabled: true,
  expressSkuEnabled: true,
  courierEarliestDate: '',
  expressEarliestDate: '',
  courierKnowMore: '',
  expressKnowMore: '',
  showSameSkuToast: true,

  personalizedOptions: [],
  UpdatedProductID: '',
  personalizedElsewhere: {},
  uploadedDetailsSuccessfully: false,
  enterOtherDetailsSuccessfully: false,
  uploadImageCount: '',
  imageUploadCompleted: false,
  isAddToCart: false,
  personalizedTextMsg: '',
  cakeTextMsg: '',
  serverImagePath: '',
  orientation: 0,
  uploadPhoto: photoBox.initial,
  personalizedText: textBox.initial,
};
