import { AnalyticsTracker } from '@/analytics/facade';
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import { Preferences } from '@/config/preferences';
import { withoutReceiver } from '@/utils/locations';
import { isInternationalProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { loadPricesAbroad } from './chooseDayAbroad';
import { loadDates } from './loadDates';
import { dropLoads } from './loads';
import { pdpChange } from './reducer';
import { changeSavedPlace } from './savedPlaces';

// What is kept here tells the place alone: the receiver stands in the store.
const keepPlace = (place: LocationDetails): Promise<void> =>
  Preferences.setItem(Preferences.SELECTED_LOCATION_DETAILS, JSON.stringify(withoutReceiver(place)));
const keepList = (list: LocationDetailsList): Promise<void> =>
  Preferences.setItem(Preferences.SELECTED_LOCATION_DETAILS_LIST, list.map(withoutReceiver).toText());

/** Loads what the gift on the page can have where it goes now, and comes back to the day chosen before. */
export const loadOffer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { productDetailsMain: gift } = getState().pdp;
  if (isInternationalProduct(gift)) await dispatch(loadPricesAbroad());
  else if (gift) await dispatch(loadDates());
};

/** Puts a place that the shopper chose in force, on any screen. Only the offer of a gift on the page is waited for. */
export const setLocationAndPinCode =
  (locationDetails: LocationDetails, locationDetailsList: LocationDetailsList): AppThunk<Promise<void>> =>
  (dispatch) => {
    Preferences.setItem(Preferences.SELECTED_PINCODE, locationDetails.pincode);
    keepPlace(locationDetails);
    keepList(locationDetailsList);
    dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE_PLP, { locationDetails, locationDetailsList }));
    return dispatch(loadOffer());
  };

/** Puts a city abroad in force. Day and method are chosen anew there. */
export const setCity =
  (
    location: LocationDetails,
    locationDetailsList: LocationDetailsList,
    catalogId: string,
    productId = '',
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    keepList(locationDetailsList);
    AnalyticsTracker.onLocationSelection(productId, location.pincode, 'Y', 'home');
    dispatch(dropLoads('dates'));
    dispatch(pdpChange(ActionTypes.INTERNATIONAL_CITY, { location, locationDetailsList, catalogId }));
    return dispatch(loadOffer());
  };

/** Sends the gift on the page to another place. */
export const getDateAndShippingDetails =
  (location: LocationDetails): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { productDetailsMain: gift } = getState().pdp;
    dispatch(changeSavedPlace(gift?.catalogId ?? location.catalogID, location));
    dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE, location));
    return dispatch(loadOffer());
  };
