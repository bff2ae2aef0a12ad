/*
 * Starts the real navigator and splash against a test shop and checks which screens the shopper
 * reaches, and when. Fonts, reachability, the media view and the main screens are stubbed, and
 * links are fed in by hand. `startApp` renders the app and records screens in `way`, while
 * `passUntil` moves the fake clock and lets the shop's answers arrive between steps. A test can
 * put another answer in the shop's place through `brokenAnswer`, which is looked up anew at each
 * request. The store, `listeners` and `seen` live as long as the module, so tests reset or account
 * for what earlier ones left.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCallback } from 'react';
import { Alert } from 'react-native';
import { type MainRoutes, navigationRef, openScreen } from '@/base/navigation';
import { runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { fetchCartCount } from '@/network/operations/cart';
import { attributionSdk } from '@/platform/attributionSdk';
import { loadFonts } from '@/platform/fonts';
import { openingLinks } from '@/platform/openingLinks';
import { isConnected } from '@/platform/reachability';
import { appUpdates } from '@/screens/home/appUpdates';
import { AppConfigAction } from '@/store/appConfig';
import { HomeScreenAction } from '@/store/confirmOrder';
import store from '@/store/store';
import { testShop } from '../../../scripts/testShop';
import { AppNavigator } from '../AppNavigator';
import { pageNames } from '../pages';

const mockPlayer = { end: () => {} };
// Each render hands its `onEnd` to `mockPlayer`, so a test ends the video by calling
// `mockPlayer.end()`. Without that call the media never report an end.
jest.mock('./SplashMediaView', () => ({
  SplashMediaView: ({ onEnd }: { onEnd: () => void }) => {
    mockPlayer.end = onEnd;
    return null;
  },
}));
jest.mock('@/platform/fonts', () => ({ loadFonts: jest.fn(async () => undefined) }));
jest.mock('@/platform/reachability', () => ({ isConnected: jest.fn(async () => true) }));
jest.mock('../MainStackNavigator', () => ({ MainStackNavigator: () => <PlainScreens /> }));

const Main = createNativeStackNavigator<MainRoutes>();
/** Screens report themselves when they come to the front. */
const seen: string[] = [];
const PlainScreen = () => {
  const { name } = useRoute();
  // Runs on focus, not on mount, so a screen that is merely drawn beneath the splash is not
  // counted. The memoised callback keeps a rerender from reporting the same visit twice.
  useFocusEffect(
    useCallback(() => {
      seen.push(name);
    }, [name]),
  );
  return null;
};
const PlainScreens = () => (
  <Main.Navigator>
    {(['main', ...pageNames] as const).map((name) => (
      <Main.Screen key={name} name={name} component={PlainScreen} />
    ))}
  </Main.Navigator>
);

type Answer = (address: string, init?: RequestInit) => Promise<Response>;

testShop();
let shopAnswer: Answer;
/** Answers in place of the shop. */
let brokenAnswer: (address: string) => Answer | undefined;
/**
 * Requests the shop has yet to answer. `passUntil` empties this set before the clock moves on, so
 * real network time never shows up in `way`.
 */
const awaited = new Set<Promise<unknown>>();

beforeAll(() => {
  const nodeFetch = globalThis.fetch;
  shopAnswer = (address, init) => {
    // The body is read to its end before the request counts as answered. The new response is built
    // from the text alone, so the shop's status and headers do not reach the app.
    const answer = nodeFetch(address, init).then(async (reply) => new Response(await reply.text()));
    awaited.add(answer);
    return answer.finally(() => awaited.delete(answer));
  };
  globalThis.fetch = (address, init) =>
    (brokenAnswer(`${address}`) ?? shopAnswer)(`${address}`, init ?? undefined);
});

const listeners = new Set<(link: string) => void>();
const hearLink = (link: string) => {
  for (const hear of listeners) hear(link);
};
let startedAt = 0;
/** Each screen on the way, with the seconds after which it was reached, in the steps in which the app's time passes. */
let way: string[] = [];

beforeEach(() => {
  // `Date` and the timeouts are faked together, so `startedAt` and the app's pauses share one
  // clock. `setImmediate` stays real because `passUntil` waits for it between steps.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  brokenAnswer = () => undefined;
  runValues.host = '';
  runValues.countryCatalogIdArray = [];
  // The store outlives each test, and a splash that finds the app already open would skip its
  // session start.
  store.dispatch(HomeScreenAction.changeAppOpen(false));
  jest.spyOn(openingLinks, 'onLater').mockImplementation((hear) => {
    listeners.add(hear);
    return () => listeners.delete(hear);
  });
});
afterEach(async () => {
  // What hangs is given up by then, and the next start asks anew.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
});

