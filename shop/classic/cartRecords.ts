/*
 * Turns carts, their amounts and their bookings into the plain records that checkout replies
 * carry. Amounts are worked out by amountsOf and pass through inRupees on their way out. Small
 * builders each return a part of a record, and cartView and deliveryItems spread those parts into
 * one object per item, so a later spread replaces an earlier key of the same name. cartView gives
 * gifts and add-ons as one flat list, while deliveryItems nests the add-ons in their gift. Nothing
 * here changes the cart.
 */
import { altPhoneEntry, phoneEntry, receiverEntry, receiversOf } from '../addresses';
import { amountsOf, type Buyer, type Expiry, numbered, numberOf } from '../cart';
import { addons, findGift, orderedName } from '../catalogue';
import type { Addon, Gift } from '../catalogue/gift';
import { areas } from '../content/areas';
import { countries, phoneCountries } from '../content/countries';
import { findCoupon } from '../coupons';
import { dayWords, instantOf } from '../days';
import { inRupees } from '../money';
import type { ShopRequest } from '../operation';
import type { AddonLine, Amounts, CartLine } from '../orderTypes';

/**
 * Told to the caller as a limit. cakeRecord passes the message on at whatever length it has.
 */
const CAKE_MESSAGE = 25;
const CARD_MESSAGE = 250;

export const pictureOf = (origin: string, picture: string): string => `${origin}/pictures/${picture}`;

/** An ordered gift, with the photo that is to be printed on it. */
export const orderedPicture = (origin: string, gift: Gift | undefined, line: CartLine): string => {
  // The first image option decides, by its first value. If that value is empty or there is no such
  // option, the picture has no photo query.
  const photo = line.personalOptions.find(({ contentType }) => contentType === 'IMAGE')?.value[0];
  // The photo may be an address with its own ? and &, so it is encoded to stay one single query
  // value.
  const query = photo ? `?photo=${encodeURIComponent(photo)}` : '';
  return pictureOf(origin, gift?.picture ?? '') + query;
};

/**
 * The saving from list prices and the saving from the coupon are kept apart and then added. With a
 * list total of 1200, goods for 1000 and a coupon saving of 100, the discount on MRP is 200 and
 * the saved amount is 300. Savings are positive here, while amountsRecord and cartView send the
 * coupon saving as 0 - saving, which gives 0 and not -0 when there is none.
 */
const priceSummary = ({ listTotal, goodsTotal, couponSaving }: Amounts) => ({
  orderTotalMRP: inRupees(listTotal),
  discountOnMRP: inRupees(listTotal - goodsTotal),
  totalPromoDiscountAmount: inRupees(couponSaving),
  orderSavedAmount: inRupees(listTotal - goodsTotal + couponSaving),
});

/**
 * Without a convenience charge the list is empty, so the caller gets no row for a charge of 0.
 */
export const adjustments = ({ convenience }: Amounts) =>
  convenience ? [{ promoText: 'Convenience Charge', additionalAmount: inRupees(convenience) }] : [];

/** What a cart costs, as nearly every reply of the checkout carries it. */
export const amountsRecord = (amounts: Amounts) => ({
  orderSubTotal: inRupees(amounts.goodsTotal),
  orderShippingTotal: inRupees(amounts.shipping),
  totalDiscountAmount: inRupees(0 - amounts.couponSaving),
  orderGrandTotal: inRupees(amounts.total),
  additionalPromoAdjustment: adjustments(amounts),
  donationAmount: inRupees(amounts.donation),
  carryBagAmmount: inRupees(amounts.carryBag),
  promoCode: amounts.couponCode,
  isBinPromoCodeApplied: findCoupon(amounts.couponCode)?.bank !== undefined,
  priceSummary: priceSummary(amounts),
});

/**
 * Works the amounts out again at each call from the cart, the stored coupon code and the person.
 * Whoever changes one of these must do so before calling, or the reply shows the old sums.
 */
export const cartAmounts = ({ visitor }: ShopRequest): Amounts =>
  amountsOf(visitor.cart, visitor.couponCode, visitor.person);

/**
 * askAgainAfter goes out unconverted as milliseconds, beside a time to expiry that is in seconds.
 */
export const expiryRecord = ({ isNear, seconds, askAgainAfter, number }: Expiry) => ({
  nearToExpiry: isNear,
  expiryInSec: seconds,
  hitAfterInMs: askAgainAfter,
  cartItemIndex: number,
});

/**
 * Needs both a missed slot and the booking that took its place. The message names the new times
 * and the expired fields hold the old ones. Otherwise the result is an empty object, which adds no
 * keys when spread. The slice cuts a time such as 09:00:00 to 09:00.
 */
