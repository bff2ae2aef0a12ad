/*
 * Turns the name of a gift's picture into SVG markup. The name is split into a type, a number and
 * an optional parcel mark; the type selects a drawing function from one table, and the number
 * selects the variant. Many functions read the hundreds of the number as the shape and the rest as
 * the look. Combos go back through the same entry point for their parts, which they find in the
 * catalogue. Whatever the table does not know becomes a wrapped box, so every name gives a
 * picture.
 */
import { gifts } from '../catalogue';
import { bentoCake, cupcakes, heartCake, pie, roundCake, tieredCake } from './cakes';
import { bouquet, bow, flowerBasket, hatBox, vase } from './flowers';
import { hamper } from './hampers';
import { giftBox, jewel, rakhi } from './jewellery';
import { digital, keepsake, lettering } from './keepsakes';
import {
  across,
  art,
  at,
  ball,
  box,
  circle,
  darker,
  down,
  ellipse,
  glow,
  lighter,
  line,
  path,
  shadow,
  slant,
} from './paint';
import { plant } from './plants';
import { sweet } from './sweets';
import { toy } from './toys';

/** Draws gift number `number` of a type; (0, 0) is where it stands, most are about 250 high. */
type Draw = (number: number) => string;

/**
 * 203 is shape 2 with look 3, a tiered cake. The shapes repeat after five hundreds, so 500 is
 * round again.
 */
const cake: Draw = (number) => {
  const look = number % 100;
  // Checked before the shape, so 12, 112 and 212 are all the same pie.
  if (look === 12) return pie();
  const shape = [roundCake, heartCake, tieredCake, cupcakes, bentoCake][Math.floor(number / 100) % 5];
  return (shape ?? roundCake)(look);
};

/**
 * The last digit is the flower and the hundreds are the container, repeating after four. The tens
 * count only for the hat box, which mixes its colours from the whole number.
 */
const flower: Draw = (number) => {
  const look = number % 10;
  const kind = Math.floor(number / 100) % 4;
  if (kind === 1) return vase(look);
  if (kind === 2) return flowerBasket(look);
  return kind === 3 ? hatBox(look, number) : bouquet(look, look);
};

/** A combo shows its parts side by side. */
const combo: Draw = (number) => {
  const combos = gifts.filter((gift) => gift.comboOf.length > 0);
  // The exact picture name wins, and any other number wraps round the list. Without combos in the
  // catalogue the remainder is NaN, nothing is chosen and the drawing stays empty.
  const chosen =
    combos.find((gift) => gift.picture === `gift/combos-${number}`) ?? combos[number % combos.length];
  // An id that is not in the catalogue becomes an empty name and so a wrapped box. A combo must
  // not contain itself, directly or through another combo, because this call would then never come
  // to an end.
  const parts = (chosen?.comboOf ?? []).map((id) =>
    drawGift(gifts.find((gift) => gift.id === id)?.picture ?? ''),
  );
  const [first = '', second = '', third = ''] = parts;
  // Only the first three parts are shown. The third is painted before the second, which stands
  // lowest and in front.
  return third
    ? at(-74, -30, first, 0.74) + at(84, -22, third, 0.66) + at(10, 4, second, 0.74)
    : at(-66, -22, first, 0.88) + at(70, 4, second, 0.72);
};

/**
 * The glow comes first so that it shines from behind the candle, and the wick last so that it
 * shows against the flame.
 */
const scentedCandle = (): string =>
  circle(0, -196, 110, glow('#ffe0a0aa', '#ffe0a000')) +
  shadow(0, 0, 74) +
  path('M-70 -146L70 -146L66 -12C64 6 -64 6 -66 -12Z', across('#d99a86', '#fbe0d4', '#eebba8', '#c07f6c')) +
  ellipse(0, -146, 70, 14, slant('#fffaf2', '#f0dccb')) +
  box(-40, -96, 80, 50, 4, '#fffaf4') +
  lettering('Rose', -64, 24, '#b5586a') +
  path('M0 -214C15 -192 14 -166 0 -164C-14 -166 -15 -192 0 -214Z', down('#fff3a8', '#ffb02e', '#f4672a')) +
  line('M0 -166L0 -150', '#5a3a34', 3);

