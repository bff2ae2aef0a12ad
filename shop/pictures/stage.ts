/*
 * Builds the backgrounds on which gifts are shown and puts gift and background together into a
 * finished picture. A name becomes a number, the number picks colours and a kind of background,
 * and the gift is set on top. Nothing is kept between calls; variety comes from `lot`, asked with
 * the seed plus different offsets. The exported helpers let other pictures use the same colours
 * and the quieter backgrounds.
 */
import {
  at,
  circle,
  darker,
  down,
  ellipse,
  glow,
  lighter,
  line,
  lot,
  mix,
  n,
  path,
  picture,
  slant,
  stamp,
} from './paint';

/**
 * Both pairs are colours from top to bottom, so `floor[0]` is the floor next to the wall. A world
 * without `isDark` counts as light.
 */
export interface World {
  wall: [string, string];
  floor: [string, string];
  isDark?: boolean;
}

/** Colours of the little studios in which gifts are photographed. */
const worlds: World[] = [
  { wall: ['#fdf0ed', '#f6cfcb'], floor: ['#f3bfbb', '#f9dcd8'] },
  { wall: ['#fdf8ec', '#f3e2c2'], floor: ['#e6cc9f', '#f6e8cd'] },
  { wall: ['#ecf6ee', '#c6e2cf'], floor: ['#a9d0b7', '#d9ecdd'] },
  { wall: ['#eaf4fb', '#c2dcef'], floor: ['#a3c8e2', '#d8e9f5'] },
  { wall: ['#f5effc', '#dacdf0'], floor: ['#c3b0e4', '#e8dff6'] },
  { wall: ['#fff0e2', '#fccba4'], floor: ['#f2ae7d', '#fddcc0'] },
  { wall: ['#fff7d6', '#fbdf92'], floor: ['#efc762', '#fdebb8'] },
  { wall: ['#f3c0a8', '#d98465'], floor: ['#bf6848', '#e3a083'] },
  { wall: ['#5c7f8c', '#31525f'], floor: ['#264550', '#4f7481'], isDark: true },
  { wall: ['#8d3f5c', '#581f3b'], floor: ['#46162e', '#7b3350'], isDark: true },
  { wall: ['#4a568c', '#283059'], floor: ['#1e2548', '#444f82'], isDark: true },
  { wall: ['#4f7d68', '#264b3d'], floor: ['#1c3c30', '#44705c'], isDark: true },
];

/**
 * Nine pairs of leaves climb in steps of 26 and shrink from 1 to 0.44. The left leaf is the right
 * one turned by 240 degrees. Its single dark colour works as a faint shade, since callers draw it
 * at an opacity of about 0.1.
 */
const frond = stamp(
  Array.from({ length: 9 }, (_, index) =>
    [-1, 1]
      .map((side) =>
        at(
          0,
          -index * 26,
          path('M0 0C14 -22 46 -34 78 -30C60 -6 26 6 0 0Z', '#3a1030'),
          1 - index * 0.07,
          side < 0 ? 240 : 0,
        ),
      )
      .join(''),
  ).join('') + line('M0 10L0 -230', '#3a1030', 3),
);

/**
 * Fills the whole area, with the gift meant to stand at x = `middle`. Measures come mostly from
 * the height, so a wide picture gets more background and not larger shapes.
 */
type Setting = (world: World, width: number, height: number, middle: number, seed: number) => string;

const floorAt = 0.72;

/**
 * The far edge of the floor bulges up slightly: at a height of 400 it starts at 288 and is at
 * 285.6 in the middle.
 */
const room = (world: World, width: number, height: number): string =>
  `<rect width="${width}" height="${height}" fill="${down(...world.wall)}"/>` +
  path(
    n`M0 ${height * floorAt}Q${width / 2} ${height * (floorAt - 0.012)} ${width} ${height * floorAt}L${width} ${height}L0 ${height}Z`,
    down(...world.floor),
  );

const light = (middle: number, height: number): string =>
  ellipse(middle, height * 0.44, height * 0.52, height * 0.46, glow('#ffffff8c', '#ffffff3d', '#ffffff00'));

const plain: Setting = (world, width, height, middle) => room(world, width, height) + light(middle, height);

