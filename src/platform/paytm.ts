import { openCheckout } from './checkouts';
import { journal } from './journal';

/** The Paytm app, or its page where there is no app. */
export const paytm = {
  /** Takes the money; fails when the shopper turns back or the payment does not go through. */
  async startTransaction(
    orderId: string,
    mid: string,
    txnToken: string,
    amount: string,
    _callbackUrl: string,
    isStaging: boolean,
    _restrictAppInvoke: boolean,
    _urlScheme: string,
  ): Promise<Record<string, unknown>> {
    if (!txnToken) throw new Error('no transaction');
    journal.write('paytm', 'startTransaction', { orderId, mid, amount, isStaging });
    const end = await openCheckout({
      service: 'Paytm',
      reference: orderId,
      amount: Math.round(Number(amount) * 100),
      way: 'Wallet',
    });
    if (end.kind !== 'paid') throw new Error(end.kind);
    return { STATUS: 'TXN_SUCCESS', ORDERID: orderId, TXNID: end.paymentId, TXNAMOUNT: amount };
  },
};
