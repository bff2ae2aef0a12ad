import { AnalyticsTracker } from '@/analytics/facade';
import type { PriceRecord, ProductDetails } from '@/base/product';
import { asRecord, isRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import type { DayShipping } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { getDateAndGeoPrice, getDateAndShippingDetailsTomorrow } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { getDateFormatHyphenToSlash } from '@/utils/days';
import { getShippingTimeSlotObject } from '@/utils/shippingSummary';
import { NoAnswer } from './loads';

/** How a gift can be brought to a place on a day; nothing when it cannot. */
export const fetchMethods = async (
  gift: ProductDetails,
  pinCode: string,
  day: string,
): Promise<DayShipping | undefined> => {
  const reply = await operations.getDateAndShippingDetailsTomorrow(
    getDateAndShippingDetailsTomorrow(
      gift.productId ?? '',
      pinCode,
      getDateFormatHyphenToSlash(day) ?? '',
      gift.countryGeoId ?? '',
    ),
  );
  if (!isSuccess(reply)) throw new NoAnswer();
  const shipping: DayShipping = asRecord(reply);
  return shipping.data?.length ? shipping : undefined;
};

/** What a gift costs on a day; nothing when the server does not say. */
export const fetchPrice = async (
  gift: ProductDetails,
  pinCode: string,
  day: string,
): Promise<PriceRecord | undefined> => {
  const reply = await operations.getDeliveryDatesAndGeoPrice(
    getDateAndGeoPrice(gift.productId ?? '', pinCode, day, gift.catalogId ?? ''),
  );
  return isSuccess(reply) && isRecord(reply.data) ? reply.data : undefined;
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
