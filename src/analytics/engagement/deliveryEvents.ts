/*
 * Builds the property records for events of the delivery page, from four kinds of input: the whole
 * cart, one gift, a delivery with its products, and a chosen address. Base helpers gather the keys
 * that events of one kind share, and the exported builders spread them and add their own. Helpers
 * throw when the items or the product are missing; eventAbout catches this, logs it under the tag
 * and returns undefined, so such an event loses all its properties and not just one. Gifts and
 * chosen addresses tell the day as midnight UTC, the delivery sheets as local midnight.
 */
import { asList, asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Services } from '@/network/services';
import { system } from '@/platform/system';
import { localMidnight, utcMidnight } from '@/utils/days';
import { getDeliveryType, isInternationalCategory } from '@/utils/productKinds';
import { slotTimes24 } from '@/utils/slotTimes';
import { getPincodeError } from '@/utils/validation';
import {
  convenienceFee,
  dayProperties,
  type EventProperties,
  eventAbout,
  reportedDay,
} from './eventProperties';

// What the engagement service is told about the delivery page

const PAGE = { page_name: AppConstant.DA, page_type: AppConstant.DA };

/**
 * Without a code the key itself is missing, not merely undefined, and a test depends on that.
 */
const couponCode = ({ promoCode }: LooseRecord): EventProperties =>
  promoCode ? { coupon_code: promoCode } : {};

// The cart

/** The gifts of the cart without their add-ons. */
const giftsOf = (cart: LooseRecord): LooseRecord[] => {
  const { items } = asRecord(cart.data);
  // A missing list is an error, while an empty one is a cart with 0 gifts. The throw keeps a cart
  // that has not been loaded from being told as empty.
  if (!Array.isArray(items)) throw new TypeError('no items');
  return asRecords(items).filter(({ addon }) => addon === 'N');
};

/**
 * Removes the noise of binary fractions: 0.1 + 0.2 comes out as 0.3. NaN passes through unchanged,
 * and totalDiscount needs that for its fallback to 0.
 */
const roundedToPaise = (amount: number): number => Math.round(amount * 100) / 100;

/**
 * The caller decides whether the credit counts, since the two cart events read different flags. A
 * total of 0 is returned as it is, so a credit cannot push the value below zero. The coupon
 * discount keeps the sign of the cart, such as -150, but is told only along with a promo code.
 */
const cartProperties = (cart: LooseRecord, isCreditUsed: boolean): EventProperties => {
  const total = asNumber(cart.orderGrandTotal);
  // With a total of 1000 and 12.5 of credit in use the cart value is 987.5; unused credit leaves
  // it at 1000.
  const credit = isCreditUsed ? asNumber(cart.vlrUsedAmount) : 0;
  return {
    ...PAGE,
    cart_value: total && roundedToPaise(total - credit),
    coupon_discount: cart.promoCode ? cart.totalDiscountAmount : 0,
    donation_amount: cart.donationAmount || 0,
    total_delivery_fee: cart.orderShippingTotal || 0,
    convenience_fee: convenienceFee(cart),
    total_product_count: giftsOf(cart).length,
    platform: system,
    ...couponCode(cart),
  };
};

/** Coupon and store credit together; 0 as long as one of them is not known. */
const totalDiscount = (cart: LooseRecord, credit: number): number =>
  roundedToPaise(Math.abs(asNumber(cart.totalDiscountAmount, Number.NaN)) + credit) || 0;

/**
 * The NaN fallback lets totalDiscount notice an unknown credit and tell 0, where a fallback of 0
 * would pass the coupon off as the whole discount.
 */
const creditOf = (cart: LooseRecord): number => asNumber(cart.vlrUsedAmount, Number.NaN);

/**
 * Gives a negative amount whatever the sign of the input. Subtracting from 0 instead of negating
 * avoids -0 when there is no credit.
 */
const creditDiscount = (cart: LooseRecord): number => 0 - Math.abs(asNumber(cart.vlrUsedAmount));

/**
 * The credit is cut to a whole number for total_discount only: 150 and 12.5 make 162, while
 * vlr_cash_discount stays -12.5.
 */
export const deliveryScreenViewCT = eventAbout('deliveryScreenViewCT', (cart) => ({
  ...cartProperties(cart, Boolean(cart.vlrCashApplied)),
  login_status: true,
  total_discount: totalDiscount(cart, Math.trunc(creditOf(cart))),
  vlr_cash_discount: cart.vlrCashApplied ? creditDiscount(cart) : 0,
}));

/**
 * Here the flag VLRCashView governs the cart value alone. Both discounts include the credit in any
 * case and keep its fraction, so 150 and 12.5 make 162.5.
 */
