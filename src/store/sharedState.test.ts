/*
 * Runs the store's actions against a test shop and checks what ends up in the shared state.
 * `shop.faults` scripts failed or late answers, and the state is read once a dispatch has settled,
 * or midway where the order of steps matters. One store, shop and session serve all the tests, so
 * what one leaves behind is there for the next.
 */
import { waitFor } from '@testing-library/react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { addToCart } from '@/network/operations/cart';
import { fetchRemainingTimeForTodayDelivery } from '@/network/operations/product';
import { journal } from '@/platform/journal';
import { saveProductAsRecentlyViewed } from '@/utils/storedProducts';
import { testShop } from '../../scripts/testShop';
import { known } from '../../shop/catalogue/known';
import { AppConfigAction } from './appConfig';
import { CartCountAction } from './cartCount';
import { CategoryAction } from './category';
import { HomePageTimerParser } from './homePageTimer';
import { fetchRecentlyViewed } from './recentlyViewed';
import store from './store';
import { WalletAction } from './wallets';

const shop = testShop('2027-03-01T10:00:00+05:30');
beforeAll(() => Preferences.setItem(Preferences.SESSION_TOKEN, shop.visitors.open().session));

test('store credit tells an empty balance from an unknown one, and keeps the last that was known', async () => {
  // Clears the faults first, so that the reply given here is the one that counts. Logged out,
  // `walletPrice` returns before it asks, and the reply goes unused.
  const load = async (reply: unknown, isLoggedIn = true) => {
    shop.faults.clear();
    shop.faults.add({ operation: 'gwb', kind: 'fail', reply });
    await store.dispatch(WalletAction.walletPrice(isLoggedIn));
    return store.getState().wallets;
  };
  const full = { balance: 350, usableBalance: 200 };
  expect(await load({ status: 200, data: full })).toMatchObject({ walletPrice: 350, walletData: full });
  // Zero stays 0, because the reducer falls back to '' with `??`, which replaces just null and
  // undefined; `||` would make it unknown.
  expect(await load({ status: 200, data: { balance: 0 } })).toMatchObject({ walletPrice: 0 });
  await load({ status: 200, data: full });
  expect(await load({ status: 404 })).toMatchObject({ walletPrice: 350, walletData: full });
  expect(await load({ status: 200, data: full }, false)).toMatchObject({ walletPrice: '' });

  // Logged out while the balance is on its way.
  const late = load({ status: 200, data: full });
  // The first load has taken its turn already, since the thunk runs up to its request before
  // `load` gives back its promise. This call takes the next turn, so the 350 that arrives
  // afterwards is dropped.
  await store.dispatch(WalletAction.walletPrice(false));
  expect(await late).toMatchObject({ walletPrice: '', walletData: undefined });
});

test('a shop without store credit says so, and without an answer the last known rules hold', async () => {
  const load = async (reply: unknown) => {
    shop.faults.clear();
    shop.faults.add({ operation: 'getSystemProperty', kind: 'fail', reply });
    await store.dispatch(WalletAction.walletsInfo());
    return store.getState().wallets.walletInfo;
  };
  // True differs from the `vlrcashswitch: false` that `walletsInfo` puts beneath the rules, so the
  // check after the 404 can tell kept rules from the default.
  const rules = { vlrcashswitch: true };
  expect(await load({ status: 200, data: { value: JSON.stringify(rules) } })).toEqual(rules);
  expect(await load({ status: 404 })).toEqual(rules);
  expect(await load({ status: 200, data: { value: '' } })).toEqual({ vlrcashswitch: false });
});

test('the cart icon follows the cart, after whoever waits for the answer', async () => {
  await addToCart({ product_id: known.cakeFromTomorrow, quantity: 1, pinCode: '560038' });
  const badges: unknown[] = [];
  const note = () => badges.push(store.getState().cartCount.count);
  // `note` runs before the new count is in the store and sees undefined; the call after the
  // dispatch sees 1.
  await store.dispatch(CartCountAction.fetchCartCount(true, note));
  note();
  expect(badges).toEqual([undefined, 1]);
});

