import { asList, asRecords, asText } from '@/base/records';
import { addons, findGift } from './catalogue';
import type { Gift } from './catalogue/gift';
import type { ShopClock } from './clock';
import { findCoupon, savingOf } from './coupons';
import { daysAhead } from './days';
import {
  asOfNow,
  deliveryDays,
  lastCallFor,
  lastCallOf,
  mayPromise,
  methodsOn,
  priceOn,
  type ShippingMethod,
  type TimeSlot,
} from './delivery';
import type { AddonLine, Amounts, Booking, CartLine, PersonalOption } from './orderTypes';
import type { Person } from './people';

/** What somebody may add to a whole order. */
export interface Buyer extends Person {
  donates?: boolean;
  takesCarryBag?: boolean;
}

/** In paise, as the app's texts say them. */
export const DONATION = 10_00;
export const CARRY_BAG = 20_00;
const CONVENIENCE_ABROAD = 49_00;

const MOST_PIECES = 9;
const NEAR_EXPIRY = 15 * 60_000;

const isQuantity = (quantity: number): boolean =>
  Number.isInteger(quantity) && quantity >= 1 && quantity <= MOST_PIECES;

export const makeAddon = (productId: string, quantity = 1): AddonLine | undefined => {
  const addon = addons.find(({ id }) => id === productId);
  if (!addon || !isQuantity(quantity)) return undefined;
  return { productId, quantity, price: addon.price, listPrice: addon.listPrice };
};

export const makeBooking = (
  method: ShippingMethod,
  { id, start, end }: TimeSlot,
  day: string,
  days = [day],
): Booking => ({
  day,
  days,
  methodId: method.id,
  methodName: method.name,
  price: method.price,
  slotId: id,
  start,
  end,
});

/**
 * Books a gift for a day, by the first method and slot when none is named; nothing when that is not on offer. `hours` are
 * those that the shopper was promised for a slot that counts from the order.
 */
export const book = (
  gift: Gift,
  place: string,
  choice: { day: string; days?: string[]; methodId?: string; slotId?: string; hours?: string },
  clock: ShopClock,
): Booking | undefined => {
  const method = methodsOn(gift, place, choice.day, clock).find(({ id }) => id === (choice.methodId ?? id));
  const slot = method?.slots.find(({ id }) => id === (choice.slotId ?? id));
  if (slot?.leadHours && choice.hours && !mayPromise(choice.hours, slot, clock)) return undefined;
  return method && slot && makeBooking(method, asOfNow(slot, clock), choice.day, choice.days);
};

/** The first day, method and slot by which a gift reaches a place. */
export const bookEarliest = (gift: Gift, place: string, clock: ShopClock): Booking | undefined => {
  const day = deliveryDays(gift, place, clock).find((on) => methodsOn(gift, place, on, clock).length > 0);
  return day ? book(gift, place, { day }, clock) : undefined;
};

/** The written and uploaded details out of their JSON text. */
const readPersonalOptions = (text: string): PersonalOption[] => {
  try {
    return asRecords(JSON.parse(text)).map((option) => ({
      fieldName: asText(option.fieldName),
      label: asText(option.label),
      contentType: asText(option.contentType),
      value: asList(option.value).map(asText),
    }));
  } catch {
    return [];
  }
};

export const makeLine = (
  gift: Gift,
  productId: string,
  { place, placeName, booking }: Pick<CartLine, 'place' | 'placeName' | 'booking'>,
  clock: ShopClock,
  fields: Record<string, string> = {},
): CartLine => {
  const personalOptions = readPersonalOptions(fields.personalizedOptions ?? '[]');
  const onCake = personalOptions.find(({ fieldName }) => fieldName === 'msgOnCake');
  return {
    seqId: '00001',
    productId,
    quantity: 1,
    ...priceOn(gift, productId, booking?.day ?? '', clock),
    place,
    placeName,
    booking,
    isEstimated: fields.estimatedDateEnabled === 'Y',
    addons: [],
    // The place that it comes with is one for parcels.
    addressId: (!gift.isDigital && fields.contactMechId) || '',
    cakeMessage: fields.itemMessage ?? onCake?.value[0] ?? '',
    personalOptions,
    fields,
  };
};

let lastSeqId = 0;

/** A new gift stands before the others. Its id was never that of another one, which a second phone may still show. */
export const addLine = (cart: CartLine[], line: CartLine): CartLine[] => {
  lastSeqId = Math.max(lastSeqId, ...cart.map(({ seqId }) => Number(seqId))) + 1;
  return [{ ...line, seqId: `${lastSeqId}`.padStart(5, '0') }, ...cart];
};

/** Adds to what is there already, up to the most that one can buy. */
export const addAddons = (line: CartLine, more: AddonLine[]): CartLine => {
  const isKnown = ({ productId }: AddonLine) => line.addons.some((addon) => addon.productId === productId);
  const increased = line.addons.map((addon) => {
    const extra = more.find(({ productId }) => productId === addon.productId)?.quantity ?? 0;
    return { ...addon, quantity: Math.min(MOST_PIECES, addon.quantity + extra) };
  });
  return { ...line, addons: [...increased, ...more.filter((addon) => !isKnown(addon))] };
};

/** Gifts and add-ons as the app numbers them from 0: each gift, then its add-ons. */
export const numbered = (cart: CartLine[]): { line: CartLine; addon?: AddonLine }[] =>
  cart.flatMap((line) => [{ line }, ...line.addons.map((addon) => ({ line, addon }))]);

