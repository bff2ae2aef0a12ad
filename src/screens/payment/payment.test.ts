/*
 * Drives the payment page through its model against a shop that runs inside the test, and compares
 * three records: where the shopper is led, what was sent to the server and what the gateways
 * charged. A test fills the cart or takes an order that is still to be paid, opens the page,
 * chooses a way and awaits the press on the button. One shop serves the whole run, so its
 * visitors, the journal, the toast and the answers of the checkout are set anew before each test.
 * Failures are planned ahead by operation name and then met by the requests of the model. Amounts
 * on the page are rupees, while credit, order amounts and charges at the gateways are paise, hence
 * the factors of 100.
 */
import { waitFor } from '@testing-library/react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { pause } from '@/base/pause';
import { asRecord, asRecords } from '@/base/records';
import type { PaymentPageParams } from '@/base/routes/payment';
import type { ServerResponse } from '@/base/serverResponse';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { logout } from '@/network/operations/account';
import { orderDetail } from '@/network/operations/orders';
import { Api } from '@/network/transport';
import { showAlert, showNotice } from '@/platform/alert';
import { journal } from '@/platform/journal';
import { razorpay } from '@/platform/razorpay';
import { GiftDrafts } from '@/store/drafts';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { coupons } from '../../../shop/coupons';
import { prepareOptions } from './paying/gateways';
import { chargeOf } from './paying/orders';
import { PaymentModel } from './paymentModel';
import {
  type AtCheckout,
  answerCheckouts,
  fillCart,
  fromCheckout,
  logInPayer,
  openPayment,
  payingNavigation,
  typeCard,
} from './testPayment';

// Jest lifts this above the imports, so the model gets the same mock functions that the tests
// examine, and no real alert opens.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));

const shop = testShop('2027-03-01T10:00:00+05:30');
const GIFT = known.cakeOfThreeChoices;
/**
 * An order of the shop's shopper that waits for its money. Given as `retryOrderId` it is paid
 * itself, without a new order from the cart.
 */
const UNPAID = '12340004';

beforeEach(() => {
  shop.visitors.clear();
  journal.clear();
  FeatureControl.change({ vlrcashwithgiftcoupon: true, vlrWalletSelected: '' });
  toastLayer.setState({ toast: undefined });
  // The usual case; a test that needs another answer sets it again before it presses.
  answerCheckouts(shop, () => 'pay');
});

/**
 * Both steps are needed: the first turns to the row of the page, the second picks the bank within
 * it. The bank code ends up in the order as `bankCode` and `issuingbank`.
 */
const chooseBank = ({ ways, choose }: PaymentModel, bankCode = 'HDFC') => {
  choose('Net Banking');
  ways['Net Banking'].selectNetBankingOption({ paymentOption: 'The bank', bankCode });
};
/**
 * The texts of the requests for one operation, in the order in which they went out. They are
 * decoded so that patterns can be written with plain quotes and brackets.
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));
/**
 * Asks the server instead of the model, as the two may differ: a payment can succeed while the app
 * loses the network. A missing field counts as unpaid.
 */
const isPaid = async (orderId: string) =>
  asRecord((await orderDetail({ orderId })).data).isPaymentReceived === true;
const toast = () => toastLayer.getState().toast;

