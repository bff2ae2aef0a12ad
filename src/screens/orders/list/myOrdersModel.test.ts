/*
 * Runs `MyOrdersModel` without any component against a simulated shop, the real store and a
 * navigation that records its calls in `went`. A test usually fills Asha's account, opens a model,
 * adds faults for the operations that should fail or be late, and then checks the state, the
 * requests sent or the navigation. The shop and the store are shared by all tests, so `beforeEach`
 * has to bring them back to a logged-in start.
 */
import { toastLayer } from '@/components/toasts/toasts';
import * as alert from '@/platform/alert';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { askForRetry } from '../orderRecords';
import { MyOrdersModel } from './myOrdersModel';

const shop = testShop('2027-03-01T10:00:00+05:30');
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * `focus` stands in for the page coming into view. The first page is then under way, so a test
 * that needs the orders awaits `loaded` first.
 */
const open = (params = {}) => {
  const { navigation, went } = testNavigation();
  const orders = new MyOrdersModel(params, navigation);
  orders.focus();
  return { orders, went, state: () => orders.store.getState() };
};
type Opened = ReturnType<typeof open>;
const loaded = async ({ state }: Opened) => {
  // Polls the state, since `loadMore` returns no promise. `loadPage` sets `isLoading` before its
  // first await, so a call right after `loadMore` does not slip through; if `loadMore` had nothing
  // to do, this returns at once.
  while (state().isLoading) await wait(5);
  return state().subOrders;
};
const setLogin = (isOn: boolean) => store.dispatch(UserAction.setLoginStatus(isOn));

/** Gives Asha so many orders: copies of her first one. */
const fill = async (count: number) => {
  await loaded(open());
  const asha = shop.asha();
  const [order] = asha.orders;
  if (!order) throw new Error('Asha has ordered nothing.');
  // Each copy is placed 1 ms before the one ahead of it, so `S0` is the newest and the expected
  // order is simply that of the index.
  asha.orders = Array.from({ length: count }, (_, index) => ({
    ...order,
    orderId: `O${index}`,
    placedAt: order.placedAt - index,
    subOrders: order.subOrders.map((part) => ({ ...part, subOrderId: `S${index}` })),
  }));
  // Opening a page above has already sent requests; without this they would count in `pages`.
  shop.sent = [];
};

/**
 * The `viewIndex` of each list request in the order sent, as text. Requests for other operations
 * do not match and vanish in `flatMap`, as would one with a page size other than 50.
 */
const pages = () =>
  shop.sent.flatMap(({ text }) => /getMySubOrders\?viewIndex=(\d+)&viewSize=50/.exec(text)?.[1] ?? []);

beforeEach(async () => {
  shop.visitors.clear();
  await shop.logInAsha();
  setLogin(true);
  // Closes a login that an earlier test left open in the store.
  store.dispatch(LoginAction.setToValue(0));
});

test('a long list comes page by page, and one that does not arrive is asked for again', async () => {
  await fill(120);
  const page = open();
  expect(await loaded(page)).toHaveLength(50);
  // The fault holds for one request: page 1 fails, the 50 orders stay, and `viewIndex` does not
  // move on.
  shop.faults.add({ operation: 'getMySubOrders', kind: 'fail', times: 1, reply: { status: 400 } });
  page.orders.loadMore();
  expect([(await loaded(page)).length, page.state().hasFailed]).toEqual([50, true]);
  // Called directly, because `loadMore` is blocked after a failure. It asks for page 1 again,
  // which makes 100 orders.
  await page.orders.loadPage();
  // The first round brings page 2 and all 120 orders. The other two must send nothing, since 120
  // is not less than `completeSize`; `pages` below would show a further request.
  for (let end = 0; end < 3; end += 1) {
    page.orders.loadMore();
    await loaded(page);
  }
  expect(page.state().subOrders.map(({ subOrderId }) => subOrderId)).toEqual(
    Array.from({ length: 120 }, (_, index) => `S${index}`),
  );
  expect(pages()).toEqual(['0', '1', '1', '2']);
});

test.each([
  ['before the next page is asked for', false],
  ['while the next page is under way', true],
])('no order is missed when one is deleted %s', async (_when, isUnderWay) => {
  // With 60 orders, 50 are on show when `S7` goes. That leaves 49, so `viewIndex` falls from 1 to
  // 0: the shop's first page now reaches up to `S50`, which page 1 no longer contains. Reading
  // page 0 again adds `S50`, and page 1 then brings the last nine, 59 in all.
  await fill(60);
  const page = open();
  await loaded(page);
  if (isUnderWay) {
    // The delay lets the deletion end while page 1 is still on its way. The model must drop that
    // reply and ask anew, as its pages were counted before the deletion.
    shop.faults.add({ operation: 'getMySubOrders', kind: 'late', ms: 100 });
    page.orders.loadMore();
  }
  await page.orders.deleteOrder({ orderId: 'O7', subOrderId: 'S7' });
  for (let end = 0; end < 3; end += 1) {
    page.orders.loadMore();
    await loaded(page);
  }
  const ids = page.state().subOrders.map(({ subOrderId }) => subOrderId);
  expect(ids).toEqual(Array.from({ length: 60 }, (_, index) => `S${index}`).filter((id) => id !== 'S7'));
});

