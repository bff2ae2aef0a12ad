/*
 * Draws cakes, cupcakes and a pie as SVG text. Except for the pie, a number called `look` picks a
 * recipe of colours and topping, and each shape joins its parts from that recipe. Later text
 * paints over earlier text, so the order in which strings are joined is the order of depth, from
 * the far side to the near one. Each whole cake stands with its foot at about y = 0 and grows
 * towards negative y.
 */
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
  type IllustrationName,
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
 * Each shape takes what it can show: only `tier` draws layers and crumbs, so the heart and the
 * cupcakes leave them out, and the cupcakes ignore the coat too.
 */
interface Icing {
  /** Outside of the cake. */
  coat: string;
  /** What runs down from the top; without it the coat is plain. */
  glaze?: string;
  /** Swirls on the rim. */
  cream: string;
  /** What lies on and between the swirls. */
  topping: (x: number, y: number, size: number, index: number) => string;
  /** Layers show through the coat. */
  layers?: string;
  /** Small things scattered over the coat. */
  crumbs?: string[];
}

/**
 * The index picks the fruit in turn and sets the last argument between -20 and 19, so that
 * neighbours don't look alike: index 1 gives 9, index 2 gives -2 and index 3 gives -13.
 */
const fruit = (...names: IllustrationName[]) => {
  const draw = names.map((name) => art(name));
  return (x: number, y: number, size: number, index: number): string =>
    draw[index % draw.length]?.(x, y, size, ((index * 29) % 40) - 20) ?? '';
};

const truffle = (color: string) => {
  const one = stamp(
    circle(0, 0, 15, ball(lighter(color, 0.4), color, darker(color, 0.5))) +
      line('M-9 -4Q-2 -9 4 -3T12 -2', lighter(color, 0.3), 1.6, 'opacity="0.7"'),
  );
  // The truffle is 30 wide as drawn, so dividing by 32 turns the wanted size into a scale that
  // leaves it slightly smaller than asked.
  return (x: number, y: number, size: number): string => one(x, y, size / 32);
};

const berry = (color: string) => {
  const one = stamp(
    circle(0, 0, 14, ball(lighter(color, 0.45), color, darker(color, 0.45))) +
      circle(2, -4, 4, darker(color, 0.5), 'opacity="0.6"'),
  );
  // One topping is a pair of berries, the second a little smaller, to the right and lower. It
  // comes last and so overlaps the first.
  return (x: number, y: number, size: number, index: number): string =>
    one(x, y, size / 38, index * 70) + one(x + size * 0.3, y + size * 0.12, size / 42, index * 50);
};

const wedge = (color: string, rind: string) => {
  const one = stamp(
    path('M-15 9C-14 -10 14 -10 15 9L0 14Z', down(lighter(color, 0.35), color, darker(color, 0.12))) +
      line('M-15 9C-14 -10 14 -10 15 9', rind, 2.4) +
      line('M0 12L0 -3M-3 12L-9 1M3 12L9 1', darker(color, 0.2), 1, 'opacity="0.5"'),
  );
  return (x: number, y: number, size: number, index: number): string =>
    one(x, y, size / 28, ((index * 31) % 30) - 15);
};

const thinCandle = (color: string) =>
  stamp(
    ellipse(0, -34, 17, 20, glow('#ffd98088', '#ffd98000')) +
      path('M0 -48C7 -38 6 -28 0 -28C-6 -28 -7 -38 0 -48Z', down('#fff3a8', '#ffb02e', '#f4672a')) +
      line('M0 -28L0 -23', '#5a3a34', 1.4) +
      box(-3.4, -24, 6.8, 40, 2, across(lighter(color, 0.5), color, darker(color, 0.2))) +
      line('M-3 -12L3 -16M-3 -2L3 -6M-3 8L3 4', '#ffffff', 1.8, 'opacity="0.8"'),
  );
const candles = ['#f4577e', '#4cb9e8', '#fbc93a', '#8a6bd8', '#5fc28a'].map(thinCandle);
/**
 * Five colours take turns, so five candles with consecutive indexes all differ.
 */
const candle = (x: number, y: number, size: number, index: number): string =>
  candles[index % candles.length]?.(x, y, size / 44) ?? '';

