import { AnalyticsTracker } from '@/analytics/facade';
import { asText, type LooseRecord } from '@/base/records';
import { openPayments } from '@/store/openPayments';
import { cleverTapOrderConfirm, cleverTapTracking } from './engagement';
import { callFbSDKEvent, orderPurchaseAdobeTrack, trackUserType } from './purchase';

/**
 * Tells all services how a payment of this phone has ended, given the order as the server sends it. A purchase is told
 * once, whoever hears of it first; a payment that fails again is another failure.
 */
export const reportOrder = async (order: LooseRecord): Promise<void> => {
  const isPaid = order.isPaymentReceived === true;
  const payment = await (isPaid ? openPayments.take : openPayments.find)(asText(order.orderId));
  if (!payment) return;
  AnalyticsTracker.ThankyouPage(order);
  cleverTapTracking(order, payment.thanks);
  orderPurchaseAdobeTrack(order, payment);
  if (!isPaid) return;
  cleverTapOrderConfirm(order, payment.thanks);
  trackUserType(order);
  callFbSDKEvent(order);
};