const thinCandles = (colors: string[]): string =>
  colors
    .map((color, index) => {
      // Centres the row on 0: five candles stand at -88, -44, 0, 44 and 88.
      const x = (index - (colors.length - 1) / 2) * 44;
      return (
        shadow(x, 0, 17) +
        box(x - 11, -160, 22, 162, 5, across(lighter(color, 0.45), color, darker(color, 0.25))) +
        [0, 1, 2, 3, 4]
          .map((row) =>
            line(
              `M${x - 10} ${-128 + row * 30}L${x + 10} ${-144 + row * 30}`,
              '#ffffff',
              5,
              'opacity="0.75"',
            ),
          )
          .join('') +
        circle(x, -184, 42, glow('#ffe0a099', '#ffe0a000')) +
        path(
          `M${x} -212C${x + 13} -192 ${x + 12} -172 ${x} -170C${x - 12} -172 ${x - 13} -192 ${x} -212Z`,
          down('#fff3a8', '#ffb02e', '#f4672a'),
        )
      );
    })
    .join('');

/**
 * The digits stand 94 apart, at x -44 and 50. The two shadows repeat those numbers, so a change of
 * spacing has to be made in both places.
 */
const numberCandles = (): string =>
  shadow(-44, 0, 46) +
  shadow(50, 0, 46) +
  ['2', '5']
    .map(
      (digit, index) =>
        `<text x="${index * 94 - 44}" y="0" font-family="Arial, 'Liberation Sans', sans-serif" font-weight="900" font-size="210" text-anchor="middle" fill="${down('#fbe3a0', '#e0ab4c', '#a8702a')}" stroke="#fff3d0" stroke-width="4">${digit}</text>` +
        path(
          `M${index * 94 - 44} -214C${index * 94 - 32} -196 ${index * 94 - 32} -178 ${index * 94 - 44} -176C${index * 94 - 56} -178 ${index * 94 - 56} -196 ${index * 94 - 44} -214Z`,
          down('#fff3a8', '#ffb02e', '#f4672a'),
        ),
    )
    .join('');

/**
 * The envelope leans one way behind and the card the other way in front. `drawing` lies in the
 * card's own coordinates, -74 to 74 across and -210 to -4 down, and tilts along with it.
 */
const greetingCard = (color: string, words: string, drawing: string): string =>
  shadow(0, 0, 96) +
  at(
    -14,
    -8,
    box(-96, -150, 192, 134, 6, slant('#fffaf4', '#f0e0d4', '#dcc6b8')) +
      path('M-96 -148L0 -76L96 -148Z', slant('#fffdf8', '#ecdace')),
    1,
    -6,
  ) +
  at(
    20,
    -20,
    box(-74, -210, 148, 206, 7, '#3a1030', 'opacity="0.16" transform="translate(4 7)"') +
      box(-74, -210, 148, 206, 7, slant(lighter(color, 0.5), color)) +
      drawing +
      lettering(words, -34, 24, darker(color, 0.65)),
    1,
    5,
  );

/**
 * The knot is at (0, 0), with the balloon above it and the string hanging 116 below.
 */
const balloon = (color: string): string =>
  line('M0 8C12 40 -10 70 4 116', '#a99aa8', 1.8) +
  path(
    'M0 0C-44 -22 -52 -102 0 -104C52 -102 44 -22 0 0Z',
    ball(lighter(color, 0.6), color, darker(color, 0.35)),
  ) +
  path('M-7 7L7 7L0 -4Z', darker(color, 0.2)) +
  ellipse(-17, -78, 8, 14, '#ffffff', 'opacity="0.5" transform="rotate(24 -17 -78)"');

/**
 * The outer balloons lean outwards, which swings the ends of their strings in towards the bow.
 * Rows mix numbers and text, so each value is converted back to its own type before use.
 */
