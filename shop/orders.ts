import type { StatusName } from '@/utils/orderStatuses';
import { addAddons, amountsOf, type Buyer, bookEarliest, makeAddon, makeBooking, makeLine } from './cart';
import { findGift } from './catalogue';
import type { ShopClock } from './clock';
import { instantOf } from './days';
import { lastCallFor, methodsOf } from './delivery';
import type { Gateways } from './gateways';
import type { CartLine, PlacedOrder, SubOrder } from './orderTypes';
import type { Person } from './people';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long an order waits for its payment at most. */
const PATIENCE = DAY;
const TIME_TO_PAY = 15 * MINUTE;

/**
 * When a state begins: so many minutes after the payment, for whoever tries the app and wants to see the gift arrive;
 * for a gift that takes its time, some time after the payment or before the delivery.
 */
type Step = { state: StatusName; minutes: number } & ({ after: number } | { before: number });

const byHand: Step[] = [
  { state: 'Confirmed', minutes: 0, after: 0 },
  { state: 'Gifting Partner Assigned', minutes: 1, after: 10 * MINUTE },
  { state: 'Processing', minutes: 2, before: 3 * HOUR },
  { state: 'Out For Delivery', minutes: 4, before: HOUR },
  { state: 'Delivered', minutes: 6, before: 0 },
];
const byCourier: Step[] = [
  { state: 'Confirmed', minutes: 0, after: 0 },
  { state: 'Gifting Partner Assigned', minutes: 1, after: 10 * MINUTE },
  { state: 'Processing', minutes: 2, after: 3 * HOUR },
  { state: 'Shipped', minutes: 3, before: 2 * DAY },
  { state: 'Out For Delivery', minutes: 4, before: 4 * HOUR },
  { state: 'Delivered', minutes: 6, before: 0 },
];

/** The middle of the slot. */
export const promisedTime = ({ line: { booking } }: SubOrder): number =>
  booking ? (instantOf(booking.day, booking.start) + instantOf(booking.day, booking.end)) / 2 : 0;

/** The way of a paid order to its receiver: when each state begins, also those still to come. */
const journey = (
  subOrder: SubOrder,
  paidAt: number,
  takesItsTime = false,
): { state: StatusName; at: number }[] => {
  const steps = subOrder.line.booking?.methodId === 'COURIER' ? byCourier : byHand;
  if (!takesItsTime) return steps.map(({ state, minutes }) => ({ state, at: paidAt + minutes * MINUTE }));
  const delivered = Math.max(promisedTime(subOrder), paidAt + HOUR);
  let last = paidAt;
  return steps.map((step) => {
    const planned = 'after' in step ? paidAt + step.after : delivered - step.before;
    last = Math.min(delivered, Math.max(last, planned));
    return { state: step.state, at: last };
  });
};

const lastCallOfLine = ({ productId, booking }: CartLine): number => {
  const gift = findGift(productId);
  return gift && booking ? lastCallFor(gift, booking) : Number.POSITIVE_INFINITY;
};

/** An order waits as long as all its gifts can still come when they should, and at least for a second try to pay. */
const expiresAt = ({ placedAt, subOrders }: PlacedOrder): number => {
  const lastCall = Math.min(...subOrders.map(({ line }) => lastCallOfLine(line)));
  return Math.min(placedAt + PATIENCE, Math.max(placedAt + TIME_TO_PAY, lastCall));
};

/** Nobody may pay for it any more. */
export const isExpired = (order: PlacedOrder, now: number): boolean =>
  order.paidAt === undefined && now >= expiresAt(order);

/** What has happened to a sub-order so far, by state; the last one is where it stands now. */
export const historyOf = (order: PlacedOrder, subOrder: SubOrder, now: number): Map<StatusName, number> => {
  if (order.paidAt === undefined) {
    const end = expiresAt(order);
    return new Map(now < end ? [['Waiting', order.placedAt]] : [['Expired', end]]);
  }
  const past = journey(subOrder, order.paidAt, order.takesItsTime).filter(({ at }) => at <= now);
  return new Map(past.map(({ state, at }) => [state, at]));
};

/** Order numbers have eight digits; those of one person follow each other. */
const numberFor = ({ partyId }: Person, kind: 1 | 2, count: number): string =>
  `${kind}${partyId.slice(-3)}${`${count}`.padStart(4, '0')}`;

