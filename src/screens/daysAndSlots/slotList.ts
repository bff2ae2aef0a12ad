import type { Amount } from '@/base/product';
import {
  type ShippingMethodDetail,
  type ShippingMethodList,
  shippingAmount,
  type TimeSlot,
} from '@/base/shipping';
import { type ListedMethod, listMethods } from '@/utils/shippingMethods';

/** What both lists of a day's methods and slots take. They hold no choice of their own. */
export interface SlotListProps {
  currentShippingData?: ShippingMethodList;
  /** Place of the chosen method in the list. */
  selectedPosition: number;
  /** Place of the chosen slot among that method's; -1 while none is. */
  slotSelectedPosition: number;
  onShippingDeliveryPress: (position: number, method: ListedMethod) => void;
  onTimeSlotPres: (index: number, slot: TimeSlot) => void;
}

/** A method with what its row tells. */
export interface MethodRow extends ListedMethod {
  /** In rupees, 0 for a free one; missing when the server does not say. */
  cost?: Amount;
  /** HTML */
  message?: string;
}

/** An amount of the server; an empty one is free. */
export const costOf = (amount: Amount): Amount => (Number(amount) === 0 ? 0 : amount);

export const listRows = (methods: ShippingMethodList | undefined): MethodRow[] =>
  listMethods(methods).map((method) => {
    const { priceDetails, message } = methods?.[method.position]?.[method.id] ?? {};
    return { ...method, message, cost: priceDetails ? costOf(shippingAmount(priceDetails)) : undefined };
  });

/** The same for methods abroad, which come with no message. */
export const listRowsAbroad = (methods: ShippingMethodDetail[] = []): MethodRow[] =>
  methods.map(({ shippingMethodId = '', shippingMethodName = '', price, timeSlotsList = [] }, position) => {
    const amount = shippingAmount(price);
    return {
      id: shippingMethodId,
      position,
      name: shippingMethodName,
      price: amount,
      slots: timeSlotsList.map((slot) => ({ ...slot })),
      cost: price === undefined ? undefined : costOf(amount),
    };
  });
