/*
 * Renders the timer with fake time and follows it from a full hour down to its end, then without
 * any seconds, when nothing may be drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ProductPageTimer } from './ProductPageTimer';

test('the time left runs down to its last second, and the page asks for a new one', async () => {
  jest.useFakeTimers();
  const ask = jest.fn();
  const timer = (seconds?: string) => (
    <ProductPageTimer timerDetails={{ seconds }} productDeliveryTimeLeft={ask} />
  );
  await render(timer('3661'));
  screen.getByText(/01:01:01/);
  await screen.rerender(timer('3'));
  const texts: (string | undefined)[] = [];
  for (let second = 0; second < 4; second += 1) {
    texts.push(JSON.stringify(screen.toJSON()).match(/\d\d:\d\d:\d\d/)?.[0]);
    await act(() => jest.advanceTimersByTime(1000));
  }
  // The fourth text repeats the last second instead of vanishing; the two requests come with the
  // third and fourth tick.
  expect([texts, ask.mock.calls.length]).toEqual([['00:00:03', '00:00:02', '00:00:01', '00:00:01'], 2]);
  await screen.rerender(timer());
  expect(screen.toJSON()).toBeNull();
});
