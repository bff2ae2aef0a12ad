import { asText } from '@/base/records';
import { type ExpressShippingDetails, type ShippingMethodList, shippingAmount } from '@/base/shipping';
import { getShippingMethod, methodAt, type SelectedShipping } from '@/utils/shippingMethods';
import { type ShippingSummary, slotText, summary } from '@/utils/shippingSummary';

/** The method at a position with its first slot. */
export const getShippingInfo = (list: unknown, position: number): SelectedShipping => {
  const method = methodAt(list, position);
  return {
    sShipMethodId: method?.id,
    sShipMethodPrice: method && (method.price || 0),
    sTimeSlotId: method?.slots[0]?.timeSlotId ?? '',
    shippingMethodName: method?.name ?? '',
  };
};

/** A courier comes in one way and one slot. */
export const getShippingTimeSlotForCourier = (list: unknown): ShippingSummary => {
  const method = methodAt(list, 0);
  const slot = slotText(method?.slots[0]);
  return summary(method ? [method] : [], method, slot, slot);
};

export const getShippingTimeSlotForIntnl = (
  shipping: ExpressShippingDetails | undefined,
): ShippingSummary => {
  const methods = (shipping?.shippingDetails ?? []).map((method) => ({
    name: asText(method.shippingMethodName),
    price: shippingAmount(method.price),
    slot: slotText(method.timeSlotsList?.[0]),
  }));
  const chosen = methods[shipping?.selectedPosition ?? -1];
  return summary(methods, chosen, methods.map(({ slot }) => slot).join(','), chosen?.slot ?? '');
};

/** The methods of the twin's day, with the method and slot chosen for it. */
interface TwinShipping {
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
