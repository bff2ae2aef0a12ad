import { readAppState } from '@/base/appState';
import { asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import { form, query } from './sending';

export const updateMessageCard = form<string>(ServiceApi.storeMessageOnCard);
export const updateCartAndGetNext = form<string>(ServiceApi.updateCartAndGetNext);
export const getSenderInfo = query(ServiceApi.getSenderInfo);

// Coupons

/** The campaign that brought the shopper, such as "utm_campaign=festive", as a field of its own. */
const campaignField = (): Record<string, string> => {
  const [name = '', campaign] = asText(readAppState('deliveryAddress', 'campaignCode')).split('=');
  return campaign ? { [name]: campaign } : {};
};

export const getUserPromoCode = query<'ctId'>(ServiceApi.GET_USER_PROMO_CODE);
/** Without a typed coupon the campaign alone may bring one. */
export const applyPromoCode = (fields: { productPromoCodeId?: string } = {}): Promise<ServerResponse> =>
  query<string>(ServiceApi.APPLY_COUPON_Code)({ ...fields, ...campaignField() });
export const removeCouponCode = query<'promoCode'>(ServiceApi.removeCouponCode);
/** The order is one whose payment is tried again; "" for the cart. */
export const getPromoApplicableBankDetails = query<'orderId'>(ServiceApi.getPromoApplicableBankDetails);

// What goes with the whole order

export const addDonation = form(ServiceApi.addDonation);
export const removeDonation = form(ServiceApi.removeDonation);
export const addCarryBag = form(ServiceApi.addCarryBag);
export const removeCarryBag = form(ServiceApi.removeCarryBag);
