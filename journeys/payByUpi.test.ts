/*
 * Pays one waiting order by app, typed id or bank, each on both roads, and once with a
 * confirmation that comes late. Every run first resets the shop, because they all pay the same
 * order and count its charges. The functions in choose only pick the way to pay; the test then
 * presses Pay in the app and again on the bank's page in the iframe. The result is read from the
 * shop, not just from the screen.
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

/**
 * Looks the order up on each call, so that it is found as it is now, after a reset or a payment.
 */
const order = () => visit.asha().orders.find(({ orderId }) => orderId === ORDER);

const choose = {
  app: async (page: Page) => {
    await page.getByRole('button', { name: 'GooglePay/ BHIM/ PhonePe/ UPI' }).click();
    await page.getByRole('radio', { name: 'PhonePe' }).click();
  },
  id: async (page: Page) => {
    await page.getByRole('button', { name: 'GooglePay/ BHIM/ PhonePe/ UPI' }).click();
    await page.getByRole('textbox', { name: /^Enter UPI ID/ }).fill('asha@okbank');
  },
  bank: async (page: Page) => {
    await page.getByRole('button', { name: 'Net Banking' }).click();
    await page.getByRole('button', { name: 'View More Banks >' }).click();
    const search = page.getByRole('textbox', { name: 'Search for banks' });
    // Once scrolled, the list moves by itself when it gets shorter.
    await page.getByRole('radio').last().scrollIntoViewIfNeeded();
    await search.click();
    await page.keyboard.type('canara', { delay: 100 });
    // Fails if the list, in moving, has taken the focus from the field and with it some of the
    // letters.
    expect(await search.inputValue()).toBe('canara');
    await page.getByRole('radio', { name: 'Canara Bank' }).click();
  },
};

test.each([
  ['an app', choose.app, false],
  ['a typed id', choose.id, false],
  ['a bank', choose.bank, false],
  ['an app on the orchestrated road', choose.app, true],
  ['a typed id on the orchestrated road', choose.id, true],
  ['a bank on the orchestrated road', choose.bank, true],
])('an order is paid by %s', async (_way, turnTo, enableRelay) => {
  const { origin, visitors } = visit.shop;
  // Without this the second case would find the order paid by the first.
  await fetch(`${origin}/shop/reset`, { method: 'POST' });
  // The road is switched in the shop's documents and also by the on option below; both have to be
  // set before the app opens.
  visitors.documentChanges = { APP_FEATURE_CONTROL: { relayConfig: { enableRelay } } };
  const page = await visit.openApp({
    as: 'asha',
    screen: ['PaymentPage', { from: 'splash_screen', orderId: ORDER }],
    on: enableRelay ? ['enableRelayForPayment'] : [],
  });
  await turnTo(page);
  await page.getByRole('button', { name: 'Pay ₹149' }).last().click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay ₹149' }).click();
  await page.getByText('Your Order Has Been Placed!').waitFor();
  // An array in toMatchObject must also have the same length, so this demands exactly one charge.
  // Amounts are in paise: 149_00 is ₹149.
  expect(visitors.gateways.charges).toMatchObject([{ orderId: ORDER, amount: 149_00 }]);
  // The order keeps which road it was paid by, which the screen does not tell.
  expect(order()?.gateway).toBe(enableRelay ? 'EXT_RELAY' : 'EXT_RPAY');
});

test('an order whose payment the bank confirms later is not paid twice', async () => {
  const { origin, visitors, clock } = visit.shop;
  await fetch(`${origin}/shop/reset`, { method: 'POST' });
  const page = await visit.openApp({
    as: 'asha',
    screen: ['PaymentPage', { from: 'splash_screen', orderId: ORDER }],
  });
  await choose.app(page);
  await page.getByRole('button', { name: 'Pay ₹149' }).last().click();
  // Here the bank neither takes nor declines the payment, so the order is left between paid and
  // unpaid.
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /confirm it later/ })
    .click();
  await page.getByText('We are checking your payment').waitFor();
  await page.getByRole('button', { name: 'See My Orders' }).click();
  await page.getByText('Payment Processing').waitFor();
  // While the payment is open, the list must offer no second one. The wait for Payment Processing
  // comes first, as count() would also give 0 on a list that has not loaded.
  expect(await page.getByRole('button', { name: /Pay Now|Retry Payment/ }).count()).toBe(0);
  await page.getByRole('button', { name: 'Back' }).click();
  // A minute passes in the shop only. The app has to find out by itself that the money has come,
  // since no button is pressed after this.
  clock.set(clock.now() + 60_000);
  await page.getByText('Your Order Has Been Placed!').waitFor();
  expect(visitors.gateways.charges).toHaveLength(1);
});
