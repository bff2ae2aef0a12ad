/*
 * Turns the cart that a page knows into texts that can be compared, so that a change shows as a
 * different text. The marks cover single lines, the deliveries what goes where and when, and the
 * stamp one gift or the whole cart with its amounts. The order of products within a group makes no
 * difference, but the order of groups does.
 */
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { giftKey, keyOfGroup } from '@/base/giftKey';
import type { MarkedLine } from '../../cart/cartServer';
import type { DeliveryCart, SeenGift } from './deliveryState';

/** Every line with what it is, whose and where to, and which gift it goes with. */
export const markedLines = ({ productDetails, shopper }: DeliveryCart): MarkedLine[] =>
  productDetails.flatMap(({ orderItemSeqId, products, addressInfo }) =>
    products.map(({ cartItemIndex, productId }) => ({
      index: cartItemIndex,
      mark: `${shopper} ${giftKey({ orderItemSeqId, productId })} ${addressInfo.pinCode}`,
    })),
  );

/**
 * An add-on with quantity 0 is left out, like one without a quantity.
 */
const quantitiesOf = ({ products, addons }: DeliveryGroup): string[] => [
  ...products.map(({ productId, quantity }) => `${productId} ${quantity}`),
  ...addons.flatMap(({ productId, productQty }) => (productQty ? `${productId} ${productQty}` : [])),
];

/** What the server knows of a gift, without the marks of this page. */
const factsOf = (group: DeliveryGroup) => [
  group.orderItemSeqId,
  quantitiesOf(group).sort(),
  group.deliveryDetails.deliveryDateId,
  group.deliveryDetails.timeSlotId,
  { ...group.addressDetails, noAddress: undefined },
  group.messageDetails,
];

/**
 * The index counts in the cart that was seen together with the gift, not in a newer one.
 */
const groupOf = ({ cart, index }: SeenGift): DeliveryGroup | undefined =>
  cart.productDetails.find(({ products }) => products.some(({ cartItemIndex }) => cartItemIndex === index));

/** What goes to whom, how much of it, and when. */
export const deliveriesOf = ({ productDetails }: DeliveryCart): string =>
  JSON.stringify(
    productDetails.map((group) => [
      keyOfGroup(group),
      quantitiesOf(group).sort(),
      group.addressInfo.pinCode,
      group.addressDetails.contactMechId,
      group.deliveryDetails.deliveryDateId,
      group.deliveryDetails.timeSlotId,
    ]),
  );

export const stampOf = ({ productDetails, cartAmountDetails }: DeliveryCart, seen?: SeenGift): string => {
  // The gift is found in its old cart and then matched by key, so it may have moved since. If it
  // is gone, the stamp is "[]".
  const gift = seen && groupOf(seen);
  const facts = gift
    ? productDetails.filter((group) => keyOfGroup(group) === keyOfGroup(gift)).map(factsOf)
    : [cartAmountDetails, productDetails.map(factsOf)];
  // JSON leaves out undefined values, which is how noAddress drops out of the facts.
  return JSON.stringify(facts);
};
