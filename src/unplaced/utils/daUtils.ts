import {
  couponClicked,
  DaProductRemovedCT,
  deliveryAddonsCT,
  deliveryDateView,
  deliverySavedAddress,
  deliveryScreenProducts,
  deliveryScreenViewCT,
  deliveryShippingView,
  deliverySlotsViewed,
  freeMessageCard,
  freeMessageCardAdded,
} from '@/analytics/engagement/deliveryEvents';
import { disableNumericValue, isAplicableForDateChange } from '@/utils/deliveryPage';
import { getDAOccasionsList, getOccasionsList } from '@/utils/occasions';
import {
  getDeliveryType,
  isCourierCategory,
  isExpressCategory,
  isInternationalCategory,
} from '@/utils/productKinds';

/** The rules of the delivery page. Its tests of a gift's kind take the category id, not the gift. */
export const DaUtils = {
  isCourierProduct: isCourierCategory,
  isExpressProduct: isExpressCategory,
  isInternationalProduct: isInternationalCategory,
  getProductDeliveryType: getDeliveryType,
  isAplicableForDateChange,
  disableNumericValue,

  getOccasionsList,
  getDAOccasionsList,

  // What the engagement service is told
  deliveryScreenViewCT,
  deliveryScreenProducts,
  couponClicked,
  deliverySavedAddress,
  deliveryAddonsCT,
  DaProductRemovedCT,
  freeMessageCard,
  freeMessageCardAdded,
  deliveryDateView,
  deliverySlotsViewed,
  deliveryShippingView,
};
