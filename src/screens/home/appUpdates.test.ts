/*
 * Runs the update prompt against a fake system, a fake Android package and a fake clock, for both
 * platforms. A test calls start to store the installed version and the force flag, then promptOn
 * to set the day, run a check and read the prompt. The prompt lives in a module that the tests
 * share, which is why start clears it.
 */
import { payments } from '@/base/payments';
import { Preferences } from '@/config/preferences';
import { InAppUpdates } from '@/platform/appUpdates';
import { testNavigation } from '../../../scripts/testNavigation';
import { appUpdates } from './appUpdates';
import { HomeModel } from './homeModel';

const { APP_FORCE_UPDATE, APP_VERSION, FLEXI_UPDATE_VIEWED_DATE } = Preferences;

jest.mock('@/platform/system', () => {
  // perSystem looks at phone.system when it is called, so start can switch the platform after the
  // modules have been loaded.
  const phone = { system: 'ios', perSystem: (values: Record<string, unknown>) => values[phone.system] };
  return phone;
});
/** Android's store, as its package tells of it. */
const mockStore = { startUpdate: jest.fn(), answer: {} };
jest.mock('expo-in-app-updates', () => ({
  // Reads the answer at the call, which lets each case put its own into mockStore beforehand.
  checkForUpdate: async () => mockStore.answer,
  startUpdate: async (isImmediate: boolean) => mockStore.startUpdate(isImmediate),
}));
const mockOpen = jest.fn();
jest.mock('@/platform/links', () => ({ openOutside: async (link: string) => mockOpen(link) }));

const FRESH = { updateAvailable: true, storeVersion: '96', immediateAllowed: true };
/** Broken off earlier: the package starts none then. */
const INTERRUPTED = { updateAvailable: true, updateInProgress: true };

/** A phone on which version 5.1.3 was started first on the first of March. */
const start = async (system: 'ios' | 'android', isForced: 'Y' | 'N') => {
  Object.assign(jest.requireMock<object>('@/platform/system'), { system });
  await Preferences.setItem(APP_VERSION, '5.1.3');
  await Preferences.setItem(APP_FORCE_UPDATE, isForced);
  await Preferences.setItem(FLEXI_UPDATE_VIEWED_DATE, '');
  appUpdates.state.setState({ prompt: undefined });
};
const prompt = () => appUpdates.state.getState().prompt;
const promptOn = async (day: number) => {
  // Months count from 0, so 2 is March; noon keeps the date clear of midnight in the local time
  // zone.
  jest.setSystemTime(new Date(2027, 2, day, 12));
  await appUpdates.check();
  return prompt();
};

beforeAll(() => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_ANDROID_STORE = 'https://play.google.com';
  // Lays the Android members over the object that appUpdates.ts has imported, so that Android
  // cases reach the mocked package.
  Object.assign(InAppUpdates, jest.requireActual('@/platform/appUpdates.android').InAppUpdates);
  // iOS compares this 5.2.0 with the installed 5.1.3 and finds an update.
  globalThis.fetch = async () => new Response('{"results":[{"version":"5.2.0"}]}');
});
afterAll(() => jest.useRealTimers());
beforeEach(() => {
  jest.clearAllMocks();
  mockStore.answer = FRESH;
});

test.each(['ios', 'android'] as const)(
  'on %s an update that was put off is offered again after some days',
  async (system) => {
    await start(system, 'N');
    expect(await promptOn(1)).toBe('flexible');
    appUpdates.putOff();
    expect(prompt()).toBeUndefined();
    // The checks run in the order of their days. The update was put off on the first: a distance
    // of 0 or 3 days is too short, and 4 is enough.
    expect([await promptOn(1), await promptOn(4), await promptOn(5)]).toEqual([
      undefined,
      undefined,
      'flexible',
    ]);
    expect(mockStore.startUpdate).not.toHaveBeenCalled();
  },
);

test.each([
  ['ios', FRESH, []],
  ['android', FRESH, [[true]]],
  ['android', INTERRUPTED, []],
] as const)('on %s a forced update cannot be put off: %j', async (system, answer, started) => {
  mockStore.answer = answer;
  await start(system, 'Y');
  await promptOn(1);
  // One call with true is an immediate update. iOS starts none, and neither does an interrupted
  // one, yet the prompt is forced in all three cases.
  expect(mockStore.startUpdate.mock.calls).toEqual(started);
  appUpdates.putOff();
  appUpdates.accept();
  expect(prompt()).toBe('forced');
  expect(mockOpen).toHaveBeenCalledWith(expect.stringContaining('/app/id'));
});

test('a forced update stops who has come by a link and never sees the home page, but no payment', async () => {
  await start('android', 'Y');
  // begin gives back the function that ends this payment; until it is called, the check started by
  // the drawn home page holds its prompt back.
  const endPayment = payments.begin();
  const home = new HomeModel({}, testNavigation().navigation);
  home.draw();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([prompt(), mockStore.startUpdate.mock.calls]).toEqual([undefined, []]);
  endPayment();
  // Advancing by 0 moves no clock but lets the waiting promises go on to the prompt and the store.
  await jest.advanceTimersByTimeAsync(0);
  expect([prompt(), mockStore.startUpdate.mock.calls]).toEqual(['forced', [[true]]]);
  home.close();
});
