/*
 * Turns cart records from the server into the flat property records that go out with cart events.
 * Small helpers each cover one group of keys, such as prices, place or day, and the exported
 * builders spread them together, so a key written later replaces the same key from an earlier
 * spread. The builders are wrapped in eventAbout: a subject that is not a record, or an error on
 * the way, is logged under the given tag and yields undefined. Events about lines in the cart tell
 * the delivery day as midnight UTC, those of the two sheets as local midnight.
 */
import { asList, asNumber, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { system } from '@/platform/system';
import { localMidnight, utcMidnight } from '@/utils/days';
import { getDeliveryType } from '@/utils/productKinds';
import {
  convenienceFee,
  dayProperties,
  type EventProperties,
  eventAbout,
  reportedDay,
} from './eventProperties';

// What the engagement service is told about the cart

const PAGE = { page_name: AppConstant.CART, page_type: AppConstant.CART };

// Money

/** Amounts come as numbers and as texts; what stands behind the point is cut off. */
const wholeNumber = (amount: unknown): number => Number.parseInt(asText(amount), 10);

/**
 * Puts the minus sign in front of the text before it is read as a number, so 150 becomes -150. The
 * amount must come without a sign: "-150" would turn into "--150", which is NaN and ends as 0. The
 * fallback also turns the -0 of a zero amount into a plain 0.
 */
const asDiscount = (amount: unknown): number => Number(`-${asText(amount)}`) || 0;

/**
 * The donation keeps its fraction while the delivery fee loses it: 49.9 is told as 49. A fee that
 * cannot be read is NaN after parsing and becomes 0.
 */
const extraCharges = (prices: LooseRecord): EventProperties => ({
  donation_amount: prices.donationAmount || 0,
  total_delivery_fee: wholeNumber(prices.totalShipping) || 0,
});

/**
 * Unlike cartProductData, this passes the coupon amount on with the sign it came with, and takes
 * the convenience fee from the prices instead of the cart. The store credit has no fallback and
 * may stay undefined.
 */
const priceProperties = (prices: LooseRecord): EventProperties => ({
  cart_value: wholeNumber(prices.total) || 0,
  coupon_discount: prices.totalPromoDiscountAmount || 0,
  vlr_cash_discount: prices.vlrCashAmount,
  ...extraCharges(prices),
  convenience_fee: convenienceFee(prices),
});

/** Given the server's cart, the prices that the page shows, and the store credit in use. */
export const cartProductData = eventAbout('cartProductData', (cart, shownPrices, credit) => {
  // Total and credit are each cut to whole numbers before the subtraction: 1199.50 with a credit
  // of 50.75 gives 1199 - 50 = 1149. In total_discount the sum is formed before the fallback
  // applies, so one unreadable part makes the whole sum NaN and the result 0, not the other part
  // alone.
  const prices = asRecord(shownPrices);
  const items = asRecords(cart.items);
  return {
    ...PAGE,
    cart_value: (credit ? wholeNumber(prices.total) - wholeNumber(credit) : wholeNumber(prices.total)) || 0,
    total_discount: wholeNumber(credit) + asNumber(prices.totalPromoDiscountAmount, Number.NaN) || 0,
    coupon_discount: asDiscount(prices.totalPromoDiscountAmount),
    vlr_cash_discount: asDiscount(credit),
    ...extraCharges(prices),
    convenience_fee: convenienceFee(cart),
    total_product_count: items.filter(({ addon }) => addon === 'N').length,
    is_addon_added: items.some(({ addon }) => addon === 'Y'),
    platform: system,
  };
});

// Lines and delivery groups of the cart

/** The page may already have put a text for the shopper, such as "Thu, 24 Dec", in the place of the day. */
const chosenDay = (delivery: LooseRecord): unknown =>
  asText(delivery.deliveryDate).includes(',') ? reportedDay(delivery) : delivery.deliveryDate;

/**
 * Spread this first: productRemoved relies on replacing delivery_type and is_international
 * afterwards.
 */
const lineProperties = (line: LooseRecord): EventProperties => ({
  ...PAGE,
  product_name: line.productName,
  pid: line.productId,
  product_category: line.primaryProductCategoryId,
  product_price: line.price,
  delivery_type: getDeliveryType(line.primaryProductCategoryId),
  is_international: line.isIntlCatalog,
});

/**
 * Works on a single line as well as on a delivery group, as long as the record itself holds
 * pincode and deliveryLocation.
 */
const placeProperties = ({ pincode, deliveryLocation }: LooseRecord): EventProperties => ({
  pincode,
  system_pincode: pincode,
  area: deliveryLocation,
});

/**
 * Expects the record that directly holds method, price and time: the delivery group in the cart,
 * but the nested deliveryDetails in the sheet.
 */
const shippingProperties = (delivery: LooseRecord): EventProperties => ({
  delivery_shipping: delivery.shippingMethodName,
  delivery_shipping_fee: delivery.shippingPrice,
  delivery_slot: delivery.deliveryTime,
});

/**
 * An empty or missing list gives an empty record, so callers can read fields from the result
 * without a check and get undefined.
 */
const firstLine = (lines: unknown): LooseRecord => asRecord(asList(lines)[0]);

/**
 * Gets the delivery group and the list of removed lines. The group's first line is taken as the
 * gift, so the order of the items matters; of the removed lines only the first is told.
 */
export const cartAddonRemove = eventAbout('cleverTapAddonEvent', (group, removed) => {
  const gift = firstLine(group.items);
  const addOn = firstLine(removed);
  return {
    ...lineProperties(gift),
    ...dayProperties(reportedDay(gift), utcMidnight),
    ...shippingProperties(group),
    addon_name: addOn.productName,
    addon_price: addOn.unitPrice,
    addon_quantity: addOn.quantity,
  };
});

/**
 * Here the subject is the gift's own line and the add-on is a single record, not a list as on
 * removal. The add-on's price is read from price, where the removal reads unitPrice.
 */
export const cartAddonAdded = eventAbout('cartAddonAdded', (gift, added) => {
  const addOn = asRecord(added);
  // On a line, fee and slot lie inside shippingDetails while the method's name lies on the line
  // itself, which is why shippingProperties does not fit here.
  const { shippingPrice, deliveryTimeSlot } = asRecord(gift.shippingDetails);
  return {
    ...lineProperties(gift),
    ...dayProperties(reportedDay(gift), utcMidnight),
    ...placeProperties(gift),
    delivery_shipping: gift.shippingMethodName,
    delivery_shipping_fee: shippingPrice,
    delivery_slot: deliveryTimeSlot,
    addon_name: addOn.productName,
    addon_price: addOn.price,
    addon_quantity: addOn.quantity,
  };
});

/**
 * The keys after the spreads must stay last: delivery_type becomes the group's shipping method in
 * place of the kind derived from the category, and is_international comes from the removed line. A
 * group of two or more items counts as one with an add-on.
 */
export const productRemoved = eventAbout('cleverTapProductRemove', (group, removed) => {
  const gift = firstLine(group.items);
  return {
    ...lineProperties(gift),
    ...dayProperties(reportedDay(gift), utcMidnight),
    ...placeProperties(group),
    ...shippingProperties(group),
    delivery_type: group.shippingMethodId,
    is_international: firstLine(removed).isIntlCatalog,
    is_addon_added: asList(group.items).length > 1,
  };
});

// The sheet in which a gift's day, method and slot are chosen; the cart hands it one record

const sheetProperties = (sheet: LooseRecord): EventProperties => {
  // Product, category and pincode lie on the sheet under names of their own, so lineProperties
  // cannot read them.
  const { productName, productPrice } = asRecord(sheet.productDetails);
  // The day also comes from this record: a deliveryDate with a comma is taken for a display text,
  // and chosenDay then falls back to dateForReport beside it.
  const delivery = asRecord(sheet.deliveryDetails);
  return {
    ...PAGE,
    product_name: productName,
    product_price: productPrice,
    pid: sheet.productId,
    product_category: sheet.productPrimaryCategoryId,
    delivery_type: getDeliveryType(sheet.productPrimaryCategoryId),
    pincode: sheet.pinCode,
    system_pincode: sheet.pinCode,
    area: delivery.deliveryLocation,
    city: delivery.deliveryLocation,
    country: AppConstant.India,
    is_international: sheet.isInternational,
    ...dayProperties(chosenDay(delivery), localMidnight),
  };
};

/**
 * Tells neither method nor fee; deliverySlotsViewed adds these two, and deliveryDateView the slot
 * and the prices as well.
 */
export const deliveryShippingViewed = eventAbout('deliveryShippingViewed', sheetProperties);

export const deliverySlotsViewed = eventAbout('deliveryDateView', (sheet) => {
  const { shippingMethodName, shippingPrice } = asRecord(sheet.deliveryDetails);
  return {
    ...sheetProperties(sheet),
    delivery_shipping: shippingMethodName,
    delivery_shipping_fee: shippingPrice,
  };
});

/**
 * The add-on flag is taken ready-made from productDetails, as the sheet's record is not searched
 * for a list of items.
 */
export const deliveryDateView = eventAbout('deliveryDateView', (sheet) => ({
  ...sheetProperties(sheet),
  ...shippingProperties(asRecord(sheet.deliveryDetails)),
  next_available_date_difference: asRecord(sheet.shippingEvents).nextAvailableDateDiff,
  ...priceProperties(asRecord(sheet.cartPrice)),
  is_addon_added: asRecord(sheet.productDetails).hasAddon,
  platform: system,
}));

// The sheet for gifts abroad; it gets the delivery group and the prices in one record

const abroadProperties = (group: LooseRecord): EventProperties => {
  // The group's first line describes the gift, while place and day come from the group. The
  // country is the line's catalog id for an international catalog and India otherwise.
  const gift = firstLine(group.items);
  return {
    ...lineProperties(gift),
    pincode: group.pincode,
    area: group.deliveryLocation,
    city: group.deliveryLocation,
    country: gift.isIntlCatalog ? gift.productCatalogId : AppConstant.India,
    ...dayProperties(chosenDay(group), localMidnight),
  };
};

/**
 * The cart screen sends this same set both when the methods and when the slots are viewed, so a
 * change here shows in two events.
 */
export const deliveryShippingPopUpViewed = eventAbout('deliveryShippingPopUpViewed', abroadProperties);

/** These events do not tell the way of delivery. */
export const deliveryDatePopUp = eventAbout('deliveryDatePopUp', (group, shippingEvents) => ({
  ...abroadProperties(group),
  delivery_type: '',
  next_available_date_difference: asRecord(shippingEvents).nextAvailableDateDiff,
  ...shippingProperties(group),
  is_addon_added: asList(group.items).length > 1,
  ...priceProperties(group),
  platform: system,
}));