const balloons = (): string =>
  shadow(0, 0, 46) +
  [
    [-62, -132, '#f4577e', -12],
    [62, -136, '#4cb9e8', 12],
    [-30, -184, '#fbc93a', -6],
    [34, -188, '#b07be0', 7],
    [0, -122, '#fb8a4c', 0],
  ]
    .map(([x = 0, y = 0, color = '', turn = 0]) =>
      at(Number(x), Number(y), balloon(`${color}`), 1, Number(turn)),
    )
    .join('') +
  at(0, -8, bow('#f4577e'), 0.7);

/**
 * The number wraps round each list, so candles 4 is entry 4 % 3 = 1, the scented one. The
 * functions run only when that entry is wanted.
 */
const addons: Record<string, (() => string)[]> = {
  candles: [
    () => thinCandles(['#f4577e', '#4cb9e8', '#fbc93a', '#8a6bd8', '#5fc28a']),
    scentedCandle,
    numberCandles,
  ],
  cards: [
    () => greetingCard('#f7c6a8', 'For you', art('bouquet')(0, -128, 112)),
    () => greetingCard('#f2a0b4', 'My love', art('sparkling-heart')(0, -128, 108)),
  ],
  balloons: [balloons, () => shadow(0, 0, 84) + art('party-popper')(0, -112, 226)],
};

/**
 * The order counts: personalised gifts pick from here by `number % 5`, so 7 is a frame. That 5 has
 * to follow the length of the list.
 */
const keepsakeTypes = ['mugs', 'cushions', 'frames', 'lamps', 'bottles'];

/**
 * Keys must match the type in the picture names letter for letter. The spreads come last, so a
 * type listed there would replace an entry of the same name above.
 */
const draws: Record<string, Draw> = {
  cakes: cake,
  flowers: flower,
  plants: (number) => plant(number % 100, number + 2, number >= 100),
  chocolates: (number) => sweet(number, number),
  hampers: hamper,
  'soft-toys': toy,
  rakhi: (number) => rakhi(number % 100, Math.floor(number / 100) % 3),
  jewellery: jewel,
  'digital-gifts': digital,
  combos: combo,
  'personalised-gifts': (number) => keepsake(keepsakeTypes[number % 5] ?? 'mugs', number),
  ...Object.fromEntries(keepsakeTypes.map((type) => [type, (number: number) => keepsake(type, number)])),
  ...Object.fromEntries(
    Object.entries(addons).map(([type, list]) => [
      type,
      (number: number) => list[number % list.length]?.() ?? '',
    ]),
  ),
};

const boxColors = [
  ['#f4738f', '#fff0d0'],
  ['#3f7f8c', '#f4c86a'],
  ['#f0b04a', '#c9304d'],
  ['#7a5cb8', '#f7d9e6'],
  ['#fbeadf', '#d0405c'],
  ['#6a9c78', '#fdf3e0'],
];

/** Beside the carton in which it travels. */
const withParcel = (gift: string): string =>
  at(66, -34, shadow(0, 0, 84) + art('package')(0, -92, 196)) + at(-42, 4, gift, 0.84);

/** The gift of a picture's name: "gift/cakes-3", or "gift/plants-2-parcel"; a wrapped box for what is unknown. */
export const drawGift = (name: string): string => {
  // The type is matched as briefly as possible, so "gift/soft-toys-3" gives `soft-toys` and 3
  // although the type has a hyphen itself. A name without digits leaves an empty text, which
  // counts as 0.
  const [, type = '', number = '0', parcel] = /^gift\/([a-z-]+?)-?(\d*)(-parcel)?$/.exec(name) ?? [];
  // Adding the length of the name gives unknown gifts different but stable colours: "gift/xyz-4"
  // has 10 letters, and 14 % 6 is pair 2.
  const [color = '', ribbon = ''] = boxColors[(name.length + Number(number)) % boxColors.length] ?? [];
  // The box stands in only for an unknown type; an empty drawing from a known one stays empty.
  const gift = draws[type]?.(Number(number)) ?? giftBox(color, ribbon);
  return parcel ? withParcel(gift) : gift;
};
