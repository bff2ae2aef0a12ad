import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { followClock } from '@/base/clock';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import type { GiftInCart } from '@/base/giftInCart';
import { keyOfGroup } from '@/base/giftKey';
import { leaveToHome } from '@/base/navigation';
import { asRecord, asRecords, asText, isRecord } from '@/base/records';
import type { DeliveryAddressParams } from '@/base/routes/deliveryDetails';
import type { CartAmountDetails } from '@/base/routes/payment';
import { runValues } from '@/base/runValues';
import type { ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getCartItem } from '@/network/operations/cart';
import { fetchDocument } from '@/network/operations/content';
import { codeOf } from '@/network/replies';
import { CartCountAction } from '@/store/cartCount';
import { keepDraftsOfGifts } from '@/store/drafts';
import { LoginAction } from '@/store/login';
import { shopperChanges } from '@/store/shopper';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { CartServer } from '../../cart/cartServer';
import { type CreditSplit, calculateVLRcash } from '../../cart/costs/amounts';
import { loadInfo } from '../../login/loginModel';
import { ScreenModel } from '../../screenModel';
import { createWaits } from '../../waits';
import { ChosenAnew } from './chosenAnew';
import { newCouponState } from './coupons/couponState';
import { Coupons } from './coupons/coupons';
import { DateChange } from './dates/dateChange';
import { DeliveryDetailsParser } from './deliveryDetailsParser';
import type { CartChange, CartReading } from './deliveryPage';
import {
  type DeliveryCart,
  type DeliverySheets,
  type DeliveryState,
  NO_SENDER,
  newDeliveryState,
  type Place,
} from './deliveryState';
import { withExpiry } from './expiry';
import { Extras } from './extras';
import { Gifts } from './gifts';
import { markedLines, stampOf } from './knownCart';
import { withoutGuess } from './people/awaitedReceivers';
import { withSavedMessages } from './people/cakeMessages';
import { People } from './people/people';
import { PlaceOrder } from './placeOrder';
import { DeliveryReports } from './reports';
import { SenderLoading } from './sender';
import type { CartExpiryDetails } from './views/CartExpiry';

const { CART, CheckOut, DeliveryDetailsScreen, AUTH_ERROR } = AppConstant;

/** Between cart and payment: each gift with its day, its receiver and its words, and what it all costs. */
export class DeliveryDetailsModel extends ScreenModel<DeliveryState> {
  readonly sheets: DeliverySheets = new PageSheets();
  readonly reports: DeliveryReports;
  readonly gifts: Gifts;
  readonly extras: Extras;
  readonly coupons: Coupons;
  readonly dates: DateChange;
  readonly people: People;
  readonly order: PlaceOrder;
  private readonly anew: ChosenAnew;
  private readonly sender: SenderLoading;
  private readonly server: CartServer<DeliveryCart>;
  private readonly whileLoading = createWaits((showLoader) => this.set({ showLoader }));
  /** The sheet that was open when the login had to be asked for. */
  private covered: DeliverySheets['opened'];
  private ownChange: Promise<unknown> = Promise.resolve();
  /** How many shoppers have used the page before this one. */
  private shopper = 0;

