/*
 * Plays the system's part for the iPhone's way of paying: the test keeps the listener for app
 * states and calls it by hand. It covers the way to the other app and back, and a link that does
 * not open.
 */
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { payInUpiApp } from './upiApps.ios';

test('an iPhone waits until the shopper is back from the app', async () => {
  let change: (state: AppStateStatus) => void = () => undefined;
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove };
  });
  AppState.currentState = 'active';
  jest.spyOn(Linking, 'openURL').mockResolvedValueOnce(undefined);
  const isBack = jest.fn();
  const paying = payInUpiApp('phonepe://pay?tr=1').then(isBack);
  // Lets the opening settle, so that the listener is there before states are told.
  await new Promise(setImmediate);
  // The first "active" must not count, as the app has not been away yet.
  for (const state of ['active', 'inactive', 'background'] as const) change(state);
  await new Promise(setImmediate);
  expect(isBack).not.toHaveBeenCalled();
  change('active');
  await paying;
  expect([isBack.mock.calls, remove.mock.calls]).toEqual([[[true]], [[]]]);

  jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('no such app'));
  await expect(payInUpiApp('cred://pay')).rejects.toThrow('no such app');
});
