import type { NavigationState } from '@react-navigation/native';
import { asRecord, asRecords } from '@/base/records';
import { pageMemory } from '@/platform/pageMemory';
import { followPages } from './openPages';

const keptAbove = (...names: string[]): unknown[] => {
  const keep = jest.spyOn(pageMemory, 'keep');
  const state = { routes: ['main', ...names].map((name) => ({ name })) };
  followPages({ index: 0, routes: [{ name: 'MainStackNavigator', state }] } as unknown as NavigationState);
  return asRecords(asRecord(JSON.parse(`${keep.mock.lastCall?.[0]}`)).screens).map(({ name }) => name);
};

test.each([
  [
    ['CartScreen', 'DeliveryAddress'],
    ['CartScreen', 'DeliveryAddress'],
  ],
  [['GiftListScreen', 'LoginScreen', 'Pdp'], ['GiftListScreen']],
  [['CartScreen', 'DeliveryAddress', 'PaymentPage', 'PaymentWV'], ['MyOrderPage']],
  [['CartScreen', 'DeliveryAddress', 'ThankYouPage'], ['MyOrderPage']],
])('a reload over %s finds %s', (open, found) => expect(keptAbove(...open)).toEqual(found));
