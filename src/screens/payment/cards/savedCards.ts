import { String } from '@/config/texts';
import type { Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

/** A card that a payment company keeps for the shopper: only its CVV is asked for. */
export class SavedCards implements PaymentWay {
  constructor(readonly page: PaymentPage) {}

  readonly findMissing = (): string | undefined => String.Select_a_payment_option;

  readonly pay = (): Payment => {
    throw new Error('Nothing was chosen.');
  };
}
