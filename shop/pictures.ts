import { flag } from './pictures/flags';
import { drawGift } from './pictures/gifts';
import { art, at, type IllustrationName, isIllustration, picture, shadow } from './pictures/paint';
import { person } from './pictures/people';
import { banner, medallion, tile } from './pictures/stage';

const standing = (name: IllustrationName, size = 250): string =>
  shadow(0, 0, size * 0.36) + art(name)(0, -size / 2, size);

/** What belongs to a day or a wish; the first thing is the largest. */
const themes: Record<string, string[]> = {
  birthday: ['gift/cakes-8', 'gift/balloons-0', 'gift/hampers-7'],
  anniversary: ['gift/flowers-300', 'gift/cakes-101', 'gift/chocolates-1'],
  love: ['gift/flowers-0', 'gift/soft-toys-0', 'gift/chocolates-1'],
  'thank-you': ['gift/flowers-201', 'gift/chocolates-8', 'gift/cards-0'],
  congratulations: ['gift/balloons-1', 'gift/cakes-11', 'gift/flowers-2'],
  housewarming: ['gift/plants-3', 'gift/plants-102', 'gift/hampers-1'],
  'new-year': ['gift/hampers-6', 'gift/candles-1', 'gift/chocolates-0'],
  'same-day': ['gift/flowers-4', 'gift/cakes-0', 'gift/plants-0'],
  rakhi: ['gift/rakhi-1', 'gift/chocolates-0', 'gift/hampers-6'],
  personalised: ['gift/mugs-0', 'gift/cushions-1', 'gift/frames-0'],
  digital: ['gift/digital-gifts-1', 'gift/digital-gifts-0', 'gift/digital-gifts-2'],
  midnight: ['gift/cakes-208', 'gift/candles-1', 'gift/flowers-300'],
  wedding: ['gift/flowers-303', 'gift/jewellery-3', 'gift/cakes-201'],
  baby: ['gift/soft-toys-2', 'gift/balloons-0', 'gift/soft-toys-4'],
  combos: ['gift/combos-1'],
  party: ['gift/balloons-0', 'gift/cakes-208', 'gift/any-4'],
  garden: ['gift/plants-4', 'gift/plants-7', 'gift/flowers-104'],
  gifts: ['gift/any-1', 'gift/flowers-1', 'gift/cakes-1'],
};

const types = [
  'cakes',
  'flowers',
  'plants',
  'chocolates',
  'hampers',
  'soft-toys',
  'jewellery',
  'cards',
  'candles',
];

/** Gifts that suit a word, which may be a category, an occasion or a longer name that holds one. */
const thingsFor = (word: string): string[] => {
  const theme = Object.keys(themes).find((name) => word.includes(name));
  const type = types.find((name) => word.includes(name.slice(0, -1)));
  const names =
    !theme && type ? [1, 103, 7].map((number) => `gift/${type}-${number}`) : themes[theme ?? 'gifts'];
  return (names ?? []).map(drawGift);
};

/** A better likeness of some occasions on a small tile than a gift. */
const emblems: Record<string, IllustrationName> = {
  love: 'sparkling-heart',
  congratulations: 'party-popper',
  housewarming: 'house-with-garden',
  'new-year': 'fireworks',
  'thank-you': 'bouquet',
  graduation: 'graduation-cap',
  diwali: 'diya-lamp',
  christmas: 'christmas-tree',
  baby: 'baby-bottle',
  wedding: 'ring',
};

/** Words for icons that the illustrations call otherwise. */
const iconNames: Record<string, IllustrationName> = {
  cart: 'shopping-bags',
  search: 'magnifying-glass-tilted-left',
  location: 'round-pushpin',
  delivery: 'delivery-truck',
  'same-day': 'stopwatch',
  offer: 'label',
  offers: 'label',
  wallet: 'money-bag',
  payment: 'credit-card',
  reminder: 'bell',
  support: 'telephone',
  chat: 'speech-balloon',
  secure: 'locked',
  abroad: 'globe-showing-asia-australia',
  heart: 'red-heart',
  food: 'cupcake',
  garden: 'potted-plant',
  occasion: 'calendar',
  cakes: 'birthday-cake',
  flowers: 'bouquet',
  plants: 'potted-plant',
  photo: 'camera',
};

const icon = (word: string): string =>
  picture(64, 64, art(isIllustration(word) ? word : (iconNames[word] ?? 'wrapped-gift'))(32, 32, 60));

/**
 * The picture of a name, as SVG text: "gift/cakes-3", "category/cakes", "occasion/birthday", "icon/cart",
 * "flag/ind", "person/2" and "banner/cakes"; a banner's name may go on with a headline and a line below it,
 * "banner/cakes/Baked this morning/At the door by noon". "gift/cakes-3-view2" to "-view4" show the same gift in another setting. Any other name gets a wrapped gift.
 */
export const drawPicture = (name: string): string => {
  const [kind = '', word = '', ...words] = name.split('/');
  switch (kind) {
    case 'banner':
      return banner(name, thingsFor(word), ...words);
    case 'category':
      return medallion(name, thingsFor(word)[0] ?? '');
    case 'occasion': {
      const emblem = emblems[word];
      return medallion(name, emblem ? standing(emblem) : (thingsFor(word)[0] ?? ''));
    }
    case 'icon':
      return icon(word);
    case 'flag':
      return flag(word);
    case 'person':
      return picture(
        120,
        120,
        `<rect width="120" height="120" fill="#f6ddd3"/>${at(60, 68, person(Number(word) || 0), 1.05)}`,
      );
    default: {
      const [gift = '', view = ''] = name.split('-view');
      return tile(name, drawGift(gift), Number(view) || 1);
    }
  }
};
