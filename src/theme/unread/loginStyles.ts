/*
 * Builds the style sheet for signing in, the one-time code, number change, buttons, dialogs,
 * account pages and store credit. Entries are mostly composed the same way: shared layout and
 * shape helpers are spread first and the entry's own keys follow, so a key written later wins over
 * the same key from a helper. Sizes passed through scaled depend on that helper, while plain
 * numbers and percentages do not. Everything is computed once, when the module loads, including
 * the window width and the platform checks, so a later change of the window does not reach these
 * values.
 */
import { Platform, StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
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
 * Several entries work as pairs. registerPhonePicker and textinputExtMobile round opposite ends,
 * as do countryCodePicker and phoneTextInput; the right-hand part thins or drops its left border
 * so that the seam is not drawn double. Keep the scaled(38) heights equal, or joined parts stop
 * lining up. The two provider boxes take 48% each: in a row 360 wide that is 172.8 twice, leaving
 * 14.4 between them. myButtonWithOtp holds only a colour, so size and shape must come from another
 * style. addressDropDownView is 100% high and needs a parent of known height, otherwise its right
 * border has nothing to span.
 */
export const unreadLoginStyles = StyleSheet.create({
  // Login screen: a picture on dark ground, the form on a sheet that overlaps it
  loginImageContainer: { width: appWindow.width },
  imageTopShadow: {
    ...topCorners(8),
    height: 7,
    marginHorizontal: 40,
    opacity: 0.2,
    backgroundColor: Color.WHITE,
  },

  // Fields and their errors
  texterror: { flexShrink: 1, marginLeft: 6 },
  textinputExt: {
    ...outline(Color.GRAY),
    ...row,
    flex: 1,
    justifyContent: 'center',
    height: scaled(38),
    minHeight: scaled(38),
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },
  containerfieldRegPh: { flexDirection: 'row' },
  textinputExtMobile: { ...roundedRight(scaled(8)), borderLeftWidth: 0.5 },
  errorContainer: {
    ...row,
    height: scaled(25),
    marginTop: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(214, 73, 39, 0.06)',
  },
  registerPhonePicker: {
    ...outline(Color.GREY_2),
    ...roundedLeft(scaled(8)),
    ...row,
    height: scaled(38),
    paddingHorizontal: 8,
  },

  // Sign-in providers
  or_gap: { ...rowApart, width: '100%' },
  other_login_container: { ...centred, width: '48%', height: 48, borderRadius: 4 },
  google_login_container: {
    ...outline(Color.GREY_2),
    ...centred,
    width: '48%',
    height: 48,
    borderRadius: 8,
  },
  appleBtn: { width: '100%', height: 40, marginTop: 16 },
  button_text: { textAlign: 'center' },
  socialLoginOption: { ...row, justifyContent: 'center', columnGap: 8 },

  // One-time code
  timer: { marginTop: 8, textAlign: 'center' },
  otpERRBox: { ...centred, marginTop: 8 },
  otpinput: {
    ...outline(Color.GRAY),
    alignSelf: 'center',
    width: '50%',
    marginTop: 16,
    padding: Platform.OS === 'ios' ? 10 : 8,
    borderRadius: 4,
    letterSpacing: 10,
    textAlign: 'center',
  },
  otpInputView: { ...outline(Color.GREY_2), width: 44, height: 48, borderRadius: 8, textAlign: 'center' },
  btnOtpResend: { ...row, justifyContent: 'center', minHeight: 44 },
  otpScreenText: { marginTop: 8, textAlign: 'center' },
  otpText: { ...rowApart, marginVertical: 24 },
  incorrectOtpMessage: { ...row, padding: 8, borderRadius: 4, backgroundColor: Color.WARNING_RED },

  // Change of the mobile number and the list of country codes
  addressRowView: { flexDirection: 'row' },
  changeMobileInput: {
    ...outline(Color.GREY_2),
    ...row,
    justifyContent: 'center',
    height: scaled(38),
    paddingHorizontal: 8,
  },
  countryCodePicker: roundedLeft(scaled(8)),
  phoneTextInput: { ...roundedRight(scaled(8)), flex: 1, borderLeftWidth: 0 },
  countryListInput: {
    ...outline(Color.GREY_2),
    ...row,
    height: scaled(40),
    marginBottom: 16,
    paddingHorizontal: 12,
    borderRadius: scaled(8),
  },
  countryListSeparator: { height: 1, backgroundColor: Color.GREY_2 },

  // Buttons
  myButton2: { ...lifted(2), ...centred, height: 50, borderRadius: 8, backgroundColor: Color.VLR_GREEN_NEW },
  myButton: {
    ...lifted(2),
    ...centred,
    width: '100%',
    minHeight: 48,
    borderRadius: 4,
    backgroundColor: Color.ORANGE,
  },
  myLoginButton: {
    ...centred,
    width: '100%',
    height: 49,
    borderRadius: 8,
    backgroundColor: Color.PRIMARY_GREEN,
  },
  myButtonWithOtp: { backgroundColor: Color.MED_GRAY },
  btnShopNow: {
    ...lifted(2),
    ...centred,
    alignSelf: 'center',
    width: '95%',
    paddingVertical: 15,
    borderRadius: 4,
    backgroundColor: Color.ORANGE,
  },
  applyCoupon: {
    ...outline(Color.PRIMARY_GREEN),
    width: '90%',
    marginTop: 12,
    borderRadius: 10,
    backgroundColor: Color.WHITE,
  },
  continueWithPebble: { width: '90%', borderRadius: 10, backgroundColor: Color.PRIMARY_GREEN },
  CartConfirmationButton: { ...lifted(2), ...centred, flex: 1, paddingVertical: 15, borderRadius: 8 },
  binText: { padding: 16 },

  // Small dialogs, pickers and separators
  EditDailoguestyle: { paddingHorizontal: 16, paddingVertical: 24 },
  DailoguestylePopUpButton: {
    ...outline(Color.BLACK),
    ...centred,
    width: '38%',
    minHeight: 44,
    borderRadius: 4,
  },
  textStyle: { width: '70%', textAlign: 'center' },
  MainContainerPicker: {
    ...outline(Color.GRAY),
    ...rowApart,
    width: '40%',
    padding: 10,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
  dialogStyle: { width: '85%', paddingTop: 20, borderColor: Color.ERROR_RED },
  DialogContentMyProfile: { width: '90%' },
  dailogText: { textAlign: 'center' },

  // Account tab, profile, new password and reminder form
  ListViewMyAccount: { ...lifted(1), ...row, marginTop: 16, borderRadius: 2, backgroundColor: Color.WHITE },
  EditDropDownListView: { flex: 1, marginTop: Platform.OS === 'ios' ? 2 : 0 },
  mainContainer: { ...aboveBottomBar, flex: 1, backgroundColor: Color.LIGHT_GREY },
  textinput: { ...outline(Color.GRAY), ...row, marginTop: 16, paddingHorizontal: 12, borderRadius: 4 },
  changePassword: { ...aboveBottomBar, padding: 16 },
  editProfileInput: {
    ...outline(Color.GREY_2),
    ...row,
    flex: 1,
    height: scaled(40),
    minHeight: scaled(40),
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  dropDownButton: rowApart,
  addressDropDownView: {
    ...row,
    height: '100%',
    marginRight: 8,
    paddingRight: 8,
    borderRightWidth: 1,
    borderRightColor: Color.GREY_2,
  },
  genderWithIcon: { ...row, columnGap: 8, minHeight: 48, paddingHorizontal: 16 },
  seperatorView: { height: 5, backgroundColor: Color.GREY_2 },
  inputIcon: { ...square(16), opacity: 0.3, backgroundColor: Color.GREY_2 },
  editProfileError: { marginTop: 4 },
  logOutButton: { ...row, minHeight: 48 },

  // Store credit
  walletLinerGradient: { ...centred, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 30 },
  walletCardView: { ...row, columnGap: 8 },
  walletPriceView: { fontSize: 25 },
  transactionView: {
    ...outline(Color.BLUE_BG),
    ...row,
    margin: 16,
    padding: 12,
    borderRadius: 5,
    backgroundColor: 'rgba(43, 101, 210, 0.2)',
  },
  faqView: { ...rowApart, minHeight: 48, padding: 16, backgroundColor: Color.GREY_ACCORDION_BG },
  usedAmountView: { ...row, marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: Color.BLUE_BG },
});
