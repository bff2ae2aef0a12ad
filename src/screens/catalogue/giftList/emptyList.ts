import type { ListGate } from './gate';
import type { GiftListState, GiftListStore } from './giftListState';
import type { ListPages } from './loading';

/**
 * Why the list is empty:
 * - "failed": the page did not arrive; offers `pages.retry()`
 * - "notServed": "Sorry! We don't deliver here"; offers `gate.open()`
 * - "noneHere": no such gifts for the pincode; offers `emptyList.showAllGiftsHere()`
 * - "emptyCategory": offers `emptyList.showAvailableGifts()`
 * - "noMatch": the filters leave nothing; offers `filters.reset()`
 * - "plain": only says so
 */
export type EmptyReason = 'failed' | 'notServed' | 'noneHere' | 'emptyCategory' | 'noMatch' | 'plain';

/** `location` is the text of the strip, `pincode` that of the catalogue in force; both "" when nothing is saved. */
export const whyEmpty = (state: GiftListState, location: string, pincode: string): EmptyReason => 'plain';

/** The ways out of an empty list. */
export class EmptyList {
  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly gate: ListGate,
  ) {}

  /** The view has been drawn. */
  noteSeen = (): void => {};
  showAvailableGifts = (): void => {};
  showAllGiftsHere = (): void => {};
}
