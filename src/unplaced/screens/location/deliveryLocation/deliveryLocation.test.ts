/*
 * Drives the sheet's model without rendering it, against the real store and a test shop. One test
 * follows the ways to a place in India, the other the way to a city abroad. Both check what
 * reaches the product page, the stored places and the navigation.
 */
import { pause } from '@/base/pause';
import { runValues } from '@/base/runValues';
import { toastLayer } from '@/components/toasts/toasts';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { DeliveryLocationModel } from '@/unplaced/screens/location/deliveryLocation/deliveryLocationModel';
import * as currentLocation from '@/unplaced/utils/currentLocation';
import type { PlaceDetails } from '@/utils/placesService';
import * as placesService from '@/utils/placesService';
import { testNavigation } from '../../../../../scripts/testNavigation';
import { testShop } from '../../../../../scripts/testShop';

testShop();

/**
 * Builds a model with a mocked product page and a recording navigation. The view is a function,
 * since the state has to be read afresh after each step.
 */
const open = () => {
  const { navigation, went } = testNavigation();
  const page = {
    handleClose: jest.fn(),
    handleGatePopUp: jest.fn(),
    saveCityAndGetDateDetails: jest.fn(),
    adobePdpTacking: jest.fn(),
  };
  const sheet = new DeliveryLocationModel(page, navigation);
  sheet.focus();
  return { sheet, page, went, view: () => sheet.store.getState().view };
};
/**
 * Read anew at each call, because saving a place changes what the store holds.
 */
const places = () => store.getState().pdp.locationDetailsList;

// The store and the spies outlive a test, so both are put back before the next one.
beforeEach(() => {
  store.dispatch(PdpAction.clearSelectedLocationDetails());
  jest.restoreAllMocks();
});

test('a pincode, the position and the place search send the gift to a place in India', async () => {
  const { sheet, page, view } = open();
  sheet.navigateToPincodeToScreen();
  const shown = view();
  // The check narrows the union, so that the opening has the type of the pincode view. The row
  // maps a pincode to its area.
  if (shown.name === 'pincode') shown.opening.savePincodeAndLocation({ 560038: 'Indiranagar' });
  const indiranagar = { pincode: '560038', deliveryLocation: 'Indiranagar', catalogID: 'india' };
  expect(page.saveCityAndGetDateDetails).toHaveBeenLastCalledWith(
    expect.objectContaining(indiranagar),
    places(),
  );
  // Picking a row returns the sheet to its main view and hides the gate pop-up, once.
  expect([view().name, page.handleGatePopUp.mock.calls]).toEqual(['main', [[false]]]);

  const mysuru: PlaceDetails = {
    addressComponents: [
      { longText: 'Mysuru', types: ['locality'] },
      { longText: '570001', types: ['postal_code'] },
    ],
  };
  // The locality becomes the city name and the postal code the pincode.
  jest.spyOn(currentLocation, 'getCurrentLocation').mockResolvedValue(mysuru);
  await sheet.getCurrentLocation();
  expect(places()?.get('india')).toMatchObject({ pincode: '570001', cityName: 'Mysuru' });

  // A search that yields no place shows a toast and leaves the pincode stored before, 570001.
  jest.spyOn(placesService, 'openSearchModal').mockResolvedValue(null);
  await sheet.openSearchModal();
  expect(toastLayer.getState().toast?.text1).toBe("Can't fetch the location. Please try again.");
  expect(places()?.get('india')?.pincode).toBe('570001');
});

test('a city abroad leads to the gifts of its country; the place in India stays', async () => {
  const { sheet, went, view, page } = open();
  sheet.savePincodeAndLocation({ 560038: 'Indiranagar' });
  // Opening the sheet loads the countries without being awaited here, so the test polls until they
  // are there.
  while (!runValues.countryList) await pause(5);
  const uk = runValues.countryList.find(({ catelogID }) => catelogID === 'uk');
  if (uk) sheet.selectedCountry(uk);
  sheet.onPressCity();
  const shown = view();
  if (shown.name === 'city') shown.opening.selectedCity({ cityId: 'LON', cityName: 'London' });
  // The place in India above already called the mock; clearing it lets the last check speak for
  // the city abroad alone.
  page.saveCityAndGetDateDetails.mockClear();
  // Without a row the chosen country counts. It is not India, so its gift list is opened.
  sheet.savePincodeAndLocation();
  // A city abroad keeps its key where a place in India keeps its pincode.
  expect(places()?.get('uk')).toMatchObject({ pincode: 'LON', cityName: 'London', countryId: 'GBR' });
  expect(places()?.get('india')?.pincode).toBe('560038');
  expect(page.saveCityAndGetDateDetails).not.toHaveBeenCalled();
  expect(went).toEqual([
    ['push', 'GiftListScreen', { productCategoryId: 'uk/gifts', catalogId: 'uk', isFromGate: true }],
  ]);
});
