/*
 * Runs the thank-you page's model against a simulated shop and checks three things: what the page
 * shows, where it navigates and what the analytics services are told. Most tests open a page,
 * change the shop through faults, gateways or a late payment, and wait until the state follows.
 * The journal records calls to the services, and shop.sent the requests. Payments, pages and the
 * journal are shared between tests, so the hooks reset them each time.
 */
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { ThankYouPageParams } from '@/base/routes/payment';
import { Preferences } from '@/config/preferences';
import * as alert from '@/platform/alert';
import { journal } from '@/platform/journal';
import { type OpenPayment, openPayments } from '@/store/openPayments';
import { shortenPauses } from '../../../scripts/testClock';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { followPayments } from './latePayments';
import { ThankYouModel } from './thankYouModel';

/**
 * Two orders that the test shop holds for Asha: the first is paid from the start, the second only
 * after pay() or once the shop learns of a charge.
 */
const PAID = '12340002';
const UNPAID = '12340004';

const shop = testShop('2027-03-01T10:00:00+05:30');
/**
 * Pages still to be closed. Every page made by open() is put here, so a failing test does not
 * leave one running.
 */
const opened: ThankYouModel[] = [];
const paramsFor = (orderId: string): ThankYouPageParams => ({ orderId, total: 499, VLRCashView: false });

/** What the payment page leaves behind. */
const beginPayment = (orderId: string, others: Partial<OpenPayment> = {}): Promise<void> =>
  openPayments.add({ orderId, gateway: 'EXT_RPAY', thanks: paramsFor(orderId), ...others });

/**
 * Opens the page as the app would, including the focus. state and isPaid are functions because
 * they must read the store anew at each check; isPaid gives undefined while no order is known.
 */
const open = (orderId: string) => {
  const { navigation, went } = testNavigation();
  const page = new ThankYouModel(paramsFor(orderId), navigation);
  opened.push(page);
  page.focus();
  const state = () => page.store.getState();
  return { page, went, state, isPaid: () => state().order?.isPaymentReceived };
};
/**
 * Polls every 5 ms, since with shortened pauses a state may last only briefly.
 */
const until = (check: () => void) => waitFor(check, { interval: 5 });
const asked = (operation: string) => shop.sent.filter((request) => request.operation === operation).length;
/**
 * The first detail of a journal entry is taken as the event's name.
 */
const told = (service: string, call: string, name: string) =>
  journal.of(service, call).filter(({ details }) => details[0] === name);

/** The money for the waiting order arrives. */
const pay = () => {
  // Replaces the list with a copy in which only the unpaid order gets a time of payment; calling
  // it again does no more than renew that time.
  const asha = shop.asha();
  asha.orders = asha.orders.map((order) =>
    order.orderId === UNPAID ? { ...order, paidAt: shop.clock.now() } : order,
  );
};

beforeAll(() => shortenPauses(20));
beforeEach(async () => {
  shop.visitors.clear();
  journal.clear();
  await shop.logInAsha();
  // A payment left over from another test would otherwise be found and reported in this one.
  await Preferences.removeItem(Preferences.OPEN_PAYMENTS);
});
afterEach(() => {
  // splice empties the list while handing the pages over. A test may have closed its page already,
  // so close() has to bear a second call.
  for (const page of opened.splice(0)) page.close();
});

test('a purchase is reported once, however often its page is opened, with what was paid', async () => {
  const records: string[] = [];
  // The real function is kept before it is replaced; calling globalThis.fetch inside the mock
  // would call the mock itself without end. Requests still reach the test shop, and only those
  // with an order record are noted.
  const send = globalThis.fetch;
  const fetchSpy = jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
    if (`${init?.body}`.includes('orderconfirm')) records.push(`${init?.body}`);
    return send(address, init);
  });
  const byCredit = { VLRCashView: true, usedAmount: 100, payType: 'UPI' };
  await beginPayment(PAID, { thanks: { ...paramsFor(PAID), ...byCredit } });
  // The first opening uses up the payment that was left behind. The two after it show the same
  // paid order but must add no record.
  for (let time = 0; time < 3; time += 1) {
    const { isPaid } = open(PAID);
    await until(() => expect(isPaid()).toBe(true));
    await until(() => expect(records).toHaveLength(1));
  }
  fetchSpy.mockRestore();
  expect(told('firebase', 'logEvent', 'ecommerce_purchase')).toHaveLength(1);
  const views = told('engagement', 'recordEvent', 'ThankYou Page Viewed');
  expect(views).toHaveLength(1);

  // The shop keeps amounts in hundredths, so 49900 would be a value of 499.
  const total = shop.asha().orders.find(({ orderId }) => orderId === PAID)?.amounts.total ?? 0;
  const value = total / 100;
  expect(journal.of('facebook', 'logPurchase')).toMatchObject([
    { details: [value, 'INR', { ValueToSum: value }] },
  ]);
  // 100 is the usedAmount from above. The page view tells it as -100 and the order's record as
  // 100, while both lower cart_value by it.
  const cart_value = value - 100;
  expect(views[0]?.details[1]).toMatchObject({ cart_value, vlr_cash_discount: -100 });
  expect(JSON.parse(records[0] ?? '{}').orderconfirm).toMatchObject({
    order_id: PAID,
    cart_value,
    vlr_cash_discount: 100,
    payment_mode: 'UPI',
    total_addon_count: 1,
    Items: [
      {
        pid: expect.stringMatching(/^CAKE101/),
        recipient_name: 'Kamala Rao',
        is_addon_added: true,
        is_date_today: false,
      },
    ],
  });
});

