/*
 * Draws the header with the app's real store, to check that the cart's number follows it and which
 * taps a disabled header lets through.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ActionTypes } from '@/store/actionTypes';
import store from '@/store/store';
import { Header } from './Header';

const draw = (header: React.ReactElement) => render(<Provider store={store}>{header}</Provider>);

test('the number on the cart follows the store', () => {
  const setCount = (payload: number) =>
    act(() => {
      store.dispatch({ type: ActionTypes.CART_COUNT_FETCH_SUCCESS, payload });
    });
  draw(<Header headerTitle="Cakes" plpCount={24} rightOneIcon="cart" />);
  expect(screen.getByText('24 Products')).toBeTruthy();
  // A name given as text has to match in full, so "Cart, 5" would fail: an empty cart has no
  // number in its name.
  expect(screen.getByRole('button', { name: 'Cart' })).toBeTruthy();

  setCount(120);
  expect(screen.getByText('120')).toBeTruthy();
  // A count of 0 must not be drawn as a text of its own.
  setCount(0);
  expect(screen.queryByText('0')).toBeNull();
});

test('a disabled header ignores its taps, but "Clear All" still works', () => {
  const taps: string[] = [];
  draw(
    <Header
      disable
      leftIcon="back"
      rightSecondIcon="cart"
      rightOneIcon="clear"
      searchVisible
      onPressBack={() => taps.push('back')}
      onPressCart={() => taps.push('cart')}
      onPressSearchIcon={() => taps.push('search')}
      onPressClearAll={() => taps.push('clear')}
    />,
  );
  // Disabled buttons are found as well, but a press on them calls nothing.
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(taps).toEqual(['clear']);
});
