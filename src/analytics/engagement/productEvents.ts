/*
 * Turns what the product page knows about a gift into the flat properties of its analytics events.
 * Small builders each cover one topic, such as gift, place or method, and the exported operations
 * spread together the ones their event needs. Screens pass either a ready ProductEventInput or,
 * for a chosen delivery type, the raw page state, which is first brought into that same shape. The
 * exports are wrapped so that a failing builder is logged under its name and yields undefined;
 * nothing is sent from here.
 */
import type { LocationDetails } from '@/base/location';
import type { Amount, ProductDetails } from '@/base/product';
import type { ShippingData } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { system } from '@/platform/system';
import { localMidnight } from '@/utils/days';
import { getDiscount } from '@/utils/prices';
import { getDeliveryType, isInternationalProduct } from '@/utils/productKinds';
import { listMethods } from '@/utils/shippingMethods';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { dayProperties, withFailuresLogged } from './eventProperties';

/** The gift shown, with what the product page knows about its delivery. */
export interface ProductEventInput extends ProductDetails {
  is_egg?: boolean;
  pinCode?: string;
  delivery_location?: string;
  city?: string;
  /** "DD-MM-YYYY" */
  selectedDeliveryDate?: string;
  /** Days until the gift can arrive, for gifts abroad. */
  shippingEvents?: { nextAvailableDateDiff?: number | null };
  /**
   * Read only where shippingEvents has no difference of its own, that is null or undefined; a 0
   * there wins over this value.
   */
  next_available_date_difference?: number;
  shippingMethodName?: string;
  shippingMethodPrice?: Amount;
  /** "09:00 am - 01:00 pm" */
  timeSlot?: string;
  earliest_delivery_date?: string;
}

/** What only putting a gift into the cart reports. */
interface CartEventInput extends ProductEventInput {
  currency?: string;
  photo_count?: number;
  is_photo_uploaded?: boolean;
  login_status?: unknown;
  /**
   * These card fields already bear the names of the event's properties and pass through unchanged,
   * unlike MessageCardInput, which cardFields has to rename.
   */
  free_message_card_occasion?: string;
  free_message_card_template?: string;
  free_message_card_text?: string;
  free_message_card_hide_sender_name?: boolean;
  free_message_card_to?: string;
  free_message_card_from?: string;
  image_url?: string;
}

/** The free message card as the shopper has filled it in. */
interface MessageCardInput {
  occasionValue?: string;
  occasion?: string;
  messagecard?: string;
  /** The sender's name stays off the card. */
  checked?: boolean;
  receipientsName?: string;
  sendersName?: string;
}

/** What the product page shares with the screens around it, as far as one of the events reads it. */
interface ProductPageInput {
  productDetails?: ProductDetails;
  /** The methods of the chosen day. */
  shippingDetails?: unknown;
  /**
   * Compared with the ids that listMethods gives; an id that is not among the day's methods leaves
   * method, fee and slot unset.
   */
  sShipMethodId?: string;
  sTimeSlotId?: string;
  pinCode?: string;
  locationDetails?: LocationDetails;
  shipping_data?: ShippingData;
  is_egg?: boolean;
  earliest_delivery_date?: string;
}

/** A courier has no slots: it comes at some time of the day. */
export const getDeliverySlot = (methodName = '', slot = ''): string =>
  methodName.toLowerCase() === 'courier' ? AppConstant.defaultCourerTimeSlot : slot;

const giftFields = (input: ProductEventInput) => ({
  page_name: input.urlIdentifier,
  page_type: AppConstant.CDP_PDP,
  product_category: input.primaryCategoryId,
  product_name: input.productName,
  product_price: input.productPrice?.price,
  pid: input.productId,
});

/**
 * The same pin code goes out under two keys, and the country is the gift's catalog id, for example
 * "india".
 */
const placeFields = (input: ProductEventInput) => ({
  pincode: input.pinCode,
  area: input.delivery_location,
  system_pincode: input.pinCode,
  country: input.catalogId,
  city: input.city,
});

/**
 * Without a category getDeliveryType is not asked and the type is an empty text, which the
 * recording step drops before the event goes out.
 */
const kindFields = (input: ProductEventInput) => ({
  delivery_type: input.primaryCategoryId ? getDeliveryType(input.primaryCategoryId) : '',
  is_international: isInternationalProduct(input),
});

const methodFields = (input: ProductEventInput) => ({
  delivery_shipping: input.shippingMethodName,
  delivery_shipping_fee: input.shippingMethodPrice,
});

/**
 * Mind the crossed names: the card's occasionValue becomes the occasion, while its occasion
 * becomes the template.
 */
const cardFields = (card: MessageCardInput) => ({
  free_message_card_occasion: card.occasionValue,
  free_message_card_template: card.occasion,
  free_message_card_text: card.messagecard,
  free_message_card_hide_sender_name: card.checked,
  free_message_card_to: card.receipientsName,
  free_message_card_from: card.sendersName,
});

/**
 * The full set for one gift, shared by commonDataForCt, deliveryTypeSelected and buyNowClicked, so
 * a key added here reaches the events of all three. The ?? matters: a difference of 0 days is
 * kept, where || would fall through to the second source. A variant counts as available only for
 * the exact value 'Y'; a missing flag gives false.
 */
