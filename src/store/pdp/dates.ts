/*
 * Works out what the page state becomes when delivery dates arrive, are missing or are picked
 * from. `dateChanges` maps an action type to a function that returns just the fields to change; it
 * is built from small helpers whose results are spread together, so a later spread overrides an
 * earlier one. New dates wipe the old choice, then come day, method and slot in that order, and
 * choosing a day or a method clears the slot. `currentShippingData` links the steps: choosing a
 * day sets it, choosing a method reads it.
 */
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import type { ProductDetails } from '@/base/product';
import type { LooseRecord } from '@/base/records';
import type { DayShipping, DeliveryDay, ShippingData, ShippingMethodList } from '@/base/shipping';
import { placeAmongDays } from '@/utils/deliveryDays';
import { getLocationHeader } from '@/utils/locationNames';
import { isCourierProduct, isExpressProduct } from '@/utils/productKinds';
import {
  getSelectedPosition,
  getSelectedShipInfo,
  methodAt,
  type SelectedShipping,
} from '@/utils/shippingMethods';
import { isSameSku } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { photoBox, textBox } from './colourSets';
import { filledLocationBox, nameLocation } from './location';
import { isPersonalized } from './personalisation';
import { type DateState, initialPdpState, type PdpState } from './state';

/** Where the dates of a load were asked for. */
interface AskedLocation {
  locationDetails?: LocationDetails;
  locationDetailsList?: LocationDetailsList;
}

interface NoDates extends AskedLocation {
  /** The days of the other form of a gift that is sold both ways. */
  twinShipping?: ShippingData;
}

interface FoundDates extends NoDates {
  shipping_data: ShippingData;
  /**
   * Milliseconds as from `Date.now()`; chooseDay.ts compares them with the clock to tell whether
   * today's slots are too old to use again.
   */
  datesLoadedAt?: number;
}

/** A day whose methods are known already, with the position of the one to choose. */
interface ChosenDay {
  selectedDeliveryDate: string;
  shippingDetails?: ShippingMethodList;
  selectedPosition: number;
}

/** A day whose methods have just come from the server, with its proposal. */
interface LoadedDay {
  selectedDeliveryDate: string;
  shippingInfo: DayShipping;
}

const putLocation = (state: PdpState, { locationDetails: location, locationDetailsList }: AskedLocation) => {
  // Without a location the pin code in force stays, while `locationDetails` and the list are still
  // overwritten with what was passed, even if that is undefined.
  const pinCode = location ? location.pincode : state.pinCode;
  return {
    locationDetailsList,
    locationDetails: location,
    pinCode,
    ...nameLocation(state, location?.cityName, pinCode, location?.name),
    delivery_location_header: getLocationHeader(location?.city, pinCode, location?.name),
  };
};

/**
 * The days of another place or variant. The shopper picks day and method of a hand delivery, those of a courier are
 * proposed; whatever was chosen or loaded for the days before is gone.
 */
const startDays = (gift: ProductDetails | undefined, shipping?: ShippingData) => {
  // Called without shipping, this gives the empty start: no days, no lists and `isNoDateAvailable`
  // true. `leavePlace` sets that flag back to false, since nothing has been asked for the new
  // place yet.
  const { deliveryDates, shippingDetails } = shipping ?? {};
  const { selectedPosition, sMethodPrice, sShipMethodName } = getSelectedPosition(shippingDetails);
  // For a hand delivery the day, method id and method name stay "" even if the server proposed
  // them; position and price are taken from the proposal in both cases.
  const isProposed = !isExpressProduct(gift);
  return {
    shipping_data: shipping,
    datesLoadedAt: undefined,
    isNoDateAvailable: !deliveryDates?.isDatesAvailable,
    calenderList: deliveryDates?.deliveryDates ?? [],
    selectedDeliveryDate: (isProposed && deliveryDates?.selectedDeliveryDate) || '',
    deliveryDay: initialPdpState.deliveryDay,
    shippingDetails: shippingDetails?.data,
    currentShippingData: shippingDetails?.data,
    shippingDetailsTomorrow: undefined,
    shippingDetailsLater: undefined,
    selectedPosition,
    selectedPositionToday: selectedPosition,
    selectedPositionTomorrow: 0,
    sShipMethodId: (isProposed && shippingDetails?.selectedShippingMethod) || '',
    sShipMethodName: (isProposed && sShipMethodName) || '',
    sShipMethodPrice: sMethodPrice,
    sTimeSlotId: '',
    slotSelectedPosition: -1,
  };
};

