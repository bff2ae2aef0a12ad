/*
 * Draws one unpaid order as a card: a capsule with its status and date, then the gift with its
 * recipient, then a button to retry the payment. It keeps no state and starts no payment itself; a
 * press is handed to the caller through `navigateTo`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { deviceTime, writeLabel } from '@/base/clockTime';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { canBePaid } from '@/utils/orderStatuses';
import type { SubOrderItem } from '../records';
import { CapsuleView } from './CapsuleView';

interface SubOrderProductDetailsProps {
  subOrderDetail: SubOrderItem;
  /** Leads to the payment. */
  navigateTo: () => void;
}

/** A gift that was ordered and still waits for its payment. */
export const SubOrderProductDetails = ({ subOrderDetail, navigateTo }: SubOrderProductDetailsProps) => {
  const { subOrderStatus, refundStatus, orderDateTimeStamp, recipientName, productImageURL, productName } =
    subOrderDetail;
  // The button hangs on `canBePaid(subOrderStatus)`, the same test that
  // `UnpaidOrders.onSubmitClick` makes before it pays, so keep the two alike. `refundStatus` is
  // passed to the capsule and has no say in whether the button shows.
  return (
    <View style={styles.card}>
      <CapsuleView
        status={subOrderStatus}
        refundStatus={refundStatus}
        date={writeLabel(deviceTime(orderDateTimeStamp), "DD MMM 'YY")}
      />
      <View style={styles.gift}>
        <Picture uri={productImageURL} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={textStyle.sPrimaryGreenMedium}>{`Send to: ${recipientName}`}</Text>
          <Text numberOfLines={2} style={textStyle.mGrey6}>
            {productName}
          </Text>
        </View>
      </View>
      {canBePaid(subOrderStatus) && (
        <ButtonVLR look="second" title={String.retryPaymentBtn} onPress={navigateTo} style={styles.button} />
      )}
    </View>
  );
};

/**
 * `overflow: 'hidden'` cuts the capsule to the card's rounded corners. `flex: 1` on the texts
 * keeps long names within the width that the picture leaves.
 */
const styles = StyleSheet.create({
  card: { ...outline(Color.DIVIDER), marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  gift: { ...row, columnGap: 12, padding: 12 },
  picture: { ...outline(Color.GREY_2), ...square(72), borderRadius: 8 },
  texts: { flex: 1, rowGap: 6 },
  button: { marginHorizontal: 12, marginBottom: 12 },
});
