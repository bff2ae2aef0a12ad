import { act, render, screen } from '@testing-library/react-native';
import { Timer } from './Timer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('counts down, tells the end once, and nothing when it is taken off before', () => {
  const removeTimer = jest.fn();
  const timer = <Timer secondsRemaining="30" removeTimer={removeTimer} />;
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  render(timer);
  expect(screen.getByText('30s')).toBeTruthy();
  pass(29);
  expect(screen.getByText('1s')).toBeTruthy();
  expect(removeTimer).not.toHaveBeenCalled();
  pass(60);
  expect(removeTimer).toHaveBeenCalledTimes(1);

  screen.unmount();
  render(timer);
  pass(10);
  screen.unmount();
  pass(60);
  expect(removeTimer).toHaveBeenCalledTimes(1);
});
