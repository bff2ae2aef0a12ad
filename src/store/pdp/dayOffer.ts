import { AnalyticsTracker } from '@/analytics/facade';
import type { DayShipping } from '@/base/shipping';
import { AppConstant } from '@/config/constants';
import { type GiftAtPlace, methodsOn } from '@/utils/offerOnDay';
import { getShippingTimeSlotObject } from '@/utils/shippingSummary';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { NoAnswer } from './loads';
import { pdpChange } from './reducer';

/** The same as `methodsOn` for the loads of the page; nothing when the gift cannot come. */
export const fetchMethods = async (day: string, gift: GiftAtPlace): Promise<DayShipping | undefined> => {
  const shipping = await methodsOn(day, gift);
  if (!shipping) throw new NoAnswer();
  return shipping.data?.length ? shipping : undefined;
};

/**
 * Reports the day on which the gift arrives and what else was on offer; "" for a place that it does not reach. The same
 * day is not reported again.
 */
export const reportDay =
  (day: string, shipping: DayShipping | undefined): AppThunk =>
  (dispatch, getState) => {
    const { productDetails, pinCode, fromScreen, reportedDay } = getState().pdp;
    if (day === reportedDay) return;
    dispatch(pdpChange(ActionTypes.DAY_REPORTED, day));
    const offer = getShippingTimeSlotObject(shipping);
    AnalyticsTracker.deliveryDate(productDetails, pinCode, day, offer, fromScreen, '', AppConstant.CDP_PDP);
  };
