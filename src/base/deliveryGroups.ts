import type { Amount } from './product';
import type { LooseRecord } from './records';

/** A gift of the cart or one of its add-ons, which lack most of the optional fields. */
export interface DAProductDetail {
  cartItemIndex: number;
  productId: string;
  baseProductId?: string;
  productName: string;
  /** Price of the whole line. */
  productPrice: Amount;
  productListPrice?: Amount;
  productImage?: string;
  quantity: number;
  isAddOns: 'Y' | 'N';
  productCategoryId?: string;
  /** For an add-on that of its gift. */
  productPrimaryCategoryId?: string;
  productTypeId?: string;
  catalogId?: string;
  skuCode?: string;
  supplierPartyId?: string;
  isVariant?: string;
  variantType?: string;
  addressPurposeType?: string;
  /** How many photos the gift takes. */
  noOfImages?: number;
  personalisedImgUrls?: string | string[];
  isPersonalizationSaved?: string | boolean;
  /** The gift comes on several days. */
  isMultiOrderProduct?: boolean;
  multiOrderProductDetails?: { noOfDays?: number };
  /** The slot that the server had to replace, and what it says about that. */
  expiredStartTimeSlot?: string;
  expiredEndTimeSlot?: string;
  timeSlotChangeMsg?: string;
}

/** When and how a gift of the cart is delivered; without a day only the marks are there. */
export interface DADeliveryDetail {
  /** "05 Mar" */
  deliveryDate?: string;
  /** "DD-MM-YYYY" */
  deliveryDateId?: string;
  /** "09:00 - 13:00 Hrs" */
  timeSlot?: string;
  timeSlotId?: string;
  shippingMethodId?: string;
  shippingMethodName?: string;
  shippingPrice?: Amount;
  /** For a gift that comes on several days. */
  selectedDatesList?: string[];
  deliveryDatesList?: LooseRecord;
  isDateAvailable: boolean;
  /** The shopper wanted to go on without a day. */
  isDateNotAdded: boolean;
  /** It is too late for delivery today. */
  expiredTime: boolean;
  /** "N" once the shopper has changed the day. */
  estimatedDateEnabled?: 'N';
}

/** Where a gift of the cart goes. */
export interface DAAddressInfo {
  city?: string;
  countryGeoId?: string;
  countryName?: string;
  /** Abroad the key of the city. */
  pinCode?: string;
  /** Dialling code, with or without "+". */
  teleCode?: string;
  /** Id of the chosen address. */
  selectedPostalContactMechId?: string;
}

/** A gift of the cart with its add-ons, as other screens get it from the delivery page. */
export interface DACartDetail {
  cartItemIndex: number;
  /** The gift, then its add-ons. */
  products: DAProductDetail[];
  deliveryDetails: DADeliveryDetail;
  addressInfo: DAAddressInfo;
}