const arch: Setting = (world, width, height, middle) => {
  // At a height of 400 the arch is 288 wide, its sides end at 184 and its crown is at 40.
  const half = height * 0.36;
  const top = height * 0.46;
  const color = world.isDark ? lighter(world.wall[1], 0.16) : darker(world.wall[1], 0.05);
  // The second path runs along the outer arch and back along a slightly smaller one. The strip
  // between them shades the left side and the top, which gives the opening depth.
  return (
    room(world, width, height) +
    path(
      n`M${middle - half} ${height * floorAt}L${middle - half} ${top}A${half} ${half} 0 0 1 ${middle + half} ${top}L${middle + half} ${height * floorAt}Z`,
      down(color, lighter(color, 0.3)),
    ) +
    path(
      n`M${middle - half} ${height * floorAt}L${middle - half} ${top}A${half} ${half} 0 0 1 ${middle + half} ${top}L${middle + half - 16} ${top + 6}A${half - 12} ${half - 12} 0 0 0 ${middle - half + 14} ${top + 6}L${middle - half + 14} ${height * floorAt}Z`,
      darker(color, 0.28),
      'opacity="0.35"',
    ) +
    light(middle, height * 0.9)
  );
};

const sun: Setting = (world, width, height, middle, seed) => {
  const color = world.isDark ? '#f4cf9a' : lighter(mix(world.wall[1], '#ffb58a', 0.25), 0.1);
  return (
    room(world, width, height) +
    circle(
      middle + (lot(seed) - 0.5) * height * 0.12,
      height * 0.42,
      height * 0.33,
      down(lighter(color, 0.35), color),
      world.isDark ? 'opacity="0.5"' : 'opacity="0.9"',
    ) +
    light(middle, height * 0.9)
  );
};

/**
 * Beams are 0.36 of the height apart at the top and 0.4 at the bottom, and each widens from 0.22
 * to 0.28, so they fan out on their way down.
 */
const sunbeams: Setting = (world, width, height, middle) =>
  room(world, width, height) +
  light(middle, height) +
  `<g fill="#ffffff" opacity="${world.isDark ? 0.1 : 0.34}">` +
  [0, 1, 2]
    .map(
      (index) =>
        n`<path d="M${middle - height * 0.62 + index * height * 0.36} 0L${middle - height * 0.4 + index * height * 0.36} 0L${middle - height * 0.1 + index * height * 0.4} ${height}L${middle - height * 0.38 + index * height * 0.4} ${height}Z"/>`,
    )
    .join('') +
  '</g>' +
  `<g opacity="0.09">${frond(middle - height * 0.47, height * 0.5, height / 400, 30)}${frond(middle + height * 0.5, height * 0.42, height / 420, -38)}</g>`;

/**
 * The number of lights goes by the width: 400 gives 18, so wide pictures are as densely filled.
 */
const bokeh: Setting = (world, width, height, middle, seed) =>
  room(world, width, height) +
  Array.from({ length: Math.round(width / 22) }, (_, index) => {
    // At a height of 400 the radius lies between 12 and 40. Offsets 40 and 80 take other draws for
    // the place, so it doesn't follow from the size.
    const radius = height * (0.03 + lot(seed + index) * 0.07);
    return circle(
      lot(seed + index + 40) * width,
      lot(seed + index + 80) * height * 0.62,
      radius,
      glow('#ffffff66', '#ffffff44', '#ffffff55', '#ffffff00'),
      world.isDark ? 'opacity="0.55"' : '',
    );
  }).join('') +
  light(middle, height * 0.8);

/**
 * Rounding up carries the stripes to the right edge: a width of 400 needs 12 of them. They end
 * where the floor begins.
 */
const curtain: Setting = (world, width, height, middle) =>
  room(world, width, height) +
  Array.from(
    { length: Math.ceil(width / 36) },
    (_, index) =>
      n`<rect x="${index * 36}" y="0" width="18" height="${height * floorAt}" fill="${world.isDark ? '#ffffff' : darker(world.wall[1], 0.2)}" opacity="${world.isDark ? 0.05 : 0.13}"/>`,
  ).join('') +
  light(middle, height);

/** A table top from above, for gifts that lie: light and leaves fall on it, petals are strewn about. */
const tableTop = (world: World, seed: number): string => {
  // The petal takes the floor's colours, since this view has no floor of its own.
  const petal = stamp(
    path('M0 0C-9 -8 -7 -20 0 -24C7 -20 9 -8 0 0Z', down(lighter(world.floor[0], 0.5), world.floor[0])),
  );
  // Measures are fixed for a picture of 400 by 400, so this doesn't fit the `Setting` type.
  return (
    `<rect width="400" height="400" fill="${slant(...world.wall)}"/>` +
    circle(150, 120, 240, glow('#ffffff88', '#ffffff33', '#ffffff00')) +
    `<g opacity="0.1">${frond(40, 360, 1.1, 50)}${frond(390, 210, 1, -30)}</g>` +
    Array.from({ length: 13 }, (_, index) =>
      petal(
        lot(seed + index) * 400,
        lot(seed + index + 60) * 400,
        0.8 + lot(index) * 0.5,
        lot(seed + index + 20) * 360,
      ),
    ).join('')
  );
};

