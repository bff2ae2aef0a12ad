/*
 * Runs CitySelectionModel without its screen, against the test shop and a navigation that records
 * its calls. openPage builds the model, loads its cities and returns helpers that type and choose
 * as a shopper would. The tests then follow the three ways a choice can go: to an address form, to
 * a gate, or into the store as the place of a gift.
 */
import { waitFor } from '@testing-library/react-native';
import type { CityForAddress, IntlCityParams } from '@/base/routes/loginAndPlace';
import store from '@/store/store';
import { loadCountries } from '@/utils/countries';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { isList } from '../found';
import { cityName } from '../gate/cities';
import { CitySelectionModel, matchesOf } from './citySelectionModel';

const shop = testShop();

/**
 * Resolves once the first cities have come or failed, so a test can type straight away.
 */
const openPage = async (asking: IntlCityParams) => {
  const { navigation, went } = testNavigation();
  const page = new CitySelectionModel(asking, navigation);
  const state = () => page.store.getState();
  // Waits only for the end of 'searching', so a failed load counts as loaded too; the failure test
  // below relies on that.
  const loaded = () => waitFor(() => expect(state().cities).not.toBe('searching'));
  const matches = () => {
    const found = matchesOf(state());
    // A search that is running, failed or not begun counts as no matches, which keeps names() a
    // plain list.
    return isList(found) ? found : [];
  };
  // No screen opens the model here, so the load is started by hand.
  page.load();
  await loaded();
  const choose = (text: string) => {
    page.type(text);
    // Takes the first match, as a tap on the top row would. With no match nothing is chosen, and
    // the expectation after it fails.
    const [city] = matches();
    if (city) page.choose(city);
  };
  return { page, went, state, loaded, choose, names: () => matches().map(cityName) };
};

const address = (locationName: string): CityForAddress => ({
  screenName: 'Address',
  params: { locationName, countryGeoId: 'GBR', PickerValueHolder: '+ 44 GBR' },
  locationDetails: jest.fn(),
});

test('an address keeps its city or gets another one, with its country', async () => {
  const form = address('London');
  const { names, page, state, choose, went } = await openPage(form);
  // A prefilled London matches nothing, though it is in the list: matches begin with the first
  // change of the text.
  expect([state().text, state().isPrefilled, names()]).toEqual(['London', true, []]);
  page.type('L');
  expect(names()).toEqual(['London', 'Leeds', 'Leicester', 'Liverpool']);
  // Typed in small letters, it still finds Leeds.
  choose('leeds');
  const uk = { countryGeoId: 'GBR', PickerValueHolder: '+ 44 GBR' };
  expect(form.locationDetails).toHaveBeenCalledWith({ CITY_KEY: 'LDS', CITY_NAME: 'Leeds' }, uk);
  expect(went).toEqual([['goBack']]);
});

test('without a city an address begins in India; late cities of a country left do not count', async () => {
  const form = address("Reciepient's City");
  const { page, loaded, choose, state, names } = await openPage(form);
  page.type('ben');
  expect(names()).toEqual(['Bengaluru']);
  shop.faults.add({ operation: 'getCities', kind: 'late', ms: 300 });
  page.setCountry('GBR');
  page.setCountryName(' 971 UAE');
  // Starts a second load while the one for GBR may still be under way; the later one must win.
  page.setCountry('ARE');
  expect(state().text).toBe('');
  await loaded();
  // 350 ms outlast the 300 ms of the late reply. Had that reply replaced the cities of ARE, Dubai
  // would have no match below.
  await new Promise((resolve) => setTimeout(resolve, 350));
  choose('Dubai');
  expect(form.locationDetails).toHaveBeenCalledWith(
    { CITY_KEY: 'DXB', CITY_NAME: 'Dubai' },
    { countryGeoId: 'ARE', PickerValueHolder: ' 971 UAE' },
  );

  shop.faults.add({ operation: 'getCities', kind: 'fail', times: 9 });
  page.setCountry('GBR');
  await loaded();
  expect(state().cities).toBe('failed');
});

test('a city for a gate goes to it; one for a gift is its place from now on', async () => {
  await loadCountries();
  const selectedCity = jest.fn();
  const gate = await openPage({ screenName: 'GATE', selectedCity, fromR2: true, countryId: 'GBR' });
  gate.choose('London');
  expect(selectedCity).toHaveBeenCalledWith(expect.objectContaining({ cityId: 'LON' }));

  const gift = await openPage({ screenName: 'Pdp', catalogId: 'uk', fromR2: true, countryId: 'GBR' });
  gift.choose('Leeds');
  expect(store.getState().pdp.locationDetailsList?.get('uk')).toMatchObject({
    ...{ pincode: 'LDS', cityName: 'Leeds', deliveryLocation: 'Leeds' },
    ...{ countryName: 'United Kingdom', catalogID: 'uk' },
  });
});
