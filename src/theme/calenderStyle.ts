import { StyleSheet } from 'react-native';
import { Color } from './color';
import { row } from './layout';
import { dayMark, monthCell } from './monthGrid';
import { unreadCalenderStyle } from './unread/calenderStyle';

/** The month grid of the date picker. Size and weight of the numbers come from the text style beneath. */
export const calenderStyle = StyleSheet.create({
  ...unreadCalenderStyle,

  // Month header
  monthLabel: { textAlign: 'center' },
  headerWrapper: { ...row, justifyContent: 'center', padding: 5, paddingBottom: 3 },

  // Weekday row
  weekLabels: { ...monthCell, lineHeight: monthCell.height, textAlign: 'center' },

  // Seven cells are a little wider than the padded grid: with a width of its own the row stays in the middle.
  occasionalDate: { ...dayMark, backgroundColor: Color.ORANGE },
  occasionalDateText: { color: Color.WHITE, textAlign: 'center' },
  enabledDate: dayMark,
  enabledDateText: { color: Color.BLACK, textAlign: 'center' },
  disabledDateText: { color: Color.C_GRAY, textAlign: 'center' },
});
