import type { LocationDetailsList } from '@/base/location';
import type { GiftListScreenParams } from '@/base/routes/listsAndDates';
import { AppConstant } from '@/config/constants';
import { getSavedLocationDateDetails } from './locations';

const { INDIA_CATALOG, SAME_DAY_DELIVERY } = AppConstant;

/**
 * What the product list is opened with to show gifts that still arrive today at the shopper's place in India; nothing
 * while there is no such place. The preference "selectedPincode" does not tell: abroad it holds the key of a city.
 */
export const sameDayListParams = (
  saved: LocationDetailsList | undefined,
  productCategoryId: string = SAME_DAY_DELIVERY,
): GiftListScreenParams | undefined => {
  const pinCode = getSavedLocationDateDetails(saved, INDIA_CATALOG).pincode;
  return pinCode ? { pinCode, isSame: 'Y', productCategoryId, catalogId: INDIA_CATALOG } : undefined;
};
