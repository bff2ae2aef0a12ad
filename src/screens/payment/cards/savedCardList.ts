import { asRecord, asText, isRecord, type LooseRecord } from '@/base/records';
import type { BankCodeParams } from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { capitalizeFirstChar } from '@/utils/texts';
import type { PaymentState } from '../paymentState';
import { brandOfNetwork } from './cardType';

const { RPAY, PAYU, RELAY } = AppConstant;

/** A card that a payment company keeps for the shopper. */
export interface SavedCard extends LooseRecord {
  /** The company that keeps it. */
  PG: string;
  /** "XXXX-XXXX-XXXX-1111" */
  cardNumber: string;
  /** Missing on the orchestrated road, where a card cannot be removed. */
  token?: string;
  card: LooseRecord;
}

/** Each company has its cards under names of their own. */
export const keyOf = ({ PG, token, card }: SavedCard): string => `${PG} ${token ?? card.cardToken}`;

export const listSavedCards = ({
  PG,
  payUCards,
  rPayCards,
  relayCards,
}: Pick<PaymentState, 'PG' | 'payUCards' | 'rPayCards' | 'relayCards'>): SavedCard[] => {
  /** A card is offered only where its company serves cards of its kind. */
  const isServed = ({ PG: keeper, card }: SavedCard): boolean => {
    const kind = card.type === 'debit' ? 'DC' : 'CC';
    return PG?.[card.international === true ? 'IC' : kind] === keeper;
  };
  const cardsOf = (entries: LooseRecord[]) => entries.filter(({ card }) => isRecord(card));
  const fromPayU = cardsOf(payUCards).map(
    (entry): SavedCard => ({
      ...entry,
      PG: PAYU,
      cardNumber: asText(entry.cardNumber),
      card: asRecord(entry.card),
    }),
  );
  const fromRazorpay = cardsOf(rPayCards)
    .filter((entry) => entry.status === 'active' && entry.compliant_with_tokenisation_guidelines === true)
    .map((entry): SavedCard => {
      const card = asRecord(entry.card);
      return { ...entry, PG: RPAY, cardNumber: `XXXX-XXXX-XXXX-${asText(card.last4)}`, card };
    });
  const fromRelay = relayCards.map(
    (card): SavedCard => ({
      PG: RELAY,
      cardNumber: asText(card.maskedCardNo),
      card: { ...card, issuer: card.issuingBank },
    }),
  );
  return [...[...fromPayU, ...fromRazorpay].filter(isServed), ...fromRelay];
};

/** "Debit Card" */
export const kindOf = ({ PG, card }: SavedCard): string => {
  const type = asText(card.type);
  if (PG === RELAY) return { CC: String.creditCard, DC: String.DebitCard }[type] ?? '';
  return type && `${capitalizeFirstChar(type)} Card`;
};

export const brandOf = ({ card }: SavedCard) => brandOfNetwork(asText(card.network));

/** Whether a bank's offer is for this card. On the orchestrated road banks have longer names than their codes. */
export const isForCard = ({ PG, issuer, card }: SavedCard, banks: BankCodeParams): boolean => {
  const fits = (bank: unknown, code = ''): boolean => {
    const name = asText(bank);
    return code !== '' && (PG === RELAY ? name.includes(code) : name === code);
  };
  const { RapyBankingCode, payUBankingCode, RpayNetBankingCode, payUNetBankingCode } = banks;
  const codes = [RapyBankingCode, RpayNetBankingCode, payUNetBankingCode];
  return fits(issuer, payUBankingCode) || codes.some((code) => fits(card.issuer, code));
};
