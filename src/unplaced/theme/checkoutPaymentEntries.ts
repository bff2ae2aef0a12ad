import { StyleSheet } from 'react-native';
import { AppConstant } from '@/config/constants';
import { Color } from '@/theme/color';
import { Dimen } from '@/theme/dimen';
import { centred, outline, row, rowApart, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { topCorners } from '@/theme/shapes';

/** The payment page with its cards, wallets and sheets, and the screens that it opens. */
export const checkoutPaymentEntries = StyleSheet.create({
  paymentTextView: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },

  // Wallet sheet
  walletnumberinput: { ...outline(Color.GRAY), ...row, height: 45, paddingHorizontal: 12, borderRadius: 4 },
  walletButtonView: { ...rowApart, columnGap: 12, marginTop: 16 },
  walletButtonStyle: {
    ...centred,
    flex: 1,
    minHeight: 48,
    borderRadius: 1,
    backgroundColor: Color.ORANGE,
  },
  roundedButtonStyle: {
    ...outline(Color.BLACK),
    ...centred,
    flex: 1,
    minHeight: 48,
    borderRadius: 1,
    backgroundColor: Color.WHITE,
  },
  walletPopUpStyles: { ...topCorners(10), backgroundColor: Color.WHITE },
  walletPopUpInnerStyles: {
    ...topCorners(10),
    paddingStart: Dimen.dimen_10,
    paddingEnd: Dimen.dimen_10,
    paddingVertical: 16,
    backgroundColor: Color.WHITE,
  },
  texterror: { marginLeft: 2, marginTop: 4 },
  walletPopUpLogoStyles: { width: 96, height: 32 },
  walletPopUpLogoView: { ...rowApart, marginBottom: 8 },
  walletPopUpCloseStyles: { ...centred, ...square(44) },
  walletsNumberStyle: { flex: 1, height: '100%', paddingVertical: 0 },
  offersTCView: { ...topCorners(4), padding: 16, backgroundColor: Color.WHITE },

  // Ways to pay
  savedcardImageStyle: { width: 40, height: 24 },
  paymentOptionStyles: { ...row, minHeight: 56, paddingHorizontal: 16 },
  footerIconImgs: { alignSelf: 'center', width: 250, height: 25, marginBottom: 36, resizeMode: 'cover' },
  upiItemName: { flex: 1, marginLeft: 12 },
  saveCardRbiGuidelinesView: { padding: 16 },
  saveCardGuidelinesTxt: { flexShrink: 1, marginLeft: 12 },
  saveCardGuidelinesView: { ...row, marginTop: 16 },
  saveCardRow: {
    ...rowApart,
    minHeight: 44,
    marginTop: 16,
    paddingHorizontal: 12,
    backgroundColor: Color.BLUE_BG,
  },
  saveCardGuidelinesImg: square(20),
  listView: { ...row, minHeight: 56, paddingHorizontal: 16, paddingVertical: 8 },
  inputView: { ...outline(Color.GREY_3), ...row, height: scaled(40), borderRadius: scaled(8) },
  mobileView: {
    ...row,
    height: scaled(38),
    paddingHorizontal: 12,
    borderRightWidth: 1,
    borderRightColor: Color.GREY_2,
  },
  mainButtonView: {
    ...centred,
    minHeight: 48,
    margin: scaled(16),
    marginTop: scaled(12),
    borderRadius: scaled(8),
    backgroundColor: Color.PRIMARY_GREEN,
  },
  noteView: {
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: Color.BLUE_BG,
  },
  offerView: { ...outline(Color.GREY_2), ...rowApart, minHeight: 36, paddingHorizontal: 12, borderRadius: 4 },
  paymentOptionListView: { backgroundColor: Color.WHITE },
  recommendedText: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 },
  upiInputStyle: {
    ...outline(Color.GREY_3),
    height: scaled(38),
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },

  // The sheet that asks whether a bank's offer shall hold
  offerConfirmationView: { ...rowApart, padding: 16 },
  binPopUpYesButton: {
    ...centred,
    width: AppConstant.DEVICE_WIDTH / 2 - 20,
    height: 48,
    borderRadius: scaled(8),
    backgroundColor: Color.PRIMARY_GREEN,
  },
  binPopUpNoButton: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    width: AppConstant.DEVICE_WIDTH / 2 - 25,
    height: 48,
    borderRadius: scaled(8),
    backgroundColor: Color.WHITE,
  },

  // Cards and saved ids
  cardView: { ...row, paddingHorizontal: 16, paddingVertical: 12 },
  cvvInputView: {
    ...outline(Color.GREY_3),
    ...row,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },
  linkWalletNoteView: { marginHorizontal: 16, marginVertical: 12 },
  saveVpaView: {
    ...row,
    marginTop: 12,
    paddingHorizontal: 8,
    borderRadius: scaled(4),
    backgroundColor: Color.BLUE_BG,
  },
  cardInputView: {
    ...outline(Color.GREY_3),
    ...row,
    height: scaled(38),
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },
  walletView: { ...row, minHeight: 44, paddingHorizontal: 12, borderRadius: 5 },
});
