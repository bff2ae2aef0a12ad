import { logError } from '@/base/errorLog';
import { asList, asRecord, asRecords, asText, isRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';

const COURIER_KINDS: unknown[] = [AppConstant.PERSONALIZED, AppConstant.COURIER];
const EXPRESS_KINDS: unknown[] = [AppConstant.EXPRESS, AppConstant.CAKE];

// A gift of the cart is told by its primary category.
export const isCourierCategory = (categoryId: unknown): boolean => COURIER_KINDS.includes(categoryId);
export const isExpressCategory = (categoryId: unknown): boolean => EXPRESS_KINDS.includes(categoryId);
export const isInternationalCategory = (categoryId: unknown): boolean =>
  categoryId === AppConstant.INTERNATIONAL;

/** How events name the way of delivery; they know no third one for gifts abroad. */
export const getProductDeliveryType = (categoryId: unknown = ''): 'COURIER' | 'EXPRESS' =>
  typeof categoryId === 'string' && isCourierCategory(categoryId.toUpperCase())
    ? AppConstant.COURIER
    : AppConstant.EXPRESS;

/**
 * Whether the day just chosen for one gift of the cart may be offered to another: a gift without a day yet that can
 * come the same way. What is brought by hand can also come by courier on that day, but not the other way round.
 */
export const isAplicableForDateChange = (
  sourceCategoryId: unknown,
  sourceIndex: number,
  targetIndex: number,
  groups: unknown,
): boolean => {
  const { products, deliveryDetails } = asRecord(asList(groups)[targetIndex]);
  const targetCategoryId = asText(asRecords(products)[0]?.productPrimaryCategoryId);
  if (!targetCategoryId || !isRecord(deliveryDetails)) {
    logError('isAplicableForDateChange', `no gift at ${targetIndex}`);
    return false;
  }
  if (targetIndex === sourceIndex || deliveryDetails.isDateAvailable) return false;
  return isExpressCategory(sourceCategoryId)
    ? !isInternationalCategory(targetCategoryId)
    : isCourierCategory(sourceCategoryId) && isCourierCategory(targetCategoryId);
};

/** What the name at a doorbell may consist of. */
export const disableNumericValue = (): RegExp => /^[A-Za-z]+$/;
