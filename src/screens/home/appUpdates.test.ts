import { Preferences } from '@/config/preferences';
import { testNavigation } from '../../../scripts/testNavigation';
import { HomeModel } from './homeModel';

const { APP_FORCE_UPDATE, APP_VERSION, FLEXI_UPDATE_VIEWED_DATE } = Preferences;

jest.mock('@/platform/system', () => {
  const phone = { system: 'ios', perSystem: (values: Record<string, unknown>) => values[phone.system] };
  return phone;
});
const mockStart = jest.fn();
jest.mock('@/platform/appUpdates', () => ({
  getStoreVersion: async () => '5.2.0',
  InAppUpdates: {
    checkNeedsUpdate: async () => ({
      updateAvailability: 2,
      versionCode: '96',
      isImmediateUpdateAllowed: true,
    }),
    startUpdate: async (isImmediate: boolean) => mockStart(isImmediate),
  },
}));
jest.mock('@/platform/links', () => ({ openOutside: async (link: string) => mockStart(link) }));

/** A phone on which version 5.1.3 was started first on the first of March. */
const start = async (system: 'ios' | 'android', isForced: 'Y' | 'N') => {
  Object.assign(jest.requireMock<object>('@/platform/system'), { system });
  await Preferences.setItem(APP_VERSION, '5.1.3');
  await Preferences.setItem(APP_FORCE_UPDATE, isForced);
  await Preferences.setItem(FLEXI_UPDATE_VIEWED_DATE, '');
  const { updates, store } = new HomeModel({}, testNavigation().navigation);
  return {
    updates,
    promptOn: async (day: number) => {
      jest.setSystemTime(new Date(2027, 2, day, 12));
      store.setState({ updatePrompt: undefined });
      await updates.check();
      return store.getState().updatePrompt;
    },
    prompt: () => store.getState().updatePrompt,
  };
};

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
beforeEach(() => jest.clearAllMocks());

test('an update that was put off is offered again after some days', async () => {
  const { updates, promptOn, prompt } = await start('ios', 'N');
  expect(await promptOn(1)).toBe('flexible');
  updates.putOff();
  expect(prompt()).toBeUndefined();
  expect([await promptOn(1), await promptOn(4), await promptOn(5)]).toEqual([
    undefined,
    undefined,
    'flexible',
  ]);
});

test('a forced update cannot be put off', async () => {
  const { updates, promptOn, prompt } = await start('ios', 'Y');
  await promptOn(1);
  updates.putOff();
  updates.accept();
  expect(prompt()).toBe('forced');
  expect(mockStart).toHaveBeenCalledWith(expect.stringContaining('/app/id'));
});

test('Android’s store asks by itself, and covers the app only when the update is forced', async () => {
  const optional = await start('android', 'N');
  for (const day of [1, 2, 5]) expect(await optional.promptOn(day)).toBeUndefined();
  const forced = await start('android', 'Y');
  await forced.promptOn(1);
  expect(mockStart.mock.calls).toEqual([[false], [false], [true]]);
});
