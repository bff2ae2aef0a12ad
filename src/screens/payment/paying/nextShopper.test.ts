/*
 * Checks that a request begun under one login stores nothing once that login has ended. Each case
 * prepares its screen and returns the call still to be made. The common body starts that call,
 * logs out while it is under way, puts in another user id and looks at storage after the call has
 * finished.
 */
import { waitFor } from '@testing-library/react-native';
import { Preferences } from '@/config/preferences';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { logOut } from '../../account/logOut';
import { openLazyPay } from '../payLater/testPayLater';
import { fillCart, fromCheckout, openPayment } from '../testPayment';
import { LinkCodeModel } from '../wallets/linking/linkCode';
import { linkWallet, pickWallet } from '../wallets/testWallets';
import { getContactDetailsForPayment } from './contact';

/**
 * One shop serves all three cases, so each begins by clearing its visitors.
 */
const shop = testShop('2027-03-01T10:00:00+05:30');

const openPage = async () =>
  (await openPayment(shop, fromCheckout(fillCart(shop, known.cakeOfThreeChoices)))).payment;

test.each<[what: string, operation: string, begin: () => Promise<() => unknown>]>([
  [
    'the account of LazyPay',
    'doLazyPayPayment',
    async () => {
      const payment = await openPage();
      return openLazyPay(payment, '1234').press;
    },
  ],
  [
    'a wallet that has paid',
    'tokenRegenerateForMobikwik',
    async () => {
      const payment = await openPage();
      shop.visitors.mobikwik.account(shop.asha().phone).balance = 5000_00;
      linkWallet(shop, payment);
      pickWallet(payment, 'Mobikwik');
      return payment.onPressButton;
    },
  ],
  [
    'a wallet that was just linked',
    'generateTokenForMobikwik',
    async () => {
      const params = { walletNumber: '9876500000', onWalletLinked: () => undefined };
      const { code } = new LinkCodeModel(params, testNavigation().navigation);
      await code.resend();
      code.type('123456');
      return code.confirm;
    },
  ],
  [
    'e-mail address and number',
    'customerAccount',
    async () => {
      await openPage();
      return getContactDetailsForPayment;
    },
  ],
])('the next shopper does not pay with what comes late for the last one: %s', async (_, operation, begin) => {
  shop.visitors.clear();
  const run = await begin();
  // Forgets the requests of the preparation, so that the wait below is met only by one sent from
  // here on.
  shop.sent = [];
  shop.faults.add({ operation, kind: 'aged', ms: 500 });
  // Not awaited here, since the logout has to fall between request and answer.
  const done = run();
  await waitFor(() => expect(shop.sent.map((request) => request.operation)).toContain(operation));
  await logOut();
  await Preferences.setItem(Preferences.USER_ID, '100235');
  // Only now has the late answer had its chance to be stored; an earlier look could pass wrongly.
  await done;
  const { LAZY_PAY_ACCESS_TOKEN, MOBIK_ACCESS_TOKEN, PAYMENT_EMAIL, PAYMENT_PHONE } = Preferences;
  const kept = await Preferences.getMultipleItems([
    LAZY_PAY_ACCESS_TOKEN,
    MOBIK_ACCESS_TOKEN,
    PAYMENT_EMAIL,
    PAYMENT_PHONE,
  ]);
  // Entries without text are dropped, so a single token, address or number left behind fails the
  // case.
  expect(kept?.filter(([, text]) => text)).toEqual([]);
});
