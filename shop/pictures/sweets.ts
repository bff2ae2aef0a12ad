/*
 * Draws chocolates and other sweets as SVG text, mostly piled up from (0, 0) with a negative y.
 * Pieces such as pralines, candies and macarons are made once when the module loads, and the
 * arrangements set them in grids, heaps or lists of places. `sweet` picks an arrangement by
 * number, while `kajuKatli` and `pralines` can be used on their own. Later parts cover earlier
 * ones, so shadows and plates come first and whatever stands in front comes last.
 */
import { bow } from './flowers';
import {
  across,
  art,
  at,
  ball,
  box,
  circle,
  darker,
  ellipse,
  lighter,
  line,
  lot,
  n,
  path,
  shadow,
  slant,
  stamp,
  within,
} from './paint';

/**
 * Each colour belongs to the mark at the same place in the list inside `pralines`.
 */
const chocolate = ['#4a231b', '#7a4428', '#f3e2cd', '#5c2c1f', '#b5713d', '#8f2438'];

/** Pralines seen from above, each of another make. */
export const pralines = chocolate.map((color, index) => {
  const shine = lighter(color, 0.35);
  const round = circle(0, 0, 15, ball(lighter(color, 0.45), color, darker(color, 0.45)));
  const square = box(-14, -14, 28, 28, 7, slant(lighter(color, 0.3), color, darker(color, 0.4)));
  // One mark for each colour, matched by index; a colour without a mark would stay plain.
  const marks = [
    line('M-10 -5Q0 -12 10 -4M-10 3Q0 -4 10 4', shine, 2),
    circle(0, 0, 5, ball('#f0c98a', '#c98a44', '#8a5526')),
    line('M-10 8L10 -8M-10 1L3 -11M-3 11L10 1', darker(color, 0.4), 2),
    path('M0 9C-12 1 -9 -9 0 -4C9 -9 12 1 0 9Z', '#f3b24a'),
    line('M-9 0A9 9 0 1 1 0 9M-4 0A4 4 0 1 1 0 4', shine, 2),
    circle(-4, -3, 2, '#fff6e0') + circle(5, 2, 2, '#fff6e0') + circle(-2, 6, 2, '#fff6e0'),
  ];
  // The shadow lies 2 to the right and 4 down, under the piece. Even indexes are round, odd ones
  // square.
  return stamp(
    circle(2, 4, 16, '#3a1030', 'opacity="0.35"') + (index % 2 ? square : round) + (marks[index] ?? ''),
  );
});

/** An open box from above, leaning a little. */
const truffleBox = (world: number): string => {
  const lid = ['#2f2437', '#8f2238', '#2c4a4f', '#caa15a'][world % 4] ?? '';
  // The lid comes first, so the box hides part of it. Their opposite turns, -14 and 7 degrees,
  // make them look laid down by hand.
  return (
    at(
      -34,
      -138,
      box(-92, -92, 184, 184, 10, '#3a1030', 'opacity="0.16" transform="translate(8 12)"') +
        box(-92, -92, 184, 184, 10, slant(lighter(lid, 0.25), lid, darker(lid, 0.2))) +
        box(-80, -80, 160, 160, 6, 'none', `stroke="#e2bd74" stroke-width="2" opacity="0.8"`) +
        at(0, 0, bow('#e2bd74'), 0.9),
      0.86,
      -14,
    ) +
    at(
      34,
      -104,
      box(-98, -98, 196, 196, 12, '#3a1030', 'opacity="0.22" transform="translate(7 13)"') +
        box(-98, -98, 196, 196, 12, slant(lighter(lid, 0.3), lid, darker(lid, 0.3))) +
        box(-87, -87, 174, 174, 6, '#f5e8d6') +
        Array.from({ length: 16 }, (_, index) => {
          // Four columns and rows, 42.6 apart, run from -64 to 63.8. Index 6 is in column 2 of row
          // 1, at (21.2, -21.4), and gets praline 31 % 6 = 1. The kind moves by 5 from column to
          // column and by 3 from row to row, so neighbours differ.
          const [x, y] = [-64 + (index % 4) * 42.6, -64 + Math.floor(index / 4) * 42.6];
          return (
            box(x - 19, y - 19, 38, 38, 5, '#e3cdb2') +
            pralines[(index * 5 + Math.floor(index / 4)) % 6]?.(x, y, 1.02)
          );
        }).join(''),
      1,
      7,
    )
  );
};

