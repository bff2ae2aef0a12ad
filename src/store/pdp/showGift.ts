import type { ProductDetails, VariantMap } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { isRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getProductDetailsV2 } from '@/network/operations/product';
import { getProductSelectedVarient, getProductVarient, parseProductDetails } from '@/utils/variants';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { pdpChange } from './reducer';

/** A variant with what can be chosen in its place. */
export const variantChoice = (gift: ProductDetails, variants: VariantMap, variantKey: string) => {
  const productDetails = variants.get(variantKey) ?? gift;
  return {
    productDetails,
    variantKey,
    productVariants: getProductVarient(gift, variants, variantKey, AppConstant.VARIANT),
    productSubVariants: getProductVarient(gift, variants, variantKey, AppConstant.S_VARIANT),
    productFlavourVariants: getProductVarient(gift, variants, variantKey, AppConstant.F_VARIANT),
    productComboComponents: productDetails.productComboComponents ?? [],
  };
};

/** Puts a gift on the page, in the variant that was asked for. */
export const showGift = (gift: ProductDetails, asked?: ProductPageRequest) => {
  const hmVariants = parseProductDetails(gift);
  const variantKey = getProductSelectedVarient(gift, hmVariants, asked) ?? '';
  return pdpChange(ActionTypes.PRODUCT_DETAIL, {
    productDetailsMain: gift,
    hmVariants,
    ...variantChoice(gift, hmVariants, variantKey),
    ...(asked && { fromScreen: asked.fromScreen ?? '' }),
  });
};

/** Notes the form of the gift that is on the page, and the other one as far as it is known. */
export const noteTwins = (shown: ProductDetails, other?: ProductDetails) =>
  pdpChange(ActionTypes.PRODUCT_DETAIL_SAME_SKU, { shown, other });

/** The other form of a gift that is sold both by hand delivery and by courier. */
export const fetchTwin = async (gift: ProductDetails): Promise<ProductDetails | undefined> => {
  const { data } = await getProductDetailsV2({
    productId: gift.assocProductDetails?.substituteProduct?.productId,
    currencyUomId: AppConstant.INR,
    catalogId: gift.catalogId,
  });
  return isRecord(data) ? data : undefined;
};

/** Puts the other form of a gift on the page in its place. */
export const showTwin =
  (twin: ProductDetails, gift: ProductDetails): AppThunk =>
  (dispatch) => {
    dispatch(showGift(twin));
    dispatch(noteTwins(twin, gift));
  };
