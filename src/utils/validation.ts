import { asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';

/** Their address forms ask for zip codes where all others ask for pincodes. */
const ZIP_CODE_COUNTRIES = ['USA', 'GBR', 'CAN'];

const hasZipCodes = (countryId: unknown): boolean => ZIP_CODE_COUNTRIES.includes(asText(countryId));

export const getPincodeHint = (countryId: unknown, screen?: string): string => {
  if (hasZipCodes(countryId)) return '* Zip Code';
  return screen === AppConstant.MYACCOUNT ? '* Select Pincode' : '* Pincode';
};

/** What a message calls the code. */
export const getPincodeError = (countryId: unknown): 'zipcode' | 'pincode' =>
  hasZipCodes(countryId) ? 'zipcode' : 'pincode';

export const getLandMarkHint = (countryId: unknown): string =>
  hasZipCodes(countryId) ? String.Address_2_suggestion : 'Landmark';

export const getAddressHint = (countryId: unknown): string =>
  hasZipCodes(countryId) ? '* Street No. and Name' : 'Address (Apartment, Road, Sector, Colony Name)*';

/** An address may hold what can be written on a cake: unaccented letters, digits, blanks and most marks. */
export const isValidAddress = (text: unknown): boolean => AppConstant.INPUT_MESSAGE_REGEX.test(asText(text));

const POSTAL_CODES = new Map([
  ['IND', /^[1-9]\d{5}$/],
  ['USA', /^\d{5}(?:-\d{4})?$/],
  ['GBR', /^(?:[A-Z][A-HK-Y]?\d[A-Z\d]? ?\d[A-Z]{2}|GIR ?0AA)$/i],
  ['CAN', /^(?!.*[DFIOQU])[A-VXY]\d[A-Z] ?\d[A-Z]\d$/],
]);

/** Codes of countries without a known form are taken as they are. */
export const isInValidPostalCode = (countryId: unknown, code: unknown): boolean =>
  POSTAL_CODES.get(asText(countryId))?.test(asText(code)) === false;

export const isValidEmail = (text: unknown): boolean =>
  /^[\w.+-]+@[a-z\d-]+\.[a-z\d.-]+$/i.test(asText(text));

export const isValidUpi = (text: unknown): boolean => /^[\w.+-]+@[a-z\d]+$/i.test(asText(text));

const INDIA_CODES = ['', '+91', '91', '091', '0091', '91 India'];

/** The country code is the bare one; the text of the country picker is taken for a code abroad. */
export const isValidPhoneNumber = (countryCode: unknown, number: unknown): boolean => {
  const digits = INDIA_CODES.includes(asText(countryCode)) ? /^\d{10}$/ : /^\d{7,25}$/;
  return digits.test(asText(number));
};
