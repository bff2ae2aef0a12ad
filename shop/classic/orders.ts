/*
 * Shows the shopper's orders as a paged list, as recent deliveries, as one tracked sub-order or as
 * a whole order. All of them read through ordersOf, which first marks orders whose payment has
 * arrived, so reading can change the data. The records themselves are built in orderRecords; here
 * they are chosen, sorted, cut into pages and given the payment state.
 */
import type { Gateways } from '../gateways';
import { type ClassicOperations, failure, type ShopRequest } from '../operation';
import { historyOf, isExpired, payOrder, recentOrders } from '../orders';
import type { PlacedOrder, SubOrder } from '../orderTypes';
import { orderRecord, subOrderSummary, trackingRecord } from './orderRecords';

export const LOGIN_FIRST = failure(401, 'Please log in to see your orders.');
export const NO_ORDER = failure(404, 'We do not know this order.');

const REGULAR_BUYER = 'asha.rao@example.com';

/** All orders of the person who is logged in, with the payments that have arrived. */
export const ordersOf = ({ visitor, visitors, clock }: ShopRequest): PlacedOrder[] => {
  const { person } = visitor;
  // Fills an empty list only, so orders that are already there are not replaced.
  if (person?.loginId === REGULAR_BUYER && !person.orders.length) person.orders = recentOrders(person, clock);
  // Only unpaid orders are asked about at the gateways. Without a person nothing is marked, since
  // payOrder books the payment for one.
  for (const { orderId, paidAt } of visitor.orders)
    if (person && paidAt === undefined && visitors.gateways.hasPaid(orderId, clock.now(), false))
      payOrder(person, orderId, clock);
  // Read again after the loop, so that it includes what payOrder has changed.
  return visitor.orders;
};

/** Newest first. */
export const subOrdersOf = (request: ShopRequest): { order: PlacedOrder; subOrder: SubOrder }[] =>
  ordersOf(request)
    .toSorted((one, other) => other.placedAt - one.placedAt)
    .flatMap((order) => order.subOrders.map((subOrder) => ({ order, subOrder })))
    .filter(({ subOrder }) => !subOrder.isHidden);

/** In place of "Waiting", which asks to be paid, while the bank has still to confirm. */
const paymentStatus = (order: PlacedOrder, gateways: Gateways) =>
  gateways.isUnderWay(order) ? { subOrderStatus: 'Payment Processing' } : {};

export const orderOperations: ClassicOperations = {
  getMySubOrders: (request) => {
    const { visitor, visitors, fields, clock, origin } = request;
    if (!visitor.person) return LOGIN_FIRST;
    // Sorted and without hidden ones before the page is cut, so completeSize counts what the
    // shopper can really page through.
    const all = subOrdersOf(request);
    const size = Number(fields.viewSize ?? 10);
    // viewIndex counts pages, not entries: page 2 with a size of 10 starts at entry 20.
    const start = Number(fields.viewIndex ?? 0) * size;
    // Taken from all pages, not just this one. The set below names an order once even if several
    // of its sub-orders are listed.
    const expired = all.filter(({ order }) => isExpired(order, clock.now()));
    return {
      data: {
        completeSize: all.length,
        expiredOrders: [...new Set(expired.map(({ order }) => order.orderId))],
        subOrdersList: all.slice(start, start + size).map(({ order, subOrder }) => ({
          ...subOrderSummary(order, subOrder, clock.now(), origin),
          ...paymentStatus(order, visitors.gateways),
        })),
      },
    };
  },

  /** What is on its way or has just arrived. */
  getRecentOrderDetails: (request) => {
    const { visitor, clock, origin } = request;
    if (!visitor.person) return LOGIN_FIRST;
    const now = clock.now();
    // What is not delivered yet counts as delivered now, which gives an age of 0 and keeps it in.
    // A delivery exactly seven days old is out.
    const isRecent = ({ order, subOrder }: { order: PlacedOrder; subOrder: SubOrder }): boolean =>
      order.paidAt !== undefined &&
      now - (historyOf(order, subOrder, now).get('Delivered') ?? now) < 7 * 86_400_000;
    const subOrdersList = subOrdersOf(request)
      .filter(isRecent)
      .map(({ order, subOrder }) => subOrderSummary(order, subOrder, now, origin));
    return { data: { subOrdersList, completeSize: subOrdersList.length } };
  },

  trackSubOrder: (request) => {
    const { fields, clock, origin, visitors } = request;
    // Hidden sub-orders are not found here, as subOrdersOf leaves them out.
    const found = subOrdersOf(request).find(({ subOrder }) => subOrder.subOrderId === fields.subOrderId);
    if (!found) return NO_ORDER;
    const record = trackingRecord(found.order, found.subOrder, clock.now(), origin);
    // The payment state is spread last so that it replaces the subOrderStatus of the record.
    return {
      data: { subOrderDetails: { ...record, ...paymentStatus(found.order, visitors.gateways) } },
    };
  },

  orderDetail: (request) => {
    const { fields, clock, origin, visitors } = request;
    // Goes through ordersOf, so the order is shown with its hidden sub-orders too.
    const order = ordersOf(request).find(({ orderId }) => orderId === fields.orderId);
    if (!order) return NO_ORDER;
    const isPaymentUnderWay = visitors.gateways.isUnderWay(order);
    return { data: { ...orderRecord(order, clock.now(), origin), isPaymentUnderWay } };
  },
};
