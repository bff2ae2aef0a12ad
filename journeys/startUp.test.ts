import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});

afterAll(() => visit.close());

/** Waits until the way that crash reports would tell has come to a screen. */
const reach = (page: Page, screen: string) =>
  page.waitForFunction(
    `journal.of('crashReports', 'context').some(({ details }) => details[1].name === '${screen}')`,
  );

const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });

/** The address that opens the app with a link of the shop's site. */
const opening = (path: string) => `/?link=${encodeURIComponent(`${visit.shop.origin}/site${path}`)}`;

test('the splash gives way to the home page', async () => {
  // Time to see it.
  visit.shop.faults.add({ operation: 'getJsonFromContentId', kind: 'late', ms: 1000, times: 1 });
  const page = await visit.openApp();
  const splash = page.getByRole('dialog', { name: 'Velora' });
  await splash.waitFor();
  await homeTab(page).waitFor();
  expect(await splash.count()).toBe(0);
});

test('a start without a network goes on when the shopper tries again', async () => {
  // Time to cut the connection.
  visit.shop.faults.add({ operation: 'getJsonFromContentId', kind: 'late', ms: 3000, times: 3 });
  const page = await visit.openApp();
  await page.waitForRequest(/getJsonFromContentId/);
  await page.context().setOffline(true);
  const retry = page.getByRole('button', { name: 'Try Again' });
  await retry.click();
  await retry.waitFor({ state: 'hidden' });
  await retry.waitFor();
  await page.context().setOffline(false);
  await retry.click();
  await homeTab(page).waitFor();
});

test('a link leads to its list', async () => {
  await reach(await visit.openApp(opening('/cakes')), 'GiftListScreen');
});

test('a link into an account leads there only somebody who is logged in', async () => {
  const orders = opening('/account/my-order');
  const page = await visit.openApp(orders);
  await homeTab(page).waitFor();
  await page.addInitScript(`localStorage.setItem('root', '{"userReducer":{"isLoggedIn":true}}')`);
  await page.goto(visit.shop.origin + orders);
  await reach(page, 'MyOrderPage');
});
