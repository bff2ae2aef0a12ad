/*
 * Checks how a shop serves a web build: which files may be cached for good and sent packed, and
 * that paths climbing out of the folder get the page. The build is written to a temporary folder
 * before the shop starts, and both go after the last test.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Shop, startShop } from './server';

/**
 * Sixteen times "0a" makes the 32 hex digits by which `sendAppFile` knows a lasting name.
 */
const ENTRY = `entry-${'0a'.repeat(16)}.js`;
const folder = mkdtempSync(join(tmpdir(), 'velora-'));
const webBuild = join(folder, 'web');
let shop: Shop;

beforeAll(async () => {
  mkdirSync(webBuild);
  writeFileSync(join(folder, 'beside.txt'), 'a secret');
  writeFileSync(join(webBuild, 'index.html'), '<p>the page</p>');
  writeFileSync(join(webBuild, ENTRY), 'the app');
  shop = await startShop({ webBuild });
});
afterAll(async () => {
  await shop.close();
  rmSync(folder, { recursive: true });
});

test.each([
  [`/${ENTRY}`, 'the app', 'max-age=31536000, immutable', 'br'],
  ['/', '<p>the page</p>', 'no-cache', null],
  ['/any/path', '<p>the page</p>', 'no-cache', null],
])('%s is kept only as long as it stays the same', async (path, text, kept, packing) => {
  const reply = await fetch(shop.origin + path, { headers: { 'accept-encoding': 'gzip, br' } });
  // `fetch` has unpacked the body by now; only the header still tells of brotli.
  expect(await reply.text()).toBe(text);
  expect(reply.headers.get('cache-control')).toBe(kept);
  expect(reply.headers.get('content-encoding')).toBe(packing);
});

/** No browser would send such a path as it stands. */
const askFor = (path: string): Promise<string> =>
  new Promise((resolve, reject) => {
    let answer = '';
    const socket = connect(Number(new URL(shop.origin).port), '127.0.0.1', () =>
      socket.write(`GET ${path} HTTP/1.1\r\nHost: shop\r\nConnection: close\r\n\r\n`),
    );
    socket.on('data', (part) => {
      answer += part;
    });
    // Resolving waits for the shop to hang up, hence `Connection: close` in the request.
    socket.on('end', () => resolve(answer)).on('error', reject);
  });

test.each(['/../beside.txt', '/..%2fbeside.txt', 'http://shop/../../../beside.txt'])(
  'nothing that lies beside the app is sent for %s',
  async (path) => {
    // `/../beside.txt` is normalized to `/beside.txt` within the build, where nothing has that
    // name, so `index.html` answers.
    expect(await askFor(path)).toContain('<p>the page</p>');
  },
);
