/*
 * Checks the helpers that count, name and rewrite days, with a fake clock in place of the real
 * one. Whatever depends on the phone's clock or zone runs in several time zones, with moments
 * chosen close to midnight, leap days and clock changes. The tests at the end cover texts that
 * come out the same in every zone. Clock and switches are shared state, so each test sets those it
 * depends on.
 */
import { describeInZones } from '@/base/testInZones';
import { FeatureControl } from '@/config/featureControl';
import {
  getDateDiffrence,
  getDateInYYYYMMDD,
  getDeliveryDateFromTimeStampForDAPage,
  getISOStringDateCt,
  getMeCurrentDate,
  getMeDateRange,
  localMidnight,
  utcMidnight,
} from './days';
import {
  formatDate,
  getDateMonth,
  getDayName,
  getDayNumberSuffix,
  getEarliestDelivery,
  getHourMinute,
  getMyOrderDate,
} from './dayTexts';
import { isSameDayDeliveryLinkShow } from './deliveryDays';

const DAY = 'DD-MM-YYYY';

// The system time can be set only while fake timers are on, so they stay on for all the tests
// here.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

/** Sets the phone's own clock, such as "2026-12-31T23:59". */
const setClock = (time: string) => jest.setSystemTime(new Date(time));

describeInZones(() => {
  test.each([
    ['2026-12-31T23:59', '31-12-2026', '1-1-2027'],
    ['2027-01-01T00:00', '01-01-2027', '02-01-2027'],
    ['2027-02-28T12:00', '28-02-2027', '1-3-2027'],
    ['2028-02-28T12:00', '28-02-2028', '29-02-2028'],
    // The nights before the clock is put forward: Los Angeles, Auckland
    ['2027-03-13T23:30', '13-03-2027', '14-03-2027'],
    ['2027-09-25T23:30', '25-09-2027', '26-09-2027'],
  ])('at %s today is %s and tomorrow %s', (time, today, tomorrow) => {
    // A time without an offset is read in the phone's zone, so 23:59 is the last minute of the day
    // in every zone.
    setClock(time);
    expect([today, tomorrow].map((day) => getDayName(day))).toEqual(['Today', 'Tomorrow']);
    expect([today, tomorrow].map((day) => formatDate(day))).toEqual(['Today', 'Tomorrow']);
    // The difference runs from the given day to today, so tomorrow is -1 and past days are
    // positive.
    expect([today, tomorrow].map((day) => getDateDiffrence(day, DAY))).toEqual([0, -1]);
  });

  test('days are counted across the changes of the clock', () => {
    setClock('2027-03-10T23:30');
    // From 10 March to 10 November are 245 calendar days, although some zones change their clocks
    // in between. Counting elapsed hours could lose a day.
    expect(getDateDiffrence('10-11-2027', DAY)).toBe(-245);
    expect(getDateDiffrence('07-03-2027', DAY)).toBe(3);
    expect(getDateDiffrence('', DAY)).toBeNaN();
  });

  test('the reminder calendar starts a year ago, also on a leap day', () => {
    // 29 February has no counterpart in 2027, so going back twelve months ends on the 28th.
    setClock('2028-02-29T00:10');
    expect([getMeDateRange(), getMeCurrentDate()]).toEqual(['2027-02-28', '2028-02-29']);
  });

  test('a delivery reads in the time and on the day of India', () => {
    // 18:45 in Greenwich plus 5:30 is 0:15 on the next day in India, so a wrong zone shows in the
    // hour and in the date.
    const afterMidnight = Date.UTC(2026, 11, 16, 18, 45);
    expect(`${getHourMinute(afterMidnight)} on ${getDateMonth(afterMidnight)}`).toBe('0:15 on 17 Dec');
    expect(getHourMinute(Date.UTC(2026, 11, 17, 4, 29))).toBe('9:59');

    // Built from local parts, noon falls on 16 December wherever the phone is, as the order date
    // follows the phone and not India.
    const localDay = new Date(2026, 11, 16, 12).getTime();
    expect(getMyOrderDate(localDay)).toBe('Wed, 16<sup>th</sup> Dec 26');
    // With the switch on, the day is read in India and becomes the 17th; with it off, the phone's
    // zone decides.
    FeatureControl.change({ istConversionEnabled: true });
    expect(getDeliveryDateFromTimeStampForDAPage(afterMidnight, DAY)).toBe('17-12-2026');
    FeatureControl.change({ istConversionEnabled: false });
    expect(getDeliveryDateFromTimeStampForDAPage(localDay, 'DD MMM')).toBe('16 Dec');
    expect([getHourMinute(null), getDateMonth(undefined), getMyOrderDate('soon')]).toEqual(['', '', '']);
  });

  test('events get the start of a day in Greenwich or where the phone is', () => {
    expect(getISOStringDateCt(utcMidnight('5-3-2027'))).toBe('2027-03-05T00:00:00.000Z');
    expect(localMidnight('05-03-2027')).toEqual(new Date(2027, 2, 5));
    expect(getISOStringDateCt(utcMidnight(''))).toBe('');
  });

  test('the link to gifts for today shows up to the minute of the cut-off in India', () => {
    FeatureControl.change({ showSameDayDeliveryLink: { pdp: true, da: false } });
    const isShown = (day: string, cutOff = '14:30', page = 'PDP') =>
      isSameDayDeliveryLinkShow(page, cutOff, day, DAY);
    // The offset fixes one instant for all zones, 09:00:59 in Greenwich. The seconds after 14:30
    // do not count yet, so the link is still there; it goes at 14:31, unless there is no cut-off
    // at all.
    setClock('2027-03-13T14:30:59+05:30');
    expect([isShown('14-03-2027'), isShown('13-03-2027'), isShown('soon')]).toEqual([true, false, false]);
    expect(isShown('14-03-2027', '14:30', 'Calendar')).toBe(false);
    setClock('2027-03-13T14:31+05:30');
    expect([isShown('14-03-2027'), isShown('14-03-2027', '')]).toEqual([false, true]);
  });
});

