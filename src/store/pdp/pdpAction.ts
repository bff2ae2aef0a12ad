import {
  getShippingDetailsForIntlNewFlow,
  selectShippingDetailsForIntlNewFlow,
  selectTimeSlotDetailsForIntlNewFlow,
} from './abroad';
import { getBlockedDates } from './blockedDates';
import {
  noShippingAvailable,
  setDynamicStartAndEndTime,
  setSelectedDay,
  setSelectedPosition,
  setSelectedSlotPosition,
} from './dates';
import {
  clearSelectedLocationDetails,
  getLocationDetails,
  isNoDateAvailable,
  removeLocationAndPinCode,
  setSelectedAddressPosition,
  setSelectedCountry,
  setSelectedDateAndTime,
  setShowLocation,
  updateLocationAndPinCode,
} from './location';
import { resetPersonalizedImageAndText, setOrientation, setPersonalizedDetails } from './personalisation';
import { saveProductDetailToShowView, saveProductInfoAtAddress, setViewReadyInfo } from './product';
import { setSupressedProductPopUpStatus } from './related';
import { setRequiredFieldError } from './requiredFields';
import { resetPdpData } from './reset';
import { disableToast } from './twins';

/** What the screens tell the product page's state. */
export const PdpAction = {
  // Location
  setShowLocation,
  setSelectedDateAndTime,
  setSelectedAddressPosition,
  updateLocationAndPinCode,
  removeLocationAndPinCode,
  clearSelectedLocationDetails,
  isNoDateAvailable,
  setSelectedCountry,
  getLocationDetails,

  // Product
  saveProductInfoAtAddress,
  saveProductDetailToShowView,
  setViewReadyInfo,
  setSupressedProductPopUpStatus,
  resetPdpData,

  // Days, methods and slots
  getBlockedDates,
  noShippingAvailable,
  setSelectedDay,
  setSelectedPosition,
  setSelectedSlotPosition,
  setDynamicStartAndEndTime,
  getShippingDetailsForIntlNewFlow,
  selectShippingDetailsForIntlNewFlow,
  selectTimeSlotDetailsForIntlNewFlow,
  disableToast,

  // Personalisation
  setPersonalizedDetails,
  resetPersonalizedImageAndText,
  setOrientation,

  setRequiredFieldError,
};
