/*
 * Drives GateModel without drawing it and checks what a choice leaves behind: the place in the
 * store, the moves of the navigation, the callbacks that the opener hears and the events that are
 * reported. openGate builds a gate, gives it the focus and returns a reader of its state. The
 * store and runValues are shared by the tests, so they are reset before each one, and the gates
 * are closed after it.
 */
import { waitFor } from '@testing-library/react-native';
import { newLocationDetails } from '@/base/location';
import { openScreen, resetToHome } from '@/base/navigation';
import type { ParamsInfo } from '@/base/routes/loginAndPlace';
import { type CountryEntry, runValues } from '@/base/runValues';
import { journal } from '@/platform/journal';
import { AddressAction } from '@/store/addressBook';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { loadCountries } from '@/utils/countries';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { gifts } from '../../../../shop/catalogue';
import { findCities } from './cities';
import { GateModel, type GateSheet } from './gateModel';

// The two ways out that do not go through the gate's navigation are replaced, so their calls can
// be read; the rest of the module stays real.
jest.mock('@/base/navigation', () => ({
  ...jest.requireActual('@/base/navigation'),
  openScreen: jest.fn(),
  resetToHome: jest.fn(),
}));

const shop = testShop();
const gates: GateModel[] = [];

// country() looks entries up in this list, so it has to be loaded before the first test.
beforeAll(loadCountries);
beforeEach(() => {
  jest.clearAllMocks();
  runValues.isSameSession = false;
  store.dispatch(PdpAction.clearSelectedLocationDetails());
  store.dispatch(PdpAction.setSelectedCountry('india'));
});
afterEach(() => {
  // splice(0) hands over the gates and empties the list in one step, so a later test does not
  // close them again.
  for (const gate of gates.splice(0)) gate.close();
});

/**
 * Without other wishes the gate is opened from home in India. focus() sets off what the gate does
 * on opening; a second call, as in the first test abroad, counts as the return to it.
 */
const openGate = (asking: Partial<ParamsInfo> = {}, sheet?: GateSheet) => {
  const { navigation, went } = testNavigation();
  const opener: ParamsInfo = { pageName: 'Home', selectedCountry: { countryName: 'India' }, ...asking };
  const gate = new GateModel(opener, navigation, sheet);
  gates.push(gate);
  gate.focus();
  return { gate, went, state: () => gate.store.getState() };
};

const country = (catalogId: string): CountryEntry => {
  const entry = runValues.countryList?.find(({ catelogID }) => catelogID === catalogId);
  if (!entry) throw new Error(`The shop does not know ${catalogId}.`);
  return entry;
};

/**
 * The name is just 'uk' here. The gate completes the country from the list, which is why a test
 * below finds 'United Kingdom'.
 */
const inUk: Partial<ParamsInfo> = {
  catalogId: 'uk',
  selectedCountry: { countryName: 'uk', countryId: 'GBR', catelogID: 'uk' },
  selectedCity: '',
};
const indiranagar = { ...newLocationDetails(), pincode: '560038', cityName: 'Indiranagar' };
/**
 * Its pincode differs from that of Indiranagar, so the result shows which of the two was taken.
 */
const address = { postalcode: '560003', city: 'Bengaluru', toName: 'Kamala Rao', countryGeoName: 'India' };

const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
/**
 * Looks up to 200 times, 10 ms apart, so it gives up after about two seconds. The check at the end
 * makes that a failure instead of letting the test go on.
 */
const until = async (isTrue: () => boolean) => {
  for (let left = 200; !isTrue() && left > 0; left -= 1) await sleep(10);
  expect(isTrue()).toBe(true);
};

