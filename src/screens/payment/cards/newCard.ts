import { Keyboard } from 'react-native';
import { createStore } from 'zustand/vanilla';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { BankCodeParams } from '@/base/routes/payment';
import { waitAtMost } from '@/base/waitAtMost';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import type { PaymentState } from '../paymentState';
import { type CardFacts, findCardFacts } from './cardFacts';
import { type CardForm, type CardValues, digitsOf, newCardForm } from './cardForm';
import { payNewCard } from './newCardPayment';
import type { SavedCardWay } from './savedCardWay';

const UNKNOWN: CardFacts = { issuingBank: '', isDomestic: '', cardCategory: '', cardType: '' };

/** Longest wait for what the shop knows of a card; without it the card is paid with all the same. */
const LONGEST_LOOK = 5000;

interface NewCardState {
  /** The last card that the shop was asked about. */
  known?: CardFacts & { cardNumber: string };
  /** Whether the card is kept for the next time; missing until the shopper has said so. */
  saves?: boolean;
}

/** Nothing when the shop was asked about another number than the one that stands in the field now. */
export const factsOf = ({ known }: NewCardState, { cardNumber }: Pick<CardValues, 'cardNumber'>) =>
  known?.cardNumber === cardNumber ? known : UNKNOWN;

export const savesCard = (
  { saves }: NewCardState,
  { saveCardRBIGuidelines }: Pick<PaymentState, 'saveCardRBIGuidelines'>,
): boolean => saves ?? saveCardRBIGuidelines.defaultCheckDC_CC === true;

/** A card that is typed in. */
export class NewCard implements PaymentWay {
  readonly store = createStore<NewCardState>(() => ({}));
  readonly form: CardForm = newCardForm();
  private asked = { cardNumber: '', answer: Promise.resolve() };

  constructor(
    private readonly page: PaymentPage,
    private readonly savedCards: SavedCardWay,
  ) {}

  readonly toggleSaving = (): void =>
    this.store.setState((state) => ({ saves: !savesCard(state, this.page.read()) }));

  /** What is wrong with a field shows, and is told, when the shopper leaves it. */
  readonly leaveField = (name: keyof CardValues): void => {
    if (this.form.mark(name))
      this.page.reports.cleverTapValidationCall(this.form.faultOf(name), String.CC_DC);
    if (name === 'cardNumber') void this.identify();
  };

  /** Asks the shop about the card, once for each number. */
  private identify(): Promise<void> {
    const { cardNumber } = this.form.values;
    if (!this.form.faultOf('cardNumber') && this.asked.cardNumber !== cardNumber)
      this.asked = { cardNumber, answer: this.ask(cardNumber) };
    return this.asked.answer;
  }

  private async ask(cardNumber: string): Promise<void> {
    const facts = await findCardFacts(digitsOf(cardNumber));
    if (this.asked.cardNumber !== cardNumber) return;
    if (facts) this.store.setState({ known: { ...facts, cardNumber } });
    else this.asked = { cardNumber: '', answer: Promise.resolve() };
  }

  readonly forget = (): void => {
    this.form.reset();
    this.asked = { cardNumber: '', answer: Promise.resolve() };
    this.store.setState({}, true);
  };

  readonly findMissing = async (): Promise<string | undefined> => {
    const names = ['cardNumber', 'nameOnCard', 'expiryDate', 'cvv'] as const;
    const [first] = names.filter((name) => this.form.mark(name));
    if (first) {
      this.form.focus(first);
      return String.enter_card_details;
    }
    await waitAtMost('card type', this.identify(), LONGEST_LOOK);
    // Told of each complete card, whatever may still stop the payment.
    const { cardCategory } = factsOf(this.store.getState(), this.form.values);
    AdobeAnalyticsTracker.onClickPay(cardCategory || 'Credit/Debit card', this.page.read().cartResponse);
    return undefined;
  };

  readonly losesOffer = ({ payUBankingCode = '' }: BankCodeParams): string | undefined => {
    const { issuingBank } = factsOf(this.store.getState(), this.form.values);
    const holds = payUBankingCode && payUBankingCode.toLowerCase() === issuingBank.toLowerCase();
    return holds ? undefined : 'this card';
  };

  readonly pay = async (attempt: Attempt): Promise<Payment> => {
    Keyboard.dismiss();
    const { values } = this.form;
    const facts = factsOf(this.store.getState(), values);
    const isSaved = savesCard(this.store.getState(), this.page.read());
    const { cardCategory, isDomestic } = facts;
    return {
      ...(await payNewCard(attempt, { values, facts, isSaved }, this.page)),
      payType: String.payType_Card,
      reports: {
        failedOn: 'CC',
        page: AppConstant.CREDITCARD,
        mode: {
          is_card_international: isDomestic !== 'Y',
          payment_mode: cardCategory,
          payment_mode_option: this.savedCards.isFirstReady() ? String.CC_DC : '',
        },
        labels: [String.payType_Card, 'RazorPay'],
        begin: () => this.page.reports.checkoutPaymentSelectedTrack(String.payType_Card),
      },
    };
  };
}
