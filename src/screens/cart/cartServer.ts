import { asText, isRecord, type LooseRecord } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { fetchCartItems } from '@/network/operations/cart';
import type { Cart } from './records';

/** How a change ended: done, or why not, in words for the shopper. */
export type Outcome = { isDone: true } | { isDone: false; why: string };

const DONE: Outcome = { isDone: true };
const notDone = (why: string): Outcome => ({ isDone: false, why });

export const CART_HAS_CHANGED = 'Your cart has changed meanwhile. Please look at it again.';

/** What the page does with the replies. */
interface CartHolder {
  /** The cart on show. */
  cart(): Cart | undefined;
  show(data: LooseRecord): void;
  /** Whether the last read of the cart has failed. */
  noteRead(hasFailed: boolean): void;
}

/** Which line is meant, as the shopper saw it. */
export interface SeenLine {
  cart: Cart;
  index: number;
}

/** Every line with what it is, and whom it is for, as far as the cart tells. */
const markedLines = ({ cartItems }: Cart) =>
  cartItems.flatMap(({ items, pincode }) =>
    items.map(({ index, productId }) => ({ index, mark: `${productId} ${items[0]?.productId} ${pincode}` })),
  );

/** The number that a line has by now; nothing when it is gone, or when another could be taken for it. */
const findLine = ({ cart, index }: SeenLine, now: Cart): number | undefined => {
  if (cart === now) return index;
  const mark = markedLines(cart).find((line) => line.index === index)?.mark;
  const [before = [], after = []] = [cart, now].map((either) =>
    markedLines(either).filter((line) => line.mark === mark),
  );
  const place = before.findIndex((line) => line.index === index);
  return before.length === after.length ? after[place]?.index : undefined;
};

/**
 * Reads and changes the cart. The server knows its lines by their numbers alone, which move with every change; so the
 * requests go one after the other, each with the number that the line has by then, and the last reply is the cart.
 */
export class CartServer {
  private lastRequest: Promise<unknown> = Promise.resolve();
  private waitingRead?: Promise<void>;
  /** The cart on show is that of the server, and no lost request is still on its way there. */
  private isCertain = false;

  constructor(private readonly holder: CartHolder) {}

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

  /** `send` gets the number of the line. Its reply may bring the changed cart; otherwise the cart is read again. */
  readonly change = (seen: SeenLine, send: (index: number) => Promise<ServerResponse>): Promise<Outcome> =>
    this.inTurn(async () => {
      if (!this.isCertain) await this.load();
      const before = this.holder.cart();
      if (!this.isCertain || !before) return notDone(AppConstant.TryAfterSomeTime);
      const index = findLine(seen, before);
      if (index === undefined) return notDone(CART_HAS_CHANGED);

      const reply = await send(index);
      if (this.take(reply)) return DONE;
      await this.load();
      const { status, errorMessage } = reply;
      if (isSuccess(reply)) return DONE;
      if (status) return notDone(asText(errorMessage) || AppConstant.TryAfterSomeTime);

      // Nobody knows whether the request has arrived, or still will. The cart may tell.
      const isChanged = JSON.stringify(this.holder.cart()?.data) !== JSON.stringify(before.data);
      this.isCertain = this.isCertain && isChanged;
      return isChanged ? DONE : notDone(AppConstant.TryAfterSomeTime);
    });

  private async load(): Promise<void> {
    this.isCertain = this.take(await fetchCartItems());
    this.holder.noteRead(!this.isCertain);
  }

  /** Only a reply that holds a cart replaces the one on show: a failure never empties it. */
  private take(reply: ServerResponse): boolean {
    const { data } = reply;
    if (!isSuccess(reply) || !isRecord(data)) return false;
    this.holder.show(data);
    return true;
  }
}