describe('a place in India is in force, and its opener has the page again', () => {
  const back = [['goBack']];
  const sameDay = { pinCode: '560038', isSame: 'Y', productCategoryId: 'same-day-delivery-gifts' };
  const toSameDay = [['replace', 'GiftListScreen', expect.objectContaining(sameDay)]];
  const refresh = ['backToPlp', { pinCode: '560038', isRefresh: true, intl: false, countryChanged: false }];

  // Each row gives the opener, the country of its gifts, the kind of choice, the moves expected
  // and the callbacks expected. From a country abroad a place in India leads home. Within India,
  // home is reset for a pincode, while an area or an address just goes back; a list is refreshed
  // for a pincode but hears of an area through handleLocation.
  test.each<[ParamsInfo['pageName'], string, 'pincode' | 'area' | 'address', unknown[], unknown[]]>([
    ['Home', 'india', 'pincode', ['home'], []],
    ['Home', 'india', 'area', back, []],
    ['Home', 'india', 'address', back, []],
    ['Home', 'uk', 'address', ['home'], []],
    ['sameDay', 'india', 'pincode', toSameDay, []],
    ['sameDay', 'india', 'area', toSameDay, []],
    ['plp', 'india', 'pincode', back, [refresh]],
    ['plp', 'india', 'area', back, [['handleLocation', true, '560038']]],
    ['plp', 'uk', 'pincode', ['home'], []],
    ['pdp', 'india', 'pincode', back, [['saveCityAndGetDateDetails', '560038']]],
    ['pdp', 'india', 'address', back, [['saveCityAndGetDateDetails', '560003']]],
    // A gift in another country cannot go to India.
    ['pdp', 'uk', 'address', ['home'], []],
  ])('%s in %s, %s', (pageName, browsed, choice, ways, told) => {
    const heard: unknown[][] = [];
    // The country whose gifts were looked at last does not count.
    store.dispatch(PdpAction.setSelectedCountry('uae'));
    const { gate, went } = openGate({
      pageName,
      catalogId: browsed,
      // Each callback notes its own name, so one list shows which were called, in what order, and
      // that no other was.
      backToPlp: (info) => heard.push(['backToPlp', info]),
      handleLocation: (...given) => heard.push(['handleLocation', ...given]),
      saveCityAndGetDateDetails: ({ pincode }) => heard.push(['saveCityAndGetDateDetails', pincode]),
    });
    const choose = () => {
      if (choice === 'pincode') gate.onPincodeChosen(indiranagar);
      else if (choice === 'area') gate.onAreaChosen(indiranagar);
      else gate.onAddressSelect(address, 1);
    };
    choose();
    // A second tap does not take the opener away too.
    choose();

    const { pinCode, locationDetailsList } = store.getState().pdp;
    const pincode = choice === 'address' ? '560003' : '560038';
    // The pincode in force and the one kept for India have to agree: 560003 after the address,
    // 560038 after the other choices.
    expect([pinCode, locationDetailsList?.get('india')?.pincode]).toEqual([pincode, pincode]);
    // The replaced resetToHome leaves no trace in went, so a single call is turned into 'home'.
    // Two calls would leave went empty and fail the row.
    const isAtHome = jest.mocked(resetToHome).mock.calls.length === 1;
    expect([isAtHome ? ['home'] : went, heard]).toEqual([ways, told]);
    expect(runValues.isSameSession).toBe(isAtHome);
  });
});

