/*
 * Runs the net banking model against a test shop, from loading the banks to the charge at the
 * gateway. The helper open logs a payer in, fills a cart, creates the model and waits for its
 * list; the tests then choose, pay or go back through what it returns. Results are read in three
 * places: the model's state, the navigation recorded in left and went, and the requests and
 * charges that reached the shop. Faults added to the shop must be in place before the call they
 * are meant for.
 */
import { waitFor } from '@testing-library/react-native';
import type { NetBankPaymentParams } from '@/base/routes/payment';
import { showAlert } from '@/platform/alert';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { answerCheckouts, fillCart, logInPayer, payingNavigation } from '../testPayment';
import { isDown, listBanks, NetBankPaymentModel } from './netBankPayment';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const shop = testShop('2027-03-01T10:00:00+05:30');

// One shop serves the whole suite, so its visitors are cleared to keep the orders and charges of
// one test out of the next.
beforeEach(() => {
  shop.visitors.clear();
  answerCheckouts(shop, () => 'pay');
});

/**
 * The popular banks, in an order that differs from the one Razorpay's list gives them. The table
 * of banks below can thus tell which of the two orders was kept.
 */
const options = [
  { paymentOption: 'State Bank of India', bankCode: 'SBIN' },
  { paymentOption: 'HDFC Bank', bankCode: 'HDFC' },
];

/**
 * Changes are spread last and replace the defaults, so a test can open the screen with a total
 * that is not the cart's.
 */
