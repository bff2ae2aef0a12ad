import type { CountryChoice, LocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import { getCountryDetails, getSavedLocationDateDetails } from '@/utils/locations';

const { INDIA_CATALOG } = AppConstant;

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
