import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';

/** The delivery location gate, the body of the toasts and the form of the free message card. */
export const gateStyles = StyleSheet.create({
  // Pincode and city entry
  errorMsg: { marginHorizontal: 0, marginBottom: scaled(10) },
  pincodeCitySelect: {
    ...rowApart,
    ...outline(Color.LIGHT_GREY),
    minHeight: 48,
    marginBottom: 15,
    paddingHorizontal: 12,
    backgroundColor: Color.WHITE,
    borderRadius: 8,
  },
  citySelectionText: { marginStart: 5, padding: 8 },
  pincodeText: { flex: 1, minHeight: 44, paddingLeft: 5 },

  // Location icon of the delivery strip
  flagStyle: { ...square(25), alignSelf: 'center', marginLeft: 15 },
  flagView: { flexDirection: 'row', marginRight: 8 },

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
  countryList: { ...outline(Color.GREY_2), margin: 10, borderRadius: 8 },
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
  locationText: { ...row, margin: 10, marginTop: 17 },
  scrollView: { flex: 1, marginHorizontal: 16, marginBottom: 10 },
  savedAddress: {
    ...rowApart,
    ...outline('#C0C498'),
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: Color.GREEN_GRADIENT_1,
    borderRadius: 15,
  },
  addressView: { marginTop: 20, marginBottom: 10, backgroundColor: Color.WHITE, borderRadius: 15 },
  locationView: {
    marginTop: 10,
    padding: 16,
    backgroundColor: Color.WHITE,
    borderWidth: 2,
    borderColor: Color.GREY_2,
    borderRadius: 15,
  },
  giftLocationView: { ...square(25), marginLeft: 8, marginRight: 10 },

  // Saved addresses
  addressListViewMain: { ...rowApart, minHeight: 44, margin: 10, marginHorizontal: 20 },
  addressHeader: { ...row, margin: 20, marginBottom: 10 },

  // Message form of the free message card
  currentLocationText: { ...row, minHeight: 44, marginTop: 0, padding: 10 },
  typeMessageView: {
    ...outline(Color.GREY_3),
    marginTop: 0,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderRadius: 15,
  },
  textIconContainer: { backgroundColor: Color.GREEN_2, borderRadius: 10 },
});
