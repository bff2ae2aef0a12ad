/*
 * Draws gift hampers by filling a container with illustrations and small drawings of its own. A
 * number picks an entry from a list, and most entries pass a table of pieces to a basket or a
 * crate. The container paints its back and straw first, then the pieces in their order, then its
 * front, so the contents seem to sit inside. Two entries, the tray of nuts and the swan, do
 * without a container. Straw, nuts and bowls are prepared once when the module loads and then
 * placed by position and scale.
 */
import { bow, wicker } from './flowers';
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
  type IllustrationName,
  lighter,
  line,
  lot,
  n,
  path,
  shadow,
  slant,
  stamp,
} from './paint';

/** A packet with a label, its foot at (0, 0). */
const packet = (color: string, width: number, height: number): string =>
  path(
    n`M${-width / 2} ${-height}L${width / 2} ${-height}L${width / 2 - 3} 0L${-width / 2 + 3} 0Z`,
    across(darker(color, 0.18), lighter(color, 0.3), color, darker(color, 0.28)),
  ) +
  box(-width / 2, -height - 5, width, 10, 2, lighter(color, 0.2)) +
  box(-width * 0.32, -height * 0.68, width * 0.64, height * 0.34, 5, '#fff8ee') +
  line(
    n`M${-width * 0.2} ${-height * 0.56}L${width * 0.2} ${-height * 0.56}M${-width * 0.13} ${-height * 0.46}L${width * 0.13} ${-height * 0.46}`,
    color,
    2.4,
  );

/**
 * Stands with its foot on (0, 0), 44 wide and 160 high. The foil is painted after the glass to
 * cover the top of the neck, and the label and its seal follow.
 */
const bottle = (color: string, label: string): string =>
  path(
    'M-9 -150L9 -150L9 -112C9 -98 22 -94 22 -76L22 0L-22 0L-22 -76C-22 -94 -9 -98 -9 -112Z',
    across(darker(color, 0.25), lighter(color, 0.45), color, darker(color, 0.4)),
  ) +
  box(-11, -160, 22, 26, 4, across('#b8862f', '#f4d68a', '#a87728')) +
  box(-22, -66, 44, 42, 2, label) +
  circle(0, -45, 9, darker(color, 0.1));

/**
 * Text starting with `<` is ready markup, and anything else is the name of an illustration. `size`
 * differs between them: for markup it is a factor near 1, for an illustration a size in drawing
 * units such as 118.
 */
type Piece = [what: IllustrationName | string, x: number, y: number, size: number, turn?: number];

/** Illustrations by name, ready markup at its place; those named first stand behind. */
const arrange = (pieces: Piece[]): string =>
  pieces
    .map(([what, x, y, size, turn = 0]) =>
      what.startsWith('<') ? at(x, y, what, size, turn) : art(what as IllustrationName)(x, y, size, turn),
    )
    .join('');

/**
 * The different offsets given to `lot` let start, bend and end of a stalk vary independently.
 * Where it gives 0.5 throughout, the stalk starts at (0, 4) and bends 22 upwards. The curve is
 * relative to its start, so moving the start moves the whole stalk.
 */
const straw = stamp(
  Array.from({ length: 60 }, (_, index) =>
    line(
      n`M${-100 + lot(index) * 200} ${-4 + lot(index + 90) * 16}q${lot(index + 9) * 24 - 12} ${-18 - lot(index + 30) * 8} ${lot(index + 70) * 44 - 22} ${lot(index + 5) * 10 - 8}`,
      ['#ecd2a0', '#d9b878', '#f7e6c2'][index % 3] ?? '',
      2.6,
    ),
  ).join(''),
);

/**
 * Straw lies behind the pieces and again, a little lower and smaller, in front of them, so they
 * look bedded in it. The wicker then hides their feet, and the bow goes on top.
 */
const inBasket = (pieces: Piece[]): string =>
  shadow(0, 0, 104) +
  straw(0, -92) +
  arrange(pieces) +
  straw(0, -74, 0.96) +
  wicker(106, 72) +
  at(0, -42, bow('#d0405c'), 0.95);

/** A wooden crate for the heavier things. */
const inCrate = (pieces: Piece[]): string =>
  shadow(0, 0, 112) +
  path('M-108 -86L108 -86L108 -60L-108 -60Z', '#8a5d3c') +
  straw(0, -80) +
  arrange(pieces) +
  [0, 1, 2]
    .map(
      (row) =>
        box(-114, -76 + row * 26, 228, 24, 3, down('#e3b787', '#c99262', '#a8734a')) +
        line(
          n`M-100 ${-66 + row * 26}Q0 ${-70 + row * 26} 100 ${-64 + row * 26}`,
          '#a8734a',
          1.2,
          'opacity="0.6"',
        ),
    )
    .join('') +
  box(-102, -78, 14, 82, 2, '#b57f54') +
  box(88, -78, 14, 82, 2, '#b57f54');

