/*
 * Follows one order from unpaid to processing and another to its invoice. The test changes the
 * shop directly, by replacing an order or setting its clock, and then opens the details again to
 * see the result. Each round therefore ends with Back, because follow starts from the list of
 * orders.
 */
import { settle, startVisit, type Visit } from './visit';

let visit: Visit;
beforeAll(async () => {
  visit = await startVisit();
});
afterAll(() => visit.close());

test('a shopper follows a gift to the door, corrects its recipient and keeps the invoice', async () => {
  const { clock } = visit.shop;
  const page = await visit.openApp({ as: 'asha', screen: ['MyOrderPage'], on: ['editRecipientInfo'] });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const card = (name: string) => page.getByRole('article', { name: `Gift for ${name}` });
  const follow = async () => {
    await card('Asha Rao').getByRole('button', { name: 'View Details' }).click();
    await page.getByRole('heading', { name: 'Delivery to' }).waitFor();
    // Nobody has read the page sooner.
    await settle(page);
  };
  // Steps that are not reached yet may be listed too; only the ending ", done" tells them apart.
  const isReached = (step: string) => page.getByRole('listitem', { name: new RegExp(`^${step}.*, done$`) });

  await card('Asha Rao').getByRole('button', { name: 'Pay Now' }).waitFor();
  await follow();
  // An unpaid order has no steps. count() does not wait, so this means something only because
  // follow has let the page settle.
  expect(await page.getByRole('listitem').count()).toBe(0);
  await button('Back').click();

  const asha = visit.asha();
  const paidAt = clock.now();
  // The payment is written straight into the shop, with the shop's time, so no payment page is
  // needed.
  asha.orders = asha.orders.map((order) =>
    order.orderId === '12340004' ? { ...order, paidAt, takesItsTime: false } : order,
  );
  await follow();
  await isReached('Confirmed').waitFor();
  expect(await isReached('Processing').count()).toBe(0);
  await button('Back').click();
  // At the moment of payment only Confirmed is done; 150 s later, by the shop's clock, Processing
  // is too.
  clock.set(paidAt + 150_000);
  await follow();
  await isReached('Processing').waitFor();

  await button('Edit the receiver').click();
  await page.getByLabel('Receiver’s Name*').fill('Asha Rao-Iyer');
  await button('Update').click();
  await page.getByText('Asha Rao-Iyer', { exact: true }).waitFor();
  await button('Back').click();

  await card('Kamala Rao').getByRole('button', { name: 'View Details' }).click();
  await isReached('Delivered').waitFor();
  // The wait for the download starts before the click, or a quick one could be missed.
  const [download] = await Promise.all([page.waitForEvent('download'), button('Download Invoice').click()]);
  expect(download.suggestedFilename()).toBe('22340002.pdf');
  await button('OK').click();
  const uri = await page.getByTitle('Invoice').getAttribute('src');
  // The address is fetched inside the page that shows it, and the first bytes must be those of a
  // PDF.
  expect(await page.evaluate(`fetch('${uri}').then((file) => file.text())`)).toMatch(/^%PDF-/);
});
