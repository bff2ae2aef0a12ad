import type { HashMap } from './hashMap';
import type { LooseRecord } from './records';
import type { CountryEntry } from './runValues';

/** Where gifts of one catalogue go, with the day and slot last chosen for it. */
export interface LocationDetails {
  /** In India the six-digit pincode, abroad the key of the city. */
  pincode: string;
  deliveryLocation: string;
  cityName: string;
  city: string;
  /** The receiver, when the place came from a saved address. */
  name: string;
  /** Id of that address. Parcels to this place go to it, until the shopper says otherwise. */
  contactMechId: string;
  countryId: string;
  countryName: string;
  countryCategoryID: string;
  logo: string;
  catalogID: string;
  /** "DD-MM-YYYY" */
  deliveryDate: string;
  /** Id of the slot. */
  timeSlot: string;
  /** Kept from a saved address. */
  toName?: string;
  countryGeoName?: string;
  address?: string;
  address2?: string;
}

export const newLocationDetails = (): LocationDetails => ({
  pincode: '',
  deliveryLocation: '',
  cityName: '',
  city: '',
  name: '',
  contactMechId: '',
  countryId: '',
  countryName: '',
  countryCategoryID: '',
  logo: '',
  catalogID: '',
  deliveryDate: '',
  timeSlot: '',
});

/** One location per catalogue id. */
export type LocationDetailsList = HashMap<LocationDetails>;

/** A country to send gifts to, with the city if one was chosen; a saved location can stand in its place. */
export type CountryChoice = LooseRecord & Partial<CountryEntry & LocationDetails>;

/** A city as the classic back end lists it. */
export interface ClassicCity {
  CITY_KEY: string;
  CITY_NAME: string;
}

/** A city abroad, as one of the two servers lists it. */
export type CityEntry = ClassicCity | { cityId: string; cityName: string; countryId?: string };

/** A single pair: pincode and the name of its area. */
export type PincodeEntry = Record<string, string>;

/** A saved delivery address, as the address operations send it. */
export interface AddressRecord extends LooseRecord {
  contactMechId?: string;
  postalcode?: string;
  city?: string;
  cityName?: string;
  toName?: string;
}
