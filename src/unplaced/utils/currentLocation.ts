/*
 * Finds the shopper's position and builds place details with address parts from it. The phone is
 * asked first; the shop is asked for the address only when the phone names no city. A failure in
 * any of these steps ends in the same catch.
 */
import { logError } from '@/base/errorLog';
import { asList, asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getCityOnPincode, resolvePincode } from '@/network/operations/places';
import type { PlaceDetails } from '@/utils/placesService';
import { currentPlace } from '../platform/currentPlace';

/** The shop knows the pincode of a position, and its city. */
const addressFromShop = async (location: { latitude: number; longitude: number }) => {
  const pincode = asText(asRecord((await resolvePincode(location)).data).pincode);
  // The city can be asked for only once the pincode is known; without one no second request is
  // sent. The first city of the reply counts.
  const [city] = pincode ? asList((await getCityOnPincode({ pincode })).data) : [];
  return { pincode, city: asText(city) };
};

/** Where the shopper is; null when the position is not shared or not known. */
export const getCurrentLocation = async (): Promise<PlaceDetails | null> => {
  try {
    const { latitude, longitude, ...known } = await currentPlace();
    const location = { latitude, longitude };
    // The city alone decides: a place with a city but no pincode keeps that gap.
    const address = known.city ? known : { state: '', ...(await addressFromShop(location)) };
    const parts = [
      [AppConstant.LOCALITY, address.city],
      [AppConstant.STATE, address.state],
      [AppConstant.POSTAL_CODE, address.pincode],
    ] as const;
    return {
      location,
      addressComponents: parts.flatMap(([type, text]) => (text ? [{ longText: text, types: [type] }] : [])),
    };
  } catch (error) {
    logError('PDP', error);
    return null;
  }
};
