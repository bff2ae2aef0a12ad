/*
 * Builds the gifts whose details are written out by hand and gathers them in one flat array when
 * the module loads. Entries pass through `makeGift`, either directly or by way of `ownCake`, which
 * adds the variants of weight, egg and flavour. The plant takes a longer path: `withCourierTwin`
 * turns it into a list, `closedByHand` treats the members of that list by kind, and the spread
 * puts them among the others. Ids come from `known`, so an entry and the code that refers to it
 * meet in that one name, while `comboOf` names its parts by literal ids.
 */
import { messageOnCake } from './cakes';
import type { Gift } from './gift';
import { known } from './known';
import { makeGift, makeVariants, rupees, withCourierTwin } from './making';
import { photo, text } from './personalised';

/**
 * The number is the price of half a kilogram in rupees, before `rupees` converts it. The price of
 * one kilogram has no column: it is twice the half less 99, so Vanilla costs 499 and 899,
 * Chocolate 549 and 999, Mango 599 and 1099. Another row here therefore adds up to four variants
 * to both cakes. The order of the rows is also the order of the variants: flavour changes slowest,
 * then weight, then egg, which makes `Half Kg|Eggless|Vanilla` the first of eleven.
 */
const flavourPrices: [flavour: string, half: number][] = [
  ['Vanilla', 499],
  ['Chocolate', 549],
  ['Mango', 599],
];

/** Mango is not baked with egg at one kilogram. */
const ownCakeVariants = (id: string) =>
  makeVariants(
    id,
    flavourPrices.flatMap(([flavour, half]) =>
      (
        [
          ['Half Kg', half],
          ['1 Kg', half * 2 - 99],
        ] as const
      ).flatMap(([weight, price]) =>
        (['Eggless', 'With Egg'] as const)
          .filter((egg) => !(flavour === 'Mango' && weight === '1 Kg' && egg === 'With Egg'))
          .map((egg): [string, number] => [`${weight}|${egg}|${flavour}`, rupees(price)]),
      ),
    ),
  );

/**
 * Both cakes share all but id, name, lead time and picture. The same `id` goes to the gift and to
 * `ownCakeVariants`, which keeps the variants tied to their cake. `features` stands in the order
 * of the parts of a variant key, so `1 Kg|With Egg|Chocolate` reads as WEIGHT, EGG, FLAVOUR;
 * change one order and the other must follow. The price of 499 repeats the cheapest variant, half
 * a kilogram of Vanilla, and is not derived from `flavourPrices`: when that row changes, this
 * number has to be changed by hand.
 */
const ownCake = (id: string, name: string, leadDays: number, picture: string): Gift =>
  makeGift({
    id,
    name,
    type: 'cakes',
    kind: 'CAKE',
    price: rupees(499),
    picture,
    description: 'Choose the weight, the dough and the flavour; we bake the rest.',
    categories: ['birthday', 'congratulations'],
    leadDays,
    personalFields: [messageOnCake],
    features: ['WEIGHT', 'EGG', 'FLAVOUR'],
    variants: ownCakeVariants(id),
  });

/**
 * Closes one pincode to the express gift alone. It is mapped over what `withCourierTwin` returns,
 * so the choice falls after the list has been made: an entry of kind EXPRESS is replaced by a copy
 * with `closedTo` set, and an entry of another kind passes through as the same object. Were the
 * pincode given to `makeGift` instead, it would be set before `withCourierTwin` sees the gift, and
 * no longer by kind. The copy replaces a `closedTo` that the gift already has and does not add to
 * it.
 */
const closedByHand = (gift: Gift): Gift =>
  gift.kind === 'EXPRESS' ? { ...gift, closedTo: [known.closedPincode] } : gift;

