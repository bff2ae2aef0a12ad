/*
 * Turns text into SVG path data by reading the letters' outlines straight from TrueType files. A
 * font is opened once for each face and then kept; for each character its glyph number is looked
 * up, and from that its outline and width. Fonts measure in their own units with y upwards, so
 * sizes are scaled by unitsPerEm and y is negated only when the path is written.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { n, path } from './paint';

// Words in pictures are drawn as shapes: a picture cannot load a font, and each phone and browser has others.

interface Point {
  x: number;
  y: number;
  isOnCurve: boolean;
}

/**
 * Found relative to this folder, so the font packages must be installed where the code runs, and
 * moving the file changes the path.
 */
const FONTS = join(__dirname, '..', '..', 'node_modules', '@expo-google-fonts');

const midpoint = (one: Point, other: Point): Point => ({
  x: (one.x + other.x) / 2,
  y: (one.y + other.y) / 2,
  isOnCurve: true,
});

/** A closed outline as path data; y grows downwards there. Between two control points lies a point of the curve. */
const drawOutline = (outline: Point[]): string => {
  // TrueType leaves out a curve point that lies midway between two control points. Controls at (0,
  // 0) and (10, 20) get (5, 10) between them; the remainder also compares the last point with the
  // first.
  const points = outline.flatMap((point, index) => {
    const next = outline[(index + 1) % outline.length] as Point;
    return point.isOnCurve || next.isOnCurve ? [point] : [point, midpoint(point, next)];
  });
  const first = points.findIndex(({ isOnCurve }) => isOnCurve);
  // A path has to start on the curve, so the ring is turned to its first such point, which is
  // repeated at the end to close the outline.
  const ring = [...points.slice(first), ...points.slice(0, first + 1)];
  return ring
    .map(({ x, y, isOnCurve }, index) => {
      // Writes only the control point; the next point is on the curve and follows as a bare pair
      // that completes the Q.
      if (!isOnCurve) return n`Q${x} ${-y} `;
      if (index === 0) return n`M${x} ${-y}`;
      return ring[index - 1]?.isOnCurve ? n`L${x} ${-y}` : n`${x} ${-y}`;
    })
    .join('');
};

