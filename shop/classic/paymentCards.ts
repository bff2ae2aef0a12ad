/*
 * Tells a card's bank, brand and kind from its first digits, and lists the cards and UPI ids saved
 * for a buyer. The lookup by digits serves the two card checks and, through bankOf, the rule that
 * ties a coupon to its bank. Saved entries are fixed data that is never changed: a deletion only
 * notes the token in a set per person, and both listings leave out what stands there.
 */
import { type ClassicOperations, failure } from '../operation';
import type { Person } from '../people';

interface CardKind {
  /** How its numbers begin. */
  start: string;
  bank: string;
  brand: string;
  category: 'CC' | 'DC';
  /**
   * Left out means domestic, since cardRecord fills in true; only a foreign card has to say so.
   */
  isDomestic?: boolean;
}

/** The first that fits holds: single cards for trying, then whole brands. */
const KINDS: CardKind[] = [
  { start: '4111', bank: 'HDFC', brand: 'VISA', category: 'CC' },
  { start: '400005', bank: 'CHASE', brand: 'VISA', category: 'CC', isDomestic: false },
  { start: '5555', bank: 'ICIC', brand: 'MASTERCARD', category: 'DC' },
  { start: '34', bank: 'AMEX', brand: 'AMEX', category: 'CC' },
  { start: '37', bank: 'AMEX', brand: 'AMEX', category: 'CC' },
  { start: '4', bank: 'SBIN', brand: 'VISA', category: 'DC' },
  { start: '5', bank: 'UTIB', brand: 'MASTERCARD', category: 'CC' },
  { start: '6', bank: 'SBIN', brand: 'RUPAY', category: 'DC' },
];

const cardRecord = (cardNumber = '') => {
  // The first match wins, so longer starts must stand before shorter ones in KINDS. A number
  // beginning 4111 stops at the HDFC entry, while 4222 fits none of the longer starts and falls
  // through to "4", which is SBIN.
  const kind = KINDS.find(({ start }) => cardNumber.startsWith(start));
  // An empty number fits no start either and ends here. For a number that was typed but not
  // recognised, bankOf turns this undefined into "", so that a bank coupon is still refused
  // instead of being taken as a way to pay that names no bank.
  if (!kind) return undefined;
  const { bank, brand, category, isDomestic = true } = kind;
  return { issuingBank: bank, isDomestic: isDomestic ? 'Y' : 'N', cardCategory: category, cardType: brand };
};

/** The bank whose card or account a form pays with; nothing for other ways to pay. */
export const bankOf = ({ cardNumber, issuingbank }: Record<string, string>): string | undefined =>
  cardNumber ? (cardRecord(cardNumber)?.issuingBank ?? '') : issuingbank;

/**
 * The two lists are read by position: issuer, network and type, then name and year of expiry. A
 * swapped entry would still pass the type check, as all of them are strings.
 */
const savedCard = (
  id: string,
  last4: string,
  [issuer, network, type]: string[],
  [name, expiry_year]: string[],
) => ({
  id: `token_${id}`,
  token: `tk_${id}`,
  status: 'active',
  compliant_with_tokenisation_guidelines: true,
  card: { last4, international: false, type, issuer, name, expiry_month: '12', expiry_year, network },
});

/** What the payment companies keep for regular buyers. */
const SAVED: Record<string, ReturnType<typeof savedCard>[]> = {
  '100234': [
    savedCard('1', '1111', ['HDFC', 'Visa', 'credit'], ['Asha Rao', '2031']),
    savedCard('2', '4444', ['ICIC', 'MasterCard', 'debit'], ['Asha Rao', '2030']),
    savedCard('3', '0005', ['AMEX', 'American Express', 'credit'], ['Asha Rao', '2032']),
  ],
};
/**
 * It has a vpa in place of a card, which is how fetchUserSavedCards tells it from the cards.
 */
const SAVED_UPI = { '100234': { id: 'token_9', token: 'tk_9', vpa: { username: 'asha', handle: 'okbank' } } };

/** Tokens that people have had removed. */
const removed = new WeakMap<Person, Set<string>>();

/**
 * Somebody without saved entries gets an undefined for the UPI id, which the filter drops along
 * with removed tokens. Tokens are compared in the form "tk_1", not by the id "token_1".
 */
const savedBy = (person: Person) =>
  [...(SAVED[person.partyId] ?? []), SAVED_UPI[person.partyId as keyof typeof SAVED_UPI]].filter(
    (entry) => entry && !removed.get(person)?.has(entry.token),
  );

export const cardOperations: ClassicOperations = {
  userRPaySavedCards: ({ visitor: { person } }) => {
    if (!person) return failure(401);
    // The UPI id counts here too, so a buyer who has removed all cards but not that id still gets
    // a customer id. The list goes out as JSON text, and an empty one as "" rather than "[]".
    const cards = savedBy(person);
    return {
      data: {
        rPayCustomerId: cards.length ? `cust_${person.partyId}` : '',
        userCards: cards.length ? JSON.stringify(cards) : '',
      },
    };
  },

  /** The orchestrated road keeps the same cards in another form. */
  fetchUserSavedCards: ({ visitor: { person } }) => ({
    data: {
      cards: (person ? savedBy(person) : []).flatMap((entry) => {
        if (!entry || !('card' in entry)) return [];
        const { last4, network, issuer, type } = entry.card;
        return {
          cardToken: `c${last4}`,
          tokenId: `t${last4}`,
          network: network === 'American Express' ? 'AMEX' : network?.toUpperCase(),
          issuingBank: issuer,
          type: type === 'debit' ? 'DC' : 'CC',
          maskedCardNo: `XXXX-XXXX-XXXX-${last4}`,
        };
      }),
    },
  }),

  deleteRPayCard: ({ visitor: { person }, fields }) => {
    if (!person) return failure(401);
    // Builds a new set from the old one, so earlier removals stay. A token that nobody has does no
    // harm, as it matches no entry.
    removed.set(person, new Set([...(removed.get(person) ?? []), fields.cardToken ?? '']));
    return {};
  },

  checkCardType: ({ fields }) => cardRecord(fields.cardNumber) ?? failure(404),

  // An unknown card is told inside an ordinary reply, by status code 500, where checkCardType
  // answers with a failure.
  checkPaymentCardType: ({ fields }) => {
    const card = cardRecord(fields.cardNumber);
    return card ? { status: { code: 200 }, ...card } : { status: { code: 500 } };
  },
};
