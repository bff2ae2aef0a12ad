/*
 * Runs the home model without its screen against a test shop that records requests and can be told
 * to fail. A test usually sets switches or faults, opens a model, and then waits for the store to
 * show the result. The model, the Redux store, the feature switches and the clock are shared
 * between tests, so a new model is opened only after the one before it is closed, and a test that
 * moves the clock sets it back.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { HashMap } from '@/base/hashMap';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { openScreen } from '@/base/navigation';
import { pause } from '@/base/pause';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { backKey } from '@/platform/backKey';
import { HomeScreenAction } from '@/store/confirmOrder';
import { LoginAction } from '@/store/login';
import { updateLocationAndPinCode } from '@/store/pdp/location';
import { forgetShopper } from '@/store/shopper';
import store from '@/store/store';
import { AppUpdateUtils } from '@/utils/appUpdate';
import { setTime } from '../../../scripts/testClock';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { homeLayout } from '../../../shop/content/home';
import { findCountryPage } from '../location/findCountryPage';
import { HomeModel } from './homeModel';

jest.mock('@/base/navigation', () => ({
  getCurrentRoute: () => undefined,
  openScreen: jest.fn(),
  resetToHome: jest.fn(),
}));
// Taking the key returns a function that gives it up again. The handler itself stays in the mock's
// calls, from where the back key test fetches it.
jest.mock('@/platform/backKey', () => ({
  backKey: { take: jest.fn(() => () => undefined), leaveApp: jest.fn() },
}));
jest.mock('@/platform/system', () => ({
  system: 'android',
  perSystem: (values: { android: unknown }) => values.android,
}));
/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only when the
 * name begins with "mock". Calling this one plays the return of the network for the callback
 * registered last.
 */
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
/**
 * Replaces the shared model by a new one. What a second model still knows must therefore come from
 * outside the first.
 */
const open = (params = {}): void => {
  home = new HomeModel(params, testNavigation().navigation);
  home.draw();
  home.focus();
};
/**
 * Leaves and enters the page with the same model, as when a shopper returns from another screen.
 */
const comeBack = (): void => {
  home.blur();
  home.focus();
};
const state = () => home.store.getState();
/** Waits for the server's own page; an old one may be on show before. */
const hasPage = async () => {
  await home.layout.load();
  expect(state().widgets).not.toEqual([]);
};

// Makes the content platform the source of the page; a test that wants the documents changes the
// switch before it opens the page.
beforeEach(() => FeatureControl.change({ isHomePageR2Enable: true }));
afterEach(() => home.close());

test.each([
  ['content platform', true, 'lantern/v1/home'],
  ['content documents', false, 'getJsonFromContentId?ctId=app_home_india'],
])('the page and the gift finder come from the %s', async (_source, isHomePageR2Enable, address) => {
  FeatureControl.change({ isHomePageR2Enable });
  open();
  await hasPage();
  expect(shop.sent.map(({ text }) => text)).toContain(address);
  const types = homeLayout(shop.origin).map(({ type }) => type);
  // The model adds a widget of its own after everything that the server lists.
  expect(state().widgets.map(({ type }) => type)).toEqual([...types, 'products']);
  await waitFor(() => expect(state().giftFinder.occasions).not.toEqual([]));
});

test('a page that did not arrive is asked for at the next visit, and when the network returns', async () => {
  // The two faults are used up by the first visit and the return to the page, so the request after
  // the network's return is the first to succeed.
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply: { status: 404 }, times: 2 });
  const hasFailed = () => waitFor(() => expect(state().hasLayoutFailed).toBe(true));
  open();
  await hasFailed();
  comeBack();
  // The mark of the failure goes at once, before the new request has an answer.
  expect(state().hasLayoutFailed).toBe(false);
  await hasFailed();
  mockReconnect();
  await hasPage();

  comeBack();
  mockReconnect();
  // Two failures and one success make three. Once the page is there, neither another visit nor the
  // network asks for it again.
  expect(shop.sent.filter(({ operation }) => operation === 'lantern/v1/home')).toHaveLength(3);
});

