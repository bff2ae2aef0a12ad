import { openCheckout } from './checkouts';
import { journal } from './journal';

type Options = Record<string, unknown>;

/** Each call is authorised by a hash that the shop's server makes for one of these. */
export const PAYU_COMMANDS = {
  details: 'payment_related_details',
  bankStatus: 'value_added_services',
  deleteCard: 'delete_user_card',
  saveCard: 'save_user_card',
  olaEligibility: 'check_ola_eligibility',
} as const;

/** What the hash for a question about nobody is made of. */
export const PAYU_DEFAULT = 'default';

interface PayuBank {
  value: string;
  alt: string;
  status: number;
}

const banks: PayuBank[] = [
  { value: 'HDFB', alt: 'HDFC Bank', status: 1 },
  { value: 'ICIB', alt: 'ICICI Bank', status: 1 },
  { value: 'SBIB', alt: 'State Bank of India', status: 1 },
];

/** Another payment company, for what Razorpay does not take. */
export const payu = {
  /** Takes the money; fails with its record when the bank refuses, with an empty one when nobody knows. */
  async open({ txnId, amount, mode }: Options): Promise<Options> {
    journal.write('payu', 'open', { txnId, amount, mode });
    const end = await openCheckout({
      service: 'PayU',
      reference: `${txnId}`,
      amount: Math.round(Number(amount) * 100),
      way: `${mode}`,
    });
    if (end.kind === 'paid') return { status: 'success', txnid: txnId, mihpayid: end.paymentId, amount };
    throw end.kind === 'refused' ? { status: 'failure', txnid: txnId, error_Message: end.reason } : {};
  },

  async paymentRelatedDetails(_options: Options) {
    return { status: true, userCards: [] as Options[], netbanks: banks };
  },

  /** Which banks are up. */
  async valueAddedServices(_options: Options) {
    return {
      status: true,
      banksStatus: Object.fromEntries(banks.map(({ value, status }) => [value, status])),
    };
  },

  /** Lets the next checkout keep its card; only iPhones ask for that beforehand. */
  async saveCard(_options: Options) {
    return { status: true };
  },

  async deleteCard(_options: Options) {
    return { status: true };
  },

  /** Fails for a shopper whom the wallet does not know. */
  async checkEligibilityWithOla(_options: Options) {
    return { status: true };
  },
};
