import { createHash } from 'node:crypto';
import { amountsOf, type Buyer, expiryOf } from '../cart';
import { inRupees } from '../money';
import { type ClassicOperation, type ClassicOperations, failure, type ShopRequest } from '../operation';
import type { PlacedOrder, SubOrder } from '../ordering';
import { historyOf, makeOrder, payOrder, recentOrders } from '../orders';
import { orderRecord, subOrderSummary, trackingRecord } from './orderRecords';

const LOGIN_FIRST = failure(401, 'Please log in to see your orders.');
const NO_ORDER = failure(404, 'We do not know this order.');

const STORE_CREDIT = 'EXT_VLR_WALLET';
const REGULAR_BUYER = 'asha.rao@example.com';

/** All orders of the person who is logged in. */
const ordersOf = ({ visitor, clock }: ShopRequest): PlacedOrder[] => {
  const { person } = visitor;
  if (person?.loginId === REGULAR_BUYER && !person.orders.length) person.orders = recentOrders(person, clock);
  return visitor.orders;
};

/** Newest first. */
const subOrdersOf = (request: ShopRequest): { order: PlacedOrder; subOrder: SubOrder }[] =>
  ordersOf(request)
    .toSorted((one, other) => other.placedAt - one.placedAt)
    .flatMap((order) => order.subOrders.map((subOrder) => ({ order, subOrder })));

/** Why the cart cannot be ordered as it is; "" when it can. */
const obstacle = ({ visitor, clock }: ShopRequest): string => {
  const { cart, person } = visitor;
  const expiry = expiryOf(cart, clock);
  if (!cart.length) return 'Your cart is empty.';
  if (cart.some(({ booking }) => !booking)) return 'Please choose a delivery date for every gift.';
  if (expiry.isNear && !expiry.seconds)
    return 'The delivery slot of a gift has passed. Please choose another one.';
  const isKnown = (addressId: string) => person?.addresses.some(({ id }) => id === addressId);
  return cart.every(({ addressId }) => isKnown(addressId)) ? '' : 'Please choose an address for every gift.';
};

const createOrder: ClassicOperation = (request) => {
  const { visitor, fields, clock } = request;
  const buyer: Buyer | undefined = visitor.person;
  if (!buyer) return LOGIN_FIRST;
  const reason = obstacle(request);
  if (reason) return failure(400, reason);
  ordersOf(request);

  // A coupon code among the fields says that the shopper gives the bank's offer up.
  const amounts = amountsOf(buyer.cart, fields.promoCode ? '' : buyer.couponCode, buyer);
  // Store credit beside a gateway comes as a second id.
  const gateway = request.all('checkOutPaymentId')[0] ?? '';
  const wished = Math.round(Number(fields[`amount_${STORE_CREDIT}`] ?? 0) * 100);
  const credit = Math.max(0, Math.min(wished, buyer.credit, amounts.total));
  const toPay = amounts.total - credit;
  if (gateway === STORE_CREDIT && toPay) return failure(400, 'Your store credit does not cover this order.');

  const order = makeOrder(buyer, buyer.cart, { amounts, placedAt: clock.now(), gateway, credit });
  const { orderId } = order;
  Object.assign(buyer, {
    orders: [...buyer.orders, order],
    cart: [],
    couponCode: '',
    donates: false,
    takesCarryBag: false,
  });
  if (!toPay) payOrder(buyer, orderId, clock);
  return {
    orderId,
    checkOutPaymentId: gateway,
    data: { orderId, TxnId: `T${orderId}`, processAmount: inRupees(toPay), productInfo: 'Gift order' },
    hashDetails: {
      hash: createHash('sha512').update(`${orderId}|${toPay}`).digest('hex'),
      udf1: buyer.partyId,
    },
    OrderPaymentService: { amountToPay: toPay, rpayOrderId: `order_${orderId}` },
  };
};

export const orderOperations: ClassicOperations = {
  createOrder,

  getMySubOrders: (request) => {
    const { visitor, fields, clock, origin } = request;
    if (!visitor.person) return LOGIN_FIRST;
    const all = subOrdersOf(request);
    const size = Number(fields.viewSize ?? 10);
    const start = Number(fields.viewIndex ?? 0) * size;
    const isExpired = ({ order, subOrder }: (typeof all)[number]) =>
      historyOf(order, subOrder, clock.now()).has('Expired');
    return {
      data: {
        completeSize: all.length,
        expiredOrders: [...new Set(all.filter(isExpired).map(({ order }) => order.orderId))],
        subOrdersList: all
          .slice(start, start + size)
          .map(({ order, subOrder }) => subOrderSummary(order, subOrder, clock.now(), origin)),
      },
    };
  },

  /** What is on its way or has just arrived. */
  getRecentOrderDetails: (request) => {
    const { visitor, clock, origin } = request;
    if (!visitor.person) return LOGIN_FIRST;
    const now = clock.now();
    const isRecent = ({ order, subOrder }: { order: PlacedOrder; subOrder: SubOrder }): boolean =>
      order.paidAt !== undefined &&
      now - (historyOf(order, subOrder, now).get('Delivered') ?? now) < 7 * 86_400_000;
    const subOrdersList = subOrdersOf(request)
      .filter(isRecent)
      .map(({ order, subOrder }) => subOrderSummary(order, subOrder, now, origin));
    return { data: { subOrdersList, completeSize: subOrdersList.length } };
  },

  trackSubOrder: (request) => {
    const { fields, clock, origin } = request;
    const found = subOrdersOf(request).find(({ subOrder }) => subOrder.subOrderId === fields.subOrderId);
    if (!found) return NO_ORDER;
    return { data: { subOrderDetails: trackingRecord(found.order, found.subOrder, clock.now(), origin) } };
  },

  orderDetail: (request) => {
    const { fields, clock, origin } = request;
    const order = ordersOf(request).find(({ orderId }) => orderId === fields.orderId);
    return order ? { data: orderRecord(order, clock.now(), origin) } : NO_ORDER;
  },
};
