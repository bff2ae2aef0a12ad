/*
 * Builds the style table for the address book, the choice of an address for a cart item, and the
 * address forms with their sheets. StyleSheet.create runs once, when the module loads, so the
 * platform test and each scaled() call give a fixed result that later renders reuse. Many entries
 * start from a shared layout fragment and then add their own keys; for a repeated key the later
 * one wins, so a spread moved to the end could undo a local value. Sizes given as plain numbers do
 * not pass through scaled(), so the two kinds can drift apart.
 */
import { Platform, StyleSheet } from 'react-native';
import { Color } from '../color';
import {
  aboveBottomBar,
  centred,
  outline,
  roundedLeft,
  roundedRight,
  row,
  rowApart,
  square,
} from '../layout';
import { scaled } from '../scaling';
import { lifted, topCorners } from '../shapes';

/**
 * SalutationIdView and DaInputConatainer join into one field: both are scaled(38) high with margin
 * 0, and the right box has no left border, so the seam is not drawn twice. Change their heights
 * together. In DaAddressInputConatainer, marginTop: 16 beats margin: 0 for the top side alone.
 * hoverText leaves the flow and rises scaled(7.3) above its parent's top edge; its white
 * background covers the border line it crosses, and zIndex keeps it in front. daGermanyAddressView
 * also floats, at a fixed 116 from its parent's top, so taller content above it does not push it
 * down.
 */
export const unreadAddressStyle = StyleSheet.create({
  // Address book and its sheets
  addressSubWrapper: { flexGrow: 1, flexShrink: 1 },
  addressItemSubAddressWrapper: { marginTop: 8 },
  buttonView: {
    ...outline(Color.GREY_4),
    ...centred,
    flex: 1,
    minHeight: 44,
    borderRadius: 4,
  },
  addressType: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Color.VLR_Light_BG,
  },
  imageBackgroundStyle: { ...row, flex: 1, paddingHorizontal: 16, borderRadius: 8, overflow: 'hidden' },

  // The choice of an address for a cart item
  addressItemAddressText: { marginTop: 4 },
  addressItemCartSubAddressWrapper: { marginTop: 8 },
  addressListContainer: { ...aboveBottomBar, flex: 1, borderRadius: 16, backgroundColor: Color.WHITE },
  addressListSeperator: { height: scaled(16) },
  addressListButton: {
    ...centred,
    elevation: 0,
    height: 48,
    marginHorizontal: 16,
    marginVertical: 8,
    borderRadius: 8,
    backgroundColor: Color.PRIMARY_GREEN,
  },
  DaNewAddressButtonIcon: { ...centred, ...square(20), marginRight: 4.25 },
  addressContainer: { flex: 1 },
  addressItemCart_View_2: {
    ...outline(Color.GREEN_BORDER),
    flexDirection: 'row',
    padding: scaled(12),
    borderRadius: scaled(16),
  },
  radioIconView: { height: '100%', marginRight: 12 },

  // Address forms and their sheets
  checkboxContainer: { ...row, minHeight: 44 },
  labelAddressType: { marginLeft: 8 },
  saveAddressBTN: {
    ...lifted(2),
    ...centred,
    height: 49,
    marginHorizontal: 16,
    marginVertical: 8,
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  DaAddressInputConatainer: {
    ...outline(Color.GREY_2),
    height: scaled(38),
    margin: 0,
    marginTop: 16,
    borderRadius: 8,
  },
  updateAddressContact: { padding: 16 },
  receiverAddress: { padding: 16 },
  receiverAddressTitleContainer: row,
  addressTypeContainer: { padding: 16 },
  changePincodeContainer: { ...topCorners(16), backgroundColor: Color.WHITE },
  changePincodeSubContainer: {
    ...rowApart,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_2,
  },
  daGermanyAddressView: {
    ...outline(Color.C_GRAY),
    position: 'absolute',
    top: 116,
    zIndex: 1,
    alignSelf: 'center',
    width: '97%',
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
  digitalCitySelection: {
    ...outline(Color.GREY_2),
    ...rowApart,
    height: scaled(40),
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  errorView: { ...row, marginTop: 4, padding: 6, borderRadius: 4, backgroundColor: Color.WARNING_RED },
  labelText: { backgroundColor: Color.TRANSPARENT },
  hoverText: {
    position: 'absolute',
    top: -scaled(7.3),
    left: scaled(11),
    zIndex: 1,
    paddingHorizontal: 4,
    textAlign: 'center',
    backgroundColor: Color.WHITE,
  },

  // Two boxes that read as one field: salutation and name, country code and number
  zIndexIOs: Platform.OS === 'ios' ? { zIndex: 1 } : {},
  addressRowView: { ...row, marginTop: 16 },
  addressDropDown: {
    ...outline(Color.VLR_GRAY),
    margin: 5,
    borderRadius: 4,
    backgroundColor: Color.LL_GRAY,
  },
  flexDirectionRow: { flexDirection: 'row' },
  SalutationIdView: {
    ...row,
    ...roundedLeft(8),
    height: scaled(38),
    margin: 0,
    paddingHorizontal: 8,
    borderColor: Color.GREY_2,
    backgroundColor: Color.WHITE,
  },
  DaInputConatainer: {
    ...outline(Color.GREY_2),
    ...roundedRight(8),
    flex: 1,
    height: scaled(38),
    margin: 0,
    borderLeftWidth: 0,
  },
  addressIcons: { ...square(scaled(15)), marginRight: 6 },
});
