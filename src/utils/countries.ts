/*
 * Fetches the list of countries and keeps it, with the catalog ids in the same order, in the
 * values shared by this run.
 */
import { asRecords } from '@/base/records';
import { type CountryEntry, runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { fetchR2StaticDate } from '@/network/operations/content';
import { ServiceApiForR2 } from '@/network/serviceApi';

/** Brings the countries that gifts can go to, unless this run has them already. */
export const loadCountries = async (): Promise<void> => {
  if (runValues.countryList) return;
  const reply: unknown = await fetchR2StaticDate(ServiceApiForR2.countryList, AppConstant.LANTERN);
  const countries = asRecords(reply).filter(({ catelogID }) => catelogID) as CountryEntry[];
  // Without a usable entry nothing is stored, so the next call gets past the check above and asks
  // again.
  if (!countries.length) return;
  runValues.countryList = countries;
  runValues.countryCatalogIdArray = countries.map(({ catelogID }) => catelogID);
};
