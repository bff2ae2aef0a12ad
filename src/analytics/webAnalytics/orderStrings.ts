/*
 * Turns orders into product strings. The two functions for a whole order walk the gifts that
 * orderedGifts yields and write each gift followed by its own add-ons. getTPProductString handles
 * one line per call instead, and the caller passes each result into the next call.
 */
import { asRecord, type LooseRecord } from '@/base/records';
import { slotTimes24 } from '@/utils/slotTimes';
import { orderedGifts } from '../orderedGifts';
import { addOnEntry, idOf, shippedAddOnEntry } from './cartStrings';
import { companionEntry } from './productPageStrings';
import { entry, given, productString, shippingEvents } from './productStrings';

const deliveryOf = (subOrder: LooseRecord) => {
  const { shipmentMethodType, timeSlot } = asRecord(subOrder.shippingInfo);
  return {
    method: shipmentMethodType,
    slot: asRecord(timeSlot),
    postalCode: asRecord(subOrder.recipientInfo).postalCode,
  };
};

/** For the page that follows one sub-order, with the prices of that one. */
export const getOrderDetailsString = (prices: unknown, order: unknown): string =>
  productString('getOrderDetailsString', () => {
    // This total stands in the price slot of every gift in place of the gift's own price: a gift
    // of 850 in a sub-order of 1199 is written with 1199.
    const { totalAmountForSubOrder } = asRecord(given(prices, 'prices'));
    return orderedGifts(given(order, 'order')).flatMap(({ subOrder, item, addOns }) => {
      const { method, postalCode } = deliveryOf(subOrder);
      const gift = entry(item.productId, item.quantity, totalAmountForSubOrder, {
        eVar52: 'N',
        eVar91: item.productName,
        eVar27: method,
        eVar99: item.productId,
        eVar21: postalCode,
      });
      return [gift, ...addOns.map(addOnEntry)];
    });
  });

/**
 * The item's base id goes before the sub-order's. With one, the base is the product and the item's
 * own id moves to eVar99: V1 with base ROSE starts ;ROSE; and ends eVar99=V1. Without one, eVar99
 * is a fixed text.
 */
const boughtEntry = (subOrder: LooseRecord, item: LooseRecord): string => {
  const { productId, quantity, price, productName } = item;
  const baseProductId = item.baseProductId || subOrder.baseProductId;
  return baseProductId
    ? entry(baseProductId, quantity, price, {
        eVar52: 'N',
        eVar34: baseProductId,
        eVar129: item.productCategoryId,
        eVar91: productName,
        eVar99: productId,
      })
    : entry(productId, quantity, price, { eVar52: 'N', eVar91: productName, eVar99: 'normal product' });
};

/** For an order that has just been paid or could not be. */
export const getOrderDetailsCnfAndFail = (order: unknown): string =>
  productString('getOrderDetailsCnfAndFail', () =>
    orderedGifts(order).flatMap(({ subOrder, item, addOns }) => [
      boughtEntry(subOrder, item),
      ...addOns.map((addOn) => companionEntry(addOn, addOn.price)),
    ]),
  );

/**
 * The shipping price fills the events slot, so 49 becomes event26=0|event25=49. A slot from
 * 10:00:00 to 13:00:00 is written as 10:00 - 13:00 Hrs.
 */
const thankYouGift = (subOrder: LooseRecord, item: LooseRecord): string => {
  const { method, slot, postalCode } = deliveryOf(subOrder);
  return entry(
    idOf(item),
    item.quantity,
    item.price,
    {
      eVar30: subOrder.supplierPartyId,
      eVar12: slotTimes24(slot, true),
      eVar21: postalCode,
      eVar27: method,
      eVar48: subOrder.subOrderId,
      eVar99: item.productId,
      eVar101: 'No',
    },
    shippingEvents(item.shippingPrice),
  );
};

/** Puts one gift or add-on of a finished order in front of those before it. */
export const getTPProductString = (
  subOrder: unknown,
  item: unknown,
  soFar: string,
  isAddOn: boolean,
): string => {
  const product = asRecord(item);
  const newest = isAddOn
    ? shippedAddOnEntry(product, product.price)
    : thankYouGift(asRecord(subOrder), product);
  // The filter keeps the first call, where soFar is empty, from leaving a trailing comma.
  return [newest, soFar].filter(Boolean).join(',');
};