/**
 * The notch is at (0, -50) and the tip at (0, 92), so scaling around (0, 0) widens the heart on
 * all sides.
 */
const heartShape =
  'M0 92C-40 60 -112 20 -104 -40C-96 -94 -28 -96 0 -50C28 -96 96 -94 104 -40C112 20 40 60 0 92Z';

const heartBox = (): string => {
  const places = [
    [-62, -46],
    [-22, -34],
    [22, -34],
    [62, -46],
    [-70, -8],
    [-34, 2],
    [2, 2],
    [38, 2],
    [72, -8],
    [-44, 34],
    [-10, 36],
    [26, 36],
    [0, 66],
  ];
  // The same heart is used at 1.12 for the box and at 1 for its lining, which leaves a red rim.
  // The multiples of 5 take the pralines as 0, 5, 4, 3, 2, 1 and then start over.
  return (
    at(
      -40,
      -146,
      path(heartShape, '#3a1030', 'opacity="0.16" transform="translate(6 12)"') +
        path(heartShape, slant('#f06a86', '#c9213f', '#8c1230')) +
        at(0, -6, bow('#fbe3e6'), 0.95),
      0.92,
      -16,
    ) +
    at(
      24,
      -104,
      path(heartShape, '#3a1030', 'opacity="0.24" transform="translate(6 13) scale(1.1)"') +
        path(heartShape, slant('#e84a68', '#b01a36', '#7a0f2a'), 'transform="scale(1.12)"') +
        path(heartShape, '#fdf0ea') +
        places.map(([x = 0, y = 0], index) => pralines[(index * 5) % 6]?.(x, y, 1)).join(''),
      1,
      6,
    )
  );
};

const bar = art('chocolate-bar');
const cookie = art('cookie');
/**
 * Both wrapper ends start at 13 from the middle, and the body, 18 wide to each side, is drawn over
 * them to hide the seam.
 */
const candies = ['#e8536f', '#f5a742', '#57b7a5', '#8f77d6', '#f3ede4'].map((color) =>
  stamp(
    path('M-13 0L-32 -13L-30 0L-32 13Z', slant(lighter(color, 0.5), color, darker(color, 0.2))) +
      path('M13 0L32 -13L30 0L32 13Z', slant(lighter(color, 0.4), color, darker(color, 0.3))) +
      ellipse(0, 0, 18, 14, ball(lighter(color, 0.5), color, darker(color, 0.35))) +
      line('M-6 -11Q1 0 -6 11M5 -12Q12 0 5 12', '#ffffff', 2.4, 'opacity="0.65"'),
  ),
);
/**
 * One doughnut picture in three tints; the pile refers to them by their place here.
 */
const doughnuts = [
  { hue: 0 },
  { hue: -30, strength: 2, light: 1.7 },
  { hue: 20, strength: 1.4, light: 1.5 },
].map((tint) => art('doughnut', tint));

/**
 * The two leaning bars come first, and the larger, almost upright one covers where they meet.
 */
const bars = (): string =>
  shadow(0, 0, 110) + bar(-58, -120, 170, -28) + bar(56, -126, 170, 22) + bar(0, -84, 182, -4);

/**
 * The second ellipse darkens the middle of the plate. The last cookie is the front one and
 * overlaps the others, and different turns keep the same picture from showing.
 */
const cookies = (): string =>
  shadow(0, 0, 104) +
  ellipse(0, -12, 118, 24, slant('#ffffff', '#f0e8ea', '#cfc2cc')) +
  ellipse(0, -16, 98, 17, '#3a1030', 'opacity="0.12"') +
  cookie(-50, -58, 104, 20) +
  cookie(52, -60, 104, 80) +
  cookie(2, -118, 108, 140) +
  cookie(6, -52, 110, 200);

/**
 * The third value is the tint. The lower row comes before the upper two, which therefore rest on
 * it, and the turn goes from -14 to 18 degrees in steps of 8.
 */
const doughnutPile = (): string =>
  shadow(0, 0, 112) +
  ellipse(0, -10, 126, 24, slant('#ffffff', '#f0e8ea', '#cfc2cc')) +
  [
    [-66, -56, 1],
    [66, -56, 2],
    [0, -50, 0],
    [-34, -124, 2],
    [36, -122, 1],
  ]
    .map(([x = 0, y = 0, kind = 0], index) => doughnuts[kind]?.(x, y, 112, index * 8 - 14))
    .join('');

