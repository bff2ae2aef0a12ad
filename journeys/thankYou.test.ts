/*
 * Covers what follows an order: paying again after a failure, and the page of thanks. The first
 * test takes one unpaid order through three screens that offer another try, with payByBank doing
 * the payment from there. The second uses another order to get a coupon for a saved date, open the
 * order's details and return home.
 */
import type { Page } from 'playwright-core';
import type { ScreenCall } from '@/base/navigation';
import { startVisit, type Visit } from './visit';

/** An order of Asha's that still waits for its payment. */
const ORDER = '12340004';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Expects the ways to pay to be on show. The bank's page sits in an iframe, which locators of the
 * page do not look into; the button pressed there decides between success and failure.
 */
const payByBank = async (page: Page, atTheBank: string | RegExp) => {
  await button(page, 'Net Banking').click();
  await page.getByRole('radio', { name: 'HDFC Bank' }).click();
  await button(page, /^Pay ₹/).click();
  await page.frameLocator('iframe').getByRole('button', { name: atTheBank }).click();
};

test('a payment fails at the bank, is tried again from each place that offers it, and arrives', async () => {
  // The order of the rows matters: they share one order, which must stay unpaid to be offered for
  // payment again, so the successful row comes last.
  const places: [screen: ScreenCall, tryAgain: string, atTheBank: string | RegExp, end: string][] = [
    [
      ['ThankYouPage', { orderId: ORDER, total: 499, VLRCashView: false }],
      'Retry Payment ₹499',
      'Let the bank decline it',
      'Sorry! Payment Failed',
    ],
    [['MyOrderPage'], 'Pay Now', 'Let the bank decline it', 'Sorry! Payment Failed'],
    [['CartScreen', {}], 'Retry Payment', /^Pay ₹/, 'Your Order Has Been Placed!'],
  ];
  for (const [screen, tryAgain, atTheBank, end] of places) {
    const page = await visit.openApp({ as: 'asha', screen });
    await button(page, tryAgain).first().click();
    await payByBank(page, atTheBank);
    await page.getByRole('heading', { name: end }).waitFor();
    await page.getByText(ORDER).first().waitFor();
  }
});

test('a shopper sees what was ordered, keeps the day for a coupon, and follows the gift', async () => {
  const payment = { orderId: '12340002', total: 649, VLRCashView: false };
  const page = await visit.openApp({ as: 'asha', screen: ['ThankYouPage', payment] });
  const gift = page.getByRole('article', { name: 'Gift for Kamala Rao' });
  await gift.getByText('Chocolate Truffle Cake').waitFor();
  await gift.getByText(`Order No. ${payment.orderId}`).waitFor();

  await page.getByLabel("Gift Receiver's Name").fill('Kamala');
  await button(page, 'Date (DD-MM)').click();
  // Without the exact match, other texts that contain 15 would be found as well.
  await page.getByText('15', { exact: true }).click();
  await button(page, 'Save The Date & Unlock Offer').click();
  await button(page, /COPY CODE/).click();
  await page.getByText('Copied Code').waitFor();
  await button(page, 'Continue Shopping').last().click();

  await button(page, 'Partner').click();
  await page.getByText('Whom did you Gift for?').waitFor({ state: 'hidden' });
  await gift.getByRole('button', { name: 'View Details' }).click();
  await page.getByRole('heading', { name: 'Delivery to' }).waitFor();
  await button(page, 'Back').click();
  // This locator takes no last(), so a click needs a single match: the button that came with the
  // coupon must be gone by now.
  await button(page, 'Continue Shopping').click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});
