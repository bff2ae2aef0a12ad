import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline, row, rowApart, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';
import { unreadAccountOrderEntries } from './unread/accountOrderEntries';

/** The list of orders, an order waiting for its payment, and the tracking of an order. */
export const accountOrderEntries = StyleSheet.create({
  ...unreadAccountOrderEntries,

  // Order list and its delete sheet
  orderDetailCard: {
    ...outline(Color.BLUE_BORDER),
    marginHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  sentToContainer: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: Color.GREY_ACCORDION_BG },
  orderCardHeader: { ...rowApart, minHeight: 44, paddingHorizontal: 12 },
  orderCardHeaderImage: { ...square(16), marginRight: 8 },
  orderDetailContainer: { ...row, columnGap: 12, paddingHorizontal: 12, paddingTop: 12 },
  ctaView: { ...row, columnGap: 12, padding: 12 },
  deletePopUpMainView: { ...topCorners(scaled(15)), backgroundColor: Color.WHITE },
  deleteTextStyle: { marginHorizontal: 16, marginVertical: 8, lineHeight: scaled(20) },
  deleteButtonView: { ...row, columnGap: 12, padding: 16 },

  // Order tracking and its edit sheets
  cancelledText: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  orderCardView: {
    ...outline(Color.BLUE_BORDER),
    margin: 16,
    borderRadius: scaled(16),
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  orderIdView: { ...rowApart, flexWrap: 'wrap', gap: 8, padding: 12 },
  orderIdContainer: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  subOrderStatusView: { ...row, paddingHorizontal: 12, paddingVertical: 10 },
  bottomPopUpView: { ...topCorners(scaled(16)), backgroundColor: Color.WHITE },
  orderIcon: { ...square(scaled(16)), marginRight: 8 },
  editIconImage: square(scaled(16)),
  productImage: square(scaled(60)),

  // Order journey. A step's box holds its icon between two connectors; the box's padding brings them in line
  // with the connector between the boxes.
  orderJourneyModalContainer: { ...topCorners(16), padding: 16, backgroundColor: Color.WHITE },
  orderStatusesContainer: {
    ...row,
    width: '100%',
    height: scaled(50),
    paddingHorizontal: scaled(10),
    borderRadius: scaled(8),
  },
  orderStatusBoxOutsideTopLine: { width: scaled(2), height: scaled(10), marginLeft: scaled(14) },
  orderStatusInsideBottomLine: { width: scaled(2), height: scaled(10), marginLeft: scaled(14) },
  orderStatusContainer: { ...square(scaled(30)), borderRadius: scaled(4), borderColor: Color.GREY_5 },
  orderStatusOutsideBottomLine: { width: scaled(2), height: scaled(15), marginLeft: scaled(24) },
});
