/*
 * Checks the calls that reach the system: background timers, the alert dialog and links that leave
 * the app. Timers run on a fake clock, and the dialog and the opening of links are replaced by
 * mocks, so each effect can be counted.
 */
import { Alert, Linking } from 'react-native';
import { Preferences } from '@/config/preferences';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { clearTimerDetails, HandleCustomAlert, handleBrowserForIos } from './systemCalls';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test('the countdown of the cart stops, but no timer that an earlier run named', async () => {
  const [tick, checkAgain, other] = [jest.fn(), jest.fn(), jest.fn()];
  const interval = backgroundTimer.setInterval(tick, 1000);
  const timeout = backgroundTimer.setTimeout(checkAgain, 5000);
  backgroundTimer.setTimeout(other, 5000);
  jest.advanceTimersByTime(2000);

  // This id belongs to neither timer started above, and no interval id is stored yet. The interval
  // therefore ticks a third time.
  await Preferences.setItem(Preferences.TIMEOUT_ID, '1');
  await clearTimerDetails();
  jest.advanceTimersByTime(1000);
  expect(tick).toHaveBeenCalledTimes(3);

  await Preferences.setItem(Preferences.INTERVAL_ID, interval);
  await Preferences.setItem(Preferences.TIMEOUT_ID, timeout);
  await clearTimerDetails();
  // The clock goes from 3 to 8 seconds, past the 5 seconds of both timeouts: the cleared one stays
  // silent, the unnamed one still fires.
  jest.advanceTimersByTime(5000);
  expect([tick, checkAgain, other].map(({ mock }) => mock.calls.length)).toEqual([3, 0, 1]);
});

test('an alert hands on the press of its button', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const onPress = jest.fn();
  HandleCustomAlert('Message', 'Please select image again.', 'OK', onPress);
  // No dialog is shown, so the test presses the first button itself, taken from the third
  // argument.
  alert.mock.calls[0]?.[2]?.[0]?.onPress?.();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('only addresses that the phone can open leave the app', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const canOpen = jest.spyOn(Linking, 'canOpenURL');
  canOpen.mockResolvedValueOnce(false);
  await handleBrowserForIos('gpay://pay');
  // A failing check counts like a refusal: the error is caught, and the call still resolves.
  canOpen.mockRejectedValueOnce(new Error('no scheme'));
  await handleBrowserForIos('');
  canOpen.mockResolvedValueOnce(true);
  await handleBrowserForIos('https://shop.test/');
  expect(open.mock.calls).toEqual([['https://shop.test/']]);
});
