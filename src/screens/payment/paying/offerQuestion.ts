import { FirebaseAnalyticsTracker } from '@/analytics/firebaseAnalytics';
import { runValues } from '@/base/runValues';
import { PageSheets } from '@/components/sheets/pageSheets';
import { AppConstant } from '@/config/constants';
import type { Bill } from './way';

/** What the sheet is about. */
export interface LostOffer {
  bill: Bill;
  /** What the discount is not for. */
  choice: string;
  answer: (paysInFull: boolean) => void;
}

/** Asks a shopper whose bank gives no discount whether to pay in full. Each screen that pays has one: `OfferSheet`. */
export class OfferQuestion {
  readonly sheets = new PageSheets<{ lostOffer: LostOffer }>();

  /** `changePayment`: the shopper would rather pay in another way. */
  constructor(private readonly changePayment = (): void => undefined) {}

  readonly ask = (bill: Bill, choice: string): Promise<boolean> =>
    new Promise((resolve) => {
      FirebaseAnalyticsTracker.BinlockingEvent(AppConstant.BinValidationPopup, bill.retryOrderId);
      const answer = (paysInFull: boolean): void => {
        if (paysInFull) runValues.binProceedToPayment = true;
        else FirebaseAnalyticsTracker.BinlockingEvent(AppConstant.ChangePaymentMethod);
        resolve(paysInFull);
        this.sheets.close('lostOffer');
        if (!paysInFull) this.changePayment();
      };
      this.sheets.open('lostOffer', { bill, choice, answer });
      const end = this.sheets.store.subscribe(() => {
        end();
        resolve(false);
      });
    });
}
