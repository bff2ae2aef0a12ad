/** What a payment company is to collect. */
export interface CheckoutBill {
  /** The company: "Razorpay". */
  service: string;
  /** Its number for this bill. */
  reference: string;
  /** In paise. */
  amount: number;
  /** "Card", "UPI" ... Nothing of what the shopper has typed: this stands in an address. */
  way: string;
}

/** How it ended, as far as the app hears of it. After "lost" and "left" nobody here knows whether money was taken. */
export type CheckoutEnd =
  | { kind: 'paid'; paymentId: string; signature: string }
  | { kind: 'refused'; reason: string }
  | { kind: 'left' }
  | { kind: 'lost' };

export interface OpenCheckout {
  bill: CheckoutBill;
  end: (how: CheckoutEnd) => void;
}

type ShowCheckout = (checkout: OpenCheckout) => void;

const showNowhere: ShowCheckout = ({ end }) => end({ kind: 'lost' });

let showCheckout = showNowhere;

/** Who draws checkouts from now on, until the function that it gets is called; a test may answer them itself. */
export const takeCheckouts = (show: ShowCheckout): (() => void) => {
  showCheckout = show;
  return () => {
    if (showCheckout === show) showCheckout = showNowhere;
  };
};

/** Opens the page of a payment company over the whole app, until the shopper is through with it. */
export const openCheckout = (bill: CheckoutBill): Promise<CheckoutEnd> =>
  new Promise((end) => showCheckout({ bill, end }));
