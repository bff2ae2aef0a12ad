import { getLogout } from './forms/account';
import { getAddressList, getEditAddress, getStoreAddress, getUpdateAddress } from './forms/addresses';
import { getAddToCart, getImagePersonalization, getPersonalizedOptions } from './forms/addToCart';
import {
  addAddonsToCart,
  deleteAddonFromCart,
  setCartItemValues,
  updateAddonQuantity,
} from './forms/cartItem';
import {
  getCitySelection,
  getDateAndGeoPrice,
  getDateAndShippingDetails,
  getDateAndShippingDetailsTomorrow,
  getDeliveryDateForIntl,
  getDeliveryDates,
  getEarliestProductParams,
  getPinCode,
  getShippingDetailsForIntl,
} from './forms/deliveryDates';
import {
  getPersonalizedImgForUpdateCart,
  updateCartAndGetNext,
  updateMessageCard,
} from './forms/deliveryDetails';
import {
  checkforLp,
  getGiftList,
  getPopularSearchParam,
  getR2GiftList,
  getR2ProductSummary,
  getTextSuggestionsParams,
} from './forms/listing';
import { checkAutoDebitOrOtpFlow, doLazyPayPayment } from './forms/payLater';
import { getJsonFromContentId, getProductDetails, whatOthersViewing, youMayAlsoLike } from './forms/product';
import {
  getParamForRaisedQueryList,
  raiseQueryUpdateParams,
  submitRaiseQueryParams,
  trackOrderParam,
} from './forms/support';

/** What the app sends: each builds the fields of one server operation, in the order in which they travel. */
export const ParameterBuilder = {
  // Lists and search
  getR2GiftList,
  getGiftList,
  checkforLp,
  getR2ProductSummary,
  getPopularSearchParam,
  getTextSuggestionsParams,

  // Products and content
  getProductDetails,
  youMayAlsoLike,
  whatOthersViewing,
  getJsonFromContentId,

  // Delivery dates and places
  getDateAndShippingDetails,
  getDateAndShippingDetailsTomorrow,
  getDeliveryDates,
  getDateAndGeoPrice,
  getPinCode,
  getCitySelection,
  getShippingDetailsForIntl,
  getDeliveryDateForIntl,
  getEarliestProductParams,

  // Cart
  getAddToCart,
  getPersonalizedOptions,
  getImagePersonalization,
  addAddonsToCart,
  updateAddonQuantity,
  deleteAddonFromCart,
  setCartItemValues,

  // Checkout and addresses
  updateCartAndGetNext,
  getPersonalizedImgForUpdateCart,
  updateMessageCard,
  getAddressList,
  getStoreAddress,
  getUpdateAddress,
  getEditAddress,

  // Payment, account and support
  checkAutoDebitOrOtpFlow,
  doLazyPayPayment,
  getLogout,
  submitRaiseQueryParams,
  raiseQueryUpdateParams,
  getParamForRaisedQueryList,
  trackOrderParam,
};