// What the shopper does at the checkout, whether the order is then paid, and what the app reports.
// Leaving and losing the network give the same bare report with no payment id, although the money
// has moved in one of them: the app cannot tell them apart and leaves the verdict to the server.
test.each<[AtCheckout, paid: boolean, report: RegExp]>([
  ['pay', true, /razorpay_payment_id=pay_\w+&razorpay_order_id=order_\w+&razorpay_signature=signed/],
  ['refuse', false, /"error\[description\]":"Declined","error\[step\]":"payment_authorization"/],
  ['leave', false, /EXT_RPAY "\d+"$/],
  ['pay and lose the network', true, /EXT_RPAY "\d+"$/],
])('at the checkout: %s', async (does, paid, report) => {
  answerCheckouts(shop, () => does);
  const total = fillCart(shop, GIFT);
  const { payment, left } = await openPayment(shop, fromCheckout(total));
  chooseBank(payment);
  await payment.onPressButton();

  // The id exists only after the press, so it is read from the shop's newest order.
  const orderId = shop.asha().orders.at(-1)?.orderId ?? '';
  const params = { orderId, total, payType: 'Net Banking', VLRCashView: false, usedAmount: 0 };
  // The same in the four cases, a refusal included: once the order stands and its collecting is
  // over, the thank-you page follows.
  expect(left).toEqual([['ThankYouPage', expect.objectContaining(params)]]);
  expect(sent('createOrder')[0]).toMatch(`&bankCode=HDFC&pg=NB&amount_EXT_RPAY=${total}&issuingbank=HDFC`);
  expect(sent('storePaymentGatewayResponse')[0]).toMatch(report);
  expect(await isPaid(orderId)).toBe(paid);
});

test('a checkout that brings no answer is reported neither as paid nor as failed', async () => {
  // Holds for the next opening alone; the checkout resolves, but with nothing in it.
  jest.spyOn(razorpay, 'open').mockResolvedValueOnce(undefined);
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  await payment.onPressButton();
  expect([left, sent('storePaymentGatewayResponse')]).toEqual([[['ThankYouPage', expect.anything()]], []]);
});

test('store credit pays its part, and the whole when it suffices', async () => {
  const total = fillCart(shop, GIFT);
  const { payment, left, state } = await openPayment(shop, fromCheckout(total));
  payment.storeCredit.handleVLRWallets(true);
  // The shopper has 350 rupees of credit, so the page asks for the rest and nothing of the credit
  // remains available.
  expect(payment.bill()).toMatchObject({ total: total - 350, usedAmount: 350, availableBal: 0 });
  chooseBank(payment);
  await payment.onPressButton();
  // One order names two payers: the gateway for the rest and the wallet for the credit.
  expect(sent('createOrder')[0]).toMatch(/checkOutPaymentId=EXT_RPAY&.*&checkOutPaymentId=EXT_VLR_WALLET&/);
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: (total - 350) * 100 }]);
  expect([shop.asha().credit, state().step]).toEqual([0, undefined]);

  // 500000 paise are 5000 rupees, more than the cart costs. No way is chosen below, since nothing
  // is left to pay by one.
  shop.asha().credit = 5000_00;
  fillCart(shop, GIFT);
  const whole = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  await whole.payment.onPressButton();
  expect(whole.left).toEqual([
    ['ThankYouPage', expect.objectContaining({ total, payType: 'Wallet', usedAmount: total })],
  ]);
  expect(await Preferences.getItem(Preferences.PAYMENT_METHOD)).toBe('Wallet');
  expect(await isPaid(shop.asha().orders.at(-1)?.orderId ?? '')).toBe(true);
  // `left` belongs to the first page, which must not have been moved by the payment on the second.
  expect(left).toHaveLength(1);
});

