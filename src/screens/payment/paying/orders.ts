import { asNumber, asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { fetchCartCount } from '@/network/operations/cart';
import { orderDetail } from '@/network/operations/orders';
import { creteOrderId, initiateRelayPayment, retryRelayPayment } from '@/network/operations/payment';
import type { RequestParams } from '@/network/urls';
import { untilAnswered } from './confirming';
import type { MadeOrder } from './way';

/** What has become of an order that was sent. */
export type OrderOutcome =
  | ({ kind: 'made' } & MadeOrder)
  /** The order stands, but not how it is paid. */
  | { kind: 'unpaid'; orderId: string }
  /** The order had been paid before. */
  | { kind: 'paid'; orderId: string }
  /** The cart has become an order whose number nobody here knows. */
  | { kind: 'exists' }
  | { kind: 'refused'; why: string };

const readClassic = (reply: ServerResponse) => ({
  isReady: isSuccess(reply),
  orderId: asText(reply.orderId) || asText(asRecord(reply.data).orderId),
});

const readRelay = ({ payment, order }: ServerResponse) => ({
  isReady: asText(asRecord(payment).redirectURL) !== '',
  orderId: asText(asRecord(order).orderId),
});

const send = (gateway: string, form: RequestParams, retryOrderId: string): Promise<ServerResponse> => {
  if (gateway !== AppConstant.RELAY) return creteOrderId(form, retryOrderId);
  return retryOrderId ? retryRelayPayment({ ...form, orderId: retryOrderId }) : initiateRelayPayment(form);
};

/** Milliseconds in which the cart may be counted. */
const LONGEST_COUNT = 15_000;

/** An order empties the cart, also one whose request had seemed lost. */
const isCartOrdered = async (refusal: ServerResponse): Promise<boolean> => {
  // Without a network nothing was sent; without a login the cart is somebody else's.
  if (!Object.keys(refusal).length || AppConstant.AUTH_ERROR.includes(Number(refusal.status))) return false;
  const reply = await untilAnswered(fetchCartCount, LONGEST_COUNT);
  const gifts = isSuccess(reply) ? asNumber(asRecord(reply.data).carttotalquantity, Number.NaN) : Number.NaN;
  // It could not be counted right after the request either: as long as nobody can say, the order may stand.
  return refusal.orderCreated === true ? !(gifts > 0) : gifts === 0;
};

const isPaid = async (orderId: string): Promise<boolean> => {
  const reply = await orderDetail({ orderId });
  return isSuccess(reply) && asRecord(reply.data).isPaymentReceived === true;
};

/**
 * Makes the order, or bills one anew that stands already. After a failure the server is asked what has happened: no
 * order is made twice, and none is paid twice.
 */
export const placeOrder = async (
  gateway: string,
  form: RequestParams,
  retryOrderId: string,
): Promise<OrderOutcome> => {
  const reply = await send(gateway, form, retryOrderId);
  const { isReady, orderId } = (gateway === AppConstant.RELAY ? readRelay : readClassic)(reply);
  if (isReady) return { kind: 'made', orderId: orderId || retryOrderId, reply };
  if (retryOrderId && (await isPaid(retryOrderId))) return { kind: 'paid', orderId: retryOrderId };
  if (orderId && !retryOrderId) return { kind: 'unpaid', orderId };
  if (!retryOrderId && (await isCartOrdered(reply))) return { kind: 'exists' };
  return { kind: 'refused', why: asText(reply.errorMessage) };
};

/** The sum in a link into a UPI app: "pa=shop@bank&am=149.00". */
const sumInLink = (link: unknown): string => /^(?!https?:)(?:.*&)?am=([^&]*)/i.exec(asText(link))?.[1] ?? '';

/** What the gateway is going to take, in whole paise; nothing when the reply does not say. */
export const chargeOf = ({
  OrderPaymentService,
  data,
  payment,
  checkOutPaymentId,
}: ServerResponse): number | undefined => {
  const paise = checkOutPaymentId === AppConstant.RPAY && asNumber(asRecord(OrderPaymentService).amountToPay);
  const { amount, redirectURL } = asRecord(payment);
  const rupees =
    asNumber(asRecord(data).processAmount) || asNumber(amount) || asNumber(sumInLink(redirectURL));
  return paise || Math.round(rupees * 100) || undefined;
};
