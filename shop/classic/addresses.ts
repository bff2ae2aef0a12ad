import { bookEntry } from '../addresses';
import { type ClassicOperations, type ClassicReply, failure } from '../operation';
import type { Person, SavedAddress } from '../people';

const PAGE = 5;
const LOGIN_FIRST = failure(401, 'Please log in to see your addresses.');

/** Whoever got something by e-mail has no address. */
const hasAddress = ({ address }: SavedAddress): boolean => address !== '';

/** Addresses of a person's book from one to another; the numbers are those of a page. */
const addressPage = (
  person: Person,
  viewIndex: number,
  from = viewIndex * PAGE,
  to = (viewIndex + 1) * PAGE,
): ClassicReply => {
  const addresses = person.addresses.filter(hasAddress);
  return {
    data: {
      addressList: addresses.slice(from, to).map(bookEntry),
      viewIndex,
      viewSize: PAGE,
      completeSize: addresses.length,
    },
  };
};

/** The address that a form of the address book describes. Abroad its postal code has a field of its own. */
const readAddress = (fields: Record<string, string>, id: string): SavedAddress | undefined => {
  const { toName, address, city, countryGeoId = 'IND', phone, postalcode = '' } = fields;
  if (!toName || !address || !phone || !city) return undefined;
  return {
    id,
    name: toName,
    address,
    address2: fields.intlpostalcode ?? fields.address2 ?? '',
    pincode: postalcode,
    city,
    countryGeoId,
    countryCode: (fields.countryCode ?? '91').replace('+', ''),
    phone,
    salutation: fields.addrSalutation,
    kind: fields.addressType,
    email: fields.attnName,
    houseNo: fields.houseNo,
    flatHouseNo: fields.flatHouseNo,
    locality: fields.directions,
    landmark: fields.landmark,
    doorBell: fields.doorBellName,
    altPhone: fields.altPhone,
    altCountryCode: fields.altCountryCode?.replace('+', ''),
  };
};

const INCOMPLETE = failure(400, 'Please fill in name, address, city and phone number.');

/** Never that of a deleted address, which another phone may still list and change. */
export const nextAddressId = (person: Person): string => {
  const { partyId, addresses, lastAddressId = Number(partyId) * 10 } = person;
  person.lastAddressId = Math.max(lastAddressId, ...addresses.map(({ id }) => Number(id))) + 1;
  return `${person.lastAddressId}`;
};

export const addressOperations: ClassicOperations = {
  userSavedAddresses: ({ fields, visitor }) =>
    visitor.person ? addressPage(visitor.person, Number(fields.viewIndex ?? 0)) : LOGIN_FIRST,

  getCustomerRecentlyUsedAddresses: ({ fields, visitor }) =>
    visitor.person ? addressPage(visitor.person, Number(fields.viewIndex ?? 0)) : LOGIN_FIRST,

  /** The app holds all pages up to `viewIndex`: it gets only the address that moves up into them. */
  deleteAddress: ({ fields, visitor: { person } }) => {
    if (!person) return LOGIN_FIRST;
    const addresses = person.addresses.filter(({ id }) => id !== fields.postalAddress);
    if (addresses.length === person.addresses.length) return failure(404, 'This address is already gone.');
    person.addresses = addresses;
    person.cart = person.cart.map((line) =>
      line.addressId === fields.postalAddress ? { ...line, addressId: '', hasLostReceiver: true } : line,
    );
    const viewIndex = Number(fields.viewIndex ?? 0);
    const last = (viewIndex + 1) * PAGE;
    return addressPage(person, viewIndex, last - 1, last);
  },

  addNewAddress: ({ fields, visitor: { person } }) => {
    if (!person) return LOGIN_FIRST;
    const address = readAddress(fields, nextAddressId(person));
    if (!address) return INCOMPLETE;
    person.addresses = [address, ...person.addresses];
    return { data: { contactMechId: address.id } };
  },

  editAddress: ({ fields, visitor: { person } }) => {
    if (!person) return LOGIN_FIRST;
    const { postalAddress = '' } = fields;
    if (!person.addresses.some(({ id }) => id === postalAddress))
      return failure(404, 'This address is gone.');
    const address = readAddress(fields, postalAddress);
    if (!address) return INCOMPLETE;
    person.addresses = person.addresses.map((known) => (known.id === postalAddress ? address : known));
    return { data: { contactMechId: postalAddress } };
  },
};