test('a discount for one bank is asked about before another one pays in full', async () => {
  const total = fillCart(shop, GIFT, 'BANK15');
  const { payment, state, left } = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  // The offer is loaded after the page has opened; without this wait the checks below could run
  // before it is there.
  await waitFor(() => expect(state().offer).toBeDefined());
  // The page was opened with store credit on, but the bank's coupon excludes it, so the bill has
  // it switched off.
  expect(payment.bill()).toMatchObject({ total, VLRCashView: false });
  payment.storeCredit.handleVLRWallets(true);
  expect([showNotice, state().VLRCashView]).toEqual([expect.anything(), false]);
  expect(showNotice).toHaveBeenCalledWith('Store Cash can not be used along with bank specific coupon');

  const { sheets } = payment.offerQuestion;
  // Presses and answers the question that follows. The press must not be awaited first: it stays
  // pending until the question is answered, which happens only further down. Without an argument
  // the sheet is closed unanswered, which counts like a no.
  const answer = async (paysInFull?: boolean) => {
    const paying = payment.onPressButton();
    await waitFor(() => expect(sheets.opened).toBeDefined());
    if (paysInFull === undefined) sheets.close('lostOffer');
    else sheets.opened?.about.answer(paysInFull);
    await paying;
  };
  // The discount is not for this bank, so the press has to ask.
  chooseBank(payment, 'ICIC');
  await answer(undefined);
  await answer(false);
  expect([left, sent('createOrder')]).toEqual([[], []]);
  await answer(true);
  // The sum without the discount comes from the offer, and is what both the thank-you page and the
  // gateway must get.
  const full = state().offer?.withOutDiscountTotal ?? 0;
  expect(full).toBeGreaterThan(total);
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total: full })]]);
  // Rounded because rupees with a fraction may miss the whole paisa in floating point: 19.99 * 100
  // gives 1998.9999999999998.
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: Math.round(full * 100) }]);

  const again = fillCart(shop, GIFT, 'BANK15');
  const covered = await openPayment(shop, fromCheckout(again));
  await waitFor(() => expect(covered.state().offer).toBeDefined());
  // The default bank is the one with the discount. Nobody answers a question here, so the press
  // could not end if one were asked.
  chooseBank(covered.payment);
  await covered.payment.onPressButton();
  expect(covered.left).toEqual([['ThankYouPage', expect.objectContaining({ total: again })]]);
});

test('a press without a choice, or for a slot that has passed, orders nothing', async () => {
  // Saved cards would be selected by themselves once loaded, and then the first press would have a
  // choice.
  shop.faults.add({ operation: 'userRPaySavedCards', kind: 'fail', times: 9 });
  const { payment, state, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  await payment.onPressButton();
  expect(toast()?.text1).toBe('Select a payment option to place order');
  chooseBank(payment);
  const expired = { cartExpiryDetails: { nearToExpiry: true, expiryInSec: 0 } };
  // Here "fail" only serves to put a reply of the test's own in place of the shop's: its status is
  // 200, and zero seconds are left for the slot.
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'fail', reply: { status: 200, ...expired } });
  await payment.onPressButton();
  expect([state().isCartExpiry, sent('createOrder'), left]).toEqual([true, [], []]);
});

test('a press orders nothing once its shopper has logged out, as another tab may do', async () => {
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  // Holds the press at the check of the slot for 200 ms, so that logging out falls into the middle
  // of it.
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'late', ms: 200 });
  const paying = payment.onPressButton();
  await logout();
  // Somebody is logged in again when the press goes on, so it is not enough to look for any login:
  // the one that pressed must still hold.
  await shop.logInAsha();
  await paying;
  expect([left, sent('createOrder')]).toEqual([[], []]);
});

test('nor does it order, or wait for an answer to a question, once the shopper has left the page', async () => {
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT, 'BANK15')));
  chooseBank(payment, 'ICIC');
  const paying = payment.onPressButton();
  // Changed only after the press has begun. The bank is not the one with the discount, so awaiting
  // the press also proves that it does not hang on a question that nobody can see.
  Object.assign(payment.navigation, { isFocused: () => false });
  await paying;
  expect([left, sent('createOrder')]).toEqual([[], []]);
});

test('an order that costs something else than the page says is shown again before it is paid', async () => {
  const total = fillCart(shop, GIFT);
  // The page shows 100 rupees less than the cart costs. The first press makes the order but
  // charges nothing, and puts the true total and the order's id on the bill. The second pays that
  // order, so there is one `createOrder` for two presses.
  const { payment, left } = await openPayment(shop, fromCheckout(total - 100));
  chooseBank(payment);
  await payment.onPressButton();
  expect([left, shop.visitors.gateways.charges]).toEqual([[], []]);
  expect(payment.bill()).toMatchObject({ total, retryOrderId: shop.asha().orders.at(-1)?.orderId });
  await payment.onPressButton();
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: total * 100 }]);
  expect(sent('createOrder')).toHaveLength(1);
});

