import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import type { DADeliveryDetail, DAProductDetail } from '@/base/deliveryGroups';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { formatDate } from '@/utils/dayTexts';
import { daysInARowText, slotText } from '../../../cart/deliveryTexts';
import { ArrivalTexts } from '../../../cart/views/ArrivalTexts';

interface CartDeliveryProps {
  deliveryDetails: DADeliveryDetail;
  cartIndex: number;
  /** Opens the way to another day; false says that the gift has one already. */
  changeDeliveryDate: (cartIndex: number, isFirstDate: boolean) => void;
  /** The gift, then its add-ons. The sheet of expired slots names none. */
  productDetail?: DAProductDetail[];
  /** Small label on the edge of the box. */
  hovertextValue?: string;
  /** In the sheet of expired slots, which says itself what has happened. */
  isFromPopUp?: boolean;
}

/** When and how a gift of the delivery page arrives; a tap changes it. */
export const CartDelivery = ({
  deliveryDetails,
  cartIndex,
  changeDeliveryDate,
  productDetail,
  hovertextValue = '',
  isFromPopUp = false,
}: CartDeliveryProps) => {
  const { deliveryDate, deliveryDateId, deliveryDatesList, timeSlot, expiredTime } = deliveryDetails;
  const today = useToday();
  const takesSeveralDays = productDetail?.[0]?.isMultiOrderProduct;
  const day = takesSeveralDays
    ? daysInARowText({ shippingDetails: { deliveryDatesList } })
    : formatDate(deliveryDateId, today) || deliveryDate;
  const arrival = [day, slotText(timeSlot)].filter(Boolean).join(', ');
  return (
    <View style={styles.whole}>
      <Pressable
        role="button"
        aria-label={`Change delivery: ${arrival}`}
        onPress={() => changeDeliveryDate(cartIndex, false)}
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        <Image source={icons.calendarDelivery} style={square(22)} />
        <ArrivalTexts
          arrival={arrival}
          takesSeveralDays={takesSeveralDays}
          shippingMethodName={deliveryDetails.shippingMethodName}
          shippingPrice={deliveryDetails.shippingPrice}
        />
        <MaterialIcons name="chevron-right" size={22} color={Color.PRIMARY_GREEN} />
      </Pressable>
      {hovertextValue !== '' && (
        <Text style={[textStyle.xsGrey5, styles.label]}>{` ${hovertextValue} `}</Text>
      )}
      {expiredTime && !isFromPopUp && <ErrorMsgStrip type="info" msg={String.Time_Slot_Expiry_Msg} />}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { rowGap: 8 },
  box: { ...outline(Color.DIVIDER), ...row, columnGap: 12, padding: 12, borderRadius: 8 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  label: { position: 'absolute', top: -7, left: 12, backgroundColor: Color.WHITE, pointerEvents: 'none' },
});
