import { type ClockTime, INVALID_DATE, writeTime } from '@/base/clockTime';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { nearDayText, shortDay } from '../daysAndSlots/dayTexts';
import type { MyCartData } from './records';

/** "09:00:00-13:00:00" or "09:00 - 13:00 Hrs" as "09:00 am - 01:00 pm"; "" when there are no hours to read. */
export const slotText = (slot = ''): string => {
  const [start, end] = slot.split('-').map((time) => time.trim());
  const text = getTimeSlot12hr(start, end);
  return text.includes(INVALID_DATE) ? '' : text;
};

/** The first and the last of several days: "18th Dec - 20th Dec" */
export const daysInARowText = ({ shippingDetails }: Pick<MyCartData, 'shippingDetails'>): string => {
  const { deliveryStartDate, deliveryEndDate } = shippingDetails?.deliveryDatesList ?? {};
  return [deliveryStartDate, deliveryEndDate]
    .flatMap((day) => (day?.fullDeliveryDate ? shortDay(day.fullDeliveryDate) : []))
    .join(' - ');
};

/** "Today", "Tomorrow" or "18th Dec". The server names no year: what does not fit this one stands as it came. */
const dayText = ({ deliveryDate = '' }: MyCartData, today: ClockTime): string => {
  const inThisYear = `${deliveryDate}, ${writeTime(today, 'YYYY')}`;
  const day = rewriteDate(inThisYear, 'ddd, MMM D, YYYY', DD_MM_YYYY_FORMAT);
  return day === INVALID_DATE ? deliveryDate : nearDayText(day, today);
};

/** When a group arrives: "Tomorrow, 09:00 am - 01:00 pm" */
export const arrivalText = (group: MyCartData, today: ClockTime): string => {
  const day = (group.items[0]?.isMultiOrderProduct && daysInARowText(group)) || dayText(group, today);
  return [day, slotText(group.deliveryTime)].filter(Boolean).join(', ');
};
