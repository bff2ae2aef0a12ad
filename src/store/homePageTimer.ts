import { asRecord } from '@/base/records';
import { getHomeTimerDate, getHomeTimerDay, getIsSameDayAvailable } from '@/utils/countdown';

/** The countdown to the last order for the next delivery; empty when none is on offer. */
export interface HomePageTimer {
  seconds?: string;
  /** Whose delivery it is: "Today's ", "Tomorrow's " or the day as HTML. */
  deliveryDay?: string;
  isTodayDeliveryAvailable?: boolean;
}

export const HomePageTimerParser = {
  /** Reads the `data` of a reply about the time left. */
  parseHomePageTimer: (data: unknown): HomePageTimer => {
    const { isDeliveryTimeAvailable, currentTimestamp, cutoffTimestamp, deliveryDate } = asRecord(data);
    if (!isDeliveryTimeAvailable) return {};
    return {
      seconds: getHomeTimerDate(currentTimestamp, cutoffTimestamp),
      deliveryDay: getHomeTimerDay(currentTimestamp, deliveryDate),
      isTodayDeliveryAvailable: getIsSameDayAvailable(currentTimestamp, deliveryDate),
    };
  },
};
