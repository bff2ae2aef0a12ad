/*
 * Runs the tracker's operations from the screen's call down to the engagement SDK and reads what
 * arrived there from the journal. A table feeds many operations with full, sparse and missing
 * inputs, and further tests cover naming, login and logout, and a service that fails or does not
 * answer. App state, the installation's id, the login flag and the browsing city are set up
 * beforehand, because each event carries them. Recording is asynchronous, so tests let it settle
 * before they look.
 */
import { provideAppState } from '@/base/appState';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { Api } from '@/network/transport';
import { engagementSdk } from '@/platform/engagementSdk';
import { journal } from '@/platform/journal';
import { notifications } from '@/platform/notifications';
import { CleverTapTracker as Tracker } from './tracker';

/**
 * Has neither quantity nor unitPrice, unlike the bear, so operations that read items meet both
 * shapes.
 */
const rose = {
  addon: 'N',
  productId: 'ROSE',
  productName: 'Roses',
  price: 850,
  dateForReport: '14 Mar 2027',
};
const bear = { addon: 'Y', productId: 'BEAR', productName: 'Bear', price: 199, unitPrice: 199, quantity: 1 };
/**
 * Here productPrice is a plain number, while the gift in the records below holds an object with a
 * price; each group of operations gets the shape it reads.
 */
const product = { productId: 'ROSE', productName: 'Roses', productPrice: 850 };

/** What screens have in their hands when they report something. */
const full = {
  cart: { items: [rose, bear] },
  prices: { total: 1049 },
  group: { items: [rose, bear], pincode: '560038', deliveryDate: '14-03-2027' },
  sheet: { productId: 'ROSE', productDetails: product, deliveryDetails: { deliveryTime: '9 - 13' } },
  checkout: { data: { items: [rose, bear] }, orderGrandTotal: 1049, vlrUsedAmount: 50 },
  delivery: { ...rose, products: [product], deliveryDetails: { timeSlot: '9 - 13' } },
  address: { productInfo: [product], selectedSavedAdd: { phone: '9845012345' } },
  gift: { ...rose, productPrice: { price: 850 }, primaryCategoryId: 'COURIER' },
  page: { productDetails: { productId: 'ROSE' }, pinCode: '560038' },
  card: { occasionValue: 'Birthday' },
  extra: { is_same_date_selected: true, product_name: 'Tulips' },
};
type Records = { [Name in keyof typeof full]?: LooseRecord };
/**
 * Keeps the names of the full records but empties each one, so operations find an object with no
 * fields in it.
 */
const sparse: Records = Object.fromEntries(Object.keys(full).map((name) => [name, {}]));

type Operation = (...inputs: unknown[]) => void;
/**
 * The cast lets the table reach operations by name; a misspelt name is therefore no type error and
 * shows only when the test runs.
 */
const groups = Tracker as unknown as Record<string, Record<string, Operation>>;

const state = { ctapSessionId: 'a_1_42' };
// Dispatched actions are ignored, so the session id stays 'a_1_42' throughout and can be expected
// literally.
provideAppState({ getState: () => ({ appConfig: state }), dispatch: () => undefined });

/**
 * Real timers run here, and a few milliseconds are enough for the promises behind an event to
 * finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const recorded = () =>
  journal.of('engagement', 'recordEvent').map(({ details }) => details as [string, LooseRecord]);

// The spy has to be set again for each test because restoreAllMocks removes it afterwards. Without
// an answer from getCleverTapID, trackCustomEvent would wait and record nothing.
beforeEach(async () => {
  journal.clear();
  jest.spyOn(engagementSdk, 'getCleverTapID').mockImplementation((answer) => answer(null, 'CT1'));
  runValues.browsingCity = 'Pune';
  await Preferences.setItem(Preferences.IS_LOGIN, 'true');
});
afterEach(() => jest.restoreAllMocks());

/**
 * What remains after the extra record is laid over the operation's own properties: 'Tulips'
 * replaces 'Roses', the flag is added and the pid stays.
 */
const changed = { is_same_date_selected: true, product_name: 'Tulips', pid: 'ROSE' };

