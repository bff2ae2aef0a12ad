/*
 * Defines styles for the order list, an unpaid order under the empty cart, order tracking and the
 * steps of an order's journey. They are computed once, when the module loads, from the window's
 * width and the scaling helper. Shared pieces such as `outline`, `centred` and `row` are spread
 * before an entry's own properties, so the entry has the last word where both set the same one.
 * Keep that order when editing.
 */
import { StyleSheet } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { lifted } from '../shapes';

/**
 * Buttons have a `minHeight` so that larger text can stretch them, while the text field
 * `cakeMsgTextInput` is fixed at 38 and drops its vertical padding, which Android would otherwise
 * add and crowd the text. `myOrderSatusContainer` takes 2 / 3.2, or 62.5 %, of the window: 243.75
 * of 390. `orderStatusImage` fills its icon plus a margin on both sides, 16 + 2 × 6 = 28 at a
 * window width of 350, and 30.8 at 420. Whatever lines up with it must scale the same way.
 */
export const unreadAccountOrderEntries = StyleSheet.create({
  // Order list and its delete sheet
  viewDetailsButton: { ...outline(Color.DIVIDER), ...centred, flex: 1, minHeight: 44, borderRadius: 8 },
  deleteOrderBtn: { ...outline(Color.DIVIDER), ...centred, minHeight: 48, borderRadius: 8 },
  deleteDivider: { height: 1, backgroundColor: Color.GREY_2 },
  deleteNoBtn: { flex: 0.5 },
  deleteBtn: square(scaled(20)),
  deleteBtnView: { ...row, justifyContent: 'flex-end', minWidth: 44, minHeight: 44 },

  // An order waiting for its payment, under the empty cart
  myOrderSatusContainer: { justifyContent: 'center', width: (appWindow.width * 2) / 3.2, paddingLeft: 12 },
  myAccountTrackButton: { ...rowApart, minHeight: 44, paddingHorizontal: 12, backgroundColor: Color.LL_GRAY },
  cartPncButton: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    minHeight: 48,
    margin: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  cartPncImage: { ...square(scaled(60)), borderRadius: 4 },
  cartPncContainer: {
    ...outline(Color.GREY_2),
    marginHorizontal: 16,
    marginTop: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  cartPncRecipient: { margin: 12, padding: 8, borderRadius: 4, backgroundColor: Color.GREY_ACCORDION_BG },

  // Order tracking and its edit sheets
  myOrdersContainer: { ...row, paddingVertical: 12, backgroundColor: Color.WHITE },
  SquareShapeView: {
    ...outline(Color.SIMILAR_DIVIDER_D5),
    ...square(90),
    borderRadius: 4,
    backgroundColor: Color.LL_GRAY,
    shadowColor: Color.D_BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 2,
  },
  TextMyOrders: { flexShrink: 1, marginLeft: 12 },
  padding: { width: 150, paddingVertical: 4 },
  trackOrderdetails: { justifyContent: 'space-evenly' },
  TrackOrderView: { padding: 16 },
  myButton: {
    ...lifted(2),
    ...centred,
    width: '100%',
    minHeight: 48,
    padding: 12,
    borderRadius: scaled(8),
    backgroundColor: Color.PRIMARY_GREEN,
  },
  cakeMsgTextInput: {
    ...outline(Color.GREY_6),
    height: 38,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  salutationTextView: { ...row, columnGap: 4 },
  emailInputTextView: {
    ...outline(Color.GREY_2),
    ...rowApart,
    height: scaled(38),
    marginTop: 16,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Color.LL_GRAY,
  },
  recepientAddView: { ...rowApart, columnGap: 12 },
  cardViewContainer: { marginTop: 16 },
  msgOnCakeView: square(scaled(20)),
  cardMsg: square(scaled(20)),
  divider: { height: 5, backgroundColor: Color.GREY_1 },
  priceComponentView: { padding: 16 },
  cakeViewContainer: { marginTop: 16 },
  cakeMsgContainer: { padding: 16 },
  salutationValueText: { marginHorizontal: 6 },
  emailIconImage: square(scaled(16)),
  senderTextInput: { flex: 1 },
  needHelpText: { marginTop: 24, marginBottom: 8, textAlign: 'center' },

  // Order journey. A step's box holds its icon between two connectors; the box's padding brings them in line
  // with the connector between the boxes.
  orderStatusImage: { ...square(scaled(16)), margin: scaled(6) },
});
