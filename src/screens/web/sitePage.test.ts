import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import store from '@/store/store';
import { parseDeepLink } from '@/utils/deepLinks';
import { SitePage } from './sitePage';

const mockOutside = jest.fn();
jest.mock('@/platform/links', () => ({
  canOpenOutside: async () => true,
  openOutside: async (link: string) => mockOutside(link),
}));
jest.mock('@/platform/system', () => {
  const phone = { system: 'android', perSystem: (values: LooseRecord) => values[phone.system] };
  return phone;
});

const push = jest.fn();
const navigate = jest.fn();
const page = new SitePage({ push, navigate } as unknown as ScreenNavigation, 'myaccount');
const tap = async (path: string): Promise<void> => {
  const link = `https://shop.test${path}`;
  await page.openLink(link, await parseDeepLink(link));
};

beforeEach(() => {
  Object.assign(jest.requireMock<object>('@/platform/system'), { system: 'android' });
  jest.clearAllMocks();
});

test('a list opens in the catalogue that its link names, over the page', async () => {
  runValues.countryCatalogIdArray = ['uk'];
  await tap('/uk/flowers');
  expect(push).toHaveBeenCalledWith(
    'GiftListScreen',
    expect.objectContaining({ productCategoryId: 'uk/flowers', catalogId: 'uk', isFrom: 'myaccount' }),
  );
});

test('a gift and another page', async () => {
  await tap('/gift/red-roses');
  const param = {
    urlIdentifier: 'india/red-roses',
    catalogId: 'india',
    categoryId: '',
    currencyUomId: 'INR',
  };
  expect(navigate).toHaveBeenCalledWith('Pdp', { param: { ...param, isFrom: 'myaccount' } });
  await tap('/blog/roses');
  expect(push).toHaveBeenCalledWith('WebViewScreen', expect.objectContaining({ urlEndPoint: 'blog/roses' }));
});

test('what the app does not sell itself opens in the browser', async () => {
  FeatureControl.change({ appToBrowserEnabled: true, singaporeWebURL: 'https://sg.shop.test/' });
  await tap('/singapore/gifts');
  expect(mockOutside).toHaveBeenLastCalledWith('https://sg.shop.test/');
  expect(push).not.toHaveBeenCalled();

  await tap('/keepsake-plan');
  expect(push).toHaveBeenCalledTimes(1);
  Object.assign(jest.requireMock<object>('@/platform/system'), { system: 'ios' });
  await tap('/keepsake-plan');
  await tap('/offers/keepsake-plan');
  expect(push).toHaveBeenCalledTimes(1);
  expect(mockOutside).toHaveBeenCalledTimes(3);
  expect(mockOutside).toHaveBeenLastCalledWith(expect.stringMatching(/\/keepsake-plan$/));
});

test('a guest is asked to log in on the way to the orders', async () => {
  await tap('/account/my-order');
  expect(navigate).toHaveBeenLastCalledWith('LoginScreen');
  expect(store.getState().login).toMatchObject({ toValue: 1, flag: 'MyOrderPage' });
  await Preferences.setItem(Preferences.IS_LOGIN, 'true');
  await tap('/account/my-order');
  expect(navigate).toHaveBeenLastCalledWith('MyOrderPage');
});
