/*
 * Sums up the chosen day or days, the hours of the slot and the shipping method in a single row.
 * All of the choice comes in by props, and the button passes the wish to change it back to the
 * caller. The one thing that moves by itself is the clock, from which an extra line about the
 * arrival is worked out.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { TimeSlot } from '@/base/shipping';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square, tapRoom } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { daysText, type OneOrMoreDays } from './dayTexts';
import { hoursFromNow, useSlotClock } from './slotHours';

interface CollapsedDaTimeSlotProps {
  selectedDeliveryDate: OneOrMoreDays;
  timeSlot: TimeSlot;
  /** The method with its price. */
  shippingMethodName: string;
  onPressChangeDate: () => void;
}

/** All that was chosen about the delivery, in one row. */
export const CollapsedDaTimeSlot = ({
  selectedDeliveryDate,
  timeSlot,
  shippingMethodName,
  onPressChangeDate,
}: CollapsedDaTimeSlotProps) => {
  // The clock is a hook, so this call must stay unconditional at the top. When no hours result,
  // the arrival line is left out; otherwise they pass through the same 12-hour formatter as the
  // slot itself.
  const hours = hoursFromNow(timeSlot, useSlotClock());
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {String.Select_Date_Time_Slot}
      </Text>
      <View style={styles.row}>
        <Image source={icons.calendarDelivery} style={square(20)} />
        <View style={pdpStyles.infoContainer}>
          <Text style={textStyle.mPrimaryBlackMedium}>
            {`${daysText(selectedDeliveryDate)}, ${getTimeSlot12hr(timeSlot.startTime, timeSlot.endTime)}`}
          </Text>
          <Text style={[textStyle.sGrey5, styles.method]}>{shippingMethodName}</Text>
          {hours && (
            <Text style={[textStyle.sGrey5, styles.method]}>
              {`Ordered now it arrives ${getTimeSlot12hr(hours.start, hours.end)}`}
            </Text>
          )}
        </View>
        <Pressable role="button" onPress={onPressChangeDate} style={styles.change}>
          <Text style={textStyle.sPrimaryGreenMedium}>{String.change}</Text>
        </Pressable>
      </View>
    </View>
  );
};

/**
 * Shared styles are spread first, so values written after them win.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { ...row, ...outline(Color.GREY_3), padding: 12, borderRadius: 8 },
  change: { ...tapRoom, marginStart: -4 },
  method: { marginTop: 4 },
});
