import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ScreenCall } from '@/base/navigation';
import { pause } from '@/base/pause';
import { renderScreen } from '../../../../scripts/renderScreen';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import { fillCart, logInPayer } from '../testPayment';
import { BNPLPaymentScreen } from './BNPLPaymentScreen';
import { LazyPayOtpAndPayScreen } from './LazyPayOtpAndPayScreen';
import { keepTokens } from './lazyPayTokens';

const shop = testShop('2027-03-01T10:00:00+05:30');
const bill = { VLRCashView: false, retryOrderId: '', title: 'Later', PG: 'EXT_RPAY' };

test.each([
  ['Simpl', 'BNPLPaymentScreen', BNPLPaymentScreen],
  [/^PAY ₹/, 'LazyPay', LazyPayOtpAndPayScreen],
] as const)('a tap that began on the page before does not order by "%s"', async (name, route, Screen) => {
  await logInPayer(shop);
  await keepTokens({ accessToken: 'access', refreshToken: 'refresh' });
  const total = fillCart(shop, known.cakeOfThreeChoices);
  renderScreen(Screen, ...([route, { ...bill, total }] as unknown as ScreenCall));
  const press = async () => fireEvent.press(await screen.findByRole('button', { name }));
  const orders = () => shop.sent.filter(({ operation }) => operation === 'createOrder').length;
  await press();
  await pause(1300);
  expect(orders()).toBe(0);
  await press();
  await waitFor(() => expect(orders()).toBe(1));
});
