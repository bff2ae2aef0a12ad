/*
 * Builds SVG markup for jewellery, for rakhis on a tray and for a wrapped box. A drawing is one
 * string of shapes joined with +, and what comes later lies over what came before, so the order of
 * the terms is the order of the layers. Whole scenes stand on y 0 and rise into negative y, while
 * small parts are drawn around (0, 0) and moved into place with at.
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
  down,
  ellipse,
  glow,
  lighter,
  line,
  n,
  path,
  shadow,
  slant,
  stamp,
} from './paint';
import { kajuKatli, pralines } from './sweets';

const gold = ['#a8702a', '#fbe3a0', '#e0ab4c', '#8f5a20'];
/**
 * The same path is stroked twice, first dark and then light at 45% of the width: a width of 4 gets
 * a highlight of 1.8 with a darker edge on both sides.
 */
const goldLine = (d: string, width: number): string =>
  line(d, '#b07a2e', width) + line(d, '#f8dc94', width * 0.45);

const pearl = (size: number): string => circle(0, 0, size, ball('#ffffff', '#f7eee8', '#c9b3b8'));
const gem = (color: string): string =>
  path('M-16 -8L-8 -18L8 -18L16 -8L0 18Z', slant(lighter(color, 0.6), color, darker(color, 0.35))) +
  path('M-16 -8L16 -8L0 18ZM-8 -18L-5 -8L0 -18L5 -8L8 -18', '#ffffff', 'opacity="0.28"');

/** The neck of a shop window's bust, for chains. */
const bust = (color: string): string =>
  shadow(0, 0, 82) +
  path(
    'M-30 -250C-26 -214 -34 -196 -66 -180C-104 -162 -112 -120 -96 -76C-84 -40 -70 -20 -66 0L66 0C70 -20 84 -40 96 -76C112 -120 104 -162 66 -180C34 -196 26 -214 30 -250C16 -258 -16 -258 -30 -250Z',
    across(darker(color, 0.2), lighter(color, 0.3), color, darker(color, 0.32)),
  );

/**
 * The chain hangs down to y -104 and the pendant's own (0, 0) lands on y -86, so a pendant must
 * reach about 18 units above its middle to touch the chain. The heart's ring at -16 comes to -102.
 */
const necklace = (pendant: string, color: string): string =>
  bust(color) +
  goldLine('M-40 -196C-36 -140 -14 -112 0 -104C14 -112 36 -140 40 -196', 4) +
  at(0, -86, pendant);

/**
 * The content uses the coordinates of the whole box, not its own middle. It comes before the front
 * and the rim, which hide what hangs below y -68: a ring of 116 around y -118 reaches down to -60,
 * so its lowest 8 units seem to sit in the cushion.
 */
const velvetBox = (color: string, content: string): string =>
  shadow(0, 0, 104) +
  path(
    'M-92 -92L92 -92L100 -222C100 -234 94 -238 84 -238L-84 -238C-94 -238 -100 -234 -100 -222Z',
    down(lighter(color, 0.12), color, darker(color, 0.3)),
  ) +
  path('M-80 -98L80 -98L87 -214L-87 -214Z', down('#fffaf4', '#eadfd8')) +
  path('M-92 -96L92 -96L104 -60L-104 -60Z', '#f6eee8') +
  path('M-92 -96L92 -96L104 -60L-104 -60Z', glow('#3a103044', '#3a103011', '#3a103000')) +
  content +
  path(
    'M-106 -64L106 -64L98 -8C96 2 90 4 84 4L-84 4C-90 4 -96 2 -98 -8Z',
    across(darker(color, 0.2), lighter(color, 0.22), color, darker(color, 0.35)),
  ) +
  box(-108, -68, 216, 9, 4, lighter(color, 0.25)) +
  box(-13, -50, 26, 14, 4, across(...gold));

/**
 * Functions rather than finished strings, so the gradients and illustrations of a piece are
 * defined only when it is asked for. With six pieces, look 7 gives the second one again.
 */
