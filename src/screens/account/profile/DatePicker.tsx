/*
 * Lets a date be put together from three scrolling columns of days, months and years. The parts
 * chosen so far live in the picker's own state, and after each press the lists are worked out
 * again from them, so the columns depend on one another. The text of the date is built from the
 * same parts on each render and is empty until all three are there. Only a press on Done hands it
 * to the caller; until then the caller's date stays as it was.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useToday } from '@/base/clock';
import { MONTHS } from '@/base/clockTime';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useHiddenKeyboard } from '@/components/sheets/useHiddenKeyboard';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { datesOnOffer, readParts, withPart, writeParts } from './dateChoice';

/**
 * Both the height of a row in the styles and the step in the scroll sum, so the two have to stay
 * equal.
 */
const ROW = 44;
/**
 * Odd, so that one row can stand in the very middle, with two above and two below.
 */
const ROWS_IN_VIEW = 5;

interface ColumnProps {
  name: string;
  values: number[];
  chosen?: number;
  /** In the middle while nothing is chosen. */
  middle?: number;
  write?: (value: number) => string;
  onChoose: (value: number) => void;
}

const Column = ({
  name,
  values,
  chosen,
  middle = 1,
  write = (value) => `${value}`,
  onChoose,
}: ColumnProps) => {
  const scroller = useRef<ScrollView>(null);
  // Runs on layout, not on a press, so a column does not jump under the finger when a value is
  // chosen.
  const showMiddle = () => {
    // With day 10 chosen the index is 9, less 2 makes 7, and the list scrolls to 308: days 8 to 12
    // show, 10 in the middle. Day 1 gives -2, which the next line lifts to 0.
    const row = values.indexOf(chosen ?? middle) - (ROWS_IN_VIEW - 1) / 2;
    scroller.current?.scrollTo({ y: Math.max(0, row * ROW), animated: false });
  };
  return (
    <View role="radiogroup" aria-label={name} style={styles.column}>
      <Text style={[textStyle.sGrey5Medium, styles.name]}>{name}</Text>
      <ScrollView
        ref={scroller}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onLayout={showMiddle}
        style={styles.values}
      >
        {values.map((value) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === chosen}
            onPress={() => onChoose(value)}
            style={({ pressed }) => [
              styles.value,
              pressed && styles.pressed,
              value === chosen && styles.chosen,
            ]}
          >
            <Text style={value === chosen ? textStyle.mWhiteBold : textStyle.mPrimaryBlack}>
              {write(value)}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

interface DatePickerProps {
  title: string;
  /** "YYYY-MM-DD", or "" for none. */
  date: string;
  onChoose: (date: string) => void;
}

/** A date of somebody's life, up to today, for a sheet: years can be far apart, so no calendar is leafed through. */
export const DatePicker = ({ title, date, onChoose }: DatePickerProps) => {
  // The date is read once, when the picker mounts; a later change of the prop does not reach these
  // parts.
  const [parts, setParts] = useState(() => readParts(date));
  // Choosing a month or year can shorten the other lists: April leaves 30 days, and the current
  // year leaves out the months ahead.
  const { years, months, days } = datesOnOffer(parts, useToday());
  // Empty while a part is missing, and that is what disables Done.
  const chosen = writeParts(parts);
  useHiddenKeyboard(true);

  return (
    <View style={styles.box}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {title}
      </Text>
      <View style={styles.columns}>
        <Column
          name="Day"
          values={days}
          chosen={parts.day}
          onChoose={(day) => setParts(withPart(parts, { day }))}
        />
        <Column
          name="Month"
          values={months}
          chosen={parts.month}
          write={(month) => MONTHS[month - 1]?.slice(0, 3) ?? ''}
          onChoose={(month) => setParts(withPart(parts, { month }))}
        />
        <Column
          name="Year"
          values={years}
          chosen={parts.year}
          middle={years[30]}
          onChoose={(year) => setParts(withPart(parts, { year }))}
        />
      </View>
      <ButtonVLR look="main" title="Done" disable={!chosen} onPress={() => onChoose(chosen)} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { ...topCorners(16), gap: 16, padding: 16, backgroundColor: Color.WHITE },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  name: { textAlign: 'center' },
  values: { height: ROW * ROWS_IN_VIEW, borderRadius: 8, backgroundColor: Color.VLR_Light_Background },
  value: { ...centred, height: ROW, borderRadius: 8 },
  pressed: { backgroundColor: Color.GREEN_2 },
  chosen: { backgroundColor: Color.VLR_GREEN_NEW },
});
