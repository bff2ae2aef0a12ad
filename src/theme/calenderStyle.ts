import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, row } from './layout';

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
  // Month header
  monthLabel: { textAlign: 'center' },
  headerWrapper: { ...row, justifyContent: 'center', padding: 5, paddingBottom: 3 },
  prev: { textAlign: 'center' },
  next: { textAlign: 'center' },

  // Weekday row
  weekWrapper: { ...row, justifyContent: 'center', padding: 10 },
  weekLabels: { ...cell, lineHeight: cell.height, textAlign: 'center' },

  // Day grid
  daysWrapper: { ...centred, paddingHorizontal: 10 },
  dayWrapper: { ...cell, ...centred },
  calendar: { marginTop: 10 },
  // Seven cells are a little wider than the padded grid: with a width of its own the row stays in the middle.
  weekRow: { flexDirection: 'row', width: 7 * cell.width },
  selectedDate: {
    ...dayMark,
    backgroundColor: Color.WHITE,
    borderWidth: 1.5,
    borderColor: Color.VLR_GREEN_NEW,
  },
  selectedDateText: { color: Color.VLR_GREEN_NEW, textAlign: 'center' },
  selectedoccasionalDate: {
    ...dayMark,
    backgroundColor: Color.WHITE,
    borderWidth: 1.5,
    borderColor: Color.ORANGE,
  },
  selectedoccasionalDateText: { color: Color.ORANGE, textAlign: 'center' },
  occasionalDate: { ...dayMark, backgroundColor: Color.ORANGE },
  occasionalDateText: { color: Color.WHITE, textAlign: 'center' },
  enabledDate: dayMark,
  enabledDateText: { color: Color.BLACK, textAlign: 'center' },
  disabledDate: dayMark,
  disabledDateText: { color: Color.C_GRAY, textAlign: 'center' },
});
