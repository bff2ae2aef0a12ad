import type { ProductDetails } from '@/base/product';

/** Whether the gift is also sold the other way: by courier or by hand. */
export const isSameSku = (gift: ProductDetails | undefined): boolean =>
  gift?.assocProductDetails?.responseMessage === 'success';

/** Ids of the gift and its twin, as the date request for both takes them. */
export const getSameSkuProductIds = (gift: ProductDetails | undefined): string =>
  `${gift?.productId ?? ''},${gift?.assocProductDetails?.substituteProduct?.productId ?? ''}`;
