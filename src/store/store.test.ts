/*
 * Starts the store afresh on a phone with a given stored entry, to check what a restart brings
 * back and what becomes of an entry that cannot be read. `start` loads new copies of the modules
 * for each run, so a second run gets the first one's state as the text from `readEntry`, not
 * through memory.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { ActionTypes } from './actionTypes';
import { AppConfigAction } from './appConfig';
import { CampaignAction } from './deliveryAddress';
import { LoginAction } from './login';
import { UserAction } from './user';

/** Starts the app anew on a phone that keeps this entry; the action comes before the entry has been read. */
const start = async (entry: string, early?: UnknownAction, isLogin = '') => {
  // Without this, the `require` calls would give back the store of the run before. The entry and
  // `is_login` must be written before `./store` is required, because requiring it builds the
  // store.
  jest.resetModules();
  const { keyValueStore }: typeof import('@/platform/keyValueStore') = require('@/platform/keyValueStore');
  await keyValueStore.set('root', entry);
  await keyValueStore.set('is_login', isLogin);
  const { default: run, persistor }: typeof import('./store') = require('./store');
  if (early) run.dispatch(early);
  // Resolves at the first change of `persistor` after this line; one that came earlier would leave
  // it waiting.
  await new Promise((resolve) => persistor.subscribe(resolve));
  return { run, readEntry: async () => (await keyValueStore.get('root')) ?? '' };
};

const home = { ...newLocationDetails(), pincode: '560038', cityName: 'Bengaluru', catalogID: 'india' };
const abroad = { ...newLocationDetails(), pincode: 'SGP-1', catalogID: '44' };
const places = new HashMap([
  ['india', home],
  ['44', abroad],
]);

test('a restart brings back configuration, shopper and places, and leaves all else as it is', async () => {
  const { run: firstRun, readEntry } = await start('{}');
  const initial = firstRun.getState();
  const location = { locationDetailsList: places, locationDetails: home, pinCode: home.pincode };
  firstRun.dispatch({ type: ActionTypes.LOCATION_PIN_CODE_PLP, payload: location });
  firstRun.dispatch(AppConfigAction.setSplashConfig({ activeValue: 'video' }));
  firstRun.dispatch(LoginAction.setToValue(1, 'Home'));
  firstRun.dispatch(UserAction.setPreviousPageName('android:home'));
  // Writing lags behind the dispatches. The page name is dispatched last, so an entry that holds
  // it holds the earlier changes, too.
  await waitFor(async () => expect(await readEntry()).toContain('android:home'));

  const { run: secondRun } = await start(await readEntry(), CampaignAction.setCampaignCode('utm=diwali'));

  const state = secondRun.getState();
  expect(state).toEqual({
    ...initial,
    appConfig: { ...initial.appConfig, splashConfig: { activeValue: 'video' } },
    userReducer: { ...initial.userReducer, previousPageName: 'android:home' },
    deliveryAddress: { ...initial.deliveryAddress, campaignCode: 'utm=diwali' },
    pdp: { ...initial.pdp, ...location, locationDetailsList: expect.anything() },
  });
  expect(state.pdp.locationDetailsList?.toText()).toBe(places.toText());
});

test.each([
  ['half a text', '{"appConfig":{"selectedTabName":"abroad"'],
  ['an unreadable place list', '{"userReducer":{"isLoggedIn":true},"pdp":{"locationDetailsList":"[[1"}}'],
])('%s starts fresh and is written over', async (_what, entry) => {
  const { run, readEntry } = await start(entry);
  expect(run.getState()).toEqual((await start('{}')).run.getState());

  run.dispatch(UserAction.setPreviousPageName('android:home'));
  // `JSON.parse` throws while the broken text is still stored, and `waitFor` tries again until the
  // new entry is there.
  await waitFor(async () => expect(JSON.parse(await readEntry())).toHaveProperty('userReducer'));
});

test.each([
  ['true', true],
  ['', false],
])('the stored login (%j) holds: the state may have been written too late', async (isLogin, isLoggedIn) => {
  // The entry says the opposite of `is_login`: in the first row it holds false and the stored
  // login true, and true must win.
  const { run } = await start(`{"userReducer":{"isLoggedIn":${!isLoggedIn}}}`, undefined, isLogin);
  expect(run.getState().userReducer.isLoggedIn).toBe(isLoggedIn);
});
