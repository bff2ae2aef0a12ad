/*
 * Tells the shop app on which days a gift can be delivered, by which methods and slots, and at
 * what price. An operation looks the gift up by the id in the form fields, takes the place from
 * them too, and asks the delivery rules for days, methods of a day and prices. The small helpers
 * above the operations turn those answers into the reply shapes the app reads. Nothing is kept
 * between requests: a reply depends on the fields, the catalogue and the clock of the request.
 */
import { findGift } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import type { ShopClock } from '../clock';
import { daysAhead, dayWords } from '../days';
import {
  blockedDays,
  deliveryDays,
  firstDayAhead,
  isForRiders,
  methodsOf,
  methodsOn,
  priceOn,
  type ShippingMethod,
} from '../delivery';
import { priceRecord } from '../giftItems';
import { inRupees } from '../money';
import { type ClassicOperations, failure, type ShopRequest } from '../operation';

/** Who books so many days ahead is told of a coupon. */
const EARLY = 10;

/**
 * One reply shared by the operations that need a single known gift. It is returned as it stands,
 * so it must not be changed in place.
 */
const NO_GIFT = failure(404, 'This gift is no longer available.');

/**
 * Number drops a leading zero, so a day word of "05" is shown as 5 before the month.
 */
const shortDay = (day = ''): string => {
  const words = dayWords(day);
  return `${Number(words.day)} ${words.month}`;
};

/**
 * Slots have no price of their own here: each repeats the price of its method. A slot without lead
 * hours counts as 0 and is marked "N".
 */
const slotEntries = (method: ShippingMethod) =>
  method.slots.map(({ id, start, end, leadHours = 0 }) => ({
    timeSlotId: id,
    startTime: start,
    endTime: end,
    shippingPrice: inRupees(method.price),
    isDynamic: leadHours ? 'Y' : 'N',
    leadTime: leadHours,
  }));

/** The methods of a day with the ones that the app chooses at first: "" when the day cannot be served. */
const shippingOn = (gift: Gift, place: string, day: string, clock: ShopClock) => {
  // The order of this list matters, since its first method and that method's first slot become the
  // preselected ones. The data below is a list of objects with one key each, the method id, so the
  // order survives in the reply.
  const methods = methodsOn(gift, place, day, clock);
  return {
    selectedShippingMethod: methods[0]?.id ?? '',
    selectedTimeSlot: methods[0]?.slots[0]?.id ?? '',
    data: methods.map((method) => ({
      [method.id]: {
        shippingMethodName: method.name,
        priceDetails: { price: inRupees(method.price) },
        message: method.message,
        timeSlots: slotEntries(method),
      },
    })),
  };
};

/**
 * Takes the first entry as the next day, so the list must come earliest first. An empty list gives
 * 0 as well, which is why callers send the dates themselves beside it.
 */
const nextDay = (days: string[], clock: ShopClock) => ({
  nextAvailableDateDiff: days[0] ? daysAhead(days[0], clock) : 0,
});

/**
 * The product id finds the gift, while the variant id only sets the price. An unknown gift gives
 * undefined rather than a reply, so that the caller can decide for a whole list of ids.
 */
const earliestDelivery = (productId: string, variantId: string, place: string, clock: ShopClock) => {
  const gift = findGift(productId);
  if (!gift) return undefined;
  const days = deliveryDays(gift, place, clock);
  // Without any day, first is the empty string: the reply then has isDatesAvailable false and an
  // empty selected date, but keeps its shape.
  const [first = ''] = days;
  return {
    deliveryDates: { isDatesAvailable: days.length > 0, deliveryDates: days, selectedDeliveryDate: first },
    shippingDetails: shippingOn(gift, place, first, clock),
    priceDetails: priceRecord(priceOn(gift, variantId, first, clock)),
    nextAvailableDifference: nextDay(days, clock),
  };
};

/** The calendar and the product page call the place by different names. */
const placeOf = ({ fields }: ShopRequest): string => fields.pinCode ?? fields.pincode ?? fields.city ?? '';

/** The days on which a gift goes abroad in one way, in any slot or in the one that is named. */
const daysOfMethod = (
  gift: Gift,
  place: string,
  methodId: string,
  slotId: string | undefined,
  clock: ShopClock,
) =>
  deliveryDays(gift, place, clock).filter((day) =>
    methodsOn(gift, place, day, clock).some(
      ({ id, slots }) => id === methodId && slots.some((slot) => slot.id === (slotId ?? slot.id)),
    ),
  );

