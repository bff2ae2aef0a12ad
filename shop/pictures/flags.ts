/*
 * Builds small SVG flags on a canvas of 90 by 60 and hands them out through one lookup function.
 * Most are assembled once, when the module loads, as strings of markup in which later shapes cover
 * earlier ones. The bands, stars and crosses at the top are building blocks for the table, and two
 * entries reuse the whole British flag at half size. A lookup goes through the alias table first,
 * then the flag table, and ends at a globe if neither knows the country.
 */
import { art, at, circle, line, n, path, picture, within } from './paint';

/**
 * Each band is 0.3 thicker than its share, and the next one is painted over that surplus, so no
 * hairline shows between neighbours. Three horizontal bands start at 0, 20 and 40 and are 20.3
 * high.
 */
const stripes = (isUpright: boolean, ...colors: string[]): string =>
  colors
    .map((color, index) => {
      const size = (isUpright ? 90 : 60) / colors.length;
      return isUpright
        ? n`<rect x="${index * size}" width="${size + 0.3}" height="60" fill="${color}"/>`
        : n`<rect y="${index * size}" width="90" height="${size + 0.3}" fill="${color}"/>`;
    })
    .join('');

/**
 * The outline reaches 10 from its middle, so dividing by 10 makes `size` the distance from the
 * middle to a tip.
 */
const star = (x: number, y: number, size: number, color: string): string =>
  at(
    x,
    y,
    path('M0 -10L2.4 -3.1L9.5 -3.1L3.8 1.2L5.9 8.1L0 4L-5.9 8.1L-3.8 1.2L-9.5 -3.1L-2.4 -3.1Z', color),
    size / 10,
  );

/**
 * The order matters: white strokes go under narrower red ones, and the upright cross comes last to
 * cover the middle of the diagonals.
 */
const unionJack = within(
  '<rect width="90" height="60"/>',
  '<rect width="90" height="60" fill="#012169"/>' +
    line('M0 0L90 60M90 0L0 60', '#ffffff', 12) +
    line('M0 0L90 60M90 0L0 60', '#c8102e', 4) +
    line('M45 0L45 60M0 30L90 30', '#ffffff', 20) +
    line('M45 0L45 60M0 30L90 30', '#c8102e', 12),
);

/**
 * 24 spokes at steps of 15 degrees make a full turn. Their length of 8 ends under the ring that
 * the flag draws at radius 8.4.
 */
const spokes = Array.from(
  { length: 24 },
  (_, index) =>
    n`<path d="M0 0L0 -8" stroke="#000080" stroke-width="0.5" transform="rotate(${index * 15})"/>`,
).join('');

/**
 * Shared by two flags. One of them recolours the stars by replacing the text `#ffffff`, so the
 * colour must be spelled the same in both places.
 */
const southernStars = [
  [70, 12],
  [60, 26],
  [80, 24],
  [70, 46],
]
  .map(([x = 0, y = 0]) => star(x, y, 4.5, '#ffffff'))
  .join('');

/**
 * Keys are lower case ids of three letters. In `usa` even stripes are red, and seven of the
 * thirteen come to 32.3, the height of the blue field; star 7 lands in column 1 of row 1, at
 * (10.7, 15.9).
 */
const flags: Record<string, string> = {
  ind:
    stripes(false, '#ff9933', '#ffffff', '#138808') +
    at(45, 30, `<circle r="8.4" fill="none" stroke="#000080" stroke-width="1.3"/>${spokes}`),
  are: `${stripes(false, '#00732f', '#ffffff', '#000000')}<rect width="24" height="60" fill="#ff0000"/>`,
  gbr: unionJack,
  usa:
    stripes(false, ...Array.from({ length: 13 }, (_, index) => (index % 2 ? '#ffffff' : '#b22234'))) +
    '<rect width="40" height="32.3" fill="#3c3b6e"/>' +
    Array.from({ length: 18 }, (_, index) =>
      star(4.5 + (index % 6) * 6.2, 5.5 + Math.floor(index / 6) * 10.4, 2.4, '#ffffff'),
    ).join(''),
  can:
    '<rect width="90" height="60" fill="#ffffff"/><rect width="22" height="60" fill="#d52b1e"/><rect x="68" width="22" height="60" fill="#d52b1e"/>' +
    path(
      'M45 9L48.5 16L53 14L51.5 24L58 19L59.5 23L66 22L63 29L66 31L56 39L57 43L46 41.5L46 51L44 51L44 41.5L33 43L34 39L24 31L27 29L24 22L30.5 23L32 19L38.5 24L37 14L41.5 16Z',
      '#d52b1e',
    ),
  aus: `<rect width="90" height="60" fill="#012169"/><g transform="scale(0.5)">${unionJack}</g>${star(22, 46, 7, '#ffffff')}${southernStars}`,
  nzl: `<rect width="90" height="60" fill="#012169"/><g transform="scale(0.5)">${unionJack}</g>${southernStars.replaceAll('#ffffff', '#cc142b')}`,
  sgp:
    stripes(false, '#ed2939', '#ffffff') +
    circle(20, 15, 10, '#ffffff') +
    circle(24, 15, 9, '#ed2939') +
    [
      [28, 8],
      [23, 12],
      [33, 12],
      [25, 19],
      [31, 19],
    ]
      .map(([x = 0, y = 0]) => star(x, y, 2.6, '#ffffff'))
      .join(''),
  deu: stripes(false, '#000000', '#dd0000', '#ffce00'),
  fra: stripes(true, '#0055a4', '#ffffff', '#ef4135'),
  ita: stripes(true, '#009246', '#ffffff', '#ce2b37'),
  irl: stripes(true, '#169b62', '#ffffff', '#ff883e'),
  nld: stripes(false, '#ae1c28', '#ffffff', '#21468b'),
  qat: '<rect width="90" height="60" fill="#8d1b3d"/><path d="M0 0H26L34 5L26 10L34 15L26 20L34 25L26 30L34 35L26 40L34 45L26 50L34 55L26 60H0Z" fill="#ffffff"/>',
  jpn: `<rect width="90" height="60" fill="#ffffff"/>${circle(45, 30, 18, '#bc002d')}`,
};

/** Two and four letter names that are used beside the country's id. */
const otherNames: Record<string, string> = {
  india: 'ind',
  uae: 'are',
  uk: 'gbr',
  in: 'ind',
  ae: 'are',
  gb: 'gbr',
  us: 'usa',
};

/** White flags would run into a white page. */
const edge =
  '<rect x="1" y="1" width="88" height="58" fill="none" stroke="#000000" stroke-opacity="0.2" stroke-width="2"/>';

/** Three to two, with a globe for countries that have no flag here. */
export const flag = (country: string): string => {
  // An alias wins, as in `uk` to `gbr`; a name without one, such as `fra`, is looked up as it is.
  // Upper case ids match nothing and get the globe.
  const drawn = flags[otherNames[country] ?? country];
  const globe = `<rect width="90" height="60" fill="#e3eef6"/>${art('globe-showing-asia-australia')(45, 30, 46)}`;
  // The edge goes on last so that no flag covers it. Its stroke of 2 is centred 1 inside the
  // border and so ends exactly at the canvas edge.
  return picture(90, 60, (drawn ?? globe) + edge);
};
