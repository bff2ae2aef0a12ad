/*
 * Turns the state of the payment page into analytics events and hands them to the CleverTap, CDP,
 * Adobe and general trackers. Route parameters give what was fixed when the page opened, while the
 * state and the bill are read through functions at the moment of each event. Small private
 * builders make the shared parts (costs, sums, counts, the chosen way), and the public methods
 * combine them. A caller must therefore change the state first and report afterwards, as
 * PaymentModel.choose does.
 */
import { CDPUtils } from '@/analytics/customerData/records';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { LooseRecord } from '@/base/records';
import type { PayClickedProps, PaymentPageParams } from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { system } from '@/platform/system';
import { addRupees } from '../cart/costs/amounts';
import type { Bill } from './paying/way';
import { type PaymentState, titleOf } from './paymentState';
import type { WayName } from './ways';

const PO = 'PO';
const { Payment_Mode_Selected, Payment_Mode_Option_Selected, PO_Page_Viewed } = AppConstant.CLEVERTAP;

/** Ways that stand above the list. */
const RECOMMENDED: (WayName | '')[] = ['Saved UPI', 'Saved Cards'];

/** Gifts and add-ons of the order, as far as the page was told. */
const countGifts = ({ cartDetails, retryData }: PaymentPageParams): [gifts: number, addOns: number] => {
  // Cart lines win over the order to be retried, even when the list is empty: cartDetails of []
  // gives [0, 0] without a look at retryData.
  if (cartDetails) {
    const lines = cartDetails.flatMap(({ products }) => products);
    // Only isAddOns of exactly "N" makes a gift; another value, or none, counts as an add-on. A
    // line "N" with quantity 2 and a line "Y" with quantity 3 give [2, 3].
    const count = (isGift: boolean) =>
      lines
        .filter(({ isAddOns }) => (isAddOns === 'N') === isGift)
        .reduce((sum, { quantity }) => sum + quantity, 0);
    return [count(true), count(false)];
  }
  // For a retried order the items of the first sub-order are the gifts. Two items with one and two
  // addons give [2, 3]; a gap anywhere on the path gives [0, 0].
  const items = retryData?.orderDetails?.allSubOrders?.[0]?.allOrderItems ?? [];
  return [items.length, items.reduce((sum, { addons = [] }) => sum + addons.length, 0)];
};

/** Discounts are sent below 0, and "nothing" as 0, not as -0. */
const minus = (amount = 0): number => 0 - amount;

/** What the page tells about itself. */
export class PaymentReports {
  /**
   * Counted once in the constructor, because the parameters it comes from do not change while the
   * page lives.
   */
  private readonly counts: [gifts: number, addOns: number];
  /** Whether saved cards were among the options that were told last. */
  private hadSavedCards?: boolean;

  /**
   * `read` and `bill` are functions so that a later event sees the current total, credit and
   * choice, not those at construction.
   */
  constructor(
    private readonly params: PaymentPageParams,
    private readonly read: () => PaymentState,
    private readonly bill: () => Bill & { usedAmount: number },
  ) {
    this.counts = countGifts(params);
  }

  private costs(): LooseRecord {
    // On a retry the delivery fee comes from the order, otherwise from the cart's amounts. Missing
    // amounts are sent as 0, whereas coupon_code is left out altogether when there is no code.
    const { cartAmountDetails, isRetry, retryData } = this.params;
    const { donationAmount, orderShippingTotal, additionalPromoAdjustment, promoCode } =
      cartAmountDetails ?? {};
    // Found by its exact text, so a changed wording would send a convenience_fee of 0.
    const fee = additionalPromoAdjustment?.find(({ promoText }) => promoText === 'Convenience Charge');
    return {
      donation_amount: donationAmount || 0,
      total_delivery_fee: (isRetry ? retryData?.orderDetails?.orderShippingCharge : orderShippingTotal) || 0,
      convenience_fee: fee?.additionalAmount ?? 0,
      ...(promoCode && { coupon_code: promoCode }),
    };
  }

  /** Sums and discounts, as the shopper sees them now. */
  private sums(): LooseRecord {
    // Total and used credit come from the live bill, the coupon from the route. A coupon of 100 is
    // sent as a coupon_discount of -100.
    const { total, usedAmount } = this.bill();
    const coupon = this.params.totalPromoDiscountAmount ?? 0;
    return {
      cart_value: total,
      total_discount: addRupees(coupon, usedAmount),
      coupon_discount: minus(coupon),
      vlr_cash_discount: minus(usedAmount),
      ...this.costs(),
    };
  }

  private counted(): LooseRecord {
    const [total_product_count, total_addon_count] = this.counts;
    return { total_product_count, total_addon_count };
  }

