/*
 * Arranges flower heads into whole gifts: a wrapped bouquet, a vase, a basket and a hat box, each
 * standing on (0, 0). All four place the same dome of greenery and blooms and differ in what is
 * painted behind and in front of it. `look` picks the flower, and where there is a `world` it
 * shifts the colours of paper, box or ribbon. Everything is a string of markup, so the order of
 * concatenation is the order of depth. Positions come from arithmetic on the index instead of
 * chance, so the same arguments give the same arrangement.
 */
import { flowerHeads, gerberas, petal } from './flowerHeads';
import {
  across,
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
  n,
  path,
  shadow,
  stamp,
  within,
} from './paint';

const greens = ['#6fae4e', '#4f8f47', '#8cc265'];

/**
 * The vein runs from 8 to 85 percent of the length, so it stops short of both the foot and the
 * tip.
 */
export const leaf = (length: number, width: number, color: string): string =>
  path(petal(length, width, 0.9), down(lighter(color, 0.25), color, darker(color, 0.2))) +
  line(n`M0 ${-length * 0.08}L0 ${-length * 0.85}`, lighter(color, 0.45), 1.1, 'opacity="0.6"');

/**
 * Multiplying by 37 and 23 and taking remainders looks random but is repeatable. Flower 1 gets x =
 * 37 - 22 = 15 and y = -46 - 23 = -69; all nine x values differ.
 */
const babysBreath = Array.from({ length: 9 }, (_, index) => {
  const x = ((index * 37) % 44) - 22;
  const y = -46 - ((index * 23) % 38);
  return (
    line(n`M0 0Q${x * 0.2} ${y * 0.6} ${x} ${y}`, '#9dbb86', 1.2) +
    circle(x, y, 5.2, ball('#ffffff', '#fbf4f2', '#dccfd6'))
  );
}).join('');

/** The shade that a flower throws on those behind it. */
const gloom = stamp(circle(0, 0, 58, glow('#3a103099', '#3a103066', '#3a103000')));

/** Flower heads close together in a dome that is `width` and `height` to each side, outer ones behind. */
const dome = (look: number, count: number, width: number, height: number, size: number): string => {
  // Look 7 mixes all the gerbera colours; the others use one sort, and a look outside the list
  // falls back to the first flower.
  const sorts = look === 7 ? gerberas : [flowerHeads[look] ?? flowerHeads[0]];
  const heads = sorts.map((draw) => stamp(draw?.() ?? ''));
  const leaves = greens.map((color) => stamp(leaf(60, 18, color)));
  const sprig = stamp(babysBreath);
  // Look 5 is the tulip, the only head drawn from the side, so it may not be spun freely like the
  // rest.
  const upright = look === 5;
  const greenery = Array.from({ length: 15 }, (_, index) => {
    // Runs from -198 to 17.6 degrees: from the left, a little below the middle, over the top, to a
    // little below it on the right.
    const angle = (-198 + index * 15.4) * (Math.PI / 180);
    // Indexes 1, 5, 9 and 13 become sprigs; the others take the three greens in turn.
    const draw = index % 4 === 1 ? sprig : leaves[index % 3];
    // Leaves are drawn pointing up, so adding 90 turns them outwards. The last term varies that by
    // -6, 0 or 6 degrees, and the scale runs from 0.82 to 1.18.
    return draw?.(
      Math.cos(angle) * width * 0.8,
      Math.sin(angle) * height * 0.8,
      0.82 + ((index * 7) % 5) * 0.09,
      (angle * 180) / Math.PI + 90 + ((index * 5) % 3) * 6 - 6,
    );
  }).join('');
  const blooms = Array.from({ length: count }, (_, index) => {
    // Falls from the rim to the middle, so the inner heads are painted last and lie on top. With
    // 17 heads it goes from about 0.985 to 0.17, and the root keeps the spacing even.
    const reach = Math.sqrt((count - index - 0.5) / count);
    // 2.39996 radians is the golden angle, which avoids rows. Adding `look` turns the whole
    // pattern, so different flowers are not arranged alike.
    const angle = index * 2.39996 + look;
    const x = Math.cos(angle) * reach * width;
    const y = Math.sin(angle) * reach * height;
    // Heads are about 100 wide, so `size` is the width wanted. Those at the rim shrink: for size
    // 62 and reach 0.985 the scale is about 0.54.
    const scale = (size / 100) * (1.08 - reach * 0.22);
    // Each shade is painted just before its own head, so it falls on the heads already there and
    // not on the one that throws it. Upright heads lean outwards by up to 28 degrees instead of
    // spinning.
    return (
      gloom(x, y + 5, scale) +
      heads[index % heads.length]?.(x, y, scale, upright ? (x / width) * 28 : index * 47)
    );
  }).join('');
  return greenery + blooms;
};

