import type { CatalogId, Gift } from './catalogue/gift';
import type { ShopClock } from './clock';
import { giftTypeNames, occasionNames } from './content/categories';
import { firstDayAhead } from './delivery';
import { inRupees } from './money';

interface Option {
  value: string;
  label: string;
  holds: (gift: Gift) => boolean;
  priceFrom?: string;
  priceTo?: string;
}

interface Facet {
  field: string;
  name: string;
  options: Option[];
}

/** A choice of the shopper: "listprice:500TO999". Options of one facet widen the list, other facets narrow it. */
export interface Choice {
  field: string;
  value: string;
}

/** Lower bounds in rupees; a gift from abroad costs several times as much. */
const priceSteps = (catalogId: CatalogId): number[] =>
  catalogId === 'india' ? [0, 500, 1000, 2000] : [0, 2000, 3000, 5000];

const priceOptions = (catalogId: CatalogId): Option[] =>
  priceSteps(catalogId).map((from, index, steps) => {
    const next = steps[index + 1];
    return {
      value: `${from}TO${next ? next - 1 : '*'}`,
      label: next ? `${from} to ${next - 1}` : `${from} and above`,
      priceFrom: `${from}`,
      priceTo: next ? `${next - 1}` : '*',
      holds: ({ price }) => inRupees(price) >= from && (!next || inRupees(price) < next),
    };
  });

const named = (names: Record<string, string>, holds: (gift: Gift, slug: string) => boolean): Option[] =>
  Object.entries(names).map(([value, label]) => ({ value, label, holds: (gift) => holds(gift, value) }));

const facetsOf = (catalogId: CatalogId, clock: ShopClock): Facet[] => [
  { field: 'listprice', name: 'Price', options: priceOptions(catalogId) },
  {
    // The product page asks by this field for gifts of the same kind.
    field: 'product_type_tags',
    name: 'Gift Type',
    options: named(giftTypeNames, (gift, slug) => gift.type === slug || gift.categories.includes(slug)),
  },
  {
    field: 'occasion',
    name: 'Occasion',
    options: named(occasionNames, (gift, slug) => gift.categories.includes(slug)),
  },
  {
    field: 'rating',
    name: 'Rating',
    options: [
      { value: '4TO5', label: '4.0 TO 5.0', holds: ({ rating }) => rating >= 4 },
      { value: '3TO4', label: '3.0 TO 4.0', holds: ({ rating }) => rating >= 3 && rating < 4 },
    ],
  },
  {
    field: 'arrival',
    name: 'Arrives',
    options: [
      { value: 'today', label: 'Today', holds: (gift) => firstDayAhead(gift, clock) === 0 },
      { value: 'later', label: 'Tomorrow Or Later', holds: (gift) => firstDayAhead(gift, clock) > 0 },
    ],
  },
  {
    field: 'badge',
    name: 'Liked By Many',
    options: [{ value: 'bestseller', label: 'Bestseller', holds: ({ tags }) => tags.includes('bestseller') }],
  },
];

export const readChoice = (text: string): Choice => {
  const colon = text.indexOf(':');
  return { field: text.slice(0, colon), value: text.slice(colon + 1) };
};

/** A kind of gift without an option of its own, such as mugs, is taken by its type. */
const meets = (gift: Gift, facet: Facet, value: string): boolean =>
  facet.options.find((option) => option.value === value)?.holds(gift) ?? gift.type === value;

const choose = (gifts: Gift[], facets: Facet[], choices: Choice[]): Gift[] =>
  gifts.filter((gift) =>
    facets.every((facet) => {
      const chosen = choices.filter(({ field }) => field === facet.field);
      return chosen.length === 0 || chosen.some(({ value }) => meets(gift, facet, value));
    }),
  );

export const filterGifts = (
  gifts: Gift[],
  catalogId: CatalogId,
  choices: Choice[],
  clock: ShopClock,
): Gift[] => choose(gifts, facetsOf(catalogId, clock), choices);

/**
 * Facets with how many gifts each option would show beside what is chosen in the other facets. Options without a gift
 * are left out, and so are facets that leave nothing to choose.
 */
export const facetRecords = (gifts: Gift[], catalogId: CatalogId, choices: Choice[], clock: ShopClock) => {
  const facets = facetsOf(catalogId, clock);
  return facets
    .map((facet) => {
      const others = choices.filter(({ field }) => field !== facet.field);
      const within = choose(gifts, facets, others);
      const options = facet.options
        .map(({ value, label, holds, priceFrom, priceTo }) => ({
          displayName: label,
          value,
          count: within.filter(holds).length,
          ...(priceFrom ? { priceFrom, priceTo } : {}),
        }))
        .filter((option) => option.count > 0);
      return {
        facetFieldName: facet.field,
        facetFieldDisplayName: facet.name,
        facetOptions: options,
        isUseful: others.length < choices.length || options.some((option) => option.count < within.length),
      };
    })
    .filter(({ isUseful }) => isUseful)
    .map(({ isUseful: _, ...record }) => record);
};
