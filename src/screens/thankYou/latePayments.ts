import { asRecord, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { orderDetail } from '@/network/operations/orders';
import { openPayments } from '@/store/openPayments';
import { reportPayment, untilAnswered } from '../payment/paying/confirming';
import { reportOrder } from './reports/reportOrder';

const loadOrder = async (orderId: string): Promise<LooseRecord | undefined> => {
  const reply = await untilAnswered(() => orderDetail({ orderId }));
  return isSuccess(reply) ? asRecord(reply.data) : undefined;
};

/**
 * How an order stands, as the server sends it. That it is not paid counts only once the server has heard all that the
 * app knows of the payment; until then there is no answer.
 */
export const askForOrder = async (orderId: string): Promise<LooseRecord | undefined> => {
  const order = await loadOrder(orderId);
  if (order?.isPaymentReceived === true) return order;
  const payment = await openPayments.find(orderId);
  if (!payment?.answer) return order;
  const hasHeard = await untilAnswered(() => reportPayment(payment));
  return hasHeard && loadOrder(orderId);
};

/** Reports the payments that were confirmed while nobody was looking at their thank-you page. */
export const followPayments = async (): Promise<void> => {
  for (const { orderId } of await openPayments.list()) {
    const order = await askForOrder(orderId);
    if (order?.isPaymentReceived === true) await reportOrder(order);
  }
};
