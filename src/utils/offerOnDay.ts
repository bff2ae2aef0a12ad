import type { PriceRecord } from '@/base/product';
import { asRecord, isRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import type { DayShipping } from '@/base/shipping';
import { getDateAndGeoPrice, getDateAndShippingDetailsTomorrow } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { getDateFormatHyphenToSlash } from './days';

// What the server says of a gift at a place on one day, "DD-MM-YYYY"; nothing when it does not.

export interface GiftAtPlace {
  productId?: string;
  pinCode?: string;
  /** For the methods. */
  countryGeoId?: string;
  /** For the price. */
  catalogId?: string;
}

/** How the gift can be brought; an empty list when it cannot. */
export const methodsOn = async (
  day: string,
  { productId, pinCode, countryGeoId }: GiftAtPlace,
): Promise<DayShipping | undefined> => {
  const slashed = getDateFormatHyphenToSlash(day) ?? '';
  const reply = await operations.getDateAndShippingDetailsTomorrow(
    getDateAndShippingDetailsTomorrow(productId ?? '', pinCode ?? '', slashed, countryGeoId ?? ''),
  );
  return isSuccess(reply) ? asRecord(reply) : undefined;
};

/** What one piece costs. */
export const priceOn = async (
  day: string,
  { productId, pinCode, catalogId }: GiftAtPlace,
): Promise<PriceRecord | undefined> => {
  const reply = await operations.getDeliveryDatesAndGeoPrice(
    getDateAndGeoPrice(productId ?? '', pinCode ?? '', day, catalogId ?? ''),
  );
  return isSuccess(reply) && isRecord(reply.data) ? reply.data : undefined;
};
