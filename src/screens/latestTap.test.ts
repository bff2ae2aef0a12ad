/*
 * Drives `LatestTap` with promises that the test resolves by hand and with fake timers, to see
 * when the waiting mark comes and goes.
 */
import { LatestTap } from './latestTap';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a tap that waits says so, until it leads on, another one takes over or the page is left', async () => {
  const tap = new LatestTap();
  // Steps 500 ms ahead, beyond the 300 ms of patience, before it reads the mark.
  const isMarkShown = async () => {
    await jest.advanceTimersByTimeAsync(500);
    return tap.state.getState().isWaiting;
  };
  // `follow` calls the work before its first await, so `lead` and `isWanted` already hold the real
  // functions when they are returned.
  const take = () => {
    let lead = (): void => undefined;
    let isWanted = (): boolean => true;
    tap.follow((isLatest) => {
      isWanted = isLatest;
      return new Promise<void>((resolve) => {
        lead = resolve;
      });
    });
    return { lead, isWanted };
  };

  const slow = take();
  expect(await isMarkShown()).toBe(true);
  const second = take();
  expect([slow.isWanted(), second.isWanted(), tap.state.getState().isWaiting]).toEqual([false, true, false]);
  expect(await isMarkShown()).toBe(true);
  // The answer to the first tap changes nothing.
  slow.lead();
  expect(await isMarkShown()).toBe(true);
  second.lead();
  expect(await isMarkShown()).toBe(false);

  const last = take();
  tap.forget();
  expect([last.isWanted(), await isMarkShown()]).toEqual([false, false]);
});
