import { createStore, type StoreApi } from 'zustand/vanilla';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { PayClickedProps } from '@/base/routes/payment';
import type { ScreenNavigation } from '@/components/useScreen';
import { showAlert } from '@/platform/alert';
import { askForOffer } from './bankOffer';
import { leaveUnpaid } from './moveOn';
import { OfferQuestion } from './offerQuestion';
import { type PayingScreen, PaymentProcessor, type PaymentStep } from './processor';
import { say } from './say';
import type { Bill, PaymentWay } from './way';

/** What such a screen is opened with. */
interface SinglePaymentParams extends Bill {
  /** Leads back to the delivery step. */
  cartExpiryNavigation?: () => void;
  /** What the payment page tells of a press on "Pay"; without it nobody is told. */
  ctData?: PayClickedProps;
}

interface SinglePaymentState {
  bill: Bill;
  step?: PaymentStep;
  payingAmount: number;
  /** The delivery slot of the cart has passed. */
  isCartExpiry: boolean;
}

/** The payment on a screen for one way alone, which lies over the payment page: `SinglePaymentPage` draws it. */
export class SinglePayment implements PayingScreen {
  readonly store: StoreApi<SinglePaymentState>;
  /** Who does not want to pay in full goes back to the other ways. */
  readonly offerQuestion = new OfferQuestion(() => this.navigation.goBack());
  private readonly processor = new PaymentProcessor(this);

  constructor(
    private readonly params: SinglePaymentParams,
    readonly navigation: ScreenNavigation,
  ) {
    this.store = createStore(() => ({ bill: params, payingAmount: 0, isCartExpiry: false }));
  }

  readonly pay = (way: PaymentWay): Promise<void> => this.processor.pay(way);

  /** For the arrow and the back key. */
  readonly back = (): void => {
    const { bill, step, isCartExpiry } = this.store.getState();
    if (step) return;
    // The cart was ordered here, which the page beneath does not know.
    if (bill.retryOrderId !== this.params.retryOrderId) leaveUnpaid(this.navigation);
    else if (isCartExpiry && this.params.cartExpiryNavigation) this.params.cartExpiryNavigation();
    else this.navigation.goBack();
  };

  // For the payment under way

  readonly bill = (): Bill => this.store.getState().bill;

  readonly showStep = (step?: PaymentStep, payingAmount = 0): void =>
    this.store.setState({ step, payingAmount });

  readonly showMissing = (notice: string): void => {
    if (notice) showAlert(notice);
  };

  readonly showExpiry = (): void => this.store.setState({ isCartExpiry: true });

  readonly askAboutOffer = (bill: Bill, choice: string): Promise<boolean> =>
    this.offerQuestion.ask(bill, choice);

  readonly keepOrder = (retryOrderId: string, toPay?: number): void => {
    const bill = { ...this.bill(), retryOrderId };
    // The bank's discount, if there was one, is part of the new sum or gone.
    const changed = {
      total: toPay ?? bill.total,
      BankCodeParams: undefined,
      withOutDiscountTotal: undefined,
    };
    this.store.setState({ bill: toPay === undefined ? bill : { ...bill, ...changed } });
  };

  /** The order tells what it costs, but not for whose cards; the page beneath knows the rest. */
  readonly renewBill = async (): Promise<void> => {
    const found = await askForOffer(this.bill().retryOrderId);
    if (typeof found !== 'object') return;
    const withoutCredit = { VLRCashView: false, usedAmount: 0 };
    this.store.setState({
      bill: { ...this.bill(), ...withoutCredit, ...found.offer, total: found.orderTotal },
    });
  };

  readonly payClicked = (mode: PayClickedProps): void => {
    if (this.params.ctData) CleverTapTracker.payment.payClicked({ ...this.params.ctData, ...mode });
  };

  readonly say = say;
}
