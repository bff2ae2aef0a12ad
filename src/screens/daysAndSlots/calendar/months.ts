import { addDays, addMonths, type ClockTime, countBetween, readTime, writeTime } from '@/base/clockTime';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';

/** Days pass between the screens as "DD-MM-YYYY". */
export const readDay = (day: string | undefined): ClockTime => readTime(day, DD_MM_YYYY_FORMAT);
export const writeDay = (day: ClockTime): string => writeTime(day, DD_MM_YYYY_FORMAT);

/** The first day of the month in which a day lies. */
export const monthOf = (day: ClockTime): ClockTime => {
  const date = new Date(day);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth()) as ClockTime;
};

/** All days of a month, given its first one. */
export const daysOf = (month: ClockTime): ClockTime[] =>
  Array.from({ length: countBetween(month, addMonths(month, 1)) }, (_, index) => addDays(month, index));

/** The column of the day in a week that begins with Sunday. */
export const columnOf = (day: ClockTime): number => new Date(day).getUTCDay();
