/*
 * Draws the heading of a calendar: the name of the month between two arrows. It holds no month
 * itself; the parent passes one in, and a press on an arrow calls the parent's handler, which is
 * left out where the calendar ends.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useToday } from '@/base/clock';
import { type ClockTime, writeTime } from '@/base/clockTime';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { calenderStyle } from '@/theme/calenderStyle';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface ControlsProps {
  name: string;
  /**
   * The glyph to draw; what a screen reader says of the arrow is `name`.
   */
  label: 'chevron-back' | 'chevron-forward';
  /** Missing where there is no further month. */
  onPressControl?: () => void;
}

/**
 * The missing handler alone both disables the arrow and turns it grey, so look and behaviour
 * cannot drift apart.
 */
const Controls = ({ name, label, onPressControl }: ControlsProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={!onPressControl}
    hitSlop={{ top: 12, bottom: 12, left: 40, right: 40 }}
    onPress={onPressControl}
    style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
  >
    <Ionicons name={label} size={20} color={onPressControl ? Color.BLACK : Color.C_GRAY} />
  </Pressable>
);

interface HeaderControlsProps {
  month: ClockTime;
  isFromDACalender: boolean;
  onPressPrevious?: () => void;
  onPressNext?: () => void;
}

/** The month between the arrows to its neighbours. */
export const HeaderControls = ({
  month,
  isFromDACalender,
  onPressPrevious,
  onPressNext,
}: HeaderControlsProps) => {
  const today = useToday();
  // Without its year a month of another one would be taken for the next.
  const isThisYear = writeTime(month, 'YYYY') === writeTime(today, 'YYYY');
  // With today in May 2027, June 2027 reads "June" but January 2028 reads "January 2028". With
  // `isFromDACalender` the year is there in both cases.
  const name = writeTime(month, isThisYear && !isFromDACalender ? 'MMMM' : 'MMMM YYYY');
  useAnnouncement(name);
  return (
    <View style={[calenderStyle.headerWrapper, styles.header]}>
      <Controls name="Previous month" label="chevron-back" onPressControl={onPressPrevious} />
      <Text
        role="heading"
        aria-live="polite"
        style={[textStyle.lPrimaryBlackBold, calenderStyle.monthLabel, styles.month]}
      >
        {name}
      </Text>
      <Controls name="Next month" label="chevron-forward" onPressControl={onPressNext} />
    </View>
  );
};

/**
 * The fixed width of the month keeps the arrows in place when "May" gives way to "September 2027".
 */
const styles = StyleSheet.create({
  header: { columnGap: 16 },
  month: { width: 160, userSelect: 'none' },
  arrow: { ...centred, ...square(44), borderRadius: 22 },
  pressed: { backgroundColor: Color.GREY_1 },
});