export const numberOf = (cart: CartLine[], line: CartLine): number =>
  numbered(cart).findIndex((entry) => entry.line === line);

export const replaceLine = (cart: CartLine[], line: CartLine, by: CartLine): CartLine[] =>
  cart.map((entry) => (entry === line ? by : entry));

/** The cart with another quantity of one gift or add-on; nothing when it has no such line or quantity. */
export const withQuantity = (cart: CartLine[], number: number, quantity: number): CartLine[] | undefined => {
  const entry = numbered(cart)[number];
  if (!entry || !isQuantity(quantity)) return undefined;
  const { line, addon } = entry;
  if (!addon) return replaceLine(cart, line, { ...line, quantity });
  const changed = line.addons.map((known) => (known === addon ? { ...known, quantity } : known));
  return replaceLine(cart, line, { ...line, addons: changed });
};

/** The cart without one add-on, or without a gift and all that goes with it. */
export const without = (cart: CartLine[], number: number): CartLine[] | undefined => {
  const entry = numbered(cart)[number];
  if (!entry) return undefined;
  const { line, addon } = entry;
  if (!addon) return cart.filter((known) => known !== line);
  return replaceLine(cart, line, { ...line, addons: line.addons.filter((known) => known !== addon) });
};

/**
 * The cart with slots that can still be kept. One whose time to order has passed gives way to the next one of that
 * day, while there is one; one that counts from the order gets later hours.
 */
export const withOpenSlots = (cart: CartLine[], clock: ShopClock): CartLine[] =>
  cart.map((line) => {
    const gift = findGift(line.productId);
    const { booking } = line;
    if (!gift || !booking || booking.day !== clock.dayText()) return line;
    if (clock.now() < lastCallFor(gift, booking)) return line;
    const method = methodsOn(gift, line.place, booking.day, clock).find(({ id }) => id === booking.methodId);
    const slot = method?.slots.find(({ id }) => id === booking.slotId) ?? method?.slots[0];
    if (!method || !slot) return line;
    return {
      ...line,
      missedSlot: line.missedSlot ?? { start: booking.start, end: booking.end },
      booking: makeBooking(method, asOfNow(slot, clock), booking.day, booking.days),
    };
  });

export interface Expiry {
  /** Whether it is time to count down. */
  isNear: boolean;
  seconds: number;
  /** Milliseconds until it is worth asking again; 0 is never. */
  askAgainAfter: number;
  /** Number of the gift that it is about. */
  number: number;
}

/**
 * How long the most urgent gift for today can still be ordered. One whose hours can't be kept any more has run out, until
 * `withOpenSlots` finds others.
 */
export const expiryOf = (cart: CartLine[], clock: ShopClock): Expiry => {
  const [urgent] = cart
    .flatMap((line) => {
      const gift = findGift(line.productId);
      const { booking } = line;
      if (!gift || !booking || daysAhead(booking.day, clock) > 0) return [];
      const isInTime = clock.now() < lastCallFor(gift, booking);
      return { line, left: isInTime ? lastCallOf(gift, booking.methodId, booking.day) - clock.now() : 0 };
    })
    .sort((one, other) => one.left - other.left);
  if (!urgent) return { isNear: false, seconds: 0, askAgainAfter: 0, number: 0 };
  const number = numberOf(cart, urgent.line);
  return urgent.left <= NEAR_EXPIRY
    ? { isNear: true, seconds: Math.max(0, Math.ceil(urgent.left / 1000)), askAgainAfter: 0, number }
    : { isNear: false, seconds: 0, askAgainAfter: urgent.left - NEAR_EXPIRY, number };
};

export const isAbroad = ({ productId }: CartLine): boolean => findGift(productId)?.catalogId !== 'india';

/** Bags are packed in India. */
export const mayTakeBag = (cart: CartLine[]): boolean => !cart.every(isAbroad);

const sum = (numbers: number[]): number => numbers.reduce((total, number) => total + number, 0);

export const goodsOf = (line: CartLine): number =>
  sum([line, ...line.addons].map(({ price, quantity }) => price * quantity));

/** What the cart costs with a coupon, when that saves anything. */
export const amountsOf = (cart: CartLine[], couponCode: string, buyer?: Buyer): Amounts => {
  const abroad = cart.filter(isAbroad);
  const goodsTotal = sum(cart.map(goodsOf));
  const couponSaving = savingOf(findCoupon(couponCode), {
    goodsTotal,
    abroadTotal: sum(abroad.map(goodsOf)),
  });
  const shipping = sum(cart.map(({ booking }) => booking?.price ?? 0));
  const convenience = abroad.length ? CONVENIENCE_ABROAD : 0;
  const donation = cart.length && buyer?.donates ? DONATION : 0;
  const carryBag = mayTakeBag(cart) && buyer?.takesCarryBag ? CARRY_BAG : 0;
  return {
    listTotal: sum(
      numbered(cart).map(({ line, addon }) => (addon ?? line).listPrice * (addon ?? line).quantity),
    ),
    goodsTotal,
    shipping,
    convenience,
    donation,
    carryBag,
    couponCode: couponSaving ? couponCode : '',
    couponSaving,
    total: goodsTotal - couponSaving + shipping + convenience + donation + carryBag,
  };
};
