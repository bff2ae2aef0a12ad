/*
 * Follows the place of delivery through opened lists: when the shop asks for it, what an answer
 * reloads, and which place the requests carry. The tests share one shop and one store, so saved
 * places and the spent first visit last from test to test. Results are read from the open sheet,
 * the log of requests, the navigation calls in `went` and the journal of page views.
 */
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { pause } from '@/base/pause';
import { FeatureControl } from '@/config/featureControl';
import { ServiceApiForR2 } from '@/network/serviceApi';
import { journal } from '@/platform/journal';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { GiftListModel } from './giftListModel';
import type { PlaceQuestion } from './giftListState';
import type { GiftListParams } from './records';
import { startListShop } from './testLists';

let world: Awaited<ReturnType<typeof startListShop>>;
beforeAll(async () => {
  world = await startListShop();
});
afterAll(() => world.shop.close());

/**
 * Hands the store the place both as the current one and in a map under its catalogue, so that a
 * list can find it by `catalogId`.
 */
const save = (catalogID: string, pincode: string, cityName: string) => {
  const place = { ...newLocationDetails(), catalogID, pincode, cityName };
  store.dispatch(PdpAction.updateLocationAndPinCode(place, new HashMap([[catalogID, place]])));
};

// Has to run before a test saves a place for india: `openLater` does not ask where a pincode or
// city is known.
test('the shop asks once by itself where gifts go: over the list, not over another sheet or screen', async () => {
  // `autoTriggerLock` is the delay of the timer in milliseconds. The pause of 350 in `visit`
  // outlasts it.
  const asksSoon = { isAutoPopupOn: true, isAutoGateEnabledOnPLP: true, autoTriggerLock: 250 };
  const mandatory = { ...asksSoon, isAutoPoupMandate: true, isAutoGateMandateOnPLP: true };
  const visit = async ({ isPatient = true, isSorting = false }) => {
    world.shop.faults.add({
      operation: `/lantern/v1${ServiceApiForR2.locationLockConfigDataPlatform}`,
      kind: 'fail',
      reply: { android: mandatory, ios: mandatory },
    });
    const opened = world.openList({ productCategoryId: 'cakes', catalogId: 'india' });
    await world.rest();
    if (isSorting) opened.list.sheets.open('sort');
    // Leaving before the 250 ms are over clears the timer. The first visit is spent only when the
    // sheet really opens, so the next visit can still be asked.
    if (!isPatient) opened.list.blur();
    await pause(350);
    return opened;
  };
  const impatient = await visit({ isPatient: false });
  expect(impatient.list.sheets.opened).toBeUndefined();
  impatient.leave();

  const { list, leave, state } = await visit({ isSorting: true });
  expect(list.sheets.opened?.name).toBe('sort');
  list.sheets.close('sort');
  // While the sort sheet is open, the timer starts anew each time it fires. After closing, at most
  // 250 ms are left, so 300 are enough.
  await pause(300);
  const question = list.sheets.opened?.about as PlaceQuestion;
  expect(question).toMatchObject({
    mendatory: true,
    paramsInfo: { catalogId: 'india', pageName: 'plp', categoryName: 'Cakes' },
  });
  // It comes back until there is an answer.
  list.gate.closeModal(question);
  // `closeModal` opens the sheet again from a timer without a delay, so it is back only after the
  // current step has ended.
  await pause(5);
  expect(list.sheets.opened).toMatchObject({ name: 'place', about: { logOpenPopUpEvent: false } });
  // Closing the sheet and setting the pincode happen at once; only the gifts need the rest that
  // follows. This way of answering also calls `stayOnPage`, which `handleLocation` does not.
  list.gate.togglePlpGatePopUp(false, '560038');
  expect([list.sheets.opened, state().pinCode]).toEqual([undefined, '560038']);
  await world.rest();
  const pageViews = () =>
    journal.of('engagement').filter(({ details }) => details.includes('PLP Page Viewed')).length;
  const seen = pageViews();
  list.gate.handleLocation(true, '400001');
  await world.rest();
  // The first list, this one, and its gifts for another place: those for the sheet's are the same view.
  expect([seen, pageViews()]).toEqual([2, 3]);
  // The sheet's place has none; those for the next one count again.
  const reply = { serviceable: false };
  world.shop.faults.add({ operation: '/vantor/v1/productList', kind: 'fail', reply });
  list.gate.togglePlpGatePopUp(false, '744101');
  await world.rest();
  list.gate.handleLocation(true, '400001');
  await world.rest();
  // Two more places were asked for, but the count rises by one, from 3 to 4: the answer without
  // gifts must not use up the view of the next list.
  expect(pageViews()).toBe(4);
  leave();

  // The sheet has opened by itself once, which spent the first visit of this run.
  const later = await visit({});
  expect(later.list.sheets.opened).toBeUndefined();
  later.leave();
});

