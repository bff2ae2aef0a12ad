import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import type { CartCalendarData, CheckoutCalendarData } from '@/base/routes/listsAndDates';
import type { ShippingMethodList, SlotChoice, TimeSlot } from '@/base/shipping';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { DD_MM_YYYY_FORMAT, YYYY_MM_DD } from '@/utils/dateFormats';
import { rewriteDate } from '@/utils/days';
import { type ListedMethod, listMethods, methodAt } from '@/utils/shippingMethods';
import { DaTimeSlot } from './DaTimeSlot';
import { DaySlotReports } from './daySlotReports';
import { DaySlots, type GiftOnDay } from './daySlots';

interface DaDeliveryDateAndTimeSlotProps {
  /** What cart or checkout opened the calendar with: its present choice is marked, and events tell of it. */
  item: CartCalendarData | CheckoutCalendarData;
  /** The day shown, "DD-MM-YYYY". */
  selectedDate: string;
  /** The slot that was tapped; nothing once another day or method was chosen and its slot is still to come. */
  getTimeSlotData: (choice: SlotChoice | undefined) => void;
  /** The methods of a day have come, and the one of this name is marked. */
  getShippingMethodName?: (name: string, methods: ShippingMethodList) => void;
}

/** Methods and slots of one gift of cart or checkout on one day. */
export const DaDeliveryDateAndTimeSlot = ({
  item,
  selectedDate,
  getTimeSlotData,
  getShippingMethodName,
}: DaDeliveryDateAndTimeSlotProps) => {
  const [slots] = useState(() => new DaySlots());
  const [reports] = useState(() => new DaySlotReports(item));
  const ownDay = rewriteDate(item.selectedDate, YYYY_MM_DD, DD_MM_YYYY_FORMAT);
  const { isLoading, hasFailed, methods, selectedPosition, slotSelectedPosition } = useStore(slots.store);

  /** On the gift's own day its present method and slot are marked, as far as they are still on offer. */
  const markPresent = (data: ShippingMethodList) => {
    const { shippingMethodId, timeSlotId } = item.deliveryDetails;
    const method = listMethods(data).find(({ id }) => id === shippingMethodId);
    if (!method) return;
    slots.chooseMethod(
      method.position,
      method.slots.findIndex((slot) => slot.timeSlotId === timeSlotId),
    );
  };

  const load = async () => {
    getTimeSlotData(undefined);
    const { productId, pinCode, countryGeoId, productPrimaryCategoryId } = item;
    const gift: GiftOnDay = { productId, pinCode, countryGeoId, productPrimaryCategoryId, selectedDate };
    const { data } = (await slots.load(gift)) ?? {};
    if (!data) return;
    const proposed = methodAt(data, slots.store.getState().selectedPosition);
    if (selectedDate === ownDay) markPresent(data);
    getShippingMethodName?.(proposed?.name ?? '', data);
  };
  const loadDay = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has methods of its own
  useEffect(() => {
    loadDay();
  }, [selectedDate]);

  const chooseMethod = (position: number, method: ListedMethod) => {
    slots.chooseMethod(position);
    getTimeSlotData(undefined);
    reports.methodChosen(method, selectedDate);
  };
  const chooseSlot = (index: number, slot: TimeSlot) => {
    slots.chooseSlot(index);
    const choice = slots.getChoice();
    if (choice) reports.slotChosen(choice, slot);
    getTimeSlotData(choice);
  };

  if (hasFailed) return <LoadFailed part="The time slots" onRetry={load} />;
  return (
    <>
      <ProgressLoader isVisible={isLoading} />
      {methods && (
        <DaTimeSlot
          currentShippingData={methods}
          selectedPosition={selectedPosition}
          slotSelectedPosition={slotSelectedPosition}
          onShippingDeliveryPress={chooseMethod}
          onTimeSlotPres={chooseSlot}
        />
      )}
    </>
  );
};
