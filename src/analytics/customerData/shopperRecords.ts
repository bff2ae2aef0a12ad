/*
 * Turns the account, the two address forms and the payment choices into plain records for the
 * platform. Inputs are unknown, so asRecord or asRecords reads them first, and most fields then
 * pass through orEmpty. No state is shared between calls. The login only picks fields, while the
 * cart address depends on country and action, and the payment summary works out which bank was
 * chosen and where it stood.
 */
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { orEmpty } from './productRecords';

/** Only these fields of an account: it holds its access token too. */
export const parseLoginData = (account: unknown): LooseRecord => {
  const known = asRecord(account);
  // Naming the fields one by one keeps a new account field out until it is added here.
  // emailAddressExists falls back to false, so a missing one still reads as a yes or no.
  return {
    customerId: orEmpty(known.customerId),
    emailAddress: orEmpty(known.emailAddress),
    emailAddressExists: known.emailAddressExists ?? false,
    firstName: orEmpty(known.firstName),
    lastName: orEmpty(known.lastName),
    phoneNum: orEmpty(known.phoneNum),
    responseMessage: orEmpty(known.responseMessage),
    userLoginId: orEmpty(known.userLoginId),
  };
};

/** The address form of one gift in the cart. */
export const getUpdateAddress = (form: unknown): LooseRecord => {
  const address = asRecord(form);
  const { toName, countryGeoId, contactMechId, userId, cartItemIndex, pincode, address2 } = address;
  // Any other action counts as an edit, and only then is contactMechId passed on.
  const isNew = address.action === AppConstant.NEW_ADDRESS_REQUEST;
  const isInIndia = countryGeoId === 'IND';
  // The suffix ties each field to its gift: for cartItemIndex '2' and an Indian address, the
  // pincode goes out as postalcode_2 and address2 as address2_2, with address_line_2_2 left empty.
  const item = asText(cartItemIndex);
  return {
    [`rname_${item}`]: toName,
    [`countryGeoId_${item}`]: countryGeoId,
    [`selectedContactMechId_${item}`]: isNew ? 'newaddress' : 'editaddress',
    [`editContactMechId_${item}`]: isNew ? '' : contactMechId,
    [`address_line_1_${item}`]: orEmpty(address.address1),
    [`address_line_2_${item}`]: isInIndia ? '' : orEmpty(address2),
    [`postalcode_${item}`]: orEmpty(isInIndia ? pincode : address.postalcode),
    [`address2_${item}`]: orEmpty(isInIndia ? address2 : pincode),
    [`city_${item}_display`]: orEmpty(address.city),
    [`city_${item}`]: orEmpty(address.city),
    [`stateGeoId_${item}`]: '_NA_',
    [`rCountryCode_${item}`]: orEmpty(address.countryCode),
    [`rTel_${item}`]: orEmpty(address.phone),
    [`aRCountryCode_${item}`]: orEmpty(address.altCountryCode),
    [`aRTel_${item}`]: orEmpty(address.altPhone),
    [`recipientEmail_${item}`]: orEmpty(address.attnName),
    checkoutpage: 'deliveryaddress',
    bill_party_id: userId,
    cartItemIndex,
    [`addressType_${item}`]: asText(address.addressType),
  };
};

/** The form of the address book. */
export const getEditAddress = (form: unknown): LooseRecord => {
  const address = asRecord(form);
  return {
    partyId: address.userId,
    intlpostalcode: orEmpty(address.pinCode),
    intlpostalvbl: 'Y',
    postalAddress: orEmpty(address.postalAddress),
    contactMechPurpse: 'SHIPPING_LOCATION',
    stateProvinceGeoId: '_NA_',
    toName: orEmpty(address.toName),
    address: orEmpty(address.address),
    addressType: orEmpty(address.addressType),
    city: orEmpty(address.city),
    countryGeoId: orEmpty(address.countryGeoId),
    postalcode: orEmpty(address.postalcode),
    countryCode: orEmpty(address.countryCode),
    phone: orEmpty(address.phone),
    attnName: orEmpty(address.attnName),
    telecomNumber: orEmpty(address.telecomNumber),
    altCountryCode: orEmpty(address.altCountryCode),
    altPhone: orEmpty(address.altPhone),
    altTelecomNumber: orEmpty(address.aTelecomNumber),
    telecomPurposeId: 'PHONE_SHIPPING',
    altTelecomPurposeId: 'PHONE_SHIPPING',
  };
};

/** Names with their places, counted from 1. */
const inOrder = (entries: LooseRecord[], field = 'paymentOption') =>
  entries.map((entry, index) => ({ name: orEmpty(entry[field]), pos: index + 1 }));

export const getPaymentOptions = (rows: unknown): LooseRecord[] => inOrder(asRecords(rows));

/** Ways to pay that offer nothing to choose from. */
const PLAIN_WAYS: readonly string[] = [
  'Credit Card',
  'Debit Card',
  'UPI',
  'PayTm',
  'SavedCard',
  AppConstant.LazyPay,
];

/** What was on offer and chosen when the shopper paid. The other banks stand in `nbList`, "" when none was loaded. */
export const getPaymentTypeSummery = (form: string, page?: unknown): LooseRecord => {
  if (PLAIN_WAYS.includes(form)) return { optlist: [], selected: { form, name: '', pos: '' } };
  // Any form other than the plain ways and net banking gives an empty record, without optlist or
  // selected.
  if (form !== 'Net Banking') return {};
  const { netBankingList, nbList } = asRecord(page);
  const popular = asRecords(netBankingList);
  const banks = nbList ? asRecords(nbList) : popular;
  // Numbering comes before filtering, so pos is the place in the whole list and index still fits
  // banks: with only the second of three selected, pos is 2. If several are selected, the last one
  // counts.
  const chosen = inOrder(banks, nbList ? 'value' : undefined)
    .filter((_, index) => banks[index]?.isSelected)
    .at(-1);
  // optlist holds the popular banks even when the choice came from nbList. Without a choice,
  // spreading undefined adds no selected key.
  return { optlist: inOrder(popular), ...(chosen && { selected: { form, ...chosen } }) };
};
