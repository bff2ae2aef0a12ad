/*
 * Plays a shopper against a test shop whose network and answers go wrong by chance, and checks
 * that one cart still ends as one order, paid once. Each seed fills a cart, then goes round: pick
 * a way to pay, press, perhaps press again or turn back, repair the network, and follow wherever
 * the page has led. What goes wrong on the way is gathered in a set. Once the loop ends, orders,
 * charges, credit, order pages, journal and storage are compared with each other.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { pause } from '@/base/pause';
import type { PaymentPageParams, ThankYouPageParams } from '@/base/routes/payment';
import { FeatureControl } from '@/config/featureControl';
import { myTrackOrder } from '@/network/operations/orders';
import { Api } from '@/network/transport';
import { journal } from '@/platform/journal';
import { shortenPauses } from '../../../scripts/testClock';
import { testNavigation } from '../../../scripts/testNavigation';
import { testNetwork } from '../../../scripts/testNetwork';
import { testShop } from '../../../scripts/testShop';
import { addLine, amountsOf, type Buyer, bookEarliest, makeLine } from '../../../shop/cart';
import { findGift } from '../../../shop/catalogue';
import { known } from '../../../shop/catalogue/known';
import type { Fault } from '../../../shop/faults';
import type { SubOrder } from '../../../shop/orderTypes';
import { addRupees } from '../cart/costs/amounts';
import { askForRetry, retryParams } from '../orders/orderRecords';
import { readSubOrderDetails } from '../orders/tracking/trackingRecord';
import { followPayments } from '../thankYou/latePayments';
import { ThankYouModel } from '../thankYou/thankYouModel';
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
const network = testNetwork();
beforeAll(() => shortenPauses(100));

/** Milliseconds that a server may take: few while answers are lost, else whatever it needs. */
const [HASTY, PATIENT] = [6000, 3_000_000];

/** The phone loses its network after some time, and finds it again. */
const loseNetwork = async (after: number, duration: number): Promise<void> => {
  // The promise ends only when the network is back, so whoever waits for it can count on a
  // connection.
  await pause(after);
  network.isThere = false;
  await pause(duration);
  network.isThere = true;
};

