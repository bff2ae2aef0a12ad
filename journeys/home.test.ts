/*
 * Drives the app's first screen in a browser: lists reached by banner, finder and tab, the
 * countdown, a page that fails to load, the return of the focus, and a turned phone. The tests
 * share one visit, started before them and closed after them, and each opens the app anew on it. A
 * change to the shop's data outlives the page that was opened with it, so the test of the missing
 * page takes its own change back.
 */
import type { Page } from 'playwright-core';
import { PHONE, startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});
afterAll(() => visit.close());

/** Waits for the list that a tap has opened, and goes back. */
const seeList = async (page: Page, name: string): Promise<void> => {
  // The heading proves that the list has opened before Back is pressed. If several Back buttons
  // are in the document, last() takes the latest.
  await page.getByRole('heading', { name, exact: true }).waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
};

test('a shopper finds gifts by a banner, by the finder and by the tab for today', async () => {
  const page = await visit.openApp();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });

  await button('Warm Welcome Home').click();
  await seeList(page, 'Housewarming');

  await tab('Occasion').click();
  await page.getByRole('radio', { name: 'Anniversary' }).click();
  await page.getByRole('radio', { name: 'Flowers' }).click();
  await button('View Gifts').click();
  await seeList(page, 'Anniversary Flowers');
  expect(await button('View Gifts').count()).toBe(0);

  await tab('Same Day').click();
  await seeList(page, 'Same Day Delivery Gifts');
});

test('the countdown to today’s last order counts', async () => {
  const page = await visit.openApp();
  const left = page.getByText(/^\d\d:\d\d:\d\d$/);
  const secondsLeft = async () => {
    // For example, 01:02:03 becomes 3723 seconds.
    const [hours = 0, minutes = 0, seconds = 0] = (await left.innerText()).split(':').map(Number);
    return hours * 3600 + minutes * 60 + seconds;
  };
  const began = Date.now();
  const start = await secondsLeft();
  await page.waitForTimeout(3000);
  const counted = start - (await secondsLeft());
  // The text shows whole seconds, so a wait of 3 s may count as 2. The upper bound grows with the
  // time really spent: after 3.2 s it is 4.2, so 4 passes and 5 fails.
  expect(counted).toBeGreaterThanOrEqual(2);
  expect(counted).toBeLessThanOrEqual((Date.now() - began) / 1000 + 1);
});

test('a page that does not arrive says so, and comes when it is asked for again', async () => {
  const { visitors } = visit.shop;
  // This has to be set before the app opens, because the first load is the one that must fail.
  visitors.documentChanges.app_home_india = [];
  const page = await visit.openApp();
  await page.getByText('This page did not arrive').waitFor();
  visitors.documentChanges = {};
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
});

test('back from the choice of a place, the focus is where it was; only who uses keys has to see that', async () => {
  const page = await visit.openApp();
  await page.getByRole('button', { name: 'Where to deliver?' }).click();
  await page.getByRole('textbox').click();
  await page.keyboard.type('chennai', { delay: 30 });
  await page.getByRole('button', { name: /^Anna Road/ }).click();
  // Both locators must match the same element, so waiting for it waits until the button with the
  // new pincode has the focus.
  const place = page.getByRole('button', { name: /600002/ }).and(page.locator(':focus'));
  await place.waitFor();
  expect(await place.evaluate((element) => getComputedStyle(element).outlineStyle)).toBe('none');
});

test('a phone on which the app was opened sideways shows all of it upright, too', async () => {
  const page = await visit.openApp({ as: 'asha' });
  await page.setViewportSize({ width: PHONE.height, height: PHONE.width });
  await page.reload();
  await page.getByText('VIEW').first().waitFor();
  await page.setViewportSize(PHONE);
  // The strip with her orders ends where the page does.
  await page.waitForFunction((edge) => {
    // Divs around the word have the same textContent, so several may match; one with the right
    // edge is enough.
    const ends = [...document.querySelectorAll('div')].filter(({ textContent }) => textContent === 'VIEW');
    return ends.some((end) => Math.round(end.getBoundingClientRect().right) === edge);
  }, PHONE.width - 16);
});
