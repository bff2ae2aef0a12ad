import { isRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { isProductAddedToCart } from '@/network/operations/product';
import { isInternationalProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import { load } from './loads';
import { pdpChange } from './reducer';

/** Whether the cart holds a gift for a place and a day, or any day without one; nothing when the shop does not say. */
export const isInCart = async (
  gift: Parameters<typeof isProductAddedToCart>[0],
): Promise<boolean | undefined> => {
  const { data } = await isProductAddedToCart(gift);
  return isRecord(data) ? Boolean(data.itemExist) : undefined;
};

/** Asks whether the gift on the page is in the cart already, for the chosen place and day. */
export const checkProductAddedToCart = () =>
  load('cartCheck', async (dispatch, getState) => {
    const { productDetailsMain: gift, productDetails, pinCode, selectedDeliveryDate } = getState().pdp;
    if (!gift) return;
    // The day may be chosen at checkout only; then any line with the gift counts.
    const isDayOpen = FeatureControl.isPushDateOnCheckoutPage && !isInternationalProduct(gift);
    const isThere = await isInCart({
      baseProductId: gift.productId,
      productId: productDetails?.productId,
      pincode: pinCode,
      ...(!isDayOpen && { deliveryDate: selectedDeliveryDate }),
    });
    if (isThere !== undefined) dispatch(pdpChange(ActionTypes.BuyNowOrGoToCart, isThere));
  });
