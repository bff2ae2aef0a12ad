import type { LocationDetails } from '@/base/location';
import { asRecords } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { fetchR2StaticDate } from '@/network/operations/content';
import { ServiceApiForR2 } from '@/network/serviceApi';
import store from '@/store/store';
import { type CountryChoice, getCountryDetails, getSavedLocationDateDetails } from '@/utils/locations';

const { INDIA_CATALOG, LANTERN } = AppConstant;

export const isAbroad = (catalogId: string): boolean => catalogId !== '' && catalogId !== INDIA_CATALOG;

/** The catalogue of the country that the shopper sends gifts to; nothing before one was opened. */
export const browsedCatalogue = (): string | undefined => {
  const { selectedCountry } = store.getState().pdp;
  return selectedCountry ? selectedCountry.catalogId : undefined;
};

/** Where gifts of the catalogue go; its fields are "" while no place is chosen. */
export const savedPlace = (catalogId = ''): LocationDetails =>
  getSavedLocationDateDetails(store.getState().pdp.locationDetailsList, catalogId || INDIA_CATALOG);

/** What the country list says of the catalogue, with the place that is saved for it. */
export const chosenCountry = (catalogId: string): CountryChoice => ({
  ...getCountryDetails(catalogId || INDIA_CATALOG),
  ...Object.fromEntries(Object.entries(savedPlace(catalogId)).filter(([, value]) => value)),
});

/** Brings the countries that gifts can go to, unless this run has them already. */
export const loadCountries = async (): Promise<void> => {
  if (runValues.countryList) return;
  const reply: unknown = await fetchR2StaticDate(ServiceApiForR2.countryList, LANTERN);
  const countries = asRecords(reply).filter(({ catelogID }) => catelogID) as CountryEntry[];
  if (!countries.length) return;
  runValues.countryList = countries;
  runValues.countryCatalogIdArray = countries.map(({ catelogID }) => catelogID);
};
