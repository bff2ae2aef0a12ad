import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, row } from './layout';
import { unreadCalenderStyle } from './unread/calenderStyle';

const cell = { width: (appWindow.width - 10) / 7, height: (appWindow.width - 10) / 7 };

/** The circle behind a day's number. */
const dayMark = {
  ...centred,
  width: appWindow.width / 10,
  height: appWindow.width / 10,
  borderRadius: appWindow.width / 20,
} as const;

/** The month grid of the date picker. Size and weight of the numbers come from the text style beneath. */
export const calenderStyle = StyleSheet.create({
  ...unreadCalenderStyle,

  // Month header
  monthLabel: { textAlign: 'center' },
  headerWrapper: { ...row, justifyContent: 'center', padding: 5, paddingBottom: 3 },

  // Weekday row
  weekLabels: { ...cell, lineHeight: cell.height, textAlign: 'center' },

  // Seven cells are a little wider than the padded grid: with a width of its own the row stays in the middle.
  occasionalDate: { ...dayMark, backgroundColor: Color.ORANGE },
  occasionalDateText: { color: Color.WHITE, textAlign: 'center' },
  enabledDate: dayMark,
  enabledDateText: { color: Color.BLACK, textAlign: 'center' },
  disabledDateText: { color: Color.C_GRAY, textAlign: 'center' },
});
