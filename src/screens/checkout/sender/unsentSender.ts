import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import { logoutListeners } from '@/config/preferences';

interface Sender {
  senderInfo: SenderInfo;
  senderDetails: SenderDetails;
}

let unsent: Sender | undefined;

/** What the shopper has changed of the sender. The shop hears of it only with the order, and the page may close before. */
export const unsentSender = {
  keep: (sender: Sender): void => {
    unsent = sender;
  },
  /** For the account with this e-mail address. */
  find: (emailAddress: string): Sender | undefined =>
    unsent?.senderDetails.emailAddress === emailAddress ? unsent : undefined,
  clear: (): void => {
    unsent = undefined;
  },
};

logoutListeners.add(unsentSender.clear);
