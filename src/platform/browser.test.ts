// The module below reads it when it is loaded.
process.env.EXPO_PUBLIC_OWN_HOSTS = 'shop.example,m.shop.example';

import { Linking } from 'react-native';

/**
 * Jest lifts `jest.mock` above these lines, and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockOpened = jest.fn();
const mockPhone = { browser: 'com.browser' as string | null };
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: mockPhone.browser }),
  openBrowserAsync: async (page: string, { browserPackage }: { browserPackage: string }) =>
    mockOpened(browserPackage, page),
}));

/**
 * A require runs where it stands, after the hosts are set; an import would be lifted above that
 * assignment and the module would find no hosts.
 */
const { openByLink } = jest.requireActual<typeof import('./browser')>('./browser.android.ts');

// An own page without a browser falls back to any app. The fourth link has an own host only in its
// query, which doesn't count.
test.each([
  ['https://shop.example/corporate', 'com.browser', 'com.browser'],
  ['https://m.shop.example/pay/1', 'com.browser', 'com.browser'],
  ['https://shop.example/corporate', null, 'any app'],
  ['https://maps.example/?q=shop.example', 'com.browser', 'any app'],
  ['tel:1', 'com.browser', 'any app'],
])('on Android %s is opened, where the browser is %s, by %s', async (link, browser, opener) => {
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => mockOpened('any app', url));
  mockPhone.browser = browser;
  await openByLink(link);
  expect(mockOpened.mock.lastCall).toEqual([opener, link]);
});
