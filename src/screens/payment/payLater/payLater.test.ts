/*
 * Drives the pay-later page and the LazyPay page through their models, without drawing them,
 * against a test shop that records each request in `shop.sent`. Each test fills a cart, opens a
 * page with that bill, pays, and then compares three things: what was sent, where the navigation
 * went, and whether the shop holds the order as paid. The LazyPay tests differ mainly in the
 * tokens that are stored beforehand, because these decide whether one press pays or a code has to
 * be typed.
 */
import { waitFor } from '@testing-library/react-native';
import { payments } from '@/base/payments';
import { Preferences } from '@/config/preferences';
import { razorpay } from '@/platform/razorpay';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import type { Bill } from '../paying/way';
import { answerCheckouts, fillCart, logInPayer, payingNavigation } from '../testPayment';
import { LazyPayModel } from './lazyPay';
import { keepTokens, NO_TOKENS } from './lazyPayTokens';
import { BNPLPaymentModel } from './payLater';

const shop = testShop('2027-03-01T10:00:00+05:30');

beforeEach(async () => {
  shop.visitors.clear();
  answerCheckouts(shop, () => 'pay');
  await logInPayer(shop);
});

/**
 * Decoded, so that the patterns below can be written as plain text; each text starts with the name
 * of its operation.
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));
/**
 * Looks at the newest order alone, and is false as well when there is none.
 */
const isPaid = () => shop.asha().orders.at(-1)?.paidAt !== undefined;

/** A cart of which store credit pays 350 rupees. */
const bill = (): Bill => {
  // Credit is kept in paise and the total in rupees, hence 350_00 here and 350 in the next line.
  shop.asha().credit = 350_00;
  const total = fillCart(shop, known.cakeOfThreeChoices) - 350;
  return { total, VLRCashView: true, usedAmount: 350, retryOrderId: '' };
};

const openLazyPay = async () => {
  const { navigation, left } = payingNavigation();
  const page = new LazyPayModel({ ...bill(), title: 'LazyPay' } as never, navigation);
  page.focus();
  await waitFor(() => expect(page.store.getState().isReady).toBe(true));
  return { page, left };
};

/** Presses the button; LazyPay sends a code. */
const askForCode = async (page: LazyPayModel): Promise<void> => {
  // Not awaited, since the payment now stands still until a code is typed; `payWithOtp` carries it
  // on.
  void page.createOrder();
  await waitFor(() => expect(page.store.getState().sentCode).toBeDefined());
};

test('a pay-later service gets the order less store credit', async () => {
  const checkout = jest.spyOn(razorpay, 'open');
  const { navigation, left } = payingNavigation();
  const params = { ...bill(), title: 'Later', PG: 'EXT_RPAY', rPayCustomerId: 'cust_1' };
  const page = new BNPLPaymentModel(params as never, navigation);
  await page.getBNPLData();
  const [provider] = page.store.getState().supportedApps ?? [];
  // The check is there for the type: with an empty list nothing would be paid, and the
  // expectations below would fail.
  if (provider) await page.payWith(provider);
  expect(sent('createOrder')[0]).toMatch(/&bankCode=UPI&pg=UPI&amount_EXT_VLR_WALLET=350&/);
  // Razorpay counts in paise, so a total of 149 rupees goes out as 14900. The total is already
  // without the 350 rupees of credit.
  const options = { method: 'paylater', provider: 'icic', customer_id: 'cust_1', amount: params.total * 100 };
  expect(checkout).toHaveBeenCalledWith(expect.objectContaining(options));
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ payType: 'Pay Later' })]]);
  expect(isPaid()).toBe(true);
});

