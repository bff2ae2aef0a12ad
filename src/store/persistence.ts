import { isAction, type Middleware, type Reducer } from '@reduxjs/toolkit';
import { REMEMBER_REHYDRATED, rememberEnhancer } from 'redux-remember';
import { createStore } from 'zustand/vanilla';
import { logError } from '@/base/errorLog';
import { HashMap } from '@/base/hashMap';
import { parseJson } from '@/base/json';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { asRecord, asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { keyValueStore } from '@/platform/keyValueStore';
import type { PdpState } from './pdp/state';
import type { RootState } from './rootReducer';

/** The slices of which something survives a restart; of the product page it is only where gifts go. */
const KEPT = ['appConfig', 'userReducer', 'pdp'] as const;
type Kept = Pick<RootState, (typeof KEPT)[number]>;

const writeLocation = ({ locationDetailsList, locationDetails, pinCode }: PdpState) => ({
  locationDetailsList: locationDetailsList?.toText(),
  locationDetails,
  pinCode,
});

const readLocation = (stored: unknown): Partial<PdpState> => {
  const { locationDetailsList, locationDetails, pinCode } = asRecord(stored);
  return {
    locationDetailsList: locationDetailsList
      ? HashMap.fromText<LocationDetails>(asText(locationDetailsList))
      : undefined,
    locationDetails: locationDetails ? { ...newLocationDetails(), ...asRecord(locationDetails) } : undefined,
    pinCode: asText(pinCode),
  };
};

const write = ({ appConfig, userReducer, pdp }: Kept): string =>
  JSON.stringify({ appConfig, userReducer, pdp: writeLocation(pdp) });

/** As the stored login says: a login and its end are stored at once, the state a little later. */
let isLoggedIn = false;

/** Nothing of any slice when the text cannot be read: the next change then writes over it. */
const read = (text: string) => {
  const { appConfig, userReducer, pdp } = asRecord(parseJson(text, 'persistence'));
  return {
    appConfig: asRecord(appConfig),
    userReducer: { ...asRecord(userReducer), isLoggedIn },
    pdp: readLocation(pdp),
  };
};

const ENTRY = 'root';
let written: string | null = null;

/** One entry for all slices. Most changes of the product page touch nothing in it and write nothing. */
const storage = {
  getItem: async (): Promise<string> => {
    isLoggedIn = (await Preferences.getItem(Preferences.IS_LOGIN)) === 'true';
    written = await keyValueStore.get(ENTRY);
    return written ?? '{}';
  },
  setItem: async (_key: string, text: string): Promise<void> => {
    if (text === written) return;
    await keyValueStore.set(ENTRY, text);
    written = text;
  },
};

/** Reads the entry when the store is created, and writes it soon after each change. */
export const keepState = rememberEnhancer(storage, [...KEPT], {
  persistWholeStore: true,
  serialize: write,
  unserialize: read,
  errorHandler: (error) => logError('persistence', error),
});

/** Lays what was kept over the state, so that members which are new since then have their first values. */
export const withKeptState =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || action.type !== REMEMBER_REHYDRATED) return reducer(state, action);
    const kept = action.payload as ReturnType<typeof read>;
    return {
      ...state,
      appConfig: { ...state.appConfig, ...kept.appConfig },
      userReducer: { ...state.userReducer, ...kept.userReducer },
      pdp: { ...state.pdp, ...kept.pdp },
    };
  };

/** Tells when the last run's state is back. */
export const persistor = createStore(() => ({ isReady: false }));

export const tellWhenReady: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isAction(action) && action.type === REMEMBER_REHYDRATED) persistor.setState({ isReady: true });
  return result;
};
