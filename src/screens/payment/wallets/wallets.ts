import { String } from '@/config/texts';
import type { Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

/** Wallets of other companies. */
export class Wallets implements PaymentWay {
  constructor(readonly page: PaymentPage) {}

  readonly findMissing = (): string | undefined => String.Select_a_payment_option;

  readonly pay = (): Payment => {
    throw new Error('Nothing was chosen.');
  };
}
