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
import { modifyShippingData, parseInternationalShipping } from './abroadShipping';
import { getDateInYYYYMMDD, localMidnight } from './days';
import { formatDate } from './dayTexts';
import { findFirstNonExistingElement, placeAmongDays } from './deliveryDays';
import { getLocationDefaultName, getLocationHeader, getLocationName } from './locationNames';
import {
  getAndUpdateSelectedLocation,
  getCountryDetails,
  getLocationDetails,
  getPincode,
  getSavedDateDetails,
  getSavedLocationDateDetails,
} from './locations';
import {
  checkForImageCount,
  getMaxTextLength,
  isPersonalizedImageError,
  isPersonalizedTextError,
  isPersonalizedTextValid,
} from './personalisationChecks';
import {
  getAutocompletePredictions,
  getCurrentLocation,
  getRandomIdexForGooglePlaces,
  initialiseGoogleApiKey,
  lookUpPlaceByID,
  openSearchModal,
} from './placesService';
import { getDeliveryType, isCourierProduct, isExpressProduct, isInternationalProduct } from './productKinds';
import { formatRatingCount, getPDPHeaderStatus, parseJSON } from './productPage';
import { getShippingMethod } from './shippingMethods';
import { slotTimes24 } from './slotTimes';
import { getShippingDetailForSameSku } from './twinGifts';
import {
  getFeatureNameFromKey,
  getProductSelectedVarient,
  getProductVarient,
  getVariantButton,
  parseProductDetails,
} from './variants';

/**
 * The helpers of the product page under one roof, by the names that the whole app knows. A file that needs one topic
 * imports the topic itself.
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
