import AsyncStorage from '@react-native-async-storage/async-storage';
import { pause } from '@/base/pause';
import { FeatureControl } from '@/config/featureControl';
import { orderDetail } from '@/network/operations/orders';
import { Api } from '@/network/transport';
import { journal } from '@/platform/journal';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import type { Fault } from '../../../shop/faults';
import { askForRetry } from '../orders/orderRecords';
import { openLazyPay, openPayLater, type PayingPage } from './payLater/testPayLater';
import type { PaymentModel } from './paymentModel';
import {
  type AtCheckout,
  answerCheckouts,
  cards,
  fillCart,
  fromCheckout,
  openPayment,
  pickSavedCard,
  typeCard,
} from './testPayment';
import { type AtWallet, answerWallet, linkWallet, pickWallet } from './wallets/testWallets';

// The phone's own way into another app needs a phone.
jest.mock('@/platform/upiApps', () => jest.requireActual('@/platform/upiApps.ts'));

const shop = testShop('2027-05-12T10:30:00+05:30');
const { timeout } = Api;

/** Numbers as typed and as sent, the CVV, and the tokens of a saved card, a wallet and a pay-later account. */
const SECRETS = /4111 ?1111|4000 ?0566|\btk_1\b|(?<!\d)683(?!\d)|wallet-9|access-1|refresh-1/;

type Turn = (payment: PaymentModel) => unknown;

/** Each turns to a way to pay, and fills in what it needs. */
const WAYS: Turn[] = [
  ({ choose, ways }) => {
    choose('Net Banking');
    ways['Net Banking'].selectNetBankingOption({ paymentOption: 'A bank', bankCode: 'HDFC' });
  },
  (payment) => typeCard(payment, cards.domestic),
  (payment) => typeCard(payment, cards.foreign),
  (payment) => pickSavedCard(payment),
  ({ choose, ways }) => {
    choose('UPI');
    const [app] = ways.UPI.store.getState().apps;
    if (app) ways.UPI.selectApp(app);
  },
  ({ choose, ways }) => {
    choose('UPI');
    ways.UPI.dropApp();
    ways.UPI.form.type('upiId', 'asha@okbank');
  },
  ({ ways }) => ways['Saved UPI'].select({ upiId: 'asha@okbank', token: 'tk_9' }),
  ...['Mobikwik', 'Paytm', 'Ola Money', 'Freecharge'].map(
    (name): Turn =>
      (payment) => {
        linkWallet(shop, payment);
        pickWallet(payment, name);
      },
  ),
];

const UNSURE = [
  'createOrder',
  'retryPayment',
  'cartItemCount',
  'orderDetail',
  'getCartExpiryDetails',
  'checkCardType',
  'storePaymentGatewayResponse',
  'checkBalanceForMobiKwik',
  'addMobikwikMoney',
  'withdrawMoneyFromMobikwikWallet',
  'initiatePaytmTransaction',
  'checkLazyPayAutoDebitOrOtpFlow',
  'doLazyPayPayment',
  'initiatePayment',
  'retryInitiatePayment',
  'validateUpi',
  'verifyPayment',
  'pollingStatus',
];
const KINDS: Fault['kind'][] = ['fail', 'hang', 'late', 'malformed'];
const AT_CHECKOUT: AtCheckout[] = [
  'pay',
  'refuse',
  'leave',
  'pay and lose the network',
  'pay, confirmed later',
];

const AT_WALLET: AtWallet[] = ['add', 'add', 'fail', 'leave'];

