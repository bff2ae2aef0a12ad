/*
 * Builds the parts of the delivery page and joins them: they read and set one state and reach each
 * other through functions handed to them here. `getCartDetails` reads cart and sender side by
 * side, then settles the coupon and asks for what is missing; after a change of the cart,
 * `getCartItem` does the shorter round. The class itself looks after what concerns the whole page,
 * namely login, store credit, terms and the ways out.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { followClock } from '@/base/clock';
import { leaveToHome } from '@/base/navigation';
import { asRecord, asText } from '@/base/records';
import type { DeliveryAddressParams } from '@/base/routes/deliveryDetails';
import { runValues } from '@/base/runValues';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { fetchDocument } from '@/network/operations/content';
import { LoginAction } from '@/store/login';
import { shopperChanges } from '@/store/shopper';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { type CreditSplit, calculateVLRcash } from '../../cart/costs/amounts';
import { loadInfo } from '../../login/loginModel';
import { ScreenModel } from '../../screenModel';
import { createWaits } from '../../waits';
import { CartOnShow } from './cartOnShow';
import { ChosenAnew } from './chosenAnew';
import { newCouponState } from './coupons/couponState';
import { Coupons } from './coupons/coupons';
import { DateChange } from './dates/dateChange';
import type { CartReading, DeliveryPage } from './deliveryPage';
import { type DeliverySheets, type DeliveryState, NO_SENDER, newDeliveryState } from './deliveryState';
import { Extras } from './extras';
import { Gifts } from './gifts';
import { People } from './people/people';
import { PlaceOrder } from './placeOrder';
import { DeliveryReports } from './reports';
import { SenderLoading } from './sender';

const { CART, CheckOut, DeliveryDetailsScreen } = AppConstant;

/** Between cart and payment: each gift with its day, its receiver and its words, and what it all costs. */
export class DeliveryDetailsModel extends ScreenModel<DeliveryState> {
  readonly sheets: DeliverySheets = new PageSheets();
  readonly reports: DeliveryReports;
  readonly cart: CartOnShow;
  readonly gifts: Gifts;
  readonly extras: Extras;
  readonly coupons: Coupons;
  readonly dates: DateChange;
  readonly people: People;
  readonly order: PlaceOrder;
  private readonly anew: ChosenAnew;
  private readonly sender: SenderLoading;
  private readonly whileLoading = createWaits((showLoader) => this.set({ showLoader }));
  /** The sheet that was open when the login had to be asked for. */
  private covered: DeliverySheets['opened'];

  constructor(
    private readonly params: DeliveryAddressParams,
    navigation: ScreenNavigation,
  ) {
    super(newDeliveryState(), navigation);
    // A function and not the state itself, so that a part sees the state of the moment and not the
    // one it was built with.
    const known = { read: () => this.state, credit: this.credit };
    this.reports = new DeliveryReports(known, params);
    const basics = {
      ...known,
      set: (changes: Partial<DeliveryState>) => this.set(changes),
      navigation,
      whileLoading: this.whileLoading,
    };
    const cart = new CartOnShow({
      ...basics,
      askForLogin: () => this.askForLogin(),
      // `sender` is made further down, so this must not be called before the constructor is
      // through. The same holds for the arrow functions in `page` that name `sender`, `people` and
      // `anew`.
      cartRead: (read) => {
        this.sender.copyRecipientsCity();
        this.reports.cartShown(read);
      },
    });
    this.cart = cart;
    const page: DeliveryPage = {
      ...basics,
      note: cart.note,
      sheets: this.sheets,
      reports: this.reports,
      updateVLRCash: this.updateVLRCash,
      getCartItem: this.getCartItem,
      awaitSender: () => this.sender.wait(),
      askForMissing: (reading) => this.people.askForMissing(reading),
      change: cart.change,
      // `ChosenAnew` itself needs `page`, gifts and people, so `page` can reach it only through a
      // function that looks it up later.
      giftInCart: (onShow, group) => ({
        ...cart.giftInCart(onShow, group),
        chosenAnew: this.anew.of(group),
      }),
      takeAmounts: cart.takeAmounts,
    };
    this.sender = new SenderLoading(page);
    this.gifts = new Gifts(page);
    this.extras = new Extras(page);
    this.coupons = new Coupons(page);
    this.dates = new DateChange(page);
    this.people = new People(page);
    this.anew = new ChosenAnew(page, this.gifts, this.people);
    // Comes last because it takes methods straight from coupons and people, which have to exist by
    // now.
    this.order = new PlaceOrder({
      ...page,
      readCart: cart.read,
      knownCart: cart.known,
      noteFailures: cart.noteFailures,
      inTurn: cart.server.inTurn,
      settleCredit: this.coupons.getPromoCodeDetails,
      askForNumber: this.people.isMobileNumber,
      showGift: cart.showGift,
      getCartDetails: this.getCartDetails,
    });
  }

