/*
 * Flattens a day's shipping list and the shopper's choice into texts. getShippingTimeSlotObject
 * looks up the chosen method by its id, then the chosen slot among that method's slots alone, and
 * hands both to summary. With no chosen method, the name, price and both slot texts are "", while
 * the list of methods is still filled.
 */
import type { Amount } from '@/base/product';
import { asText } from '@/base/records';
import type { DayShipping } from '@/base/shipping';
import { listMethods } from './shippingMethods';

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

export const slotText = (slot: { startTime?: string; endTime?: string } | undefined): string =>
  slot ? `${asText(slot.startTime)}-${asText(slot.endTime)}` : '';

/**
 * Only a missing method turns the price into "": a free one keeps its 0. A method without a price
 * appears in the list as "Express:".
 */
export const summary = (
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
