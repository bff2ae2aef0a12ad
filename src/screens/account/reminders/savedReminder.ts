import type { EventProperties } from '@/analytics/engagement/eventProperties';
import { addMonths, type ClockTime, deviceDate, deviceNow, readTime, writeTime } from '@/base/clockTime';
import { YYYY_MM_DD } from '@/utils/dateFormats';

const YEARS_AHEAD = 10;
/** When the mails go out. */
const TEN_O_CLOCK = 10 * 3_600_000;

const atTen = (day: ClockTime): Date => deviceDate((day + TEN_O_CLOCK) as ClockTime);

/**
 * The next time that a day comes round, and the nine times after it, for the service that writes to the shopper each
 * year. A 29 February is the 28th in years that have none.
 */
export const comingDates = (occasionDate: string): EventProperties => {
  const today = readTime(writeTime(deviceNow(), YYYY_MM_DD), YYYY_MM_DD);
  const saved = readTime(occasionDate, YYYY_MM_DD);
  const inYears = (years: number): ClockTime => addMonths(saved, 12 * years);
  let next = 0;
  while (inYears(next) < today) next += 1;
  const days = Array.from({ length: YEARS_AHEAD }, (_, index) => inYears(next + index));
  return {
    occasion_date: atTen(inYears(next)),
    ...Object.fromEntries(days.map((day) => [`year_${writeTime(day, 'YYYY')}_date`, atTen(day)])),
  };
};