test('a failed payment is reported as such, and the purchase once it is paid', async () => {
  await beginPayment(UNPAID);
  const failed = open(UNPAID);
  await until(() => expect(failed.isPaid()).toBe(false));
  // The reports go out on their own after the state has changed, so they are waited for
  // separately.
  await until(() => expect(told('firebase', 'logEvent', 'order_failure')).toHaveLength(1));
  await until(() =>
    expect(told('engagement', 'recordEvent', 'PNC Page Viewed')[0]?.details[1]).toMatchObject({
      order_id: UNPAID,
      pid_1: expect.stringMatching(/^FLOW101/),
      recipient_name_1: 'Asha Rao',
    }),
  );
  expect(told('firebase', 'logEvent', 'ecommerce_purchase')).toHaveLength(0);

  // The shopper has gone; the app sees it when it comes to the front.
  failed.page.close();
  pay();
  // Called twice to cover the repeat: the first pass reports the purchase, and the second should
  // find no open payment for it.
  await followPayments();
  await followPayments();
  await until(() => expect(told('firebase', 'logEvent', 'ecommerce_purchase')).toHaveLength(1));
  expect(journal.of('facebook', 'logPurchase')[0]?.details[2]).toMatchObject({
    'Number of Items': 1,
    ContentId: expect.stringMatching(/^FLOW101/),
  });
});

test('a payment is followed for whoever has made it, not for the next one who logs in', async () => {
  // The user must be stored before the payment begins, because beginPayment itself is given no
  // user.
  await Preferences.setItem(Preferences.USER_ID, shop.asha().partyId);
  await beginPayment(PAID);
  await Preferences.setItem(Preferences.USER_ID, 'somebody else');
  await followPayments();
  // For somebody else the server is not even asked, and the payment has to survive until its owner
  // is back.
  expect(asked('orderDetail')).toBe(0);
  await Preferences.setItem(Preferences.USER_ID, shop.asha().partyId);
  await followPayments();
  await until(() => expect(told('firebase', 'logEvent', 'ecommerce_purchase')).toHaveLength(1));
});

test('what the gateway has said, and the shop not heard, is told before an order counts as not paid', async () => {
  const { gateways } = shop.visitors;
  // The gateway has the money while the shop's order is still unpaid. The reference in the
  // payment's answer is the link between the two.
  const reference = gateways.bill(UNPAID, 149_00);
  gateways.charge(reference, 149_00, shop.clock.now());
  await beginPayment(UNPAID, { answer: { razorpay_order_id: `order_${reference}` } });
  // 999 failures are meant to outlast every attempt, so the fault holds until it is cleared below.
  shop.faults.add({ operation: 'storePaymentGatewayResponse', kind: 'fail', times: 999 });
  const { state, isPaid } = open(UNPAID);
  // While the gateway's answer cannot be passed on, the page must stay unanswered rather than call
  // the order unpaid.
  await until(() => expect(state()).toMatchObject({ isUnanswered: true, isAsking: false }));
  shop.faults.clear();
  await until(() => expect(isPaid()).toBe(true));
});

test('while the server does not tell, nothing is said of the payment, and it is asked again', async () => {
  shop.faults.add({ operation: 'orderDetail', kind: 'fail', times: 999 });
  const { page, went, state, isPaid } = open(PAID);
  await until(() => expect(state()).toMatchObject({ isUnanswered: true, isAsking: false }));
  // No order in the state means that the page claims neither success nor failure.
  expect([state().order, told('firebase', 'logEvent', 'order_failure')]).toEqual([undefined, []]);
  shop.faults.clear();
  await until(() => expect(isPaid()).toBe(true));
  const [delivery] = state().order?.allSubOrders ?? [];
  if (!delivery) throw new Error('Nobody gets anything.');
  page.onMyOrderPage(delivery);
  page.back();
  // The page of another order may still be open beneath.
  expect(went).toEqual([
    ['push', 'TrackOrder', expect.objectContaining({ subOrderId: delivery.subOrderId })],
    ['popToTop'],
  ]);

  // Emptied so that the count below covers only the page without an order number.
  shop.sent = [];
  const unnumbered = open('');
  // Checked without waiting: with an empty number the page has to settle at once and send no
  // request for the order.
  expect(unnumbered.state()).toMatchObject({ isUnanswered: true, isAsking: false });
  unnumbered.page.openOrders();
  expect([unnumbered.went, asked('orderDetail')]).toEqual([[['navigate', 'MyOrderPage', {}]], 0]);
});