test('a damaged entry of the page costs only itself', async () => {
  const roses = { category_Name: 'Roses' };
  // Three kinds of damage: an entry that is null, a null inside a list, and a text where a list
  // belongs. The null ones vanish, and the offer stays on the page despite its list.
  const widgets = [null, { type: 'banner', list: [null, roses] }, { type: 'offer', list: 'none' }];
  const reply = { mainContent: JSON.stringify(widgets) };
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply });
  open();
  await hasPage();
  expect(state().widgets).toMatchObject([
    { type: 'banner', list: [roses] },
    { type: 'offer' },
    { type: 'products' },
  ]);
});

test('a page that begins anew has its widgets on show while it asks again', async () => {
  open();
  await hasPage();
  const { widgets } = state();
  home.close();

  const reply = { mainContent: JSON.stringify([{ type: 'offer' }]) };
  // An answer without any content counts as a failure, and must not empty the page.
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply: {} });
  open();
  // There has been no time for an answer yet, so these widgets were kept from the closed model.
  expect(state().widgets).toEqual(widgets);
  await waitFor(() => expect(state().hasLayoutFailed).toBe(true));
  expect(state().widgets).toEqual(widgets);
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply });
  comeBack();
  await waitFor(() => expect(state().widgets).toMatchObject([{ type: 'offer' }, { type: 'products' }]));
});

test('gifts are loaded when their widget comes near, also for widgets without an id', async () => {
  const widgets = homeLayout(shop.origin).map((widget) => ({ ...widget, id: undefined }));
  // Collects the positions of the gift widgets. Without ids, the position is what tells the two of
  // them apart.
  const [first = 0, second = 0] = widgets.flatMap(({ type }, position) =>
    type === 'storyGridPLP' ? [position] : [],
  );
  const reply = { mainContent: JSON.stringify(widgets) };
  shop.faults.add({ operation: '/lantern/v1/home', kind: 'fail', reply });
  open();
  await hasPage();
  const giftsOf = (position: number) => state().widgets[position]?.productDetails;
  home.layout.place('storyGridPLP', first, { y: 5000, height: 500 });
  home.layout.place('storyGridPLP', second, { y: 9000, height: 500 });
  expect(state().nearWidgets).toEqual([]);

  const scroll = (y: number) =>
    home.onScroll({
      contentOffset: { y },
      contentSize: { height: 12_000 },
      layoutMeasurement: { height: 700 },
    });
  // The screen now ends at 4500 + 700 = 5200, inside the first widget, which begins at 5000. The
  // second begins at 9000 and must not have asked for its gifts yet.
  scroll(4500);
  await waitFor(() => expect(giftsOf(first)).toHaveLength(10));
  expect(giftsOf(second)).toBeUndefined();

  shop.faults.add({ operation: 'getRecentlyViewed', kind: 'fail', reply: { status: 404 } });
  scroll(8500);
  // An empty list means that the gifts were asked for and did not come, while undefined means that
  // nobody has asked.
  await waitFor(() => expect(giftsOf(second)).toEqual([]));
  // The screen ends at 8500 + 700 = 9200 of 12,000, which leaves 2800 below it; that is not near
  // the end.
  expect(state()).toMatchObject({ isSearchBarGone: true, isEndNear: false });
});

test('who takes the phone up again in the morning sees today’s countdown and where the gifts are by now', async () => {
  // Clearing the spy leaves out listeners from earlier tests, so the loop below wakes those of
  // this page.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const isCountingFor = (day: string) => waitFor(() => expect(state().countdown?.deliveryDay).toBe(day));
  setTime('2027-03-01T22:00:00+05:30');
  await shop.logInAsha();
  open();
  await isCountingFor("Tomorrow's ");
  await waitFor(() => expect(shop.sent.map(({ operation }) => operation)).toContain('getRecentOrderDetails'));

  // Forgets the evening's requests. What is sent from here on belongs to the morning, and the page
  // itself is not among it.
  shop.sent = [];
  setTime('2027-03-02T08:00:00+05:30');
  for (const [, hear] of listen.mock.calls) hear('active');
  await isCountingFor("Today's ");
  expect(shop.sent.map(({ operation }) => operation).sort()).toEqual([
    'getRecentOrderDetails',
    'sameDayDeliveryTimeLeft',
  ]);
  // Puts back the time with which the shop was set up.
  setTime('2027-03-01T10:00:00+05:30');
});

