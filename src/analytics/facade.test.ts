/*
 * Checks the analytics facade from its calls down to what the services receive. Each tracker
 * operation is first wrapped to note its tracker's name in a shared list, and only then is the
 * facade loaded. A table of cases runs each report with complete, sparse and empty records,
 * comparing the noted trackers and the events in the journal. Further tests cover the choices made
 * inside the facade, repeated views of one gift, and services that throw or never answer. Reports
 * return before their work is done, so each check first waits a moment.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { ProductDetails } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { Api } from '@/network/transport';
import { attributionSdk } from '@/platform/attributionSdk';
import { chatSdk } from '@/platform/chatSdk';
import { engagementSdk } from '@/platform/engagementSdk';
import { FirebaseHelper } from '@/platform/firebase';
import { journal } from '@/platform/journal';
import { webAnalyticsSdk } from '@/platform/webAnalyticsSdk';
import { AppsFlyer, type DateChange } from './attribution';
import { FreshChat } from './chat';
import { CDPAnalyticsTracker } from './customerData/tracker';
import { CleverTapTracker } from './engagement/tracker';
import { FirebaseAnalyticsTracker } from './firebaseAnalytics';
import type { ListRecord } from './webAnalytics/search';
import { AdobeAnalyticsTracker } from './webAnalytics/tracker';

/**
 * The keys are the names that the cases list as expected trackers. The values are the very objects
 * that the facade imports, so an operation replaced here is replaced for the facade too.
 */
const trackers = {
  attribution: AppsFlyer,
  firebase: FirebaseAnalyticsTracker,
  web: AdobeAnalyticsTracker,
  chat: FreshChat,
  engagement: CleverTapTracker,
  customerData: CDPAnalyticsTracker,
};
/** The trackers that the facade called, in order. */
let called: string[] = [];
// This must run before the facade is loaded. The facade copies some operations while loading, such
// as removeFromCart and paymentSelected, and would otherwise keep the unwrapped ones, whose calls
// are never noted.
for (const [name, tracker] of Object.entries(trackers)) {
  for (const [operation, run] of Object.entries(tracker)) {
    // Reflect.apply throws on anything but a function, so other members stay as they are.
    if (typeof run !== 'function') continue;
    const noted = (...inputs: unknown[]) => {
      // The name is noted before the operation runs, so a call counts even if the operation then
      // fails. The variable is read at call time, which lets tests start afresh by assigning a new
      // array.
      called.push(name);
      // The tracker is passed as the receiver, so an operation that uses "this" still finds its
      // siblings, and the caller gets the original result.
      return Reflect.apply(run, tracker, inputs);
    };
    Object.assign(tracker, { [operation]: noted });
  }
}
/**
 * Loaded by a call rather than an import, because imports are hoisted and would run before the
 * wrapping above. The import at the top of a type alone loads nothing.
 */
const { AnalyticsTracker } = jest.requireActual<typeof import('./facade')>('./facade');

/**
 * The gift with all its details. Its price times quantity is 1700, while the totals below are
 * 1049, so an expected af_price of 1049 shows that the given total is reported and not a sum of
 * the lines.
 */
const rose = {
  addon: 'N',
  productId: 'ROSE',
  productName: 'Roses',
  productCategoryId: 'flowers',
  price: 850,
  quantity: 2,
};
/**
 * Lacks a category, a price and a quantity on purpose, so that even the complete records exercise
 * the fallbacks for a missing value.
 */
const bear = { addon: 'Y', productId: 'BEAR', productName: 'Bear' };

/**
 * One record for each kind of input that a report takes. The same two gifts appear in three
 * shapes: a flat cart, delivery groups with an empty one in between, and an order where the bear
 * is an add-on nested in the rose. Each shape has to yield the same lines.
 */
