import { String } from '@/config/texts';
import type { Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';

/** An app on the phone, or a typed UPI id. */
export class Upi implements PaymentWay {
  constructor(readonly page: PaymentPage) {}

  readonly findMissing = (): string | undefined => String.Select_a_payment_option;

  readonly pay = (): Payment => {
    throw new Error('Nothing was chosen.');
  };
}