test('the gift finder shows its buttons on a low screen', () => {
  open();
  const scrollTo = jest.fn();
  home.attachScroller({ scrollTo });
  home.noteHeight(525);
  home.layout.begin(70);
  home.layout.place('giftFinder', 3, { y: 600, height: 300 });
  home.giftFinder.openTab('occasion');
  home.layout.place('giftFinder', 3, { y: 600, height: 500 });
  home.giftFinder.choose({ label: 'Birthday', value: 'birthday' });
  home.layout.place('giftFinder', 3, { y: 600, height: 611 });
  // The finder's top is at 70 + 600 = 670. Heights of 300 and 500 fit into the 525 of the screen,
  // so the page stops at the top. At 611 the finder is 86 too tall, and the page goes on to 756 to
  // show its lower edge.
  expect(scrollTo.mock.calls.map(([{ y }]) => y)).toEqual([670, 670, 756]);

  // Somewhere else on the page nobody is taken back to it.
  home.giftFinder.forget();
  home.layout.place('giftFinder', 3, { y: 600, height: 700 });
  expect(scrollTo).toHaveBeenCalledTimes(3);
});

describe('the strip with recent orders', () => {
  const HOUR = 3_600_000;
  const order = (subOrderId: string, subOrderStatus: string, hoursAgo: number) => ({
    subOrderId,
    subOrderStatus,
    deliveredDate: Date.now() - hoursAgo * HOUR,
  });
  // A delivered order is shown for a day: 23 hours are within it, 25 are not. The shipped one
  // stays at 90 hours, since it is still on its way.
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

    // Opening a delivered order tells the shopper all there is to know, so it leaves the strip at
    // the next visit. The shipped one is opened as well and stays.
    home.openOrder({ subOrderId: 'seen', subOrderStatus: 'Delivered' });
    home.openOrder({ subOrderId: 'sent', subOrderStatus: 'Shipped' });
    expect(openScreen).toHaveBeenLastCalledWith('TrackOrder', { subOrderId: 'sent' });
    comeBack();
    await showsOrders('fresh', 'sent');
    home.close();

    // The new model still leaves out the order seen before, so that knowledge does not end with
    // the page.
    open();
    home.openOrder({ subOrderId: 'fresh', subOrderStatus: 'Delivered' });
    comeBack();
    await showsOrders('sent');

    // Nobody knows where the gifts are now; they are not gone.
    shop.faults.clear();
    shop.faults.add({ operation: 'getRecentOrderDetails', kind: 'fail', reply: { status: 404 } });
    // The action reports a failure as false instead of throwing, and leaves the list in the store
    // as it was.
    expect(await store.dispatch(HomeScreenAction.fetchMyOrderCheck())).toBe(false);
    await showsOrders('sent');

    forgetShopper('logout');
    comeBack();
    await showsOrders();
  });
});

test('Android’s back key closes the login first, and leaves the app only at the second press', () => {
  open();
  // Earlier tests have taken the key too; the last call holds the handler of the page just opened.
  const [press] = jest.mocked(backKey.take).mock.lastCall ?? [];
  store.dispatch(LoginAction.setToValue(1));
  press?.();
  expect(store.getState().login).toMatchObject({ toValue: 0, flag: 'onBackNavigation' });
  // The press that closed the login does not count towards leaving, so two more are needed.
  press?.();
  expect(backKey.leaveApp).not.toHaveBeenCalled();
  press?.();
  expect(backKey.leaveApp).toHaveBeenCalledTimes(1);
});

