import { findGift } from './catalogue';
import { countries } from './content/countries';
import type { CartLine } from './orderTypes';
import type { SavedAddress } from './people';

/** Phone numbers have ids of their own, made from the address's. */
const phoneId = (address: SavedAddress): string => `${address.id}1`;
const altPhoneId = (address: SavedAddress): string => `${address.id}2`;

const countryName = (countryId: string): string =>
  countries.find(({ id }) => id === countryId)?.name ?? countryId;

/**
 * Whether a gift can go to somebody: by e-mail, or because they live at its place, which abroad may be known by its name. A
 * parcel needs a street; whoever has got something by e-mail may have none.
 */
export const canReceive = ({ email, address, pincode, city }: SavedAddress, line: CartLine): boolean => {
  if (findGift(line.productId)?.isDigital) return Boolean(email);
  return Boolean(address) && (pincode ? pincode === line.place : city === line.placeName);
};

/** Those who can receive a gift, and who was chosen for it. */
export const receiversOf = (addresses: SavedAddress[], line: CartLine): SavedAddress[] =>
  addresses.filter((address) => address.id === line.addressId || canReceive(address, line));

const isParcel = ({ productId }: CartLine): boolean => findGift(productId)?.isDigital === false;

/**
 * The cart with a receiver for each parcel that is the only one to its place, where only one known person lives. Two
 * parcels to a place may be for two people, one of whom is still to be typed. An e-mail reaches people anywhere: who gets
 * one is never guessed.
 */
export const withKnownReceivers = (cart: CartLine[], addresses: SavedAddress[]): CartLine[] =>
  cart.map((line) => {
    const isAlone = cart.every((other) => other === line || !isParcel(other) || other.place !== line.place);
    const isOpen = isParcel(line) && isAlone && !line.addressId && !line.hasLostReceiver;
    const [receiver, another] = isOpen ? receiversOf(addresses, line) : [];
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
