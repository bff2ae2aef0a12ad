/*
 * Handles what a shopper does with day, method and slot on the product page, as the host that the
 * day and slot views talk to. It reads the gift and the delivery from the app store, and reaches
 * sheets, blocks and reports through the page. A new day is requested by a dispatch whose answer
 * lands in the store; a chosen slot leads on to the next block. The calendar sheet being open
 * changes both the navigation and the report of a tap on sooner gifts.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { AppConstant } from '@/config/constants';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { isInternationalProduct } from '@/utils/productKinds';
import { sameDayListParams } from '@/utils/sameDayList';
import type { DeliveryHost } from '../daysAndSlots/deliveryHost';
import { chosenDelivery, earliestDay } from './pageFacts';
import type { PdpPage } from './pdpPage';

/** Day, method and slot on the page. */
export class DeliveryDays implements DeliveryHost {
  constructor(private readonly page: PdpPage) {}

  chooseDay = (day: string): void => {
    const { dayAskedFor, selectedDeliveryDate, failedLoads } = store.getState().pdp;
    // A day on its way counts before the selected one. With the 14th selected and the 15th
    // loading, a tap on the 15th does nothing and one on the 14th asks again. After a failed load
    // the same day can be tapped once more.
    const isThere = day === (dayAskedFor || selectedDeliveryDate) && !failedLoads.day;
    if (isThere) return;
    const { blocks, reports, state } = this.page;
    state.setState({ pressed: undefined });
    reports.dateChanged();
    // Its methods and slots open below it.
    blocks.show('days');
    store.dispatch(PdpAction.getShippingAndDateSlotTomorrow(day));
  };

  openCalendar = (): void => {
    const { pdp } = store.getState();
    const { productDetails: gift, pinCode, calenderList, sTimeSlotStart, sTimeSlotEnd } = pdp;
    const pageName = `delivery date:${gift?.catalogId}:${gift?.productName}`;
    const { shippingMethodName: method, shippingMethodPrice: price } = isInternationalProduct(gift)
      ? chosenDelivery(pdp)
      : {};
    // For a gift that is not international the method is undefined, so the tracker gets no extra
    // arguments. Otherwise a method Standard at 5 with a slot from 10 to 12 gives 'Standard:5' and
    // '10-12'.
    const chosen = method ? [`${method}:${price}`, `${sTimeSlotStart}-${sTimeSlotEnd}`] : [];
    AdobeAnalyticsTracker.productDeliveryDate(pageName, gift, pinCode, calenderList.length, ...chosen);
    this.page.sheets.open('calendar');
  };

  openShippingAbroad = (): void => {
    this.page.sheets.open('shippingAbroad');
    CleverTapTracker.pdp.deliveryPopupViewed(this.eventFacts());
  };

  shippingAbroadClosed = (): void => CleverTapTracker.pdp.deliveryPopupClosed(this.eventFacts());

  slotChosen = (): void => {
    const { blocks, say, state } = this.page;
    state.setState({ dateTimeErrorIntl: false, pressed: undefined });
    say('sucessToast', AppConstant.Date_time_slot_successfully_selected, true);
    // An empty list of options counts like a missing one and leads to the card.
    const isPersonal = store.getState().pdp.productDetails?.personalizedInfo?.personalizedOptions?.length;
    // The block folds up first.
    requestAnimationFrame(() => blocks.show(isPersonal ? 'personal' : 'card'));
  };

  noteNextDate = (days?: number): void => this.page.reports.noteNextDate(days);

  eventFacts = () => this.page.reports.giftWithDelivery();

  /**
   * Leads to gifts that arrive sooner, or at all: those of the category that the banner names. Whoever found no day in
   * the calendar is done with this gift: the list takes its place.
   */
  onSameDayClick = (productCategoryId: string): void => {
    // Tracked before the list is worked out, so a tap that leads nowhere is counted too, and while
    // the calendar is still the opened sheet.
    this.trackWantSameDayClickedForCT();
    const list = sameDayListParams(store.getState().pdp.locationDetailsList, productCategoryId);
    if (!list) return;
    const { navigation, sheets } = this.page;
    if (sheets.opened?.name === 'calendar') navigation.replace('GiftListScreen', list);
    else navigation.push('GiftListScreen', list);
  };

  trackWantSameDayClickedForCT = (): void => {
    const { pdp } = store.getState();
    CleverTapTracker.pdp.wantSameDayClicked({
      ...this.page.reports.commonData(),
      is_on_calendar: this.page.sheets.opened?.name === 'calendar',
      is_limited_catalogue: Boolean(pdp.blockedDates.displayCatalogContent),
      earliest_delivery_date: earliestDay(pdp),
    });
  };
}
