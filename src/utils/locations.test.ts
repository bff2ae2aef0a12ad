/*
 * Checks how a chosen pincode, saved address or country becomes a catalogue's location, and how
 * that location is found again. The tests share one list with a single Indian entry; `set` gives
 * back another list, so no test disturbs the next. The country test passes the list from its first
 * choice on to the second.
 */
import { HashMap } from '@/base/hashMap';
import { newLocationDetails } from '@/base/location';
import { runValues } from '@/base/runValues';
import { getLocationHeader } from './locationNames';
import {
  getAndUpdateSelectedLocation,
  getCountryDetails,
  getPincode,
  getSavedDateDetails,
  getSavedLocationDateDetails,
} from './locations';

const uk = {
  countryName: 'United Kingdom',
  catelogID: 'uk',
  countryCategoryID: 'uk-gifts',
  logo: 'uk.png',
  countryId: 'GBR',
};
const home = {
  ...newLocationDetails(),
  pincode: '110001',
  name: 'Ravi',
  address: '12 Janpath',
  city: 'New Delhi',
  catalogID: 'india',
  deliveryDate: '14-03-2027',
  timeSlot: '11',
};
const list = new HashMap([['india', home]]);

// The pincode is the last key of the choice and the area its value, so "560038" fills `pincode`
// and "Indiranagar" both place names.
test('a pincode takes the place of the address in India, and keeps its day and slot', () => {
  const choice = getAndUpdateSelectedLocation(false, list, undefined, { '560038': 'Indiranagar' }, 'india');
  expect(choice?.locationDetails).toEqual({
    ...home,
    pincode: '560038',
    deliveryLocation: 'Indiranagar',
    cityName: 'Indiranagar',
    ...{ city: '', name: '', toName: '', countryGeoName: '', address: '', address2: '' },
  });
  // The very object returned is also the one stored, while the list passed in keeps its old entry.
  expect(choice?.locationDetailsList.get('india')).toBe(choice?.locationDetails);
  expect(list.get('india')).toEqual(home);
  expect(getAndUpdateSelectedLocation(false, list)).toBeUndefined();
});

test('a saved address brings its receiver along', () => {
  const address = {
    contactMechId: '7',
    postalcode: '411001',
    city: 'Pune',
    cityName: 'Camp',
    toName: 'Meera',
  };
  // Without a list a new one is made. `toName` ends up in `name`, and the last key of the address
  // is not taken for a pincode.
  const choice = getAndUpdateSelectedLocation(false, null, undefined, address, 'india', true);
  expect(choice?.locationDetailsList.get('india')).toEqual({
    ...newLocationDetails(),
    contactMechId: '7',
    pincode: '411001',
    deliveryLocation: 'Pune',
    cityName: 'Camp',
    city: 'Pune',
    name: 'Meera',
    catalogID: 'india',
  });
});

test('a country has a location of its own, without a city until one is chosen', () => {
  const country = getAndUpdateSelectedLocation(true, list, uk);
  expect(country?.locationDetails).toMatchObject({
    catalogID: 'uk',
    countryId: 'GBR',
    pincode: '',
    cityName: '',
  });
  // The whole location is spread because a country choice overwrites the country fields: a bare
  // city would blank `countryName`. Its `catalogID` leads back to "uk", so the entry is replaced.
  const city = { ...country?.locationDetails, pincode: 'LON', cityName: 'London' };
  const chosen = getAndUpdateSelectedLocation(true, country?.locationDetailsList, city);
  expect(chosen?.locationDetailsList.keys()).toEqual(['india', 'uk']);
  expect(chosen?.locationDetails).toMatchObject({
    countryName: 'United Kingdom',
    deliveryLocation: 'London',
  });
  expect(getPincode(chosen?.locationDetailsList)).toBe('LON');
});

test('a location is found by the catalogue or by what belongs to it', () => {
  for (const catalogue of ['india', { catalogId: 'india' }, { catalogID: 'india', catalogId: 'uk' }])
    expect(getSavedDateDetails(list, catalogue)).toBe(home);
  for (const catalogue of ['', 'uk', {}, undefined])
    expect(getSavedDateDetails(list, catalogue)).toEqual(newLocationDetails());
  // An empty id is never looked up, even when an entry stands under it.
  const misplaced = list.set('', home);
  expect(getSavedLocationDateDetails(misplaced, '')).toEqual(newLocationDetails());

  // Two entries share the id, and the later one wins; "UK" finds "uk" because case is ignored.
  runValues.countryList = [{ ...uk, logo: 'old.png' }, uk];
  expect(getCountryDetails('UK')).toBe(uk);
  expect(getCountryDetails('france')).toEqual({});
});

test.each([
  ['Bengaluru', '560038', 'Ravi', 'Ravi-560038, Bengaluru'],
  ['', '560038', '', '560038'],
  ['Bengaluru', '', '', 'Bengaluru'],
  ['', '', '', ''],
])('%j, %j and %j read as one line', (city, pincode, name, line) => {
  expect(getLocationHeader(city, pincode, name)).toBe(line);
});