  constructor(
    private readonly params: DeliveryAddressParams,
    navigation: ScreenNavigation,
  ) {
    super(newDeliveryState(), navigation);
    this.server = new CartServer<DeliveryCart>({
      fetch: this.fetchCart,
      cart: () => this.state.cart,
      lines: markedLines,
      stamp: stampOf,
      take: this.takeCart,
      noteRead: (hasFailed) => this.set({ hasFailed }),
      isFocused: () => navigation.isFocused(),
    });
    const known = { read: () => this.state, credit: this.credit };
    this.reports = new DeliveryReports(known, params);
    const page = {
      ...known,
      set: (changes: Partial<DeliveryState>) => this.set(changes),
      note: this.note,
      navigation,
      sheets: this.sheets,
      reports: this.reports,
      updateVLRCash: this.updateVLRCash,
      whileLoading: this.whileLoading,
      getCartItem: this.getCartItem,
      askForMissing: (reading?: CartReading) => this.people.askForMissing(reading),
      change: this.change,
      giftInCart: this.giftInCart,
      takeAmounts: this.takeAmounts,
    };
    this.sender = new SenderLoading(page);
    this.gifts = new Gifts(page);
    this.extras = new Extras(page);
    this.coupons = new Coupons(page);
    this.dates = new DateChange(page);
    this.people = new People(page);
    this.anew = new ChosenAnew(page, this.gifts, this.people);
    this.order = new PlaceOrder({
      ...page,
      readCart: this.readCart,
      knownCart: this.knownCart,
      inTurn: this.server.inTurn,
      settleCredit: this.coupons.getPromoCodeDetails,
      loadSender: this.sender.load,
      askForNumber: this.people.isMobileNumber,
      showGift: this.showGift,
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
        if (change === 'somebody else' || change === 'logout') this.forgetShopper();
      }),
    );
    CDPAnalyticsTracker.getNotificationPermissions();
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
    this.untilClosed(followClock(this.server.readOnNewDay));
    this.untilClosed(this.tellCart);
  }

  protected override onFocus(): void {
    this.server.readOnNewDay();
  }

  protected override onReturn(): void {
    this.reports.pageViewed();
    const { cart, showLogin } = this.state;
    // Somebody has logged in on another page.
    if ((showLogin || !cart) && isLoggedIn()) this.getCartDetails();
  }

  override onReopened({ VLRCashView }: DeliveryAddressParams): void {
    if (VLRCashView !== undefined) this.updateVLRCash(FeatureControl.vlrcashswitch && VLRCashView);
    this.getCartDetails();
  }

  private async loadDeliveryMessage(): Promise<void> {
    const { instructionStrip } = asRecord(await fetchDocument('APP_CONTACT_LESS_DEL', 'deliveryMessage'));
    this.set({ deliveryMessage: asText(instructionStrip) });
  }

  // The cart

  /** Reads everything anew: at first, after a login, and when the shopper comes back from the payment. */
  readonly getCartDetails = async (): Promise<void> => {
    const isFirst = !this.state.cart;
    if (this.covered) this.sheets.store.setState({ opened: this.covered });
    this.covered = undefined;
    this.set({ showLogin: false, hasFailed: !isFirst && this.state.hasFailed });
    const sender = this.sender.load();
    // Until there is a cart, the page itself says that it loads, and the shopper can leave it.
    if (await (isFirst ? this.readCart() : this.whileLoading(this.readCart))) {
      this.coupons.getPromoCodeDetails();
      this.people.askForAddress();
      this.coupons.getUserPromoCode();
    }
    await sender;
    this.people.askForNumber();
  };

  readonly getCartItem = async (reading?: CartReading): Promise<void> => {
    if (!(await this.noteOwn(this.whileLoading(this.readCart)))) return;
    this.coupons.getPromoCodeDetails();
    this.people.askForMissing(reading);
  };

  /** What the shopper changes, here or on a page above, until it is on show. */
  private readonly noteOwn = <Value>(change: Promise<Value>): Promise<Value> => {
    this.ownChange = change;
    return change;
  };

  /** The cart as the shopper knows it: without what comes from elsewhere after their own last change. */
  private readonly knownCart = async (): Promise<DeliveryCart | undefined> => {
    await this.ownChange;
    return this.state.cart;
  };

  private readonly readCart = async (): Promise<boolean> => {
    await this.server.read();
    return !this.state.hasFailed;
  };

  private readonly fetchCart = async (): Promise<ServerResponse> => {
    const reply = await getCartItem({ sdl: 'Y' });
    if (AUTH_ERROR.includes(codeOf(reply))) this.askForLogin();
    return reply;
  };

  private readonly takeCart = (reply: ServerResponse): boolean => {
    if (!Array.isArray(reply.data)) return false;
    const productDetails = DeliveryDetailsParser.parseDeliveryDetails(reply.data);
    const gifts = productDetails.map(keyOfGroup);
    keepDraftsOfGifts((gift) => gifts.includes(gift));
    const cart: DeliveryCart = {
      shopper: this.shopper,
      productDetails: withSavedMessages(productDetails).map(withoutGuess),
      cartAmountDetails: asRecord(reply.cartAmountDetails) as CartAmountDetails,
      cartExpiryDetails: {},
      carryBagEligibleFlag:
        'carryBagEligibleFlag' in reply
          ? reply.carryBagEligibleFlag === true
          : (this.state.cart?.carryBagEligibleFlag ?? false),
      data: asRecords(reply.data),
    };
    this.set({ cart });
    this.changeExpiryDetails(asRecord(reply.cartExpiryDetails));
    this.sender.copyRecipientsCity();
    this.reports.cartShown(cart);
    store.dispatch(CartCountAction.cartRead(productDetails.flatMap(({ products }) => products)));
    this.refreshBalance();
    return true;
  };

  private readonly takeAmounts = (amounts: unknown): boolean => {
    const { cart } = this.state;
    if (!cart || !isRecord(amounts)) return false;
    this.set({ cart: { ...cart, cartAmountDetails: amounts } });
    this.refreshBalance();
    return true;
  };

  private readonly note = (change: (group: DeliveryGroup, cartIndex: number) => DeliveryGroup): void => {
    const { cart } = this.state;
    if (cart) this.set({ cart: { ...cart, productDetails: cart.productDetails.map(change) } });
  };

  private readonly change = async (change: CartChange): Promise<boolean> => {
    const { seen, send, take, isQuiet, isFreshNeeded } = change;
    const outcome = await this.noteOwn(
      this.whileLoading(() => this.server.change(seen, send, take, isFreshNeeded)),
    );
    if (!outcome.isDone && !isQuiet && !this.state.showLogin)
      showToast({ type: 'infoToast', text1: outcome.why });
    return outcome.isDone;
  };

  private readonly giftInCart = (cart: DeliveryCart, group: DeliveryGroup): GiftInCart => {
    const send = this.server.changeLater({ cart, index: group.cartItemIndex });
    return {
      key: keyOfGroup(group),
      chosenAnew: this.anew.of(group),
      send: async (...request) => {
        const outcome = await send(...request);
        // Each page asks for a login that has ended by itself.
        return outcome.isDone || !this.state.showLogin ? outcome : { isDone: false, why: '' };
      },
    };
  };

  // Delivery today

  /** For the countdown, too: it hands over what the server says later on, and a record with 0 seconds in the end. */
  readonly changeExpiryDetails = (details: CartExpiryDetails): void => {
    const { cart } = this.state;
    if (!cart) return;
    const changed = withExpiry(cart, details);
    this.set({ cart: changed.cart });
    if (changed.expired >= 0) this.showGift(changed.expired, 'delivery');
  };

  private readonly showGift = (cartIndex: number, part?: Place['part']): void =>
    this.set({ place: { cartIndex, part } });

  // Login

  /** What the last shopper has seen and typed here is nobody else's. */
  private forgetShopper(): void {
    this.sheets.store.setState({ opened: undefined });
    this.covered = undefined;
    this.shopper += 1;
    const { senderInfo } = newDeliveryState();
    this.set({
      ...newCouponState(),
      cart: undefined,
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
    if (!this.state.cart?.productDetails.length) this.leaveForGood();
  };

  // Store credit

  readonly credit = (): CreditSplit =>
    calculateVLRcash(
      this.state.cart?.cartAmountDetails.orderGrandTotal,
      this.state.VLRCashView,
      store.getState().wallets.walletData,
    );

  private readonly refreshBalance = (): void => void store.dispatch(WalletAction.walletPrice(true));

  readonly updateVLRCash = (VLRCashView: boolean): void => {
    const wasOn = this.state.VLRCashView;
    this.set({ VLRCashView });
    if (VLRCashView && !wasOn) this.reports.creditApplied();
    this.refreshBalance();
  };

  /** Beside a coupon that it cannot go with, the shopper chooses between the two. */
  readonly handleVLRWallets = (isOn: boolean): void => {
    if (!this.coupons.excludesCredit()) {
      this.updateVLRCash(isOn);
      return;
    }
    this.sheets.open('creditOrCoupon', { isCouponNew: false });
    this.reports.validationShown('Vlr Cash/Coupon', 'Vlr Cash/Coupon');
  };

  // Terms

  readonly showTermsCondition = async (): Promise<void> => {
    const terms = this.state.terms ?? (await this.whileLoading(() => loadInfo('terms')));
    this.set({ terms, showTerms: true });
  };

  readonly closeTerms = (): void => this.set({ showTerms: false });

  // Leaving

  protected override onBack(): void {
    this.markLeft();
    const { cart, showTerms } = this.state;
    const { opened } = this.sheets;
    if (showTerms) this.closeTerms();
    else if (opened && opened.name !== 'leave') this.sheets.close(opened.name);
    else if (!opened && Number(cart?.cartAmountDetails.priceSummary?.orderSavedAmount))
      this.sheets.open('leave');
    else {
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
    if (this.state.cart?.productDetails.length) this.params.updateVLRCash?.(this.state.VLRCashView);
  };

  private leaveForGood(): void {
    const { isFromLogin, isFromNotification } = this.params;
    const isEmpty = this.state.cart?.productDetails.length === 0;
    if (isFromLogin || isFromNotification || isEmpty) leaveToHome(this.navigation);
    else this.leave();
  }
}
