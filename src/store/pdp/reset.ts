import { type LocationDetails, newLocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { ActionTypes } from '../actionTypes';
import { initialPdpState, type PdpState } from './state';

type KeptMember =
  | 'locationDetailsList'
  | 'pinCode'
  | 'catalogId'
  | 'delivery_location'
  | 'delivery_location_name'
  | 'delivery_location_header'
  | 'personalizedOptions'
  | 'UpdatedProductID'
  | 'lastViewIndex'
  | 'totalIndex';

const withoutDay = (location: LocationDetails): LocationDetails => ({
  ...location,
  deliveryDate: '',
  timeSlot: '',
});

/** Starts the page anew but for the given members, and for the location, which loses its day and slot. */
export const resetPdp = (state: PdpState, kept: Partial<Pick<PdpState, KeptMember>> = {}): PdpState => {
  const home = kept.locationDetailsList?.get(AppConstant.INDIA_CATALOG);
  return {
    ...initialPdpState,
    showSupressedProductPopUp: state.showSupressedProductPopUp,
    enterOtherDetailsSuccessfully: state.enterOtherDetailsSuccessfully,
    uploadedDetailsSuccessfully: state.uploadedDetailsSuccessfully,
    uploadImageCount: state.uploadImageCount,
    ...kept,
    locationDetailsList: home
      ? kept.locationDetailsList?.set(AppConstant.INDIA_CATALOG, withoutDay(home))
      : kept.locationDetailsList,
    locationDetails: withoutDay(state.locationDetails ?? newLocationDetails()),
  };
};

export const resetPdpData = (kept?: Parameters<typeof resetPdp>[1]) => ({
  type: ActionTypes.RESET_PDP_DATA,
  payload: kept,
});