const startApp = (link: string | null = null, splashConfig = {}) => {
  // Has to come before the render, since the splash reads its configuration from the store once,
  // as it starts.
  store.dispatch(AppConfigAction.setSplashConfig(splashConfig));
  jest.spyOn(openingLinks, 'first').mockResolvedValue(link);
  startedAt = Date.now();
  way = [];
  render(<AppNavigator />);
  navigationRef.addListener('state', () => {
    const name = navigationRef.getCurrentRoute()?.name ?? '';
    // Rounded up to tenths of a second: home without a link comes after pauses of 300 and 500 ms,
    // so 800 ms become step 8 and "main 0.8". Further state events on the same screen add nothing.
    const step = Math.ceil((Date.now() - startedAt) / 100);
    if (name !== 'Splash' && !way.at(-1)?.startsWith(name)) way.push(`${name} ${step / 10}`);
  });
};

/** Lets the app's time pass, in which the shop needs none to answer. */
const passUntil = async (second: number, isOver = () => false) => {
  // `second` counts from the start of the app, not from this call, so a moment already past
  // returns at once. The inner loop repeats because new requests may join while earlier ones are
  // settling.
  while (Date.now() < startedAt + second * 1000 && !isOver()) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(100);
      while (awaited.size) await Promise.allSettled(awaited);
      await new Promise(setImmediate);
    });
  }
};

const LIST = 'https://shop.test/uae/cakes';
const GIFT = 'https://shop.test/gift/red-roses';
const CAMPAIGN = 'https://velora.onelink.test/diwali';
const VIDEO = { activeValue: 'video', video: 'https://shop.test/splash.mp4' };
/**
 * An empty `layers` array is still truthy, so this counts as a real animation; its `loop` is what
 * keeps the start from waiting for it.
 */
const LOOP = { activeValue: 'animation', animation: { json: { layers: [] }, loop: true } };

const resolveCampaign = () =>
  attributionSdk.deliver({ status: 'FOUND', isDeferred: false, data: { af_dp: GIFT } });

type Event = [second: number, happen: () => void];

// The times follow from the splash's pauses. A plain link waits 300 ms, giving 0.3. An unresolved
// campaign link takes 300 + 1000 + 500 ms, giving 1.8, and one that comes at 2 s during the video
// takes 1000 + 500 ms, giving 3.5, as the link itself ends the video. What an event sets off at
// once is seen one step later: a video that ends at 3 gives 3.1.
test.each<[what: string, link: string | null, config: object, events: Event[], way: string[]]>([
  ['no link', null, {}, [], ['main 0.8']],
  ['a link', LIST, {}, [[5, () => navigationRef.goBack()]], ['GiftListScreen 0.3', 'main 5']],
  ['a campaign link', CAMPAIGN, {}, [[0.8, resolveCampaign]], ['Pdp 1.1']],
  ['a campaign link that nobody resolves', CAMPAIGN, {}, [], ['main 1.8']],
  ['a campaign link that carries its own', `${CAMPAIGN}?af_web_dp=${GIFT}`, {}, [], ['Pdp 1.8']],
  ['a campaign link resolved late', CAMPAIGN, {}, [[3, resolveCampaign]], ['main 1.8', 'Pdp 3.3']],
  ['a video', null, VIDEO, [[3, () => mockPlayer.end()]], ['main 3.1']],
  ['a video and a link', LIST, VIDEO, [[3, () => mockPlayer.end()]], ['GiftListScreen 3.1']],
  ['a video that never ends', null, VIDEO, [], ['main 10']],
  ['a video without an address', null, { activeValue: 'video' }, [], ['main 0.8']],
  ['a video that is not waited for', null, { ...VIDEO, activeValue: 'VIDEO' }, [], ['main 0.8']],
  ['an animation without an end', null, LOOP, [], ['main 0.8']],
  ['a link during the video', null, VIDEO, [[2, () => hearLink(LIST)]], ['GiftListScreen 2.1']],
  ['a campaign link during the video', null, VIDEO, [[2, () => hearLink(CAMPAIGN)]], ['main 3.5']],
  [
    'links while the app runs',
    null,
    {},
    [
      [2, () => hearLink(LIST)],
      [3, () => hearLink(CAMPAIGN)],
      [6, resolveCampaign],
    ],
    ['main 0.8', 'GiftListScreen 2.1', 'Pdp 6.3'],
  ],
])('a start with %s', async (_what, link, config, events, expected) => {
  startApp(link, config);
  for (const [second, happen] of events) {
    await passUntil(second);
    act(happen);
  }
  // Goes well past the last expected screen, so that an unwanted later move would show up in `way`
  // too.
  await passUntil(15);
  expect(way).toEqual(expected);
});

test('an app that is opened anew in the same run has one that follows links', async () => {
  for (const _start of [1, 2]) {
    startApp();
    await passUntil(1);
    screen.unmount();
  }
  // Each start first removes the listener of the one before, even when that belonged to an earlier
  // test, so just the newest is left.
  expect(listeners.size).toBe(1);
});

