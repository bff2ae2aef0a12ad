/*
 * Drives the payment model against a test shop, without drawing the panel, and checks what reaches
 * the gateways, the requests sent and the screen the shopper is led to. Tests open a payment, make
 * a choice through the helpers and press the button; a flag of open selects the classic or the
 * orchestrated road. Shop, feature flags and toast are shared by the tests, so they are put back
 * before each one.
 */
import { waitFor } from '@testing-library/react-native';
import { icons } from '@/assets/icons';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { payu } from '@/platform/payu';
import { razorpay } from '@/platform/razorpay';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import type { PaymentModel } from '../paymentModel';
import { answerCheckouts, fillCart, fromCheckout, openPayment } from '../testPayment';
import { listSavedUpiIds } from './savedUpi';
import { getIntentUrl, readUpiApps } from './upiApps';

// Naming the .ts file outright settles which module is loaded, whatever the platform.
jest.mock('@/platform/upiApps', () => jest.requireActual('@/platform/upiApps.ts'));

const shop = testShop('2027-03-01T10:00:00+05:30');

// The flags and the toast live outside the payment model, so a value left by one test would reach
// the next.
beforeEach(() => {
  shop.visitors.clear();
  jest.restoreAllMocks();
  FeatureControl.change({ enableRelayForPayment: false, pollingDuration: 20 });
  toastLayer.setState({ toast: undefined });
  answerCheckouts(shop, () => 'pay');
});

/**
 * Decoded, so that expectations can be written with a plain "@" and not "%40".
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));
/**
 * The flag has to be set before the payment opens, since the model is built under it.
 */
const open = (coupon = '', isRelay = false) => {
  FeatureControl.change({ enableRelayForPayment: isRelay });
  return openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices, coupon)));
};
const typeId = ({ choose, ways }: PaymentModel, upiId = 'asha@okbank') => {
  choose('UPI');
  ways.UPI.form.type('upiId', upiId);
};
/**
 * An app that is not in the list leaves the choice untouched, so a failure shows in the
 * expectations of the test and not here.
 */
const pickApp = ({ choose, ways }: PaymentModel, name = 'PhonePe') => {
  choose('UPI');
  const app = ways.UPI.store.getState().apps.find((known) => known.name === name);
  if (app) ways.UPI.selectApp(app);
};

// Each row holds a name, the choice to make, the fields Razorpay must get and the id PayU must
// get; for an app that id is empty. The Razorpay fields are matched as a part, so a row may list
// just those that matter.
test.each<[string, (payment: PaymentModel) => void, razorpay: object, payuId: string]>([
  [
    'an app',
    pickApp,
    {
      '_[flow]': 'intent',
      'notes[flow]': 'intent',
      'notes[bank]': 'phonepe',
      upi_app_package_name: 'phonepe',
    },
    '',
  ],
  ['a typed id', typeId, { vpa: 'asha@okbank', save: 1, 'notes[flow]': 'collect' }, 'asha@okbank'],
  [
    'a typed id that is not to be kept',
    (payment) => {
      // tidy removes both spaces, which leaves "asha@okbank"; the one press on the box then turns
      // isToSave from true to false, hence save 0.
      typeId(payment, ' asha @okbank');
      payment.ways.UPI.updateSaveVPA();
    },
    { vpa: 'asha@okbank', save: 0 },
    'asha@okbank',
  ],
  [
    'a saved id',
    ({ ways }) => ways['Saved UPI'].select({ upiId: 'asha@okbank', token: 'tk_9' }),
    { token: 'tk_9', 'notes[flow]': 'collect' },
    'asha@okbank',
  ],
])('%s is handed to the gateway', async (_what, turnTo, forRazorpay, vpa) => {
  const opened = [jest.spyOn(razorpay, 'open'), jest.spyOn(payu, 'open')];
  const { payment, left, state } = await open();
  // customer_id is sent only when the page has it, so pressing sooner could miss it.
  await waitFor(() => expect(state().rPayCustomerId).toBe('cust_100234'));
  turnTo(payment);
  await payment.onPressButton();
  expect(opened[0]).toHaveBeenCalledWith(
    expect.objectContaining({ method: 'upi', customer_id: 'cust_100234', ...forRazorpay }),
  );
  expect(sent('createOrder')[0]).toContain('&bankCode=UPI&pg=UPI&amount_EXT_RPAY=');
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ payType: 'UPI' })]]);

  const other = await open();
  const { PG } = other.state();
  // The gateway is changed after opening because apps are asked for with Razorpay and RELAY alone,
  // and the row for an app needs PhonePe in the list. payByUpi reads the gateway when it is
  // called, so the change still counts.
  if (PG) other.payment.store.setState({ PG: { ...PG, UPI: 'EXT_PAYU' } });
  turnTo(other.payment);
  await other.payment.onPressButton();
  expect(opened[1]).toHaveBeenCalledWith(expect.objectContaining({ mode: 'upi', vpa }));
});