test('a deletion that ends leaves the question about another order open', async () => {
  const { orders } = open();
  const [first, second] = ['S1', 'S2'].map((subOrderId) => ({ orderId: 'O1', subOrderId }));
  if (!first || !second) return;
  orders.sheets.open('deletion', first);
  // Not awaited yet, so that the dialog can move on to the second order while the first deletion
  // is still running.
  const deletion = orders.deleteOrder(first);
  orders.sheets.close('deletion');
  orders.sheets.open('deletion', second);
  await deletion;
  expect(orders.sheets.opened?.about).toBe(second);
  await orders.deleteOrder(second);
  expect(orders.sheets.opened).toBeUndefined();
});

test.each([
  ['it is gone already', { isGone: true, reads: 'all', toast: 'Order deleted successfully', left: 59 }],
  ['it is still there', { isGone: false, reads: 'all', toast: 'Something went wrong', left: 60 }],
  ['nobody can tell', { isGone: true, reads: 'none', toast: 'Something went wrong', left: 60 }],
])('when the shop refuses to delete an order, the list is read again: %s', async (_case, expected) => {
  await fill(60);
  const page = open();
  await loaded(page);
  // Both pages must be on show, because `S59` is on the second one. The later reading then covers
  // floor(60 / 50) + 1 = 2 pages.
  page.orders.loadMore();
  await loaded(page);
  const last = { orderId: 'O59', subOrderId: 'S59' };
  // Takes the last order, `S59`, away behind the model's back, as another phone would.
  if (expected.isGone) shop.asha().orders.pop();
  shop.faults.add({ operation: 'hideSubOrder', kind: 'fail', reply: { status: 400 } });
  // Two failures, one for each page that is read again. Without a full answer the model does not
  // claim a deletion, and the 60 orders stay on show.
  if (expected.reads === 'none')
    shop.faults.add({ operation: 'getMySubOrders', kind: 'fail', times: 2, reply: { status: 400 } });
  await page.orders.deleteOrder(last);
  expect(toastLayer.getState().toast?.text1).toContain(expected.toast);
  expect(page.state().subOrders).toHaveLength(expected.left);
});

test('an order is paid again only while the shop says that it can be', async () => {
  const alerts = jest.spyOn(alert, 'showAlert').mockReturnValue();
  const page = open();
  const [waiting] = await loaded(page);
  if (!waiting) throw new Error('Nothing waits for its payment.');
  const { orderId } = waiting;
  const reply = { status: 200, data: { isValidRetry: false, orderId, amount: 1 } };
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'fail', reply });
  await page.orders.payNow(waiting);
  // The alert comes 500 ms after the answer, so the check has to wait a little longer than that.
  await wait(550);
  expect([alerts.mock.calls, page.went]).toEqual([[['Please try after sometime']], []]);

  // Paid on the other phone.
  const asha = shop.asha();
  const { orders } = asha;
  asha.orders = orders.map((order) => (order.orderId === orderId ? { ...order, paidAt: Date.now() } : order));
  // `waiting` is still the record from before the payment, just as a card that has not been
  // refreshed would pass it.
  await page.orders.payNow(waiting);
  await wait(550);
  expect(alerts).toHaveBeenLastCalledWith('This order is paid already.');
  // The refusal has also made the model read the list again, so the card shows the new status
  // without any action of the shopper.
  expect(page.state().subOrders[0]).toMatchObject({ orderId, subOrderStatus: 'Confirmed' });
  const token = Buffer.from(orderId).toString('base64url');
  expect(await askForRetry(token, 'encryptedData')).toBe('This order is paid already.');

  // Puts the unpaid order back, so that the same press now leads to the payment page.
  asha.orders = orders;
  await page.orders.payNow(waiting);
  const params = { orderId, retryOrderId: orderId, isRetry: true, total: expect.any(Number) };
  expect(page.went).toEqual([
    ['push', 'PaymentPage', expect.objectContaining({ ...params, orderSavedAmount: expect.any(Number) })],
  ]);
});

test('a guest is asked to log in, and then sees the orders', async () => {
  setLogin(false);
  const page = open();
  // Longer than the 500 ms after which the model opens the login. No list request may have gone
  // out by then.
  await wait(550);
  expect([store.getState().login, pages()]).toEqual([
    expect.objectContaining({ toValue: 1, flag: 'MyOrderPage' }),
    [],
  ]);
  // The model watches the login in the store and starts over by itself; nothing here asks for a
  // page.
  setLogin(true);
  expect(await loaded(page)).toHaveLength(4);
  page.orders.close();
});

test('back leads past a failed payment and out of a link, by what the page was opened with last', async () => {
  const { orders, went } = open({ isFromDeepLink: true });
  orders.back();
  // The new params replace the old ones as a whole. `isFromDeepLink` is gone after this, which is
  // why the second `back` pops to the top, and the empty params then leave a plain `goBack`.
  orders.onReopened({ from: 'payment' });
  orders.back();
  orders.onReopened({});
  orders.back();
  expect(went).toEqual([['reset', { index: 0, routes: [{ name: 'main' }] }], ['popToTop'], ['goBack']]);
});
