import { type Face, line, widthOfLine } from './lettering';
import { at, circle, darker, down, glow, lighter, n, picture } from './paint';
import { quietSettingOf, seedOf, type World, worldOf } from './stage';

/** Width and height in points, as the picture is shown on a phone: its words are as large as others on the page. */
export type Format = [width: number, height: number];

interface Words {
  face: Face;
  size: number;
  lines: string[];
}

const wrap = (face: Face, size: number, text: string, room: number): string[] => {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word;
    if (lines.length && widthOfLine(face, size, longer) <= room) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
};

/** Breaks the text so that its lines are of about the same length. */
const setWords = (face: Face, size: number, text: string, room: number): Words => {
  if (!text) return { face, size, lines: [] };
  const longest = Math.max(...text.split(' ').map((word) => widthOfLine(face, size, word)));
  const fitting = longest > room ? (size * room) / longest : size;
  const count = wrap(face, fitting, text, room).length;
  let even = room;
  while (wrap(face, fitting, text, even - 2).length === count && even > longest) even -= 2;
  return { face, size: fitting, lines: wrap(face, fitting, text, even) };
};

const heightOf = ({ size, lines }: Words): number => lines.length * size * 1.16;

const inkOn = (world: World): string => (world.isDark ? '#fff7ee' : darker(world.floor[0], 0.76));

/** Words under each other; `place` gives the left end of a line by its width. */
const write = (blocks: Words[], top: number, ink: string, place: (width: number) => number): string => {
  let foot = top;
  return blocks
    .flatMap(({ face, size, lines }, block) => {
      if (block && lines.length) foot += size * 0.4;
      return lines.map((text) => {
        foot += size * 1.16;
        return line(face, size, text, place(widthOfLine(face, size, text)), foot - size * 0.28, ink);
      });
    })
    .join('');
};

/** The headline grows with the picture, but slower. */
const setBoth = ([width, height]: Format, room: number, headline: string, below: string): Words[] => {
  const size = 8 + Math.sqrt(width * height) / 16;
  return [setWords('script', size, headline, room), setWords('plain', Math.max(11, size * 0.5), below, room)];
};

/** Words at the left, gifts at the right. */
const lying = (name: string, things: string[], format: Format, headline: string, below: string): string => {
  const [width, height] = format;
  const seed = seedOf(name);
  const world = worldOf(seed);
  // Gifts and their studio are drawn 400 high.
  const scale = height / 400;
  const far = width / scale;
  const isWide = width / height >= 1.8;
  const [main = '', left = '', right = ''] = things;
  const gifts = isWide
    ? (left ? at(far - 368, 338, left, 0.76) : '') +
      (right ? at(far - 112, 338, right, 0.72) : '') +
      at(far - 236, 362, main, 1.12)
    : at(far - 150, 372, main, 0.96);
  const margin = isWide ? Math.min(24, width * 0.06) : 12;
  const room = isWide ? (far - 470) * scale - margin : width * 0.56;
  const blocks = setBoth(format, room, headline, isWide ? below : '');
  const textHeight = blocks.reduce((sum, block) => sum + heightOf(block), 0);
  const top = isWide ? (height - textHeight) / 2 - height * 0.02 : height * 0.09;
  return (
    at(0, 0, quietSettingOf(seed + 5)(world, far, 400, far - 236, seed) + gifts, scale) +
    write(blocks, top, inkOn(world), () => margin)
  );
};

/** Words above, a gift below. */
const upright = (name: string, gift: string, format: Format, headline: string, below: string): string => {
  const [width, height] = format;
  const seed = seedOf(name);
  const world = worldOf(seed);
  const scale = width / 400;
  const deep = height / scale;
  const blocks = setBoth(format, width - 24, headline, below);
  const top = height * 0.05;
  const room = (height - top - blocks.reduce((sum, block) => sum + heightOf(block), 0)) / scale - 50;
  return (
    at(
      0,
      0,
      quietSettingOf(seed + 5)(world, 400, deep, 200, seed) +
        at(200, deep - 42, gift, Math.min(1.2, room / 300)),
      scale,
    ) + write(blocks, top, inkOn(world), (length) => (width - length) / 2)
  );
};

/** Gifts in their studio with words about them; the same name always gives the same picture. */
export const sign = (name: string, things: string[], format: Format, headline = '', below = ''): string => {
  const [width, height] = format;
  const drawing =
    width / height > 1.2
      ? lying(name, things, format, headline, below)
      : upright(name, things[0] ?? '', format, headline, below);
  return picture(width * 2, height * 2, at(0, 0, drawing, 2));
};

/** A small square with a likeness and the word for it. `likeness` is drawn 100 wide around (0, 0). */
export const wordTile = (name: string, likeness: string, word: string): string => {
  const world = worldOf(seedOf(name));
  const { wall } = world.isDark ? { wall: ['#fdf0ed', '#f6cfcb'] as const } : world;
  const text = setWords('plain', 13, word, 100);
  return picture(
    240,
    240,
    at(
      0,
      0,
      `<rect width="120" height="120" fill="${down(lighter(wall[0], 0.3), wall[1])}"/>` +
        circle(60, 48, 52, glow('#ffffffcc', '#ffffff55', '#ffffff00')) +
        at(60, 47, likeness, 0.76) +
        n`<rect y="90" width="120" height="30" fill="#ffffff" opacity="0.82"/>` +
        write([text], 96, '#3b2530', (length) => (120 - length) / 2),
      2,
    ),
  );
};
