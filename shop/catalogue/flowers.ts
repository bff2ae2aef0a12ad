/*
 * Builds the flowers and plants of the home catalogue, each by crossing a list of sorts with a
 * list of ways to present them. The outer list gives the hundreds of id and picture, the inner one
 * the units, so the place in either list is part of a gift's identity. Both results are computed
 * once, when the module loads. The list for abroad starts from the first ten flowers, which are
 * the bouquets, and combos find bouquets by name.
 */
import type { Gift } from './gift';
import { makeGift, makeVariants, neatPrice, rupees, withCourierTwin } from './making';

interface Flower {
  name: string;
  /** Price of ten stems in rupees. */
  price: number;
  says: string;
  categories: string[];
}

/** The order is that of the flower pictures: "gift/flowers-2" shows the third flower. */
const flowerSorts: Flower[] = [
  { name: 'Red Roses', price: 499, says: 'the oldest way to say it', categories: ['love', 'anniversary'] },
  {
    name: 'Pink Roses',
    price: 479,
    says: 'gentle and grateful',
    categories: ['thank-you', 'birthday', 'love'],
  },
  { name: 'Yellow Roses', price: 469, says: 'for a friend', categories: ['congratulations', 'birthday'] },
  {
    name: 'White Lilies',
    price: 699,
    says: 'calm, with a scent that fills the room',
    categories: ['housewarming', 'anniversary'],
  },
  {
    name: 'Sunflowers',
    price: 649,
    says: 'a little sun for the table',
    categories: ['birthday', 'congratulations'],
  },
  { name: 'Pink Tulips', price: 899, says: 'slender and fresh', categories: ['love', 'birthday'] },
  {
    name: 'Purple Orchids',
    price: 599,
    says: 'graceful for two weeks',
    categories: ['thank-you', 'housewarming'],
  },
  { name: 'Mixed Gerberas', price: 429, says: 'all colours at once', categories: ['birthday', 'new-year'] },
  {
    name: 'White Carnations',
    price: 449,
    says: 'ruffled and long lasting',
    categories: ['thank-you', 'new-year'],
  },
  {
    name: 'Blue Hydrangeas',
    price: 999,
    says: 'full as a cloud',
    categories: ['anniversary', 'housewarming'],
  },
];

/**
 * The first entry must stay the bouquet: only row 0 gets a choice of stems, and the ids of the
 * others depend on their place.
 */
const arrangements = [
  {
    name: (flower: string) => `${flower} Bouquet`,
    text: 'Tied by hand in soft paper with a satin ribbon',
    extra: 0,
  },
  {
    name: (flower: string) => `${flower} In Glass Vase`,
    text: 'Arranged in a clear vase that stays',
    extra: 250,
  },
  {
    name: (flower: string) => `Basket Of ${flower}`,
    text: 'Set in a handwoven basket with greens',
    extra: 350,
  },
  { name: (flower: string) => `${flower} In Hat Box`, text: 'Set close together in a round box', extra: 500 },
];

/**
 * More stems cost less apiece. From 499 rupees for ten, twenty are 49900 × 1.75 = 87325 paise,
 * neatly 86900, and forty are 154690, neatly 154900.
 */
const byStems = (id: string, ten: number) =>
  makeVariants(id, [
    ['10 Stems', ten],
    ['20 Stems', neatPrice(ten * 1.75)],
    ['40 Stems', neatPrice(ten * 3.1)],
  ]);

export const flowers: Gift[] = arrangements.flatMap((arrangement, row) =>
  flowerSorts.map((flower, look) => {
    // Red Lilies or any other new sort goes at the end of its list: `look` 0 in row 0 is FLOW101,
    // and in row 1, the vases, FLOW201. Up to a hundred sorts fit before two rows would share an
    // id.
    const id = `FLOW${101 + row * 100 + look}`;
    // The extra is added in rupees before the change to paise: red roses in a vase are 499 + 250 =
    // 749 rupees, or 74900 paise. Sums that end in 9 pass `neatPrice` unchanged; others are moved
    // to the nearest price that does.
    const price = neatPrice(rupees(flower.price + arrangement.extra));
    return makeGift({
      id,
      name: arrangement.name(flower.name),
      type: 'flowers',
      kind: 'EXPRESS',
      price,
      picture: `gift/flowers-${row * 100 + look}`,
      description: `${flower.name}: ${flower.says}. ${arrangement.text}, and brought by hand.`,
      categories: flower.categories,
      features: row === 0 ? ['STEMS'] : [],
      variants: row === 0 ? byStems(id, price) : [],
    });
  }),
);

const plantSorts = [
  { name: 'Money Plant', price: 349, says: 'grows in any corner and asks for little' },
  { name: 'Jade Plant', price: 399, says: 'thick leaves for good fortune' },
  { name: 'Snake Plant', price: 499, says: 'cleans the air while everybody sleeps' },
  { name: 'Peace Lily', price: 549, says: 'white sails over dark leaves' },
  { name: 'Areca Palm', price: 699, says: 'a piece of holiday for the living room' },
  { name: 'Lucky Bamboo', price: 449, says: 'two layers of green stalks in water' },
  { name: 'Aloe Vera', price: 299, says: 'a small healer for the window' },
  { name: 'Cactus Trio', price: 379, says: 'three that never complain' },
];

/**
 * `extra` may be negative: a Money Plant costs 349 rupees in ceramic and 299 in jute.
 */
const pots = [
  { name: (plant: string) => `${plant} In Ceramic Pot`, text: 'In a glazed ceramic pot', extra: 0 },
  { name: (plant: string) => `${plant} In Jute Planter`, text: 'In a planter wrapped in jute', extra: -50 },
];

/** Plants travel well: half of them can also be sent by courier, in a box. */
export const plants: Gift[] = pots.flatMap((pot, row) =>
  plantSorts.flatMap((plant, look) => {
    const id = `PLAN${101 + row * 100 + look}`;
    // It has no variants, which keeps the twin's id free: the twin adds a C to this id, and
    // `makeVariants` would give the same id to a third variant.
    const byHand = makeGift({
      id,
      name: pot.name(plant.name),
      type: 'plants',
      kind: 'EXPRESS',
      price: neatPrice(rupees(plant.price + pot.extra)),
      picture: `gift/plants-${row * 100 + look}`,
      description: `${plant.name}: ${plant.says}. ${pot.text}.`,
      categories: ['housewarming', 'thank-you', 'congratulations', 'new-year'],
    });
    // Twins go to the even places of the ceramic row alone: PLAN101, 103, 105 and 107, four of the
    // sixteen. PLAN101C costs 50 rupees more than PLAN101, 399 instead of 349, and takes three
    // days. Both branches return an array, so `flatMap` sets the twin right behind its plant.
    return row === 0 && look % 2 === 0 ? withCourierTwin(byHand) : [byHand];
  }),
);
