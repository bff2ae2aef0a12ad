/*
 * Checks the countdown texts: the seconds to a cut-off, the name of the delivery day and the split
 * of the remaining time. Whatever compares two server readings runs in several time zones, because
 * the phone's own zone must not change the result.
 */
import { describeInZones } from '@/base/testInZones';
import {
  getExpiryDate,
  getHomePageTimerDate,
  getHomeTimerDate,
  getHomeTimerDay,
  getIsSameDayAvailable,
} from './countdown';

describeInZones(() => {
  test.each([
    ['17-12-2026 10-00-00', '17-12-2026 14-00-00', '14400'],
    ['17-12-2026 14-00-01', '17-12-2026 14-00-00', '-1'],
    // The phone's clock skips an hour here in Los Angeles, and in Auckland on the next line.
    ['14-03-2027 01-30-00', '14-03-2027 03-30-00', '7200'],
    ['26-09-2027 01-30-00', '26-09-2027 03-30-00', '7200'],
    ['17-12-2026 10-00-00', undefined, '0'],
  ])('from %s to %s are %s seconds', (now, cutOff, seconds) => {
    expect(getHomeTimerDate(now, cutOff)).toBe(seconds);
  });

  // Less than 24 hours to another date reads as tomorrow, even half an hour across New Year. The
  // third row is 25 hours ahead, one whole day, so the date is written out.
  test.each([
    ['17-12-2026 23-30-00', '17-12-2026 00-00-00', "Today's ", true],
    ['31-12-2026 23-30-00', '01-01-2027 00-00-00', "Tomorrow's ", false],
    ['17-12-2026 01-00-00', '18-12-2026 02-00-00', '18<sup>th</sup> Dec ', false],
    ['17-12-2026 01-00-00', undefined, '', false],
  ])('at %s a delivery on %s is %j', (now, delivery, label, isToday) => {
    expect(getHomeTimerDay(now, delivery)).toBe(label);
    expect(getIsSameDayAvailable(now, delivery)).toBe(isToday);
  });
});

// 360000 seconds are 100 hours: the timer parts keep them all, while the expiry text wraps at 24
// and shows 100 - 4 * 24 = 4.
test.each([
  [59, ['', '00', '59'], '0:00:59'],
  [125, ['', '02', '05'], '0:02:05'],
  ['3725', ['01', '02', '05'], '1:02:05'],
  [360000, ['100', '00', '00'], '4:00:00'],
])('%s seconds left', (seconds, parts, expiryText) => {
  expect(Object.values(getHomePageTimerDate(seconds))).toEqual(parts);
  expect(getExpiryDate(seconds)).toBe(expiryText);
});

test('an unknown expiry stays empty', () => {
  expect(getExpiryDate(undefined)).toBe('');
});
