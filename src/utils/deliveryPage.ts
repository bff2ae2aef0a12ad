import { logError } from '@/base/errorLog';
import { asList, asRecord, asRecords, asText, isRecord } from '@/base/records';
import { isCourierCategory, isExpressCategory, isInternationalCategory } from './productKinds';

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
