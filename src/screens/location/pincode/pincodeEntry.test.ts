/*
 * Drives a PincodeEntryModel against the test shop, with a gate made of jest mocks. A test opens
 * an entry through openEntry, types into it, waits until its store has caught up with the replies,
 * and then looks at that state or at the calls the gate got. The app's store, the settings and the
 * feature flags are shared by the whole file, so hooks prepare them before each test and close the
 * opened entries afterwards.
 */
import { waitFor } from '@testing-library/react-native';
import { validations } from '@/analytics/engagement/shopper';
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { FeatureControl } from '@/config/featureControl';
import { addressesOn, settings } from '@/config/settings';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { testShop } from '../../../../scripts/testShop';
import { isList } from '../found';
import { GateReports } from '../gate/gateReports';
import { isUnknown, matchesOf, PincodeEntryModel } from './pincodeEntryModel';
import { pincodeText } from './pincodes';

const shop = testShop();
const closings: (() => void)[] = [];
const { mergePinAndLocation } = FeatureControl;

beforeEach(() => {
  Object.assign(settings, addressesOn(shop.origin));
  store.dispatch(PdpAction.clearSelectedLocationDetails());
});
afterEach(() => {
  // Splicing empties the array while handing over its functions, so no entry is closed again after
  // a later test. Closing also stops the timers for searching and reporting.
  for (const close of closings.splice(0)) close();
  FeatureControl.change({ mergePinAndLocation });
  jest.restoreAllMocks();
});

const openEntry = (asking: Partial<ParamsInfo> = {}) => {
  const paramsInfo: ParamsInfo = { pageName: 'Home', selectedCountry: {}, fromR2: true, ...asking };
  const gate = {
    paramsInfo,
    isPopup: false,
    onFocus: jest.fn(),
    onBlur: jest.fn(),
    onPincodeChosen: jest.fn(),
    onAreaChosen: jest.fn(),
    onCleared: jest.fn(),
    keepTyped: jest.fn(),
    errorMSgForLocation: jest.fn(),
    reports: new GateReports(paramsInfo, false),
  };
  // The constructor reads the saved place for the field and hands its takeTyped to keepTyped, so a
  // test that needs a saved place must store it before this.
  const entry = new PincodeEntryModel(gate);
  closings.push(entry.open());
  const matches = () => {
    const found = matchesOf(entry.store.getState());
    return isList(found) ? found.map(pincodeText) : found;
  };
  // Anything but a list counts as empty here, so waiting for a length other than 0 also waits
  // through 'searching'.
  const places = () => {
    const found = entry.store.getState().places;
    return isList(found) ? found : [];
  };
  return { entry, gate, matches, places, isWrong: () => isUnknown(entry.store.getState()) };
};

const lists = () => shop.sent.filter(({ operation }) => /pincode\/|getPinCodeDetails/.test(operation));

test.each([
  ['the content platform', true],
  ['the classic back end', false],
])('pincodes of %s follow the digits, typed or pasted', async (_server, fromR2) => {
  const { entry, matches } = openEntry({ fromR2 });
  // '5' is too short to ask for a list, '56' asks for one, and '560' and '5600' begin with the
  // same two digits. That makes one request for four inputs.
  for (const text of ['5', '56', '560', '5600']) entry.type(text);
  await waitFor(() => expect(matches()).toHaveLength(5));
  expect(matches()).toContain('560001   Bengaluru GPO');
  expect(lists()).toHaveLength(1);
  entry.type('400050');
  await waitFor(() => expect(matches()).toEqual([expect.stringMatching(/^400050 {3}Bandra/)]));
});

test('who goes on without a tap on the pincode that was typed has chosen it, also before the list has come', async () => {
  const { entry, gate, matches } = openEntry();
  const [goOn] = gate.keepTyped.mock.lastCall ?? [];
  const chosen = () => gate.onPincodeChosen.mock.calls.map(([{ pincode }]) => pincode);
  const goesOnWith = (text: string) => {
    entry.type(text);
    return goOn();
  };
  // The calls run in order without a pause. '56003' is one digit short; '560038' is whole while
  // the list for 56 is still on its way, so going on is allowed but nothing has been chosen.
  expect([goesOnWith(''), goesOnWith('56003'), goesOnWith('560038'), chosen()]).toEqual([
    false,
    false,
    true,
    [],
  ]);
  // The arriving list calls takeTyped once more, and that makes the choice without another tap.
  await waitFor(() => expect(chosen()).toEqual(['560038']));
  // The list for 56 is held by now, so both answers are immediate: 560998 is not in it, 560001 is.
  expect([goesOnWith('560998'), goesOnWith('560001'), chosen()]).toEqual([false, true, ['560038', '560001']]);

  // Another country has its own field, and who closes the gate wants no place.
  expect(goesOnWith('400050')).toBe(true);
  // Closed before the list for 40 arrives. The list still reaches the store, but takeTyped refuses
  // once the entry is closed, so the count of choices stays at 2.
  closings.pop()?.();
  await waitFor(() => expect(matches()).toHaveLength(1));
  expect([goOn(), chosen().length]).toEqual([false, 2]);
});

