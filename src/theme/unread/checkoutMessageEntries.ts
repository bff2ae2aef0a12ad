/*
 * Holds the styles for the checkout steps around a gift: sender details, message card and
 * templates, cake message, empty cart, and delivery dates. Several entries are meant to be stacked
 * or paired, so their borders, margins and widths depend on each other and are best changed as a
 * group. The window width is read once while the table is built, so templateView keeps that number
 * for as long as the module stays loaded. Local keys follow the spread fragments and override them
 * where both set the same property.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { topCorners } from '../shapes';

/**
 * Common frame of the two calendar blocks. The hidden overflow clips the content to the rounded
 * corners; without it, square day cells or backgrounds could stick out. Margins do not collapse in
 * React Native, so two of these blocks in a column would stand 16 + 16 = 32 apart; the variant
 * with marginBottom: 0 brings that to 16 when it comes first. The const assertion keeps 'hidden'
 * as a literal type, since a plain string would not fit the style type.
 */
const calendarBlock = { ...outline(Color.GREY_2), margin: 16, borderRadius: 16, overflow: 'hidden' } as const;

/**
 * nameContainer, messageContainer and receipientsBox read as one framed box when stacked in that
 * order. The first drops its bottom border and the last its top border, while the middle one keeps
 * both, so each seam shows one line instead of two; the radius of 4 sits at the outer corners
 * alone. templateMessageView floats out of the flow with the same 21 and 28 padding as
 * templateCard, so change both together. A dateTextView is 57 high, and its radius of 30 exceeds
 * half of that, 28.5, which rounds the ends fully. textAlignVertical starts the tall message input
 * at the top on Android, where text would otherwise be centred.
 */
export const unreadCheckoutMessageEntries = StyleSheet.create({
  // Sender details and salutation
  senderCountryCodePicker: { ...rowApart, width: '40%', paddingHorizontal: 12 },
  senderCityCheckBox: { ...row, minHeight: 44 },
  senderCityTextInput: {
    ...outline(Color.C_GRAY),
    ...row,
    minHeight: 44,
    marginVertical: scaled(10),
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  senderInfoSaveBtn: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    minHeight: 48,
    borderRadius: 8,
    backgroundColor: Color.PRIMARY_GREEN,
  },
  errorViewStyle: { ...outline('red'), borderRadius: scaled(8) },
  warningExtraStyle: { marginHorizontal: 0, marginTop: 4 },

  // Message card, its templates and the message on a cake
  stretchParentVerticalFlex: { flex: 1, flexDirection: 'column', justifyContent: 'center' },
  nameContainer: {
    ...outline(Color.DIVIDER),
    ...topCorners(4),
    paddingHorizontal: 12,
    borderBottomWidth: 0,
  },
  messageContainer: { ...outline(Color.DIVIDER), paddingHorizontal: 12 },
  receipientsBox: {
    ...outline(Color.DIVIDER),
    paddingHorizontal: 12,
    borderTopWidth: 0,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
  textInputMessage: { width: '100%', height: 100, paddingVertical: 12, textAlignVertical: 'top' },
  MessageCardButton: {
    ...centred,
    width: '48%',
    minHeight: 48,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
  msgCardContentText: { marginTop: 8 },
  templateView: { ...topCorners(16), width: appWindow.width, backgroundColor: Color.WHITE },
  myButton: {
    ...centred,
    width: '100%',
    minHeight: 48,
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  cardTemplatePreviewButton: {
    ...outline(Color.PRIMARY_GREEN),
    ...row,
    justifyContent: 'center',
    width: '100%',
    height: 46,
    borderRadius: 8,
  },
  cardTemplateButtonContainer: {
    ...row,
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Color.WHITE,
  },
  templateViewTitle: { padding: 16 },
  templateCard: { paddingVertical: 21, paddingHorizontal: 28 },
  templateMessageView: { position: 'absolute', width: '100%', paddingVertical: 21, paddingHorizontal: 28 },
  templateMessageViewRight: {
    alignSelf: 'flex-end',
    width: '50%',
    paddingTop: scaled(25),
    paddingHorizontal: 12,
  },
  cakeMessageInput: {
    ...outline(Color.PRIMARY_BLACK),
    height: 38,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  cakeMessagePopUpView: { ...topCorners(16), padding: 16, backgroundColor: Color.WHITE },
  messageCardView: {
    ...outline(Color.GREY_3),
    margin: 16,
    padding: 16,
    borderRadius: 15,
    backgroundColor: Color.WHITE,
  },
  inputAndLengthView: {
    ...outline(Color.PRIMARY_BLACK),
    ...rowApart,
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },

  // Empty cart, removal and a product that is no longer sold
  productView: { ...rowApart, width: '100%', padding: 16 },
  productText: { flexShrink: 1, marginLeft: 12 },
  cartProductDetails: { ...row, padding: 16 },
  emptyCartContainer: { flexGrow: 1, backgroundColor: Color.WHITE },
  emptyCartImgContainer: { ...centred, flexGrow: 1, rowGap: 8, padding: 16 },
  emptyCartRecentlyViewed: { height: 2, backgroundColor: Color.GREY_1 },
  emptyCartButton: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: Color.WHITE },
  PNLView: { ...centred, flexGrow: 1, marginTop: scaled(90) },
  PNLImage: { width: '50%', height: '50%' },

  // Delivery dates and calendar
  DaDateProductView: {
    ...row,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.GREY_1,
    backgroundColor: Color.WHITE,
  },
  dateSelectionMainView: { flex: 1, flexGrow: 1, backgroundColor: Color.WHITE },
  dateTextView: {
    ...outline(Color.GREY_3),
    ...centred,
    minWidth: 88,
    height: 57,
    marginRight: 8,
    paddingHorizontal: 16,
    borderRadius: 30,
  },
  calenderPickerView: { ...topCorners(16), backgroundColor: Color.WHITE },
  calenderPickerSubView: calendarBlock,
  calenderPickerSubView1: { ...calendarBlock, marginBottom: 0 },
  calenderPickerText: { ...row, padding: 16, borderBottomWidth: 1, borderBottomColor: Color.DIVIDER },
  daDateSelectionContainer: { paddingHorizontal: 16, paddingVertical: 16 },
  laterDateTextView: {
    ...outline(Color.GREY_3),
    ...rowApart,
    minHeight: 48,
    marginTop: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  imageIconStyle: square(scaled(16)),
  laterDateTextSubView: { ...row, columnGap: 8 },
});