const pieces: (() => string)[] = [
  () =>
    necklace(
      art('red-heart', { strength: 0.85 })(0, 10, 52) +
        circle(0, -16, 5, 'none', 'stroke="#d0a04c" stroke-width="2.5"'),
      '#efe4e0',
    ),
  () =>
    velvetBox(
      '#2f4f5c',
      [-40, 40]
        .map(
          (x) =>
            goldLine(n`M${x} -142L${x} -116`, 4) + at(x, -146, gem('#ffffff'), 0.75) + at(x, -94, pearl(21)),
        )
        .join(''),
    ),
  () =>
    shadow(0, 0, 104) +
    path(
      'M-104 -26C-104 -110 104 -110 104 -26C104 12 -104 12 -104 -26Z',
      ball('#5c4a78', '#3d2f58', '#211838'),
    ) +
    goldLine('M-88 -66C-62 -116 62 -116 88 -66', 5) +
    goldLine(
      'M0 -104C-14 -128 -44 -124 -44 -104C-44 -84 -14 -80 0 -104C14 -128 44 -124 44 -104C44 -84 14 -80 0 -104Z',
      8,
    ) +
    at(-44, -104, pearl(5)) +
    at(44, -104, pearl(5)),
  () => velvetBox('#8f2038', art('ring')(0, -118, 116)),
  () => necklace(at(0, 12, circle(0, 0, 27, across(...gold)) + gem('#2fa58a'), 1.1), '#3a3346'),
  () =>
    shadow(0, 0, 100) +
    path(
      'M-96 -60C-96 -112 96 -112 96 -60L96 -16C96 8 -96 8 -96 -16Z',
      ball('#f4e8de', '#dcc8ba', '#a88e86'),
    ) +
    art('watch')(0, -122, 226),
];

/** The order is that of the catalogue's jewellery. */
export const jewel = (look: number): string => pieces[look % pieces.length]?.() ?? '';

/**
 * The first petal points up and each next one turns by 360 / count degrees, 36 for ten. Only the
 * length varies: the side controls stay 13 and 8 units out, so short petals look rounder.
 */
const petals = (color: string, count: number, length: number): string =>
  Array.from({ length: count }, (_, index) =>
    at(
      0,
      0,
      path(
        n`M0 0C-13 ${-length * 0.4} -8 ${-length * 0.85} 0 ${-length}C8 ${-length * 0.85} 13 ${-length * 0.4} 0 0Z`,
        down(lighter(color, 0.45), color, darker(color, 0.25)),
        'stroke="#f8dc94" stroke-width="1.5"',
      ),
      1,
      (index * 360) / count,
    ),
  ).join('');

const beads = (radius: number, count: number, size: number): string =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * Math.PI * 2;
    // The pearls are moved but not turned, so the light stays at the upper left of each.
    return at(Math.cos(angle) * radius, Math.sin(angle) * radius, pearl(size));
  }).join('');

const medals: (() => string)[] = [
  () =>
    circle(0, 0, 50, slant('#f8f8fb', '#c4c4d0', '#8f8f9e')) + art('peacock')(0, 0, 82) + beads(50, 22, 5),
  () =>
    petals('#c62f4a', 10, 48) +
    circle(0, 0, 22, across(...gold)) +
    at(0, 0, gem('#f4577e'), 0.9) +
    beads(50, 20, 6),
  () =>
    beads(46, 16, 5) +
    circle(0, 0, 36, ball('#c07a48', '#8a4a2a', '#4f2418')) +
    line('M-26 -18Q0 -6 26 -18M-34 2Q0 14 34 2M-24 22Q0 30 24 22M0 -35L0 35', '#4f2418', 3, 'opacity="0.7"'),
  () => petals('#e8a52f', 12, 52) + petals('#f4577e', 8, 34) + circle(0, 0, 11, across(...gold)),
  () => circle(0, 0, 52, across(...gold)) + art('nazar-amulet')(0, 0, 94),
  () =>
    path(
      'M0 -52L14 -18L50 -16L22 7L32 42L0 22L-32 42L-22 7L-50 -16L-14 -18Z',
      slant('#5cc0f0', '#2f6fd0', '#23408f'),
      'stroke="#fbd04b" stroke-width="6" stroke-linejoin="round"',
    ) + path('M6 -26L-14 6L-1 6L-7 28L15 -4L2 -4Z', '#fbd04b'),
];