const slotChange = ({ booking, missedSlot }: CartLine) =>
  booking && missedSlot
    ? {
        timeSlotChangeMsg: `Your time slot has passed. We will deliver between ${booking.start.slice(0, 5)} and ${booking.end.slice(0, 5)}.`,
        expiredStartTimeSlot: missedSlot.start,
        expiredEndTimeSlot: missedSlot.end,
      }
    : {};

/** The days of a gift that comes on several in a row. */
const severalDays = (gift: Gift, { booking }: CartLine) => {
  // Such a gift gets the flag alone, without a shippingDetails key, which giftRow counts on when
  // it merges the two.
  if (!gift.daysInARow) return { isMultiOrderProduct: false };
  // Without a booking the list is empty and both end dates become empty strings. With a single
  // day, that day is both the start and the end.
  const days = booking?.days ?? [];
  return {
    isMultiOrderProduct: true,
    multiOrderProductDetails: { noOfDays: gift.daysInARow },
    shippingDetails: {
      selectedDatesList: days,
      deliveryDatesList: {
        deliveryStartDate: { fullDeliveryDate: days[0] ?? '' },
        deliveryEndDate: { fullDeliveryDate: days.at(-1) ?? '' },
      },
    },
  };
};

/**
 * Fields that were never filled in become empty strings, so the keys are there for every line.
 * dontShowSName is a flag and falls back to N.
 */
const cardRecord = ({ fields }: CartLine) => ({
  cardMessageLength: CARD_MESSAGE,
  cardMsg: fields.cardMsg ?? '',
  occasion: fields.occasion ?? '',
  recipientname_card: fields.recipientname_card ?? '',
  sendername_card: fields.sendername_card ?? '',
  wish_card: fields.wish_card ?? '',
  dontShowSName: fields.dontShowSName ?? 'N',
});

/**
 * The gift decides whether the message box is shown, by having a personal field named msgOnCake.
 * The message itself is sent either way, and the minimum of 0 lets it stay blank.
 */
const cakeRecord = (gift: Gift, line: CartLine) => ({
  showCakeMsgBox: gift.personalFields.some(({ name }) => name === 'msgOnCake'),
  cakeMsgMaxLength: CAKE_MESSAGE,
  cakeMsgMinLength: 0,
  messageOnCake: { itemMessage: line.cakeMessage },
});

/** What several replies tell of a gift in the same words. */
const giftRecord = (gift: Gift, { productId, placeName }: CartLine) => ({
  productId,
  baseProductId: gift.id,
  productName: orderedName(productId),
  productUrl: `/gift/${gift.slug}`,
  isVariant: productId === gift.id ? 'N' : 'Y',
  supplierPartyId: 'SUP1',
  deliveryLocation: placeName,
  productCategoryId: gift.type,
  productTypeId: gift.isDigital ? 'DIGITAL_GOOD' : 'FINISHED_GOOD',
  variantType: gift.variants.find(({ id }) => id === productId)?.key ?? '',
});

/**
 * Day first and with the year, unlike the deliveryDate of bookingRecord, which starts with the
 * weekday and has no year.
 */
const reportedDay = (booked: string): string => {
  const { month, day, year } = dayWords(booked);
  return `${day} ${month} ${year}`;
};

const bookingRecord = ({ booking, isEstimated }: CartLine) => {
  // Without a booking the other keys are absent, not empty, so a reader must not count on
  // deliveryDate or shippingMethodName.
  if (!booking) return { deliveryDateToShow: '', estimatedDateEnabled: 'N' };
  const { weekday, month, day } = dayWords(booking.day);
  return {
    deliveryDate: `${weekday}, ${month} ${day}`,
    deliveryDateToShow: booking.day,
    dateForReport: reportedDay(booking.day),
    estimatedDateEnabled: isEstimated ? 'Y' : 'N',
    shippingMethodName: booking.methodName,
  };
};

/**
 * One gift row of cartView. The price is for one piece and the quantity stands beside it, not
 * multiplied in.
 */
const giftRow = (gift: Gift, line: CartLine, origin: string) => {
  // shippingDetails is taken out because spreading it with the rest further down would replace the
  // whole object built here, and the method, price and slot would be lost. It is spread inside
  // that object instead. For a gift without several days it is undefined, and spreading undefined
  // adds nothing.
  const { shippingDetails, ...days } = severalDays(gift, line);
  const { booking } = line;
  // The booking appears twice: as words from bookingRecord at the top level, and as raw values
  // under shippingDetails, where a missing booking gives empty strings and a price of 0.
  return {
    ...giftRecord(gift, line),
    price: inRupees(line.price),
    quantity: line.quantity,
    primaryProductCategoryId: gift.kind,
    productCatalogId: gift.catalogId,
    isAddonsConfigured: gift.isDigital ? 'N' : 'Y',
    isIntlCatalog: gift.catalogId !== 'india',
    absoluteImageUrl: { path: orderedPicture(origin, gift, line) },
    ...bookingRecord(line),
    pincode: line.place,
    shippingDetails: {
      shippingMethodId: booking?.methodId ?? '',
      shippingMethodName: booking?.methodName ?? '',
      shippingPrice: inRupees(booking?.price ?? 0),
      deliveryTimeSlotId: booking?.slotId ?? '',
      deliveryTimeSlot: booking ? `${booking.start}-${booking.end}` : '',
      deliveryDate: { fullDeliveryDate: booking?.day ?? '' },
      deliveryLocation: line.placeName,
      ...shippingDetails,
    },
    ...days,
    ...slotChange(line),
    ...cakeRecord(gift, line),
    ...cardRecord(line),
    isPersonalizationSaved: line.personalOptions.length > 0,
  };
};

