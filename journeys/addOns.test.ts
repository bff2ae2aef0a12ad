/*
 * Follows a cake and its candles into the cart, and an empty cart to the payment of an earlier
 * order. Both tests act as asha in one shared visit, so the second empties in the shop what the
 * first has put there. The app is opened right at the page where a journey begins.
 */
import type { Page } from 'playwright-core';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a cake goes into the cart, and candles with it', async () => {
  const param = { productId: known.cakeOfThreeChoices, currencyUomId: 'INR', catalogId: 'india' } as const;
  const page = await visit.openApp({ as: 'asha', screen: ['Pdp', { param }] });
  await button(page, 'Next: choose where it goes').click();
  await page.getByRole('textbox').filter({ visible: true }).fill('560038');
  await page.getByRole('button', { name: /560038/ }).click();
  await page.getByRole('radio', { name: /^Tomorrow/ }).click();
  await page.getByRole('radio', { name: '01:00 pm - 05:00 pm' }).click();
  await button(page, 'Add To Cart').click();

  await page.getByRole('heading', { name: 'Buy Together' }).waitFor();
  await page.getByRole('radio', { name: 'Candles' }).click();
  await button(page, 'About Birthday Candles').click();
  // One press makes two, so the candles already count as one by then. The message, the cart's
  // label and the shop's record all have to say 2.
  await button(page, 'One Birthday Candles more').click();
  await button(page, 'Add Gifts').click();
  await page.getByText('2 items added to Gift').waitFor();
  await button(page, 'Continue').click();

  await page.getByRole('heading', { name: 'My Cart' }).waitFor();
  await page.getByLabel('2 Birthday Candles').waitFor();
  // Lists have to match in length, too: one gift in the cart, with one kind of add-on.
  expect(visit.asha().cart).toMatchObject([{ addons: [{ productId: 'ADDN101', quantity: 2 }] }]);
  // Back leads to the cake, not to its add-ons.
  await button(page, 'Back').filter({ visible: true }).click();
  await page.getByRole('heading', { name: 'Cake Of Your Choice' }).waitFor();
});

test('an empty cart leads to the payment of an order that still waits for it', async () => {
  // Has to come before `openApp`, so that the app finds the cart empty when it first asks.
  visit.asha().cart = [];
  const page = await visit.openApp({ as: 'asha', screen: ['CartScreen', {}] });
  await page.getByText('Your cart is empty').waitFor();
  await page.getByText('Red Roses Bouquet').waitFor();
  await button(page, 'Retry Payment').click();
  await page
    .getByRole('heading', { name: /Payment/ })
    .first()
    .waitFor();
  // A heading with "Payment" alone could belong to another page; the cart has to be out of sight
  // as well.
  await page.getByRole('heading', { name: 'My Cart' }).waitFor({ state: 'hidden' });
});