/** A glass jar, its neck at -170. */
const jar = (content: string, lid: string): string => {
  // One outline serves three times: as a pale back wall, as the edge at which the content is cut,
  // and as the reflections in front.
  const glass =
    'M-58 -158C-84 -146 -88 -130 -88 -110L-88 -22C-88 -4 -76 2 -60 2L60 2C76 2 88 -4 88 -22L88 -110C88 -130 84 -146 58 -158Z';
  // The content has to lie between back wall and reflections to look as if it were behind glass;
  // the lid then covers the open neck.
  return (
    shadow(0, 0, 92) +
    path(glass, '#ffffff', 'opacity="0.35"') +
    within(`<path d="${glass}"/>`, content) +
    path(glass, across('#ffffff88', '#ffffff08', '#ffffff00', '#ffffff77')) +
    line('M-70 -118L-70 -34', '#ffffff', 7, 'opacity="0.65"') +
    box(-64, -186, 128, 32, 9, across(darker(lid, 0.2), lighter(lid, 0.4), lid, darker(lid, 0.3))) +
    at(0, -150, bow('#d8455f'), 0.7)
  );
};

/**
 * Six rows of six fill the jar from the bottom up, odd rows moved by 13 into the gaps. Index 7 is
 * the second candy of the second row, at (-31, -35), with colour 50 % 5 = 0. What sticks out at
 * the sides is cut by the jar.
 */
const candyJar = (): string =>
  jar(
    Array.from({ length: 36 }, (_, index) =>
      candies[(index * 7 + Math.floor(index / 6)) % 5]?.(
        -74 + (index % 6) * 30 + (Math.floor(index / 6) % 2) * 13,
        -12 - Math.floor(index / 6) * 23,
        1,
        lot(index) * 180,
      ),
    ).join(''),
    '#d8a85a',
  );

/**
 * The sticks all run to (0, -10), and the paper cone drawn after them hides where they meet.
 * `lollipopHead` is defined further down, which works because this function isn't called until the
 * module has loaded.
 */
const lollipops = (): string =>
  shadow(0, 0, 46) +
  [
    [-66, -178, -64],
    [66, -178, -22],
    [-36, -216, -56],
    [40, -214, -32],
    [0, -236, -44],
    [-18, -172, -50],
    [24, -168, -38],
  ]
    .map(
      ([x = 0, y = 0, turn = 0]) =>
        line(n`M${x} ${y}L0 -10`, '#fbf3f0', 6) +
        at(
          x,
          y,
          within(
            '<rect x="-50" y="-50" width="100" height="100"/>',
            circle(0, 0, 35, '#3a1030', 'opacity="0.2"') + lollipopHead(0, 0, 0.95, turn),
          ),
        ),
    )
    .join('') +
  path('M-42 -112L42 -112L26 0L-26 0Z', across('#e9b8c8', '#fdeef2', '#f3cdd9', '#d798ae')) +
  at(0, -70, bow('#8a6bd0'), 0.85);

/**
 * Eight curved sectors, each turned 45 degrees further, close the circle; a ninth colour would
 * need another angle and a narrower sector. The half-transparent ball on top makes the disc look
 * round.
 */
const lollipopHead = stamp(
  ['#f4577e', '#fb9a3c', '#fbd63f', '#6fcf7a', '#4cb9e8', '#8a6bd8', '#f58ac0', '#fff3f0']
    .map((color, index) =>
      at(0, 0, path('M0 0C6 -12 4 -26 -6 -34A35 35 0 0 1 22 -27C14 -20 8 -10 0 0Z', color), 1, index * 45),
    )
    .join('') + circle(0, 0, 35, ball('#ffffff88', '#ffffff11', '#3a103044')),
);

