/*
 * Pays an order by a linked wallet and by two pay-later services. Each test begins with
 * openPayment, which resets the shop and takes away the store credit, so that the whole ₹499 is
 * due. The buttons are pressed by name through press, and isPaid asks the shop whether the money
 * has counted.
 */
import type { Page } from 'playwright-core';
import { startVisit, type Visit } from './visit';

/** An order of Asha's that still waits for its payment of ₹499. */
const ORDER = '12340004';

let visit: Visit;

beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

/**
 * Also false when the order is not found, since its paidAt is then undefined too.
 */
const isPaid = () => visit.asha().orders.find(({ orderId }) => orderId === ORDER)?.paidAt !== undefined;

const openPayment = async (): Promise<Page> => {
  await fetch(`${visit.shop.origin}/shop/reset`, { method: 'POST' });
  // Has to come after the reset and before the app opens, or the page would ask for less than
  // ₹499.
  visit.asha().credit = 0;
  return visit.openApp({ as: 'asha', screen: ['PaymentPage', { from: 'splash_screen', orderId: ORDER }] });
};
/**
 * A click fails when several elements match, so hidden buttons of the same name are left out.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).click();
const isThanked = (page: Page) =>
  page.getByRole('heading', { name: 'Your Order Has Been Placed!' }).waitFor();

test('a wallet is linked by a code, gets the money that it lacks, and pays', async () => {
  const page = await openPayment();
  await press(page, /^Wallet/);
  await page.getByRole('radio', { name: 'Mobikwik' }).click();
  await press(page, 'Pay ₹499');
  await press(page, 'Get OTP');
  await page.getByRole('textbox', { name: 'One-time code' }).fill('123456');
  await page.getByText('Wallet Balance: Rs 250').waitFor();

  await press(page, 'Pay ₹499');
  // The wallet holds ₹250 and the order costs ₹499, so ₹249 is missing.
  await page.frameLocator('iframe').getByRole('button', { name: 'Add ₹249' }).click();
  await isThanked(page);
  expect(isPaid()).toBe(true);
  // 250 + 249 - 499 leaves nothing: the added money and the old balance were both spent.
  expect(visit.shop.visitors.mobikwik.account('9876543210').balance).toBe(0);
});

test('a pay-later service pays for now', async () => {
  const page = await openPayment();
  await press(page, 'Buy Now Pay Later');
  await press(page, 'Simpl');
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /^Pay ₹/ })
    .click();
  await isThanked(page);
  expect(isPaid()).toBe(true);
});

test('LazyPay asks for a code, and takes only the right one', async () => {
  const page = await openPayment();
  await press(page, 'LazyPay');
  await press(page, 'SEND OTP');
  const code = page.getByRole('textbox', { name: 'Enter Code' });
  await code.fill('9999');
  await code.press('Enter');
  await page.getByText('Please enter correct OTP.').waitFor();
  // The wrong code must leave the order unpaid, not only show a message.
  expect(isPaid()).toBe(false);
  // fill replaces the wrong code, so the field need not be emptied first.
  await code.fill('1234');
  await press(page, 'PAY ₹499');
  await isThanked(page);
  expect(isPaid()).toBe(true);
});
