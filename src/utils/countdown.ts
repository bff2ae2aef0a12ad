import { type ClockTime, countBetween, isSameDay, readTime, utcTime, writeLabel } from '@/base/clockTime';
import { asNumber } from '@/base/records';
import { VLRConstants } from '@/config/widgetKeys';
import { dayWithSuffix } from './dayTexts';

/** Hours, minutes and seconds left, each as it is shown. */
export interface TimerParts {
  hours: string;
  minutes: string;
  seconds: string;
}

/** What the server's clock showed. Only two such readings are ever compared, so its time zone does not matter. */
const readClock = (text: unknown): ClockTime => readTime(text, VLRConstants.k_Date_Format);

/** Seconds from the server's present to the cut-off; "0" or less once it has passed, and when there is none. */
export const getHomeTimerDate = (currentTimestamp: unknown, cutoffTimestamp: unknown): string =>
  `${countBetween(readClock(currentTimestamp), readClock(cutoffTimestamp), 'seconds') || 0}`;

export const getIsSameDayAvailable = (currentTimestamp: unknown, deliveryDate: unknown): boolean =>
  isSameDay(readClock(currentTimestamp), readClock(deliveryDate));

/** Whose delivery the countdown is for: "Today's ", "Tomorrow's " or the day as HTML. */
export const getHomeTimerDay = (currentTimestamp: unknown, deliveryDate: unknown): string => {
  const [now, delivery] = [readClock(currentTimestamp), readClock(deliveryDate)];
  if (isSameDay(now, delivery)) return VLRConstants.k_Todays;
  if (countBetween(now, delivery) < 1) return VLRConstants.k_tomorrow;
  return dayWithSuffix(delivery) + writeLabel(delivery, ' MMM ');
};

const twoDigits = (count: number): string => `${count}`.padStart(2, '0');

const split = (seconds: number) => ({
  hours: Math.floor(seconds / 3600),
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
});

/** The hours are empty while there is less than one left. */
export const getHomePageTimerDate = (secondsLeft: number | string): TimerParts => {
  const { hours, minutes, seconds } = split(Number(secondsLeft));
  return { hours: hours ? twoDigits(hours) : '', minutes: twoDigits(minutes), seconds: twoDigits(seconds) };
};

/** "1:02:05"; a day or more starts again at 0. */
export const getExpiryDate = (secondsLeft: unknown): string =>
  writeLabel(utcTime(asNumber(secondsLeft, Number.NaN) * 1000), 'H:mm:ss');
