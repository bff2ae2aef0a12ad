import type { PersonalizedOption } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { PageSheets } from '@/components/sheets/pageSheets';

/** The sheets of the page, each with what it is about. One is open at a time. */
export type PdpSheets = PageSheets<{
  /** How the price comes about. */
  price: undefined;
  /** Terms of an offer, as HTML. */
  offerTerms: string;
  flavours: undefined;
  /** With egg or without: the same choice as on the page. */
  kinds: undefined;
  combo: undefined;
  /** The part of a combo that is to be bought alone, and its place in the list. */
  comboPart: { part: LooseRecord; index: number };
  /** What an add-on is, as HTML. */
  addOnInfo: string;

  /** The same gift for the last pincode is still in the cart, after a change of pincode at checkout. */
  sameGift: { pincode: string; remove: () => void };

  /** Asks for the place before anything that hangs on it. */
  placeFirst: undefined;
  calendar: undefined;
  /** Method, day and slot abroad. */
  shippingAbroad: undefined;

  /** A text for the gift. */
  text: PersonalizedOption;
  /** The uploaded photo of a field. */
  photo: PersonalizedOption;
  /** Camera or library, for a field. */
  photoSource: PersonalizedOption;
  /** Photos and other details of a gift with many fields. */
  digital: readonly PersonalizedOption[];
}>;
