/*
 * Tests when a visit counts as new and how its start event names the page. The real reducer holds
 * the state, so the check time stored by one call is what the next call measures from.
 */
import { provideAppState } from '@/base/appState';
import { engagementSdk } from '@/platform/engagementSdk';
import { journal } from '@/platform/journal';
import { appConfig } from '@/store/appConfig';
import { CleverTapTracker as Tracker } from './tracker';

let state = appConfig(undefined, { type: 'start' });
provideAppState({
  getState: () => ({ appConfig: state }),
  dispatch: (action) => {
    state = appConfig(state, action as { type: string });
  },
});

const MINUTE = 60_000;
/**
 * Timers are faked, so waiting means giving pending promises enough turns to run out.
 */
const settled = async () => {
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
};
const starts = () =>
  journal.of('engagement', 'recordEvent').map(({ details: [name, properties] }) => {
    const { page_name, page_type, channel } = properties as Record<string, unknown>;
    return [name, page_name, page_type, channel];
  });

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2027, 2, 14), doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.spyOn(engagementSdk, 'getCleverTapID').mockImplementation((answer) => answer(null, 'CT1'));
  journal.clear();
});
afterEach(() => jest.useRealTimers());

test('a visit begins after more than 20 minutes away, and each check has an id of its own', async () => {
  const ids: unknown[] = [];
  // The first check finds no stored time and starts a visit. After 5 minutes none starts; 21
  // minutes less a second truncates to 20, which is not above the limit; a full 21 starts the
  // second visit. Each pause counts from the check before it, not from the last start.
  for (const pause of [0, 5 * MINUTE, 21 * MINUTE - 1000, 21 * MINUTE]) {
    jest.advanceTimersByTime(pause);
    Tracker.checkSessionStart(undefined, 'GiftListScreen');
    ids.push(state.ctapSessionId);
    await settled();
  }
  expect(starts()).toEqual([
    ['Custom Session Start', 'PLP', 'PLP', undefined],
    ['Custom Session Start', 'PLP', 'PLP', undefined],
  ]);
  expect(new Set(ids).size).toBe(4);
  // The id joins the first letter of the platform, the frozen time in milliseconds and a number
  // from 10 to 99.
  expect(ids[0]).toMatch(/^i_1804982400000_[1-9]\d$/);
});

test.each([
  ['https://shop.example/gift/red-roses?utm_source=mail', 'red-roses', 'PDP', 'mail'],
  ['https://shop.example/cakes', 'cakes', 'PLP', undefined],
  ['nowhere', 'HOME', 'HOME', undefined],
  [null, 'HOME', 'HOME', undefined],
])('a visit that begins with the link %s', async (link, pageName, pageType, channel) => {
  // State outlives each case, so the stored time is removed to make the next check start a visit.
  state = { ...state, ctSessionTimeStamp: undefined };
  // A link says more than the page that lies beneath.
  Tracker.checkSessionStart(link, link ? 'ProductDetailScreen' : '');
  await settled();
  expect(starts()).toEqual([['Custom Session Start', pageName, pageType, channel]]);
});
