/*
 * Checks when followOtherTabs loads the tab anew and what it clears from the store. The tests play
 * the other tab and the system: change writes the shared user ID and calls the onChange handler,
 * show sets the app state and calls its listeners. Both get these handlers from the spies, so they
 * reach the code only after followOtherTabs has been called.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { newLocationDetails } from '@/base/location';
import { pause } from '@/base/pause';
import { payments } from '@/base/payments';
import { Preferences } from '@/config/preferences';
import { keyValueStore } from '@/platform/keyValueStore';
import { otherTabs } from '@/platform/otherTabs';
import { ActionTypes } from '@/store/actionTypes';
import { pdpChange } from '@/store/pdp/reducer';
import store from '@/store/store';
import { followOtherTabs } from './followOtherTabs';

const { USER_ID } = Preferences;

const reload = jest.spyOn(otherTabs, 'reload');
const follow = jest.spyOn(otherTabs, 'onChange');
const listen = jest.spyOn(AppState, 'addEventListener');

/** What another tab does: both share the store, and only this one hears of it. */
const change = async (userId: string) => {
  // The stored form of the former ID, which the handler decodes itself. It must be read before the
  // write, or this tab would remember the new shopper as the one it shows.
  const before = await keyValueStore.get(USER_ID);
  await Preferences.setItem(USER_ID, userId);
  follow.mock.lastCall?.[1](before);
  await pause();
};

/**
 * The state is set before the listeners hear of it, because the check reads AppState.currentState
 * and not its argument.
 */
const show = async (state: AppStateStatus) => {
  AppState.currentState = state;
  for (const [, hear] of listen.mock.calls) hear(state);
  await pause();
};

test('a tab loads anew for another shopper, when somebody looks at it and no payment is under way', async () => {
  await Preferences.setItem(USER_ID, '100234');
  const end = followOtherTabs();

  // In the background the first change only notes 100234 as shown. The ID goes to empty and back,
  // so once the tab is active both are equal and nothing reloads.
  await show('background');
  await change('');
  await change('100234');
  await show('active');
  await Promise.all([change('100234'), change('100234')]);
  expect(reload).not.toHaveBeenCalled();

  // The payment holds the reload back, but 100234 stays noted; the end of the payment starts the
  // check again, which now finds 100235.
  const endPayment = payments.begin();
  await change('100235');
  expect(reload).not.toHaveBeenCalled();
  endPayment();
  await pause();
  expect(reload).toHaveBeenCalledTimes(1);
  end();
});

test('after a logout in another tab, this one keeps no receiver for the next shopper', async () => {
  const place = { ...newLocationDetails(), pincode: '560003', name: 'Kamala Rao', contactMechId: '20012' };
  store.dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE, place));
  const end = followOtherTabs();
  // Out of sight the tab does not reload, yet the receiver is forgotten at once. The pin code
  // stays, as it names no person.
  await show('background');
  await change('');
  const { pinCode, locationDetails } = store.getState().pdp;
  expect([pinCode, locationDetails]).toMatchObject(['560003', { name: '', contactMechId: '' }]);
  end();
});
