import type {
  BankCodeParams,
  CouponCodeDetails,
  PayClickedProps,
  ThankYouPageParams,
} from '@/base/routes/payment';
import type { ServerResponse } from '@/base/serverResponse';
import type { RequestParams } from '@/network/urls';
import type { PaymentContact } from './contact';

/**
 * What is to be paid, as it stands on the screen. All amounts are rupees. The parameters of the screens for a single way
 * are such a bill.
 */
export interface Bill {
  /** To pay, after store credit and with the bank's discount. */
  total: number;
  /** To pay without the bank's discount; "" when there is none. */
  withOutDiscountTotal?: number | '';
  BankCodeParams?: BankCodeParams | '';
  couponCodeDetails?: CouponCodeDetails | '';
  /** Store credit is on. */
  VLRCashView: boolean;
  usedAmount?: number;
  /** The order to pay; "" while there is none. */
  retryOrderId: string;
  isFromPNCCard?: boolean;
}

/** One attempt: the bill as it stood at the press, and who pays it. */
export interface Attempt extends Bill {
  /** What the shopper has agreed to pay by this way. */
  amount: number;
  /** The shopper gives the bank's discount up. */
  isWithoutOffer: boolean;
  payer: PaymentContact;
}

export interface MadeOrder {
  orderId: string;
  /** The reply that made it. */
  reply: ServerResponse;
}

/**
 * Takes the money for an order that stands, and is fulfilled when that is over, however it ended: the server knows.
 * "not begun": nothing could be paid, and the shopper may choose another way for the same order. "given up": it ended
 * before this way had anything to pay. `noteReturn` is to be called when the shopper is back from the company's page, or
 * at once when none opens.
 */
export type Collect = (
  order: MadeOrder,
  attempt: Attempt,
  noteReturn: () => void,
) => Promise<'not begun' | 'given up' | undefined>;

/** What trackers call a way, and what they hear when the payment begins. */
interface PaymentNames {
  failedOn: 'PO' | 'NB' | 'UPI' | 'CC' | 'BNPL' | 'LAZY';
  /** The page that a failure is reported for, when it is not the payment page. */
  page?: string;
  /** What the engagement service calls a failure, when it has a name of its own. */
  failure?: string;
  /** The way's name for the install attribution, when it is not `payType`. */
  name?: string;
  /** For "Pay Now Clicked"; without it no tracker hears of the payment. */
  mode?: PayClickedProps;
  /** The same event goes out when no order was made, too. */
  isRefusalClicked?: boolean;
  /** Kept for the thank-you page, as method and gateway. */
  labels?: [method: string, gateway: string];
  begin?: () => void;
}

/** How an order is made and paid. */
export interface Payment {
  /** Id of the gateway: `AppConstant.RPAY`. "EXT_RELAY" makes the order on the orchestrated road. */
  gateway: string;
  /** The order as the server wants it: `createOrderParams`. */
  form: RequestParams;
  /** Missing when the order is paid as soon as it stands. */
  collect?: Collect;
  /** Its name on the thank-you page. */
  payType: string;
  /** What the thank-you page is told otherwise than by most ways. */
  thanks?: Pick<Partial<ThankYouPageParams>, 'total' | 'isFromPNCCard'>;
  reports: PaymentNames;
}

/** One way to pay answers three questions. */
export interface PaymentWay {
  /**
   * What does it need? Begins to load it, as soon as the page knows which gateways serve. The options wait a little for
   * what takes room above them.
   */
  load?: () => void | Promise<void>;
  /**
   * Is it complete? Nothing when it is, else what is missing, in words for the shopper; "" when the way has shown it at
   * its own fields.
   */
  findMissing: () => string | undefined | Promise<string | undefined>;
  /** How is it paid? Asked once in each attempt, right before the order is made. */
  pay: (attempt: Attempt) => Payment | Promise<Payment>;

  /** What the bank's discount is not for, by its name: "HDFC Bank". Nothing when it holds, or when nobody asks. */
  losesOffer?: (banks: BankCodeParams) => string | undefined;
  /** The shopper has turned to another way: the choice made here is no more. */
  forget?: () => void;
}
