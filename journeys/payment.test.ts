/*
 * Pays an order by new card, saved card and store credit, and checks in the shop that no money is
 * taken twice. The order costs ₹499, of which Asha's credit covers ₹350, so the card pays ₹149.
 * The tests run in order on one shop: the second needs the order still unpaid after the first, and
 * the later two reset the shop because it has been paid by then.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

/** An order of Asha's that still waits for its payment. */
const ORDER = '12340004';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const openPayment = () =>
  visit.openApp({ as: 'asha', screen: ['PaymentPage', { from: 'splash_screen', orderId: ORDER }] });
const isPaid = () => visit.asha().orders.find(({ orderId }) => orderId === ORDER)?.paidAt !== undefined;

/** From field to field by the keyboard's own key, as on a phone. */
const typeCard = async (page: Page) => {
  await page.getByRole('button', { name: 'Credit/Debit Card' }).click();
  await page.getByRole('textbox', { name: 'Card Number' }).click();
  for (const text of ['4111111111111111', 'Asha Rao', '1239', '683']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
};
/** Presses Pay twice, as the impatient do, and answers for the bank. */
const payBy = async (page: Page, answer: string | RegExp) => {
  await page.getByRole('button', { name: 'Pay ₹149' }).dblclick();
  await page.frameLocator('iframe').getByRole('button', { name: answer }).click();
  // Waits for either outcome, so the same helper serves a declined payment and a good one.
  await page.getByText(/^(Sorry! Payment Failed|Your Order Has Been Placed!)$/).waitFor();
};
const expectPaidOnce = () => {
  expect(isPaid()).toBe(true);
  // The lengths must match as well, so a second charge from the double press would fail here.
  expect(visit.shop.visitors.gateways.charges).toMatchObject([{ orderId: ORDER, amount: 149_00 }]);
  expect(visit.asha().credit).toBe(0);
};

test('the first tap on the help for the CVV opens it, also from a field that is not complete', async () => {
  const page = await openPayment();
  await page.getByRole('button', { name: 'Credit/Debit Card' }).click();
  // Three digits leave the number incomplete and the focus in its field, from which the single
  // click has to get through.
  await page.getByRole('textbox', { name: 'Card Number' }).fill('411');
  await page.getByRole('button', { name: 'What’s CVV?' }).click();
  await page.getByText('What is CVV Number?').waitFor();
});

test('a new card is declined, the payment is made again, and store credit pays its part once', async () => {
  for (const answer of ['Let the bank decline it', /^Pay ₹/]) {
    // In the second round this shows that the declined payment has not counted. The button must
    // again say ₹149, so the credit still covers its part.
    expect(isPaid()).toBe(false);
    const page = await openPayment();
    await typeCard(page);
    await payBy(page, answer);
  }
  expectPaidOnce();
});

test('a saved card pays with its CVV', async () => {
  await fetch(`${visit.shop.origin}/shop/reset`, { method: 'POST' });
  const page = await openPayment();
  await page.getByLabel('CVV', { exact: true }).fill('683');
  await payBy(page, /^Pay ₹/);
  expectPaidOnce();
});

test('store credit pays a whole order by one press', async () => {
  await fetch(`${visit.shop.origin}/shop/reset`, { method: 'POST' });
  // The credit is more than the price: 1000_00 - 499_00 leaves the 501_00 checked below.
  visit.asha().credit = 1000_00;
  const page = await openPayment();
  await page.getByText('Yay! No Additional Amount to Pay').waitFor();
  await page.getByRole('button', { name: 'Place Order' }).click();
  // The button has to go first. Before the press takes effect the message is not there either, and
  // waiting for its absence alone would end too soon.
  await page.getByRole('button', { name: 'Place Order' }).waitFor({ state: 'hidden' });
  await page.getByText('Placing your order').waitFor({ state: 'hidden' });
  expect([isPaid(), visit.asha().credit]).toEqual([true, 501_00]);
});