const full = {
  product: {
    ...rose,
    skuCode: 'SKU1',
    catalogId: 'india',
    primaryCategoryId: 'EXPRESS',
    productPrice: { price: 850 },
  } as ProductDetails,
  params: { fromScreen: 'plp', categoryId: 'roses-lp' } as LooseRecord,
  shipping: { shippingMethodName: 'Standard', shippingPrice: 49, selectedTimeSlot: '09:00:00-13:00:00' },
  account: { customerId: 'C1', firstName: 'Asha', phoneNum: '9845012345', emailAddressExists: false },
  list: {
    from: 'SUGGESTION',
    catalogId: 'india',
    categoryName: 'Roses',
    categoryId: 'roses-lp',
  } as ListRecord,
  cart: { items: [rose, bear] } as LooseRecord,
  prices: { total: 1049, orderGrandTotal: 1049 } as LooseRecord,
  groups: [{ products: [rose] }, {}, { products: [bear] }] as LooseRecord[],
  change: {
    productId: 'ROSE',
    deliveryDateId: '14-03-2027',
    deliveryDate: '14 Mar',
    shippingPrice: 0,
  } as DateChange,
  order: {
    orderId: 'V1',
    orderTotal: 1049,
    isPaymentReceived: true,
    allSubOrders: [{ allOrderItems: [{ ...rose, addons: [bear] }] }],
  } as LooseRecord,
  place: { pincode: '560038', suggestion: 'Roses' },
};
/**
 * Taken from the complete records, so that the reports are typed against them. The sparse and
 * empty versions break these shapes deliberately and therefore need a cast.
 */
type Records = typeof full;
/**
 * Covers three ways for a value to be missing: null, undefined and a number that is NaN.
 */
const holes = { productId: null, productName: undefined, price: Number.NaN, quantity: null };
/**
 * Each key below replaces its whole record instead of merging with it, so this product has no SKU
 * code or category left. Lists also hold null entries. The product keeps an id of its own, LILY,
 * because a repeated id would not count as a new view.
 */
const sparse = {
  ...full,
  product: { productId: 'LILY', productName: null, productPrice: {} },
  params: { categoryId: null },
  shipping: { shippingPrice: null },
  account: { phoneNum: null },
  list: { from: 'SUGGESTION', categoryName: null },
  cart: { items: [holes, null] },
  prices: { total: Number.NaN },
  groups: [{ products: [holes] }, null],
  change: { shippingPrice: null },
  order: { allSubOrders: [null, { allOrderItems: [holes] }] },
  place: { pincode: undefined, suggestion: null },
} as unknown as Records;
/**
 * Every record becomes an empty object, even the groups, where a list is expected. An empty object
 * is still truthy, so daPage goes on to call both trackers.
 */
const empty = Object.fromEntries(Object.keys(full).map((name) => [name, {}])) as unknown as Records;

/** A gift without an id is no view. */
const anyGift = { productId: 'TULIP' };
/**
 * Expected for the rose and the bear together, in that order. The bear has no category and no
 * quantity, which gives NA and 1 in second place.
 */
const lines = { af_content_id: 'ROSE, BEAR', af_content_type: 'flowers, NA', af_quantity: '2, 1' };

/**
 * The report takes its records as an argument so that one case can run with several versions of
 * them. The trackers are listed in the order of their calls, and the events are keyed by name and
 * may be partial.
 */
type Case = [
  operation: string,
  report: (given: Records) => void,
  trackers: (keyof typeof trackers)[],
  told: Record<string, object>,
];

/**
 * The order of trackers follows the facade: pdpPage ends with web because the view waits for
 * storage first, and deliveryDate without a day begins with it. Page names are built from the
 * input, as in "delivery detail:india:ROSE" from the catalogue and product ids. An empty object of
 * events matches anything, so for init and logout only the trackers are checked here.
 */