const open = async (changes: Partial<NetBankPaymentParams> = {}, coupon = '') => {
  await logInPayer(shop);
  const { navigation, left, went } = payingNavigation();
  const selectNetBankingOption = jest.fn();
  const params: NetBankPaymentParams = {
    total: fillCart(shop, known.cakeOfThreeChoices, coupon),
    title: 'Net Banking',
    retryOrderId: '',
    VLRCashView: false,
    cartExpiryNavigation: () => void went.push(['cartExpiryNavigation']),
    PG: 'EXT_RPAY',
    options,
    selectNetBankingOption,
    ...changes,
  };
  const page = new NetBankPaymentModel(params, navigation);
  page.focus();
  const state = () => page.store.getState();
  // Either outcome ends the wait, which lets a test open the screen on a failing list too.
  await waitFor(() => expect(state().banks ?? state().hasFailed).toBeTruthy());
  // Builds the entry from its code, so a bank can be chosen whether or not it is in the loaded
  // list.
  const choose = (code: string) => page.select({ value: code, alt: `Bank ${code}` });
  // Goes to the payment directly because onPressPay drops the promise, and the tests need to await
  // the end.
  const pay = () => page.payment.pay(page);
  return { page, params, state, choose, pay, left, went, selectNetBankingOption };
};
/**
 * The forms are decoded so that they can be compared as plain text.
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));

// The last two rows are the cases without a request: banks handed over by the payment page, where
// HDFC moves ahead of X because it is popular, and no such banks, where the two options themselves
// become the list.
test.each<[NetBankPaymentParams['PG'], Partial<NetBankPaymentParams>, first: string[], count: number]>([
  ['EXT_RPAY', {}, ['HDFC', 'SBIN', 'ICIC'], 15],
  ['EXT_RELAY', {}, ['HDFC', 'SBIN', 'ICIC'], 15],
  [
    'EXT_PAYU',
    {
      netbanks: [
        { value: 'X', alt: 'X' },
        { value: 'HDFC', alt: 'H' },
      ],
    },
    ['HDFC', 'X'],
    2,
  ],
  ['EXT_PAYU', {}, ['SBIN', 'HDFC'], 2],
])('the banks of %s, popular ones first', async (PG, params, first, count) => {
  const { state } = await open({ PG, ...params });
  const banks = state().banks ?? [];
  const codes = listBanks(banks, options).map(({ value }) => value);
  expect([codes.slice(0, first.length), codes.length]).toEqual([first, count]);
  // An empty search still counts as a search, so the banks come back in their own order without
  // the popular ones in front.
  expect(listBanks(banks, options, '')).toEqual(banks);
});

test('a bank is found by a part of its name, and one that is down says so', async () => {
  const { state } = await open();
  // The blank is trimmed and the case ignored, leaving "indi". Matches keep the order of the list.
  const found = listBanks(state().banks ?? [], options, ' iNdi');
  expect(found.map((bank) => [bank.alt, isDown(bank)])).toEqual([
    ['State Bank of India', false],
    ['Indian Bank', true],
    ['South Indian Bank', false],
    ['Union Bank of India', false],
  ]);
  expect(isDown({ value: '', alt: '' })).toBe(false);
});

test('banks that do not come can be asked for again; nothing is paid without one', async () => {
  // The fault spoils the first load only; the later loadBanks gets all 15 banks.
  shop.faults.add({ operation: 'getRpayNetBankingList', kind: 'fail', reply: { status: 404 } });
  const { page, state, pay, left } = await open();
  expect(state().banks).toBeUndefined();
  // With nothing chosen the payment ends at the message from findMissing, and the screen is not
  // left.
  await pay();
  expect(showAlert).toHaveBeenCalledWith('Please select a bank to proceed');
  await page.loadBanks();
  expect([state().banks?.length, state().hasFailed, left]).toEqual([15, false, []]);

  // The orchestrated road answers with the list alone.
  const banklist = [{ value: 'HDFC', alt: 'HDFC Bank' }];
  // This reply carries no status, only the array, which is enough for EXT_RELAY.
  shop.faults.add({ operation: 'getPaymentNetBankingList', kind: 'fail', times: 9, reply: { banklist } });
  expect((await open({ PG: 'EXT_RELAY' })).state().banks).toEqual(banklist);
});

test.each([
  ['EXT_RPAY', 'createOrder', 'bankCode=CNRB&pg=NB&amount_EXT_RPAY=', '&issuingbank=CNRB'],
  ['EXT_RELAY', 'initiatePayment', 'bankCode=CNRB&pg=NB&salesChannelEnumId=', '&issuingbank=CNRB'],
] as const)('a payment by %s ends on the thank-you page', async (PG, operation, start, end) => {
  const { params, choose, pay, left, selectNetBankingOption } = await open({ PG });
  choose('CNRB');
  expect(selectNetBankingOption).toHaveBeenCalledWith({ value: 'CNRB', alt: 'Bank CNRB' });
  await pay();
  const [form = ''] = sent(operation);
  // The start is looked for anywhere in the form, but the issuing bank has to be its very end.
  expect([form.includes(start), form.endsWith(end)]).toEqual([true, true]);
  const { total } = params;
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total, payType: 'Net Banking' })]]);
  // Charges count in hundredths: a total of 1999 is charged as 199900.
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: total * 100 }]);
});

test('a discount of another bank is asked about last, and who says no chooses another way', async () => {
  const offer = {
    withOutDiscountTotal: 1999,
    BankCodeParams: { RpayNetBankingCode: 'HDFC' },
    couponCodeDetails: { promoCode: 'BANK15', promoCodeMsg: '' },
  };
  const { page, choose, pay, left, went } = await open(offer, 'BANK15');
  const { sheets } = page.payment.offerQuestion;
  // No bank is chosen yet, so the payment stops before the discount is asked about and no sheet
  // opens.
  await pay();
  expect(sheets.opened).toBeUndefined();
  choose('CNRB');
  // Not awaited here, because the payment stays pending until the question is answered.
  const paying = pay();
  await waitFor(() => expect(sheets.opened?.about.choice).toBe('Bank CNRB'));
  sheets.opened?.about.answer(false);
  await paying;
  // A no leads back without an order having been created. HDFC, the bank of the discount, is then
  // paid with unasked.
  expect([went, left, sent('createOrder')]).toEqual([[['goBack']], [], []]);
  choose('HDFC');
  await pay();
  expect([sheets.opened, left[0]?.[0]]).toEqual([undefined, 'ThankYouPage']);
});

test('an order that costs something else now keeps the discount, and whose it is', async () => {
  // Opened with a total of 1, which is not what the order costs, and without saying whose the
  // discount is. The first payment therefore only brings the bill up to date; that CNRB is asked
  // about afterwards shows that the discount's bank became known on the way.
  const { page, choose, pay, left } = await open({ total: 1, usedAmount: 100, VLRCashView: true }, 'BANK15');
  choose('HDFC');
  await pay();
  const total = (shop.asha().orders.at(-1)?.amounts.total ?? 0) / 100;
  expect([left, page.payment.bill()]).toMatchObject([[], { total, usedAmount: 0 }]);
  choose('CNRB');
  const paying = pay();
  await waitFor(() => expect(page.payment.offerQuestion.sheets.opened).toBeDefined());
  page.payment.offerQuestion.sheets.opened?.about.answer(false);
  await paying;
  choose('HDFC');
  await pay();
  // One charge in all, at the corrected total: neither the first try nor the declined one took
  // money.
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: Math.round(total * 100) }]);
});

test('back leads to the delivery step from an expired cart, and to the orders once there is one', async () => {
  // Zero seconds left makes the cart count as expired, so paying creates no order and back takes
  // the way to the delivery step.
  const expired = { cartExpiryDetails: { nearToExpiry: true, expiryInSec: 0 } };
  shop.faults.add({ operation: 'getCartExpiryDetails', kind: 'fail', reply: { status: 200, ...expired } });
  const late = await open();
  late.choose('HDFC');
  await late.pay();
  late.page.back();
  expect([late.went, sent('createOrder')]).toEqual([[['cartExpiryNavigation']], []]);

  // Its payment does not begin.
  const { page, choose, pay, left } = await open({ PG: 'EXT_RELAY' });
  // An order exists by the time this payment fails to begin, so back goes to the orders and not to
  // the payment page.
  choose('IDIB');
  await pay();
  page.back();
  expect(left).toEqual([['MyOrderPage', { from: 'payment' }]]);
});
