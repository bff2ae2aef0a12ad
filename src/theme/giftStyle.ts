import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { lifted, topCorners } from './shapes';

/** A chip of the row over the product list. */
const headerChip = {
  ...row,
  justifyContent: 'center',
  marginRight: 10,
  paddingHorizontal: 15,
  paddingVertical: 8,
  borderRadius: 24,
} as const;

const capsule = {
  ...centred,
  flex: 1,
  minHeight: 46,
  margin: 6,
  paddingHorizontal: 8,
  borderWidth: 2,
  borderColor: Color.D_GRAY,
};

/** The product list with its bars and banners, product cards, reviews and the message card editor. */
export const giftStyle = StyleSheet.create({
  // Screen roots and the product list
  rootContainer: { ...aboveBottomBar, flex: 1 },
  giftListContainer: { flex: 1, backgroundColor: Color.WHITE },
  giftListHeaderTotalResults: { paddingHorizontal: 16, paddingVertical: 12 },
  reviewRatingHeaderContainer: { ...row, flexGrow: 1, justifyContent: 'center' },
  noProductContainer: { ...centred, flex: 1 },
  listContentContainer: { paddingBottom: scaled(70) },
  filterPopUpContainer: { ...topCorners(15), height: 0.7 * appWindow.height, overflow: 'hidden' },
  topHeaderFilterItemContainer: { ...headerChip, ...outline(Color.DIVIDER) },
  topHeaderFilterItemContainerSelected: { ...headerChip, ...outline(Color.DARK_GREEN) },
  filterCountContainer: {
    ...centred,
    ...square(16),
    marginLeft: 5,
    backgroundColor: Color.PRIMARY_GREEN_DARK,
    borderRadius: 8,
  },
  quickFilterFilterAndSortTitleView: {
    ...row,
    ...outline(Color.GREY_3),
    marginRight: 8,
    padding: scaled(10),
    borderRadius: scaled(20),
  },
  quickFilterSelectedCount: {
    ...centred,
    ...square(scaled(16)),
    marginLeft: 5,
    backgroundColor: Color.PRIMARY_GREEN_DARK,
    borderRadius: scaled(8),
  },
  promotionalImage: { flex: 1, marginBottom: 10, borderRadius: 8 },

  // Product cards
  giftItemContainer: {
    flex: 0.5,
    margin: 4,
    backgroundColor: 'transparent',
    borderRadius: 0,
    overflow: 'hidden',
  },
  giftItemSubContainer: { flexGrow: 1 },
  giftItemContent: { paddingTop: 10, paddingBottom: 12 },
  giftItemImage: { width: '100%', aspectRatio: 1, borderRadius: 8 },
  giftItemProductPrice: { marginRight: 5 },
  giftItemDiscountContainer: { ...row, marginLeft: 5 },
  giftItemDiscountPrice: {
    marginRight: 5,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },
  giftItemRatingRootContainer: { ...row, flexWrap: 'wrap', gap: 4, marginTop: 6 },
  ratingContainer: { flexDirection: 'row', justifyContent: 'center' },
  giftItemHorizontalMainContainer: {
    width: (appWindow.width - 48) / 2.2,
    margin: scaled(8),
    borderRadius: 8,
    overflow: 'hidden',
  },
  giftItemHorizontalImage: { width: '100%', aspectRatio: 1 },
  productAttrText: {
    paddingHorizontal: 4,
    paddingVertical: 3,
    backgroundColor: Color.PRIMARY_BLACK,
    borderRadius: 2,
    overflow: 'hidden',
  },
  priceContainer: { ...row, marginTop: 4 },
  ratingBg: { paddingHorizontal: 4, paddingVertical: 5, backgroundColor: Color.D_GREEN, borderRadius: 4 },
  addTocartView: {
    ...row,
    ...outline(Color.VLR_GREEN_NEW),
    justifyContent: 'center',
    marginBottom: 15,
    marginHorizontal: 10,
    padding: 10,
    backgroundColor: Color.VLR_GREEN_NEW,
    borderRadius: 5,
  },
  inYourCart: { ...outline(Color.VLR_GREEN_NEW), backgroundColor: Color.WHITE },
  widgetRatingContainer: {
    ...row,
    ...outline('rgba(0, 0, 0, 0)'),
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 5,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    borderRadius: 24,
  },
  giftHorizontalView: { ...outline(Color.GREY_2), marginBottom: 6, borderRadius: 8, overflow: 'hidden' },
  giftHorizontalRatingView: { ...row, flexWrap: 'wrap', marginBottom: scaled(4) },
  animatedStrip: { position: 'absolute', top: 0, left: 0 },
  attributeReview: { ...row, flexWrap: 'wrap' },

  // Sort and filter bar
  sortFilterBBContainer: {
    ...row,
    justifyContent: 'center',
    width: '100%',
    height: 60,
    paddingVertical: 5,
    backgroundColor: Color.WHITE,
    borderTopWidth: 1,
    borderTopColor: Color.LIGHT_GREY,
  },
  sortFilterBBSubContainer: {
    ...centred,
    flex: 1,
    alignSelf: 'stretch',
    borderLeftWidth: 2,
    borderLeftColor: Color.LL_GRAY,
  },
  sortFilterBBTitle: { paddingHorizontal: 5 },
  sortFilterBBSubTitle: { paddingHorizontal: 5 },
  filter: { ...row, justifyContent: 'center' },
  activeFilterCircle: { ...square(4), backgroundColor: Color.ERROR_RED, borderRadius: 2 },
  sortContainer: { ...row, justifyContent: 'center' },
  filterSortTextContainer: { ...row, justifyContent: 'center' },

  // Microsite section header
  micrositeListHeaderContainer: { ...rowApart, margin: 10 },
  micrositeCategoryTitle: { flexShrink: 1, flexWrap: 'wrap' },
  micrositeViewAll: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: Color.COLOR_PRIMARY,
    borderRadius: 4,
  },

  // Top banners and category capsules
  plpBannerContainer: {
    flexGrow: 1,
    height: appWindow.width / 3.4,
    margin: 5,
    backgroundColor: Color.WHITE,
    borderWidth: 3,
    borderColor: Color.WHITE,
    borderRadius: 4,
    elevation: 2,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.5,
    shadowRadius: 2,
  },
  plpCapsuleContainer: { ...capsule, borderRadius: scaled(50) },
  plpCapsuleContainerDa: { ...capsule, borderRadius: 4 },
  plpCapsuleText: { fontSize: 12, textAlign: 'center' },
  capsuleImageView: { alignItems: 'center', justifyContent: 'flex-start' },
  capsuleImage: { width: '90%', aspectRatio: 1, borderRadius: scaled(16) },
  capsuleImageText: { width: '80%', marginTop: 3, textAlign: 'center' },

  // Customer reviews
  customerReviewHeader: { flexGrow: 1, paddingTop: 10, paddingHorizontal: 15 },
  ratingReviewItemContainer: {
    ...lifted(2),
    ...outline(Color.VLR_Light_BG),
    flexDirection: 'row',
    flexGrow: 1,
    margin: 5,
    padding: 10,
    backgroundColor: Color.WHITE,
    borderRadius: 8,
  },
  ratingLetterBackground: { ...square(40), justifyContent: 'center', margin: 5, borderRadius: 20 },
  ratingLetter: { textAlign: 'center' },
  ratingReviewSubContainer: { width: 264, marginVertical: 5 },
  allRatingsContainer: { ...row, justifyContent: 'center', paddingHorizontal: 40 },
  tagsContainer: { margin: 4, padding: 5, backgroundColor: Color.GREY_1, borderRadius: 4 },

  // Invoice viewer
  pdf: { flex: 1 },

  // Free message card editor
  templateContainer: {
    ...row,
    justifyContent: 'center',
    margin: 5,
    padding: 12,
    borderWidth: 1,
    borderRadius: 50,
  },
  templateMainView: { ...topCorners(scaled(16)), padding: scaled(16), backgroundColor: Color.WHITE },
  occasionItemView: { ...rowApart, padding: 12 },
  messageTemplateCont: {
    ...row,
    justifyContent: 'center',
    marginTop: scaled(12),
    padding: 12,
    borderWidth: 1,
    borderColor: Color.GREY_3,
    borderRadius: scaled(8),
  },
  occasionListConatainer: {
    ...outline(Color.GREY_2),
    marginHorizontal: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  upFrontOccasion: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: scaled(8) },
  inputIcon: { ...square(20), marginLeft: 8 },
  occasionContainer: { ...topCorners(scaled(16)), paddingBottom: scaled(16), backgroundColor: Color.WHITE },
  errorInfo: {
    ...row,
    marginHorizontal: scaled(16),
    marginVertical: scaled(12),
    padding: 5,
    backgroundColor: Color.INFO_BLUE,
    borderRadius: 4,
  },
  errorIcon: { ...square(scaled(16)), marginRight: 8 },
  iconStyle: { ...square(16), marginRight: 6 },
});