describe('abroad', () => {
  test('a city is kept for its country and leads to its gifts, even when the country list never came', async () => {
    const entry = country('uk');
    const known = runValues.countryList;
    // With the list gone, the logo and category checked below have to come from the entry handed
    // to the gate.
    runValues.countryList = undefined;
    // Puts a gift in the store for the choice to clear. The check after it makes sure that its
    // later absence is a real change.
    await store.dispatch(PdpAction.getProductDetails({ productId: 'CAKE101', currencyUomId: 'INR' }));
    expect(store.getState().pdp.productDetails?.productId).toMatch('CAKE101');
    const { gate, state } = openGate({ pageName: 'pdp' });
    await gate.setSelectedCountry(entry);
    runValues.countryList = known;
    gate.setCity({ cityId: 'LON', cityName: 'London', countryId: 'GBR' });
    const { pinCode, locationDetailsList, productDetails } = store.getState().pdp;
    // Abroad the key of the city fills the field of the pincode, and the place is filed under its
    // own country, with none for India.
    expect([pinCode, locationDetailsList?.keys()]).toEqual(['LON', ['uk']]);
    // The cake beneath cannot follow: its page loads it again, for its own place.
    expect(productDetails?.productId).toBeUndefined();
    expect(locationDetailsList?.get('uk')).toMatchObject({
      countryName: 'United Kingdom',
      countryCategoryID: 'uk/gifts',
      countryId: 'GBR',
      catalogID: 'uk',
      logo: entry.logo,
    });
    // The gifts open after the country's page has been found. setCity raises isLeading at once, so
    // this cannot pass before the search has begun.
    await until(() => !state().isLeading);
    const gifts = { productCategoryId: 'uk/gifts', catalogId: 'uk' };
    expect(openScreen).toHaveBeenCalledWith('GiftListScreen', gifts);

    // Back from them, the shopper looks at gifts of India again.
    store.dispatch(PdpAction.setSelectedCountry('uk'));
    // This is the return from abroad: the gate notes India, the opener's country, again. No place
    // was kept for it, so the pincode is empty.
    gate.focus();
    expect(store.getState().pdp).toMatchObject({ selectedCountry: { catalogId: 'india' }, pinCode: '' });
  });

  test('a list of the same country looks again, and a sheet closes', async () => {
    const backToPlp = jest.fn();
    const { gate, went, state } = openGate({ ...inUk, pageName: 'plp', backToPlp });
    // The page is drawn before it asks: until then nobody may read that no city has come.
    expect(gate.store.getInitialState().awaitedCountry?.catelogID).toBe('uk');
    await until(() => state().allCities !== undefined);
    expect(state().selectedCountry.countryName).toBe('United Kingdom');
    // Manchester lies in the opener's own country, so the gate hands back to the list beneath
    // instead of opening another.
    gate.setCity({ cityId: 'MAN', cityName: 'Manchester' });
    expect(backToPlp).toHaveBeenCalledWith({ isRefresh: true, intl: true, countryChanged: false });
    expect(went).toEqual([['goBack']]);
  });

  test('the only city is taken by itself once its country is chosen, not when the gate opens there', async () => {
    const germany = country('germany');
    const { gate, state } = openGate({ selectedCountry: germany, catalogId: 'germany' });
    // Opening goes through loadCities, which just fills the list. Taking a lone city is left to
    // setSelectedCountry, so BER comes only after Germany is chosen again.
    await until(() => state().allCities?.length === 1);
    expect(store.getState().pdp.pinCode).toBe('');
    await gate.setSelectedCountry(country('india'));
    expect(state().selectedCountry.catelogID).toBe('india');
    await gate.setSelectedCountry(germany);
    expect(store.getState().pdp.pinCode).toBe('BER');
  });

  test('of two countries chosen in a row the last one stays, whichever answers first', async () => {
    const { gate, state } = openGate();
    // The answer for uk comes 150 ms late, after that for uae. It belongs to an older turn by then
    // and has to be dropped.
    shop.faults.add({ operation: '/harbor/v1/cities/country/GBR', kind: 'late', ms: 150 });
    await Promise.all([gate.setSelectedCountry(country('uk')), gate.setSelectedCountry(country('uae'))]);
    expect(state().selectedCountry.catelogID).toBe('uae');
    // India is set without loading any cities, yet it takes a turn too, and so the answer for uk
    // that is still on its way no longer counts.
    const slow = gate.setSelectedCountry(country('uk'));
    await gate.setSelectedCountry(country('india'));
    await slow;
    expect(state()).toMatchObject({ selectedCountry: { catelogID: 'india' }, awaitedCountry: undefined });
  });

  test.each(['new-zealand', 'uk'])('without its cities %s does not take the place of India', async (id) => {
    // The fault is for GBR alone, so the two rows end up without cities in different ways.
    shop.faults.add({ operation: '/harbor/v1/cities/country/GBR', kind: 'fail' });
    const { gate, state } = openGate();
    await gate.setSelectedCountry(country(id));
    expect(state()).toMatchObject({ selectedCountry: { catelogID: 'india' }, awaitedCountry: undefined });
  });

  test('of its own country a gift offers its own cities, and the shopper is back at it', async () => {
    const { id: productId } = gifts.find(({ catalogId }) => catalogId === 'uk') ?? {};
    const { gate, went, state } = openGate({
      ...inUk,
      pageName: 'pdp',
      getCityForProductId: true,
      productId,
    });
    await until(() => state().allCities !== undefined);
    const [london] = state().allCities ?? [];
    // The keys in capitals show that the gift's own list was asked: getCityForProductId is set and
    // uk is the opener's country.
    expect(london).toEqual({ CITY_KEY: 'LON', CITY_NAME: 'London' });
    if (london) gate.setCity(london);
    const place = store.getState().pdp.locationDetailsList?.get('uk');
    // The city entry names no country; GBR is taken from the country selected in the gate.
    expect([place?.pincode, place?.countryId, went]).toEqual(['LON', 'GBR', [['goBack']]]);
  });

  test('what comes after the gate has closed leads nowhere', async () => {
    const { gate, state } = openGate();
    const germany = gate.setSelectedCountry(country('germany'));
    // Closing takes a new turn, so the answer for Germany is out of date when it comes. The area
    // chosen afterwards is turned away because the gate is closed.
    gate.close();
    await germany;
    gate.onAreaChosen(indiranagar);
    expect(store.getState().pdp.pinCode).toBe('');
    expect(state().selectedCountry.catelogID).toBe('india');
  });
});

