import { asRecord, asRecords } from '@/base/records';
import type {
  ExpressShippingDetails,
  ShippingMethod,
  ShippingMethodDetail,
  TimeSlot,
  TimeSlotDetail,
} from '@/base/shipping';
import { parseJSON } from './productPage';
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
  const reply = asRecord(parseJSON(text, 'parseInternationalShipping'));
  const methods = Object.entries(asRecord(reply.shippingDetails));
  return {
    shippingDetails: methods.map(([id, method]) => readMethod(id, asRecord(method))),
    selectedPosition: -1,
  };
};

/**
 * The methods abroad after a day was picked: the one at the position is chosen and gets the price of that day. When
 * the day's list has no price for it, nothing is chosen. The prices of an earlier day are gone either way.
 */
export const modifyShippingData = (
  methods: ShippingMethodDetail[] = [],
  dayList: unknown,
  position: number,
): ExpressShippingDetails => {
  const chosenId = methods[position]?.shippingMethodId;
  const offered = listMethods(dayList).find(({ id, price }) => id === chosenId && price !== '');
  return {
    shippingDetails: methods.map((method, index) => ({
      ...method,
      updatedPrice: index === position ? offered?.price : undefined,
    })),
    selectedPosition: offered && position,
  };
};
