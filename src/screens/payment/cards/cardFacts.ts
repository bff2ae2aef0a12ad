import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { FeatureControl } from '@/config/featureControl';
import { checkCardType, checkPaymentCardType } from '@/network/operations/payment';

/** What the shop knows of a card by its number; each "" when it does not. */
export interface CardFacts {
  issuingBank: string;
  isDomestic: 'Y' | 'N' | '';
  /** "CC" for a credit card, anything else for a debit card. */
  cardCategory: string;
  /** The bank's code on the orchestrated road. */
  cardType: string;
}

const readFacts = ({ issuingBank, isDomestic, cardCategory, cardType }: ServerResponse): CardFacts => ({
  issuingBank: asText(issuingBank),
  isDomestic: isDomestic === 'Y' || isDomestic === 'N' ? isDomestic : '',
  cardCategory: asText(cardCategory),
  cardType: asText(cardType),
});

export const findCardFacts = async (cardNumber: string): Promise<CardFacts | undefined> => {
  if (FeatureControl.enableRelayForPayment) {
    const reply = await checkPaymentCardType({ cardNumber });
    const { code } = asRecord(reply.status);
    if (code === 200) return readFacts(reply);
    if (code !== 500) return undefined;
  }
  const reply = await checkCardType({ cardNumber });
  return isSuccess(reply) ? readFacts(reply) : undefined;
};
