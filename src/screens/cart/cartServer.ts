import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import type { Cart } from './records';

/** How a change ended: done, or why not, in words for the shopper. */
export type Outcome = { isDone: true } | { isDone: false; why: string };

const DONE: Outcome = { isDone: true };
const notDone = (why: string): Outcome => ({ isDone: false, why });

export const CART_HAS_CHANGED = 'Your cart has changed meanwhile. Please look at it again.';

/** Shows what a reply says of the cart. When it says nothing, the answer is false, and what is on show stays. */
type Take = (reply: ServerResponse) => boolean;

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
  /** What the server knows of the cart: two that are the same there give the same text. */
  stamp(cart: Shown): string;
  take: Take;
  /** Whether the last read of the cart has failed. */
  noteRead(hasFailed: boolean): void;
}

/** Which line is meant, as the shopper saw it. */
export interface SeenLine<Shown = Cart> {
  cart: Shown;
  index: number;
}

/**
 * Reads and changes the cart. The server knows its lines by their numbers alone, which move with every change; so the
 * requests go one after the other, each with the number that the line has by then, and the last reply is the cart.
 */
export class CartServer<Shown> {
  private lastRequest: Promise<unknown> = Promise.resolve();
  private waitingRead?: Promise<void>;
  /** The cart on show is that of the server, and no lost request is still on its way there. */
  private isCertain = false;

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
   * `send` gets the number of the line. Its reply may bring the changed cart; otherwise the cart is read again. Without a
   * line the change is about the whole order, and a refusal says nothing of the cart.
   */
  readonly change = (
    seen: SeenLine<Shown> | undefined,
    send: (index: number) => Promise<ServerResponse>,
    take: Take = this.holder.take,
  ): Promise<Outcome> =>
    this.inTurn(async () => {
      if (!this.isCertain) await this.load();
      const before = this.holder.cart();
      if (!this.isCertain || !before) return notDone(AppConstant.TryAfterSomeTime);
      const index = seen ? this.findLine(seen, before) : 0;
      if (index === undefined) return notDone(CART_HAS_CHANGED);

      const reply = await send(index);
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
      const isChanged = after !== undefined && this.holder.stamp(after) !== this.holder.stamp(before);
      this.isCertain = this.isCertain && isChanged;
      return isChanged ? DONE : notDone(AppConstant.TryAfterSomeTime);
    });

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

  private async load(): Promise<void> {
    const reply = await this.holder.fetch();
    this.isCertain = isSuccess(reply) && this.holder.take(reply);
    this.holder.noteRead(!this.isCertain);
  }
}
