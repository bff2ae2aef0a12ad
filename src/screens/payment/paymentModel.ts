import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { resetToHome } from '@/base/navigation';
import type { PayClickedProps, PaymentOptionRow, PaymentPageParams } from '@/base/routes/payment';
import { runValues } from '@/base/runValues';
import { sharedLoad } from '@/base/sharedLoad';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { facebookEvents } from '@/platform/facebookEvents';
import store from '@/store/store';
import { addRupees } from '../cart/costs/amounts';
import { openLogin } from '../login/openLogin';
import { ScreenModel } from '../screenModel';
import { BillLoads } from './billLoading';
import { PaymentLoads } from './loading';
import { OptionScreens } from './optionScreens';
import { leavePayment, leaveUnpaid } from './paying/moveOn';
import { OfferQuestion } from './paying/offerQuestion';
import { type PayingScreen, PaymentProcessor, type PaymentStep } from './paying/processor';
import { say } from './paying/say';
import type { Bill, PaymentWay } from './paying/way';
import type { PaymentPage, PaymentSheets } from './paymentPage';
import { billOf, isCovered, newPaymentState, type PaymentState, roadOf } from './paymentState';
import { PaymentReports } from './reports';
import { createWays, isWayName, type PaymentWays, type WayName } from './ways';
import { StoreCredit } from './ways/storeCredit';

/** The ways that a report of an incomplete choice names. */
const NAMED_WHEN_MISSING: (WayName | '')[] = ['Net Banking', 'Wallet', 'Credit/Debit Card'];

/** How the shopper pays, and the one press that does it. */
export class PaymentModel extends ScreenModel<PaymentState> implements PayingScreen {
  readonly sheets: PaymentSheets = new PageSheets();
  readonly offerQuestion = new OfferQuestion();
  readonly reports: PaymentReports;
  readonly ways: PaymentWays;
  readonly storeCredit: StoreCredit;
  readonly screens: OptionScreens;
  readonly billLoads: BillLoads;
  readonly loads: PaymentLoads;
  private readonly processor = new PaymentProcessor(this);
  /** The cart was ordered here: there is no way back to it. */
  private hasOrdered = false;

  constructor(
    private readonly params: PaymentPageParams,
    override readonly navigation: ScreenNavigation,
  ) {
    super(newPaymentState(params), navigation);
    this.reports = new PaymentReports(params, () => this.state, this.bill);
    const page: PaymentPage = {
      read: () => this.state,
      set: (changes) => this.set(changes),
      params,
      navigation,
      sheets: this.sheets,
      reports: this.reports,
      bill: this.bill,
      choose: this.choose,
      say: this.say,
    };
    this.ways = createWays(page);
    this.storeCredit = new StoreCredit(page);
    this.screens = new OptionScreens(page, this.ways, this.cartExpiryNavigation);
    this.billLoads = new BillLoads(page);
    this.loads = new PaymentLoads(page, this.ways, this.billLoads);
  }

  protected override get pageName(): string {
    return AppConstant.PAYMENT;
  }

  /** The install attribution hears of the page only after a payment that failed. */
  protected override get analyticsScreen(): string {
    return this.params.from === 'THANKYOU_PAGE' ? FirebaseConstant.Screen_Payment_Page : '';
  }

