/*
 * Checks when a guest is offered the Google sign-in and what comes of a chosen account. Each test
 * starts from a state in which the offer is due, changes what it is about, and then reads the
 * journal to see whether the offer was made.
 */
import { waitFor } from '@testing-library/react-native';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import { chooseAccount } from '@/platform/accountChooser';
import { journal } from '@/platform/journal';
import { localAccounts } from '@/platform/localAccounts';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { isLoggedIn, UserAction } from '@/store/user';
import { testShop } from '../../scripts/testShop';
import { GooglePrompt } from './googlePrompt';

// By default no account gets chosen, so the tests that only count offers log nobody in.
jest.mock('@/platform/accountChooser', () => ({
  chooseAccount: jest.fn(async () => Promise.reject(new Error())),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(), showNotice: jest.fn() }));

const shop = testShop();

/**
 * Has to outlast the timer that beforeEach sets to 1. Otherwise the tests that expect no offer
 * would pass before one could come.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 20));
const timesOffered = () => journal.of('googleSignIn').length;

// Store, preferences and journal outlive a test, so whatever an earlier one used up or switched
// off is put back here.
beforeEach(async () => {
  FeatureControl.change({ timerForGoogleLoginPopup: 1 });
  store.dispatch(LoginAction.setShowGooglepopup(true));
  store.dispatch(LoginAction.setToValue(0));
  store.dispatch(UserAction.setLoginStatus(false));
  await Preferences.setItem(Preferences.SOCIAL_LOGIN_STATUS, '{"enableGoogleLogIn":true}');
  journal.clear();
});

test('a guest is offered the sign-in once a run, whatever page asks', async () => {
  // Each page makes its own prompt, so that an offer was already made has to be remembered outside
  // the instance.
  for (const page of ['Home', 'plp']) {
    new GooglePrompt(page).offerLater();
    await wait();
  }
  expect(timesOffered()).toBe(1);
});

// Each row spoils just one of the conditions set up in beforeEach, so a count of 0 can be put down
// to it.
test.each<[string, () => unknown]>([
  ['who is logged in', () => store.dispatch(UserAction.setLoginStatus(true))],
  ['who has the login open', () => store.dispatch(LoginAction.setToValue(1))],
  ['while the provider is off', () => Preferences.setItem(Preferences.SOCIAL_LOGIN_STATUS, '{}')],
])('nobody is asked %s', async (_who, prepare) => {
  await prepare();
  new GooglePrompt('Home').offerLater();
  await wait();
  expect(timesOffered()).toBe(0);
});

test('nobody is asked who has left the page', async () => {
  const prompt = new GooglePrompt('Home');
  prompt.offerLater();
  prompt.cancel();
  await wait();
  expect(timesOffered()).toBe(0);
});

test.each([
  ['logs in', false, 1],
  ['that is refused does not', true, 0],
])('a chosen account %s', async (_what, isDisabled, successes) => {
  const [account] = localAccounts;
  // Holds for the next call only; after that the chooser rejects again.
  if (account) jest.mocked(chooseAccount).mockResolvedValueOnce(account);
  // Set in both rows, so neither depends on what the other left in the shop.
  shop.asha().isDisabled = isDisabled;
  new GooglePrompt('Home').offerLater();
  const answered = () => JSON.stringify(journal.entries).includes('Allowed');
  await waitFor(() => expect(answered()).toBe(true));
  // Splitting gives one piece more than there are hits: two after a login, one after a refusal.
  expect(JSON.stringify(journal.entries).split('auto_popup_google_login_success')).toHaveLength(
    successes + 1,
  );
  expect(isLoggedIn()).toBe(!isDisabled);
});