/**
 * The price comes from the cart line, and the catalogue is asked for the name alone, which is
 * empty if the add-on is not found there. Both prices are for one piece. deliveryItems overrides
 * price with the sum for the quantity: 3 pieces at 50 keep a unitPrice of 50 and get a price of
 * 150.
 */
const addonRecord = (addon: AddonLine, number: number) => ({
  itemIndex: number,
  productId: addon.productId,
  productName: addons.find(({ id }) => id === addon.productId)?.name ?? '',
  price: inRupees(addon.price),
  unitPrice: inRupees(addon.price),
  quantity: addon.quantity,
  productCategoryId: 'addons',
});

const addonPicture = (origin: string, { productId }: AddonLine): string =>
  pictureOf(origin, addons.find(({ id }) => id === productId)?.picture ?? '');

/** The whole cart as the cart screen reads it: one flat list of gifts and add-ons. */
export const cartView = (cart: CartLine[], amounts: Amounts, origin: string) => ({
  subTotal: inRupees(amounts.goodsTotal),
  discount: inRupees(0 - amounts.couponSaving),
  totalShipping: inRupees(amounts.shipping),
  total: inRupees(amounts.total),
  donationAmount: inRupees(amounts.donation),
  carryBagAmount: inRupees(amounts.carryBag),
  additionalPromoAdjustment: adjustments(amounts),
  pricingSummary: priceSummary(amounts),
  items: numbered(cart).map(({ line, addon }, number) => {
    // Both keys hold the position in the flat list. A gift with two add-ons followed by another
    // gift gives 0, 1, 2 and 3. deliveryItems counts its add-ons on from the number of their gift,
    // so the two agree as long as numbered puts add-ons right behind their gift.
    const place = { itemIndex: number, cartItemIndex: number };
    if (addon)
      return {
        addon: 'Y',
        ...addonRecord(addon, number),
        ...place,
        productImage: addonPicture(origin, addon),
      };
    const gift = findGift(line.productId);
    // A gift that is not found keeps a bare row with its number, so the rows still match the
    // positions in the cart. It must not be filtered out here.
    return { addon: 'N', ...place, ...(gift ? giftRow(gift, line, origin) : {}) };
  }),
});

/**
 * These add-ons are on offer and not in the cart, so their prices come from the catalogue, whereas
 * addonRecord takes those of the cart line.
 */
const offeredAddon = (addon: Addon, origin: string) => ({
  productId: addon.id,
  productName: addon.name,
  price: inRupees(addon.price),
  imageUrl: pictureOf(origin, addon.picture),
  priceDetails: { price: inRupees(addon.price), listPrice: inRupees(addon.listPrice) },
  addonInfo: addon.info,
  addonCategory: addon.category,
});

/** Add-ons by kind, for the filter above them. */
export const addonsByCategory = () =>
  [...new Set(addons.map(({ category }) => category))].map((category) => ({
    [category]: {
      categoryName: `${category.charAt(0).toUpperCase()}${category.slice(1)}`,
      addOnProductIds: addons.filter((addon) => addon.category === category).map(({ id }) => id),
    },
  }));

/** Where a gift goes and who can receive it there. */
const receiverRecord = (gift: Gift, line: CartLine, buyer?: Buyer) => {
  // The country follows from the catalogue of the gift, not from an address. If none matches, the
  // id and name are empty and the dialling code is a bare plus sign.
  const country = countries.find(({ catalogId }) => catalogId === gift.catalogId);
  const fitting = receiversOf(buyer?.addresses ?? [], line);
  // Looked up among the fitting addresses alone, so an addressId that does not fit this line
  // counts as not chosen.
  const chosen = fitting.find(({ id }) => id === line.addressId);
  // Without a chosen address the list still carries the first fitting one, but the selected id
  // stays empty and both telephone numbers are null. A reader can thus tell that a receiver exists
  // from one having been picked.
  return {
    pinCode: line.place,
    city: areas.find(({ pincode }) => pincode === line.place)?.city ?? line.placeName,
    countryGeoId: country?.id ?? '',
    countryName: country?.name ?? '',
    teleCode: `+${phoneCountries.find(({ id }) => id === country?.id)?.code ?? ''}`,
    // One is enough to tell that somebody can receive it. The others are asked for where they are chosen from.
    relevantPostalAddressList: (chosen ? [chosen] : fitting.slice(0, 1)).map(receiverEntry),
    selectedPostalContactMechId: chosen?.id ?? '',
    selectedTelecomNumber: chosen ? phoneEntry(chosen) : null,
    altSelectedTelecomNumber: chosen ? altPhoneEntry(chosen) : null,
  };
};

