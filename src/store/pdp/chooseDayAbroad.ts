import { isSuccess } from '@/base/serverResponse';
import { type ExpressShippingDetails, shippingAmount } from '@/base/shipping';
import * as operations from '@/network/operations/product';
import { modifyShippingData, parseInternationalShipping } from '@/utils/abroadShipping';
import { priceOn } from '@/utils/offerOnDay';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { checkProductAddedToCart } from './cartCheck';
import { fetchMethods } from './dayOffer';
import { load, NoAnswer } from './loads';
import { pdpChange } from './reducer';
import type { PdpState } from './state';

/** Loads the ways in which a gift reaches a city abroad. One of them can be chosen already, by its position. */
export const getShippingDetailsForIntl = (
  asked: { productId: string; city: string },
  selectedPosition = -1,
) =>
  load('dates', async (dispatch) => {
    const reply = await operations.getShippingDetailsForIntl(asked);
    if (!isSuccess(reply)) throw new NoAnswer();
    const methods = { ...parseInternationalShipping(reply.data), selectedPosition };
    dispatch(pdpChange(ActionTypes.SHIPPING_DETAILS_FOR_INTL, methods));
  });

/** The ways in which the gift on the page goes abroad; nothing until they were asked for. */
export const methodsAbroad = ({ shippingDetails: known }: PdpState): ExpressShippingDetails | undefined =>
  known && !Array.isArray(known) && Array.isArray(known.shippingDetails)
    ? (known as ExpressShippingDetails)
    : undefined;

/** Gift and delivery may cost more on the chosen day than they do in the list. */
export const loadPricesAbroad = () =>
  load('day', async (dispatch, getState) => {
    const page = getState().pdp;
    const { productDetails: gift, pinCode, selectedDeliveryDate: day } = page;
    if (!gift) return;
    // It has overtaken a day that was tapped for another city or size.
    dispatch(pdpChange(ActionTypes.DAY_ASKED_FOR, ''));
    dispatch(checkProductAddedToCart());
    if (!day) {
      dispatch(pdpChange(ActionTypes.UPDATE_PRICE, gift.productPrice));
      return;
    }
    // Until the day's prices are here nobody can say what gift and delivery cost.
    dispatch(pdpChange(ActionTypes.UPDATE_PRICE));
    const item = { ...gift, pinCode };
    const [offer, price] = await Promise.all([fetchMethods(day, item), priceOn(day, item)]);
    if (!price) throw new NoAnswer();
    const { shippingDetails, selectedPosition = -1 } = methodsAbroad(page) ?? {};
    const methods = modifyShippingData(shippingDetails, offer?.data, selectedPosition);
    if (methods.selectedPosition !== undefined)
      dispatch(pdpChange(ActionTypes.SHIPPING_DETAILS_FOR_INTL_WITH_DATE, methods));
    dispatch(pdpChange(ActionTypes.UPDATE_PRICE, price));
  });

interface ChoiceAbroad {
  /** Place of the method in the list. */
  selectedPosition: number;
  slotIndex?: number;
  /** "" gives the choice up. */
  selectedDeliveryDate: string;
  /** The days on which this method is on offer. */
  calenderList: string[];
}

/** Chooses day, method and slot for a gift abroad. */
export const setShippingCalenderAndSelectedDeliveryDate =
  ({
    selectedPosition,
    slotIndex = 0,
    selectedDeliveryDate,
    calenderList,
  }: ChoiceAbroad): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    // The prices of another day are no longer true.
    const { shippingDetails = [] } = methodsAbroad(getState().pdp) ?? {};
    const methods = shippingDetails.map((method) => ({ ...method, updatedPrice: undefined }));
    const method = methods[selectedPosition];
    const slot = method?.timeSlotsList?.[slotIndex];
    dispatch(
      pdpChange(ActionTypes.SET_SHIP_CALENDER_SELECTED_DEL_DATE, {
        shippingDetails: { shippingDetails: methods, selectedPosition },
        calenderList,
        selectedDeliveryDate: slot ? selectedDeliveryDate : '',
        sShipMethodId: method?.shippingMethodId ?? '',
        sShipMethodName: method?.shippingMethodName ?? '',
        sShipMethodPrice: shippingAmount(method?.price),
        sTimeSlotId: slot?.timeSlotId ?? '',
        sTimeSlotStart: slot?.startTime ?? '',
        sTimeSlotEnd: slot?.endTime ?? '',
      }),
    );
    return dispatch(loadPricesAbroad());
  };
