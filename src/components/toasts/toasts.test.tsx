/*
 * Runs the toast store and its drawing host together on fake timers, so that the time on show and
 * the way out can be stepped through exactly. The store outlives a single test, and therefore has
 * to be emptied after each.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CustomToastMSg } from './CustomToastMSg';
import { hideToast, showToast, type ToastOptions } from './toasts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Comes before the real timers return, since the pending timeout belongs to the fake ones.
  act(hideToast);
  jest.useRealTimers();
});

const show = (text1: string, more: Partial<ToastOptions> = {}) =>
  act(() => showToast({ type: 'infoToast', text1, ...more }));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a newer toast takes the place and the full time of the one on show', () => {
  const onHide = jest.fn();
  render(<CustomToastMSg />);
  show('Upload failed', { onHide });
  pass(3000);
  show('Successfully Uploaded');
  expect(screen.queryByText('Upload failed')).toBeNull();
  // The product page waits for this before it shows its next one.
  expect(onHide).toHaveBeenCalledTimes(1);

  // Now 6000 ms after the first toast but 3000 after the second; a leftover timer of the first
  // would have fired at 4000.
  pass(3000);
  expect(screen.getByText('Successfully Uploaded')).toBeTruthy();
  pass(1000);
  // The way out takes 180 ms, and the card is drawn until it ends.
  pass(200);
  expect(screen.queryByText('Successfully Uploaded')).toBeNull();
});

test('a toast is drawn once, over the open sheet, and outlives the sheet', () => {
  const page = (isSheetOpen: boolean) => (
    <>
      <CustomToastMSg />
      {isSheetOpen && <CustomToastMSg />}
    </>
  );
  render(page(true));
  show('Code copied');
  expect(screen.getAllByText('Code copied')).toHaveLength(1);
  screen.rerender(page(false));
  expect(screen.getByText('Code copied')).toBeTruthy();
});
