/*
 * Makes the order form and the collecting step for a card whose details were just typed in.
 * payNewCard picks between two roads: the orchestrated one when it is enabled and the card is
 * marked domestic, the direct gateway for the rest. Only the direct road may have to wait, since
 * its gateway can depend on loadGateways. Both roads read the expiry anew from the typed text and
 * share fieldsOf, so a field added there reaches both forms. No state is kept between calls.
 */
import { asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { PAYU_COMMANDS, payu } from '@/platform/payu';
import { system } from '@/platform/system';
import { askPayU } from '../paying/askPayU';
import { makePayment } from '../paying/checkout';
import { createOrderParams, initiateOrderParams } from '../paying/forms';
import { payOnGatewayPage } from '../paying/gatewayPage';
import { loadGateways } from '../paying/gateways';
import type { Attempt, Payment } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import type { CardFacts } from './cardFacts';
import { type CardValues, digitsOf, readExpiry } from './cardForm';

const { PAYU, RELAY, INR } = AppConstant;

type Road = Pick<Payment, 'gateway' | 'form' | 'collect'>;

/**
 * The facts steer the road and the gateway, while the values are only passed on. cardType and
 * issuingBank are used on the orchestrated road alone.
 */
interface TypedCard {
  values: CardValues;
  facts: CardFacts;
  /** The company is to keep it for the next time. */
  isSaved: boolean;
}

/** On the orchestrated road the page knows of no gateway for the cards that it does not take. */
const findGateway = async ({ isDomestic, cardCategory }: CardFacts, page: PaymentPage): Promise<string> => {
  // Being foreign outweighs the category: 'N' with 'CC' gives 'IC', 'Y' with 'CC' gives 'CC'. An
  // empty category counts as debit, and an unknown origin as domestic.
  const kind = isDomestic === 'N' ? 'IC' : cardCategory === 'CC' ? 'CC' : 'DC';
  const known = asText(page.read().PG?.[kind]);
  // RELAY cannot take a card on this road, so it counts as no answer, and loadGateways is asked
  // only then or when the page names nothing.
  return known && known !== RELAY ? known : asText((await loadGateways())[kind]);
};

const fieldsOf = ({ cardNumber, nameOnCard, cvv }: CardValues, expiryMonth: string, expiryYear: number) => ({
  ccnum: cardNumber,
  cardNumber: digitsOf(cardNumber),
  nameOnCard,
  expiryMonth,
  expiryYear,
  cvv,
});

const payByGateway = async (
  attempt: Attempt,
  { values, facts, isSaved }: TypedCard,
  page: PaymentPage,
): Promise<Road> => {
  const { rPayCustomerId } = page.read();
  const { month = '', year = 0 } = readExpiry(values.expiryDate) ?? {};
  const gateway = await findGateway(facts, page);
  // The category stays what it is for a foreign card: a foreign 'CC' card goes to the gateway
  // found under 'IC' but is sent as 'CC'.
  const category = facts.cardCategory || 'DC';
  // Razorpay gets this only together with a customer id; without one both keys are left out. PayU
  // gets it either way.
  const save = isSaved ? 1 : 0;
  // Not awaited, so the order does not wait for PayU's answer.
  if (system === 'ios' && gateway === PAYU) void askPayU(PAYU_COMMANDS.saveCard, payu.saveCard);
  return {
    gateway,
    form: createOrderParams(gateway, attempt, {
      bankCode: category,
      pg: category,
      ...fieldsOf(values, month, year),
      creditCardStatus: 'NEW',
    }),
    collect: makePayment({
      razorpay: {
        method: 'card',
        'card[name]': values.nameOnCard,
        'card[number]': values.cardNumber,
        'card[expiry_month]': month,
        'card[expiry_year]': year,
        'card[cvv]': values.cvv,
        ...(rPayCustomerId && { customer_id: rPayCustomerId, save }),
      },
      payu: {
        mode: 'card',
        cardNumber: digitsOf(values.cardNumber),
        cvv: values.cvv,
        cardName: values.nameOnCard,
        expiryMonth: month,
        expiryYear: `${year}`,
        customerName: values.nameOnCard,
        save,
      },
    }),
  };
};

/**
 * 'Y' can be written as a constant below because payNewCard sends only domestic cards here. Any
 * category other than 'CC' gets the debit fields.
 */
const relayForm = (attempt: Attempt, { values, facts, isSaved }: TypedCard) => {
  // An unreadable expiry gives month '' and year 0 instead of throwing. A year of 2031 leaves here
  // as 31.
  const { month = '', year = 0 } = readExpiry(values.expiryDate) ?? {};
  return initiateOrderParams(attempt, {
    bankCode: facts.cardType,
    pg: facts.cardCategory,
    // This road writes the year with two digits.
    ...fieldsOf(values, month, year % 100),
    issuingBank: facts.issuingBank,
    totalAmtExclDiscount: attempt.withOutDiscountTotal ?? '',
    saveUserCard: isSaved ? 'Y' : 'N',
    selectedCurrency: INR,
    ...(facts.cardCategory === 'CC'
      ? { isDomestic_CC: 'Y', creditCardStatus: 'NEW_CARD' }
      : { isDomestic_DC: 'Y', debitCardStatus: 'NEW' }),
  });
};

/** How an order is made and paid with a card that was typed in. The orchestrated road takes domestic cards alone. */
export const payNewCard = async (attempt: Attempt, card: TypedCard, page: PaymentPage): Promise<Road> =>
  FeatureControl.enableRelayForPayment && card.facts.isDomestic === 'Y'
    ? { gateway: RELAY, form: relayForm(attempt, card), collect: payOnGatewayPage(page.navigation) }
    : payByGateway(attempt, card, page);
