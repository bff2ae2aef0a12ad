import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { type ShippingMethod, type ShippingMethodList, shippingAmount, type TimeSlot } from '@/base/shipping';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import type { ListedMethod } from '@/utils/shippingMethods';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { CollapsedDaTimeSlot } from './CollapsedDaTimeSlot';
import { DaTimeSlot } from './DaTimeSlot';
import { slotsOnOffer } from './daySlotReports';
import type { OneOrMoreDays } from './dayTexts';
import type { DeliveryHost } from './deliveryHost';
import { ChosenSpecialDate } from './SpecialDates';
import { hoursFromNow, useSlotClock } from './slotHours';
import { costOf, listRows, type MethodRow } from './slotList';

interface SlotBlockProps {
  host: DeliveryHost;
  /** Shows the chosen day and leads to others. */
  dayRow: ReactNode;
  /** As the summary names it. */
  day: OneOrMoreDays;
  /** The chosen method with its price: nothing when that is not known. */
  methodText: (method: MethodRow) => string;
  /** What methods and slots take on most days: they have it before they come. */
  usualHeight?: number;
  /** Whether each tap is reported. */
  isReported?: boolean;
}

/** An order asks for the hours that a slot counted from now has at that moment. */
const useHoursOfOrder = (slot: TimeSlot | undefined) => {
  const dispatch = useAppDispatch();
  const { start = '', end = '' } = hoursFromNow(slot, useSlotClock()) ?? {};
  useEffect(() => {
    dispatch(PdpAction.setDynamicStartAndEndTime(start, end));
  }, [dispatch, start, end]);
};

/** The method that an order would ask for, at the price that it would name. */
const chosenMethod = (
  methods: ShippingMethodList | undefined,
  pdp: Pick<PdpState, 'sShipMethodId' | 'sShipMethodPrice'>,
) => {
  const method = listRows(methods).find(({ id }) => id === pdp.sShipMethodId);
  return method && { ...method, cost: method.cost && costOf(shippingAmount(pdp.sShipMethodPrice)) };
};

/** Hours that count from now are those of one day only. Everything else will probably be there on the next, too. */
const isOfAnyDay = (methods: Record<string, ShippingMethod>): boolean =>
  Object.values(methods).every(({ timeSlots }) => timeSlots?.[0]?.isDynamic !== 'Y');

const DayFailed = () => {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.day));
  const hasPrice = useAppSelector(({ pdp }) => pdp.productPrice !== undefined);
  if (!hasFailed) return null;
  if (hasPrice)
    return <ErrorMsgStrip msg="This day did not arrive. Please choose it again." style={styles.failed} />;
  return <LoadFailed part="The price of this day" onRetry={() => dispatch(PdpAction.loadOffer())} />;
};

/** Day, method and slot of a gift at home: all that there is to choose, and one row once everything is chosen. */
export const SlotBlock = ({
  host,
  dayRow,
  day,
  methodText,
  usualHeight,
  isReported = false,
}: SlotBlockProps) => {
  const dispatch = useAppDispatch();
  const [isFolded, setFolded] = useState(false);
  const chosenDay = useAppSelector(({ pdp }) => pdp.selectedDeliveryDate);
  const isDayComing = useAppSelector(({ pdp }) => pdp.dayAskedFor !== '');
  // Those of the first day have come with the days themselves.
  const known = useAppSelector(({ pdp: { calenderList, dayAskedFor, shipping_data } }) =>
    calenderList[0] === dayAskedFor ? shipping_data?.shippingDetails?.data : undefined,
  );
  const deliveryDay = useAppSelector(({ pdp }) => pdp.deliveryDay);
  const methods = useAppSelector(({ pdp }) => pdp.currentShippingData);
  const selectedPosition = useAppSelector(({ pdp }) => pdp.selectedPosition);
  const slotSelectedPosition = useAppSelector(({ pdp }) => pdp.slotSelectedPosition);
  const sShipMethodId = useAppSelector(({ pdp }) => pdp.sShipMethodId);
  const sShipMethodPrice = useAppSelector(({ pdp }) => pdp.sShipMethodPrice);
  const sTimeSlotId = useAppSelector(({ pdp }) => pdp.sTimeSlotId);

  const method = chosenMethod(methods, { sShipMethodId, sShipMethodPrice });
  const slot = sTimeSlotId ? method?.slots.find(({ timeSlotId }) => timeSlotId === sTimeSlotId) : undefined;
  useHoursOfOrder(slot);

  const keepChoice = (slotId?: string) => {
    dispatch(PdpAction.setSelectedDateAndTime(chosenDay, slotId));
    dispatch(PdpAction.getFrequentlyProducts());
  };

  const chooseMethod = (position: number, { name, price, slots }: ListedMethod) => {
    const [first] = slots;
    dispatch(PdpAction.setSelectedPosition(position, deliveryDay));
    keepChoice(first?.timeSlotId);
    if (!isReported) return;
    const facts = {
      ...host.eventFacts(),
      shippingMethodName: name,
      shippingMethodPrice: price,
      timeSlot: first && getTimeSlot12hr(first.startTime, first.endTime),
    };
    CleverTapTracker.pdp.deliveryShippingSelectedInd(facts);
    CleverTapTracker.pdp.deliverySlotsViewed(facts, slotsOnOffer(slots));
  };

  const chooseSlot = (index: number, { timeSlotId = '' }: TimeSlot) => {
    dispatch(PdpAction.setSelectedSlotPosition(index, timeSlotId));
    keepChoice(timeSlotId);
    if (isReported) CleverTapTracker.pdp.deliverySlotSelectedInd(host.eventFacts());
    setFolded(true);
    host.slotChosen();
  };

  if (isFolded && chosenDay && method && slot) {
    return (
      <View style={styles.block}>
        <CollapsedDaTimeSlot
          selectedDeliveryDate={day}
          timeSlot={slot}
          shippingMethodName={methodText(method)}
          onPressChangeDate={() => setFolded(false)}
        />
        <DayFailed />
        <ChosenSpecialDate />
      </View>
    );
  }
  return (
    <View style={styles.block}>
      {dayRow}
      <DayFailed />
      <ChosenSpecialDate />
      {(chosenDay !== '' || isDayComing) && (
        <View>
          {/* Those that are coming have their room already: nothing moves under a finger. */}
          <View aria-hidden={isDayComing} style={isDayComing && [styles.unseen, { minHeight: usualHeight }]}>
            <DaTimeSlot
              currentShippingData={isDayComing ? (known ?? methods?.filter(isOfAnyDay)) : methods}
              selectedPosition={selectedPosition}
              slotSelectedPosition={slotSelectedPosition}
              onShippingDeliveryPress={chooseMethod}
              onTimeSlotPres={chooseSlot}
            />
          </View>
          {isDayComing && (
            <ActivityIndicator
              color={Color.PRIMARY_GREEN}
              accessibilityLabel="Loading"
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  unseen: { opacity: 0, pointerEvents: 'none' },
  failed: { marginTop: 8 },
});
