import type { DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import { asNumber } from '@/base/records';
import type { DeliveryCart } from './deliveryState';
import type { CartExpiryDetails } from './views/CartExpiry';

/** The gift whose time has run out, by its place; -1 when there is none. */
const findExpired = (groups: DeliveryGroup[], details: CartExpiryDetails): number =>
  details.nearToExpiry && asNumber(details.expiryInSec) <= 0
    ? groups.findIndex((group) => keyOfGroup(group) === details.gift)
    : -1;

/** The cart with what is known of the time for delivery today, and the place of a gift for which it is too late. */
export const withExpiry = (cart: DeliveryCart, said: CartExpiryDetails) => {
  const groups = cart.productDetails;
  const gift = groups.find(({ cartItemIndex }) => cartItemIndex === asNumber(said.cartItemIndex, -1));
  const cartExpiryDetails = { gift: gift && keyOfGroup(gift), ...said };
  const expired = findExpired(groups, cartExpiryDetails);
  const productDetails = groups.map((group, place) =>
    place === expired
      ? { ...group, deliveryDetails: { ...group.deliveryDetails, expiredTime: true } }
      : group,
  );
  return { cart: { ...cart, cartExpiryDetails, productDetails }, expired };
};
