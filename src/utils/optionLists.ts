import { parseJson } from '@/base/json';
import type { CommonObject, Country } from '@/base/options';
import { asRecord, asRecords, asText } from '@/base/records';

export const newOption = (key: unknown, value: unknown, isSelected = false): CommonObject => ({
  key: asText(key),
  value: asText(value),
  isSelected,
  logo: '',
});

const INDIA = '+91 India';

/** "91", "+91" and "++91" as "+91", with the country's name where it follows; India for an empty code. */
export const getCountryCodeWithSymbol = (code?: string): string =>
  code ? `+${code.replace(/^\+{1,2}/, '')}` : INDIA;

export const marked = <Option extends { isSelected?: boolean }>(
  options: Option[],
  isSelected: (option: Option) => boolean,
): Option[] => options.map((option) => ({ ...option, isSelected: isSelected(option) }));

/** The countries with the one of this code selected. */
export const getCountryCode = (countries: Country[], code?: string): Country[] =>
  marked(countries, ({ value }) => getCountryCodeWithSymbol(value) === getCountryCodeWithSymbol(code));

/** The text shown for a code, which may be the bare code or such a text itself. */
export const getCountryCodeName = (countries: Country[], code?: string): string => {
  const wanted = getCountryCodeWithSymbol(code);
  const country = countries.find((entry) =>
    [entry.value, entry.code].some((text) => getCountryCodeWithSymbol(text) === wanted),
  );
  return country ? getCountryCodeWithSymbol(country.value) : INDIA;
};

/** From the server's list, where each record has one code with its country's name. */
export const setCountryCodeAndName = (list: unknown): Country[] =>
  asRecords(list)
    .flatMap(Object.entries<unknown>)
    .map(([code, name]) => ({
      code,
      countryName: asText(name),
      value: `${code} ${asText(name)}`,
      isSelected: false,
    }));

/** From the document behind the choice of a city. */
export const setCityCodeAndName = (document: unknown): Country[] =>
  asRecords(asRecord(parseJson(document, 'setCityCodeAndName')).countrycode)
    .filter(({ display, combined }) => display && combined)
    .map(({ display, combined }) => ({
      value: asText(display).replace('+', ' '),
      code: asText(combined).split(' ')[1] ?? '',
      isSelected: false,
    }));
