import {
  getShippingDetailsForIntlNewFlow,
  selectShippingDetailsForIntlNewFlow,
  selectTimeSlotDetailsForIntlNewFlow,
} from './abroad';
import { getBlockedDates } from './blockedDates';
import { getFrequentlyProducts, updateFreqProducts } from './boughtTogether';
import { checkProductAddedToCart } from './cartCheck';
import { chooseDay, noteChoice } from './chooseDay';
import { getShippingDetailsForIntl, setShippingCalenderAndSelectedDeliveryDate } from './chooseDayAbroad';
import { getDateAndShippingDetails, loadOffer, setCity, setLocationAndPinCode } from './chooseLocation';
import { updateVariantInfo } from './chooseVariant';
import { setDynamicStartAndEndTime, setSelectedPosition, setSelectedSlotPosition } from './dates';
import { getProductDetails, leaveGift, resetPdpData } from './loadProduct';
import {
  getPriceSurgeDetails,
  getReviewsAndRating,
  isProductStockAvailable,
  productDeliveryTimeLeft,
} from './loadRelated';
import {
  clearSelectedLocationDetails,
  forgetReceiver,
  isNoDateAvailable,
  removeLocationAndPinCode,
  setSelectedAddressPosition,
  setSelectedCountry,
  setShowLocation,
  updateLocationAndPinCode,
} from './location';
import { resetPersonalizedImageAndText, setOrientation, setPersonalizedDetails } from './personalisation';
import { clearProductParams, saveProductInfoAtAddress, setViewReadyInfo } from './product';
import { setSupressedProductPopUpStatus } from './related';
import { setRequiredFieldError } from './requiredFields';
import { getSavedAddress } from './savedAddresses';
import { refreshDataForSku } from './switchTwin';
import { disableToast } from './twins';

/**
 * What the screens tell the product page's state. Every choice loads what hangs on it: a screen says which place,
 * variant or day was tapped, and the days, methods, prices and add-ons follow.
 */
export const PdpAction = {
  // The gift
  leaveGift,
  resetPdpData,
  getProductDetails,
  updateVariantInfo,
  refreshDataForSku,
  saveProductInfoAtAddress,
  clearProductParams,
  setViewReadyInfo,

  // Its place
  getDateAndShippingDetails,
  setLocationAndPinCode,
  updateLocationAndPinCode,
  removeLocationAndPinCode,
  clearSelectedLocationDetails,
  forgetReceiver,
  setCity,
  setSelectedCountry,
  getSavedAddress,
  setSelectedAddressPosition,
  setShowLocation,
  isNoDateAvailable,
  getBlockedDates,

  // Its day, method and slot
  loadOffer,
  getShippingAndDateSlotTomorrow: chooseDay,
  setSelectedPosition,
  setSelectedSlotPosition,
  setSelectedDateAndTime: noteChoice,
  setDynamicStartAndEndTime,
  disableToast,

  // The same abroad
  getShippingDetailsForIntl,
  setShippingCalenderAndSelectedDeliveryDate,
  getShippingDetailsForIntlNewFlow,
  selectShippingDetailsForIntlNewFlow,
  selectTimeSlotDetailsForIntlNewFlow,

  // What makes it personal
  setPersonalizedDetails,
  resetPersonalizedImageAndText,
  setOrientation,
  setRequiredFieldError,

  // What stands around it
  isProductStockAvailable,
  checkProductAddedToCart,
  getFrequentlyProducts,
  updateFreqProducts,
  getReviewsAndRating,
  getPriceSurgeDetails,
  productDeliveryTimeLeft,
  setSupressedProductPopUpStatus,
};
