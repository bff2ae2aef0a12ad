import { isRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { isProductAddedToCart } from '@/network/operations/product';
import { isInternationalProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import { load } from './loads';
import { pdpChange } from './reducer';

/** Asks whether the gift on the page is in the cart already, for the chosen place and day. */
export const checkProductAddedToCart = () =>
  load('cartCheck', async (dispatch, getState) => {
    const { productDetailsMain: gift, productDetails, pinCode, selectedDeliveryDate } = getState().pdp;
    if (!gift) return;
    // The day may be chosen at checkout only; then any line with the gift counts.
    const isDayOpen = FeatureControl.isPushDateOnCheckoutPage && !isInternationalProduct(gift);
    const { data } = await isProductAddedToCart({
      baseProductId: gift.productId,
      productId: productDetails?.productId,
      pincode: pinCode,
      ...(!isDayOpen && { deliveryDate: selectedDeliveryDate }),
    });
    if (isRecord(data)) dispatch(pdpChange(ActionTypes.BuyNowOrGoToCart, Boolean(data.itemExist)));
  });
