/*
 * Drives the login model without drawing a screen, against a test shop that answers its requests.
 * The open helper builds a model with a navigation that records each way taken, and the tests then
 * read those ways, the model's state, the toast and the journal. Both the model and the list of
 * ways are replaced whenever open is called, so a test has to read them after its last opening.
 * The account chooser and the alert are mocked, and the flag in the shared store decides where a
 * login leads.
 */
import { waitFor } from '@testing-library/react-native';
import type { LoginScreenParams } from '@/base/routes/loginAndPlace';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { chooseAccount } from '@/platform/accountChooser';
import { showAlert } from '@/platform/alert';
import { facebook } from '@/platform/facebook';
import { journal } from '@/platform/journal';
import { localAccounts } from '@/platform/localAccounts';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { LoginModel } from './loginModel';

jest.mock('@/platform/accountChooser', () => ({ chooseAccount: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));

const shop = testShop();
const ASHA = 'asha.rao@example.com';
const [asha, meera] = localAccounts;

let login: LoginModel;
let went: unknown[][];
const open = (params: LoginScreenParams = {}, getCartDetails?: () => void) => {
  const { navigation, went: taken } = testNavigation();
  // The same array that the navigation writes to, so ways taken later appear in it as well.
  went = taken;
  login = new LoginModel({ navigation, params, getCartDetails });
  login.focus();
};
const enter = (email: string) => {
  login.emailForm.type('email', email);
  return login.submitEmail();
};
const page = () => login.store.getState().pageName;
const toast = () => toastLayer.getState().toast?.text1;
/**
 * Destructured accounts may be undefined for the type checker; the cast removes that, and changes
 * nothing at run time.
 */
const choose = (account = asha) =>
  jest.mocked(chooseAccount).mockResolvedValue(account as typeof asha & object);

beforeEach(() => {
  Preferences.clearLoginDetails();
  toastLayer.setState({ toast: undefined });
  jest.mocked(showAlert).mockClear();
  journal.clear();
  // The same state that openLogin sets up: 1 means that the login is open, and the flag names the
  // page that asked for it.
  store.dispatch(LoginAction.setToValue(1, 'MyAccountPage'));
  open();
});
// Ends the model's watching of the store, which all tests share; a model left open would go on
// reacting to the flags of later tests.
afterEach(() => login.close());

// Follows the three branches of findAccount: one account that may log in is sent a code, one that
// may not gets the alert, and any other count of accounts leads to the registration.
test('an address leads to the code, to the registration, or to why nobody may log in', async () => {
  await enter(` ${ASHA} `);
  expect(went).toEqual([
    ['navigate', 'LoginOtpScreen', expect.objectContaining({ email: ASHA, phoneNum: '9876543210' })],
  ]);

  FeatureControl.change({ accountDisableMsgOnLogin: 'This account has been closed.' });
  await enter('farah.khan@example.com');
  expect(showAlert).toHaveBeenCalledWith('This account has been closed.');
  // The single way is still the one of the first address, so the refused one has led nowhere.
  expect([page(), went.length]).toEqual(['password', 1]);

  await enter('meera@example.com');
  expect(login.store.getState()).toMatchObject({
    pageName: 'register',
    email: 'meera@example.com',
    logintoken: expect.stringMatching(/^reg-/),
  });
});

// For a known shopper findAccount makes two requests in turn, and either may fail. Both failures
// end in tellFailure, where the server's own words, here "Not now", come before the general text.
test.each(['usl', 'sendOTP'])('a known shopper whose "%s" fails stays, and is told', async (operation) => {
  shop.faults.add({ operation, kind: 'fail', reply: { status: 400, errorMessage: 'Not now' } });
  await enter(ASHA);
  expect([page(), toast(), went]).toEqual(['password', 'Not now', []]);
});

test('an answer that comes after the shopper has left leads nowhere', async () => {
  const getSavedAddress = jest.fn();
  open({ screenName: 'Gate', getSavedAddress });
  const sent = enter(ASHA);
  // Closing comes between the request and its answer, which is why the promise is awaited only
  // afterwards. From here on isTooLate discards the answer.
  login.close();
  await sent;
  // They are logged in all the same when the server has taken their code.
  login.checkLoginNavigation('loginOtp');
  // With the screen name 'Gate' getSavedAddress would be called after a login; having left is what
  // prevents it.
  expect([went, getSavedAddress.mock.calls]).toEqual([[], []]);
  // The store is told of the login even so: handleClose sets the value to 0 before it matters
  // whether the shopper has left.
  expect(store.getState().login.toValue).toBe(0);
});

// The model compares the address it asked about with the one now in the form. They differ here, so
// it stops before the second request, and the shop must not have seen any sendOTP.
test('no code goes to an address that was corrected while it was looked up', async () => {
  const sent = enter('vikram.shah@example.com');
  login.emailForm.type('email', ASHA);
  await sent;
  expect([went, shop.sent.filter(({ operation }) => operation === 'sendOTP')]).toEqual([[], []]);
});

test('while an address is looked up, nothing else on the page begins', async () => {
  // An account is ready to be chosen, so that only the running submission can keep the provider's
  // login from going through.
  choose();
  const sent = enter(ASHA);
  await login.signInWith('google');
  await login.showInfo('terms');
  await sent;
  expect(login.store.getState().openInfo).toBeUndefined();
  expect(went).toEqual([['navigate', 'LoginOtpScreen', expect.anything()]]);
});

/** What is left of a stack, given the ways that were taken. */
const stackAfter = (...names: string[]): string[] => {
  // The stack is closed by dispatching a function of the navigation state. Calling it with made-up
  // routes shows which of them it keeps; where nothing was dispatched, the stack stays as it was.
  const closing = went.find(([way]) => way === 'dispatch')?.[1] as
    | ((state: object) => { payload: { routes: { name: string }[] } })
    | undefined;
  const routes = names.map((name) => ({ name, key: name }));
  return closing ? closing({ routes }).payload.routes.map(({ name }) => name) : names;
};

test.each([
  ['MyAccountPage', []],
  ['AddonScreen', [['navigate', 'DeliveryAddress', { VLRCashView: true }]]],
  ['MyOrderPage', [['navigate', 'MyOrderPage']]],
  ['sameDay', [['navigate', 'main', undefined]]],
])('after a login "%s" goes on, and only the login has left the stack', (flag, ways) => {
  // Set before the call, because checkLoginNavigation reads the flag first and then replaces it
  // with 'Success'.
  store.dispatch(LoginAction.setToValue(1, flag));
  login.checkLoginNavigation('loginOtp');
  expect(stackAfter('main', 'CartScreen', 'LoginScreen', 'LoginOtpScreen')).toEqual(['main', 'CartScreen']);
  // A registration needs no code screen.
  expect(stackAfter('main', 'CartScreen', 'LoginScreen')).toEqual(['main', 'CartScreen']);
  // The first entry is the dispatch that closes the login. For 'MyOrderPage' two ways are
  // recorded, and the second is the navigation expected here.
  expect(went.slice(1)).toEqual(ways);
  expect(store.getState().login).toMatchObject({ toValue: 0, flag: 'Success' });
});

test('the cart, the delivery details and the gate go on by themselves', () => {
  // Returns how many ways had been taken at the moment of the call. A 1 therefore means that the
  // stack had been closed before the cart was asked to go on.
  const goOn = jest.fn(() => went.length);
  const ask = (flag: string, ...opening: Parameters<typeof open>) => {
    store.dispatch(LoginAction.setToValue(1, flag));
    open(...opening);
    login.checkLoginNavigation('', 'google');
    return went.length;
  };
  // The login's screens are gone by the time the cart is called.
  expect(ask('DeliveryDetailsScreen', { updateCartAndGetNext: goOn })).toBe(1);
  // Without updateCartAndGetNext among the parameters, the getCartDetails given to the model is
  // called instead.
  expect(ask('DeliveryDetailsScreen', {}, goOn)).toBe(1);
  expect(goOn.mock.results.map(({ value }) => value)).toEqual([1, 1]);

  const getSavedAddress = jest.fn();
  // The gate takes no way at all, not even the closing of the stack; it only hears which provider
  // was used.
  expect(ask('HomeSavedAddress', { screenName: 'Gate', getSavedAddress })).toBe(0);
  expect(getSavedAddress.mock.calls).toEqual([['google']]);
});

test('a provider account logs in, and no proof of it is written down', async () => {
  choose();
  await login.signInWith('google');
  expect(went).toHaveLength(1);
  expect(await Preferences.getItem(Preferences.FIRST_NAME)).toBe('Asha');
  expect(store.getState().userReducer.isLoggedIn).toBe(true);
  // The login does not wait for its analytics, so the event may be recorded after signInWith has
  // returned.
  await waitFor(() =>
    expect(journal.of('engagement', 'recordEvent').at(-1)?.details).toEqual([
      'Login Success',
      expect.objectContaining({ login_status: true }),
    ]),
  );
  // The next check looks for something absent, and would prove little if it ran before the entries
  // were there.
  await waitFor(() => expect(journal.of('firebase').length).toBeGreaterThan(1));
  expect(JSON.stringify(journal.entries)).not.toMatch(/proof-|tok-/);
});

test('an Apple account that hides its address goes by its id', async () => {
  choose(meera);
  await login.signInWith('apple');
  expect(await Preferences.getItem(Preferences.EMAIL)).toBe(`apple.${meera?.id}`);
  expect(await Preferences.getItem(Preferences.LOGIN_TYPE)).toBe('apple_login');
});

test('a phone whose Facebook login would fail does not offer it, whatever the shop has switched on', async () => {
  const status = { enableFacebookLogIn: true, enableGoogleLogIn: true };
  // Stored before the opening, as the model reads it when it opens.
  await Preferences.setItem(Preferences.SOCIAL_LOGIN_STATUS, JSON.stringify(status));
  jest.spyOn(facebook, 'canLogIn').mockResolvedValueOnce(false);
  open();
  const offered = () => login.store.getState().socialLoginStatus;
  // The state starts with Apple switched on as well. Equality without that field shows that the
  // stored status has replaced the initial one, and that Facebook was then switched off on top of
  // it.
  await waitFor(() => expect(offered()).toEqual({ ...status, enableFacebookLogIn: false }));
  await Preferences.setItem(Preferences.SOCIAL_LOGIN_STATUS, '');
});

test.each(['google', 'facebook'] as const)('who is refused with %s is told, and stays', async (provider) => {
  choose();
  shop.asha().isDisabled = true;
  await login.signInWith(provider);
  // Put back before the expectations, so that a failing one does not leave her account closed for
  // the tests that follow.
  shop.asha().isDisabled = false;
  expect(toast()).toMatch('This account has been closed');
  expect(went).toEqual([]);
});
