import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { LooseRecord } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { firstDays, getMultiOrderDateRange } from '@/utils/deliveryDays';
import { SurgeCalendar } from './SurgeCalendar';

interface CalendarSheetProps {
  /** The days on offer, "DD-MM-YYYY" each, earliest first. */
  calenderList: string[];
  /** Those of them that can be chosen. */
  enabledDates: string[];
  selectedDate: string;
  /** The days on which it costs more, and what is said of them. */
  surgePriceDetails?: LooseRecord;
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
  surgePriceDetails,
  gift,
  note,
  children,
  onDateChange,
}: CalendarSheetProps) => {
  const [picked, setPicked] = useState(selectedDate);
  const range = getMultiOrderDateRange(gift, picked);
  const possible = firstDays(gift, enabledDates);

  const pick = (day: string) => {
    if (!possible.includes(day)) {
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
      {possible.length ? (
        <SurgeCalendar
          days={calenderList}
          enabledDates={enabledDates}
          selectedDate={gift?.isMultiOrderProduct ? range : picked}
          surgePriceDetails={surgePriceDetails}
          onDateChange={pick}
        />
      ) : (
        <Text style={[textStyle.mGrey5, styles.none]}>
          No day is free for this gift at the moment. Please try another gift or another place.
        </Text>
      )}
      {children}
      {gift?.isMultiOrderProduct && possible.length > 0 && (
        <View style={styles.several}>
          <Text
            style={textStyle.sGrey6}
          >{`${String.MULTI_ORDER_PRODUCT} ${gift.multiOrderProductDetails?.noOfDays ?? 1} days.`}</Text>
          <ButtonVLR
            look="main"
            title={String.Save_and_Continue}
            disable={!possible.includes(picked)}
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
