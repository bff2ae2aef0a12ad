import { HashMap } from '@/base/hashMap';
import {
  type AddressRecord,
  type CountryChoice,
  type LocationDetails,
  type LocationDetailsList,
  newLocationDetails,
  type PincodeEntry,
} from '@/base/location';
import { asText } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';

type SavedLocations = LocationDetailsList | null | undefined;

/** A catalogue id, or a gift or location that carries one. */
type Catalogue = string | { catalogID?: string; catalogId?: string } | null | undefined;

interface StoredLocation {
  locationDetailsList: LocationDetailsList;
  locationDetails: LocationDetails;
}

/** The location saved for a catalogue, or an empty one. */
export const getSavedLocationDateDetails = (list: SavedLocations, catalogId?: string): LocationDetails =>
  (catalogId && list?.get(catalogId)) || newLocationDetails();

export const getSavedDateDetails = (list: SavedLocations, catalogue: Catalogue): LocationDetails =>
  getSavedLocationDateDetails(
    list,
    typeof catalogue === 'string' ? catalogue : (catalogue?.catalogID ?? catalogue?.catalogId),
  );

/** The place, but nobody who lives there. */
export const withoutReceiver = (place: LocationDetails): LocationDetails => ({
  ...place,
  name: '',
  contactMechId: '',
  toName: '',
  address: '',
  address2: '',
});

/**
 * The catalogue's location after a choice, which is an address or a pincode with its area. Day and slot stay as they
 * were. The list is not changed.
 */
export const getLocationDetails = (
  list: SavedLocations,
  catalogue: Catalogue,
  choice: PincodeEntry | AddressRecord,
  pincode: string,
  isAddress = false,
): LocationDetails => {
  const saved = getSavedDateDetails(list, catalogue);
  if (!isAddress) {
    const area = asText(choice[pincode]);
    const place = { pincode, deliveryLocation: area, cityName: area, city: '', countryGeoName: '' };
    return { ...withoutReceiver(saved), ...place };
  }
  const city = asText(choice.city);
  return {
    ...saved,
    pincode: asText(choice.postalcode),
    deliveryLocation: city,
    cityName: asText(choice.cityName),
    city,
    name: asText(choice.toName),
    contactMechId: asText(choice.contactMechId),
  };
};

const stored = (list: SavedLocations, locationDetails: LocationDetails): StoredLocation => ({
  locationDetailsList: (list ?? new HashMap<LocationDetails>()).set(
    locationDetails.catalogID,
    locationDetails,
  ),
  locationDetails,
});

const withCountry = (list: SavedLocations, country: CountryChoice): StoredLocation => {
  const catalogID = country.catelogID || country.catalogID || '';
  return stored(list, {
    ...getSavedLocationDateDetails(list, catalogID),
    pincode: country.pincode ?? '',
    deliveryLocation: country.cityName ?? '',
    cityName: country.cityName ?? '',
    countryId: country.countryId ?? '',
    countryName: country.countryName ?? '',
    countryCategoryID: country.countryCategoryID ?? '',
    logo: country.logo ?? '',
    catalogID,
  });
};

/**
 * Puts a choice into the list: a country, or an address or pincode in India. Gives the changed list and the location;
 * nothing when there is no choice.
 */
export const getAndUpdateSelectedLocation = (
  isCountry: boolean,
  list: SavedLocations,
  country?: CountryChoice,
  choice?: PincodeEntry | AddressRecord,
  catalogId: string = AppConstant.INDIA_CATALOG,
  isAddress = false,
): StoredLocation | undefined => {
  if (isCountry) return withCountry(list, country ?? {});
  if (!choice) return undefined;
  const pincode = Object.keys(choice).at(-1) ?? '';
  return stored(list, {
    ...getLocationDetails(list, catalogId, choice, pincode, isAddress),
    catalogID: AppConstant.INDIA_CATALOG,
  });
};

/** The country list's entry for a catalogue; the last one when several have the id. */
export const getCountryDetails = (catalogId: string): Partial<CountryEntry> => {
  const isSame = (entry: CountryEntry) => asText(entry.catelogID).toLowerCase() === catalogId.toLowerCase();
  return runValues.countryList?.filter(isSame).at(-1) ?? {};
};

/** Pincode, abroad the key of the city, of the catalogue that was added last. */
export const getPincode = (list: SavedLocations): string | undefined =>
  list?.get(list.keys().at(-1) ?? '')?.pincode;
