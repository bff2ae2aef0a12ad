/*
 * Builds the gifts that a shopper completes with photos or words, and the digital ones that are
 * sent instead of carried. Small helpers describe the fields to fill in, and the tables below
 * combine them with names and prices in rupees. Keepsakes are repeated for each edition, while
 * digital gifts are made once each. Both go through `makeGift` with the kind PERSONALIZED, so only
 * `isDigital` and the type tell the two groups apart.
 */
import type { Gift, PersonalField } from './gift';
import { makeGift, rupees } from './making';

/**
 * Here `most` and `least` count files. With both left out it asks for exactly one photo;
 * `photo(name, label, 9, 3)` takes three to nine. A photo made this way is always required.
 */
export const photo = (name: string, label: string, most = 1, least = 1): PersonalField => ({
  name,
  label,
  type: 'IMAGE',
  required: true,
  most,
  least,
});

/**
 * Here `most` counts characters, not files, and there is no `least`. The text must be filled in
 * unless `false` is passed last.
 */
export const text = (name: string, label: string, most: number, required = true): PersonalField => ({
  name,
  label,
  type: 'TEXT',
  required,
  most,
});

/**
 * These lists are shared, not copied: every gift that uses `onePhoto` holds the same array, across
 * editions and among the digital gifts too. Changing a field on one gift would change it on all of
 * them, so make a new list for a special case.
 */
const onePhoto = [photo('PersonalizedImage', 'Upload Your Photo')];
const oneText = [text('PersonalizedText', 'Text On The Gift', 30)];
/**
 * The text is optional here, so a photo alone is enough to order.
 */
const photoAndText = [...onePhoto, text('PersonalizedText', 'Text Below The Photo', 25, false)];

interface Keepsake {
  name: string;
  type: string;
  price: number;
  /**
   * Counts within the type and starts again at 0 for each: the first mug and the first cushion
   * both have look 0, as the type is part of the picture key.
   */
  look: number;
  text: string;
  fields: PersonalField[];
  categories: string[];
}

/**
 * The place in this list sets the id in all three editions and also the lead time. Adding at the
 * end keeps both as they are for the rest; adding in between shifts everything after it.
 */
const keepsakes: Keepsake[] = [
  {
    name: 'Photo Mug',
    type: 'mugs',
    price: 299,
    look: 0,
    text: 'White porcelain with your photo, safe in the dishwasher.',
    fields: onePhoto,
    categories: ['birthday', 'love', 'thank-you'],
  },
  {
    name: 'Magic Photo Mug',
    type: 'mugs',
    price: 399,
    look: 1,
    text: 'Dark until something hot is poured in; then your photo appears.',
    fields: onePhoto,
    categories: ['birthday', 'love'],
  },
  {
    name: 'Name Mug In Pastel',
    type: 'mugs',
    price: 279,
    look: 2,
    text: 'A name in gold letters on soft colour.',
    fields: oneText,
    categories: ['birthday', 'thank-you', 'congratulations'],
  },
  {
    name: 'Couple Mugs',
    type: 'mugs',
    price: 549,
    look: 3,
    text: 'Two that belong together, each with a photo.',
    fields: photoAndText,
    categories: ['anniversary', 'love', 'housewarming'],
  },
  {
    name: 'Photo Cushion',
    type: 'cushions',
    price: 449,
    look: 0,
    text: 'Satin cover with your photo, filling included.',
    fields: onePhoto,
    categories: ['love', 'birthday'],
  },
  {
    name: 'Heart Photo Cushion',
    type: 'cushions',
    price: 549,
    look: 1,
    text: 'In the shape of a heart, with plush at the rim.',
    fields: photoAndText,
    categories: ['love', 'anniversary'],
  },
  {
    name: 'Name Cushion',
    type: 'cushions',
    price: 399,
    look: 2,
    text: 'A name embroidered on cotton.',
    fields: oneText,
    categories: ['housewarming', 'birthday'],
  },
  {
    name: 'Wooden Photo Frame',
    type: 'frames',
    price: 599,
    look: 0,
    text: 'Your photo engraved in birch.',
    fields: photoAndText,
    categories: ['anniversary', 'thank-you', 'housewarming'],
  },
  {
    name: 'Collage Wall Frame',
    type: 'frames',
    price: 999,
    look: 1,
    text: 'Many small moments behind one glass.',
    fields: [photo('PersonalizedImage', 'Upload Your Photos', 9, 3)],
    categories: ['anniversary', 'birthday', 'love'],
  },
  {
    name: 'Song Plaque',
    type: 'frames',
    price: 749,
    look: 2,
    text: 'Clear acrylic with your photo and the name of your song.',
    fields: [...onePhoto, text('PersonalizedText', 'Song And Artist', 40)],
    categories: ['love', 'birthday'],
  },
  {
    name: 'Photo Night Lamp',
    type: 'lamps',
    price: 899,
    look: 0,
    text: 'A warm light behind your photo.',
    fields: onePhoto,
    categories: ['love', 'anniversary', 'housewarming'],
  },
  {
    name: 'Engraved Steel Bottle',
    type: 'bottles',
    price: 499,
    look: 0,
    text: 'Keeps cold for a day and a name for ever.',
    fields: oneText,
    categories: ['congratulations', 'birthday', 'thank-you'],
  },
];

