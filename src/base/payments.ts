import { createListeners } from './listeners';

/** Told when no payment is under way any more. */
export const paymentEndings = createListeners();

/** Told when an order has been made of the cart, which is empty from then on. */
export const ordersMade = createListeners();

/**
 * Payments that have begun and have not come to an end, on whatever page. While there is one, nothing may come between:
 * no login opens by itself, and no cart is read anew.
 */
let underWay = 0;

export const payments = {
  /** A payment begins; whoever tells this gets back the way to end it, which may be called more than once. */
  begin: (): (() => void) => {
    let hasEnded = false;
    underWay += 1;
    return () => {
      if (hasEnded) return;
      hasEnded = true;
      underWay -= 1;
      if (!underWay) paymentEndings.tell();
    };
  },
  isUnderWay: (): boolean => underWay > 0,
};
