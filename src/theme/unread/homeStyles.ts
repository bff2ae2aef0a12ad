/*
 * Styles the home screen's widgets: banners, grids, the gift finder, the recent-order strip,
 * carousels and occasion tabs. Banner heights are fractions of the window width, so pictures keep
 * roughly the same proportions from phone to phone, whereas text areas and icons use scaled or
 * fixed sizes. The order of work matters: the width is read first, the shared banner frame is made
 * next, and the table is computed from both. Since this happens at module load, a later change of
 * window size does not recompute these numbers.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { filling, topCorners } from '../shapes';

/**
 * Basis for the banner heights below. In the three-banner widget, a small picture is width / 3.4
 * high and the large one width / 1.7 + 10. The extra 10 stands for the two margins of 5 that meet
 * between the stacked small pictures. With a width of 390, two small ones give 114.7 + 114.7 + 10
 * = 239.4, and the large one 229.4 + 10 = 239.4, so their outer edges line up. A new margin in the
 * shared frame therefore calls for a new extra amount here too.
 */
const { width } = appWindow;

/** The frame and shadow of a picture in the three-banner widget. */
const framedBanner = {
  ...filling,
  margin: 5,
  backgroundColor: Color.WHITE,
  borderWidth: 3,
  borderColor: Color.WHITE,
  borderRadius: 4,
  elevation: 2,
  shadowColor: Color.BLACK,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.3,
  shadowRadius: 3,
};

/**
 * With a width of 390, rectBannerSVStyle is 130 high, rectBannerofferStyle 78 and its large form
 * 150. widgetContainer adds scaled(60) to width / 2.2, about 237 at a scale of 1, as a fixed
 * height, while trailoredForOcassionList uses its sum as a minimum and may grow.
 * occassionBannerWidget moves up by one point over what precedes it and has the same background as
 * occassionHeaderList, so no gap shows when they are stacked. A top of 5, as in giftIconStyle,
 * shifts the drawing without moving its neighbours. The zero elevation and shadow in
 * shopByTextStyle cancel values from styles placed before it in an array.
 */
