/*
 * Checks the parts that show costs by their visible texts and roles: the box for store credit, the
 * total that waits for a balance, and the price rows of two pages. The total is rendered with the
 * real store, whose login state the test sets itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FeatureControl } from '@/config/featureControl';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { CashView } from './CashView';
import { PriceRows } from './PriceRows';
import { TotalAmount } from './TotalAmount';

// Without this switch the lines with the used credit are not rendered.
beforeAll(() => void Object.assign(FeatureControl, { vlrcashswitch: true }));

test('a tap on the store credit switches it, one on the usable balance only explains it', () => {
  const handleCheck = jest.fn();
  const explain = jest.fn();
  const box = { walletInfo: { wallet: { label: { vlrcash: 'Store Cash', youused: 'You used' } } } };
  const { rerender } = render(
    <CashView
      {...box}
      VLRCashView
      handleCheck={handleCheck}
      usedAmount={250}
      availableBal={250}
      usableBalance={250}
      setUsableBalancePopUp={explain}
      isLoggedIn
    />,
  );
  screen.getByText('Remaining Balance: ₹250');
  screen.getByText('You used ₹ 250');
  fireEvent.press(screen.getByRole('button', { name: /usable balance/ }));
  // One call with true for the terms, and none for the checkbox: the two are separate targets.
  expect([explain.mock.calls, handleCheck.mock.calls]).toEqual([[[true]], []]);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Store Cash' }));
  expect(handleCheck).toHaveBeenCalledWith(false);

  rerender(
    <CashView
      {...box}
      VLRCashView={false}
      handleCheck={handleCheck}
      setUsableBalancePopUp={explain}
      isLoggedIn={false}
    />,
  );
  screen.getByText('Proceed to checkout and login to check your vlrCash balance');
  expect(screen.queryByText(/Balance:/)).toBeNull();
});

test('the total waits for the first balance, but not for ever', () => {
  // Must come before the rendering, as the total starts its timer on mount.
  jest.useFakeTimers();
  // Logged in with no balance loaded is the state in which the total waits.
  store.dispatch(UserAction.setLoginStatus(true));
  render(
    <Provider store={store}>
      <TotalAmount total={499} />
    </Provider>,
  );
  // At 1900 ms the sum is still held back; the next 100 complete the 2000 it waits at most.
  act(() => jest.advanceTimersByTime(1900));
  expect(screen.queryByText('₹ 499')).toBeNull();
  act(() => jest.advanceTimersByTime(100));
  screen.getByText('₹ 499');
  jest.useRealTimers();
});

test('cart and delivery page write the same prices each in its own way', () => {
  // Each fraction tests the rounding: 1598.9 becomes ₹1598 and 120.75 becomes ₹120. The discount
  // of 0.4 is not zero for the cart, which shows "- ₹0", but rounds to zero on the delivery page,
  // which has no row for it. Shipping of 0.5 counts as free on both.
  const prices = { orderTotalMRP: 1598.9, discountOnMRP: 0.4, totalPromoDiscountAmount: 120.75 };
  const order = { prices: { ...prices, totalShipping: 0.5 }, usedAmount: 0, labelVlr: 'Store Cash' };
  const { rerender } = render(<PriceRows page="cart" {...order} />);
  for (const text of ['₹1598', '- ₹0', '₹120', 'Free Delivery']) screen.getByText(text);
  rerender(<PriceRows page="delivery" {...order} />);
  for (const text of ['₹1598', '- ₹120', 'FREE']) screen.getByText(text);
  expect(screen.queryByText('- ₹0')).toBeNull();
});