test('when the reply to an order is lost, the server is asked, and the shopper led to what stands', async () => {
  const total = fillCart(shop, GIFT);
  const { payment, left } = await openPayment(shop, fromCheckout(total));
  chooseBank(payment);
  // It arrives, but nobody hears of it.
  shop.faults.add({ operation: 'createOrder', kind: 'malformed' });
  await payment.onPressButton();
  expect(left).toEqual([['MyOrderPage', { from: 'payment' }]]);
  // The order is not sent a second time, as that could buy the cart twice.
  expect([sent('createOrder').length, shop.visitors.gateways.charges]).toEqual([1, []]);

  // Orders keep paise and the page wants rupees.
  const amount = (shop.asha().orders.find(({ orderId }) => orderId === UNPAID)?.amounts.total ?? 0) / 100;
  shop.asha().credit = 5000_00;
  const retry = { orderId: UNPAID, retryOrderId: UNPAID, total: amount, isRetry: true } as const;
  const again = await openPayment(shop, retry);
  shop.faults.add({ operation: 'retryPayment', kind: 'malformed' });
  await again.payment.onPressButton();
  // For an order that stood before, its id is known even without the reply, so the shopper gets to
  // its thank-you page and not to the list of orders.
  expect(again.left).toEqual([['ThankYouPage', expect.objectContaining({ orderId: UNPAID })]]);
  expect([sent('retryPayment').length, await isPaid(UNPAID)]).toEqual([1, true]);
});

test('when nobody could say whether the cart was ordered, the page asks again before it gives the cart up', async () => {
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  shop.faults.add({ operation: 'createOrder', kind: 'fail' });
  // With this failing too, the app cannot learn whether the cart became an order. It must stay on
  // the page and claim neither; the next press meets no fault and goes through.
  shop.faults.add({ operation: 'cartItemCount', kind: 'fail' });
  await payment.onPressButton();
  expect([left, toast()?.text1]).toEqual([[], 'Something went wrong.']);
  await payment.onPressButton();
  expect(left[0]?.[0]).toBe('ThankYouPage');
});

test('store credit that was spent elsewhere is taken off the bill, before and after the order is made', async () => {
  const total = fillCart(shop, GIFT);
  // Exactly the price in paise, so the page starts with nothing to pay.
  shop.asha().credit = total * 100;
  const alone = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  expect(alone.payment.bill().total).toBe(0);
  // Now 100 rupees remain of it. The press corrects the bill to the total less 100 instead of
  // ordering by the old one.
  shop.asha().credit = 100_00;
  await alone.payment.onPressButton();
  expect(alone.payment.bill()).toMatchObject({ total: total - 100, usedAmount: 100 });

  shop.asha().credit = 0;
  chooseBank(alone.payment);
  await alone.payment.onPressButton();
  expect(alone.payment.bill()).toMatchObject({ total, usedAmount: 0 });
  // Neither press has charged anything: a changed bill is shown to the shopper before money is
  // taken.
  expect(shop.visitors.gateways.charges).toEqual([]);
});

// The sum a reply asks for, always in paise. `amountToPay` is in paise already, so "14900" stays
// 14900, while `processAmount`, `amount` and the `am` of a UPI text are rupees: "149.5" becomes
// 14950. Undefined means that the reply names no sum, which differs from 0. An ordinary web
// address is not searched for `am`.
test.each<[reply: ServerResponse, paise: number | undefined]>([
  [{ checkOutPaymentId: 'EXT_RPAY', OrderPaymentService: { amountToPay: '14900' } }, 14900],
  [
    { checkOutPaymentId: 'EXT_RPAY', OrderPaymentService: { amountToPay: 0 }, data: { processAmount: '' } },
    0,
  ],
  [{ checkOutPaymentId: 'EXT_PAYU', OrderPaymentService: { amountToPay: 0 }, data: {} }, undefined],
  [{ checkOutPaymentId: 'EXT_PAYU', data: { processAmount: '149.5' } }, 14950],
  [{ checkOutPaymentId: 'EXT_PAYU', data: { processAmount: null } }, undefined],
  [{ payment: { redirectURL: 'pa=shop@bank&am=149.00&cu=INR' } }, 14900],
  [{ payment: { redirectURL: 'https://pay.in/start?id=7&am=1' } }, undefined],
  [{ payment: { redirectURL: 'https://pay.in/start?id=7', amount: 149.5 } }, 14950],
])('the reply %j charges %p', (reply, paise) => expect(chargeOf(reply)).toBe(paise));

