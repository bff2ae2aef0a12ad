/*
 * Checks the two header lines for places in India, places abroad and places that are not known.
 * Each row of the table gives a saved place, a country and whether it is abroad, and then the
 * title and details expected from them.
 */
import type { CountryChoice } from '@/base/location';
import { type LocationDetails, newLocationDetails } from '@/base/location';
import { describeLocation } from './describeLocation';

/**
 * The title is the part before the first comma, here "Indiranagar", unless the address has a name.
 */
const home = { pincode: '560038', deliveryLocation: 'Indiranagar, Bengaluru' };
const asha = { ...home, name: 'Asha Rao', address: '12 Park Road' };
const india = { countryName: 'India' };
const uk = { countryName: 'United Kingdom' };

test.each<[string, Partial<LocationDetails>, CountryChoice, boolean, [string, string] | undefined]>([
  ['a pincode', home, india, false, ['Indiranagar', '560038']],
  ['an address', asha, india, false, ['Asha Rao', '12 Park Road, Indiranagar, Bengaluru, 560038']],
  ['a pincode alone', { pincode: '560038' }, india, false, ['Deliver to', '560038']],
  ['no place in India', {}, india, false, undefined],
  ['a city', { pincode: 'LON', cityName: 'London' }, uk, true, ['London', 'United Kingdom']],
  ['a country without a city', {}, uk, true, ['Select City', 'United Kingdom']],
  ['a country that nobody knows', { pincode: 'LON', cityName: 'London' }, {}, true, undefined],
])('the header names %s', (_what, place, country, isAbroad, lines) => {
  // The blank record supplies the fields that a row leaves out, because describeLocation splits
  // the delivery location without checking that it is there.
  const described = describeLocation({ isAbroad, place: { ...newLocationDetails(), ...place }, country });
  expect(described && [described.title, described.details]).toEqual(lines);
});
