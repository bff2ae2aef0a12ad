import type { AddOn, Amount, PersonalizedOption, ProductDetails } from '../product';
import type { ProductPageRequest } from '../productPageRequest';

/** How a gift is to be delivered, for analytics. The first five are absent while no day is chosen. */
export interface DeliveryFacts {
  shippingMethodName?: string;
  shippingMethodPrice?: Amount;
  /** "09:00 am - 01:00 pm" */
  timeSlot?: string;
  sTimeSlotId?: string;
  /** "DD-MM-YYYY" */
  selectedDeliveryDate?: string;
  pinCode?: string;
  delivery_location?: string;
  city?: string;
  /** The variant with egg is chosen. */
  is_egg?: boolean;
  /** The first day that is not blocked. */
  earliest_delivery_date?: string;
  /** Days to the next free one. */
  next_available_date_difference?: number;
}

export interface PdpParams {
  param: ProductPageRequest;
}

interface PdpImageParams {
  /** The gift with its pictures. */
  param: ProductDetails;
  /** Stands before the path of every picture. */
  imageDomain: string;
  /** "" for none. */
  productVideoLink?: string;
  /** The slide to start with, from 0; the video is the second. */
  selectedIndex?: number;
}

/** Reviews of a gift or of a category. */
export type ReviewScreenParams =
  | { from: 'PdpPage'; productId: string; categoryId?: undefined }
  | { from?: undefined; productId?: undefined; categoryId: string };

interface DigitalProductFields {
  /** Price of the gift. */
  price?: Amount;
  shippingDetail?: DeliveryFacts;
  /** Days to the next free one. */
  next_available_date_difference?: number;
}

/** All fields that make the gift personal, or only the one for its photos. They belong to the store: change copies. */
export type DigitalProductScreenParams = DigitalProductFields &
  (
    | { customizedProduct: true; personalizedDetails: readonly PersonalizedOption[] }
    | { customizedProduct: false; personalizedDetails: PersonalizedOption }
  );

export interface PersonalizedImageScreenParams {
  /** The gift's `urlIdentifier`, part of the address of the tool. */
  productTitle: string;
  productId: string;
  /** Called once with the address and the preview id of the finished picture, before the screen closes. */
  setServerImage: (url: string, prv: string) => void;
}

export interface AddOnsScreenParams {
  /** The gift just added to the cart. */
  productId: string;
  productName: string;
  /** Its `primaryProductCategoryId`. */
  productType: string;
  catalogId: string;
  /** Abroad the key of the city; "" for a gift that goes to no place. */
  pinCode: string;
  /** "DD-MM-YYYY" */
  selectedDate: string;
  /** Ids of the shipping method and the time slot. */
  shippingMethod: string;
  timeSlotId: string;
  /** The new line of the cart. */
  orderItemSeqId?: string;
  /** "Y" leads on to the delivery details, "N" to the cart. */
  isBuyNow: 'Y' | 'N';
  /** Price of the shipping method. */
  shipping?: Amount;
  productPrice: Amount;
  /** Leaves `shipping` out of the total. */
  isPushDeliveryDate?: boolean;
  /** Numbers of the add-ons that went into the cart with the gift, by their ids. */
  sAddons?: Record<string, number>;
  /** Add-ons that the product page offered. */
  freqAddons?: AddOn[];

  // For analytics
  productDetails: ProductDetails;
  deliveryLocation?: string;
  /** Where the gift was found: the category, and the place in its list. */
  categoryId?: string;
  pos?: number;
  shippingDetails?: DeliveryFacts;
  photo_count?: number;
  is_photo_uploaded?: boolean;
}

export interface CartScreenParams {
  /** Page before, for analytics. */
  fromScreen?: 'home' | 'subcategory' | 'pdp';
  /** The shopper came by the home screen's reminder of the cart. */
  isUrgencyToastClicked?: boolean;
}

export interface ProductAndCartRoutes {
  Pdp: PdpParams;
  PdpImage: PdpImageParams;
  ReviewScreen: ReviewScreenParams;
  DigitalProductScreen: DigitalProductScreenParams;
  PersonalizedImageScreen: PersonalizedImageScreenParams;
  AddOnsScreen: AddOnsScreenParams;
  CartScreen: CartScreenParams | undefined;
}
