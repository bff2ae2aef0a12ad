/*
 * Draws the delivery sheet for a gift abroad, one step at a time. It keeps no state of its own:
 * step, position, days, slot and the busy flag come from the store inside SlotSteps, and taps call
 * that object's methods, whose changes bring the next render. The methods themselves come as
 * props, because product page and cart load them differently. The same view therefore serves both,
 * and `chosenId` settles how the present method is marked.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import type { LooseRecord } from '@/base/records';
import type { ShippingMethodDetail } from '@/base/shipping';
import { shippingAmount } from '@/base/shipping';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { RadioMark } from '@/components/choices/RadioMark';
import { HtmlText } from '@/components/texts/HtmlText';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { costOf } from '../slotList';
import { DayStep } from './DayStep';
import { SheetTitle } from './SheetTitle';
import type { SlotSteps } from './slotSteps';

interface MethodRowProps {
  method: ShippingMethodDetail;
  isChosen: boolean;
  onPress: () => void;
}

const MethodRow = ({ method, isChosen, onPress }: MethodRowProps) => {
  // A method without a price shows none at all, which differs from a price of 0: that one is shown
  // as the word for free, in green. Hence the check for `undefined` and not for a falsy cost.
  const cost = method.price === undefined ? undefined : costOf(shippingAmount(method.price));
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress} style={pdpStyles.intlSlotCell}>
      <RadioMark isChosen={isChosen} />
      <View style={pdpStyles.intlDelText}>
        <Text style={textStyle.mPrimaryBlackBold}>{method.shippingMethodName}</Text>
        <HtmlText
          html={`<span style="font-size: 12px">Earliest Delivery: ${method.earliestDelivery ?? ''}</span>`}
        />
      </View>
      {cost !== undefined && (
        <Text style={[textStyle.mPrimaryBlackBold, pdpStyles.intlPrice, cost === 0 && styles.free]}>
          {cost === 0 ? String.Free : priceText(cost)}
        </Text>
      )}
    </Pressable>
  );
};

/**
 * `methods` and `hasFailed` together describe the load: no methods and no failure means waiting,
 * an empty list means that the city is not served.
 */
interface SlotStepsViewProps {
  steps: SlotSteps;
  /** Missing until they have come. */
  methods?: ShippingMethodDetail[];
  hasFailed: boolean;
  onRetry: () => void;
  /** The method that the gift has already. */
  chosenId?: string;
  /** Dearer days are marked for these. */
  surgePriceDetails?: LooseRecord;
}

/**
 * The order of the checks matters. After a failed first load `methods` is still missing, so asking
 * for it first would show the loader for ever and hide the retry.
 */
const Methods = ({ steps, methods, hasFailed, onRetry, chosenId }: SlotStepsViewProps) => {
  // Marks a row only when `chosenId` is undefined. As soon as the caller passes a string, rows are
  // compared by their id instead, and a tap does not move the mark. With three methods and
  // position 1, the second row is marked.
  const position = useStore(steps.store, (state) => state.position);
  if (hasFailed) return <LoadFailed part="The ways of delivery" onRetry={onRetry} />;
  if (!methods) return <LoaderCenter />;
  // Reached only with a list that did arrive, so the text is not shown during the wait.
  if (!methods.length)
    return <Text style={[textStyle.mGrey5, styles.none]}>This gift is not delivered to this city.</Text>;
  return (
    <View role="radiogroup" aria-label={String.Select_Shipping_Method} style={pdpStyles.intlDeliverySlot}>
      {methods.map((method, index) => (
        <MethodRow
          key={method.shippingMethodId}
          method={method}
          isChosen={chosenId === undefined ? index === position : method.shippingMethodId === chosenId}
          onPress={() => steps.chooseMethod(index, method)}
        />
      ))}
    </View>
  );
};

const Slots = ({ steps }: { steps: SlotSteps }) => {
  // The slots belong to the method held in the steps' store, not to the `methods` prop. If it has
  // no list, the group stays empty.
  const slots = useStore(steps.store, (state) => state.method.timeSlotsList);
  // An index into that same list, so it is meaningful only together with the method it was chosen
  // for.
  const chosen = useStore(steps.store, (state) => state.slotIndex);
  return (
    <View role="radiogroup" aria-label={String.Select_Delivery_Time_Slot} style={styles.slots}>
      {slots?.map((slot, index) => (
        <ChoiceRow
          key={slot.timeSlotId}
          text={getTimeSlot12hr(slot.startTime, slot.endTime)}
          isChosen={index === chosen}
          onPress={() => steps.chooseSlot(index, slot)}
          textStyle={textStyle.mPrimaryBlack}
        />
      ))}
    </View>
  );
};

/** The sheet's three steps: method, day and slot. */
export const SlotStepsView = (props: SlotStepsViewProps) => {
  const { steps, surgePriceDetails } = props;
  // Each value is selected separately, so this view renders again when one of these three changes
  // and not for every change in the steps' store.
  const step = useStore(steps.store, (state) => state.step);
  const isBusy = useStore(steps.store, (state) => state.isBusy);
  const days = useStore(steps.store, (state) => state.days);
  // Returns `leave` as the cleanup, so it runs when the sheet goes away or gets other steps, not
  // on mount. Like `chooseDay` and `back` further down, it is passed without its object and must
  // work without a `this` from the caller.
  useEffect(() => steps.leave, [steps]);
  return (
    <View style={[pdpStyles.shipPopUpStyle, styles.sheet]}>
      {step === 'method' && (
        <>
          <SheetTitle title={String.Select_Shipping_Method} />
          <Methods {...props} />
        </>
      )}
      {step === 'day' && (
        <DayStep
          days={days}
          surgePriceDetails={surgePriceDetails}
          onPick={steps.chooseDay}
          onBack={steps.back}
        />
      )}
      {step === 'slot' && (
        <>
          <SheetTitle title={String.Select_Delivery_Time_Slot} onBack={steps.back} />
          <Slots steps={steps} />
        </>
      )}
      <ProgressLoader isVisible={isBusy} />
    </View>
  );
};

/**
 * The minimum height keeps the sheet from collapsing to its title while the loader stands in for
 * the methods.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 280 },
  free: { color: Color.GREEN },
  none: { padding: 24, textAlign: 'center' },
  slots: { paddingVertical: 8 },
});
