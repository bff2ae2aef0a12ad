import { execFileSync } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium, type Locator, type Page, type Request } from 'playwright-core';
import type { ScreenCall } from '@/base/navigation';
import { pause } from '@/base/pause';
import type { CartLine } from '../shop/orderTypes';
import type { Person } from '../shop/people';
import { type Shop, startShop } from '../shop/server';

/** The window of a common phone. */
export const PHONE = { width: 390, height: 844 };

/** How many programs want each core of this machine. */
const crowd = Math.min(6, Math.max(1, (loadavg()[0] ?? 0) / availableParallelism()));
/** Milliseconds in which a step has to succeed; otherwise the journey ends and names it. */
const STEP_TIME = 8000 * crowd;
/** Milliseconds for the app to arrive. */
const START_TIME = 30_000 * crowd;

export interface Opening {
  /** First name of somebody whom the shop knows: "asha". Without one the shopper is a guest. */
  as?: string;
  /** A screen with its parameters: `['EditAddressScreen', { ... }]`. Functions only log that they are called. */
  screen?: ScreenCall;
  /** A page of the shop's site that the app is opened with: "/cakes". */
  link?: string;
  /** Switches of the app that are on and that no document of the shop can switch: "editRecipientInfo". */
  on?: string[];
  /** Where the phone is: "America/Los_Angeles". */
  timeZone?: string;
}

export interface Visit {
  shop: Shop;
  /** A regular buyer's account, as the shop keeps it. */
  asha(): Person;
  /** What Asha puts into her empty cart, as soon as the shop has it. */
  giftInCart(): Promise<CartLine>;
  /** A fresh phone: a page of its own, on which nothing is stored. */
  openApp(opening?: string | Opening): Promise<Page>;
  /** Puts the clocks of the shop and of phones that are opened from now on to an instant, from which they run on. */
  setTime(instant: string): void;
  close(): Promise<void>;
}

/** When every visit begins: gifts can still be sent today, at whatever hour the tests run. */
const MORNING = '2027-03-01T10:00:00+05:30';

const underWay = new WeakMap<Page, Set<Request>>();

const countRequests = (page: Page): void => {
  const requests = new Set<Request>();
  underWay.set(page, requests);
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
};

/** Waits until the page has loaded what it asked for, and has drawn it. One that never arrives is not waited for. */
export const settle = async (page: Page): Promise<void> => {
  const end = Date.now() + STEP_TIME;
  for (let quiet = 0; quiet < 5 && Date.now() < end; ) {
    await page.waitForTimeout(100);
    quiet = underWay.get(page)?.size ? 0 : quiet + 1;
  }
};

/** What a journey came by that nobody could see: pictures that are broken or have no size. */
export const lostPictures: string[] = [];

/** Those of the page in front; pages beneath are hidden. Without a network none can be expected. */
const findLostPictures = (page: Page): Promise<string[]> =>
  page.evaluate(() =>
    [...document.images]
      .filter((picture) => navigator.onLine && picture.checkVisibility({ visibilityProperty: true }))
      .filter(
        ({ offsetWidth, offsetHeight, complete, naturalWidth }) =>
          !offsetWidth || !offsetHeight || (complete && !naturalWidth),
      )
      .map(({ src }) => src),
  );

/** Some only need a moment: what did not arrive is asked for again. */
export const lookAtPictures = async (page: Page, when: string): Promise<void> => {
  const end = Date.now() + STEP_TIME;
  let lost = await findLostPictures(page);
  // One wait is enough to know that something is wrong.
  while (lost.length && !lostPictures.length && Date.now() < end) {
    await pause(200);
    lost = await findLostPictures(page);
  }
  lostPictures.push(...lost.map((address) => `${address}, ${when}`));
};

/** Milliseconds in which a second tap on the same spot is taken for a slip, unless it hits the same thing. */
const TAP_GAP = 650;
/** Points. */
const SPOT = 24;

/** A sheet stands for a moment before it slides in, and a tap that begins then would end beside what it was meant for. */
const waitUntilStill = async (aim: Locator): Promise<void> => {
  const findPlace = async () => JSON.stringify(await aim.boundingBox());
  for (let last = '', place = await findPlace(); place !== last; place = await findPlace()) {
    last = place;
    await pause(50);
  }
};

