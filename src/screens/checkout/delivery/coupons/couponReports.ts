/*
 * Passes on what happens with coupons to the analytics services, each of which hears of different
 * steps. The cart's lines and facts come from the page's shared reports and the delivery day from
 * the store, both read at the moment of the report.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { String } from '@/config/texts';
import store from '@/store/store';
import type { DeliveryReports } from '../reports';

const COUPON = 'Coupon Code';
const FAILED = 'checkout:error coupon';

/**
 * A function and not a constant, because the shopper may choose another day while the page is
 * open.
 */
const selectedDay = (): string => store.getState().pdp.selectedDeliveryDate;

/** What the shopper does with coupons. */
export class CouponReports {
  constructor(private readonly reports: DeliveryReports) {}

  fieldEntered = (): void => {
    AdobeAnalyticsTracker.enterCouponCode('checkout:enter coupon', this.reports.lines(), selectedDay());
    CleverTapTracker.deliveryScreen.couponClicked(this.reports.facts());
  };

  /** "Apply" was pressed without a code; the one service hears only of the second time. */
  codeMissing = (isAgain: boolean): void => {
    // Sent without lines, unlike the other reports on coupons; the validation message below goes
    // out each time.
    if (isAgain) AdobeAnalyticsTracker.enterCouponCode(FAILED, []);
    this.reports.validationShown(String.Please_Enter_Coupon_Code, COUPON);
  };

  codeSent = (code: string): void => CDPAnalyticsTracker.cdp_promoCode(code);

  /** Also one that saves nothing on this order. */
  accepted = (code: string): void => {
    const lines = this.reports.lines();
    AdobeAnalyticsTracker.enterCouponCode('checkout:coupon success', lines, selectedDay(), code);
    CleverTapTracker.deliveryScreen.couponApplied(this.reports.facts());
  };

  /**
   * The validation report carries one fixed text for any refusal. Only a refusal with a reason is
   * also reported with its code.
   */
  refused = (code: string, hasReason: boolean): void => {
    this.reports.validationShown(String.Coupon_does_not_exist_Please_enter_a_valid_Coupon_Code, COUPON);
    if (hasReason) AdobeAnalyticsTracker.couponCodeError(code, FAILED, this.reports.lines(), selectedDay());
  };
}
