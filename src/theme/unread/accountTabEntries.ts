import { Platform, StyleSheet } from 'react-native';
import { Color } from '../color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';

const outlinedButton = {
  ...outline(Color.PRIMARY_GREEN),
  ...centred,
  flex: 1,
  minHeight: 48,
  borderRadius: scaled(10),
  backgroundColor: Color.WHITE,
} as const;

/** Screen roots, the account tab with its contact block and log-out sheet, and account deletion. */
export const accountTabEntries = StyleSheet.create({
  // Screen roots
  mainContainer: { flex: 1, backgroundColor: Color.WHITE },
  animation: { ...centred, flex: 1 },
  TrackOrderMaincontainer: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  screenbackground: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  ViewContainer: { flex: 1, backgroundColor: Color.WHITE },

  // Account tab. The grid's padding and a tile's margins give the same gap at the sides and in the middle.
  btnSignUplogin: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    width: '100%',
    minHeight: 48,
    borderRadius: scaled(8),
    backgroundColor: Color.PRIMARY_GREEN,
  },
  signUpContainer: { padding: 16, backgroundColor: Color.WHITE },
  headerInfoContainer: { ...rowApart, columnGap: 16, padding: 16, backgroundColor: Color.LIGHT_BG_GREEN },
  mobileNumContainer: { ...row, columnGap: 6, marginTop: 8, marginRight: 16 },
  emailContainer: { ...row, flexShrink: 1, columnGap: 6, marginTop: 8 },
  headerCommonBtnfirst: {
    ...outline(Color.GREY_3),
    flex: 0.5,
    justifyContent: 'center',
    minHeight: 56,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  commonView: { ...row, columnGap: 8 },
  loggedInView: { paddingHorizontal: 16, paddingVertical: 8 },
  menuView: {
    ...rowApart,
    width: '100%',
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_1,
  },
  menuViewContainer: { ...row, flexShrink: 1, columnGap: 12 },
  menuFlatlist: { paddingHorizontal: 8, paddingVertical: 16 },
  separationLine: { height: 5, backgroundColor: Color.GREY_1 },
  hideContactUsView: { rowGap: 16, padding: 16 },

  // Contact block and log-out sheet
  cancelBtn: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    width: '48%',
    minHeight: 48,
    borderRadius: scaled(10),
    backgroundColor: Color.PRIMARY_GREEN,
  },
  logOutBtn: { ...outlinedButton, marginLeft: scaled(8) },
  callUsBtn: outlinedButton,
  logOutBtnView: { ...rowApart, padding: 16 },
  contactUsView: { ...row, marginTop: 16, paddingHorizontal: 16 },
  contactUsInfoView: { ...row, columnGap: 8, marginTop: 8, paddingHorizontal: 16 },
  contactUsInfo: {
    ...centred,
    flex: 1,
    padding: 6,
    borderRadius: 3,
    backgroundColor: Color.VLR_Light_Background,
  },
  // The picture is wider than its holder and stands out by the same bit on both sides.
  writeUsView: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '82%',
    height: 55,
    marginVertical: 16,
  },
  contactUsImageBg: {
    ...outline(Color.GREY_1),
    position: 'absolute',
    left: '-5%',
    width: '110%',
    height: 55,
    borderRadius: scaled(8),
  },

  // Account deletion; the second field serves the older message-card editor
  myButtonAddOns: { height: 50, padding: 0, borderRadius: 0 },
  textInput: { height: 45, borderBottomWidth: 1, borderBottomColor: Color.LIGHT_BLACK },
  checkBoxContainer: { ...row, minHeight: 44 },
  TextInput: {
    ...outline(Color.GREY_3),
    flex: 1,
    width: '90%',
    padding: Platform.OS === 'ios' ? 15 : 0,
  },

  clearIconImage: square(scaled(16)),
});
