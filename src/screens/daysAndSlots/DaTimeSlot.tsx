/*
 * Shows the delivery methods of one day beside the slots of the chosen method. The list is turned
 * into rows, the row at the selected position supplies the slots, and both columns mark their
 * choice by position. Nothing is remembered here: taps go to the caller, which passes new
 * positions back. An empty list is replaced by a message, whereas a list that is still undefined
 * keeps the frame with its title.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { slotText, useSlotClock } from './slotHours';
import { listRows, type MethodRow, type SlotListProps } from './slotList';

interface MethodProps {
  method: MethodRow;
  isChosen: boolean;
  /** It has the whole column. */
  isOnly: boolean;
  /**
   * Takes no arguments, since the caller has already bound the position and the row.
   */
  onPress: () => void;
}

/**
 * The indicator of a method that is not chosen stays in the layout with opacity 0, so the texts do
 * not shift sideways when the choice moves. A cost of 0 reads as free, while an undefined cost
 * leaves out the price line altogether.
 */
const Method = ({ method: { name, cost }, isChosen, isOnly, onPress }: MethodProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [
      pdpStyles.deliveryTypeView,
      styles.method,
      isOnly && styles.onlyMethod,
      (isChosen || pressed) && styles.chosenMethod,
    ]}
  >
    <View style={[pdpStyles.activeIndicator, !isChosen && styles.hidden]} />
    <View style={styles.methodTexts}>
      <Text style={isChosen ? textStyle.mPrimaryBlackBold : textStyle.mPrimaryBlack}>{name}</Text>
      {cost !== undefined && (
        <Text style={textStyle.sGrey5}>{cost === 0 ? String.Free : priceText(cost, ' ')}</Text>
      )}
    </View>
  </Pressable>
);

interface DaTimeSlotProps extends SlotListProps {
  /**
   * Colours the frame around both columns red; it adds no text.
   */
  timeSlotError?: boolean;
}

/** The methods of a day on the left, the slots of the chosen one on the right. */
export const DaTimeSlot = ({
  currentShippingData,
  selectedPosition,
  slotSelectedPosition,
  onShippingDeliveryPress,
  onTimeSlotPres,
  timeSlotError = false,
}: DaTimeSlotProps) => {
  // This hook has to stay above the early return below, because React needs the same hooks in the
  // same order on each render.
  const now = useSlotClock();
  // Just an empty list means that nothing can be delivered. With undefined the comparison is false
  // and the frame is drawn.
  if (currentShippingData?.length === 0) {
    return (
      <View style={pdpStyles.DaTimeSlotContainer}>
        <ErrorMsgStrip msg="Nothing can be delivered on this day. Please choose another one." />
      </View>
    );
  }
  const methods = listRows(currentShippingData);
  // Looks the method up by its position field, not by its index among the rows, so the two may
  // differ. If no row has the position, as with nothing chosen yet, the right column shows its
  // caption and no slots. Should two rows share a position, the last one supplies the slots.
  const slots = methods.findLast(({ position }) => position === selectedPosition)?.slots ?? [];
  return (
    <View style={pdpStyles.DaTimeSlotContainer}>
      <Text
        role="heading"
        style={[textStyle.lPrimaryBlackBold, pdpStyles.DaTimeSlotContainerTitle, styles.title]}
      >
        {' Time Slot'}
      </Text>
      <View style={[pdpStyles.daTimeslotSubContainer, timeSlotError && styles.missing]}>
        <View role="radiogroup" aria-label="Way of delivery" style={styles.methods}>
          {methods.map((method) => (
            <Method
              key={method.id}
              method={method}
              isChosen={method.position === selectedPosition}
              isOnly={methods.length === 1}
              onPress={() => onShippingDeliveryPress(method.position, method)}
            />
          ))}
        </View>
        <View style={pdpStyles.divider} />
        <View role="radiogroup" aria-label="Time slot" style={styles.slots}>
          <Text style={[textStyle.xsGrey5Medium, styles.caption]}>SELECT AN OPTION</Text>
          {slots.map((slot, index) => (
            <ChoiceRow
              key={slot.timeSlotId}
              text={slotText(slot, now)}
              isChosen={index === slotSelectedPosition}
              onPress={() => onTimeSlotPres(index, slot)}
              textStyle={textStyle.mPrimaryBlack}
              style={styles.slot}
            />
          ))}
        </View>
      </View>
    </View>
  );
};

/**
 * The column widths can add up to more than the row: 45% and 60% make 105%. The slots have
 * flexShrink 0, so the methods column gives up the excess.
 */
const styles = StyleSheet.create({
  // Its text begins with a blank.
  title: { marginStart: -4 },
  missing: { borderColor: Color.ALERT_RED },
  // On a narrow phone they make room for the hours, which stay in one line.
  methods: { flexShrink: 1, width: '45%' },
  slots: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', maxWidth: '60%' },
  method: { columnGap: 10 },
  onlyMethod: { flexGrow: 1 },
  methodTexts: { flex: 1, rowGap: 2, paddingVertical: 8 },
  chosenMethod: { backgroundColor: Color.GREY_1 },
  hidden: { opacity: 0 },
  caption: { paddingTop: 12, paddingHorizontal: 12 },
  slot: { columnGap: 6, minHeight: 44, paddingHorizontal: 10 },
});
