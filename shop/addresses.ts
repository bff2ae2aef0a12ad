import { findGift } from './catalogue';
import type { Gift } from './catalogue/gift';
import { countries } from './content/countries';
import type { CartLine } from './orderTypes';
import type { SavedAddress } from './people';

/** Phone numbers have ids of their own, made from the address's. */
const phoneId = (address: SavedAddress): string => `${address.id}1`;
const altPhoneId = (address: SavedAddress): string => `${address.id}2`;

const countryName = (countryId: string): string =>
  countries.find(({ id }) => id === countryId)?.name ?? countryId;

/** Those who can receive a gift: at the place that it goes to, or by e-mail. Abroad the place may be known by its name. */
export const receiversOf = (addresses: SavedAddress[], { isDigital }: Gift, line: CartLine): SavedAddress[] =>
  addresses.filter(({ id, email, pincode, city }) => {
    if (id === line.addressId) return true;
    if (isDigital) return Boolean(email);
    return pincode ? pincode === line.place : city === line.placeName;
  });

/**
 * The cart with a receiver for each parcel that only one known person can receive; the shopper sees it, and may change it.
 * An e-mail reaches people anywhere: who gets one is never guessed.
 */
export const withKnownReceivers = (cart: CartLine[], addresses: SavedAddress[]): CartLine[] =>
  cart.map((line) => {
    const gift = findGift(line.productId);
    const isOpen = gift && !gift.isDigital && !line.addressId && !line.hasLostReceiver;
    const [receiver, another] = isOpen ? receiversOf(addresses, gift, line) : [];
    return receiver && !another ? { ...line, addressId: receiver.id } : line;
  });

/** An address as the address book lists it. */
export const bookEntry = (address: SavedAddress) => ({
  postalAddress: address.id,
  contactMechId: address.id,
  toName: address.name,
  salutationId: address.salutation ?? '',
  addressType: address.kind ?? 'home',
  doorBell: address.doorBell ?? '',
  houseNo: address.houseNo ?? '',
  flatHouseNo: address.flatHouseNo ?? '',
  address: address.address,
  areaLocality: address.locality ?? '',
  directions: address.locality ?? '',
  address2: address.address2,
  landmark: address.landmark ?? '',
  city: address.city,
  postalcode: address.pincode,
  countryGeoId: address.countryGeoId,
  countryGeoName: countryName(address.countryGeoId),
  countryCode: address.countryCode,
  phone: address.phone,
  telecomNumber: phoneId(address),
  altCountryCode: address.altCountryCode ?? '',
  altPhone: address.altPhone ?? '',
  aTelecomNumber: address.altPhone ? altPhoneId(address) : '',
  attnName: address.email ?? '',
});

/** The same address as the checkout lists it for a gift; phone numbers come in records of their own. */
export const receiverEntry = (address: SavedAddress) => ({
  contactMechId: address.id,
  postalAddress: address.id,
  toName: address.name,
  salutationId: address.salutation ?? '',
  addressType: address.kind ?? 'home',
  address1: address.address,
  address2: address.address2,
  landmark: address.landmark ?? '',
  houseNo: address.houseNo ?? '',
  flatHouseNo: address.flatHouseNo ?? '',
  directions: address.locality ?? '',
  doorBell: address.doorBell ?? '',
  addressId: address.streetId ?? '',
  city: address.city,
  postalCode: address.pincode,
  countryGeoId: address.countryGeoId,
  countryGeoName: countryName(address.countryGeoId),
  attnName: address.email ?? '',
});

export const phoneEntry = (address: SavedAddress) => ({
  contactNumber: address.phone,
  countryCode: address.countryCode,
  contactMechId: phoneId(address),
});

export const altPhoneEntry = (address: SavedAddress) =>
  address.altPhone
    ? {
        contactNumber: address.altPhone,
        countryCode: address.altCountryCode ?? address.countryCode,
        contactMechId: altPhoneId(address),
      }
    : null;