test('an order that arrives after the app has given it up is found by the next press', async () => {
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  const { timeout } = Api;
  Api.timeout = 200;
  shop.faults.add({ operation: 'createOrder', kind: 'hang' });
  const paying = payment.onPressButton();
  // The short limit is meant for the order alone. Once that request is out, the usual limit
  // returns for those that follow.
  await waitFor(() => expect(sent('createOrder')).toHaveLength(1));
  Api.timeout = timeout;
  await paying;
  expect([left, toast()?.text1]).toEqual([[], 'Something went wrong.']);
  // Stands for the order that reached the server late: the cart is empty because it was ordered.
  // The next press notices and leads to the orders instead of ordering again.
  shop.asha().cart = [];
  await payment.onPressButton();
  expect(left).toEqual([['MyOrderPage', { from: 'payment' }]]);
});

test('words that were typed for the gifts of the cart go with their order, not with an older one', async () => {
  const cards = new GiftDrafts<string>();
  cards.keep('a gift', 'typed');
  const total = fillCart(shop, GIFT);
  const older = { orderId: UNPAID, retryOrderId: UNPAID, total: 499, isRetry: true } as const;
  // The sequence matters: paying the older order must leave the words alone, and paying for the
  // cart then removes them. The other way round, the first check would find nothing.
  for (const [params, text] of [
    [older, 'typed'],
    [fromCheckout(total), undefined],
  ] as const) {
    const { payment } = await openPayment(shop, params);
    chooseBank(payment);
    await payment.onPressButton();
    expect(cards.find('a gift')).toBe(text);
  }
});

test('what cannot be loaded is tried again', async () => {
  shop.faults.add({ operation: 'paymentMethods', kind: 'fail', reply: { status: 404 } });
  const { payment, state } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  expect([state().hasFailed, state().paymentList]).toEqual([true, undefined]);
  // The fault was good for one request, so this second try gets the gateways and the rows.
  await payment.loads.loadOptions();
  expect(state().PG).toEqual({
    CC: 'EXT_RPAY',
    DC: 'EXT_RPAY',
    IC: 'EXT_PAYU',
    NB: 'EXT_RPAY',
    UPI: 'EXT_RPAY',
    WLT: 'EXT_PAYU',
  });
  const rows = state().paymentList ?? [];
  expect(rows.map(({ paymentOption }) => paymentOption).slice(-2)).toEqual(['Pay Later(Lazy Pay)', 'Wallet']);
  expect(rows.at(-1)?.options).toHaveLength(4);
});

test('what the page before has asked for is asked again only when it got no answer', async () => {
  // In the first round the answers to `prepareOptions` serve the page, so each request goes out
  // once. In the second the payment methods are refused, and the page asks for both again, the
  // gateways included.
  for (const requests of [1, 2]) {
    // The requests are counted for each round, so those of the round before must go.
    shop.sent = [];
    if (requests === 2)
      shop.faults.add({ operation: 'paymentMethods', kind: 'fail', reply: { status: 404 } });
    prepareOptions();
    const { state } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
    expect(state().paymentList).toBeDefined();
    expect([sent('getPaymentGatewaysAndKey').length, sent('paymentMethods').length]).toEqual([
      requests,
      requests,
    ]);
  }
  // Only so many requests of a phone are on their way at a time: what the options wait for goes first.
  const asked = shop.sent.map(({ operation }) => operation);
  expect(asked.indexOf('userRPaySavedCards')).toBeLessThan(asked.indexOf('viewCart'));
});

