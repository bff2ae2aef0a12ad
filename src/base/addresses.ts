import type { AddressRecord } from './location';

/** How the receiver is addressed: the text shown, such as "Mr.", and the key that is sent, such as "MR". */
export interface SalutationPair {
  salutationValue?: string;
  salutationKey?: string;
}

/** An address of the address book. */
export interface SavedAddress extends AddressRecord {
  /** Its id. */
  postalAddress?: string;
  addressType?: string;

  salutationId?: string;
  sInfo?: SalutationPair;
  /** The receiver's e-mail. */
  attnName?: string;
  phone?: string;
  countryCode?: string;
  /** Id of the phone number. */
  telecomNumber?: string;
  altPhone?: string;
  altCountryCode?: string;
  aTelecomNumber?: string;

  address?: string;
  /** In India the area, abroad the postal code. */
  address2?: string;
  houseNo?: string;
  flatHouseNo?: string;
  doorBell?: string;
  landmark?: string;
  directions?: string;
  areaLocality?: string;
  countryGeoId?: string;
  countryGeoName?: string;

  /** Its menu with "edit" and "delete" is open. */
  isOpenPopup?: boolean;
}

/** An address that a gift of the cart can go to. */
export interface CartAddressItem {
  contactMechId: string;
  postalAddress: string;
  addressId: string;
  addressType: string;

  salutationId: string;
  sInfo: SalutationPair;
  toName: string;
  /** The receiver's e-mail. */
  attnName: string;
  phone: string;
  countryCode: string;
  /** Id of the phone number. */
  telecomNumber: string;
  altPhone: string;
  altCountryCode: string;
  aTelecomNumber: string;

  address1: string;
  /** Abroad the postal code. */
  address2: string;
  houseNo: string;
  flatHouseNo: string;
  doorbell: string;
  landmark: string;
  directions: string;
  city: string;
  /** Abroad the key of the city. */
  postalcode: string;
  countryGeoId: string;
  countryGeoName: string;
}
