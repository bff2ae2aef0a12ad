import { attributionSdk } from '@/platform/attributionSdk';
import { engagementSdk } from '@/platform/engagementSdk';
import { journal } from '@/platform/journal';
import { AppsFlyer } from './attribution';
import { AnalyticsTracker } from './facade';

const opened: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  opened.length = 0;
  // A start that is repeated must not make every link count twice.
  for (const _start of [1, 2])
    AnalyticsTracker.init(
      (link) => opened.push(link),
      () => undefined,
    );
});
afterEach(() => jest.useRealTimers());

const found = (data: Record<string, unknown>, isDeferred = true) =>
  attributionSdk.deliver({ status: 'FOUND', isDeferred, data });

test.each<[what: string, arrive: () => void, link: string[]]>([
  [
    'a link made for the app',
    () => found({ af_dp: '/gift/roses', deep_link_value: '/cakes' }),
    ['/gift/roses'],
  ],
  [
    'the campaign of an install',
    () => found({ af_dp: '', deep_link_value: '/cakes', deep_link_sub1: '/plants' }),
    ['/cakes'],
  ],
  ['the second word of a campaign', () => found({ deep_link_sub1: '/plants' }), ['/plants']],
  ['the campaign of an old install', () => found({ deep_link_value: '/cakes' }, false), []],
  [
    'a link that was not found',
    () => attributionSdk.deliver({ status: 'NOT_FOUND', isDeferred: true, data: { af_dp: '/cakes' } }),
    [],
  ],
  [
    'a push with such a link',
    () => engagementSdk.deliver('CleverTapPushNotificationClicked', { af_dp: '/offers' }),
    ['/offers'],
  ],
  [
    'the last of a burst',
    () => {
      found({ af_dp: '/first' });
      jest.advanceTimersByTime(200);
      found({ af_dp: '/second' });
      jest.advanceTimersByTime(299);
      expect(opened).toEqual([]);
    },
    ['/second'],
  ],
  [
    'nothing once the app has gone',
    () => {
      AppsFlyer.removeAppsFlyerListener();
      found({ af_dp: '/late' });
    },
    [],
  ],
])('opens %s', (_what, arrive, link) => {
  arrive();
  jest.advanceTimersByTime(2000);
  expect(opened).toEqual(link);
});

test.each([
  ['QuickSearch', ['af_list_view']],
  ['SUGGESTION', ['af_search', 'af_list_view']],
  ['QUERY', ['af_search']],
  ['home', ['af_list_view']],
])('a list reached by %s', (from, events) => {
  journal.clear();
  AppsFlyer.categoryPage({ from, categoryId: 'roses-lp' });
  expect(journal.of('attribution', 'logEvent').map(({ details }) => details[0])).toEqual(events);
});
