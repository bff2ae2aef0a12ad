import { abroad } from './abroad';
import { cakes } from './cakes';
import { combos } from './combos';
import { flowers, plants } from './flowers';
import type { Gift } from './gift';
import { interleave } from './making';
import { digital, personalised } from './personalised';
import { special } from './special';
import { chocolates, hampers, jewellery, rakhis, softToys } from './treats';

export { addons } from './addons';
export { known } from './known';

/** Every gift of the shop, in the order in which lists show them. */
export const gifts: Gift[] = [
  ...interleave([
    cakes,
    flowers,
    plants,
    chocolates,
    hampers,
    personalised,
    softToys,
    combos,
    rakhis,
    jewellery,
    digital,
  ]),
  ...special,
  ...abroad,
];

const byId = new Map(
  gifts.flatMap((gift) => [gift.id, ...gift.variants.map((variant) => variant.id)].map((id) => [id, gift])),
);

/** The gift with this id; the id of a variant finds the gift that it belongs to. */
export const findGift = (id: string): Gift | undefined => byId.get(id);

/**
 * What carts and orders call a gift: what was chosen other than usual belongs to the name, or nobody could tell an eggless
 * cake from any other. The last choice stands first, as a long name is cut, and the size shows in the price.
 */
export const orderedName = (id: string): string => {
  const gift = findGift(id);
  const usual = gift?.variants[0]?.key.split('|') ?? [];
  const chosen = gift?.variants.find((variant) => variant.id === id)?.key.split('|') ?? [];
  return [gift?.name ?? '', ...chosen.filter((choice) => !usual.includes(choice)).reverse()].join(', ');
};
