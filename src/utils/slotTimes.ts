import { readTime, writeLabel } from '@/base/clockTime';
import { asText } from '@/base/records';
import { rewriteDate } from './days';

const CLOCK = 'HH:mm';

/** "09:00 am - 01:00 pm" */
export const getTimeSlot12hr = (start: unknown, end: unknown): string =>
  [start, end].map((time) => rewriteDate(time, CLOCK, 'hh:mm a')).join(' - ');

/** Hours and minutes of a time as they are: "13:00" */
export const getFormatedTime = (time: unknown): string => asText(time).split(':').slice(0, 2).join(':');

/** "1:05 PM" */
export const getFormatedTimeSlot = (time: unknown): string => writeLabel(readTime(time, CLOCK), 'h:mm A');

/** A slot on the 24-hour clock: "09:00 - 13:00", or "09:00 - 13:00 Hrs" */
export const slotTimes24 = (
  slot: { startTime?: unknown; endTime?: unknown } | undefined,
  withHours = false,
): string => {
  const times = [slot?.startTime, slot?.endTime].map(getFormatedTime);
  return (times.every(Boolean) ? times.join(' - ') : '') + (withHours ? ' Hrs' : '');
};
