import { engagementEvents as events } from '@/config/engagementEvents';
import {
  cartAddonAdded,
  cartAddonRemove,
  cartProductData,
  deliveryDatePopUp,
  deliveryDateView,
  deliveryShippingPopUpViewed,
  deliveryShippingViewed,
  deliverySlotsViewed,
  productRemoved,
} from './cartProperties';
import { event, eventWithExtra, plainEvent } from './recording';

/** The cart and the sheets in which a gift's day, method and slot are chosen; "popup" is the sheet for gifts abroad. */
export const cartScreen = {
  cartScreenView: event(
    events.Cart_Page_Viewed,
    (cart: unknown, prices: unknown, credit: unknown, is_cart_empty: boolean, _isLoggedIn?: unknown) => ({
      ...cartProductData(cart, prices, credit),
      is_cart_empty,
    }),
  ),
  cartEmpty: plainEvent(events.Cart_Empty),
  proceedToCheckout: event(events.Proceed_To_Checkout_Clicked, cartProductData),
  addonRemoved: event(events.Addon_Removed, cartAddonRemove),
  addonAdded: event(events.Addon_Added, cartAddonAdded),
  productRemoved: event(events.Product_Removed, productRemoved),
  vlrCashApplied: event(
    events.Vlr_Cash_Applied,
    (cart: unknown, prices: unknown, credit: unknown, available_vlr_cash: unknown) => ({
      ...cartProductData(cart, prices, credit),
      available_vlr_cash,
    }),
  ),

  deliveryDateScreen: event(events.Delivery_Popup_Viewed, deliveryDateView),
  deliveryDateSelected: eventWithExtra(events.Delivery_Date_Selected, deliveryDateView),
  deliveryShippingViewed: eventWithExtra(events.Delivery_Shipping_Viewed, deliveryShippingViewed),
  deliveryShippingSelected: eventWithExtra(events.Delivery_Shipping_Selected, deliveryDateView),
  deliverySlotsViewed: eventWithExtra(events.Delivery_Slots_Viewed, deliverySlotsViewed),
  deliveryTimeSlotSelected: eventWithExtra(events.Delivery_Slot_Selected, deliveryDateView),
  deliveryScreenClosed: event(events.Delivery_Popup_Closed, deliveryDateView),

  deliveryPopupViewed: event(events.Delivery_Popup_Viewed, deliveryDatePopUp),
  deliveryPopupDateSelected: eventWithExtra(events.Delivery_Date_Selected, deliveryDatePopUp),
  deliveryShippingPopUpViewed: eventWithExtra(events.Delivery_Shipping_Viewed, deliveryShippingPopUpViewed),
  deliveryPopupShippingSelected: eventWithExtra(events.Delivery_Shipping_Selected, deliveryDatePopUp),
  deliveryTimeSlotPopUpViewed: eventWithExtra(events.Delivery_Slots_Viewed, deliveryShippingPopUpViewed),
  deliveryPopupTimeSlotSelected: eventWithExtra(events.Delivery_Slot_Selected, deliveryDatePopUp),
  deliveryPopupClosed: event(events.Delivery_Popup_Closed, deliveryDatePopUp),
};