const cases: Case[] = [
  [
    'init',
    () => AnalyticsTracker.init(jest.fn(), jest.fn()),
    ['customerData', 'chat', 'engagement', 'attribution'],
    {},
  ],
  [
    'setUserScreen',
    () => AnalyticsTracker.setUserScreen('Cart View', 'cart', 'checkout'),
    ['firebase', 'attribution', 'web'],
    {
      af_page_visit: { af_screen_name: 'Cart View' },
      'ia:vlr ind:checkout:cart': { 'app.channel': 'cart', 'app.pagecategory': 'checkout' },
    },
  ],
  [
    'login',
    ({ account }) => AnalyticsTracker.login(account, 'otp_Login'),
    ['attribution', 'chat'],
    { af_complete_registration: { af_registration_method: 'Email' } },
  ],
  ['logout', () => AnalyticsTracker.logout(), ['chat'], {}],
  [
    'homePage',
    () => AnalyticsTracker.homePage(),
    ['web'],
    { 'ia:vlr ind:home:india': { 'app.channel': 'home' } },
  ],
  [
    'filterScreen',
    () => AnalyticsTracker.filterScreen(),
    ['web'],
    { 'ia:vlr ind:filter:india': { 'app.channel': 'filter screen' } },
  ],
  [
    'giftFinder',
    () => AnalyticsTracker.giftFinder('birthday', '', 'HOME'),
    ['attribution', 'firebase', 'customerData'],
    {
      af_gift_finder: { af_occasion: 'birthday', af_gift_type: 'NA' },
      gift_finder: { occasion: 'birthday', giftType: '' },
      pageload: { findGift: { occtype: 'birthday', gftype: '' } },
    },
  ],
  [
    'categoryPage',
    ({ list }) => AnalyticsTracker.categoryPage(list, ''),
    ['web', 'attribution'],
    { af_search: { af_content_type: 'Roses' }, af_list_view: { af_content_type: 'roses-lp' } },
  ],
  [
    'noResultsFoundOnSearch',
    ({ place }) => AnalyticsTracker.noResultsFoundOnSearch('home', place),
    ['customerData', 'web'],
    {
      NoSearchResults: { suggestion: 'Roses', device: 'app' },
      '‘nosearchresults': { 'app.linkpagename': 'ia:vlr ind:home:gate', 'app.event.searchKeyword': 'Roses' },
    },
  ],
  [
    'searchSuggestionClicked',
    ({ place }) => AnalyticsTracker.searchSuggestionClicked('home', place),
    ['customerData', 'web'],
    {
      SearchSuggestion_Clicked: { device: 'app' },
      'searchsuggestion clicked': { 'app.pagecategory': 'home' },
    },
  ],
  [
    'gateButtonClicked',
    () => AnalyticsTracker.gateButtonClicked('plp'),
    ['customerData'],
    { Gate_Button_Clicked: { page: 'plp', device: 'app' } },
  ],
  [
    'gatePinCodeSelected',
    ({ place }) => AnalyticsTracker.gatePinCodeSelected('home', place),
    ['customerData'],
    { Gate_Pincode_Selected: { pincode: '560038', device: 'app' } },
  ],
  [
    'pdpPage',
    ({ product, params }) => AnalyticsTracker.pdpPage(product, { ...anyGift, ...product }, params, '560038'),
    ['customerData', 'attribution', 'web'],
    {
      productdetail: {
        productDetail: { Id: 'ROSE', price: 850 },
        common: { pgloc: { from: 'plp', to: 'pdp' } },
      },
      af_content_view: {
        af_content_type: 'roses-lp',
        af_price: 850,
        af_content: 'Roses',
        af_currency: 'INR',
      },
      'ia:vlr ind:pdp:roses': { '&&products': expect.stringContaining('560038') },
    },
  ],
  [
    'pdpPage of a digital gift',
    ({ product }) => AnalyticsTracker.pdpPage({ ...product, skuCode: 'CARD_DG' }, { ...anyGift, ...product }),
    ['customerData', 'attribution', 'web'],
    {
      productdetail: {
        productDetail: { Id: 'ROSE', currency: 'inr', freeflow: '~~' },
        digital: { images: '' },
      },
    },
  ],
  [
    'onLocationSelection',
    ({ product }) => AnalyticsTracker.onLocationSelection(product.productId, '560038', 'N', 'pdp'),
    ['attribution', 'customerData'],
    {
      af_pincode_visit: { af_content_id: 'ROSE', af_pin: '560038', af_serviceable: 'N' },
      location: { location: { pin: '560038', avail: false, pid: 'ROSE' } },
    },
  ],
  [
    'deliveryDate',
    ({ product, shipping }) =>
      AnalyticsTracker.deliveryDate(product, '560038', '14-03-2027', shipping, 'plp', '', 'PDP'),
    ['attribution', 'customerData'],
    {
      af_delivery_date: {
        af_date: '14-03-2027',
        af_ship_price: '49',
        af_ship_name: 'Standard',
        af_page: 'pdp',
      },
      deliverydate: { delDate: { date: '14-03-2027', days: '1', shippri: 49, time: '09:00:00-13:00:00' } },
    },
  ],
  [
    'deliveryDate without a day',
    ({ product }) => AnalyticsTracker.deliveryDate(product, '560038', ''),
    ['web', 'attribution', 'customerData'],
    {
      'select delivery location': { 'app.linkpagename': 'delivery detail:india:ROSE' },
      af_delivery_date: { af_date: '', af_ship_price: '' },
    },
  ],
  [
    'addToCart',
    ({ product: { productId, productName, productPrice } }) =>
      AnalyticsTracker.addToCart(productId, productName, '', 'rose.jpg', productPrice?.price, 1),
    ['attribution'],
    { af_add_to_cart: { af_content_id: 'ROSE', af_content_type: 'NA', af_price: 850, af_quantity: 1 } },
  ],
  [
    'removeFromCart',
    ({ product }) => AnalyticsTracker.removeFromCart(product.productId, product.productCategoryId),
    ['attribution'],
    { af_remove_from_cart: { af_content_id: 'ROSE', af_content_type: 'flowers' } },
  ],
  [
    'cartPage',
    ({ cart, prices }) => AnalyticsTracker.cartPage(cart, 'checkout:cartsummary', prices, '14-03-2027'),
    ['web', 'attribution'],
    {
      'ia:vlr ind:checkout:cartsummary': { '&&products': expect.stringContaining('ROSE') },
      af_view_cart: { ...lines, af_price: 1049 },
    },
  ],
  [
    'daPage',
    ({ groups, cart }) => AnalyticsTracker.daPage(groups, 1049, { data: cart }),
    ['attribution', 'web'],
    {
      af_initiated_checkout: { ...lines, af_price: 1049 },
      'ia:vlr ind:checkout:delivery_address': { '&&products': expect.stringContaining('ROSE') },
    },
  ],
  [
    'deliveryDateDA',
    ({ change }) => AnalyticsTracker.deliveryDateDA(change, 'cart'),
    ['attribution', 'customerData'],
    {
      af_delivery_date: { af_date: '14-03-2027', af_ship_price: '0', af_page: 'da' },
      deliverydate: { delDate: { date: '14 Mar', shippri: 0 }, common: { pageName: 'CheckOut' } },
    },
  ],
  [
    'pniPage',
    ({ groups, prices }) => AnalyticsTracker.pniPage({ productDetails: groups, cartAmountDetails: prices }),
    ['attribution'],
    { af_payment_option: { ...lines, af_price: 1049 } },
  ],
  [
    'paymentSelected',
    ({ prices }) => AnalyticsTracker.paymentSelected('V1', prices.total as number, 'UPI'),
    ['attribution'],
    { af_add_payment_info: { af_order_id: 'V1', af_price: '1049', af_payment_method: 'UPI' } },
  ],
  [
    'ThankyouPage',
    ({ order }) => AnalyticsTracker.ThankyouPage(order),
    ['attribution', 'firebase'],
    {
      af_purchase: { ...lines, af_content: 'Roses, Bear', af_revenue: 1049, af_receipt_id: 'V1' },
      cart_item_tap_order: { keyWord: 'success' },
    },
  ],
  [
    'creteOrderFailed',
    () => AnalyticsTracker.creteOrderFailed('create_order_issue', 'UPI'),
    ['firebase'],
    { create_order_issue: { screen: 'UPI' } },
  ],
  [
    'trackServerError',
    () => AnalyticsTracker.trackServerError('server_error', { url: '/cart', session_new: 'S3CRET' }),
    ['firebase'],
    { server_error: { url: '/cart' } },
  ],
];

