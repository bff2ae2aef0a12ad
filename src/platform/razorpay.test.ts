// The module below reads it when it is loaded.
process.env.EXPO_PUBLIC_RAZORPAY_KEY = 'key';

import { AppState, type AppStateStatus, DeviceEventEmitter, NativeModules } from 'react-native';

// The wait for a silent end is set up for Android alone, so the module has to see that system
// here.
jest.mock('./system', () => ({ system: 'android' }));

/** The package's own part of an Android phone. */
Object.assign(NativeModules, {
  RazorpayCustomui: { open: () => undefined },
  RazorpayEventEmitterCustom: { addListener: () => undefined, removeListeners: () => undefined },
});

/**
 * Holds the listener that the module hands to AppState, so that a test can send the app away and
 * bring it back by hand.
 */
let change: (state: AppStateStatus) => void = () => undefined;
const noLongerListens = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: noLongerListens };
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Starts a payment and sends the app to the background, as the bank's page does. Success and
 * failure both land in the one mock, whose calls then show how often and with what the payment
 * ended.
 */
const pay = () => {
  const { razorpay } = jest.requireActual<typeof import('./razorpay')>('./razorpay.native.ts');
  const ended = jest.fn();
  razorpay.open({ order_id: 'order_1' }).then(ended, ended);
  change('background');
  return ended;
};

test('a payment ends without an answer when Android has closed the page of the bank', async () => {
  const ended = pay();
  // A look at the bank's message, with that page still open.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).not.toHaveBeenCalled();
  // This return starts the wait of 1000 ms, and leaving at once clears it, so another minute in
  // the background ends nothing.
  change('active');
  change('background');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).not.toHaveBeenCalled();
  change('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended.mock.calls).toEqual([[undefined]]);
  expect(noLongerListens).toHaveBeenCalledTimes(1);
});

test.each(['PAYMENT_SUCCESS', 'PAYMENT_ERROR'])(
  'an answer counts that comes right after the return: %s',
  async (event) => {
    const ended = pay();
    change('active');
    await jest.advanceTimersByTimeAsync(500);
    // The native emitter in the module listens on this same device-wide emitter, so the event
    // reaches it.
    DeviceEventEmitter.emit(`Razorpay::${event}`, { description: 'from the bank' });
    // Runs well past the wait of 1000 ms, to show that silence adds no second end after the
    // answer.
    await jest.advanceTimersByTimeAsync(5000);
    expect(ended.mock.calls).toEqual([[{ description: 'from the bank' }]]);
  },
);
