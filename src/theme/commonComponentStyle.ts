import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';
import { unreadCommonComponentStyle } from './unread/commonComponentStyle';

/** What the shared components draw with: headers, loaders, dialogs, check-box rows, feedback sheets. */
export const commonComponentStyle = StyleSheet.create({
  ...unreadCommonComponentStyle,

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
  cartCountContainer: {
    ...centred,
    ...square(16),
    position: 'absolute',
    top: 0,
    end: 2,
    marginTop: 8,
    borderRadius: 8,
  },

  // Confirmation dialogs and bottom pop-ups
  actionConfirmDialogSubContainer: {
    alignItems: 'center',
    margin: 15,
    paddingBottom: 15,
    backgroundColor: Color.WHITE,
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

  // Loaders
  loaderCenterContainer: { ...centred, flex: 1 },
  loaderFooterContainer: { alignItems: 'center', margin: 8 },

  // Headings of product strips
  quickSearchTextStyle: { paddingTop: 16, paddingBottom: 4, paddingHorizontal: 12 },

  // Check-box rows
  checkBoxListItemContainer: { ...row, minHeight: 44, paddingHorizontal: 16, paddingVertical: 8 },
  checkBoxTextContainer: { flex: 1, marginLeft: 12 },
  ratingContainer: row,

  // Feedback, rating and media sheets
  feedBackContainter: { ...topCorners(20), padding: 16, backgroundColor: Color.WHITE },
  ratingBoxContainer: { alignItems: 'center', paddingTop: 16 },
  ratingsImage: { ...square(scaled(90)), alignSelf: 'center', borderRadius: 5 },
  starRatingView: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
  ratingCountText: { marginTop: 4, textAlign: 'center' },
});
