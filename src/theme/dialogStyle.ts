import { StyleSheet } from 'react-native';
import { Color } from './color';
import { row, rowApart } from './layout';
import { topCorners } from './shapes';

/** Option and sort dialogs. */
export const dialogStyle = StyleSheet.create({
  container: { ...topCorners(15), overflow: 'hidden', backgroundColor: Color.WHITE },
  containerStyleDailog: { marginVertical: 30 },

  sortHeaderContainer: {
    ...rowApart,
    minHeight: 52,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: Color.WHITE_LINEAR_GRADIENT,
  },
  sortHeaderTitle: { flexShrink: 1, marginHorizontal: 6 },

  sortListContainer: { paddingHorizontal: 6, paddingTop: 8, paddingBottom: 16, backgroundColor: Color.WHITE },
  quickSearchListContainer: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 8,
    backgroundColor: Color.WHITE,
  },
  sortTitleContainer: { ...row, minHeight: 44, padding: 10 },
  textAlign: { flexShrink: 1, textAlign: 'justify' },
});
