import { Form } from '@/components/form/form';
import { String } from '@/config/texts';
import { cardType } from './cardType';

/** What stands on a card, as the fields show it. */
export interface CardValues {
  /** "4111 1111 1111 1111" */
  cardNumber: string;
  nameOnCard: string;
  /** "12/27" */
  expiryDate: string;
  cvv: string;
}

export type CardForm = Form<CardValues>;

const LONGEST_NUMBER = 18;
const SHORTEST_NUMBER = 12;
const LONGEST_NAME = 22;

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

const groupNumber = (text: string): string =>
  digitsOf(text)
    .slice(0, LONGEST_NUMBER)
    .match(/\d{1,4}/g)
    ?.join(' ') ?? '';

/** Whether the last digit is the one that the others ask for: most mistakes in typing change that. */
const passesLuhn = (number: string): boolean => {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
};

/** Month and year of a text such as "12/27"; nothing when it is none, or when that month is over. */
export const readExpiry = (text: string, now = new Date()): { month: string; year: number } | undefined => {
  const [, month = '', shortYear = ''] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(digitsOf(text)) ?? [];
  const year = 2000 + Number(shortYear);
  const monthsLeft = (year - now.getFullYear()) * 12 + Number(month) - 1 - now.getMonth();
  return month && monthsLeft >= 0 ? { month, year } : undefined;
};

/** The phone may fill in "1227" or "12/2027". The line between month and year comes by itself, and can be taken out. */
const tidyExpiry = (text: string, before: string): string => {
  const short = text.replace(/^(\d\d)\D*(?:20)?(\d\d)$/, '$1/$2').slice(0, 5);
  return /^\d\d$/.test(short) && short.length > before.length ? `${short}/` : short;
};

export const brandOfNumber = (cardNumber: string) => cardType(digitsOf(cardNumber))[0];

/** How many digits the CVV has; while the brand is unknown, three or four. */
const codeSizes = (cardNumber: string): [least: number, most: number] => {
  const size = brandOfNumber(cardNumber)?.code.size;
  return size ? [size, size] : [3, 4];
};

const checkNumber = (cardNumber: string): string => {
  if (!cardNumber) return String.Please_enter_your_card_number;
  const number = digitsOf(cardNumber);
  return number.length >= SHORTEST_NUMBER && passesLuhn(number) ? '' : String.Please_enter_valid_card_number;
};

/** A form for a new card. Nothing of it is kept or told. */
export const newCardForm = (): CardForm => {
  const form: CardForm = new Form<CardValues>(
    { cardNumber: '', nameOnCard: '', expiryDate: '', cvv: '' },
    {
      cardNumber: { kind: 'cardNumber', tidy: groupNumber, check: checkNumber },
      nameOnCard: {
        kind: 'cardName',
        tidy: (text) => text.replace(/[^A-Za-z ]/g, '').slice(0, LONGEST_NAME),
        check: (name) => (name.trim() ? '' : String.Please_enter_your_name),
      },
      expiryDate: {
        kind: 'cardExpiry',
        tidy: (text) => tidyExpiry(text, form.values.expiryDate),
        check: (text) => (readExpiry(text) ? '' : String.Please_enter_valid_Expiry_month_year),
      },
      cvv: {
        kind: 'cardCode',
        tidy: (text) => digitsOf(text).slice(0, codeSizes(form.values.cardNumber)[1]),
        check: (cvv, { cardNumber }) =>
          cvv.length >= codeSizes(cardNumber)[0] ? '' : String.Please_enter_CVV,
      },
    },
  );
  return form;
};
