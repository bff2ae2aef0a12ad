import { asRecords, asText } from '@/base/records';
import type { CountryCodeWithFlag } from '@/base/routes/loginAndPlace';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { fetchDocument } from '@/network/operations/content';
import { isValidPhoneNumber } from '@/utils/validation';

const DOCUMENT = 'COUNTRY_CODE_WITH_FLAG';

/** Where a number is from until the shopper says otherwise. */
export const INDIA: CountryCodeWithFlag = {
  countryName: 'India',
  countryCode: '91',
  catelogID: 'india',
  logo: AppConstant.INDIA_FLAG,
};

/** Countries with their dialling codes; none when they cannot be had. */
export const fetchPhoneCountries = async (): Promise<CountryCodeWithFlag[]> =>
  asRecords(await fetchDocument(DOCUMENT))
    .map(({ countryName, countryCode, logo, catelogID }) => ({
      countryName: asText(countryName),
      countryCode: asText(countryCode),
      logo: asText(logo),
      catelogID: asText(catelogID),
    }))
    .filter(({ countryName, countryCode }) => countryName && countryCode);

const isIndian = ({ countryCode }: CountryCodeWithFlag): boolean => countryCode === INDIA.countryCode;

/** What the shopper reads when a number cannot be right; "" when it can. `indianText` is for a number of India. */
export const checkNumber = (
  country: CountryCodeWithFlag,
  number: string,
  indianText: string = String.enter_valid_phoneNum,
): string => {
  if (isValidPhoneNumber(country.countryCode, number)) return '';
  return isIndian(country) ? indianText : String.enter_valid_mobile_no;
};

/** A number as the shopper reads it; the country stands before those from abroad. */
export const showNumber = (country: CountryCodeWithFlag, number: string): string =>
  isIndian(country) ? number : `+${country.countryCode} ${number}`;
