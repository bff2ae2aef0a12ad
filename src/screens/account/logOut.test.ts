import { newLocationDetails } from '@/base/location';
import { Preferences } from '@/config/preferences';
import { googleSignIn } from '@/platform/googleSignIn';
import { MyAccountAction } from '@/store/account';
import { ActionTypes } from '@/store/actionTypes';
import { AddressAction } from '@/store/addressBook';
import { fetchRecentlyViewed } from '@/store/recentlyViewed';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { WalletAction } from '@/store/wallets';
import { saveProductAsRecentlyViewed } from '@/utils/storedProducts';
import { testShop } from '../../../scripts/testShop';
import { known } from '../../../shop/catalogue/known';
import { logOut } from './logOut';

const shop = testShop();
/** Tells of the phone, of prompts and of what was searched for, and of nobody. */
const STAYS = `SOCIAL_LOGIN_STATUS UserAgent AppVersion AppVersionCode fvid device_id IOSUniqueDeviceId
  isDeviceIDFetch luid notificationStatus selectedPincode intervalId timeoutId intervalHp intervalPDP m_category
  ms_category L_SEEN_PRODUCT previous_page_name PreviousLinkName PRODUCT_ID IS_SEARCHED search_history socialProof
  AppForceUpdate flexi_viewed_date isOnBoardingScreenToShow isFirstTimePhotoPermission active_screen target_type
  alert_viewed_date`.split(/\s+/);

const KEYS = Object.values(Preferences).filter((value) => typeof value === 'string');
/** Preferences that hold something which Asha has left there. */
const leftByAsha = async () =>
  ((await Preferences.getMultipleItems(KEYS)) ?? []).flatMap(([key, value]) =>
    value?.includes('Asha') ? [key] : [],
  );

afterEach(() => jest.restoreAllMocks());

beforeEach(async () => {
  await Promise.all(KEYS.map((key) => Preferences.setItem(key, '["Asha"]')));
  await shop.logInAsha();
  store.dispatch(UserAction.setLoginStatus(true));
});

const fillStore = async () => {
  await Preferences.removeItem(Preferences.RECENTLY_VIEWED_LIST);
  await saveProductAsRecentlyViewed({ productId: known.mugWithOnePhoto });
  const home = { ...newLocationDetails(), pincode: '560038', name: 'Asha Rao', address: '12 Park Road' };
  store.dispatch({ type: ActionTypes.LOCATION_PIN_CODE_PLP, payload: { locationDetails: home } });
  await Promise.all([
    store.dispatch(MyAccountAction.customerAccount()),
    store.dispatch(WalletAction.walletPrice(true)),
    store.dispatch(AddressAction.resetList({ viewIndex: 0 })),
    store.dispatch(fetchRecentlyViewed()),
  ]);
};

/** What the shop answers from now on arrives when the caller says so; only a logout is quicker. */
const holdAnswers = () => {
  const { fetch } = globalThis;
  let arrive = (): void => undefined;
  const arrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const answer = await fetch(address, init);
    if (!`${address}`.endsWith('/logout')) await arrived;
    return answer;
  });
  return arrive;
};

const PERSONAL = /Asha|Rao|98765|Park Road|"balance"|mug/i;

test('nothing of the shopper stays in the state, not even by an answer that comes after the logout', async () => {
  await fillStore();
  expect(JSON.stringify(store.getState())).toMatch(PERSONAL);

  const arrive = holdAnswers();
  const late = fillStore();
  await new Promise((resolve) => setTimeout(resolve, 200));
  await logOut();
  arrive();
  await late;
  expect(JSON.stringify(store.getState())).not.toMatch(PERSONAL);
  expect(store.getState().userReducer.isLoggedIn).toBe(false);
});

test.each([
  ['accepts', undefined],
  ['refuses', { status: 500 }],
])('when the server %s the logout, the phone keeps only what is its own', async (_what, reply) => {
  if (reply) shop.faults.add({ operation: 'logout', kind: 'fail', reply });
  await logOut();
  expect(await leftByAsha()).toEqual(STAYS);
  expect(shop.sent.find(({ operation }) => operation === 'logout')?.text).toContain('tok-100234');
});

test('only a login with Google is ended there too', async () => {
  const signOut = jest.spyOn(googleSignIn, 'signOut');
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'otp_Login');
  await logOut();
  expect(signOut).not.toHaveBeenCalled();
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'google_Login');
  await logOut();
  expect(signOut).toHaveBeenCalledTimes(1);
});
