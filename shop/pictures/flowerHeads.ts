/*
 * Draws single flower heads as SVG markup, from flat shapes with gradients laid over one another
 * from the back to the front. Most flowers make one petal pointing upwards and repeat it around
 * the middle, while the carnation uses jagged discs, the hydrangea scatters small florets and the
 * tulip is seen from the side. The exported lists hold functions, so a head is drawn only when
 * someone calls for it. Positions in the main list carry meaning: flowers.ts treats 5, 7 and 9
 * specially, so reordering it changes more than the pictures' order.
 */
import { ball, circle, darker, down, ellipse, glow, lighter, line, mix, n, path, stamp } from './paint';

/** A petal that points upwards from (0, 0). */
export const petal = (length: number, width: number, point = 0.5): string =>
  n`M0 0C${-width} ${-length * 0.3} ${-width * (1.15 - point * 0.4)} ${-length * 0.92} 0 ${-length}C${width * (1.15 - point * 0.4)} ${-length * 0.92} ${width} ${-length * 0.3} 0 0Z`;

/**
 * Copies are spread evenly over a full turn, with `start` in degrees: three copies from 60 stand
 * at 60, 180 and 300. Each copy lies over the one before it, and the last also overlaps the first.
 */
const around = (count: number, draw: (index: number) => string, start = 0): string =>
  Array.from(
    { length: count },
    (_, index) => n`<g transform="rotate(${start + (index * 360) / count})">${draw(index)}</g>`,
  ).join('');

/** Flower heads seen from above, about 100 wide, their middle at (0, 0). */
const rose = (color: string): string => {
  // `distance` lifts each petal off the middle before the rotation, and `shade` from 0 upwards
  // moves its colours towards the darker tone. The outer ring reaches 24 + 26 * 0.88, about 47,
  // from the middle.
  const ring = (count: number, distance: number, radius: number, shade: number, start: number) =>
    around(
      count,
      () =>
        ellipse(
          0,
          -distance,
          radius,
          radius * 0.88,
          down(
            lighter(mix(color, darker(color), shade), 0.3),
            mix(color, darker(color), shade),
            darker(color, 0.35 + shade / 3),
          ),
          `stroke="${lighter(color, 0.35)}" stroke-opacity="0.35" stroke-width="1"`,
        ),
      start,
    );
  // Rings run from the outside in, each smaller, darker and on top of the last. The second starts
  // at 36 degrees, half of the first one's 72 degree step, so its petals cover the gaps.
  return (
    circle(0, 0, 44, darker(color, 0.35)) +
    ring(5, 24, 26, 0, 0) +
    ring(5, 16, 22, 0.08, 36) +
    ring(4, 9, 17, 0.16, 10) +
    circle(0, -1, 13, ball(lighter(color, 0.2), color, darker(color, 0.4))) +
    line('M-7 -1A7 7 0 0 1 6 -5M8 0A8 8 0 0 1 -4 7M-3 1A3.5 3.5 0 0 1 4 1', darker(color, 0.5), 1.8)
  );
};

const gerbera = (color: string, heart: string): string => {
  // A `point` of 0 keeps the upper curve handles wide, at 1.15 times the width, which gives a
  // blunt tip; 1 pulls them in to 0.75.
  const one = path(petal(48, 8, 0), down(lighter(color, 0.2), color, darker(color, 0.25)));
  const inner = path(petal(34, 7, 0), down(lighter(color, 0.35), color, darker(color, 0.2)));
  // The inner petals are shorter and fewer, 14 against 18, so the two layers do not line up and
  // the long ones stay visible between them.
  return (
    around(18, () => one) +
    around(14, () => inner, 12) +
    circle(0, 0, 14, ball(lighter(heart, 0.2), heart, darker(heart, 0.5))) +
    around(14, () => circle(0, -10, 1.8, lighter(heart, 0.45)))
  );
};

const sunflower = (): string => {
  const one = path(petal(50, 11, 1), down('#ffd94a', '#ffb81c', '#e07a10'));
  // 17 petals stand about 21.2 degrees apart, so turning the second layer by 10.5 puts it over the
  // gaps of the first.
  return (
    around(17, () => one) +
    around(17, () => one, 10.5) +
    circle(0, 0, 22, ball('#8a5530', '#5d3420', '#331a18')) +
    around(20, () => circle(0, -17, 1.6, '#b98045')) +
    around(12, () => circle(0, -10, 1.5, '#a06a3a'))
  );
};

const lily = (): string => {
  const one =
    path(petal(56, 19, 1), down('#ffffff', '#fffaf2', '#d9e3a8')) + line('M0 -6L0 -46', '#e8dcc8', 1.4);
  // Two sets of three petals make six, the second set lying on top. The stamens start at 28
  // degrees, close to the middle between two petals.
  return (
    around(3, () => one) +
    around(3, () => one, 60) +
    circle(0, 0, 7, glow('#b8cf6a', '#dbe7b400')) +
    around(6, () => line('M0 0Q3 -12 1 -22', '#cfe09a', 1.6) + ellipse(1, -23, 4, 2, '#c9622a'), 28)
  );
};