export const couponClicked = eventAbout('couponClicked', (cart) => ({
  ...cartProperties(cart, Boolean(cart.VLRCashView)),
  total_discount: totalDiscount(cart, creditOf(cart)),
  vlr_cash_discount: creditDiscount(cart),
}));

/**
 * Each key here is sent once per listed gift, so one more key means up to five more properties on
 * the page view. The product's URL is a path that is joined directly to the domain, and the
 * recipient is the first address, if there is one.
 */
const listedGift = (gift: LooseRecord): EventProperties => ({
  product_name: gift.productName,
  product_url: `https://${Services.getDomain()}${asText(gift.productUrl)}`,
  image_url: asRecord(gift.productLargeImage).path,
  sku_id: gift.skuCode,
  pid: gift.productId,
  product_price: asRecord(gift.productPrice).price,
  recipient_name: asRecords(gift.relevantPostalAddressList)[0]?.toName,
  pincode: gift.pinCode,
});

/** The service takes this many gifts of a cart. */
const MOST_GIFTS = 5;

/** The first gifts, with their numbers behind the keys: "pid_1", "pid_2". */
export const deliveryScreenProducts = eventAbout('deliveryScreenProducts', (cart) =>
  Object.fromEntries(
    giftsOf(cart)
      .slice(0, MOST_GIFTS)
      .flatMap((gift, index) =>
        Object.entries(listedGift(gift)).map(([key, value]) => [`${key}_${index + 1}`, value]),
      ),
  ),
);

// One gift of the cart

const giftProperties = (gift: LooseRecord, categoryId = gift.productPrimaryCategoryId): EventProperties => ({
  ...PAGE,
  product_name: gift.productName,
  pid: gift.productId,
  product_category: categoryId,
  delivery_type: getDeliveryType(categoryId),
  area: gift.deliveryLocation,
  pincode: gift.pinCode,
  city: gift.city,
  country: gift.countryName,
});

/** The gift with its day and way of delivery. */
const bookedGiftProperties = (gift: LooseRecord, categoryId?: unknown): EventProperties => ({
  ...giftProperties(gift, categoryId),
  product_price: asRecord(gift.productPrice).price,
  ...dayProperties(reportedDay(gift), utcMidnight),
  delivery_shipping: gift.shippingMethodName,
  delivery_shipping_fee: gift.shippingPrice,
  is_international: isInternationalCategory(gift.productPrimaryCategoryId),
  ...couponCode(gift),
});

/**
 * When primaryProductCategoryId is undefined, the default parameter of giftProperties steps in
 * with productPrimaryCategoryId; null would not trigger it. The same builder serves added and
 * removed add-ons, and the quantity is always 1.
 */
export const deliveryAddonsCT = eventAbout('deliveryAddonsCT', (gift, addon) => ({
  ...bookedGiftProperties(gift, gift.primaryProductCategoryId),
  delivery_slot: asRecord(gift.shippingDetails).deliveryTimeSlot,
  addon_name: asRecord(addon).productName,
  addon_price: asRecord(addon).productPrice,
  addon_quantity: 1,
}));

export const DaProductRemovedCT = eventAbout('DaProductRemovedCT', (gift) => {
  // Times such as 09:00:00 and 13:00:00 give "09:00 - 13:00". The result is empty for a gift
  // without times, and the check below then keeps a lone " Hrs" from being sent.
  const slot = slotTimes24({ startTime: gift.startTimeSlot, endTime: gift.endTimeSlot });
  return {
    ...bookedGiftProperties(gift),
    is_variant_available: gift.isVariant === 'Y',
    delivery_slot: slot && `${slot} Hrs`,
    is_addon_added: asList(gift.productAddonList).length > 0,
    is_address_selected: asList(gift.relevantPostalAddressList).length > 0,
  };
});

/**
 * Reads the price from price, whereas bookedGiftProperties takes it out of the productPrice
 * record; the two are not interchangeable.
 */
const cardGiftProperties = (gift: LooseRecord): EventProperties => ({
  ...giftProperties(gift),
  product_price: gift.price,
  system_pincode: gift.pinCode,
});

export const freeMessageCard = eventAbout('freeMessageCard', (gift) => ({
  ...cardGiftProperties(gift),
  is_international: isInternationalCategory(gift.productPrimaryCategoryId),
  total_product_count: gift.quantity,
  total_addon_count: asList(gift.productAddonList).length,
}));

/** Given the gift together with what was typed on its card. */
export const freeMessageCardAdded = eventAbout('freeMessageCardAdded', (gift) => ({
  ...cardGiftProperties(gift),
  free_message_card_occasion: gift.occasionValue,
  free_message_card_template: gift.occasion,
  free_message_card_text: gift.templateMessage,
  free_message_card_hide_sender_name: gift.checked,
  free_message_card_to: gift.receipientsName,
  free_message_card_from: gift.sendersName,
}));

