import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { ServiceApi } from '../serviceApi';
import { type RequestParams, UrlBuilder } from '../urls';
import { form, get, postText, query } from './sending';

/** The whole cart. Only the payment page's question has fields. */
export const fetchCartItems = (fields: RequestParams = {}, from = ''): Promise<ServerResponse> =>
  query<string>(ServiceApi.viewCart)(from === AppConstant.DDPage ? fields : {});
/** The cart as the delivery page shows it; without a field only its amounts are wanted. */
export const getCartItem = query<'sdl'>(ServiceApi.getCartItems);
export const getCartExpiryDetails = query(ServiceApi.getCartExpiryDetails);
export const fetchCartCount = query(ServiceApi.cartItemCount);

/** The add-ons that go along are a finished text: "&addonProductId=ID_QUANTITY" for each. */
export const addToCart = (fields: RequestParams, addons = ''): Promise<ServerResponse> =>
  postText(ServiceApi.ADD_TO_CART, UrlBuilder.getPostRequestBody(fields) + addons);
export const addAddOnsToCart = (body: string): Promise<ServerResponse> =>
  postText(ServiceApi.ADD_Addon_To_Cart, body);

/** Adds an add-on to a gift in the cart, takes it out or changes its quantity: the path says which. */
export const updateQty = (path: string, fields: RequestParams): Promise<ServerResponse> =>
  form<string>(path)(fields);
export const updateAddonQuantityProduct = form<'productId_quantity' | 'itemIndex'>(
  ServiceApi.updateAddonQuantityProduct,
);
export const updateBaseProductQuantity = form<'productId_quantity' | 'isBaseProductQuantityModify'>(
  ServiceApi.updateBaseProductQuantity,
);
/** The server finds the number of the line in the name of a field that has no value. */
export const deleteCartItems = (fields: { pageType: string }, index: number): Promise<ServerResponse> =>
  get(`${UrlBuilder.getRequestUrl(ServiceApi.deleteCartItem, fields)}&DELETE_${index}`);

export const setCartItemValues = form<string>(ServiceApi.setCartItemValues);
export const setItemAttributeForOrderItem = form<'attrName' | 'attrValue' | 'itemIndex'>(
  ServiceApi.setItemAttributeForOrderItem,
);