const bean = stamp(
  ellipse(0, 0, 8, 11, ball('#8a5a42', '#4f2c20', '#2a1412')) + line('M0 -9Q4 0 0 9', '#2a1412', 2),
);

const sprinkleColors = ['#f4577e', '#4cb9e8', '#fbc93a', '#7ed07a', '#b07be0'];

/** The order is that of the catalogue's flavours; after them a pie. */
const icings: Icing[] = [
  { coat: '#6b3a2a', glaze: '#3b1b17', cream: '#7c4632', topping: truffle('#57291f') },
  { coat: '#fbc3cf', glaze: '#f2738f', cream: '#fff4f1', topping: fruit('strawberry') },
  {
    coat: '#fdf3ec',
    cream: '#fffaf6',
    topping: fruit('cherries'),
    crumbs: ['#4a241c', '#5e3226', '#38170f'],
  },
  { coat: '#fff0b8', glaze: '#fbd04b', cream: '#fffbee', topping: wedge('#fbd23c', '#c98a2a') },
  { coat: '#fdf4ef', cream: '#fffaf7', topping: truffle('#a8192e'), layers: '#a3192f' },
  {
    coat: '#f6d9a4',
    glaze: '#c97a2b',
    cream: '#fff1d8',
    topping: truffle('#d1913f'),
    crumbs: ['#b9711f', '#e7b467'],
  },
  { coat: '#f4ecf7', glaze: '#6b4bb8', cream: '#fdfaff', topping: berry('#5563c9') },
  { coat: '#ffe2a6', glaze: '#ff9f2e', cream: '#fffaf0', topping: wedge('#ffa62b', '#ffc861') },
  { coat: '#fff6e6', glaze: '#fdb9cd', cream: '#fffdf8', topping: candle, crumbs: sprinkleColors },
  { coat: '#d9a877', glaze: '#5a2e20', cream: '#f0d3b0', topping: truffle('#b9793f') },
  {
    coat: '#c69a78',
    glaze: '#4d2a22',
    cream: '#ecd8c4',
    topping: (x, y, size, index) => bean(x, y, size / 26, index * 55),
  },
  {
    coat: '#fffaf3',
    cream: '#ffffff',
    topping: fruit('strawberry', 'kiwi-fruit', 'blueberries', 'tangerine'),
  },
];

/**
 * Three blobs from wide to narrow, the lowest first, so that each one covers the upper edge of the
 * one below. The last ends in the tip at y = -26.
 */
const swirl = (color: string) =>
  stamp(
    path(
      'M-17 6C-22 -6 22 -6 17 6C12 14 -12 14 -17 6Z',
      ball(lighter(color, 0.6), color, darker(color, 0.22)),
    ) +
      path(
        'M-13 -1C-16 -12 16 -12 13 -1C9 5 -9 5 -13 -1Z',
        ball(lighter(color, 0.7), color, darker(color, 0.18)),
      ) +
      path(
        'M-8 -8C-9 -16 0 -18 3 -26C7 -18 9 -14 8 -8C5 -3 -5 -3 -8 -8Z',
        ball('#ffffff', color, darker(color, 0.16)),
      ),
  );

/** Glaze over the top that runs down the front in drops. */
const runningGlaze = (rx: number, ry: number, color: string, seed: number): string => {
  // An odd number, so that the edge both begins and ends with a hanging drop.
  const parts = 17;
  const edge = Array.from({ length: parts }, (_, index) => {
    // The angle goes from half a turn down to zero, which leads along the front rim from left to
    // right. Equal steps of the angle give narrower pieces towards the sides, as on a round wall.
    const from = Math.PI * (1 - index / parts);
    const to = Math.PI * (1 - (index + 1) / parts);
    const [x0, x1] = [Math.cos(from) * rx, Math.cos(to) * rx];
    const base = ry * Math.sin((from + to) / 2);
    const half = (x1 - x0) / 2;
    const drop = index % 2 === 0 ? 12 + ((index * 13 + seed * 7) % 26) : 5;
    // The radius is half the piece's width, which makes each arc a half circle. Going left to
    // right, sweep 0 bulges downwards into a drop and sweep 1 upwards into the gap between two
    // drops.
    return n`L${x0} ${base + drop}A${half} ${half} 0 0 ${index % 2 === 0 ? 0 : 1} ${x1} ${base + drop}`;
  }).join('');
  // The closing arc returns along the far rim, so the glaze covers the whole top as well as the
  // drops.
  return path(
    n`M${-rx} 0${edge}L${rx} 0A${rx} ${ry} 0 0 0 ${-rx} 0Z`,
    across(darker(color, 0.25), lighter(color, 0.16), color, darker(color, 0.3)),
  );
};

