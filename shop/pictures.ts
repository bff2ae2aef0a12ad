import { flag } from './pictures/flags';
import { drawGift } from './pictures/gifts';
import { art, at, type IllustrationName, isIllustration, picture, shadow } from './pictures/paint';
import { paymentSign } from './pictures/payments';
import { person } from './pictures/people';
import { type Format, sign, wordTile } from './pictures/signs';
import { medallion, tile } from './pictures/stage';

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
  if (word.startsWith('gift~')) return [drawGift(word.replace('~', '/'))];
  const theme = Object.keys(themes).find((name) => word.includes(name));
  const type = types.find((name) => word.includes(name.slice(0, -1)));
  const names =
    !theme && type ? [1, 103, 7].map((number) => `gift/${type}-${number}`) : themes[theme ?? 'gifts'];
  return (names ?? []).map(drawGift);
};

/** Gifts without a studio, one above the other, for pictures that stand on another one. */
const group = ([below = '', above = '']: string[]): string =>
  picture(272, 468, at(150, 250, above, 0.72) + at(136, 452, below, 0.86));

/** A better likeness of some occasions on a small tile than a gift. */
const emblems: Record<string, IllustrationName> = {
  'same-day': 'stopwatch',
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

const illustrationOf = (word: string): IllustrationName =>
  isIllustration(word) ? word : (iconNames[word] ?? 'wrapped-gift');

/** "400x200", in points. */
const readFormat = (text: string): Format => {
  const [width = 400, height = 200] = text.split('x').map(Number);
  return [width, height];
};

/**
 * The picture of a name, as SVG text: "gift/cakes-3", "category/cakes", "occasion/birthday", "icon/cart", "payment/upi",
 * "flag/ind" and "person/2". "gift/cakes-3-view2" to "-view4" show the same gift in another setting. Any other name gets
 * a wrapped gift.
 *
 * Some have words on them, as those of a real shop have: "banner/cakes/Baked this morning/At the door by noon", its
 * upright sister "placard/cakes/Baked this morning", and a sign of any size in points, "sign/160x208/cakes/For today".
 * What is on them may also be one gift: "sign/160x208/gift~cakes-3/For today". "person/2/Mother" and
 * "icon/heart/Romantics" are small tiles.
 */
export const drawPicture = (name: string): string => {
  const [kind = '', word = '', ...words] = name.split('/');
  switch (kind) {
    case 'sign': {
      const [subject = '', ...text] = words;
      return sign(name, thingsFor(subject), readFormat(word), ...text);
    }
    case 'banner':
      return sign(name, thingsFor(word), [400, 200], ...words);
    case 'placard':
      return sign(name, thingsFor(word), [174, 252], ...words);
    case 'group':
      return group(thingsFor(word));
    case 'category':
      return medallion(name, thingsFor(word)[0] ?? '');
    case 'occasion': {
      const emblem = emblems[word];
      return medallion(name, emblem ? standing(emblem) : (thingsFor(word)[0] ?? ''));
    }
    case 'icon': {
      const likeness = art(illustrationOf(word));
      return words[0] ? wordTile(name, likeness(0, 0, 92), words[0]) : picture(64, 64, likeness(32, 32, 60));
    }
    case 'payment':
      return paymentSign(word);
    case 'flag':
      return flag(word);
    // The one flag that the app knows the address of: "assets/images/custom/country-flags/India.png".
    case 'assets':
      return flag('ind');
    case 'person': {
      const likeness = person(Number(word) || 0);
      return words[0]
        ? wordTile(name, likeness, words[0])
        : picture(120, 120, `<rect width="120" height="120" fill="#f6ddd3"/>${at(60, 68, likeness, 1.05)}`);
    }
    default: {
      const [gift = '', view = ''] = name.split('-view');
      return tile(name, drawGift(gift), Number(view) || 1);
    }
  }
};
