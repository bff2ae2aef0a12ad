/*
 * Draws the two pay-later screens and presses their buttons, to tell apart a button that takes
 * money from one that does not. A paying button ignores a press that comes right after the page
 * has appeared; the one that merely sends a code acts at once.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { ScreenCall } from '@/base/navigation';
import { pause } from '@/base/pause';
import { renderScreen } from '../../../../scripts/renderScreen';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { fillCart, logInPayer } from '../testPayment';
import { BNPLPaymentScreen } from './BNPLPaymentScreen';
import { LazyPayOtpAndPayScreen } from './LazyPayOtpAndPayScreen';
import { keepTokens, NO_TOKENS } from './lazyPayTokens';

const shop = testShop('2027-03-01T10:00:00+05:30');
const bill = { VLRCashView: false, retryOrderId: '', title: 'Later', PG: 'EXT_RPAY' };

const draw = (...[route, Screen]: ['BNPLPaymentScreen' | 'LazyPay', () => ReactNode]) => {
  const total = fillCart(shop, known.cakeOfThreeChoices);
  renderScreen(Screen, ...([route, { ...bill, total }] as unknown as ScreenCall));
};
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const orders = () => shop.sent.filter(({ operation }) => operation === 'createOrder').length;

test.each([
  ['Simpl', 'BNPLPaymentScreen', BNPLPaymentScreen],
  [/^PAY ₹/, 'LazyPay', LazyPayOtpAndPayScreen],
] as const)('a tap that began on the page before does not order by "%s"', async (name, route, Screen) => {
  // The login comes first, because `keepTokens` notes the current `USER_ID` as the owner; with
  // stored tokens LazyPay shows its "PAY" button.
  await logInPayer(shop);
  await keepTokens({ accessToken: 'access', refreshToken: 'refresh' });
  draw(route, Screen);
  await press(name);
  // Long enough to show that the early press is dropped and not merely delayed; the same button
  // then orders.
  await pause(1300);
  expect(orders()).toBe(0);
  await press(name);
  await waitFor(() => expect(orders()).toBe(1));
});

test('"SEND OTP" takes no money yet, and never waits', async () => {
  await logInPayer(shop);
  // Without tokens the button reads "SEND OTP", and its very first press orders.
  await keepTokens(NO_TOKENS);
  draw('LazyPay', LazyPayOtpAndPayScreen);
  await press('SEND OTP');
  await waitFor(() => expect(orders()).toBe(1));
});
