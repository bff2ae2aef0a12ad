/*
 * Loads the cities of a country or of one gift, and narrows them by typed text. Both loaders tell
 * a failed answer, undefined, from an empty one, and the gate shows a different message for each.
 * Entries come in two shapes, so they are read through cityKey and cityName.
 */
import type { CityEntry, CountryChoice } from '@/base/location';
import { asRecord, asRecords, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { fetchR2StaticDate } from '@/network/operations/content';
import { getCitySelection } from '@/network/operations/places';
import { parseJSON } from '@/utils/productPage';

/**
 * Limits the matches for typed text; the full list is not cut.
 */
const MOST_MATCHES = 6;

export const cityName = (city: CityEntry): string => ('CITY_KEY' in city ? city.CITY_NAME : city.cityName);
export const cityKey = (city: CityEntry): string => ('CITY_KEY' in city ? city.CITY_KEY : city.cityId);

/**
 * An entry without a key or a name is dropped: the gate saves the key as the pincode and shows the
 * name.
 */
const readCities = (list: unknown): CityEntry[] =>
  (asRecords(list) as CityEntry[]).filter((city) => cityKey(city) && cityName(city));

/** Nothing when the answer does not come. */
export const loadCities = async ({ countryId }: CountryChoice): Promise<CityEntry[] | undefined> => {
  const { data } = await fetchR2StaticDate(`/cities/country/${asText(countryId)}`, AppConstant.HARBOR);
  return Array.isArray(data) ? readCities(data) : undefined;
};

/** The cities that a gift can go to. */
export const loadCitiesForGift = async (productId = ''): Promise<CityEntry[] | undefined> => {
  const reply = await getCitySelection({ productId });
  if (!isSuccess(reply)) return undefined;
  const { isCitiesAvailable, cities } = asRecord(parseJSON(reply.data, 'getCitySelection'));
  return isCitiesAvailable ? readCities(cities) : [];
};

/** All cities while nothing is typed, else the first that begin with it. */
export const findCities = (cities: CityEntry[], text: string): CityEntry[] => {
  const start = text.trim().toLowerCase();
  // Blanks alone count as nothing typed.
  if (!start) return cities;
  return cities.filter((city) => cityName(city).toLowerCase().startsWith(start)).slice(0, MOST_MATCHES);
};
