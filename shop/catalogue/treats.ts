/*
 * Turns short tables of treats into lists of gifts, one list for each type of gift. The tables
 * hold only what differs from row to row; `stock` adds the id, the picture path and the lead time,
 * partly from the position of the row. Rows marked `travels` go through `withCourierTwin` as well.
 * Soft toys get that mark by position just before they are stocked, and rakhis are first
 * multiplied out of two smaller tables. Since ids follow positions, a new row belongs at the end
 * of its table: anywhere else it renumbers the rows behind it.
 */
import type { Gift } from './gift';
import { makeGift, rupees, withCourierTwin } from './making';

/**
 * One row of a table, before it is a gift. It carries no id, type or kind, as `stock` supplies
 * them for the whole table.
 */
interface Treat {
  name: string;
  /**
   * In rupees; `stock` passes it through `rupees`, so it must not be converted here.
   */
  price: number;
  /**
   * Becomes the description of the gift.
   */
  text: string;
  /** Number of its picture. */
  look: number;
  /**
   * May be empty, as it is for the rakhis.
   */
  categories: string[];
  /** Can be sent in a parcel as well. */
  travels?: boolean;
}

/**
 * Rows become CHOC101 to CHOC110 in this order. Two rows may share a `look`: Milk Chocolate Bars
 * and Almond Rocks both show picture 2, and still differ in id.
 */
const boxes: Treat[] = [
  {
    name: 'Dark Truffle Box',
    price: 599,
    text: 'Sixteen truffles rolled in cocoa, with a soft centre of cream and dark chocolate.',
    look: 0,
    categories: ['love', 'thank-you', 'birthday'],
    travels: true,
  },
  {
    name: 'Heart Box Of Pralines',
    price: 749,
    text: 'Twenty pralines with hazelnut, almond and caramel in a red heart.',
    look: 1,
    categories: ['love', 'anniversary'],
    travels: true,
  },
  {
    name: 'Milk Chocolate Bars',
    price: 399,
    text: 'Four bars from single estates, with sea salt, orange, almond and nothing at all.',
    look: 2,
    categories: ['birthday', 'thank-you'],
    travels: true,
  },
  {
    name: 'Chocolate Chip Cookies',
    price: 349,
    text: 'A tin of a dozen, crisp at the rim and soft within.',
    look: 3,
    categories: ['thank-you', 'birthday', 'housewarming'],
    travels: true,
  },
  {
    name: 'Glazed Doughnuts',
    price: 429,
    text: 'Half a dozen, fried this morning, with pink glaze and sprinkles.',
    look: 4,
    categories: ['birthday', 'congratulations'],
  },
  {
    name: 'Caramel Bonbons',
    price: 499,
    text: 'Twenty four wrapped sweets with butter caramel and a pinch of salt.',
    look: 5,
    categories: ['new-year', 'thank-you'],
    travels: true,
  },
  {
    name: 'Lollipop Bunch',
    price: 299,
    text: 'Ten swirled lollipops tied like flowers.',
    look: 6,
    categories: ['birthday'],
  },
  {
    name: 'Chocolate Dipped Strawberries',
    price: 849,
    text: 'A dozen large strawberries dipped in dark and white chocolate.',
    look: 7,
    categories: ['love', 'anniversary', 'congratulations'],
  },
  {
    name: 'Almond Rocks',
    price: 549,
    text: 'Roasted almonds under milk chocolate, in a jar with a ribbon.',
    look: 2,
    categories: ['new-year', 'housewarming'],
    travels: true,
  },
  {
    name: 'Assorted Truffle Tower',
    price: 1299,
    text: 'Three boxes, one upon the other: dark, milk and white truffles.',
    look: 0,
    categories: ['congratulations', 'new-year', 'anniversary'],
  },
];

/**
 * Rows become HAMP101 to HAMP108. The three without `travels`, which are the fruit, the cheese and
 * the breakfast, yield the express gift alone.
 */
