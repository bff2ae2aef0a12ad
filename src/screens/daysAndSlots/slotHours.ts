import { useClock } from '@/base/clock';
import { type ClockTime, indiaNow, writeTime } from '@/base/clockTime';
import { asNumber } from '@/base/records';
import type { TimeSlot } from '@/base/shipping';
import { getTimeSlot12hr } from '@/utils/slotTimes';

const HALF_HOUR = 30 * 60_000;
const HOUR = 2 * HALF_HOUR;

interface SlotHours {
  /** "HH:mm" */
  start: string;
  end: string;
}

/**
 * The hours of a slot that is counted from now in India: they begin at the next half hour. Nothing for one with fixed
 * hours.
 */
export const hoursFromNow = (slot: TimeSlot | undefined, now: ClockTime): SlotHours | undefined => {
  const leadTime = asNumber(slot?.leadTime);
  if (slot?.isDynamic !== 'Y' || !leadTime) return undefined;
  const start = Math.ceil(now / HALF_HOUR) * HALF_HOUR;
  const end = start + Math.trunc(leadTime) * HOUR;
  return { start: writeTime(start as ClockTime, 'HH:mm'), end: writeTime(end as ClockTime, 'HH:mm') };
};

/** "09:00 am - 01:00 pm" */
export const slotText = (slot: TimeSlot, now: ClockTime): string => {
  const { start, end } = hoursFromNow(slot, now) ?? { start: slot.startTime, end: slot.endTime };
  return getTimeSlot12hr(start, end);
};

const nextHalfHour = (): ClockTime => (Math.ceil(indiaNow() / HALF_HOUR) * HALF_HOUR) as ClockTime;

/** The time in India as far as such hours hang on it. */
export const useSlotClock = (): ClockTime => useClock(nextHalfHour);
