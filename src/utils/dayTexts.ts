import {
  addDays,
  type ClockTime,
  deviceNow,
  deviceTime,
  indiaTime,
  isSameDay,
  ordinalEnding,
  readTime,
  writeLabel,
} from '@/base/clockTime';
import { asNumber } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { DD_MM_YYYY_FORMAT } from './dateFormats';

/** Stands where the server has no date. */
const NO_DATE = '_NA_';

export const dayOf = (day: unknown): ClockTime => readTime(day, DD_MM_YYYY_FORMAT);

/** "st", "nd", "rd" or "th", raised as HTML unless plain text is wanted. */
export const getDayNumberSuffix = (day: unknown, plain?: unknown): string => {
  const ending = ordinalEnding(asNumber(day));
  return plain ? ending : `<sup>${ending}</sup>`;
};

/** "05<sup>th</sup>", or "05th" when plain text is wanted; "" without a day. */
export const dayWithSuffix = (time: ClockTime, plain?: unknown): string => {
  const day = writeLabel(time, 'DD');
  return day && day + getDayNumberSuffix(day, plain);
};

export const getDayNameFromDate = (day: unknown): string => writeLabel(dayOf(day), 'dddd');

/** "Today", "Tomorrow" or false for any other day. A view hands over `useToday()`, here and below. */
export const formatDate = (day: unknown, today = deviceNow()): 'Today' | 'Tomorrow' | false => {
  const time = dayOf(day);
  if (isSameDay(time, today)) return AppConstant.Today;
  return isSameDay(time, addDays(today, 1)) && AppConstant.Tomorrow;
};

/**
 * "Today", "Tomorrow" or the day and month: "05 Mar" in the mode "showDate", "05th Mar" in any other, and without a
 * mode the same as HTML with a raised ending.
 */
export const getDayName = (day: unknown, mode?: unknown, today?: ClockTime): string => {
  const time = dayOf(day);
  const shownDay = mode === 'showDate' ? writeLabel(time, 'DD') : dayWithSuffix(time, mode);
  return formatDate(day, today) || shownDay + writeLabel(time, ' MMM');
};

/** When a listed gift can arrive first; the server may have named the day itself, under either spelling. */
export const getEarliestDelivery = (
  gift: { earliestDate?: unknown; eariestDay?: unknown; earliestDay?: unknown },
  today?: ClockTime,
): string => {
  if (!gift.earliestDate || gift.earliestDate === NO_DATE) return '';
  const named = [gift.eariestDay, gift.earliestDay].find((day) => day === 'Today' || day === 'Tomorrow');
  return named ? `${named}` : getDayName(gift.earliestDate, 'showDate', today);
};

/** "Fri, 05<sup>th</sup> Mar 27" */
export const getMyOrderDate = (timestamp: unknown): string => {
  const time = deviceTime(timestamp);
  return writeLabel(time, 'ddd, ') + dayWithSuffix(time) + writeLabel(time, ' MMM YY');
};

/** Time and day of a delivery as India's clocks showed them, wherever the phone is. */
export const getHourMinute = (timestamp: unknown): string => writeLabel(indiaTime(timestamp), 'H:mm');
export const getDateMonth = (timestamp: unknown): string => writeLabel(indiaTime(timestamp), 'DD MMM');
