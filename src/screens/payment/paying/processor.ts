import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { logError } from '@/base/errorLog';
import { ordersMade, payments } from '@/base/payments';
import { asRecord } from '@/base/records';
import type { PayClickedProps, ThankYouPageParams } from '@/base/routes/payment';
import { waitAtMost } from '@/base/waitAtMost';
import type { ToastKind } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { getCartExpiryDetails } from '@/network/operations/cart';
import { noteLoginEnd } from '@/network/relogin';
import { keepDraftsOfGifts } from '@/store/drafts';
import { openPayments } from '@/store/openPayments';
import { clearTimerDetails } from '@/utils/systemCalls';
import { amountText } from '../views/amountText';
import { findNetwork } from './confirming';
import { readContact } from './contact';
import { STORE_CREDIT } from './forms';
import { leavePayment } from './moveOn';
import { chargeOf, type OrderOutcome, placeOrder } from './orders';
import type { Attempt, Bill, Payment, PaymentWay } from './way';

/** How far an attempt has come. While the shopper is "paying", the checkout lies over the page. */
export type PaymentStep = 'checking' | 'ordering' | 'paying' | 'confirming';

/** What a screen does for the payment that it starts. */
export interface PayingScreen {
  navigation: ScreenNavigation;
  /** What stands on the screen now. */
  bill(): Bill;
  /**
   * How far the payment of so many rupees is; nothing when it is over. While there is a step the screen takes no presses,
   * and back does nothing.
   */
  showStep(step?: PaymentStep, amount?: number): void;
  /** The way is not complete. */
  showMissing(notice: string): void;
  /** The delivery slot of the cart has passed. */
  showExpiry(): void;
  /** Whether the shopper pays in full, without the bank's discount. */
  askAboutOffer(bill: Bill, choice: string): Promise<boolean>;
  /** An order stands and is not paid: the next press pays it, whatever the way. `toPay`: it costs something else. */
  keepOrder(orderId: string, toPay?: number): void;
  /** Cart, coupon or store credit have changed elsewhere: the screen shows what is to be paid now. */
  renewBill(): Promise<void>;
  payClicked(mode: PayClickedProps): void;
  say(kind: ToastKind, text: string, more?: string): void;
}

const LONGEST_LOOK = 5000;

/** In a browser it comes over the network, which may be gone after the payment. */
const fetchThankYouPage = () => waitAtMost('thank-you page', import('../../thankYou/ThankYouPageScreen'));

/** The thank-you page tells its trackers how the order was paid. */
export const keepLabels = (method: string, gateway: string): void => {
  Preferences.setItem(Preferences.PAYMENT_METHOD, method);
  Preferences.setItem(Preferences.PAYMENT_GATEWAY, gateway);
};

/** The delivery slot of the cart has passed: neither is it ordered, nor does a screen open to pay for it. */
export const hasExpired = async (): Promise<boolean> => {
  // The server looks again when it makes the order, so nobody has to wait for long.
  const reply = await waitAtMost('cart expiry', getCartExpiryDetails(), LONGEST_LOOK);
  const { nearToExpiry, expiryInSec } = asRecord(reply?.cartExpiryDetails);
  return nearToExpiry === true && expiryInSec === 0;
};

/** Of the orchestrated road only the engagement service hears, and of a new card there nobody. */
const reportFailure = (outcome: OrderOutcome, { gateway, reports }: Payment): void => {
  const { CREATE_ORDER_FAIL, CREATE_ORDER_ISSUE } = FirebaseConstant;
  const event = outcome.kind === 'refused' ? CREATE_ORDER_ISSUE : CREATE_ORDER_FAIL;
  const isRelay = gateway === AppConstant.RELAY;
  const {
    failedOn,
    page,
    failure = isRelay ? AppConstant.Relay_payment_fail : page ? event : failedOn,
  } = reports;
  if (isRelay && failedOn === 'CC') return;
  CleverTapTracker.cleverTapValidationCallForErrrMsg({
    page_name: page ?? 'PO',
    page_type: page ?? 'PO',
    validation_for: failure,
  });
  if (!isRelay) AnalyticsTracker.creteOrderFailed(event, failedOn);
};

