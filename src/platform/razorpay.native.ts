import { NativeEventEmitter, NativeModules } from 'react-native';
import { razorpay as local, type RazorpayAnswer, type UpiApp } from './razorpay.ts';

/** Asks the native part of `react-native-customui`, whose own script would write cards into the log. */
const ask = <Answer>(question: () => void, answer: string, failure?: string): Promise<Answer> =>
  new Promise((resolve, reject) => {
    // Only iOS has an emitter of its own.
    const events = new NativeEventEmitter(NativeModules.RazorpayEventEmitterCustom);
    const endWith = (settle: (value: Answer) => void) => (value: unknown) => {
      for (const subscription of subscriptions) subscription.remove();
      settle(value as Answer);
    };
    const subscriptions = [events.addListener(`Razorpay::${answer}`, endWith(resolve))];
    if (failure) subscriptions.push(events.addListener(`Razorpay::${failure}`, endWith(reject)));
    question();
  });

/** For somebody who turns back, iOS has a text of its own. */
const failAsOnAndroid = (failure: { description?: string }) => {
  const hasTurnedBack = failure.description === 'User Cancelled Payment';
  throw hasTurnedBack ? { ...failure, description: 'User pressed back button' } : failure;
};

const sdk: typeof local = {
  open: (options) =>
    ask<RazorpayAnswer>(
      () => NativeModules.RazorpayCustomui.open({ ...options, FRAMEWORK: 'react_native' }),
      'PAYMENT_SUCCESS',
      'PAYMENT_ERROR',
    ).catch(failAsOnAndroid),
  getAppsWhichSupportUPI(callback) {
    ask<{ data: UpiApp[] }>(() => NativeModules.RazorpayCustomui.getAppsWhichSupportUpi(), 'UPI_APPS').then(
      callback,
      (error: unknown) => console.warn('Razorpay', error),
    );
  },
};

export const razorpay = process.env.EXPO_PUBLIC_RAZORPAY_KEY ? sdk : local;
