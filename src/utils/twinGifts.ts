import type { ProductDetails } from '@/base/product';
import type { ShippingMethodList } from '@/base/shipping';
import { getShippingInfo, getShippingMethod } from './shippingMethods';

/** Whether the gift is also sold the other way: by courier or by hand. */
export const isSameSku = (gift: ProductDetails | undefined): boolean =>
  gift?.assocProductDetails?.responseMessage === 'success';

/** Ids of the gift and its twin, as the date request for both takes them. */
export const getSameSkuProductIds = (gift: ProductDetails | undefined): string =>
  `${gift?.productId ?? ''},${gift?.assocProductDetails?.substituteProduct?.productId ?? ''}`;

/** The methods of the twin's day, with the method and slot chosen for it. */
export interface TwinShipping {
  sShipping?: ShippingMethodList;
  sShipMethodId?: string;
  sTimeSlotId?: string;
}

/**
 * Carries the shopper's slot over to the twin: the slot saved with the location, else the present one, else the
 * fallback, as far as the twin's day offers them. An empty fallback asks for the first method and slot there is.
 */
export const getShippingDetailForSameSku = <Twin extends TwinShipping>(
  twin: Twin,
  saved: { timeSlot?: string } | undefined,
  fallbackSlotId?: string,
): Twin => {
  const offers = (slotId: string | undefined): boolean =>
    Boolean(slotId) && getShippingMethod(twin.sShipping, slotId) !== '';
  const withSlot = (slotId: string | undefined): Twin => ({
    ...twin,
    sShipMethodId: getShippingMethod(twin.sShipping, slotId),
    sTimeSlotId: slotId,
  });

  if (offers(saved?.timeSlot)) return withSlot(saved?.timeSlot);
  if (offers(twin.sTimeSlotId)) return twin;
  if (offers(fallbackSlotId)) return withSlot(fallbackSlotId);
  if (fallbackSlotId !== '') return twin;
  const { sShipMethodId, sTimeSlotId } = getShippingInfo(twin.sShipping, 0);
  return sShipMethodId ? { ...twin, sShipMethodId, sTimeSlotId } : twin;
};
