import { AppConstant } from '@/config/constants';
import type { RequestParams } from '../urls';
import { DELIVERY_STEP, filled, ofItem } from './fields';

const INDIA = 'IND';
const NOTHING = '_NA_';
const FOR_PARCELS = 'SHIPPING_LOCATION';
const PHONE_FOR_PARCELS = 'PHONE_SHIPPING';

/** What both address forms ask for. */
interface ReceiverFields {
  userId: string;
  toName?: string;
  /** The second line, in India. */
  addressLine2?: string;
  flatHouseNo?: string;
  /** Locality or town. */
  directions?: string;
  city?: string;
  countryGeoId?: string;
  countryCode?: string;
  phone?: string;
  altCountryCode?: string;
  altPhone?: string;
  /** The receiver's e-mail address. */
  attnName?: string;
  addressType?: string;
  sInfo?: { salutationKey?: string };
  /** Known when the second line was chosen from the suggestions. */
  locationCoordinate?: { latitude?: number; longitude?: number };
}

/** The form for a new address, or for a changed one at checkout. */
interface AddressFormState extends ReceiverFields {
  address1?: string;
  /** The landmark in India, the second line abroad. */
  address2?: string;
  address3?: string;
  /** What the shopper typed or chose as postal code. */
  pincode?: string;
  /** Where the gift in the cart goes: a pincode, or abroad the key of a city. */
  postalcode?: string;
  doorbell?: string;
  /** Id that the outside address service gave the street. */
  addressId?: string;
  /** "1001" for a new address. */
  action?: string;
  contactMechId?: string;
  cartItemIndex?: number;
}

/** The form for a changed address of the address book. */
export interface AddressEditState extends ReceiverFields {
  postalAddress?: string;
  address?: string;
  landmark?: string;
  houseNo?: string;
  postalcode?: string;
  /** The postal code abroad. */
  pinCode?: string;
  /** Ids of the two phone numbers. */
  telecomNumber?: string;
  aTelecomNumber?: string;
  doorBell?: string;
  /** The country has an outside address service. */
  isGermanAddress?: boolean;
  /** The country's couriers look for a name on the doorbell. */
  isDoorbell?: boolean;
}

const positionOf = ({ locationCoordinate }: ReceiverFields) => ({
  latitude: locationCoordinate?.latitude,
  longitude: locationCoordinate?.longitude,
});

export const getAddressList = (viewIndex: number, catalogId: string) => ({ viewIndex, catalogId });

/** Sends a gift in the cart to a saved address. */
export const getStoreAddress = (choice: {
  cartItemIndex: number;
  selectedContactMechId: string;
  userId: string;
}): RequestParams => ({
  ...ofItem(choice.cartItemIndex, { selectedContactMechId: choice.selectedContactMechId }),
  checkoutpage: DELIVERY_STEP,
  bill_party_id: choice.userId,
  cartItemIndex: choice.cartItemIndex,
  sdl: 'Y',
});

const newBookEntry = (address: AddressFormState): RequestParams => {
  const isIndian = address.countryGeoId === INDIA;
  return {
    toName: address.toName,
    address: address.address1,
    address2: isIndian ? address.addressLine2 : address.address2,
    postalcode: address.pincode,
    city: address.city,
    countryGeoId: address.countryGeoId,
    countryCode: address.countryCode,
    phone: address.phone,
    telecomPurposeId: PHONE_FOR_PARCELS,
    contactMechPurpse: FOR_PARCELS,
    partyId: address.userId,
    addressType: address.addressType,
    postalAddress: 'noPartyPostal',
    attnName: address.attnName,
    altPhone: address.altPhone,
    altTelecomPurposeId: PHONE_FOR_PARCELS,
    altCountryCode: address.altCountryCode,
    addrSalutation: address.sInfo?.salutationKey,
    flatHouseNo: address.flatHouseNo,
    directions: address.directions,
    ...(isIndian && { landmark: address.address2, ...positionOf(address) }),
  };
};

const checkoutAddress = (address: AddressFormState): RequestParams => {
  const { cartItemIndex } = address;
  const isIndian = address.countryGeoId === INDIA;
  const isNew = address.action === AppConstant.NEW_ADDRESS_REQUEST;
  return {
    ...ofItem(cartItemIndex, {
      rname: address.toName,
      countryGeoId: address.countryGeoId,
      selectedContactMechId: isNew ? 'newaddress' : 'editaddress',
      editContactMechId: isNew ? '' : address.contactMechId,
      address_line_1: address.address1 || NOTHING,
      address_line_2: isIndian ? address.addressLine2 : address.address2,
      address_line_3: address.address3,
      addressId: address.addressId,
      postalcode: isIndian ? address.pincode : address.postalcode,
      address2: isIndian ? '' : address.pincode,
      doorBellName: address.doorbell,
    }),
    [`city_${cartItemIndex}_display`]: address.city,
    ...ofItem(cartItemIndex, {
      city: address.city,
      stateGeoId: NOTHING,
      rCountryCode: address.countryCode,
      rTel: address.phone,
      aRCountryCode: address.altCountryCode,
      aRTel: address.altPhone,
      recipientEmail: address.attnName,
    }),
    checkoutpage: DELIVERY_STEP,
    bill_party_id: address.userId,
    cartItemIndex,
    ...ofItem(cartItemIndex, {
      addressType: address.addressType,
      salutation: address.sInfo?.salutationKey,
      flatHouseNo: address.flatHouseNo,
      directions: address.directions,
    }),
    sdl: 'Y',
    ...(isIndian && ofItem(cartItemIndex, { landmark: address.address2, ...positionOf(address) })),
  };
};

/** A new entry of the address book, or a new or changed address for a gift in the cart. */
export const getUpdateAddress = (address: AddressFormState, isForAddressBook = false): RequestParams =>
  filled(isForAddressBook ? newBookEntry(address) : checkoutAddress(address));

/** A changed entry of the address book. */
export const getEditAddress = (address: AddressEditState): RequestParams =>
  filled({
    partyId: address.userId,
    postalAddress: address.postalAddress,
    contactMechPurpse: FOR_PARCELS,
    stateProvinceGeoId: NOTHING,
    toName: address.toName,
    address: address.address,
    addressType: address.addressType,
    city: address.city,
    countryGeoId: address.countryGeoId,
    postalcode: address.postalcode,
    countryCode: address.countryCode,
    phone: address.phone,
    attnName: address.attnName,
    telecomNumber: address.telecomNumber,
    altCountryCode: address.altCountryCode,
    altPhone: address.altPhone,
    altTelecomNumber: address.aTelecomNumber,
    telecomPurposeId: PHONE_FOR_PARCELS,
    altTelecomPurposeId: PHONE_FOR_PARCELS,
    addrSalutation: address.sInfo?.salutationKey,
    flatHouseNo: address.flatHouseNo,
    directions: address.directions,
    ...(address.countryGeoId === INDIA
      ? { landmark: address.landmark, address2: address.addressLine2, ...positionOf(address) }
      : {
          intlpostalcode: address.pinCode,
          intlpostalvbl: 'Y',
          landmark: address.landmark,
          ...(address.isGermanAddress && { houseNo: address.houseNo, addressId: '' }),
          ...(address.isDoorbell && { doorBellName: address.doorBell }),
        }),
  });
