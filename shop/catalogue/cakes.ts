/*
 * Builds the cakes of the home catalogue by crossing each shape with the flavours it is baked in.
 * Prices start in rupees for a plain half kilogram, and `bake` turns them into paise, adjusts them
 * for the shape and chooses the variants and fields to go with it. Everything is computed once,
 * when the module loads. Order and names matter elsewhere: the list for abroad draws on the first
 * twelve cakes, which are the plain round ones, and combos look cakes up by exact name.
 */
import type { Gift, PersonalField } from './gift';
import { makeGift, makeVariants, neatPrice, rupees } from './making';

interface Flavour {
  name: string;
  /** Price of half a kilogram in rupees. */
  price: number;
  /** How it tastes, to end "A cake of ...". */
  taste: string;
}

/** The order is that of the cake pictures: "gift/cakes-3" shows the fourth flavour. */
export const flavours: Flavour[] = [
  { name: 'Chocolate Truffle', price: 549, taste: 'dark chocolate sponge under a shining truffle glaze' },
  { name: 'Strawberry Cream', price: 529, taste: 'vanilla sponge, fresh cream and ripe strawberries' },
  { name: 'Black Forest', price: 499, taste: 'cocoa sponge, whipped cream and dark cherries' },
  { name: 'Pineapple', price: 479, taste: 'soft sponge soaked in juice, with golden pineapple' },
  { name: 'Red Velvet', price: 649, taste: 'crimson cocoa sponge and cream cheese frosting' },
  { name: 'Butterscotch Crunch', price: 519, taste: 'caramel cream and crunchy praline' },
  { name: 'Blueberry Cheese', price: 749, taste: 'baked cream cheese on a biscuit base under blueberries' },
  { name: 'Mango Delight', price: 599, taste: 'light cream and slices of Alphonso mango' },
  { name: 'Vanilla Celebration', price: 449, taste: 'buttery vanilla sponge with coloured sprinkles' },
  { name: 'Hazelnut Praline', price: 799, taste: 'roasted hazelnut cream between crisp layers' },
  { name: 'Coffee Mocha', price: 579, taste: 'espresso sponge and mocha cream' },
  { name: 'Fresh Fruit', price: 629, taste: 'airy cream and the fruit of the season' },
];

/**
 * `picture` does more than number the image: `bake` recognises cupcakes by 300 and bento cakes by
 * 400, so those two numbers must change in both places together.
 */
interface Shape {
  name: (flavour: string) => string;
  text: string;
  /** Hundreds of the picture's number. */
  picture: number;
  /** What the shape costs more than a plain round cake, in percent. */
  extra: number;
  categories: string[];
  leadDays: number;
  /** Flavours that it is baked in. */
  flavours: number[];
}

/**
 * Ids are counted from the place in this list, so a new shape belongs at the end; anywhere else it
 * would move the ids of all shapes after it.
 */
const shapes: Shape[] = [
  {
    name: (flavour) => `${flavour} Cake`,
    text: 'Round, baked on the morning of delivery.',
    picture: 0,
    extra: 0,
    categories: ['birthday', 'congratulations', 'thank-you', 'housewarming', 'new-year'],
    leadDays: 0,
    flavours: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
  },
  {
    name: (flavour) => `Heart Shaped ${flavour} Cake`,
    text: 'Cut in the shape of a heart, for somebody who has yours.',
    picture: 100,
    extra: 18,
    categories: ['love', 'anniversary'],
    leadDays: 0,
    flavours: [0, 1, 2, 4, 5, 7, 9, 11],
  },
  {
    name: (flavour) => `Two Tier ${flavour} Cake`,
    text: 'Two storeys high, for a table with many guests.',
    picture: 200,
    extra: 140,
    categories: ['anniversary', 'birthday', 'congratulations'],
    leadDays: 1,
    flavours: [0, 1, 4, 6, 8, 9],
  },
  {
    name: (flavour) => `${flavour} Cupcakes`,
    text: 'Six little ones in a box, each with a swirl of cream.',
    picture: 300,
    extra: -15,
    categories: ['birthday', 'thank-you', 'congratulations'],
    leadDays: 0,
    flavours: [0, 1, 4, 5, 6, 7, 8, 10],
  },
  {
    name: (flavour) => `${flavour} Bento Cake`,
    text: 'A small cake for two in a lunch box, with a wooden spoon.',
    picture: 400,
    extra: -30,
    categories: ['love', 'thank-you', 'birthday'],
    leadDays: 0,
    flavours: [0, 1, 2, 5, 7, 9],
  },
];

export const messageOnCake: PersonalField = {
  name: 'msgOnCake',
  label: 'Message On Cake',
  type: 'TEXT',
  required: false,
  most: 25,
};

/** Half a kilogram, one and two, each with and without egg. */
const byWeight = (id: string, half: number) =>
  makeVariants(
    id,
    (
      [
        ['Half Kg', half],
        ['1 Kg', neatPrice(half * 1.85)],
        ['2 Kg', neatPrice(half * 3.5)],
      ] as const
    ).flatMap(([weight, price]): [string, number][] => [
      [`${weight}|With Egg`, price],
      [`${weight}|Eggless`, price + rupees(50)],
    ]),
  );

/**
 * Cupcakes at 469 rupees for six cost 839 for twelve: 46900 × 1.8 is 84420 paise, which
 * `neatPrice` makes 83900.
 */
const bySixes = (id: string, six: number) =>
  makeVariants(id, [
    ['Box Of 6', six],
    ['Box Of 12', neatPrice(six * 1.8)],
  ]);

const bake = (shape: Shape, look: number, number: number): Gift => {
  // Each number in `shape.flavours` must be a place in `flavours`. For any other, the name, price
  // and taste of the first flavour are used, while the picture key keeps the number given.
  const { name, price, taste } = flavours[look] ?? (flavours[0] as Flavour);
  const id = `CAKE${number}`;
  // A Chocolate Truffle heart: 54900 paise × 1.18 is 64782, neatly 64900. Where there are
  // variants, the first one has this same price, so the gift is listed at the price of its usual
  // choice.
  const cost = neatPrice(rupees(price) * (1 + shape.extra / 100));
  const isBoxed = shape.picture === 300;
  const isSmall = shape.picture === 400;
  return makeGift({
    id,
    name: shape.name(name),
    type: 'cakes',
    kind: 'CAKE',
    price: cost,
    picture: `gift/cakes-${shape.picture + look}`,
    description: `A cake of ${taste}. ${shape.text}`,
    categories: shape.categories,
    leadDays: shape.leadDays,
    personalFields: isBoxed ? [] : [messageOnCake],
    features: isSmall ? [] : isBoxed ? ['PACK'] : ['WEIGHT', 'EGG'],
    variants: isSmall ? [] : isBoxed ? bySixes(id, cost) : byWeight(id, cost),
  });
};

/**
 * The id counts places within the shape, but the picture counts flavours: the fourth heart is Red
 * Velvet, flavour 4, so it is CAKE204 with picture 104.
 */
export const cakes: Gift[] = shapes.flatMap((shape, row) =>
  shape.flavours.map((look, index) => bake(shape, look, 101 + row * 100 + index)),
);
