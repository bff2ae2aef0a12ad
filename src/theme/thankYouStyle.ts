import { StyleSheet } from 'react-native';
import { Color } from './color';
import { outline } from './layout';
import { scaled } from './scaling';
import { unreadThankYouStyle } from './unread/thankYouStyle';

/** What follows a payment: the order's confirmation, or the failed payment with its way back. */
export const thankYouStyle = StyleSheet.create({
  ...unreadThankYouStyle,

  // Page frame and the order-placed header
  confirmText: { marginHorizontal: 16, textAlign: 'center' },

  // The question for whom the gift was
  orderRelationMainContainer: {
    margin: 16,
    padding: scaled(16),
    borderRadius: scaled(8),
    backgroundColor: Color.VLR_Light_BG,
  },
  orderRelationLable: {
    ...outline(Color.GREY_3),
    margin: scaled(5),
    padding: scaled(10),
    borderRadius: scaled(20),
    backgroundColor: Color.WHITE,
  },

  // Failed payment. The feedback banner's texts lie over its picture, so both count from the banner's top.
  paymentFailedImage: { alignSelf: 'center', width: scaled(159), height: scaled(132), marginTop: scaled(16) },
  orderFailImageContainer: {
    alignItems: 'center',
    paddingBottom: 16,
    backgroundColor: Color.LIGHTEST_ORANGE,
  },
});
