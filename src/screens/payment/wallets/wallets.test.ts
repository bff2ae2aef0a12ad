/*
 * Drives the wallets through the payment page against a test shop that records requests, charges
 * and balances. Most tests open a payment, link or pick a wallet, press the button, and then
 * compare the requests sent, the screens left for and the money moved. One walks through the
 * linking screens by hand, with their models built from the params that the page navigated with.
 * The last two check plain functions.
 */
import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { answerCheckouts, fillCart, fromCheckout, openPayment } from '../testPayment';
import { isEndOf } from './linking/addMoney';
import { LinkCodeModel } from './linking/linkCode';
import { LinkPhoneModel } from './linking/linkPhone';
import { answerWallet, linkWallet, pickWallet } from './testWallets';
import { findWalletOffer } from './walletOffers';

const shop = testShop('2027-03-01T10:00:00+05:30');

beforeEach(() => {
  shop.visitors.clear();
  FeatureControl.change({ enableRelayForPayment: false });
  answerCheckouts(shop, () => 'pay');
});

/**
 * The texts of one operation's requests in the order they were sent, decoded so that the patterns
 * can be written plainly.
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));
const open = (coupon = '') =>
  openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices, coupon)));
/**
 * The account counts paise, so 25000 there reads as 250 here.
 */
const balance = () => shop.visitors.mobikwik.account(shop.asha().phone).balance / 100;

test.each([
  ['Paytm', 'PayTm', /^createOrder partyId=\d+&checkoutpage=paymentoptions&checkOutPaymentId=EXT_PAYTM&pg=&/],
  ['Ola Money', 'Ola Money', /EXT_PAYU&firstName=.*&email=.*&bankCode=OLAM&pg=CASH&.*&var1=.+:\d+$/],
  ['Freecharge', 'Freecharge', /EXT_PAYU&firstName=.*&email=.*&bankCode=FREC&pg=Cash&/],
  [
    'Mobikwik',
    'Mobikwik',
    /^createOrder partyId=\d+&checkoutpage=paymentoptions&checkOutPaymentId=EXT_MBKWK&pg=&/,
  ],
])('%s pays what store credit leaves', async (name, payType, form) => {
  const { payment, left } = await open();
  payment.storeCredit.handleVLRWallets(true);
  // 5000 rupees, enough to pay without adding money. It is set before linkWallet, which copies the
  // balance into the store.
  shop.visitors.mobikwik.account(shop.asha().phone).balance = 5000_00;
  linkWallet(shop, payment);
  pickWallet(payment, name);
  const { total } = payment.bill();
  await payment.onPressButton();
  expect(sent('createOrder')[0]).toMatch(form);
  expect(sent('createOrder')[0]).toContain('&amount_EXT_VLR_WALLET=350&checkOutPaymentId=EXT_VLR_WALLET');
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ payType, total, usedAmount: 350 })]]);
  // The total is what remains after the 350 of store credit. The bill is in rupees and the charge
  // in paise.
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: total * 100 }]);
  expect(shop.asha().orders.at(-1)?.paidAt).toBeDefined();
});

test('on the orchestrated road a wallet loses the discount of a bank, and is paid on the page', async () => {
  FeatureControl.change({ enableRelayForPayment: true });
  const { payment, left } = await open('BANK15');
  await waitFor(() => expect(payment.bill().BankCodeParams).toBeTruthy());
  pickWallet(payment, 'Mobikwik');
  // Not awaited yet, because the press itself waits for the answer about the lost discount that is
  // given below.
  const pressed = payment.onPressButton();
  const { sheets } = payment.offerQuestion;
  await waitFor(() => expect(sheets.opened?.about.choice).toBe('Mobikwik'));
  sheets.opened?.about.answer(true);
  await pressed;
  // pickWallet gives FREC to every wallet, so here walletApp is what tells them apart.
  expect(sent('initiatePayment')[0]).toMatch(/&bankCode=FREC&pg=WALLET&.*&walletApp=mobikwik$/);
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ payType: 'Mobikwik' })]]);
});

