/*
 * Gathers the product page's styles into one sheet while the module loads, so sizes taken from the
 * window are worked out once and do not follow a later resize. The imported entries are spread
 * first, which lets an entry of the same name here replace them. In `animatedStyle` the box has no
 * size of its own: the black top border, 60 high, meets the transparent right border, 25 wide,
 * along a slant and leaves a half-transparent triangle.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { unreadPdpProductEntries } from './unread/pdpProductEntries';

/**
 * Whole-number width, used as the upper limit of `pdpLargeImage`, whose height is the smaller of
 * this and three fifths of the height. A window of 390 by 844 gives min(390, 506.4) = 390.
 */
const deviceWidth = Math.round(appWindow.width);

/**
 * Rounded before it is divided, so the results can still be fractions: 844 / 7 makes
 * `pdpImageIcon` about 120.6 high. On a wide window it also decides `pdpLargeImage`: 800 by 1000
 * gives min(800, 600) = 600.
 */
const deviceHeight = Math.round(appWindow.height);

/** The product itself: pictures, name and price, variants, buttons, and the full-screen gallery. */
export const pdpProductEntries = StyleSheet.create({
  ...unreadPdpProductEntries,

  // Page frame, image carousel and rating badge
  imagePagerStyle: { height: appWindow.width, backgroundColor: Color.WHITE },

  // Name, price and product details
  productDetailsStyle: { paddingTop: 12, paddingHorizontal: 16, backgroundColor: Color.WHITE },
  stripText: { flexShrink: 1, marginStart: 6 },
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
  skuContainer: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginVertical: 8 },
  flavourButton: {
    ...row,
    ...outline(Color.GREY_3),
    justifyContent: 'center',
    minHeight: 44,
    padding: 10,
    paddingHorizontal: 15,
    borderRadius: 24,
  },

  // Footers and buttons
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
  pdpVideoView: { width: appWindow.width, aspectRatio: 1 },
});
