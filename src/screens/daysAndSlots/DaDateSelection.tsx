/*
 * Draws the choice of a delivery day, either as a strip of chips or as one wide row. Today's date
 * sorts the offered days: those that count as near get a chip that reports the day directly, and a
 * last chip opens the month. When no day is near, or the gift comes on several days, the wide row
 * leads to the month instead. The chosen day is not kept here: it comes in as a prop, and taps go
 * out through the two callbacks.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import type { ClockTime } from '@/base/clockTime';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { formatDate } from '@/utils/dayTexts';
import { daysText, type OneOrMoreDays, shortDay } from './dayTexts';

/**
 * Two pairs with different uses: Today and Tomorrow are compared with what formatDate returns,
 * while TODAY and TOMMAROW are the values handed to onDateChange.
 */
const { TODAY, TOMMAROW, Today, Tomorrow } = AppConstant;

interface DaDateSelectionProps {
  /** The days on offer, earliest first. */
  calenderList?: string[];
  /** The chosen day; all days of a gift that comes on several. */
  pickedDate: OneOrMoreDays;
  /**
   * When set, no day gets a chip, so the wide row is drawn whatever the list holds.
   */
  isMultiOrderProduct?: boolean;
  /**
   * Called by the chips of near days. A day picked in the month does not come through here, as
   * showCalender takes over from there.
   */
  onDateChange: (date: string, day: typeof TODAY | typeof TOMMAROW) => void;
  /** Opens the month, for any other day. */
  showCalender: () => void;
}

interface ChipProps {
  label: string;
  /**
   * An empty string leaves out the second line of the chip.
   */
  day: string;
  isChosen: boolean;
  /** Leads on to the month. */
  isLink?: boolean;
  onPress: () => void;
}

/**
 * A near day is one radio of a group and reports aria-checked. The link to the month is a button,
 * so it tells its state through aria-selected instead. A finger on the chip gives it the chosen
 * frame at once, but the texts change with isChosen alone.
 */
const Chip = ({ label, day, isChosen, isLink = false, onPress }: ChipProps) => (
  <Pressable
    role={isLink ? 'button' : 'radio'}
    {...(isLink ? { 'aria-selected': isChosen } : { 'aria-checked': isChosen })}
    onPress={onPress}
    style={({ pressed }) => [styles.chip, (isChosen || pressed) && styles.chosen]}
  >
    <Text style={isChosen ? textStyle.mPrimaryGreenDarkMedium : textStyle.mPrimaryBlack}>{label}</Text>
    {day !== '' && (
      <Text style={isChosen ? textStyle.sPrimaryGreenDark : textStyle.sGrey5}>{shortDay(day)}</Text>
    )}
  </Pressable>
);

/** Today and tomorrow as far as they are on offer. A second day stands here only behind today. */
const nearDays = ([first = '', second = '']: string[], today: ClockTime): string[] => {
  // The order of the checks matters. A list that starts tomorrow gives one chip, even if the day
  // after follows. One that starts today gives two when tomorrow comes next, and one when the
  // second entry is, say, three days off. A list that starts later gives none.
  if (formatDate(first, today) === Tomorrow) return [first];
  if (formatDate(first, today) !== Today) return [];
  return formatDate(second, today) === Tomorrow ? [first, second] : [first];
};

/** The nearest days to tap, and the way to all others. */
export const DaDateSelection = ({
  calenderList = [],
  pickedDate,
  isMultiOrderProduct = false,
  onDateChange,
  showCalender,
}: DaDateSelectionProps) => {
  const today = useToday();
  const near = isMultiOrderProduct ? [] : nearDays(calenderList, today);
  // A picked day without a chip of its own is shown on the "Later" chip and marks it. With chips
  // for the 1st and 2nd and the 9th picked, this is the 9th; with the 2nd picked it is empty and
  // the chip stays unmarked. An array of days also gives an empty string.
  const later = typeof pickedDate === 'string' && !near.includes(pickedDate) ? pickedDate : '';
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {String.Select_a_Date}
      </Text>
      {near.length > 0 ? (
        <View role="radiogroup" aria-label={String.Select_a_Date} style={styles.chips}>
          {near.map((day) => (
            <Chip
              key={day}
              label={formatDate(day, today) || ''}
              day={day}
              isChosen={day === pickedDate}
              onPress={() => onDateChange(day, formatDate(day, today) === Today ? TODAY : TOMMAROW)}
            />
          ))}
          <Chip label="Later" day={later} isChosen={later !== ''} isLink onPress={showCalender} />
        </View>
      ) : (
        <Pressable role="button" onPress={showCalender} style={styles.wide}>
          <Image source={icons.calendarDelivery} style={square(20)} />
          <Text style={[textStyle.mPrimaryBlack, styles.wideText]}>
            {daysText(pickedDate) || 'Select Date'}
          </Text>
          <Ionicons aria-hidden name="chevron-forward" size={18} color={Color.GREY_5} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  chips: { flexDirection: 'row', columnGap: 8 },
  chip: {
    ...centred,
    ...outline(Color.GREY_3),
    flex: 1,
    minHeight: 56,
    paddingVertical: 8,
    borderRadius: 8,
    rowGap: 2,
    backgroundColor: Color.WHITE,
  },
  chosen: { borderColor: Color.VLR_GREEN_NEW, backgroundColor: Color.VLR_LIGHT_GREEN },
  wide: {
    ...row,
    ...outline(Color.GREY_3),
    columnGap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  wideText: { flex: 1 },
});
