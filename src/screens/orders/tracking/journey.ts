import { icons } from '@/assets/icons';
import { indiaTime, writeLabel } from '@/base/clockTime';
import { asText } from '@/base/records';
import { orderStatus, type StepName } from '@/utils/orderStatuses';
import type { SubOrderDetails } from './trackingRecord';

/** A slot's start or end on the 12-hour clock: "9:00AM"; "" at midnight. */
const getTimeRange = (time: unknown): string => {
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

interface JourneyStep {
  name: string;
  /** When it was reached, or is to be; "" when nobody knows. */
  date: string;
  isReached: boolean;
  picture: number;
}

interface Step {
  name?: string;
  date: string;
  pictures: [toCome: number, reached: number];
}

/** The steps of a sub-order from the confirmation to the door, in their order. */
export const journeyOf = (status: string, details: SubOrderDetails): JourneyStep[] => {
  const { deliveredDate } = details;
  const { step: present } = orderStatus(status);
  // "Shipped" and the like have no step of their own and take this one.
  const isOnTheWay = present === 'Out For Delivery' && status !== present;
  const isAtTheDoor = present === 'Delivered';
  const steps: Record<StepName, Step> = {
    Confirmed: {
      date: writeStep(details.orderDate),
      pictures: [icons.clipboardTick, icons.clipboardTickGreen],
    },
    'Gifting Partner Assigned': {
      date: writeStep(details.GiftingPartnerAssignedDate),
      pictures: [icons.shopGrey, icons.shopGreen],
    },
    Processing: {
      date: writeStep(details.processingStatusDate),
      pictures: [icons.boxOpenGrey, icons.boxOpenGreen],
    },
    'Out For Delivery': {
      name: isOnTheWay ? status : undefined,
      date: writeStep((isOnTheWay && deliveredDate) || details.OutForDeliveryStatusDate),
      pictures: [icons.truckFastGrey, icons.truckFastGreen],
    },
    Delivered: {
      name: isAtTheDoor ? status : 'Estimated Delivery',
      date: isAtTheDoor && deliveredDate ? writeStep(deliveredDate) : writeEstimate(details),
      pictures: [icons.boxTickGrey, icons.boxTickGreen],
    },
  };
  const position = Object.keys(steps).indexOf(present);
  return Object.entries(steps).map(([ownName, { name = ownName, date, pictures }], index) => {
    const isReached = index <= position;
    return { name, date, isReached, picture: pictures[isReached ? 1 : 0] };
  });
};