export const unreadHomeStyles = StyleSheet.create({
  // Section layout shared by the widgets
  bannerText: row,
  gridViewStyles: { marginVertical: 15, paddingVertical: 5 },
  gridTopViewStyles: { ...rowApart, paddingBottom: 10, paddingHorizontal: 16.5 },
  singleGridCellSubContainer: { flex: 1, margin: 4, borderRadius: 8 },
  singleGridCellTextLayout: { ...centred, margin: 3, padding: 2, paddingVertical: 5 },
  singleGridImageStyle: { flex: 1, aspectRatio: 1, borderRadius: 8, resizeMode: 'contain' },
  shopByTextStyle: { flexGrow: 1, textAlign: 'center', opacity: 1, elevation: 0, shadowOpacity: 0 },
  gridCellImgContainer: { width: '100%', aspectRatio: 1, borderRadius: 16 },

  // Banner widgets
  inScroll: { height: '100%' },
  tripleBannerContainer: { flexDirection: 'row', marginHorizontal: 5 },
  tripleBannerLargeImage: { ...framedBanner, height: width / 1.7 + 10 },
  tripleBannerContainerView: { flex: 0.5, height: width / 1.7 + 10 },
  bannerImage: { flex: 1 },
  tripleBannerSmallImage: { ...framedBanner, height: width / 3.4 },
  homeTopCategoryView: { flexDirection: 'column', justifyContent: 'flex-start' },
  AllCategoriesTopViewStyles: { ...rowApart, paddingHorizontal: 16, paddingVertical: 10 },
  rectBannerStyle: { flex: 1, borderRadius: 8, resizeMode: 'stretch' },
  midNightBannerSubContainer: { flex: 1, padding: 12, borderRadius: 4 },
  midNightBannerImageStyle: { flex: 1, aspectRatio: 1.4, borderRadius: 4, resizeMode: 'stretch' },
  rectBannerSVStyle: {
    ...filling,
    height: width / 3,
    marginHorizontal: 16,
    marginVertical: 20,
    borderRadius: 8,
  },
  rectBannerofferStyle: { ...filling, height: width / 5 },

  // Gift finder
  quickSearchMasterView: {
    ...filling,
    marginTop: scaled(61),
    paddingTop: scaled(17),
    paddingBottom: scaled(5),
    paddingHorizontal: scaled(12),
    backgroundColor: Color.WHITE,
    borderRadius: scaled(16),
    elevation: 3,
    shadowColor: Color.GRAY,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 3,
  },
  quickSearchErrorStyle: { paddingLeft: 10, paddingBottom: 7 },
  quickSearchSubViewStyle: row,
  quickSearchSubmitButtonTextStyle: {
    ...centred,
    ...outline(Color.PRIMARY_GREEN),
    flex: 1,
    height: 32,
    marginHorizontal: 5,
    marginVertical: 10,
    backgroundColor: Color.PRIMARY_GREEN,
    borderRadius: 4,
  },
  labelContainer: { ...row, backgroundColor: Color.WHITE },
  labelTextInput: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 10 },
  quickSearchViewStyles: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 12,
    paddingHorizontal: 5,
  },
  bannerTitleContainer: { ...centred, flex: 0.5, paddingTop: 5 },
  quickSearchIcon: square(scaled(73)),
  quickSearchTitle: { position: 'absolute', marginLeft: scaled(19), paddingBottom: scaled(10) },
  quickSearchImageContainer: {
    ...outline(Color.DIVIDER),
    width: 90,
    height: 78,
    marginBottom: 5,
    borderRadius: 8,
  },
  quickSearchContainer: {
    marginTop: scaled(20),
    paddingHorizontal: scaled(16),
    paddingBottom: scaled(16),
    backgroundColor: Color.PRIMARY_GREY_BG,
  },
  quickSearchDividerView: { height: 1, marginTop: scaled(12), backgroundColor: Color.GREY_2 },
  quickSearchDivider: { width: '50%', marginTop: scaled(11), borderWidth: 2, borderRadius: 1 },
  quickSearchListView: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 10 },
  quickSearchListItem: { ...row, ...outline(Color.DIVIDER), margin: 5, padding: 12, borderRadius: 20 },
  quickSearchIcons: { ...square(12), top: 1, marginRight: 5 },
  quickSearchIconContainer: { ...row, position: 'absolute', width: '100%', marginLeft: scaled(15) },

  // Same-day countdown
  loginBannerText2Style: { marginLeft: 5 },

  // Recent-order strip
  rectBannerofferStyleLarge: { ...filling, height: width / 3 + 20 },
  orderStyle: { ...row, justifyContent: 'space-evenly' },
  giftIconStyle: { ...centred, ...square(40), top: 5, backgroundColor: Color.WHITE, borderRadius: 25 },
  stripTextStyle: { top: 5, width: '75%', fontSize: 14 },
  orderStripContainer: { height: 50, backgroundColor: Color.LIGHT_YELLOW },

  // Carousels
  crouselDotIndicator: { width: 20, height: 4, marginHorizontal: 3, borderRadius: 2 },

  // International section
  internationalContainer: { marginTop: 40, marginBottom: 30, paddingVertical: 16, borderRadius: 16 },

  // Small category strip
  categoryTitle: { paddingHorizontal: 16, paddingBottom: 12 },

  // Story grid
  widgetContainer: { ...centred, height: width / 2.2 + scaled(60) },

  // Occasion tabs
  occassionBannerWidget: { marginTop: -1, backgroundColor: Color.PRIMARY_GREY_BG },
  occassionBannerProductView: { ...row, justifyContent: 'center', height: scaled(25) },
  occassionHeaderList: { ...topCorners(12), overflow: 'hidden', backgroundColor: Color.PRIMARY_GREY_BG },
  occassionHeaderView: { ...centred, padding: 12 },
  trailoredForOcassionList: { ...centred, minHeight: width / 2.2 + scaled(70) },
});
