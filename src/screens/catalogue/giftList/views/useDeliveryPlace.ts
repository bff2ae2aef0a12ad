import { AppConstant } from '@/config/constants';
import { useAppSelector } from '@/store/store';
import { getLocationHeader } from '@/utils/locationNames';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { useGiftListState } from '../giftListContext';
import { isAbroad } from '../places';

const { INDIA_CATALOG } = AppConstant;

/**
 * Where the gifts of the list go, as its strip says it, and the place in the country that the shopper sends to: its
 * pincode, abroad the name of the city.
 */
export const useDeliveryPlace = () => {
  const catalogId = useGiftListState((state) => state.catalogId) || INDIA_CATALOG;
  const list = useAppSelector(({ pdp }) => pdp.locationDetailsList);
  const browsed = useAppSelector(({ pdp: { selectedCountry } }) =>
    selectedCountry ? selectedCountry.catalogId : '',
  );
  const { cityName, pincode, name } = getSavedLocationDateDetails(list, catalogId);
  const there = getSavedLocationDateDetails(list, browsed);
  return {
    text: isAbroad(catalogId) ? cityName : getLocationHeader(cityName, pincode, name),
    place: isAbroad(browsed ?? '') ? there.cityName : there.pincode,
  };
};
