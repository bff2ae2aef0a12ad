/*
 * Shows the delivery days of a gift that goes abroad and, below them, the methods and slots of the
 * chosen day. The days live in the store: while the list is empty, DaysAbroad calls loadDays,
 * which asks the server and dispatches the result, and the filled list then replaces loader or
 * error. Picking a day is left to the host. While the store names a day asked for, a loader takes
 * the place of SlotsOfDay, which appears once a day is chosen and no other is awaited. Turns from
 * `takeTurn` keep late replies for another city or gift out of the store.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { latestOnly } from '@/base/latestOnly';
import { asList, asRecord, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { AppConstant } from '@/config/constants';
import { getDeliveryDates } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppDispatch, useAppSelector } from '@/store/store';
import { DaDateSelection } from '../DaDateSelection';
import { DaTimeSlot } from '../DaTimeSlot';
import type { DeliveryHost } from '../deliveryHost';

/** Puts the days on which the gift reaches the city where page and calendar find them, and tells whether they came. */
const loadDays = async (isWanted: () => boolean): Promise<boolean> => {
  // Gift and city are read from the store at the moment of the call, so a retry asks for the
  // present ones and not for those of an earlier render.
  const { productDetails: gift = {}, pinCode } = store.getState().pdp;
  const reply = await operations.getDeliveryDates(
    getDeliveryDates(gift.productId ?? '', pinCode, gift.countryGeoId ?? '', true, false),
  );
  // `false` stands for a failed request alone. A reply that says there are no days counts as an
  // arrival, so the user is not offered a retry for it.
  if (!isSuccess(reply)) return false;
  // Checked after the wait and before the store is touched: an outdated reply would put the days
  // of the former city under the new one. The returned value does not matter then, as askForDays
  // checks its turn again.
  if (!isWanted()) return true;
  const { isDatesAvailable, deliveryDates } = asRecord(reply.data);
  // The list in the store stays empty here, but the load ends as 'there', so the page draws the
  // date selection without days instead of loader or error. The missing days are reported once per
  // such reply.
  if (!isDatesAvailable) {
    const { CDP_PDP } = AppConstant;
    CleverTapTracker.cleverTapValidationCallForErrrMsg({
      page_name: CDP_PDP,
      page_type: CDP_PDP,
      validation_for: 'changeDeliveryDate',
    });
    return true;
  }
  // A list of days from the server starts without a choice: position -1 matches no index of a
  // method, and the day is cleared along with it.
  const calenderList = asList(deliveryDates).map(asText);
  store.dispatch(
    PdpAction.setShippingCalenderAndSelectedDeliveryDate({
      selectedPosition: -1,
      selectedDeliveryDate: '',
      calenderList,
    }),
  );
  return true;
};

/** Methods and slots of the chosen day. The first slot of a method is proposed. */
const SlotsOfDay = () => {
  const dispatch = useAppDispatch();
  const methods = useAppSelector(({ pdp }) => pdp.currentShippingData);
  const selectedPosition = useAppSelector(({ pdp }) => pdp.selectedPosition);
  const slotSelectedPosition = useAppSelector(({ pdp }) => pdp.slotSelectedPosition);
  const hasSlot = useAppSelector(({ pdp }) => pdp.sTimeSlotId !== '');

  // Used for a tap as well as for the proposal, so both take the same way through the store.
  const chooseMethod = (position: number) =>
    dispatch(PdpAction.getShippingDetailsForIntlNewFlow({ data: methods }, { selectedPosition: position }));
  // As an effect event it reads the present `selectedPosition` without being run again when that
  // changes. A slot that is already chosen is left alone.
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
  // Takes precedence over `chosen` in the date selection, so the tapped day is marked at once
  // while its methods are still on their way.
  const askedFor = useAppSelector(({ pdp }) => pdp.dayAskedFor);
  // One whose price alone is missing is asked for again below.
  const hasDayFailed = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.day && pdp.productPrice));
  const city = useAppSelector(({ pdp }) => pdp.pinCode);
  const giftId = useAppSelector(({ pdp }) => pdp.productDetails?.productId);
  // Matters only while the list is empty. Once there are days they are shown whatever this says.
  const [load, setLoad] = useState<'loading' | 'failed' | 'there'>('loading');
  // Passed as an initialiser, so `latestOnly` runs once and all loads of this component share one
  // sequence of turns.
  const [takeTurn] = useState(latestOnly);

  const askForDays = async () => {
    // The turn is taken before the wait. Any later turn, from a retry or from the effect's
    // cleanup, makes this check answer no.
    const isLatest = takeTurn();
    setLoad('loading');
    const areThere = await loadDays(isLatest);
    if (isLatest()) setLoad(areThere ? 'there' : 'failed');
  };
  const areMissing = days.length === 0;
  // Days that the store has already are used as they are, without a request.
  const loadMissing = useEffectEvent(() => {
    if (areMissing) askForDays();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each city and each size has days of its own
  useEffect(() => {
    // The cleanup takes a turn without loading, which outdates a running request when city or gift
    // changes or the page goes away. With two cities in quick succession, the reply for the first
    // is dropped and the second one's load decides what is shown.
    loadMissing();
    return () => void takeTurn();
  }, [areMissing, city, giftId, takeTurn]);

  if (areMissing && load === 'loading') return <LoaderCenter />;
  if (areMissing && load === 'failed') return <LoadFailed part="The delivery days" onRetry={askForDays} />;
  return (
    <>
      <DaDateSelection
        calenderList={days}
        pickedDate={askedFor || chosen}
        onDateChange={host.chooseDay}
        showCalender={host.openCalendar}
      />
      {hasDayFailed && (
        <ErrorMsgStrip msg="This day did not arrive. Please choose it again." style={styles.failed} />
      )}
      {askedFor !== '' && (
        <View style={styles.coming}>
          <LoaderCenter />
        </View>
      )}
      {chosen !== '' && !askedFor && <SlotsOfDay />}
    </>
  );
};

const styles = StyleSheet.create({
  // As high as two methods: little moves under a finger.
  coming: { height: 176 },
  failed: { marginTop: 8 },
});
