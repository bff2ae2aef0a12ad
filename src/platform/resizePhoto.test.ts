/** @jest-environment jsdom */
import { resizePhoto } from './resizePhoto.web';

/** What the browser's encoder was given, and the file that it makes; none for a photo too large for it. */
const withEncoder = (file: Blob | null) => {
  const given: unknown[] = [];
  const painter = { fillRect: jest.fn(), drawImage: jest.fn() };
  Object.assign(globalThis, {
    fetch: async () => ({ blob: async () => new Blob(['photo']) }),
    URL: { createObjectURL: (made: Blob) => (made === file ? 'blob:small' : 'blob:other') },
    createImageBitmap: async () => ({ close: () => undefined }),
  });
  HTMLCanvasElement.prototype.getContext = (() => painter) as never;
  // A plain function and no arrow, because `this` has to be the canvas whose width and height are
  // noted.
  HTMLCanvasElement.prototype.toBlob = function toBlob(done, type, quality) {
    given.push(this.width, this.height, type, quality);
    done(file);
  };
  return given;
};

test('a photo is written by the browser’s own encoder, which may refuse it', async () => {
  const given = withEncoder(new Blob(['small']));
  const size = { width: 2500, height: 1500 };
  expect(await resizePhoto('blob:photo', size, 0.8)).toBe('blob:small');
  expect(given).toEqual([2500, 1500, 'image/jpeg', 0.8]);

  // With null from the encoder no address may be made: the promise has to fail instead.
  withEncoder(null);
  await expect(resizePhoto('blob:photo', size, 0.8)).rejects.toThrow('cannot be written');
});
