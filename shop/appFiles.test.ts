import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Shop, startShop } from './server';

const ENTRY = `entry-${'0a'.repeat(16)}.js`;
const webBuild = mkdtempSync(join(tmpdir(), 'velora-'));
let shop: Shop;

beforeAll(async () => {
  writeFileSync(join(webBuild, 'index.html'), '<p>the page</p>');
  writeFileSync(join(webBuild, ENTRY), 'the app');
  shop = await startShop({ webBuild });
});
afterAll(async () => {
  await shop.close();
  rmSync(webBuild, { recursive: true });
});

test.each([
  [`/${ENTRY}`, 'the app', 'max-age=31536000, immutable', 'br'],
  ['/', '<p>the page</p>', 'no-cache', null],
  ['/any/path', '<p>the page</p>', 'no-cache', null],
])('%s is kept only as long as it stays the same', async (path, text, kept, packing) => {
  const reply = await fetch(shop.origin + path, { headers: { 'accept-encoding': 'gzip, br' } });
  expect(await reply.text()).toBe(text);
  expect(reply.headers.get('cache-control')).toBe(kept);
  expect(reply.headers.get('content-encoding')).toBe(packing);
});
