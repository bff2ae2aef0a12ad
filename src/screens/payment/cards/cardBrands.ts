/*
 * Names the card brands and finds the picture for each. Where cardType.ts knows the same brand,
 * the strings are equal to its type values, so a detected type can be looked up directly.
 */
import { icons } from '@/assets/icons';

export const CardType = {
  ISSUER_LASER: 'LASER',
  ISSUER_DISCOVER: 'discover',
  ISSUER_SMAE: 'SMAE',
  ISSUER_RUPAY: 'RUPAY',
  ISSUER_VISA: 'visa',
  ISSUER_MAST: 'mastercard',
  ISSUER_MAES: 'maestro',
  ISSUER_DINR: 'diners-club',
  ISSUER_AMEX: 'AMEX',
  ISSUER_JCB: 'jcb',
} as const;

/**
 * Keys are matched exactly: "visa" finds its picture, while "Visa" or "unionpay" falls back to the
 * plain card.
 */
const PICTURES = new Map<string, typeof icons.visa>([
  [CardType.ISSUER_AMEX, icons.amex],
  [CardType.ISSUER_DINR, icons.diner],
  [CardType.ISSUER_DISCOVER, icons.discover],
  [CardType.ISSUER_LASER, icons.laser],
  [CardType.ISSUER_RUPAY, icons.rupay],
  [CardType.ISSUER_MAES, icons.maestro],
  [CardType.ISSUER_MAST, icons.master],
  [CardType.ISSUER_VISA, icons.visa],
  [CardType.ISSUER_JCB, icons.jcb],
]);

export const CardValidation = {
  /** The picture of a brand; a plain card for one that has none. */
  getCardType: (type = '') => PICTURES.get(type) ?? icons.cardNew,
};
