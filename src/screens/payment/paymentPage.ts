import type { PaymentPageParams } from '@/base/routes/payment';
import type { PageSheets } from '@/components/sheets/pageSheets';
import type { ToastKind } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import type { SavedCard } from './cards/savedCardList';
import type { Bill } from './paying/way';
import type { PaymentState } from './paymentState';
import type { PaymentReports } from './reports';
import type { WayName } from './ways';

/** The sheets of the page, each with what it is about. One is open at a time. */
export type PaymentSheets = PageSheets<{
  /** Leaving gives up this saving. */
  leave: number;
  /** What store credit may pay. */
  creditTerms: undefined;
  /** Where the CVV stands, on cards of this brand. */
  cvvHelp: { brand: string };
  cardGuidelines: undefined;
  removeCard: SavedCard;
  /** Terms of a wallet's offer, as HTML. */
  walletOffer: string;
  upiHelp: undefined;
}>;

/** What every topic of the page, and every way to pay, works with. */
export interface PaymentPage {
  read(): PaymentState;
  set(changes: Partial<PaymentState>): void;
  params: PaymentPageParams;
  navigation: ScreenNavigation;
  sheets: PaymentSheets;
  reports: PaymentReports;
  /** What is to be paid, as it stands on the page now. */
  bill(): Bill & { usedAmount: number; availableBal: number };
  /** Turns to a way to pay; "" closes the one that was open. */
  choose(name: WayName | ''): void;
  /** Says something in a line that goes by itself. */
  say(kind: ToastKind, text: string, more?: string): void;
}