test('the missing money is what lacks at the press, and an order is paid only when it was added', async () => {
  for (const outcome of ['add', 'fail', 'leave'] as const) {
    // Each round looks at the first request of its kind, so those of the round before must go.
    shop.sent = [];
    shop.visitors.clear();
    const { payment, left } = await open();
    payment.storeCredit.handleVLRWallets(true);
    linkWallet(shop, payment);
    // Both 'add' and 'fail' report the end of the wallet's page. Only the balance, asked for
    // again, tells them apart.
    answerWallet(shop, payment, () => outcome);
    pickWallet(payment, 'Mobikwik');
    // Store credit is taken off after the wallet was linked and picked, so the bill grows. An
    // amount worked out any earlier would be too small.
    payment.storeCredit.handleVLRWallets(false);
    const { total } = payment.bill();
    await payment.onPressButton();
    expect(sent('addMobikwikMoney')[0]).toContain(`&amount=${total - 250}&`);
    expect(left[0]?.[0]).toBe('ThankYouPage');
    const isPaid = outcome === 'add';
    // When the money was added, one withdrawal empties the wallet. Otherwise nothing is withdrawn
    // and the 250 stay.
    expect([sent('withdrawMoneyFromMobikwikWallet').length, balance()]).toEqual(isPaid ? [1, 0] : [0, 250]);
    // The token is good once.
    const token = await Preferences.getItem(Preferences.MOBIK_ACCESS_TOKEN);
    // linkWallet puts its token in the store and not in Preferences, so this one has to come from
    // the renewal after paying.
    if (isPaid) expect(shop.visitors.mobikwik.open(shop.asha().phone, token)).toBeDefined();
  }
});

test('a wallet that holds a little less than it shows gets a rupee, and pays', async () => {
  const { payment, left } = await open();
  const { total } = payment.bill();
  // 40 paise short: the balance is rounded up to the total for display, but the missing 0.4 is
  // rounded up to 1 rupee.
  shop.visitors.mobikwik.account(shop.asha().phone).balance = total * 100 - 40;
  linkWallet(shop, payment);
  expect(payment.ways.Wallet.mobikwik.store.getState().linked?.walletAmount).toBe(total);
  answerWallet(shop, payment, () => 'add');
  pickWallet(payment, 'Mobikwik');
  await payment.onPressButton();
  // Adding 100 paise to a wallet that is 40 short leaves 60 after the payment, which is the 0.6
  // below.
  expect(sent('addMobikwikMoney')[0]).toContain('&amount=1&');
  expect([left[0]?.[0], balance(), shop.asha().orders.at(-1)?.paidAt]).toEqual([
    'ThankYouPage',
    0.6,
    expect.anything(),
  ]);
});

test('when no money can be added, the same order is paid in another way', async () => {
  const { payment, left } = await open();
  linkWallet(shop, payment);
  pickWallet(payment, 'Mobikwik');
  // A failed reply makes the adding of money refused before any page opens, so the attempt has not
  // begun and the shopper stays on the payment page.
  shop.faults.add({ operation: 'addMobikwikMoney', kind: 'fail', reply: { status: 400 } });
  await payment.onPressButton();
  expect(left).toEqual([]);
  pickWallet(payment, 'Paytm');
  await payment.onPressButton();
  // The second press retries the order that the first one made, and does not create another.
  expect([sent('createOrder').length, sent('retryPayment').length]).toEqual([1, 1]);
  expect(shop.visitors.gateways.charges).toHaveLength(1);
});

