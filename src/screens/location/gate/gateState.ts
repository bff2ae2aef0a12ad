import type { CityEntry, CountryChoice } from '@/base/location';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import type { CountryEntry } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { getCountryDetails } from '@/utils/locations';

const { INDIA_CATALOG } = AppConstant;

/** A country of the gate, known by its catalogue. Where the country list has it, the list's fields hold. */
export type GateCountry = CountryChoice & Pick<CountryEntry, 'catelogID'>;

export interface GateState {
  /** The country of the form, with the place in it that the opener knew. */
  selectedCountry: GateCountry;
  /** A country whose cities are on their way. */
  awaitedCountry?: GateCountry;
  /** The cities of a country abroad; missing when they did not come. */
  allCities?: CityEntry[];
  /** Text of the city field. */
  selectedCity: string;
  /** A city that the opener has put into the field keeps the others folded until the shopper changes it. */
  showList: boolean;
  /** The saved addresses make room while a pincode is typed. */
  showAddress: boolean;
  /** The saved addresses are on their way. They stand above the form, and would push it from beneath the finger. */
  awaitsAddresses: boolean;
  /** It is being found out what the chosen country has. */
  isLeading: boolean;
}

/** The opener of a gift abroad knows its country by the catalogue's id alone. */
export const completeCountry = (country: CountryChoice, openersCatalogue = ''): GateCountry => {
  const name = country.countryName?.toLowerCase() || INDIA_CATALOG;
  const unnamed = name === INDIA_CATALOG ? INDIA_CATALOG : openersCatalogue || name;
  const catelogID = country.catelogID || country.catalogID || unnamed;
  return { ...country, catelogID, ...getCountryDetails(catelogID) };
};

export const isAbroad = ({ catelogID }: GateCountry): boolean => catelogID.toLowerCase() !== INDIA_CATALOG;

/** Saved addresses are for a place in India, and not for the gifts of the same day. */
export const offersAddresses = (
  { pageName }: ParamsInfo,
  { selectedCountry }: Pick<GateState, 'selectedCountry'>,
): boolean => pageName !== 'sameDay' && !isAbroad(selectedCountry);

export const newGateState = ({ selectedCountry, catalogId, selectedCity = '' }: ParamsInfo): GateState => {
  const country = completeCountry(selectedCountry, catalogId);
  return {
    selectedCountry: country,
    // The form is drawn before the gate asks for them.
    awaitedCountry: isAbroad(country) ? country : undefined,
    selectedCity,
    showList: selectedCity === '',
    showAddress: true,
    awaitsAddresses: false,
    isLeading: false,
  };
};