/** Journeys use the app as people do: they look, a click is a tap, and no text gets into a field that no tap reaches. */
const actLikePeople = (page: Page): void => {
  const locators = Object.getPrototypeOf(page.locator('body'));
  if (locators.isHuman) return;
  const pages = Object.getPrototypeOf(page);
  const { goBack } = pages;
  Object.assign(pages, {
    /** The browser's history follows a moment after what the app has closed by itself. */
    async goBack(this: Page, options?: object) {
      await settle(this);
      return goBack.call(this, options);
    },
  });
  let last = { x: 0, y: 0, time: 0 };
  const { fill, tap } = locators;
  Object.assign(locators, {
    isHuman: true,
    /** Nobody has read within a moment what the last tap has put under the finger. */
    async tap(this: Locator, options?: object): Promise<void> {
      await this.scrollIntoViewIfNeeded(options);
      const { x = 0, y = 0, width = 0, height = 0 } = (await this.boundingBox()) ?? {};
      const spot = { x: x + width / 2, y: y + height / 2 };
      const wait = last.time + TAP_GAP - Date.now();
      if (wait > 0 && Math.hypot(spot.x - last.x, spot.y - last.y) < SPOT) await pause(wait);
      await tap.call(this, options);
      last = { ...spot, time: Date.now() };
    },
    async click(this: Locator, options?: object): Promise<void> {
      await this.waitFor(options);
      await lookAtPictures(this.page(), `before a tap on ${this}`);
      await waitUntilStill(this);
      await this.tap(options);
    },
    async fill(this: Locator, text: string, options?: object): Promise<void> {
      await this.tap(options);
      await this.and(this.page().locator(':focus')).waitFor(options);
      await fill.call(this, text, options);
    },
  });
};

const withStandIns = (_name: string, value: unknown): unknown => (typeof value === 'function' ? '=>' : value);

const addressOf = ({ as, screen, link, on }: Opening, origin: string): string => {
  const query = new URLSearchParams();
  if (as) query.set('as', as);
  if (link) query.set('link', `${origin}/site${link}`);
  if (on) query.set('on', on.join());
  if (screen) query.set('open', screen[0]);
  if (screen?.[1]) query.set('with', JSON.stringify(screen[1], withStandIns));
  return `/?${query}`;
};

/** Where the app comes from. `npm test` builds it once for all journeys; one that is run by itself sees to it. */
const findApp = (): { webBuild: string } | { bundler: string } => {
  const script = join(__dirname, '..', 'scripts', 'webBuild.mjs');
  const place =
    process.env.WEB_BUILD ?? execFileSync(process.execPath, [script], { encoding: 'utf8' }).trim();
  return place.startsWith('http') ? { bundler: place } : { webBuild: place };
};

const PLACE_SHEET = '/lantern/v1/global/static/app/location-lock-config/location-lock-config-platform-data';

/**
 * A running shop with the app's web build and a browser to walk through it. `asksForPlace: false` is for journeys that
 * stay on a list of gifts: after three seconds it would be covered by the question where the gifts go.
 */
export const startVisit = async ({ hasPhotos = false, asksForPlace = true } = {}): Promise<Visit> => {
  const shop = await startShop({ ...findApp(), hasPhotos });
  if (!asksForPlace) shop.visitors.documentChanges[PLACE_SHEET] = { android: { isAutoPopupOn: false } };
  const browser = await chromium
    .launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    })
    .catch(async (error) => {
      // An open shop would keep the process from ending.
      await shop.close();
      throw error;
    });
  let time = 0;
  const setTime = (instant: string): void => {
    time = Date.parse(instant) - Date.now();
    shop.clock.set(Date.parse(instant));
  };
  setTime(MORNING);
  const close = async (): Promise<void> => {
    await browser.close();
    await shop.close();
  };
  // For what happens around every journey: scripts/journeySetup.ts, scripts/journeyEnvironment.js.
  Object.assign(globalThis, { openVisit: { browser, close } });

  const openPhone = async (timezoneId?: string): Promise<BrowserContext> => {
    const context = await browser.newContext({
      viewport: PHONE,
      deviceScaleFactor: 2,
      hasTouch: true,
      timezoneId,
    });
    context.setDefaultTimeout(STEP_TIME);
    context.setDefaultNavigationTimeout(START_TIME);
    await context.clock.install({ time: Date.now() + time });
    return context;
  };

  const findAsha = (): Person => {
    const asha = shop.visitors.people.find('asha.rao@example.com');
    if (!asha) throw new Error('The shop does not know Asha.');
    return asha;
  };

  return {
    shop,
    asha: findAsha,
    async giftInCart() {
      for (const end = Date.now() + STEP_TIME; Date.now() < end; await pause(50)) {
        const [gift] = findAsha().cart;
        if (gift) return gift;
      }
      throw new Error('No gift came into the cart.');
    },
    async openApp(opening = '/') {
      const phone = await openPhone(typeof opening === 'string' ? undefined : opening.timeZone);
      const page = await phone.newPage();
      countRequests(page);
      actLikePeople(page);
      const path = typeof opening === 'string' ? opening : addressOf(opening, shop.origin);
      await page.goto(`${shop.origin}${path}`);
      return page;
    },
    setTime,
    close,
  };
};
