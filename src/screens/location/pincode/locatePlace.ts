import { type LocationDetails, newLocationDetails } from '@/base/location';
import { asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { resolvePincode } from '@/network/operations/places';
import type { AddressComponent, PlaceDetails } from '@/utils/placesService';

const { LOCALITY, POSTAL_CODE, STATE } = AppConstant;

const textOf = (part?: AddressComponent): string => part?.longText || part?.name || '';

/** The shop knows the pincode of a position, if it delivers there. */
const pincodeAt = async (position: PlaceDetails['location']): Promise<string> => {
  if (!position) return '';
  const { latitude, longitude } = position;
  const reply = await resolvePincode({ latitude, longitude });
  const { isPinCodeFound, pincode } = asRecord(reply.data);
  return isSuccess(reply) && isPinCodeFound ? asText(pincode) : '';
};

/** A place of the places service as a place that gifts go to; nothing when no pincode can be found for it. */
export const locatePlace = async (place: PlaceDetails): Promise<LocationDetails | undefined> => {
  const { addressComponents: parts = [], types = [], location } = place;
  const partOf = (type: string): string =>
    textOf(types[0] === type ? parts[0] : parts.find((part) => part.types?.[0] === type));
  const pincode = partOf(POSTAL_CODE) || (await pincodeAt(location));
  if (!pincode) return undefined;
  const locality = partOf(LOCALITY);
  const cityName = [locality, partOf(STATE)].filter(Boolean).join(', ');
  return { ...newLocationDetails(), pincode, cityName, deliveryLocation: locality || cityName };
};

/** For a search that has come to no place, and for a place without a pincode. */
export const tellNoPlace = (): void =>
  showToast({ type: 'errorToast', text1: `${String.Cant_fetch_the_location_Please_try_again}.` });
