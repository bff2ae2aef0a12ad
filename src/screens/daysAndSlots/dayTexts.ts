import { type ClockTime, INVALID_DATE } from '@/base/clockTime';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { formatDate } from '@/utils/dayTexts';

/** "5th Mar" */
export const shortDay = (day: string): string => rewriteDate(day, DD_MM_YYYY_FORMAT, 'Do MMM');

/** "Today", "Tomorrow" or "5th Mar"; a day that cannot be read stands as it came. */
export const nearDayText = (day: string, today: ClockTime): string => {
  const short = shortDay(day);
  return formatDate(day, today) || (short === INVALID_DATE ? day : short);
};

/** The first and the last of several days: "05 Mar, Friday - 07 Mar, Sunday" */
const rangeText = (days: string[]): string =>
  [days[0], days.at(-1)].map((day) => rewriteDate(day, DD_MM_YYYY_FORMAT, 'DD MMM, dddd')).join(' - ');

/** A day, or all days of a gift that comes on several. */
export type OneOrMoreDays = string | string[];

export const daysText = (days: OneOrMoreDays): string => {
  if (days.length === 0) return '';
  return typeof days === 'string' ? shortDay(days) : rangeText(days);
};
