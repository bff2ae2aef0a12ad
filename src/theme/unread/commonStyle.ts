import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, row } from '../layout';
import { scaled } from '../scaling';

export const unreadCommonStyle = StyleSheet.create({
  centerAlign: centred,

  // Text-input row. Growing inputs read the height as their least height.
  customtextinputinner: { ...row, flex: 1 },
  customtextinputicon: { padding: 10, paddingHorizontal: 6 },
  flex: { flex: 1 },
  ImageUploadInstruction: { ...row, paddingVertical: 4, paddingHorizontal: 16 },

  // Maintenance banner
  downTimeView: { padding: scaled(16), backgroundColor: Color.WHITE },
  downTimebanner: { width: '100%', aspectRatio: 2 },
});
