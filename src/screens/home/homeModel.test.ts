import { waitFor } from '@testing-library/react-native';
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { openScreen } from '@/base/navigation';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { backKey } from '@/platform/backKey';
import { LoginAction } from '@/store/login';
import { updateLocationAndPinCode } from '@/store/pdp/location';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { homeLayout } from '../../../shop/content/home';
import { HomeModel } from './homeModel';

jest.mock('@/base/navigation', () => ({ openScreen: jest.fn() }));
jest.mock('@/platform/backKey', () => ({
  backKey: { take: jest.fn(() => () => undefined), leaveApp: jest.fn() },
}));
jest.mock('@/platform/system', () => ({
  system: 'android',
  perSystem: (values: { android: unknown }) => values.android,
}));
const mockReconnect = jest.fn();
jest.mock('@/platform/reachability', () => ({
  isConnected: async () => true,
  onReconnect: (callback: () => void) => {
    mockReconnect.mockImplementation(callback);
    return () => undefined;
  },
}));

const shop = testShop('2027-03-01T10:00:00+05:30');

let home: HomeModel;
const open = (params = {}): void => {
  home = new HomeModel(params);
  home.onFocus();
};
const comeBack = (): void => {
  home.onBlur();
  home.onFocus();
};
const state = () => home.store.getState();
const hasPage = () => waitFor(() => expect(state().widgets).not.toEqual([]));

beforeEach(() => FeatureControl.change({ isHomePageR2Enable: true }));
afterEach(() => home.close());

test.each([
  ['content platform', true],
  ['content documents', false],
])('the page and the gift finder come from the %s', async (_source, isHomePageR2Enable) => {
  FeatureControl.change({ isHomePageR2Enable });
  open();
  await hasPage();
  const types = homeLayout(shop.origin).map(({ type }) => type);
  expect(state().widgets.map(({ type }) => type)).toEqual([...types, 'products']);
  await waitFor(() => expect(state().giftFinder.occasions).not.toEqual([]));
});

test('a page that did not arrive is asked for at the next visit, and when the network returns', async () => {
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply: { status: 404 }, times: 2 });
  const hasFailed = () => waitFor(() => expect(state().hasLayoutFailed).toBe(true));
  open();
  await hasFailed();
  comeBack();
  expect(state().hasLayoutFailed).toBe(false);
  await hasFailed();
  mockReconnect();
  await hasPage();

  comeBack();
  mockReconnect();
  expect(shop.sent.filter(({ operation }) => operation === 'lantern/v1/home')).toHaveLength(3);
});

test('gifts are loaded when their widget comes near', async () => {
  open();
  await hasPage();
  const giftsOf = (id: string) => state().widgets.find((widget) => widget.id === id)?.productDetails;
  home.layout.place('storyGridPLP', 5000, '9');
  home.layout.place('storyGridPLP', 9000, '13');
  expect(state().nearWidgets).toEqual([]);

  const scroll = (y: number) =>
    home.onScroll({
      contentOffset: { y },
      contentSize: { height: 12_000 },
      layoutMeasurement: { height: 700 },
    });
  scroll(4500);
  await waitFor(() => expect(giftsOf('9')).toHaveLength(10));
  expect(giftsOf('13')).toBeUndefined();

  shop.faults.add({ operation: 'getRecentlyViewed', kind: 'fail', reply: { status: 404 } });
  scroll(8500);
  await waitFor(() => expect(giftsOf('13')).toEqual([]));
  expect(state()).toMatchObject({ isSearchBarGone: true, isEndNear: false });
});

describe('the strip with recent orders', () => {
  const HOUR = 3_600_000;
  const order = (subOrderId: string, subOrderStatus: string, hoursAgo: number) => ({
    subOrderId,
    subOrderStatus,
    deliveredDate: Date.now() - hoursAgo * HOUR,
  });
  const subOrdersList = [
    order('fresh', 'Delivered', 1),
    order('seen', 'Delivered', 23),
    order('old', 'Delivered', 25),
    order('sent', 'Shipped', 90),
  ];
  const showsOrders = (...ids: string[]) =>
    waitFor(() => {
      const shown = store.getState().confirmOrder.confirmOrderData;
      expect(shown.map(({ subOrderId }) => subOrderId)).toEqual(ids);
    });

  test('leaves out what the shopper knows, and is nobody else’s', async () => {
    await shop.logInAsha();
    const reply = { status: 200, data: { subOrdersList } };
    shop.faults.add({ operation: 'getRecentOrderDetails', kind: 'fail', reply, times: 9 });
    open();
    await showsOrders('fresh', 'seen', 'sent');

    home.openOrder({ subOrderId: 'seen', subOrderStatus: 'Delivered' });
    home.openOrder({ subOrderId: 'sent', subOrderStatus: 'Shipped' });
    expect(openScreen).toHaveBeenLastCalledWith('TrackOrder', { subOrderId: 'sent' });
    comeBack();
    await showsOrders('fresh', 'sent');
    home.close();

    open();
    home.openOrder({ subOrderId: 'fresh', subOrderStatus: 'Delivered' });
    comeBack();
    await showsOrders('sent');

    await Preferences.setItem(Preferences.IS_LOGIN, '');
    comeBack();
    await showsOrders();
  });
});

test('Android’s back key closes the login first, and leaves the app only at the second press', () => {
  open();
  const [press] = jest.mocked(backKey.take).mock.lastCall ?? [];
  store.dispatch(LoginAction.setToValue(1));
  press?.();
  expect(store.getState().login).toMatchObject({ toValue: 0, flag: 'onBackNavigation' });
  press?.();
  expect(backKey.leaveApp).not.toHaveBeenCalled();
  press?.();
  expect(backKey.leaveApp).toHaveBeenCalledTimes(1);
});

test('a country that has a page of its own shows it', async () => {
  open({
    catalogId: 'germany',
    productCategoryId: 'germany/gifts',
    fetchInternationalMicrosite: true,
  });
  await waitFor(() => expect(state().countryPage).toContain('Velora Is Coming To Germany'));
  expect(store.getState().pdp.selectedCountry).toMatchObject({ catalogId: 'germany' });
});

test('the place saved for India is in force again, and is asked about unless it was just chosen', async () => {
  const place = (catalogID: string, pincode: string) => ({ ...newLocationDetails(), catalogID, pincode });
  const [india, uk] = [place('india', '560038'), place('uk', 'LON')];
  const saved = new HashMap<LocationDetails>([
    ['india', india],
    ['uk', uk],
  ]);
  const isAskedAbout = async () => {
    store.dispatch(updateLocationAndPinCode(uk, saved));
    open();
    expect(store.getState().pdp.pinCode).toBe('560038');
    expect(state().location.place.pincode).toBe('560038');
    await waitFor(() => expect(state().countdown?.deliveryDay).toBe("Today's "));
    return state().isLocationPromptShown;
  };
  expect(await isAskedAbout()).toBe(true);
  home.close();
  runValues.isSameSession = true;
  expect(await isAskedAbout()).toBe(false);
});
