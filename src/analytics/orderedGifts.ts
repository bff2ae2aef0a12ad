import { asRecord, asRecords } from '@/base/records';

/** The gifts of an order, each with its add-ons and the sub-order that brings it. */
export const orderedGifts = (order: unknown) =>
  asRecords(asRecord(order).allSubOrders).flatMap((subOrder) =>
    asRecords(subOrder.allOrderItems).map((item) => ({ subOrder, item, addOns: asRecords(item.addons) })),
  );
