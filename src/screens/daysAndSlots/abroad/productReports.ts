/*
 * Reports the steps of the delivery sheet when it is opened for the gift of the product page. Each
 * callback builds its event from the taps so far and from fresh facts of the host, and keeps
 * nothing for the next one. When the days appear, web analytics get a page report and the host
 * gets the distance to the next available date; the other callbacks go to CleverTap.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asText } from '@/base/records';
import { type ShippingMethodDetail, shippingAmount } from '@/base/shipping';
import store from '@/store/store';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { slotsOnOffer } from '../daySlotReports';
import type { DeliveryHost } from '../deliveryHost';
import type { SlotReports, Taps } from './slotSteps';

/**
 * The earliest delivery comes as markup for the sheet, but events want bare words:
 * "<b>Tomorrow</b>" becomes "Tomorrow". Entities such as `&amp;` are left as they are.
 */
const plainText = (html: string | undefined): string => asText(html).replace(/<[^>]*>/g, '');

/** The day's page as web analytics know it. */
const reportDays = ({ method, days }: Taps): void => {
  // Read when the days are shown, so gift and city are the present ones.
  const { productDetails: gift, productDetailsMain: main, pinCode } = store.getState().pdp;
  // Of the method's slots only the first is reported, as start and end joined by a hyphen.
  const [first] = method.timeSlotsList ?? [];
  AdobeAnalyticsTracker.productDeliveryDate(
    `delivery date:${main?.catalogId}:${main?.productName}`,
    gift,
    pinCode,
    `${days.length}`,
    `${method.shippingMethodName}:${shippingAmount(method.price)}`,
    `${first?.startTime}-${first?.endTime}`,
  );
};

/** What the product page tells while a slot abroad is chosen. */
export const productReports = (host: Pick<DeliveryHost, 'noteNextDate' | 'eventFacts'>): SlotReports => {
  // Calls `eventFacts` for each event instead of once, so changes on the page in between are
  // included.
  const aboutMethod = (method: ShippingMethodDetail) => ({
    ...host.eventFacts(),
    earliest_delivery_date: plainText(method.earliestDelivery),
  });
  const aboutDay = ({ day, shippingEvents }: Taps) => ({
    ...host.eventFacts(),
    selectedDeliveryDate: day,
    shippingEvents,
  });
  const { pdp } = CleverTapTracker;
  return {
    methodTapped: (method) =>
      pdp.deliveryShippingSelected(
        aboutMethod(method),
        method.shippingMethodName,
        shippingAmount(method.price),
      ),
    daysShown: (taps) => {
      reportDays(taps);
      host.noteNextDate(taps.shippingEvents.nextAvailableDateDiff);
    },
    dayTapped: (taps) => {
      // One object for both events, so the chosen day and the slots seen for it are told with
      // identical facts.
      const facts = {
        ...aboutDay(taps),
        shippingMethodName: taps.method.shippingMethodName,
        shippingMethodPrice: shippingAmount(taps.method.price),
      };
      pdp.deliveryDateSelected(facts);
      pdp.deliverySlotsViewed(facts, slotsOnOffer(taps.method.timeSlotsList ?? []));
    },
    // Both sets spread the host's facts, and the second could overwrite the earliest delivery set
    // by the first. That is why it is written once more at the end.
    slotTapped: (taps, { startTime, endTime }) =>
      pdp.deliverySlotSelected(
        {
          ...aboutMethod(taps.method),
          ...aboutDay(taps),
          earliest_delivery_date: plainText(taps.method.earliestDelivery),
        },
        taps.method.shippingMethodName,
        shippingAmount(taps.method.price),
        getTimeSlot12hr(startTime, endTime),
      ),
  };
};
