import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

/** An order of Asha's that still waits for its payment. */
const ORDER = '12340004';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const order = () =>
  visit.shop.visitors.people
    .find('asha.rao@example.com')
    ?.orders.find(({ orderId }) => orderId === ORDER);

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
    await page.getByRole('textbox', { name: 'Search for banks' }).fill('canara');
    await page.getByRole('radio', { name: 'Canara Bank' }).click();
  },
};

test.each([
  ['app', false],
  ['id', false],
  ['bank', false],
  ['app', true],
  ['id', true],
  ['bank', true],
] as const)('an order is paid by %s, on the orchestrated road: %s', async (way, enableRelay) => {
  const { origin, visitors } = visit.shop;
  await fetch(`${origin}/shop/reset`, { method: 'POST' });
  visitors.documentChanges = { APP_FEATURE_CONTROL: { relayConfig: { enableRelay } } };
  const page = await visit.openApp({
    as: 'asha',
    screen: ['PaymentPage', { from: 'splash_screen', orderId: ORDER }],
    on: enableRelay ? ['enableRelayForPayment'] : [],
  });
  await choose[way](page);
  await page.getByRole('button', { name: 'Pay ₹149' }).last().click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay ₹149' }).click();
  await page.getByRole('heading', { name: /thank you|order placed|confirmed/i }).waitFor();
  expect(visitors.gateways.charges).toMatchObject([{ orderId: ORDER, amount: 149_00 }]);
  expect(order()?.gateway).toBe(enableRelay ? 'EXT_RELAY' : 'EXT_RPAY');
  await page.close();
});
