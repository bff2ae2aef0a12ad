/*
 * Keeps one test shop and browser running behind a small local server, so that gift pages can be
 * tried out without a new start each time. The body of a request is JavaScript that runs with the
 * helpers in ctx as its names; the answer holds its result and the page's messages. The body
 * "quit" closes the visit and ends the process.
 */
import { createServer } from 'node:http';
import { settle, startVisit } from './journeys/visit';
import { known } from './shop/catalogue/known';

const visit = await startVisit({ hasPhotos: true });
const ctx: Record<string, any> = { visit, settle, known };
const open = async (opening: any, size?: { width: number; height: number }) => {
  const page = await visit.openApp(opening);
  if (size) await page.setViewportSize(size);
  page.on('pageerror', (error) => ctx.log.push(`pageerror ${error.message}`));
  page.on('console', (m) => {
    if (m.type() === 'error' || m.type() === 'warning') ctx.log.push(`${m.type()}: ${m.text().slice(0, 300)}`);
  });
  page.setDefaultTimeout(20000);
  return page;
};
ctx.open = open;
ctx.log = [];
// Leaving out the visitor, or passing undefined, opens the page as the default one; a guest needs
// another value, such as null.
ctx.gift = (productId: string, catalogId = 'india', as: string | undefined = 'asha', size?: any) =>
  open({ as, screen: ['Pdp', { param: { productId, currencyUomId: 'INR', catalogId } }] }, size);
ctx.shot = async (page: any, name: string) => {
  await settle(page);
  await page.screenshot({ path: `/tmp/pdpr/${name}.png` });
};
ctx.full = async (page: any, name: string) => {
  // pictures of the whole page, scrolled through
  await settle(page);
  const size = page.viewportSize();
  const height = await page.evaluate(() => {
    // The page scrolls inside a div, so a full-page picture would miss the rest. The window grows
    // by the longest hidden part instead: 800 high with 1,200 hidden becomes 2,000, up to a limit
    // of 5,000.
    const all = [...document.querySelectorAll('div')].filter((d) => d.scrollHeight > d.clientHeight + 50 && getComputedStyle(d).overflowY === 'auto' && d.offsetParent !== null);
    return Math.max(...all.map((d) => d.scrollHeight - d.clientHeight), 0);
  });
  await page.setViewportSize({ width: size.width, height: Math.min(size.height + height, 5000) });
  await page.waitForTimeout(1500);
  await settle(page);
  await page.screenshot({ path: `/tmp/pdpr/${name}.png` });
  await page.setViewportSize(size);
};
/**
 * JavaScript has no global name for this constructor, so it is taken from an async function.
 */
const AsyncFunction = Object.getPrototypeOf(async () => {}).constructor;
createServer((req, res) => {
  let body = '';
  req.on('data', (part) => (body += part));
  req.on('end', async () => {
    if (body === 'quit') {
      res.end('bye');
      await visit.close();
      process.exit(0);
    }
    ctx.log.length = 0;
    try {
      // Code built this way is not strict even inside a module, which is why "with" is allowed. A
      // command needs its own "return" to show a value, and whatever it stores on c lasts until
      // later commands.
      const run = new AsyncFunction('c', `with (c) { ${body} }`);
      const result = await run(ctx);
      res.end(`${result === undefined ? 'ok' : typeof result === 'string' ? result : JSON.stringify(result, null, 1)}\n${ctx.log.join('\n')}\n`);
    } catch (error: any) {
      res.end(`ERROR ${error.message?.slice(0, 1500)}\n${ctx.log.join('\n')}\n`);
    }
  });
}).listen(7391, '127.0.0.1', () => console.log('ready'));