const crumbsOver = (colors: string[], rx: number, ry: number, height: number): string =>
  Array.from({ length: 110 }, (_, index) => {
    // The sine of an angle spreads the crumbs as on a round wall: a lot of 0.5 gives 0, the
    // middle, and crumbs crowd towards the sides. The root below is the matching cosine, which
    // lowers those in the middle by up to `ry`.
    const side = Math.sin((lot(index) - 0.5) * 3);
    // The offsets 300 and 600 exceed the 110 crumbs, so place, height and turn never use the same
    // lot. Squaring pulls crumbs down: 0.5 leaves one at 0.25 * 0.8 = 0.2 of the height above the
    // foot.
    const up = lot(index + 300);
    // Most lie at the foot of the cake.
    const y = height - up * up * height * 0.8 + Math.sqrt(1 - side * side) * ry;
    return n`<rect x="${side * rx - 3}" y="${y - 3}" width="8" height="3" rx="1.5" fill="${colors[index % colors.length] ?? ''}" transform="rotate(${lot(index + 600) * 180} ${side * rx} ${y})"/>`;
  }).join('');

/** A round tier; (0, 0) is the middle of its top. */
const tier = (icing: Icing, rx: number, height: number, look: number): string => {
  const ry = rx * 0.3;
  // Only the front wall: down the left, along the near edge of the foot, up the right and back
  // along the near edge of the top.
  const side = n`M${-rx} 0L${-rx} ${height}A${rx} ${ry} 0 0 0 ${rx} ${height}L${rx} 0A${rx} ${ry} 0 0 1 ${-rx} 0Z`;
  const { coat } = icing;
  // Each band is 0.18 of the height. On a wall of 92 the first goes from about 14.7 to 31.3, and
  // the last ends at 82.8.
  const bands = icing.layers
    ? [0.16, 0.44, 0.72]
        .map((place) =>
          path(
            n`M${-rx} ${height * place}A${rx} ${ry} 0 0 0 ${rx} ${height * place}L${rx} ${height * (place + 0.18)}A${rx} ${ry} 0 0 1 ${-rx} ${height * (place + 0.18)}Z`,
            icing.layers ?? '',
            'opacity="0.92"',
          ),
        )
        .join('')
    : '';
  // The shade comes after bands and crumbs so that it darkens them too. The top then covers the
  // upper edge of the wall, and the glaze must follow both because it runs from one onto the
  // other.
  return (
    path(side, across(darker(coat, 0.14), lighter(coat, 0.4), coat, darker(coat, 0.2))) +
    within(
      `<path d="${side}"/>`,
      bands +
        (icing.crumbs ? crumbsOver(icing.crumbs, rx, ry, height) : '') +
        path(side, across('#3a103030', '#ffffff22', '#3a103000', '#3a103048')),
    ) +
    ellipse(0, 0, rx, ry, slant(lighter(coat, 0.55), coat, darker(coat, 0.08))) +
    (icing.glaze ? runningGlaze(rx, ry, icing.glaze, look) : '') +
    ellipse(-rx * 0.2, -ry * 0.2, rx * 0.62, ry * 0.5, glow('#ffffff66', '#ffffff22', '#ffffff00'))
  );
};

