/*
 * Runs the real `logOut` against the test shop, logged in anew before each test, and checks what
 * is left behind: the login state, the request sent, the data given to Facebook and the Google
 * session.
 */
import { Preferences } from '@/config/preferences';
import { googleSignIn } from '@/platform/googleSignIn';
import { journal } from '@/platform/journal';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { logOut } from './logOut';

const shop = testShop();

beforeEach(() => shop.logInAsha());
afterEach(() => jest.restoreAllMocks());

test('a logout that the server refuses is one all the same', async () => {
  // Enough failures that repeated attempts would be refused as well.
  shop.faults.add({ operation: 'logout', kind: 'fail', times: 9 });
  await logOut();
  expect(store.getState().userReducer.isLoggedIn).toBe(false);
  // The request still has to carry the login's token, so it must be put together before the stored
  // login is cleared.
  expect(shop.sent.find(({ operation }) => operation === 'logout')?.text).toContain('tok-100234');
  // It would go on matching what the next person does with the last one.
  expect(journal.of('facebook', 'setUserData').at(-1)?.details).toEqual([{ fn: '', em: '', ph: '' }]);
});

test('only a login with Google is ended there too', async () => {
  const signOut = jest.spyOn(googleSignIn, 'signOut');
  // The stored login type decides whether Google is involved.
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'otp_Login');
  await logOut();
  expect(signOut).not.toHaveBeenCalled();
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'google_Login');
  await logOut();
  expect(signOut).toHaveBeenCalledTimes(1);
});
