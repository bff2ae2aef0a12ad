/*
 * Draws soft toys as pieces of SVG text, each standing on the point 0, 0 and reaching up into
 * negative y. Some are a whole illustration over a shadow, others a body that plush builds from
 * ellipses under a borrowed head. The drawings sit in a table of functions, so a toy is only
 * painted when its look is asked for.
 */
import { bow } from './flowers';
import {
  art,
  at,
  ball,
  circle,
  darker,
  ellipse,
  type IllustrationName,
  lighter,
  line,
  shadow,
  type Tint,
} from './paint';

const heartPillow = (): string =>
  art('red-heart')(0, 0, 74) + line('M-16 -2Q-8 -10 0 -2T16 -2', '#ffffff', 3, 'opacity="0.7"');

/** A sitting body under a head that the illustrations only have by itself. */
const plush = (head: IllustrationName, fur: string, belly: string, tint?: Tint): string => {
  // A left and a right limb differ only in the signs of x and turn: -62 with 42, and 62 with -42.
  const limb = (x: number, y: number, rx: number, ry: number, turn: number) =>
    at(x, y, ellipse(0, 0, rx, ry, ball(lighter(fur, 0.35), fur, darker(fur, 0.35))), 1, turn);
  // SVG paints in the order of the text, so the belly must follow the body, the soles the feet,
  // and the head comes last to cover the neck.
  return (
    shadow(0, 0, 84) +
    limb(-62, -84, 19, 40, 42) +
    limb(62, -84, 19, 40, -42) +
    ellipse(0, -62, 62, 62, ball(lighter(fur, 0.3), fur, darker(fur, 0.38))) +
    ellipse(0, -54, 40, 42, ball(lighter(belly, 0.4), belly, darker(belly, 0.14))) +
    limb(-50, -22, 30, 24, -20) +
    limb(50, -22, 30, 24, 20) +
    circle(-54, -22, 13, lighter(belly, 0.2)) +
    circle(54, -22, 13, lighter(belly, 0.2)) +
    art(head, tint)(0, -162, 148)
  );
};

/**
 * The position is the look. With eight entries, look 9 gives 9 % 8 = 1, the panda, so a new toy in
 * the middle changes the looks after it.
 */
const toys: (() => string)[] = [
  () => shadow(0, 0, 92) + art('teddy-bear')(0, -118, 244) + at(0, -116, bow('#cf2f4b'), 0.7),
  () => plush('panda', '#3e3450', '#f6f1f4'),
  () => shadow(0, 0, 92) + art('rabbit')(0, -112, 232),
  () => plush('unicorn', '#e6dcf4', '#fdf4fb'),
  () => shadow(0, 0, 102) + art('elephant')(0, -106, 232),
  () => shadow(0, 0, 70) + art('penguin')(0, -110, 232) + at(0, -88, bow('#f0a93c'), 0.55),
  () => plush('fox', '#f08a3c', '#fff1e2'),
  () => plush('koala', '#9a97a6', '#e8e4ec') + at(0, -58, heartPillow(), 1),
];

/** The order is that of the catalogue's soft toys. */
export const toy = (look: number): string => toys[look % toys.length]?.() ?? '';
