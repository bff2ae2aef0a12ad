/*
 * Draws people and holiday photos as pieces of SVG text, each laid out around a point of its own
 * so that callers can place and scale it. A number picks cloth, face and sky by remainder, so
 * there is no upper limit to it. The photo sets one person or two neighbours before sky and
 * ground.
 */
import { art, circle, darker, down, ellipse, type IllustrationName, lighter, path, within } from './paint';

const faces: IllustrationName[] = [
  'woman-medium',
  'man-medium',
  'old-woman-medium',
  'man-beard-medium',
  'girl-medium',
  'man-wearing-turban-medium',
];
const clothes = ['#e2728f', '#4f86b8', '#8a6bc0', '#3f8f74', '#f0a93c', '#c9504a', '#5c6bc0', '#d98b5c'];

/** Head and shoulders, about 100 wide; the chest ends at (0, 50). */
export const person = (index: number): string => {
  // Eight cloths and six faces repeat together only after 24: person 6 has the first face again,
  // but the seventh cloth.
  const cloth = clothes[index % clothes.length] ?? '';
  return (
    path(
      'M-52 56C-52 24 -30 18 -12 14L12 14C30 18 52 24 52 56Z',
      down(lighter(cloth, 0.25), cloth, darker(cloth, 0.2)),
    ) + art(faces[index % faces.length] ?? 'woman-medium')(0, -12, 70)
  );
};

const skies = [
  ['#bfe3f2', '#fbe7cf'],
  ['#fcd9c4', '#f7b4b8'],
  ['#cfe8d2', '#f4f0cf'],
  ['#d9d2f2', '#fbd9e6'],
];

/** A holiday photo as printed on mugs and in frames: 100 by 100 around (0, 0). */
export const snapshot = (index: number, people = 2): string => {
  const [high = '', low = ''] = skies[index % skies.length] ?? [];
  // The ground ellipses reach past the square, the left one from -84 to 36, so everything is cut
  // to it.
  return within(
    '<rect x="-50" y="-50" width="100" height="100"/>',
    `<rect x="-50" y="-50" width="100" height="100" fill="${down(high, low)}"/>` +
      circle(26, -26, 11, '#fff6d8') +
      ellipse(-24, 52, 60, 32, '#8fbf8a') +
      ellipse(34, 56, 56, 28, '#6fa878') +
      (people === 1
        ? `<g transform="translate(0 12) scale(0.86)">${person(index)}</g>`
        : `<g transform="translate(-19 14) scale(0.66)">${person(index)}</g><g transform="translate(20 18) scale(0.66)">${person(index + 1)}</g>`),
  );
};
