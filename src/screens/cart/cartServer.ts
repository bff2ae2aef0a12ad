import { hasDayBegunSince } from '@/base/clockTime';
import type { GiftInCart, Outcome } from '@/base/giftInCart';
import { payments } from '@/base/payments';
import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { noteLoginEnd } from '@/network/relogin';
import { aboutCart } from '@/network/requestIds';
import { CartCountAction } from '@/store/cartCount';
import store from '@/store/store';
import type { Cart } from './records';

const DONE: Outcome = { isDone: true };
const [NOT_HEARD] = AppConstant.SERVER_ERROR;
const notDone = (why: string): Outcome => ({ isDone: false, why });

export const CART_HAS_CHANGED = 'Your cart has changed meanwhile. Please look at it again.';

/**
 * Shows what a reply says of the cart. When it says nothing, the answer is false, and what is on show stays. Before a change
 * the cart is read for the change alone, and another reply follows.
 */
type Take = (reply: ServerResponse, isBeforeChange?: boolean) => boolean;

/** A line by its number, with what it is and whom it is for, as far as the cart tells. */
export interface MarkedLine {
  index: number;
  mark: string;
}

/** Asks for the cart, and shows what the replies say. */
interface CartHolder<Shown> {
  fetch(): Promise<ServerResponse>;
  /** The cart on show. */
  cart(): Shown | undefined;
  lines(cart: Shown): MarkedLine[];
  /**
   * What the server knows of the cart, or of the gift that a line of another cart belongs to: what is the same there gives
   * the same text.
   */
  stamp(cart: Shown, seen?: SeenLine<Shown>): string;
  take: Take;
  /** Whether the last read of the cart has failed. */
  noteRead(hasFailed: boolean): void;
  /** Its page is the one in front. */
  isFocused(): boolean;
}

/** Which line is meant, as the shopper saw it. */
export interface SeenLine<Shown = Cart> {
  cart: Shown;
  index: number;
}

/**
 * The server takes a line for the one that is meant when its product is the same. Where several lines have it, an old number
 * may hit another one.
 */
export const isOneOfSeveral = (
  { productId }: { productId?: string },
  lines: readonly { productId?: string }[],
): boolean => lines.filter((line) => line.productId === productId).length > 1;

/**
 * Reads and changes the cart. The server knows its lines by their numbers alone, which move with every change; so the
 * requests go one after the other, each with the number that the line has by then, and the last reply is the cart.
 */
export class CartServer<Shown> {
  private lastRequest: Promise<unknown> = Promise.resolve();
  private waitingRead?: Promise<void>;
  /** The cart on show is that of the server, and no lost request is still on its way there. */
  private isCertain = false;
  private readAt = Date.now();

  constructor(private readonly holder: CartHolder<Shown>) {}

  readonly inTurn = <Value>(work: () => Promise<Value>): Promise<Value> => {
    const turn = this.lastRequest.then(work);
    this.lastRequest = turn.catch(() => undefined);
    return turn;
  };

  /** Whoever asks while a read is still to begin gets that one. */
  readonly read = (): Promise<void> => {
    this.waitingRead ??= this.inTurn(() => {
      this.waitingRead = undefined;
      return this.load();
    });
    return this.waitingRead;
  };

  /**
   * Reads the cart again once a day has begun in India: what was to come tomorrow comes today. For the clock to call, and for
   * a page that comes to the front.
   */
  readonly readOnNewDay = (): void => {
    if (hasDayBegunSince(this.readAt) && this.holder.isFocused() && !payments.isUnderWay()) this.read();
  };

  /**
   * `send` gets the number of the line. Its reply may bring the changed cart; otherwise the cart is read again. Without a
   * line the change is about the whole order, and a refusal says nothing of the cart. What must not hit another gift by any
   * means needs a fresh cart: another phone may have changed it.
   */
  readonly change = async (
    seen: SeenLine<Shown> | undefined,
    send: (index: number) => Promise<ServerResponse>,
    take: Take = this.holder.take,
    isFreshNeeded = false,
  ): Promise<Outcome> => {
    const hasLoginEnded = noteLoginEnd();
    // By its turn the cart may be that of the next shopper.
    const sendInTime = async (index: number) => (hasLoginEnded() ? { status: NOT_HEARD } : send(index));
    const outcome = await this.inTurn(() => this.changeNow(seen, sendInTime, take, isFreshNeeded));
    // Shown on other pages.
    if (outcome.isDone) store.dispatch(CartCountAction.fetchCartCount());
    return outcome;
  };

  /**
   * The same for a page of its own, which sends again what was lost: the cart on show says nothing of that. Whoever has
   * opened it reads the cart when it is done.
   */
  readonly changeLater = (seen: SeenLine<Shown>): GiftInCart['send'] => {
    const take = () => {
      this.isCertain = false;
      return true;
    };
    return (request) => {
      const send = async (index: number) => ({ status: NOT_HEARD, ...(await request(index)) });
      return this.change(seen, send, take, true);
    };
  };

  private async changeNow(
    seen: SeenLine<Shown> | undefined,
    send: (index: number) => Promise<ServerResponse>,
    take: Take,
    isFreshNeeded: boolean,
  ): Promise<Outcome> {
    if (!this.isCertain || isFreshNeeded) await this.load(true);
    const before = this.holder.cart();
    if (!this.isCertain || !before) return notDone(AppConstant.TryAfterSomeTime);
    const index = seen ? this.findLine(seen, before) : 0;
    if (index === undefined) return { isDone: false, why: CART_HAS_CHANGED, isGone: true };

    const { stamp } = this.holder;
    const reply = await aboutCart(stamp(seen?.cart ?? before), () => send(index));
    if (isSuccess(reply) && take(reply)) return DONE;
    const { status, errorMessage } = reply;
    const refusal = notDone(asText(errorMessage) || AppConstant.TryAfterSomeTime);
    // That a login has run out shows when the cart is read.
    const isLoginLost = AppConstant.AUTH_ERROR.includes(Number(status));
    if (!seen && status && !isSuccess(reply) && !isLoginLost) return refusal;
    await this.load();
    if (isSuccess(reply)) return DONE;
    if (status) return refusal;

    // Nobody knows whether the request has arrived, or still will. The cart may tell.
    const after = this.holder.cart();
    const isChanged = after !== undefined && stamp(after, seen) !== stamp(before, seen);
    this.isCertain = this.isCertain && isChanged;
    return isChanged ? DONE : notDone(AppConstant.TryAfterSomeTime);
  }

  /** The number that a line has by now; nothing when it is gone, or when another could be taken for it. */
  private findLine({ cart, index }: SeenLine<Shown>, now: Shown): number | undefined {
    if (cart === now) return index;
    const { lines } = this.holder;
    const mark = lines(cart).find((line) => line.index === index)?.mark;
    const [before = [], after = []] = [cart, now].map((either) =>
      lines(either).filter((line) => line.mark === mark),
    );
    const place = before.findIndex((line) => line.index === index);
    return before.length === after.length ? after[place]?.index : undefined;
  }

  private async load(isBeforeChange = false): Promise<void> {
    this.readAt = Date.now();
    const reply = await this.holder.fetch();
    this.isCertain = isSuccess(reply) && this.holder.take(reply, isBeforeChange);
    this.holder.noteRead(!this.isCertain);
  }
}
