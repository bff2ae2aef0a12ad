/*
 * Checks what the tracker hands on for each operation, by reading the calls that the journal holds
 * for the "firebase" service. A table runs one reporter per row over a full record, a sparse one
 * and an empty one. The later tests cover what the table cannot: marks in runValues that one event
 * uses up, today's date, stored contact data, and the platform helper that renames events. The
 * journal is shared between tests, so the tests that read it clear it first.
 */
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { FirebaseAnalyticsTracker as Tracker } from './firebaseAnalytics';
import type { Known } from './known';

const told = () => journal.of('firebase', 'logEvent').map(({ details }) => details as [string, LooseRecord]);

/**
 * The two prices differ on purpose: the cart event must report 899 from productPrice, while the
 * removal and add-on events must report 850 from price.
 */
const full: LooseRecord = {
  productId: 'ROSE',
  productName: 'Roses',
  price: 850,
  productPrice: { price: 899 },
  orderId: 'V1',
  orderStatus: 'ORDER_APPROVED',
  orderTotal: 1049,
  orderSubTotal: 999,
  allSubOrders: [{ partyInfo: { partyPhone: '9845012345' } }],
};
/**
 * Holds a different kind of gap in each place: null, undefined, NaN, an empty object and a
 * sub-order without partyInfo. The events made from it must equal those made from {}.
 */
const sparse: LooseRecord = {
  productId: null,
  productName: undefined,
  price: Number.NaN,
  productPrice: {},
  orderTotal: null,
  allSubOrders: [{}],
};

const order = { success: 'ORDER_APPROVED', value: 1049, transaction_id: 'V1', currency: 'INR' };
/**
 * A missing total becomes the number 0, whereas a missing status or id becomes "".
 */
const noOrder = { success: '', value: 0, transaction_id: '', currency: 'INR' };

// Each row gives the operation's name, a call of it, the event name expected, and the parameters
// expected for full and for empty input.
test.each<
  [operation: string, report: (given: LooseRecord) => void, event: string, all: object, nothing: object]
>([
  [
    'updateAddToCartEvent',
    (given) => Tracker.updateAddToCartEvent('add_to_cart', given),
    'add_to_cart',
    { currency: 'INR', item_name: 'Roses', item_value: 899 },
    { currency: 'INR', item_name: '', item_value: '' },
  ],
  [
    'updateRemoveCartEvent',
    (given) => Tracker.updateRemoveCartEvent('remove_from_cart', given),
    'remove_from_cart',
    { currency: 'INR', item_name: 'Roses', item_value: 850 },
    { currency: 'INR', item_name: '', item_value: 0 },
  ],
  [
    'updateAddonSelectedEvent',
    (given) => Tracker.updateAddonSelectedEvent('addons_selected', given),
    'addons_selected',
    { value: '850', item_id: 'ROSE', item_name: 'Roses' },
    { value: '', item_id: '', item_name: '' },
  ],
  [
    'updatePNCOrderSuccessEvent',
    (given) => Tracker.updatePNCOrderSuccessEvent('pnc_card_order', given),
    'pnc_card_order',
    order,
    noOrder,
  ],
  [
    'trackUserTypePurchase',
    (given) => Tracker.trackUserTypePurchase('New_ecommerce_purchase_ios', given, 'New', 'asha@example.com'),
    'New_ecommerce_purchase_ios',
    { transactionValue: 999, transactionId: 'V1', phoneNumber: "'+91'9845012345" },
    { transactionValue: '', transactionId: '', phoneNumber: '' },
  ],
  [
    'pincodeChangeAtDA',
    ({ productId }) => Tracker.pincodeChangeAtDA('pin_change_da', { productId: productId as Known }),
    'pin_change_da',
    { productId: 'ROSE', pincode: '' },
    { productId: '', pincode: '' },
  ],
  [
    'giftAgainConfirmation',
    (given) => Tracker.giftAgainConfirmation('Gift Again Product Confirmation', given.productId, given),
    'Gift Again Product Confirmation',
    { giftAgainProducts: 'ROSE', success: 'ORDER_APPROVED' },
    { giftAgainProducts: '', success: '' },
  ],
  [
    'aurelProductContains',
    ({ orderId }) => Tracker.aurelProductContains(orderId as Known),
    'Aurel_Purchase_ios',
    { orderId: 'V1' },
    { orderId: '' },
  ],
  [
    'samedayDeliveryEvent',
    () => Tracker.samedayDeliveryEvent('same_day_delivery'),
    'same_day_delivery',
    { platform: 'ios' },
    { platform: 'ios' },
  ],
])('%s', (_operation, report, event, all, nothing) => {
  // The three reports must arrive in this order, and the sparse and the empty record must give the
  // same parameters. toMatchObject lets a row leave out parameters, such as customerType and email
  // in the purchase row.
  journal.clear();
  for (const given of [full, sparse, {}]) report(given);
  expect(told()).toMatchObject([
    [event, all],
    [event, nothing],
    [event, nothing],
  ]);
});

