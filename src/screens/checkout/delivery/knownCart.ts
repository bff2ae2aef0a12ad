import type { DeliveryGroup } from '@/base/deliveryGroups';
import { giftKey, keyOfGroup } from '@/base/giftKey';
import type { MarkedLine } from '../../cart/cartServer';
import type { DeliveryCart } from './deliveryState';

/** Every line with what it is, whose and where to, and which gift it goes with. */
export const markedLines = ({ productDetails, shopper }: DeliveryCart): MarkedLine[] =>
  productDetails.flatMap(({ orderItemSeqId, products, addressInfo }) =>
    products.map(({ cartItemIndex, productId }) => ({
      index: cartItemIndex,
      mark: `${shopper} ${giftKey({ orderItemSeqId, productId })} ${addressInfo.pinCode}`,
    })),
  );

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

export const stampOf = ({ productDetails, cartAmountDetails }: DeliveryCart): string =>
  JSON.stringify([cartAmountDetails, productDetails.map(factsOf)]);
