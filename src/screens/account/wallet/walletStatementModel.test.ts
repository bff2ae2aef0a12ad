/*
 * Tests the statement model and the balance text against a test shop that answers the app's
 * requests. A test first prepares the shop, often with a fault that replaces one reply, then loads
 * through the model or the store, and checks the resulting state. One shop and one store serve all
 * the tests.
 */
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { recentOrders } from '../../../../shop/orders';
import { balanceText } from '../../cart/costs/walletLabels';
import { WalletStatementModel } from './walletStatementModel';

const shop = testShop('2027-03-05T15:04:00+05:30');

/**
 * Reads the page numbers from the text of the requests sent, in order and as strings, so repeated
 * and surplus requests show up too.
 */
const pagesAsked = () =>
  shop.sent.filter(({ operation }) => operation === 'gws').map(({ text }) => /page=(\d+)/.exec(text)?.[1]);

test('each page comes once, a failed one after a retry, and the entries add up to the balance', async () => {
  await shop.logInAsha();
  const page = new WalletStatementModel(testNavigation().navigation);
  const state = () => page.store.getState();
  // loadMore is not awaited by its callers, so this looks every 5 ms until the model has stopped
  // loading.
  const settle = async () => {
    while (state().isLoading) await new Promise((resolve) => setTimeout(resolve, 5));
  };
  shop.faults.add({ operation: 'gws', kind: 'fail', reply: { status: 400 } });
  await page.loadPage();
  expect(state()).toMatchObject({ hasFailed: true, entries: [] });
  // The retry asks for page 1 again, because the failed attempt must not count as a page received.
  await page.loadPage();
  // Two calls in a row stand for two scroll events: the second comes while page 2 is on its way
  // and must not send a request.
  page.loadMore();
  page.loadMore();
  await settle();
  // By now every entry is there, so this call must ask for nothing. That is why the list of
  // requests ends with a single '2'.
  page.loadMore();
  expect(pagesAsked()).toEqual(['1', '1', '2']);

  const { entries, totalCount } = state();
  expect(entries).toHaveLength(totalCount);
  // Credits count as plus and debits as minus, since amounts are texts without a sign.
  const sum = entries.reduce(
    (total, { isCredit, amount }) => total + (isCredit ? 1 : -1) * Number(amount),
    0,
  );
  expect(sum).toBe(350);
});

test('a balance that did not come is not shown as 0', async () => {
  await shop.logInAsha();
  const show = async () => {
    await store.dispatch(WalletAction.walletPrice(true));
    return balanceText(store.getState().wallets);
  };
  shop.faults.add({ operation: 'gwb', kind: 'fail', reply: { status: 400 } });
  // The calls run one after the other: the first meets the fault and gives a dash, the second gets
  // through and gives the real balance.
  expect([await show(), await show()]).toEqual(['–', '₹350']);
});

test('credit for an order that the bank has still to confirm is out of the balance, and in the list', async () => {
  await shop.logInAsha();
  const asha = shop.asha();
  const [order, ...others] = recentOrders(asha, shop.clock);
  if (!order) throw new Error('Asha has ordered nothing.');
  // The newest order now uses up all the credit. This has to happen before the balance and the
  // statement are loaded, as both are read from the shop afterwards.
  asha.orders = [{ ...order, credit: asha.credit }, ...others];
  const { gateways } = shop.visitors;
  gateways.charge(gateways.bill(order.orderId, 149_00), 149_00, shop.clock.now(), true);
  await store.dispatch(WalletAction.walletPrice(true));
  const page = new WalletStatementModel(testNavigation().navigation);
  await page.loadPage();
  // The 350 is gone from the balance, yet the statement names it as the amount of its first entry.
  expect(balanceText(store.getState().wallets)).toBe('₹0');
  expect(page.store.getState().entries[0]).toMatchObject({
    purpose: 'Used for an order',
    amount: '350',
    orderId: order.subOrders[0]?.subOrderId,
  });
  shop.visitors.clear();
});

// Each row pairs a raw entry with the fields it must turn into. A debit shows no expiry even if
// the server sends one, and a date that cannot be read becomes "". In the last row, month 2 is
// March, and 09:34 UTC is 15:04 at +05:30, hence 03:04 PM.
test.each([
  [
    { credit: 100, debit: 0, expireAt: '2027-06-01' },
    { isCredit: true, amount: '100', expireAt: "1st Jun '27" },
  ],
  [
    { credit: 0, debit: 50.5, expireAt: '2027-06-01' },
    { isCredit: false, amount: '50.5', expireAt: '' },
  ],
  [
    { credit: 1, createdAt: 'soon' },
    { createdAt: '', expireAt: '' },
  ],
  [{ debit: 1, createdAt: Date.UTC(2027, 2, 5, 9, 34) }, { createdAt: "5th Mar '27, 03:04 PM" }],
])('%j is shown as %j', async (entry, shown) => {
  // The fault serves here to put in a reply of its own, with status 200. The null beside the entry
  // must be dropped, which the comparison with a list of exactly one entry checks.
  const reply = { status: 200, data: { totalCount: 1, statements: [entry, null] } };
  shop.faults.add({ operation: 'gws', kind: 'fail', reply });
  const page = new WalletStatementModel(testNavigation().navigation);
  await page.loadPage();
  expect(page.store.getState().entries).toEqual([expect.objectContaining(shown)]);
});
