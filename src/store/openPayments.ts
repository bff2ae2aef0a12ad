import { parseJson } from '@/base/json';
import { asRecords, type LooseRecord } from '@/base/records';
import type { ThankYouPageParams } from '@/base/routes/payment';
import { Preferences } from '@/config/preferences';
import { shopperChanges } from './shopper';

/** A payment that has begun, and that no tracker knows as a purchase yet. */
export interface OpenPayment {
  orderId: string;
  /** Who pays. Their login may end, and the app be started anew for somebody else. */
  userId: string;
  /** Id of the gateway: `AppConstant.RPAY`. */
  gateway: string;
  /** What the gateway has said of it, as long as the back end has not heard. */
  answer?: LooseRecord;
  /** What the trackers want to know, beside the order itself. */
  thanks: ThankYouPageParams;
  method: string;
  gatewayName: string;
  /** When it began. */
  at: number;
}

const { OPEN_PAYMENTS, PAYMENT_METHOD, PAYMENT_GATEWAY, USER_ID } = Preferences;

/** Milliseconds after which no bank confirms a payment any more. */
const LONGEST_WAIT = 3 * 86_400_000;

const read = async (): Promise<OpenPayment[]> => {
  const kept = parseJson(await Preferences.getItem(OPEN_PAYMENTS), 'open payments', []);
  return (asRecords(kept) as unknown as OpenPayment[]).filter(({ at }) => Date.now() - at < LONGEST_WAIT);
};

let lastChange: Promise<unknown> = Promise.resolve();

/** Gives the list as it was. One change after the other: each finds what the one before has left. */
const change = (edit: (payments: OpenPayment[]) => OpenPayment[]): Promise<OpenPayment[]> => {
  const changed = lastChange.then(async () => {
    const before = await read();
    await Preferences.setItem(OPEN_PAYMENTS, JSON.stringify(edit(before)));
    return before;
  });
  lastChange = changed;
  return changed;
};

const readAll = (): Promise<OpenPayment[]> => lastChange.then(read);

const without = (orderId: string) => (payments: OpenPayment[]) =>
  payments.filter((payment) => payment.orderId !== orderId);

/**
 * The payments that the app still has to do something about, also after a restart: tell the back end of them, and the
 * trackers once they are confirmed.
 */
export const openPayments = {
  /** Those of whoever is logged in: nobody else may ask for their orders. */
  list: async (): Promise<OpenPayment[]> => {
    const userId = (await Preferences.getItem(USER_ID)) ?? '';
    return (await readAll()).filter((payment) => payment.userId === userId);
  },

  find: async (orderId: string): Promise<OpenPayment | undefined> =>
    (await readAll()).find((payment) => payment.orderId === orderId),

  /** Takes the place of an earlier try to pay the same order. */
  add: async (payment: Pick<OpenPayment, 'orderId' | 'gateway' | 'answer' | 'thanks'>): Promise<void> => {
    const [userId = '', method = '', gatewayName = ''] = await Promise.all(
      [USER_ID, PAYMENT_METHOD, PAYMENT_GATEWAY].map(Preferences.getItem),
    );
    const added = { ...payment, userId, method, gatewayName, at: Date.now() };
    await change((payments) => [...without(payment.orderId)(payments), added]);
  },

  update: async (orderId: string, changes: Partial<OpenPayment>): Promise<void> => {
    await change((payments) =>
      payments.map((payment) => (payment.orderId === orderId ? { ...payment, ...changes } : payment)),
    );
  },

  /** For whoever reports the purchase; nobody else finds the payment any more. */
  take: async (orderId: string): Promise<OpenPayment | undefined> =>
    (await change(without(orderId))).find((payment) => payment.orderId === orderId),
};

shopperChanges.add((why) => {
  if (why === 'logout' || why === 'somebody else') void change(() => []);
});
