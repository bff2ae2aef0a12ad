/*
 * Reads, rewrites and compares dates. Text with a known pattern goes through rewriteDate, or
 * through readTime when days are to be counted; a day goes through dayOf, and an instant through
 * deviceTime or utcTime, which settle whose clock applies. A caller must therefore pick the helper
 * that fits the form of its value.
 */
import {
  countBetween,
  deviceTime,
  isSameDay,
  MONTHS,
  readTime,
  type TimeUnit,
  utcTime,
  WEEKDAYS,
  writeLabel,
  writeTime,
} from '@/base/clockTime';
import { getCurrentDate, rewriteDate } from '@/utils/days';
import { dayOf, dayWithSuffix, getDayNumberSuffix } from '@/utils/dayTexts';

// Patterns and names

export const yyyy_MM_dd_FORMAT = 'yyyy-MM-dd';
export const DD_MM_YYYY_BACK_SLASH = 'DD/MM/YYYY';
export const YYYY_MM_DD_HH_mm_ss_SSSZ = "YYYY-MM-DD HH:mm:ss.SSS'Z'";
export const DD_MM_YYYY_hh_mm_a = 'DD/MM/YYYY hh:mm A';
export const ddd_MMM_DD = 'ddd, MMM DD';

/**
 * Cuts before raising the case: January gives JAN.
 */
const capitals = (word: string): string => word.slice(0, 3).toUpperCase();

/**
 * The shared array itself, not a copy, so changing it in place would reach whoever reads WEEKDAYS.
 */
export const dayName = WEEKDAYS;
export const shortDayNameCaps = WEEKDAYS.map(capitals);
export const shortMonthNameCaps = MONTHS.map(capitals);
/**
 * The index counts from 0; one outside the list gives an empty text instead of undefined.
 */
export const getMonthOfYear = (index: number): string => MONTHS[index]?.slice(0, 3) ?? '';
export const getNumberSuffix = (day: unknown): string => getDayNumberSuffix(day);

// Parts of a day

export const getOnlyDateFromGivenDate = (text: unknown, pattern: string): string =>
  rewriteDate(text, pattern, 'DD');
export const getMonthInMMMFromDate = (text: unknown, pattern: string): string =>
  rewriteDate(text, pattern, 'MMM');
export const getMonthFromDate = (text: unknown, pattern: string): string => rewriteDate(text, pattern, 'MM');
export const getYearFromDate = (text: unknown, pattern: string): string => rewriteDate(text, pattern, 'YYYY');

/**
 * Number makes the day fit for comparing; an empty text from writeTime would become 0, not NaN.
 */
export const getDateFromGivenDate = (day: unknown): number => Number(writeTime(dayOf(day), 'D'));
export const getDayNameFromGivenDate = (day: unknown): string => writeLabel(dayOf(day), 'ddd').toUpperCase();
export const getMonthNameFromGivenDate = (day: unknown): string =>
  writeLabel(dayOf(day), 'MMM').toUpperCase();
/**
 * Takes an instant rather than a day, and writes weekday, month, day and year, not the month
 * alone.
 */
export const getMonthNameFromDate = (instant: unknown): string =>
  writeLabel(deviceTime(instant), 'ddd MMM DD YYYY');
/**
 * The pattern starts with a space to part the month from the day and its suffix.
 */
export const getDeliveryOptionsDate = (day: unknown): string =>
  dayWithSuffix(dayOf(day)) + writeLabel(dayOf(day), ' MMM, dddd');

/**
 * Written in UTC, so the phone's zone does not shift it: 18:45 UTC stays 18:45.
 */
export const getDateForTicketHistory = (timestamp: unknown, pattern: string): string =>
  writeTime(utcTime(timestamp), pattern);

/** A slot on the 12-hour clock without the half of the day: "09:00 - 01:00". */
export const slotTimes12 = (start: unknown, end: unknown): string =>
  [start, end].map((time) => rewriteDate(time, 'HH:mm', 'hh:mm')).join(' - ');

// From day to day

/** Whether two instants lie on the same day of the phone's calendar. */
export const isTodayOrTomorrowDate = (first: unknown, second: unknown): boolean =>
  isSameDay(deviceTime(first), deviceTime(second));

/**
 * Positive when the first date is the later one: 05-04-2027 against 03-04-2027 gives 2 days.
 * countBetween takes the earlier date first, hence the swap. Both texts must follow the same
 * pattern.
 */
export const getDateDifference = (
  later: unknown,
  earlier: unknown,
  pattern: string,
  unit: TimeUnit,
): number => countBetween(readTime(earlier, pattern), readTime(later, pattern), unit);

/** Whole days until the date. */
export const getDaysDifference = (text: unknown, pattern: string): number =>
  getDateDifference(text, getCurrentDate(pattern), pattern, 'days');

/** The engagement service takes date values as they are. */
export const getCtDate = <Value>(value: Value): Value => value;
