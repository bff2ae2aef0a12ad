import { logError } from '@/base/errorLog';
import { asList, asRecord, isRecord, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { formatDate } from '@/utils/dayTexts';

/**
 * What the engagement service is told about an event. The tracker leaves empty values out, so a value that a page does
 * not know yet may stay empty or missing.
 */
export type EventProperties = LooseRecord;

/** An event whose properties cannot be put together must not disturb the shopper: it goes out without them. */
export const withFailuresLogged =
  <Inputs extends unknown[], Properties>(tag: string, properties: (...inputs: Inputs) => Properties) =>
  (...inputs: Inputs): Properties | undefined => {
    try {
      return properties(...inputs);
    } catch (error) {
      logError(tag, error);
      return undefined;
    }
  };

/** The same for an event about a cart or gift in the server's form; without that there is nothing to tell. */
export const eventAbout = (
  tag: string,
  properties: (subject: LooseRecord, ...more: unknown[]) => EventProperties,
) =>
  withFailuresLogged(tag, (subject?: unknown, ...more: unknown[]) => {
    if (!isRecord(subject)) throw new TypeError('nothing to tell about');
    return properties(subject, ...more);
  });

/** A delivery day as a date, and whether it is close. Some events tell its start in Greenwich, others where the phone is. */
export const dayProperties = (day: unknown, startOfDay: (day: unknown) => Date) => {
  const date = startOfDay(day);
  const name = formatDate(day);
  return {
    date_of_delivery: Number.isNaN(date.getTime()) ? '' : date,
    is_date_today: name === AppConstant.Today,
    is_date_tomorrow: name === AppConstant.Tomorrow,
  };
};

/** The delivery day of a gift in the cart, which the server writes as "24 Dec 2026" for reports. */
export const reportedDay = ({ dateForReport }: LooseRecord): string =>
  rewriteDate(dateForReport, 'DD MMM YYYY', DD_MM_YYYY_FORMAT);

export const convenienceFee = ({ additionalPromoAdjustment }: LooseRecord): unknown =>
  asRecord(asList(additionalPromoAdjustment)[0]).additionalAmount || 0;
