/*
 * Checks that load keeps an answer out of the state once its question is out of date. The test
 * puts questions about blocked days to the app's store and decides itself when each reply comes;
 * knownPlace tells whose answer was kept.
 */
import { newLocationDetails } from '@/base/location';
import { ActionTypes } from '../actionTypes';
import store from '../store';
import { load } from './loads';
import { updateLocationAndPinCode } from './location';
import { pdpChange } from './reducer';

/** Asks for the blocked days of a place. The answer comes when what this gives back is called. */
const ask = (place: string): (() => Promise<void>) => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const ended = store.dispatch(
    load('blockedDates', async (dispatch) => {
      await answered;
      dispatch(pdpChange(ActionTypes.GET_BLOCK_DATES, { place }));
    }),
  );
  return () => {
    answer();
    return ended;
  };
};
const knownPlace = () => store.getState().pdp.blockedDates.place;

test('a late reply changes nothing once another place or another gift has been asked about', async () => {
  const [answerFirst, answerSecond] = [ask('744101'), ask('560038')];
  await answerSecond();
  await answerFirst();
  expect(knownPlace()).toBe('560038');

  const answerThird = ask('744101');
  // Even an empty load of a gift overtakes blockedDates, which builds on it.
  await store.dispatch(load('product', async () => {}));
  await answerThird();
  expect(knownPlace()).toBe('560038');

  await ask('744101')();
  expect(knownPlace()).toBe('744101');

  const answerFourth = ask('110001');
  // No new load starts here. The changed pin code alone makes the answer unwanted.
  store.dispatch(updateLocationAndPinCode({ ...newLocationDetails(), pincode: '560038' }));
  await answerFourth();
  expect(knownPlace()).toBeUndefined();
});
