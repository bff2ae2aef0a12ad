import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { aboveBottomBar, centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { lifted, topCorners } from './shapes';
import { unreadGiftStyle } from './unread/giftStyle';

/** The product list with its bars and banners, product cards, reviews and the message card editor. */
export const giftStyle = StyleSheet.create({
  ...unreadGiftStyle,

  // Screen roots and the product list
  rootContainer: { ...aboveBottomBar, flex: 1 },
  giftListContainer: { flex: 1, backgroundColor: Color.WHITE },
  giftListHeaderTotalResults: { paddingHorizontal: 16, paddingVertical: 12 },
  listContentContainer: { paddingBottom: scaled(70) },
  filterPopUpContainer: { ...topCorners(15), height: 0.7 * appWindow.height, overflow: 'hidden' },
  filterCountContainer: {
    ...centred,
    ...square(16),
    marginLeft: 5,
    backgroundColor: Color.PRIMARY_GREEN_DARK,
    borderRadius: 8,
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
  giftItemDiscountPrice: {
    marginRight: 5,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },
  giftItemRatingRootContainer: { ...row, flexWrap: 'wrap', gap: 4, marginTop: 6 },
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
  activeFilterCircle: { ...square(4), backgroundColor: Color.ERROR_RED, borderRadius: 2 },
  sortContainer: { ...row, justifyContent: 'center' },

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
});
