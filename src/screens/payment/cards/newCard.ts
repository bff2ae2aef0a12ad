import { String } from '@/config/texts';
import type { Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

/** A card that is typed in. */
export class NewCard implements PaymentWay {
  constructor(readonly page: PaymentPage) {}

  readonly findMissing = (): string | undefined => String.Select_a_payment_option;

  readonly pay = (): Payment => {
    throw new Error('Nothing was chosen.');
  };
}
