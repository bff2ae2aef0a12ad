/*
 * Runs a shop, uploads a red photo and a file that is no picture, and compares the gift pictures
 * that the shop paints with them.
 */
import sharp from 'sharp';
import { startShop } from './server';
import { uploadAddress } from './storage';

test('an ordered gift shows the photo that was given for it; one that is no picture is left out', async () => {
  const shop = await startShop();
  const store = async (name: string, body: Buffer) => {
    const address = uploadAddress(shop.origin, name, false);
    await fetch(address, {
      method: 'PUT',
      headers: { 'Content-Type': 'image/jpeg' },
      body: new Uint8Array(body),
    });
    // The query belongs to the upload; the photo is named by the address before it.
    return address.split('?', 1)[0] ?? '';
  };
  const see = async (photo = '') => {
    const picture = await fetch(`${shop.origin}/pictures/gift/mugs-1?photo=${encodeURIComponent(photo)}`);
    return Buffer.from(await picture.arrayBuffer());
  };
  const red = { width: 300, height: 200, channels: 3, background: 'red' } as const;
  const photo = await store('my dog.jpg', await sharp({ create: red }).jpeg().toBuffer());
  const damaged = await store('damaged.jpg', Buffer.from('no picture'));

  const { width = 0, height = 0 } = await sharp(await see(photo)).metadata();
  // The print lies in the lower right corner. Across, its photo covers roughly 0.5 to 0.95 of the
  // width, so 0.7 misses the white frame.
  const spot = { left: Math.round(width * 0.7), top: Math.round(height * 0.7), width: 1, height: 1 };
  const [r = 0, g = 255] = await sharp(await see(photo))
    .extract(spot)
    .raw()
    .toBuffer();
  // The limits are loose because lossy compression shifts the red a little.
  expect([r > 200, g < 50]).toEqual([true, true]);
  expect(await see(damaged)).toEqual(await see());
  await shop.close();
});
