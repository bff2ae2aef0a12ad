import type { LooseRecord } from '@/base/records';
import type { PageSheets } from '@/components/sheets/pageSheets';
import type { SeenLine } from './cartServer';
import type { Cart, MyCartData, MyCartList, SubOrderItem } from './records';

export interface CartState {
  /** The last reply; missing until there was one. Whatever the page adds up comes from it. */
  cart?: Cart;
  /** The last read has failed: the cart on show, if any, may be an old one. */
  hasFailed: boolean;
  /** A change takes long enough to say so. */
  showLoader: boolean;
  /** Store credit is to pay a part. */
  VLRCashView: boolean;
  /** Whether the coupon in force is tied to a bank; missing until that is known. */
  isBankCoupon?: boolean;
  /** What the shop calls a donation. */
  donationStrip: string;
  /** The gift that was to arrive today, and for which it is too late, by `nameInCart`. */
  expiredItem?: string;

  // The empty cart

  subOrders: SubOrderItem[];
  completeOrderFetched: boolean;
  isOrderFetched: boolean;
}

/** A coupon takes something off. */
export const hasCoupon = ({ cart }: CartState): boolean => Number(cart?.cartPrice.discount) < 0;

/** The coupon in force excludes store credit. `mayCombine` is the usual rule; those of banks always do. */
export const isCreditBarred = (state: CartState, mayCombine: boolean): boolean =>
  hasCoupon(state) && (!mayCombine || state.isBankCoupon === true);

/** A gift or an add-on that the shopper wants to take out. */
export interface Removal extends SeenLine {
  line: MyCartList;
  group: MyCartData;
}

export type CartSheets = PageSheets<{
  removal: Removal;
  /** Day, method and slot of a gift that goes abroad. */
  slotAbroad: SeenLine & { group: MyCartData; forEvents: LooseRecord };
  creditTerms: undefined;
}>;
