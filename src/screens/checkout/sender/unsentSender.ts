import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import { Drafts } from '@/store/drafts';

interface Sender {
  senderInfo: SenderInfo;
  senderDetails: SenderDetails;
}

/**
 * What the shopper has changed of the sender, by the account's e-mail address. The shop hears of it only with the order,
 * and the page may close before.
 */
export const unsentSender = new Drafts<Sender>();
