/*
 * Checks which analytics events a payment page sends, by pressing its real model against a test
 * shop. Spies turn the tracker calls into short words such as "begun" or "clicked NB HDFC" and
 * collect them in one shared list. Each test opens a page, lets the events of the preparation
 * arrive, empties the list, acts, waits again and compares what was heard.
 */
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { pause } from '@/base/pause';
import { asRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { journal } from '@/platform/journal';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import type { PaymentModel } from './paymentModel';
import { answerCheckouts, fillCart, fromCheckout, openPayment, pickSavedCard, typeCard } from './testPayment';
import { pickWallet } from './wallets/testWallets';

// The explicit .ts ending makes imports of this module get that very file, whatever the resolver
// would pick for the bare path.
jest.mock('@/platform/upiApps', () => jest.requireActual('@/platform/upiApps.ts'));

const shop = testShop('2027-03-10T10:00:00+05:30');
const heard: string[] = [];

beforeEach(() => {
  jest.spyOn(CDPAnalyticsTracker, 'cdp_payment').mockImplementation(() => void heard.push('begun'));
  // The first detail is taken as the event's name and the second as its properties. Events that
  // match none of the conditions below leave no word, so the expectations cover just these kinds.
  jest.spyOn(journal, 'write').mockImplementation((_service, call, ...details) => {
    const [name] = details;
    const { af_payment_method, payment_mode, payment_mode_option, validation_for } = asRecord(details[1]);
    if (call === 'trackAction') heard.push('pressed');
    if (name === 'af_add_payment_info') heard.push(`selected ${af_payment_method}`);
    if (name === 'Payment Mode Selected') heard.push(`way ${payment_mode}`);
    if (name === 'Payment Mode Option Selected') heard.push(`choice ${payment_mode_option}`);
    if (name === 'Pay Now Clicked') heard.push(`clicked ${payment_mode} ${payment_mode_option}`);
    if (name === 'Validation Viewed') heard.push(`wrong ${validation_for}`);
  });
  answerCheckouts(shop, () => 'pay');
});

/**
 * The way is chosen before the bank, because the report of a choice reads selectedOptionName from
 * the state.
 */
const chooseBank = ({ choose, ways }: PaymentModel) => {
  choose('Net Banking');
  ways['Net Banking'].selectNetBankingOption({ paymentOption: 'A bank', bankCode: 'HDFC' });
};
const chooseApp = ({ choose, ways }: PaymentModel) => {
  choose('UPI');
  const [app] = ways.UPI.store.getState().apps;
  if (app) ways.UPI.selectApp(app);
};
const RELAY_FAIL = 'wrong Relay payment fail';

/** By the classic road and by the orchestrated one, each with an order that is made and one that is refused. */
type Heard = [classic: string, refused: string, relay: string, refusedOnRelay: string];

test.each<[way: string, turnTo: (payment: PaymentModel) => unknown, Heard]>([
  [
    'a bank',
    chooseBank,
    [
      'begun, clicked NB HDFC, pressed, selected Net Banking',
      'begun, clicked NB HDFC, pressed, wrong NB',
      'begun, clicked NB HDFC, pressed',
      `begun, pressed, ${RELAY_FAIL}`,
    ],
  ],
  [
    'a new card',
    typeCard,
    [
      'begun, clicked CC CC/DC, pressed, selected Credit/Debit Card',
      'begun, pressed, wrong create_order_issue',
      'begun, clicked CC CC/DC, pressed, selected Credit/Debit Card',
      'begun, pressed',
    ],
  ],
  [
    'a saved card',
    pickSavedCard,
    [
      'begun, clicked SC CC/DC, pressed, selected Credit/Debit Card',
      'begun, pressed, wrong PO',
      'clicked SC CC/DC, pressed',
      `pressed, ${RELAY_FAIL}`,
    ],
  ],
  [
    'a UPI app',
    chooseApp,
    [
      'begun, clicked UPI_INTENT UPI, pressed, selected UPI',
      'begun, pressed, wrong UPI_COLLECT',
      'begun, clicked UPI_INTENT UPI, pressed',
      'begun, clicked UPI_INTENT UPI, pressed, wrong UPI_INTENT',
    ],
  ],
  [
    'Paytm',
    (payment) => pickWallet(payment, 'Paytm'),
    [
      'begun, clicked WALLET Paytm, pressed, selected PayTm',
      'begun, pressed, wrong PO',
      'clicked WALLET Paytm',
      RELAY_FAIL,
    ],
  ],
])('what trackers hear of a payment by %s', async (_way, turnTo, expected) => {
  // Opens a new page for each combination, so nothing chosen or ordered in one run is left in the
  // model of the next.
  const pay = async (isRelay: boolean, isRefused: boolean): Promise<string> => {
    FeatureControl.change({ enableRelayForPayment: isRelay, pollingDuration: 20 });
    const { payment } = await openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices)));
    await turnTo(payment);
    await pause(50);
    // Emptied in place, since the spies push into this same array. The pause before it lets the
    // "way" and "choice" words of turnTo arrive first, so that only the press is compared.
    heard.length = 0;
    // The two roads make their order by different operations, and the refusal has to be set on the
    // one that this run will call.
    const order = isRelay ? 'initiatePayment' : 'createOrder';
    if (isRefused) shop.faults.add({ operation: order, kind: 'fail', reply: { status: 400 } });
    await payment.onPressButton();
    await pause(50);
    // Sorted by the alphabet, so the expected strings fix which words are heard and how often, but
    // not in what order they came.
    return [...heard].sort().join(', ');
  };
  const all: string[] = [];
  // The nesting gives classic, refused, relay, refusedOnRelay, which is the order of the Heard
  // tuple.
  for (const isRelay of [false, true])
    for (const isRefused of [false, true]) all.push(await pay(isRelay, isRefused));
  expect(all).toEqual(expected);
});