/** Gifts that each show one rare case, among the others like any gift. */
export const special: Gift[] = [
  ownCake(known.cakeOfThreeChoices, 'Cake Of Your Choice', 0, 'gift/cakes-8'),
  ownCake(known.cakeFromTomorrow, 'Sourdough Celebration Cake', 1, 'gift/cakes-5'),
  ...withCourierTwin(
    makeGift({
      id: known.plantByHand,
      name: 'Bonsai In Glazed Pot',
      type: 'plants',
      kind: 'EXPRESS',
      price: rupees(899),
      picture: 'gift/plants-8',
      description: 'A ficus of four years, small and wise.',
      categories: ['housewarming', 'congratulations'],
    }),
  ).map(closedByHand),
  makeGift({
    id: known.mugWithOnePhoto,
    name: 'Good Morning Photo Mug',
    type: 'mugs',
    kind: 'PERSONALIZED',
    price: rupees(319),
    picture: 'gift/mugs-0',
    description: 'Your photo smiles back at the first coffee.',
    categories: ['personalised-gifts', 'love', 'birthday'],
    leadDays: 3,
    personalFields: [photo('PersonalizedImage', 'Upload Your Photo')],
  }),
  makeGift({
    id: known.photoGrid,
    name: 'Four Seasons Photo Frame',
    type: 'frames',
    kind: 'PERSONALIZED',
    price: rupees(849),
    picture: 'gift/frames-1',
    description: 'Two to four photos of one year behind glass.',
    categories: ['personalised-gifts', 'anniversary'],
    leadDays: 3,
    personalFields: [photo('PersonalizedImage', 'Upload Your Photos', 4, 2)],
  }),
  makeGift({
    id: known.albumOfManyFields,
    name: 'Story Album With Film',
    type: 'frames',
    kind: 'PERSONALIZED',
    price: rupees(1599),
    picture: 'gift/frames-0',
    description: 'A printed album; the code on its last page opens your film.',
    categories: ['personalised-gifts', 'anniversary', 'love'],
    leadDays: 5,
    personalFields: [
      photo('PersonalizedImage', 'Photos For The Album', 4, 2),
      text('PersonalizedText', 'Title', 30),
      text('PersonalizedText2', 'Dedication', 120, false),
      { name: 'PersonalizedVideo', label: 'Your Film', type: 'VIDEO', required: false, most: 1 },
    ],
  }),
  makeGift({
    id: known.plaqueOfTexts,
    name: 'Brass Name Plaque',
    type: 'frames',
    kind: 'PERSONALIZED',
    price: rupees(999),
    picture: 'gift/frames-2',
    description: 'For the door of a first home.',
    categories: ['personalised-gifts', 'housewarming'],
    leadDays: 4,
    personalFields: [
      text('PersonalizedText', 'First Line', 20),
      text('PersonalizedText2', 'Second Line', 20),
      text('PersonalizedText3', 'House Number', 6, false),
    ],
  }),
  makeGift({
    id: known.locketOfTwoPhotos,
    name: 'Locket Of Two Photos',
    type: 'jewellery',
    kind: 'PERSONALIZED',
    price: rupees(1199),
    picture: 'gift/jewellery-0',
    description: 'One photo on either side, closed with a click.',
    categories: ['personalised-gifts', 'love', 'anniversary'],
    leadDays: 4,
    personalFields: [photo('PersonalizedImage', 'Left Photo'), photo('PersonalizedImage2', 'Right Photo')],
  }),
  makeGift({
    id: known.digitalGreeting,
    name: 'Singing Greeting By E-mail',
    type: 'digital-gifts',
    kind: 'PERSONALIZED',
    price: rupees(399),
    picture: 'gift/digital-gifts-1',
    description: 'Their name in a song, in their inbox today.',
    categories: ['birthday', 'congratulations'],
    isDigital: true,
    personalFields: [
      photo('PersonalizedImage', 'Upload Your Photo'),
      text('PersonalizedText', 'Name In The Song', 20),
    ],
  }),
  makeGift({
    id: known.posterFromWebTool,
    name: 'Poster Of Your Own Design',
    type: 'frames',
    kind: 'PERSONALIZED',
    price: rupees(699),
    picture: 'gift/frames-101',
    description: 'Lay out photos and words yourself, and see the poster before it is printed.',
    categories: ['personalised-gifts', 'birthday'],
    leadDays: 4,
    hasWebTool: true,
    personalFields: [photo('PersonalizedImage', 'Your Poster')],
  }),
  makeGift({
    id: known.comboOfTwoSizes,
    name: 'Pink Roses And Strawberry Cake',
    type: 'combos',
    kind: 'EXPRESS',
    price: rupees(949),
    picture: 'gift/combos-12',
    description: 'Ten pink roses and half a kilogram of cake; twice as much of both in large.',
    categories: ['birthday', 'thank-you'],
    comboOf: ['FLOW102', 'CAKE102'],
    features: ['SIZE'],
    variants: makeVariants(known.comboOfTwoSizes, [
      ['Regular', rupees(949)],
      ['Large', rupees(1699)],
    ]),
  }),
  makeGift({
    id: known.threeDaySurprise,
    name: 'Three Days Of Surprises',
    type: 'hampers',
    kind: 'EXPRESS',
    price: rupees(1799),
    picture: 'gift/hampers-7',
    description: 'Flowers on the first day, chocolates on the second, a cake on the third.',
    categories: ['love', 'anniversary', 'birthday'],
    daysInARow: 3,
  }),
  makeGift({
    id: known.outOfStock,
    name: 'Winter Camellia Basket',
    type: 'flowers',
    kind: 'EXPRESS',
    price: rupees(1199),
    picture: 'gift/flowers-201',
    description: 'Camellias bloom for three weeks a year.',
    categories: ['love'],
    inStock: false,
  }),
  makeGift({
    id: known.undeliverable,
    name: 'Ice Sculpture Of A Swan',
    type: 'hampers',
    kind: 'EXPRESS',
    price: rupees(4999),
    picture: 'gift/hampers-8',
    description: 'Beautiful, and gone before the courier has found the door.',
    categories: ['new-year'],
    closedTo: ['*'],
  }),
  makeGift({
    id: known.notEverywhere,
    name: 'Warm Cinnamon Pie',
    type: 'cakes',
    kind: 'CAKE',
    price: rupees(449),
    picture: 'gift/cakes-12',
    description: 'Apples, cinnamon and a lattice of butter pastry, still warm.',
    categories: ['thank-you', 'housewarming'],
    closedTo: [known.closedPincode],
  }),
  makeGift({
    id: known.withoutRatings,
    name: 'Rainbow Macaron Box',
    type: 'chocolates',
    kind: 'EXPRESS',
    price: rupees(699),
    picture: 'gift/chocolates-8',
    description: 'New in the shop: eighteen macarons in nine colours.',
    categories: ['birthday', 'thank-you', 'love'],
    tags: ['new'],
    rating: 0,
    ratingCount: 0,
  }),
  makeGift({
    id: known.dearerOnOneDay,
    name: 'Hundred Red Roses',
    type: 'flowers',
    kind: 'EXPRESS',
    price: rupees(2999),
    picture: 'gift/flowers-100',
    description: 'One hundred long stems. They cost more when everybody wants them.',
    categories: ['love', 'anniversary'],
    surge: { inDays: 3, price: rupees(3499) },
    hasFilm: true,
  }),
];
