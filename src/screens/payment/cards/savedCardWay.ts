/*
 * Lets the shopper pay with, choose and remove cards that payment companies keep. The cards
 * themselves live in the page's state, and listSavedCards works them out anew at each use; this
 * class holds only the chosen key, the keys being removed and the CVV forms. Cards enter through
 * takeCards, which shows them at once if the payment list is already there. Before paying,
 * findMissing has to pass, as pay checks that a card is chosen but not its CVV.
 */
import { Keyboard } from 'react-native';
import { createStore } from 'zustand/vanilla';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { parseJson } from '@/base/json';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { BankCodeParams } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Form } from '@/components/form/form';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { deleteRPaySavedCard, relaySavedCards, userRPaySavedCards } from '@/network/operations/payment';
import { showAlert } from '@/platform/alert';
import { PAYU_COMMANDS, payu } from '@/platform/payu';
import { askPayU } from '../paying/askPayU';
import type { Attempt, Payment, PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import type { PaymentState } from '../paymentState';
import { digitsOf } from './cardForm';
import { brandOf, isForCard, keyOf, listSavedCards, type SavedCard } from './savedCardList';
import { paySavedCard } from './savedCardPayment';

const { RPAY, RELAY } = AppConstant;
/**
 * The page's selectedOptionName holds this text while a saved card is the choice; choosing and
 * deleting both rely on the same value.
 */
const SAVED_CARDS = 'Saved Cards';

type CvvForm = Form<{ cvv: string }>;

const newCvvForm = (card: SavedCard): CvvForm => {
  // The brand settles the length, with 3 for a brand that is not known. For a size of 3, "1234" is
  // cut to "123", and "12" is refused.
  const size = brandOf(card)?.code.size ?? 3;
  return new Form(
    { cvv: '' },
    {
      cvv: {
        kind: 'cardCode',
        tidy: (text) => digitsOf(text).slice(0, size),
        check: (cvv) => (cvv.length === size ? '' : 'Please enter CVV to proceed'),
      },
    },
  );
};

/** A card that a payment company keeps for the shopper: only its CVV is asked for. */
export class SavedCardWay implements PaymentWay {
  /** The card chosen, and those that are being removed, by their keys. */
  readonly store = createStore<{ chosen?: string; removing: string[] }>(() => ({ removing: [] }));
  /**
   * Forms are made when first asked for and then kept, so a CVV typed for one card is still there
   * after a look at another.
   */
  private readonly cvvForms = new Map<string, CvvForm>();
  /** A company has answered. The orchestrated road does not count: of its options nobody is told. */
  private isKnown = false;

  constructor(private readonly page: PaymentPage) {}

  /**
   * Found by key in the present list, so a chosen card that has since been removed gives undefined
   * rather than a stale copy.
   */
  private get current(): SavedCard | undefined {
    const { chosen } = this.store.getState();
    return listSavedCards(this.page.read()).find((card) => keyOf(card) === chosen);
  }

  /** Where the CVV of a card is typed; each card has its own. */
  readonly cvvOf = (card: SavedCard): CvvForm => {
    const key = keyOf(card);
    const form = this.cvvForms.get(key) ?? newCvvForm(card);
    this.cvvForms.set(key, form);
    return form;
  };

  /**
   * At most one company is asked, Razorpay before the orchestrated road. PayU's cards are not
   * fetched here.
   */
  readonly load = async (): Promise<void> => {
    const { PG } = this.page.read();
    const gateways = [PG?.CC, PG?.DC, PG?.IC];
    if (gateways.includes(RPAY)) await this.savedCardDetails();
    else if (gateways.includes(RELAY)) await this.relaySavedCards();
  };

  private async savedCardDetails(): Promise<void> {
    const reply = await userRPaySavedCards();
    const { userCards, rPayCustomerId } = asRecord(isSuccess(reply) ? reply.data : undefined);
    if (rPayCustomerId) this.page.set({ rPayCustomerId: asText(rPayCustomerId) });
    // The cards come as JSON text inside the reply. Without them takeCards is still called, with
    // nothing to store, so that the company counts as having answered.
    this.takeCards(RPAY, userCards ? { rPayCards: asRecords(parseJson(userCards, 'userCards')) } : {});
  }

  private async relaySavedCards(): Promise<void> {
    const partyId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
    const { cards } = asRecord((await relaySavedCards({ partyId })).data);
    this.takeCards(RELAY, { relayCards: asRecords(cards) });
  }

  /** The cards that a company keeps have come, if there are any. */
  readonly takeCards = (keeper: string, cards: Partial<PaymentState>): void => {
    const { paymentList, lateKeepers } = this.page.read();
    // Once true it stays true, so a later answer from the orchestrated road does not undo it.
    this.isKnown ||= keeper !== RELAY;
    // Before the payment list is there, the cards are only stored and no keeper is noted as late.
    this.page.set({ ...cards, lateKeepers: paymentList ? [...lateKeepers, keeper] : lateKeepers });
    if (paymentList) this.showCards();
  };

  /** They are on the page, or have joined those that are. */
  readonly showCards = (): void => {
    if (this.isKnown) this.page.reports.optionsLoaded(listSavedCards(this.page.read()).length > 0);
    this.chooseFirst();
  };

  /** Whoever has paid by card here pays by it again, unless a bank's offer makes it a question. */
  private chooseFirst(): void {
    const { selectedOptionName, offer, ...lists } = this.page.read();
    const [first] = listSavedCards(lists);
    // A choice already made is left alone, so cards that come late do not take it from the
    // shopper.
    if (!first || selectedOptionName || offer) return;
    // The card is set before the option, so whoever sees the option chosen also finds a current
    // card.
    this.store.setState({ chosen: keyOf(first) });
    this.page.set({ selectedOptionName: SAVED_CARDS });
  }

  /** The first card is ready to pay with, whichever way the shopper has turned to since. */
  readonly isFirstReady = (): boolean => {
    const [first] = listSavedCards(this.page.read());
    const { chosen } = this.store.getState();
    // With no choice yet the first card counts as chosen. For cards A and B, nothing or A gives
    // true and B gives false; an empty list gives false.
    return first !== undefined && (chosen ?? keyOf(first)) === keyOf(first);
  };

  readonly onPressSavedCard = (card: SavedCard): void => {
    const { page } = this;
    this.store.setState({ chosen: keyOf(card) });
    page.choose(SAVED_CARDS);
    page.reports.onPressPaymentMode();
  };

  readonly deleteSavedCard = async (card: SavedCard): Promise<void> => {
    const { PG, token = '' } = card;
    const { removing } = this.store.getState();
    // A second press while the first is still under way does nothing.
    if (removing.includes(keyOf(card))) return;
    this.store.setState({ removing: [...removing, keyOf(card)] });
    const isDeleted =
      PG === RPAY
        ? isSuccess(await deleteRPaySavedCard({ cardToken: token }))
        : await waitAtMost(
            'delete card',
            askPayU(PAYU_COMMANDS.deleteCard, (options) => payu.deleteCard({ ...options, var2: token })),
          );
    // Works on the present state, not on the list read before the wait: if B's removal began while
    // A's ran, B has to stay marked.
    this.store.setState((state) => ({ removing: state.removing.filter((key) => key !== keyOf(card)) }));
    if (!isDeleted) {
      showAlert('Error While Deleting Card');
      return;
    }
    // Read again after the wait, since cards may have come in meanwhile. Both lists are filtered
    // by the token.
    const { rPayCards, payUCards } = this.page.read();
    const without = (cards: LooseRecord[]) => cards.filter((card) => card.token !== token);
    this.page.set({ rPayCards: without(rPayCards), payUCards: without(payUCards) });
    // The option is given up only if the chosen card itself has gone; removing another card leaves
    // the choice as it was.
    if (this.page.read().selectedOptionName === SAVED_CARDS && !this.current) this.page.choose('');
  };

  /**
   * Three answers: a text when no card is chosen, '' when the CVV does not pass its check, and
   * undefined when nothing is missing. Callers must therefore not treat '' like undefined.
   */
  readonly findMissing = (): string | undefined => {
    const card = this.current;
    if (!card) return String.Select_a_payment_option;
    return this.cvvOf(card).check() ? undefined : '';
  };

  readonly losesOffer = (banks: BankCodeParams): string | undefined =>
    this.current && isForCard(this.current, banks) ? undefined : 'this card';

  readonly pay = (attempt: Attempt): Payment => {
    Keyboard.dismiss();
    const card = this.current;
    if (!card) throw new Error('No saved card is chosen.');
    const { cvv } = this.cvvOf(card).values;
    return {
      ...paySavedCard(attempt, card, cvv, this.page),
      payType: String.payType_Card,
      reports: {
        failedOn: 'PO',
        mode: { payment_mode: String.SC, payment_mode_option: String.CC_DC },
        labels: [String.payType_Card, 'RazorPay'],
        begin: () => {
          AdobeAnalyticsTracker.onClickPay('SavedCard', this.page.read().cartResponse);
          // Left out on the orchestrated road, just as showCards does not report its options.
          if (card.PG !== RELAY) this.page.reports.checkoutPaymentSelectedTrack('SavedCard');
        },
      },
    };
  };
}
