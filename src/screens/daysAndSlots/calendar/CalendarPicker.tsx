import { useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { useToday } from '@/base/clock';
import { addMonths, type ClockTime, UNREADABLE_TIME } from '@/base/clockTime';
import type { OneOrMoreDays } from '../dayTexts';
import { DaysGridView } from './DaysGridView';
import { HeaderControls } from './HeaderControls';
import { monthOf, readDay } from './months';

/** A finger that goes so far sideways turns the page. */
const FAR = 40;

interface CalendarPickerProps {
  /** The chosen day, or all days of a gift that comes on several. Every day here is a "DD-MM-YYYY". */
  selectedDate: OneOrMoreDays;
  /** The first and the last day that can be chosen; one that cannot be read sets no limit. */
  minDate?: ClockTime;
  maxDate?: ClockTime;
  /** The only days that can be chosen between them; an empty list restricts nothing. */
  enabledDates?: string[];
  /** On these days it costs more. */
  eventDates?: string[];
  freeDeliveryDates?: string[];
  /** The look for days of delivery: those without one are struck through. */
  isFromDACalender?: boolean;
  onDateChange: (day: string) => void;
  /** Called with the first day of the month that is now shown. */
  onMonthChange?: (month: ClockTime) => void;
}

/** One month at a time, to choose a day of it. */
export const CalendarPicker = ({
  selectedDate,
  minDate = UNREADABLE_TIME,
  maxDate = UNREADABLE_TIME,
  onMonthChange,
  isFromDACalender = false,
  ...days
}: CalendarPickerProps) => {
  const chosen = [selectedDate].flat();
  const today = useToday();
  const [month, setMonth] = useState(() => {
    const day = [readDay(chosen[0]), minDate].find((known) => !Number.isNaN(known));
    return monthOf(day ?? today);
  });
  const showMonth = (next: ClockTime) => {
    setMonth(next);
    onMonthChange?.(next);
  };

  // Nothing lies before or behind a limit that cannot be read.
  const showPrevious = month <= monthOf(minDate) ? undefined : () => showMonth(addMonths(month, -1));
  const showNext = month >= monthOf(maxDate) ? undefined : () => showMonth(addMonths(month, 1));
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => {
      if (dx > FAR) showPrevious?.();
      else if (dx < -FAR) showNext?.();
    },
  });

  return (
    <View {...panHandlers} style={styles.month}>
      <HeaderControls
        month={month}
        isFromDACalender={isFromDACalender}
        onPressPrevious={showPrevious}
        onPressNext={showNext}
      />
      <DaysGridView
        {...days}
        month={month}
        chosen={chosen}
        minDate={minDate}
        maxDate={maxDate}
        isFromDACalender={isFromDACalender}
        onMonthChange={showMonth}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // A browser would take a finger that goes sideways for itself.
  month: { touchAction: 'pan-y' } as object,
});
