import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';

/** What the shared components draw with: headers, loaders, dialogs, check-box rows, feedback sheets. */
export const commonComponentStyle = StyleSheet.create({
  // Headers
  headerContainer: {
    paddingTop: 6,
    paddingBottom: 4,
    backgroundColor: Color.WHITE,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_1,
  },
  topHeaderContainer: {
    paddingTop: 6,
    backgroundColor: Color.WHITE,
    elevation: 1,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 0.5 },
    shadowOpacity: 0,
  },
  headerSubContainer: { ...row, minHeight: 44, paddingRight: 10 },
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
  headerSearchContainer: {
    ...row,
    ...outline(Color.GREY_2),
    minHeight: 40,
    marginHorizontal: 16,
    paddingHorizontal: 8,
    backgroundColor: Color.WHITE,
    borderRadius: 8,
  },
  headerIconContainer: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minWidth: 44,
    minHeight: 44,
  },
  topHeaderIconContainer: { ...centred, minWidth: 40, minHeight: 44 },
  topHeaderSearchContainer: {
    ...row,
    ...outline(Color.GREY_3),
    minHeight: 40,
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 10,
    backgroundColor: Color.GREY_ACCORDION_BG,
    borderRadius: 8,
  },
  headerSearchIconContainer: { ...row, flex: 1 },
  clearTextStyle: { paddingVertical: 12, paddingHorizontal: 8 },
  cartCountContainer: {
    ...centred,
    ...square(16),
    position: 'absolute',
    top: 0,
    end: 2,
    marginTop: 8,
    borderRadius: 8,
  },
  logoImageWithTitle: { width: 65, height: 35, resizeMode: 'contain' },
  logoImageWithoutTitle: square(20),
  headerVoiceIcon: { width: scaled(24), height: scaled(35), marginLeft: 8, resizeMode: 'contain' },
  headerVoiceIconView: { borderLeftWidth: 2, borderLeftColor: Color.GREY_2 },

  // Confirmation dialogs and bottom pop-ups
  actionConfirmDialogSubContainer: {
    alignItems: 'center',
    margin: 15,
    paddingBottom: 15,
    backgroundColor: Color.WHITE,
    borderRadius: 4,
  },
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
  actionConfirmButtonContainer: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  actionConfirmButton: {
    ...centred,
    ...outline(Color.VLR_GRAY),
    width: 120,
    minHeight: 44,
    padding: 10,
    borderRadius: 4,
  },
  actionConfirmPopUpConatiner: {
    ...topCorners(16),
    margin: 0,
    paddingBottom: 16,
    backgroundColor: Color.WHITE,
  },
  actionConfirmButton1: {
    ...centred,
    ...outline(Color.PRIMARY_GREEN),
    flex: 1,
    height: 49,
    borderRadius: 8,
  },
  actionConfirmPopUpHeader: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_1 },
  actionConfirmButtons: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_1,
  },
  logOutPopUpTitle: { paddingHorizontal: 16, paddingVertical: 24, textAlign: 'center' },

  // Loaders
  loaderCenterContainer: { ...centred, flex: 1 },
  loaderFooterContainer: { alignItems: 'center', margin: 8 },

  // Spacing helpers
  marginRight5: { marginRight: 5 },
  marginTop10: { marginTop: 10 },
  flex1DirectionRow: { flex: 1, flexDirection: 'row' },

  // Headings of product strips
  quickSearchTextStyle: { paddingTop: 16, paddingBottom: 4, paddingHorizontal: 12 },

  // Check-box rows
  checkBoxListItemContainer: { ...row, minHeight: 44, paddingHorizontal: 16, paddingVertical: 8 },
  checkBoxTextContainer: { flex: 1, marginLeft: 12 },
  ratingContainer: row,

  // Feedback, rating and media sheets
  feedBackContainter: { ...topCorners(20), padding: 16, backgroundColor: Color.WHITE },
  ratingPopUpContainer: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
  ratingBoxContainer: { alignItems: 'center', paddingTop: 16 },
  ratingInsideView: { alignItems: 'center', paddingTop: 12 },
  ratingsImage: { ...square(scaled(90)), alignSelf: 'center', borderRadius: 5 },
  starRatingView: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
  ratingTextValue: { textAlign: 'center' },
  ratingCountText: { marginTop: 4, textAlign: 'center' },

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
