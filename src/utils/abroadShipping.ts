import { parseJson } from '@/base/json';
import { asRecord, asRecords } from '@/base/records';
import type {
  ExpressShippingDetails,
  ShippingMethod,
  ShippingMethodDetail,
  TimeSlot,
  TimeSlotDetail,
} from '@/base/shipping';
import { listMethods } from './shippingMethods';

const readSlot = (slot: TimeSlot): TimeSlotDetail => ({
  startTime: slot.startTime,
  endTime: slot.endTime,
  timeSlotPrice: slot.shippingPrice,
  timeSlotId: slot.timeSlotId,
});

const readMethod = (id: string, method: ShippingMethod): ShippingMethodDetail => {
  const slots = asRecords(method.timeSlots);
  return {
    shippingMethodId: id,
    shippingMethodName: method.shippingMethodName,
    price: method.priceDetails ?? undefined,
    earliestDelivery: method.earliestDelivery,
    productShipmentMethodId: method.productShipmentMethodId,
    ...(slots.length > 0 && { timeSlotsList: slots.map(readSlot) }),
  };
};

/** The methods of a gift abroad from the JSON text of the server's reply; none is chosen yet. */
export const parseInternationalShipping = (text: unknown): ExpressShippingDetails => {
  const reply = asRecord(parseJson(text, 'parseInternationalShipping'));
  const methods = Object.entries(asRecord(reply.shippingDetails));
  return {
    shippingDetails: methods.map(([id, method]) => readMethod(id, asRecord(method))),
    selectedPosition: -1,
  };
};

/**
 * The methods abroad after a day was picked: the one at the position is chosen and gets the price of that day. When
 * the day's list has no price for it, nothing is chosen.
 */
export const modifyShippingData = (
  methods: ShippingMethodDetail[] | undefined,
  dayList: unknown,
  position: number,
): ExpressShippingDetails => {
  const shippingDetails = Array.isArray(methods) ? methods : [];
  const chosen = shippingDetails[position];
  const offered = listMethods(dayList).find(({ id }) => id === chosen?.shippingMethodId);
  if (!offered || offered.price === '') return { shippingDetails };
  return {
    shippingDetails: shippingDetails.map((method) =>
      method === chosen ? { ...method, updatedPrice: offered.price } : method,
    ),
    selectedPosition: position,
  };
};
