/*
 * Finds other days for a gift in the cart and brings the ways of choosing one into a single shape,
 * `CartDateSlotChange`. `findDays` asks the server for the days on offer and adds them to the
 * item. A choice is then converted by `fromCalendar`, `fromAbroad` or `fromCourierDay`; the first
 * two only rearrange what they are given, while the last has to ask for the day's methods.
 */
import type { Amount } from '@/base/product';
import { asList, asRecord, asText } from '@/base/records';
import type { CartCalendarData } from '@/base/routes/listsAndDates';
import { isSuccess } from '@/base/serverResponse';
import type { IntlChoice, SlotChoice } from '@/base/shipping';
import { showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import type { DeliveryChange } from '@/network/forms/cartItem';
import { getDeliveryDates } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { getDateInYYYYMMDD } from '@/utils/days';
import { type GiftAtPlace, methodsOn } from '@/utils/offerOnDay';
import { isCourierCategory, isInternationalCategory } from '@/utils/productKinds';
import { methodAt } from '@/utils/shippingMethods';
import { slotTimes24 } from '@/utils/slotTimes';

// Another day for a gift that is in the cart already: what cart and checkout share.

/** Another day, method and slot for a gift and all that goes with it. */
export interface CartDateSlotChange extends DeliveryChange {
  /**
   * Day, method, price and slot belong together: a change of one without the others would describe
   * an offer that was never made.
   */
  deliveryDateId: string;
  shippingMethodName: string;
  shippingPrice: Amount;
  /** "09:00 - 13:00" */
  timeSlot: string;
}

/**
 * Several days are joined into one text with commas between them; for a gift without such a range
 * the list stays undefined.
 */
export const fromCalendar = (choice: SlotChoice): CartDateSlotChange => ({
  deliveryDateId: choice.selectedDate,
  shippingMethodId: choice.shippingMethodKey,
  shippingMethodName: choice.shippingMethodName,
  shippingPrice: choice.shippingPrice,
  timeSlotId: choice.selectedTimeSlotId,
  timeSlot: choice.selectedTimeSlot,
  deliveryDatesList: choice.multiOrderDateRange?.join(','),
});

export const fromAbroad = ({ selectedDate, intlShipping }: IntlChoice, slotIndex = 0): CartDateSlotChange => {
  // An index beyond the list gives no slot, and the change then has no `timeSlotId`; the method
  // and its price are kept.
  const slot = intlShipping.timeSlotsList[slotIndex];
  return {
    deliveryDateId: selectedDate,
    shippingMethodId: intlShipping.shippingMethodId,
    shippingMethodName: intlShipping.shippingMethodName ?? '',
    shippingPrice: intlShipping.price,
    timeSlotId: slot?.timeSlotId,
    timeSlot: slotTimes24(slot),
  };
};

/** A courier comes at any hour of a day, so only the day is asked for. */
export const fromCourierDay = async (
  day: string,
  item: GiftAtPlace,
): Promise<CartDateSlotChange | undefined> => {
  // Takes the first method and its first slot without asking the shopper, for which position 0 is
  // fixed here.
  const method = methodAt((await methodsOn(day, item))?.data, 0);
  const slot = method?.slots[0];
  // Covers a failed request, a day without methods and a method without slots alike, so callers
  // have to handle undefined.
  if (!method || !slot) return undefined;
  return {
    deliveryDateId: day,
    shippingMethodId: method.id,
    shippingMethodName: method.name,
    shippingPrice: method.price,
    timeSlotId: slot.timeSlotId,
    timeSlot: slotTimes24(slot),
  };
};

type DatedItem = Pick<
  CartCalendarData,
  'productId' | 'pinCode' | 'countryGeoId' | 'productPrimaryCategoryId'
>;

interface PageOfItem {
  navigation: ScreenNavigation;
  /**
   * Must hand on what the work gives, since the reply is read from its result.
   */
  whileLoading<Value>(work: () => Promise<Value>): Promise<Value>;
}

/**
 * The item with the days on offer, for the calendar. Nothing when there are none, which the shopper is told, or when they
 * have left the page.
 */
export const findDays = async (page: PageOfItem, item: DatedItem) => {
  const { productId, pinCode, countryGeoId, productPrimaryCategoryId } = item;
  const isInternational = isInternationalCategory(productPrimaryCategoryId);
  const reply = await page.whileLoading(() =>
    operations.getDeliveryDates(
      getDeliveryDates(productId, pinCode, countryGeoId, isInternational, !isInternational),
    ),
  );
  // Looked at after the wait and before the toast, so that a shopper who has gone on is not told
  // about a page they left.
  if (!page.navigation.isFocused()) return undefined;
  const { isDatesAvailable, deliveryDates } = asRecord(reply.data);
  // A successful reply can still say that there are no days, so both are checked, and both end in
  // the same toast.
  if (!isSuccess(reply) || !isDatesAvailable) {
    showToast({ type: 'infoToast', text1: AppConstant.TryAfterSomeTime });
    return undefined;
  }
  // The reply is unchecked data, so it is turned into a list of texts first. The first and last
  // entries become start and end without sorting: the order in which the server sends the days
  // decides the range.
  const calenderList = asList(deliveryDates).map(asText);
  return {
    ...item,
    isCourier: isCourierCategory(productPrimaryCategoryId),
    isInternational,
    calenderList,
    startDate: getDateInYYYYMMDD(calenderList[0]) ?? '',
    endDate: getDateInYYYYMMDD(calenderList.at(-1)) ?? '',
    shippingEvents: asRecord(reply.shippingEvents),
  };
};

/**
 * Derived from the function, so a field added to its result appears here by itself; undefined is
 * taken out because callers have ruled it out by then.
 */
export type ItemDays = NonNullable<Awaited<ReturnType<typeof findDays>>>;
