import { indiaNow, readTime } from '@/base/clockTime';
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { getCartExpiryDetails } from '@/network/operations/cart';
import type { CartPage } from './cartPage';
import type { Cart, MyCartData } from './records';

/** A timer that is set for longer than some weeks runs out at once. */
const LONGEST_WAIT = 24 * 3_600_000;

/** Also when its day has passed: the gift then waits for another one. */
const isForToday = ({ cartItems }: Cart): boolean =>
  cartItems.some(({ items }) => readTime(items[0]?.dateForReport, 'DD MMM YYYY') <= indiaNow());

/** A gift with its number: until there is an answer for a cart that has changed, no other gift is taken for it. */
export const nameInCart = (group?: MyCartData): string =>
  `${group?.items[0]?.index} ${group?.items[0]?.productId}`;

/** Reads the cart again when it gets too late for a gift that is to arrive today, and marks the gift. */
export class CutOff {
  private timer?: ReturnType<typeof setTimeout>;
  private readonly takeTurn = latestOnly();

  constructor(
    private readonly page: CartPage,
    private readonly readCart: () => void,
  ) {}

  follow = async (cart: Cart): Promise<void> => {
    this.stop();
    if (!this.page.navigation.isFocused()) return;
    const isLatest = this.takeTurn();
    if (!isForToday(cart)) {
      this.page.set({ expiredItem: undefined });
      return;
    }
    const reply = await getCartExpiryDetails();
    if (!isLatest() || !isSuccess(reply)) return;
    const { nearToExpiry, expiryInSec, hitAfterInMs, cartItemIndex } = asRecord(reply.cartExpiryDetails);
    const left = nearToExpiry ? asNumber(expiryInSec) * 1000 : asNumber(hitAfterInMs);
    const group = cart.cartItems.find(({ items }) => items[0]?.index === asNumber(cartItemIndex));
    this.page.set({ expiredItem: nearToExpiry && left <= 0 ? nameInCart(group) : undefined });
    if (left > 0) this.timer = setTimeout(this.readCart, Math.min(left, LONGEST_WAIT));
  };

  stop = (): void => {
    this.takeTurn();
    clearTimeout(this.timer);
  };
}