export const dateOperations: ClassicOperations = {
  getPriceAndEarliestShipDetails: (request) => {
    // The field may hold several ids with commas between them. A single id can come with
    // sProductId, which names the variant to price; in a list each id is priced as itself.
    const { productId = '', sProductId } = request.fields;
    const ids = productId.split(',');
    const records = ids.map((id) =>
      earliestDelivery(id, ids.length > 1 ? id : (sProductId ?? id), placeOf(request), request.clock),
    );
    // One unknown gift refuses the whole list. Otherwise "A,B" gives an object with the keys A and
    // B, but "A" alone gives its record without a key around it.
    if (records.includes(undefined)) return NO_GIFT;
    return { data: ids.length > 1 ? Object.fromEntries(ids.map((id, at) => [id, records[at]])) : records[0] };
  },

  shippingAndTimeSlot: (request) => {
    const gift = findGift(request.fields.productId ?? '');
    // Turns 2030/01/15 into 2030-01-15, the form with dashes that is handed on to the delivery
    // rules.
    const day = (request.fields.deliveryDate ?? '').replaceAll('/', '-');
    return gift ? shippingOn(gift, placeOf(request), day, request.clock) : NO_GIFT;
  },

  /** The price of any day when place or day is missing: the app asks so after the choice of a variant. */
  getDeliveryDateAndGeoPrice: ({ fields, clock }) => {
    const { productId = '', deliveryDate: day = '' } = fields;
    const gift = findGift(productId);
    if (!gift) return NO_GIFT;
    // The same id serves for the gift and for the variant, so the price is that of the variant
    // when the app sends a variant's id.
    const price = priceRecord(priceOn(gift, productId, day, clock));
    // The empty day is tested first, so daysAhead is not asked about it. A day exactly 10 days
    // ahead gets the coupon text, one 9 days ahead only the price.
    if (!day || daysAhead(day, clock) < EARLY) return { data: price };
    // The names between percent signs are the keys beside the messages; rename one and its
    // placeholder no longer has a value.
    const specialDateCouponDetails = {
      messageLine1: 'You plan ahead for %date%.',
      date: shortDay(day),
      messageLine2: 'Get %discountMsg% with the code %couponCode%',
      discountMsg: '10% off',
      couponCode: 'SAVE10',
    };
    return { data: { ...price, deliveryDate: day, specialDateCouponDetails } };
  },

  deliveryDates: (request) => {
    const gift = findGift(request.fields.productId ?? '');
    if (!gift) return NO_GIFT;
    const days = deliveryDays(gift, placeOf(request), request.clock);
    const message = gift.catalogId === 'india' ? '' : 'Days are those of the place of delivery.';
    return {
      data: {
        isDatesAvailable: days.length > 0,
        deliveryDates: days,
        shippingOptionsInfo: message ? { message } : {},
      },
      shippingEvents: nextDay(days, request.clock),
    };
  },

  /** Where no riders are, the calendar says so and shows the way to gifts that come by courier. */
  getBlockedDates: (request) => {
    const gift = findGift(request.fields.productId ?? '');
    if (!gift) return NO_GIFT;
    const place = placeOf(request);
    // A missing place does not count as remote: the calendar then opens without the notice. Gifts
    // of other catalogues never show it, since riders matter only for "india" here.
    const isRemote = gift.catalogId === 'india' && place !== '' && !isForRiders(place);
    const message = isRemote ? `Only gifts by courier reach ${place}.` : '';
    return {
      deliveryBlockDates: blockedDays(gift, request.clock),
      displayCatalogContent: isRemote,
      content: {
        message,
        webmessage: message,
        linkText: isRemote ? 'View Gifts By Courier' : '',
        link: isRemote ? 'personalised-gifts' : '',
        image: `${request.origin}/pictures/category/personalised-gifts`,
        textColor: '#333333',
        gradientColor: { startColor: '#FFFFFF', endColor: '#EEEEEE' },
      },
    };
  },

  getEarliestDeliveryDays: ({ fields, clock }) => {
    // Unknown gifts and those closed to "*" are left out instead of failing the request. The pair
    // is wrapped in a second array because flatMap removes one level, and fromEntries needs the
    // pairs whole.
    const known = (fields.productIds ?? '').split(',').flatMap((id) => {
      const gift = findGift(id);
      return gift && !gift.closedTo.includes('*') ? [[id, clock.dayText(firstDayAhead(gift, clock))]] : [];
    });
    return { isDatesAvailable: known.length > 0, deliveryDates: Object.fromEntries(known) };
  },

  getShippingMethodsAndTimeSlotsForINTL: (request) => {
    const gift = findGift(request.fields.productId ?? '');
    if (!gift) return NO_GIFT;
    const shippingDetails = Object.fromEntries(
      methodsOf(gift).flatMap((method, index) => {
        // The earliest day is sought for the first slot of the method alone. A method without such
        // a day is left out of the reply.
        const [first] = daysOfMethod(gift, placeOf(request), method.id, method.slots[0]?.id, request.clock);
        if (!first) return [];
        // The number in productShipmentMethodId is the position among all methods of the gift,
        // counted before any is left out: if the first of three drops out, the others still end in
        // -2 and -3.
        const details = {
          shippingMethodName: method.name,
          priceDetails: inRupees(method.price),
          earliestDelivery: `<b>${shortDay(first)}</b>`,
          productShipmentMethodId: `${gift.id}-${index + 1}`,
          timeSlots: slotEntries(method),
        };
        return [[method.id, details]];
      }),
    );
    // Here data is JSON text, not an object, as in getDeliveryDatesForINTL.
    return { data: JSON.stringify({ shippingDetails }) };
  },

  getDeliveryDatesForINTL: (request) => {
    const { productId = '', shipmentType, timeSlotId } = request.fields;
    const gift = findGift(productId);
    if (!gift) return NO_GIFT;
    // Without a timeSlotId any slot of the method will do, so the list can be longer than for a
    // named slot.
    const days = daysOfMethod(gift, placeOf(request), shipmentType ?? '', timeSlotId, request.clock);
    return { data: JSON.stringify({ shippingEvents: nextDay(days, request.clock), deliveryDates: days }) };
  },
};
