import type { Gift } from './catalogue/gift';
import type { ShopClock } from './clock';
import { countries } from './content/countries';
import { daysAhead, dayWords, instantOf } from './days';
import type { Booking } from './orderTypes';

export interface TimeSlot {
  /** The same on every day, so that a choice can be found again on another one. */
  id: string;
  start: string;
  end: string;
  /** Within these hours from the order the gift arrives; start and end are then opening hours. */
  leadHours?: number;
}

export interface ShippingMethod {
  id: string;
  name: string;
  /** In paise, for the gift and all that goes with it. */
  price: number;
  message: string;
  slots: TimeSlot[];
  /** What it costs more on Saturdays and Sundays. */
  weekendExtra?: number;
}

const HOUR = 3_600_000;
const DAYS_ON_OFFER = 60;

/** Until this time in India orders for the same day are taken. */
export const sameDayCutOff = '18:00:00';

/** A place whose riders are fully booked on the first day of each gift. */
export const bookedOutPincode = '781038';

const slot = (id: string, from: number, to: number): TimeSlot => ({
  id,
  start: `${`${from}`.padStart(2, '0')}:00:00`,
  end: to === 24 ? '23:59:00' : `${to}:00:00`,
});

const byHand: ShippingMethod[] = [
  {
    id: 'STANDARD',
    name: 'Standard Delivery',
    price: 0,
    message: '<b>Free</b> at any time within the slot.',
    slots: [slot('11', 9, 13), slot('12', 13, 17), slot('13', 17, 21)],
  },
  {
    id: 'FIXED_TIME',
    name: 'Fixed Time Delivery',
    price: 99_00,
    message: 'Within the hour that you choose.',
    slots: [10, 12, 14, 16, 18, 20].map((hour, index) => slot(`2${index + 1}`, hour, hour + 1)),
  },
  {
    id: 'MIDNIGHT',
    name: 'Midnight Delivery',
    price: 249_00,
    message: 'To be the first to wish.',
    slots: [slot('31', 23, 24)],
  },
  {
    id: 'EXPRESS',
    name: 'Express Delivery',
    price: 199_00,
    message: 'We set out as soon as the gift is ready.',
    slots: [
      { ...slot('41', 8, 22), leadHours: 2 },
      { ...slot('42', 8, 22), leadHours: 4 },
    ],
  },
];

const byCourier: ShippingMethod[] = [
  {
    id: 'COURIER',
    name: 'Courier Delivery',
    price: 49_00,
    message: 'May arrive a day earlier or later.',
    slots: [slot('51', 9, 21)],
  },
];

const byEmail: ShippingMethod[] = [
  { id: 'EMAIL', name: 'E-mail Delivery', price: 0, message: '', slots: [slot('61', 9, 21)] },
];

const abroad: ShippingMethod[] = [
  {
    id: 'INTL_STANDARD',
    name: 'Standard Delivery',
    price: 299_00,
    message: 'During the day, local time.',
    slots: [slot('71', 9, 21)],
  },
  {
    id: 'INTL_FIXED',
    name: 'Fixed Time Delivery',
    price: 599_00,
    message: 'Dearer at the weekend.',
    slots: [slot('81', 10, 13), slot('82', 14, 17), slot('83', 18, 21)],
    weekendExtra: 150_00,
  },
];

const isHome = (gift: Gift): boolean => gift.catalogId === 'india';
const isByHand = (gift: Gift): boolean =>
  isHome(gift) && !gift.isDigital && (gift.kind === 'EXPRESS' || gift.kind === 'CAKE');

/** Every way in which a gift can be brought, whatever the day. */
export const methodsOf = (gift: Gift): ShippingMethod[] => {
  if (gift.isDigital) return byEmail;
  if (!isHome(gift)) return abroad;
  return isByHand(gift) ? byHand : byCourier;
};

/** There are no riders on the islands and in the high mountains. */
export const isForRiders = (pincode: string): boolean => !/^(19|744)/.test(pincode);

/** No courier reaches army post offices, whose pincodes begin with 9. */
const isServed = (gift: Gift, place: string): boolean => {
  if (gift.closedTo.includes('*') || gift.closedTo.includes(place)) return false;
  if (gift.isDigital) return true;
  if (!isHome(gift))
    return countries.some(
      ({ catalogId, cities }) => catalogId === gift.catalogId && cities.some((city) => city.id === place),
    );
  return /^[1-8]\d{5}$/.test(place) && (!isByHand(gift) || isForRiders(place));
};

/** The last instant to order for a slot: an hour before the rider has to set out, at most the cut-off. */
const lastCall = (day: string, { start, end, leadHours }: TimeSlot): number => {
  const closing = instantOf(day, end);
  const call = leadHours
    ? closing - (leadHours + 0.5) * HOUR
    : Math.max(instantOf(day, start), closing - 4 * HOUR) - HOUR;
  return Math.min(call, instantOf(day, sameDayCutOff));
};