/**
 * The place in this list decides which names get which setting; adding or moving one changes
 * pictures of existing names.
 */
const settings: Setting[] = [plain, arch, sun, sunbeams, bokeh, curtain];

/**
 * With six settings a draw of 0.5 gives place 3.
 */
const pick = (from: Setting[], seed: number): Setting => from[Math.floor(lot(seed) * from.length)] ?? plain;

/** A setting without shapes that would stand behind words. */
export const quietSettingOf = (seed: number): Setting => pick([plain, sunbeams, bokeh, curtain], seed);

/** A round block that lifts the gift a little; its top is at (0, 0). */
const plinth = (world: World): string => {
  // The top face is drawn last and has the same radii as the lower edge, 150 and 25, so that the
  // block looks like a cylinder.
  const color = world.isDark ? lighter(world.wall[0], 0.16) : lighter(world.wall[0], 0.3);
  return (
    ellipse(0, 42, 176, 24, glow('#3a103055', '#3a103033', '#3a103000')) +
    path(
      'M-150 0L-150 30A150 25 0 0 0 150 30L150 0Z',
      slant(lighter(color, 0.2), color, darker(color, 0.28)),
    ) +
    ellipse(0, 0, 150, 25, slant(lighter(color, 0.6), color, darker(color, 0.08)))
  );
};

/** Four of five studios are light. */
export const worldOf = (seed: number): World => {
  // The comparison with 0.8 is done first, then its result is matched with the darkness: a draw of
  // 0.9 leaves the four dark worlds, 0.5 the eight light ones.
  const fitting = worlds.filter((world) => Boolean(world.isDark) === lot(seed + 3) > 0.8);
  return fitting[Math.floor(lot(seed) * fitting.length)] as World;
};

/**
 * The remainder keeps the seed between 0 and 9972. "abc" goes from 7 to 314, 9832 and 5701.
 * Another start or factor would give names other pictures.
 */
export const seedOf = (name: string): number =>
  [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);

/** Trays, boxes and frames that are drawn from above. */
const isLying = (name: string): boolean => /^gift\/(rakhi-|chocolates-[01]\b|frames-\d*[01]\b)/.test(name);

/** A gift in its studio; the same name always gets the same one. The third and fourth view come close. */
export const tile = (name: string, gift: string, view = 1): string => {
  // World, setting and lifting use different offsets of the seed, so that one choice doesn't
  // decide another.
  const seed = seedOf(name);
  const world = worldOf(seed);
  const setting = pick(settings, seed + 1);
  // The foot of the gift is at 500, below the edge, so the picture shows its upper part at about
  // twice the size.
  if (view === 3) return picture(400, 400, bokeh(world, 400, 400, 200, seed) + at(205, 500, gift, 2.05));
  if (view === 4)
    return picture(400, 400, sunbeams(world, 400, 400, 200, seed) + at(70, 425, gift, 1.85, -5));
  if (isLying(name)) return picture(400, 400, tableTop(world, seed) + at(200, 345, gift, 1.16));
  // The gift stands one point above the top of the plinth, and smaller than on the floor to leave
  // room for it.
  const isLifted = lot(seed + 2) > 0.6;
  return picture(
    400,
    400,
    setting(world, 400, 400, 200, seed) +
      (isLifted ? at(200, 335, plinth(world)) + at(200, 334, gift, 1.08) : at(200, 352, gift, 1.2)),
  );
};

/** Close up on a quiet ground, for small round tiles. */
export const medallion = (name: string, gift: string): string => {
  // The remainder of eight reaches just the first eight worlds, which are the light ones; their
  // order in the list matters here.
  const world = worlds[seedOf(name) % 8] as World;
  return picture(
    300,
    300,
    `<rect width="300" height="300" fill="${slant(lighter(world.wall[0], 0.2), world.wall[1])}"/>` +
      circle(150, 140, 130, glow('#ffffffaa', '#ffffff44', '#ffffff00')) +
      at(150, 259, gift, 0.92),
  );
};