/** Numbers as typed and as sent, the CVV, and the tokens of a saved card, a wallet and a pay-later account. */
const SECRETS = /4111 ?1111|4000 ?0566|\btk_1\b|(?<!\.)\b683\b|wallet-9|access-1|refresh-1/;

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
    // With no app in the list, UPI stays chosen but nothing in it is, and the press has to cope
    // with that.
    const [app] = ways.UPI.store.getState().apps;
    if (app) ways.UPI.selectApp(app);
  },
  ({ choose, ways }) => {
    choose('UPI');
    // The same page can serve several rounds, so an app picked in an earlier one may still be set
    // when the id is typed.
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

/**
 * A round may break each of these by itself, with one chance in three, so several can fail
 * together.
 */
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
/** What the thank-you page asks, and what the shop has still to hear by then. */
const AFTERWARDS = ['orderDetail', 'storePaymentGatewayResponse', 'verifyPayment'];
const KINDS: Fault['kind'][] = ['fail', 'hang', 'late', 'malformed', 'cut'];
const AT_CHECKOUT: AtCheckout[] = [
  'pay',
  'refuse',
  'leave',
  'pay and lose the network',
  'pay, confirmed later',
];

/**
 * 'add' stands here twice, so it comes up in half of the draws, the other two in a quarter each.
 */
const AT_WALLET: AtWallet[] = ['add', 'add', 'fail', 'leave'];

/** Puts a cake into the cart and, by turns, a gift for London and what is paid once for the whole order. Gives the total. */
const fillMixedCart = (seed: number, couponCode: string): number => {
  // The seed decides what joins the cake: seed 1 adds nothing, seed 6 a donation and a carry bag,
  // and seed 12 both of these and the gift, if the catalogue has it.
  fillCart(shop, known.cakeOfThreeChoices, couponCode);
  const asha: Buyer = shop.asha();
  Object.assign(asha, { donates: seed % 2 === 0, takesCarryBag: seed % 3 === 0 });
  const gift = findGift(known.abroad);
  if (gift && seed % 4 === 0) {
    const booking = bookEarliest(gift, 'LON', shop.clock);
    const contactMechId = asha.addresses.find(({ countryGeoId }) => countryGeoId === 'GBR')?.id ?? '';
    const where = { place: 'LON', placeName: 'London', booking };
    asha.cart = addLine(asha.cart, makeLine(gift, gift.id, where, shop.clock, { contactMechId }));
  }
  // The shop counts in hundredths of a rupee and the page in rupees, hence the division.
  return amountsOf(asha.cart, couponCode, asha).total / 100;
};

/** What the pages of an order name, row by row. */
const readPages = async (subOrders: SubOrder[]) => {
  const replies = await Promise.all(subOrders.map(({ subOrderId }) => myTrackOrder({ subOrderId })));
  const prices = replies.flatMap(({ data }) => readSubOrderDetails(data)?.priceDetails ?? []);
  // Taking the discount from 0 makes 50 into -50 and leaves 0 a plain 0, where a minus sign in
  // front would give -0.
  const rows = prices.flatMap(({ totalAmount, totalDiscount = 0, shippingSharges, ...others }) => [
    totalAmount,
    0 - totalDiscount,
    shippingSharges,
    ...others.additionalPromoAdjustment.map(({ additionalAmount }) => additionalAmount),
  ]);
  // Two lists that must each add up to the order's total: the single rows, and the totals of the
  // sub-orders.
  return [rows, prices.map(({ totalAmountForSubOrder }) => totalAmountForSubOrder)];
};

test.each(Array.from({ length: 18 }, (_, index) => index + 1))(
  'however it is pressed, and whatever the network does, one cart is one order, paid once as shown (%i)',
  async (seed) => {
    // A small generator instead of Math.random, so that a seed gives the same series of numbers.
    // For seed 1 the state starts at 7919, and the first draw makes it 382258049; that leaves 2
    // when divided by 3, so the credit becomes 5000_00. The state can't become 0, and the products
    // stay small enough to be exact.
    let state = seed * 7919;
    const random = (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    const oneOf = <Value>(list: readonly Value[]): Value => list[random(list.length)] as Value;

    Api.timeout = PATIENT;
    // Shop and journal are shared by all seeds; what an earlier one left would spoil the counts at
    // the end.
    shop.visitors.clear();
    journal.clear();
    const isRelay = seed % 3 === 0;
    FeatureControl.change({ enableRelayForPayment: isRelay });
    const asha = shop.asha();
    asha.credit = oneOf([0, 120_50, 5000_00]);
    const creditBefore = asha.credit;
    // Faults are noted here and not thrown, because some are seen inside callbacks, where the
    // caller could swallow an error.
    const faulty = new Set<string>();
    // NaN equals no amount, so a charge before the first press would be noted as a fault too.
    let shown = Number.NaN;
    let did: AtCheckout | undefined;
    answerCheckouts(shop, ({ amount }) => {
      if (amount !== Math.round(shown * 100)) faulty.add(`charged ${amount} for ${shown}`);
      did = oneOf(AT_CHECKOUT);
      return did;
    });
    let outage = Promise.resolve();
    const breakSome = (operations: string[]): void => {
      for (const operation of operations)
        if (!random(3)) shop.faults.add({ operation, kind: oneOf(KINDS), ms: 2000 + random(16_000) });
      // One time in three the network goes as well: within the first 5 seconds, and for less than
      // 15.
      if (!random(3)) outage = loseNetwork(random(5000), random(15_000));
    };
    // Gives back the running outage, so that awaiting a repair also waits until the network has
    // returned.
    const repair = (): Promise<void> => {
      Api.timeout = PATIENT;
      shop.faults.clear();
      return outage;
    };

    const total = fillMixedCart(seed, oneOf(['', 'SAVE10']));
    let page = await openPayment(shop, fromCheckout(total));
    // Her earlier orders come with the first question about one.
    await askForRetry('');
    // Counted only after the earlier orders have come, since order() takes the first one beyond
    // this number as the one made here.
    const ordersBefore = asha.orders.length;
    const order = () => asha.orders[ordersBefore];
    const chargesOf = (orderId = '') =>
      shop.visitors.gateways.charges.filter((charge) => charge.orderId === orderId);

    let isTold = false;
    let hasThanked = false;
    /** Waits for what the thank-you page says, or for a while; a payment that failed is made again from there. */
    const readThanks = async (params: ThankYouPageParams): Promise<PaymentPageParams | undefined> => {
      const { navigation, went } = testNavigation();
      const thanks = new ThankYouModel(params, navigation);
      const read = () => thanks.store.getState().order;
      // Only a charge older than the page makes "failed" a lie; one that is taken later could not
      // be known yet.
      const openedAt = shop.clock.now();
      thanks.focus();
      hasThanked = true;
      // Whoever has paid, and heard so from the gateway, depends on nobody else.
      if (did !== 'pay') void pause(random(9000)).then(() => shop.clock.set(shop.clock.now() + 60_000));
      // One time in five she doesn't wait for the answer, and the page closes while the order may
      // still be undefined.
      if (random(5)) await waitFor(() => expect(read()).toBeDefined(), { interval: 2 });
      // Compared with false because undefined means that nothing is known yet, and then nothing
      // may be paid again.
      if (read()?.isPaymentReceived === false) {
        if (chargesOf(params.orderId).some(({ at }) => at < openedAt)) faulty.add(`"failed" after "${did}"`);
        await thanks.handlePressPay(params.orderId);
      }
      isTold = read()?.isPaymentReceived === true;
      thanks.close();
      return went[0]?.[2] as PaymentPageParams | undefined;
    };

    for (let round = 0; round < 40 && !isTold; round += 1) {
      const { payment, left, went } = page;
      answerWallet(shop, payment, () => oneOf(AT_WALLET));
      // From round 13 on nothing new is broken, so that a run can come to its end within the 40
      // rounds.
      const isCalm = round > 12;
      if (!isCalm) breakSome(UNSURE);
      if (random(2)) payment.storeCredit.handleVLRWallets(random(2) === 1);
      await oneOf(WAYS)(payment);
      // Somebody has used another phone meanwhile. What the orchestrated road asks for, the gateway's page alone says.
      if (!isRelay && !random(6)) asha.couponCode = oneOf(['', 'SAVE10', 'GIFT150']);

      Api.timeout = HASTY;
      // Read after the last choice and right before the press: this is the amount that a charge
      // has to match.
      shown = payment.bill().total;
      const ownPage: PayingPage = {
        press: payment.onPressButton,
        back: payment.back,
        isPaying: () => page.state().step !== undefined,
      };
      const pagesAbove = [openPayLater(payment), openLazyPay(payment, oneOf(['1234', '1234', '9999']))];
      // A bill of 0 is always pressed on the page itself; otherwise one press in four happens on a
      // pay-later page.
      const top = shown && !random(4) ? oneOf(pagesAbove) : ownPage;
      // Not awaited yet: the second press, the way back and the change of focus have to fall into
      // a payment that is still running.
      const pressed = [top.press()];
      if (random(2)) pressed.push(top.press());
      if (random(2)) await pause(random(3000));
      if (top.isPaying()) top.back();
      payment.blur();
      payment.focus();
      await Promise.all(pressed);
      if (went.length || left.length > 1) faulty.add('left during a payment, or twice');
      if (top.isPaying()) faulty.add('stuck');
      // The pay-later page was closed without a result. Its moves are forgotten, because the page
      // below goes on into the next round and would seem to have left.
      if (top !== ownPage && !left.length) {
        top.back();
        went.length = 0;
      }

      await repair();
      const [where, params] = left[0] ?? [];
      if (!where) {
        if (random(2)) await pause(12_000);
        continue;
      }
      payment.close();
      let next: PaymentPageParams | undefined;
      if (where === 'ThankYouPage') {
        const thanks = params as ThankYouPageParams;
        // Holds in every round: also after a retry, the page must thank for the one new order.
        if (thanks.orderId !== order()?.orderId) faulty.add(`thanks for order ${thanks.orderId}`);
        if (!isCalm) {
          Api.timeout = 5 * HASTY;
          breakSome(AFTERWARDS);
        }
        next = await readThanks(thanks);
        await repair();
      }
      if (isTold || faulty.size) break;
      // Among the orders it stands whether one can be paid.
      const info = next ? '' : await askForRetry(order()?.orderId ?? '');
      if (typeof info !== 'string') next = retryParams(info.orderId, info);
      // An order that can't be paid again ends the loop; a new checkout begins only while there is
      // no order, else there could be two.
      if (!next && order()) break;
      page = await openPayment(shop, next ?? fromCheckout(total));
    }
    // What was late has arrived by now, and banks have confirmed what they took. The app is opened again.
    await pause(18_000);
    shop.clock.set(shop.clock.now() + 60_000);
    await followPayments();
    await pause(3000);
    shop.clock.set();

    const paid = order();
    const charges = chargesOf(paid?.orderId);
    const charged = charges.reduce((sum, { amount }) => sum + amount, 0);
    expect([...faulty]).toEqual([]);
    expect(asha.orders.length - ordersBefore).toBe(1);
    expect(paid?.paidAt).toBeDefined();
    // None is right too, when store credit has paid everything.
    expect(charges.length).toBeLessThanOrEqual(1);
    // For a total of 1000_00 with 120_50 from credit, the gateway must have taken 879_50.
    expect(charged + (paid?.credit ?? 0)).toBe(paid?.amounts.total);
    expect(asha.credit).toBe(creditBefore - (paid?.credit ?? 0));
    for (const named of await readPages(paid?.subOrders ?? []))
      expect(addRupees(...named)).toBe(paid && paid.amounts.total / 100);
    // The trackers hear of it once, whoever sees it first; of one without a number perhaps never.
    const purchases = journal.entries.filter(({ details }) => details[0] === 'ecommerce_purchase');
    // With a thank-you page shown, exactly one purchase is allowed; without one, none or one.
    expect([1, hasThanked ? 1 : 0]).toContain(purchases.length);
    // Whatever the app has written down, in the journal or on the phone, is searched as one text
    // for the secrets typed above.
    const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    expect(JSON.stringify([journal.entries, stored])).not.toMatch(SECRETS);
  },
);