/** What the thank-you page is opened with. */
const thanksFor = (
  orderId: string,
  { payType, thanks }: Partial<Payment>,
  { amount, isFromPNCCard, VLRCashView, usedAmount }: Attempt,
): ThankYouPageParams => ({
  orderId,
  total: amount,
  payType,
  isFromPNCCard,
  VLRCashView,
  usedAmount,
  ...thanks,
});

/** The app may be closed before the payment is confirmed. */
const followLater = (orderId: string, payment: Payment, attempt: Attempt): Promise<void> =>
  openPayments.add({
    orderId,
    gateway: payment.gateway,
    // There the back end learns nothing from the app, and has to ask the gateway.
    answer: payment.gateway === AppConstant.RELAY ? {} : undefined,
    thanks: thanksFor(orderId, payment, attempt),
  });

/** Holds a payment from the press to its outcome. Each screen that pays has one, and each has one attempt at a time. */
export class PaymentProcessor {
  private isBusy = false;

  constructor(private readonly screen: PayingScreen) {}

  /** Pays once what the screen shows at this moment; a press during an attempt does nothing. */
  readonly pay = async (way: PaymentWay): Promise<void> => {
    if (this.isBusy) return;
    this.isBusy = true;
    const end = payments.begin();
    this.screen.showStep('checking');
    try {
      await this.prepare(way, this.screen.bill());
    } catch (error) {
      logError('pay', error);
      this.screen.say('error', String.some_thing_went_wrong);
    } finally {
      this.isBusy = false;
      end();
      this.screen.showStep();
    }
  };

  /** All that may still stop the attempt, before anything is ordered. */
  private async prepare(way: PaymentWay, bill: Bill): Promise<void> {
    const hasLoginEnded = noteLoginEnd();
    const missing = await way.findMissing();
    if (missing !== undefined) return this.screen.showMissing(missing);
    if (!bill.retryOrderId && (await hasExpired())) return this.screen.showExpiry();
    // Whoever has been led elsewhere by now, as by a notification, neither orders nor answers a question here.
    if (!this.screen.navigation.isFocused()) return;

    const choice = bill.BankCodeParams ? way.losesOffer?.(bill.BankCodeParams) : undefined;
    const isWithoutOffer = choice !== undefined;
    if (isWithoutOffer && !(await this.screen.askAboutOffer(bill, choice))) return;
    const amount = isWithoutOffer ? Number(bill.withOutDiscountTotal) : bill.total;
    const attempt = { ...bill, amount, isWithoutOffer, payer: await readContact() };
    const payment = await way.pay(attempt);
    // By now the cart may be that of the next shopper, who has logged in in another tab.
    if (hasLoginEnded()) throw new Error('The login has ended.');
    await this.order(payment, attempt);
  }

  private async order(payment: Payment, attempt: Attempt): Promise<void> {
    const { screen } = this;
    screen.showStep('ordering', attempt.amount);
    payment.reports.begin?.();
    if (payment.reports.labels) keepLabels(...payment.reports.labels);
    const outcome = await placeOrder(payment.gateway, payment.form, attempt.retryOrderId);
    if (outcome.kind !== 'refused') {
      clearTimerDetails();
      // The gifts of the cart have gone with it, but for an older order.
      if (!attempt.retryOrderId) {
        keepDraftsOfGifts(() => false);
        ordersMade.tell();
      }
    }
    if (outcome.kind !== 'made') {
      reportFailure(outcome, payment);
      if (payment.reports.isRefusalClicked) screen.payClicked(payment.reports.mode ?? {});
    }
    switch (outcome.kind) {
      case 'made':
        return this.collect(payment, attempt, outcome);
      case 'paid':
        // By store credit, unless it was another try, which is followed already.
        if (!payment.collect || !attempt.retryOrderId) await followLater(outcome.orderId, payment, attempt);
        return this.finish(outcome.orderId, payment, attempt);
      case 'exists':
        if (outcome.why) screen.say('infoToast', outcome.why, 'Gifts that you have ordered are listed here.');
        else screen.say('error', String.some_thing_went_wrong, 'Please see here how your order stands.');
        return leavePayment(screen.navigation, 'MyOrderPage', { from: AppConstant.PAYMENT });
      case 'unpaid':
        screen.keepOrder(outcome.orderId);
        return screen.say('error', String.some_thing_went_wrong, 'Nothing was paid. Please try again.');
      case 'refused':
        if (await this.renewBill()) return this.sayNewAmount(outcome.why);
        return screen.say('error', String.some_thing_went_wrong, outcome.why || 'Please try again.');
    }
  }

