import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row, rowApart } from './layout';
import { unreadGateStyles } from './unread/gateStyles';

/** The delivery location gate, the body of the toasts and the form of the free message card. */
export const gateStyles = StyleSheet.create({
  ...unreadGateStyles,

  // Pincode and city entry
  pincodeCitySelect: {
    ...rowApart,
    ...outline(Color.LIGHT_GREY),
    minHeight: 48,
    marginBottom: 15,
    paddingHorizontal: 12,
    backgroundColor: Color.WHITE,
    borderRadius: 8,
  },
  pincodeText: { flex: 1, minHeight: 44, paddingLeft: 5 },

  // Toast body
  customToastMainView: {
    flexDirection: 'row',
    width: '100%',
    margin: 5,
    backgroundColor: Color.WHITE,
    borderWidth: 1,
    borderRadius: 5,
    overflow: 'hidden',
  },
  customToastView: { width: '1%', height: '100%' },
  toastIcon: { alignSelf: 'center', marginHorizontal: 5 },
  textView: { flex: 1, padding: 13, paddingVertical: 20, paddingLeft: 5 },

  // Country list
  flagTextView: {
    ...row,
    ...outline(Color.GREY_2),
    minHeight: 48,
    marginBottom: 25,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderRadius: 5,
  },

  // Gate body
  addressView: { marginTop: 20, marginBottom: 10, backgroundColor: Color.WHITE, borderRadius: 15 },

  // Saved addresses
  addressListViewMain: { ...rowApart, minHeight: 44, margin: 10, marginHorizontal: 20 },
  addressHeader: { ...row, margin: 20, marginBottom: 10 },
});