const dippedBerries = (): string => {
  const berry = art('strawberry');
  // The coating has the outline of the lower part of a berry, and is set at the same place and
  // turn as the berry so that it stays on it.
  const dip = (color: string, stripes: string) =>
    path(
      'M-34 -8Q-18 -16 0 -9T34 -8C30 20 12 44 0 46C-12 44 -30 20 -34 -8Z',
      ball(lighter(color, 0.4), color, darker(color, 0.45)),
    ) + line('M-26 4Q0 12 26 2M-20 16Q0 24 20 14M-12 28Q0 34 12 27', stripes, 2.6, 'opacity="0.9"');
  const dark = stamp(dip('#4b241b', '#c98a5a'));
  const white = stamp(dip('#fbeede', '#a8562f'));
  // Dark and white take turns by index. The berries in front are last in the list and cover those
  // behind.
  return (
    shadow(0, 0, 118) +
    ellipse(0, -10, 128, 25, slant('#ffffff', '#f0e8ea', '#cfc2cc')) +
    [
      [-44, -132, -8],
      [44, -132, 10],
      [-84, -62, -12],
      [84, -62, 12],
      [0, -58, 2],
      [0, -112, 0],
      [-42, -44, -4],
      [42, -44, 6],
    ]
      .map(
        ([x = 0, y = 0, turn = 0], index) =>
          berry(x, y, 88, turn) + (index % 2 ? white : dark)(x, y, 0.94, turn),
      )
      .join('')
  );
};

/**
 * The dark strip lies behind the filling, and the lighter strips at the edges of both shells go
 * over them, which sets the shells apart from the cream.
 */
const macaron = (color: string) =>
  stamp(
    box(-44, -6, 88, 13, 6, darker(color, 0.2)) +
      path(
        'M-44 -4C-46 -30 -24 -36 0 -36C24 -36 46 -30 44 -4Z',
        ball(lighter(color, 0.55), color, darker(color, 0.15)),
      ) +
      box(-46, -8, 92, 7, 3.5, lighter(color, 0.25)) +
      box(-41, 0, 82, 9, 4, '#fff7ee') +
      path(
        'M-44 12C-44 28 -24 32 0 32C24 32 44 28 44 12Z',
        ball(lighter(color, 0.3), color, darker(color, 0.28)),
      ) +
      box(-46, 8, 92, 7, 3.5, lighter(color, 0.2)),
  );
/**
 * The tower takes colours by number up to 8, so this list has to keep nine entries.
 */
const macarons = [
  '#f59ab0',
  '#b9dc9a',
  '#fbd27a',
  '#b79be0',
  '#8ccbe0',
  '#f0a574',
  '#d9b190',
  '#f4c3d8',
  '#9a6a54',
].map(macaron);

/**
 * Rows of three, two and one are centred on x = 0: three stand at -86, 0 and 86, two at -43 and
 * 43, above the gaps. Each row is 66 higher, and its colours start 4 further on, so the top one
 * has colour 8.
 */
const macaronTower = (): string =>
  shadow(0, 0, 118) +
  ellipse(0, -8, 134, 25, slant('#ffffff', '#f0e8ea', '#cfc2cc')) +
  [3, 2, 1]
    .flatMap((count, row) =>
      Array.from(
        { length: count },
        (_, index) => [(index - (count - 1) / 2) * 86, -42 - row * 66, row * 4 + index] as const,
      ),
    )
    .map(([x, y, color]) => macarons[color]?.(x, y, 0.95))
    .join('');

/**
 * All are called with the world, but just the truffle box uses it, for the colour of its lid.
 */
const sweets = [
  truffleBox,
  heartBox,
  bars,
  cookies,
  doughnutPile,
  candyJar,
  lollipops,
  dippedBerries,
  macaronTower,
];

/** The order is that of the catalogue's chocolates. */
export const sweet = (look: number, world: number): string => sweets[look % sweets.length]?.(world) ?? '';

export const kajuKatli = (): string => {
  // The smaller, greyish diamond lies over the first and leaves a cream border.
  const one = stamp(
    path('M0 -16L26 0L0 16L-26 0Z', slant('#fffaf0', '#f0dfc0', '#cfb48c')) +
      path('M0 -13L21 0L0 13L-21 0Z', slant('#f4f4f6', '#cfcfd8', '#f4f4f6'), 'opacity="0.75"'),
  );
  // Four pieces nearly meet at their points around (0, 0), and the fifth, drawn last, lies on top
  // and covers that spot.
  return [
    [-27, 0],
    [27, 0],
    [0, -17],
    [0, 17],
    [0, 0],
  ]
    .map(([x = 0, y = 0]) => one(x, y))
    .join('');
};
