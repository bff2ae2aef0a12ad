/*
 * Picks the saved UPI ids out of Razorpay's entries and pays by the one chosen. select puts an id
 * in the store, findMissing asks for a choice while there is none, and pay turns the stored id
 * into a "saved" choice for payByUpi; forget empties the store again.
 */
import { createStore } from 'zustand/vanilla';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { payByUpi } from './payByUpi';

interface SavedUpiId {
  /** "asha@okbank". */
  upiId: string;
  /** Pays without the id being typed; "" for one that cannot be used. */
  token: string;
}

/** The UPI ids among what Razorpay keeps for the shopper. */
export const listSavedUpiIds = (rPayCards: LooseRecord[]): SavedUpiId[] =>
  rPayCards
    .filter(({ vpa }) => vpa)
    .map(({ vpa, token }) => {
      // A username "asha" with the handle "ok" becomes "asha@ok".
      const { username, handle } = asRecord(vpa);
      return { upiId: `${asText(username)}@${asText(handle)}`, token: asText(token) };
    });

/** A UPI id that Razorpay keeps for the shopper. */
export class SavedUpi implements PaymentWay {
  readonly store = createStore<{ chosen?: SavedUpiId }>(() => ({}));

  constructor(private readonly page: PaymentPage) {}

  readonly select = (chosen: SavedUpiId): void => {
    // An id without a token is turned down before choose is called, so what was chosen earlier
    // stays.
    if (!chosen.token) {
      showAlert(
        String.Alert,
        'Payment from this id is not available at this moment. Please try with different id.',
      );
      return;
    }
    this.page.choose('Saved UPI');
    this.store.setState({ chosen });
    this.page.reports.onPressPaymentMode();
  };

  readonly forget = (): void => this.store.setState({ chosen: undefined });

  readonly findMissing = (): string | undefined =>
    this.store.getState().chosen ? undefined : String.Select_a_payment_option;

  readonly pay = (attempt: Attempt): Payment => {
    // The fallbacks cover a store without a choice, which findMissing reports as missing.
    const { upiId = '', token = '' } = this.store.getState().chosen ?? {};
    return payByUpi(this.page, { by: 'saved', upiId, token }, attempt);
  };
}
