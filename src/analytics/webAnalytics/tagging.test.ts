/*
 * Checks the shared tagging through the tracker, on a simulated Android device, by comparing what
 * the journal recorded for the analytics service. Page views read the device's store before they
 * are sent, so those tests wait for pending work first; plain taps and direct states are sent at
 * once. The previous page name lives in one user object that the fake store updates.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { provideAppState } from '@/base/appState';
import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { webAnalyticsSdk } from '@/platform/webAnalyticsSdk';
import { AdobeAnalyticsTracker as Tracker } from './tracker';

// Jest lifts this above the imports, which matters because tagging.ts reads the platform once,
// while it loads.
jest.mock('@/platform/system', () => ({
  system: 'android',
  perSystem: (values: { android: unknown }) => values.android,
}));

const user = { previousPageName: '' };
// The dispatch has to store the page name, or the second page view could not name the first as its
// previous page.
provideAppState({
  getState: () => ({ userReducer: user, appConfig: { ctapSessionId: 'Visit-7' } }),
  dispatch: (action) => {
    const { type, payload } = action as { type: string; payload: string };
    if (type === 'PREVIOUS_PAGE_NAME') user.previousPageName = payload;
  },
});

/**
 * A zero timeout fires after the promise callbacks that are already queued and those they queue in
 * turn.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const hits = () => journal.of('webAnalytics').map(({ call, details }) => [call, ...details]);

beforeEach(async () => {
  await AsyncStorage.clear();
  user.previousPageName = '';
  journal.clear();
});

const visit = { 'app.sessionid': 'visit-7', 'app.platform': 'android', 'app.brand': 'vlr ind' };

test('a page view tells who looks at what, and where the shopper came from', async () => {
  Tracker.generalTagging('Home:india', 'Home', 'home');
  // The first view must be through before the login is stored and the next view starts: it reads
  // the login late, and sets the previous page name only then.
  await settled();
  await Preferences.setItem(Preferences.IS_LOGIN, 'true');
  await Preferences.setItem(Preferences.EMAIL, 'Asha.Rao@example.com');
  Tracker.generalTagging('cart:india', 'cart', 'cart');
  Tracker.basePageNameAction('cart:Empty');
  await settled();

  // The tap keeps the capitals of "Home:india" in its link page, while the page view lower-cases
  // the same name for app.prevpagename.
  expect(hits()).toEqual([
    [
      'trackState',
      'aa:vlr ind:home:india',
      {
        ...visit,
        'app.prevpagename': '',
        'app.loginstatus': 'guest',
        'app.custid': '',
        'app.custemail': '',
        'app.custmob': '',
        'app.name': 'aa:vlr ind:home:india',
        'app.channel': 'home',
        'app.pagecategory': 'home',
      },
    ],
    // A tap needs nothing from the device's store and overtakes the page view.
    [
      'trackAction',
      'cart:empty',
      {
        'app.linkname': 'cart:Empty',
        'app.linkpagename': 'aa:vlr ind:Home:india',
        'app.platform': 'android',
        'app.brand': 'vlr ind',
      },
    ],
    [
      'trackState',
      'aa:vlr ind:cart:india',
      expect.objectContaining({
        'app.prevpagename': 'aa:vlr ind:home:india',
        'app.loginstatus': 'logged in',
        'app.custemail': 'NuLHWRqmWPBni9MzgCxFewBFfLKZU+xx',
      }),
    ],
  ]);
});

test('a login that is reported twice at once counts once, the next one again', async () => {
  await Preferences.setItem(Preferences.LOGIN_TYPE, 'google_Login');
  const logIn = () => Tracker.login('my_account', 'account');

  logIn();
  // Comes before the first report has finished, so one hit is expected from both.
  logIn();
  await settled();
  expect(hits()).toEqual([
    [
      'trackAction',
      'my_account:google_login',
      expect.objectContaining({
        'app.loginStatus': 'guest',
        'app.loginmethod': 'google_login',
        'app.event.login': '1',
      }),
    ],
  ]);

  logIn();
  await settled();
  expect(hits()).toHaveLength(2);
});

test('only a named campaign goes with the hits', () => {
  const campaigns = [
    { utm_medium: 'mail', utm_source: 'June' },
    { utm_campaign: 'Rakhi', utm_source: 'June' },
  ];
  for (const campaign of campaigns) {
    Tracker.setUtmData(campaign);
    Tracker.trackState('Page', {});
  }
  // The campaign outlives a call, so it is removed here to keep it out of the hits of later tests.
  Tracker.setUtmData(undefined);
  expect(hits()).toEqual([
    ['trackState', 'page', {}],
    ['trackState', 'page', { utm_campaign: 'Rakhi', utm_medium: '', utm_source: 'June' }],
  ]);
});

test('a failing service is logged and disturbs nobody', () => {
  const failing = jest.spyOn(webAnalyticsSdk, 'trackAction').mockImplementation(() => {
    throw new Error('service gone');
  });
  Tracker.baseAction('tap');
  // Restored before the check, so that a failed expectation cannot leave the broken service to the
  // next test.
  failing.mockRestore();
  expect(journal.of('firebase', 'log').map(({ details }) => details)).toEqual([
    ['trackAction', 'Error: service gone'],
  ]);
});

test('texts are lower-cased, and what is not there is empty', () => {
  // Covers both sides of the truth test: the number 0 is dropped, the text "0" is kept.
  const values = [0, '0', 12, 'INDIA', undefined, null, Number.NaN];
  expect(values.map(Tracker.getInLowerCase)).toEqual(['', '0', '12', 'india', '', '', '']);
});
