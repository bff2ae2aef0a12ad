/*
 * Puts together combos from gifts that other modules have already built, so those lists must be
 * complete before this one loads. Each pair names its parts, which are looked up at once, and the
 * combo's price, description and part ids are then derived from the gifts found. A change to the
 * price of a flower or cake therefore reaches its combos by itself, while a change of name must be
 * repeated here.
 */
import { cakes } from './cakes';
import { flowers } from './flowers';
import type { Gift } from './gift';
import { makeGift, makeVariants, neatPrice } from './making';
import { chocolates, softToys } from './treats';

/**
 * The name must match to the letter, and the first match wins. As `pairs` is filled while the
 * module loads, a misspelt or renamed part stops the import with this error instead of leaving a
 * combo with a hole.
 */
const named = (list: Gift[], name: string): Gift => {
  const gift = list.find((entry) => entry.name === name);
  if (!gift) throw new Error(`no gift is called ${name}`);
  return gift;
};

const flower = (name: string) => named(flowers, name);
/**
 * Adds the ending of the plain round shape, so `cake('Pineapple')` finds "Pineapple Cake" and not
 * the heart, which is called "Heart Shaped Pineapple Cake".
 */
const cake = (name: string) => named(cakes, `${name} Cake`);
const sweet = (name: string) => named(chocolates, name);
const toy = (name: string) => named(softToys, name);

const pairs: { name: string; parts: Gift[]; categories: string[] }[] = [
  {
    name: 'Roses And Truffle Cake',
    parts: [flower('Red Roses Bouquet'), cake('Chocolate Truffle')],
    categories: ['love', 'anniversary', 'birthday'],
  },
  {
    name: 'Roses And Teddy',
    parts: [flower('Red Roses Bouquet'), toy('Brown Teddy Bear')],
    categories: ['love', 'birthday'],
  },
  {
    name: 'Roses And Pralines',
    parts: [flower('Pink Roses Bouquet'), sweet('Heart Box Of Pralines')],
    categories: ['love', 'anniversary'],
  },
  {
    name: 'Sunflowers And Pineapple Cake',
    parts: [flower('Sunflowers Bouquet'), cake('Pineapple')],
    categories: ['birthday', 'congratulations'],
  },
  {
    name: 'Lilies And Black Forest Cake',
    parts: [flower('White Lilies Bouquet'), cake('Black Forest')],
    categories: ['anniversary', 'housewarming'],
  },
  {
    name: 'Tulips And Truffles',
    parts: [flower('Pink Tulips Bouquet'), sweet('Dark Truffle Box')],
    categories: ['thank-you', 'birthday'],
  },
  {
    name: 'Gerberas And Panda',
    parts: [flower('Mixed Gerberas Bouquet'), toy('Sleepy Panda')],
    categories: ['birthday', 'new-year'],
  },
  {
    name: 'Orchids And Blueberry Cheese Cake',
    parts: [flower('Purple Orchids Bouquet'), cake('Blueberry Cheese')],
    categories: ['anniversary', 'thank-you'],
  },
  {
    name: 'Cake And Teddy',
    parts: [cake('Strawberry Cream'), toy('Brown Teddy Bear')],
    categories: ['birthday'],
  },
  {
    name: 'Yellow Roses And Cookies',
    parts: [flower('Yellow Roses Bouquet'), sweet('Chocolate Chip Cookies')],
    categories: ['thank-you', 'congratulations', 'new-year'],
  },
  {
    name: 'Grand Celebration Of Roses, Cake And Teddy',
    parts: [flower('Red Roses Bouquet'), cake('Red Velvet'), toy('Brown Teddy Bear')],
    categories: ['birthday', 'anniversary', 'love'],
  },
  {
    name: 'Carnations And Vanilla Cake',
    parts: [flower('White Carnations Bouquet'), cake('Vanilla Celebration')],
    categories: ['housewarming', 'new-year', 'congratulations'],
  },
];

/** A combo costs a little less than its parts; its picture shows them side by side. */
export const combos: Gift[] = pairs.map(({ name, parts, categories }, index) => {
  // Id and picture both follow the place in `pairs`: the first is COMB101 with picture 0. New
  // combos go at the end, or later ones change both.
  const id = `COMB${101 + index}`;
  // Parts count at their base price: ten stems, or half a kilogram with egg. Red roses and truffle
  // cake are 49900 + 54900 = 104800 paise; × 0.92 is 96416, neatly 95900.
  const sum = parts.reduce((total, part) => total + part.price, 0);
  const price = neatPrice(sum * 0.92);
  // The sum given as `listPrice` wins over the one `makeGift` would work out, because the given
  // parts are spread last.
  return makeGift({
    id,
    name,
    type: 'combos',
    kind: 'EXPRESS',
    price,
    listPrice: sum,
    picture: `gift/combos-${index}`,
    description: `${parts.map((part) => part.name).join(' and ')}, brought together.`,
    categories,
    comboOf: parts.map((part) => part.id),
    features: ['SIZE'],
    variants: makeVariants(id, [
      ['Regular', price],
      ['Large', neatPrice(price * 1.6)],
    ]),
  });
});
