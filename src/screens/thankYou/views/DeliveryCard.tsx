/*
 * Draws one delivery of an order as a card, with a button that leads to its tracking page. The
 * lines for place and time are written by deliveryLines, and an empty string from there, like an
 * empty product name or picture address, leaves its part out. The card keeps no state: the button
 * hands the delivery back to the model.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { writePlace, writeWhen } from '../deliveryLines';
import type { OrderedDelivery } from '../orderDetail';
import { useThankYou } from '../thankYouContext';

const Line = ({ icon, children }: { icon: number; children: ReactNode }) => (
  <View style={styles.line}>
    <Image source={icon} style={square(20)} />
    <View style={styles.lineTexts}>{children}</View>
  </View>
);

interface DeliveryCardProps {
  /** Of the whole order. */
  orderId: string;
  /**
   * Goes whole to onMyOrderPage, which sends it along as a route parameter beside its subOrderId
   * and country code.
   */
  delivery: OrderedDelivery;
}

/** What one person gets, where and when. */
export const DeliveryCard = ({ orderId, delivery }: DeliveryCardProps) => {
  const { onMyOrderPage } = useThankYou();
  const hasFlatAndLocality = useFeature(({ enableHouseNumberLocality }) => enableHouseNumberLocality);
  const { imageUrl, productName, quantity } = delivery.gift;
  const { recipientName } = delivery.recipientInfo;
  // Worked out before the markup, since it decides two things there: with a place the name ends in
  // a comma and the place follows beneath, without one the bare name stands alone.
  const place = writePlace(delivery, hasFlatAndLocality);
  const when = writeWhen(delivery);
  // The checks compare with '' so that an absent part yields false, which React skips, and not a
  // string directly inside a View. A quantity of 3 adds "x 3" to the name, with a no-break space
  // that keeps the number beside its x; a quantity of 1 shows the name alone.
  return (
    <View role="article" aria-label={`Gift for ${recipientName}`} style={styles.card}>
      <View style={styles.gift}>
        <View style={styles.texts}>
          {productName !== '' && (
            <Text style={textStyle.lPrimaryBlackBold}>
              {quantity > 1 ? `${productName} x\u00a0${quantity}` : productName}
            </Text>
          )}
          <Line icon={icons.box}>
            <Text style={textStyle.mPrimaryBlack}>{`Order No. ${orderId}`}</Text>
          </Line>
        </View>
        {imageUrl !== '' && <Picture uri={imageUrl} style={styles.picture} />}
      </View>
      <Line icon={icons.truckFastGrey}>
        <Text style={textStyle.mPrimaryBlackBold}>{place === '' ? recipientName : `${recipientName},`}</Text>
        {place !== '' && <Text style={textStyle.mGrey5}>{place}</Text>}
      </Line>
      {when !== '' && (
        <Line icon={icons.clock}>
          <Text style={textStyle.mPrimaryBlackBold}>{when}</Text>
        </Line>
      )}
      <ButtonVLR
        look="second"
        title={String.View_Details}
        onPress={() => onMyOrderPage(delivery)}
        style={styles.details}
      />
    </View>
  );
};

/**
 * In texts and lineTexts, flex: 1 takes the width left beside the picture or icon, so that long
 * names wrap there.
 */
const styles = StyleSheet.create({
  card: { ...outline(Color.GREY_3), gap: 12, padding: 16, borderRadius: 16 },
  gift: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  lineTexts: { flex: 1, gap: 2 },
  picture: { ...square(72), borderRadius: 8 },
  details: { marginTop: 4 },
});
