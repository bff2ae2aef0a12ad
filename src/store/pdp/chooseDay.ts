import { AnalyticsTracker } from '@/analytics/facade';
import { HashMap } from '@/base/hashMap';
import type { LocationDetails } from '@/base/location';
import type { PriceRecord, ProductDetails } from '@/base/product';
import type { DayShipping } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { placeAmongDays } from '@/utils/deliveryDays';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { isCourierProduct, isExpressProduct, isInternationalProduct } from '@/utils/productKinds';
import { getSelectedPosition, getShippingMethod, methodAt } from '@/utils/shippingMethods';
import { getShippingTimeSlotObject } from '@/utils/shippingSummary';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { checkProductAddedToCart, getFrequentlyProducts } from './cartCheck';
import { setSelectedDay } from './dates';
import { fetchMethods, fetchPrice } from './dayOffer';
import { load } from './loads';
import { setSelectedDateAndTime } from './location';
import { pdpChange } from './reducer';
import type { PdpState } from './state';

/** Notes the chosen day and slot with the place, to come back to them when the days are loaded anew. */
export const noteChoice =
  (deliveryDate: string, timeSlot = ''): AppThunk =>
  (dispatch, getState) => {
    const { productDetailsMain, locationDetailsList = new HashMap<LocationDetails>() } = getState().pdp;
    const catalogID = productDetailsMain?.catalogId ?? '';
    const saved = getSavedLocationDateDetails(locationDetailsList, catalogID);
    const location = { ...saved, catalogID, deliveryDate, timeSlot };
    dispatch(setSelectedDateAndTime(locationDetailsList.set(catalogID, location)));
  };

/** The methods of the first two days are loaded once; the one that was chosen last on that day is proposed again. */
const knownMethods = (page: PdpState, day: string): DayShipping | undefined => {
  const { today, tomorrow } = placeAmongDays(page.calenderList, day).deliveryDay;
  const first = { data: page.shipping_data?.shippingDetails?.data, position: page.selectedPositionToday };
  const second = { data: page.shippingDetailsTomorrow, position: page.selectedPositionTomorrow };
  const { data, position = 0 } = (today && first) || (tomorrow && second) || {};
  const method = methodAt(data, position);
  return method && { data, selectedShippingMethod: method.id, selectedTimeSlot: method.slots[0]?.timeSlotId };
};

/** Proposes the method that offers the slot, if there is one. */
const proposeSlot = (shipping: DayShipping, slotId: string): DayShipping => {
  const selectedShippingMethod = getShippingMethod(shipping.data, slotId);
  return selectedShippingMethod
    ? { ...shipping, selectedShippingMethod, selectedTimeSlot: slotId }
    : shipping;
};

const putMethods =
  (selectedDeliveryDate: string, shippingInfo: DayShipping): AppThunk =>
  (dispatch, getState) => {
    const { today, tomorrow } = placeAmongDays(getState().pdp.calenderList, selectedDeliveryDate).deliveryDay;
    const { selectedPosition } = getSelectedPosition(shippingInfo);
    if (today)
      dispatch(
        setSelectedDay({ selectedDeliveryDate, shippingDetails: shippingInfo.data, selectedPosition }),
      );
    else {
      const type = tomorrow ? ActionTypes.DATE_TIME_SLOT_TOMORROW : ActionTypes.DATE_TIME_SLOT_LATER;
      dispatch(pdpChange(type, { selectedDeliveryDate, shippingInfo }));
    }
  };

/** Abroad the boxes for photo and text open with the day. */
const putDayAbroad =
  (gift: ProductDetails, date: string): AppThunk =>
  (dispatch, getState) => {
    const entered = getState().pdp.personalizedOptions;
    const personalizedMsg = entered.find(({ contentType }) => contentType === 'TEXT')?.value[0] ?? '';
    const isPersonalizedImage = Boolean(gift.personalizedInfo?.personalizedProduct);
    dispatch(
      entered.some(({ contentType }) => contentType === 'IMAGE')
        ? pdpChange(ActionTypes.SELECTED_DEL_DATE_WITH_IMAGE, { date, personalizedMsg })
        : pdpChange(ActionTypes.SELECTED_DEL_DATE_WITHOUT_IMAGE, {
            date,
            personalizedMsg,
            isPersonalizedImage,
          }),
    );
  };

const putPrice =
  (gift: ProductDetails, price: PriceRecord | undefined): AppThunk =>
  (dispatch) => {
    dispatch(pdpChange(ActionTypes.UPDATE_PRICE, price));
    const ofKind = isCourierProduct(gift) ? ActionTypes.COURIER_PRICE : ActionTypes.EXPRESS_PRICE;
    dispatch(pdpChange(ofKind, price));
  };

interface Choice {
  day: string;
  /** The method that offers this slot is proposed, if there is one. */
  slotId?: string;
}

/**
 * A day comes into force with its methods and its price together; one that cannot be served leaves all as it is.
 */
const loadDay = (fromScreen: string, choiceFor: (page: PdpState) => Choice | undefined) =>
  load('day', async (dispatch, getState) => {
    const page = getState().pdp;
    const { productDetails: gift, pinCode } = page;
    const choice = choiceFor(page);
    if (gift && choice) {
      const { day, slotId = '' } = choice;
      dispatch(noteChoice(day, slotId));
      const [methods, price] = await Promise.all([
        knownMethods(page, day) ?? fetchMethods(gift, pinCode, day),
        fetchPrice(gift, pinCode, day),
      ]);
      if (methods) {
        const proposal = proposeSlot(methods, slotId);
        dispatch(putMethods(day, proposal));
        if (isInternationalProduct(gift)) dispatch(putDayAbroad(gift, day));
        else if (!isExpressProduct(gift)) dispatch(pdpChange(ActionTypes.SET_SELECTED_DELIVERY_DATE, day));
        dispatch(putPrice(gift, price ?? gift.productPrice));
        dispatch(noteChoice(day, proposal.selectedTimeSlot));
        const summary = getShippingTimeSlotObject(proposal);
        AnalyticsTracker.deliveryDate(gift, pinCode, day, summary, fromScreen, '', AppConstant.CDP_PDP);
      }
    }
    dispatch(checkProductAddedToCart());
    dispatch(getFrequentlyProducts());
  });

/** Chooses a day for the gift on the page. */
export const chooseDay = (day: string, fromScreen = '') => loadDay(fromScreen, () => ({ day }));

/** Comes back to the day and slot that were chosen before the days were loaded anew, if they are still on offer. */
export const chooseDayAgain = (fromScreen: string) =>
  loadDay(fromScreen, ({ productDetailsMain, locationDetailsList, calenderList }) => {
    const saved = getSavedLocationDateDetails(locationDetailsList, productDetailsMain?.catalogId);
    return calenderList.includes(saved.deliveryDate)
      ? { day: saved.deliveryDate, slotId: saved.timeSlot }
      : undefined;
  });
