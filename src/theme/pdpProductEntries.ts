import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { aboveBottomBar, centred, outline, row, square } from './layout';
import { scaled } from './scaling';

const deviceWidth = Math.round(appWindow.width);
const deviceHeight = Math.round(appWindow.height);

const filledButton = {
  ...centred,
  ...outline(Color.VLR_GREEN_NEW),
  flex: 1,
  minHeight: 44,
  margin: scaled(16),
  borderRadius: 8,
  backgroundColor: Color.VLR_GREEN_NEW,
};

/** The product itself: pictures, name and price, variants, buttons, and the full-screen gallery. */
export const pdpProductEntries = StyleSheet.create({
  // Page frame, image carousel and rating badge
  imageHeight: { height: appWindow.width - 24 },
  flex1: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  dotStyle: { ...square(8), marginHorizontal: 3, borderRadius: 4 },
  productAllDetailStyle: { paddingBottom: 16, backgroundColor: Color.WHITE },
  imagePagerStyle: { height: appWindow.width, backgroundColor: Color.WHITE },
  pdpImageRatingSubcontainer: {
    ...row,
    ...outline('rgba(0, 0, 0, 0)'),
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  pdpImageRatingContainer: { position: 'absolute', bottom: scaled(35), left: scaled(20) },
  ratingView: { top: scaled(10), justifyContent: 'center', height: scaled(50) },
  pdpImage: { flex: 1, marginTop: 12, marginHorizontal: 12, borderRadius: 8 },
  dotIndicatorContainer: { ...row, justifyContent: 'center', paddingVertical: 8 },

  // Name, price and product details
  productDetailsStyle: { paddingTop: 12, paddingHorizontal: 16, backgroundColor: Color.WHITE },
  productNameStyle: { marginBottom: 8 },
  productPriceStyle: { ...row, flexWrap: 'wrap' },
  rupeeStyle: { marginRight: -8 },
  listPriceStyle: { ...row, marginStart: 5 },
  discountPriceText: { marginStart: 8 },
  productBasicDetailStyle: { ...row, marginTop: 4 },
  productBasicViewStyle: { paddingVertical: 8 },
  stripText: { flexShrink: 1, marginStart: 6 },
  productPropContainer: {
    flexDirection: 'row',
    width: '100%',
    paddingVertical: 10,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  productPropImageContainer: { flex: 0.12, alignItems: 'center' },
  productPropTitle: { flex: 0.88 },
  priceInfo: { ...row, alignSelf: 'flex-start', minHeight: 32 },
  prodDetailAccordionContainer: {
    marginHorizontal: scaled(15),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  socialProofContainer: {
    ...row,
    justifyContent: 'center',
    height: scaled(28),
    marginHorizontal: 16,
    borderRadius: 4,
    backgroundColor: Color.LIGHT_BROWN,
  },

  // Variants, express or courier switch and combos
  comboDialogCell: { ...row, minHeight: 76, paddingHorizontal: 16, paddingVertical: 8 },
  variantDialogCellOldPrice: { marginStart: 5 },
  skuContainer: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginVertical: 8 },
  skuButton: {
    ...row,
    flex: 1,
    justifyContent: 'center',
    padding: scaled(10),
    paddingVertical: scaled(8),
    borderWidth: 2,
    borderRadius: 40,
  },
  vegnonvegContainer: {
    ...row,
    ...outline(Color.GREY_3),
    justifyContent: 'center',
    height: 45,
    paddingHorizontal: 15,
    borderRadius: 23,
  },
  optionsContainer: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  variantContainer: { ...square(92), margin: 3, borderRadius: 10 },
  flavourButton: {
    ...row,
    ...outline(Color.GREY_3),
    justifyContent: 'center',
    minHeight: 44,
    padding: 10,
    paddingHorizontal: 15,
    borderRadius: 24,
  },
  vegnonvegListItem: { ...row, minHeight: 48, paddingHorizontal: 16, paddingVertical: 8 },
  variantEggTitleContainer: {
    justifyContent: 'center',
    height: 60,
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_2,
  },
  eggEgglessContainer: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  skuDeliveryTypeView: { ...centred, flexShrink: 1, marginStart: 8 },

  // Footers and buttons
  footerAddToCart: filledButton,
  footerBuyNow: filledButton,
  animatedStyle: {
    ...square(0),
    borderStyle: 'solid',
    borderTopWidth: 60,
    borderTopColor: Color.BLACK,
    borderRightWidth: 25,
    borderRightColor: 'transparent',
    opacity: 0.5,
    backgroundColor: 'transparent',
  },
  animatedContainer: { ...row, justifyContent: 'center', width: '100%' },
  animatedInnerView: { flexDirection: 'row' },
  myButton: {
    ...centred,
    width: '100%',
    height: scaled(48),
    marginTop: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  pdpAddToCart: {
    ...centred,
    ...outline(Color.VLR_GREEN_NEW),
    flex: 1,
    marginHorizontal: 4,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  pdpFooterButton: { ...row, justifyContent: 'center', gap: 8 },

  // Full-screen gallery
  pdpLargeImage: { height: Math.min(deviceWidth, (3 / 5) * deviceHeight) },
  imagesList: {
    paddingTop: 10,
    paddingStart: 10,
    paddingEnd: 5,
    paddingBottom: 30,
    backgroundColor: Color.WHITE,
  },
  pdpSmallImages: { ...centred, ...square(100), borderRadius: 10 },
  pdpCrossIcon: { ...centred, alignSelf: 'flex-end', minWidth: 44, minHeight: 44, marginEnd: 12 },
  pdpImageIcon: { justifyContent: 'center', height: deviceHeight / 7, backgroundColor: Color.WHITE },
  pdpImageIcons: { flex: 1, justifyContent: 'space-between', backgroundColor: Color.WHITE },
  playIcon: { ...square(scaled(40)), position: 'absolute', alignSelf: 'center' },
  pdpVideoView: { width: appWindow.width, aspectRatio: 1 },
});
