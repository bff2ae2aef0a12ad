import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { getMultiOrderDateRange } from '../dayRange';
import { CalendarPicker } from './CalendarPicker';
import { readDay } from './months';

interface CalendarSheetProps {
  /** The days on offer, "DD-MM-YYYY" each, earliest first. */
  calenderList: string[];
  /** Those of them that can be chosen. */
  enabledDates: string[];
  selectedDate: string;
  /** On these days it costs more. */
  eventDates?: string[];
  /** Tells whether the gift comes on several days. */
  gift?: Parameters<typeof getMultiOrderDateRange>[0];
  /** What one should know before choosing. */
  note?: ReactNode;
  /** Another way, below the month. */
  children?: ReactNode;
  /** A day was chosen: the first one of a gift that comes on several, once that is confirmed. */
  onDateChange: (day: string) => void;
}

/** The month in which the day of a delivery is chosen: a sheet over the gift, the cart or the checkout. */
export const CalendarSheet = ({
  calenderList,
  enabledDates,
  selectedDate,
  eventDates,
  gift,
  note,
  children,
  onDateChange,
}: CalendarSheetProps) => {
  const [picked, setPicked] = useState(selectedDate);
  const range = getMultiOrderDateRange(gift, picked);
  const lastDay = readDay(calenderList.at(-1));

  const pick = (day: string) => {
    const lastOfRange = getMultiOrderDateRange(gift, day).at(-1);
    if (lastOfRange && readDay(lastOfRange) > lastDay) {
      showAlert(String.Delivery_not_available);
      return;
    }
    setPicked(day);
    if (!gift?.isMultiOrderProduct) onDateChange(day);
  };

  return (
    <View style={styles.sheet}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {String.Select_a_Date}
      </Text>
      <Divider />
      {note}
      {enabledDates.length ? (
        <CalendarPicker
          isFromDACalender
          selectedDate={gift?.isMultiOrderProduct ? range : picked}
          minDate={readDay(calenderList[0])}
          maxDate={lastDay}
          enabledDates={enabledDates}
          eventDates={eventDates}
          onDateChange={pick}
        />
      ) : (
        <Text style={[textStyle.mGrey5, styles.none]}>
          No day is free for this gift at the moment. Please try another gift or another place.
        </Text>
      )}
      {children}
      {gift?.isMultiOrderProduct && enabledDates.length > 0 && (
        <View style={styles.several}>
          <Text
            style={textStyle.sGrey6}
          >{`${String.MULTI_ORDER_PRODUCT} ${gift.multiOrderProductDetails?.noOfDays ?? 1} days.`}</Text>
          <ButtonVLR
            look="main"
            title={String.Save_and_Continue}
            disable={!picked}
            onPress={() => onDateChange(picked)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { ...topCorners(16), paddingBottom: 16, backgroundColor: Color.WHITE },
  title: { padding: 16 },
  none: { paddingHorizontal: 24, paddingVertical: 48, textAlign: 'center' },
  several: { rowGap: 16, paddingTop: 8, paddingHorizontal: 16 },
});
