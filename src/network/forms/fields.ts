import type { RequestParams } from '../urls';

/** A form in which absent values are empty: they would travel as the word "undefined", and end up on a card. */
export const filled = (fields: RequestParams): RequestParams =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value ?? '']));

/** Fields about one gift of the cart; its number is part of their names, so that a form can tell of several. */
export const ofItem = (cartItemIndex: number | undefined, fields: RequestParams): RequestParams =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [`${name}_${cartItemIndex}`, value]));

/** The back end's name for the checkout step that all these forms belong to. */
export const DELIVERY_STEP = 'deliveryaddress';
