import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ClockTime } from '@/base/clockTime';
import { asText, type LooseRecord } from '@/base/records';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { OneOrMoreDays } from '../dayTexts';
import { CalendarPicker } from './CalendarPicker';
import { monthOf, readDay } from './months';

interface SurgeCalendarProps {
  /** The days on offer, "DD-MM-YYYY" each, earliest first. */
  days: string[];
  /** Those of them that can be chosen; all where nothing else is said. */
  enabledDates?: string[];
  selectedDate: OneOrMoreDays;
  /** The days on which the gift costs more, and what is said of them. */
  surgePriceDetails?: LooseRecord;
  onDateChange: (day: string) => void;
}

/** The month with a line on its dearer days while it has some. */
export const SurgeCalendar = ({
  days,
  enabledDates = days,
  selectedDate,
  surgePriceDetails = {},
  onDateChange,
}: SurgeCalendarProps) => {
  const firstDay = readDay(days[0]);
  /** The line is about the rest of the first month, then about the whole of each other. */
  const [since, setSince] = useState<ClockTime>(() => readDay([selectedDate].flat()[0]) || firstDay);
  // They come as one text.
  const dearer = asText(surgePriceDetails.eventDates).split(',');
  const hasDearerDay = dearer.map(readDay).some((day) => day >= since && monthOf(day) === monthOf(since));
  const legend = asText(surgePriceDetails.legendMessage);
  return (
    <>
      <CalendarPicker
        isFromDACalender
        selectedDate={selectedDate}
        minDate={firstDay}
        maxDate={readDay(days.at(-1))}
        enabledDates={enabledDates}
        eventDates={dearer}
        onDateChange={onDateChange}
        onMonthChange={setSince}
      />
      {hasDearerDay && legend !== '' && (
        <View style={styles.legend}>
          <View style={styles.dot} />
          <Text style={[textStyle.sWhiteMedium, styles.text]}>{legend}</Text>
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  legend: {
    ...row,
    columnGap: 8,
    marginTop: 8,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.BLACK,
  },
  dot: { ...square(10), borderRadius: 5, backgroundColor: Color.ORANGE },
  text: { flex: 1 },
});
