import { AppState, NativeEventEmitter, NativeModules } from 'react-native';
import { razorpay as local, type RazorpayAnswer, type UpiApp } from './razorpay.ts';
import { system } from './system';

interface Subscription {
  remove: () => void;
}

/** Asks the native part of `react-native-customui`, whose own script would write cards into the log. */
const ask = <Answer>(
  question: () => void,
  answer: string,
  failure?: string,
  hearSilence?: (end: () => void) => Subscription,
): Promise<Answer | undefined> =>
  new Promise((resolve, reject) => {
    // Only iOS has an emitter of its own.
    const events = new NativeEventEmitter(NativeModules.RazorpayEventEmitterCustom);
    const endWith = (settle: (value?: Answer) => void) => (value?: unknown) => {
      for (const subscription of subscriptions) subscription.remove();
      settle(value as Answer);
    };
    const subscriptions: Subscription[] = [events.addListener(`Razorpay::${answer}`, endWith(resolve))];
    if (failure) subscriptions.push(events.addListener(`Razorpay::${failure}`, endWith(reject)));
    if (hearSilence) subscriptions.push(hearSilence(endWith(resolve)));
    question();
  });

/** Milliseconds that an answer takes to arrive once the page of the bank is gone. */
const ANSWER_TIME = 1000;

/**
 * Android may close the page of the bank by itself, and nobody hears of it. So an answer that has not come when the app's
 * own page is in front again does not come any more.
 */
const hearSilenceAfterReturn = (end: () => void): Subscription => {
  let wait: ReturnType<typeof setTimeout> | undefined;
  const changes = AppState.addEventListener('change', (state) => {
    clearTimeout(wait);
    if (state === 'active') wait = setTimeout(end, ANSWER_TIME);
  });
  return {
    remove: () => {
      clearTimeout(wait);
      changes.remove();
    },
  };
};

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
      system === 'android' ? hearSilenceAfterReturn : undefined,
    ).catch(failAsOnAndroid),
  getAppsWhichSupportUPI(callback) {
    ask<{ data: UpiApp[] }>(() => NativeModules.RazorpayCustomui.getAppsWhichSupportUpi(), 'UPI_APPS').then(
      (answer) => answer && callback(answer),
      (error: unknown) => console.warn('Razorpay', error),
    );
  },
};

export const razorpay = process.env.EXPO_PUBLIC_RAZORPAY_KEY ? sdk : local;
