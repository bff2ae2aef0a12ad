// Opens the app as somebody with a cheap phone does, and takes the time.
const SLOWDOWN = 4;
const RUNS = 5;

/** What a shopper waits for, by what the page then holds. */
const HOME = {
  tabs: '[role=tab][aria-label=Home]',
  gifts: 'img[src*="/pictures/"]',
};
const ONE_TEXT = { text: '#root [dir=auto]' };

/** In the page: notes when each mark is first drawn. */
const watch = (marks) => {
  window.drawnAt = {};
  // The home page is drawn beneath the splash, and counts when it is seen.
  const isThere = (element) =>
    element?.checkVisibility({ visibilityProperty: true }) &&
    (element.tagName !== 'IMG' || element.naturalWidth > 0);
  const look = () => {
    for (const [name, selector] of Object.entries(marks))
      if (isThere(document.querySelector(selector))) window.drawnAt[name] ??= performance.now();
    if (Object.keys(window.drawnAt).length < Object.keys(marks).length) requestAnimationFrame(look);
  };
  look();
};

export const openSlowly = async (browser) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
};

/** Resolves to the milliseconds until each mark, and until anything at all is drawn. */
export const timeMarks = async (browser, address, marks) => {
  const page = await openSlowly(browser);
  await page.addInitScript(watch, marks);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(
    (count) => Object.keys(window.drawnAt).length === count,
    Object.keys(marks).length,
    {
      timeout: 120_000,
    },
  );
  const times = await page.evaluate(() => ({
    ...window.drawnAt,
    splash: performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  }));
  await page.context().close();
  return times;
};

export const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * Resolves to the time until splash, home tabs and first gifts as multiples of what a page of one text takes. The two
 * take turns, so that a busy machine slows both.
 */
export const timeStart = async (browser, shop, oneText) => {
  const times = { splash: [], tabs: [], gifts: [] };
  const least = [];
  for (let run = 0; run < RUNS; run += 1) {
    least.push((await timeMarks(browser, oneText.origin, ONE_TEXT)).text);
    const app = await timeMarks(browser, shop.origin, HOME);
    for (const name of Object.keys(times)) times[name].push(app[name]);
  }
  const unit = median(least);
  return Object.fromEntries(Object.entries(times).map(([name, values]) => [name, median(values) / unit]));
};

/** A small town's: 400 kbit/s, and 0.6 s until an answer begins. */
const SLOW_LINE = { offline: false, latency: 600, downloadThroughput: 50_000, uploadThroughput: 50_000 };
const SLOW_RUNS = 3;

/** In the page: resolves to the milliseconds until every picture is there that home shows first. */
const seePictures = () =>
  new Promise((resolve) => {
    const isOnShow = (picture) => {
      const { top, right, left } = picture.getBoundingClientRect();
      const isInside = top < innerHeight && right > 0 && left < innerWidth;
      return isInside && picture.checkVisibility({ visibilityProperty: true });
    };
    const look = () => {
      const pictures = [...document.querySelectorAll('img[src*="/pictures/"]')].filter(isOnShow);
      if (pictures.length && pictures.every(({ naturalWidth }) => naturalWidth)) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });

/** Resolves to the median in milliseconds, for somebody who opens the app for the first time. */
export const timeSlowLine = async (browser, shop) => {
  const times = [];
  for (let run = 0; run < SLOW_RUNS; run += 1) {
    const page = await openSlowly(browser);
    await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', SLOW_LINE);
    await page.goto(shop.origin, { waitUntil: 'commit', timeout: 60_000 });
    times.push(await page.evaluate(seePictures));
    await page.context().close();
  }
  return median(times);
};
