/*
 * Turns the taps in the delivery sheet into analytics events for a gift that is in the cart or at
 * checkout. itemReports picks one of two builders by page, and each returns callbacks that share a
 * running description of the item. A tap first writes the new method, day or slot into a copy and
 * then sends it, so later events carry the earlier choices too. The original item stays untouched,
 * because the `is_same_…` flags compare with it. One set of reports therefore belongs to one
 * opening of the sheet.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { DACartDetail } from '@/base/deliveryGroups';
import type { LooseRecord } from '@/base/records';
import { type ShippingMethodDetail, shippingAmount } from '@/base/shipping';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { slotsOnOffer } from '../daySlotReports';
import type { SlotReports, Taps } from './slotSteps';

/** The item as its page reports it: a group of the cart with prices and `dateForReport`, or one of the checkout. */
export type ItemForEvents = { page: 'CartPage'; group: LooseRecord } | { page: 'DDPage'; item: DACartDetail };

/**
 * ItemSlotIntl loads the methods itself and calls this after each successful load, outside of the
 * steps.
 */
interface ItemReports extends SlotReports {
  methodsShown(methods: ShippingMethodDetail[]): void;
}

/**
 * An empty list gives an empty text and a count of 0. These keys, spelling included, are what the
 * events are sent with.
 */
const namesOf = (methods: ShippingMethodDetail[]) => ({
  avialable_delivery_shipping_methods: methods.map((method) => method.shippingMethodName).join(', '),
  avialable_delivery_shipping_count: methods.length,
});

/**
 * Fee and slots are those of the method in `taps`, so they fit the tapped day and not the method
 * the item had before.
 */
const slotsOf = ({ method }: Taps) => ({
  delivery_shipping: method.shippingMethodName,
  delivery_shipping_fee: shippingAmount(method.price),
  ...slotsOnOffer(method.timeSlotsList ?? []),
});

const cartReports = (group: LooseRecord): ItemReports => {
  const events = CleverTapTracker.cartScreen;
  let about = group;
  // The group writes its day with the month as a word, while tapped days are "DD-MM-YYYY". Without
  // the rewriting the two would not be equal even for the same day.
  const ownDay = rewriteDate(group.dateForReport, 'DD MMM YYYY', DD_MM_YYYY_FORMAT);
  // Kept from the method tap for the day and slot events that follow. It starts as true and is set
  // anew at each method tap, so going back and taking the item's own method makes it true again.
  let isSameMethod = true;
  return {
    methodsShown: (methods) => events.deliveryShippingPopUpViewed(about, namesOf(methods)),
    methodTapped: ({ shippingMethodName, price }) => {
      // Compares with `group`, not with `about`, which may already hold an earlier tap. If the
      // item has "Express" and "Standard" is tapped, this is false; a second tap on "Standard"
      // still gives false.
      isSameMethod = shippingMethodName === group.shippingMethodName;
      // An item without a method name keeps its description as it is; the event is sent all the
      // same.
      if (group.shippingMethodName)
        about = { ...about, shippingMethodName, shippingPrice: shippingAmount(price) };
      // Day and slot have not been touched at this step, so both count as unchanged.
      events.deliveryPopupShippingSelected(about, {
        is_same_date_selected: true,
        is_same_delivery_selected: isSameMethod,
        is_same_slot_selected: true,
      });
    },
    dayTapped: (taps) => {
      // Has to come before the two events, which both report the new day. The slots are reported
      // as viewed right after it, since the tapped day leads to them.
      about = { ...about, deliveryDate: taps.day };
      const flags = { is_same_date_selected: taps.day === ownDay, is_same_delivery_selected: isSameMethod };
      events.deliveryPopupDateSelected(about, flags, taps.shippingEvents);
      events.deliveryTimeSlotPopUpViewed(about, slotsOf(taps));
    },
    slotTapped: (taps, { timeSlotId, startTime, endTime }) => {
      about = { ...about, deliveryTime: getTimeSlot12hr(startTime, endTime) };
      // All three flags are known by now: the day is compared again, the method's flag is carried
      // over and the slot is compared by its id.
      const flags = {
        is_same_date_selected: taps.day === ownDay,
        is_same_delivery_selected: isSameMethod,
        is_same_slot_selected: timeSlotId === group.deliveryTimeSlotId,
      };
      events.deliveryPopupTimeSlotSelected(about, flags, taps.shippingEvents);
    },
  };
};

const checkoutReports = (item: DACartDetail): ItemReports => {
  const events = CleverTapTracker.deliveryScreen;
  const own = item.deliveryDetails;
  // A copy that collects the taps, while `own` keeps the values to compare with.
  let delivery: LooseRecord = { ...own };
  // Builds the item anew at each call, so it holds the `delivery` of that moment. The cart events
  // take `shippingEvents` as a separate argument; here it travels inside the item.
  const about = (shippingEvents?: LooseRecord) => ({ ...item, deliveryDetails: delivery, shippingEvents });
  let isSameMethod = true;
  return {
    methodsShown: (methods) => events.deliveryShippingViewed(about(), namesOf(methods)),
    methodTapped: ({ shippingMethodName, price }) => {
      isSameMethod = shippingMethodName === own.shippingMethodName;
      if (own.shippingMethodName)
        delivery = { ...delivery, shippingMethodName, shippingPrice: shippingAmount(price) };
      events.deliveryPopupShippingSelected(about(), {
        is_same_date_selected: true,
        is_same_delivery_selected: isSameMethod,
        is_same_slot_selected: true,
      });
    },
    dayTapped: (taps) => {
      // Id and date both get the tapped day, so the event does not mix the new day with the old
      // one.
      delivery = { ...delivery, deliveryDateId: taps.day, deliveryDate: taps.day };
      // `deliveryDateId` is compared as it stands, without the rewriting that the cart's date
      // needs.
      const flags = {
        is_same_date_selected: taps.day === own.deliveryDateId,
        is_same_delivery_selected: isSameMethod,
      };
      events.deliveryPopupDateSelected(about(taps.shippingEvents), flags);
      events.deliverySlotsViewed(about(taps.shippingEvents), slotsOf(taps));
    },
    slotTapped: (taps, { timeSlotId, startTime, endTime }) => {
      // The text is for the event; whether the slot is the same is decided by its id below.
      delivery = { ...delivery, timeSlot: getTimeSlot12hr(startTime, endTime) };
      const flags = {
        is_same_date_selected: taps.day === own.deliveryDateId,
        is_same_delivery_selected: isSameMethod,
        is_same_slot_selected: timeSlotId === own.timeSlotId,
      };
      events.deliveryPopupTimeSlotSelected(about(taps.shippingEvents), flags);
    },
  };
};

/** What cart and checkout tell while a slot abroad is chosen. */
export const itemReports = (about: ItemForEvents): ItemReports =>
  about.page === 'CartPage' ? cartReports(about.group) : checkoutReports(about.item);
