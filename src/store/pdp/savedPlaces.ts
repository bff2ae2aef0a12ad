import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { getSavedLocationDateDetails, withoutReceiver } from '@/utils/locations';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { pdpChange } from './reducer';

/** Changes what is saved about the place to which gifts of a catalogue go. Who lives there does not live elsewhere. */
export const changeSavedPlace =
  (catalogID: string = AppConstant.INDIA_CATALOG, changes: Partial<LocationDetails>): AppThunk =>
  (dispatch, getState) => {
    const { locationDetailsList = new HashMap<LocationDetails>() } = getState().pdp;
    const saved = getSavedLocationDateDetails(locationDetailsList, catalogID);
    const isMoved = changes.pincode !== undefined && changes.pincode !== saved.pincode;
    const place = isMoved ? withoutReceiver(saved) : saved;
    const list = locationDetailsList.set(catalogID, { ...place, ...changes, catalogID });
    dispatch(pdpChange(ActionTypes.SET_DATE_TIME, list));
  };
