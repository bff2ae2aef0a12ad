import { cakes, messageOnCake } from './cakes';
import { flowers, plants } from './flowers';
import type { CatalogId, Gift } from './gift';
import { makeGift, neatPrice } from './making';
import { chocolates, hampers, softToys } from './treats';

/** What a gift costs there, measured by its price at home, and how its ids begin. */
const countries: { id: CatalogId; prefix: string; dearness: number }[] = [
  { id: 'uae', prefix: 'AE', dearness: 3.1 },
  { id: 'uk', prefix: 'GB', dearness: 4.2 },
  { id: 'usa', prefix: 'US', dearness: 4.6 },
];

const everyOther = (list: Gift[]): Gift[] => list.filter((_, index) => index % 2 === 0);

/** What florists and bakers abroad can make from the same recipe: nothing in parcels, one size only. */
const recipes = [
  ...flowers.slice(0, 10),
  ...everyOther(cakes.slice(0, 12)),
  ...everyOther(chocolates.filter((gift) => gift.kind === 'EXPRESS')),
  ...everyOther(hampers.filter((gift) => gift.kind === 'EXPRESS')),
  ...everyOther(plants.filter((gift) => gift.kind === 'EXPRESS')).slice(0, 4),
  ...everyOther(softToys.filter((gift) => gift.kind === 'EXPRESS')).slice(0, 3),
];

export const abroad: Gift[] = countries.flatMap(({ id: catalogId, prefix, dearness }) =>
  recipes.map((gift, index) =>
    makeGift({
      id: `${prefix}${gift.id}`,
      name: gift.name,
      type: gift.type,
      catalogId,
      kind: 'INTERNATIONAL',
      price: neatPrice(gift.price * dearness),
      picture: gift.picture,
      description: gift.description,
      categories: gift.categories,
      leadDays: index % 4 === 0 ? 0 : 1 + (index % 3),
      personalFields: gift.type === 'cakes' ? [messageOnCake] : [],
    }),
  ),
);
