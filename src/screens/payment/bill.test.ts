/*
 * Checks that the sum on show is the sum that gets charged, however late, missing or outdated the
 * answers about store credit, coupons and the cart are. Each test prepares the simulated shop,
 * opens the page through the `testPayment` helpers, often changes the cart or the network behind
 * its back, and then presses the pay button. Results are read from the bill, the toast, the pages
 * navigated to (`left`) and the charges at the gateway. The shop, the network switch and the app's
 * store are shared by the tests, so `beforeEach` resets what they would otherwise hand on.
 */
import { waitFor } from '@testing-library/react-native';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import store from '@/store/store';
import { WalletAction } from '@/store/wallets';
import { shortenPauses } from '../../../scripts/testClock';
import { testNetwork } from '../../../scripts/testNetwork';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import type { PaymentModel } from './paymentModel';
import {
  answerCheckouts,
  fillCart,
  fromCheckout,
  logInPayer,
  openPayment,
  openPaymentFirst,
} from './testPayment';

// Jest lifts this above the imports, so the modules under test, `BillLoads` among them, get the
// mock in place of a native dialog.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));

const shop = testShop('2027-03-01T10:00:00+05:30');
const network = testNetwork();
beforeAll(() => shortenPauses(10));

const GIFT = known.cakeOfThreeChoices;
/** An order of Asha's for ₹499, of which her store credit pays ₹350. */
const UNPAID = '12340004';
const link = { from: 'splash_screen', orderId: UNPAID } as const;

// A toast or charge left from an earlier test would satisfy or spoil the assertions of the next
// one. A test that needs the relay or another checkout answer sets it after this.
beforeEach(() => {
  shop.visitors.clear();
  FeatureControl.change({ enableRelayForPayment: false });
  toastLayer.setState({ toast: undefined });
  answerCheckouts(shop, () => 'pay');
});

/**
 * The way to pay is chosen first, then the bank within it. The default, HDFC, is the bank that the
 * BANK15 coupon is for; ICIC is used where the coupon must not apply.
 */
const chooseBank = ({ ways, choose }: PaymentModel, bankCode = 'HDFC') => {
  choose('Net Banking');
  ways['Net Banking'].selectNetBankingOption({ paymentOption: 'The bank', bankCode });
};
/**
 * The gateway counts in hundredths of a rupee, so a charge of 14900 reads as 149 here.
 */
const charged = () => shop.visitors.gateways.charges.map(({ amount }) => amount / 100);
const toast = () => toastLayer.getState().toast;

describe('late answers', () => {
  /** The app has just been opened by a link: nobody knows yet whether there is store credit. */
  const openByLink = async () => {
    await logInPayer(shop);
    FeatureControl.change({ vlrcashswitch: false, vlrWalletSelected: '' });
    await store.dispatch(WalletAction.walletPrice(false));
    return openPaymentFirst(link);
  };

  test.each(['gwb', 'getSystemProperty'])('the options wait for store credit (%s)', async (operation) => {
    // 5000 ms lies between the two limits in `BillLoads`. An order opened by a link has no balance
    // known for it, so the wait is the long one of 10,000 ms and the answer still makes it; a wait
    // of 3000 would have ended too early.
    shop.faults.add({ operation, kind: 'late', ms: 5000 });
    const { payment } = await openByLink();
    expect(payment.bill()).toMatchObject({ total: 149, usedAmount: 350 });
    expect(shop.sent.map(({ text }) => text)).toContain(`gwb?orderId=${UNPAID}`);
  });

  test('without a balance the order is paid without credit, unless the shopper asks again', async () => {
    // With the balance failing, the credit ends as 'missing' and the full 499 is due. Asking again
    // succeeds, and 499 − 350 leaves 149.
    shop.faults.add({ operation: 'gwb', kind: 'fail', times: 4 });
    const { payment, state } = await openByLink();
    expect([state().credit, payment.bill().total]).toEqual(['missing', 499]);
    await payment.billLoads.loadCredit();
    expect([state().credit, payment.bill().total]).toEqual(['known', 149]);

    // 12,000 ms outlasts even the longest wait, so the page opens without credit. The balance then
    // reaches the store before the button is pressed, yet the 499 on show must be what is charged.
    shop.faults.add({ operation: 'gwb', kind: 'late', ms: 12_000 });
    const late = await openByLink();
    chooseBank(late.payment);
    await waitFor(() => expect(store.getState().wallets.walletPrice).toBe(350));
    await late.payment.onPressButton();
    expect(charged()).toEqual([499]);
  });

  test('the options wait for the banks of a coupon', async () => {
    const total = fillCart(shop, GIFT, 'BANK15');
    // The discount of 75 is what tells `load` that there is a coupon, and so makes it wait up to
    // 10,000 ms instead of 3000.
    shop.faults.add({ operation: 'getPromoApplicableBankDetails', kind: 'late', ms: 5000 });
    const { state } = await openPayment(shop, fromCheckout(total, { totalPromoDiscountAmount: 75 }));
    expect(state().offer).toBeDefined();
  });

  test('store credit stays off beside the coupon of a bank, also when the balance comes last', async () => {
    const total = fillCart(shop, GIFT, 'BANK15');
    const opening = openPayment(shop, fromCheckout(total, { VLRCashView: true }));
    await waitFor(() => expect(store.getState().wallets.walletData).toBeDefined());
    // Added once a balance is already in the store, so the delay falls on requests sent after
    // that. The offer switches `VLRCashView` off, and the late balance must not switch it back on.
    shop.faults.add({ operation: 'gwb', kind: 'late', ms: 300, times: 2 });
    const { state } = await opening;
    expect(state()).toMatchObject({ offer: expect.anything(), VLRCashView: false });
  });
});

