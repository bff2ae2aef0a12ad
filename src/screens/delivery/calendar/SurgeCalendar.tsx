import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { ClockTime } from '@/base/clockTime';
import { asText, type LooseRecord } from '@/base/records';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { CalendarPicker } from './CalendarPicker';
import { surgeDays } from './freeDays';
import { monthOf, readDay } from './months';

interface SurgeCalendarProps {
  /** The days that can be chosen, "DD-MM-YYYY" each, earliest first. */
  days: string[];
  /** The days on which the gift costs more, and what is said of them. */
  surgePriceDetails?: LooseRecord;
  onDateChange: (day: string) => void;
}

/** The month with a line on its dearer days while it has some. */
export const SurgeCalendar = ({ days, surgePriceDetails = {}, onDateChange }: SurgeCalendarProps) => {
  const [first = ''] = days;
  /** The line is about the rest of the first month, then about the whole of each other. */
  const [since, setSince] = useState<ClockTime>(() => readDay(first));
  const dearer = surgeDays(surgePriceDetails.eventDates);
  const hasDearerDay = dearer.map(readDay).some((day) => day >= since && monthOf(day) === monthOf(since));
  useEffect(() => AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Calendar_Page), []);
  return (
    <>
      <CalendarPicker
        isFromDACalender
        selectedDate={first}
        minDate={readDay(first)}
        maxDate={readDay(days.at(-1))}
        enabledDates={days}
        eventDates={dearer}
        onDateChange={onDateChange}
        onMonthChange={setSince}
      />
      {hasDearerDay && (
        <View style={styles.legend}>
          <View style={styles.dot} />
          <Text style={[textStyle.sWhiteMedium, styles.text]}>{asText(surgePriceDetails.legendMessage)}</Text>
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  legend: { ...row, columnGap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Color.BLACK },
  dot: { ...square(10), borderRadius: 5, backgroundColor: Color.ORANGE },
  text: { flex: 1 },
});
