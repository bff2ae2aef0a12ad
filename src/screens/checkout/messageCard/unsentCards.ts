import { Drafts, GiftDrafts } from '@/store/drafts';
import type { Card } from './cardModel';

interface UnsentCard {
  card: Card;
  /** The shop did not take it; otherwise the shopper left. */
  isRefused: boolean;
}

/** What was written on cards of the cart and has not been handed over, by gift. */
export const unsentCards = new GiftDrafts<UnsentCard>();
/** The same for gifts that are yet to be ordered, and for those that have been. */
export const unsentCardsElsewhere = new Drafts<UnsentCard>();

/** Where the words of one card are kept. */
export type CardDraft = [drafts: Drafts<UnsentCard>, about: string];
