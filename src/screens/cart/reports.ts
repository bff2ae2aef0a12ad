/*
 * Translates what happens on the cart page into calls to several analytics trackers, each with its
 * own arguments. Current facts are read from the page at the moment of the call, while reports on
 * a removal rely on the cart carried by the Removal itself. The only state kept here is whether
 * the cart has been shown before.
 */
import { CartUtils } from '@/analytics/cartPayloads';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asRecords, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import store from '@/store/store';
import type { CartPage } from './cartPage';
import type { Removal } from './cartState';
import type { Cart, MyCartData } from './records';

const PAGE = 'checkout:cartsummary';
const { CART } = AppConstant;

/** What the cart page tells about itself. */
export class CartReports {
  /**
   * Cleared by the first cartShown, before anything there is awaited, so overlapping calls cannot
   * report the view twice.
   */
  private isFirst = true;

  constructor(
    private readonly page: CartPage,
    private readonly fromScreen: string,
  ) {}

  /** Cart, prices and store credit, as most events want them. */
  private facts(): [data?: LooseRecord, prices?: object, credit?: number] {
    // The order matters: callers spread this tuple as the leading arguments of a tracker call.
    // Before the first reply the first two entries are undefined.
    const { cart } = this.page.read();
    return [cart?.data, cart?.cartPrice, this.page.credit().usedAmount];
  }

  pageViewed = (): void => {
    const { cart } = this.page.read();
    // Without a cart nothing is sent, and nothing is made up for later either.
    if (!cart) return;
    AnalyticsTracker.cartPage(cart.data, PAGE, cart.cartPrice, store.getState().pdp.selectedDeliveryDate);
  };

  cartShown = async ({ cartItems, data, cartPrice }: Cart, movedGifts: string[]): Promise<void> => {
    if (this.isFirst) {
      this.isFirst = false;
      this.pageViewed();
      if (cartItems.length) CleverTapTracker.cartScreen.cartScreenView(data, cartPrice, 0, false);
      else CleverTapTracker.cartScreen.cartEmpty({ page_name: CART, page_type: CART, cart_value: 0 });
    }
    // Unlike the view events above, these and the event below go out for every cart shown, not
    // just the first.
    for (const productId of movedGifts)
      FirebaseAnalyticsTracker.updateEvent('Ship_Time_Slot_Changed', productId, '', 'ViewCart');
    CDPAnalyticsTracker.cdp_cartDetail(this.fromScreen, CART, await Preferences.getItem(Preferences.FVID));
  };

  addOnIncreased = (gift: unknown, addOn: unknown): void =>
    CleverTapTracker.cartScreen.addonAdded(gift, addOn);

  /** A gift takes its add-ons along. */
  private linesOf({ cart, line, group }: Removal): LooseRecord[] {
    // The raw items are one flat list in which a gift's add-ons follow it, and index counts along
    // that list. A gift at index 3 with two add-ons gives slice(3, 6); its first add-on alone
    // gives slice(4, 5).
    const count = line.addOn === 'Y' ? 1 : group.items.length;
    return asRecords(cart.data.items).slice(line.index, line.index + count);
  }

  removing = (removal: Removal): void => {
    const { addonRemoved, productRemoved } = CleverTapTracker.cartScreen;
    const report = removal.line.addOn === 'Y' ? addonRemoved : productRemoved;
    report(removal.group, this.linesOf(removal));
    CartUtils.removeCart(removal.line, this.fromScreen);
  };

  removed = (removal: Removal): void => {
    const { cart, line, group } = removal;
    // The lines come from the cart in the Removal, not from the page, whose newer cart may no
    // longer hold them or may number them differently.
    CartUtils.onCartItemDelete(undefined, line, group, PAGE, cart.data, this.linesOf(removal));
  };

  giftOpened = (): void =>
    FirebaseAnalyticsTracker.CartEventTapped(FirebaseConstant.CART_ITEM_TAPPED, 'true');

  /**
   * The spread fills the first three arguments, so the available balance arrives as the fourth.
   */
  creditApplied = (): void =>
    CleverTapTracker.cartScreen.vlrCashApplied(...this.facts(), this.page.credit().availableBal);

  proceedClicked = (): void => CleverTapTracker.cartScreen.proceedToCheckout(...this.facts());

  proceeded = (): void => CDPAnalyticsTracker.cdp_proceedToCheckout();

  /** The sheet for gifts abroad wants the group and the prices in one record. */
  forSlotSheet = (group: MyCartData): LooseRecord => ({
    ...group,
    ...this.page.read().cart?.cartPrice,
    vlrCashAmount: this.page.credit().usedAmount,
    dateForReport: group.items[0]?.dateForReport,
  });
}