test('a late list does not replace that of newer digits, and a lost one is no wrong pincode', async () => {
  const { entry, matches, isWrong } = openEntry();
  shop.faults.add({ operation: '/lantern/v1/global/static/pincode/56', kind: 'late', ms: 300 });
  entry.type('56');
  entry.type('400050');
  // 400 ms outlast the delay of 300, so the list for 56 has come by then and been dropped as no
  // longer the latest.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect([matches(), isWrong()]).toEqual([[expect.stringMatching(/^400050/)], false]);

  shop.faults.add({ operation: '/lantern/v1/global/static/pincode/11', kind: 'fail' });
  entry.type('110001');
  await waitFor(() => expect(matches()).toBe('failed'));
  expect(isWrong()).toBe(false);
  // The text is unchanged, yet this sends a request: a failure empties the digits held by the
  // list, which would otherwise count 11 as already asked for.
  entry.findPincodes();
  await waitFor(() => expect(matches()).toEqual(['110001   Connaught Place']));
});

test('an unknown pincode or place is wrong, and reported once the shopper could read that', async () => {
  const viewed = jest.spyOn(validations, 'validationViewed');
  const { entry, places, isWrong } = openEntry({ pageName: 'plp' });
  // Five digits may still become a pincode, so they are not wrong whatever the list holds.
  entry.type('56009');
  await waitFor(() => expect(entry.store.getState().pincodes).not.toBe('searching'));
  expect(isWrong()).toBe(false);
  entry.type('560998');
  expect(isWrong()).toBe(true);
  // Corrected well within the second allowed for reading, which cancels the pending report about
  // 560998.
  entry.type('560038');
  expect(isWrong()).toBe(false);
  entry.type('nowhere at all');
  expect([isWrong(), viewed.mock.calls]).toEqual([false, []]);
  await waitFor(() => expect(isWrong()).toBe(true));
  await waitFor(() => expect(viewed).toHaveBeenCalledTimes(1));
  expect(viewed).toHaveBeenCalledWith(expect.objectContaining({ page_name: 'PLP' }));

  // The empty result of the previous name is not kept while searching, so the fault goes away
  // before new places come.
  entry.type('koramangala');
  await waitFor(() => expect(places()).not.toHaveLength(0));
  expect(isWrong()).toBe(false);

  // With the flag off, names are not looked up: 'koram' has five letters and passes, 'korama' has
  // six and is wrong at once.
  FeatureControl.change({ mergePinAndLocation: false });
  entry.type('koram');
  expect(isWrong()).toBe(false);
  entry.type('korama');
  expect(isWrong()).toBe(true);
});

test('the field shows the place in force; the next one takes its day over, and nothing of its address', () => {
  const home = {
    ...newLocationDetails(),
    ...{ pincode: '560003', deliveryLocation: 'Malleswaram', deliveryDate: '02-01-2027' },
    address: '4 Temple Street',
  };
  store.dispatch(PdpAction.updateLocationAndPinCode(home, new HashMap([['india', home]])));
  const { entry, gate } = openEntry();
  expect(entry.store.getState().text).toBe('560003,Malleswaram');
  // The key is written as a number, but object keys are strings, so the pincode comes out as
  // '560038'.
  entry.choosePincode({ 560038: 'Indiranagar' });
  const next = {
    pincode: '560038',
    deliveryLocation: 'Indiranagar',
    deliveryDate: '02-01-2027',
    address: '',
  };
  expect(gate.onPincodeChosen).toHaveBeenCalledWith(expect.objectContaining(next));

  // Clearing tells the gate only if the field still shows the saved text. '56' differs from
  // '560003,Malleswaram', so that gives 0 calls, and the untouched field gives 1. The mocked gate
  // forgets nothing, so both runs start from the same place.
  const clearAfter = (typed?: string) => {
    const { entry: field, gate: host } = openEntry();
    if (typed) field.type(typed);
    field.clear();
    return [field.store.getState().text, host.onCleared.mock.calls.length];
  };
  // Digits that were typed are no place yet.
  expect([clearAfter('56'), clearAfter()]).toEqual([
    ['', 0],
    ['', 1],
  ]);
});

test.each([
  ['Indiranagar', '560038'],
  ['Cubbon Park', '560001'],
  ['Pangong Lake', undefined],
])('%s has the pincode %s', async (name, pincode) => {
  const { entry, gate, places } = openEntry();
  entry.type(name);
  await waitFor(() => expect(places()).not.toHaveLength(0));
  const [place] = places();
  // The promise settles only after the place has been looked up and the gate told, so no further
  // waiting is needed.
  if (place) await entry.choosePlace(place);
  const bengaluru = { pincode, deliveryLocation: 'Bengaluru', cityName: 'Bengaluru, Karnataka' };
  expect(gate.onAreaChosen.mock.calls).toEqual(pincode ? [[expect.objectContaining(bengaluru)]] : []);
  // Without a pincode nothing is chosen, and the shopper is told.
  expect(gate.errorMSgForLocation).toHaveBeenCalledTimes(pincode ? 0 : 1);
});