/** The same keepsakes are made for the days on which most are given, with words to match. */
const editions = [
  { name: (gift: string) => `Personalised ${gift}`, extra: 0, category: undefined, shift: 0 },
  { name: (gift: string) => `Happy Birthday ${gift}`, extra: 50, category: 'birthday', shift: 100 },
  { name: (gift: string) => `Our Anniversary ${gift}`, extra: 70, category: 'anniversary', shift: 200 },
];

/**
 * Twelve keepsakes in three editions give PERS101 to PERS112, then the same from 201 and 301.
 * PERS205 is "Happy Birthday Photo Cushion": 449 + 50 = 499 rupees, picture cushions-100 from
 * shift 100 and look 0, and four days, 3 + (4 % 3). An edition with a category of its own replaces
 * those of the keepsake, so this cushion is listed under birthday but not under love. Prices skip
 * `neatPrice`, so extras in whole tens are what keeps the 9 at the end.
 */
export const personalised: Gift[] = editions.flatMap((edition, row) =>
  keepsakes.map((keepsake, index) =>
    makeGift({
      id: `PERS${101 + row * 100 + index}`,
      name: edition.name(keepsake.name),
      type: keepsake.type,
      kind: 'PERSONALIZED',
      price: rupees(keepsake.price + edition.extra),
      picture: `gift/${keepsake.type}-${edition.shift + keepsake.look}`,
      description: keepsake.text,
      categories: ['personalised-gifts', ...(edition.category ? [edition.category] : keepsake.categories)],
      leadDays: 3 + (index % 3),
      personalFields: keepsake.fields,
    }),
  ),
);

/**
 * Ids and pictures count from the place in the list, so "Star Map Of Your Night", the sixth, is
 * DIGI106 with picture 5. No `leadDays` is given, which leaves the 0 from `makeGift`: these can
 * arrive today, unlike the keepsakes with their three to five days.
 */
export const digital: Gift[] = [
  {
    name: 'Birthday Video Greeting',
    price: 499,
    text: 'Your photos and wishes cut to a short film, sent as a link.',
    categories: ['birthday'],
    fields: [
      photo('PersonalizedImage', 'Upload Your Photos', 5, 2),
      text('PersonalizedText', 'Your Wish', 120),
    ],
  },
  {
    name: 'Personal Love Song',
    price: 1499,
    text: 'A singer puts your story to music and sends the recording.',
    categories: ['love', 'anniversary'],
    fields: [text('PersonalizedText', 'Your Story', 500)],
  },
  {
    name: 'Guitarist On Video Call',
    price: 1999,
    text: 'Twenty minutes of live music, wherever they are.',
    categories: ['birthday', 'anniversary'],
    fields: [text('PersonalizedText', 'Songs You Wish For', 200, false)],
  },
  {
    name: 'Illustrated Portrait By E-mail',
    price: 799,
    text: 'Drawn by hand from your photo, ready to print.',
    categories: ['anniversary', 'thank-you'],
    fields: onePhoto,
  },
  {
    name: 'New Year Wishes From A Magician',
    price: 899,
    text: 'A trick, a name, and a wish that comes true.',
    categories: ['new-year'],
    fields: oneText,
  },
  {
    name: 'Star Map Of Your Night',
    price: 599,
    text: 'The sky as it stood over your place, as a print file.',
    categories: ['love', 'anniversary', 'congratulations'],
    fields: [text('PersonalizedText', 'Place And Date', 60)],
  },
].map((gift, index) =>
  makeGift({
    id: `DIGI${101 + index}`,
    name: gift.name,
    type: 'digital-gifts',
    kind: 'PERSONALIZED',
    price: rupees(gift.price),
    picture: `gift/digital-gifts-${index}`,
    description: gift.text,
    categories: gift.categories,
    isDigital: true,
    personalFields: gift.fields,
  }),
);
