import type { Amount } from '@/base/product';
import { asList, asRecord, asRecords, asText } from '@/base/records';
import { type DayShipping, type ShippingMethod, shippingAmount, type TimeSlot } from '@/base/shipping';

/** A method of a day's list, with the position of the entry that holds it. */
export interface ListedMethod {
  id: string;
  position: number;
  name: string;
  /** "" when the server names none. */
  price: Amount;
  slots: TimeSlot[];
}

/** Where the chosen method and slot stand in the list, and what the method costs. */
interface SelectedPosition {
  selectedPosition: number;
  sMethodPrice: Amount;
  selectedSlotIndex: number;
  sShipMethodName?: string;
}

/** The method and slot that an order asks for. */
export interface SelectedShipping {
  sShipMethodId?: string;
  sShipMethodPrice?: Amount;
  sTimeSlotId?: string;
  shippingMethodName?: string;
}

/** All methods of a day's list as the server sent it, in their order. */
export const listMethods = (list: unknown): ListedMethod[] =>
  asList(list).flatMap((entry, position) =>
    Object.entries(asRecord(entry)).map(([id, value]) => {
      const method: ShippingMethod = asRecord(value);
      return {
        id,
        position,
        name: asText(method.shippingMethodName),
        price: shippingAmount(method.priceDetails ?? undefined),
        slots: asRecords(method.timeSlots),
      };
    }),
  );

/** The method at a position; the last one where an entry holds several. */
export const methodAt = (list: unknown, position: number): ListedMethod | undefined =>
  listMethods(list)
    .filter((method) => method.position === position)
    .at(-1);

/** Id of the first method that offers the slot, or "". */
export const getShippingMethod = (list: unknown, slotId: unknown): string =>
  listMethods(list).find(({ slots }) => slots.some((slot) => slot.timeSlotId === slotId))?.id ?? '';

export const getSelectedShippingPosition = (
  list: unknown,
  methodId: unknown,
  slotId: unknown,
): SelectedPosition => {
  const method = listMethods(list).find(({ id }) => id === methodId);
  const slotIndex = method?.slots.findIndex((slot) => slot.timeSlotId === slotId) ?? 0;
  return {
    selectedPosition: method?.position ?? 0,
    sMethodPrice: method?.price || 0,
    selectedSlotIndex: Math.max(slotIndex, 0),
    sShipMethodName: method?.name ?? '',
  };
};

export const getSelectedPosition = (shipping: DayShipping | undefined): SelectedPosition =>
  shipping
    ? getSelectedShippingPosition(shipping.data, shipping.selectedShippingMethod, shipping.selectedTimeSlot)
    : { selectedPosition: 0, sMethodPrice: 0, selectedSlotIndex: 0 };

export const getSelectedShipInfo = (shipping: DayShipping): SelectedShipping => ({
  sShipMethodId: shipping.selectedShippingMethod,
  sShipMethodPrice: getSelectedPosition(shipping).sMethodPrice,
  sTimeSlotId: shipping.selectedTimeSlot,
});
