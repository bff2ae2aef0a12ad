import { createHash } from 'node:crypto';
import { existsSync, mkdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';

/** Painting takes up to a second, so each picture is painted once and kept for later runs. */
const FOLDER = join(__dirname, '..', '.cache', 'pictures');
const WIDEST = 1000;

const painted = new Map<string, Promise<Buffer>>();

const paint = async (drawing: string): Promise<Buffer> => {
  const file = join(FOLDER, `${createHash('sha1').update(drawing).digest('hex')}.webp`);
  if (existsSync(file)) return readFile(file);
  const width = Number(/ width="(\d+)"/.exec(drawing)?.[1] ?? WIDEST);
  const picture = await sharp(Buffer.from(drawing), { density: 144 })
    .resize({ width: Math.min(width * 2, WIDEST) })
    .webp({ quality: 82 })
    .toBuffer();
  mkdirSync(FOLDER, { recursive: true });
  await writeFile(file, picture);
  return picture;
};

/** The drawing as a photo: a phone shows it at once, while it takes long over a drawing with many shades. */
export const paintPicture = (drawing: string): Promise<Buffer> => {
  const known = painted.get(drawing) ?? paint(drawing);
  painted.set(drawing, known);
  return known;
};