/** The letters of a TrueType font. */
const openFont = (file: string) => {
  const data = readFileSync(join(FONTS, file));
  // The table directory starts at byte 12 with 16 bytes for each table: the name in the first
  // four, the offset into the file at 8.
  const tables = new Map(
    Array.from({ length: data.readUInt16BE(4) }, (_, index) => {
      const entry = 12 + index * 16;
      return [data.toString('latin1', entry, entry + 4), data.readUInt32BE(entry + 8)];
    }),
  );
  const table = (name: string): number => tables.get(name) ?? 0;
  const unitsPerEm = data.readUInt16BE(table('head') + 18);
  const hasLongOffsets = data.readInt16BE(table('head') + 50) === 1;
  const widthCount = data.readUInt16BE(table('hhea') + 34);

  /** Where the segments stand that tell the glyph of a character. */
  const segments = (() => {
    const cmap = table('cmap');
    for (let index = 0; index < data.readUInt16BE(cmap + 2); index++) {
      const subtable = cmap + data.readUInt32BE(cmap + 8 + index * 8);
      if (data.readUInt16BE(subtable) === 4) return subtable;
    }
    throw new Error(`${file} has no map of characters that is understood`);
  })();

  const glyphOf = (character: string): number => {
    const code = character.codePointAt(0) ?? 0;
    const size = data.readUInt16BE(segments + 6);
    // Four lists of equal length follow each other: ends, starts, shifts and offsets, with 2 spare
    // bytes after the ends. The ends rise, so the first one not below the code is the only
    // candidate; if its start lies above the code, the character is in a gap and gets glyph 0.
    for (let end = segments + 14; end < segments + 14 + size; end += 2) {
      if (data.readUInt16BE(end) < code) continue;
      const start = end + size + 2;
      if (data.readUInt16BE(start) > code) return 0;
      const shift = data.readUInt16BE(start + size);
      const offset = data.readUInt16BE(start + 2 * size);
      // The sum wraps at 16 bits, which lets a shift count downwards: 65 + 65500 becomes 29.
      if (!offset) return (code + shift) & 0xffff;
      return data.readUInt16BE(start + 2 * size + offset + 2 * (code - data.readUInt16BE(start)));
    }
    return 0;
  };

  // Short offsets are stored halved, hence the doubling.
  const startOf = (glyph: number): number =>
    table('glyf') +
    (hasLongOffsets
      ? data.readUInt32BE(table('loca') + glyph * 4)
      : data.readUInt16BE(table('loca') + glyph * 2) * 2);

  const readSimple = (start: number, contours: number): Point[][] => {
    const ends = Array.from({ length: contours }, (_, index) => data.readUInt16BE(start + 10 + index * 2));
    const count = (ends.at(-1) ?? -1) + 1;
    let at = start + 10 + contours * 2;
    at += 2 + data.readUInt16BE(at);

    const flags: number[] = [];
    while (flags.length < count) {
      const flag = data.readUInt8(at++);
      const repeats = flag & 8 ? data.readUInt8(at++) : 0;
      // The flag counts once for itself and once for each repeat, so 3 repeats give 4 points.
      for (let time = 0; time <= repeats; time++) flags.push(flag);
    }
    /** Each place is told as the way from the one before it. */
    const readPlaces = (isShort: number, isSameOrPositive: number): number[] => {
      let place = 0;
      return flags.map((flag) => {
        // The second bit has two meanings: for a one-byte step it is the sign, otherwise it says
        // that the place is unchanged and no bytes follow.
        if (flag & isShort) place += flag & isSameOrPositive ? data.readUInt8(at++) : -data.readUInt8(at++);
        else if (!(flag & isSameOrPositive)) {
          place += data.readInt16BE(at);
          at += 2;
        }
        return place;
      });
    };
    // Both calls move the same read position, and the file holds all x before all y, so this order
    // must stay.
    const xs = readPlaces(2, 16);
    const ys = readPlaces(4, 32);
    const points = flags.map((flag, index) => ({
      x: xs[index] ?? 0,
      y: ys[index] ?? 0,
      isOnCurve: Boolean(flag & 1),
    }));
    // Ends are the last point of each outline: 3 and 7 give points 0 to 3 and 4 to 7.
    return ends.map((end, index) => points.slice(index ? (ends[index - 1] ?? 0) + 1 : 0, end + 1));
  };

  /** Some letters are put together from others, such as an "i" with its dot. */
  const readParts = (start: number): Point[][] => {
    const outlines: Point[][] = [];
    let at = start + 10;
    let flags: number;
    do {
      flags = data.readUInt16BE(at);
      const part = data.readUInt16BE(at + 2);
      const isWide = Boolean(flags & 1);
      const x = isWide ? data.readInt16BE(at + 4) : data.readInt8(at + 4);
      const y = isWide ? data.readInt16BE(at + 6) : data.readInt8(at + 5);
      at += isWide ? 8 : 6;
      // The optional scale values are passed over, so that the next part is read from the right
      // byte.
      if (flags & 8) at += 2;
      if (flags & 64) at += 4;
      if (flags & 128) at += 8;
      for (const outline of readGlyph(part))
        outlines.push(outline.map((point) => ({ ...point, x: point.x + x, y: point.y + y })));
    } while (flags & 32);
    return outlines;
  };

  const readGlyph = (glyph: number): Point[][] => {
    const start = startOf(glyph);
    // A glyph that starts where the next one does has no outline, as is usual for a space.
    if (start === startOf(glyph + 1)) return [];
    const contours = data.readInt16BE(start);
    return contours < 0 ? readParts(start) : readSimple(start, contours);
  };

  // The table may list fewer widths than there are glyphs; the rest share the last one.
  const widthOf = (glyph: number): number =>
    data.readUInt16BE(table('hmtx') + Math.min(glyph, widthCount - 1) * 4);

  return { unitsPerEm, glyphOf, readGlyph, widthOf };
};

const files = {
  script: 'courgette/400Regular/Courgette_400Regular.ttf',
  plain: 'inter/500Medium/Inter_500Medium.ttf',
};
export type Face = keyof typeof files;

const opened = new Map<Face, ReturnType<typeof openFont>>();
const fontOf = (face: Face): ReturnType<typeof openFont> => {
  const font = opened.get(face) ?? openFont(files[face]);
  opened.set(face, font);
  return font;
};

/** How wide a line is when it is this large. */
export const widthOfLine = (face: Face, size: number, text: string): number => {
  const font = fontOf(face);
  const units = [...text].reduce((sum, letter) => sum + font.widthOf(font.glyphOf(letter)), 0);
  return (units * size) / font.unitsPerEm;
};

/** One line of text that starts at (x, y), the left end of its foot. */
export const line = (face: Face, size: number, text: string, x: number, y: number, fill: string): string => {
  const font = fontOf(face);
  const scale = size / font.unitsPerEm;
  let place = x;
  // Each outline is placed before the position moves on by the letter's width. As drawOutline
  // negates y, the foot is subtracted here and comes out as y minus the height.
  const letters = [...text].map((letter) => {
    const glyph = font.glyphOf(letter);
    const outlines = font
      .readGlyph(glyph)
      .map((outline) =>
        drawOutline(
          outline.map((point) => ({ ...point, x: place + point.x * scale, y: point.y * scale - y })),
        ),
      );
    place += font.widthOf(glyph) * scale;
    return outlines.join('');
  });
  return path(letters.join(''), fill);
};
