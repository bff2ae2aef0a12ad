import {
  addDays,
  type ClockTime,
  countBetween,
  indiaNow,
  readTime,
  startOf,
  writeTime,
} from '@/base/clockTime';
import type { ProductDetails } from '@/base/product';
import { asList } from '@/base/records';
import type { DeliveryDay } from '@/base/shipping';
import { FeatureControl } from '@/config/featureControl';
import { DD_MM_YYYY_FORMAT } from './dateFormats';

/** Whether the first, the second or another day on offer is chosen, whatever the calendar says. */
export const placeAmongDays = (days: string[] | undefined, day: string): { deliveryDay: DeliveryDay } => {
  const place = days?.indexOf(day);
  return { deliveryDay: { today: place === 0, tomorrow: place === 1, later: place !== 0 && place !== 1 } };
};

/** The days on offer without those on which nothing can be delivered, which come as a list or as one text. */
export const freeDays = (days: string[], blocked: unknown): string[] => {
  const blockedDays = typeof blocked === 'string' ? blocked : asList(blocked);
  return days.filter((day) => !blockedDays.includes(day));
};

export const findFirstNonExistingElement = (blocked: unknown, days: string[] = []): string =>
  freeDays(days, blocked)[0] ?? '';

type GiftOfDays = Pick<ProductDetails, 'isMultiOrderProduct' | 'multiOrderProductDetails'>;

/** The days of a gift that comes on several in a row, "DD-MM-YYYY" each; nothing for a gift that comes once. */
export const getMultiOrderDateRange = (gift: GiftOfDays | undefined, firstDay: string): string[] => {
  if (!gift?.isMultiOrderProduct || !firstDay) return [];
  const first = readTime(firstDay, DD_MM_YYYY_FORMAT);
  const count = gift.multiOrderProductDetails?.noOfDays ?? 1;
  return Array.from({ length: count }, (_, index) => writeTime(addDays(first, index), DD_MM_YYYY_FORMAT));
};

/** The free days that can be chosen for a gift: one that comes on several in a row needs all of them free. */
export const firstDays = (gift: GiftOfDays | undefined, free: string[]): string[] =>
  free.filter((day) => getMultiOrderDateRange(gift, day).every((each) => free.includes(each)));

const minuteOfDay = (time: ClockTime): number => startOf(time, 'minutes') - startOf(time, 'days');

/**
 * Whether to offer gifts that arrive today instead: the chosen day is a later one, and the cut-off "HH:MM" has not
 * passed; its own minute still counts. Both go by India's clock, which a view takes from `useIndianMinute`.
 */
export const isSameDayDeliveryLinkShow = (
  page: string,
  cutOff: string,
  day: unknown,
  pattern: string,
  now = indiaNow(),
): boolean => {
  const { pdp, da } = FeatureControl.showSameDayDeliveryLink;
  const isOn = Boolean(page === 'PDP' ? pdp : da);
  const isInTime = !cutOff || minuteOfDay(now) <= minuteOfDay(readTime(cutOff, 'HH:mm'));
  return isOn && isInTime && countBetween(startOf(now, 'days'), readTime(day, pattern)) > 0;
};