test('a wallet is linked by number and code before anything is ordered, and can be let go', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const { payment, went } = await open();
  // The payment page lies beneath the phone page and is not in front. Linking must therefore go by
  // the focus of the phone page.
  Object.assign(payment.navigation, { isFocused: () => false });
  pickWallet(payment, 'Mobikwik');
  await payment.onPressButton();
  const [, first, phoneParams] = went.pop() ?? [];
  expect([first, sent('createOrder')]).toEqual(['LinkWalletWithPhoneNumberScreen', []]);

  const { navigation: phonePage } = testNavigation();
  const phone = new LinkPhoneModel(phoneParams as never, phonePage);
  expect(phone.form.values.phoneNum).toBe(shop.asha().phone);
  // Nine digits fail the form's check, so no code is requested.
  phone.form.type('phoneNum', '987654321');
  await phone.getOtp();
  expect(sent('sendMobikwikOTP')).toEqual([]);
  // This one passes the form but is refused by the wallet company, which leads to the alert.
  phone.form.type('phoneNum', '1876543210');
  await phone.getOtp();
  expect(alert.mock.lastCall?.[0]).toBe('Invalid/Blocked phone number');
  phone.form.type('phoneNum', '9876500000');
  // Whoever has turned back may be paying by now.
  const inFront = jest.spyOn(phonePage, 'isFocused').mockReturnValueOnce(false);
  // The code is sent, but with the focus gone no screen opens. The next call finds the page in
  // front again and goes on.
  await phone.getOtp();
  expect([inFront.mock.calls.length, went]).toEqual([1, []]);
  await phone.getOtp();
  const [, second, codeParams] = went.pop() ?? [];
  expect([second, codeParams]).toEqual([
    'Linkwallet',
    expect.objectContaining({ walletNumber: '9876500000' }),
  ]);

  const { navigation, went: closed } = testNavigation();
  const page = new LinkCodeModel(codeParams as never, navigation);
  const { code } = page;
  // The countdown still runs, so this sends nothing. The three requests are the refused number and
  // the good one twice.
  page.resend();
  expect(sent('sendMobikwikOTP')).toHaveLength(3);
  code.type('111111');
  await code.confirm();
  expect([code.store.getState().fault, closed]).toEqual(['refused', []]);
  code.type('123456');
  await code.confirm();
  const { mobikwik } = payment.ways.Wallet;
  // CodeCheck does not wait for the token to be stored and the balance to be fetched, so the test
  // has to.
  await waitFor(() => expect(mobikwik.store.getState().linked?.walletAmount).toBe(250));
  expect(closed).toEqual([['pop', 2]]);

  mobikwik.deLinkWallet();
  // Were the token still stored, this would link the wallet again.
  await mobikwik.getWalletDetails();
  expect(mobikwik.store.getState().linked).toBeUndefined();
});

// The host and the query of the callback do not matter, but its path must stand in the path of the
// address, not in its query. A bare root path would fit everywhere, so it counts only when the
// addresses are equal.
test.each([
  ['https://shop.in/wallet/done', 'https://shop.in/wallet/done', true],
  ['https://pay.in/x/wallet/done?ok=1', 'https://shop.in/wallet/done?id=2', true],
  ['https://pay.in/start?to=/wallet/done', 'https://shop.in/wallet/done', false],
  ['https://pay.in/start', 'https://shop.in/', false],
  ['https://shop.in/', 'https://shop.in/', true],
])('adding money at %s with the end %s: %s', (address, callback, isOver) =>
  expect(isEndOf(address, callback)).toBe(isOver),
);

test('the last offer for a wallet counts, when it runs and has terms', () => {
  const offer = { alt: 'PAYTM', isEnabled: true, offer: '₹100 back', termsAndCondText: 'Once' };
  const { alt, isEnabled, ...shown } = offer;
  expect(findWalletOffer([{ ...offer, offer: 'Old' }, offer], 'Paytm')).toEqual(shown);
  // Each change breaks one condition alone: running, a line to show, terms, or the name, which is
  // compared without regard to case.
  for (const change of [{ isEnabled: false }, { offer: '' }, { termsAndCondText: '' }, { alt: 'Mobikwik' }])
    expect(findWalletOffer([{ ...offer, ...change }], 'Paytm')).toBeUndefined();
});
