/*
 * Runs the account model without drawing it, against a test shop and the real store. `openScreen`
 * is replaced by a recorder, and links and alerts by spies, so the tests compare what would have
 * been opened or shown. Covered are where a login leads, an ended login, the ways to customer
 * care, and the pages to read.
 */
import { PageSheets } from '@/components/sheets/pageSheets';
import { FeatureControl } from '@/config/featureControl';
import * as alert from '@/platform/alert';
import * as links from '@/platform/links';
import { LoginAction } from '@/store/login';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { AccountModel } from './accountModel';
import { faq, InfoPages, privacyPolicy, servicePage } from './infoPages';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockOpened: unknown[][] = [];
jest.mock('@/base/navigation', () => ({
  ...jest.requireActual('@/base/navigation'),
  // The array is touched only when a screen is opened, by which time it exists.
  openScreen: (...call: unknown[]) => void mockOpened.push(call),
}));

const shop = testShop();
const NOT_THERE = 'Something went wrong. Please try again.';

/**
 * Focus is given by hand, as no navigator is there to do it.
 */
const open = () => {
  const account = new AccountModel({}, testNavigation().navigation);
  account.focus();
  return account;
};
/**
 * Real time, not fake timers: the waits of 250 ms below outlast the model's delay of 200 ms.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const login = () => {
  const { toValue, flag } = store.getState().login;
  return [toValue, flag];
};
const logInAsha = async () => {
  await shop.logInAsha();
  store.dispatch(UserAction.setLoginStatus(true));
};

let opened: jest.SpyInstance;
let alerts: jest.SpyInstance;
// Restoring comes first, as it also puts back the feature switches that a test has replaced. The
// record is emptied in place because the mock keeps writing to that same array.
beforeEach(() => {
  jest.restoreAllMocks();
  mockOpened.length = 0;
  opened = jest.spyOn(links, 'openOutside').mockResolvedValue();
  alerts = jest.spyOn(alert, 'showAlert').mockReturnValue();
  store.dispatch(UserAction.setLoginStatus(false));
  store.dispatch(LoginAction.setToValue(0));
});

test('a guest who stays is led back here by a login, one who goes on is not, and a tile leads to its page', async () => {
  const account = open();
  account.blur();
  await wait(250);
  // The blur came before the 200 ms were over, so no target was noted.
  expect(login()).toEqual([0, undefined]);

  account.focus();
  await wait(250);
  expect(login()).toEqual([1, 'MyAccountPage']);

  account.openOrders();
  // A guest's tap opens the login instead, and its target replaces the account page noted before.
  expect([mockOpened, login()]).toEqual([[['LoginScreen']], [1, 'MyOrderPage']]);
  await logInAsha();
  account.openOrders();
  expect(mockOpened.at(-1)).toEqual(['MyOrderPage']);
});

test('a login that the server has ended is over, and the page asks for another', async () => {
  await logInAsha();
  shop.visitors.endLogins(shop.asha());
  const account = open();
  // The server's refusal arrives in reply to a request made on opening, so the test polls the
  // store until the login is gone.
  while (store.getState().userReducer.isLoggedIn) await wait(10);
  await wait(250);
  expect(login()).toEqual([1, 'MyAccountPage']);
  account.blur();
});

test('without a chat the shopper writes a mail; an address that never came is asked for again', async () => {
  jest.replaceProperty(FeatureControl, 'isChatEnabled', false);
  // Two failures cover the load on opening, which `care.load()` joins, and the one that
  // `callNumber` starts. The third request, begun by `composeMail`, is answered.
  shop.faults.add({ operation: 'getJsonFromContentId', kind: 'fail', times: 2, reply: { status: 404 } });
  const { care } = open();
  await care.load();
  await care.callNumber();
  expect([alerts.mock.calls, opened.mock.calls]).toEqual([[[NOT_THERE]], []]);

  care.composeMail();
  await care.load();
  await care.callNumber();
  expect(opened.mock.calls).toEqual([['mailto:care@example.com'], ['telprompt:+918045671234']]);
});

const become = servicePage('Become A Partner', 'appinfo/become-a-partner', '/info/become-a-partner');
const html = { isHtmlView: true, htmlString: expect.stringContaining('<') };
const site = { isHtmlView: false };

test.each([
  [
    'from the content platform',
    true,
    [{ ...html, headerTitle: become.title }, { ...html, title: "FAQ's" }, html],
    0,
  ],
  [
    'from the mobile site, which has no page for partners',
    false,
    [{ ...site, urlEndPoint: '/appinfo/faq' }, site],
    1,
  ],
])('pages to read come %s', async (_where, isInfoPageR2Enable, pages, missing) => {
  // With the switch off, a service page has no text at all, hence the one alert; the other two
  // fall back to the mobile site.
  jest.replaceProperty(FeatureControl, 'isInfoPageR2Enable', isInfoPageR2Enable);
  const account = open();
  // One after the other, since of overlapping calls only the last would open its page.
  for (const page of [become, faq, privacyPolicy]) await account.info.open(page);
  expect(mockOpened).toEqual(pages.map((page) => ['WebViewScreen', expect.objectContaining(page)]));
  expect(alerts.mock.calls).toEqual(Array(missing).fill(['Message', NOT_THERE]));
  // Stops the pending login check, which would otherwise write to the store during a later test.
  account.blur();
});

test('of two pages to read the last one opens, and none over another page or a sheet', async () => {
  jest.replaceProperty(FeatureControl, 'isInfoPageR2Enable', true);
  const isFocused = jest.fn(() => true);
  const sheets = new PageSheets<{ logOut: undefined }>();
  const info = new InfoPages({ isFocused }, sheets);
  // The second call overtakes the first. The third asks for the page already awaited and returns
  // at once, so one screen opens.
  await Promise.all([info.open(faq), info.open(privacyPolicy), info.open(privacyPolicy)]);
  expect(mockOpened).toEqual([['WebViewScreen', expect.objectContaining({ headerTitle: 'Privacy Policy' })]]);

  const covered = info.open(faq);
  // Opened while the text is still loading, which is enough to hold the page back.
  sheets.open('logOut');
  await covered;
  sheets.close('logOut');
  const opening = info.open(faq);
  expect(info.store.getState().awaited).toBe(faq);
  isFocused.mockReturnValue(false);
  await opening;
  // Still the one screen from the start, and `awaited` is cleared even though nothing opened, so
  // the row does not stay busy.
  expect([mockOpened.length, info.store.getState().awaited]).toEqual([1, undefined]);
});