test('LazyPay asks for a code once; then one press pays, but never for somebody else on this phone', async () => {
  const first = await openLazyPay();
  await askForCode(first.page);
  expect(sent('createOrder')[0]).toMatch(
    /^createOrder checkoutpage=paymentoptions&checkOutPaymentId=EXT_LAZYPAY&pg=&/,
  );
  // A wrong code leaves the shopper on the page with an error at the field, and the order stays
  // open for the next try.
  first.page.form.type('otp', '9999');
  await first.page.payWithOtp();
  expect([first.page.form.store.getState().errors.otp, first.left]).toEqual([
    'Please enter correct OTP.',
    [],
  ]);
  // Two presses at the same moment may send one request only.
  await Promise.all([first.page.resendOtp(), first.page.resendOtp()]);
  expect(sent('resendLazyPayOTP')).toHaveLength(1);
  first.page.form.type('otp', '1234');
  await first.page.payWithOtp();
  await waitFor(() =>
    expect(first.left).toEqual([['ThankYouPage', expect.objectContaining({ payType: 'LazyPay' })]]),
  );
  // The wrong code and the new one belonged to the same order: no second one was made.
  expect([sent('createOrder').length, isPaid()]).toEqual([1, true]);

  // The first payment has left its tokens, so this time `createOrder` goes through to the end
  // without a code.
  const second = await openLazyPay();
  await second.page.createOrder();
  expect(sent('checkLazyPayAutoDebitOrOtpFlow').at(-1)).toMatch(
    /accessToken=access-.+&refreshToken=refresh-/,
  );
  expect([second.left[0]?.[0], isPaid()]).toEqual(['ThankYouPage', true]);

  // The tokens are still stored, but their owner is no longer the shopper, so
  // `getAccessAndRefreshToken` gives `NO_TOKENS` and both fields go out empty.
  await Preferences.setItem(Preferences.USER_ID, '100235');
  const other = await openLazyPay();
  await askForCode(other.page);
  expect(sent('checkLazyPayAutoDebitOrOtpFlow').at(-1)).toMatch(/accessToken=&refreshToken=$/);
  // The order stands, so back leads to it, and the payment is over.
  other.page.back();
  other.page.close();
  await waitFor(() => expect(payments.isUnderWay()).toBe(false));
  expect(other.left.map(([name]) => name)).toEqual(['MyOrderPage']);
});

test('a code that a browser has sent twice is not refused: the first one has paid', async () => {
  // Empty tokens count as none, so the page has to ask for a code.
  await keepTokens(NO_TOKENS);
  const { page, left } = await openLazyPay();
  await askForCode(page);
  page.form.type('otp', '1234');
  // Taken before the spy is set; otherwise the mock would call itself without end.
  const { fetch } = globalThis;
  const browser = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...asked) => {
    // The answer to the first sending is dropped, so the page sees only the reply to a code that
    // was already used.
    if (`${asked[0]}`.includes('doLazyPayPayment')) await fetch(...asked);
    return fetch(...asked);
  });
  await page.payWithOtp();
  browser.mockRestore();
  expect([sent('doLazyPayPayment').length, page.form.store.getState().errors.otp]).toEqual([2, undefined]);
  await waitFor(() => expect(left[0]?.[0]).toBe('ThankYouPage'));
});

test('tokens that LazyPay refuses lead to a code; when it refuses again, the server knows how the order stands', async () => {
  await keepTokens({ accessToken: 'old', refreshToken: 'old' });
  const { page } = await openLazyPay();
  await askForCode(page);
  // The first check carries the old tokens and is refused; the second leads to the code.
  expect(sent('checkLazyPayAutoDebitOrOtpFlow')).toHaveLength(2);

  // Emptied, so that the count below starts from nothing.
  shop.sent = [];
  const reply = { status: 200, data: { flowType: 'error' } };
  // Nine times is more than the page asks: it stops after two checks and goes to the thank-you
  // page, though the order is unpaid.
  shop.faults.add({ operation: 'checkLazyPayAutoDebitOrOtpFlow', kind: 'fail', reply, times: 9 });
  const refused = await openLazyPay();
  await refused.page.createOrder();
  expect(sent('checkLazyPayAutoDebitOrOtpFlow')).toHaveLength(2);
  expect([refused.left[0]?.[0], isPaid()]).toEqual(['ThankYouPage', false]);
});
