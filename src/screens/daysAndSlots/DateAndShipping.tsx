/*
 * Joins the day strip and the method and slot block for one gift, feeding both from the product
 * page's store. Taps on a day and on the month go to the host; methods and slots are left to the
 * block.
 */
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { getMultiOrderDateRange } from '@/utils/deliveryDays';
import { priceText } from '@/utils/prices';
import { useFreeDays } from './calendar/useFreeDays';
import { DaDateSelection } from './DaDateSelection';
import type { DeliveryHost } from './deliveryHost';
import { SlotBlock } from './SlotBlock';
import type { MethodRow } from './slotList';

/** Height of their list. */
const THREE_METHODS = 224;

/**
 * Supplies the price wording for the block's summary. An unknown cost gives the bare name, a cost
 * of 49 gives the name, a dash and the price, and 0 gives the free delivery text without the name.
 */
const methodText = ({ name, cost }: MethodRow): string => {
  if (cost === undefined) return name;
  return cost === 0 ? String.Free_Delivery : `${name} - ${priceText(cost)}`;
};

/** For gifts that are brought by hand: the nearest days stand on the page. */
export const DateAndShipping = ({ host }: { host: DeliveryHost }) => {
  const days = useFreeDays();
  const gift = useAppSelector(({ pdp }) => pdp.productDetails);
  const chosen = useAppSelector(({ pdp }) => pdp.selectedDeliveryDate);
  // The strip prefers this day over the chosen one, so a tap is marked while its data is still
  // coming.
  const askedFor = useAppSelector(({ pdp }) => pdp.dayAskedFor);
  const isMultiOrderProduct = Boolean(gift?.isMultiOrderProduct);
  const picked = (day: string) => (isMultiOrderProduct ? getMultiOrderDateRange(gift, day) : day);
  return (
    <SlotBlock
      host={host}
      day={picked(chosen)}
      methodText={methodText}
      usualHeight={THREE_METHODS}
      isReported
      dayRow={
        <DaDateSelection
          calenderList={days}
          pickedDate={picked(askedFor || chosen)}
          isMultiOrderProduct={isMultiOrderProduct}
          onDateChange={host.chooseDay}
          showCalender={host.openCalendar}
        />
      }
    />
  );
};
