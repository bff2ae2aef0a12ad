import { AnalyticsTracker } from '@/analytics/facade';
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import { asNumber, asRecord, asRecords } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getAddressList } from '@/network/operations/addresses';
import { isInternationalProduct } from '@/utils/productKinds';
import { ActionTypes } from '../actionTypes';
import { LoaderAction } from '../loader';
import type { AppThunk } from '../store';
import { loadDates } from './loadDates';
import { load } from './loads';
import { pdpChange } from './reducer';
import { changeSavedPlace } from './savedPlaces';

const keepList = (list: LocationDetailsList): Promise<void> =>
  Preferences.setItem(Preferences.SELECTED_LOCATION_DETAILS_LIST, list.toText());

/** Methods, day and price abroad hold for one city only. */
const forgetCity = (): AppThunk => (dispatch, getState) => {
  const gift = getState().pdp.productDetails;
  if (!isInternationalProduct(gift)) return;
  dispatch(pdpChange(ActionTypes.SET_SHIP_CALENDER_SELECTED_DEL_DATE));
  dispatch(pdpChange(ActionTypes.UPDATE_PRICE, gift?.productPrice));
};

// The next two count as loads of days: those that are still on their way would bring the place before back with them.

/** Puts a place that the shopper chose in force, on any screen. */
export const setLocationAndPinCode = (
  locationDetails: LocationDetails,
  locationDetailsList: LocationDetailsList,
) =>
  load('dates', async (dispatch) => {
    Preferences.setItem(Preferences.SELECTED_PINCODE, locationDetails.pincode);
    Preferences.setItem(Preferences.SELECTED_LOCATION_DETAILS, JSON.stringify(locationDetails));
    keepList(locationDetailsList);
    dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE_PLP, { locationDetails, locationDetailsList }));
    dispatch(forgetCity());
  });

/** Puts a city abroad in force. */
export const setCity = (
  location: LocationDetails,
  locationDetailsList: LocationDetailsList,
  catalogId: string,
  productId = '',
) =>
  load('dates', async (dispatch) => {
    keepList(locationDetailsList);
    AnalyticsTracker.onLocationSelection(productId, location.pincode, 'Y', 'home');
    dispatch(pdpChange(ActionTypes.INTERNATIONAL_CITY, { location, locationDetailsList, catalogId }));
    dispatch(forgetCity());
  });

/** Sends the gift on the page to another place. */
export const getDateAndShippingDetails =
  (location: LocationDetails, fromScreen = ''): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { productDetailsMain: gift } = getState().pdp;
    dispatch(changeSavedPlace(gift?.catalogId ?? location.catalogID, location));
    dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE, location));
    return dispatch(loadDates(fromScreen));
  };

/** Loads a page of the addresses in India that the shopper used lately. */
export const getSavedAddress =
  (viewIndex: number, isLoaderHidden = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await getAddressList({ viewIndex, catalogId: AppConstant.INDIA_CATALOG });
    if (isSuccess(reply)) {
      const page = asRecord(reply.data);
      dispatch(
        pdpChange(ActionTypes.SAVED_ADDRESS, {
          addressIndex: { viewIndex: asNumber(page.viewIndex), completeSize: asNumber(page.completeSize) },
          savedAddress: asRecords(page.addressList),
        }),
      );
    }
    if (isLoaderHidden) dispatch(LoaderAction.showLoader(false));
  };