// Both marks are set before the first report. The first payment event carries true and clears the
// mark, so the second carries false although nothing reset it in between.
test('marks of this run are told once', () => {
  journal.clear();
  runValues.isShipTimeSlotChanged = true;
  runValues.binProceedToPayment = true;
  Tracker.updatePaymentSuccessEvent('ecommerce_purchase', full);
  Tracker.updatePaymentSuccessEvent('order_failure', {});
  Tracker.BinlockingEvent('BinPayment Success', 'V1');
  expect(told()).toEqual([
    ['ecommerce_purchase', { ...order, isShipTimeSlotChanged: true }],
    ['order_failure', { ...noOrder, isShipTimeSlotChanged: false }],
    ['BinPayment Success', { orderId: 'V1' }],
  ]);
  // The event itself does not show this mark, so its clearing is checked on runValues.
  expect(runValues.binProceedToPayment).toBeFalsy();
});

// The month index 2 is March, hence "05/Mar/2027". The clock is fixed only while the events are
// made, and false then true gives the prompt first and the login second.
test('the prompt to sign in and what came of it are two events of today', () => {
  journal.clear();
  jest.useFakeTimers({ now: new Date(2027, 2, 5, 23, 30) });
  for (const isLoggedIn of [false, true]) Tracker.updateAutoGooglePopupShownEvent(isLoggedIn, 'pdp');
  jest.useRealTimers();
  expect(told()).toEqual([
    ['auto_popup_google_shown', { date: '05/Mar/2027', screen: 'pdp' }],
    ['auto_popup_google_login_success', { date: '05/Mar/2027', screen: 'pdp' }],
  ]);
});

// The operation returns nothing to await, so the short wait gives its read of the preferences time
// to finish. With no e-mail stored, "" takes its place before the phone number.
test('conversion data hold what is known of the shopper', async () => {
  journal.clear();
  await Preferences.setItem(Preferences.PHONE_NUMBER, '9845012345');
  Tracker.logOdcmData();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(journal.of('firebase', 'logOdcmData').map(({ details }) => details)).toEqual([['', '9845012345']]);
});

test('the service on phones hears of events in names that it takes, and of an order with its status', () => {
  const logEvent = jest.fn();
  const tell = (say: (sdk: object) => unknown) => say({ getAnalytics: () => 'app', logEvent });
  jest.doMock('@/platform/sdk', () => ({ tellLater: () => tell }));
  process.env.EXPO_PUBLIC_FIREBASE_FILE_ANDROID = process.env.EXPO_PUBLIC_FIREBASE_FILE_IOS = 'given';
  jest.isolateModules(() => {
    const { FirebaseHelper } = require('@/platform/firebase');
    FirebaseHelper.logEvent('Gift Again Product Confirmation', order);
    FirebaseHelper.logEvent('add_to_cart', { item_name: 'Roses' });
  });
  // The helper must send "success" under the name order_status and leave the other parameters
  // alone. Blanks in an event name must become underscores.
  const { success, ...others } = order;
  expect(logEvent.mock.calls).toEqual([
    ['app', 'Gift_Again_Product_Confirmation', { ...others, order_status: success }],
    ['app', 'add_to_cart', { item_name: 'Roses' }],
  ]);
});
