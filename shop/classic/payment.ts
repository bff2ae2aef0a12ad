import { createHash } from 'node:crypto';
import { POPULAR_BANKS } from '../banks';
import { amountsOf, type Buyer, expiryOf } from '../cart';
import { findCoupon } from '../coupons';
import type { Gateways } from '../gateways';
import { inRupees } from '../money';
import { type ClassicOperation, type ClassicOperations, failure, type ShopRequest } from '../operation';
import { freeCredit, isCreditLeftFor, isExpired, makeOrder, payOrder } from '../orders';
import type { Amounts, PlacedOrder } from '../orderTypes';
import { orderRecord } from './orderRecords';
import { LOGIN_FIRST, NO_ORDER, ordersOf } from './orders';
import { bankOf } from './paymentCards';

const STORE_CREDIT = 'EXT_VLR_WALLET';
const RAZORPAY = 'EXT_RPAY';
const PAYU = 'EXT_PAYU';

const GATEWAYS = {
  defaultGateway: RAZORPAY,
  CC: RAZORPAY,
  DC: RAZORPAY,
  IC: PAYU,
  NB: RAZORPAY,
  UPI: RAZORPAY,
  WLT: PAYU,
};

const optionRows = (origin: string, wallets: string) => {
  const signs = `${origin}/pictures/payment`;
  const bank = `${signs}/net-banking`;
  const walletRow = (paymentOption: string, paymentMethodId: string, bankCode = '') => ({
    paymentOption,
    logoUrl: `${signs}/${paymentOption.toLowerCase()}`,
    paymentType: 'WALLET',
    paymentMethodId,
    bankCode,
    walletApp: paymentOption.toLowerCase().replace(' ', ''),
  });
  return [
    { paymentOption: 'UPI', logoUrl: null, paymentType: 'UPI' },
    { paymentOption: 'Credit/Debit Card', logoUrl: null, paymentType: 'CARD' },
    {
      paymentOption: 'Net Banking',
      logoUrl: null,
      paymentType: 'NB',
      options: POPULAR_BANKS.map(({ code, name }) => ({
        paymentOption: name,
        bankCode: code,
        bankName: name,
        logoUrl: bank,
        newLogoUrl: bank,
      })),
    },
    { paymentOption: 'Buy Now Pay Later', logoUrl: null, paymentType: 'BNPL' },
    { paymentOption: 'Pay Later(Lazy Pay)', logoUrl: null, paymentType: 'LAZYPAY' },
    walletRow('Paytm', 'EXT_PAYTM'),
    walletRow('Mobikwik', 'EXT_MBKWK'),
    walletRow('Ola Money', PAYU, 'OLAM'),
    walletRow('Freecharge', wallets, wallets === PAYU ? 'FREC' : 'freecharge'),
  ];
};

/** Why the cart cannot be ordered as it is; "" when it can. */
export const obstacle = ({ visitor, clock }: ShopRequest): string => {
  const { cart, person } = visitor;
  const expiry = expiryOf(cart, clock);
  if (!cart.length) return 'Your cart is empty.';
  if (cart.some(({ booking }) => !booking)) return 'Please choose a delivery date for every gift.';
  if (expiry.isNear && !expiry.seconds)
    return 'The delivery slot of a gift has passed. Please choose another one.';
  const isKnown = (addressId: string) => person?.addresses.some(({ id }) => id === addressId);
  return cart.every(({ addressId }) => isKnown(addressId)) ? '' : 'Please choose an address for every gift.';
};

const TOO_LATE = failure(
  400,
  'The delivery time of this order has passed. Please order the gift again, for another time.',
);
const PAID = failure(400, 'This order is paid already.');
const UNDER_WAY = failure(
  400,
  'Your bank has still to confirm the payment of this order. Please do not pay again.',
);

