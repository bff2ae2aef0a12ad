import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { pdpChange } from './reducer';

/** Changes what is saved about the place to which gifts of a catalogue go. */
export const changeSavedPlace =
  (catalogID: string = AppConstant.INDIA_CATALOG, changes: Partial<LocationDetails>): AppThunk =>
  (dispatch, getState) => {
    const { locationDetailsList = new HashMap<LocationDetails>() } = getState().pdp;
    const saved = getSavedLocationDateDetails(locationDetailsList, catalogID);
    const list = locationDetailsList.set(catalogID, { ...saved, ...changes, catalogID });
    dispatch(pdpChange(ActionTypes.SET_DATE_TIME, list));
  };
