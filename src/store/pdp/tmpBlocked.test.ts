/*
 * Checks, 400 times over, that a late reply about blocked dates does not replace newer state.
 */
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import store from '../store';
import { getBlockedDates } from './blockedDates';
import { load } from './loads';

const shop = testShop();

const ask = (pinCode: string) =>
  store.dispatch(getBlockedDates({ pinCode, productId: known.cakeFromTomorrow }));
const isClosed = () => store.getState().pdp.blockedDates.displayCatalogContent;

test.each(Array.from({ length: 400 }, (_, i) => i))("%i", async () => {
  const late = { operation: 'getBlockedDates', kind: 'late', ms: 100 } as const;
  shop.faults.add(late);
  // The first request is answered last, about 100 ms late; the state must keep the answer for
  // 560038.
  await Promise.all([ask(known.closedPincode), ask('560038')]);
  expect(isClosed()).toBe(false);

  shop.faults.add(late);
  // A product load started meanwhile also puts the awaited reply out of force.
  await Promise.all([ask(known.closedPincode), store.dispatch(load('product', async () => {}))]);
  expect(isClosed()).toBe(false);

  // Undelayed, the same pin code does give true, so the checks above are able to fail.
  await ask(known.closedPincode);
  expect(isClosed()).toBe(true);
});
