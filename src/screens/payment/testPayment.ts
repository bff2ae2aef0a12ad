import { waitFor } from '@testing-library/react-native';
import type { PaymentPageParams, PaymentWVParams } from '@/base/routes/payment';
import { Preferences } from '@/config/preferences';
import { type CheckoutBill, type CheckoutEnd, openCheckout, takeCheckouts } from '@/platform/checkouts';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { testNavigation } from '../../../scripts/testNavigation';
import type { TestShop } from '../../../scripts/testShop';
import { amountsOf, book, makeLine } from '../../../shop/cart';
import { findGift } from '../../../shop/catalogue';
import { deliveryDays } from '../../../shop/delivery';
import { listSavedCards } from './cards/savedCardList';
import { PaymentWVModel } from './gatewayPage/paymentWVModel';
import { PaymentModel } from './paymentModel';

/** What somebody does on the page of a payment company. */
export type AtCheckout = 'pay' | 'refuse' | 'leave' | 'pay and lose the network' | 'pay, confirmed later';

/** Answers every checkout as `decide` says. */
export const answerCheckouts = (shop: TestShop, decide: (bill: CheckoutBill) => AtCheckout) =>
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
      'pay, confirmed later': () => {
        shop.visitors.gateways.charge(bill.reference, bill.amount, shop.clock.now(), true);
        return { kind: 'left' };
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

/** Somebody on the page of a gateway, who does there what `answerCheckouts` says, or in a UPI app. */
const visitGateway = async (params: PaymentWVParams): Promise<void> => {
  const page = new PaymentWVModel(params, testNavigation().navigation);
  page.focus();
  if (params.isUPIIntentPayment) return;
  const bill = Object.fromEntries(new URL(params.webViewUrl).searchParams) as Record<
    keyof CheckoutBill,
    string
  >;
  await openCheckout({ ...bill, amount: Number(bill.amount) });
  for (const address of ['return', 'checkout/payment-status?o=1', 'checkout/payment-status'])
    page.takeAddress(address);
};

/** A navigator for whoever pays. `left` has each screen that came in the place of the payment page. */
export const payingNavigation = () => {
  const { navigation, went } = testNavigation();
  const left: [name: string, params?: object][] = [];
  const beneath = [{ name: 'main' }, { name: 'CartScreen' }, { name: 'PaymentPage' }];
  const dispatch = (
    change: (state: object) => { payload: { routes: { name: string; params?: object }[] } },
  ) => {
    const top = change({ routes: beneath }).payload.routes.at(-1);
    left.push([top?.name ?? '', top?.params]);
  };
  const navigate = (name: string, params: object) => {
    if (name === 'PaymentWV') void visitGateway(params as PaymentWVParams);
    else went.push(['navigate', name, params]);
  };
  return { navigation: Object.assign(navigation, { dispatch, navigate }), left, went };
};

/** Logs Asha in, with what the payment page knows of her. */
export const logInPayer = async (shop: TestShop): Promise<void> => {
  await shop.logInAsha();
  await Preferences.setItem(Preferences.USER_ID, shop.asha().partyId);
};

/** Opens the payment page as the first one of a run; `left` has each screen that came in its place or over it. */
export const openPaymentFirst = async (params: PaymentPageParams) => {
  const { navigation, left, went } = payingNavigation();
  const payment = new PaymentModel(params, navigation);
  payment.focus();
  const state = () => payment.store.getState();
  await waitFor(() => expect(state().paymentList ?? state().hasFailed).toBeTruthy(), { interval: 2 });
  return { payment, state, left, went };
};

/** Opens the payment page for Asha, whose store credit the pages before have shown. */
export const openPayment = async (shop: TestShop, params: PaymentPageParams) => {
  await logInPayer(shop);
  await store.dispatch(WalletAction.walletsInfo());
  await store.dispatch(WalletAction.walletPrice(true));
  return openPaymentFirst(params);
};

/** Numbers of cards, and the CVV that they are used with. */
export const cards = {
  domestic: '4111 1111 1111 1111',
  debit: '5555 5555 5555 4444',
  foreign: '4000 0566 5566 5556',
  cvv: '683',
};

/** Fills in the form for a new card. */
export const typeCard = ({ ways, choose }: PaymentModel, cardNumber = cards.domestic): void => {
  choose('Credit/Debit Card');
  const { form } = ways['Credit/Debit Card'];
  form.type('cardNumber', cardNumber);
  form.type('nameOnCard', 'Asha Rao');
  form.type('expiryDate', '12/29');
  form.type('cvv', cards.cvv);
};

/** Chooses the saved card whose number ends so, once the page has it, and types its CVV. */
export const pickSavedCard = async ({ ways, store: page }: PaymentModel, last4 = '1111'): Promise<void> => {
  const find = () => listSavedCards(page.getState()).find(({ cardNumber }) => cardNumber.endsWith(last4));
  const card = await waitFor(() => find() ?? Promise.reject(new Error(`no card ${last4}`)), { interval: 2 });
  ways['Saved Cards'].onPressSavedCard(card);
  ways['Saved Cards'].cvvOf(card).type('cvv', cards.cvv);
};
