/*
 * Checks, against a shop server started for the test, that only the latest question about blocked
 * dates may change the page. The real store and fetch are used; just the network check is mocked.
 */
import { addressesOn, settings } from '@/config/settings';
import { known } from '../../../shop/catalogue/known';
import { type Shop, startShop } from '../../../shop/server';
import store from '../store';
import { getBlockedDates } from './blockedDates';
import { load } from './loads';

jest.mock('@/platform/reachability', () => ({ isConnected: async () => true }));

let shop: Shop;
beforeAll(async () => {
  shop = await startShop();
  // Has to wait for the start, which is what gives the origin.
  Object.assign(settings, addressesOn(shop.origin));
  // The preset puts a fetch in its place that needs a phone.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
});
afterAll(() => shop.close());

const ask = (pinCode: string) =>
  store.dispatch(getBlockedDates({ pinCode, productId: known.cakeFromTomorrow }));
const isClosed = () => store.getState().pdp.blockedDates.displayCatalogContent;

test('a late reply changes nothing once another place or another gift has been asked about', async () => {
  const late = { operation: 'getBlockedDates', kind: 'late', ms: 100 } as const;
  shop.faults.add(late);
  // The closed place is asked about first but answers 100 ms late, after the open one.
  await Promise.all([ask(known.closedPincode), ask('560038')]);
  expect(isClosed()).toBe(false);

  shop.faults.add(late);
  // This load sends nothing; starting it is enough to outdate the pending reply.
  await Promise.all([ask(known.closedPincode), store.dispatch(load('product', async () => {}))]);
  expect(isClosed()).toBe(false);

  // Shows that the place does close the page, so the checks above do not pass by default.
  await ask(known.closedPincode);
  expect(isClosed()).toBe(true);
});
