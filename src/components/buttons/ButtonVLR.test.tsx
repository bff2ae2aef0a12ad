/*
 * Presses the button under a faked clock and checks which presses reach the handler: hasty ones,
 * one whose handler throws, and one on a disabled button. The gap between presses is read from
 * `Date.now`, so the tests move that clock instead of waiting.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { journal } from '@/platform/journal';
import { ButtonVLR } from './ButtonVLR';

const NOON = new Date('2025-03-01T12:00:00Z').getTime();

beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

/** Presses at these milliseconds of the device's clock, the button drawn anew each time; returns those that ran. */
const runsOf = (times: number[]): number[] => {
  // Every rerender brings a new handler that pushes its own time, so the list also proves that the
  // latest handler ran while the gap was remembered across renders.
  const runs: number[] = [];
  render(<ButtonVLR title="Pay" />);
  for (const time of times) {
    jest.setSystemTime(NOON + time);
    screen.rerender(<ButtonVLR title="Pay" onPress={() => runs.push(time)} />);
    fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  }
  return runs;
};

// A dropped press does not start a new gap: in the steady stream 300 is dropped, and 600 is
// measured from 0, so it runs.
test.each([
  ['a hasty second press', [0, 200, 600], [0, 600]],
  ['a press as soon as it counts again', [0, 499, 500], [0, 500]],
  ['a steady stream', [0, 300, 600, 900, 1200], [0, 600, 1200]],
  ['a clock set back by an hour', [0, -3_600_000, -3_599_900], [0, -3_600_000]],
])('%s', (_, presses, runs) => {
  expect(runsOf(presses)).toEqual(runs);
});

test('a failing press is logged, and the button works on', () => {
  const onPress = jest.fn(() => {
    throw new Error('no cart');
  });
  render(<ButtonVLR title="Yes" capitalize onPress={onPress} />);
  // The journal may already hold entries, so only those added after this count are looked at.
  const before = journal.entries.length;
  fireEvent.press(screen.getByText('YES'));
  jest.advanceTimersByTime(500);
  fireEvent.press(screen.getByText('YES'));

  expect(onPress).toHaveBeenCalledTimes(2);
  const [logged] = journal.entries.slice(before);
  expect(JSON.stringify(logged?.details)).toMatch(/TouchableOpacityAMC.*no cart/);
});

test('a press while disabled does not hold up the next one', () => {
  const onPress = jest.fn();
  render(<ButtonVLR title="Save" disable onPress={onPress} />);
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();

  screen.rerender(<ButtonVLR title="Save" onPress={onPress} />);
  fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
