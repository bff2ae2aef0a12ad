/*
 * Checks how reports to the back end survive a bad network: which replies end the waiting, when
 * sending stops, and what stays stored. `shop.faults` makes an operation fail in a chosen way,
 * `network.isThere` takes the connection away, and `shop.sent` shows what really went out.
 */
import { Alert } from 'react-native';
import { pause } from '@/base/pause';
import { AppConstant } from '@/config/constants';
import { orderDetail } from '@/network/operations/orders';
import { openPayments } from '@/store/openPayments';
import { shopperChanges } from '@/store/shopper';
import { setTime, shortenPauses } from '../../../../scripts/testClock';
import { testNetwork } from '../../../../scripts/testNetwork';
import { testShop } from '../../../../scripts/testShop';
import type { Fault } from '../../../../shop/faults';
import { confirmPayment, onceConnected, untilAnswered } from './confirming';

const ORDER = '12340004';
const thanks = { orderId: ORDER, total: 149, VLRCashView: false };

const START = '2027-03-01T10:00:00+05:30';
const shop = testShop(START);
const network = testNetwork();
beforeAll(() => shortenPauses(20));
beforeEach(() => shop.logInAsha());

const ask = () => orderDetail({ orderId: ORDER });

// The last column is the status expected in the end. Failures are sent again until a 200 comes,
// but a 404 is an answer too, and so is a reply without any status.
test.each<[string, Omit<Fault, 'operation'>, answer: unknown]>([
  // The pipeline sends again by itself at first.
  ['fails', { kind: 'fail', times: 9 }, 200],
  ['hangs', { kind: 'hang' }, 200],
  ['is cut off', { kind: 'malformed', times: 5 }, 200],
  ['is late', { kind: 'late', ms: 8000, times: 9 }, 200],
  ['is a refusal', { kind: 'fail', reply: { status: 404 } }, 404],
  ['has no status', { kind: 'fail', reply: {}, times: 9 }, undefined],
])('whoever waits for an answer that %s gets this status: %j', async (_how, fault, status) => {
  shop.faults.add({ operation: 'orderDetail', ...fault });
  const reply = await untilAnswered(ask);
  expect(reply).toBeDefined();
  expect(reply?.status).toBe(status);
});

test('whoever has waited too long sends nothing any more', async () => {
  shop.faults.add({ operation: 'orderDetail', kind: 'fail', times: 999 });
  expect(await untilAnswered(ask, 2000)).toBeUndefined();
  // Outlasts a try still under way and the pause after it; from then on the count must stand
  // still.
  await pause(10_000);
  const count = shop.sent.length;
  await pause(10_000);
  expect(shop.sent).toHaveLength(count);
});

test('without a network there is no alert: what is sent again waits for it, and so does what is sent once', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  network.isThere = false;
  // The third gives up after 1000 ms, before the network is back at 4000, and so never sends:
  // hence two requests for three callers.
  const replies = [untilAnswered(ask), onceConnected(ask), untilAnswered(ask, 1000)];
  await pause(4000);
  network.isThere = true;
  expect((await Promise.all(replies)).map((reply) => reply?.status)).toEqual([200, 200, undefined]);
  expect([shop.sent.length, alert.mock.calls]).toEqual([2, []]);
});

test('what the back end has not heard is kept, out of sight, until it has or the shopper has gone', async () => {
  const report = { orderId: ORDER, gateway: AppConstant.RPAY, answer: { razorpay_payment_id: 'pay_1' } };
  const unheard = async () => (await openPayments.find(ORDER))?.answer;
  // The entry has to exist first, since `confirmPayment` only updates it.
  await openPayments.add({ orderId: ORDER, gateway: AppConstant.RPAY, thanks });
  shop.faults.add({ operation: 'storePaymentGatewayResponse', kind: 'fail', times: 999 });
  // Returns once its patience is over, and the answer stays in the entry for a later report.
  await confirmPayment(report);
  expect(await unheard()).toEqual(report.answer);
  shop.faults.clear();
  await confirmPayment(report);
  // Once heard, the answer is cleared, but the entry itself stays in the list.
  expect(await unheard()).toBeUndefined();

  shopperChanges.tell('ended');
  expect(await openPayments.list()).toHaveLength(1);
  // Three days and a minute later the entry is no longer listed. It is only hidden: with the clock
  // set back it shows again, whereas a logout removes it.
  setTime('2027-03-04T10:01:00+05:30');
  expect(await openPayments.list()).toEqual([]);
  setTime(START);
  expect(await openPayments.list()).toHaveLength(1);
  shopperChanges.tell('logout');
  expect(await openPayments.list()).toEqual([]);
});
