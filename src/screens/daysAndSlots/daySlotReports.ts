/*
 * Tells the engagement tracker which method or slot was tapped in cart or checkout, with flags on
 * whether day, method and slot equal the present ones. `delivery` starts as the gift's own and
 * takes on what is tapped, so later events describe the choice as it stands by then. The origin of
 * the item decides the tracker and the shape of what is sent.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { CartCalendarData, CheckoutCalendarData } from '@/base/routes/listsAndDates';
import type { SlotChoice, TimeSlot } from '@/base/shipping';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import type { ListedMethod } from '@/utils/shippingMethods';
import { getTimeSlot12hr } from '@/utils/slotTimes';

/** The slots of a method as events name them. The keys are spelt so. */
export const slotsOnOffer = (slots: { startTime?: string; endTime?: string }[]) => ({
  avialable_delivery_slots: slots.map((slot) => getTimeSlot12hr(slot.startTime, slot.endTime)).join(', '),
  avialable_delivery_slot_count: slots.length,
});

/** What is told of the choice of a slot in cart and checkout. */
export class DaySlotReports {
  /** The gift's delivery, with what was last tapped. */
  private delivery: CartCalendarData['deliveryDetails'] | CheckoutCalendarData['deliveryDetails'];

  constructor(private readonly item: CartCalendarData | CheckoutCalendarData) {
    this.delivery = item.deliveryDetails;
  }

  methodChosen = ({ name, price, slots }: ListedMethod, day: string): void => {
    // Compared before `delivery` takes the new name, as the method would otherwise be compared
    // with itself. The first slot stands for the method.
    const flags = this.compare(day, name, slots[0]?.timeSlotId);
    this.delivery = { ...this.delivery, shippingMethodName: name, shippingPrice: price };
    const { events, about } = this.subject();
    events.deliveryShippingSelected(about, flags);
    events.deliverySlotsViewed(about, slotsOnOffer(slots));
  };

  slotChosen = (choice: SlotChoice, slot: TimeSlot): void => {
    // A new object is made each time, so the item's own `deliveryDetails` stays as it was. Cart
    // and checkout keep the slot's text under different keys.
    this.delivery = {
      ...this.delivery,
      shippingMethodId: choice.shippingMethodKey,
      shippingMethodName: choice.shippingMethodName,
      shippingPrice: choice.shippingPrice,
      [this.item.from === 'cart' ? 'deliveryTime' : 'timeSlot']: choice.selectedTimeSlot,
    };
    const flags = this.compare(choice.selectedDate, choice.shippingMethodName, slot.timeSlotId);
    const { events, about } = this.subject();
    events.deliveryTimeSlotSelected(about, flags);
  };

  private subject() {
    const { item, delivery } = this;
    if (item.from === 'cart')
      return { events: CleverTapTracker.cartScreen, about: { ...item, deliveryDetails: delivery } };
    // `delivery` is spread last, so what was tapped wins over the same fields of the product data.
    const about = {
      ...item.productDataCT,
      deliveryDetails: { ...item.productDataCT.deliveryDetails, ...delivery },
    };
    return { events: CleverTapTracker.deliveryScreen, about };
  }

  /** Whether what was tapped is what the gift has. */
  private compare(day: string, methodName: string, slotId: string | undefined) {
    const { item } = this;
    // The cart has its day as "13 May 2027", which becomes "13-05-2027" to match the tapped day;
    // checkout's id is compared as it is.
    const ownDay =
      item.from === 'cart'
        ? rewriteDate(item.selectedDateForCT, 'DD MMM YYYY', DD_MM_YYYY_FORMAT)
        : item.deliveryDetails.deliveryDateId;
    return {
      is_same_date_selected: day === ownDay,
      is_same_delivery_selected: methodName === this.delivery.shippingMethodName,
      is_same_slot_selected: slotId === this.delivery.timeSlotId,
    };
  }
}