// A delivery: a gift with its add-ons, and where and when it goes

const firstProduct = (products: unknown): LooseRecord => {
  const [product] = asRecords(products);
  // An empty record still passes as a product and gives undefined values. Only a list without a
  // first record stops the event.
  if (!product) throw new TypeError('no product');
  return product;
};

/**
 * In a delivery productPrice is told as it stands, not opened as a record as it is for gifts of
 * the cart.
 */
const productProperties = (product: LooseRecord): EventProperties => ({
  ...PAGE,
  product_name: product.productName,
  pid: product.productId,
  product_category: product.productPrimaryCategoryId,
  product_price: product.productPrice,
  is_international: isInternationalCategory(product.productPrimaryCategoryId),
});

/** The day stands in either field; the first may hold a label such as "20 Dec" instead. */
const dayOfDelivery = ({ deliveryDate, deliveryDateId }: LooseRecord): unknown =>
  asText(deliveryDate).includes('-') ? deliveryDate : deliveryDateId;

/**
 * Takes the outer record and looks into deliveryDetails itself, so it also fits the choice given
 * to deliverySavedAddress, which nests them the same way.
 */
const shippingProperties = (delivery: LooseRecord): EventProperties => {
  const { shippingMethodName, shippingPrice } = asRecord(delivery.deliveryDetails);
  return { delivery_shipping: shippingMethodName, delivery_shipping_fee: shippingPrice };
};

const deliveryProperties = (delivery: LooseRecord): EventProperties => {
  // The first product is the gift, and its category decides the way of delivery; products after it
  // are taken for add-ons.
  const product = firstProduct(delivery.products);
  // The address knows only a city, which therefore fills both area and city.
  const { pinCode, city, countryName } = asRecord(delivery.addressInfo);
  return {
    ...productProperties(product),
    delivery_type: getDeliveryType(product.productPrimaryCategoryId),
    pincode: pinCode,
    system_pincode: pinCode,
    area: city,
    city,
    country: countryName,
    ...dayProperties(dayOfDelivery(asRecord(delivery.deliveryDetails)), localMidnight),
  };
};

export const deliveryShippingView = eventAbout('deliveryShippingView', deliveryProperties);

/**
 * Adds the method and its fee to the base set; the slot is told only by deliveryDateView.
 */
export const deliverySlotsViewed = eventAbout('deliverySlotsViewed', (delivery) => ({
  ...deliveryProperties(delivery),
  ...shippingProperties(delivery),
}));

/**
 * The screen uses this for opening and closing the sheet and for each selection in it, so a new
 * key reaches all of those events.
 */
export const deliveryDateView = eventAbout('deliveryDateView', (delivery) => ({
  ...deliveryProperties(delivery),
  ...shippingProperties(delivery),
  next_available_date_difference: asRecord(delivery.shippingEvents).nextAvailableDateDiff,
  delivery_slot: asRecord(delivery.deliveryDetails).timeSlot,
  is_addon_added: asList(delivery.products).length > 1,
  platform: system,
}));

/** The address as the address form hands it over, or the one chosen from the saved ones, under the same names. */
const chosenAddress = (choice: LooseRecord): LooseRecord => {
  // The form's fields already have the expected names except for the country, which it keeps in
  // countryGeoName.
  if (choice.isFrom === 'UpdateAddressScreen') return { ...choice, country: choice.countryGeoName };
  const { postalcode, city, countryName } = asRecord(choice.item);
  // Postcode, city and country stand after the spread so that those of item win over fields of the
  // same name in the saved address. Phone, name and street still come from the saved address.
  return { ...asRecord(choice.selectedSavedAdd), pincode: postalcode, city, country: countryName };
};

/**
 * The postcode is sent twice: as system_pincode, and under a key that depends on the country, for
 * example zipcode for USA and pincode for IND. The day is read from deliveryDateId directly,
 * without looking at the label in deliveryDate.
 */
export const deliverySavedAddress = eventAbout('deliverySavedAddress', (choice) => {
  const address = chosenAddress(choice);
  const delivery = asRecord(choice.deliveryDetails);
  return {
    ...productProperties(firstProduct(choice.productInfo)),
    ...dayProperties(delivery.deliveryDateId, utcMidnight),
    ...shippingProperties(choice),
    delivery_slot: delivery.timeSlot,
    system_pincode: address.pincode,
    [getPincodeError(choice.countryGeoId)]: address.pincode,
    city: address.city,
    country: address.country,
    recipient_mobile: address.phone,
    recipient_email: address.attnName,
    recipient_address: address.address1,
    recipient_address_landmark: address.address2,
    recipient_alt_mobile: address.altPhone,
  };
});
