/*
 * Runs the typing on a fake clock and notes when each text comes, to check the pace, the end after
 * the last word, and that emojis stay whole.
 */
import { act, render, screen } from '@testing-library/react-native';
import { TypeWriter } from './TypeWriter';

/**
 * The space in front belongs to the text.
 */
const INVITATION = ' What are you looking for?';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each text with the time at which it comes. */
const watch = (until: number) => {
  const seen: [number, string][] = [];
  // 50 ms is the shortest time that a text stands, so no text is missed.
  for (let time = 0; time <= until; time += 50) {
    // `/^/` matches the empty text between two words too.
    const text: string = screen.getByText(/^/).props.children;
    if (text !== seen.at(-1)?.[1]) seen.push([time, text]);
    act(() => jest.advanceTimersByTime(50));
  }
  return seen;
};

test('types and deletes each word, and ends after the last one', () => {
  render(<TypeWriter words={['Cake', 'Tea']} wait={1500} />);
  // "Cake" is whole at 300 and stands for 100 + 1500 ms, until 1900. The empty text stands for 50
  // + 200 ms, from 2050 to 2300.
  expect(watch(6000)).toEqual([
    [0, 'C'],
    [100, 'Ca'],
    [200, 'Cak'],
    [300, 'Cake'],
    [1900, 'Cak'],
    [1950, 'Ca'],
    [2000, 'C'],
    [2050, ''],
    [2300, 'T'],
    [2400, 'Te'],
    [2500, 'Tea'],
    [4100, INVITATION],
  ]);
});

test('an emoji is one letter', () => {
  render(<TypeWriter words={['🎂!']} wait={1500} />);
  expect(watch(2000)).toEqual([
    [0, '🎂'],
    [100, '🎂!'],
    [1700, INVITATION],
  ]);
});

test('ends for good when the screen loses the focus', () => {
  render(<TypeWriter words={['Cake']} wait={1500} />);
  act(() => jest.advanceTimersByTime(100));
  screen.rerender(<TypeWriter words={['Cake']} wait={1500} didBlurredHome />);
  act(() => jest.advanceTimersByTime(100));
  // Getting the focus back must not start the typing again.
  screen.rerender(<TypeWriter words={['Cake']} wait={1500} />);
  expect(watch(3000)).toEqual([[0, INVITATION]]);
});
