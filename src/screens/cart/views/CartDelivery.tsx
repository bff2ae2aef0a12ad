/*
 * Shows a group's arrival as a button that opens the change of its date, with a strip below when
 * the time slot has run out or was changed. The group comes in as a prop, the expired one is read
 * from the cart's state, and `dates` takes over on a tap.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { useCart, useCartState } from '../cartContext';
import { nameInCart } from '../cutOff';
import { arrivalText } from '../deliveryTexts';
import type { MyCartData } from '../records';
import { ArrivalTexts } from './ArrivalTexts';

interface CartDeliveryProps {
  deliveryDetails: MyCartData;
  /** Place of the group, from 0. */
  cartIndex: number;
}

/** When and how a group is delivered; a tap changes it. */
export const CartDelivery = ({ deliveryDetails, cartIndex }: CartDeliveryProps) => {
  const { dates } = useCart();
  // The state holds a single name, which is compared with the one `nameInCart` makes of this
  // group.
  const isExpired = useCartState(({ expiredItem }) => expiredItem === nameInCart(deliveryDetails));
  const today = useToday();
  // Has to stay below the hooks, which React needs in the same order on each render. Without a
  // date the whole box is left out, and with it the tap that changes the delivery.
  if (!deliveryDetails.deliveryDate) return null;
  const arrival = arrivalText(deliveryDetails, today);
  // An expired slot hides the note about a changed one, so the two strips never show together. The
  // first item decides whether the gift comes on several days; a group without items counts as not
  // doing so.
  return (
    <View style={styles.whole}>
      <Pressable
        role="button"
        aria-label={`Change delivery: ${arrival}`}
        onPress={() => dates.changeDeliveryDate(cartIndex)}
        style={({ pressed }) => [styles.box, isExpired && styles.expired, pressed && styles.pressed]}
      >
        <Image source={icons.calendarDelivery} style={square(22)} />
        <ArrivalTexts
          arrival={arrival}
          takesSeveralDays={deliveryDetails.items[0]?.isMultiOrderProduct}
          shippingMethodName={deliveryDetails.shippingMethodName}
          shippingPrice={deliveryDetails.shippingPrice}
        />
        <View style={styles.chevron}>
          <MaterialIcons name="chevron-right" size={18} color={Color.PRIMARY_GREEN} />
        </View>
      </Pressable>
      {isExpired && <ErrorMsgStrip msg={String.Time_Slot_Expiry_Msg} />}
      {!isExpired && Boolean(deliveryDetails.timeSlotChangeMsg) && (
        <ErrorMsgStrip type="info" msg={String.Auto_select_TimeSlot_Msg} />
      )}
    </View>
  );
};

/**
 * Expiry colours the border and a press the background, so an expired box still shows that it is
 * pressed.
 */
const styles = StyleSheet.create({
  whole: { rowGap: 8, margin: 12, marginTop: 4 },
  box: { ...row, ...outline(Color.DIVIDER), columnGap: 12, padding: 12, borderRadius: 8 },
  expired: { borderColor: Color.ERROR_RED },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  chevron: { ...centred, ...outline(Color.DIVIDER), ...square(24), borderRadius: 4 },
});
