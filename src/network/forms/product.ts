import type { LooseRecord } from '@/base/records';
import type { RequestParams } from '../urls';

const PRODUCT_FIELDS = ['urlIdentifier', 'productId', 'currencyUomId', 'catalogId', 'categoryId'];

/** What a link or a list says of a gift, without the fields that the back end would not understand. */
export const getProductDetails = (query: LooseRecord): RequestParams =>
  Object.fromEntries(
    Object.entries(query).filter(([name, value]) => PRODUCT_FIELDS.includes(name) && Boolean(value)),
  );

export const youMayAlsoLike = (viewSize: number, productId: string, catalogId: string) => ({
  viewSize,
  productId,
  VLR_CURRENT_CATALOG_ID: catalogId,
});

export const whatOthersViewing = (
  catalogId: string,
  isRakhiProduct: boolean,
  productId: string,
  lastViewIndex: number,
) => ({ catalogId, isRakhiProduct, productId, lastViewIndex });

export const getJsonFromContentId = (ctId: string) => ({ ctId });
