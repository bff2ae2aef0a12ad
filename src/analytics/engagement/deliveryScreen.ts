import { engagementEvents as events } from '@/config/engagementEvents';
import {
  couponClicked,
  DaProductRemovedCT,
  deliveryAddonsCT,
  deliveryDateView,
  deliverySavedAddress,
  deliveryScreenProducts,
  deliveryScreenViewCT,
  deliveryShippingView,
  deliverySlotsViewed,
  freeMessageCard,
  freeMessageCardAdded,
} from './deliveryEvents';
import { event, eventWithExtra } from './recording';

/** The checkout's delivery details, with its addresses and the sheets in which a gift's day, method and slot are chosen. */
export const deliveryScreen = {
  deliveryScreenView: event(events.DA_Page_Viewed, (cart: unknown) => ({
    ...deliveryScreenViewCT(cart),
    ...deliveryScreenProducts(cart),
  })),
  savedAddressSelected: event(events.Saved_Address_Selected, deliverySavedAddress),
  newAddressAdded: event(events.New_Address_Added, deliverySavedAddress),
  addonAdded: event(events.Addon_Added, deliveryAddonsCT),
  addonRemove: event(events.Addon_Removed, deliveryAddonsCT),
  daProductRemoved: event(events.Product_Removed, DaProductRemovedCT),
  couponClicked: event(events.Coupon_Clicked, couponClicked),
  couponApplied: event(events.Coupon_Applied, couponClicked),
  vlrCashApplied: event(events.Vlr_Cash_Applied, (cart: unknown, available_vlr_cash: unknown) => ({
    ...couponClicked(cart),
    available_vlr_cash,
  })),
  freeMessageCardClicked: event(events.Free_Message_Card_Clicked, freeMessageCard),
  freeMessageCardAdded: event(events.Free_Message_Card_Added, freeMessageCardAdded),
  freeMessageCardCancelled: event(events.Free_Message_Card_Cancelled, freeMessageCardAdded),
  proceedToPay: event(events.Proceed_To_Pay_Clicked, (cart: unknown, is_vlr_cash_applied: unknown) => ({
    ...deliveryScreenViewCT(cart),
    is_vlr_cash_applied,
  })),

  deliveryDateScreen: event(events.Delivery_Popup_Viewed, deliveryDateView),
  deliveryDateSelected: eventWithExtra(events.Delivery_Date_Selected, deliveryDateView),
  deliveryShippingViewed: eventWithExtra(events.Delivery_Shipping_Viewed, deliveryShippingView),
  deliveryShippingSelected: eventWithExtra(events.Delivery_Shipping_Selected, deliveryDateView),
  deliverySlotsViewed: eventWithExtra(events.Delivery_Slots_Viewed, deliverySlotsViewed),
  deliveryTimeSlotSelected: eventWithExtra(events.Delivery_Slot_Selected, deliveryDateView),
  deliveryScreenClosed: event(events.Delivery_Popup_Closed, deliveryDateView),

  deliveryPopupViewed: event(events.Delivery_Popup_Viewed, deliveryDateView),
  deliveryPopupDateSelected: eventWithExtra(events.Delivery_Date_Selected, deliveryDateView),
  deliveryPopupShippingSelected: eventWithExtra(events.Delivery_Shipping_Selected, deliveryDateView),
  deliveryPopupTimeSlotSelected: eventWithExtra(events.Delivery_Slot_Selected, deliveryDateView),
  deliveryPopupClosed: event(events.Delivery_Popup_Closed, deliveryDateView),
};
