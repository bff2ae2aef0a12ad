/*
 * Builds one flat sheet from shared layout pieces, the unread entries and the entries below, once,
 * when the module loads. Order decides twice: an entry here replaces an unread one of the same
 * name whole, and inside an entry a key written after a spread overrides the spread's value. Sizes
 * come from three sources that don't move together: plain numbers, numbers passed through scaled,
 * and widths worked out from the window. The location bubble is drawn by two entries that must
 * agree in colour: the arrow is a box of no size whose bottom border shows as a triangle 16 wide
 * and 9 high, in the same black as the content box.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from './color';
import { centred, outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { filling, lifted } from './shapes';
import { unreadHomeStyles } from './unread/homeStyles';

/**
 * Read once at load, so the sizes worked out from it stay as they are if the window changes later.
 * The amounts taken off are side room: with a width of 390, crouselImageContainer is 342 wide,
 * while crouselImageContainerFullWidth takes the full 390 and leaves 358 between its paddings of
 * 16. sgpBackgroundImage gets the same 358 as its width, and giftOfTheDay gets it as its height,
 * so a picture there is square only when it is 358 wide too. Changing the side padding of 16 means
 * changing the 32 with it, or these edges no longer line up. In both carousel entries the width
 * stands after the filling spread, so it has the last word.
 */
const { width } = appWindow;

/** The home screen, its widgets and what floats over them; also the bottom tabs' icons. */
export const homeStyles = StyleSheet.create({
  ...unreadHomeStyles,

  // Bottom tabs
  tabTopBorder: {
    width: scaled(50),
    height: scaled(3),
    borderBottomLeftRadius: 2,
    borderBottomRightRadius: 2,
  },
  tabIconContainer: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingBottom: 6 },

  // Section layout shared by the widgets
  homeBannersSeparator: { marginTop: scaled(24) },

  // Banner widgets
  rectBannerofferStyleInner: { flex: 1, marginBottom: 0, borderRadius: 19, resizeMode: 'stretch' },
  dotStyle: { ...square(6), marginHorizontal: 3, borderRadius: 4 },

  // Gift finder
  appUpdateView: {
    ...lifted(2),
    ...row,
    ...outline(Color.VLR_YELLOW),
    ...filling,
    justifyContent: 'center',
    margin: 10,
    padding: 10,
    backgroundColor: Color.VLR_LIGHT_ORANGE,
    borderRadius: 4,
  },
  appUpdateButton: {
    ...row,
    justifyContent: 'center',
    marginLeft: 8,
    padding: 3,
    backgroundColor: Color.VLR_YELLOW,
    borderRadius: 4,
  },
  quickSearchSubmitButtonText: { textAlign: 'center' },
  quickSearchDot: { ...square(6), marginLeft: 4, backgroundColor: Color.ALERT_RED, borderRadius: 6 },

  // Same-day countdown
  TimerForSameDayMV: { flex: 1, marginHorizontal: 10, marginVertical: 5, padding: 10, borderRadius: 4 },
  homepageTimerBg: {
    ...filling,
    flexDirection: 'row',
    height: scaled(120),
    marginHorizontal: 16,
    paddingLeft: 8,
    borderRadius: 16,
  },
  homepageTimerMainView: {
    ...row,
    position: 'absolute',
    justifyContent: 'center',
    width: '100%',
    height: '100%',
    paddingHorizontal: 20,
  },
  homepageTimerLeftImg: square(scaled(81)),
  homepageTimerButton: {
    ...centred,
    width: '100%',
    marginTop: 5,
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(5),
    backgroundColor: Color.VLR_GREEN_NEW,
    borderRadius: 4,
  },

  // Overlays
  scrollToTopStyle: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 10,
    paddingVertical: 5,
    backgroundColor: Color.LIGHT_BLACK,
    borderRadius: 15,
  },
  locationWidgetArrow: {
    ...square(0),
    left: 14,
    alignSelf: 'flex-start',
    backgroundColor: Color.TRANSPARENT,
    borderStyle: 'solid',
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 9,
    borderLeftColor: Color.TRANSPARENT,
    borderRightColor: Color.TRANSPARENT,
    borderBottomColor: Color.BLACK,
  },
  locationWidgetContent: {
    justifyContent: 'center',
    width: '100%',
    minHeight: '100%',
    paddingHorizontal: 10,
    paddingVertical: 8,
    backgroundColor: Color.BLACK,
    borderRadius: 8,
  },
  locationContainer: { position: 'absolute', alignSelf: 'flex-start', paddingHorizontal: scaled(12) },

  // Carousels
  crouselDotContainer: {
    ...row,
    justifyContent: 'center',
    width: '100%',
    height: scaled(22),
    marginTop: 8,
  },
  crouselImageContainer: { ...filling, width: width - 48 },
  crouselImageContainerFullWidth: { ...filling, width, paddingHorizontal: 16 },
  giftOfTheDay: { height: width - 32 },

  // Trust figures
  trustedQcContainer: {
    ...filling,
    flexDirection: 'row',
    height: 108,
    paddingVertical: 20,
    backgroundColor: Color.LIGHT_BG_GREEN,
  },
  trustedView: {
    ...centred,
    flex: 1 / 3,
    paddingHorizontal: 10,
    borderRightWidth: 1,
    borderRightColor: Color.BORDER_1,
  },
  qcView: { ...centred, flex: 1 / 3, paddingHorizontal: 10 },
  trustedQcImage: { ...square(25), left: -8 },
  trustedQcTextView: { ...centred, marginTop: 5 },
  trustedSubView: { ...row, justifyContent: 'center' },

  // Story grid
  leftSGPImage: {
    position: 'absolute',
    alignSelf: 'flex-start',
    width: '50%',
    height: scaled(234),
    marginLeft: 16,
  },
  sgpBackgroundImage: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: width - 32,
    height: scaled(174),
    paddingVertical: 12,
  },
  sgpCategoryView: { ...row, marginBottom: 8, padding: 4, borderRadius: 8 },
  sgpCategoryText: { ...rowApart, flex: 1, paddingHorizontal: 10 },
  homeSgpBannerHeader: { alignSelf: 'flex-end', width: '50%', paddingRight: 16, paddingBottom: 8 },
  sgpBannerCategoryImage: { ...square(40), borderRadius: 8 },
});