/** Swirls around the rim with the topping between them, and a heap of it in the middle. */
const dressing = (icing: Icing, rx: number, size: number, look: number): string => {
  // The same flattening as in `tier`; if they differ, the swirls leave the rim.
  const ry = rx * 0.3;
  const cream = swirl(icing.cream);
  // Smaller swirls need more of them: a radius of 98 with size 27 gives 588 / 54, rounded to 11.
  // There are never fewer than six.
  const count = Math.max(6, Math.round((rx * 6) / (size * 2)));
  // Entry 8 of `icings` is the one topped with candles. The heart and the cupcakes test for the
  // same number, so moving that entry means changing all of them.
  const isCandles = look === 8;
  // Sorting by y paints the far swirls first. Each keeps the index it had around the rim, so that
  // every other one still gets a topping after the sort.
  const rim = Array.from({ length: count }, (_, index) => {
    const angle = ((index + 0.5) / count) * Math.PI * 2 - Math.PI / 2;
    return { x: Math.cos(angle) * rx * 0.8, y: Math.sin(angle) * ry * 0.78, index };
  }).sort((one, other) => one.y - other.y);
  const draw = ({ x, y, index }: { x: number; y: number; index: number }) =>
    cream(x, y - 6, size / 30) +
    (isCandles || index % 2 ? '' : icing.topping(x, y - size * 0.85, size * 0.95, index));
  const back = rim.filter(({ y }) => y < 0);
  const front = rim.filter(({ y }) => y >= 0);
  // The heap is painted between the far and the near swirls, so it stands among them. The five
  // candles get fixed size 46, and the middle one comes last and lowest: with size 27 it is at
  // about -12, the outer two near -20.
  const heap = isCandles
    ? [-0.5, 0.5, -0.25, 0.25, 0]
        .map((place, index) => icing.topping(rx * place, size * (0.3 * (index / 4) - 0.75), 46, index))
        .join('')
    : [
        [-0.26, -0.5],
        [0.24, -0.55],
        [0, -0.95],
        [-0.1, -0.15],
        [0.3, -0.1],
      ]
        .map(([x = 0, y = 0], index) => icing.topping(rx * x, size * y, size * 1.25, index + 1))
        .join('');
  return back.map(draw).join('') + heap + front.map(draw).join('');
};

/**
 * The point (0, 0) is the foot of the stand, and the plate's upper face is at -41. What stands on
 * it must be moved up by its caller.
 */
const stand = (width: number): string =>
  shadow(0, 0, width * 0.55) +
  path(
    n`M-14 -34C-12 -18 -22 -8 ${-width * 0.42} -3C${-width * 0.3} 6 ${width * 0.3} 6 ${width * 0.42} -3C22 -8 12 -18 14 -34Z`,
    across('#cfc4cc', '#ffffff', '#f0e8ea', '#b9adb8'),
  ) +
  ellipse(0, -36, width, width * 0.27, across('#c9bdc6', '#f8f3f3', '#d8ccd2', '#ae9fae')) +
  ellipse(0, -41, width, width * 0.27, slant('#ffffff', '#f3ecee', '#d9ced6')) +
  ellipse(0, -40, width * 0.86, width * 0.22, glow('#3a103066', '#3a103040', '#3a103000'));

/**
 * Looks beyond the list start over: with twelve entries, 12 gives the first and 13 the second. The
 * look must be a whole number, zero or more.
 */
const icingOf = (look: number): Icing => icings[look % icings.length] as Icing;

/**
 * The tier hangs down from its top, so -142 and the height of 92 put its foot at -50. Change one
 * with the other.
 */
export const roundCake = (look: number): string =>
  stand(122) +
  at(0, -142, tier(icingOf(look), 98, 92, look)) +
  at(0, -142, dressing(icingOf(look), 98, 27, look));

/**
 * The lower tier also ends at -50, from -118 + 68. Its dressing is cream alone, with look 0 to
 * avoid the candle layout, since the upper tier covers the middle. That tier is painted afterwards
 * and hides the swirls behind it. `look + 3` alters only the length of its glaze drops, not its
 * colours.
 */
export const tieredCake = (look: number): string =>
  stand(126) +
  at(0, -118, tier(icingOf(look), 102, 68, look)) +
  at(0, -118, dressing({ ...icingOf(look), topping: () => '' }, 108, 18, 0)) +
  at(0, -192, tier(icingOf(look), 62, 70, look + 3)) +
  at(0, -192, dressing(icingOf(look), 62, 22, look));

/** A heart that lies on the table. */
const heart = (scale: number): string =>
  n`M0 ${40 * scale}C${-30 * scale} ${25 * scale} ${-106 * scale} ${4 * scale} ${-100 * scale} ${-27 * scale}C${-95 * scale} ${-58 * scale} ${-22 * scale} ${-56 * scale} 0 ${-25 * scale}C${22 * scale} ${-56 * scale} ${95 * scale} ${-58 * scale} ${100 * scale} ${-27 * scale}C${106 * scale} ${4 * scale} ${30 * scale} ${25 * scale} 0 ${40 * scale}Z`;

