/*
 * Checks which pages a reload would bring back, by handing followPages a made-up navigation state
 * and reading what it passes to pageMemory.
 */
import type { NavigationState } from '@react-navigation/native';
import { ordersMade } from '@/base/payments';
import { asRecord, asRecords } from '@/base/records';
import { pageMemory } from '@/platform/pageMemory';
import { followPages } from './openPages';

/**
 * Takes the names from the lowest page up. The route main goes beneath them because followPages
 * takes the first one for the tabs and not for a page.
 */
const keptAbove = (...names: string[]): unknown[] => {
  const keep = jest.spyOn(pageMemory, 'keep');
  const state = { routes: ['main', ...names].map((name) => ({ name })) };
  followPages({ index: 0, routes: [{ name: 'MainStackNavigator', state }] } as unknown as NavigationState);
  return asRecords(asRecord(JSON.parse(`${keep.mock.lastCall?.[0]}`)).screens).map(({ name }) => name);
};

// Pages are kept up to the first that does not survive a reload: LoginScreen takes Pdp above it
// along. ThankYouPage means there is an order, so only MyOrderPage is left.
test.each([
  [
    ['CartScreen', 'DeliveryAddress'],
    ['CartScreen', 'DeliveryAddress'],
  ],
  [['GiftListScreen', 'LoginScreen', 'Pdp'], ['GiftListScreen']],
  [
    ['CartScreen', 'DeliveryAddress', 'PaymentPage'],
    ['CartScreen', 'DeliveryAddress'],
  ],
  [['CartScreen', 'DeliveryAddress', 'ThankYouPage'], ['MyOrderPage']],
])('a reload over %s finds %s', (open, found) => expect(keptAbove(...open)).toEqual(found));

test('once there is an order, it is found on the payment page, too', () => {
  const pages = ['CartScreen', 'DeliveryAddress'];
  keptAbove(...pages, 'PaymentPage');
  ordersMade.tell();
  expect(keptAbove(...pages, 'PaymentPage')).toEqual(['MyOrderPage']);
  // The order is remembered between calls until no page for paying is open. This call has none, so
  // the same three pages lead back to the cart afterwards.
  keptAbove();
  expect(keptAbove(...pages, 'PaymentPage')).toEqual(pages);
});
