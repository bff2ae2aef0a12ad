import { StyleSheet } from 'react-native';
import { Color } from './color';
import { rowApart } from './layout';
import { topCorners } from './shapes';
import { unreadDialogStyle } from './unread/dialogStyle';

/** Option and sort dialogs. */
export const dialogStyle = StyleSheet.create({
  ...unreadDialogStyle,

  container: { ...topCorners(15), overflow: 'hidden', backgroundColor: Color.WHITE },
  sortHeaderContainer: {
    ...rowApart,
    minHeight: 52,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: Color.WHITE_LINEAR_GRADIENT,
  },
  sortHeaderTitle: { flexShrink: 1, marginHorizontal: 6 },
  quickSearchListContainer: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 8,
    backgroundColor: Color.WHITE,
  },
});
