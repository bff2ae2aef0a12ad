/*
 * Draws one suborder as a card: a coloured header with its status, the recipient, a row for each
 * product and the buttons that fit the status. `orderStatus` decides from the status text what is
 * offered, and the helpers of `orderRecords` decide how it looks. The card keeps no state; each
 * press passes the suborder to the model from the context, which navigates, asks the shop or opens
 * the deletion sheet.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { indiaTime, writeLabel } from '@/base/clockTime';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { centred, row, square } from '@/theme/layout';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { orderStatus } from '@/utils/orderStatuses';
import {
  getOrderStatusColor,
  getOrderStatusImage,
  getOrderStatusTextColor,
  type SubOrderSummary,
} from '../orderRecords';
import { useMyOrders } from './myOrdersContext';

interface OrderCardProps {
  subOrder: SubOrderSummary;
}

/**
 * The delivery time and the trash button appear only for a delivered status, so other orders
 * cannot be deleted from here. The time pattern has a no-break space before `a`, which keeps "5:30
 * pm" together when the narrow text wraps.
 */
const CardHeader = ({ subOrder }: OrderCardProps) => {
  // The trash button only opens the `deletion` sheet, with the suborder as its subject. The
  // model's `deleteOrder` compares that subject's `subOrderId` before it closes the sheet again.
  const { sheets } = useMyOrders();
  const { subOrderStatus, deliveredDate, recipientName } = subOrder;
  // Text colour, ground and icon are all looked up by the same `subOrderStatus`, so they change
  // together when the model reads the list again.
  const color = getOrderStatusTextColor(subOrder);
  return (
    <View style={[myAccountStyle.orderCardHeader, { backgroundColor: getOrderStatusColor(subOrder) }]}>
      <View style={styles.status}>
        <Image source={getOrderStatusImage(subOrder)} style={myAccountStyle.orderCardHeaderImage} />
        <Text style={[textStyle.mPrimaryBlackBold, styles.statusText, { color }]}>{subOrderStatus}</Text>
      </View>
      {orderStatus(subOrderStatus).isDelivered && (
        <>
          <Text style={[textStyle.sGrey5, styles.time]}>
            {`On ${writeLabel(indiaTime(deliveredDate), 'MMMM Do YYYY, h:mm\u00a0a')}`}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Delete the order for ${recipientName}`}
            onPress={() => sheets.open('deletion', subOrder)}
            style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
          >
            <Image source={icons.trash} style={square(18)} />
          </Pressable>
        </>
      )}
    </View>
  );
};

/** What one person gets: where it stands, and what can be done with it. */
export const OrderCard = ({ subOrder }: OrderCardProps) => {
  // `openProduct` and `buyAgain` take the whole suborder and use the first entry of `productList`,
  // which is the gift. A press on the row of an add-on therefore opens the gift's page too.
  const { payNow, buyAgain, viewDetails, openProduct } = useMyOrders();
  const { subOrderStatus, recipientName, productList } = subOrder;
  // A list of names; each button below is drawn when its name is in it. With `details` alone there
  // is one button over the full width, and with two they share it equally through `flex: 1`. The
  // order on the card is that of the code, not of the list.
  const { buttons } = orderStatus(subOrderStatus);
  return (
    <View role="article" aria-label={`Gift for ${recipientName}`} style={myAccountStyle.orderDetailCard}>
      <CardHeader subOrder={subOrder} />
      <Text style={[textStyle.sGrey5, myAccountStyle.sentToContainer]}>
        {'Gift For: '}
        <Text style={textStyle.sPrimaryBlackMedium}>{recipientName}</Text>
      </Text>
      {productList.map(({ productId, productName, productImageURL }) => (
        <Pressable
          key={productId}
          accessibilityRole="button"
          onPress={() => openProduct(subOrder)}
          style={({ pressed }) => [myAccountStyle.orderDetailContainer, pressed && styles.pressed]}
        >
          <Picture uri={productImageURL} style={styles.picture} />
          <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.name]}>
            {productName}
          </Text>
        </Pressable>
      ))}
      <View style={myAccountStyle.ctaView}>
        {buttons.includes('pay') && (
          <ButtonVLR
            look="main"
            title={String.pay_now}
            onPress={() => payNow(subOrder)}
            style={styles.button}
          />
        )}
        {buttons.includes('buyAgain') && (
          <ButtonVLR
            look="main"
            title={String.Buy_Again}
            onPress={() => buyAgain(subOrder)}
            style={styles.button}
          />
        )}
        {buttons.includes('details') && (
          <ButtonVLR
            look="second"
            title={String.View_Details}
            onPress={() => viewDetails(subOrder)}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
};

/**
 * The trash button is 44 wide for the finger around an icon of 18, which leaves 13 on each side.
 * `marginRight: -12` takes most of that back, so the icon ends about 1 from the edge of the
 * header's content. In the header, the status may shrink and the time takes what is left.
 */
const styles = StyleSheet.create({
  status: { ...row, flexShrink: 1 },
  statusText: { flexShrink: 1 },
  time: { flex: 1, marginLeft: 8, textAlign: 'right' },
  delete: { ...centred, ...square(44), marginRight: -12 },
  pressed: { opacity: 0.6 },
  picture: { ...square(60), borderRadius: 8 },
  name: { flex: 1 },
  button: { flex: 1, minHeight: 44 },
});