export const heartCake = (look: number): string => {
  const icing = icingOf(look);
  const { coat } = icing;
  const slice = stamp(
    path(heart(1.06), across(darker(coat, 0.2), lighter(coat, 0.35), coat, darker(coat, 0.26))),
  );
  const top = icing.glaze ?? coat;
  const cream = swirl(icing.cream);
  // Along the outline of the heart, the far side first.
  const rim = Array.from({ length: 22 }, (_, index) => {
    // A heart curve, scaled to lie just inside `heart(1.06)`: at half a turn the formula gives y =
    // -17, which becomes 37.2, while the outline's tip is at 42.4. Changing the outline's scale
    // means changing 5.7 and 2.6 too.
    const angle = ((index + 0.5) / 22) * Math.PI * 2;
    const x = 16 * Math.sin(angle) ** 3;
    const y = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle);
    return { x: x * 5.7, y: -y * 2.6 - 7, index };
  }).sort((one, other) => one.y - other.y);
  const middle = [
    [-48, -22],
    [48, -22],
    [-24, -10],
    [24, -10],
    [0, 4],
  ];
  // The side is a pile of 32 flat hearts, each 2 higher, from -62 to -124, and the top lies on
  // them at -126. Swirls beyond y = -10 come before the topping and the others after it, as in
  // `dressing`.
  return (
    stand(126) +
    Array.from({ length: 32 }, (_, index) => slice(0, -62 - index * 2)).join('') +
    at(
      0,
      -126,
      path(heart(1.06), slant(lighter(top, 0.35), top, darker(top, 0.12))) +
        path(heart(0.8), glow('#ffffff44', '#ffffff11', '#ffffff00')) +
        rim
          .filter(({ y }) => y < -10)
          .map(({ x, y }) => cream(x, y, 0.72))
          .join('') +
        middle
          .map(([x = 0, y = 0], index) =>
            icing.topping(x, y - (look === 8 ? 18 : 10), look === 8 ? 44 : 33, index),
          )
          .join('') +
        rim
          .filter(({ y }) => y >= -10)
          .map(({ x, y }) => cream(x, y, 0.72))
          .join(''),
    )
  );
};

const cupcake = (look: number, wrapper: string): string => {
  const icing = icingOf(look);
  // The cream takes a lighter shade of the glaze. Look 5 keeps its own cream despite having a
  // glaze, as do looks without one. Look 0 and those above 8 are lightened less.
  const cream =
    icing.glaze && look !== 5 ? lighter(icing.glaze, look === 0 || look > 8 ? 0.18 : 0.3) : icing.cream;
  const tierOf = (y: number, width: number, height: number) =>
    path(
      n`M${-width} ${y}C${-width * 1.18} ${y - height} ${width * 1.18} ${y - height} ${width} ${y}C${width * 0.7} ${y + height * 0.55} ${-width * 0.7} ${y + height * 0.55} ${-width} ${y}Z`,
      ball(lighter(cream, 0.55), cream, darker(cream, 0.26)),
    );
  // The wrapper's first digit serves as the topping's index, so that cupcakes side by side differ:
  // with look 8 the wrappers begin with f, c and b, and 102, 99 and 98 pick three different
  // candles.
  return (
    shadow(0, 0, 40) +
    path(
      'M-50 -58L50 -58L36 -2C20 6 -20 6 -36 -2Z',
      across(darker(wrapper, 0.2), lighter(wrapper, 0.4), wrapper, darker(wrapper, 0.28)),
    ) +
    line(
      'M-34 -54L-26 0M-17 -54L-13 3M0 -54L0 4M17 -54L13 3M34 -54L26 0',
      darker(wrapper, 0.3),
      1.6,
      'opacity="0.4"',
    ) +
    tierOf(-62, 56, 26) +
    tierOf(-80, 43, 24) +
    tierOf(-97, 29, 21) +
    tierOf(-112, 15, 17) +
    Array.from({ length: 14 }, (_, index) =>
      circle(
        ((index * 41) % 84) - 42,
        -66 - ((index * 17) % 30),
        2.2,
        sprinkleColors[index % 5] ?? '',
        'opacity="0.9"',
      ),
    ).join('') +
    icing.topping(0, look === 8 ? -134 : -128, look === 8 ? 40 : 32, wrapper.charCodeAt(1))
  );
};

