import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, row } from '../layout';
import { dayMark, monthCell } from '../monthGrid';

export const unreadCalenderStyle = StyleSheet.create({
  // Month header
  prev: { textAlign: 'center' },
  next: { textAlign: 'center' },

  // Weekday row
  weekWrapper: { ...row, justifyContent: 'center', padding: 10 },

  // Day grid
  daysWrapper: { ...centred, paddingHorizontal: 10 },
  dayWrapper: { ...monthCell, ...centred },
  calendar: { marginTop: 10 },

  // Seven cells are a little wider than the padded grid: with a width of its own the row stays in the middle.
  weekRow: { flexDirection: 'row', width: 7 * monthCell.width },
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
  disabledDate: dayMark,
});