  protected override get pageName(): string {
    return CheckOut;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Delivery_Details;
  }

  protected override onOpen(): void {
    const { fromScreen, VLRCashView: isGiven } = this.params;
    if (fromScreen !== CART) runValues.isUrgencyToastClicked = false;
    this.untilClosed(
      shopperChanges.add((change) => {
        // Other changes, such as the same shopper logging in again, leave alone what was typed.
        if (change === 'somebody else' || change === 'logout') this.forgetShopper();
      }),
    );
    CDPAnalyticsTracker.getNotificationPermissions();
    // `??` passes over a missing choice but not over `false`: with the switch on, a given `false`
    // keeps credit off even if the usual setting is "Y".
    this.followFeature(
      ({ vlrcashswitch, vlrWalletSelected }) => vlrcashswitch && (isGiven ?? vlrWalletSelected === 'Y'),
      (isOn) => this.set({ VLRCashView: isOn && !this.coupons.excludesCredit() }),
    );
    this.getCartDetails();
    this.coupons.checkForAutoAppliedCoupon();
    // A phone sends a few requests at a time, and the cart is what the shopper waits for.
    setTimeout(() => {
      this.extras.load();
      this.sender.loadCountries();
      this.loadDeliveryMessage();
    });
    this.untilClosed(followClock(this.cart.server.readOnNewDay));
    // Runs on closing, whichever way the page was left.
    this.untilClosed(this.tellCart);
  }

  protected override onFocus(): void {
    this.cart.server.readOnNewDay();
  }

  protected override onReturn(): void {
    this.reports.pageViewed();
    const { cart, showLogin } = this.state;
    // Somebody has logged in on another page.
    if ((showLogin || !cart) && isLoggedIn()) this.getCartDetails();
  }

  override onReopened({ VLRCashView }: DeliveryAddressParams): void {
    // `undefined` means that the caller says nothing about credit, so the shopper's choice stands.
    if (VLRCashView !== undefined) this.updateVLRCash(FeatureControl.vlrcashswitch && VLRCashView);
    this.getCartDetails();
  }

  private async loadDeliveryMessage(): Promise<void> {
    const { instructionStrip } = asRecord(await fetchDocument('APP_CONTACT_LESS_DEL', 'deliveryMessage'));
    this.set({ deliveryMessage: asText(instructionStrip) });
  }

  /** Reads everything anew: at first, after a login, and when the shopper comes back from the payment. */
  readonly getCartDetails = async (): Promise<void> => {
    // Noted before anything is awaited, because the reading itself brings the cart that would
    // change the answer.
    const isFirst = !this.state.cart;
    // Brings back the sheet that had to make way for the login. It is forgotten right after, so a
    // later reading does not open it again.
    if (this.covered) this.sheets.store.setState({ opened: this.covered });
    this.covered = undefined;
    this.set({ showLogin: false, hasFailed: !isFirst && this.state.hasFailed });
    // Not awaited yet, so the sender loads beside the cart. The address is asked for as soon as
    // the cart is there; the number has to wait for the sender, or it would seem to be missing.
    const sender = this.sender.load();
    // Until there is a cart, the page itself says that it loads, and the shopper can leave it.
    if (await (isFirst ? this.cart.read() : this.whileLoading(this.cart.read))) {
      this.coupons.getPromoCodeDetails();
      this.people.askForAddress();
      this.coupons.getUserPromoCode();
    }
    await sender;
    this.people.askForNumber();
  };

  readonly getCartItem = async (reading?: CartReading): Promise<void> => {
    // If the reading does not succeed, coupon and missing details are left as they are, since
    // there is no new cart to judge them by.
    if (!(await this.cart.readOwnChange())) return;
    this.coupons.getPromoCodeDetails();
    this.people.askForMissing(reading);
  };

  // Login

