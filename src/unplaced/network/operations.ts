import type { ServerResponse } from '@/base/serverResponse';
import { resolvePincode } from '@/network/operations/places';
import { getProductDetailsV2 } from '@/network/operations/product';
import { form, get, platformDocument, query } from '@/network/operations/sending';
import { ServerRequestHelper } from '@/network/pipeline';
import { ServiceApi, ServiceApiForR2 } from '@/network/serviceApi';
import { UrlBuilder } from '@/network/urls';

// Login and account

export const loginWithAccessToken = (): Promise<ServerResponse> => ServerRequestHelper.loginByAccessToken();
export const checkPassword = (fields: Record<string, string>): Promise<ServerResponse> =>
  ServerRequestHelper.loginWithPassword(UrlBuilder.getUrl(ServiceApi.loginPassword), fields);
export const checkforgotPswd = form<string>(ServiceApi.forgotpassword);
export const changePassword = form<string>(ServiceApi.changePassword);
export const usedCoupons = query<string>(ServiceApi.usedGiftCoupons);
export const unUSedCoupons = query<string>(ServiceApi.unusedGiftCoupons);

// Menus, lists and gifts

export const fetchMenuData = (): Promise<ServerResponse> => platformDocument(`/${ServiceApiForR2.menu}`);
/** The query is a finished text, since it names some fields several times. */
export const fetchGifts = (listQuery: string): Promise<ServerResponse> =>
  query(`${ServiceApi.productList}?${listQuery}`)();
export const fetchOccasionList = (): Promise<ServerResponse> =>
  get(UrlBuilder.getHomeDataUrl(ServiceApi.occasionList));
export const fetchGiftTypeList = (): Promise<ServerResponse> =>
  get(UrlBuilder.getHomeDataUrl(ServiceApi.giftTypeList));
export const getProductDetails: typeof getProductDetailsV2 = query(ServiceApi.PRODUCT_DETAIL);
/** Loads the gift itself, whatever its name says; the first days come from `fetchEarliestDeliveries`. */
export const getEarliestDeliveryDays = getProductDetailsV2;

// Places

export const getPinCode = resolvePincode;
export const supportedCityAndCountry = query<string>(ServiceApi.supportedCityAndCountry);

// Orders and payment

export const removeButton = query<string>(ServiceApi.removeMyOrder);
/** For a new order there is nothing to send. */
export const getLazyPayEligibility = form<'orderId'>(ServiceApi.CHECK_LAZY_ElIGIBILITY);

// Whatever else

export const fetchDisableEventsName = platformDocument;
export const shareAppLink = query(ServiceApi.shareAppLink);
/** Any operation of the classic back end. */
export const getRequestWithUrl = (path: string, fields?: Record<string, unknown>): Promise<ServerResponse> =>
  query<string>(path)(fields);
