import { useEffect, useEffectEvent } from 'react';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { asList, asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { getDeliveryDates } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppDispatch, useAppSelector } from '@/store/store';
import { DaDateSelection } from '../DaDateSelection';
import { DaTimeSlot } from '../DaTimeSlot';
import type { DeliveryHost } from '../deliveryHost';

/** Puts the days on which the gift reaches the city where page and calendar find them. */
const loadDays = async (): Promise<void> => {
  const { productDetails: gift = {}, pinCode } = store.getState().pdp;
  const reply = await operations.getDeliveryDates(
    getDeliveryDates(gift.productId ?? '', pinCode, gift.countryGeoId ?? '', true, false),
  );
  const { isDatesAvailable, deliveryDates } = asRecord(reply.data);
  const now = store.getState().pdp;
  const isOutdated = now.productDetails !== gift || now.pinCode !== pinCode || now.selectedDeliveryDate;
  if (isOutdated || !isSuccess(reply)) return;
  if (!isDatesAvailable) {
    const { CDP_PDP } = AppConstant;
    CleverTapTracker.cleverTapValidationCallForErrrMsg({
      page_name: CDP_PDP,
      page_type: CDP_PDP,
      validation_for: 'changeDeliveryDate',
    });
    return;
  }
  const calenderList = asList(deliveryDates).map(asText);
  store.dispatch(
    PdpAction.setShippingCalenderAndSelectedDeliveryDate({
      selectedPosition: -1,
      selectedDeliveryDate: '',
      calenderList,
    }),
  );
};

/** Methods and slots of the chosen day. The first slot of a method is proposed. */
const SlotsOfDay = () => {
  const dispatch = useAppDispatch();
  const methods = useAppSelector(({ pdp }) => pdp.currentShippingData);
  const selectedPosition = useAppSelector(({ pdp }) => pdp.selectedPosition);
  const slotSelectedPosition = useAppSelector(({ pdp }) => pdp.slotSelectedPosition);
  const hasSlot = useAppSelector(({ pdp }) => pdp.sTimeSlotId !== '');

  const chooseMethod = (position: number) =>
    dispatch(PdpAction.getShippingDetailsForIntlNewFlow({ data: methods }, { selectedPosition: position }));
  const propose = useEffectEvent(() => {
    if (!hasSlot) chooseMethod(selectedPosition);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day comes with methods of its own
  useEffect(() => propose(), [methods, hasSlot]);

  return (
    <DaTimeSlot
      currentShippingData={methods}
      selectedPosition={selectedPosition}
      slotSelectedPosition={slotSelectedPosition}
      onShippingDeliveryPress={chooseMethod}
      onTimeSlotPres={(index, { timeSlotId = '' }) =>
        dispatch(
          PdpAction.selectTimeSlotDetailsForIntlNewFlow({
            slotSelectedPosition: index,
            selectedTimeSlotId: timeSlotId,
          }),
        )
      }
    />
  );
};

/** Days and slots abroad on the page itself, while `intlShippingMethodOldflow` says so. */
export const DaysAbroad = ({ host }: { host: DeliveryHost }) => {
  const days = useAppSelector(({ pdp }) => pdp.calenderList);
  const chosen = useAppSelector(({ pdp }) => pdp.selectedDeliveryDate);
  const askedFor = useAppSelector(({ pdp }) => pdp.dayAskedFor);
  const city = useAppSelector(({ pdp }) => pdp.pinCode);
  const loadOnce = useEffectEvent(() => {
    if (!days.length) loadDays();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each city has days of its own
  useEffect(() => loadOnce(), [city]);
  return (
    <>
      <DaDateSelection
        calenderList={days}
        pickedDate={askedFor || chosen}
        onDateChange={host.chooseDay}
        showCalender={host.openCalendar}
      />
      {chosen !== '' && !askedFor && <SlotsOfDay />}
    </>
  );
};