  /** Gives whether something else is to be paid now, if only by store credit. */
  private async renewBill(): Promise<boolean> {
    const before = this.screen.bill();
    await waitAtMost('renewBill', this.screen.renewBill());
    const { total, usedAmount } = this.screen.bill();
    return total !== before.total || (total === 0 && usedAmount !== before.usedAmount);
  }

  private sayNewAmount(why = ''): void {
    const { total, usedAmount = 0 } = this.screen.bill();
    // What the server has said of store credit is no longer true when that pays everything.
    const advice = (total && why) || 'Nothing was paid. Please look at it again.';
    this.screen.say('infoToast', `The amount has changed to ${amountText(total || usedAmount)}`, advice);
  }

  private async collect(
    payment: Payment,
    attempt: Attempt,
    order: OrderOutcome & { kind: 'made' },
  ): Promise<void> {
    const { screen } = this;
    const { orderId, reply } = order;
    // Store credit alone has paid by now: the thank-you page asks.
    const charge = payment.collect && chargeOf(reply);
    if (charge === 0) return this.finishCovered(orderId, payment, attempt);
    if (charge !== undefined && charge !== Math.round(attempt.amount * 100)) {
      // The cart has changed since the page was drawn.
      screen.keepOrder(orderId, charge / 100);
      await this.renewBill();
      this.sayNewAmount();
      return;
    }
    const { mode, failedOn, name = payment.payType } = payment.reports;
    if (mode) {
      screen.payClicked(mode);
      // On the orchestrated road the install attribution hears of new cards alone.
      if (payment.gateway !== AppConstant.RELAY || failedOn === 'CC')
        AnalyticsTracker.paymentSelected(orderId, attempt.amount, name);
    }
    await followLater(orderId, payment, attempt);
    // Without one a checkout fails before it has begun.
    await findNetwork();
    await fetchThankYouPage();
    try {
      screen.showStep('paying', attempt.amount);
      const end = await payment.collect?.(order, attempt, () =>
        screen.showStep('confirming', attempt.amount),
      );
      if (end === 'not begun') return screen.keepOrder(orderId);
      if (end === 'given up') return this.finish(orderId, {}, attempt);
    } catch (error) {
      // Money may have been taken: the thank-you page asks.
      logError('collect', error);
    }
    this.finish(orderId, payment, attempt);
  }

  /** The cart has become so cheap that store credit has paid it alone. */
  private async finishCovered(orderId: string, payment: Payment, attempt: Attempt): Promise<void> {
    const byCredit = { ...payment, gateway: STORE_CREDIT, payType: 'Wallet' };
    const nothing = { ...attempt, amount: 0 };
    keepLabels('Wallet', 'Wallet');
    await followLater(orderId, byCredit, nothing);
    this.finish(orderId, byCredit, nothing);
  }

  private finish(orderId: string, payment: Partial<Payment>, attempt: Attempt): void {
    leavePayment(this.screen.navigation, 'ThankYouPage', thanksFor(orderId, payment, attempt));
  }
}
