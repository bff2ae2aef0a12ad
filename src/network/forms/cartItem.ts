import type { Amount, PriceRecord } from '@/base/product';
import { shippingAmount } from '@/base/shipping';
import type { RequestParams } from '../urls';
import { filled } from './fields';

/** A gift of the delivery page with the add-ons that are offered for it. */
interface OfferingItem {
  cartItemIndex: number;
  orderItemSeqId: string;
  /** The gift itself comes first. */
  products: { productId: string }[];
  /** The offered add-ons that are on show. */
  filteredAddons: { productId: string }[];
  addressInfo: { pinCode?: string; countryGeoId?: string };
  deliveryDetails: { deliveryDateId?: string; timeSlotId?: string; shippingMethodId?: string };
}

/** Adds one piece of an add-on that was not there yet. */
export const addAddonsToCart = (item: OfferingItem, addonIndex: number): RequestParams => {
  const { products, filteredAddons, addressInfo, deliveryDetails } = item;
  return filled({
    masterProductId: products[0]?.productId,
    pinCode: addressInfo.pinCode,
    itemDesiredDeliveryDate: deliveryDetails.deliveryDateId,
    timeSlotId: deliveryDetails.timeSlotId,
    countryGeoId: addressInfo.countryGeoId,
    addonProductId: `${filteredAddons[addonIndex]?.productId}_1`,
    cartItemIndex: item.cartItemIndex,
    orderItemSeqId: `ID${item.orderItemSeqId}`,
    shippingMethodId: deliveryDetails.shippingMethodId,
  });
};

export const updateAddonQuantity = (orderItemSeqId: string, productId: string, qty: number) => ({
  orderItemSeqId,
  productId_quantity: `${productId}_${qty}`,
  qty,
});

export const deleteAddonFromCart = (
  item: Pick<OfferingItem, 'cartItemIndex' | 'orderItemSeqId' | 'filteredAddons'>,
  addonIndex: number,
): RequestParams => ({
  orderItemSeqId: item.orderItemSeqId,
  productId: item.filteredAddons[addonIndex]?.productId,
  [`DELETE_${item.cartItemIndex}`]: item.orderItemSeqId,
  cartItemIndex: item.cartItemIndex,
});

/** Another day, method and slot for a gift in the cart. */
export interface DeliveryChange {
  /** "DD-MM-YYYY" */
  deliveryDateId?: string;
  shippingMethodId?: string;
  shippingPrice?: Amount | PriceRecord;
  timeSlotId?: string;
  /** Days joined by ",", for a gift that comes on several. */
  deliveryDatesList?: string;
}

export const setCartItemValues = (
  change: DeliveryChange,
  itemIndex: number,
  hasSeveralDays = false,
): RequestParams =>
  filled({
    shippingMethodId: change.shippingMethodId,
    deliveryDate: change.deliveryDateId,
    shippingPrice: shippingAmount(change.shippingPrice),
    timeSlotId: change.timeSlotId,
    itemIndex,
    estimatedDateEnabled: 'N',
    ...(hasSeveralDays && { deliveryDatesList: change.deliveryDatesList }),
  });
