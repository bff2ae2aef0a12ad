import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { addDays, addMonths, type ClockTime, WEEKDAYS, writeTime } from '@/base/clockTime';
import { calenderStyle } from '@/theme/calenderStyle';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { Day } from './Day';
import { columnOf, daysOf, monthOf, writeDay } from './months';

/** Width of a day in percent: a little less than a seventh, so that seven always fit. */
const COLUMN = 14.28;
const ROW = 46;

/** Where the keys of a keyboard lead from a day. */
const MOVES: Record<string, (day: ClockTime) => ClockTime> = {
  ArrowLeft: (day) => addDays(day, -1),
  ArrowRight: (day) => addDays(day, 1),
  ArrowUp: (day) => addDays(day, -7),
  ArrowDown: (day) => addDays(day, 7),
  PageUp: (day) => addMonths(day, -1),
  PageDown: (day) => addMonths(day, 1),
};

interface KeyPress {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

interface DaysGridViewProps {
  /** Its first day. */
  month: ClockTime;
  /** "DD-MM-YYYY" each, like all days that are texts. */
  chosen: string[];
  minDate: ClockTime;
  maxDate: ClockTime;
  enabledDates?: string[];
  eventDates?: string[];
  freeDeliveryDates?: string[];
  isFromDACalender: boolean;
  onDateChange: (day: string) => void;
  onMonthChange: (month: ClockTime) => void;
}

/** The days of a month under those of the week. */
export const DaysGridView = ({
  month,
  chosen,
  minDate,
  maxDate,
  enabledDates = [],
  eventDates = [],
  freeDeliveryDates = [],
  isFromDACalender,
  onDateChange,
  onMonthChange,
}: DaysGridViewProps) => {
  /** The day to which the keyboard has moved. */
  const [reached, setReached] = useState<ClockTime>();
  const reachedDay = useRef<View>(null);
  useEffect(() => {
    if (reached !== undefined) reachedDay.current?.focus();
  }, [reached]);

  const canChoose = (day: ClockTime): boolean =>
    !(day < minDate || day > maxDate) && (enabledDates.length === 0 || enabledDates.includes(writeDay(day)));

  const days = daysOf(month);
  // One day of the month is reached with the Tab key, the others from there.
  const entry =
    days.find((day) => day === reached) ??
    days.find((day) => chosen.includes(writeDay(day))) ??
    days.find(canChoose);

  const pressKey = (event: KeyPress) => {
    const { key } = event.nativeEvent;
    if (entry === undefined || (key !== ' ' && !MOVES[key])) return;
    event.preventDefault();
    const next = MOVES[key]?.(entry);
    if (next === undefined) {
      if (canChoose(entry)) onDateChange(writeDay(entry));
    } else if (!(next < minDate || next > maxDate)) {
      setReached(next);
      if (monthOf(next) !== month) onMonthChange(monthOf(next));
    }
  };

  return (
    <View style={styles.month}>
      <View aria-hidden style={styles.week}>
        {WEEKDAYS.map((weekday) => (
          <Text
            key={weekday}
            style={[
              isFromDACalender ? textStyle.sGrey5 : textStyle.mPrimaryBlack,
              calenderStyle.weekLabels,
              styles.weekday,
            ]}
          >
            {weekday.charAt(0)}
          </Text>
        ))}
      </View>
      {/* Only browsers know this event: a phone moves the focus by itself. */}
      <View
        role="radiogroup"
        aria-label={writeTime(month, 'MMMM YYYY')}
        style={styles.days}
        {...({ onKeyDown: pressKey } as object)}
      >
        {days.map((day, index) => {
          const text = writeDay(day);
          return (
            <View
              key={text}
              style={[styles.cell, index === 0 && { marginStart: `${columnOf(day) * COLUMN}%` }]}
            >
              <Day
                ref={day === reached ? reachedDay : undefined}
                day={day}
                isEntry={day === entry}
                isEnabled={canChoose(day)}
                isChosen={chosen[0] === text}
                isIncluded={chosen.includes(text)}
                isEvent={eventDates.includes(text)}
                isFreeDelivery={freeDeliveryDates.includes(text)}
                isFromDACalender={isFromDACalender}
                onPress={() => onDateChange(text)}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  month: { paddingHorizontal: 8 },
  week: { flexDirection: 'row' },
  weekday: { width: `${COLUMN}%`, height: 32, lineHeight: 32 },
  // Room for six weeks: what stands below stays where it is in every month.
  days: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', height: 6 * ROW },
  cell: { ...centred, width: `${COLUMN}%`, height: ROW },
});
