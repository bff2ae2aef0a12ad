/*
 * Switches the page to another variant of the gift: the store gets the variant and its price
 * first, then the view is reported and the dates, or the prices for a gift abroad, are loaded. The
 * returned promise settles with that load; the report runs on beside it.
 */
import { setProductDetailPDP } from '@/analytics/customerData/productRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { ProductDetails } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { isInternationalProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { loadPricesAbroad } from './chooseDayAbroad';
import { loadDates } from './loadDates';
import { pdpChange } from './reducer';
import { variantChoice } from './showGift';

/** A variant counts as seen once, however often it is tapped in a row. */
const reportVariant = async (
  variant: ProductDetails,
  place: { pinCode: string; selectedDeliveryDate: string },
  fromScreen: string,
) => {
  CDPAnalyticsTracker.cdp_productGet(setProductDetailPDP(fromScreen, variant), AppConstant.CDP_PDP);
  const { productId = '', productName } = variant;
  // Swapping the id in one step remembers this variant for the next call; tapping A, A, B, A
  // reports A, B and A.
  if ((await Preferences.swapItem(Preferences.L_SEEN_PRODUCT, productId)) !== productId)
    AdobeAnalyticsTracker.productView(`pdp:${productName}`, variant, 0, place);
};

/** Shows another variant of the gift, at its own price. On a chosen day it may cost more: that is not known yet. */
export const updateVariantInfo =
  (variantKey: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {
      productDetailsMain: gift,
      hmVariants,
      pinCode,
      selectedDeliveryDate,
      fromScreen,
    } = getState().pdp;
    const variant = hmVariants?.get(variantKey);
    // A key without a variant changes nothing and loads nothing.
    if (!gift || !hmVariants || !variant) return;
    dispatch(pdpChange(ActionTypes.VARIANT_INFO, variantChoice(gift, hmVariants, variantKey)));
    dispatch(pdpChange(ActionTypes.UPDATE_PRICE, selectedDeliveryDate ? undefined : variant.productPrice));
    reportVariant(variant, { pinCode, selectedDeliveryDate }, fromScreen);
    // This has to follow VARIANT_INFO, because the load reads the gift from the store when it
    // starts.
    await dispatch(isInternationalProduct(variant) ? loadPricesAbroad() : loadDates());
  };
