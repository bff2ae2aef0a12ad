import { logoutListeners } from '@/config/preferences';
import type { Card } from './cardModel';

interface UnsentCard {
  card: Card;
  /** The shop did not take it; otherwise the shopper left. */
  isRefused: boolean;
}

/** What was written on cards and has not been handed over, by gift, until the shopper logs out or the app ends. */
export const unsentCards = new Map<string, UnsentCard>();

logoutListeners.add(() => unsentCards.clear());