// Each row names the group and operation, builds the inputs from a set of records, and gives the
// expected event with some of its properties. The cart rows expect a value of 1000 from a total of
// 1049 and a third input of 49, while the delivery page reports its order total of 1049 as it is.
test.each<[group: string, operation: string, (given: Records) => unknown[], event: string, keys: object]>([
  [
    'cartScreen',
    'cartScreenView',
    ({ cart, prices }) => [cart, prices, 49, false, false],
    'Cart Page Viewed',
    { cart_value: 1000, is_cart_empty: false, login_status: true },
  ],
  [
    'cartScreen',
    'vlrCashApplied',
    ({ cart, prices }) => [cart, prices, 49, 120],
    'Vlr Cash Applied',
    { cart_value: 1000, available_vlr_cash: 120 },
  ],
  [
    'cartScreen',
    'addonRemoved',
    ({ group }) => [group, [bear]],
    'Addon Removed',
    { pid: 'ROSE', addon_name: 'Bear', date_of_delivery: expect.any(Date) },
  ],
  ['cartScreen', 'addonAdded', () => [rose, bear], 'Addon Added', { pid: 'ROSE', addon_name: 'Bear' }],
  ['cartScreen', 'productRemoved', ({ group }) => [group, [rose]], 'Product Removed', { pincode: '560038' }],
  [
    'cartScreen',
    'deliveryDateSelected',
    ({ sheet, extra }) => [sheet, extra],
    'Delivery Date Selected',
    changed,
  ],
  ['cartScreen', 'deliverySlotsViewed', ({ sheet }) => [sheet], 'Delivery Slots Viewed', { pid: 'ROSE' }],
  [
    'cartScreen',
    'deliveryPopupTimeSlotSelected',
    ({ group, extra }) => [group, extra, { nextAvailableDateDiff: 2 }],
    'Delivery Slot Selected',
    { ...changed, next_available_date_difference: 2 },
  ],
  [
    'deliveryScreen',
    'deliveryScreenView',
    ({ checkout }) => [checkout],
    'DA Page Viewed',
    { cart_value: 1049, pid_1: 'ROSE' },
  ],
  [
    'deliveryScreen',
    'newAddressAdded',
    ({ address }) => [address],
    'New Address Added',
    { pid: 'ROSE', recipient_mobile: '9845012345' },
  ],
  [
    'deliveryScreen',
    'addonRemove',
    ({ delivery }) => [delivery, bear],
    'Addon Removed',
    { pid: 'ROSE', addon_name: 'Bear' },
  ],
  [
    'deliveryScreen',
    'proceedToPay',
    ({ checkout }) => [checkout, false],
    'Proceed To Pay Clicked',
    { is_vlr_cash_applied: false },
  ],
  [
    'deliveryScreen',
    'deliveryPopupDateSelected',
    ({ delivery, extra }) => [delivery, extra],
    'Delivery Date Selected',
    { ...changed, delivery_slot: '9 - 13' },
  ],
  [
    'pdp',
    'addonAdded',
    ({ gift }) => [gift, 1, 'Bear', 199, '', 0, false],
    'Addon Added',
    { pid: 'ROSE', addon_quantity: 1, addon_name: 'Bear', photo_count: 0, is_photo_uploaded: false },
  ],
  ['pdp', 'deliveryTypeSelected', ({ page }) => [page], 'Delivery Type Selected', { pincode: '560038' }],
  [
    'pdp',
    'freeMessageCardAdded',
    ({ gift, card }) => [gift, card],
    'Free Message Card Added',
    { pid: 'ROSE', free_message_card_occasion: 'Birthday' },
  ],
  [
    'pdp',
    'deliverySlotsViewed',
    ({ gift, extra }) => [gift, extra],
    'Delivery Slots Viewed',
    { ...changed, delivery_type: 'COURIER' },
  ],
])('%s.%s', async (group, operation, inputs, event, keys) => {
  // Three calls in a fixed order: filled records, empty records, and none, where the inputs taken
  // from the records are undefined. The optional calls skip an unknown name silently, but then the
  // three expected events are missing and the row fails.
  for (const given of [full, sparse, {}]) groups[group]?.[operation]?.(...inputs(given));
  await settled();
  // The array must match in length, so each call has to record exactly one event. For the two poor
  // inputs only the common properties are certain, hence the city alone.
  expect(recorded()).toMatchObject([
    [event, { ...keys, platform: 'ios', ctid: 'CT1', analytics_sessionid: 'a_1_42' }],
    [event, { browsing_city: 'Pune' }],
    [event, { browsing_city: 'Pune' }],
  ]);
  // Turns each value into text to catch what has no meaning for a reader: an empty text, a missing
  // value spelled out, NaN, an invalid date or a plain object. The numbers and flags 0 and false
  // pass, and so does a valid Date.
  for (const value of recorded().flatMap(([, properties]) => Object.values(properties)))
    expect(`${value}`).not.toMatch(/^$|undefined|null|NaN|Invalid|\[object/);
});

test('screens name their events by operations alike, and their own values stay as they are', async () => {
  const { location, plp } = Tracker;
  const given = {
    pid: 'ROSE',
    is_carousal: false,
    page_number: 0,
    filter: '',
    pill_name: null,
    city: Number.NaN,
  };
  // The same record goes to each operation of both groups, with a platform of its own that must
  // not survive.
  for (const report of Object.values({ ...location, ...plp })) report({ ...given, platform: 'phone' });
  await settled();
  const operations = Object.keys({ ...location, ...plp }).map((name) => name.toLowerCase());
  // Compares names without spaces and case, and in order, so an operation added to location or plp
  // must be called like its event or this fails.
  expect(recorded().map(([name]) => name.replaceAll(' ', '').toLowerCase())).toEqual(operations);
  // An exact comparison, unlike the partial ones above: the empty filter, the null pill_name and
  // the NaN city are gone, while false and 0 stay. 'phone' has given way to 'ios' because the
  // common properties are spread last.
  expect(recorded()[0]?.[1]).toEqual({
    pid: 'ROSE',
    is_carousal: false,
    page_number: 0,
    browsing_city: 'Pune',
    platform: 'ios',
    ctid: 'CT1',
    login_status: true,
    analytics_sessionid: 'a_1_42',
  });
});

// The caller passes no text; the operation adds the general message itself and puts the page name
// in capitals.
test('a failed call to the server is reported with the message that the shopper saw', async () => {
  Tracker.cleverTapValidationCallForErrrMsg({ page_name: 'pdp', page_type: 'pdp', validation_for: 'date' });
  await settled();
  expect(recorded()).toMatchObject([
    [
      'Validation Viewed',
      { page_name: 'PDP', validation_text: 'Something went wrong.', validation_for: 'date' },
    ],
  ]);
});

test('a login reaches the service and its server, a logout tells the extension first', async () => {
  // Stands in for the server call, so the request can be inspected without a network.
  const sent = jest.spyOn(Api, 'CTApiCall').mockResolvedValue();
  const told = jest.spyOn(notifications, 'setEmailForExtension');
  const shopper = { Identity: 'asha@example.com', Email: 'asha@example.com' };
  Tracker.userProfile.onUserLogin({ ...shopper, login_src: '' });
  // Checked without waiting, since the service is told within the call itself.
  expect(journal.of('engagement', 'onUserLogin')).toMatchObject([{ details: [shopper] }]);
  // The empty login_src was dropped on the way to the service, yet the server receives it again as
  // an empty text.
  expect(sent).toHaveBeenCalledWith({
    profile: { identity: 'asha@example.com', login_src: '', platform: 'app' },
  });
  Tracker.myAccount.logout({ page_type: 'logout' });
  // Also read before settling: the address is already cleared while the logout event is still
  // waiting for its common properties.
  expect(told.mock.calls).toEqual([['asha@example.com'], ['']]);
  await settled();
  expect(recorded()).toMatchObject([['Logout Success', { page_type: 'logout' }]]);
});

test('a service that fails is told once more, one that hangs keeps nobody waiting', async () => {
  const record = jest.spyOn(engagementSdk, 'recordEvent');
  // Fails a single time; the next call goes through to the real method, which writes to the
  // journal. The common properties were merged before the failure, so the second attempt still has
  // them.
  record.mockImplementationOnce(() => {
    throw new Error('busy');
  });
  Tracker.home.searched({ search: 'roses' });
  await settled();
  expect(recorded()).toMatchObject([['Searched', { search: 'roses', platform: 'ios' }]]);

  // Now both attempts fail, the first and the repeat.
  record.mockImplementation(() => {
    throw new Error('broken');
  });
  jest.spyOn(engagementSdk, 'onUserLogin').mockImplementation(() => {
    throw new Error('broken');
  });
  Tracker.userProfile.onUserLogin({ Email: 'asha@example.com' });
  // The awaited promise must resolve although recording failed twice; a rejection would fail the
  // test here. The login above must likewise return without throwing.
  await Tracker.trackCustomEvent('Searched');

  // The id is never delivered, so this event stays pending, but the operation returns at once and
  // hands the screen no promise to wait for.
  jest.spyOn(engagementSdk, 'getCleverTapID').mockImplementation(() => undefined);
  expect(Tracker.home.searched({ search: 'roses' })).toBeUndefined();
});
