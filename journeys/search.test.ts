/*
 * Looks for gifts by browsing, typing and speaking. The tests share one visit and get their
 * locators from shopper. The typed search is repeated by findAgain in a second page of the same
 * context, which must still know the last search, can forget it, and offers gifts even for a word
 * without results.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit({ asksForPlace: false });
});

afterAll(() => visit.close());

/**
 * Locators are looked up anew at each use, so one set serves through changes of screen. Exact
 * names keep "Birthday" apart from "Birthday Cakes"; a pattern is not affected by that.
 */
const shopper = (page: Page) => ({
  button: (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last(),
  heading: (name: string) => page.getByRole('heading', { name, exact: true }),
  box: page.getByRole('textbox', { name: 'Search' }),
  gifts: page.getByRole('button').filter({ hasText: '₹' }),
});

test('somebody without an idea looks around in "All Gifts"', async () => {
  const page = await visit.openApp();
  const { button, heading, gifts } = shopper(page);
  await page.getByRole('tab', { name: 'All Gifts' }).click();
  await button('Cakes And Sweets').click();
  await button('Flowers And Plants').click();
  // Opening the second group must have closed the first. count() does not wait, so the buttons
  // have to be gone by now.
  expect(await page.getByRole('button', { name: 'Chocolates' }).count()).toBe(0);
  await button('Plants').click();
  await heading('Plants').waitFor();
  await gifts.first().waitFor();

  await button('Back').click();
  await page.getByRole('tab', { name: 'Occasions' }).click();
  await button('Celebrations').click();
  await button('Birthday').click();
  await heading('Birthday').waitFor();
});

/** The app has been closed and opened again. */
const findAgain = async (page: Page): Promise<void> => {
  const { button, heading, box, gifts } = shopper(page);
  await button('Search').click();
  await button('birthday cake for tomorrow').click();
  await page.getByText(/^Search results for birthday cake/).waitFor();

  await button('Search').click();
  await button('Remove birthday cake for tomorrow').click();
  // The removed search was the last one kept, so its heading has to leave the document, too.
  await heading('Last searched').waitFor({ state: 'detached' });

  await box.fill('xylophone');
  await box.press('Enter');
  await page.getByText(/^No results found with 'xylophone'/).waitFor();
  await gifts.first().waitFor();
};

test('a birthday cake for tomorrow is found by typing, also after a restart', async () => {
  const page = await visit.openApp();
  const { button, heading, gifts } = shopper(page);
  await button('Search').click();
  await heading('Trending Gifts').waitFor();
  // Typing goes to whatever has the focus, so this also shows that the search box has it without a
  // tap. Single keys let suggestions appear on the way.
  await page.keyboard.type('birth', { delay: 30 });
  await button('Birthday Cakes').waitFor();
  await page.keyboard.type('day cake for tomorrow', { delay: 30 });
  await button('Chocolate Truffle Cake').waitFor();
  await page.keyboard.press('Enter');
  await page.getByText(/^Search results for birthday cake for tomorrow/).waitFor();
  expect(await gifts.first().innerText()).toContain('Cake');

  const next = await page.context().newPage();
  await next.goto(visit.shop.origin);
  await findAgain(next);
});

test('what the shopper says is searched, where the browser can listen', async () => {
  const page = await visit.openApp();
  const { button } = shopper(page);
  // Both names go before the tap, so the app finds no speech recognition when it looks for one.
  await page.evaluate(`
    delete window.SpeechRecognition;
    delete window.webkitSpeechRecognition;
  `);
  await button('Search by voice').click();
  await page.getByText(/^Voice search is not available here/).waitFor();

  await page.evaluate(`
    navigator.mediaDevices.getUserMedia = async () => ({ getTracks: () => [] });
    window.SpeechRecognition = class {
      start() {
        setTimeout(() => this.onresult({ results: [[{ transcript: 'red roses' }]] }), 500);
      }
      stop() {}
      abort() {}
    };
  `);
  await button('Search by voice').click();
  await page.getByText('Listening...').waitFor();
  await page.getByRole('heading', { name: 'We got it' }).waitFor();
  await page.getByText(/^Search results for red roses/).waitFor();
});
