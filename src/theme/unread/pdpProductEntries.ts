/*
 * Styles the main body of a product page: image carousel with rating badge, name and price,
 * variant pickers, footer buttons and gallery. The carousel height follows the window width as
 * read at load, while the badge and rating are placed with scaled offsets. Shared helpers give the
 * base of an entry and the keys after them adjust it.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { aboveBottomBar, centred, outline, row, square } from '../layout';
import { scaled } from '../scaling';

/**
 * Both footer buttons use this one object, so a change here alters both; to make one differ,
 * spread it into a new entry. With flex 1 they share a row equally. Margins do not collapse in
 * React Native, so where scaled(16) is 16 the gap between neighbours is 16 + 16 = 32.
 */
const filledButton = {
  ...centred,
  ...outline(Color.VLR_GREEN_NEW),
  flex: 1,
  minHeight: 44,
  margin: scaled(16),
  borderRadius: 8,
  backgroundColor: Color.VLR_GREEN_NEW,
};

/**
 * The 24 taken off in imageHeight equals the two side margins of 12 in pdpImage, so a window 390
 * wide gives a height of 366; change these numbers together. Round shapes rest on a radius of at
 * least half the height: dotStyle has 4 for 8, vegnonvegContainer 23 for 45.
 * productPropImageContainer and productPropTitle split a row as 0.12 and 0.88, so 360 becomes 43.2
 * and 316.8. The negative margin of rupeeStyle pulls the next item 8 closer. overflow hidden is
 * needed where children with square corners would paint over rounded ones.
 */
export const unreadPdpProductEntries = StyleSheet.create({
  // Page frame, image carousel and rating badge
  imageHeight: { height: appWindow.width - 24 },
  flex1: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  dotStyle: { ...square(8), marginHorizontal: 3, borderRadius: 4 },
  productAllDetailStyle: { paddingBottom: 16, backgroundColor: Color.WHITE },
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
  productNameStyle: { marginBottom: 8 },
  productPriceStyle: { ...row, flexWrap: 'wrap' },
  rupeeStyle: { marginRight: -8 },
  listPriceStyle: { ...row, marginStart: 5 },
  discountPriceText: { marginStart: 8 },
  productBasicDetailStyle: { ...row, marginTop: 4 },
  productBasicViewStyle: { paddingVertical: 8 },
  productPropContainer: {
    flexDirection: 'row',
    width: '100%',
    paddingVertical: 10,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  productPropImageContainer: { flex: 0.12, alignItems: 'center' },
  productPropTitle: { flex: 0.88 },

  // Variants, express or courier switch and combos
  variantDialogCellOldPrice: { marginStart: 5 },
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

  // Full-screen gallery
  playIcon: { ...square(scaled(40)), position: 'absolute', alignSelf: 'center' },
});