/** What held for the place before: its days, price and blocked days, and the address that was chosen there. */
export const leavePlace = (state: PdpState): Partial<PdpState> => ({
  ...startDays(state.productDetailsMain),
  isNoDateAvailable: false,
  sShipMethodPrice: '',
  sTimeSlotStart: '',
  sTimeSlotEnd: '',
  productPrice: state.productDetails?.productPrice,
  courierShip: undefined,
  expressShip: undefined,
  expressShipMethodId: '',
  expressShipMethodPrice: '',
  expressTimeSlotId: '',
  blockedDates: {},
  isProductAddedToCart: false,
  tappedSlot: undefined,
  reportedDay: undefined,
  selectedAddressPosition: -1,
  selectedContactMechId: '',
});

/** Chooses a method at home, always for the hand-delivered form too. Its slot is still to be picked. */
const chooseMethod = (methods: ShippingMethodList | undefined, position: number) => {
  // A position without a method, as in the empty list of a full day, gives "" for id and name and
  // 0 for the price, but the position itself is kept.
  const method = methodAt(methods, position);
  const [id, price] = [method?.id ?? '', method?.price || 0];
  return {
    selectedPosition: position,
    sShipMethodId: id,
    expressShipMethodId: id,
    sShipMethodName: method?.name ?? '',
    sShipMethodPrice: price,
    expressShipMethodPrice: price,
    sTimeSlotId: '',
    expressTimeSlotId: '',
    slotSelectedPosition: -1,
    tappedSlot: undefined,
  };
};

/**
 * Makes the day's list the current one, so that a method picked afterwards by position is looked
 * up in the list of this day and not of the one before.
 */
const chooseDay = ({ selectedDeliveryDate, shippingDetails, selectedPosition }: ChosenDay) => ({
  ...chooseMethod(shippingDetails, selectedPosition),
  currentShippingData: shippingDetails,
  selectedDeliveryDate,
  expressSelectedDate: selectedDeliveryDate,
});

/**
 * The slot must come after the spread, because `chooseMethod` empties it. The proposed slot is
 * noted for the hand-delivered form alone; `sTimeSlotId` stays "" until a slot is picked.
 */
const chooseLoadedDay = ({ selectedDeliveryDate, shippingInfo }: LoadedDay) => ({
  ...chooseDay({
    selectedDeliveryDate,
    shippingDetails: shippingInfo.data,
    selectedPosition: getSelectedPosition(shippingInfo).selectedPosition,
  }),
  expressTimeSlotId: shippingInfo.selectedTimeSlot ?? '',
});

/** What is proposed for one form of a gift that is sold both ways; nothing when it does not reach the place. */
const readTwin = (shipping?: ShippingData) => {
  // Shipping without available dates counts as no offer at all, so its price and method are
  // dropped too and the form is disabled.
  const offer = shipping?.deliveryDates?.isDatesAvailable ? shipping : undefined;
  const method: SelectedShipping = offer?.shippingDetails ? getSelectedShipInfo(offer.shippingDetails) : {};
  return {
    isEnabled: Boolean(offer),
    day: offer?.deliveryDates?.selectedDeliveryDate ?? '',
    price: offer?.priceDetails,
    methodId: method.sShipMethodId ?? '',
    methodPrice: method.sShipMethodPrice ?? '',
    slotId: method.sTimeSlotId ?? '',
  };
};

