/*
 * Lists the saved addresses that suit a gift of the cart, and sends the gift to one of them or to
 * an address written in the form. Both operations first need a login and then the cart line that
 * cartItemIndex points to. When storing, the id is settled first, then the address is checked and
 * kept in the person's list, and last the cart line gets the id. A refusal on the way leaves list
 * and cart unchanged.
 */
import { altPhoneEntry, phoneEntry, receiverEntry, receiversOf } from '../addresses';
import { replaceLine } from '../cart';
import { findGift } from '../catalogue';
import { type ClassicOperations, failure } from '../operation';
import type { CartLine } from '../orderTypes';
import type { Person, SavedAddress } from '../people';
import { nextAddressId } from './addresses';
import { LOGIN_FIRST, lineAt, NO_LINE } from './cart';

const NO_ADDRESS = failure(404, 'This address is gone.');
const ELSEWHERE = failure(400, 'This gift cannot go to this address. Please choose another one.');
const INCOMPLETE = failure(400, 'Please fill in name, address and phone number.');

/**
 * Forms write "_NA_" for a field without an answer; it is read as empty, so that it cannot pass
 * for a filled one.
 */
const known = (text = ''): string => (text === '_NA_' ? '' : text);

/**
 * The address that a form of the checkout describes; the number of the gift stands at the end of its names. For an e-mail
 * gift it asks for no street: one that is known stays, with its place.
 */
const readReceiver = (
  fields: Record<string, string>,
  line: CartLine,
  id: string,
  before?: SavedAddress,
): SavedAddress | undefined => {
  // With cartItemIndex 2, "city" is read from city_2. A missing field becomes "".
  const field = (name: string): string => known(fields[`${name}_${fields.cartItemIndex}`]);
  // The forms for India and for abroad number their lines differently: address_line_2 is the
  // second address line in India but the landmark elsewhere.
  const isIndian = field('countryGeoId') === 'IND';
  const isDigital = findGift(line.productId)?.isDigital ?? false;
  // The pincode comes from the cart line and not from the form, so the address keeps to the place
  // the gift was chosen for.
  const address: SavedAddress = {
    id,
    name: field('rname'),
    address: field('address_line_1'),
    address2: isIndian ? field('address_line_2') : field('address2'),
    pincode: isDigital ? '' : line.place,
    city: field('city'),
    countryGeoId: field('countryGeoId'),
    countryCode: field('rCountryCode'),
    phone: field('rTel'),
    salutation: field('salutation'),
    kind: field('addressType'),
    email: field('recipientEmail'),
    houseNo: field('address_line_3'),
    flatHouseNo: field('flatHouseNo'),
    locality: field('directions'),
    landmark: isIndian ? field('landmark') : field('address_line_2'),
    doorBell: field('doorBellName'),
    altPhone: field('aRTel'),
    altCountryCode: field('aRCountryCode'),
    streetId: field('addressId'),
  };
  // Name and phone are needed either way; the third is an e-mail address for a digital gift and a
  // street for any other.
  const isComplete = address.name && address.phone && (isDigital ? address.email : address.address);
  if (!isComplete) return undefined;
  if (!isDigital || !before?.address) return address;
  const { name, salutation, email, phone, countryCode, altPhone, altCountryCode } = address;
  // Only what concerns the person is taken from the form. Street, city and pincode come from the
  // saved address, which the empty fields of an e-mail form would otherwise wipe out.
  return { ...before, name, salutation, email, phone, countryCode, altPhone, altCountryCode };
};

const byId = <Entry>(addresses: SavedAddress[], entryOf: (address: SavedAddress) => Entry) =>
  Object.fromEntries(addresses.map((address) => [address.id, entryOf(address)]));

/**
 * A changed address keeps its position and a new one goes to the front. Cart lines hold only the
 * id, so a change also counts for other gifts that go to the same address.
 */
const keep = (person: Person, address: SavedAddress): void => {
  const isKnown = person.addresses.some(({ id }) => id === address.id);
  person.addresses = isKnown
    ? person.addresses.map((other) => (other.id === address.id ? address : other))
    : [address, ...person.addresses];
};

/** Who receives a gift of the cart. */
export const receiverOperations: ClassicOperations = {
  getItemBasedAddressList: (request) => {
    const { person } = request.visitor;
    if (!person) return LOGIN_FIRST;
    const line = lineAt(request, request.fields.cartItemIndex);
    if (!line) return NO_LINE;
    const receivers = receiversOf(person.addresses, line);
    return {
      data: {
        relevantPostalAddressList: receivers.map(receiverEntry),
        postalTelecomNumbers: byId(receivers, phoneEntry),
        altPostalTelecomNumbers: byId(receivers, altPhoneEntry),
      },
    };
  },

  /** Sends a gift to a saved address, or to one that comes along, new or changed. */
  storeAddressDetails: (request) => {
    const { fields, visitor } = request;
    const { person } = visitor;
    if (!person) return LOGIN_FIRST;
    const line = lineAt(request, fields.cartItemIndex);
    if (!line) return NO_LINE;
    const chosen = fields[`selectedContactMechId_${fields.cartItemIndex}`] ?? '';
    const isWritten = chosen === 'newaddress' || chosen === 'editaddress';
    const changed = fields[`editContactMechId_${fields.cartItemIndex}`] ?? '';
    // There are three cases: "newaddress" gets a fresh id, "editaddress" takes the id from
    // editContactMechId, and anything else is itself the id of a saved address.
    const id = chosen === 'newaddress' ? nextAddressId(person) : isWritten ? changed : chosen;
    const before = person.addresses.find((address) => address.id === id);
    if (chosen !== 'newaddress') {
      if (!before) return NO_ADDRESS;
      // The search compares objects and not ids, so receiversOf must hand back the person's own
      // entries; copies would make each address look unsuitable. It has to run before keep puts a
      // new object in the place of the old one.
      if (!receiversOf(person.addresses, line).includes(before)) return ELSEWHERE;
    }
    if (isWritten) {
      const address = readReceiver(fields, line, id, before);
      if (!address) return INCOMPLETE;
      keep(person, address);
    }
    // The id must belong to an address in the person's list by now, since createOrder refuses a
    // cart with an address it cannot find there.
    visitor.cart = replaceLine(visitor.cart, line, { ...line, addressId: id });
    return { data: { contactMechId: id } };
  },
};