/**
 * The knot sits on (0, 0) and is painted last, covering the point where loops and tails meet.
 */
export const bow = (color: string): string =>
  path('M0 0C-10 -26 -48 -30 -46 -6C-44 16 -14 10 0 0Z', down(lighter(color), color, darker(color))) +
  path('M0 0C10 -26 48 -30 46 -6C44 16 14 10 0 0Z', down(lighter(color), color, darker(color))) +
  path('M-3 2L-26 44L-12 40L-6 50L4 4Z', down(color, darker(color, 0.15))) +
  path('M3 2L26 44L13 40L6 50L-4 4Z', down(color, darker(color, 0.3))) +
  box(-9, -9, 18, 18, 7, ball(lighter(color), color, darker(color, 0.3)));

const papers = ['#f7e6dc', '#fbe3ea', '#e9e4f5', '#f3ead2', '#dfeae0', '#e8d3c0'];
const ribbons = ['#c9304d', '#e2728f', '#d8a441', '#7c9a76', '#8a6bc0', '#b35a3c'];

/** All stand on (0, 0) and are about 250 high. */
export const bouquet = (look: number, world: number): string => {
  const paper = papers[world % papers.length] ?? '';
  // Look 4 in world 4 takes paper 4 and ribbon 8 % 6 = 2. Both numbers must be whole and not
  // negative, or the lookup misses and the colour is empty.
  const ribbon = ribbons[(world + look) % ribbons.length] ?? '';
  // The dome stands between the back sheet and the two front sheets, so the paper hides its lower
  // heads. The bow comes last, over the gathered neck.
  return (
    shadow(0, 0, 62) +
    path(
      'M-108 -150C-70 -190 70 -190 108 -150L22 -42L-22 -42Z',
      across(darker(paper, 0.16), darker(paper, 0.06), darker(paper, 0.2)),
    ) +
    at(0, -172, dome(look, look === 5 ? 15 : 17, 84, 58, look === 9 ? 72 : 62)) +
    path(
      'M-112 -146C-84 -112 -34 -104 4 -118L16 -40L-18 -40Z',
      across(lighter(paper, 0.6), paper, darker(paper, 0.1)),
    ) +
    path(
      'M112 -146C88 -108 40 -98 -10 -122L-14 -40L20 -40Z',
      across(darker(paper, 0.05), lighter(paper, 0.4), darker(paper, 0.13)),
    ) +
    line('M-12 -118L2 -46M60 -112L14 -46M-64 -118L-12 -46', darker(paper, 0.2), 1.2, 'opacity="0.45"') +
    path(
      'M-20 -42L20 -42L40 0C20 8 -20 8 -40 0Z',
      across(darker(paper, 0.05), lighter(paper, 0.3), darker(paper, 0.16)),
    ) +
    at(0, -42, bow(ribbon), 0.72)
  );
};