const startTwins = (
  gift: ProductDetails | undefined,
  { shipping_data, twinShipping }: Partial<FoundDates>,
) => {
  // `shipping_data` belongs to the form on the page and `twinShipping` to the other one; this puts
  // them in the order courier, express. For a courier gift the page's own days come first, for a
  // hand-delivered one they come second.
  const twins = isCourierProduct(gift) ? [shipping_data, twinShipping] : [twinShipping, shipping_data];
  // A gift that is not sold both ways gets an empty pair, which leaves both forms disabled with
  // empty fields.
  const [courierShip, expressShip] = isSameSku(gift) ? twins : [];
  const courier = readTwin(courierShip);
  const express = readTwin(expressShip);
  return {
    courierShip,
    courierSkuEnabled: courier.isEnabled,
    courierSelectedDate: courier.day,
    courierPrice: courier.price,
    courierShipMethodId: courier.methodId,
    courierShipMethodPrice: courier.methodPrice,
    courierTimeSlotId: courier.slotId,
    expressShip,
    expressSkuEnabled: express.isEnabled,
    expressSelectedDate: express.day,
    expressPrice: express.price,
    expressShipMethodId: express.methodId,
    expressShipMethodPrice: express.methodPrice,
    expressTimeSlotId: express.slotId,
  };
};

