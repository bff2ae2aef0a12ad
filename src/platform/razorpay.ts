import { openCheckout } from './checkouts';
import { journal } from './journal';
import { system } from './system';

type Options = Record<string, unknown>;

export interface RazorpayAnswer {
  razorpay_payment_id: string;
  razorpay_order_id: string;
  razorpay_signature: string;
}

export interface UpiApp {
  appName: string;
  packageName: string;
  iconBase64: string;
}

const refusal = (orderId: unknown, reason: string): object => {
  const error = {
    source: 'bank',
    step: 'payment_authorization',
    reason: 'payment_failed',
    code: 'BAD_REQUEST',
  };
  return system === 'ios'
    ? { ...error, description: reason, order_id: orderId, payment_id: '' }
    : {
        description: JSON.stringify({
          error: { ...error, description: reason, metadata: { order_id: orderId, payment_id: '' } },
        }),
      };
};

/** A payment company that is handed the card, the bank or the app to pay with. */
export const razorpay = {
  /**
   * Takes the money; fails with a `description` when the shopper turns back, the network ends or the bank refuses. Nothing
   * when the shopper is back without an answer: only the company knows then what has become of the payment.
   */
  async open(options: Options): Promise<RazorpayAnswer | undefined> {
    const { order_id, amount, method } = options;
    journal.write('razorpay', 'open', { order_id, amount, method });
    const end = await openCheckout({
      service: 'Razorpay',
      reference: `${order_id}`.replace(/^order_/, ''),
      amount: Number(amount),
      way: `${method}`,
    });
    switch (end.kind) {
      case 'paid':
        return {
          razorpay_payment_id: end.paymentId,
          razorpay_order_id: `${order_id}`,
          razorpay_signature: end.signature,
        };
      case 'refused':
        throw refusal(order_id, end.reason);
      default:
        throw { description: end.kind === 'left' ? 'User pressed back button' : 'Network Failure' };
    }
  },

  /** The UPI apps on this phone. */
  getAppsWhichSupportUPI(callback: (answer: { data: UpiApp[] }) => void): void {
    callback({
      data: [
        { appName: 'Google Pay', packageName: 'google_pay', iconBase64: '' },
        { appName: 'PhonePe', packageName: 'phonepe', iconBase64: '' },
      ],
    });
  },
};
