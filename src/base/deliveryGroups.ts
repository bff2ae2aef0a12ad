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
  deliveryDatesList?: Partial<Record<'deliveryStartDate' | 'deliveryEndDate', { fullDeliveryDate?: string }>>;
  isDateAvailable: boolean;
  /** The shopper wanted to go on without a day. */
  isDateNotAdded: boolean;
  /** It is too late for delivery today. */
  expiredTime: boolean;
  /** "N" once the shopper has changed the day. */
  estimatedDateEnabled?: 'N';
}

/** Where a gift of the cart goes. */
interface DAAddressInfo {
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

// What only the delivery page and its pieces read

/** Who receives a gift. Without a `contactMechId` no address is chosen. */
export interface DAAddressDetail {
  contactMechId?: string;
  salutationId?: string;
  toName?: string;
  /** The receiver's e-mail. */
  attnName?: string;
  address1?: string;
  address2?: string;
  city?: string;
  postalCode?: string;
  countryGeoId?: string;
  addressType?: string;
  doorbell?: string;
  houseNo?: string;
  flatHouseNo?: string;
  landmark?: string;
  directions?: string;
  contactNumber?: string;
  teleContactMechId?: string;
  countryCode?: string;
  altContactNumber?: string;
  altTeleContactMechId?: string;
  altCountryCode?: string;
  productTypeId?: string;
  /** "DIGITAL_LOCATION" needs no street. */
  addressPurposeType?: string;
  /** The shopper has saved addresses that the gift can go to, whether or not one is chosen. */
  hasSaved?: boolean;
  /** The shopper wanted to go on without an address. */
  noAddress: boolean;
}

/** What is written on a gift, and on the card that goes with it. */
export interface DAMessageDetail {
  cakeMsg?: string;
  cardMsg?: string;
  occasion?: string;
  /** The whole line: "Dear Asha". */
  recipientname_card?: string;
  /** The whole line: "From Ravi". */
  sendername_card?: string;
  wish_card?: string;
  /** "Y" hides the signature. */
  dontShowSName?: string;
  personalizedText?: string;
  personalizedImage?: string | string[];
  primaryKeywordId?: string;
  productTypeId?: string;
  productPrimaryCategoryId?: string;
  showCakeMsgBox?: boolean;
  showMsgCardBox: boolean;
}

/** An add-on that is offered for a gift. */
export interface DAAddonsDetail {
  productId: string;
  productName: string;
  productPrice: Amount;
  productImage?: string;
  /** How many the shopper has added since the cart was read. */
  productQty: number;
  priceDetails?: { price?: Amount; listPrice?: Amount };
  addonInfo?: string;
  addonCategory?: string;
}

/** What the shopper has added of them. */
interface DAAddonsInfo {
  /** How many kinds. */
  addonsIndex: number;
  addonsQty: number;
  addonsPrice: Amount;
}

/** A gift of the cart with all that the delivery page shows and changes of it. */
export interface DeliveryGroup extends DACartDetail {
  /** The server's name for the gift; it stays when the numbers move. */
  orderItemSeqId: string;
  addressDetails: DAAddressDetail;
  messageDetails: DAMessageDetail;
  cardMessageLength?: number;
  cakeMsgMaxLength?: number;
  addons: DAAddonsDetail[];
  /** Those of the chosen category. */
  filteredAddons: DAAddonsDetail[];
  /** Its name; "All" at first. */
  selectedFilter: string;
  addonsInfo: DAAddonsInfo;
  /** The categories as received: each a record around `{ categoryName, addOnProductIds }`. */
  addOnsData: LooseRecord[];
}