test('the gifts looked at last come with the looks of their badges', async () => {
  await store.dispatch(fetchRecentlyViewed());
  expect(store.getState().recentlyViewed.recentlyViewedList).toEqual([]);

  // Saved one at a time, as the order of saving decides that of the list: the mug, saved last,
  // comes first.
  for (const productId of [known.plantByHand, known.mugWithOnePhoto]) {
    await saveProductAsRecentlyViewed({ productId });
  }
  await store.dispatch(fetchRecentlyViewed());
  const { recentlyViewedList, productAttrs } = store.getState().recentlyViewed;
  expect(recentlyViewedList.map(({ productId }) => productId)).toEqual([
    known.mugWithOnePhoto,
    known.plantByHand,
  ]);
  expect(Object.keys(productAttrs)).not.toEqual([]);

  // Somebody looks at one more before the list has come.
  shop.faults.add({ operation: 'getRecentlyViewed', kind: 'late', ms: 300 });
  // Takes its turn before the third gift is saved. The load below takes a later one, so the older
  // answer is turned away even if it arrives last, and cannot put back a shorter list.
  const older = store.dispatch(fetchRecentlyViewed());
  await saveProductAsRecentlyViewed({ productId: known.abroad });
  await Promise.all([older, store.dispatch(fetchRecentlyViewed())]);
  expect(store.getState().recentlyViewed.recentlyViewedList).toHaveLength(3);

  const report = jest.spyOn(CDPAnalyticsTracker, 'cdp_widget');
  await store.dispatch(fetchRecentlyViewed());
  // Naming the product page's widget is what triggers a report; the call before has an empty
  // `widgetName` and adds none, hence a single 'home'.
  await store.dispatch(fetchRecentlyViewed(AppConstant.PDP_Widget, 'home'));
  expect(report.mock.calls.map(([from]) => from)).toEqual(['home']);
});

test('the category menu does not load for ever when it is not to be had', async () => {
  const load = async () => {
    // Not awaited yet, so that `loading` can be read while the answer is on its way; the thunk has
    // to set it before its first wait.
    const loading = store.dispatch(CategoryAction.fetchCategories({ catalogId: 'india' }));
    expect(store.getState().category.loading).toBe(true);
    await loading;
    return store.getState().category;
  };
  expect((await load()).categoryList).not.toEqual([]);
  shop.faults.add({ operation: 'category', kind: 'fail', reply: { status: 404 } });
  expect(await load()).toMatchObject({ categoryList: [], loading: false });
});

test('the countdown runs to the last order for today', async () => {
  // The result hangs on the time at which the shop's clock was started. Rounding up allows for the
  // seconds since: 28,790 / 3600 is 7.997, which gives 8.
  const { data } = await fetchRemainingTimeForTodayDelivery();
  const timer = HomePageTimerParser.parseHomePageTimer(data);
  expect(timer).toMatchObject({ deliveryDay: "Today's ", isTodayDeliveryAvailable: true });
  // The shop's clock has run on since the tests began.
  expect(Math.ceil(Number(timer.seconds) / 3600)).toBe(8);
});

test('a change of tab is told with the tab that was left', async () => {
  journal.clear();
  for (const name of ['same day', 'abroad', 'Wishlist']) {
    store.dispatch(AppConfigAction.setSelectedTabName(name));
  }
  await waitFor(() => expect(journal.of('engagement', 'recordEvent')).toHaveLength(3));
  // `page_name` is the tab before: HOME for the first event, SAME DAY for the second. For
  // 'Wishlist' it must be absent or null.
  expect(journal.of('engagement', 'recordEvent').map(({ details }) => details[1])).toEqual([
    expect.objectContaining({ page_name: 'HOME', icon_name: 'SAME DAY', icon_position: 2 }),
    expect.objectContaining({ page_name: 'SAME DAY', icon_name: 'ABROAD', icon_position: 4 }),
    expect.not.objectContaining({ page_name: expect.anything() }),
  ]);
});
