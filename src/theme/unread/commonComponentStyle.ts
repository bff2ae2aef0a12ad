/*
 * Collects styles for shared pieces: page headers, confirmation dialogs, rating sheets, the
 * password form and occasion chips. Touchable parts tend to set a least height instead of a fixed
 * one, so larger text can stretch them, while logos have fixed boxes in which 'contain' fits the
 * picture without cropping.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, square } from '../layout';
import { scaled } from '../scaling';

/**
 * submitBtn needs both kinds of shadow settings: elevation draws it on Android, the shadow offset,
 * opacity and radius on iOS. Chips in ocassionMainView wrap onto new lines, and their margins of 4
 * add up to 8 between neighbours. At a scale of 1 a chip is 40 high with a radius of 22, more than
 * half its height, so its ends are round; scale both values together to keep that shape.
 */
export const unreadCommonComponentStyle = StyleSheet.create({
  // Headers
  homePageHeaderContainer: {
    ...row,
    width: '100%',
    minHeight: 48,
    paddingHorizontal: 20,
    backgroundColor: Color.WHITE,
    shadowColor: Color.GREY_8,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
  },
  topHeaderIconContainer: { ...centred, minWidth: 40, minHeight: 44 },
  clearTextStyle: { paddingVertical: 12, paddingHorizontal: 8 },
  logoImageWithTitle: { width: 65, height: 35, resizeMode: 'contain' },
  logoImageWithoutTitle: square(20),
  headerVoiceIcon: { width: scaled(24), height: scaled(35), marginLeft: 8, resizeMode: 'contain' },
  headerVoiceIconView: { borderLeftWidth: 2, borderLeftColor: Color.GREY_2 },

  // Confirmation dialogs and bottom pop-ups
  actionConfirmTitle: { marginHorizontal: 20, marginVertical: 40, textAlign: 'center' },
  actionButton: {
    ...centred,
    ...outline(Color.VLR_GRAY),
    width: 120,
    minHeight: 44,
    padding: 10,
    backgroundColor: Color.LL_GRAY,
    borderRadius: 4,
  },
  logOutPopUpTitle: { paddingHorizontal: 16, paddingVertical: 24, textAlign: 'center' },

  // Spacing helpers
  marginRight5: { marginRight: 5 },
  marginTop10: { marginTop: 10 },
  flex1DirectionRow: { flex: 1, flexDirection: 'row' },

  // Feedback, rating and media sheets
  ratingPopUpContainer: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
  ratingInsideView: { alignItems: 'center', paddingTop: 12 },
  ratingTextValue: { textAlign: 'center' },

  // Password form
  submitBtn: {
    ...centred,
    width: '50%',
    height: 48,
    backgroundColor: Color.PRIMARY_GREEN,
    borderRadius: 8,
    elevation: 5,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.8,
    shadowRadius: 1,
  },
  submitBtnView: { alignItems: 'center', marginVertical: 24 },

  // Occasion chips
  ocassionItemView: {
    ...centred,
    ...outline(Color.GREY_3),
    height: scaled(40),
    margin: 4,
    paddingHorizontal: scaled(15),
    borderRadius: scaled(22),
  },
  ocassionMainView: { flexDirection: 'row', flexWrap: 'wrap', padding: 10 },
});
