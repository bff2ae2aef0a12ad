import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';

/** Text-input rows, the button icon, the upload instructions and the maintenance banner. */
export const commonStyle = StyleSheet.create({
  centerAlign: centred,

  // Text-input row. Growing inputs read the height as their least height.
  customtextinput: {
    ...row,
    ...outline(Color.SIMILAR_DIVIDER_D5),
    height: 48,
    margin: 5,
    backgroundColor: Color.WHITE,
    borderRadius: 4,
  },
  customtextinputinner: { ...row, flex: 1 },
  customtextinputicon: { padding: 10, paddingHorizontal: 6 },
  customtextinputtext: { flex: 1, height: '100%', paddingVertical: 0, paddingHorizontal: 8 },
  flex: { flex: 1 },
  customerror: { marginLeft: 5, marginBottom: 5 },

  buttonIcon: { ...square(scaled(18)), marginRight: scaled(10) },

  ImageUploadInstruction: { ...row, paddingVertical: 4, paddingHorizontal: 16 },

  // Maintenance banner
  downTimeView: { padding: scaled(16), backgroundColor: Color.WHITE },
  downTimebanner: { width: '100%', aspectRatio: 2 },
});
