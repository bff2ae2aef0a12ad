import type { AddOn } from '@/base/product';
import { asNumber } from '@/base/records';
import type { AddOnsScreenParams } from '@/base/routes/productAndCart';
import type { AddOnGroup } from '@/store/addOns';
import { addRupees } from '../costs/amounts';

export const chosenOf = (addOns: AddOn[]): AddOn[] => addOns.filter(({ quantity }) => quantity > 0);

export const countOf = (addOns: AddOn[]): number => addOns.reduce((sum, { quantity }) => sum + quantity, 0);

type GiftPrice = Pick<AddOnsScreenParams, 'productPrice' | 'shipping' | 'isPushDeliveryDate'>;

/** What the gift costs with its delivery and the chosen add-ons. */
export const totalOf = (gift: GiftPrice, addOns: AddOn[]): number =>
  addRupees(
    gift.productPrice,
    gift.isPushDeliveryDate ? 0 : gift.shipping,
    ...addOns.map(({ price, quantity }) => asNumber(price) * quantity),
  );

/** The add-ons of a category; all of them when it names none that is offered. */
export const addOnsIn = (category: string, groups: AddOnGroup[], addOns: AddOn[]): AddOn[] => {
  const group = groups.flatMap(Object.values).find(({ categoryName }) => categoryName === category);
  const found = addOns.filter(({ productId = '' }) => group?.addOnProductIds?.includes(productId));
  return found.length ? found : addOns;
};

/** The server takes these fields in this order, as they stand. */
export const addOnsForm = (gift: AddOnsScreenParams, addonCategoryId: string, chosen: AddOn[]): string =>
  [
    ['type', gift.isBuyNow === 'Y' ? 'buynow' : 'addtocart'],
    ['pinCode', gift.pinCode],
    ['timeSlotId', gift.timeSlotId],
    ['masterProductId', gift.productId],
    ['addonCategoryId', addonCategoryId],
    ['shippingMethodId', gift.shippingMethod],
    ['itemDesiredDeliveryDate', gift.selectedDate],
    ['countryGeoId', 'IND'],
    ['isBuyNow', gift.isBuyNow],
    ...chosen.map(({ productId, quantity }) => ['addonProductId', `${productId}_${quantity}`]),
  ]
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');
