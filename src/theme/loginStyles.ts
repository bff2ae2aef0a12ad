import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';
import { unreadLoginStyles } from './unread/loginStyles';

/** Login, registration and profile. Many other screens borrow buttons, fields and small dialogs from here. */
export const loginStyles = StyleSheet.create({
  ...unreadLoginStyles,

  // Login screen: a picture on dark ground, the form on a sheet that overlaps it
  Logincontainer: { flex: 1, backgroundColor: Color.PRIMARY_BLACK },
  backIcon: {
    ...row,
    position: 'absolute',
    zIndex: 1,
    minWidth: 44,
    minHeight: 44,
    marginTop: scaled(12),
    marginLeft: scaled(16),
  },
  subContainer: {
    ...topCorners(scaled(24)),
    flex: 1,
    paddingTop: scaled(48),
    paddingHorizontal: 16,
    backgroundColor: Color.WHITE,
  },
  logoContainer: {
    ...square(scaled(70)),
    ...centred,
    position: 'absolute',
    top: scaled(-35),
    alignSelf: 'center',
    elevation: 3,
    borderRadius: scaled(50),
    backgroundColor: Color.WHITE,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
  },

  // One-time code
  otpTextInput: {
    ...outline(Color.GREY_2),
    ...square(scaled(64)),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
  },

  // Change of the mobile number and the list of country codes
  changeMobileNumContainer: { ...topCorners(scaled(16)), padding: 16, backgroundColor: Color.WHITE },
  countryListContainer: { ...topCorners(scaled(16)), flex: 1, padding: 16, backgroundColor: Color.WHITE },
  countryListSubView: { ...outline(Color.GREY_1), flex: 1, borderRadius: scaled(8), overflow: 'hidden' },

  // Buttons
  ButtonContainer: centred,

  // Small dialogs, pickers and separators
  RightArrowStyle: { color: Color.BLACK },
  textLine: { ...row, marginVertical: 16 },
  hairline: { flex: 1, height: 1, marginHorizontal: 8, backgroundColor: Color.GREY_2 },
  ListViewBox: { ...rowApart, minHeight: 48, paddingHorizontal: 16 },
  passwordShowIcon: { ...row, justifyContent: 'center', minWidth: 44 },

  // Account tab, profile, new password and reminder form
  genderPopUpHeader: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
  bottomPopUpWrapper: { ...topCorners(scaled(16)), backgroundColor: Color.WHITE },
  bottomButton: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
  },
});