test.each(Array.from({ length: 18 }, (_, index) => index + 1))(
  'however it is pressed, and whatever the network does, one cart is one order, paid once as shown (%i)',
  async (seed) => {
    let state = seed * 7919;
    const random = (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    const oneOf = <Value>(list: readonly Value[]): Value => list[random(list.length)] as Value;

    shop.visitors.clear();
    journal.clear();
    const isRelay = seed % 3 === 0;
    FeatureControl.change({ enableRelayForPayment: isRelay, pollingDuration: 20 });
    const asha = shop.asha();
    asha.credit = oneOf([0, 120_50, 5000_00]);
    const creditBefore = asha.credit;
    const faulty = new Set<string>();
    let shown = Number.NaN;
    answerCheckouts(shop, ({ amount }) => {
      if (amount !== Math.round(shown * 100)) faulty.add(`charged ${amount} for ${shown}`);
      return oneOf(AT_CHECKOUT);
    });

    const total = fillCart(shop, known.cakeOfThreeChoices, oneOf(['', 'SAVE10']));
    let page = await openPayment(shop, fromCheckout(total));
    // Her earlier orders come with the first question about one.
    await askForRetry('');
    const ordersBefore = asha.orders.length;
    const order = () => asha.orders[ordersBefore];

    let isTold = false;
    for (let round = 0; round < 40 && !isTold; round += 1) {
      const { payment, left, went } = page;
      answerWallet(shop, payment, () => oneOf(AT_WALLET));
      const isCalm = round > 12;
      for (const operation of isCalm ? [] : UNSURE)
        if (!random(3)) shop.faults.add({ operation, kind: oneOf(KINDS), ms: 20 + random(160) });
      if (random(2)) payment.storeCredit.handleVLRWallets(random(2) === 1);
      await oneOf(WAYS)(payment);
      // Somebody has used another phone meanwhile. What the orchestrated road asks for, the gateway's page alone says.
      if (!isRelay && !random(6)) asha.couponCode = oneOf(['', 'SAVE10', 'GIFT150']);

      Api.timeout = 60;
      shown = payment.bill().total;
      const ownPage: PayingPage = {
        press: payment.onPressButton,
        back: payment.back,
        isPaying: () => page.state().step !== undefined,
      };
      const pagesAbove = [openPayLater(payment), openLazyPay(payment, oneOf(['1234', '1234', '9999']))];
      const top = shown && !random(4) ? oneOf(pagesAbove) : ownPage;
      const pressed = [top.press()];
      if (random(2)) pressed.push(top.press());
      if (random(2)) await pause(random(30));
      if (top.isPaying()) top.back();
      payment.blur();
      payment.focus();
      await Promise.all(pressed);
      if (went.length || left.length > 1) faulty.add('left during a payment, or twice');
      if (top.isPaying()) faulty.add('stuck');
      if (top !== ownPage && !left.length) {
        top.back();
        went.length = 0;
      }

      // The next page asks the server, and so does this shopper.
      shop.faults.clear();
      Api.timeout = timeout;
      if (random(2)) await pause(120);
      const [where, params] = left[0] ?? [];
      if (!where) continue;
      const { orderId = order()?.orderId } = (params ?? {}) as { orderId?: string };
      if (where === 'ThankYouPage' && orderId !== order()?.orderId) faulty.add(`thanks for order ${orderId}`);
      payment.close();
      const reply = await askForRetry(orderId ?? '');
      if (reply) {
        const retry = {
          orderId: reply.orderId,
          retryOrderId: reply.orderId,
          total: reply.amount,
          isRetry: true,
        } as const;
        page = await openPayment(shop, retry);
      } else if (order()) isTold = true;
      else page = await openPayment(shop, fromCheckout(total));
    }
    // What was late has arrived by now, and banks have confirmed what they took.
    await pause(180);
    shop.clock.set(shop.clock.now() + 60_000);
    await orderDetail({ orderId: order()?.orderId });
    shop.clock.set();

    const paid = order();
    const charges = shop.visitors.gateways.charges.filter(({ orderId }) => orderId === paid?.orderId);
    const charged = charges.reduce((sum, { amount }) => sum + amount, 0);
    expect([...faulty]).toEqual([]);
    expect(isTold).toBe(true);
    expect(asha.orders.length - ordersBefore).toBe(1);
    expect(paid?.paidAt).toBeDefined();
    expect(charges.length).toBeLessThanOrEqual(1);
    expect(charged + (paid?.credit ?? 0)).toBe(paid?.amounts.total);
    expect(asha.credit).toBe(creditBefore - (paid?.credit ?? 0));
    const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    expect(JSON.stringify([journal.entries, stored])).not.toMatch(SECRETS);
  },
);
