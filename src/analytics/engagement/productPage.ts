import { engagementEvents as events } from '@/config/engagementEvents';
import {
  buyNowClicked,
  commonDataForCt,
  deliveryShippingViewed,
  deliverySlotsViewed,
  deliveryTypeSelected,
  freeMessageCardAdded,
  freeMessageCardCancelled,
  type ProductEventInput,
} from './productEvents';
import { event, eventWithExtra, plainEvent } from './recording';

/** An event about the gift shown; the operation takes the gift, then one value for each key. */
const giftEvent = <Keys extends string[]>(name: string, ...keys: Keys) =>
  event(name, (gift: ProductEventInput, ...values: { [Index in keyof Keys]?: unknown }) => ({
    ...commonDataForCt(gift),
    ...Object.fromEntries(keys.map((key, index) => [key, values[index]])),
  }));

/** The product page, with what opens from it: day and slot, photos, message card and add-ons. */
export const pdp = {
  wantSameDayClicked: plainEvent(events.Want_Same_Day_Clicked),
  onVariantSelect: plainEvent(events.VARIANT_SELECTED),
  headerClicked: plainEvent(events.Header_Clicked),
  widgetClickedPdp: plainEvent(events.Widget_Clicked),
  deliveryTypeSelected: event(events.Delivery_Type_Selected, deliveryTypeSelected),
  buyNowClicked: event(events.BUY_NOW_CLICK, buyNowClicked),
  addToCart: event(events.Add_To_Cart_Clicked, buyNowClicked),

  freeMessageCardClicked: giftEvent(events.Free_Message_Card_Clicked),
  freeMessageCardAdded: event(events.Free_Message_Card_Added, freeMessageCardAdded),
  freeMessageCardCancelled: event(events.Free_Message_Card_Cancelled, freeMessageCardCancelled),
  messageOnCakeEntered: giftEvent(events.Message_On_Cake_Entered, 'cake_message'),
  nameToPrintEntered: giftEvent(events.Name_To_Print_Entered, 'name_to_print'),
  uploadPhotoDone: giftEvent(events.Upload_Photo_Done, 'photo_count', 'is_photo_uploaded'),

  addonView: giftEvent(events.Addon_Viewed, 'photo_count', 'is_photo_uploaded'),
  addoonPopUpNotView: giftEvent(events.Addon_Popup_Not_Viewed, 'photo_count', 'is_photo_uploaded'),
  addonClosed: giftEvent(events.Addon_Closed, 'photo_count', 'is_photo_uploaded'),
  addonAdded: giftEvent(
    events.Addon_Added,
    'addon_quantity',
    'addon_name',
    'addon_price',
    'addon_type',
    'photo_count',
    'is_photo_uploaded',
  ),
  addonConitnueClicked: giftEvent(
    events.Addon_Continue_Clicked,
    'photo_count',
    'is_photo_uploaded',
    'is_addon_added',
    'total_addon_quantity',
  ),

  deliveryPopupViewed: giftEvent(events.Delivery_Popup_Viewed),
  deliveryPopupClosed: giftEvent(events.Delivery_Popup_Closed),
  deliveryDateSelected: giftEvent(events.Delivery_Date_Selected),
  deliveryShippingViewed: eventWithExtra(events.Delivery_Shipping_Viewed, deliveryShippingViewed),
  deliveryShippingSelected: giftEvent(
    events.Delivery_Shipping_Selected,
    'delivery_shipping',
    'delivery_shipping_fee',
  ),
  deliverySlotSelected: giftEvent(
    events.Delivery_Slot_Selected,
    'delivery_shipping',
    'delivery_shipping_fee',
    'delivery_slot',
  ),
  deliverySlotsViewed: eventWithExtra(events.Delivery_Slots_Viewed, deliverySlotsViewed),
  /** For gifts within India, whose record already holds the method and the slot. */
  deliveryShippingSelectedInd: giftEvent(events.Delivery_Shipping_Selected),
  deliverySlotSelectedInd: giftEvent(events.Delivery_Slot_Selected),
};