  protected override onOpen(): void {
    if (!this.analyticsScreen) FirebaseAnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Payment_Page);
    this.reports.pageViewed();
    facebookEvents.logEvent(String.FBEVENT_ADDED_PAYMENT_DETAILS);
    const road = roadOf(this.params);
    if (road === 'retry') runValues.isUrgencyToastClicked = false;
    if (road === 'link') this.openLink();
    else this.load();
  }

  protected override onReturn(): void {
    if (roadOf(this.params) === 'link' && !this.state.retryOrderId) this.openLink();
  }

  private readonly openLink = sharedLoad('payment link', async () => {
    const { orderId = '', urlIdentifierKey = 'orderId' } = this.params;
    if (await this.billLoads.getRetryInfoUrl(urlIdentifierKey, orderId)) this.load();
  });

  private load(): void {
    this.loads.loadOptions();
    // A phone sends a few requests at a time, and the options are what the shopper waits for.
    setTimeout(this.loads.loadExtras);
  }

  protected override onLoginEnded(): void {
    openLogin();
  }

  // What is to be paid, and how

  readonly bill = () => ({
    ...billOf(this.state, store.getState().wallets.walletData),
    isFromPNCCard: this.params.isFromPNCCard,
  });

  readonly choose = (name: WayName | ''): void => {
    const { selectedOptionName } = this.state;
    if (selectedOptionName && selectedOptionName !== name) {
      const left: PaymentWay = this.ways[selectedOptionName];
      left.forget?.();
    }
    this.set({ selectedOptionName: name });
    // Each saved card and each saved UPI id is a choice of its own.
    if (name) this.reports.onPressPaymentMethod();
  };

  /** A row of the list was tapped: its panel opens or closes, or a screen of its own opens. */
  readonly onOptionSelection = (row: PaymentOptionRow): void => {
    const { paymentOption } = row;
    if (!isWayName(this.ways, paymentOption)) {
      this.screens.open(row);
      return;
    }
    // Banks and wallets are told of when one of them is chosen.
    if (['UPI', String.payType_Card].includes(paymentOption)) this.reports.onOptionSelection(paymentOption);
    this.choose(this.state.selectedOptionName === paymentOption ? '' : paymentOption);
  };

  /** The one button of the page. */
  readonly onPressButton = (): Promise<void> => {
    const { selectedOptionName } = this.state;
    if (isCovered(this.bill())) return this.processor.pay(this.storeCredit);
    // While payments are worked on nothing can be chosen, nor seen of what was.
    const isDown = Boolean(FeatureControl.appMaintenance.visible);
    if (selectedOptionName && !isDown) return this.processor.pay(this.ways[selectedOptionName]);
    this.showMissing(String.Select_a_payment_option);
    return Promise.resolve();
  };

  // For the payment under way

  readonly showStep = (step?: PaymentStep, payingAmount = 0): void => this.set({ step, payingAmount });

  readonly showMissing = (notice: string): void => {
    if (!notice) return;
    this.say('infoToast', notice);
    const { selectedOptionName } = this.state;
    const isNamed = NAMED_WHEN_MISSING.includes(selectedOptionName);
    this.reports.cleverTapValidationCall(
      String.Select_a_payment_option,
      isNamed ? selectedOptionName : String.All,
    );
  };

  readonly showExpiry = (): void => this.set({ isCartExpiry: true });

  readonly askAboutOffer = (bill: Bill, choice: string): Promise<boolean> =>
    this.offerQuestion.ask(bill, choice);

  readonly keepOrder = (retryOrderId: string, toPay?: number): void => {
    this.hasOrdered = true;
    this.set({ retryOrderId });
    if (toPay === undefined) return;
    // The bank's discount, if there was one, is part of the new sum or gone.
    this.set({ orderTotal: addRupees(toPay, this.bill().usedAmount), offer: undefined });
  };

  readonly renewBill = (): Promise<void> => this.billLoads.renew();

  readonly payClicked = (mode: PayClickedProps): void => this.reports.cleverTapPayClickedEventCall(mode);

  readonly say = say;

  // The way back

  /** Back to the delivery step, which hears whether store credit is on, and reads the cart again. */
  readonly cartExpiryNavigation = (): void => {
    if (this.hasOrdered) {
      this.showOrders();
      return;
    }
    this.markLeft();
    leavePayment(this.navigation);
    this.handBack();
  };

  /** Where the order stands that was made here and is not paid. */
  private showOrders(): void {
    this.markLeft();
    leaveUnpaid(this.navigation);
  }

  private handBack(): void {
    this.params.updateVLRCash?.(this.state.VLRCashView);
    this.params.getCartDetails?.();
  }

  /** What leaving gives up. After a change of the sum nobody knows: the coupon may have ended. */
  private get savedAmount(): number {
    const isAsOpened = this.state.orderTotal === newPaymentState(this.params).orderTotal;
    return (isAsOpened && this.params.orderSavedAmount) || 0;
  }

  protected override onBack(): void {
    const { opened } = this.sheets;
    const { from } = this.params;
    // Money may be on its way: the attempt ends by itself, and soon.
    if (this.state.step) return;
    if (opened && opened.name !== 'leave') this.sheets.close(opened.name);
    else if (this.savedAmount && !opened) this.sheets.open('leave', this.savedAmount);
    else if (this.hasOrdered) this.showOrders();
    else if (from === 'THANKYOU_PAGE') {
      this.markLeft();
      this.navigation.popToTop();
    } else if (from === 'splash_screen') {
      this.markLeft();
      resetToHome();
    } else {
      this.leave();
      this.handBack();
    }
  }
}
