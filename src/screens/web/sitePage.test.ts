/*
 * Follows a tap on a link of the site through the real parser and `SitePage` to the screen or
 * browser page it opens. The ways out are mocks: `openCall` takes the screens and `mockOutside`
 * the browser. One page serves both tests, so the recorded calls are cleared before each.
 */
import { openCall } from '@/base/navigation';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { parseDeepLink } from '@/utils/deepLinks';
import { testNavigation } from '../../../scripts/testNavigation';
import { SitePage } from './sitePage';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names begin with `mock`. The arrow below reads it when called, by which time it is set.
 */
const mockOutside = jest.fn();
jest.mock('@/platform/links', () => ({
  canOpenOutside: async () => true,
  openOutside: async (link: string) => mockOutside(link),
}));
// `perSystem` looks at `phone.system` on each call, so a test can switch the platform by assigning
// to this object.
jest.mock('@/platform/system', () => {
  const phone = { system: 'android', perSystem: (values: LooseRecord) => values[phone.system] };
  return phone;
});

jest.mock('@/base/navigation', () => ({ openCall: jest.fn() }));
const { navigation } = testNavigation();
const page = new SitePage(navigation, 'myaccount');
/** What a tap on a link of the page opens. */
const tap = async (path: string) => {
  const link = `https://shop.test${path}`;
  page.openLink(link, await parseDeepLink(link));
  return jest.mocked(openCall).mock.lastCall?.[0];
};

// The second test ends on iOS, so Android is put back here.
beforeEach(() => {
  Object.assign(jest.requireMock<object>('@/platform/system'), { system: 'android' });
  jest.clearAllMocks();
});

const some = expect.objectContaining;

test('links open the screens of the app', async () => {
  runValues.countryCatalogIdArray = ['uk'];
  const list = { productCategoryId: 'uk/flowers', catalogId: 'uk' };
  expect(await tap('/uk/flowers')).toEqual(['GiftListScreen', some(list)]);
  // The path names no country, and 'india/' is put before the gift's name. `isFrom` is the mark
  // given to the page's constructor.
  const param = some({ urlIdentifier: 'india/red-roses', isFrom: 'myaccount' });
  expect(await tap('/gift/red-roses')).toEqual(['Pdp', { param }]);
  expect(await tap('/blog/roses')).toEqual(['WebViewScreen', some({ urlEndPoint: 'blog/roses' })]);
  // A guest too: the page asks for the login itself.
  expect(await tap('/account/my-order')).toEqual(['MyOrderPage', undefined]);
});

test('what the app does not sell itself opens in the browser', async () => {
  FeatureControl.change({ appToBrowserEnabled: true, singaporeWebURL: 'https://sg.shop.test/' });
  expect(await tap('/singapore/gifts')).toBeUndefined();
  expect(mockOutside).toHaveBeenLastCalledWith('https://sg.shop.test/');

  expect(await tap('/keepsake-plan')).toBeDefined();
  // Forgets the Android call above. Otherwise `tap` would still find it as the last call, and the
  // expected `undefined` could not show that iOS opens no screen.
  jest.clearAllMocks();
  Object.assign(jest.requireMock<object>('@/platform/system'), { system: 'ios' });
  for (const path of ['/keepsake-plan', '/offers/keepsake-plan']) expect(await tap(path)).toBeUndefined();
  expect(mockOutside).toHaveBeenLastCalledWith(expect.stringMatching(/\/keepsake-plan$/));
});