const isOpen = (day: string, timeSlot: TimeSlot, now: number): boolean =>
  now < lastCall(day, timeSlot) && (!timeSlot.leadHours || now >= instantOf(day, timeSlot.start));

const openMethods = (gift: Gift, day: string, clock: ShopClock): ShippingMethod[] =>
  methodsOf(gift)
    .map((method) => ({ ...method, slots: method.slots.filter((entry) => isOpen(day, entry, clock.now())) }))
    .filter((method) => method.slots.length > 0);

/** Days from today to the first day on which the gift can be ready. */
export const firstDayAhead = (gift: Gift, clock: ShopClock): number =>
  openMethods(gift, clock.dayText(gift.leadDays), clock).length > 0 ? gift.leadDays : gift.leadDays + 1;

/** The days that a gift can be booked for at a place, earliest first; none where it cannot be brought. */
export const deliveryDays = (gift: Gift, place: string, clock: ShopClock): string[] => {
  if (!isServed(gift, place)) return [];
  const first = firstDayAhead(gift, clock);
  return Array.from({ length: DAYS_ON_OFFER }, (_, index) => clock.dayText(first + index));
};

/** Days among them on which no rider works. */
export const blockedDays = (gift: Gift, clock: ShopClock): string[] =>
  isByHand(gift) ? [clock.dayText(6), clock.dayText(13)] : [];

/** How a gift can be brought to a place on a day, with what it costs then; nothing when it cannot. */
export const methodsOn = (gift: Gift, place: string, day: string, clock: ShopClock): ShippingMethod[] => {
  const days = deliveryDays(gift, place, clock);
  if (!days.includes(day) || blockedDays(gift, clock).includes(day)) return [];
  if (place === bookedOutPincode && isByHand(gift) && day === days[0]) return [];
  const isWeekend = ['Sat', 'Sun'].includes(dayWords(day).weekday);
  return openMethods(gift, day, clock).map((method) => ({
    ...method,
    price: method.price + (isWeekend ? (method.weekendExtra ?? 0) : 0),
  }));
};

const timeText = (minutes: number): string =>
  `${`${Math.floor(minutes / 60)}`.padStart(2, '0')}:${`${minutes % 60}`.padStart(2, '0')}:00`;

/** The slot with the hours that an order gets at a minute of the day in India: they begin at the next half hour. */
const asOf = (timeSlot: TimeSlot, minutes: number): TimeSlot => {
  if (!timeSlot.leadHours) return timeSlot;
  const start = Math.ceil(minutes / 30) * 30;
  return { ...timeSlot, start: timeText(start), end: timeText(start + timeSlot.leadHours * 60) };
};

export const asOfNow = (timeSlot: TimeSlot, clock: ShopClock): TimeSlot =>
  asOf(timeSlot, clock.indianMinutes());

/** Whether an order may promise these hours, "14:30-16:30": those of now or, when it was a little slow, those before. */
export const mayPromise = (hours: string, timeSlot: TimeSlot, clock: ShopClock): boolean =>
  [0, 30].some((ago) => {
    const { start, end } = asOf(timeSlot, clock.indianMinutes() - ago);
    return hours === `${start.slice(0, 5)}-${end.slice(0, 5)}`;
  });

/** The last instant at which these very hours can be paid for. Those that count from the order are promised for a while. */
export const lastCallFor = (gift: Gift, { day, methodId, slotId, start }: Booking): number => {
  const method = methodsOf(gift).find(({ id }) => id === methodId);
  const slot = method?.slots.find(({ id }) => id === slotId);
  if (!slot) return 0;
  const promisedUntil = slot.leadHours ? instantOf(day, start) + HOUR / 2 : Number.POSITIVE_INFINITY;
  return Math.min(lastCall(day, slot), promisedUntil);
};

/** The last instant at which a gift can still be ordered for a day in this way, by whichever slot. */
export const lastCallOf = (gift: Gift, methodId: string, day: string): number =>
  Math.max(
    0,
    ...methodsOf(gift)
      .filter((method) => method.id === methodId)
      .flatMap((method) => method.slots.map((entry) => lastCall(day, entry))),
  );

/** What one piece costs on a day: of a variant when the id names one. Any day will do when it is "". */
export const priceOn = (
  gift: Gift,
  productId: string,
  day: string,
  clock: ShopClock,
): { price: number; listPrice: number } => {
  const { price, listPrice } = gift.variants.find((variant) => variant.id === productId) ?? gift;
  const isSurge = gift.surge !== undefined && daysAhead(day, clock) === gift.surge.inDays;
  const extra = isSurge ? (gift.surge?.price ?? 0) - gift.price : 0;
  return { price: price + extra, listPrice: Math.max(listPrice, price + extra) };
};
