/*
 * Works out what changes on the product page when a gift goes abroad: the city, then the shipping
 * method, the day and the time slot. Each entry of the table takes a payload and gives only the
 * members that get another value. Choosing a city empties the later choices, since they depend on
 * it. The creators at the end wrap the entries that serve the slot sheet; the payload type comes
 * from the table, so an entry and its creator cannot drift apart.
 */
import type { LocationDetails, LocationDetailsList } from '@/base/location';
import type { Amount } from '@/base/product';
import {
  type DayShipping,
  type ExpressShippingDetails,
  shippingAmount,
  type TimeSlot,
} from '@/base/shipping';
import { methodAt } from '@/utils/shippingMethods';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { dateBox, photoBox, textBox } from './colourSets';
import { filledLocationBox } from './location';
import type { DateState } from './state';

interface SheetMethod {
  selectedPosition: number;
  slotSelectedPosition: number;
  selectedTimeSlotId: string;
  shippingMethodKey: string;
  shippingMethodName: string;
  shippingPrice: Amount;
  timeSlots: TimeSlot[];
}

type SheetSlot = Pick<SheetMethod, 'slotSelectedPosition' | 'selectedTimeSlotId'>;

/**
 * Also decides which members a calendar choice consists of: one added here is emptied with a new
 * city and has to be given with each chosen day.
 */
const nothingChosen = {
  shippingDetails: undefined,
  calenderList: [],
  selectedDeliveryDate: '',
  sShipMethodId: '',
  sShipMethodName: '',
  sShipMethodPrice: '',
  sTimeSlotId: '',
  sTimeSlotStart: '',
  sTimeSlotEnd: '',
};

/** A day of the calendar with a method and a slot of its list. */
type CalendarChoice = Pick<DateState, keyof typeof nothingChosen>;

interface ChosenCity {
  location: LocationDetails;
  locationDetailsList?: LocationDetailsList;
  catalogId?: string;
}

/**
 * The method is wrapped in the same shape that the other entries store, with its position beside
 * the details. Method and slot are set together, so a slot of the former method cannot stay
 * behind.
 */
const chooseSheetMethod = (method: SheetMethod) => ({
  shippingDetails: {
    shippingDetails: { shippingMethodName: method.shippingMethodName, timeSlotsList: method.timeSlots },
    selectedPosition: method.selectedPosition,
  },
  sShipMethodId: method.shippingMethodKey,
  sShipMethodName: method.shippingMethodName,
  sShipMethodPrice: method.shippingPrice,
  sTimeSlotId: method.selectedTimeSlotId,
  slotSelectedPosition: method.slotSelectedPosition,
});

export const abroadChanges = {
  // The order of the spreads matters: the members written out below win over the filled location
  // box and the emptied choices. A list or catalogue id that is not given overwrites the former
  // one with undefined. The price goes back to that of the loaded product.
  [ActionTypes.INTERNATIONAL_CITY]: (state, { location, locationDetailsList, catalogId }: ChosenCity) => ({
    ...filledLocationBox,
    ...nothingChosen,
    locationDetailsList,
    locationDetails: location,
    pinCode: location.pincode,
    delivery_city: location.cityName,
    productPrice: state.productDetails?.productPrice,
    catalogId,
    deliveryDateDisable: dateBox.enabled,
    uploadPhoto: photoBox.initial,
    personalizedText: textBox.initial,
  }),
  // With no position given, -1 stands for no marked method, yet the id is that of the first
  // method; an empty list gives an empty id.
  [ActionTypes.SHIPPING_DETAILS_FOR_INTL]: (_, methods: ExpressShippingDetails) => ({
    shippingDetails: methods,
    selectedPosition: methods.selectedPosition ?? -1,
    sShipMethodId: methods.shippingDetails[0]?.shippingMethodId ?? '',
  }),
  [ActionTypes.SHIPPING_DETAILS_FOR_INTL_WITH_DATE]: (_, methods: ExpressShippingDetails) => {
    const selectedPosition = methods.selectedPosition ?? -1;
    // At -1, or past the end, there is no method, and the id becomes empty.
    const method = methods.shippingDetails[selectedPosition];
    // An amount of 0, '' or undefined counts as no price for the day: with 0 for the day and 500
    // listed, the listed one is taken, with 650 for the day, 650.
    const ofDay = shippingAmount(method?.updatedPrice);
    return {
      shippingDetails: methods,
      selectedPosition,
      sShipMethodId: method?.shippingMethodId ?? '',
      // A day without a price of its own leaves the listed one.
      sShipMethodPrice: Number(ofDay) ? ofDay : shippingAmount(method?.price),
    };
  },
  [ActionTypes.SHIPPING_DETAILS_FOR_INTL_New_Flow]: (
    _,
    { shippingData, selectedPosition }: { shippingData: DayShipping; selectedPosition: number },
  ) => {
    const method = methodAt(shippingData.data, selectedPosition);
    // A position without a method changes nothing, so the earlier choice stays.
    if (!method) return {};
    return {
      ...chooseSheetMethod({
        selectedPosition,
        shippingMethodKey: method.id,
        shippingMethodName: method.name,
        shippingPrice: method.price,
        timeSlots: method.slots,
        // The sheet opens with the first slot marked.
        slotSelectedPosition: 0,
        selectedTimeSlotId: method.slots[0]?.timeSlotId ?? '',
      }),
      selectedPosition,
    };
  },
  // A tap in the sheet moves the position inside shippingDetails; the slice's own selectedPosition
  // stays as it was when the sheet opened.
  [ActionTypes.SET_SHIPPING_DETAILS_FOR_INTL_New_Flow]: (_, method: SheetMethod) => chooseSheetMethod(method),
  [ActionTypes.SET_TIMESLOT_DETAILS_FOR_INTL_New_Flow]: (_, slot: SheetSlot) => ({
    slotSelectedPosition: slot.slotSelectedPosition,
    sTimeSlotId: slot.selectedTimeSlotId,
  }),
  // Without a payload the default empties the whole choice; null would not bring it in.
  [ActionTypes.SET_SHIP_CALENDER_SELECTED_DEL_DATE]: (_, choice: CalendarChoice = nothingChosen) => choice,
} satisfies Changes;

const action = actionsOf<typeof abroadChanges>();

/** Takes the day's methods with the one that is chosen when the slot sheet opens. */
export const getShippingDetailsForIntlNewFlow = (
  shippingData: DayShipping,
  { selectedPosition }: { selectedPosition: number },
) => action(ActionTypes.SHIPPING_DETAILS_FOR_INTL_New_Flow, { shippingData, selectedPosition });

export const selectShippingDetailsForIntlNewFlow = (method: SheetMethod) =>
  action(ActionTypes.SET_SHIPPING_DETAILS_FOR_INTL_New_Flow, method);

export const selectTimeSlotDetailsForIntlNewFlow = (slot: SheetSlot) =>
  action(ActionTypes.SET_TIMESLOT_DETAILS_FOR_INTL_New_Flow, slot);
