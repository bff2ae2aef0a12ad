import sharp from 'sharp';
import { paintPicture } from './painting';

/** A gift's picture with a small print of the shopper's own photo in its corner. */
export const showPhoto = async (drawing: string, photo: Buffer): Promise<Buffer> => {
  const picture = await paintPicture(drawing);
  const { width = 0, height = 0 } = await sharp(picture).metadata();
  const side = Math.round(width * 0.45);
  const frame = Math.round(width * 0.025);
  const print = await sharp(photo)
    .rotate()
    .resize(side, side)
    .extend({ top: frame, bottom: frame, left: frame, right: frame, background: 'white' })
    .toBuffer();
  const edge = side + 3 * frame;
  return sharp(picture)
    .composite([{ input: print, left: width - edge, top: height - edge }])
    .webp({ quality: 82 })
    .toBuffer();
};
