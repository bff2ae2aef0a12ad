import type { CartAddressItem, SalutationPair } from '@/base/addresses';
import type { CommonObject } from '@/base/options';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';

/** The pair is empty when the titles do not have the id, or have not arrived yet. */
export const parseSalutaionId = (id: unknown, salutations?: CommonObject[]): SalutationPair => {
  // Addresses that were saved without a title may hold the word.
  if (id === undefined || id === null || id === 'undefined')
    return { salutationValue: 'Mr.', salutationKey: 'MR' };
  const salutation = salutations?.find(({ key }) => key === id);
  return salutation ? { salutationValue: salutation.value, salutationKey: salutation.key } : {};
};

/** The phones are filled from records of their own where there are any. */
const readCartAddress = (
  address: LooseRecord,
  phone: LooseRecord,
  altPhone: LooseRecord,
  salutations?: CommonObject[],
): CartAddressItem => ({
  contactMechId: asText(address.contactMechId),
  postalAddress: asText(address.postalAddress),
  addressId: asText(address.addressId),
  addressType: asText(address.addressType),

  salutationId: asText(address.salutationId) || 'Mr.',
  sInfo: parseSalutaionId(address.salutationId, salutations),
  toName: asText(address.toName),
  attnName: asText(address.attnName),
  phone: asText(phone.contactNumber) || asText(address.phone),
  countryCode: asText(phone.countryCode) || asText(address.countryCode),
  telecomNumber: asText(phone.contactMechId) || asText(address.teleNumber),
  altPhone: asText(altPhone.contactNumber) || asText(address.altPhone),
  altCountryCode: asText(altPhone.countryCode) || asText(address.altCountryCode),
  aTelecomNumber: asText(altPhone.contactMechId) || asText(address.altTeleNumber),

  address1: asText(address.address1),
  address2: asText(address.address2),
  houseNo: asText(address.houseNo),
  flatHouseNo: asText(address.flatHouseNo),
  doorbell: asText(address.doorBell),
  landmark: asText(address.landmark),
  directions: asText(address.directions),
  city: asText(address.city),
  postalcode: asText(address.postalCode),
  countryGeoId: asText(address.countryGeoId) || 'IND',
  countryGeoName: asText(address.countryGeoName),
});

/** The addresses that fit a gift of the cart; the reply has their phones apart, under the ids of the addresses. */
export const parseCartAddressList = (reply: unknown, salutations?: CommonObject[]): CartAddressItem[] => {
  const data = asRecord(asRecord(reply).data);
  const phones = asRecord(data.postalTelecomNumbers);
  const altPhones = asRecord(data.altPostalTelecomNumbers);
  return asRecords(data.relevantPostalAddressList).map((address) => {
    const id = asText(address.contactMechId);
    return readCartAddress(address, asRecord(phones[id]), asRecord(altPhones[id]), salutations);
  });
};
