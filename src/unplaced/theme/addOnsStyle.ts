/*
 * Holds the styles of the add-on grid, its steppers, the checkout steps and the details sheet.
 * Sizes taken from `appWindow` are worked out once, when the module loads, and do not follow a
 * later change of the window. A tile and the grid's padding must be changed together: in a window
 * 400 wide a tile is 170 plus margins of 20, so two take 380 and the padding of 10 on either side
 * fills the row exactly. The connector's top margin of `scaled(10)` is likewise half the icon's
 * `scaled(20)`.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { topCorners } from '@/theme/shapes';

/**
 * Shared by `capsuleView`, which adds a bottom margin of 50, and `capsuleViewDa`, which takes it
 * as it is, so a change here shows in both. The radius of 50 is more than half the minimum height
 * of 35, which keeps the ends fully round, even if larger text makes the capsule grow up to a
 * height of 100. `as const` keeps `'center'` a literal type; widened to `string`, it would not be
 * accepted as a value of `justifyContent`.
 */
const capsule = {
  ...outline(Color.GREY_3),
  justifyContent: 'center',
  minHeight: 35,
  marginRight: 8,
  paddingHorizontal: 16,
  borderRadius: 50,
} as const;

/** The add-ons step, quantity steppers and the steps at the head of the checkout. */
export const addOnsStyle = StyleSheet.create({
  // The page. Its grid's padding and a tile's margins add up to the same gap at the sides and in the middle.
  gridViewBackground: { flex: 1, backgroundColor: Color.WHITE },
  grid_View_Background: { paddingHorizontal: 10, paddingTop: 8, backgroundColor: Color.WHITE },
  addOnScreenBgView: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  priceUpdateView: { ...rowApart, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: Color.WHITE },
  addOnsCount: {
    ...row,
    justifyContent: 'center',
    paddingVertical: 8,
    backgroundColor: 'rgba(43, 101, 210, 0.16)',
  },
  giftIconView: { ...square(20), marginRight: 8 },
  goToCartBtn: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    width: '50%',
    minHeight: 48,
    borderRadius: 4,
    backgroundColor: Color.PRIMARY_GREEN,
  },
  capsuleView: { ...capsule, marginBottom: 50 },
  capsuleText: { color: Color.GREY_5, lineHeight: 20, fontWeight: '500' },
  filterListView: { height: 60, backgroundColor: Color.WHITE },
  filterListContentStyle: { alignItems: 'flex-start', paddingTop: 12, paddingLeft: 16, paddingRight: 8 },

  // A tile of the grid
  addOnItemView: {
    width: appWindow.width / 2 - 30,
    marginHorizontal: 10,
    marginBottom: 24,
    backgroundColor: Color.WHITE,
  },
  addOnPriceView: { ...row, justifyContent: 'center', columnGap: 6, marginTop: 4, marginBottom: 8 },
  quantityBox: { ...square(25), ...centred, backgroundColor: Color.WHITE },
  itemQuantity: { textAlign: 'center' },
  plusMinusText: {
    ...centred,
    flex: 1,
    alignSelf: 'stretch',
    borderRadius: 4,
    backgroundColor: Color.PRIMARY_GREEN,
  },
  addOnImageSize: {
    width: appWindow.width / 2 - 35,
    height: appWindow.width / 2 - 40,
    borderWidth: 2,
    borderColor: Color.LIGHT_GREY,
    borderRadius: 10,
  },
  quantityChangeBgView: {
    ...outline(Color.PRIMARY_GREEN),
    ...row,
    alignSelf: 'center',
    justifyContent: 'center',
    width: '47%',
    height: 35,
    borderRadius: 8,
    overflow: 'hidden',
  },
  giftItemDiscountPrice: {
    textAlign: 'center',
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },

  // The stepper of a cart row
  cartAddonQtyView: { ...square(scaled(20)), ...centred, borderRadius: 5 },
  qtyCartMainView: {
    ...outline(Color.GREY_2),
    ...rowApart,
    width: scaled(85),
    height: 32,
    paddingHorizontal: 6,
    borderRadius: 8,
  },

  // Steps of the checkout: the connectors meet the icons at half their height
  checkHeaderImg: square(scaled(20)),
  checkoutHeaderConatiner: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '65%',
    marginTop: 8,
  },
  checkoutHeaderLine: { flex: 1, height: 1.5, marginTop: scaled(10), backgroundColor: Color.GREY_4 },
  checkOutHeaderSeparator: { height: 6, backgroundColor: Color.GREY_1 },
  capsuleViewDa: capsule,

  // The sheet with an add-on's details
  addonsDetailsContainer: {
    ...topCorners(16),
    maxHeight: appWindow.height * 0.8,
    padding: 16,
    backgroundColor: Color.WHITE,
  },
  addonsDetailsImage: { ...outline(Color.GREY_2), width: '100%', aspectRatio: 1, borderRadius: 8 },
  htmlContainer: { marginTop: 8, marginBottom: 16 },
  addonsDetailButtonContainer: { ...rowApart, columnGap: 16, paddingTop: 8 },
  addonDetailQytButton: {
    ...outline(Color.PRIMARY_GREEN),
    ...rowApart,
    flex: 1,
    height: scaled(49),
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  addonDetailQytIcons: { ...square(scaled(33)), ...centred, borderRadius: 8 },
  addItemButton: {
    ...centred,
    flex: 1,
    height: scaled(49),
    borderRadius: 8,
    backgroundColor: Color.PRIMARY_GREEN,
  },
});
