import type { ServerResponse } from '@/base/serverResponse';
import { ServerRequestHelper } from '../pipeline';
import { ServiceApi } from '../serviceApi';
import { type RequestParams, UrlBuilder } from '../urls';
import { form, query } from './sending';

// The address book

export const fetchAddress = query<'viewIndex'>(ServiceApi.userSavedAddresses);
export const getAddressList = query<'viewIndex' | 'catalogId'>(
  ServiceApi.GET_CUSTOMER_RECENTLY_USED_ADDRESSES,
);
export const saveAddress = form<string>(ServiceApi.editAddress);
export const deleteAddress = form<'postalAddress' | 'viewIndex'>(ServiceApi.deleteAddress);
/** Keeps a new address in the book, or a new or changed one with a gift in the cart. */
export const updateAddress = (fields: RequestParams, isForAddressBook = false): Promise<ServerResponse> =>
  form<string>(isForAddressBook ? ServiceApi.addNewAddress : ServiceApi.storeAddressDetails)(fields);

// Receivers of a gift in the cart

export const fetchItemBasedAddress = query<'cartItemIndex' | 'sdl'>(ServiceApi.getItemBasedAddressList);
export const storeAddressDetails = form<string>(ServiceApi.storeAddressDetails);

// The outside service that knows the streets of some countries

const lookUp =
  <Name extends string>(path: string) =>
  (baseUrl: string, key: string, fields: Record<Name, string>): Promise<ServerResponse> =>
    ServerRequestHelper.getAddressRequest(UrlBuilder.getAddressUrl(baseUrl, path, fields), key);

/** The text is "street|city|country"; the reply a list of hits. */
export const getAddressSelection = lookUp<'searchText'>(ServiceApi.searchaddress);
export const getAddressSelectionDetails = lookUp<'addressId'>(ServiceApi.getfulladdressbyid);
