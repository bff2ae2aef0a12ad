import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { latestOnly } from '@/base/latestOnly';
import { leaveToHome } from '@/base/navigation';
import { asRecord, asRecords, asText } from '@/base/records';
import type { ThankYouPageParams } from '@/base/routes/payment';
import { waitAtMost } from '@/base/waitAtMost';
import { fadeNextChange } from '@/components/fadeNextChange';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchDocument } from '@/network/operations/content';
import { quietly } from '@/network/pipeline';
import { showAlert } from '@/platform/alert';
import { openPayments } from '@/store/openPayments';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { openLogin } from '../login/openLogin';
import { askForRetrySoon, retryParams } from '../orders/orderRecords';
import { ScreenModel } from '../screenModel';
import { askForOrder } from './latePayments';
import { type OrderDetail, type OrderedDelivery, readOrderDetail } from './orderDetail';
import { askForRating } from './ratePrompt';
import { ReminderOffer } from './reminderOffer';
import { reportOrder } from './reports/reportOrder';
import { SheetsInTurn } from './sheetsInTurn';

/** An answer to the question for whom the gift was; `value` names the event that tells it. */
interface OrderRelationOption {
  label: string;
  value: string;
}

interface ThankYouState {
  /** Missing until the server has told how the order stands. */
  order?: OrderDetail;
  /** The server is being asked. */
  isAsking: boolean;
  /** It was asked in vain, or the bank has still to confirm the payment. */
  isUnanswered: boolean;
  /** The payment is being prepared anew. */
  loading: boolean;
  /** A paid order is celebrated before it is shown. */
  isAnimate: boolean;
  /** 1 while the feedback sheet is open. */
  feedBackToValue: number;
  options: OrderRelationOption[];
  /** The question for whom the gift was is answered. */
  feedbackReceived: boolean;
  /** What the shop calls a donation. */
  donationText: string;
  /** The place of the delivery whose card shows what the order has cost. */
  pricesOpenAt?: number;
}

/** Milliseconds after which the page says that it is still checking. */
const PATIENCE = 10_000;
/** Milliseconds before the server is asked again by itself; each pause is twice the one before, up to the longest. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 16_000;
/** Milliseconds for which who cannot pay again waits for how the order stands by now. */
const LONGEST_LOOK = 3000;

/** Where every payment ends. The way of payment brings the number of the order; how it stands, the server tells. */
export class ThankYouModel extends ScreenModel<ThankYouState> {
  readonly inTurn = new SheetsInTurn();
  readonly offer: ReminderOffer;
  private readonly takeTurn = latestOnly();
  private pause = FIRST_PAUSE;
  private isClosed = false;

  constructor(
    readonly params: ThankYouPageParams,
    navigation: ScreenNavigation,
  ) {
    super(
      {
        isAsking: false,
        isUnanswered: !params.orderId,
        loading: false,
        isAnimate: false,
        feedBackToValue: 0,
        options: [],
        feedbackReceived: false,
        donationText: '',
      },
      navigation,
    );
    this.offer = new ReminderOffer(navigation, this.inTurn, this.later);
  }

  protected override get pageName(): string {
    return AppConstant.THANKYOUPAGE;
  }

  protected override async onOpen(): Promise<void> {
    const { orderId } = this.params;
    if (!orderId) return;
    // The shopper has waited for long before, while the server was to be told of the payment.
    if ((await openPayments.find(orderId))?.answer) this.set({ isUnanswered: true });
    this.orderDetail();
  }

  protected override onFocus(): void {
    this.inTurn.onFocus();
  }

  /** From a login, perhaps. */
  protected override onReturn(): void {
    if (this.params.orderId && !this.state.order) this.orderDetail();
  }

  /** The page goes on without one; only a reminder cannot be saved. */
  protected override onLoginEnded(): void {
    if (this.inTurn.sheets.opened?.name === 'reminder') openLogin();
  }

  protected override onBlur(): void {
    this.inTurn.onBlur();
  }

  /** The payment beneath is over: back leads past it. */
  protected override onBack(): void {
    store.dispatch(WalletAction.walletPrice(true));
    this.markLeft();
    this.navigation.popToTop();
  }

  override close(): void {
    this.isClosed = true;
    super.close();
  }

  private readonly later = (run: () => void, delay: number): void => {
    if (this.isClosed) return;
    const timer = setTimeout(run, delay);
    this.untilClosed(() => clearTimeout(timer));
  };

  // How the order stands

