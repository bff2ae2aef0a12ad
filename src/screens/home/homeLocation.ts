import type { LocationDetailsList } from '@/base/location';
import { AppConstant } from '@/config/constants';
import { getCountryDetails, getSavedLocationDateDetails } from '@/utils/locations';
import type { HomeLocation } from './homeState';

export const readHomeLocation = (catalogId: string, saved?: LocationDetailsList): HomeLocation => {
  const place = getSavedLocationDateDetails(saved, catalogId);
  const known = Object.fromEntries(Object.entries(place).filter(([, value]) => value));
  return {
    isAbroad: catalogId !== AppConstant.INDIA_CATALOG,
    place,
    country: { ...getCountryDetails(catalogId), ...known },
  };
};
