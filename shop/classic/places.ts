/*
 * Answers the questions of address forms about pincodes, cities and countries from fixed lists.
 * Each operation is a lookup of its own and keeps no state. What is not found comes back as an
 * empty list or an empty text, not as a failure.
 */
import { findGift } from '../catalogue';
import { areaAt, areas, pincodeList } from '../content/areas';
import { countries, phoneCountries } from '../content/countries';
import { indianCities } from '../content/indianCities';
import type { ClassicOperations, ClassicReply } from '../operation';

export const placeOperations: ClassicOperations = {
  /** The only reply without an envelope. */
  getPinCodeDetails: ({ path }) => {
    // A path that ends in "/56.json" gives "56"; with any other ending the list stays empty.
    const firstDigits = /\/(\d{2})\.json$/.exec(path)?.[1];
    const list: unknown = firstDigits ? pincodeList(firstDigits) : [];
    return list as ClassicReply;
  },

  resolvePinCode: ({ fields }) => {
    const area = areaAt(Number(fields.latitude), Number(fields.longitude));
    return { data: { isPinCodeFound: area !== undefined, pincode: area?.pincode ?? '' } };
  },

  getCityNameBasedOnPincode: ({ fields }) => {
    // Several areas may share a pincode; the first one names the city, so the reply holds one name
    // at most.
    const city = areas.find(({ pincode }) => pincode === fields.pincode)?.city;
    return { data: city ? [city] : [] };
  },

  getCitiesForINTL: ({ fields }) => {
    // The way leads from the gift to its catalogue and from there to the country that has the same
    // catalogue.
    const catalogId = findGift(fields.productId ?? '')?.catalogId;
    const cities = countries.find((country) => country.catalogId === catalogId)?.cities ?? [];
    return {
      data: JSON.stringify({
        isCitiesAvailable: cities.length > 0,
        cities: cities.map(({ id, name }) => ({ CITY_KEY: id, CITY_NAME: name })),
      }),
    };
  },

  getCities: ({ fields }) => {
    const cities = countries.find(({ id }) => id === fields.countryGeoId)?.cities ?? [];
    return { data: cities.map(({ id, name }) => ({ cityGeoId: id, cityName: name })) };
  },

  getSuggestedCities: ({ fields }) => {
    const hint = fields.cityHint?.toLowerCase();
    // Without this check an empty hint would list every city, since each name starts with "".
    const found = hint ? indianCities.filter(({ name }) => name.toLowerCase().startsWith(hint)) : [];
    return { data: found.map(({ name }) => ({ geoName: name })) };
  },

  // Each country has an object of its own, because in a single one countries with the same
  // dialling code would overwrite each other.
  getAllCountryCodes: () => ({
    data: { allCountryCodes: phoneCountries.map(({ name, code }) => ({ [code]: name })) },
  }),
};
