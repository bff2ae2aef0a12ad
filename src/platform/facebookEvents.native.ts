/*
 * Sends app events, purchases and user data to Facebook's SDK if an app id is set, and else
 * exports the local journal version. `flat` first reduces event and purchase parameters to texts
 * and numbers.
 */
import { facebookEvents as local } from './facebookEvents.ts';
import { tellLater } from './sdk';

const tell = tellLater('Facebook', () => import('react-native-fbsdk-next'));

type Parameters = Record<string, string | number>;

/** The service takes texts and numbers only. */
const flat = (parameters: Record<string, unknown>): Parameters =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : value instanceof Object ? JSON.stringify(value) : `${value ?? ''}`,
    ]),
  );

const sdk: typeof local = {
  // With `flat`, `{ ids: ['a'], price: 5, note: null }` goes out as `ids` '["a"]', `price` 5 and
  // `note` ''.
  logEvent: (name, ...parameters) =>
    tell(({ AppEventsLogger }) => AppEventsLogger.logEvent(name, ...parameters.map(flat))),
  logPurchase: (amount, currency, parameters) =>
    tell(({ AppEventsLogger }) => AppEventsLogger.logPurchase(amount, currency, flat(parameters))),
  // Renames the short keys to the SDK's; a missing value is sent as an empty text.
  setUserData: ({ fn, em, ph }) =>
    tell(({ AppEventsLogger }) =>
      AppEventsLogger.setUserData({ firstName: `${fn ?? ''}`, email: `${em ?? ''}`, phone: `${ph ?? ''}` }),
    ),
};

export const facebookEvents = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ? sdk : local;
