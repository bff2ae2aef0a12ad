// npm run bench: what a shopper waits for, in Chromium at a quarter of the processor's speed, and how much the app
// weighs.
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { scrollGifts } from './scrollGifts.mjs';
import { bundle, findChromium, installPackages, root, WEB_BUILD } from './setUp.mjs';
import { openSlowly, timeSlowLine, timeStart } from './timeStart.mjs';
import { timeTap } from './timeTap.mjs';

/**
 * Counts only scripts and Hermes bytecode, in all subfolders, so pictures and source maps stay out
 * of the sum. A kilobyte is 1,000 bytes here: files of 1,500 and 2,500 bytes give 4.
 */
const kilobytes = (folder) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.(js|hbc)$/.test(entry.name))
    .reduce((sum, entry) => sum + statSync(join(entry.parentPath, entry.name)).size / 1000, 0);

const print = (name, value, unit) => console.log(`${name.padEnd(40)}${value} ${unit}`);
const printRounded = (name, value, unit) => print(name, Math.round(value), unit);

installPackages();
const folder = mkdtempSync(join(tmpdir(), 'velora-'));
const android = join(folder, 'android');
const oneTextBuild = join(folder, 'oneText');
await bundle('web', WEB_BUILD);
// The same app built with ONE_TEXT on serves as the yardstick: the start times below are given as
// multiples of it.
await bundle('web', oneTextBuild, { ONE_TEXT: 'on' });
await bundle('android', android);
printRounded('Web bundle', kilobytes(join(root, WEB_BUILD)), 'KB');
printRounded('Android bundle', kilobytes(android), 'KB');

/**
 * Imported here and not at the top, because static imports are resolved before any line runs, and
 * so before installPackages has done its work.
 */
const { chromium } = await import('playwright-core');
const { openShop } = await import('./openShop.mjs');
const shop = await openShop({ webBuild: join(root, WEB_BUILD) });
const oneText = await openShop({ webBuild: oneTextBuild });
const browser = await chromium.launch({ executablePath: findChromium() });

const start = await timeStart(browser, shop, oneText);
// A ratio of 3.24 is printed as 3.2. Comparing with a page on the same machine makes the numbers
// depend less on its speed.
for (const [name, ratio] of Object.entries(start))
  print(`Start to ${name}`, ratio.toFixed(1), 'times a page of one text');

// The time comes in milliseconds: 4,230 is printed as 4.2 s.
print('First pictures at 400 kbit/s', ((await timeSlowLine(browser, shop)) / 1000).toFixed(1), 's');

printRounded('From a tap on a gift to its picture', await timeTap(browser, shop), 'ms');

// Once before, so that the shop has every picture at hand.
await scrollGifts(await openSlowly(browser), shop);
/**
 * Only this second run is reported, on a page opened anew.
 */
const scrolling = await scrollGifts(await openSlowly(browser), shop);
printRounded('Longest frame over 1,000 gifts', scrolling.longestFrame, 'ms');
printRounded('Memory before them', scrolling.before, 'MB');
printRounded('Memory after them', scrolling.after, 'MB');

await browser.close();
await Promise.all([shop.close(), oneText.close()]);
// Both shops are closed by now, so nothing serves files from the temporary folder any more.
rmSync(folder, { recursive: true });
