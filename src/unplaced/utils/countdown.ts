/*
 * Turns the time left before a cutoff into texts for display. The two formatters that take seconds
 * share one split into hours, minutes and seconds, and differ in how they show an empty hours
 * part.
 */
import { VLRConstants } from '@/config/widgetKeys';
import { getHomePageTimerDate, getHomeTimerDate, type TimerParts } from '@/utils/countdown';

export const calculateRemainingSeconds = (reply: {
  currentTimestamp?: unknown;
  cutoffTimestamp?: unknown;
}): string => getHomeTimerDate(reply.currentTimestamp, reply.cutoffTimestamp);

/** Like the home page's parts, but minutes below an hour stand without a leading zero. */
export const calculatedRemainingTime = (secondsLeft: number | string): TimerParts => {
  const parts = getHomePageTimerDate(secondsLeft);
  return parts.hours ? parts : { ...parts, minutes: `${Number(parts.minutes)}` };
};

export const getProductDetailsTime = (secondsLeft: number | string): string => {
  const { hours, minutes, seconds } = getHomePageTimerDate(secondsLeft);
  // Hours are an empty text below one hour, so the zeros are put in here: 59 seconds read
  // 00:00:59.
  return `${hours || '00'}:${minutes}:${seconds} ${VLRConstants.k_Hrs}`;
};
