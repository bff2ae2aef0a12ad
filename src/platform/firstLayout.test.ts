/*
 * Runs the hook on a faked clock against a native module that has no metrics until a chosen time.
 * The hook must stay false until they come or its wait runs out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { TurboModuleRegistry } from 'react-native';
import { useFirstLayout } from './firstLayout';
import { appWindow } from './window';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['an app quicker than its phone waits for the bars', 60, 48],
  ['and half a second at most', 9000, 0],
])('%s', async (_what, laidOutAfter, bottomBar) => {
  // Both cases share this object, and the first leaves 48 in it.
  appWindow.bottomBar = 0;
  const start = Date.now();
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const metrics = { frame, insets: { top: 24, bottom: 48, left: 0, right: 0 } };
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({
    getConstants: () => ({ initialWindowMetrics: Date.now() - start < laidOutAfter ? null : metrics }),
  });
  const { result } = await renderHook(useFirstLayout);
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await pass(50);
  expect(result.current).toBe(false);
  // 50 + 10 reaches the metrics at 60; 50 + 450 reaches the limit of 500 while the module still
  // answers null.
  await pass(bottomBar ? 10 : 450);
  expect([result.current, appWindow.bottomBar]).toEqual([true, bottomBar]);
});