const baskets: Treat[] = [
  {
    name: 'Orchard Fruit Basket',
    price: 899,
    text: 'Apples, pears, grapes, oranges and a pineapple, three kilograms in all.',
    look: 0,
    categories: ['thank-you', 'housewarming'],
  },
  {
    name: 'Tea Time Hamper',
    price: 1099,
    text: 'Two teas from the hills, honey, butter biscuits and a pot to pour from.',
    look: 1,
    categories: ['thank-you', 'housewarming', 'new-year'],
    travels: true,
  },
  {
    name: 'Movie Night Hamper',
    price: 799,
    text: 'Three kinds of popcorn, cola, chocolate and a card for a film of your choice.',
    look: 2,
    categories: ['birthday', 'love'],
    travels: true,
  },
  {
    name: 'Cheese And Crackers Hamper',
    price: 1499,
    text: 'Three cheeses, olives, crackers and grape juice in a wooden box.',
    look: 3,
    categories: ['congratulations', 'anniversary', 'new-year'],
  },
  {
    name: 'Breakfast In Bed Hamper',
    price: 1199,
    text: 'Croissants, pancake mix, maple syrup, honey and strong coffee.',
    look: 4,
    categories: ['anniversary', 'love', 'birthday'],
  },
  {
    name: 'Spa Evening Hamper',
    price: 1399,
    text: 'Bath salts, body lotion, soap with petals and a scented candle.',
    look: 5,
    categories: ['thank-you', 'birthday', 'love'],
    travels: true,
  },
  {
    name: 'Festive Dry Fruit Hamper',
    price: 1299,
    text: 'Almonds, cashews, pistachios and figs in four brass bowls.',
    look: 6,
    categories: ['new-year', 'housewarming', 'congratulations'],
    travels: true,
  },
  {
    name: 'Sweet Tooth Hamper',
    price: 949,
    text: 'Cookies, doughnuts, bonbons and bars, enough for a week.',
    look: 7,
    categories: ['birthday', 'congratulations'],
    travels: true,
  },
];

/**
 * `travels` is left out on purpose of the table: `softToys` sets it for each row and would
 * overwrite a value written here.
 */
const toys: Treat[] = [
  {
    name: 'Brown Teddy Bear',
    price: 599,
    text: 'Forty centimetres tall, with a red bow.',
    look: 0,
    categories: ['love'],
  },
  {
    name: 'Sleepy Panda',
    price: 649,
    text: 'Round, soft, and always tired.',
    look: 1,
    categories: ['birthday'],
  },
  {
    name: 'Long Eared Rabbit',
    price: 549,
    text: 'Ears that can be tied in a knot.',
    look: 2,
    categories: ['birthday'],
  },
  {
    name: 'Unicorn With Rainbow Mane',
    price: 699,
    text: 'Believes in you.',
    look: 3,
    categories: ['birthday'],
  },
  {
    name: 'Baby Elephant',
    price: 579,
    text: 'Never forgets a hug.',
    look: 4,
    categories: ['birthday', 'congratulations'],
  },
  {
    name: 'Little Penguin',
    price: 499,
    text: 'Dressed for every party.',
    look: 5,
    categories: ['birthday', 'new-year'],
  },
  { name: 'Curled Up Fox', price: 529, text: 'Keeps a pillow warm.', look: 6, categories: ['thank-you'] },
  {
    name: 'Koala With Heart',
    price: 619,
    text: 'Holds on tight.',
    look: 7,
    categories: ['love', 'anniversary'],
  },
];

/**
 * `type` serves twice, as the type of the gift and as the start of its picture name, so
 * `chocolates` with look 3 gives `gift/chocolates-3`. `flatMap` is needed because a row can yield
 * a list of gifts; `index` still counts rows, so a courier twin does not shift the ids that
 * follow.
 */
const stock = (type: string, prefix: string, kind: 'EXPRESS' | 'COURIER', treats: Treat[]): Gift[] =>
  treats.flatMap((treat, index) => {
    // The third row of `boxes` has index 2 and becomes CHOC103. Courier gifts take 2, 3 or 4 days
    // in turn by index, so index 4 takes 3 days; express gifts have a lead time of 0.
    const gift = makeGift({
      id: `${prefix}${101 + index}`,
      name: treat.name,
      type,
      kind,
      price: rupees(treat.price),
      picture: `gift/${type}-${treat.look}`,
      description: treat.text,
      categories: treat.categories,
      leadDays: kind === 'COURIER' ? 2 + (index % 3) : 0,
    });
    // The twin is made from the finished gift, and a missing `travels` counts as no.
    return treat.travels ? withCourierTwin(gift) : [gift];
  });

export const chocolates = stock('chocolates', 'CHOC', 'EXPRESS', boxes);
export const hampers = stock('hampers', 'HAMP', 'EXPRESS', baskets);
/**
 * The spread comes first so that `travels` from the position wins. Even positions travel: the
 * bear, the rabbit, the elephant and the fox, which are TOYS101, 103, 105 and 107.
 */
