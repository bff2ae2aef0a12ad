import {
  getAddOnClicks,
  getAddonProducts,
  getAddonSelectedProducts,
  getCart,
  getDeletedProduct,
  getDeletedProductCheckout,
} from './addOnRecords';
import { getOSVersionName } from './osVersion';
import {
  addToCart,
  getSearchList,
  getShippingNameAndSlot,
  getWidgetName,
  setProductDetailPDP,
  setProductList,
} from './productRecords';
import {
  getEditAddress,
  getPaymentOptions,
  getPaymentTypeSummery,
  getUpdateAddress,
  parseLoginData,
} from './shopperRecords';

/** Makes what the customer-data platform wants to know out of what screens have in their hands. */
export const CDPUtils = {
  setProductList,
  getAddonProducts,
  getShippingNameAndSlot,
  addToCart,
  setProductDetailPDP,
  getAddonSelectedProducts,
  getAddOnClicks,
  getDeletedProductCheckout,
  getDeletedProduct,
  getCart,
  getUpdateAddress,
  getEditAddress,
  getPaymentOptions,
  getPaymentTypeSummery,
  getSearchList,
  getWidgetName,
  getOSVersionName,
  parseLoginData,
};
