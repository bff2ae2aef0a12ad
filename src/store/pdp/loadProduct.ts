import { AnalyticsTracker } from '@/analytics/facade';
import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import type { ProductDetails } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { isRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import * as forms from '@/network/forms/product';
import { getProductDetailsV2 } from '@/network/operations/product';
import { getPincode, getSavedLocationDateDetails, withoutReceiver } from '@/utils/locations';
import { isInternationalProduct } from '@/utils/productKinds';
import { saveProductAsRecentlyViewed } from '@/utils/storedProducts';
import { isSameSku } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { fetchRecentlyViewed } from '../recentlyViewed';
import type { AppThunk } from '../store';
import { setCity } from './chooseLocation';
import { loadDates } from './loadDates';
import { getRelavantProducts, getReviewsAndRating, isProductStockAvailable } from './loadRelated';
import { dropLoads, isRefusal, load, NoAnswer } from './loads';
import { pdpChange } from './reducer';
import { changeSavedPlace } from './savedPlaces';
import { noteTwins, showGift } from './showGift';
import { generateRandomNumber } from './socialProof';
import { getEarliestDeliveryDays } from './switchTwin';

/**
 * Empties the page, on the way out and before another gift is loaded. The saved place is in force again; what was
 * entered to make the gift personal waits for a shopper who comes back.
 */
export const leaveGift = (): AppThunk => (dispatch) => {
  dispatch(dropLoads('product', 'surge', 'countdown'));
  dispatch({ type: ActionTypes.LEAVE_GIFT });
};

/** Forgets the gift, the places and all else of a shopper who has logged out. */
export const resetPdpData = (): AppThunk => (dispatch) => {
  dispatch(dropLoads('product', 'surge', 'countdown', 'savedAddresses'));
  dispatch({ type: ActionTypes.RESET_PDP_DATA });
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
  return { ...withoutReceiver(saved), pincode: geoId, deliveryLocation: '', cityName: displayText };
};

/** Puts the place in force and loads what is on offer there. */
const startOffer =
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
        : loadDates(),
    );
  };

/** The categories of the site's list pages have a name of their own, which the product operation does not know. */
export const withoutListPage = (param: ProductPageRequest): ProductPageRequest =>
  FeatureControl.removeLp ? { ...param, categoryId: param.categoryId?.replaceAll('-lp', '') } : param;

/** Loads the gift of the page and all that hangs on it. With `onViewed` it is reported as seen, which is then told. */
export const getProductDetails = (
  asked: ProductPageRequest,
  { lastViewIndex = 0, onViewed }: { lastViewIndex?: number; onViewed?: () => void } = {},
) =>
  load('product', async (dispatch, getState) => {
    const param = withoutListPage(asked);
    const reply = await getProductDetailsV2(forms.getProductDetails({ ...param }));
    const { data } = reply;
    if (!isRecord(data)) {
      // The server has said something about the gift: that there is none.
      const isGone = isRefusal(reply);
      dispatch(pdpChange(ActionTypes.SAVE_PRODUCTDETAIL_TO_SHOW_VIEW, isGone));
      if (isGone) return;
      throw new NoAnswer();
    }
    const gift: ProductDetails = data;
    dispatch(showGift(gift, param));
    dispatch(noteTwins(gift));
    if (onViewed) {
      const { productDetails, locationDetailsList } = getState().pdp;
      AnalyticsTracker.pdpPage(gift, productDetails, { ...param }, getPincode(locationDetailsList));
      onViewed();
    }
    dispatch(loadSurroundings(gift, param, lastViewIndex));
    await dispatch(startOffer(gift, param));
  });
