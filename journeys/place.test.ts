/*
 * Walks the choice of where gifts go, first as a guest with a typed pincode, then as Asha with
 * saved addresses and cities abroad. Both tests share one visit, and seeGiftsFor confirms after a
 * choice that the list in front names that place and has a priced gift.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

/**
 * Several matches can be in the document at once, and a click on more than one is refused, so the
 * last is taken. A string matches part of a name, too.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

/** The list on show has gifts with prices, and says that they go to this place. */
const seeGiftsFor = async (page: Page, place: string): Promise<void> => {
  await page.getByText(`Deliver to ${place}`).last().waitFor();
  await button(page, /₹/).waitFor();
};

test('a pincode typed on the home page is the place of every list, also after a restart', async () => {
  const page = await visit.openApp();
  await button(page, 'Where to deliver?').click();
  await page.getByRole('textbox').fill('560038');
  await button(page, /560038/).click();

  await page.getByRole('tab', { name: 'Same Day', exact: true }).click();
  await seeGiftsFor(page, '560038');

  // A new page of the same context shares its local storage and cookies, but starts with fresh
  // memory and session storage.
  const restarted = await page.context().newPage();
  await restarted.goto(visit.shop.origin);
  await button(restarted, /560038/).waitFor();
  await restarted.getByRole('button', { name: 'Birthday', exact: true }).click();
  await seeGiftsFor(restarted, '560038');
});

test('a saved address is taken; a country abroad is chosen, a gift there sent elsewhere, and the country left', async () => {
  const page = await visit.openApp({ as: 'asha' });
  await button(page, 'Where to deliver?').click();
  await page.getByRole('radio', { name: /Kamala Rao/ }).click();
  await button(page, /Kamala Rao.*560003/).click();

  await button(page, 'Country: India').click();
  await page.getByRole('radio', { name: 'United Kingdom' }).click();
  await button(page, 'Manchester').click();
  await seeGiftsFor(page, 'Manchester');

  await button(page, /₹/).click();
  await button(page, 'Manchester').click();
  await button(page, 'London').click();
  // Going back waits for the gift's own page to show again.
  await page.getByRole('heading', { name: 'About the product' }).waitFor();
  await page.goBack();
  await seeGiftsFor(page, 'London');

  await page.getByText('Deliver to London').click();
  await button(page, 'Country: United Kingdom').click();
  await page.getByRole('radio', { name: 'India' }).click();
  await page.getByRole('radio', { name: /Rohan Mehta/ }).click();
  await button(page, /Rohan Mehta.*400050/).waitFor();
  // count() looks once without waiting, hence the wait for the new address first.
  expect(await page.getByText('London').count()).toBe(0);
});
