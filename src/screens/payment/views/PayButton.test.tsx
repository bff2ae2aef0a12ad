/*
 * Tests when a press gets through `ReadFirst` to the pay button, and what `OfferSheet` answers on
 * closing. Time is simulated: `openPage` draws the button and returns helpers that move the clock
 * to a moment counted from the opening, so that expected presses are plain milliseconds. The Redux
 * store is shared by the tests and keeps its balance, so each test that depends on store credit
 * sets it before drawing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { Provider } from 'react-redux';
import { ActionTypes } from '@/store/actionTypes';
import store from '@/store/store';
import { testNavigation } from '../../../../scripts/testNavigation';
import { OfferQuestion } from '../paying/offerQuestion';
import { PaymentProvider } from '../paymentContext';
import { PaymentModel } from '../paymentModel';
import { fromCheckout } from '../testPayment';
import { OfferSheet } from './OfferSheet';
import { PayButton } from './PayButton';
import { ReadFirst } from './ReadFirst';

// `PayButton` asks whether its screen is in front, which would throw outside a navigator.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

// Jest's fake timers replace `Date.now` as well, so the times noted below follow the simulated
// clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const setCredit = (balance: number) =>
  store.dispatch({ type: ActionTypes.WALLLET_PRICE, payload: { balance, usableBalance: balance } });

/** Draws the button for a cart of ₹499, and notes when a press comes through. */
const openPage = (isCreditOn: boolean) => {
  const payment = new PaymentModel(
    fromCheckout(499, { VLRCashView: isCreditOn }),
    testNavigation().navigation,
  );
  const openedAt = Date.now();
  const presses: number[] = [];
  // Has to come before `render`, because `PayButton` takes `onPressButton` out of the model while
  // drawing.
  Object.assign(payment, { onPressButton: () => presses.push(Date.now() - openedAt) });
  render(
    <Provider store={store}>
      <PaymentProvider value={payment}>
        <PayButton />
      </PaymentProvider>
    </Provider>,
  );
  // Advances by the difference only, so times must ascend: going from 1100 to 1950 moves the clock
  // by 850.
  const waitUntil = (time: number) => act(() => jest.advanceTimersByTime(openedAt + time - Date.now()));
  const tapAt = (time: number) => {
    waitUntil(time);
    // The touch comes before the press, as with a real finger, so `ReadFirst` can prolong its wait
    // before the press is tried.
    fireEvent(screen.getByRole('button'), 'touchStart');
    fireEvent.press(screen.getByRole('button'));
  };
  return { payment, presses, waitUntil, tapAt };
};

/**
 * Twelve taps from 50 ms on: `every(700)` gives 50, 750, 1450 and so on up to 7750.
 */
const every = (pause: number) => Array.from({ length: 12 }, (_, index) => 50 + index * pause);

// The first wait ends at 1200, and a tap during a wait adds one of 800 from that tap. Taps 700
// apart therefore never find a gap: 750 blocks until 1550, and 1450 until 2250. The tap at 1100
// blocks until 1900, so the one at 1950 counts.
test.each<[string, taps: number[], presses: number[]]>([
  ['taps that go on every 0.35 s', every(350), []],
  ['taps that go on every 0.7 s', every(700), []],
  ['a calm tap', [1250], [1250]],
  ['a tap after a pause', [1100, 1950], [1950]],
])('"Place Order" has just come up: %s', (_, taps, expected) => {
  setCredit(5000);
  const { presses, tapAt } = openPage(true);
  for (const time of taps) tapAt(time);
  expect(presses).toEqual(expected);
});

test('what takes no money by itself waits once, however people tap', () => {
  const openedAt = Date.now();
  const presses: number[] = [];
  render(
    <ReadFirst>
      <Pressable role="button" onPress={() => presses.push(Date.now() - openedAt)} />
    </ReadFirst>,
  );
  for (const time of every(700)) {
    act(() => jest.advanceTimersByTime(openedAt + time - Date.now()));
    fireEvent(screen.getByRole('button'), 'touchStart');
    fireEvent.press(screen.getByRole('button'));
  }
  // Without `takesMoney` taps prolong nothing: 50 and 750 fall within the 1200, and 1450 is the
  // first after it.
  expect(presses[0]).toBe(1450);
});

test('it also comes up when store credit is known late, but not when the shopper turns that on', () => {
  setCredit(0);
  const late = openPage(true);
  late.tapAt(2000);
  // The balance now covers the 499, so a new wait runs from 2000 to 3200 and swallows the tap at
  // 2600.
  act(() => void setCredit(5000));
  late.tapAt(2600);
  expect([late.presses, screen.getByText('Place Order')]).toEqual([[2000], expect.anything()]);
  screen.unmount();

  const chosen = openPage(false);
  chosen.waitUntil(2000);
  // The balance of 5000 is still in the store, so the time to read has run since the opening.
  // Turning credit on does not start it again, and the tap at 2100 counts.
  act(() => chosen.payment.storeCredit.handleVLRWallets(true));
  chosen.tapAt(2100);
  expect(chosen.presses).toEqual([2100]);
});

test('a page that closes answers for its shopper whether to pay in full', async () => {
  const question = new OfferQuestion();
  render(<OfferSheet question={question} />);
  const answer = question.ask({ total: 499, VLRCashView: false, retryOrderId: '' }, 'HDFC Bank');
  // Unmounting closes the sheet, which settles the promise; without that the `await` below would
  // never end.
  screen.unmount();
  expect(await answer).toBe(false);
});

test('a screen reader never waits', () => {
  setCredit(5000);
  const { presses } = openPage(true);
  // A `click` without a touch stands for a screen reader's press, and gets through at 0 ms, in the
  // middle of the wait.
  fireEvent(screen.getByRole('button'), 'click');
  expect(presses).toEqual([0]);
});
