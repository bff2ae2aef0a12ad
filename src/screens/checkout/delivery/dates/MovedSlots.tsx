/*
 * Lists the gifts whose earlier slot has expired, each with the missed slot struck through and
 * beneath it either the day now booked or a field for choosing one. The groups come from the cart
 * in the page state, so a change noted there shows here. Changing a day goes through
 * dates.changeDeliveryDate, which closes this sheet first, and CONTINUE hands over to
 * order.updateCartAndGetNext.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useToday } from '@/base/clock';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { Divider } from '@/components/texts/Divider';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { centred, rowApart, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { formatDate } from '@/utils/dayTexts';
import { priceText } from '@/utils/prices';
import { getFormatedTimeSlot } from '@/utils/slotTimes';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import { movedGifts } from '../deliveryState';
import { CartDelivery } from '../giftCard/CartDelivery';
import { DApageSelectDeliveryDate } from '../giftCard/DApageSelectDeliveryDate';

const MissedSlot = ({ products: [gift], deliveryDetails }: DeliveryGroup) => {
  // The day, method and price come from the delivery details of the group, while the times are the
  // expired ones kept on the gift itself.
  const { deliveryDateId, deliveryDate, shippingMethodName, shippingPrice } = deliveryDetails;
  // map also hands the index on as a second argument, so a second parameter of getFormatedTimeSlot
  // would receive it.
  const times = [gift?.expiredStartTimeSlot, gift?.expiredEndTimeSlot].map(getFormatedTimeSlot).join(' - ');
  const quantity = gift?.quantity ?? 1;
  const today = useToday();
  return (
    <View style={styles.missed}>
      <View style={styles.texts}>
        <Text style={textStyle.mPrimaryBlackBold}>Not available</Text>
        <Text style={[textStyle.sGrey5, styles.struck]}>
          {[formatDate(deliveryDateId, today) || deliveryDate, times].filter(Boolean).join(', ')}
        </Text>
        {Boolean(shippingMethodName) && (
          <Text style={[textStyle.sGrey5, styles.struck]}>
            {`${shippingMethodName} ${Number(shippingPrice) ? priceText(shippingPrice) : 'Free'}`}
          </Text>
        )}
      </View>
      <View>
        <Picture uri={gift?.productImage ?? ''} style={styles.picture} />
        {quantity > 1 && (
          <View style={styles.badge}>
            <Text style={textStyle.sWhiteBold}>{quantity}</Text>
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * isDateAvailable picks the lower half, and both variants lead to the same method of dates.
 * withDay sets that flag as soon as a slot has been booked.
 */
const MovedGift = ({ group }: { group: DeliveryGroup }) => {
  const { dates } = useDelivery();
  // indexOf compares by reference, so the group must be the very object held in the cart; a copy
  // gives -1, and so does a missing cart. changeDeliveryDate finds no group at -1 and does
  // nothing.
  const cartIndex = useDeliveryState(({ cart }) => cart?.productDetails.indexOf(group)) ?? -1;
  const { deliveryDetails } = group;
  return (
    <View style={styles.gift}>
      <MissedSlot {...group} />
      {deliveryDetails.isDateAvailable ? (
        <CartDelivery
          deliveryDetails={deliveryDetails}
          cartIndex={cartIndex}
          changeDeliveryDate={dates.changeDeliveryDate}
          isFromPopUp
        />
      ) : (
        <DApageSelectDeliveryDate
          cartIndex={cartIndex}
          moveToCalendar={dates.changeDeliveryDate}
          isDateNotAdded={deliveryDetails.isDateNotAdded}
        />
      )}
      <ErrorMsgStrip type="info" msg={String.Auto_select_TimeSlot_Msg} />
    </View>
  );
};

/** Gifts whose slot has passed, each with the next one that the server has taken for it. */
export const MovedSlots = () => {
  const { order } = useDelivery();
  // The groups have to reach MovedGift as the cart's own objects, because it looks up its index by
  // reference. A step in between that copied them would break changing the day.
  const groups = useDeliveryState(({ cart }) => cart?.productDetails);
  return (
    <View style={styles.whole}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Time slot updated
      </Text>
      <Divider />
      {movedGifts(groups).map((group) => (
        <MovedGift key={group.orderItemSeqId} group={group} />
      ))}
      <Divider />
      <ButtonVLR look="main" title="CONTINUE" onPress={order.updateCartAndGetNext} />
    </View>
  );
};

/**
 * A side of 20 with a radius of 10 makes the badge a circle, and the offsets of -6 let it hang
 * over the lower right corner of the box around the picture.
 */
const styles = StyleSheet.create({
  whole: { ...topCorners(16), rowGap: 16, padding: 16, backgroundColor: Color.WHITE },
  gift: { rowGap: 12 },
  missed: { ...rowApart, columnGap: 12 },
  texts: { flex: 1, rowGap: 4 },
  struck: { textDecorationLine: 'line-through' },
  picture: { ...square(64), borderRadius: 8 },
  badge: {
    ...centred,
    ...square(20),
    position: 'absolute',
    right: -6,
    bottom: -6,
    borderRadius: 10,
    backgroundColor: Color.PRIMARY_GREEN,
  },
});
