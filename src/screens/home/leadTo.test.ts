/*
 * Taps banners and page links through the `leadTo` of a real `HomeModel` and checks which screen
 * or outside link comes out. Navigation and the platform are mocked, so a result is read from the
 * recorded calls of `openCall`, `openScreen` and `mockOutside`. One model and one app store serve
 * all the tests, and only the mocks and two switches are set anew before each. The order therefore
 * matters: once `isLeft` is set, a banner with a link opens nothing.
 */
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { openCall, openScreen } from '@/base/navigation';
import { asRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { updateLocationAndPinCode } from '@/store/pdp/location';
import store from '@/store/store';
import { parseDeepLink } from '@/utils/deepLinks';
import { testNavigation } from '../../../scripts/testNavigation';
import { HomeModel } from './homeModel';

jest.mock('@/base/navigation', () => ({ openScreen: jest.fn(), openCall: jest.fn() }));
const mockOutside = jest.fn();
// Jest lifts this above the imports, so `mockOutside` may be read only when a link is opened, not
// while the factory runs.
jest.mock('@/platform/links', () => ({
  canOpenOutside: async () => true,
  openOutside: async (link: string) => mockOutside(link),
}));
jest.mock('@/platform/system', () => {
  // Looks up `phone.system` at each call, so a test can change the system later.
  const phone = { system: 'android', perSystem: (values: Record<string, unknown>) => values[phone.system] };
  return phone;
});

const { leadTo, store: home } = new HomeModel({}, testNavigation().navigation);
const SITE = 'https://shop.test';

beforeEach(() => {
  jest.clearAllMocks();
  FeatureControl.change({ appToBrowserEnabled: true, singaporeWebURL: 'https://sg.shop.test/' });
});

const nothing = undefined;

// A banner follows only lists and web pages, hence nothing for a gift or the orders; a page link
// may also open those.
test.each([
  ['/birthday?promo=hero1', ['GiftListScreen', 'birthday'], ['GiftListScreen', 'birthday']],
  ['/singapore/gifts', ['browser', 'https://sg.shop.test/'], ['browser', 'https://sg.shop.test/']],
  ['/blog/roses', ['WebViewScreen', 'blog/roses'], ['WebViewScreen', 'blog/roses']],
  ['/gift/red-roses', nothing, ['Pdp', 'india/red-roses']],
  ['/account/my-order', nothing, ['MyOrderPage', undefined]],
  ['/account/profile', nothing, nothing],
])('%s leads a banner and a link in a country’s page somewhere', async (path, fromBanner, fromPage) => {
  const opened = () => {
    // `openCall` gets the pair as its one argument, while `openScreen` gets screen and parameters
    // separately; both end as the same pair here.
    const [screen, params = {}] =
      jest.mocked(openCall).mock.lastCall?.[0] ?? jest.mocked(openScreen).mock.lastCall ?? [];
    const { param, productCategoryId, urlEndPoint } = params as Record<string, unknown>;
    const { urlIdentifier } = asRecord(param);
    if (screen) return [screen, productCategoryId ?? urlEndPoint ?? urlIdentifier];
    return mockOutside.mock.lastCall && ['browser', ...mockOutside.mock.lastCall];
  };
  const link = SITE + path;
  await leadTo.banner({ category_link: link });
  await Promise.resolve();
  expect(opened()).toEqual(fromBanner);
  // Otherwise the banner's calls could pass for those of the page link.
  jest.clearAllMocks();
  leadTo.pageLink(link, await parseDeepLink(link));
  await Promise.resolve();
  expect(opened()).toEqual(fromPage);
});

test('a banner without a link opens its category', async () => {
  await leadTo.banner({ category_id: 'cakes' });
  // The undefined `title` that is passed along does not count in this comparison.
  expect(openScreen).toHaveBeenCalledWith('GiftListScreen', {
    productCategoryId: 'cakes',
  });
});

test('on iOS the keepsake plan is for the browser; the list of a banner waits beneath it', async () => {
  const phone = jest.replaceProperty(jest.requireMock('@/platform/system'), 'system', 'ios');
  const link = `${SITE}/keepsake-plan`;
  leadTo.pageLink(link, await parseDeepLink(link));
  expect(openCall).not.toHaveBeenCalled();
  await leadTo.banner({ category_link: link });
  expect(openCall).toHaveBeenCalledWith(['GiftListScreen', expect.anything()]);
  // One call comes from the page link and one from the banner.
  expect(mockOutside.mock.calls).toEqual([[AppConstant.KEEPSAKE_PLAN_URL], [AppConstant.KEEPSAKE_PLAN_URL]]);
  phone.restore();
});

test('of two banners tapped in a row the last one opens, and none once the page is left', async () => {
  const slow = leadTo.banner({ category_link: `${SITE}/cakes` });
  const last = leadTo.banner({ category_link: `${SITE}/flowers` });
  // The second tap comes while the first still awaits its parsed link, so the first finds itself
  // overtaken and stops.
  await Promise.all([slow, last]);
  expect(jest.mocked(openCall).mock.calls).toEqual([
    [['GiftListScreen', expect.objectContaining({ productCategoryId: 'flowers' })]],
  ]);
  const late = leadTo.banner({ category_link: `${SITE}/cakes` });
  home.setState({ isLeft: true });
  await late;
  // Still the one call for the flowers; `late` saw `isLeft` after its wait.
  expect(openCall).toHaveBeenCalledTimes(1);
});

test('today’s gifts are those for the place in India, also after a city abroad was chosen', async () => {
  leadTo.sameDayGiftsNearby();
  expect(openScreen).toHaveBeenLastCalledWith('GateMainViewScreen', {
    paramsInfo: expect.objectContaining({ pageName: 'sameDay' }),
  });

  const place = (catalogID: string, pincode: string): [string, LocationDetails] => [
    catalogID,
    { ...newLocationDetails(), catalogID, pincode },
  ];
  // London is the selected place, yet the list must take 560038 from India's entry.
  const [london, bengaluru] = [place('uk', 'LON'), place('india', '560038')];
  await Preferences.setItem(Preferences.SELECTED_PINCODE, 'LON');
  store.dispatch(updateLocationAndPinCode(london[1], new HashMap([bengaluru, london])));
  leadTo.sameDayGiftsNearby();
  expect(openScreen).toHaveBeenLastCalledWith(
    'GiftListScreen',
    expect.objectContaining({ pinCode: '560038', isSame: 'Y', catalogId: 'india' }),
  );
});