test('a list that a link has opened counts the cart, and points at the place only where it names one', async () => {
  save('india', '560038', 'Bengaluru');
  FeatureControl.change({ locationConfirmPopup: { enabled: true } });
  const reply = { status: 200, data: { carttotalquantity: 3 } };
  // Two lists are opened below and each fetches the cart count, hence two replies.
  world.shop.faults.add({ operation: 'cartItemCount', kind: 'fail', reply, times: 2 });
  const pointsAtPlace = async (productCategoryId: string) => {
    const { leave, state } = world.openList({ productCategoryId, catalogId: 'india', isFromDeepLink: true });
    await world.rest();
    await pause(20);
    leave();
    return state().locationNotice !== undefined;
  };
  expect([await pointsAtPlace('cakes'), await pointsAtPlace('umbrellas')]).toEqual([true, false]);
  expect(store.getState().cartCount.count).toBe(3);
});

test('abroad the list shows what there is for the chosen city, also after a change', async () => {
  save('uk', 'LON', 'London');
  const { list, went, leave } = world.openList({ productCategoryId: 'uk/gifts', catalogId: 'uk' });
  await world.rest();
  // The place changes while the list is open. Page 1 must still ask for LON, or one list would mix
  // the gifts of two cities; only the refresh picks up MAN.
  save('uk', 'MAN', 'Manchester');
  list.pages.loadMore();
  await world.rest();
  list.gate.backToPlp({ isRefresh: true, intl: true, countryChanged: false });
  await world.rest();
  save('uae', 'DXB', 'Dubai');
  // With `countryChanged` the gate reads the new catalogue from the store, so the place has to be
  // saved before this call.
  list.gate.backToPlp({ isRefresh: true, intl: true, countryChanged: true });
  await world.rest();
  const asked = world.asked
    .slice(-4)
    .map((query) => ['geoId', 'page', 'pincode'].map((name) => query.get(name)));
  expect(asked).toEqual([
    ['uk', '0', 'LON'],
    ['uk', '1', 'LON'],
    ['uk', '0', 'MAN'],
    ['uae', '0', 'DXB'],
  ]);
  // Abroad a pincode does not reload the list but leads home. As this is the sole entry in `went`,
  // the refreshes above have navigated nowhere.
  list.gate.handleLocation(true, '560038');
  expect(went).toEqual([['navigate', 'main', { screen: 'Home' }]]);
  leave();
});

test.each<[string, GiftListParams, (list: GiftListModel) => void, string | null]>([
  ['a category', {}, () => undefined, null],
  ['the tab for today', { isSame: 'Y' }, () => undefined, null],
  ['"View Available Gifts"', { pinCode: '744101' }, () => undefined, '744101'],
  ['"See all available products at"', {}, ({ emptyList }) => emptyList.showAllGiftsHere(), '744101'],
  ['"View Available Gifts" for a category', {}, ({ emptyList }) => emptyList.showAvailableGifts(), '744101'],
  ['"Check Other Available Gifts"', {}, ({ filters }) => filters.reset(), '744101'],
])('only who is promised available gifts sees no others: %s', async (_, params, press, pincode) => {
  // Every row has the same saved place, so a null below means that the pincode was held back, not
  // that none was known.
  save('india', '744101', 'Port Blair');
  const { list, leave } = world.openList({ productCategoryId: 'gifts', catalogId: 'india', ...params });
  await world.rest();
  press(list);
  await world.rest();
  expect(world.asked.at(-1)?.get('pincode')).toBe(pincode);
  leave();
});
