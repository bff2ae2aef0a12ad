/*
 * Draws the card of one sub-order: its numbers, its products and a chip with its status. All it
 * shows comes from the `subOrderDetails` handed in; only the press on a product goes to the page's
 * model. The status text is looked up twice, for the colours of the chip and for the look of a
 * cancelled order.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { orderStatus } from '@/utils/orderStatuses';
import { priceText } from '@/utils/prices';
import type { SubOrderDetails } from '../trackingRecord';
import { useTrackOrder } from '../trackOrderContext';

/**
 * The look-up gives only the icon and the colours; the words on the chip are the server's own.
 */
const StatusChip = ({ status }: { status: string }) => {
  const { icon, tint, text } = orderStatus(status).chip;
  return (
    <View style={[myAccountStyle.subOrderStatusView, { backgroundColor: tint }]}>
      <Image source={icon} style={myAccountStyle.orderIcon} />
      <Text style={[textStyle.mPrimaryBlackBold, { color: text }]}>{status}</Text>
    </View>
  );
};

/** What is on its way, and how it stands. */
export const OrderCard = ({ subOrderDetails }: { subOrderDetails: SubOrderDetails }) => {
  // Takes no product, so a press on an add-on opens the page of the gift too.
  const { openProduct } = useTrackOrder();
  const { orderId, subOrderId, subOrderStatus, trackingIdNumber, productDetails } = subOrderDetails;
  // Either a style or `false`, which a style list passes over, so it can stand in the lists below
  // without a further check. It marks the names and the prices, not the order numbers.
  const cancelled = orderStatus(subOrderStatus).isCancelled && myAccountStyle.cancelledText;
  // The line with the courier's number is left out while there is none. A product priced at 0
  // shows its name without a price line; the others show the price of one and the quantity, not
  // their product.
  return (
    <>
      {trackingIdNumber !== '' && (
        <Text selectable style={[textStyle.sGrey5, styles.tracking]}>{`AWD NO ${trackingIdNumber}`}</Text>
      )}
      <View style={myAccountStyle.orderCardView}>
        <View style={myAccountStyle.orderIdView}>
          <Text style={[textStyle.sPrimaryBlackMedium, myAccountStyle.orderIdContainer]}>
            {`${String.orderId} #${orderId}`}
          </Text>
          <Text style={[textStyle.sPrimaryBlackMedium, myAccountStyle.orderIdContainer]}>
            {`Sub ${String.orderId} #${subOrderId}`}
          </Text>
        </View>
        {productDetails.map(({ productId, productName, productImageURL, price, quantity }) => (
          <Pressable
            key={productId}
            accessibilityRole="button"
            onPress={openProduct}
            style={({ pressed }) => [
              myAccountStyle.orderDetailContainer,
              styles.gift,
              pressed && styles.pressed,
            ]}
          >
            <Picture uri={productImageURL} style={[myAccountStyle.productImage, styles.picture]} />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, cancelled]}>
                {productName}
              </Text>
              {price !== 0 && (
                <Text style={[textStyle.mGrey5, cancelled]}>{`${priceText(price)} x ${quantity}`}</Text>
              )}
            </View>
          </Pressable>
        ))}
        <StatusChip status={subOrderStatus} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  tracking: { marginTop: 16, marginHorizontal: 16 },
  gift: { paddingTop: 0, paddingBottom: 12 },
  pressed: { opacity: 0.6 },
  picture: { borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});
