/*
 * Moves between the tabs of the app, by its own Back button and by the browser's, and checks what
 * a reload keeps. The last test opens two browser tabs in one context: logging out and in happens
 * in the first, and the second has to follow by itself.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});

afterAll(() => visit.close());

test('the app opens on its tabs; each leads somewhere and back returns', async () => {
  const page = await visit.openApp();
  const tab = (name: string) => page.getByRole('tab', { name });
  const heading = (name: string) => page.getByRole('heading', { name });

  await heading('Gift Finder').waitFor();
  // The texts are read without waiting, so the heading above has to be there first. Their order
  // counts, too.
  expect(await page.getByRole('tablist').last().getByRole('tab').allInnerTexts()).toEqual([
    'Home',
    'Same Day',
    'All Gifts',
    'Abroad',
    'Account',
  ]);

  await tab('All Gifts').click();
  await heading('All Gifts').waitFor();

  await tab('Same Day').click();
  await heading('Same Day Delivery Gifts').waitFor();
  // Back leads to the tab that was open before, here "All Gifts", not straight to the home page.
  await page.getByRole('button', { name: 'Back' }).click();
  await heading('All Gifts').waitFor();
});

test('the countries can be chosen from again after a look at one', async () => {
  const page = await visit.openApp();
  // The second round matters: the sheet of countries has to open again although one was chosen
  // before.
  for (const country of ['United Kingdom', 'UAE']) {
    await page.getByRole('tab', { name: 'Abroad' }).click();
    await page.getByRole('radio', { name: country }).click();
    await page.getByRole('heading', { name: `${country} Gifts` }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
  }
});

test('the browser’s back button closes the sheet, the page and the tab; a reload keeps the tab', async () => {
  const page = await visit.openApp();
  const tab = (name: string) => page.getByRole('tab', { name });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const countries = page.getByRole('dialog', { name: 'All Countries' });
  const terms = page.getByRole('dialog', { name: /^Terms/ });
  const account = page.getByRole('heading', { name: 'My Account' });

  await tab('Abroad').click();
  await countries.waitFor();
  // A sheet has its own step in the browser's history, so going back closes it and leaves the page
  // beneath.
  await page.goBack();
  await countries.waitFor({ state: 'hidden' });

  await tab('Account').click();
  await button('Sign Up / Login').click();
  await page.getByText('Terms & Conditions').click();
  await terms.waitFor();
  await page.goBack();
  await terms.waitFor({ state: 'hidden' });
  // One step back closes the terms alone; the login under them is still open. The exact name keeps
  // "Continue with Google" from matching.
  expect(await button('Continue').isVisible()).toBe(true);
  await page.goBack();
  await account.waitFor();

  await page.reload();
  await account.waitFor();
  // The way home has to survive the reload along with the tab.
  await page.goBack();
  await page.getByRole('heading', { name: 'Gift Finder' }).waitFor();
});

test('a second tab of the browser shows whoever is logged in', async () => {
  const first = await visit.openApp({ as: 'asha' });
  const account = (page: Page) => page.getByRole('tab', { name: 'Account' });
  const button = (name: string) => first.getByRole('button', { name, exact: true });
  // By then Asha is logged in: later, the second tab would load anew under the first tap.
  await account(first).waitFor();
  // Pages of one context share cookies and local storage, like two tabs of one browser.
  const second = await first.context().newPage();
  await second.goto(visit.shop.origin);
  await account(second).click();
  await second.getByRole('button', { name: 'Personal Information' }).click();
  // Both conditions must hold for the same element: it is labelled "Name" and its value attribute
  // is the name of whoever is logged in.
  await second.getByLabel('Name', { exact: true }).and(second.locator('[value="Asha Rao"]')).waitFor();

  await first.bringToFront();
  await account(first).click();
  await button('Log Out').click();
  await button('Yes, Log Out').click();
  // Nothing was touched or reloaded in the second tab; the news of the logout must reach it from
  // the first.
  await second.getByText('Log in to see your details').waitFor();

  await account(first).click();
  await button('Sign Up / Login').click();
  await button('Continue with Google').click();
  await first.getByRole('button', { name: 'Meera Iyer' }).click();
  // The open page has to fill with the new shopper's details, again without a tap in this tab.
  await second.getByLabel('Name', { exact: true }).and(second.locator('[value="Meera Iyer"]')).waitFor();
});
