import { AppConstant } from '@/config/constants';
import { Api } from '@/network/transport';
import { journal } from '@/platform/journal';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import type { Fault } from '../../../shop/faults';
import { findRetry } from './loading';
import { makePayment } from './paying/checkout';
import { createOrderParams } from './paying/forms';
import type { Payment, PaymentWay } from './paying/way';
import { type AtCheckout, answerCheckouts, fillCart, fromCheckout, openPayment } from './testPayment';

const shop = testShop('2027-05-12T10:30:00+05:30');
const { timeout } = Api;
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const SECRETS = ['4111 1111 1111 1111', '4111111111111111', 'CVV-987'];
const [ccnum, cardNumber, cvv] = SECRETS;

/** A card whose number and CVV travel with the order and to the gateway. */
const card = (gateway: string): PaymentWay => ({
  findMissing: () => undefined,
  pay: (attempt): Payment => ({
    gateway,
    form: createOrderParams(gateway, attempt, { bankCode: 'CC', pg: 'CC', ccnum, cardNumber, cvv }),
    collect: makePayment({
      razorpay: { method: 'card', 'card[number]': ccnum, 'card[cvv]': cvv },
      payu: { mode: 'card', cardNumber, cvv },
    }),
    payType: 'Credit/Debit Card',
    reports: { failedOn: 'CC', mode: {} },
  }),
});

const UNSURE = [
  'createOrder',
  'retryPayment',
  'cartItemCount',
  'orderDetail',
  'getCartExpiryDetails',
  'storePaymentGatewayResponse',
];
const KINDS: Fault['kind'][] = ['fail', 'hang', 'late', 'malformed'];
const AT_CHECKOUT: AtCheckout[] = ['pay', 'refuse', 'leave', 'pay and lose the network'];

test.each(Array.from({ length: 12 }, (_, index) => index + 1))(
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
    await findRetry('orderId', '');
    const ordersBefore = asha.orders.length;
    const order = () => asha.orders[ordersBefore];

    let isTold = false;
    for (let round = 0; round < 40 && !isTold; round += 1) {
      const { payment, left, went } = page;
      const isCalm = round > 12;
      for (const operation of isCalm ? [] : UNSURE)
        if (!random(3)) shop.faults.add({ operation, kind: oneOf(KINDS), ms: 20 + random(160) });
      if (random(2)) payment.storeCredit.handleVLRWallets(random(2) === 1);
      if (random(2))
        Object.assign(payment.ways['Credit/Debit Card'], card(oneOf([AppConstant.RPAY, AppConstant.PAYU])));
      payment.choose(oneOf(['Net Banking', 'Credit/Debit Card']));
      payment.ways['Net Banking'].selectNetBankingOption({ paymentOption: 'A bank', bankCode: 'HDFC' });
      // Somebody has used another phone meanwhile.
      if (!random(6)) asha.couponCode = oneOf(['', 'SAVE10', 'GIFT150']);

      Api.timeout = 60;
      shown = payment.bill().total;
      const pressed = [payment.onPressButton()];
      if (random(2)) pressed.push(payment.onPressButton());
      if (random(2)) await pause(random(30));
      if (page.state().step) payment.back();
      payment.blur();
      payment.focus();
      await Promise.all(pressed);
      if (went.length || left.length > 1) faulty.add('left during a payment, or twice');
      if (page.state().step) faulty.add('stuck');

      // The next page asks the server, and so does this shopper.
      shop.faults.clear();
      Api.timeout = timeout;
      if (random(2)) await pause(120);
      const [where, params] = left[0] ?? [];
      if (!where) continue;
      const { orderId = order()?.orderId } = (params ?? {}) as { orderId?: string };
      if (where === 'ThankYouPage' && orderId !== order()?.orderId) faulty.add(`thanks for order ${orderId}`);
      payment.close();
      const reply = await findRetry('orderId', orderId ?? '');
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
    // What was late has arrived by now.
    await pause(180);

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
    const told = JSON.stringify(journal.entries);
    for (const secret of SECRETS) expect(told).not.toContain(secret);
  },
);
