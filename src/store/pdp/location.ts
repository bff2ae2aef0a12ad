import type { SavedAddress } from '@/base/addresses';
import type { AddressRecord, LocationDetails, LocationDetailsList } from '@/base/location';
import { Color } from '@/theme/color';
import { getLocationHeader, getLocationName } from '@/utils/locationNames';
import { withoutReceiver } from '@/utils/locations';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { dateBox } from './colourSets';
import type { LocationState, PdpState } from './state';

interface ChosenLocation {
  locationDetails: LocationDetails;
  locationDetailsList?: LocationDetailsList;
}

/** How the location box looks once it is filled in. */
export const filledLocationBox = {
  delivery_location_borderColor: Color.SIMILAR_DIVIDER_D5,
  delivery_location_error: false,
};

/** The texts of the location box. A place without a city's name keeps the text that stood there. */
export const nameLocation = (state: PdpState, cityName: string | undefined, pinCode: string, name = '') => {
  const city = cityName || state.delivery_location;
  return {
    delivery_location: getLocationName(city, pinCode),
    delivery_location_name: getLocationHeader(city, pinCode, name),
  };
};

const putLocation = (state: PdpState, { locationDetails, locationDetailsList }: ChosenLocation) => ({
  locationDetailsList,
  locationDetails,
  pinCode: locationDetails.pincode,
  ...nameLocation(state, locationDetails.cityName, locationDetails.pincode),
  delivery_location_header: locationDetails.pincode,
});

/** Changes each saved place; one that is in force is named anew. */
const changePlaces = (state: PdpState, change: (place: LocationDetails) => LocationDetails) => {
  const locationDetails = state.locationDetails && change(state.locationDetails);
  return {
    locationDetails,
    locationDetailsList: state.locationDetailsList?.map(change),
    ...(locationDetails !== state.locationDetails &&
      nameLocation(state, locationDetails?.cityName, state.pinCode, locationDetails?.name)),
  };
};

export const locationChanges = {
  [ActionTypes.LOCATION_PIN_CODE]: (_, locationDetails?: LocationDetails) => ({
    locationDetails,
    pinCode: locationDetails?.pincode ?? '',
  }),
  [ActionTypes.LOCATION_PIN_CODE_PLP]: (state, chosen: ChosenLocation) => ({
    ...putLocation(state, chosen),
    ...filledLocationBox,
    catalogId: chosen.locationDetails.catalogID || state.catalogId,
    delivery_city: chosen.locationDetails.cityName,
    deliveryDateDisable: dateBox.enabled,
  }),
  [ActionTypes.UPDATE_LOCATION_PIN_CODE_PLP]: (state, chosen: ChosenLocation) => ({
    ...putLocation(state, chosen),
    catalogId: chosen.locationDetails.catalogID,
  }),
  [ActionTypes.REMOVE_LOCATION_PIN_CODE_PLP]: (_, locationDetailsList?: LocationDetailsList) => ({
    locationDetailsList,
    locationDetails: undefined,
    pinCode: '',
    delivery_location: '',
    delivery_location_name: '',
  }),
  [ActionTypes.CLEAR_SELECTED_DELIVERY_LOCATION]: () => ({
    locationDetailsList: undefined,
    locationDetails: undefined,
    pinCode: '',
    delivery_location: '',
  }),
  /** The places stay, but nobody who lives there, or at least not the one whose address it was. */
  [ActionTypes.FORGET_RECEIVERS]: (state, contactMechId?: string) =>
    changePlaces(state, (place) =>
      contactMechId === undefined || contactMechId === place.contactMechId ? withoutReceiver(place) : place,
    ),
  /** Names and streets of those who live there, as the address book has them by now. */
  [ActionTypes.RENEW_RECEIVERS]: (state, book: SavedAddress[]) =>
    changePlaces(state, (place) => {
      const saved = book.find(({ postalAddress }) => postalAddress && postalAddress === place.contactMechId);
      if (!saved) return place;
      const { toName = '', address, address2 } = saved;
      return { ...place, name: toName, toName, address, address2 };
    }),
  [ActionTypes.SET_SHOW_LOCATION]: (_, showLocation: boolean) => ({ showLocation }),
  [ActionTypes.isNoDateAvailable]: () => ({ isNoDateAvailable: false, delivery_location_error: false }),
  [ActionTypes.SET_DATE_TIME]: (_, locationDetailsList: LocationDetailsList) => ({ locationDetailsList }),
  [ActionTypes.SAVED_ADDRESS]: (
    state,
    page: { addressIndex: LocationState['addressIndex']; savedAddress: AddressRecord[] },
  ) => ({
    addressIndex: page.addressIndex,
    savedAddress:
      page.addressIndex.viewIndex === 0 ? page.savedAddress : [...state.savedAddress, ...page.savedAddress],
  }),
  [ActionTypes.SET_SELECTED_ADDRESS_POSITION]: (
    _,
    chosen: Pick<LocationState, 'selectedAddressPosition' | 'selectedContactMechId'>,
  ) => chosen,
  [ActionTypes.SET_SELECTED_COUNTRY]: (_, selectedCountry: { catalogId?: string; categoryId?: string }) => ({
    selectedCountry,
  }),
} satisfies Changes;

const action = actionsOf<typeof locationChanges>();

/** After an address was deleted. */
export const forgetReceiver = (contactMechId: string) => action(ActionTypes.FORGET_RECEIVERS, contactMechId);

/** After addresses were read. */
export const renewReceivers = (book: SavedAddress[]) => action(ActionTypes.RENEW_RECEIVERS, book);

export const setShowLocation = (isAskedFor: boolean) => action(ActionTypes.SET_SHOW_LOCATION, isAskedFor);

export const setSelectedAddressPosition = (selectedAddressPosition: number, selectedContactMechId: string) =>
  action(ActionTypes.SET_SELECTED_ADDRESS_POSITION, { selectedAddressPosition, selectedContactMechId });

/** Puts the location that was saved for a catalogue in force. */
export const updateLocationAndPinCode = (
  locationDetails: LocationDetails,
  locationDetailsList?: LocationDetailsList,
) => action(ActionTypes.UPDATE_LOCATION_PIN_CODE_PLP, { locationDetails, locationDetailsList });

/** Forgets the location in force; the list keeps those of the catalogues. */
export const removeLocationAndPinCode = (list?: LocationDetailsList) =>
  action(ActionTypes.REMOVE_LOCATION_PIN_CODE_PLP, list);

/** Forgets the location in force and those of all catalogues. */
export const clearSelectedLocationDetails = () => action(ActionTypes.CLEAR_SELECTED_DELIVERY_LOCATION);

/** Takes back that no day is on offer. */
export const isNoDateAvailable = () => action(ActionTypes.isNoDateAvailable);

export const setSelectedCountry = (catalogId?: string, categoryId?: string) =>
  action(ActionTypes.SET_SELECTED_COUNTRY, { catalogId, categoryId });