test('a country that has a page of its own shows it, at once when it was found on the way there', async () => {
  const germany = { catalogId: 'germany', productCategoryId: 'germany/gifts' };
  const lead = await findCountryPage({ ...germany, categoryId: 'germany/gifts', geoId: 'Germany' });
  // Follows the lead to the page already found, which is why the model has it directly after
  // opening, without waiting.
  lead();
  open({ ...germany, fetchInternationalMicrosite: true });
  expect(state().countryPage).toContain('Velora Is Coming To Germany');
  home.close();

  // The page found on the way serves one opening. This one has to ask for it again and shows
  // nothing until it comes.
  open({ ...germany, fetchInternationalMicrosite: true });
  // The widgets are India's.
  expect(state().widgets).toEqual([]);
  await waitFor(() => expect(state().countryPage).toContain('Velora Is Coming To Germany'));
  expect(state().widgets).toEqual([]);
  expect(store.getState().pdp.selectedCountry).toMatchObject({ catalogId: 'germany' });
  home.close();

  // Lists know a record in the place of the page.
  const reply = { htmlDOM: { dataType: 'HTML_PAGE' } };
  // A record where the text of the page should be counts as no page, and the widgets are shown
  // instead.
  shop.faults.add({ operation: '/vantor/v1/productList', kind: 'fail', reply });
  open({ ...germany, fetchInternationalMicrosite: true });
  await waitFor(() => expect(state().widgets).not.toEqual([]));
});

test('the place saved for India is in force again, and is asked about unless it was just chosen', async () => {
  const place = (catalogID: string, pincode: string) => ({ ...newLocationDetails(), catalogID, pincode });
  const [india, uk] = [place('india', '560038'), place('uk', 'LON')];
  const saved = new HashMap<LocationDetails>([
    ['india', india],
    ['uk', uk],
  ]);
  const isAskedAbout = async () => {
    // Puts the place abroad in force while both are saved. Opening the page without a catalogue
    // must bring back India's.
    store.dispatch(updateLocationAndPinCode(uk, saved));
    open();
    expect(store.getState().pdp.pinCode).toBe('560038');
    expect(state().location.place.pincode).toBe('560038');
    // The home page has asked for the same switches just before.
    await AppUpdateUtils.getFeatureControlData();
    // Lets callbacks that are already waiting run before the prompt is read; otherwise a false
    // could just mean too early.
    await pause(0);
    return state().isLocationPromptShown;
  };
  expect(await isAskedAbout()).toBe(true);
  home.close();
  runValues.isSameSession = true;
  expect(await isAskedAbout()).toBe(false);
});

test('cart, countdown and orders do not wait for the switches, and what a late one turns on comes with it', async () => {
  await shop.logInAsha();
  const count = (wanted: string) => shop.sent.filter(({ operation }) => operation === wanted).length;
  // Waits until each named request has been sent exactly once, so a repeated one fails the test as
  // well.
  const isAsked = (...operations: string[]) =>
    waitFor(() => expect(operations.map(count)).toEqual(operations.map(() => 1)));
  FeatureControl.change({ samedayTimerHomeNew: true, homePageDeliveryOrderStrip: false });
  // Requests for content documents stay without an answer here. The page still arrives, because it
  // comes from the content platform.
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'hang', times: 9 });
  open();
  await isAsked('cartItemCount', 'sameDayDeliveryTimeLeft');
  // The countdown is there with the page, which would jump otherwise.
  await hasPage();
  expect(state().countdown).toBeDefined();
  expect(count('getRecentOrderDetails')).toBe(0);
  // Turning the strip on while the page is open asks for the orders, and does not repeat the cart
  // or the countdown.
  FeatureControl.change({ homePageDeliveryOrderStrip: true });
  await isAsked('cartItemCount', 'sameDayDeliveryTimeLeft', 'getRecentOrderDetails');
});
