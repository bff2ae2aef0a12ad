/**
 * Walks through the pages for orders in a test shop and takes a picture of each state, to be
 * looked at by a person. The steps share one visit and the variable page, which each of them fills
 * by opening the app anew on the screen it needs. Waiting for a text or a button is the only
 * check: when it does not appear, the step ends there and its message is printed. Faults added to
 * the shop belong to the visit, not to a step, so the order of the steps matters.
 */
const { startVisit, settle } = await import('./journeys/visit.ts');
const visit = await startVisit({ hasPhotos: true });
/**
 * Has to be called for each newly opened page, since the listeners belong to that page alone. What
 * happens before the call goes unheard.
 */
const log = (page: any) => { page.on('pageerror', (e: any) => console.log('ERR', e.stack)); page.on('console', (m: any) => m.type() === 'error' && console.log('console', m.text().slice(0, 400))); };
/**
 * The folder /tmp/ord need not exist, as Playwright creates it. A name used twice overwrites the
 * first picture.
 */
const pic = async (page: any, name: string) => { await settle(page); await page.screenshot({ path: `/tmp/ord/${name}.png` }); };
const on = ['editRecipientInfo', 'editSenderInfo', 'editCakeCardMsg'];
/**
 * Catches what the work throws, so that one broken step neither stops the later ones nor keeps the
 * visit from being closed at the end.
 */
const step = async (name: string, work: () => Promise<void>) => { try { await work(); } catch (e: any) { console.log(name, e.message.slice(0, 500)); } };
let page: any;
await step('mug', async () => {
  page = await visit.openApp({ as: 'asha', screen: ['TrackOrder', { subOrderId: '22340003' }] } as any); log(page);
  await page.getByText('Delivery to').waitFor(); await pic(page, 'a1mug');
});
await step('sender', async () => {
  page = await visit.openApp({ as: 'asha', screen: ['TrackOrder', { subOrderId: '22340002', subOrderDetailData: { orderId: '12340002', subOrderId: '22340002' } }], on } as any); log(page);
  await page.getByRole('button', { name: 'Edit the sender' }).click();
  await page.getByLabel('Sender’s mobile number*').fill('9812345678');
  await page.getByRole('button', { name: 'Update' }).click();
  await page.getByText(/Confirm OTP/i).waitFor(); await pic(page, 'a2code');
  await page.locator('input').last().pressSequentially('1234');
  await page.getByRole('button', { name: /Confirm OTP/i }).click();
  // The Update button shows that the form has returned after the code was confirmed; the pause
  // gives the change of pages time to end before the picture.
  await page.getByRole('button', { name: 'Update' }).waitFor(); await page.waitForTimeout(600); await pic(page, 'a3back');
  // An empty name is sent first to show the form's own error, then a valid one, so that the next
  // press gets as far as the shop.
  await page.getByLabel('Sender’s Name*').fill('');
  await page.getByRole('button', { name: 'Update' }).click(); await page.waitForTimeout(400); await pic(page, 'a4error');
  await page.getByLabel('Sender’s Name*').fill('Asha R');
  // Added only now, right before the press that should meet it, so the earlier updates in this
  // step go through untouched.
  visit.shop.faults.add({ operation: 'updateOrderDetails', kind: 'fail', times: 2, reply: { status: 400 } });
  await page.getByRole('button', { name: 'Update' }).click(); await page.waitForTimeout(700); await pic(page, 'a5refused');
});
await step('unknown', async () => {
  page = await visit.openApp({ as: 'asha', screen: ['TrackOrder', { subOrderId: 'x' }] } as any); log(page);
  await page.getByText('Order id/ email is not valid.').waitFor(); await pic(page, 'a6unknown');
});
await step('lookup', async () => {
  // The order arrives in the screen's parameters instead of being looked up by an id. Its quantity
  // of 1 is what the wait for "Qty : 1" finds.
  page = await visit.openApp({ as: 'asha', screen: ['TrackOrder', { fromRaiseQueryTrackOrder: true, response: { status: 200, data: { orderDetails: [{ absoluteImageUrl: visit.shop.origin + '/pictures/cake/CAKE101', productName: 'Chocolate Truffle Cake', productStatus: 'Delivered', quantity: 1 }] } } }] } as any); log(page);
  await page.getByText('Qty : 1').waitFor(); await pic(page, 'a7lookup');
});
await step('vikram', async () => {
  page = await visit.openApp({ as: 'vikram', screen: ['MyOrderPage'] } as any); log(page);
  await page.getByText('Your Order list is empty').waitFor(); await pic(page, 'a8empty');
});
await step('guest', async () => {
  page = await visit.openApp({ screen: ['MyOrderPage'] } as any); log(page);
  // The field may carry its name as a placeholder or as a label, so either is accepted.
  await page.getByPlaceholder(/Email/).or(page.getByLabel(/Email/)).first().fill('asha.rao@example.com');
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await page.getByText(/Confirm OTP/i).waitFor();
  await page.locator('input').last().pressSequentially('1234');
  await page.getByRole('button', { name: /Confirm OTP/i }).click();
  await page.getByRole('article').first().waitFor(); await pic(page, 'a9loggedin');
  await page.getByRole('button', { name: 'Back', exact: true }).last().click(); await pic(page, 'a9zhome');
});
await step('failed', async () => {
  // Comes last because the fault may outlive this step: it is set for 20 requests, enough for a
  // page that tries again several times.
  visit.shop.faults.add({ operation: 'getMySubOrders', kind: 'fail', times: 20 });
  page = await visit.openApp({ as: 'asha', screen: ['MyOrderPage'] } as any); log(page);
  await page.getByText('This page did not arrive').waitFor(); await pic(page, 'b1failed');
});
await visit.close();