export const dateChanges = {
  // `datesLoadedAt` has to stand after `startDays`, which resets it to undefined.
  [ActionTypes.FETCH_EARLIEST_SHIP_DETAILS]: (state, found: FoundDates) => ({
    ...putLocation(state, found),
    ...filledLocationBox,
    ...startDays(state.productDetailsMain, found.shipping_data),
    ...startTwins(state.productDetailsMain, found),
    showSameSkuToast: true,
    datesLoadedAt: found.datesLoadedAt,
    productPrice: found.shipping_data.priceDetails,
    uploadPhoto: isPersonalized(state) ? photoBox.photoInPlace : photoBox.awaitingPhoto,
    personalizedText: state.productDetails?.personalizedDetails?.personalizedImgs
      ? state.personalizedText
      : textBox.awaitingTextLocked,
  }),
  // A failed request is told apart from a place that cannot be reached. With `hasFailed` no
  // verdict on the dates is given and both forms stay enabled; these overrides must follow
  // `startDays` and `startTwins`, which would say the opposite. Without it, a courier gift whose
  // twin has dates ends with courier disabled and express enabled.
  [ActionTypes.NO_SHIPPING_AVAILABLE]: (
    state,
    { hasFailed = false, ...found }: NoDates & { hasFailed?: boolean },
  ) => ({
    ...putLocation(state, found),
    ...startDays(state.productDetailsMain),
    isNoDateAvailable: !hasFailed,
    productPrice: state.productDetails?.productPrice,
    ...startTwins(state.productDetailsMain, found),
    ...(hasFailed && { courierSkuEnabled: true, expressSkuEnabled: true }),
    showLocation: !hasFailed,
  }),
  // Holds the day while its methods are on the way and "" otherwise; `chooseDayAgain` prefers it
  // to the saved day.
  [ActionTypes.DAY_ASKED_FOR]: (_, dayAskedFor: string) => ({ dayAskedFor }),
  // Kept so that `reportDay` can skip a repeat. "" is a reported value too, so "nothing reported
  // yet" is undefined, as `leavePlace` sets it.
  [ActionTypes.DAY_REPORTED]: (_, reportedDay: string) => ({ reportedDay }),
  [ActionTypes.SET_SELECTED_DELIVERY_DATE]: (_, day: string) => ({
    selectedDeliveryDate: day,
    courierSelectedDate: day,
  }),
  // The list is known here, so the caller passes the position to choose; whether the day is today,
  // tomorrow or later is worked out from the calendar.
  [ActionTypes.SET_SELECTED_POSITION_AND_SHIPPING]: (state, day: ChosenDay) => ({
    ...chooseDay(day),
    ...placeAmongDays(state.calenderList, day.selectedDeliveryDate),
  }),
  // List and position are kept apart from the current ones, so that coming back to tomorrow needs
  // no new request and proposes the same method.
  [ActionTypes.DATE_TIME_SLOT_TOMORROW]: (_, day: LoadedDay) => {
    const chosen = chooseLoadedDay(day);
    return {
      ...chosen,
      deliveryDay: { today: false, tomorrow: true, later: false },
      shippingDetailsTomorrow: chosen.currentShippingData,
      selectedPositionTomorrow: chosen.selectedPosition,
    };
  },
  // No position is remembered, because the methods of a later day are fetched again each time it
  // is chosen.
  [ActionTypes.DATE_TIME_SLOT_LATER]: (_, day: LoadedDay) => {
    const chosen = chooseLoadedDay(day);
    return {
      ...chosen,
      deliveryDay: { today: false, tomorrow: false, later: true },
      shippingDetailsLater: chosen.currentShippingData,
    };
  },
  // The position is stored twice: as the current one, and for today, where `knownMethods` finds it
  // when the shopper returns from another day.
  [ActionTypes.SET_SELECTED_POSITION_TODAY]: (state, position: number) => ({
    ...chooseMethod(state.currentShippingData, position),
    selectedPositionToday: position,
  }),
  [ActionTypes.SET_SELECTED_POSITION_TOMORROW]: (state, position: number) => ({
    ...chooseMethod(state.currentShippingData, position),
    selectedPositionTomorrow: position,
  }),
  [ActionTypes.SET_SELECTED_POSITION_LATER]: (state, position: number) =>
    chooseMethod(state.currentShippingData, position),
  // The method id is read from the state, so the method must be chosen before its slot. The
  // reverse order would lose the slot, as choosing a method clears it.
  [ActionTypes.SET_SLOT_POSITION]: (
    { sShipMethodId: methodId },
    { index, timeSlotId }: { index: number; timeSlotId: string },
  ) => ({
    slotSelectedPosition: index,
    sTimeSlotId: timeSlotId,
    expressTimeSlotId: timeSlotId,
    tappedSlot: { methodId, timeSlotId },
  }),
  [ActionTypes.SET_DYNAMIC_TIMESLOT]: (_, hours: Pick<DateState, 'dynamicStartTime' | 'dynamicEndTime'>) =>
    hours,
  [ActionTypes.GET_BLOCK_DATES]: (_, blockedDates: LooseRecord) => ({ blockedDates }),
  [ActionTypes.SURGE_PRICE_DETAILS]: (_, surgePriceDetails: LooseRecord) => ({ surgePriceDetails }),
} satisfies Changes;

const action = actionsOf<typeof dateChanges>();

/** Chooses the method at a position of the chosen day's list. */
export const setSelectedPosition = (position: number, { today, tomorrow }: DeliveryDay) => {
  // With neither flag set the day counts as later.
  if (today) return action(ActionTypes.SET_SELECTED_POSITION_TODAY, position);
  if (tomorrow) return action(ActionTypes.SET_SELECTED_POSITION_TOMORROW, position);
  return action(ActionTypes.SET_SELECTED_POSITION_LATER, position);
};

export const setSelectedSlotPosition = (index: number, timeSlotId: string) =>
  action(ActionTypes.SET_SLOT_POSITION, { index, timeSlotId });

/** Notes the hours of a slot that is counted from now, as "HH:mm". */
export const setDynamicStartAndEndTime = (dynamicStartTime: string, dynamicEndTime: string) =>
  action(ActionTypes.SET_DYNAMIC_TIMESLOT, { dynamicStartTime, dynamicEndTime });
