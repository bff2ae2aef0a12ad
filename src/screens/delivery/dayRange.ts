import { addDays, readTime, writeTime } from '@/base/clockTime';
import type { ProductDetails } from '@/base/product';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';

/** The days of a gift that comes on several in a row, "DD-MM-YYYY" each; nothing for a gift that comes once. */
export const getMultiOrderDateRange = (
  gift: Pick<ProductDetails, 'isMultiOrderProduct' | 'multiOrderProductDetails'> | undefined,
  firstDay: string,
): string[] => {
  if (!gift?.isMultiOrderProduct || !firstDay) return [];
  const first = readTime(firstDay, DD_MM_YYYY_FORMAT);
  const count = gift.multiOrderProductDetails?.noOfDays ?? 1;
  return Array.from({ length: count }, (_, index) => writeTime(addDays(first, index), DD_MM_YYYY_FORMAT));
};
