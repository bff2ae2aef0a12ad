/*
 * Turns a saved card and its freshly typed CVV into an order form and a collecting step. The
 * card's own PG settles the road, so no gateway is looked up and the result is ready at once.
 * SavedCardWay.pay spreads that result straight into its payment, so it has to stay a plain object
 * and not become a promise.
 */
import { AppConstant } from '@/config/constants';
import { makePayment } from '../paying/checkout';
import { createOrderParams, initiateOrderParams } from '../paying/forms';
import { payOnGatewayPage } from '../paying/gatewayPage';
import type { Attempt, Payment } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import type { SavedCard } from './savedCardList';

const { PAYU, RELAY, INR } = AppConstant;

type Road = Pick<Payment, 'gateway' | 'form' | 'collect'>;

/**
 * The amount's key is built from the keeper, so it changes with PG. The two companies know the
 * card by different names: Razorpay's payload carries the entry's id, PayU's its token. An empty
 * customer id adds no key at all. PayU gets the card's own number if there is one, else the masked
 * one from the list.
 */
const payByGateway = (
  attempt: Attempt,
  { PG, id, token, cardNumber, card }: SavedCard,
  cvv: string,
  rPayCustomerId: string,
): Road => ({
  gateway: PG,
  form: createOrderParams(PG, attempt, {
    bankCode: 'CC',
    pg: 'CC',
    // Without the bank's offer the back end works the full price out from the coupon's code.
    [`amount_${PG}`]: attempt.total,
    ccnum: PG === PAYU ? card.cardName : undefined,
    creditCardStatus: 'SAVED',
    token,
    issuingbank: card.issuer,
    nameOnCard: card.name,
    expiryMonth: card.expiry_month,
    expiryYear: card.expiry_year,
    cvv,
  }),
  collect: makePayment({
    razorpay: {
      method: 'card',
      token: id,
      'card[cvv]': cvv,
      ...(rPayCustomerId && { customer_id: rPayCustomerId }),
    },
    payu: {
      mode: 'savedCard',
      cardToken: token,
      cvv,
      cardName: card.cardName,
      expiryMonth: card.expiry_month,
      expiryYear: card.expiry_year,
      customerName: card.name,
      cardNumber: card.cardNumber ?? cardNumber,
    },
  }),
});

/**
 * One key is made from the card's token: a cardToken of 'abc' gives isDomestic_abc: 'Y'. The CVV
 * travels as sccvv here, not as cvv.
 */
const relayForm = (attempt: Attempt, { card }: SavedCard, sccvv: string) => {
  const { BankCodeParams, couponCodeDetails, withOutDiscountTotal } = attempt;
  // An attempt without bank codes gets an empty record, so reading them does not throw. Empty
  // codes are then turned into undefined below.
  const { RapyBankingCode, RpayNetBankingCode } = BankCodeParams || {};
  return initiateOrderParams(attempt, {
    firstName: undefined,
    email: undefined,
    cardToken: card.cardToken,
    tokenId: card.tokenId,
    network: card.network,
    sccvv,
    selectedCurrency: INR,
    issuingbank: card.issuingBank,
    creditCardStatus: 'SAVED_CARD',
    pg: card.type,
    [`isDomestic_${card.cardToken}`]: 'Y',
    totalAmtExclDiscount: withOutDiscountTotal ?? '',
    // Sent with the offer too: on this road the amount tells whether it holds.
    promoCode: couponCodeDetails ? couponCodeDetails.promoCode : undefined,
    promoapplicablecard: RapyBankingCode || undefined,
    promoapplnetbankcode: RpayNetBankingCode || undefined,
  });
};

/** How an order is made and paid with a card that a company keeps. */
export const paySavedCard = (attempt: Attempt, card: SavedCard, cvv: string, page: PaymentPage): Road =>
  card.PG === RELAY
    ? { gateway: RELAY, form: relayForm(attempt, card, cvv), collect: payOnGatewayPage(page.navigation) }
    : payByGateway(attempt, card, cvv, page.read().rPayCustomerId);
