import { asNumber, asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { createTurns } from '@/base/turns';
import { getCartExpiryDetails } from '@/network/operations/cart';
import { getDaysDifference } from '@/utils/days';
import type { CartPage } from './cartPage';
import type { Cart } from './records';

/** A timer that is set for longer than some weeks runs out at once. */
const LONGEST_WAIT = 24 * 3_600_000;

/** Where the phone is, it may be a day later or earlier than where the gift goes. */
const mayBeForToday = ({ cartItems }: Cart): boolean =>
  cartItems.some(({ items }) => getDaysDifference(items[0]?.dateForReport, 'DD MMM YYYY') <= 1);

/** Reads the cart again when it gets too late for a gift that is to arrive today, and marks the gift. */
export class CutOff {
  private timer?: ReturnType<typeof setTimeout>;
  private readonly takeTurn = createTurns();

  constructor(
    private readonly page: CartPage,
    private readonly readCart: () => void,
  ) {}

  follow = async (cart: Cart): Promise<void> => {
    this.stop();
    if (!this.page.navigation.isFocused()) return;
    const isLatest = this.takeTurn();
    if (!mayBeForToday(cart)) {
      this.page.set({ expiredItem: undefined });
      return;
    }
    const reply = await getCartExpiryDetails();
    if (!isLatest() || !isSuccess(reply)) return;
    const { nearToExpiry, expiryInSec, hitAfterInMs, cartItemIndex } = asRecord(reply.cartExpiryDetails);
    const left = nearToExpiry ? asNumber(expiryInSec) * 1000 : asNumber(hitAfterInMs);
    this.page.set({ expiredItem: nearToExpiry && left <= 0 ? asNumber(cartItemIndex) : undefined });
    if (left > 0) this.timer = setTimeout(this.readCart, Math.min(left, LONGEST_WAIT));
  };

  stop = (): void => {
    this.takeTurn();
    clearTimeout(this.timer);
  };
}
