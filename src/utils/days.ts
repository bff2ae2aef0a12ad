import {
  addMonths,
  countBetween,
  deviceDate,
  deviceNow,
  deviceTime,
  indiaTime,
  readTime,
  utcTime,
  writeTime,
} from '@/base/clockTime';
import { asText } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { DD_MM_YYYY_FORMAT, YYYY_MM_DD } from './dateFormats';

/** The date text in another pattern; "Invalid date" when it does not fit the first one. */
export const rewriteDate = (text: unknown, from: string, to: string): string =>
  writeTime(readTime(text, from), to);

/** "5-3-2027" as "2027-03-05"; nothing for a text without "-". */
export const getDateInYYYYMMDD = (day: unknown): string | undefined => {
  const [date = '', month, year = ''] = asText(day).split('-');
  return month === undefined ? undefined : `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`;
};

export const getDateFormatHyphenToSlash = (day: string | undefined): string | undefined =>
  day?.replace(/-/g, '/');

export const getCurrentDate = (pattern: string): string => writeTime(deviceNow(), pattern);
export const getMeCurrentDate = (): string => getCurrentDate(YYYY_MM_DD);

/** The first day of a calendar that goes so many months back. */
export const getMeDateRange = (months = 12): string => writeTime(addMonths(deviceNow(), -months), YYYY_MM_DD);

export const getDeliveryDateFromTimeStamp = (timestamp: unknown, pattern: string): string =>
  writeTime(deviceTime(timestamp), pattern);

export const getDeliveryDateFromTimeStampIST = (timestamp: unknown, pattern: string): string =>
  writeTime(indiaTime(timestamp), pattern);

export const getDeliveryDateFromTimeStampForDAPage = (timestamp: unknown, pattern: string): string =>
  FeatureControl.istConversionEnabled
    ? getDeliveryDateFromTimeStampIST(timestamp, pattern)
    : getDeliveryDateFromTimeStamp(timestamp, pattern);

const today = (pattern: string) => readTime(getCurrentDate(pattern), pattern);

/** Whole days since the date; NaN, which is neither above nor below any number, when it cannot be read. */
export const getDateDiffrence = (text: unknown, pattern: string): number =>
  countBetween(readTime(text, pattern), today(pattern));

/** The start of a "DD-MM-YYYY" day in Greenwich, as the events of cart and checkout report a day. */
export const utcMidnight = (day: unknown): Date => new Date(readTime(day, DD_MM_YYYY_FORMAT));

/** The start of the day where the phone is, as the events of the product page report it. */
export const localMidnight = (day: unknown): Date => deviceDate(readTime(day, DD_MM_YYYY_FORMAT));

export const getISOStringDateCt = (instant: unknown): string => {
  const date = new Date(utcTime(instant));
  return Number.isNaN(date.getTime()) ? '' : date.toISOString();
};