export const softToys = stock(
  'soft-toys',
  'TOYS',
  'EXPRESS',
  toys.map((toy, index) => ({ ...toy, travels: index % 2 === 0 })),
);

/**
 * The rakhis without company, to be combined with each of the `companions`. Each `look` must stay
 * below 100, as the hundreds of the picture number tell the companion.
 */
const threads: Treat[] = [
  {
    name: 'Silver Peacock Rakhi',
    price: 349,
    text: 'A peacock of silver wire on a red thread.',
    look: 0,
    categories: [],
  },
  {
    name: 'Pearl And Kundan Rakhi',
    price: 299,
    text: 'Small pearls around a kundan stone.',
    look: 1,
    categories: [],
  },
  { name: 'Rudraksha Rakhi', price: 249, text: 'One bead on a thread of saffron.', look: 2, categories: [] },
  {
    name: 'Golden Lotus Rakhi',
    price: 329,
    text: 'A gilded lotus with enamel leaves.',
    look: 3,
    categories: [],
  },
  {
    name: 'Blue Evil Eye Rakhi',
    price: 279,
    text: 'Keeps an eye on him when you cannot.',
    look: 4,
    categories: [],
  },
  {
    name: 'Little Superhero Rakhi',
    price: 199,
    text: 'For the smallest brother, with a cape.',
    look: 5,
    categories: [],
  },
];

/**
 * `extra` is in rupees and is added to the price of the thread. The first entry adds nothing to
 * name or price, so that the plain rakhis come out of the same loop.
 */
const companions = [
  { name: (rakhi: string) => rakhi, text: 'With roli and rice.', extra: 0 },
  { name: (rakhi: string) => `${rakhi} With Kaju Katli`, text: 'With 200 grams of kaju katli.', extra: 250 },
  {
    name: (rakhi: string) => `${rakhi} With Chocolates`,
    text: 'With a small box of chocolates.',
    extra: 200,
  },
];

/**
 * All six threads are listed for one companion before the next begins: RAKH101 to 106 are plain,
 * 107 to 112 come with kaju katli, 113 to 118 with chocolates. Little Superhero Rakhi With
 * Chocolates is the last, RAKH118, at 199 + 200 = 399 rupees with picture 205. A seventh thread
 * would move the ids of the second and third group. With six, a thread has the same lead time in
 * each group, since six is a multiple of the three lead times.
 */
export const rakhis: Gift[] = stock(
  'rakhi',
  'RAKH',
  'COURIER',
  companions.flatMap((companion, row) =>
    threads.map((thread) => ({
      ...thread,
      name: companion.name(thread.name),
      price: thread.price + companion.extra,
      text: `${thread.text} ${companion.text}`,
      look: row * 100 + thread.look,
    })),
  ),
);

/**
 * JEWE101 to JEWE108, with lead times of 2, 3, 4, 2, 3, 4, 2 and 3 days.
 */
export const jewellery: Gift[] = stock('jewellery', 'JEWE', 'COURIER', [
  {
    name: 'Silver Heart Pendant',
    price: 1299,
    text: 'Sterling silver on a fine chain.',
    look: 0,
    categories: ['love'],
  },
  {
    name: 'Pearl Drop Earrings',
    price: 999,
    text: 'Freshwater pearls, light as nothing.',
    look: 1,
    categories: ['birthday'],
  },
  {
    name: 'Infinity Bracelet',
    price: 849,
    text: 'Rose gold plated, for always.',
    look: 2,
    categories: ['love', 'anniversary'],
  },
  {
    name: 'Solitaire Ring',
    price: 2499,
    text: 'One clear stone on a slender band.',
    look: 3,
    categories: ['anniversary', 'love'],
  },
  {
    name: 'Birthstone Necklace',
    price: 1499,
    text: 'The stone of the month on gold.',
    look: 4,
    categories: ['birthday'],
  },
  {
    name: 'Steel Wrist Watch',
    price: 2999,
    text: 'Japanese movement, sapphire glass.',
    look: 5,
    categories: ['birthday', 'congratulations'],
  },
  {
    name: 'Charm Anklet',
    price: 699,
    text: 'Tiny bells that can hardly be heard.',
    look: 1,
    categories: ['birthday'],
  },
  {
    name: 'Emerald Studs',
    price: 1799,
    text: 'Green stones in a plain setting.',
    look: 4,
    categories: ['anniversary'],
  },
]);