// Cards that come after 300 ms are there when the options appear. After 3300 ms the options are
// shown already, so the gateway of the cards is noted in `lateKeepers`, and the tracker is told of
// two lists: one that begins with UPI, then one that begins with the cards.
test.each([
  [300, []],
  [3300, ['EXT_RPAY']],
])('saved cards that need %i ms: nothing comes above options that are shown already', async (ms, late) => {
  // The spy outlives a row of the table, so the calls of the row before are dropped.
  const told = jest.spyOn(CDPAnalyticsTracker, 'cdp_payList').mockReset();
  shop.faults.add({ operation: 'userRPaySavedCards', kind: 'late', ms });
  const { state } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  expect(state().rPayCards.length > 0).toBe(!late.length);
  await waitFor(() => expect(state().selectedOptionName).toBe('Saved Cards'));
  expect(state().lateKeepers).toEqual(late);
  const firstTold = told.mock.calls.map(([, rows]) => asRecords(rows)[0]?.name);
  expect(firstTold).toEqual([...late.map(() => 'UPI'), 'Saved Cards']);
});

test('a link finds the order and its amount, or leads home', async () => {
  // The link carries the order's id in base64url, and no amount: the total must come from the
  // server.
  const token = Buffer.from(UNPAID).toString('base64url');
  const link = { from: 'splash_screen', urlIdentifierKey: 'encryptedData', orderId: token } as const;
  const { payment, left } = await openPayment(shop, link);
  const { total, retryOrderId } = payment.bill();
  expect([total > 0, retryOrderId]).toEqual([true, UNPAID]);
  chooseBank(payment);
  await payment.onPressButton();
  expect(left[0]?.[0]).toBe('ThankYouPage');
  // The order stands already, so there is neither a slot to check nor a cart to order.
  expect([sent('getCartExpiryDetails'), sent('createOrder')]).toEqual([[], []]);

  expect(await payment.billLoads.getRetryInfoUrl('orderId', UNPAID)).toBe(false);
  expect(showAlert).toHaveBeenCalledWith('This order is paid already.');
});

test('a link that is refused once the shopper has gone on leads nobody home, and is asked about again', async () => {
  // The test before has raised an alert, which would spoil the check that none is shown.
  jest.mocked(showAlert).mockClear();
  await logInPayer(shop);
  // The model is built by hand because the shopper has to leave before the reply to the first
  // request is dealt with; `openPayment` gives no such moment.
  const { navigation } = payingNavigation();
  let isInFront = true;
  Object.assign(navigation, { isFocused: () => isInFront });
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'fail', reply: { status: 400 } });
  const payment = new PaymentModel({ from: 'splash_screen', orderId: UNPAID }, navigation);
  payment.focus();
  isInFront = false;
  payment.blur();
  await waitFor(() => expect(sent('getRetryOrderInfo')).toHaveLength(1));
  // That something does not happen cannot be waited for, so the refusal gets 100 ms to take
  // effect.
  await pause(100);
  expect(showAlert).not.toHaveBeenCalled();
  isInFront = true;
  // Coming back asks again, and this time no fault is waiting, so the order is found.
  payment.focus();
  await waitFor(() => expect(payment.store.getState().paymentList).toBeDefined());
  expect(payment.bill().retryOrderId).toBe(UNPAID);
});

test('a way with a screen of its own gets the bill, unless the slot has passed', async () => {
  const total = fillCart(shop, GIFT);
  const { payment, went, state } = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  const row = (name: string) => state().paymentList?.find(({ paymentOption }) => paymentOption === name);
  const banks = row('Net Banking') ?? { paymentOption: '' };
  await payment.screens.open(banks);
  // The bill goes along as it stands now, with 350 rupees of credit taken off.
  const bill = { total: total - 350, usedAmount: 350, VLRCashView: true, retryOrderId: '' };
  const forBanks = { ...bill, title: 'Net Banking', PG: 'EXT_RPAY', options: banks.options };
  expect(went).toEqual([['navigate', 'NetBankPayment', expect.objectContaining(forBanks)]]);

  const expired = { cartExpiryDetails: { nearToExpiry: true, expiryInSec: 0 } };
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'fail', reply: { status: 200, ...expired } });
  await payment.screens.open(row('Buy Now Pay Later') ?? banks);
  // Still one navigation, the one from before: the passed slot is shown on the page instead of
  // opening the second screen.
  expect([went.length, state().isCartExpiry]).toEqual([1, true]);
});

