import { waitFor } from '@testing-library/react-native';
import type { PaymentPageParams } from '@/base/routes/payment';
import { Preferences } from '@/config/preferences';
import { type CheckoutBill, type CheckoutEnd, takeCheckouts } from '@/platform/checkouts';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { testNavigation } from '../../../scripts/testNavigation';
import type { TestShop } from '../../../scripts/testShop';
import { amountsOf, book, makeLine } from '../../../shop/cart';
import { findGift } from '../../../shop/catalogue';
import { deliveryDays } from '../../../shop/delivery';
import { PaymentModel } from './paymentModel';

/** What somebody does on the page of a payment company. */
export type AtCheckout = 'pay' | 'refuse' | 'leave' | 'pay and lose the network';

/** Answers every checkout as `decide` says. */
export const answerCheckouts = (shop: TestShop, decide: (bill: CheckoutBill) => AtCheckout): void =>
  takeCheckouts(({ bill, end }) => {
    const does = decide(bill);
    const ends: Record<AtCheckout, () => CheckoutEnd> = {
      pay: () =>
        shop.visitors.gateways.charge(bill.reference, bill.amount, shop.clock.now())
          ? { kind: 'paid', paymentId: `pay_${bill.reference}`, signature: 'signed' }
          : { kind: 'refused', reason: 'No such bill' },
      refuse: () => ({ kind: 'refused', reason: 'Declined' }),
      leave: () => ({ kind: 'left' }),
      'pay and lose the network': () => {
        shop.visitors.gateways.charge(bill.reference, bill.amount, shop.clock.now());
        return { kind: 'lost' };
      },
    };
    end(ends[does]());
  });

/** Puts a gift for Asha's first address into her cart, and gives what it costs. */
export const fillCart = (shop: TestShop, productId: string, couponCode = ''): number => {
  const asha = shop.asha();
  const gift = findGift(productId);
  const day = gift && deliveryDays(gift, '560038', shop.clock)[1];
  const booking = gift && day && book(gift, '560038', { day }, shop.clock);
  if (!gift || !booking) throw new Error(`${productId} cannot be delivered.`);
  const where = { place: '560038', placeName: 'Bengaluru', booking };
  const contactMechId = asha.addresses[0]?.id ?? '';
  asha.cart = [makeLine(gift, productId, where, shop.clock, { contactMechId })];
  asha.couponCode = couponCode;
  return amountsOf(asha.cart, couponCode, asha).total / 100;
};

export const fromCheckout = (orderGrandTotal: number, others: Partial<PaymentPageParams> = {}) =>
  ({
    total: orderGrandTotal,
    orderGrandTotal,
    VLRCashView: false,
    cartAmountDetails: {},
    cartDetails: [],
    updateVLRCash: () => undefined,
    getCartDetails: () => undefined,
    ...others,
  }) as PaymentPageParams;

/** Opens the payment page for Asha; `left` has each screen that came in its place or over it. */
export const openPayment = async (shop: TestShop, params: PaymentPageParams) => {
  await shop.logInAsha();
  await Preferences.setItem(Preferences.USER_ID, shop.asha().partyId);
  await store.dispatch(WalletAction.walletsInfo());
  await store.dispatch(WalletAction.walletPrice(true));
  const { navigation, went } = testNavigation();
  const left: [name: string, params?: object][] = [];
  const beneath = [{ name: 'main' }, { name: 'CartScreen' }, { name: 'PaymentPage' }];
  const dispatch = (
    change: (state: object) => { payload: { routes: { name: string; params?: object }[] } },
  ) => {
    const top = change({ routes: beneath }).payload.routes.at(-1);
    left.push([top?.name ?? '', top?.params]);
  };
  const payment = new PaymentModel(params, Object.assign(navigation, { dispatch }));
  payment.focus();
  const state = () => payment.store.getState();
  await waitFor(() => expect(state().paymentList ?? state().hasFailed).toBeTruthy(), { interval: 2 });
  return { payment, state, left, went };
};