/** Makes an order of the lines whose receiver's address is saved; the others are left out. */
export const makeOrder = (
  buyer: Buyer,
  lines: CartLine[],
  details: Omit<PlacedOrder, 'orderId' | 'subOrders'>,
): PlacedOrder => {
  const before = buyer.orders.reduce((sum, { subOrders }) => sum + subOrders.length, 0);
  return {
    ...details,
    orderId: numberFor(buyer, 1, buyer.orders.length + 1),
    subOrders: lines.flatMap((line, index) => {
      const receiver = buyer.addresses.find(({ id }) => id === line.addressId);
      const subOrderId = numberFor(buyer, 2, before + index + 1);
      return receiver ? [{ subOrderId, line, receiver }] : [];
    }),
  };
};

/** Store credit without what goes into orders that the bank has still to confirm. */
export const freeCredit = ({ credit, orders }: Person, gateways: Gateways): number =>
  orders.reduce((left, order) => left - (gateways.isUnderWay(order) ? order.credit : 0), credit);

/** Whether an order can be paid as it was billed: another one may have spent the store credit that it counts on. */
export const isCreditLeftFor = (buyer: Person, orderId: string, gateways: Gateways): boolean => {
  const order = buyer.orders.find((known) => known.orderId === orderId);
  return !order || order.paidAt !== undefined || order.credit <= freeCredit(buyer, gateways);
};

/** A gift that was paid for too late gets the next hours that are open. */
const withHoursToCome = (subOrder: SubOrder, clock: ShopClock): SubOrder => {
  const { line } = subOrder;
  const gift = findGift(line.productId);
  if (!gift || !line.booking || clock.now() < lastCallOfLine(line)) return subOrder;
  const next = bookEarliest(gift, line.place, clock) ?? line.booking;
  return { ...subOrder, line: { ...line, booking: { ...next, price: line.booking.price } } };
};

/** The payment of an order has arrived, perhaps late; the part in store credit is used up now. */
export const payOrder = (buyer: Buyer, orderId: string, clock: ShopClock): void => {
  const order = buyer.orders.find((known) => known.orderId === orderId);
  if (!order || order.paidAt !== undefined) return;
  buyer.credit -= order.credit;
  const subOrders = isExpired(order, clock.now())
    ? order.subOrders.map((subOrder) => withHoursToCome(subOrder, clock))
    : order.subOrders;
  const paid = { ...order, subOrders, paidAt: clock.now() };
  buyer.orders = buyer.orders.map((known) => (known === order ? paid : known));
};

interface EarlierOrder {
  productId: string;
  addonId?: string;
  /** Place of the receiver in the address book. */
  receiver: number;
  placedDaysAgo: number;
  isPaid: boolean;
  /** Days from today, behind it when below 0. */
  deliveredIn: number;
}

/** One that nobody paid, one delivered yesterday, one on its way, one that still waits for its payment. */
const earlierOrders: EarlierOrder[] = [
  { productId: 'FLOW103', receiver: 3, placedDaysAgo: 6, isPaid: false, deliveredIn: -4 },
  { productId: 'CAKE101', addonId: 'ADDN101', receiver: 1, placedDaysAgo: 3, isPaid: true, deliveredIn: -1 },
  { productId: 'PERS101', receiver: 2, placedDaysAgo: 2, isPaid: true, deliveredIn: 1 },
  { productId: 'FLOW101', receiver: 0, placedDaysAgo: 0.05, isPaid: false, deliveredIn: 3 },
];

/** What a regular buyer has ordered in the last days, newest last. */
export const recentOrders = (buyer: Person, clock: ShopClock): PlacedOrder[] =>
  earlierOrders.reduce<PlacedOrder[]>((orders, earlier) => {
    const gift = findGift(earlier.productId);
    const address = buyer.addresses[earlier.receiver];
    const method = gift && methodsOf(gift)[0];
    const slot = method?.slots.at(-1);
    if (!gift || !address || !method || !slot) return orders;
    const booking = makeBooking(method, slot, clock.dayText(earlier.deliveredIn));
    const where = { place: address.pincode, placeName: address.city, booking };
    const addon = makeAddon(earlier.addonId ?? '');
    const line = addAddons(
      makeLine(gift, gift.variants[0]?.id ?? gift.id, where, clock, { contactMechId: address.id }),
      addon ? [addon] : [],
    );
    const placedAt = clock.now() - earlier.placedDaysAgo * DAY;
    const details = {
      amounts: amountsOf([line], ''),
      placedAt,
      paidAt: earlier.isPaid ? placedAt + 2 * MINUTE : undefined,
      gateway: 'EXT_RPAY',
      credit: 0,
      takesItsTime: true,
    };
    return orders.concat(makeOrder({ ...buyer, orders }, [line], details));
  }, []);
