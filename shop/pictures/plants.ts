/*
 * Draws potted plants as SVG text, with the pot standing on (0, 0) and its rim at -96, so growth
 * has a negative y. `plant` picks a growth by its place in a list and puts it over a pot; the
 * cactus group is the exception, as it brings three pots of its own. Most growths make a leaf or
 * blade once as a stamp and set it many times with different places, sizes and turns. What comes
 * later in the text covers what came before, so the order of the parts decides what stands in
 * front.
 */
import { petal } from './flowerHeads';
import { leaf } from './flowers';
import {
  across,
  at,
  ball,
  box,
  circle,
  darker,
  down,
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

const glazes = ['#fbf6f0', '#7fa99b', '#e9a58c', '#39506b', '#f0cf7a', '#d98b98'];

/** A pot whose rim is at -96, in glazed clay or wrapped in jute. */
const pot = (world: number, isJute: boolean): string => {
  // Colour goes by the remainder of six and pattern by that of two, so a glaze keeps its pattern:
  // world 7 gets the second glaze with the curved band, and so does world 1.
  const color = isJute ? '#cda36c' : (glazes[world % glazes.length] ?? '');
  const shape = 'M-62 -96L62 -96L50 -10C48 6 -48 6 -50 -10Z';
  const texture = isJute
    ? Array.from({ length: 9 }, (_, index) =>
        line(
          n`M-64 ${-90 + index * 11}Q0 ${-78 + index * 11} 64 ${-90 + index * 11}`,
          darker(color, 0.22),
          3.4,
          'stroke-dasharray="9 3"',
        ),
      ).join('')
    : world % 2
      ? path('M-64 -60Q0 -40 64 -60L64 4L-64 4Z', darker(color, 0.14), 'opacity="0.55"')
      : path(
          'M-64 -52L-48 -68L-32 -52L-16 -68L0 -52L16 -68L32 -52L48 -68L64 -52L64 -44L48 -60L32 -44L16 -60L0 -44L-16 -60L-32 -44L-48 -60L-64 -44Z',
          darker(color, 0.2),
          'opacity="0.6"',
        );
  // The texture runs out to 64 on both sides, wider than the pot, and is cut to its shape.
  // Half-transparent shading goes over it so that the pattern looks round too; rim and soil come
  // last and cover the upper edge.
  return (
    shadow(0, 0, 64) +
    path(shape, across(darker(color, 0.2), lighter(color, 0.35), color, darker(color, 0.3))) +
    within(
      `<path d="${shape}"/>`,
      texture + path(shape, across('#3a103033', '#ffffff44', '#3a103000', '#3a103044')),
    ) +
    ellipse(0, -96, 62, 13, slant(lighter(color, 0.5), color, darker(color, 0.1))) +
    ellipse(0, -95, 54, 10, slant('#3c2a24', '#6b4a38'))
  );
};

/** Leaves on stalks that lean out from the middle of the pot; those behind come first. */
const tuft = (
  count: number,
  reach: number,
  length: (index: number) => number,
  draw: (index: number) => string,
): string =>
  Array.from({ length: count }, (_, index) => {
    // A draw between 0 and 1 becomes a turn between -reach and reach: 0.75 with a reach of 68
    // gives 34 degrees, and the stalk then starts 11.9 to the right.
    const turn = (lot(index + count) - 0.5) * 2 * reach;
    // Later leaves start lower and are larger, which brings them to the front. With 13 leaves the
    // first is set at -96 with 0.8 of its length, the last near -90.5 with 0.98.
    const share = index / count;
    return at(turn * 0.35, -96 + share * 6, draw(index), length(index) * (0.8 + share * 0.2), turn);
  }).join('');

/**
 * The point of the heart is at (0, 0) and its notch at (0, -36), so turns go around the point.
 */
const heartLeaf = (color: string): string =>
  path(
    'M0 0C-8 -8 -34 -10 -30 -34C-26 -50 -6 -46 0 -36C6 -46 26 -50 30 -34C34 -10 8 -8 0 0Z',
    slant(lighter(color, 0.35), color, darker(color, 0.2)),
  ) + line('M0 -36L0 -6', lighter(color, 0.5), 1.3, 'opacity="0.7"');

const moneyPlant = (): string => {
  // Turned by 180 degrees, a leaf lies below its origin; that is why the places further down are
  // raised by 20 or 24.
  const leaves = ['#5faa4a', '#86c45c', '#3f8a45'].map((color) => stamp(at(0, 0, heartLeaf(color), 1, 180)));
  return (
    Array.from({ length: 34 }, (_, index) => {
      const angle = lot(index) * Math.PI * 2;
      // The square root keeps leaves from crowding in the middle: a draw of 0.25 lands at half the
      // radius, which encloses a quarter of the area.
      const reach = Math.sqrt(lot(index + 50));
      const x = Math.cos(angle) * reach * 82;
      const y = -140 + Math.sin(angle) * reach * 48;
      return leaves[index % 3]?.(x, y - 20, 0.95, x * -0.6) ?? '';
    }).join('') +
    [
      [-62, -74],
      [-70, -44],
      [66, -70],
      [60, -40],
      [-58, -18],
    ]
      .map(([x = 0, y = 0], index) => leaves[index % 3]?.(x, y - 24, 0.78, x * -0.2))
      .join('')
  );
};

const jade = (): string => {
  // The foot of a leaf is close to (0, 0), so turning it fans it out around the end of its twig.
  const leaves = ['#4f9a62', '#74b877', '#3d8258'].map((color) =>
    stamp(ellipse(0, -13, 9.5, 14, ball(lighter(color, 0.5), color, darker(color, 0.35)))),
  );
  const twigs = [
    [0, -190],
    [-46, -168],
    [48, -172],
    [-72, -136],
    [74, -140],
    [-26, -212],
    [30, -214],
  ];
  // Twigs come first so that leaves hide their ends. Eleven leaves in steps of 33 degrees nearly
  // close the circle, and 9 degrees more for each twig keep the tufts from looking alike.
  return (
    twigs.map(([x = 0, y = 0]) => line(n`M0 -92Q${x * 0.3} ${y * 0.75} ${x} ${y}`, '#8a6a4c', 7)).join('') +
    twigs
      .flatMap(([x = 0, y = 0], twig) =>
        Array.from({ length: 11 }, (_, index) =>
          leaves[(index + twig) % 3]?.(x, y + 6, 1.15, index * 33 + twig * 9),
        ),
      )
      .join('')
  );
};

const snakePlant = (): string => {
  // The yellow blade is a little wider and longer than the green one laid over it, and what stays
  // visible is its border.
  const blade = stamp(
    path('M-9 0C-16 -60 -10 -120 2 -168C12 -120 16 -60 9 0Z', across('#f0d869', '#f0d869')) +
      path('M-6 0C-12 -60 -6 -112 2 -156C9 -112 12 -60 6 0Z', across('#2f6b4a', '#5d9e62', '#2f6b4a')) +
      Array.from({ length: 9 }, (_, index) =>
        line(
          n`M-8 ${-12 - index * 14}Q0 ${-18 - index * 14} 8 ${-10 - index * 14}`,
          '#a9cf8e',
          2,
          'opacity="0.55"',
        ),
      ).join(''),
  );
  // Each entry is place, turn and scale. The short blades are at the end of the list, so they
  // stand in front of the tall ones.
  return [
    [-30, -14, 0.86],
    [32, 15, 0.84],
    [-12, -5, 1.04],
    [16, 6, 1],
    [2, 1, 0.78],
    [-24, -20, 0.6],
    [28, 22, 0.58],
  ]
    .map(([x = 0, turn = 0, scale = 1]) => blade(x, -92, scale, turn))
    .join('');
};

const peaceLily = (): string => {
  const leaves = ['#3c8550', '#5aa25a', '#2f7348'].map((color) => stamp(leaf(110, 25, color)));
  const bloom = stamp(
    line('M0 0Q4 -60 0 -118', '#7db36a', 4) +
      path(
        'M0 -104C-30 -120 -24 -168 6 -186C26 -160 26 -118 0 -104Z',
        slant('#ffffff', '#fbfaf4', '#d5e0c8'),
      ) +
      box(-4, -142, 8, 32, 4, across('#fbe9a0', '#e8c95a')),
  );
  // Blooms go between two tufts: the large leaves behind them, five shorter ones before them to
  // hide the feet of their stalks.
  return (
    tuft(
      13,
      68,
      () => 1,
      (index) => leaves[index % 3]?.(0, 0) ?? '',
    ) +
    [
      [-38, -26, 0.86],
      [0, 3, 1.05],
      [40, 25, 0.9],
    ]
      .map(([x = 0, turn = 0, scale = 1]) => bloom(x * 0.4, -96, scale, turn))
      .join('') +
    tuft(
      5,
      60,
      () => 0.72,
      (index) => leaves[index % 3]?.(0, 0) ?? '',
    )
  );
};

const palm = (): string => {
  const frond = stamp(
    line('M0 0Q6 -84 44 -150', '#8db35a', 3.6) +
      Array.from({ length: 13 }, (_, index) => {
        const share = 0.28 + index * 0.056;
        // This is the point at `share` on the curve of the midrib, whose control point is (6, -84)
        // and whose end is (44, -150). The first pair, at 0.28, sits at about (5.9, -45.6).
        // Whoever bends the midrib must change these numbers too, or the leaflets come off it.
        const x = 6 * 2 * share * (1 - share) + 44 * share * share;
        const y = -84 * 2 * share * (1 - share) - 150 * share * share;
        // Leaflets are largest halfway along, at 0.78, and shrink towards both ends.
        const size = 0.42 + Math.sin(share * Math.PI) * 0.36;
        return at(x, y, leaf(66, 8, '#5ea84f'), size, 72) + at(x, y, leaf(66, 8, '#7cc060'), size, -32);
      }).join('') +
      at(44, -150, leaf(40, 8, '#7cc060'), 0.8, 24),
  );
  // Flipping happens around x = 0, the middle of the pot, so a positive turn leans to the left
  // here.
  const mirrored = (turn: number, scale: number) =>
    `<g transform="scale(-1 1)">${frond(0, -94, scale, turn)}</g>`;
  return (
    frond(0, -94, 0.96, 26) +
    mirrored(26, 0.96) +
    frond(0, -94, 1.05, 4) +
    mirrored(2, 1) +
    frond(0, -94, 0.98, -14) +
    mirrored(44, 0.68) +
    frond(0, -94, 0.7, 46)
  );
};

const bamboo = (): string => {
  // Four pieces of 28 make a stalk 112 high; the leaves start just around its top.
  const stalk = stamp(
    Array.from({ length: 4 }, (_, index) =>
      box(-7, -28 - index * 28, 14, 28, 5, across('#4f8f3d', '#a5d46c', '#7fb84f', '#437f38')),
    ).join('') +
      at(0, -104, leaf(58, 9, '#6fb54f'), 1, 34) +
      at(0, -106, leaf(52, 9, '#57a048'), 1, -30) +
      at(0, -108, leaf(44, 8, '#86c860'), 1, 6),
  );
  // Short stalks stand behind, tall ones in front, and the bands go over both. The upper band at
  // -190 crosses just the tall stalks, since the short ones end near -175.
  return (
    [-34, -17, 0, 17, 34].map((x) => stalk(x, -94, 0.72)).join('') +
    [-24, -8, 8, 24].map((x) => stalk(x, -94, 1.08)).join('') +
    box(-44, -140, 88, 10, 5, down('#e0566a', '#a82440')) +
    box(-33, -190, 66, 9, 4, down('#e0566a', '#a82440'))
  );
};

const aloe = (): string => {
  const blade = stamp(
    path(
      'M-13 0C-16 -50 -8 -98 0 -136C8 -98 16 -50 13 0Z',
      across('#4c9478', '#a8d9b5', '#69b091', '#3b7d68'),
    ) +
      Array.from({ length: 8 }, (_, index) =>
        circle(((index % 2) * 2 - 1) * 4, -18 - index * 12, 1.7, '#e6f5e4', 'opacity="0.8"'),
      ).join(''),
  );
  // Blades go from the outermost to the most upright, left and right by turns, while the scale
  // grows from 0.78 to about 1.1. The middle ones thus end up tallest and in front.
  return [-70, 70, -48, 48, -28, 28, -10, 12]
    .map((turn, index) => blade(turn * 0.28, -92, 0.78 + index * 0.045, turn))
    .join('');
};

const cactus = (color: string, width: number, height: number): string => {
  const ribs = Array.from({ length: 7 }, (_, index) => {
    // The sine sets ribs closer together towards the edge, as on a round body: with a width of 26
    // they lie about 0, 11, 20 and 25 from the middle.
    const place = Math.sin(((index - 3) / 3.6) * (Math.PI / 2)) * width;
    return (
      line(
        n`M${place * 0.6} ${-height * 0.97}Q${place * 1.15} ${-height * 0.5} ${place * 0.8} 0`,
        darker(color, 0.25),
        2,
        'opacity="0.6"',
      ) +
      Array.from({ length: 5 }, (__, thorn) =>
        circle(
          place * (0.72 + 0.3 * Math.sin(((thorn + 1) / 6) * Math.PI)),
          -height * ((thorn + 1) / 6),
          1.7,
          '#fff8dc',
        ),
      ).join('')
    );
  }).join('');
  // The body reaches 6 below its foot, so it sinks into the soil instead of standing on it.
  return (
    box(
      -width,
      -height,
      width * 2,
      height + 6,
      width,
      ball(lighter(color, 0.45), color, darker(color, 0.4)),
    ) + ribs
  );
};

/**
 * At 0.6 the rim of the pot is at -57.6; a drawing set at -54 has its foot within the soil.
 */
const small = (world: number, drawing: string): string =>
  at(0, 0, pot(world, false), 0.6) + at(0, -54, drawing);

const flowerOnTop = (color: string): string =>
  Array.from({ length: 8 }, (_, index) =>
    at(0, 0, path(petal(17, 6, 0.3), down(lighter(color, 0.3), color)), 1, index * 45),
  ).join('') + circle(0, 0, 4, '#ffe08a');

/**
 * The outer pots come first and the larger middle one overlaps them. Neighbouring world numbers
 * give the three pots different glazes.
 */
const cactusTrio = (world: number): string =>
  at(-76, -14, small(world + 1, cactus('#5da06a', 26, 58) + at(0, -58, flowerOnTop('#f4577e'), 0.9))) +
  at(76, -14, small(world + 2, cactus('#7fb069', 30, 44) + at(4, -44, flowerOnTop('#fbb03a'), 0.9))) +
  at(
    0,
    4,
    small(
      world,
      cactus('#3f8f68', 24, 118) +
        at(21, -40, cactus('#3f8f68', 11, 42), 1, 16) +
        at(-20, -62, cactus('#3f8f68', 10, 34), 1, -18),
    ),
    1.12,
  );

const bonsai = (): string => {
  const cloud = (x: number, y: number, width: number) =>
    Array.from({ length: 26 }, (_, index) => {
      // Adding `x` to the draws gives each cloud of leaves its own arrangement.
      const angle = lot(index + x) * Math.PI * 2;
      const reach = Math.sqrt(lot(index + 40 + x));
      const color = ['#3f8a4c', '#5ba855', '#7cc266'][index % 3] ?? '';
      const up = Math.sin(angle) * reach * width * 0.42;
      // Leaves higher up are lighter: in the widest cloud `up` runs from about -22 to 22, and the
      // lightening from 0.53 down to 0.17.
      return circle(
        x + Math.cos(angle) * reach * width,
        y + up,
        12,
        ball(lighter(color, 0.35 - up / 120), color, darker(color, 0.35)),
      );
    }).join('');
  return (
    path(
      'M-16 -92C-26 -130 20 -142 6 -182C4 -196 18 -196 20 -184C28 -146 -2 -134 18 -92Z',
      across('#6a432f', '#a97650', '#5b3729'),
    ) +
    line('M6 -150Q-34 -156 -52 -172M14 -160Q44 -156 62 -160', '#7d5238', 8) +
    cloud(-58, -182, 38) +
    cloud(66, -170, 34) +
    cloud(8, -218, 52)
  );
};

/**
 * The gap at place 7 is needed: it leads to the cactus group, which can't share the single pot
 * drawn for the others.
 */
const growths = [moneyPlant, jade, snakePlant, peaceLily, palm, bamboo, aloe, undefined, bonsai];

/** The order is that of the catalogue's plants. */
export const plant = (look: number, world: number, isJute: boolean): string => {
  // A look past the end starts over, so 16 gives place 7 again. Jute has no effect on the cactus
  // group.
  const growth = growths[look % growths.length];
  return growth ? pot(world, isJute) + growth() : cactusTrio(world);
};
