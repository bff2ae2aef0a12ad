import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { MAIN_SCREENS, type MainRoutes, navigationRef } from '@/base/navigation';
import { runValues } from '@/base/runValues';
import { addressesOn, settings } from '@/config/settings';
import { attributionSdk } from '@/platform/attributionSdk';
import { openingLinks } from '@/platform/openingLinks';
import { AppConfigAction } from '@/store/appConfig';
import { HomeScreenAction } from '@/store/confirmOrder';
import store from '@/store/store';
import { type Shop, startShop } from '../../../shop/server';
import { AppNavigator } from '../AppNavigator';

const mockVideo = { end: () => {} };
jest.mock('@/platform/video', () => ({
  Video: ({ onEnd }: { onEnd: () => void }) => {
    mockVideo.end = onEnd;
    return null;
  },
}));
jest.mock('../MainStackNavigator', () => ({ MainStackNavigator: () => <PlainScreens /> }));

const Main = createNativeStackNavigator<MainRoutes>();
const PlainScreen = () => null;
const PlainScreens = () => (
  <Main.Navigator screenOptions={{ headerShown: false }}>
    {(['main', ...MAIN_SCREENS] as const).map((name) => (
      <Main.Screen key={name} name={name} component={PlainScreen} />
    ))}
  </Main.Navigator>
);

let shop: Shop;
let sent = new Set<Promise<unknown>>();
let breaks: (address: string) => Promise<Response> | undefined;
const nodeFetch = globalThis.fetch;

beforeAll(async () => {
  shop = await startShop();
  Object.assign(settings, addressesOn(shop.origin));
  globalThis.fetch = (address, init) => {
    const broken = breaks(`${address}`);
    if (broken) return broken;
    const reply = nodeFetch(address, init).then(async (given) => new Response(await given.text()));
    sent.add(reply);
    reply.finally(() => sent.delete(reply));
    return reply;
  };
});
afterAll(() => shop.close());

let start = 0;
let way: string[] = [];
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  breaks = () => undefined;
  way = [];
  start = Date.now();
  runValues.host = '';
  runValues.countryCatalogIdArray = [];
  store.dispatch(HomeScreenAction.changeAppOpen(false));
});
afterEach(() => jest.useRealTimers());

/** Lets the app's time pass; the shop answers in no time. */
const pass = async (milliseconds: number) => {
  for (let gone = 0; gone < milliseconds; gone += 100) {
    await act(async () => {
      await jest.advanceTimersByTimeAsync(100);
      while (sent.size) await Promise.allSettled(sent);
      await new Promise(setImmediate);
    });
  }
};

const startApp = (config = {}, link: string | null = null) => {
  store.dispatch(AppConfigAction.setSplashConfig(config));
  jest.spyOn(openingLinks, 'first').mockResolvedValue(link);
  render(<AppNavigator />);
  navigationRef.addListener('state', () => {
    way.push(`${navigationRef.getCurrentRoute()?.name} ${(Date.now() - start) / 1000}`);
  });
};

test('x', async () => {
  startApp();
  await pass(3000);
  expect(way).toEqual([]);
});
test('y', async () => {
  startApp({}, 'https://shop.test/uae/cakes');
  await pass(3000);
  expect(way).toEqual([]);
});
