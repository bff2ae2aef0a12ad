import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';

/**
 * The products that a page view or a tap is about, as the service reads them: entries joined by ",", each with six
 * fields joined by ";" (the first one empty), then product, quantity, price, events and variables. The numbers of the
 * variables are set up in the service, and so is every odd blank and capital in their values.
 */
export type Variables = Record<`eVar${number}`, unknown>;

/** A value as it came, and nothing for a missing one. */
const written = (value: unknown): string => (typeof value === 'boolean' ? `${value}` : asText(value));

export const pairs = (variables: Record<string, unknown>): string =>
  Object.entries(variables)
    .map(([name, value]) => `${name}=${written(value)}`)
    .join('|');

export const entry = (
  productId: unknown,
  quantity: unknown,
  price: unknown,
  variables: Variables,
  events = '',
): string => ['', ...[productId, quantity, price].map(written), events, pairs(variables)].join(';');

/** What delivering a product costs; an add-on travels with its gift. */
export const shippingEvents = (price: unknown = 0): string => `event26=0|event25=${written(price) || 0}`;

export const yesOrNo = (flag: unknown): 'Y' | 'N' => (flag === true || flag === 'Y' ? 'Y' : 'N');

/** There is nothing to write about a product or a list that is not there: its whole string stays empty. */
export const given = <Value>(value: Value | null | undefined, name: string): Value => {
  if (value === null || value === undefined) throw new TypeError(`no ${name}`);
  return value;
};

/** The string of these entries. One that cannot be made is logged and empty, and the event goes out with it. */
export const productString = (tag: string, makeEntries: () => string[]): string => {
  try {
    return makeEntries().join(',');
  } catch (error) {
    logError(`${tag} :${error}`);
    return '';
  }
};

/** The same for the strings that name the last product first. */
export const newestFirst = (tag: string, makeEntries: () => string[]): string => {
  try {
    return makeEntries().reverse().join(',');
  } catch (error) {
    logError(tag, error);
    return '';
  }
};