  /** What the last shopper has seen and typed here is nobody else's. */
  private forgetShopper(): void {
    this.sheets.store.setState({ opened: undefined });
    // A covered sheet would return after the next login, with what the last shopper had typed in
    // it.
    this.covered = undefined;
    this.cart.forget();
    const { senderInfo } = newDeliveryState();
    this.set({
      ...newCouponState(),
      senderDetails: NO_SENDER,
      senderInfo,
      visibleMobileNumber: false,
      updateCleverTapMobile: false,
    });
  }

  protected override onLoginEnded(): void {
    this.askForLogin();
  }

  private askForLogin(): void {
    // An open sheet would not let the login have the focus. It comes back afterwards, with what was typed.
    this.covered = this.sheets.opened ?? this.covered;
    this.sheets.store.setState({ opened: undefined });
    this.set({ showLogin: true });
    store.dispatch(LoginAction.setToValue(1, DeliveryDetailsScreen, this.params.isFromNotification));
  }

  /** Without a login there is nothing to show, unless it was on show before. */
  readonly closeLogin = (): void => {
    store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
    this.set({ showLogin: false });
    // Holds for a missing cart as well as for an empty one.
    if (!this.state.cart?.productDetails.length) this.leaveForGood();
  };

  // Store credit

  readonly credit = (): CreditSplit =>
    calculateVLRcash(
      this.state.cart?.cartAmountDetails.orderGrandTotal,
      this.state.VLRCashView,
      store.getState().wallets.walletData,
    );

  readonly updateVLRCash = (VLRCashView: boolean): void => {
    const wasOn = this.state.VLRCashView;
    this.set({ VLRCashView });
    // Reported only when credit goes from off to on, so setting it again to the same value is not
    // counted twice.
    if (VLRCashView && !wasOn) this.reports.creditApplied();
    store.dispatch(WalletAction.walletPrice(true));
  };

  /** Beside a coupon that it cannot go with, the shopper chooses between the two. */
  readonly handleVLRWallets = (isOn: boolean): void => {
    if (!this.coupons.excludesCredit()) {
      this.updateVLRCash(isOn);
      return;
    }
    // The switch stays as it is until the shopper has chosen in the sheet.
    this.sheets.open('creditOrCoupon', { isCouponNew: false });
    this.reports.validationShown('Vlr Cash/Coupon', 'Vlr Cash/Coupon');
  };

  // Terms

  readonly showTermsCondition = async (): Promise<void> => {
    // Kept in the state once loaded, so opening the terms again needs no request.
    const terms = this.state.terms ?? (await this.whileLoading(() => loadInfo('terms')));
    this.set({ terms, showTerms: true });
  };

  readonly closeTerms = (): void => this.set({ showTerms: false });

  // Leaving

  protected override onBack(): void {
    this.markLeft();
    const { cart, showTerms } = this.state;
    const { opened } = this.sheets;
    // One press undoes one thing, from the top down: the terms, then an open sheet, then the
    // question about savings, and at last the page. With 200 saved, the first press opens `leave`;
    // the second finds it open and goes. A missing amount becomes `NaN` and asks nothing.
    if (showTerms) this.closeTerms();
    else if (opened && opened.name !== 'leave') this.sheets.close(opened.name);
    else if (!opened && Number(cart?.cartAmountDetails.priceSummary?.orderSavedAmount))
      this.sheets.open('leave');
    else {
      // Told here and not in `goBack`, so leaving by that method directly does not call for the
      // gift list.
      if (cart?.productDetails.length) this.params.makeApiCallGiftList?.();
      this.goBack();
    }
  }

  readonly stay = (): void => this.sheets.close('leave');

  readonly goBack = (): void => {
    this.stay();
    this.leaveForGood();
  };

  /** Also when the page is swiped away. */
  private readonly tellCart = (): void => {
    // With an empty or missing cart there is no choice worth handing back.
    if (this.state.cart?.productDetails.length) this.params.updateVLRCash?.(this.state.VLRCashView);
  };

  private leaveForGood(): void {
    const { isFromLogin, isFromNotification } = this.params;
    // True only for a cart that was read and is empty. A missing one gives `undefined`, and the
    // shopper goes back the way they came.
    const isEmpty = this.state.cart?.productDetails.length === 0;
    if (isFromLogin || isFromNotification || isEmpty) leaveToHome(this.navigation);
    else this.leave();
  }
}