const orchid = (color: string): string => {
  const narrow = path(petal(46, 15, 0.4), down(lighter(color, 0.45), color, darker(color, 0.15)));
  const wide = path(petal(46, 30, 0), down(lighter(color, 0.4), color, darker(color, 0.1)));
  // The two wide petals are turned by hand because 70 degrees to each side is not an even division
  // of the circle. They cover the narrow ones, and the lip covers where they all meet.
  return (
    around(3, () => narrow) +
    `<g transform="rotate(70)">${wide}</g><g transform="rotate(-70)">${wide}</g>` +
    path('M0 -6C-14 2 -12 20 0 24C12 20 14 2 0 -6Z', down(darker(color, 0.55), darker(color, 0.25))) +
    circle(0, -2, 5, '#fff3b8')
  );
};

/**
 * Each frill is a zigzag disc that hides the middle of the one below and leaves its rim showing.
 * Alternating darker and lighter tones keep those rims apart.
 */
const carnation = (color: string): string => {
  const frill = (radius: number, waves: number, shade: string) => {
    // Two points per wave: even ones sit at 0.82 of the radius, odd ones at the full radius. With
    // 17 waves that is 34 points, about 10.6 degrees apart.
    const points = Array.from({ length: waves * 2 }, (_, index) => {
      const angle = (index * Math.PI) / waves;
      const reach = index % 2 ? radius : radius * 0.82;
      return n`${Math.cos(angle) * reach} ${Math.sin(angle) * reach}`;
    });
    // The outline in the fill's own colour rounds off the teeth and adds 2 to the radius.
    return path(`M${points.join('L')}Z`, shade, `stroke="${shade}" stroke-width="4" stroke-linejoin="round"`);
  };
  return (
    frill(44, 17, darker(color, 0.16)) +
    frill(39, 15, color) +
    frill(31, 13, darker(color, 0.1)) +
    frill(26, 11, lighter(color, 0.3)) +
    frill(17, 9, darker(color, 0.14)) +
    frill(12, 7, lighter(color, 0.4)) +
    circle(0, 0, 4, darker(color, 0.2))
  );
};

const hydrangea = (color: string): string => {
  // Prepared once per head and then placed many times, so the petals are not worked out again for
  // every floret.
  const floret = stamp(
    around(4, () => path(petal(11, 8, 0), down(lighter(color, 0.5), color))) + circle(0, 0, 1.8, '#fdf8d0'),
  );
  const deep = stamp(
    around(4, () => path(petal(11, 8, 0), down(color, darker(color, 0.3)))) +
      circle(0, 0, 1.6, lighter(color, 0.5)),
  );
  return (
    circle(0, 0, 42, darker(color, 0.35)) +
    Array.from({ length: 34 }, (_, index) => {
      // The first floret lies at 40 and the last at about 6.9, so the middle ends up on top. The
      // square root spreads them evenly over the area; a linear step would crowd the middle.
      const reach = 40 * Math.sqrt(1 - index / 34);
      // 2.4 radians is about 137.5 degrees, an angle at which successive florets do not fall into
      // visible rows.
      const angle = index * 2.4;
      // The first 12 are the outermost, from 40 down to about 32.9, so the darker florets form the
      // rim.
      const draw = index < 12 ? deep : floret;
      return draw(Math.cos(angle) * reach, Math.sin(angle) * reach, 1.05, index * 33);
    }).join('')
  );
};

/** From the side: a cup of three petals. */
const tulip = (color: string): string =>
  path(
    'M-20 8C-36 -14 -28 -38 -20 -48C-8 -36 -4 -20 -4 4Z',
    down(lighter(color, 0.25), color, darker(color, 0.2)),
  ) +
  path('M20 8C36 -14 28 -38 20 -48C8 -36 4 -20 4 4Z', down(lighter(color, 0.15), color, darker(color, 0.3))) +
  path(
    'M0 14C-30 10 -26 -26 0 -54C26 -26 30 10 0 14Z',
    down(lighter(color, 0.4), color, darker(color, 0.12)),
  ) +
  line('M0 -40Q3 -14 0 6', lighter(color, 0.45), 1.2, 'opacity="0.6"');

/** The order is that of the catalogue's flowers. */
export const flowerHeads: (() => string)[] = [
  () => rose('#d3122f'),
  () => rose('#f591ab'),
  () => rose('#fbc22d'),
  lily,
  sunflower,
  () => tulip('#ee5c97'),
  () => orchid('#b45bd6'),
  () => gerbera('#fb6f3c', '#6b2a2a'),
  () => carnation('#fbeef0'),
  () => hydrangea('#6f9df0'),
];

/** Gerberas come in all colours at once. */
export const gerberas = ['#fb5a6a', '#fd9a35', '#fbcf3d', '#f47fc0', '#fdf3ee'].map(
  (color) => () => gerbera(color, color === '#fdf3ee' ? '#e0a030' : '#6b2a2a'),
);
