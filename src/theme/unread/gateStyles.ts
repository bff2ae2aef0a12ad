/*
 * Styles the location gate: pincode and city entry, the delivery strip, the country list and saved
 * addresses, plus the free card's message form. Cards share a radius of 15 and differ in border
 * and fill.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';

/**
 * A side margin beats the general one whatever their order: locationText gets 17 at the top and 10
 * elsewhere. savedAddress has a fixed height of 60, so longer content does not stretch it, unlike
 * locationView, which grows with its content.
 */
export const unreadGateStyles = StyleSheet.create({
  // Pincode and city entry
  errorMsg: { marginHorizontal: 0, marginBottom: scaled(10) },
  citySelectionText: { marginStart: 5, padding: 8 },

  // Location icon of the delivery strip
  flagStyle: { ...square(25), alignSelf: 'center', marginLeft: 15 },
  flagView: { flexDirection: 'row', marginRight: 8 },

  // Country list
  countryList: { ...outline(Color.GREY_2), margin: 10, borderRadius: 8 },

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
  locationView: {
    marginTop: 10,
    padding: 16,
    backgroundColor: Color.WHITE,
    borderWidth: 2,
    borderColor: Color.GREY_2,
    borderRadius: 15,
  },
  giftLocationView: { ...square(25), marginLeft: 8, marginRight: 10 },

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
