/*
 * Starts the app under different conditions: slow or absent network, links, reloads, damaged
 * storage and a forced update. Faults and document changes are set in the shared shop before the
 * app opens. Where the screen matters more than its contents, reach reads the app's own journal
 * instead of the page.
 */
import type { Page } from 'playwright-core';
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

/** Waits until the way that crash reports would tell has come to a screen. */
const reach = (page: Page, screen: string) =>
  page.waitForFunction(
    `window.journal?.of('crashReports', 'context').some(({ details }) => details[1].name === '${screen}')`,
  );

const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });

test('the splash gives way to the home page', async () => {
  // Time to see it.
  visit.shop.faults.add({ operation: 'getJsonFromContentId', kind: 'late', ms: 1000, times: 1 });
  const page = await visit.openApp();
  const splash = page.getByRole('dialog', { name: 'Velora' });
  // Seen first, then gone: the home tab is waited for in between, because count() looks just once.
  await splash.waitFor();
  await homeTab(page).waitFor();
  expect(await splash.count()).toBe(0);
});

test('a start without a network goes on when the shopper tries again', async () => {
  // Time to cut the connection.
  visit.shop.faults.add({ operation: 'getJsonFromContentId', kind: 'late', ms: 3000, times: 3 });
  const page = await visit.openApp();
  await page.getByRole('dialog', { name: 'Velora' }).waitFor();
  // Cut after the splash shows, since the page itself needs the network to load.
  await page.context().setOffline(true);
  const retry = page.getByRole('button', { name: 'Try Again' });
  // This attempt is made offline and must fail. The button has to hide before it is waited for
  // again; otherwise the old button would pass for the new one.
  await retry.click();
  await retry.waitFor({ state: 'hidden' });
  await retry.waitFor();
  await page.context().setOffline(false);
  await retry.click();
  await homeTab(page).waitFor();
});

test('a link leads to its list', async () => {
  await reach(await visit.openApp({ link: '/cakes' }), 'GiftListScreen');
});

test('a link into an account leads there only somebody who is logged in', async () => {
  const link = '/account/my-order';
  // The guest ends on the home page with the same link that takes Asha to her orders.
  await homeTab(await visit.openApp({ link })).waitFor();
  await reach(await visit.openApp({ as: 'asha', link }), 'MyOrderPage');
});

test('a reload finds the page that is open, not the one that a link has led to', async () => {
  const page = await visit.openApp({ link: '/cakes' });
  await reach(page, 'GiftListScreen');
  // The list is left for another tab, so the link and the open page now differ and the reload has
  // to pick the page.
  await page.goBack();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.reload();
  const account = page.getByRole('heading', { name: 'My Account' });
  await account.waitFor();
  // Nor does it come back after a link that leads home.
  await page.goto(`${visit.shop.origin}/?link=${visit.shop.origin}/site/contact-us`);
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

  // What the browser has kept may be damaged.
  await page.evaluate(() => sessionStorage.setItem('open-screens', '{"tab":'));
  // The stored text breaks off in the middle, so parsing it as JSON throws. The start has to
  // survive that and fall back to the home page.
  await page.reload();
  await homeTab(page).waitFor();
});

test('a forced update stops who comes by a link, too', async () => {
  const { documentChanges } = visit.shop.visitors;
  // These ranges are wide, so that the version of the app under test falls inside them.
  const all = { minAppVersion: 0, maxAppVersion: 999, minAndroidVersion: 0, maxAndroidVersion: 99 };
  documentChanges.APP_FEATURE_CONTROL = { appUpdate: { android: [{ ...all, forceUpdate: true }] } };
  const page = await visit.openApp();
  // From now on the store has a newer version.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'InAppUpdates', {
      // As soon as the page assigns window.InAppUpdates, this setter calls the offer function of
      // the assigned object with an update. Init scripts run before the page's own, from the next
      // navigation on, which is the goto below.
      set: ({ offer }) => offer({ updateAvailability: 2, versionCode: '96' }),
    }),
  );
  await page.goto(`${visit.shop.origin}/?link=${visit.shop.origin}/site/cakes`);
  await page.getByText('To use this app, download the latest version.').waitFor();
  // The list does open, beneath the message that stops the shopper.
  await reach(page, 'GiftListScreen');
  await settle(page);
  // Nor does the list ask for the place over it.
  await page.clock.fastForward(5000);
  await settle(page);
  expect(await page.getByText('Where is your gift going?').count()).toBe(0);
  // The shop is shared by the tests of this visit, so the forced update must not stay behind.
  delete documentChanges.APP_FEATURE_CONTROL;
});

test('pictures that a lost network has kept away come with it', async () => {
  const page = await visit.openApp({ as: 'asha' });
  await page.getByText('Gift Finder').waitFor();
  await settle(page);
  // An image that is complete but has no width has failed; one still loading is not complete.
  // Fonts report a failure by their status.
  const isMissing = `[...document.images].some((it) => it.complete && !it.naturalWidth) ||
    [...document.fonts].some(({ status }) => status === 'error')`;
  await page.context().setOffline(true);
  await page.mouse.wheel(0, 9000);
  // Something must really have failed first, or the last wait would be met without proving
  // anything.
  await page.waitForFunction(isMissing);
  await page.context().setOffline(false);
  await page.waitForFunction(`!(${isMissing})`);
});