test('app and typed id take the place of each other; what is wrong is shown and not sent', async () => {
  const { payment, left } = await open();
  const { UPI } = payment.ways;
  // Without a handle the id fails the form's check: findMissing gives "" and the error stands at
  // the field.
  typeId(payment, 'asha@');
  await payment.onPressButton();
  expect(UPI.form.store.getState().errors).toEqual({ upiId: 'Please enter a valid UPI ID' });
  pickApp(payment);
  expect([UPI.form.values.upiId, UPI.store.getState().app?.name]).toEqual(['', 'PhonePe']);
  // The field was emptied by the app and now the app is gone too, so neither is left and the
  // second press sends no order either.
  UPI.dropApp();
  await payment.onPressButton();
  expect([left, sent('createOrder')]).toEqual([[], []]);
});

test('on the orchestrated road an unknown id starts nothing, and a known one is paid on the page', async () => {
  const { payment, left } = await open('', true);
  payment.storeCredit.handleVLRWallets(true);
  typeId(payment, 'nobody@okbank');
  // While this request fails there is no answer about the id, so a toast asks for patience and the
  // field gets no error. Once the fault is cleared the shop answers, and the same id is refused at
  // the field.
  shop.faults.add({ operation: 'validateUpi', kind: 'fail', reply: {}, times: 9 });
  await payment.onPressButton();
  shop.faults.clear();
  expect(payment.ways.UPI.form.store.getState().errors).toEqual({});
  expect(toastLayer.getState().toast?.text1).toBe('Please try after sometime');
  await payment.onPressButton();
  expect(payment.ways.UPI.form.store.getState().errors).toEqual({ upiId: 'Please enter a valid UPI ID' });
  expect(sent('initiatePayment')).toEqual([]);
  typeId(payment);
  await payment.onPressButton();
  const [form = ''] = sent('initiatePayment');
  // RELAY is told the way of paying twice, as bankCode and as pg, where the classic road sends
  // "UPI" for both.
  expect(form).toMatch(/checkOutPaymentId=EXT_RELAY&.*&bankCode=UPI_COLLECT&pg=UPI_COLLECT&/);
  // Store credit covers 350 as a payment of its own, ahead of the part that RELAY takes.
  expect(form).toMatch(/&amount_EXT_VLR_WALLET=350&checkOutPaymentId=EXT_VLR_WALLET&amount_EXT_RELAY=/);
  expect(form).toMatch(/&upiId=asha@okbank&upiPayment=on$/);
  expect(form).not.toContain('salesChannelEnumId');
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ payType: 'UPI', usedAmount: 350 })]]);
  expect(shop.visitors.gateways.charges).toHaveLength(1);
});

test('an order whose payment did not begin is the one that the next press pays', async () => {
  const { payment, left } = await open('', true);
  payment.choose('Net Banking');
  // This bank is down.
  payment.ways['Net Banking'].selectNetBankingOption({ value: 'IDIB', alt: 'Indian Bank' });
  await payment.onPressButton();
  const orderId = shop.asha().orders.at(-1)?.orderId;
  // The shopper stays on the page, but the order was made; the bill remembers it for the next
  // press.
  expect([left, payment.bill().retryOrderId]).toEqual([[], orderId]);
  pickApp(payment);
  await payment.onPressButton();
  // The second press pays the same order through the retry request, though the way has changed
  // from a bank to an app.
  expect(sent('retryInitiatePayment')[0]).toMatch(new RegExp(`pg=UPI_INTENT&.*orderId=${orderId}`));
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ orderId })]]);
  // The first press did not get as far as polling, so the single call belongs to the second.
  expect(sent('pollingStatus')).toHaveLength(1);
});