test('home is drawn beneath the splash, and is not seen when a late link leads elsewhere', async () => {
  seen.length = 0;
  startApp();
  await passUntil(0.5);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'MainStackNavigator',
    'Splash',
  ]);
  // At 0.5 s the splash is still in its 500 ms pause before going home. The link takes the turn
  // from that attempt, which then ends without leaving the splash.
  act(() => hearLink(LIST));
  await passUntil(3);
  expect(seen).toEqual(['GiftListScreen']);
  act(() => navigationRef.goBack());
  expect(seen).toEqual(['GiftListScreen', 'main']);
});

test('home is drawn when its fonts are there, since a phone would not redraw its texts', async () => {
  // The 2 s stay below the 4 s that the splash grants its fonts, so home comes with the fonts and
  // not with the time limit.
  jest.mocked(loadFonts).mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 2000)));
  startApp();
  await passUntil(1.8);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Splash']);
  await passUntil(3);
  expect(way).toEqual(['main 2']);
});

test('switches that failed at the start come when the shopper goes on, and with them a forced update', async () => {
  const checkUpdates = jest.spyOn(appUpdates, 'check').mockResolvedValue();
  // The switches are kept from test to test, so they are set to known values that the shop's
  // answer must visibly change.
  FeatureControl.change({ mediaQueryEmail: '', isPlpSwitchToR2: false });
  brokenAnswer = (address) =>
    /APP_FEATURE|R2_API/.test(address) ? async () => new Response('{}') : undefined;
  startApp();
  await passUntil(5);
  expect(FeatureControl).toMatchObject({ mediaQueryEmail: '', isPlpSwitchToR2: false });
  expect(checkUpdates).not.toHaveBeenCalled();
  brokenAnswer = () => undefined;
  // Opening a screen is what makes the app ask for the switches again, now that the shop answers
  // properly.
  act(() => openScreen('CartScreen'));
  await passUntil(7);
  expect(FeatureControl).toMatchObject({
    mediaQueryEmail: expect.stringContaining('@'),
    isPlpSwitchToR2: true,
  });
  expect(checkUpdates).toHaveBeenCalledTimes(1);
});

/**
 * The last two outlast the 15 s a start is given here. They stand in for `shopAnswer` and so are
 * not in `awaited` meanwhile; otherwise `passUntil` would hang on them.
 */
const faults: [string, Answer][] = [
  ['an error', async () => new Response('{"status":500}')],
  ['half a JSON', async () => new Response('{"status":200,"data":"{')],
  ['nothing', () => new Promise(() => {})],
  [
    'the answer after 30 s',
    (...asked) => new Promise((resolve) => setTimeout(() => resolve(shopAnswer(...asked)), 30_000)),
  ],
];

describe.each(faults)('a start that gets %s', (_what, fault) => {
  const breakAnswersTo = (part: string) => {
    brokenAnswer = (address) => (address.includes(part) ? fault : undefined);
  };

  test.each(['APP_FEATURE_CONTROL', 'calenderFooterMsg', 'geo.json', 'WALLET_INFO'])(
    'for %s does not wait',
    async (part) => {
      breakAnswersTo(part);
      startApp(LIST);
      await passUntil(15, () => way.length > 0);
      // The same 0.3 as for a link with nothing broken, which shows that the start does not depend
      // on this answer.
      expect(way).toEqual(['GiftListScreen 0.3']);
    },
  );

  test.each([
    ['R2_API_CONFIG', LIST],
    ['countrieslist', LIST],
    ['/info/faq', 'https://shop.test/info/faq'],
    ['', 'https://shop.test/info/faq'],
    ['', null],
  ])('for "%s" ends within 15 s', async (part, link) => {
    breakAnswersTo(part);
    startApp(link);
    await passUntil(15, () => way.length > 0);
    // Which screen it is, and when it comes, is left open: what counts is that the shopper is not
    // stuck on the splash.
    expect(way).toHaveLength(1);
  });
});

test('without a network the app waits for the shopper, with no alert over what it says', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.mocked(isConnected).mockResolvedValue(false);
  // Nobody ends this video. Finding no network ends the media, so the later way home is not held
  // up by it.
  startApp(null, VIDEO);
  const retry = () => screen.queryByRole('button', { name: 'Try Again' });
  expect(retry()).toBeNull();
  // As the home page beneath does when the network was still there a moment ago.
  await fetchCartCount();
  await passUntil(1);
  fireEvent.press(retry() as never);
  expect(retry()).toBeNull();
  await passUntil(2);

  jest.mocked(isConnected).mockResolvedValue(true);
  // Pressed at 2 s, and the retry pauses 500 ms for a late link before going home, hence "main
  // 2.5". The first press, at 1 s, found no network and brought the button back.
  fireEvent.press(retry() as never);
  await passUntil(4);
  expect(way).toEqual(['main 2.5']);
  expect(alert).not.toHaveBeenCalled();
});