test('a wallet is told when Pay is pressed, also for a cart that has run out', async () => {
  FeatureControl.change({ enableRelayForPayment: false });
  const { payment, state } = await openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices)));
  pickWallet(payment, 'Paytm');
  await pause(50);
  heard.length = 0;
  const expired = { cartExpiryDetails: { nearToExpiry: true, expiryInSec: 0 } };
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'fail', reply: { status: 200, ...expired } });
  await payment.onPressButton();
  await pause(50);
  // Neither "begun" nor "clicked" is heard: the press is told, but an expired cart stops the
  // payment before those two.
  expect([state().isCartExpiry, heard]).toEqual([true, ['pressed']]);
});

test('each saved UPI id that is chosen is told as a way and as a choice', async () => {
  const { payment } = await openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices)));
  await pause(50);
  heard.length = 0;
  // Both entries share one upiId and differ by token. At the second, "Saved UPI" is already the
  // chosen way, yet the way must be told again.
  for (const token of ['tk_1', 'tk_2']) payment.ways['Saved UPI'].select({ upiId: 'asha@ok', token });
  await pause(50);
  expect(heard).toEqual(Array(2).fill(['way Recommended for you', 'choice Saved UPI']).flat());
});

test('a card that is not complete is told once, by its name', async () => {
  const { payment } = await openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices)));
  payment.choose('Credit/Debit Card');
  await pause(50);
  heard.length = 0;
  await payment.onPressButton();
  await pause(50);
  // The empty form is told as one event under the way's name, although four fields are in error.
  // Leaving a single field afterwards adds an event of its own, named "CC/DC".
  expect(heard).toEqual(['wrong Credit/Debit Card']);
  const { form, leaveField } = payment.ways['Credit/Debit Card'];
  expect(Object.keys(form.store.getState().errors)).toHaveLength(4);
  leaveField('cvv');
  await pause(50);
  expect(heard).toEqual(['wrong Credit/Debit Card', 'wrong CC/DC']);
});