test('an app is not opened for another sum than the page shows', async () => {
  FeatureControl.change({ enableRelayForPayment: true });
  const total = fillCart(shop, known.cakeOfThreeChoices);
  // The page is told 100 less than the cart costs, so the first press corrects the bill and stops;
  // the second pays the corrected total.
  const { payment, left } = await openPayment(shop, fromCheckout(total - 100));
  pickApp(payment);
  await payment.onPressButton();
  expect([left, payment.bill().total, sent('pollingStatus')]).toEqual([[], total, []]);
  await payment.onPressButton();
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total })]]);
});

test('on the orchestrated road a discount of a bank is not for UPI', async () => {
  const { payment, state, left } = await open('BANK15', true);
  await waitFor(() => expect(state().offer).toBeDefined());
  pickApp(payment);
  // Not awaited yet: the press waits for the answer to the offer question, so awaiting it here
  // would hang the test.
  const paying = payment.onPressButton();
  await waitFor(() => expect(payment.offerQuestion.sheets.opened?.about.choice).toBe('UPI'));
  payment.offerQuestion.sheets.opened?.about.answer(true);
  await paying;
  const full = state().offer?.withOutDiscountTotal;
  // The promo code still goes along, but the amount is the one without the discount.
  expect(sent('initiatePayment')[0]).toMatch(new RegExp(`promoCode=BANK15&.*amount_EXT_RELAY=${full}`));
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total: full })]]);
});

test('apps are read as each system names them, and opened by the address that is known', async () => {
  // The shape in which an iPhone names an app: a record where Android has a text.
  const record = {
    appName: 'Pebble',
    appPackageName: 'pebble',
    appLogo: 'https://x/p.png',
    appIconBase64: '',
  };
  // In turn: an Android entry keeps its own name, as its package is not a known key; an unknown
  // record falls back to its logo; a known package takes the name "PhonePe" and prefers base64 to
  // the logo; a bare key gives id, name and icon.
  expect(
    readUpiApps([
      { appName: 'Google Pay', packageName: 'com.google.pay', iconBase64: 'data:1' },
      { appName: record },
      { appName: { ...record, appPackageName: 'phonepe', appIconBase64: 'data:2' } },
      { appName: 'paytm' },
    ]),
  ).toEqual([
    { id: 'com.google.pay', name: 'Google Pay', icon: { uri: 'data:1' } },
    { id: 'pebble', name: 'Pebble', icon: { uri: 'https://x/p.png' } },
    { id: 'phonepe', name: 'PhonePe', icon: { uri: 'data:2' } },
    { id: 'paytm', name: 'Paytm', icon: icons.paytm },
  ]);
  // encodeURI turns the space into "%20" but keeps "&" and "="; an app without a scheme gives "".
  expect([getIntentUrl('google_pay', 'pn=Gift Shop&am=7'), getIntentUrl('pebble', 'pn=x')]).toEqual([
    'gpay://upi/pay?pn=Gift%20Shop&am=7',
    '',
  ]);
  // The first entry is a card without a vpa, so it is passed over.
  expect(listSavedUpiIds([{ card: {} }, { vpa: { username: 'asha', handle: 'ok' }, token: 't' }])).toEqual([
    { upiId: 'asha@ok', token: 't' },
  ]);

  const { payment } = await open('', true);
  payment.choose('UPI');
  // Pebble has no scheme, so on iOS canOpen turns it down and the press ends in a toast.
  payment.ways.UPI.selectApp({ id: 'pebble', name: 'Pebble', icon: icons.anyUpi });
  await payment.onPressButton();
  expect(toastLayer.getState().toast?.text1).toBe('Please select a different UPI option.');
});
