/*
 * Runs the cart page: it reads the cart from the server, shows it and sends the shopper's changes
 * back. The constructor wires up a CartServer and the helpers for dates, unpaid orders, store
 * credit, reports and the cut-off, which work on the page's state through one shared object.
 * Replies come in through takeReply and parseCartData, which set the state before they tell the
 * helpers that depend on it. Changes to lines go through change, which keeps its latest promise so
 * that the step to delivery can wait for it.
 */
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { followClock } from '@/base/clock';
import { isKeyOf } from '@/base/giftKey';
import { asRecord, asRecords, asText, isRecord, type LooseRecord } from '@/base/records';
import type { CartScreenParams } from '@/base/routes/productAndCart';
import { runValues } from '@/base/runValues';
import type { ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { getSalesChannel } from '@/network/forms/salesChannel';
import * as operations from '@/network/operations/cart';
import { updateCartAndGetNext } from '@/network/operations/checkout';
import { fetchDocument } from '@/network/operations/content';
import { CartCountAction } from '@/store/cartCount';
import { keepDraftsOfGifts } from '@/store/drafts';
import { LoginAction } from '@/store/login';
import { PdpAction } from '@/store/pdp/pdpAction';
import { shopperChanges } from '@/store/shopper';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { deleteGiftAgainProductID, filterCartProductIds } from '@/utils/storedProducts';
import { openLogin } from '../login/openLogin';
import { ScreenModel } from '../screenModel';
import { createWaits } from '../waits';
import { readCart } from './cartDetailsParser';
import type { CartPage } from './cartPage';
import { CartServer, isOneOfSeveral, type MarkedLine, type SeenLine } from './cartServer';
import type { CartSheets, CartState } from './cartState';
import { type CreditSplit, calculateVLRcash } from './costs/amounts';
import { CutOff } from './cutOff';
import { DateChange } from './dateChange';
import type { Cart, MyCartData, MyCartList } from './records';
import { CartReports } from './reports';
import { StoreCredit } from './storeCredit';
import { UnpaidOrders } from './unpaidOrders';

const { CART, CartScreen, DeliveryDetailsScreen, INR } = AppConstant;
const DONATION_LABLE = 'DONATION_LABLE';

/**
 * A mark joins the product, the first product of its group and the pincode: add-on B under gift A
 * for 560038 gives "B A 560038". The same add-on under another gift differs, but two equal gifts
 * for one pincode share a mark.
 */
const markedLines = ({ cartItems }: Cart): MarkedLine[] =>
  cartItems.flatMap(({ items, pincode }) =>
    items.map(({ index, productId }) => ({ index, mark: `${productId} ${items[0]?.productId} ${pincode}` })),
  );

/**
 * The groups are flattened first, so the line is compared with gifts and add-ons of the whole
 * cart. The answer is passed to change as isFreshNeeded.
 */
const isAmbiguous = (line: MyCartList, { cartItems }: Cart): boolean =>
  isOneOfSeveral(
    line,
    cartItems.flatMap(({ items }) => items),
  );

/** What goes to whom, when, and what it costs. The cart is the server's: the page shows its last reply. */
export class CartModel extends ScreenModel<CartState> {
  readonly sheets: CartSheets = new PageSheets();
  readonly dates: DateChange;
  readonly unpaid: UnpaidOrders;
  private readonly storeCredit: StoreCredit;
  private readonly reports: CartReports;
  private readonly cutOff: CutOff;
  private readonly server: CartServer<Cart>;
  /**
   * Starts out resolved, so that going on without having changed anything has nothing to wait for.
   */
  private lastChange: Promise<unknown> = Promise.resolve();
  /**
   * Set on the way to the login page and not reset in this class. From then on, coming back does
   * not count as another page view.
   */
  private hasAskedForLogin = false;

  constructor(
    private readonly params: CartScreenParams,
    navigation: ScreenNavigation,
  ) {
    super(
      {
        hasFailed: false,
        showLoader: false,
        VLRCashView: false,
        donationStrip: '',
        subOrders: [],
        completeOrderFetched: false,
        isOrderFetched: false,
      },
      navigation,
    );
    // The arrow functions used from here on, such as takeReply and change, are written further
    // down but exist already: class fields are filled in as soon as super returns. The server has
    // to come before CutOff, which is given its read.
    this.server = new CartServer({
      fetch: () => operations.fetchCartItems(),
      // A function and not a value, because there is no cart yet at this point and each reply
      // replaces it.
      cart: () => this.state.cart,
      lines: markedLines,
      // The whole raw reply as text, so a difference in any field gives another stamp, also in one
      // that the page does not show.
      stamp: ({ data }) => JSON.stringify(data),
      take: this.takeReply,
      noteRead: (hasFailed) => this.set({ hasFailed }),
      isFocused: () => navigation.isFocused(),
    });
    const page: CartPage = {
      read: () => this.state,
      set: (changes) => this.set(changes),
      navigation,
      sheets: this.sheets,
      credit: this.credit,
      whileLoading: this.whileLoading,
      change: this.change,
    };
    // Has to exist before DateChange, which reports through the same object.
    this.reports = new CartReports(page, params.fromScreen ?? '');
    this.dates = new DateChange(page, this.reports);
    this.unpaid = new UnpaidOrders(page);
    this.storeCredit = new StoreCredit(page);
    this.cutOff = new CutOff(page, this.server.read);
  }

  protected override get pageName(): string {
    return CART;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Cart_View;
  }

  protected override onOpen(): void {
    runValues.isUrgencyToastClicked = this.params.isUrgencyToastClicked ?? false;
    // Both conditions are needed: with the switch on but a selection other than 'Y' the selector
    // gives false.
    this.followFeature(
      ({ vlrcashswitch, vlrWalletSelected }) => vlrcashswitch && vlrWalletSelected === 'Y',
      this.storeCredit.start,
    );
    this.followFeature(({ vlrcashwithgiftcoupon }) => vlrcashwithgiftcoupon, this.storeCredit.giveWay);
    // Losing focus stops it too, so stop must bear being called twice when a page is blurred and
    // then closed.
    this.untilClosed(this.cutOff.stop);
    this.untilClosed(followClock(this.server.readOnNewDay));
    // It is read again as soon as the page is back in front.
    this.untilClosed(
      shopperChanges.add(() => this.set({ cart: undefined, isBankCoupon: undefined, subOrders: [] })),
    );
    this.loadDonationText();
    if (!store.getState().wallets.walletInfo.wallet) store.dispatch(WalletAction.walletsInfo());
  }

  protected override onReturn(): void {
    if (!this.hasAskedForLogin) this.reports.pageViewed();
  }

  protected override onFocus(): void {
    // Runs on every focus, not just the first, so a cart cleared by a change of shopper is filled
    // again here.
    this.makeApiCallGiftList();
  }

  protected override onBlur(): void {
    this.cutOff.stop();
  }

  /** The cart is the shopper's own. */
  protected override onLoginEnded(): void {
    openLogin();
  }

  protected override onBack(): void {
    // A login that was given up still counts as open.
    if (store.getState().login.toValue === 1) store.dispatch(LoginAction.setToValue(0, 'onBackNavigation'));
    this.leave();
  }

  /**
   * Not awaited on opening, so the page works with an empty strip until the text arrives.
   */
  private async loadDonationText(): Promise<void> {
    const { donationText } = asRecord(await fetchDocument(DONATION_LABLE, 'donationStrip'));
    this.set({ donationStrip: asText(donationText) });
  }

  // The cart

  readonly makeApiCallGiftList = (): Promise<void> => this.server.read();

  /**
   * Answers false for a reply without usable data and leaves the shown cart alone. With
   * isBeforeChange the cart is shown as usual but not reported.
   */
  private readonly takeReply = ({ data }: ServerResponse, isBeforeChange = false): boolean => {
    if (!isRecord(data)) return false;
    this.parseCartData(data, isBeforeChange);
    return true;
  };

  private readonly parseCartData = (data: LooseRecord, isBeforeChange: boolean): void => {
    const { cart, movedGifts } = readCart(data);
    runValues.fromBack = CartScreen;
    const products = cart.cartItems.map(({ items }) => asText(items[0]?.productId));
    // Only drafts that match the first product of some group are kept. For an empty cart the test
    // is false for every gift.
    keepDraftsOfGifts((gift) => products.some((productId) => isKeyOf(productId, gift)));
    // Has to come before storeCredit.cartShown, which gets no argument and can find the new cart
    // only in the state.
    this.set({ cart });
    this.storeCredit.cartShown();
    store.dispatch(CartCountAction.cartRead(cart.cartItems.flatMap(({ items }) => items)));
    if (!isBeforeChange) this.reports.cartShown(cart, movedGifts);
    this.cutOff.follow(cart);
    if (!cart.cartItems.length) this.unpaid.find();
    // A payment over the page may be for an older order, which may use another part of the balance.
    if (isLoggedIn() && this.navigation.isFocused()) store.dispatch(WalletAction.walletPrice(true));
  };

  private readonly whileLoading = createWaits((showLoader) => this.set({ showLoader }));

  private readonly change = async (
    seen: SeenLine,
    send: (index: number) => Promise<ServerResponse>,
    isFreshNeeded?: boolean,
  ): Promise<boolean> => {
    const change = this.whileLoading(() => this.server.change(seen, send, undefined, isFreshNeeded));
    // Stored before the first await, so a press on continue right after this call already finds
    // the change and waits for it.
    this.lastChange = change;
    const outcome = await change;
    if (!outcome.isDone) showToast({ type: 'infoToast', text1: outcome.why });
    return outcome.isDone;
  };

  /**
   * An index means something only within the cart it was seen in, so the two travel together.
   * Without a cart the answer is undefined, and the callers then do nothing.
   */
  private seen({ index }: MyCartList): SeenLine | undefined {
    const { cart } = this.state;
    return cart && { cart, index };
  }

  // Quantities

  readonly updateBaseProductQuantity = async (line: MyCartList, quantity: number): Promise<void> => {
    const seen = this.seen(line);
    if (!seen) return;
    // Product P1 with quantity 2 at index 0 is sent as "P1_2_0". The index comes from the callback
    // and not from the line, whose own position may be out of date by the time of sending.
    await this.change(
      seen,
      (index) =>
        operations.updateBaseProductQuantity({
          productId_quantity: `${line.productId}_${quantity}_${index}`,
          isBaseProductQuantityModify: 'Y',
        }),
      isAmbiguous(line, seen.cart),
    );
  };

  /** For an add-on; its gift is the group's first line. */
  readonly updateQty = async (line: MyCartList, quantity: number, group: MyCartData): Promise<void> => {
    const seen = this.seen(line);
    if (!seen) return;
    // Replaced by the index that is really sent, since the report below needs the add-on's place
    // in the new cart. If the line was seen at 3 but sent as 2, entry 2 is reported.
    let itemIndex = line.index;
    const isDone = await this.change(
      seen,
      (index) => {
        itemIndex = index;
        const productId_quantity = `${line.productId}_${quantity}`;
        return operations.updateAddonQuantityProduct({ productId_quantity, itemIndex });
      },
      isAmbiguous(line, seen.cart),
    );
    // Only an increase is reported: from 2 to 3 goes on, from 2 to 1 stops. The line still holds
    // the old quantity, because a reply builds new lines and does not alter this one.
    if (!isDone || quantity <= line.quantity) return;
    // The gift is looked up in the cart as it was seen, because the group's indexes belong to that
    // one.
    const gift = asRecords(seen.cart.data.items)[group.items[0]?.index ?? 0];
    this.reports.addOnIncreased(gift, asRecords(this.state.cart?.data.items)[itemIndex]);
  };

  // Taking something out

  readonly onDelete = (line: MyCartList, group: MyCartData): void => {
    // The sheet keeps the cart along with the line, so a reply that arrives while the shopper
    // decides does not change what the index refers to.
    const seen = this.seen(line);
    if (seen) this.sheets.open('removal', { ...seen, line, group });
  };

  readonly keepLine = (): void => this.sheets.close('removal');

  readonly removeLine = async (): Promise<void> => {
    const { opened } = this.sheets;
    // Works only from an open removal sheet. Its content is taken out before keepLine closes the
    // sheet, since the request and both reports still need it.
    if (opened?.name !== 'removal') return;
    const removal = opened.about;
    const { productId } = removal.line;
    this.keepLine();
    this.reports.removing(removal);
    // Passes true for isFreshNeeded whatever the line is, unlike the quantity changes, which do so
    // only for an ambiguous one.
    const isDone = await this.change(
      removal,
      (index) => operations.deleteCartItems({ pageType: 'view_cart' }, index),
      true,
    );
    if (!isDone) return;
    this.reports.removed(removal);
    deleteGiftAgainProductID(productId);
    const { cartCount, pdp } = store.getState();
    store.dispatch(
      CartCountAction.fetchCartProductIds(filterCartProductIds(cartCount.addedProductIds, productId)),
    );
    // Comes after the list of added ids has been updated, so that the check does not run on the
    // old one.
    if (pdp.productDetails) store.dispatch(PdpAction.checkProductAddedToCart());
  };

  // Store credit

  readonly credit = (): CreditSplit =>
    calculateVLRcash(
      this.state.cart?.cartPrice.total,
      this.state.VLRCashView,
      store.getState().wallets.walletData,
    );

  readonly handleVLRWallets = (VLRCashView: boolean): void => {
    // Read before the state is overwritten. Only the step from off to on is reported, so setting
    // true twice reports once.
    const wasOn = this.state.VLRCashView;
    this.set({ VLRCashView });
    if (VLRCashView && !wasOn) this.reports.creditApplied();
  };

  readonly setUsableBalancePopUp = (): void => this.sheets.open('creditTerms');

  // Where the page leads

  readonly onItemClick = ({ addOn, productId, productCatalogId, productUrl }: MyCartList): void => {
    runValues.fromBack = CartScreen;
    if (addOn !== 'N') return;
    this.reports.giftOpened();
    runValues.cartItemTapped = true;
    const param = {
      productId,
      currencyUomId: INR,
      catalogId: productCatalogId,
      categoryId: '',
      fromScreen: CartScreen,
      url: productUrl,
      pos: 0,
    } as const;
    store.dispatch(PdpAction.saveProductInfoAtAddress(param));
    this.navigation.navigate('Pdp', { param });
  };

  readonly onClickContinue = (): void => {
    this.reports.proceedClicked();
    if (isLoggedIn()) {
      this.updateCartAndGetNext();
      return;
    }
    // This 1 is what onBack looks for when the shopper gives up the login.
    store.dispatch(LoginAction.setToValue(1, DeliveryDetailsScreen));
    this.hasAskedForLogin = true;
    this.navigation.navigate('LoginScreen', {
      updateCartAndGetNext: this.updateCartAndGetNext,
      fromScreen: CartScreen,
    });
  };

  private readonly updateCartAndGetNext = async (): Promise<void> => {
    // What was changed last has to be in the cart before the next page reads it. That page needs no other answer.
    await this.whileLoading(() => this.lastChange);
    updateCartAndGetNext({ vlrSalesChannelEnumId: getSalesChannel() });
    // The shopper may have left during the wait. Then neither the navigation nor the report may
    // happen, though the request above has gone out.
    if (!this.navigation.isFocused()) return;
    // The amount is worked out once, at this moment. The two functions let the next page switch
    // the credit and reload the cart in this model.
    this.navigation.navigate('DeliveryAddress', {
      fromScreen: CART,
      isFromLogin: false,
      VLRCashView: this.state.VLRCashView,
      vlrCashUsedAmount: this.credit().usedAmount,
      updateVLRCash: this.handleVLRWallets,
      makeApiCallGiftList: this.makeApiCallGiftList,
    });
    this.reports.proceeded();
  };
}
