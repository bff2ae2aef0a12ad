import {
  buyNowClicked,
  commonDataForCt,
  deliveryShippingViewed,
  deliverySlotsViewed,
  deliveryTypeSelected,
  freeMessageCardAdded,
  freeMessageCardCancelled,
  getDeliverySlot,
} from '@/analytics/engagement/productEvents';
import { modifyShippingData, parseInternationalShipping } from '@/utils/abroadShipping';
import { getDateInYYYYMMDD, localMidnight } from '@/utils/days';
import { formatDate } from '@/utils/dayTexts';
import { findFirstNonExistingElement, placeAmongDays } from '@/utils/deliveryDays';
import { getLocationDefaultName, getLocationHeader, getLocationName } from '@/utils/locationNames';
import {
  getAndUpdateSelectedLocation,
  getCountryDetails,
  getLocationDetails,
  getPincode,
  getSavedDateDetails,
  getSavedLocationDateDetails,
} from '@/utils/locations';
import {
  checkForImageCount,
  isPersonalizedImageError,
  isPersonalizedTextError,
  isPersonalizedTextValid,
} from '@/utils/personalisationChecks';
import {
  getAutocompletePredictions,
  getRandomIdexForGooglePlaces,
  initialiseGoogleApiKey,
  lookUpPlaceByID,
  openSearchModal,
} from '@/utils/placesService';
import {
  getDeliveryType,
  isCourierProduct,
  isExpressProduct,
  isInternationalProduct,
} from '@/utils/productKinds';
import { formatRatingCount, parseJSON } from '@/utils/productPage';
import { getShippingMethod } from '@/utils/shippingMethods';
import { slotTimes24 } from '@/utils/slotTimes';
import {
  getFeatureNameFromKey,
  getProductSelectedVarient,
  getProductVarient,
  getVariantButton,
  parseProductDetails,
} from '@/utils/variants';
import { getCurrentLocation } from './currentLocation';
import { getMaxTextLength, getPDPHeaderStatus } from './productPage';
import { getShippingDetailForSameSku } from './shipping';

/**
 * The helpers of the product page under one roof. The app's own files import the topic that they need instead.
 */
export const PDPUtils = {
  parseProductDetails,
  getProductSelectedVarient,
  getFeatureNameFromKey,
  getProductDetails: getVariantButton,
  getProductVarient,
  isCourierProduct,
  isExpressProduct,
  isInternationalProduct,
  getDeliveryType,
  isPersonalizedImageError,
  isPersonalizedTextValid,
  isPersonalizedTextError,
  getMaxTextLength,
  checkForImageCount,
  parseJSON,
  formatRatingCount,
  getPDPHeaderStatus,
  getSavedLocationDateDetails,
  getSavedDateDetails,
  getLocationDetails,
  getAndUpdateSelectedLocation,
  getCountryDetails,
  getPincode,
  getLocationName,
  getLocationHeader,
  getLocationDefaultName,
  getAutocompletePredictions,
  lookUpPlaceByID,
  openSearchModal,
  getCurrentLocation,
  requestLocationRuntimePermission: getCurrentLocation,
  fetchLocation: getCurrentLocation,
  getRandomIdexForGooglePlaces,
  initialiseGoogleApiKey,
  getDeliverySlot,
  commonDataForCt,
  deliveryShippingViewed,
  deliverySlotsViewed,
  freeMessageCardCancelled,
  freeMessageCardAdded,
  deliveryTypeSelected,
  buyNowClicked,
  parseInternationalShipping,
  modifyShippingData,
  getFormattedDateForCt: localMidnight,
  getDateInYYYYMMDD,
  formatDate,
  getTimeSlot: slotTimes24,
  getDeliveryDate: placeAmongDays,
  findFirstNonExistingElement,
  getShippingMethod,
  getShippingDetailForSameSku,
};