  readonly pageViewed = (): void => {
    // Uses the amounts handed over by the route instead of the live bill, unlike the later events.
    const { total, cartAmountDetails, totalPromoDiscountAmount, vlrUsedAmount = 0 } = this.params;
    // The cart's summary goes before the route's own field, and a 0 in the summary stands, since
    // only a missing value falls through.
    const coupon = cartAmountDetails?.priceSummary?.totalPromoDiscountAmount ?? totalPromoDiscountAmount ?? 0;
    CleverTapTracker.common.pageViewed(PO_Page_Viewed, {
      page_name: PO,
      page_type: PO,
      cart_value: total,
      total_discount: addRupees(coupon, vlrUsedAmount),
      coupon_discount: minus(coupon),
      vlr_cash_discount: minus(this.read().VLRCashView ? vlrUsedAmount : 0),
      ...this.costs(),
      ...this.counted(),
      platform: system,
    });
  };

  /** What can be chosen, once it is known whether the shopper has saved cards; again when these join it. */
  readonly optionsLoaded = (hasSavedCards: boolean): void => {
    const { paymentList } = this.read();
    // The flag begins undefined, so the first call passes with either answer. Calls with false,
    // true, true report twice. Without a list the method returns before it sets the flag, and a
    // later call can still report.
    if (!paymentList || this.hadSavedCards === hasSavedCards) return;
    this.hadSavedCards = hasSavedCards;
    const saved = hasSavedCards ? [{ paymentOption: 'Saved Cards' }] : [];
    const rows = CDPUtils.getPaymentOptions([...saved, ...paymentList]);
    CDPAnalyticsTracker.cdp_payList(this.params.fromScreen ?? AppConstant.CheckOut, rows);
  };

  private choice(): LooseRecord {
    // Saved UPI ids and saved cards are both sent under the common label "Recommended for you";
    // other ways go by their own name.
    const { selectedOptionName } = this.read();
    return {
      page_name: PO,
      page_type: PO,
      ...this.sums(),
      total_product_count: this.counts[0],
      payment_mode: RECOMMENDED.includes(selectedOptionName)
        ? String.Recommended_for_you
        : selectedOptionName,
    };
  }

  /** An option was tapped that leads on: to its form, or to a screen of its own. */
  readonly onOptionSelection = (name: string): void => {
    const { cartResponse } = this.read();
    // The screen name keeps the option's own name, while the Adobe event also gets the title that
    // the shop may have put in its place.
    AnalyticsTracker.setUserScreen(`${FirebaseConstant.Screen_Payment_Type}${name}`);
    const title = titleOf(this.read(), name);
    AdobeAnalyticsTracker.paymentMethodSelected(title, `payment option:${name}`, cartResponse);
  };

  /** A way was chosen. */
  readonly onPressPaymentMethod = (): void =>
    void CleverTapTracker.trackCustomEvent(Payment_Mode_Selected, this.choice());

  /** A bank, a wallet or an app was chosen within it. */
  readonly onPressPaymentMode = (name = ''): void => {
    // For a recommended way the given name is ignored and the way itself is sent, since
    // payment_mode already holds the common label. A saved UPI id thus goes out as "Saved UPI",
    // not as the id.
    const { selectedOptionName } = this.read();
    void CleverTapTracker.trackCustomEvent(Payment_Mode_Option_Selected, {
      ...this.choice(),
      payment_mode_option: RECOMMENDED.includes(selectedOptionName) ? selectedOptionName : name,
    });
  };

  /** The payment begins. */
  readonly checkoutPaymentSelectedTrack = (way: string): void =>
    CDPAnalyticsTracker.cdp_payment(way, CDPUtils.getPaymentTypeSummery(way));

  /** What "Pay Now Clicked" tells; `mode` is the way's own. */
  readonly getClevertapData = (mode: PayClickedProps = {}): PayClickedProps => ({
    ...this.sums(),
    ...this.counted(),
    is_vlr_cash_applied: this.read().VLRCashView,
    currency: AppConstant.INR,
    is_addon_added: this.counts[1] > 0,
    platform: system,
    ...mode,
  });

  /**
   * The fields of `mode` are spread last, so a way to pay can override the common ones.
   */
  readonly cleverTapPayClickedEventCall = (mode: PayClickedProps): void =>
    CleverTapTracker.payment.payClicked(this.getClevertapData(mode));

  readonly cleverTapvlrCashAppliedEventCall = (available_vlr_cash: number): void =>
    CleverTapTracker.payment.vlrCashApplied({ available_vlr_cash, ...this.sums(), ...this.counted() });

  /**
   * `validation_for` is whatever the caller names: showMissing passes the chosen way or "All", and
   * other callers pass codes such as "CC/DC".
   */
  readonly cleverTapValidationCall = (validation_text: string, validation_for: string): void =>
    CleverTapTracker.validations.validationViewed({
      page_name: PO,
      page_type: PO,
      validation_text,
      validation_for,
    });
}
