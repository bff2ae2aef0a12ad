import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { PaymentState } from '../paymentState';

/** Tells that a card begins to pay. Nothing of the card itself is told. */
export const reportCardPayment = (
  method: string,
  form: string,
  { cartResponse }: Pick<PaymentState, 'cartResponse'>,
): void => {
  AdobeAnalyticsTracker.onClickPay(method, cartResponse);
  CDPAnalyticsTracker.cdp_payment(form, CDPUtils.getPaymentTypeSummery(form));
};