const allFields = (input: ProductEventInput) => ({
  ...giftFields(input),
  product_rating: input.productReviewsAndRatings?.ratingValue,
  product_review_count: input.productReviewsAndRatings?.totalReview,
  strike_price: input.productPrice?.listPrice,
  discount_percentage: getDiscount(input.productPrice),
  is_variant_available: input.isVariant === 'Y',
  is_egg: input.is_egg,
  sku_id: input.skuCode,
  ...kindFields(input),
  ...placeFields(input),
  ...dayProperties(input.selectedDeliveryDate, localMidnight),
  next_available_date_difference:
    input.shippingEvents?.nextAvailableDateDiff ?? input.next_available_date_difference,
  earliest_delivery_date: input.earliest_delivery_date,
  ...methodFields(input),
  delivery_slot: getDeliverySlot(input.shippingMethodName, input.timeSlot),
});

/**
 * The shorter set for looking at methods and slots; it has no ratings, discount, SKU or slot.
 */
const shippingListFields = (input: ProductEventInput) => ({
  ...giftFields(input),
  ...kindFields(input),
  ...placeFields(input),
  ...dayProperties(input.selectedDeliveryDate, localMidnight),
});

/** The chosen method and slot, from the methods of the chosen day. */
const chosenShipping = ({ shippingDetails, sShipMethodId, sTimeSlotId }: ProductPageInput) => {
  // The input is of unknown shape, so listMethods first makes a list of it. With [{ EXP: {} }, {
  // STD: method }] and the id 'STD', the second entry is found.
  const method = listMethods(shippingDetails).find(({ id }) => id === sShipMethodId);
  // Slots are searched only within the chosen method, so a slot id left over from another method
  // does not match unless this one has it too.
  const slot = method?.slots.find(({ timeSlotId }) => timeSlotId === sTimeSlotId);
  // A slot from 13:00:00 to 17:00:00 becomes "01:00 pm - 05:00 pm". Without a slot timeSlot stays
  // undefined, which getDeliverySlot turns into an empty text, or into the default slot if the
  // method is a courier.
  return {
    shippingMethodName: method?.name,
    shippingMethodPrice: method?.price,
    timeSlot: slot && getTimeSlot12hr(slot.startTime, slot.endTime),
  };
};

export const commonDataForCt = withFailuresLogged('commonDataForCt', (input: ProductEventInput) => ({
  ...allFields(input),
  platform: system,
}));

export const deliveryShippingViewed = withFailuresLogged('deliveryShippingViewed', shippingListFields);

/**
 * Adds the method to the shared list fields, since by the time slots are shown one has been
 * picked.
 */
export const deliverySlotsViewed = withFailuresLogged('deliverySlotsViewed', (input: ProductEventInput) => ({
  ...shippingListFields(input),
  ...methodFields(input),
}));

/**
 * Takes the card alone, so this event says nothing about the gift it was meant for.
 */
export const freeMessageCardCancelled = withFailuresLogged('freeMessageCardCancelled', cardFields);

export const freeMessageCardAdded = withFailuresLogged(
  'freeMessageCardAdded',
  (input: ProductEventInput, card: MessageCardInput) => ({
    ...cardFields(card),
    ...giftFields(input),
    ...placeFields(input),
  }),
);

/**
 * Maps the page state to a ProductEventInput and hands it to allFields. Each part of the page may
 * be missing; the optional chaining then leaves the field undefined and the event goes out without
 * it.
 */
export const deliveryTypeSelected = withFailuresLogged('deliveryTypeSelected', (page: ProductPageInput) => {
  // Serves as both area and city, so the cityName of the same record is not reported: Indiranagar
  // in Bengaluru gives the city Indiranagar.
  const place = page.locationDetails?.deliveryLocation;
  // Order counts: the keys written out below come after the spread gift and replace its fields of
  // the same name, even when their own value is undefined.
  return allFields({
    ...page.productDetails,
    ...chosenShipping(page),
    is_egg: page.is_egg,
    pinCode: page.pinCode,
    delivery_location: place,
    city: place,
    selectedDeliveryDate: page.shipping_data?.deliveryDates?.selectedDeliveryDate,
    next_available_date_difference: page.shipping_data?.nextAvailableDifference?.nextAvailableDateDiff,
    earliest_delivery_date: page.earliest_delivery_date,
  });
});

/** For buying now and for putting into the cart. */
export const buyNowClicked = withFailuresLogged('buyNowClicked', (input: CartEventInput) => ({
  ...allFields({ ...input, city: input.delivery_location }),
  currency: input.currency,
  photo_count: input.photo_count,
  is_photo_uploaded: input.is_photo_uploaded,
  login_status: input.login_status,
  free_message_card_occasion: input.free_message_card_occasion,
  free_message_card_template: input.free_message_card_template,
  free_message_card_text: input.free_message_card_text,
  free_message_card_hide_sender_name: input.free_message_card_hide_sender_name,
  free_message_card_to: input.free_message_card_to,
  free_message_card_from: input.free_message_card_from,
  image_url: input.image_url,
  platform: system,
}));
