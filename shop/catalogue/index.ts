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
