import type { Amount, PriceRecord } from './product';
import type { LooseRecord } from './records';

export interface TimeSlot extends LooseRecord {
  timeSlotId?: string;
  /** "HH:mm:ss" */
  startTime?: string;
  endTime?: string;
  shippingPrice?: Amount;
  /** "Y": the hours are counted from now with `leadTime`. */
  isDynamic?: string;
  leadTime?: number;
}

export interface ShippingMethod extends LooseRecord {
  shippingMethodName?: string;
  priceDetails?: { price?: Amount };
  /** HTML */
  message?: string;
  earliestDelivery?: string;
  productShipmentMethodId?: string;
  timeSlots?: TimeSlot[];
}

/** The methods of one day: records of a method id and its method, usually one pair each. */
export type ShippingMethodList = Record<string, ShippingMethod>[];

/** Methods and slots of one day with the server's proposal. */
export interface DayShipping extends LooseRecord {
  data?: ShippingMethodList;
  selectedShippingMethod?: string;
  selectedTimeSlot?: string;
}

/** When and how one product reaches one place. */
export interface ShippingData extends LooseRecord {
  deliveryDates?: { isDatesAvailable?: boolean; deliveryDates?: string[]; selectedDeliveryDate?: string };
  shippingDetails?: DayShipping;
  priceDetails?: PriceRecord;
  nextAvailableDifference?: { nextAvailableDateDiff?: number };
}

/** A slot of a method abroad. */
export interface TimeSlotDetail {
  startTime?: string;
  endTime?: string;
  timeSlotPrice?: Amount;
  timeSlotId?: string;
}

/** A shipping method abroad. */
export interface ShippingMethodDetail {
  shippingMethodId?: string;
  shippingMethodName?: string;
  /** As sent: an amount or a record that holds it; `shippingAmount` reads both. */
  price?: Amount | PriceRecord;
  /** What the method costs on the chosen day. */
  updatedPrice?: Amount | PriceRecord;
  earliestDelivery?: string;
  productShipmentMethodId?: string;
  timeSlotsList?: TimeSlotDetail[];
}

/** The methods of one gift abroad and the chosen one; -1 while none is chosen. */
export interface ExpressShippingDetails {
  shippingDetails: ShippingMethodDetail[];
  selectedPosition?: number;
}

/** A method and a slot chosen for one day in India. */
export interface SlotChoice {
  /** "DD-MM-YYYY"; for several days the first. */
  selectedDate: string;
  /** Id of the method. */
  shippingMethodKey: string;
  shippingMethodName: string;
  shippingPrice: Amount;
  selectedTimeSlotId: string;
  /** "HH:mm - HH:mm" */
  selectedTimeSlot: string;
  productPrimaryCategoryId: string;
  /** The days of a gift that comes on several, "DD-MM-YYYY" each; only the calendar gives them, [] for a single day. */
  multiOrderDateRange?: string[];
}

/** A method chosen for one day abroad. */
export interface IntlChoice {
  /** "DD-MM-YYYY" */
  selectedDate: string;
  /** With what it costs on that day, and at least one slot. */
  intlShipping: ShippingMethodDetail & { price: Amount; timeSlotsList: TimeSlotDetail[] };
}

/** Which of the days on offer is chosen: the first, the second or another. */
export interface DeliveryDay {
  today: boolean;
  tomorrow: boolean;
  later: boolean;
}

/** The amount of a price that is one itself or a record around it; "" when there is none. */
export const shippingAmount = (price: Amount | PriceRecord | undefined): Amount =>
  (typeof price === 'object' ? price?.price : price) ?? '';