/** How an order is to be paid: the gateway and the part in store credit, which comes as a second id beside it. */
const readPayment = (request: ShopRequest, buyer: Buyer, { total }: Amounts) => {
  const gateway = request.all('checkOutPaymentId')[0] ?? '';
  const wished = Math.round(Number(request.fields[`amount_${STORE_CREDIT}`] ?? 0) * 100);
  const credit = Math.max(0, Math.min(wished, freeCredit(buyer, request.visitors.gateways), total));
  const isCovered = gateway !== STORE_CREDIT || credit === total;
  return { gateway, credit, toPay: total - credit, isCovered };
};

const NOT_COVERED = failure(400, 'Your store credit does not cover this order.');

/**
 * The code of a coupon says that the shopper gives a bank's offer up. On the orchestrated road a saved card always sends it,
 * and a sum below the full one says that the offer holds.
 */
const isOfferGivenUp = ({ promoCode, totalAmtExclDiscount: full, ...fields }: ShopRequest['fields']) =>
  Boolean(promoCode) && !(Number(fields.amount_EXT_RELAY) < Number(full || 0));

/** Why an order cannot be paid so: its coupon is for another bank. Nothing of UPI ids and wallets says whose they are. */
const findOtherBank = (fields: ShopRequest['fields'], { couponCode }: Amounts) => {
  const { bank } = findCoupon(couponCode) ?? {};
  const code = bank && bankOf(fields);
  if (code === undefined || [bank?.card, bank?.netBanking, bank?.otherNetBanking].includes(code))
    return undefined;
  return failure(400, `Your coupon is for ${bank?.name} alone. Please pay by it, or without the coupon.`);
};

/** What an app needs to have an order paid. */
const bill = ({ orderId, gateway }: PlacedOrder, toPay: number, buyer: Buyer, gateways: Gateways) => {
  const reference = gateways.bill(orderId, toPay, () => isCreditLeftFor(buyer, orderId, gateways));
  return {
    orderId,
    checkOutPaymentId: gateway,
    data: { orderId, TxnId: reference, processAmount: inRupees(toPay), productInfo: 'Gift order' },
    hashDetails: {
      hash: createHash('sha512').update(`${reference}|${toPay}`).digest('hex'),
      udf1: buyer.partyId,
    },
    OrderPaymentService: { amountToPay: toPay, rpayOrderId: `order_${reference}` },
  };
};

export const createOrder: ClassicOperation = (request) => {
  const { visitor, visitors, fields, clock } = request;
  const buyer: Buyer | undefined = visitor.person;
  if (!buyer) return LOGIN_FIRST;
  const reason = obstacle(request);
  if (reason) return failure(400, reason);
  ordersOf(request);

  const amounts = amountsOf(buyer.cart, isOfferGivenUp(fields) ? '' : buyer.couponCode, buyer);
  const refusal = findOtherBank(fields, amounts);
  if (refusal) return refusal;
  const { gateway, credit, toPay, isCovered } = readPayment(request, buyer, amounts);
  if (!isCovered) return NOT_COVERED;
  const order = makeOrder(buyer, buyer.cart, { amounts, placedAt: clock.now(), gateway, credit });
  Object.assign(buyer, {
    orders: [...buyer.orders, order],
    cart: [],
    couponCode: '',
    donates: false,
    takesCarryBag: false,
    sender: undefined,
    lastSender: { ...buyer.lastSender, ...buyer.sender },
  });
  if (!toPay) payOrder(buyer, order.orderId, clock);
  return bill(order, toPay, buyer, visitors.gateways);
};

/**
 * Asks the companies whether they have taken the money for an order, which is paid then, whoever tells of it: the buyer's
 * login may have ended at the bank.
 */
export const settle = ({ visitors, clock }: ShopRequest, orderId = ''): void => {
  const buyer = visitors.people.findBuyer(orderId);
  if (buyer && visitors.gateways.hasPaid(orderId, clock.now(), true)) payOrder(buyer, orderId, clock);
};

