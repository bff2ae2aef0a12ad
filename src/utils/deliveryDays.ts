import { readTime } from '@/base/clockTime';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import type { DeliveryDay } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { getCurrentDate, getDaysDifference } from './days';

/** Whether the first, the second or another day on offer is chosen, whatever the calendar says. */
export const placeAmongDays = (days: string[] | undefined, day: string): { deliveryDay: DeliveryDay } => {
  const place = days?.indexOf(day);
  return { deliveryDay: { today: place === 0, tomorrow: place === 1, later: place !== 0 && place !== 1 } };
};

/** The first day on offer that is not blocked; the blocked days come as a list or as one text. */
export const findFirstNonExistingElement = (blocked: unknown, days: string[] = []): string => {
  const blockedDays = typeof blocked === 'string' ? blocked : asList(blocked);
  return days.find((day) => !blockedDays.includes(day)) ?? '';
};

/**
 * Whether to offer gifts that arrive today instead: the chosen day is a later one, and the cut-off "HH:MM" has not
 * passed; its own minute still counts.
 */
export const isSameDayDeliveryLinkShow = (
  page: string,
  cutOff: string,
  day: unknown,
  pattern: string,
): boolean => {
  const { pdp, da } = FeatureControl.showSameDayDeliveryLink;
  const isOn = Boolean(page === 'PDP' ? pdp : da);
  const isInTime = !cutOff || readTime(getCurrentDate('HH:mm'), 'HH:mm') <= readTime(cutOff, 'HH:mm');
  return isOn && isInTime && getDaysDifference(day, pattern) > 0;
};

/** The gifts with the earliest day known for each; `dates` holds the days by product id. */
export const getNormalListWithED = (dates: LooseRecord, gifts: LooseRecord[]): LooseRecord[] =>
  gifts.map((gift) => {
    const earliestDate = dates[asText(gift.productId)];
    return earliestDate === undefined ? gift : { ...gift, earliestDate };
  });

/** The same for a page that lists its gifts in sections. */
export const getMicroListWithED = (dates: LooseRecord, sections: LooseRecord[]): LooseRecord[] =>
  sections.map((section) => ({
    ...section,
    productListing: getNormalListWithED(dates, asRecords(section.productListing)),
  }));

export const updateGiftsEarliestDelivery = (
  reply: LooseRecord,
  pageType: string,
  list: LooseRecord[],
  onList: (list: LooseRecord[]) => void,
): void => {
  const addDates = pageType === AppConstant.MICROSITE ? getMicroListWithED : getNormalListWithED;
  onList(addDates(asRecord(reply.deliveryDates), list));
};