test('typing unfolds the cities, and narrows them to those that begin with the text', () => {
  const { gate, state } = openGate({ ...inUk, selectedCity: 'London' });
  expect(state().showList).toBe(false);
  gate.onChangeQuery('le');
  expect(state().showList).toBe(true);
  const cities = ['London', 'Leeds', 'Leicester'].map((cityName) => ({ cityName, cityId: cityName }));
  expect(findCities(cities, 'le')).toEqual(cities.slice(1));
  expect(findCities(cities, '')).toEqual(cities);
});

test('a sheet that has to be answered lets nobody go on without a place', () => {
  const sheet = { logOpenPopUpEvent: true, togglePlpGatePopUp: jest.fn(), togglePincodeError: jest.fn() };
  const asking = { pageName: 'plp' } as const;
  // No entry has handed over a typed pincode through keepTyped, so goOn finds none and shows the
  // error instead of closing the sheet.
  openGate(asking, { ...sheet, mendatory: true }).gate.goOn();
  expect(sheet.togglePincodeError).toHaveBeenLastCalledWith(true);
  expect(sheet.togglePlpGatePopUp).not.toHaveBeenCalled();
  const { gate, went } = openGate(asking, { ...sheet, mendatory: false });
  gate.onPincodeChosen(indiranagar);
  // In a sheet a pincode closes the sheet and is passed along; the navigation must not move, as
  // the list is already beneath.
  expect([sheet.togglePlpGatePopUp.mock.calls, went]).toEqual([[[false, '560038']], []]);
});

// Each row gives a label, what differs from a list in India, whether the addresses are known
// beforehand, and how many pages of them arrive.
test.each<[string, Partial<ParamsInfo>, string, number]>([
  ['once the first page of saved addresses is there', {}, 'unknown', 1],
  ['at once when they are known', {}, 'known', 0],
  ['at once where it shows none', inUk, 'unknown', 0],
])('the sheet over a list is reported %s', async (_, asking, book, firstPages) => {
  await shop.logInAsha();
  store.dispatch(AddressAction.resetData());
  if (book === 'known') await store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
  // What the login and the first fetch may have reported must not count below.
  journal.clear();
  // So many pages come, the others do not.
  for (let page = 0; page < firstPages; page += 1)
    shop.faults.add({ operation: 'userSavedAddresses', kind: 'late', ms: 1 });
  // The other pages hang, so a report that comes has not waited for the whole list to fill.
  shop.faults.add({ operation: 'userSavedAddresses', kind: 'hang', times: 9 });
  const sheet = { mendatory: false, logOpenPopUpEvent: true, togglePlpGatePopUp: jest.fn() };
  const { state } = openGate({ ...asking, pageName: 'plp' }, { ...sheet, togglePincodeError: jest.fn() });
  expect(state().awaitsAddresses).toBe(firstPages > 0);
  const viewed = () =>
    journal
      .of('engagement', 'recordEvent')
      .filter(({ details }) => JSON.stringify(details).includes('Viewed'));
  await until(() => viewed().length === 1);
  shop.faults.clear();
});

test('what the sheet over a list reports of a place abroad', async () => {
  journal.clear();
  const sheet = {
    mendatory: true,
    logOpenPopUpEvent: true,
    togglePlpGatePopUp: jest.fn(),
    togglePincodeError: jest.fn(),
  };
  const selectedCountry = { ...inUk.selectedCountry, pincode: 'MAN' };
  const asking = { pageName: 'plp', ctPageName: 'uk/gifts', mandatory: true, selectedCountry } as const;
  const { gate, state } = openGate({ ...inUk, ...asking }, sheet);
  await gate.setSelectedCountry(country('uae'));
  // Were this the only city, the gate would have taken it already, and a second choice would be
  // ignored.
  const [dubai] = state().allCities ?? [];
  if (dubai) gate.setCity(dubai);
  const heard = () => journal.of('engagement', 'recordEvent').map(({ details }) => details);
  // Names just the fields that matter here; an event may carry more. The order of the events is
  // not checked either.
  const sheetSays = (page_name: string, mandatory: boolean, more = {}) =>
    expect.objectContaining({ page_name, page_type: 'PLP', mandatory, is_bottom_sheet: true, ...more });
  await waitFor(() =>
    expect(heard()).toEqual(
      expect.arrayContaining([
        ['Location Popup Viewed', sheetSays('uk/gifts', true, { pincode: 'MAN', system_pincode: 'MAN' })],
        ['Location Country Selected', sheetSays('PLP', false, { country: 'UAE' })],
        ['Location City Selected', sheetSays('uk/gifts', false, { city: 'Dubai' })],
      ]),
    ),
  );
});