  /** Without an answer nothing is said of the payment: the money may have been taken. One that is late counts, too. */
  readonly orderDetail = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.set({ isAsking: true });
    this.later(() => this.state.isAsking && isLatest() && this.set({ isUnanswered: true }), PATIENCE);
    const record = await askForOrder(this.params.orderId);
    if (!isLatest()) return;
    const order = readOrderDetail(record);
    const hasChanged = order?.isPaymentReceived !== this.state.order?.isPaymentReceived;
    this.set({ isAsking: false, isUnanswered: !order });
    // Also after a failure: a charge may have been slow.
    if (!order?.isPaymentReceived) this.askAgainLater(isLatest);
    if (!record || !hasChanged) return;
    if (order) reportOrder(record);
    this.take(order);
  };

  private askAgainLater(isLatest: () => boolean): void {
    this.later(() => isLatest() && this.orderDetail(), this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  private take(order?: OrderDetail): void {
    const isPaid = order?.isPaymentReceived;
    const isAnimate = isPaid === true && FeatureControl.successAnimationInThankYouPage;
    this.set({ order, isAnimate });
    if (isPaid === false) AnalyticsTracker.setUserScreen(FirebaseConstant.ORDER_FAILURE_SCREEN);
    else if (isPaid && !isAnimate) this.showSuccess();
  }

  /** With parameters, a list that is open already loads again: this order may be missing there. */
  readonly openOrders = (): void => this.navigation.navigate('MyOrderPage', {});

  // A payment that failed

  readonly retry = (): void => {
    this.handlePressPay(this.params.orderId);
    CleverTapTracker.thankyouScreen.retryPayment({ cart_value: this.params.total });
  };

  readonly handlePressPay = async (orderId: string): Promise<void> => {
    if (this.state.loading) return;
    const info = await this.whileBusy('loading', async () => {
      const found = await askForRetrySoon(orderId);
      if (typeof found === 'string') await waitAtMost('order again', this.orderDetail(), LONGEST_LOOK);
      return found;
    });
    // It may have been paid by now.
    if (!this.navigation.isFocused() || this.state.order?.isPaymentReceived) return;
    if (typeof info !== 'string') {
      const from = AppConstant.THANKYOU_PAGE;
      this.navigation.replace('PaymentPage', { ...retryParams(orderId, info), from, retryData: info });
    } else if (!isLoggedIn()) openLogin();
    else showAlert(info);
  };

  readonly handlePressFeedBack = (feedBackToValue: number): void => this.set({ feedBackToValue });

  // An order that is paid

  readonly onAnimationEnd = (): void => {
    this.set({ isAnimate: false });
    this.showSuccess();
  };

  private showSuccess(): void {
    AnalyticsTracker.setUserScreen(FirebaseConstant.ORDER_SUCCESS_SCREEN);
    // None of it is worth an alert over this page.
    quietly(() => {
      this.offer.getOccasionText();
      this.loadRelations();
      this.loadDonationText();
    });
    askForRating(
      () => this.navigation.isFocused(),
      () => this.inTurn.show('rating'),
    );
  }

  private async loadRelations(): Promise<void> {
    const document = await fetchDocument(AppConstant.OrderRelationTrackInfo, 'OrderRelationTrackInfo');
    const { orderRelationTrackData } = asRecord(document);
    const options = asRecords(orderRelationTrackData).map(({ label, value }) => ({
      label: asText(label),
      value: asText(value),
    }));
    this.set({ options });
  }

  private async loadDonationText(): Promise<void> {
    const { donationText } = asRecord(await fetchDocument('DONATION_LABLE', 'Donation_Strip'));
    this.set({ donationText: asText(donationText) });
  }

  /** Opens the prices at a card and closes them at any other; at the same card a second time it closes them. */
  readonly showPriceComponent = (index: number): void => {
    fadeNextChange();
    this.set({ pricesOpenAt: index === this.state.pricesOpenAt ? undefined : index });
  };

  readonly onOptionPressed = ({ value }: OrderRelationOption): void => {
    FirebaseAnalyticsTracker.trackOrderRelation(value, this.state.order?.orderId);
    fadeNextChange();
    this.set({ feedbackReceived: true });
    showToast({ type: 'sucessToast', text1: 'saved successfully', visibilityTime: 2000 });
  };

  /** A page of its own: the gift may have been found on the page of another order, which is still open beneath. */
  readonly onMyOrderPage = (delivery: OrderedDelivery): void =>
    this.navigation.push('TrackOrder', {
      subOrderDetailData: delivery,
      subOrderId: delivery.subOrderId,
      countryCode: delivery.recipientInfo.countryCode,
    });

  readonly continueShopping = (): void => {
    store.dispatch(WalletAction.walletPrice(true));
    leaveToHome(this.navigation);
  };
}
