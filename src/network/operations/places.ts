import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import { Api } from '../transport';
import { UrlBuilder } from '../urls';
import { query } from './sending';

export const resolvePincode = query<'latitude' | 'longitude'>(ServiceApi.RESOLVE_PINCODE);
/**
 * The pincodes that begin with two digits. The reply is a bare list; the pipeline would take its missing status for
 * a failure.
 */
export const getPinSelection = (digits: string): Promise<ServerResponse> =>
  Api.getRequest(`${UrlBuilder.getUrl(ServiceApi.getPinCodeDetails)}/${digits}.json`);
export const getCityOnPincode = query<'pincode'>(ServiceApi.getCityNameBasedOnPincode);

/** Cities abroad that a gift can go to. */
export const getCitySelection = query<'productId'>(ServiceApi.GET_CITIES_FOR_INTL);
export const getCitySelectionForDigital = query<'countryGeoId'>(ServiceApi.getCities);
/** Cities that begin with a text. */
export const getSuggestedCities = query<'cityHint'>(ServiceApi.getSuggestedCities);
export const countryCodes = query(ServiceApi.getAllCountryCodes);
