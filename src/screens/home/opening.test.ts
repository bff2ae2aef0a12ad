/*
 * Checks that the splash config in the store outlives a malformed reply and a lost connection, and
 * goes only when an empty document arrives.
 */
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { keepSplash } from './opening';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The flag is read at each call, so the test can cut the connection
 * midway.
 */
const mockNetwork = { isThere: true };
jest.mock('@/platform/reachability', () => ({ isConnected: async () => mockNetwork.isThere }));

const shop = testShop();

test('a seasonal splash lasts until its document is emptied, whatever fails meanwhile', async () => {
  const operation = '/lantern/v1/global/static/app/splashconfig';
  const diwali = { activeValue: 'splashimage', splashImage: 'diwali.png' };
  const kept = () => store.getState().appConfig.splashConfig;
  shop.faults.add({ operation, kind: 'fail', reply: diwali });
  await keepSplash();
  shop.faults.add({ operation, kind: 'malformed' });
  await keepSplash();
  mockNetwork.isThere = false;
  await keepSplash();
  expect(kept()).toEqual(diwali);

  mockNetwork.isThere = true;
  shop.faults.add({ operation, kind: 'fail', reply: {} });
  await keepSplash();
  expect(kept()).toEqual({});
});