test('a day is named in the shape that its place asks for', () => {
  // A today far from March 2027 keeps "Today" and "Tomorrow" out of the expected names.
  setClock('2026-06-01T12:00');
  expect(getDayName('5-3-2027')).toBe('05<sup>th</sup> Mar');
  expect(getDayName('22-03-2027', true)).toBe('22nd Mar');
  expect(getDayName('05-03-2027', 'showDate')).toBe('05 Mar');
  expect(['_NA_', '', undefined, '32-01-2027'].map((day) => getDayName(day, true))).toEqual(['', '', '', '']);
});

// A missing date wins over a named day. Of the two spellings the first that holds "Today" or
// "Tomorrow" is taken, so "Friday" is passed over.
test.each([
  [{}, ''],
  [{ earliestDate: '_NA_', earliestDay: 'Today' }, ''],
  [{ earliestDate: '05-03-2027', eariestDay: 'Tomorrow', earliestDay: 'Today' }, 'Tomorrow'],
  [{ earliestDate: '05-03-2027', eariestDay: 'Friday', earliestDay: 'Today' }, 'Today'],
  [{ earliestDate: '05-03-2027' }, '05 Mar'],
])('the earliest delivery of %j is %j', (gift, expected) => {
  expect(getEarliestDelivery(gift)).toBe(expected);
});

// The parts are only split at "-", padded and reordered; a text with slashes has no second part
// and gives undefined.
test.each([
  ['5-3-2027', '2027-03-05'],
  ['12/05/2025', undefined],
  ['', undefined],
  [undefined, undefined],
])('%j is the calendar day %j', (day, expected) => {
  expect(getDateInYYYYMMDD(day)).toBe(expected);
});

test('names and endings of days', () => {
  // 11, 12 and 13 take "th" although 1, 2 and 3 do not, and 21 to 23 follow the last digit again.
  const days = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30, 31];
  expect(days.map((day) => getDayNumberSuffix(day, true)).join(' ')).toBe(
    'st nd rd th th th th st nd rd th st',
  );
  expect(getDayNumberSuffix('12')).toBe('<sup>th</sup>');
});
