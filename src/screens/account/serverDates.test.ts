/*
 * Checks that calendar days read the same in different time zones, while moments follow the
 * phone's clock.
 */
import { writeTime } from '@/base/clockTime';
import { describeInZones } from '@/base/testInZones';
import { readDay, readMoment, writeDay } from './serverDates';

describeInZones(() => {
  // 18:30 in Greenwich on 4 August is midnight of the 5th in India. The 1965 value is negative, so
  // the minus sign must be accepted; 30 February has the right shape but is no day.
  test.each([
    ['1990-08-05', '1990-08-05'],
    ['1990-08-05 00:00:00.0', '1990-08-05'],
    // Midnight in India, and in Greenwich.
    [Date.UTC(1990, 7, 4, 18, 30), '1990-08-05'],
    [`${Date.UTC(1990, 7, 5)}`, '1990-08-05'],
    ['1990-08-04T18:30:00.000+0000', '1990-08-05'],
    [Date.UTC(1965, 0, 31), '1965-01-31'],
    ['1990-02-30', ''],
    ['05-08-1990', ''],
    [undefined, ''],
  ])('the day of %j is %j', (value, day) => {
    expect(readDay(value)).toBe(day);
  });

  test('a moment is told by the phone’s clock', () => {
    const shown = (value: unknown) => writeTime(readMoment(value), 'DD MMM, HH:mm');
    // Built from local parts, so its three spellings must all show 15:04.
    const instant = new Date(2027, 2, 5, 15, 4);
    expect([instant.getTime(), instant.toISOString(), '2027-03-05 15:04:00'].map(shown)).toEqual(
      Array(3).fill('05 Mar, 15:04'),
    );
    expect(shown('soon')).toBe('Invalid date');
  });
});

test('a missing day has no parts', () => {
  expect([writeDay('2025-03-05', 'D MMM'), writeDay('', 'D MMM')]).toEqual(['5 Mar', '']);
});
