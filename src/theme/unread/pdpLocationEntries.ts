/*
 * Styles the choice of a delivery place: the location line with its warnings and tooltip, the city
 * and address choosers, and the country list. Some sizes are derived from the window, which is
 * read once as the module loads, so they stay as they were at start even if the window changes.
 * Helpers come first in an entry and own keys after them, with one platform-dependent spread
 * placed last where the padding differs.
 */
import { Platform, StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { filling } from '../shapes';

/**
 * Both numbers are copied out of appWindow here, and the entries below calculate with these
 * copies.
 */
const { width, height } = appWindow;

/**
 * locationWidgetArrow is a triangle made of borders: a box of no size with clear left and right
 * borders of 8 and a coloured bottom border of 9 shows a tip 16 wide and 9 high, pointing up. Its
 * left offset centres on nothing by itself; for a width of 390 and scaled(40) giving 40 it is (195
 * - 40) / 2 = 77.5. countrySelectLogo is 390 / 13 = 30 wide and, by its aspect ratio, 30 high.
 * autoCompleteContainer pads all sides on iOS but only the left elsewhere, where minHeight keeps
 * the field 44 high.
 */
export const unreadPdpLocationEntries = StyleSheet.create({
  // Delivery location on the product page
  addressAndDelivery: {},
  deliveryOptions: { ...row, marginTop: 8, marginHorizontal: 16 },
  noDeliveryStyle: { marginTop: 4, marginHorizontal: 16 },
  pinLocationView: { marginVertical: 8, marginHorizontal: 16 },

  // Warnings
  locationError: {
    ...row,
    marginTop: 8,
    marginHorizontal: 15,
    padding: 5,
    borderRadius: 4,
    backgroundColor: Color.WARNING_RED,
  },
  warningIcon: { ...square(scaled(16)), marginEnd: 6 },
  earliestContainer: { padding: 10, borderRadius: 8, backgroundColor: Color.BLUE_BG },
  errorMsgView: { ...row, marginHorizontal: scaled(18), padding: scaled(5), borderRadius: scaled(4) },

  // Tooltip under the location
  locationWidgetArrow: {
    ...square(0),
    left: (width / 2 - scaled(40)) / 2,
    alignSelf: 'flex-start',
    borderStyle: 'solid',
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 9,
    borderLeftColor: Color.TRANSPARENT,
    borderRightColor: Color.TRANSPARENT,
    borderBottomColor: 'rgba(43, 101, 210, 0.06)',
    backgroundColor: Color.TRANSPARENT,
  },
  locationWidgetContent: {
    ...row,
    justifyContent: 'center',
    width: '100%',
    minHeight: '90%',
    padding: 8,
    borderRadius: 4,
    backgroundColor: Color.INFO_BLUE,
  },
  locationContainer: {
    position: 'absolute',
    left: scaled(16),
    alignItems: 'flex-start',
    alignSelf: 'flex-start',
    width: width - 32,
  },

  // City and place choosers
  cityScreen: { ...filling, height: height / 2, backgroundColor: Color.WHITE },
  autoCompleteContainer: {
    ...row,
    ...outline(Color.GREY_7),
    justifyContent: 'center',
    minHeight: 44,
    marginTop: 10,
    marginHorizontal: 10,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
    ...(Platform.OS === 'ios' ? { padding: 10 } : { paddingLeft: 10 }),
  },
  inputContainer: { flex: 1 },
  marginTopRightTen: { marginEnd: 5 },
  autoCompleteList: { marginHorizontal: 10, backgroundColor: Color.WHITE },
  phoneCodeContainer: { ...rowApart, margin: 15, padding: 15, backgroundColor: Color.LIGHT_GREY },
  itemSeparator: { marginHorizontal: 10, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
  autoCompleteText: { paddingHorizontal: 10, paddingVertical: 14 },
  autoCompleteTextDont: { paddingHorizontal: 10, paddingVertical: 14 },
  addressCell: { ...row, minHeight: 48, paddingHorizontal: 10, paddingVertical: 8 },
  continueBtn: {
    ...centred,
    minHeight: 48,
    margin: 16,
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },

  // Country list
  countrySelectLogo: { width: width / 13, aspectRatio: 1 },
  countrySelectScreenView: {
    ...filling,
    height: Math.round(height),
    margin: 10,
    backgroundColor: Color.WHITE,
  },
  countryListItemView: {
    ...row,
    minHeight: 44,
    margin: 5,
    padding: 5,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_2,
  },
});
