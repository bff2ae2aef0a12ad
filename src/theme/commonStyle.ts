import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row, square } from './layout';
import { scaled } from './scaling';
import { unreadCommonStyle } from './unread/commonStyle';

/** Text-input rows, the button icon, the upload instructions and the maintenance banner. */
export const commonStyle = StyleSheet.create({
  ...unreadCommonStyle,

  // Text-input row. Growing inputs read the height as their least height.
  customtextinput: {
    ...row,
    ...outline(Color.SIMILAR_DIVIDER_D5),
    height: 48,
    margin: 5,
    backgroundColor: Color.WHITE,
    borderRadius: 4,
  },
  customtextinputtext: { flex: 1, height: '100%', paddingVertical: 0, paddingHorizontal: 8 },
  customerror: { marginLeft: 5, marginBottom: 5 },
  buttonIcon: { ...square(scaled(18)), marginRight: scaled(10) },
});
