import { asText } from '@/base/records';
import type { PdpState } from '@/store/pdp/state';
import { getDateInYYYYMMDD } from '@/utils/days';

/** Why the gift costs more on the chosen day; "" when it does not. */
export const surgeMessage = ({ surgePriceDetails, selectedDeliveryDate }: PdpState): string => {
  const chosen = getDateInYYYYMMDD(selectedDeliveryDate);
  const days = asText(surgePriceDetails?.eventDates).split(',');
  const isDearer = chosen !== undefined && days.some((day) => getDateInYYYYMMDD(day.trim()) === chosen);
  return isDearer ? asText(surgePriceDetails?.notificationMessage) : '';
};
