import { indiaTime, writeLabel } from '@/base/clockTime';
import { getFormatedTimeSlot } from '@/utils/slotTimes';
import type { OrderedDelivery } from './orderDetail';

/** Flat and locality have fields of their own only while the address form asks for them. */
const getAddress = (recipient: OrderedDelivery['recipientInfo'], hasFlatAndLocality: boolean): string =>
  [
    recipient.doorBellName && `Doorbell Name-${recipient.doorBellName}`,
    recipient.houseNo,
    hasFlatAndLocality && recipient.flatHouseNo,
    recipient.address1,
    recipient.address2,
    hasFlatAndLocality && recipient.areaLocality,
    recipient.landmark,
  ]
    .filter(Boolean)
    .join(', ');

/** Where the gift goes, below the name of who gets it; "" for one that needs no place. */
export const writePlace = (delivery: OrderedDelivery, hasFlatAndLocality: boolean): string => {
  const { isDigital, recipientInfo } = delivery;
  const { recipientName, city, postalCode, countryGeoName } = recipientInfo;
  const isAbroad = !['', 'India'].includes(countryGeoName);
  const cityLine = isAbroad ? city : `${city} ${postalCode}`;
  if (!isDigital) return `${getAddress(recipientInfo, hasFlatAndLocality)}, ${cityLine}`;
  return city === '_NA_' ? '' : `${recipientName},${city}`;
};

/** The day in India, where the gifts are brought, whatever the day is where the shopper is. */
export const writeWhen = ({ shippingInfo }: OrderedDelivery): string => {
  const { estimatedDeliveryDate, startTime, endTime } = shippingInfo;
  const day = estimatedDeliveryDate ? writeLabel(indiaTime(estimatedDeliveryDate), 'DD MMM YY') : '';
  const [start, end] = [startTime, endTime].map(getFormatedTimeSlot);
  return day && start && end ? `${day}, ${start} - ${end}` : day;
};
