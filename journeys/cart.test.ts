/*
 * Changes a cart of two gifts for two places and checks the sum after each step that alters it.
 * The gifts are put into the shop directly, and the expected sums are worked out from the shop's
 * own prices and credit, in paise. What is left at the end, one cake line with a new day, is
 * compared with the shop's record before going on.
 */
import type { Page } from 'playwright-core';
import { fillCart } from '../scripts/fillCart';
import { known } from '../shop/catalogue/known';
import { startVisit, type Visit } from './visit';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('two gifts for two people on two days: more of one, another day for it, and the other one goes', async () => {
  const cake = 'Cake Of Your Choice';
  fillCart(visit.shop, visit.asha(), [
    { productId: known.plantByCourier, place: '110001', placeName: 'Connaught Place, New Delhi', inDays: 4 },
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Indiranagar, Bengaluru', inDays: 1 },
  ]);
  // The sums below need the cake to be the first line of the cart, though `fillCart` is given the
  // plant first.
  const [price = 0, plantPrice = 0] = visit.asha().cart.map((line) => line.price);
  // 4900 paise become "₹ 49". The anchors keep it from matching inside a longer sum.
  const rupees = (paise: number) => new RegExp(`^₹ ${paise / 100}$`);
  const credit = visit.asha().credit;

  const page = await visit.openApp({ as: 'asha', screen: ['CartScreen', {}] });
  await page.getByRole('heading', { name: 'Indiranagar, Bengaluru' }).waitFor();
  await page.getByRole('heading', { name: 'Connaught Place, New Delhi' }).waitFor();
  await button(page, /^Change delivery: Tomorrow, 09:00 am/).waitFor();
  // `inDays: 4` shows as 5 March, so the visit's today is 1 March.
  await button(page, /^Change delivery: 5th Mar/).waitFor();
  // The ₹49 belong to the sum only while the plant is in the cart; they are gone once it is
  // removed.
  await page.getByText(rupees(price + plantPrice + 49_00 - credit)).waitFor();

  await button(page, `One ${cake} more`).click();
  await page.getByText(rupees(2 * price + plantPrice + 49_00 - credit)).waitFor();

  await button(page, /^Remove Bonsai/).click();
  await button(page, 'Yes, Remove').click();
  await page.getByText(rupees(2 * price - credit)).waitFor();
  await page.getByRole('heading', { name: 'Connaught Place, New Delhi' }).waitFor({ state: 'detached' });

  // Only one button fits this pattern now that the plant is gone; with two, the click would fail.
  await button(page, /^Change delivery/).click();
  await page.getByRole('heading', { name: 'Delivery Date & Time' }).waitFor();
  await button(page, 'Later').click();
  await page.getByRole('radio', { name: /, 3 March 2027/ }).click();
  await page.getByRole('radio', { name: '01:00 pm - 05:00 pm' }).click();
  await button(page, 'Save & Continue').click();
  await button(page, 'Change delivery: 3rd Mar, 01:00 pm - 05:00 pm').waitFor();
  // The shop keeps the day as day-month-year and the time in 24 hours: 01:00 pm is 13:00:00.
  expect(visit.asha().cart).toMatchObject([
    { quantity: 2, booking: { day: '03-03-2027', start: '13:00:00' } },
  ]);

  await button(page, 'Proceed').click();
  await page.getByRole('heading', { name: 'My Cart' }).waitFor({ state: 'hidden' });
});
