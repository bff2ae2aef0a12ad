/*
 * Checks that `Timer` goes by the clock and not by the number of its ticks, and that it reports
 * its end once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Timer } from './Timer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Wait = () => {
  const [isOver, setOver] = useState(false);
  return isOver ? <Text>Again</Text> : <Timer secondsRemaining="30" removeTimer={() => setOver(true)} />;
};

test('counts down to the end, also while the phone sleeps and no timer runs', () => {
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  render(<Wait />);
  screen.getByText('30s');
  pass(10);
  screen.getByText('20s');
  // Moves the clock without running any timer, as sleep does. With the second that follows, 30 -
  // 10 - 15 - 1 leaves 4.
  jest.setSystemTime(Date.now() + 15_000);
  pass(1);
  screen.getByText('4s');
  pass(4);
  screen.getByText('Again');
});

test('a page that keeps it on show reads 0, and is told once', () => {
  const removeTimer = jest.fn();
  render(<Timer secondsRemaining="2" removeTimer={removeTimer} />);
  // Runs three seconds past the end, where a countdown that went on would show a negative number
  // or call again.
  act(() => jest.advanceTimersByTime(5000));
  screen.getByText('0s');
  expect(removeTimer).toHaveBeenCalledTimes(1);
});
