// npm run bench: what a shopper waits for, in Chromium at a quarter of the processor's speed, and how much the app
// weighs.
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { scrollGifts } from './scrollGifts.mjs';
import { bundle, findChromium, installPackages, root, WEB_BUILD } from './setUp.mjs';

const SLOWDOWN = 4;
const RUNS = 3;

const kilobytes = (folder) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.(js|hbc)$/.test(entry.name))
    .reduce((sum, entry) => sum + statSync(join(entry.parentPath, entry.name)).size / 1000, 0);

const print = (name, value, unit) => console.log(`${name.padEnd(40)}${Math.round(value)} ${unit}`);
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

installPackages();
const android = mkdtempSync(join(tmpdir(), 'velora-'));
await bundle('web', WEB_BUILD);
await bundle('android', android);
print('Web bundle', kilobytes(join(root, WEB_BUILD)), 'KB');
print('Android bundle', kilobytes(android), 'KB');
rmSync(android, { recursive: true });

const { chromium } = await import('playwright-core');
const { openShop } = await import('./openShop.mjs');
const shop = await openShop({ webBuild: join(root, WEB_BUILD) });
const browser = await chromium.launch({ executablePath: findChromium() });

const openSlowly = async () => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
};

const firstScreen = [];
const homeTabs = [];
for (let turn = 0; turn < RUNS; turn += 1) {
  const page = await openSlowly();
  const start = Date.now();
  await page.goto(shop.origin, { waitUntil: 'commit' });
  await page.waitForSelector('#root > *');
  firstScreen.push(Date.now() - start);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  homeTabs.push(Date.now() - start);
  await page.context().close();
}
print('Start to first screen', median(firstScreen), 'ms');
print('Start to home tabs', median(homeTabs), 'ms');

// Once before, so that the shop has every picture at hand.
await scrollGifts(await openSlowly(), shop);
const scrolling = await scrollGifts(await openSlowly(), shop);
print('Longest frame over 1,000 gifts', scrolling.longestFrame, 'ms');
print('Memory before them', scrolling.before, 'MB');
print('Memory after them', scrolling.after, 'MB');

await browser.close();
await shop.close();
