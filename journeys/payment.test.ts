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
const asha = () => visit.shop.visitors.people.find('asha.rao@example.com');
const isPaid = () => asha()?.orders.find(({ orderId }) => orderId === ORDER)?.paidAt !== undefined;

test('a payment that the bank declines is made again, and store credit pays its part once', async () => {
  for (const answer of ['Let the bank decline it', /^Pay ₹/]) {
    expect(isPaid()).toBe(false);
    const page = await openPayment();
    await page.getByRole('button', { name: 'Net Banking' }).click();
    await page.getByRole('radio', { name: 'HDFC Bank' }).click();
    await page.getByRole('button', { name: 'Pay ₹149' }).dblclick();
    await page.frameLocator('iframe').getByRole('button', { name: answer }).click();
    await page.getByRole('button', { name: 'Pay ₹149' }).waitFor({ state: 'hidden' });
    await page.getByText('Confirming your payment').waitFor({ state: 'hidden' });
  }
  expect(isPaid()).toBe(true);
  expect(visit.shop.visitors.gateways.charges).toMatchObject([{ orderId: ORDER, amount: 149_00 }]);
  expect(asha()?.credit).toBe(0);
});

test('store credit pays a whole order by one press', async () => {
  await fetch(`${visit.shop.origin}/shop/reset`, { method: 'POST' });
  Object.assign(asha() ?? {}, { credit: 1000_00 });
  const page = await openPayment();
  await page.getByText('Yay! No Additional Amount to Pay').waitFor();
  await page.getByRole('button', { name: 'Place Order' }).click();
  await page.getByRole('button', { name: 'Place Order' }).waitFor({ state: 'hidden' });
  await page.getByText('Placing your order').waitFor({ state: 'hidden' });
  expect([isPaid(), asha()?.credit]).toEqual([true, 501_00]);
});
