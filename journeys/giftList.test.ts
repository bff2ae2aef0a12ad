/*
 * Looks through lists of gifts as a shopper does: scrolling, sorting, filtering, opening a gift
 * and coming back. `pricesInSight` reads the prices from the tiles by their place on the screen,
 * which lets the first test check order and limits without knowing the catalogue. The second
 * compares the places of the tiles before and after a visit to a gift, and the third changes where
 * to deliver.
 */
import type { Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  // The app does not ask for a place here, so the lists open at once; the last test chooses its
  // place itself.
  visit = await startVisit({ asksForPlace: false });
});

afterAll(() => visit.close());

/** What the gifts in sight cost, in the order in which one reads them. */
const pricesInSight = async (page: Page): Promise<number[]> => {
  const gifts = page.getByRole('button').filter({ hasText: '₹' });
  await gifts.first().waitFor();
  // Tiles need not stand in the document in the order of the screen, so they are sorted by row and
  // then from left to right. Of a text such as "₹1,299 ₹999" the last price is taken: 999.
  const texts = await gifts.evaluateAll((tiles) =>
    tiles
      .map((tile) => ({ text: tile.textContent ?? '', box: tile.getBoundingClientRect() }))
      .sort((one, other) => one.box.top - other.box.top || one.box.left - other.box.left)
      .map(({ text }) => text),
  );
  // Behind the crossed-out price stands the one that counts.
  return texts.map((text) => Number(text.match(/.*₹([\d,]+)/)?.[1]?.replace(',', '')));
};

test('a shopper looks through a list, sorts it, narrows it to nothing and back, and opens a gift', async () => {
  // The list's address is itself a URL inside a query, so it has to be encoded.
  const list = encodeURIComponent(`${visit.shop.origin}/site/anniversary`);
  const page = await visit.openApp(`/?link=${list}`);
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const choice = (name: string | RegExp) => page.getByRole('checkbox', { name, exact: true });

  await page.getByRole('heading', { name: 'Anniversary' }).waitFor();
  await pricesInSight(page);
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(195, 600);
  // Fits the counter from 60 on, so the loop below scrolls until nearly all of the 67 gifts have
  // gone by.
  const place = page.getByText(/^6\d \/ 67$/);
  while (!(await place.isVisible())) {
    await page.mouse.wheel(0, 1000);
    await page.waitForTimeout(50);
  }

  await button('Sort').click();
  await page.getByRole('radio', { name: 'Price low to high' }).click();
  const sorted = await pricesInSight(page);
  expect(sorted.length).toBeGreaterThan(3);
  // `sort` changes the list it is called on. Without the copy, the list would be compared with
  // itself.
  expect(sorted).toEqual([...sorted].sort((one, other) => one - other));

  const dear = choice('₹2000 AND ABOVE');
  await dear.click();
  expect(Math.min(...(await pricesInSight(page)))).toBeGreaterThanOrEqual(2000);
  // A second click takes the filter off again, so that it does not narrow the next steps.
  await dear.click();

  await button('Filter').click();
  await page.getByRole('tab', { name: 'Gift Type' }).click();
  await choice(/^Hampers/).click();
  await page.getByText('(3 Gifts available)').waitFor();
  await button('Apply').click();

  // Together with "Hampers" this price range fits no gift, which brings up the empty page.
  await choice('₹500 TO ₹999').click();
  await page.getByRole('heading', { name: 'No products found' }).waitFor();
  await button('Check Other Available Gifts').click();
  // The lowest price leads again: the filters are gone, but the sorting has stayed.
  expect((await pricesInSight(page))[0]).toBe(sorted[0]);

  const gift = button(/₹/).first();
  const name = (await gift.innerText()).split('\n')[0];
  await gift.click();
  await page.getByRole('heading', { name }).waitFor();
  const told = await page.evaluate(
    "journal.of('engagement').findLast((entry) => entry.details[0] === 'Product Clicked')",
  );
  // `{}` asks nothing of the first detail, since `findLast` has already chosen the entry by it.
  expect(told).toMatchObject({ details: [{}, { product_name: name, page_name: 'anniversary' }] });
});

test('back from a gift, the list stands where it stood', async () => {
  const page = await visit.openApp({ link: '/cakes' });
  const gifts = page.getByRole('button').filter({ hasText: '₹' });
  await gifts.first().waitFor();
  await page.mouse.move(100, 500);
  await page.mouse.wheel(0, 2500);
  await page.getByText(/^\d\d \/ 43$/).waitFor();
  await page.waitForTimeout(500);

  // A tile's top and text go together, and sorting makes the order in the document irrelevant.
  // Even a shift by one pixel would show.
  const tops = () =>
    gifts.evaluateAll((tiles) =>
      tiles.map((tile) => `${tile.getBoundingClientRect().top} ${tile.textContent}`).sort(),
    );
  const before = await tops();
  // This gift has to be in sight already: Playwright scrolls to a hidden one before it clicks,
  // which would move the list after it was measured.
  await page.getByRole('button', { name: /^Heart Shaped Mango/ }).click();
  await page.getByRole('heading', { name: /^Heart Shaped Mango/ }).waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('heading', { name: 'Cakes' }).waitFor();
  expect(await tops()).toEqual(before);
});

test('where no cake gets to, "View Available Gifts" leads to gifts that do', async () => {
  const page = await visit.openApp();
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await button('Where to deliver?').click();
  await page.getByRole('textbox').fill(known.closedPincode);
  // The suggestion is pressed by its number, which has to stay the same as `known.closedPincode`.
  await button(/744101/).click();
  await page.getByRole('button', { name: 'Cakes', exact: true }).first().click();
  await page.getByRole('button', { name: /₹/ }).first().click();
  await button('View Available Gifts').click();
  await page.getByRole('heading', { name: 'All Gifts' }).waitFor();
  await page.getByRole('button', { name: /₹/ }).first().click();
  // Only "Gift Now" shows that this gift can be delivered there; the cake offered "View Available
  // Gifts" instead.
  await button('Gift Now').waitFor();
});
