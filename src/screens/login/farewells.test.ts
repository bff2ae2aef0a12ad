/*
 * Logs Asha in at a test shop, lets her go in one of three ways, and checks what is left of her in
 * the phone's preferences and in the store. Before each test all the preference keys get a marker
 * with her name, so whatever survives a farewell can be listed by key. The table of farewells is
 * shared by both parameterised tests: the first looks at the preferences, the second at the store
 * while answers are still on their way. Preferences, store and journal are common to all tests
 * here, so the order of the preparation matters.
 */
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import type { PersonalizedEntry } from '@/base/product';
import { Preferences } from '@/config/preferences';
import { getUserType } from '@/network/operations/account';
import { journal } from '@/platform/journal';
import { MyAccountAction } from '@/store/account';
import { ActionTypes } from '@/store/actionTypes';
import { AddressAction } from '@/store/addressBook';
import '@/store/openPayments';
import { PdpAction } from '@/store/pdp/pdpAction';
import { pdpChange } from '@/store/pdp/reducer';
import { fetchRecentlyViewed } from '@/store/recentlyViewed';
import store from '@/store/store';
import { isLoggedIn } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { saveProductAsRecentlyViewed } from '@/utils/storedProducts';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { userRecord } from '../../../shop/classic/login';
import type { Person } from '../../../shop/people';
import { logOut } from '../account/logOut';
import { saveUserData } from './storedLogin';

const shop = testShop();

/**
 * A login has two halves: the shop must know of it, and the phone must store the user's record.
 * The check turns a failed lookup of a person into an error at once, instead of a test that goes
 * on with nobody logged in.
 */
const logIn = async (person: Person | undefined) => {
  if (!person) throw new Error('The shop does not know them.');
  await shop.logIn(person);
  saveUserData(userRecord(person));
};

/** Each begins with Asha logged in, and ends without her. */
const farewells = {
  logout: () => logOut(),
  ended: async () => {
    // The login ends at the shop alone, and the app learns of it by the request that follows.
    // Without that request nothing on the phone would change.
    shop.visitors.endLogins(shop.asha());
    await getUserType();
  },
  'somebody else': async () => {
    await farewells.ended();
    await logIn(shop.visitors.people.findByFirstName('Vikram'));
  },
};

/**
 * Preferences holds functions such as getItem beside its keys, and the filter leaves those out. A
 * key that is added later is covered without a change here, and must then be cleared by a farewell
 * or be named in STAYS.
 */
const KEYS = Object.values(Preferences).filter((value) => typeof value === 'string');
/** Preferences that hold something which Asha has left there. */
const leftByAsha = async () =>
  ((await Preferences.getMultipleItems(KEYS)) ?? []).flatMap(([key, value]) =>
    value?.includes('Asha') ? [key] : [],
  );

/** Tells of the phone, of prompts and of what was searched for, and of nobody. */
const STAYS = `SOCIAL_LOGIN_STATUS UserAgent AppVersion AppVersionCode fvid device_id IOSUniqueDeviceId
  isDeviceIDFetch luid notificationStatus selectedPincode intervalId timeoutId intervalHp intervalPDP m_category
  ms_category L_SEEN_PRODUCT previous_page_name PreviousLinkName PRODUCT_ID IS_SEARCHED search_history socialProof
  AppForceUpdate flexi_viewed_date isOnBoardingScreenToShow isFirstTimePhotoPermission active_screen target_type
  alert_viewed_date`.split(/\s+/);

beforeEach(async () => {
  shop.visitors.clear();
  // Written before the login, because the marker would otherwise overwrite what the login stores
  // under the same keys.
  await Promise.all(KEYS.map((key) => Preferences.setItem(key, '["Asha"]')));
  await logIn(shop.asha());
  // Cleared after the login, so that a resetUser found later can only come from the farewell.
  journal.clear();
});
afterEach(() => jest.restoreAllMocks());

