/*
 * Reports to CleverTap how a delivery day is viewed and changed for one gift of cart or checkout.
 * The picked day is remembered, because for gifts that go without courier its event is sent only
 * once `methodsShown` brings the methods. Each report gets its tracker and its data from
 * `subject`.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { CartCalendarData, CheckoutCalendarData } from '@/base/routes/listsAndDates';
import type { ShippingMethodList } from '@/base/shipping';
import { DD_MM_YYYY_FORMAT, YYYY_MM_DD } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { listMethods } from '@/utils/shippingMethods';

/** What is told of the choice of a day in cart and checkout. */
export class CalendarReports {
  /**
   * "DD-MM-YYYY"; missing until a day is picked, and until then `methodsShown` reports nothing.
   */
  private pickedDay?: string;

  constructor(private readonly item: CartCalendarData | CheckoutCalendarData) {}

  opened = (): void => {
    const { events, about } = this.subject();
    events.deliveryDateScreen(about);
  };

  closed = (): void => {
    const { events, about } = this.subject();
    events.deliveryScreenClosed(about);
  };

  /**
   * A courier gift is reported at once, with its delivery method counted as unchanged.
   */
  dayPicked = (day: string): void => {
    this.pickedDay = day;
    // The event of other gifts waits for their methods.
    if (this.item.isCourier) this.tellDay(true);
  };

  /** The methods of a day have come, and the one of this name is proposed. */
  methodsShown = (name: string, list: ShippingMethodList): void => {
    if (!this.pickedDay) return;
    this.tellDay(name === this.item.deliveryDetails.shippingMethodName);
    const { events, about } = this.subject();
    const names = listMethods(list).map((method) => method.name);
    // The keys are spelt so.
    events.deliveryShippingViewed(about, {
      avialable_delivery_shipping_methods: names.join(', '),
      avialable_delivery_shipping_count: names.length,
    });
  };

  private tellDay(is_same_delivery_selected: boolean): void {
    const { events, about } = this.subject();
    // The gift has its day as "2027-05-15", the picked one is "15-05-2027"; without rewriting they
    // would never be equal.
    const ownDay = rewriteDate(this.item.selectedDate, YYYY_MM_DD, DD_MM_YYYY_FORMAT);
    events.deliveryDateSelected(about, {
      is_same_date_selected: this.pickedDay === ownDay,
      is_same_delivery_selected,
      is_same_slot_selected: true,
    });
  }

  /**
   * For the cart the picked day is put into a copy, so the item keeps its own day for later
   * comparisons. Checkout data goes out as it came.
   */
  private subject() {
    const { item, pickedDay } = this;
    if (item.from === 'CheckOut')
      return { events: CleverTapTracker.deliveryScreen, about: item.productDataCT };
    const { deliveryDetails } = item;
    const about = pickedDay
      ? { ...item, deliveryDetails: { ...deliveryDetails, deliveryDate: pickedDay } }
      : item;
    return { events: CleverTapTracker.cartScreen, about };
  }
}