/**
 * There are as many colours as medals, and rakhi picks both with the same look, so a medal keeps
 * its thread. A list of another length would mix the pairs.
 */
const threadColors = ['#c62f4a', '#d8455f', '#e8853c', '#b5336f', '#2f6fb5', '#e8a52f'];

const rose = stamp(
  circle(0, 0, 9, ball('#f2708c', '#c9213f', '#7a0f2a')) + line('M-4 0A4 4 0 0 1 4 0', '#7a0f2a', 1.2),
);

/** A rakhi on a round tray, alone or with sweets; the order is that of the catalogue. */
export const rakhi = (look: number, companion: number): string => {
  const color = threadColors[look % threadColors.length] ?? '';
  const braid = 'M-150 26C-96 -18 -60 10 0 0S96 -26 150 14';
  const bowl = (x: number, fill: string) =>
    at(
      x,
      62,
      ellipse(0, 4, 27, 21, '#3a1030', 'opacity="0.2"') +
        circle(0, 0, 24, slant(...gold)) +
        circle(0, 0, 18, fill),
      0.9,
    );
  // Everything is drawn around the tray's middle and then lifted by 126. The companion lies under
  // the roses, the braid and the medal. Companion 0 adds two bowls, 1 a kajuKatli, 2 four
  // pralines; another number leaves only the roses. The step (index * 5) % 6 picks pralines 0, 5,
  // 4 and 3, so none comes twice.
  return at(
    0,
    -126,
    circle(4, 12, 130, '#3a1030', 'opacity="0.2"') +
      circle(0, 0, 130, slant('#fbe9bb', '#dcab52', '#a8742e')) +
      circle(0, 0, 117, slant('#8f1f3c', '#b5304c', '#7a1632')) +
      Array.from({ length: 24 }, (_, index) =>
        circle(
          Math.cos((index / 12) * Math.PI) * 106,
          Math.sin((index / 12) * Math.PI) * 106,
          3.4,
          '#f4d48c',
        ),
      ).join('') +
      (companion === 1 ? at(0, 66, kajuKatli(), 1.05) : '') +
      (companion === 2
        ? [-44, -15, 15, 44]
            .map((x, index) => pralines[(index * 5) % 6]?.(x, 62 + (index % 3 ? 10 : 0), 0.95))
            .join('')
        : '') +
      (companion === 0 ? bowl(-34, ball('#e04a3c', '#c22a2a')) + bowl(34, ball('#fffdf6', '#f0e4d0')) : '') +
      [-74, 74].map((x) => rose(x, 52, 1.3) + rose(x * 0.86, 70, 1)).join('') +
      line(braid, darker(color, 0.4), 12, 'transform="translate(2 5)" opacity="0.35"') +
      line(braid, color, 10) +
      line(braid, '#f8dc94', 3.4, 'stroke-dasharray="7 7"') +
      at(
        0,
        -8,
        circle(2, 6, 54, '#3a1030', 'opacity="0.28"') + (medals[look % medals.length]?.() ?? ''),
        1.14,
      ) +
      [-64, 64].map((x) => at(x, x < 0 ? 0 : -15, pearl(8))).join(''),
  );
};

/**
 * The lid reaches down to y -126, over the top of the box at -136, so no gap shows between them.
 * It also hides the ribbon there, which is why the ribbon is drawn again on the lid.
 */
export const giftBox = (color: string, ribbon: string): string =>
  shadow(0, 0, 92) +
  box(-82, -136, 164, 138, 7, across(darker(color, 0.16), lighter(color, 0.28), color, darker(color, 0.26))) +
  box(-14, -136, 28, 138, 0, across(darker(ribbon, 0.15), lighter(ribbon, 0.35), darker(ribbon, 0.2))) +
  box(
    -92,
    -164,
    184,
    38,
    7,
    across(darker(color, 0.08), lighter(color, 0.42), lighter(color, 0.08), darker(color, 0.18)),
  ) +
  box(-15, -164, 30, 38, 0, across(darker(ribbon, 0.1), lighter(ribbon, 0.4), darker(ribbon, 0.15))) +
  at(0, -168, bow(ribbon), 1.25);