const tick = (milliseconds = 0) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test.each([
  ['logout', []],
  // The back end may have to hear of a payment that she has begun.
  ['ended', ['open_payments']],
  ['somebody else', []],
] as const)('%s: the phone keeps only what is its own', async (why, more) => {
  await farewells[why]();
  // Gives work that the farewell has started without waiting for it time to finish.
  await tick(50);
  // The comparison is exact in both directions: a key too many fails, and so does one of STAYS
  // that was cleared. For 'ended' the expected list is STAYS plus open_payments. Sorting makes the
  // order of the keys irrelevant.
  expect((await leftByAsha()).toSorted()).toEqual([...STAYS, ...more].toSorted());
  expect(await Preferences.getItem(Preferences.SESSION_TOKEN)).not.toBe('');
  expect(isLoggedIn()).toBe(why === 'somebody else');
  expect(journal.of('chat', 'resetUser')).not.toEqual([]);
});

// Only the names of the keys are compared, not their values.
test('whoever comes back finds what the phone knew of them', async () => {
  const before = await leftByAsha();
  await farewells.ended();
  await logIn(shop.asha());
  expect(await leftByAsha()).toEqual(before);
});

const photo: PersonalizedEntry = { fieldName: 'photo', contentType: 'IMAGE', value: ['family.jpg'] };

const fillStore = async () => {
  // The marker from beforeEach is no product, so the list has to start afresh before one is saved.
  await Preferences.removeItem(Preferences.RECENTLY_VIEWED_LIST);
  await saveProductAsRecentlyViewed({ productId: known.mugWithOnePhoto });
  const home = { ...newLocationDetails(), pincode: '560038', name: 'Asha Rao', address: '12 Park Road' };
  const places = { locationDetails: home, locationDetailsList: new HashMap([['india', home]]) };
  store.dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE_PLP, places));
  const forMug = { personalizedOptions: photo, productId: known.mugWithOnePhoto, personalizedText: '' };
  store.dispatch(PdpAction.setPersonalizedDetails(forMug));
  await Promise.all([
    store.dispatch(MyAccountAction.customerAccount()),
    store.dispatch(WalletAction.walletPrice(true)),
    store.dispatch(AddressAction.resetList({ viewIndex: 0 })),
    store.dispatch(fetchRecentlyViewed()),
  ]);
};

/** What the shop answers from now on arrives when the caller says so; only the farewell is quicker. */
const holdAnswers = () => {
  // The real fetch is taken before the spy replaces it; a call through globalThis inside the mock
  // would call the mock again without end.
  const { fetch } = globalThis;
  let arrive = (): void => undefined;
  const arrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = await fetch(address, init);
    // The request itself has gone out already, and only its answer is held back. Calls that match
    // the pattern must pass: a farewell that waited for a held answer would never finish, since
    // arrive is called only after it.
    if (!/logout|userType|getHashParams|loginByAccessToken/.test(`${address}`)) await arrived;
    return answer;
  });
  return arrive;
};

/**
 * A HashMap is written out by its own toText, so that its entries are searched too.
 */
const stateText = () =>
  JSON.stringify(store.getState(), (_name, value) => (value instanceof HashMap ? value.toText() : value));
const PERSONAL = /Asha|Rao|98765|Park Road|"balance"|mug/i;

test.each([
  ['logout', false],
  // She may go on with the gift as a guest.
  ['ended', true],
  ['somebody else', false],
] as const)('%s: the state tells nothing of her, not even by late answers', async (why, isPhotoLeft) => {
  await fillStore();
  // Proves that there is something to remove; otherwise the same pattern would also be missing
  // from a state that was never filled.
  expect(stateText()).toMatch(PERSONAL);

  const arrive = holdAnswers();
  const late = fillStore();
  // Lets the second round of requests start while she is still logged in. That round cannot be
  // awaited here, as it ends only after arrive.
  await tick(200);
  await farewells[why]();
  arrive();
  await late;
  expect(stateText()).not.toMatch(PERSONAL);
  // The file's name does not match PERSONAL, so 'ended' can keep the photo and still pass the
  // check above.
  expect(stateText().includes('family.jpg')).toBe(isPhotoLeft);
  expect(store.getState().pdp.locationDetails?.pincode).toBe('560038');
});
