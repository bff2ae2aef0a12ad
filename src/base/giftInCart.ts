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
  /** Sends a request about the gift, with the number that it has in the cart by then. */
  send(request: (cartItemIndex: number) => Promise<ServerResponse>): Promise<Outcome>;
  /** For its own page, when the shopper wants another place for it. */
  chosenAnew?: GiftChosenAnew;
}

/** A gift that stays in the cart while its shopper chooses the same for another pincode: in the end both would be paid. */
export interface GiftChosenAnew {
  pincode: string;
  /** Whether the cart still has it, as far as one can tell. */
  isThere(): Promise<boolean>;
  /** Takes it out. What was written for it stays with the new one. When the answer is false, the shopper has been told why. */
  giveWay(to: NewGift): Promise<boolean>;
}

/** The one in its place. */
export interface NewGift {
  /** Its `giftKey`. */
  key: string;
  pincode: string;
  /** The saved address that it was sent to the cart with, if any. */
  contactMechId?: string;
}
