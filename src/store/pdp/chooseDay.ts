import { indiaNow, readTime } from '@/base/clockTime';
import type { PriceRecord, ProductDetails } from '@/base/product';
import type { DayShipping } from '@/base/shipping';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { firstDays, freeDays, placeAmongDays } from '@/utils/deliveryDays';
import { getSavedLocationDateDetails } from '@/utils/locations';
import { priceOn } from '@/utils/offerOnDay';
import { filledValues } from '@/utils/pickedFiles';
import { isCourierProduct, isExpressProduct, isInternationalProduct } from '@/utils/productKinds';
import { getSelectedPosition, getShippingMethod, listMethods, methodAt } from '@/utils/shippingMethods';
import { ActionTypes } from '../actionTypes';
import type { AppThunk } from '../store';
import { getFrequentlyProducts } from './boughtTogether';
import { checkProductAddedToCart } from './cartCheck';
import { setSelectedPosition, setSelectedSlotPosition } from './dates';
import { fetchMethods, reportDay } from './dayOffer';
import { load, NoAnswer } from './loads';
import { pdpChange } from './reducer';
import { changeSavedPlace } from './savedPlaces';
import type { PdpState } from './state';

/** Milliseconds for which slots of today count as open. */
const FRESH = 5 * 60_000;

interface Choice {
  day: string;
  /** By the shopper, who is told when nothing can come on it. */
  isTapped?: boolean;
  /** The method that offers this slot is proposed, if there is one. */
  slotId?: string;
  /** Chosen as well, if it is still on offer. */
  tappedSlot?: PdpState['tappedSlot'];
}

interface Offer {
  methods: DayShipping;
  /** Missing when the server did not say: on that day the gift may cost more than usual. */
  price?: PriceRecord;
}

/** Notes the chosen day and slot with the place, to come back to them when the days are loaded anew. */
export const noteChoice =
  (deliveryDate: string, timeSlot = ''): AppThunk =>
  (dispatch, getState) =>
    dispatch(changeSavedPlace(getState().pdp.productDetailsMain?.catalogId, { deliveryDate, timeSlot }));

/** Slots for today close while one looks at other things. */
const areSlotsOld = ({ datesLoadedAt }: PdpState, day = ''): boolean =>
  datesLoadedAt !== undefined &&
  Date.now() - datesLoadedAt > FRESH &&
  readTime(day, DD_MM_YYYY_FORMAT) <= indiaNow();

/** The methods of the first two days are loaded once; the one that was chosen last on that day is proposed again. */
const knownMethods = (page: PdpState, day: string): DayShipping | undefined => {
  if (areSlotsOld(page, day)) return undefined;
  const { today, later } = placeAmongDays(page.calenderList, day).deliveryDay;
  if (later) return undefined;
  const data = today ? page.shipping_data?.shippingDetails?.data : page.shippingDetailsTomorrow;
  const method = methodAt(data, today ? page.selectedPositionToday : page.selectedPositionTomorrow);
  return method && { data, selectedShippingMethod: method.id, selectedTimeSlot: method.slots[0]?.timeSlotId };
};

const fetchOffer = async (
  page: PdpState,
  gift: ProductDetails,
  { day, slotId }: Choice,
): Promise<Offer | undefined> => {
  const item = { ...gift, pinCode: page.pinCode };
  const [methods, price] = await Promise.all([
    knownMethods(page, day) ?? fetchMethods(day, item),
    priceOn(day, item),
  ]);
  const chosenBefore = slotId ? getShippingMethod(methods?.data, slotId) : '';
  return (
    methods && {
      methods: chosenBefore
        ? { ...methods, selectedShippingMethod: chosenBefore, selectedTimeSlot: slotId }
        : methods,
      price,
    }
  );
};

const putMethods =
  (selectedDeliveryDate: string, shippingInfo: DayShipping): AppThunk =>
  (dispatch, getState) => {
    const { today, tomorrow } = placeAmongDays(getState().pdp.calenderList, selectedDeliveryDate).deliveryDay;
    if (today) {
      const { selectedPosition } = getSelectedPosition(shippingInfo);
      const chosen = { selectedDeliveryDate, shippingDetails: shippingInfo.data, selectedPosition };
      dispatch(pdpChange(ActionTypes.SET_SELECTED_POSITION_AND_SHIPPING, chosen));
      return;
    }
    const type = tomorrow ? ActionTypes.DATE_TIME_SLOT_TOMORROW : ActionTypes.DATE_TIME_SLOT_LATER;
    dispatch(pdpChange(type, { selectedDeliveryDate, shippingInfo }));
  };

