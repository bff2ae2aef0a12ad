import { type ClockTime, deviceTime, indiaTime, readTime, writeLabel } from '@/base/clockTime';
import { asText } from '@/base/records';
import { YYYY_MM_DD, YYYY_MM_DD_HH_MM_SS } from '@/utils/dateFormats';

/** The milliseconds of a value that names an instant; nothing for a day or a time on a wall clock. */
const instantOf = (value: unknown): number | undefined => {
  const text = asText(value);
  if (/^-?\d+$/.test(text)) return Number(text);
  return /\dT.*(?:Z|[+-]\d\d:?\d\d)$/.test(text) ? Date.parse(text) : undefined;
};

/**
 * A birthday or another day of the calendar as "YYYY-MM-DD", the same wherever the phone is; "" when it cannot be read.
 * The servers are in India: an instant stands for the day that it was there.
 */
export const readDay = (value: unknown): string => {
  const instant = instantOf(value);
  if (instant !== undefined) return writeLabel(indiaTime(instant), YYYY_MM_DD);
  const [day] = /^\d{4}-\d\d-\d\d/.exec(asText(value)) ?? [];
  return writeLabel(readTime(day, YYYY_MM_DD), YYYY_MM_DD);
};

/** A day of `readDay` in another pattern; "" stays "". */
export const writeDay = (day: string, pattern: string): string =>
  writeLabel(readTime(day, YYYY_MM_DD), pattern);

/** When something has happened, on the phone's clock. */
export const readMoment = (value: unknown): ClockTime => {
  const instant = instantOf(value);
  return instant === undefined ? readTime(value, YYYY_MM_DD_HH_MM_SS) : deviceTime(instant);
};
