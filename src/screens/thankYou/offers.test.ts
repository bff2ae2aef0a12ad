/*
 * Checks the reminder for an occasion, the coupon sheet that follows a saved one, and the request
 * for a rating. Sheets go through SheetsInTurn, which shows them only while the page is in front,
 * so the tests switch focus by hand. Time is in their hands too: the offer's timers are collected
 * in an array and run when a test calls them.
 */
import { waitFor } from '@testing-library/react-native';
import { FeatureControl } from '@/config/featureControl';
import { Preferences } from '@/config/preferences';
import * as clipboard from '@/platform/clipboard';
import { journal } from '@/platform/journal';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { askForRating } from './ratePrompt';
import { ReminderOffer } from './reminderOffer';
import { SheetsInTurn } from './sheetsInTurn';

/**
 * Jest lifts the mock above the imports and lets its factory use an outer variable only if the
 * name begins with "mock". The getter reads it at each access, so a test can change the platform
 * midway.
 */
let mockSystem = 'android';
jest.mock('@/platform/system', () => ({
  get system() {
    return mockSystem;
  },
  perSystem: (values: Record<string, unknown>) => values[mockSystem],
}));

const shop = testShop('2027-04-01T10:00:00+05:30');
const TEXTS = '/lantern/v1/global/static/web/thankyoupageoccasionpopup';

const openOffer = async (texts?: object) => {
  if (texts) shop.faults.add({ operation: TEXTS, kind: 'fail', reply: texts });
  const inTurn = new SheetsInTurn();
  inTurn.onFocus();
  const timers: { run: () => void; delay: number }[] = [];
  const { navigation } = testNavigation();
  const offer = new ReminderOffer(navigation, inTurn, (run, delay) => timers.push({ run, delay }));
  await offer.getOccasionText();
  return { offer, inTurn, timers, opened: () => inTurn.sheets.opened?.name };
};

beforeEach(() => shop.logInAsha());

// A delay of 0 and a missing one both become 5000. The timer is set even while the feature is off;
// running it then opens nothing.
test.each([
  [{ delay: 3000 }, true, 3000, 'reminder'],
  [{ delay: 0 }, true, 5000, 'reminder'],
  [{}, false, 5000, undefined],
])('the reminder is offered as %j says, while it is switched on: %s', async (texts, isOn, delay, sheet) => {
  FeatureControl.change({ occasionPopupThankyou: isOn });
  const { timers, opened } = await openOffer(texts);
  expect(timers).toEqual([expect.objectContaining({ delay })]);
  timers[0]?.run();
  expect(opened()).toBe(sheet);
});

test.each([
  ['a coupon', undefined, 1, false],
  ['none', { status: 200 }, 0, false],
  ['a coupon, also when the calendar is open by then', undefined, 1, true],
])('a saved reminder brings %s, once the page is in front', async (_what, reply, copies, isCovered) => {
  const copyText = jest.spyOn(clipboard, 'copyText').mockReset().mockReturnValue();
  FeatureControl.change({ occasionPopupThankyou: true });
  journal.clear();
  const { offer, inTurn, timers, opened } = await openOffer({
    prefilledOccasion: 'Birthday',
    prefilledRelation: '',
  });
  timers[0]?.run();
  // The calendar is a page of its own.
  inTurn.onBlur();
  expect(opened()).toBeUndefined();
  inTurn.onFocus();
  expect(opened()).toBe('reminder');

  if (reply) shop.faults.add({ operation: 'addEditReminderes', kind: 'fail', reply });
  offer.form.fields.set({ name: 'Kamala', relation: 'Friend', occasionDate: '2027-05-05' });
  const saving = offer.form.save();
  // The page is covered while the save is still under way, so the answer arrives with the page out
  // of sight.
  if (isCovered) inTurn.onBlur();
  await saving;
  // The occasion was prefilled and left alone, hence true; the relation began empty and was filled
  // in by the test, hence false.
  await waitFor(() =>
    expect(journal.of('engagement', 'recordEvent')[0]?.details).toEqual([
      'Occasion Reminder Saved',
      expect.objectContaining({ is_occasion_auto: true, is_relationship_auto: false }),
    ]),
  );
  inTurn.onFocus();
  expect(opened()).toBeUndefined();
  inTurn.onBlur();
  // The second timer belongs to the coupon. It runs while the page is covered, so its sheet has to
  // wait for the focus.
  timers[1]?.run();
  expect(opened()).toBeUndefined();
  inTurn.onFocus();
  // The sheet opens in the row without a coupon too; there the difference shows in copyText, which
  // is not called.
  expect(opened()).toBe('coupon');
  offer.copyToClipBoard();
  expect(copyText).toHaveBeenCalledTimes(copies);
});

// The clock starts on 1 April. For 'days', 2 March is 30 days back and too recent, while 1 March
// is 31 days back and enough; an empty date does not ask. For 'screen' even yesterday is no
// obstacle.
test.each([
  ['', '', true],
  ['screen', '31-03-2027', true],
  ['days', '02-03-2027', false],
  ['days', '01-03-2027', true],
  ['days', '', false],
])('after "%s" of "%s" the app asks for a rating: %s', async (target, date, isAsked) => {
  // Preferences are written again for each platform, so the second does not start from what asking
  // on the first has left.
  for (mockSystem of ['android', 'ios']) {
    await Preferences.setItem(Preferences.TARGET_TYPE, target);
    await Preferences.setItem(Preferences.ALERT_VIEWED_DATE, date);
    journal.clear();
    const openSheet = jest.fn();
    // The first call's condition is false and must not ask. On Android a request from the third
    // call would show in the journal and break the count of one.
    await askForRating(() => false, openSheet);
    await askForRating(() => true, openSheet);
    await askForRating(
      () => true,
      () => undefined,
    );
    const asked = mockSystem === 'ios' ? openSheet.mock.calls : journal.of('inAppReview');
    expect(asked).toHaveLength(isAsked ? 1 : 0);
  }
});