test.each([false, true])(
  'the shop refuses a card that the coupon is not for (relay: %s)',
  async (isRelay) => {
    FeatureControl.change({ enableRelayForPayment: isRelay });
    const total = fillCart(shop, GIFT, 'BANK15');
    // While these requests fail, the page does not know which bank the coupon is for and cannot
    // warn; the refusal has to come from the shop.
    shop.faults.add({ operation: 'getPromoApplicableBankDetails', kind: 'fail', times: 4 });
    const { payment, left } = await openPayment(shop, fromCheckout(total));
    chooseBank(payment, 'ICIC');
    await payment.onPressButton();
    expect([left, toast()?.text2]).toEqual([[], expect.stringContaining('for HDFC Bank alone')]);
    // By now the page knows whom the coupon is for.
    const paying = payment.onPressButton();
    await waitFor(() => expect(payment.offerQuestion.sheets.opened).toBeDefined());
    // The second press stays pending until the question is answered, which is why `paying` is
    // awaited after this line and not before. Going on gives up the discount, so more than `total`
    // is charged.
    payment.offerQuestion.sheets.opened?.about.answer(true);
    await paying;
    expect(charged()[0]).toBeGreaterThan(total);
  },
);

test('without a network the sum stays, and is what is charged later', async () => {
  const total = fillCart(shop, GIFT);
  const { payment } = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  chooseBank(payment);
  network.isThere = false;
  await payment.onPressButton();
  // A press without a network must neither drop the credit of 350 nor alter the sum. The single
  // charge at the end shows that the first press took nothing.
  expect(payment.bill()).toMatchObject({ total: total - 350, usedAmount: 350 });
  network.isThere = true;
  await payment.onPressButton();
  expect(charged()).toEqual([total - 350]);
});

test('a cart that store credit does not cover any more is shown with its new sum', async () => {
  const total = fillCart(shop, GIFT);
  // Credit is held in hundredths and `total` in rupees, so this covers the cart exactly until the
  // quantity is doubled below.
  shop.asha().credit = total * 100;
  const { payment } = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  const [line] = shop.asha().cart;
  if (line) shop.asha().cart = [{ ...line, quantity: 2 }];
  await payment.onPressButton();
  const { total: left } = payment.bill();
  expect(left).toBeGreaterThan(0);
  expect(toast()?.text1).toBe(`The amount has changed to ₹${left}`);
  chooseBank(payment);
  await payment.onPressButton();
  expect(charged()).toEqual([left]);
});

test('a cart that has become dearer on another phone, and is covered still, is paid only once its sum was shown', async () => {
  const total = fillCart(shop, GIFT);
  // 5000 rupees, enough for the doubled cart too. The first press therefore stops because the sum
  // has changed, not because credit runs short.
  shop.asha().credit = 5000_00;
  const { payment, left } = await openPayment(shop, fromCheckout(total, { VLRCashView: true }));
  shop.asha().cart = shop.asha().cart.map((line) => ({ ...line, quantity: 2 }));
  await payment.onPressButton();
  expect([left, toast()]).toMatchObject([
    [],
    {
      text1: `The amount has changed to ₹${2 * total}`,
      text2: 'Nothing was paid. Please look at it again.',
    },
  ]);
  await payment.onPressButton();
  // The second press pays from credit: with a `total` of 500, 500,000 − 100,000 leaves 400,000.
  expect([left[0]?.[0], shop.asha().credit]).toEqual(['ThankYouPage', 5000_00 - 2 * total * 100]);
});

test.each([false, true])(
  'what has become cheaper than the credit is paid by it (relay: %s)',
  async (isRelay) => {
    FeatureControl.change({ enableRelayForPayment: isRelay });
    const { payment, left } = await openPayment(
      shop,
      fromCheckout(fillCart(shop, GIFT), { VLRCashView: true }),
    );
    chooseBank(payment);
    const [line] = shop.asha().cart;
    // The price falls to 100 rupees, below the credit, so the chosen bank has nothing left to pay:
    // the order is marked as paid and the gateway sees no charge.
    if (line) shop.asha().cart = [{ ...line, price: 100_00 }];
    await payment.onPressButton();
    const order = shop.asha().orders.at(-1);
    expect(order?.paidAt).toBeDefined();
    expect(left).toEqual([['ThankYouPage', expect.objectContaining({ orderId: order?.orderId, total: 0 })]]);
    expect(charged()).toEqual([]);
  },
);

test('of a cart that was emptied elsewhere the page says what the server says', async () => {
  const { payment, left } = await openPayment(shop, fromCheckout(fillCart(shop, GIFT)));
  chooseBank(payment);
  // Emptied after the page has opened, so the page learns of it through the press.
  shop.asha().cart = [];
  await payment.onPressButton();
  expect([left, toast()?.text1]).toEqual([[['MyOrderPage', { from: 'payment' }]], 'Your cart is empty.']);
});

test('an order that another phone has paid, and the bank has still to confirm, is waited for', async () => {
  const retry = { orderId: UNPAID, retryOrderId: UNPAID, total: 499, isRetry: true } as const;
  // Both pages open before either pays, so the second still takes the order for unpaid when its
  // button is pressed.
  const phones = [await openPayment(shop, retry), await openPayment(shop, retry)];
  answerCheckouts(shop, () => 'pay, confirmed later');
  for (const { payment, left } of phones) {
    chooseBank(payment);
    await payment.onPressButton();
    expect(left).toEqual([['ThankYouPage', expect.objectContaining({ orderId: UNPAID })]]);
  }
  // One charge for two presses: 499 less the credit of 350, taken by the first phone.
  expect(charged()).toEqual([149]);
});