/**
 * Reports hand back nothing to wait for, so this lets their pending promise steps run before a
 * test looks at the results.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

/** What the services were told, by the names of the events. */
const told = (): Record<string, LooseRecord> =>
  Object.fromEntries(journal.entries.map(({ details }) => [details[0], details[1]]));

beforeEach(async () => {
  // Stands in for the network and writes each posted event to the journal, name first, in the same
  // form that the told helper reads. It is assigned anew before each test because breakServices
  // overwrites it.
  globalThis.fetch = async (_address, init) => {
    const event = JSON.parse(`${init?.body}`);
    journal.write('customerData', 'event', event.common?.ename, event);
    return new Response('');
  };
  // The storage has to be emptied before the two preferences are set, not after.
  await AsyncStorage.clear();
  await Preferences.setItem(Preferences.isDeviceIDFetch, '1');
  await Preferences.setItem(Preferences.USER_AGENT, 'gifts/5');
  // ThankyouPage tells Firebase only while this is true, and its case expects that call.
  runValues.cartItemTapped = true;
  called = [];
  journal.clear();
});
// Undoes the spies that breakServices puts on the shared SDK objects, which would otherwise stay
// broken for later tests.
afterEach(() => jest.restoreAllMocks());

test.each(cases)('%s', async (_operation, report, expected, events) => {
  report(full);
  await settled();
  expect(called).toEqual(expected);
  // Compared before the other records are reported, because later events of the same name would
  // replace these. Extra fields and events pass this check.
  expect(told()).toMatchObject(events);

  // The journal is not cleared between the runs, so the text check at the end covers all three.
  // For the pdpPage cases the ids are ROSE, LILY and then TULIP, each different from the last one
  // seen, so the web tracker is expected every time.
  for (const given of [sparse, empty]) {
    called = [];
    report(given);
    await settled();
    // Missing data may change what is told, but not which trackers are called.
    expect(called).toEqual(expected);
  }
  // JSON.stringify would drop an undefined property without a trace, so the replacer turns it into
  // text that the pattern can find. A NaN number is written as null and is caught that way.
  const texts = JSON.stringify(journal.entries, (_key, value) => (value === undefined ? 'undefined' : value));
  // Finds gaps that were already joined into texts, and objects turned into strings. It also
  // proves that the session value given to trackServerError reaches no service, which the partial
  // match above would not notice.
  expect(texts).not.toMatch(/undefined|null|NaN|Invalid|\[object|S3CRET/);
});

const { product, order } = full;
/**
 * Differs from the other gift in this field alone, which is enough for its delivery day to be
 * reported at once rather than left to the checkout.
 */
const abroad = { ...product, primaryCategoryId: 'INTERNATIONAL' };
/**
 * Unlike told, this keeps the order and any repeats. Entries whose first detail is not a text are
 * left out.
 */
const events = () =>
  journal.entries.map(({ details }) => details[0]).filter((name) => typeof name === 'string');

// Each row takes a branch inside the facade, and the list must match exactly, so an extra event
// fails too. A sign-up counts as a registration even when the address is known, and an unpaid
// order still reports the tapped cart item.
test.each<[what: string, report: () => void, told: string[]]>([
  ['a screen without a page', () => AnalyticsTracker.setUserScreen('Splash'), ['Splash', 'af_page_visit']],
  [
    'a screen whose page was told before',
    () => AnalyticsTracker.setUserScreen('Splash', 'cart', 'checkout', false),
    ['Splash', 'af_page_visit'],
  ],
  [
    'signing up with a known address',
    () => AnalyticsTracker.login({ emailAddressExists: true }, 'signup_Login'),
    ['af_complete_registration', ''],
  ],
  ['a login', () => AnalyticsTracker.login({ customerId: 'C1' }, 'google_Login'), ['af_login', 'C1']],
  [
    'a day that the checkout will tell',
    () => AnalyticsTracker.deliveryDate(product, '560038', '14-03-2027'),
    [],
  ],
  [
    'a day abroad',
    () => AnalyticsTracker.deliveryDate(abroad, 'DXB', '14-03-2027'),
    ['af_delivery_date', 'deliverydate'],
  ],
  [
    'an order that is not paid',
    () => AnalyticsTracker.ThankyouPage({ ...order, isPaymentReceived: false }),
    ['af_payment_failed', 'cart_item_tap_order'],
  ],
])('%s', async (_what, report, told) => {
  // With this on, deliveryDate returns early for a gift that is not international. The rows that
  // report no day are unaffected by it.
  FeatureControl.change({ isPushDateOnCheckoutPage: true });
  report();
  await settled();
  // Switched back before the expectation, so that a failing row does not leave it on for the tests
  // that follow.
  FeatureControl.change({ isPushDateOnCheckoutPage: false });
  expect(events()).toEqual(told);
});

test('staying with a gift counts as one view', async () => {
  const lily = { productId: 'LILY', productName: 'Lilies' };
  // Only the last gift seen is remembered. The second opening of the roses is therefore silent,
  // but returning to them after the lilies counts again, giving three views from four openings.
  // Each opening settles first because the remembered id is swapped asynchronously.
  for (const gift of [product, product, lily, product]) {
    AnalyticsTracker.pdpPage(gift, gift);
    await settled();
  }
  expect(journal.of('webAnalytics').map(({ details }) => details[0])).toEqual([
    'ia:vlr ind:pdp:roses',
    'ia:vlr ind:pdp:lilies',
    'ia:vlr ind:pdp:roses',
  ]);
});

/** Each call that the app makes of a service does this instead. Only the error log stays as it is. */
const breakServices = (instead: () => unknown): void => {
  // The spies change these objects in place, so trackers that hold them meet the broken calls.
  // Since jest.spyOn throws on a member that is not a function, an object added here may hold
  // functions only, apart from log.
  const services: object[] = [FirebaseHelper, attributionSdk, chatSdk, engagementSdk, webAnalyticsSdk];
  for (const sdk of services as Record<string, () => unknown>[])
    for (const call of Object.keys(sdk))
      if (call !== 'log') jest.spyOn(sdk, call).mockImplementation(instead);
  // A plain assignment, which restoreAllMocks does not undo. The setup before each test puts the
  // recording version back.
  globalThis.fetch = instead as typeof fetch;
};

test.each([
  [
    'fail',
    () => {
      // Thrown directly from the call rather than as a rejected promise, for fetch as well, so
      // code that only handles rejections would not be enough.
      throw new Error('service down');
    },
  ],
  ['hang', () => new Promise(() => undefined)],
])('services that %s hold up neither the screen nor each other', async (_what, instead) => {
  // A request that never answers can end only through a time limit, so the limit is set low.
  Api.timeout = 10;
  breakServices(instead);
  // The expected events are skipped, since broken services record nothing. Only the calls of the
  // trackers can be compared.
  for (const [, report, expected] of cases) {
    called = [];
    // Two cases open the page of ROSE within this one test. Without forgetting the gift in
    // between, the second would not count as a view and its expected web call would be missing.
    await Preferences.removeItem(Preferences.L_SEEN_PRODUCT);
    // An error that escaped from the facade would fail the test right here.
    report(full);
    await settled();
    // The full list must appear although earlier services failed or hung. For init, attribution is
    // still reached after customer data, chat and engagement.
    expect(called).toEqual(expected);
  }
});
