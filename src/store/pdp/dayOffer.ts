import { AnalyticsTracker } from '@/analytics/facade';
import type { ProductDetails } from '@/base/product';
import type { DayShipping } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { type GiftAtPlace, methodsOn } from '@/utils/offerOnDay';
import { getShippingTimeSlotObject } from '@/utils/shippingSummary';
import { NoAnswer } from './loads';

/** The same as `methodsOn` for the loads of the page; nothing when the gift cannot come. */
export const fetchMethods = async (day: string, gift: GiftAtPlace): Promise<DayShipping | undefined> => {
  const shipping = await methodsOn(day, gift);
  if (!shipping) throw new NoAnswer();
  return shipping.data?.length ? shipping : undefined;
};

/** Reports the day on which the gift arrives and what else was on offer; "" for a place that it does not reach. */
export const reportDay = (
  gift: ProductDetails | undefined,
  pinCode: string,
  day: string,
  shipping: DayShipping | undefined,
  fromScreen: string,
): void =>
  AnalyticsTracker.deliveryDate(
    gift,
    pinCode,
    day,
    getShippingTimeSlotObject(shipping),
    fromScreen,
    '',
    AppConstant.CDP_PDP,
  );
