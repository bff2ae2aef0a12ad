import { asRecords } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { FeatureControl } from '@/config/featureControl';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { loadCountries } from '@/utils/countries';

/** The countries of this run; none when they do not come. */
export const findCountries = async (): Promise<CountryEntry[]> => {
  await loadCountries();
  return runValues.countryList ?? [];
};

/** The same from the shop's documents. */
export const findCountriesInDocument = async (): Promise<CountryEntry[]> =>
  asRecords(await fetchDocument(ServiceApi.countries_list, 'countries_list')) as CountryEntry[];

/** Gifts for one country are sold on a site of its own, which opens outside the app. */
export const isSoldOutside = ({ countryCategoryID }: CountryEntry): boolean =>
  FeatureControl.appToBrowserEnabled && countryCategoryID === FeatureControl.singaporeCategoryID;

export const searchCountries = (countries: CountryEntry[], text: string): CountryEntry[] => {
  const part = text.toUpperCase();
  // Some have come without a name.
  return countries.filter(({ countryName }) => countryName?.toUpperCase().includes(part));
};