const nuts = ['#b5713d', '#f0dcb0', '#8fae4e', '#6d4432'].map((color) =>
  stamp(
    Array.from({ length: 26 }, (_, index) => {
      const angle = lot(index + 3) * Math.PI * 2;
      // The square root spreads the nuts evenly over the heap; without it they would gather in the
      // middle.
      const reach = Math.sqrt(lot(index + 60));
      // The height is made negative throughout, so every nut lies on or above the line of the rim
      // and the heap rises from it. The rotation repeats the centre of the ellipse so that a nut
      // turns on the spot; both pairs of numbers have to change together.
      return ellipse(
        Math.cos(angle) * reach * 38,
        -Math.abs(Math.sin(angle) * reach) * 17,
        9,
        6,
        ball(lighter(color, 0.45), color, darker(color, 0.35)),
        n`transform="rotate(${index * 37} ${Math.cos(angle) * reach * 38} ${-Math.abs(Math.sin(angle) * reach) * 17})"`,
      );
    }).join(''),
  ),
);

/**
 * The rim lies on y 0 and the bowl hangs 42 below it, which lets a heap of nuts be placed at the
 * same point. The rim is 48 to each side, just enough for nuts that are centred up to 38 out and
 * reach 9 further.
 */
const brassBowl = stamp(
  path('M-48 0C-44 34 -22 42 0 42C22 42 44 34 48 0Z', across('#a8702a', '#fbe09a', '#dba648', '#8f5a20')) +
    ellipse(0, 0, 48, 9, slant('#fdeab8', '#c98f38')),
);

/**
 * The third number of each row picks the kind of nut. Bowl and nuts share position and scale, or
 * the heap would slip off its rim. The back pair is listed first so that the front pair overlaps
 * it, and the lamp is painted last, in front of all four.
 */
const dryFruit = (): string =>
  shadow(0, 0, 122) +
  ellipse(0, -18, 138, 34, slant('#f4d48c', '#c98f38', '#9a6426')) +
  ellipse(0, -22, 126, 28, slant('#a02a44', '#7a1832')) +
  [
    [-52, -96, 0],
    [52, -96, 1],
    [-62, -52, 2],
    [62, -52, 3],
  ]
    .map(([x = 0, y = 0, kind = 0]) => brassBowl(x, y, 1.04) + (nuts[kind]?.(x, y, 1.04) ?? ''))
    .join('') +
  art('diya-lamp')(0, -44, 62);

/**
 * The block of ice is painted before the swan, so the bird's lower edge lies over it.
 */
const swanOfIce = (): string =>
  shadow(0, 0, 92) +
  box(-96, -30, 192, 32, 8, across('#a9c8de', '#eef8ff', '#cfe6f4', '#8fb4d0')) +
  art('swan', { hue: -40, light: 0.98, strength: 1.3 })(0, -112, 178);

/**
 * The fruit basket below calls this at (0, 0) with size 66 and passes on the finished markup. That
 * is why its row there has a scale of 1 while the fruits beside it have sizes such as 64.
 */
const oranges = art('tangerine');

/**
 * The position in the list is the number of the hamper and wraps after nine, so 10 shows entry 1,
 * the tea crate. Within an entry the tall pieces come first and the small ones last, since later
 * pieces cover earlier ones.
 */
const hampers: (() => string)[] = [
  () =>
    inBasket([
      ['pineapple', -48, -158, 118, -14],
      ['grapes', 52, -138, 96, 10],
      ['pear', 6, -142, 92, 6],
      ['red-apple', -72, -102, 70, -8],
      ['mango', 74, -104, 68, 8],
      [oranges(0, 0, 66), -10, -104, 1],
      ['red-apple', 34, -100, 64, 6],
    ]),
  () =>
    inCrate([
      [packet('#3f7a64', 58, 108), -62, -66, 1, -4],
      [packet('#b5543c', 56, 96), 70, -66, 1, 5],
      ['honey-pot', 60, -92, 70],
      ['teapot', -2, -112, 116],
      ['cookie', -62, -86, 50],
    ]),
  () =>
    inBasket([
      ['popcorn', -48, -150, 124, -8],
      ['cup-with-straw', 58, -156, 116, 8],
      ['popcorn', 8, -128, 104, 2],
      ['chocolate-bar', 66, -104, 74, 12],
      ['candy', -74, -96, 52],
    ]),
  () =>
    inCrate([
      [bottle('#5a2450', '#f4e6cf'), -70, -66, 1, -4],
      ['grapes', 66, -126, 92, 8],
      ['cheese-wedge', 2, -112, 110, -4],
      [packet('#d0a14c', 48, 66), 72, -62, 1, 4],
      ['pear', -32, -88, 58, -8],
    ]),
  () =>
    inCrate([
      [packet('#7a4a34', 56, 104), 72, -66, 1, 4],
      ['honey-pot', 30, -120, 76, 4],
      ['croissant', -54, -122, 108, -6],
      ['hot-beverage', 46, -90, 76],
      ['strawberry', -16, -90, 46, 16],
    ]),
  () =>
    inBasket([
      ['lotion-bottle', -56, -146, 116, -6],
      [bottle('#8fb8a8', '#fffaf2'), 62, -82, 0.9, 6],
      ['candle', 10, -136, 108],
      ['soap', 44, -100, 72, 8],
      ['bubbles', -30, -100, 60],
    ]),
  dryFruit,
  () =>
    inBasket([
      ['lollipop', -66, -158, 104, 190],
      ['chocolate-bar', 58, -150, 112, 14],
      ['doughnut', -8, -136, 96],
      ['cupcake', 66, -110, 84, 6],
      ['cookie', -62, -102, 72],
      ['candy', 8, -94, 56],
    ]),
  swanOfIce,
];

/** The order is that of the catalogue's hampers. */
export const hamper = (look: number): string => hampers[look % hampers.length]?.() ?? '';
