import type { Amount } from '@/base/product';
import { asText } from '@/base/records';
import { type DayShipping, type ExpressShippingDetails, shippingAmount } from '@/base/shipping';
import { listMethods, methodAt } from './shippingMethods';

/** The methods and slots on offer and the chosen ones, as texts for the events about a delivery date. */
export interface ShippingSummary {
  shippingMethodName: string;
  shippingPrice: Amount;
  /** Every method with its price: "Standard:0,Express:199" */
  shippingMethod: string;
  /** "09:00:00-13:00:00,13:00:00-17:00:00" */
  timeSlot: string;
  selectedTimeSlot: string;
}

interface NamedPrice {
  name: string;
  price: Amount;
}

const slotText = (slot: { startTime?: string; endTime?: string } | undefined): string =>
  slot ? `${asText(slot.startTime)}-${asText(slot.endTime)}` : '';

const summary = (
  methods: NamedPrice[],
  chosen: NamedPrice | undefined,
  timeSlot: string,
  selectedTimeSlot: string,
): ShippingSummary => ({
  shippingMethodName: chosen?.name ?? '',
  shippingPrice: chosen?.price ?? '',
  shippingMethod: methods.map(({ name, price }) => `${name}:${price}`).join(','),
  timeSlot,
  selectedTimeSlot,
});

export const getShippingTimeSlotObject = (shipping: DayShipping | undefined): ShippingSummary => {
  const methods = listMethods(shipping?.data);
  const chosen = methods.find(({ id }) => id === shipping?.selectedShippingMethod);
  const chosenSlot = chosen?.slots.find(({ timeSlotId }) => timeSlotId === shipping?.selectedTimeSlot);
  return summary(methods, chosen, chosen?.slots.map(slotText).join(',') ?? '', slotText(chosenSlot));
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