/** Abroad the boxes for photo and text open with the day. */
const openPersonalBoxes =
  (gift: ProductDetails, date: string): AppThunk =>
  (dispatch, getState) => {
    const entered = getState().pdp.personalizedOptions;
    const [personalizedMsg = ''] = filledValues(entered.find(({ contentType }) => contentType === 'TEXT'));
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

const putDay =
  (gift: ProductDetails, day: string, { methods, price }: Offer): AppThunk =>
  (dispatch) => {
    dispatch(putMethods(day, methods));
    dispatch(noteChoice(day, methods.selectedTimeSlot));
    if (isInternationalProduct(gift)) dispatch(openPersonalBoxes(gift, day));
    else if (!isExpressProduct(gift)) dispatch(pdpChange(ActionTypes.SET_SELECTED_DELIVERY_DATE, day));
    dispatch(pdpChange(ActionTypes.UPDATE_PRICE, price));
    const ofForm = isCourierProduct(gift) ? ActionTypes.COURIER_PRICE : ActionTypes.EXPRESS_PRICE;
    dispatch(pdpChange(ofForm, price));
  };

const putSlot =
  ({ methodId, timeSlotId: slotId }: NonNullable<Choice['tappedSlot']>): AppThunk =>
  (dispatch, getState) => {
    const { currentShippingData, deliveryDay } = getState().pdp;
    const method = listMethods(currentShippingData).find(({ id }) => id === methodId);
    const index = method?.slots.findIndex(({ timeSlotId }) => timeSlotId === slotId) ?? -1;
    if (!method || index < 0) return;
    dispatch(setSelectedPosition(method.position, deliveryDay));
    dispatch(setSelectedSlotPosition(index, slotId));
  };

/** Nothing can come on this day: it has neither method nor slot, and what the gift costs stays as it was. */
const putFullDay =
  (day: string): AppThunk =>
  (dispatch) => {
    dispatch(putMethods(day, { data: [] }));
    dispatch(noteChoice(day));
  };

/**
 * A day comes into force once its methods are known. One whose request failed leaves all as it is, and so does one that
 * is full, unless it was tapped.
 */
const loadDay = (choiceOn: (page: PdpState) => Choice | undefined) =>
  load('day', async (dispatch, getState) => {
    const page = getState().pdp;
    const gift = page.productDetails;
    const choice = choiceOn(page);
    try {
      if (!gift || !choice) {
        // A day that was tapped is not on offer any more.
        dispatch(pdpChange(ActionTypes.DAY_ASKED_FOR, ''));
        return;
      }
      dispatch(pdpChange(ActionTypes.DAY_ASKED_FOR, choice.day));
      const offer = await fetchOffer(page, gift, choice).finally(() =>
        dispatch(pdpChange(ActionTypes.DAY_ASKED_FOR, '')),
      );
      if (!offer) {
        if (choice.isTapped) dispatch(putFullDay(choice.day));
        return;
      }
      dispatch(putDay(gift, choice.day, offer));
      if (choice.tappedSlot) dispatch(putSlot(choice.tappedSlot));
      dispatch(reportDay(choice.day, offer.methods));
      if (!offer.price) throw new NoAnswer();
    } finally {
      dispatch(checkProductAddedToCart());
      dispatch(getFrequentlyProducts());
    }
  });

/** Chooses a day for the gift on the page. */
export const chooseDay = (day: string) => loadDay(() => ({ day, isTapped: true }));

/**
 * Comes back to the day and slot that were chosen before the days were loaded anew, if they are still on offer. A day
 * that was tapped just before counts, though its answer never came.
 */
export const chooseDayAgain = () =>
  loadDay((page) => {
    const saved = getSavedLocationDateDetails(page.locationDetailsList, page.productDetailsMain?.catalogId);
    const day = page.dayAskedFor || saved.deliveryDate;
    const free = freeDays(page.calenderList, page.blockedDates.deliveryBlockDates);
    if (!firstDays(page.productDetails, free).includes(day)) return undefined;
    if (day !== saved.deliveryDate) return { day };
    return { day, slotId: saved.timeSlot, tappedSlot: page.tappedSlot };
  });