test.each([
  ['confirms', true],
  ['refuses', false],
])(
  'a payment that the bank %s late is checked until then, and a failure until the page closes',
  async (_end, isConfirmed) => {
    const { gateways } = shop.visitors;
    // The charge is made but not yet settled, which is why the page is expected to have no answer
    // at first.
    gateways.charge(gateways.bill(UNPAID, 149_00), 149_00, shop.clock.now(), true);
    const { state, isPaid } = open(UNPAID);
    await until(() => expect(state()).toMatchObject({ isUnanswered: true, isAsking: false }));
    expect([state().order, told('firebase', 'logEvent', 'order_failure')]).toEqual([undefined, []]);
    // Clearing the gateways removes the pending charge, and the order then counts as not paid.
    if (isConfirmed) pay();
    else gateways.clear();
    await until(() => expect(isPaid()).toBe(isConfirmed));
    gateways.clear();
    // Somebody pays it elsewhere.
    pay();
    // For the refused case this shows that a page which has already told of a failure goes on
    // checking. In the confirmed case the order is paid already, and it must stay so.
    await until(() => expect(isPaid()).toBe(true));
  },
);

test('a payment is made again only while the shop says that it can be', async () => {
  const alerts = jest.spyOn(alert, 'showAlert').mockReturnValue();
  const { page, went, isPaid } = open(UNPAID);
  await until(() => expect(isPaid()).toBe(false));

  // The fault holds for one request only, so the first press is turned down and the second goes
  // through.
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'fail', times: 1, reply: { status: 400 } });
  await page.handlePressPay(UNPAID);
  expect([alerts.mock.calls, went]).toEqual([[['Please try after sometime']], []]);

  await page.handlePressPay(UNPAID);
  // The 499 comes from the parameters of the page. The payment page replaces this one instead of
  // being put on top of it.
  const again = { orderId: UNPAID, retryOrderId: UNPAID, isRetry: true, total: 499, from: 'THANKYOU_PAGE' };
  expect(went).toEqual([['replace', 'PaymentPage', expect.objectContaining(again)]]);

  // The money arrives after all.
  pay();
  await page.handlePressPay(UNPAID);
  // The third press finds the order paid: the counts stay at the one alert and the one navigation
  // from before.
  expect([isPaid(), alerts.mock.calls.length, went.length]).toEqual([true, 1, 1]);
});

test('who wants to pay again is not held for long, and what is answered later opens no payment', async () => {
  // spyOn hands back a spy that is already in place, with its earlier calls; the reset keeps them
  // out of the count.
  const alerts = jest.spyOn(alert, 'showAlert').mockReset().mockReturnValue();
  const { page, went, state, isPaid } = open(UNPAID);
  await until(() => expect(isPaid()).toBe(false));
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'late', ms: 15_000 });
  shop.faults.add({ operation: 'orderDetail', kind: 'late', ms: 9000, times: 99 });
  await page.handlePressPay(UNPAID);
  // The press ends with the alert although a request is still running, as isAsking shows.
  expect([alerts.mock.calls, state().isAsking]).toEqual([[['Please try after sometime']], true]);
  // Waits on, so that a payment page opened by a late answer would show up in went.
  await pause(9000);
  expect(went).toEqual([]);
});

test('an order whose payment arrives while it is asked about is not paid again', async () => {
  const { page, went, isPaid } = open(UNPAID);
  await until(() => expect(isPaid()).toBe(false));
  shop.faults.add({ operation: 'getRetryOrderInfo', kind: 'aged', ms: 8000 });
  const asking = page.handlePressPay(UNPAID);
  // The money must arrive between the question and its answer, so the test makes sure that the
  // request is out before it pays.
  await until(() => expect(asked('getRetryOrderInfo')).toBe(1));
  pay();
  await until(() => expect(isPaid()).toBe(true));
  // Until the press has ended it could still navigate, so went is compared only afterwards.
  await asking;
  expect(went).toEqual([]);
});

test('the answer of a slow server counts when it comes', async () => {
  shop.faults.add({ operation: 'orderDetail', kind: 'late', ms: 20_000, times: 9 });
  const { state, isPaid } = open(PAID);
  // Unlike with a failing server, isAsking stays true here: the page admits that it has no answer
  // yet but keeps the request open, and the late reply still fills in the order.
  await until(() => expect(state()).toMatchObject({ isUnanswered: true, isAsking: true }));
  await until(() => expect(isPaid()).toBe(true));
});
