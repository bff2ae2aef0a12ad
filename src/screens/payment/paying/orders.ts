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
  /** The order had been paid before, as far as the shop knows by now. */
  | { kind: 'paid'; orderId: string }
  /** The cart is empty: it has become an order whose number nobody here knows, unless somebody has emptied it. */
  | { kind: 'exists'; why: string }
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

/** Also when a bank has still to confirm it. */
export const isPaid = async (orderId: string): Promise<boolean> => {
  const reply = await orderDetail({ orderId });
  const { isPaymentReceived, isPaymentUnderWay } = asRecord(reply.data);
  return isSuccess(reply) && (isPaymentReceived === true || isPaymentUnderWay === true);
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
  const madeId = orderId || retryOrderId;
  if (isReady) return { kind: 'made', orderId: madeId, reply };
  if (madeId && (await isPaid(madeId))) return { kind: 'paid', orderId: madeId };
  if (orderId && !retryOrderId) return { kind: 'unpaid', orderId };
  const why = asText(reply.errorMessage);
  if (!retryOrderId && (await isCartOrdered(reply))) return { kind: 'exists', why };
  return { kind: 'refused', why };
};

const readSum = (sum: unknown): number =>
  sum === '' || sum === null || sum === undefined ? Number.NaN : Number(sum);

/** The sum in a link into a UPI app: "pa=shop@bank&am=149.00". */
const sumInLink = (link: unknown): string => /^(?!https?:)(?:.*&)?am=([^&]*)/i.exec(asText(link))?.[1] ?? '';

/** What the gateway is going to take, in whole paise: 0 for an order that is paid, nothing when the reply does not say. */
export const chargeOf = ({
  OrderPaymentService,
  data,
  payment,
  checkOutPaymentId,
}: ServerResponse): number | undefined => {
  const { amountToPay } = asRecord(checkOutPaymentId === AppConstant.RPAY ? OrderPaymentService : undefined);
  const { amount, redirectURL } = asRecord(payment);
  const inRupees = [asRecord(data).processAmount, amount, sumInLink(redirectURL)];
  const paise = [readSum(amountToPay), ...inRupees.map((sum) => Math.round(readSum(sum) * 100))];
  const named = paise.filter((sum) => !Number.isNaN(sum));
  return named.find(Boolean) ?? named[0];
};
