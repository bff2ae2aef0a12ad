import { HashMap } from '@/base/hashMap';
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { type RootState } from '@/store/store';

const { INDIA_CATALOG } = AppConstant;

/** The catalogue of the country whose gifts the shopper looks at. */
export const browsedCatalogue = ({ pdp }: RootState): string => {
  const catalogId = pdp.selectedCountry ? pdp.selectedCountry.catalogId : '';
  return catalogId?.toLowerCase() || INDIA_CATALOG;
};

const savedPlaces = (): LocationDetailsList =>
  store.getState().pdp.locationDetailsList ?? new HashMap<LocationDetails>();

/** Keeps the place for its catalogue and puts it in force. Gives the places of all catalogues as they are then. */
export const savePlace = (place: LocationDetails): LocationDetailsList => {
  const places = savedPlaces().set(place.catalogID, place);
  store.dispatch(PdpAction.setLocationAndPinCode(place, places));
  store.dispatch(PdpAction.setSelectedAddressPosition(-1, ''));
  return places;
};

/** Tells whether there was a place in India to forget. */
export const forgetPlaceInIndia = (): boolean => {
  const places = savedPlaces();
  const isKnown = places.has(INDIA_CATALOG);
  if (isKnown) {
    store.dispatch(PdpAction.setSelectedAddressPosition(-1, ''));
    store.dispatch(PdpAction.removeLocationAndPinCode(places.delete(INDIA_CATALOG)));
  }
  Preferences.removeItem(Preferences.SELECTED_PINCODE);
  Preferences.removeItem(Preferences.SELECTED_LOCATION_DETAILS);
  Preferences.removeItem(Preferences.SELECTED_LOCATION_DETAILS_LIST);
  store.dispatch(PdpAction.isNoDateAvailable());
  return isKnown;
};
