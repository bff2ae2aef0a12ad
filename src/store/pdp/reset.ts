import type { LocationDetails } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { ActionTypes } from '../actionTypes';
import { locationChanges } from './location';
import { initialPdpState, type PdpState } from './state';

const { INDIA_CATALOG } = AppConstant;

const withoutDay = (place: LocationDetails): LocationDetails => ({
  ...place,
  deliveryDate: '',
  timeSlot: '',
});

const startAnew = (state: PdpState): PdpState => ({
  ...initialPdpState,
  showSupressedProductPopUp: state.showSupressedProductPopUp,
  enterOtherDetailsSuccessfully: state.enterOtherDetailsSuccessfully,
  uploadedDetailsSuccessfully: state.uploadedDetailsSuccessfully,
  uploadImageCount: state.uploadImageCount,
});

/** The place saved for the country that the shopper looks at. */
const savedPlace = ({ selectedCountry, locationDetailsList }: PdpState): LocationDetails | undefined => {
  const { catalogId } = selectedCountry || { catalogId: INDIA_CATALOG };
  return locationDetailsList?.get(catalogId || INDIA_CATALOG);
};

/** What belongs to the gift is gone, its own place too: the saved one is in force again. */
export const leaveGift = (state: PdpState): PdpState => {
  const home = state.locationDetailsList?.get(INDIA_CATALOG);
  const locationDetailsList = home
    ? state.locationDetailsList?.set(INDIA_CATALOG, withoutDay(home))
    : state.locationDetailsList;
  const left: PdpState = {
    ...startAnew(state),
    locationDetailsList,
    selectedCountry: state.selectedCountry,
    personalizedOptions: state.personalizedOptions,
    UpdatedProductID: state.UpdatedProductID,
    personalizedElsewhere: state.personalizedElsewhere,
    lastViewIndex: state.lastViewIndex,
    totalIndex: state.totalIndex,
  };
  const place = savedPlace(left);
  if (!place?.pincode) return left;
  const locationDetails = withoutDay(place);
  return {
    ...left,
    ...locationChanges[ActionTypes.LOCATION_PIN_CODE_PLP](left, { locationDetails, locationDetailsList }),
  };
};

/** After a logout. Of the place in force the record stays, but nobody who lives there. */
export const forgetAll = (state: PdpState): PdpState => {
  const { locationDetails } = locationChanges[ActionTypes.FORGET_RECEIVERS](state);
  return { ...startAnew(state), locationDetails: locationDetails && withoutDay(locationDetails) };
};
