/*
 * Spaces the dialog body and the sort list, whose title row can grow beyond 44; justified text
 * shrinks to fit its row.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { row } from '../layout';

export const unreadDialogStyle = StyleSheet.create({
  containerStyleDailog: { marginVertical: 30 },
  sortListContainer: { paddingHorizontal: 6, paddingTop: 8, paddingBottom: 16, backgroundColor: Color.WHITE },
  sortTitleContainer: { ...row, minHeight: 44, padding: 10 },
  textAlign: { flexShrink: 1, textAlign: 'justify' },
});
