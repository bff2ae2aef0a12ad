import type { ServerResponse } from './serverResponse';

/** How a change of the cart ended: done, or why not, in words for the shopper. */
export type Outcome =
  | { isDone: true }
  | {
      isDone: false;
      why: string;
      /** The cart has no such gift any more, or another could be taken for it. */
      isGone?: boolean;
    };

/** A gift of the cart, for a page that asks about it or changes it, however much the cart changes meanwhile. */
export interface GiftInCart {
  /** Its `giftKey`. */
  key: string;
  /**
   * Sends a request about the gift, with the number that it has in the cart by then. When the answer is lost, the cart
   * tells whether it has arrived. `typed` is what the request brings: sent once more, it does not go out when the cart has
   * it already.
   */
  send(request: (cartItemIndex: number) => Promise<ServerResponse>, typed?: unknown): Promise<Outcome>;
}
