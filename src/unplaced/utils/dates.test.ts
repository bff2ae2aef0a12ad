/*
 * Checks the counting of days, the history times, the slot texts and the countdown texts. The
 * checks on calendar days run inside describeInZones with a faked clock, so that today is fixed.
 */
import { describeInZones } from '@/base/testInZones';
import { localMidnight } from '@/utils/days';
import { calculatedRemainingTime, getProductDetailsTime } from './countdown';
import {
  getDateDifference,
  getDateForTicketHistory,
  getDaysDifference,
  isTodayOrTomorrowDate,
  slotTimes12,
} from './dates';

const DAY = 'DD-MM-YYYY';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

describeInZones(() => {
  test('days are counted across the changes of the clock', () => {
    // A text without a zone is local time, so it is half an hour before midnight; counting full 24
    // hours would give 0 for tomorrow.
    jest.setSystemTime(new Date('2027-03-13T23:30'));
    // 18 days left in March, 214 from April to October and 13 in November make 245.
    expect(['13-03-2027', '14-03-2027', '13-11-2027'].map((day) => getDaysDifference(day, DAY))).toEqual([
      0, 1, 245,
    ]);
    expect(getDateDifference('05-04-2027', '03-04-2027', DAY, 'days')).toBe(2);
    expect(isTodayOrTomorrowDate(new Date(), localMidnight('13-03-2027'))).toBe(true);
    expect(isTodayOrTomorrowDate(new Date(), localMidnight('14-03-2027'))).toBe(false);
  });

  test("a ticket's history has the hours of Greenwich", () => {
    // Date.UTC counts months from 0, so 11 is December.
    const time = getDateForTicketHistory(Date.UTC(2026, 11, 16, 18, 45), 'YYYY-MM-DD HH:mm:ss');
    expect(time).toBe('2026-12-16 18:45:00');
  });
});

test('slots on the 12-hour clock', () => {
  expect(slotTimes12('09:00:00', '13:00:00')).toBe('09:00 - 01:00');
  expect(slotTimes12('00:00', '12:30')).toBe('12:00 - 12:30');
});

test('the time left, with and without a zero before the minutes', () => {
  // 360000 seconds are 100 hours: hours are not wrapped into days and may take three digits.
  expect([59, 3725, 360000].map(getProductDetailsTime)).toEqual([
    '00:00:59 Hrs  ',
    '01:02:05 Hrs  ',
    '100:00:00 Hrs  ',
  ]);
  expect(calculatedRemainingTime(125)).toEqual({ hours: '', minutes: '2', seconds: '05' });
  expect(calculatedRemainingTime(3725)).toEqual({ hours: '01', minutes: '02', seconds: '05' });
});