/** An order that can still be paid. Before anybody pays again, the shop asks the companies what they have taken. */
const findUnpaid = (request: ShopRequest, orderId = ''): PlacedOrder | undefined => {
  const { visitor, visitors, clock } = request;
  ordersOf(request);
  settle(request, orderId);
  const order = visitor.orders.find((known) => known.orderId === orderId);
  // Money that a bank has still to confirm must not be paid twice.
  if (!order || order.paidAt !== undefined || visitors.gateways.isUnderWay(order)) return undefined;
  return isExpired(order, clock.now()) ? undefined : order;
};

/** Why nobody can pay for an order that `findUnpaid` has not found. */
const whyNot = ({ visitor, visitors }: ShopRequest, orderId = '') => {
  const order = visitor.orders.find((known) => known.orderId === orderId);
  if (!order) return NO_ORDER;
  if (order.paidAt !== undefined) return PAID;
  return visitors.gateways.isUnderWay(order) ? UNDER_WAY : TOO_LATE;
};

export const retryPayment: ClassicOperation = (request) => {
  const { visitor, visitors, fields, clock } = request;
  const buyer: Buyer | undefined = visitor.person;
  if (!buyer) return LOGIN_FIRST;
  const order = findUnpaid(request, fields.orderId);
  if (!order) return whyNot(request, fields.orderId);

  const { couponCode, couponSaving, total } = order.amounts;
  const isOfferLost = isOfferGivenUp(fields) && findCoupon(couponCode)?.bank !== undefined;
  const amounts = isOfferLost
    ? { ...order.amounts, couponCode: '', couponSaving: 0, total: total + couponSaving }
    : order.amounts;
  const refusal = findOtherBank(fields, amounts);
  if (refusal) return refusal;
  const { gateway, credit, toPay, isCovered } = readPayment(request, buyer, amounts);
  if (!isCovered) return NOT_COVERED;
  const changed = { ...order, amounts, gateway, credit };
  buyer.orders = buyer.orders.map((known) => (known === order ? changed : known));
  if (!toPay) payOrder(buyer, order.orderId, clock);
  return bill(changed, toPay, buyer, visitors.gateways);
};

/** The token of a payment link is the order's number in another writing. */
const readToken = (token = ''): string => Buffer.from(token, 'base64url').toString();

/** The order that a report of a gateway is about; a shopper who turned back sends its bare number. */
const reportedOrder = ({ fields, body, visitors }: ShopRequest): string => {
  const reference = fields.razorpay_order_id?.replace(/^order_/, '') ?? fields.txnid ?? fields.ORDERID ?? '';
  return (
    visitors.gateways.orderOf(reference) || (/"orderId":"(\w+)"/.exec(body)?.[1] ?? body.replaceAll('"', ''))
  );
};

export const paymentOperations: ClassicOperations = {
  getPaymentGatewaysAndKey: () => ({
    data: { payuKey: 'local-payu', rpayKey: 'local-razorpay', APP_PAYMENT_GATEWAY: GATEWAYS },
  }),

  paymentMethods: ({ fields, origin }) => ({ data: optionRows(origin, fields.WLT ?? PAYU) }),

  getPayuHashDetails: ({ fields }) => ({
    data: { hash: createHash('sha512').update(`${fields.command}|${fields.var1}`).digest('hex') },
  }),

  createOrder,
  retryPayment,

  getRetryOrderInfo: (request) => {
    const { visitor, fields, clock, origin } = request;
    if (!visitor.person) return LOGIN_FIRST;
    const orderId = fields.orderId ?? readToken(fields.encryptedData);
    const order = findUnpaid(request, orderId);
    if (!order) return whyNot(request, orderId);
    return {
      data: {
        isValidRetry: true,
        orderId,
        amount: inRupees(order.amounts.total),
        orderSavedAmount: inRupees(order.amounts.couponSaving),
        totalPromoDiscountAmount: inRupees(order.amounts.couponSaving),
        orderDetails: orderRecord(order, clock.now(), origin),
      },
    };
  },

  storePaymentGatewayResponse: (request) => {
    settle(request, reportedOrder(request));
    return {};
  },
};
