/*
 * Styles the page shown after an order, for a placed order as well as for a failed payment. The
 * placed case has a header strip and order cards; the failed case has its own strip, order number
 * and feedback banner, and the button entries close the set. Vertical distances are mostly scaled
 * while several side margins are plain numbers, so the two need not grow by the same factor.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, square } from '../layout';
import { scaled } from '../scaling';

/**
 * Card and divider colours go in pairs: mainOrderDetailContainer and hairline use GREY_3, while
 * mainOrderDetailContainerSecond and hairlineSecond use GREY_1, so recolour them together.
 * BgImageFeedback is absolute and takes no room in the layout, which lets the texts lie over it.
 * Its top margin is scaled(20) and that of feedBackMsgPnc scaled(28), so with a factor of 1 the
 * text starts 8 below the picture's edge; moving one means moving the other. IconFeedbackArrow is
 * shifted 15 left and 30 up from its normal place, and its neighbours stay where they were.
 */
export const unreadThankYouStyle = StyleSheet.create({
  // Page frame and the order-placed header
  maincontainer: { flex: 1, backgroundColor: Color.WHITE },
  headerContainer: { paddingHorizontal: 8, paddingVertical: 12, backgroundColor: Color.WHITE },
  orderPlacedContainer: {
    ...row,
    justifyContent: 'center',
    height: scaled(32),
    marginHorizontal: scaled(8),
    marginTop: scaled(4),
    marginBottom: scaled(8),
    borderRadius: 4,
    backgroundColor: Color.LIGHTEST_GREEN,
  },
  orderPlacedIcon: { marginRight: scaled(6), color: Color.GREEN_OFFER },

  // Order cards
  mainOrderDetailContainer: {
    ...outline(Color.GREY_3),
    marginHorizontal: 16,
    marginTop: scaled(16),
    padding: scaled(15),
    borderRadius: scaled(16),
  },
  mainOrderDetailContainerSecond: {
    ...outline(Color.GREY_1),
    marginHorizontal: 16,
    marginTop: scaled(40),
    padding: scaled(15),
    borderRadius: scaled(16),
  },
  orderDetailContainer: { flexDirection: 'row', justifyContent: 'space-between' },
  orderDetailContainerIcon: square(scaled(20)),
  addressInfoContainer: { maxWidth: '80%', marginLeft: scaled(8) },
  orderDetailInfoContainer: { ...row, marginTop: scaled(16) },
  orderDetailSpace: { flexShrink: 1, marginLeft: scaled(8) },
  imageSquareView: {
    ...square(scaled(60)),
    ...outline(Color.SIMILAR_DIVIDER_D5),
    borderRadius: 4,
    backgroundColor: Color.LL_GRAY,
    shadowColor: Color.D_BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 2,
  },
  btnShopNow: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    width: '100%',
    minHeight: 44,
    marginTop: scaled(12),
    padding: scaled(10),
    borderRadius: scaled(10),
  },
  hairline: { height: 1, backgroundColor: Color.GREY_3 },
  hairlineSecond: { height: 1, backgroundColor: Color.GREY_1 },
  addressParent: { flex: 1, paddingRight: 12 },

  // The question for whom the gift was
  orderRelationContainer: { flexDirection: 'row', flexWrap: 'wrap', marginTop: scaled(16) },

  // Failed payment. The feedback banner's texts lie over its picture, so both count from the banner's top.
  mainOrderFailContainer: { paddingBottom: 16, backgroundColor: Color.WHITE },
  paymentFailedContainer: {
    ...centred,
    height: scaled(33),
    marginHorizontal: scaled(8),
    marginTop: scaled(12),
    marginBottom: scaled(8),
    borderRadius: 4,
    backgroundColor: Color.WARNING_RED,
  },
  orderIdContainer: { alignItems: 'center', marginTop: 8 },
  orderIdContainerText: { maxWidth: '70%', marginTop: 12, textAlign: 'center' },
  BgImageFeedback: {
    ...outline(Color.GREY_1),
    position: 'absolute',
    width: '100%',
    height: 64,
    marginTop: scaled(20),
    borderRadius: scaled(8),
  },
  feedBackMsgPnc: { marginTop: scaled(28), marginHorizontal: scaled(10) },
  FeedBackText: { marginVertical: 4, marginHorizontal: scaled(10) },
  IconFeedbackArrow: { position: 'relative', alignSelf: 'flex-end', right: 15, bottom: 30 },

  // Buttons
  footerAddToCart: {
    ...outline(Color.VLR_GREEN_NEW),
    ...centred,
    flex: 1,
    margin: scaled(10),
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  retryBtnContainer: { ...row, justifyContent: 'center' },
  rupeeImage: { ...square(scaled(25)), marginRight: 8 },
  pncFeddbackBtn: {
    ...centred,
    alignSelf: 'center',
    width: '90%',
    height: 45,
    margin: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
});
