import type { Addon, Gift } from './gift';

/** Every gift of the shop, in the order in which lists show them. */
export const gifts: Gift[] = [];
export const addons: Addon[] = [];

/** The gift with this id; the id of a variant finds the gift that it belongs to. */
export const findGift = (id: string): Gift | undefined =>
  gifts.find((gift) => gift.id === id || gift.variants.some((variant) => variant.id === id));
