import { AnalyticsTracker } from '@/analytics/facade';
import { parseJson } from '@/base/json';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { ThankYouPageParams } from '@/base/routes/payment';
import { Preferences } from '@/config/preferences';
import { cleverTapOrderConfirm, cleverTapTracking } from './engagement';
import { callFbSDKEvent, orderPurchaseAdobeTrack, trackUserType } from './purchase';

const { ORDER_HISTORY_TRACK } = Preferences;

/** Notes that an order is being reported; false when it was before. */
const noteReport = async (orderId: string): Promise<boolean> => {
  const reported = asRecord(parseJson(await Preferences.getItem(ORDER_HISTORY_TRACK), 'ORDER_HISTORY_TRACK'));
  if (reported[orderId]) return false;
  await Preferences.setItem(ORDER_HISTORY_TRACK, JSON.stringify({ ...reported, [orderId]: true }));
  return true;
};

/**
 * Tells all services how an order has ended, given as the server sends it. A purchase is told once, however often its
 * page is opened; a payment that fails again is another failure.
 */
export const reportOrder = async (order: LooseRecord, payment: ThankYouPageParams): Promise<void> => {
  const isPaid = order.isPaymentReceived === true;
  if (isPaid && !(await noteReport(asText(order.orderId)))) return;
  AnalyticsTracker.ThankyouPage(order);
  cleverTapTracking(order, payment);
  orderPurchaseAdobeTrack(order, payment);
  if (!isPaid) return;
  cleverTapOrderConfirm(order, payment);
  trackUserType(order);
  callFbSDKEvent(order);
};
