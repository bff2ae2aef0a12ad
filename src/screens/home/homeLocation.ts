import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import { getCountryDetails, getSavedLocationDateDetails } from '@/utils/locations';
import type { HomeLocation } from './homeState';

/** Where gifts of a catalogue go, from the saved places and the country list as they are now. */
export const readHomeLocation = (catalogId: string): HomeLocation => {
  const place = getSavedLocationDateDetails(store.getState().pdp.locationDetailsList, catalogId);
  const known = Object.fromEntries(Object.entries(place).filter(([, value]) => value));
  return {
    isAbroad: catalogId !== AppConstant.INDIA_CATALOG,
    place,
    country: { ...getCountryDetails(catalogId), ...known },
  };
};
