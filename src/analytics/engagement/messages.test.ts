/*
 * Delivers pushes and in-app messages through the engagement SDK and checks which link gets opened
 * and how often. The tracker and AppsFlyer share one openLink mock, so a link opened by either of
 * them counts. Time is faked, because some links open only after a delay.
 */
import { type EngagementMessage, engagementSdk } from '@/platform/engagementSdk';
import { AppsFlyer } from '../attribution';
import { CleverTapTracker as Tracker } from './tracker';

const PUSH = 'CleverTapPushNotificationClicked';
const IN_APP = 'CleverTapInAppNotificationButtonTapped';
const CAKES = 'https://shop.example/cakes';
const ROSES = 'https://shop.example/roses';

const openLink = jest.fn();
const onOpened = jest.fn();

beforeEach(() => {
  // Timers must be faked before the listeners start, so that every delay they set can be advanced
  // by hand.
  jest.useFakeTimers();
  Tracker.init(openLink, onOpened);
  AppsFlyer.init(openLink);
});
afterEach(() => {
  Tracker.removeClevertapListeners();
  AppsFlyer.removeAppsFlyerListener();
  jest.clearAllMocks();
  jest.useRealTimers();
});

// The last column counts calls of onOpened, not opened links: three pushes in a burst call it
// three times, yet only the last link opens.
test.each<[kind: string, message: EngagementMessage, payloads: object[], link: string, opened: number]>([
  ['a push', PUSH, [{ dl: ROSES }], ROSES, 1],
  ['a push with both links', PUSH, [{ dl: ROSES, af_dp: CAKES }], ROSES, 1],
  ['a push of a campaign', PUSH, [{ dl: '', af_dp: ROSES }], ROSES, 0],
  ['a burst of pushes', PUSH, [{ dl: CAKES }, { dl: CAKES }, { dl: ROSES }], ROSES, 3],
  ['a burst of pushes of a campaign', PUSH, [{ af_dp: CAKES }, { af_dp: ROSES }], ROSES, 0],
  ['a message in the app', IN_APP, [{ dl: ROSES }], ROSES, 1],
  ['a message in the app, tapped twice', IN_APP, [{ dl: ROSES }, { dl: ROSES }], ROSES, 2],
  ['a message of a campaign, tapped twice', IN_APP, [{ af_dp: ROSES }, { af_dp: ROSES }], ROSES, 2],
])('%s opens its link once', (_kind, message, payloads, link, opened) => {
  for (const payload of payloads) {
    // A fresh copy keeps the table's payloads unchanged, whatever a listener does to its message.
    engagementSdk.deliver(message, { ...payload });
    // The short gap keeps the messages of a row within one burst; the full second after the loop
    // lets waiting links open.
    jest.advanceTimersByTime(100);
  }
  jest.advanceTimersByTime(1000);
  expect(openLink.mock.calls).toEqual([[link]]);
  expect(onOpened).toHaveBeenCalledTimes(opened);
});

test('the splash screen may start the tracker again, also while a part of the service fails', () => {
  jest.spyOn(engagementSdk, 'createNotificationChannel').mockImplementation(() => {
    throw new Error('broken');
  });
  // A second start without removal must neither throw nor register the listeners twice, or the tap
  // below would open its link twice.
  Tracker.init(openLink, onOpened);
  engagementSdk.deliver(IN_APP, { dl: ROSES });
  // No time has been advanced here, so the link of an in-app message must open at once.
  expect(openLink.mock.calls).toEqual([[ROSES]]);
  engagementSdk.deliver(PUSH, {});
  Tracker.removeClevertapListeners();
  // Arrives after the listeners are gone, so even a second later the count stays at 1.
  engagementSdk.deliver(PUSH, { dl: ROSES });
  jest.advanceTimersByTime(1000);
  expect(openLink).toHaveBeenCalledTimes(1);
});
