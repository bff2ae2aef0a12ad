import { asRecord, asText, type LooseRecord } from '@/base/records';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { INDIA } from '../../login/phoneCountries';
import { readDay, writeDay } from '../serverDates';

export interface Profile {
  title: string;
  name: string;
  email: string;
  phone: string;
  country: CountryCodeWithFlag;
  gender: string;
  /** "YYYY-MM-DD", or "" for none. */
  birthday: string;
  anniversary: string;
}

/** What the server holds of the shopper. It has written "undefined" for what it does not know. */
const known = (account: LooseRecord, field: string): string => {
  const text = asText(account[field]);
  return text === 'undefined' ? '' : text;
};

const countryOf = (code: string): CountryCodeWithFlag =>
  code === INDIA.countryCode ? INDIA : { countryCode: code, countryName: '', catelogID: '', logo: '' };

export const readProfile = (data: unknown): Profile => {
  const account = asRecord(data);
  return {
    title: known(account, 'salutation') || 'Mr.',
    // After a first name alone a blank waits for the last name.
    name: `${known(account, 'firstName')} ${known(account, 'lastName')}`.trimStart(),
    email: known(account, 'emailAddress'),
    phone: known(account, 'phoneNum'),
    country: countryOf(known(account, 'countryCode').replace('+', '') || INDIA.countryCode),
    gender: account.gender === 'F' ? 'Female' : 'Male',
    birthday: readDay(account.dateOfBirth),
    anniversary: readDay(account.anniversaryDate),
  };
};

/** The form that saves a profile. What it does not name, the server would forget. */
export const writeProfile = (profile: Profile, data: unknown) => {
  const account = asRecord(data);
  const { birthday, anniversary } = profile;
  return {
    customerName: profile.name,
    phone: profile.phone,
    postalcode: '',
    countryCode: profile.country.countryCode,
    day: writeDay(birthday, 'DD'),
    customerId: known(account, 'customerId'),
    countryGeoId: known(account, 'countryGeoId'),
    stateProvinceGeoId: '',
    address: '',
    telecomPurposeId: 'PRIMARY_PHONE',
    city: known(account, 'city'),
    year: writeDay(birthday, 'YYYY'),
    contactMechPurpse: 'PRIMARY_LOCATION',
    month: writeDay(birthday, 'MMM'),
    postalAddress: known(account, 'postalAddress'),
    email: profile.email,
    gender: profile.gender.charAt(0),
    anniversaryDay: writeDay(anniversary, 'DD'),
    anniversaryYear: writeDay(anniversary, 'YYYY'),
    anniversaryMonth: writeDay(anniversary, 'MMM'),
    salutation: profile.title,
  };
};