test('a screen that is slow to open stays away once the payment has begun', async () => {
  const { payment, went, state } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'late', ms: 400 });
  const opening = payment.screens.open({ paymentOption: 'Buy Now Pay Later' });
  // Goes on only when the screen is really being opened; otherwise the payment might begin first
  // and the two would not overlap.
  await new Promise<void>((seen) =>
    payment.store.subscribe((now) => now.opening === 'Buy Now Pay Later' && seen()),
  );
  chooseBank(payment);
  // Keeps the payment under way until the slow opening has ended, so that `step` is still set when
  // it is looked at.
  shop.faults.add({ operation: 'createOrder', kind: 'late', ms: 400 });
  const paying = payment.onPressButton();
  await opening;
  expect([state().step, state().opening, went]).toEqual([expect.any(String), undefined, []]);
  // Lets the payment finish here, so that it does not run on into the next test.
  await paying;
});

test('the page tells the time at the bank from the one for which it keeps the shopper waiting', async () => {
  const { payment, state } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  const steps: unknown[] = [];
  // Notes a step only when it differs from the last one noted, since the store also reports other
  // changes. With nothing noted yet `at(-1)` is undefined, so the idle state before the press is
  // left out while the one at the end is kept.
  payment.store.subscribe(({ step }) => step === steps.at(-1) || steps.push(step));
  await payment.onPressButton();
  expect([steps, state().step]).toEqual([
    ['checking', 'ordering', 'paying', 'confirming', undefined],
    undefined,
  ]);
});

test('an order that was made here is not gone back behind, by whatever way', async () => {
  // The total is 100 rupees too low, so the press makes the order and stops before paying.
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT) - 100));
  chooseBank(payment);
  await payment.onPressButton();
  payment.cartExpiryNavigation();
  expect(left).toEqual([['MyOrderPage', { from: 'payment' }]]);
  expect(toast()?.text1).toBe('Your order is kept');
});

test('what a coupon pays in full is ordered by one press', async () => {
  coupons.push({ code: 'ALLPAID', percent: 100, details: '', terms: '', isListed: false });
  const total = fillCart(shop, GIFT, 'ALLPAID');
  const { payment, left } = await openPayment(shop, fromCheckout(total));
  await payment.onPressButton();
  // Taken out before the checks, so that one that fails does not leave the coupon to later tests.
  coupons.pop();
  const orderId = shop.asha().orders.at(-1)?.orderId ?? '';
  expect([total, left]).toEqual([0, [['ThankYouPage', expect.objectContaining({ orderId })]]]);
  expect([await isPaid(orderId), shop.visitors.gateways.charges]).toEqual([true, []]);
});

test('a failure is told by the name that the engagement service has for the way', async () => {
  const { payment } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  // Each way is turned to by a function, because a choice replaces the one before and must be made
  // right before its own press.
  const ways: [turnTo: () => void, page: string, failure: string][] = [
    [() => chooseBank(payment), 'PO', 'NB'],
    [() => payment.ways['Saved UPI'].select({ upiId: 'asha@ok', token: 'tk_9' }), 'PO', 'UPI_COLLECT'],
    [() => typeCard(payment), 'CREDITCARD', 'create_order_issue'],
  ];
  for (const [turnTo, page_name, validation_for] of ways) {
    turnTo();
    // Cleared after the choice, so that only what the press itself causes is searched.
    journal.clear();
    shop.faults.add({ operation: 'createOrder', kind: 'fail', reply: { status: 400 } });
    await payment.onPressButton();
    const failure = { page_name, validation_text: 'Something went wrong.', validation_for };
    await waitFor(() =>
      expect(journal.entries.map(({ details }) => details)).toContainEqual([
        'Validation Viewed',
        expect.objectContaining(failure),
      ]),
    );
  }
});