export const vase = (look: number): string => {
  const glass = 'M-36 -112C-46 -86 -54 -50 -46 -16C-42 0 42 0 46 -16C54 -50 46 -86 36 -112Z';
  // Stems cross on their way down: the first goes from x -32 at the top to 28 at the bottom, the
  // last from 32 to -28.
  const stems = Array.from({ length: 9 }, (_, index) =>
    line(n`M${(index - 4) * 8} -120L${(4 - index) * 7} -14`, greens[index % 3] ?? '', 4),
  ).join('');
  // The one outline serves as the glass, as the limit for stems and water, and as the gloss over
  // them, so the three cannot drift apart. The rim is drawn after the flowers and stays visible in
  // front of them.
  return (
    shadow(0, 0, 56) +
    path(glass, '#ffffff', 'opacity="0.32"') +
    within(
      `<path d="${glass}"/>`,
      stems + path('M-60 -76L60 -76L60 10L-60 10Z', down('#bfe4f255', '#8cc6e488')),
    ) +
    ellipse(0, -76, 45, 7, '#ffffff', 'opacity="0.4"') +
    path(glass, across('#ffffff99', '#ffffff11', '#ffffff00', '#ffffff66')) +
    line('M-30 -98C-38 -74 -42 -46 -38 -22', '#ffffff', 4, 'opacity="0.75"') +
    at(0, -166, dome(look, 15, 82, 58, look === 9 ? 72 : 62)) +
    ellipse(0, -112, 36, 6, 'none', 'stroke="#ffffff" stroke-width="2.5" opacity="0.8"')
  );
};

/** The front of a woven basket, `width` to each side. */
export const wicker = (width: number, height: number, color = '#c98f55'): string => {
  const shape = n`M${-width} ${-height}L${width} ${-height}L${width * 0.82} -8C${width * 0.8} 4 ${-width * 0.8} 4 ${-width * 0.82} -8Z`;
  // Rows are 13 apart and columns about 18 wide. A basket of 96 by 84 gets 6 rows and 11 columns,
  // 66 strands in one flat list.
  const rows = Math.round(height / 13);
  const columns = Math.round(width / 9);
  const weave = Array.from({ length: rows * columns }, (_, index) => {
    const row = Math.floor(index / columns);
    const column = index % columns;
    const step = (width * 2) / columns;
    // Odd rows move by half a step, like bricks, and so run past the right side, which is why the
    // weave is held within the basket's shape. The narrow gaps let the dark base show through.
    return box(
      -width + column * step + (row % 2 ? step / 2 : 0),
      -height + row * 13,
      step * 0.94,
      11,
      5,
      down(lighter(color, 0.28), color, darker(color, 0.28)),
    );
  }).join('');
  return (
    path(shape, darker(color, 0.45)) +
    within(
      `<path d="${shape}"/>`,
      weave + path(shape, across('#3a103055', '#ffffff22', '#3a103000', '#3a103066')),
    ) +
    box(
      -width - 6,
      -height - 9,
      width * 2 + 12,
      17,
      8,
      down(lighter(color, 0.35), color, darker(color, 0.25)),
    )
  );
};

/**
 * The handle is drawn twice, dark at 13 and light at 7, which leaves a dark edge of 3 on both
 * sides. It goes behind the flowers, and the wicker in front of them.
 */
export const flowerBasket = (look: number): string =>
  shadow(0, 0, 96) +
  line('M-86 -84C-84 -292 84 -292 86 -84', darker('#c98f55', 0.25), 13) +
  line('M-86 -84C-84 -292 84 -292 86 -84', '#dca86c', 7) +
  at(0, -124, dome(look, 19, 92, 54, look === 9 ? 74 : 62)) +
  wicker(96, 84);

export const hatBox = (look: number, world: number): string => {
  // For look 1 and world 301 the box takes colour 302 % 6 = 2 and the ribbon 304 % 6 = 4.
  const color = ['#f4d9dd', '#2f2a3d', '#f2e7d5', '#cfe0d6', '#d9cdf0', '#7a2238'][(world + look) % 6] ?? '';
  const ribbon = ribbons[(world + look + 2) % ribbons.length] ?? '';
  return (
    shadow(0, 0, 88) +
    at(0, -142, dome(look, 17, 78, 42, look === 9 ? 72 : 62)) +
    path(
      'M-86 -116C-60 -94 60 -94 86 -116L86 -14C60 10 -60 10 -86 -14Z',
      across(darker(color, 0.2), lighter(color, 0.25), color, darker(color, 0.28)),
    ) +
    path(
      'M-86 -70C-60 -48 60 -48 86 -70L86 -50C60 -28 -60 -28 -86 -50Z',
      across(darker(ribbon, 0.2), lighter(ribbon, 0.25), darker(ribbon, 0.3)),
    ) +
    at(0, -46, bow(ribbon), 0.8)
  );
};
