/** An address as a person keeps it. */
export interface SavedAddress {
  id: string;
  name: string;
  address: string;
  address2: string;
  pincode: string;
  city: string;
  countryGeoId: string;
  countryCode: string;
  phone: string;
}

/** Somebody with an account. */
export interface Person {
  partyId: string;
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  countryCode: string;
  /** Logs the person in again without a password. */
  accessToken: string;
  /** Store credit in paise. */
  credit: number;
  addresses: SavedAddress[];
}