test.each<[string, Partial<PaymentPageParams>, expected: unknown[][]]>([
  [
    'the delivery step, which hears of store credit',
    {},
    [['goBack'], ['updateVLRCash', false], ['getCartDetails']],
  ],
  ['the first screen after a failed payment', { from: 'THANKYOU_PAGE' }, [['popToTop']]],
])('back leads to %s', async (_where, others, expected) => {
  const told: unknown[][] = [];
  journal.clear();
  const { payment, went } = await openPayment(
    shop,
    fromCheckout(fillCart(shop, GIFT), {
      updateVLRCash: (isOn) => void told.push(['updateVLRCash', isOn]),
      getCartDetails: () => void told.push(['getCartDetails']),
      ...others,
    }),
  );
  // The install attribution hears only of who has to pay again.
  expect(journal.of('attribution')).toHaveLength(others.from ? 1 : 0);
  payment.back();
  // The two lists are joined one after the other, so the order is checked within each but not
  // between navigation and callbacks.
  expect([...went, ...told]).toEqual(expected);
});

test('who would lose a saving is asked first', async () => {
  const { payment, went } = await openPayment(shop, fromCheckout(999, { orderSavedAmount: 120 }));
  payment.back();
  // The first press on back opens the question about the 120 rupees and goes nowhere; a second one
  // while it is open leaves.
  expect([payment.sheets.opened, went]).toMatchObject([{ name: 'leave', about: 120 }, []]);
  payment.back();
  expect(went).toEqual([['goBack']]);

  // The coupon has ended meanwhile.
  const saved = { orderSavedAmount: 120 };
  // The page starts 120 rupees below what the cart costs. Renewing the bill brings the full price,
  // so there is no saving left to lose and back leaves at once.
  const changed = await openPayment(shop, fromCheckout(fillCart(shop, GIFT) - 120, saved));
  await changed.payment.renewBill();
  changed.payment.back();
  expect(changed.went).toEqual([['goBack']]);
});

test('trackers hear of sums, gifts and the way, in the words that they know', async () => {
  // Gifts and add-ons are counted apart by `isAddOns`, and by quantity: one line of each gives 2
  // products and 3 add-ons.
  const gift = { isAddOns: 'N', quantity: 2 };
  const candle = { isAddOns: 'Y', quantity: 3 };
  const total = fillCart(shop, GIFT);
  const params = {
    cartDetails: [{ products: [gift, candle] }],
    totalPromoDiscountAmount: 50,
    cartAmountDetails: {
      promoCode: 'GIFT50',
      donationAmount: 10,
      orderShippingTotal: 49,
      additionalPromoAdjustment: [{ promoText: 'Convenience Charge', additionalAmount: 20 }],
    },
  } as unknown as Partial<PaymentPageParams>;
  const { payment } = await openPayment(shop, fromCheckout(total, params));
  payment.storeCredit.handleVLRWallets(true);
  chooseBank(payment);
  await payment.onPressButton();
  await Preferences.getItem(Preferences.USER_ID);
  // The first entry of that name, and of it the properties that went with the event.
  const event = (name: string) =>
    journal.entries.map(({ details }) => details).find(([first]) => first === name)?.[1];
  const costs = {
    coupon_discount: -50,
    donation_amount: 10,
    total_delivery_fee: 49,
    convenience_fee: 20,
    total_product_count: 2,
    coupon_code: 'GIFT50',
  };
  expect(event('PO Page Viewed')).toMatchObject({
    ...costs,
    page_name: 'PO',
    total_addon_count: 3,
    total_discount: 50,
    vlr_cash_discount: 0,
  });
  expect(event('Payment Mode Selected')).toMatchObject({ ...costs, payment_mode: 'Net Banking' });
  expect(event('Payment Mode Option Selected')).toMatchObject({ payment_mode_option: 'The bank' });
  // By now 350 rupees of store credit are on: the discount is 50 from the coupon plus 350, so 400,
  // and the cart value falls by 350. When the page was viewed, the credit was still 0 and the
  // discount 50. Single deductions are told as negative numbers, their sum as a positive one.
  expect(event('Pay Now Clicked')).toMatchObject({
    ...costs,
    payment_mode: 'NB',
    payment_mode_option: 'HDFC',
    cart_value: total - 350,
    total_discount: 400,
    vlr_cash_discount: -350,
    is_vlr_cash_applied: true,
    is_addon_added: true,
  });
});
