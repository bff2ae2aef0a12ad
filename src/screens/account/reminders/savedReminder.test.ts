/*
 * Checks which ten yearly dates `comingDates` gives for a saved day, with the clock set to nine in
 * the evening of 5 March 2025.
 */
import { describeInZones } from '@/base/testInZones';
import { setTime, setTimeBack } from '../../../../scripts/testClock';
import { comingDates } from './savedReminder';

const dayOf = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate(), date.getHours()].join();

describeInZones(() => {
  beforeAll(() => setTime(new Date(2025, 2, 5, 21).toISOString()));
  afterAll(setTimeBack);

  // Days are compared without their hour, so 5 March still counts although ten o'clock has passed,
  // while 4 March moves to 2026.
  test.each([
    ['2025-03-05', '2025,3,5,10', '2034,3,5,10'],
    ['2025-12-31', '2025,12,31,10', '2034,12,31,10'],
    ['2025-03-04', '2026,3,4,10', '2035,3,4,10'],
    ['2019-07-01', '2025,7,1,10', '2034,7,1,10'],
    ['2024-02-29', '2026,2,28,10', '2035,2,28,10'],
  ])('%s comes round on %s', (saved, next, last) => {
    const { occasion_date, ...years } = comingDates(saved) as Record<string, Date>;
    const dates = Object.values(years).map(dayOf);
    expect([occasion_date && dayOf(occasion_date), dates[0], dates[9], dates.length]).toEqual([
      next,
      next,
      last,
      10,
    ]);
    for (const [name, date] of Object.entries(years)) expect(name).toBe(`year_${date.getFullYear()}_date`);
  });

  // Years are added to the saved day itself, so the 28th of 2026 and 2027 does not carry over into
  // 2028.
  test('a 29 February keeps its day where there is one', () => {
    const { year_2028_date: leapYear } = comingDates('2024-02-29');
    expect(dayOf(leapYear as Date)).toBe('2028,2,29,10');
  });
});
