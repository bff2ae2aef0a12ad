import { AnalyticsTracker } from '@/analytics/facade';
import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import type { ProductDetails } from '@/base/product';
import { isRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import * as forms from '@/network/forms/product';
import { getProductDetailsV2 } from '@/network/operations/product';
import { getPincode, getSavedLocationDateDetails } from '@/utils/locations';
import type { ProductPageRequest } from '@/utils/openProduct';
import { isInternationalProduct } from '@/utils/productKinds';
import { saveProductAsRecentlyViewed } from '@/utils/storedProducts';
import { isSameSku } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { fetchRecentlyViewed } from '../recentlyViewed';
import type { AppThunk } from '../store';
import { setCity } from './chooseLocation';
import { loadDates } from './loadDates';
import { getRelavantProducts, getReviewsAndRating, isProductStockAvailable } from './loadRelated';
import { load, overtake } from './loads';
import { pdpChange } from './reducer';
import { resetPdpData } from './reset';
import { changeSavedPlace } from './savedPlaces';
import { noteTwins, showGift } from './showGift';
import { generateRandomNumber } from './socialProof';
import { getEarliestDeliveryDays } from './switchTwin';

/** Empties the page for another gift. What is still on its way for the last one no longer counts. */
export const emptyPage =
  (kept?: Parameters<typeof resetPdpData>[0]): AppThunk =>
  (dispatch) => {
    overtake('product');
    dispatch(resetPdpData(kept));
  };

/** The reviews, strips and answers around the gift. The page does not wait for them. */
const loadSurroundings =
  (gift: ProductDetails, param: ProductPageRequest, lastViewIndex: number): AppThunk =>
  (dispatch) => {
    const { fromScreen = '', categoryId, productId } = param;
    dispatch(getReviewsAndRating(gift.productId ?? ''));
    if (isSameSku(gift)) dispatch(getEarliestDeliveryDays(gift));
    if (FeatureControl.socialProof) dispatch(generateRandomNumber(gift));
    dispatch(isProductStockAvailable(gift));
    dispatch(getRelavantProducts(gift, lastViewIndex, fromScreen));
    saveProductAsRecentlyViewed(gift, categoryId, productId).then(() =>
      dispatch(fetchRecentlyViewed(AppConstant.PDP_Widget, fromScreen)),
    );
  };

/** Where the gift goes: to the place saved for its catalogue, unless it asks for none and has one of its own. */
const placeFor = (gift: ProductDetails, saved: LocationDetails): LocationDetails => {
  const { showPincodeOrCity, defaultGeoDetails } = gift.shippingDisplayOptions ?? {};
  if (showPincodeOrCity || gift.productTypeId === AppConstant.DIGITAL_GOOD) return saved;
  const { geoId = '', displayText = '' } = defaultGeoDetails ?? {};
  return { ...saved, pincode: geoId, deliveryLocation: '', cityName: displayText };
};

/** Puts the place in force and loads what is on offer there. */
const loadOffer =
  (gift: ProductDetails, param: ProductPageRequest): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { catalogId = '', productId, shippingDisplayOptions } = gift;
    const { fromScreen, pincode = '', city: cityName = '' } = param;
    // The address form opens the page for the place that was entered in it.
    if (fromScreen === AppConstant.ADD_UPDATE_ADDRESS && shippingDisplayOptions?.showPincodeOrCity)
      dispatch(changeSavedPlace(catalogId, { pincode, cityName, deliveryLocation: cityName }));

    const { locationDetailsList = new HashMap<LocationDetails>() } = getState().pdp;
    const place = placeFor(gift, getSavedLocationDateDetails(locationDetailsList, catalogId));
    dispatch(pdpChange(ActionTypes.LOCATION_PIN_CODE, place));
    return dispatch(
      isInternationalProduct(gift) && place.pincode
        ? setCity(place, locationDetailsList, catalogId, productId)
        : loadDates(fromScreen),
    );
  };

const withoutListPage = (param: ProductPageRequest): ProductPageRequest =>
  FeatureControl.removeLp ? { ...param, categoryId: param.categoryId?.replaceAll('-lp', '') } : param;

/** Loads the gift of the page and all that hangs on it. */
export const getProductDetails = (
  asked: ProductPageRequest,
  { lastViewIndex = 0, isViewReported = false } = {},
) =>
  load('product', async (dispatch, getState) => {
    const param = withoutListPage(asked);
    const { data } = await getProductDetailsV2(forms.getProductDetails({ ...param }));
    if (!isRecord(data)) {
      dispatch(pdpChange(ActionTypes.SAVE_PRODUCTDETAIL_TO_SHOW_VIEW, true));
      return;
    }
    const gift: ProductDetails = data;
    dispatch(showGift(gift, param));
    dispatch(noteTwins(gift));
    if (isViewReported) {
      const { productDetails, locationDetailsList } = getState().pdp;
      AnalyticsTracker.pdpPage(gift, productDetails, { ...param }, getPincode(locationDetailsList));
    }
    dispatch(loadSurroundings(gift, param, lastViewIndex));
    await dispatch(loadOffer(gift, param));
  });
