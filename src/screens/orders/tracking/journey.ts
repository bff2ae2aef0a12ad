import { indiaTime, writeLabel } from '@/base/clockTime';
import { asText } from '@/base/records';
import type { SubOrderDetails } from './trackingRecord';

/** A slot's start or end on the 12-hour clock: "9:00AM"; "" at midnight. */
export const getTimeRange = (time: unknown): string => {
  const [, hours, minutes] = /^(\d+):(\d+)/.exec(asText(time)) ?? [];
  const hour = Number(hours) % 24;
  return hour ? `${hour % 12 || 12}:${minutes}${hour < 12 ? 'AM' : 'PM'}` : '';
};

/** Days and times as India's clocks show them, where the gifts are brought. */
const writeStep = (instant: number | undefined): string =>
  writeLabel(indiaTime(instant), "DD MMM 'YY, hh:mm A");

const writeEstimate = ({ deliveryDetails }: SubOrderDetails): string => {
  const { estimatedDeliveryDate, deliveryStartTime, deliveryEndTime } = deliveryDetails;
  const day = writeLabel(indiaTime(estimatedDeliveryDate), "DD MMM 'YY");
  const [start, end] = [getTimeRange(deliveryStartTime), getTimeRange(deliveryEndTime)];
  return day && start && end ? `${start} - ${end}, ${day}` : day;
};

const ON_THE_WAY = ['Dispatched', 'Ready to be Shipped', 'Shipped'];
const AT_THE_DOOR = ['Delivery Attempted', 'Delivered'];

export interface JourneyStep {
  name: string;
  /** When it was reached, or is to be; "" when nobody knows. */
  date: string;
  isReached: boolean;
}

/** The five steps of a sub-order from the confirmation to the door. A status that is none of them has reached none. */
export const journeyOf = (status: string, details: SubOrderDetails): JourneyStep[] => {
  const { deliveredDate } = details;
  const isOnTheWay = ON_THE_WAY.includes(status);
  const isAtTheDoor = AT_THE_DOOR.includes(status);
  const steps = [
    { name: 'Confirmed', date: writeStep(details.orderDate) },
    { name: 'Gifting Partner Assigned', date: writeStep(details.GiftingPartnerAssignedDate) },
    { name: 'Processing', date: writeStep(details.processingStatusDate) },
    {
      name: isOnTheWay ? status : 'Out For Delivery',
      date: writeStep((isOnTheWay && deliveredDate) || details.OutForDeliveryStatusDate),
    },
    {
      name: isAtTheDoor ? status : 'Estimated Delivery',
      date: isAtTheDoor && deliveredDate ? writeStep(deliveredDate) : writeEstimate(details),
    },
  ];
  const position = steps.findIndex(({ name }) => name === status);
  return steps.map((step, index) => ({ ...step, isReached: index <= position }));
};