const wrappers = ['#f2b8c6', '#b9dcea', '#f6d98f', '#c9b6ea', '#bfe0c0', '#d99a72'];

/**
 * The two at the back are smaller, higher and painted first. The offsets 0, 1 and 2 give three
 * different wrappers, also when they wrap around: look 5 takes entries 5, 0 and 1. The 6 must
 * match the length of `wrappers`.
 */
export const cupcakes = (look: number): string =>
  at(-70, -26, cupcake(look, wrappers[(look + 1) % 6] ?? ''), 0.92) +
  at(72, -26, cupcake(look, wrappers[(look + 2) % 6] ?? ''), 0.92) +
  at(0, 0, cupcake(look, wrappers[look % 6] ?? ''), 1.2);

/** A small cake in its open lunch box. */
export const bentoCake = (look: number): string => {
  const icing = icingOf(look);
  const kraft = '#d9ac7c';
  // Lid, dark inside, cake and then the front of the box: painted last, the front hides the foot
  // of the cake, which reaches down to about -33.
  return (
    shadow(0, 0, 116) +
    path(
      'M-104 -84L104 -84L122 -214C122 -224 116 -228 108 -228L-108 -228C-116 -228 -122 -224 -122 -214Z',
      down(lighter(kraft, 0.32), kraft, darker(kraft, 0.12)),
    ) +
    path('M-94 -92L94 -92L108 -214L-108 -214Z', down(lighter(kraft, 0.5), lighter(kraft, 0.18))) +
    path('M-104 -84L104 -84L122 -52L-122 -52Z', darker(kraft, 0.3)) +
    at(0, -122, tier(icing, 78, 66, look)) +
    at(0, -122, dressing(icing, 78, 20, look)) +
    path(
      'M-126 -58L126 -58L110 -6C108 2 104 4 98 4L-98 4C-104 4 -108 2 -110 -6Z',
      down(lighter(kraft, 0.28), kraft, darker(kraft, 0.18)),
    ) +
    box(-128, -64, 256, 10, 5, lighter(kraft, 0.42)) +
    path(
      'M0 -22C-8 -38 -26 -30 -16 -18C-12 -13 -4 -9 0 -5C4 -9 12 -13 16 -18C26 -30 8 -38 0 -22Z',
      darker(kraft, 0.35),
      'opacity="0.55"',
    )
  );
};

/**
 * The strips of the lattice run past the filling on both sides, so the ellipse given to `within`
 * must stay the same as the filling's. The beads of crust come afterwards and cover the edge where
 * the strips end.
 */
export const pie = (): string =>
  stand(122) +
  path(
    'M-104 -62L104 -62L88 -40C60 -24 -60 -24 -88 -40Z',
    across('#b9b0b8', '#f4f0f2', '#cfc6cc', '#a79ca8'),
  ) +
  ellipse(0, -64, 108, 31, slant('#f3b765', '#d98a3a', '#b1622a')) +
  ellipse(0, -67, 90, 24, '#a8432a') +
  within(
    '<ellipse cx="0" cy="-67" rx="90" ry="24"/>',
    [-72, -36, 0, 36, 72]
      .map(
        (x) =>
          line(n`M${x - 50} -95L${x + 50} -39M${x + 50} -95L${x - 50} -39`, '#e9a552', 9) +
          line(n`M${x - 50} -97L${x + 50} -41`, '#f8cf8a', 3),
      )
      .join(''),
  ) +
  Array.from({ length: 26 }, (_, index) => {
    // 26 beads in equal steps around the full ellipse, starting at the right.
    const angle = (index / 26) * Math.PI * 2;
    return ellipse(
      Math.cos(angle) * 100,
      -65 + Math.sin(angle) * 28,
      13,
      8,
      ball('#fbd592', '#e09a48', '#b4662c'),
    );
  }).join('') +
  [
    'M-30 -104Q-44 -126 -30 -146T-30 -186',
    'M0 -108Q-14 -132 0 -156T0 -204',
    'M30 -104Q16 -126 30 -146T30 -186',
  ]
    .map((steam) => line(steam, '#ffffff', 7, 'opacity="0.45"'))
    .join('');
