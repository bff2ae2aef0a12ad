import { asText, type LooseRecord } from '@/base/records';
import type {
  BankCodeParams,
  BankListEntry,
  CouponCodeDetails,
  PaymentOptionRow,
  PaymentPageParams,
} from '@/base/routes/payment';
import { FeatureControl } from '@/config/featureControl';
import type { Balance } from '@/store/wallets';
import { calculateVLRcash } from '../cart/costs/amounts';
import type { PaymentStep } from './paying/processor';
import type { Bill } from './paying/way';
import type { WayName } from './ways';

/** The gateway that serves each method: cards of three kinds, net banking, UPI, wallets. */
export type Gateways = Record<'CC' | 'DC' | 'NB' | 'UPI' | 'WLT', string> & { IC?: string };

/** A discount for the cards and accounts of one bank. */
export interface BankOffer {
  BankCodeParams: BankCodeParams;
  couponCodeDetails: CouponCodeDetails;
  withOutDiscountTotal: number;
}

export interface PaymentState {
  // What is to be paid. The amounts follow from it: `billOf`

  /** Before store credit; missing until it is known. */
  orderTotal?: number;
  /** Store credit is on. */
  VLRCashView: boolean;
  /** Whether the page knows what this order may use of it; if not, it pays nothing. */
  credit: 'known' | 'missing' | 'asked for';
  /** What the coupon saves. */
  totalPromoDiscountAmount: number;
  offer?: BankOffer;
  /** The order to pay; "" while the cart is still to be ordered. */
  retryOrderId: string;

  // How it can be paid

  PG?: Gateways;
  /** Missing until it was loaded. */
  paymentList?: PaymentOptionRow[];
  hasFailed: boolean;
  /** Other names for options. */
  paymentOptionsLabel: LooseRecord;
  walletsOffers: LooseRecord[];
  saveCardRBIGuidelines: LooseRecord;
  /** What Razorpay keeps for the shopper: cards, and UPI ids. */
  rPayCards: LooseRecord[];
  rPayCustomerId: string;
  payUCards: LooseRecord[];
  /** Cards that the orchestrated road keeps. */
  relayCards: LooseRecord[];
  /** Companies whose cards came when the options were there already. */
  lateKeepers: string[];
  netbanks: BankListEntry[];
  /** By bank code; 0 while a bank is down. */
  banksStatus: LooseRecord;

  // What the shopper does

  /** The way chosen, whose panel is open if it has one. */
  selectedOptionName: WayName | '';
  /** The option whose screen is slow to open. */
  opening?: string;
  /** How far the payment is that the last press has begun, and what is paid. */
  step?: PaymentStep;
  payingAmount: number;
  /** The delivery slot of the cart has passed. */
  isCartExpiry: boolean;
  /** The lines of the cart, for analytics. */
  cartResponse?: LooseRecord[];
}

/** What the shop calls a way to pay, or its own name. */
export const titleOf = (
  { paymentOptionsLabel }: Pick<PaymentState, 'paymentOptionsLabel'>,
  name: string,
): string => asText(paymentOptionsLabel[name]) || name;

/** How the page was opened: from the checkout, to pay an order again, or by a link. */
export const roadOf = ({ from, isRetry }: PaymentPageParams): 'checkout' | 'retry' | 'link' => {
  if (from === 'splash_screen') return 'link';
  return isRetry ? 'retry' : 'checkout';
};

/** An order that is paid again begins with store credit when the shop says so, unless a coupon is on it. */
export const startsWithCredit = (discount: number): boolean =>
  FeatureControl.vlrcashswitch && discount <= 0 && FeatureControl.vlrWalletSelected === 'Y';

export const newPaymentState = (params: PaymentPageParams): PaymentState => {
  const road = roadOf(params);
  const discount = params.totalPromoDiscountAmount ?? 0;
  const orderTotal = {
    checkout: params.orderGrandTotal ?? params.total,
    retry: params.total,
    link: undefined,
  };
  return {
    orderTotal: orderTotal[road],
    VLRCashView: road === 'checkout' && params.VLRCashView === true,
    credit: 'known',
    totalPromoDiscountAmount: discount,
    retryOrderId: (road === 'retry' && params.retryOrderId) || '',
    hasFailed: false,
    paymentOptionsLabel: {},
    walletsOffers: [],
    saveCardRBIGuidelines: {},
    rPayCards: [],
    rPayCustomerId: '',
    payUCards: [],
    relayCards: [],
    lateKeepers: [],
    netbanks: [],
    banksStatus: {},
    selectedOptionName: '',
    payingAmount: 0,
    isCartExpiry: false,
  };
};

/** Worked out whenever it is drawn or paid: total, balance and offer may change. */
export const billOf = (
  state: Pick<PaymentState, 'orderTotal' | 'VLRCashView' | 'credit' | 'offer' | 'retryOrderId'>,
  wallet?: Balance,
): Bill & { usedAmount: number; availableBal: number } => {
  const { orderTotal, VLRCashView, credit, retryOrderId, offer } = state;
  const isPaying = VLRCashView && credit === 'known';
  const { totalAmount, ...split } = calculateVLRcash(orderTotal, isPaying, wallet);
  return { total: totalAmount, ...split, VLRCashView, retryOrderId, ...offer };
};

/** Store credit or a coupon pays everything: there is nothing to choose. */
export const isCovered = ({ total }: Pick<Bill, 'total'>): boolean => total === 0;