/**
 * isPersonalizationSaved is Y or N here, while giftRow sends a boolean under the same name.
 */
const personalRecord = (gift: Gift, { personalOptions }: CartLine) => {
  // Collects the values of all options of one type into a flat list. The cake message is left out
  // because it is sent separately from line.cakeMessage, and it could otherwise be taken for the
  // personalizedText.
  const valuesOf = (type: string) =>
    personalOptions
      .filter(({ contentType, fieldName }) => contentType === type && fieldName !== 'msgOnCake')
      .flatMap(({ value }) => value);
  const images = valuesOf('IMAGE');
  // noOfImgs is the number of images the gift can take, not how many were given: fields that allow
  // 1 and 4 add up to 5. The images go as a JSON array in a string when there are several, as the
  // plain value when there is one, and as an empty string when there is none.
  return {
    noOfImgs: gift.personalFields
      .filter(({ type }) => type === 'IMAGE')
      .reduce((sum, { most }) => sum + most, 0),
    personalizedImageUrl: images.length > 1 ? JSON.stringify(images) : (images[0] ?? ''),
    personalizedText: valuesOf('TEXT')[0] ?? '',
    isPersonalizationSaved: personalOptions.length ? 'Y' : 'N',
  };
};

/** The gifts of the cart as the delivery page reads them: each with its add-ons, receivers and messages. */
export const deliveryItems = (cart: CartLine[], origin: string, buyer?: Buyer) =>
  cart.flatMap((line) => {
    const gift = findGift(line.productId);
    // A line whose gift is not found is dropped here, unlike in cartView.
    if (!gift) return [];
    // Asked of the whole cart and not counted in this loop, so a dropped line does not depend on
    // the order of this result.
    const number = numberOf(cart, line);
    const { booking } = line;
    // Sums are per line: 2 gifts at 500 give an itemSubTotal of 1000, and add-ons are not in it.
    // Digital gifts are offered no add-ons, yet those already on the line are still listed.
    // Without a booking its keys are absent. severalDays can be spread whole because no other
    // shippingDetails is built here.
    return [
      {
        cartItemIndex: number,
        orderItemSeqId: line.seqId,
        ...giftRecord(gift, line),
        itemSubTotal: inRupees(line.price * line.quantity),
        quantity: line.quantity,
        productPrice: { price: inRupees(line.price), listPrice: inRupees(line.listPrice) },
        productImage: { path: orderedPicture(origin, gift, line) },
        productLargeImage: { path: orderedPicture(origin, gift, line) },
        productPrimaryCategoryId: gift.kind,
        catalogId: gift.catalogId,
        addressPurposeTypeId: gift.isDigital ? 'DIGITAL_LOCATION' : 'SHIPPING_LOCATION',
        skuCode: gift.isDigital ? `${line.productId}_DG` : line.productId,
        isAddonsAvailable: gift.isDigital ? 'N' : 'Y',
        productAddonList: line.addons.map((addon, index) => ({
          ...addonRecord(addon, number + 1 + index),
          price: inRupees(addon.price * addon.quantity),
          productImageUrl: addonPicture(origin, addon),
        })),
        freqBoughtAddons: gift.isDigital ? [] : addons.map((addon) => offeredAddon(addon, origin)),
        allOrganizedAddonsList: gift.isDigital ? [] : addonsByCategory(),
        ...(booking
          ? {
              // At noon it is the same day on nearly every phone, wherever that is.
              deliveryDate: instantOf(booking.day, '12:00:00'),
              dateForReport: reportedDay(booking.day),
              startTimeSlot: booking.start,
              endTimeSlot: booking.end,
              timeSlotId: booking.slotId,
              shippingMethodId: booking.methodId,
              shippingMethodName: booking.methodName,
              shippingPrice: inRupees(booking.price),
            }
          : {}),
        ...severalDays(gift, line),
        ...slotChange(line),
        ...receiverRecord(gift, line, buyer),
        ...cakeRecord(gift, line),
        cakeMsg: line.cakeMessage,
        ...cardRecord(line),
        primaryKeywordId: gift.type,
        ...personalRecord(gift, line),
      },
    ];
  });
