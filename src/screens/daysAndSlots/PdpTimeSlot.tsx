/*
 * Lists the delivery methods of a day as radio rows and unfolds the message and slots of the
 * chosen one beneath it. Lists for home and abroad have different shapes; each is first turned
 * into the same kind of row, so that all the drawing is shared. The caller holds both selected
 * positions and gets each tap back with the position and the row or slot itself.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { ShippingMethodDetail, ShippingMethodList } from '@/base/shipping';
import { RadioMark } from '@/components/choices/RadioMark';
import { HtmlText } from '@/components/texts/HtmlText';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { slotTimes24 } from '@/utils/slotTimes';
import { listRows, listRowsAbroad, type SlotListProps } from './slotList';

/**
 * The flag tells the compiler which shape the list has. Flag and list must stay together in one
 * object, as in the rest parameter "list" below: taken apart into separate variables with
 * defaults, checking the flag might no longer narrow the list's type.
 */
type PdpTimeSlotProps = Omit<SlotListProps, 'currentShippingData'> &
  (
    | { forPDPintlFlow?: false; currentShippingData?: ShippingMethodList }
    /** For a gift that goes abroad. */
    | { forPDPintlFlow: true; currentShippingData?: ShippingMethodDetail[] }
  );

/** The methods of a day below one another; the chosen one shows its slots. */
export const PdpTimeSlot = ({
  selectedPosition,
  slotSelectedPosition,
  onShippingDeliveryPress,
  onTimeSlotPres,
  ...list
}: PdpTimeSlotProps) => (
  <View role="radiogroup" aria-label={String.Select_Shipping_Method}>
    {(list.forPDPintlFlow
      ? listRowsAbroad(list.currentShippingData)
      : listRows(list.currentShippingData)
    ).map((method) => {
      // The id serves as React's key, while position is what the caller compares and stores. A
      // message is drawn for the chosen method alone, and not at all when it is empty.
      const { id, position, name, cost, message, slots } = method;
      // With a selected position that no row has, all methods stay folded and no slot can be
      // tapped.
      const isChosen = position === selectedPosition;
      return (
        <View key={id} style={styles.method}>
          <Pressable
            role="radio"
            aria-checked={isChosen}
            onPress={() => onShippingDeliveryPress(position, method)}
            style={styles.head}
          >
            <RadioMark isChosen={isChosen} />
            <Text style={[textStyle.mPrimaryBlackMedium, styles.name]}>
              {cost === undefined ? name : `${name} - `}
              {cost !== undefined && (
                <Text style={cost === 0 && styles.free}>{cost === 0 ? String.Free : priceText(cost)}</Text>
              )}
            </Text>
          </Pressable>
          {isChosen && Boolean(message) && (
            <View style={styles.message}>
              <Image source={icons.infocircle} style={square(16)} />
              <HtmlText html={message ?? ''} />
            </View>
          )}
          {isChosen && slots.length > 0 && (
            <View role="radiogroup" aria-label="Time slot" style={pdpStyles.deliveryTimeSlot}>
              {slots.map((slot, index) => {
                // Slots are marked by their index within the chosen method, counted from 0. The
                // same number means another slot under another method, so the caller has to renew
                // it when the method changes.
                const isMarked = index === slotSelectedPosition;
                // The outer View takes a third of the width and the Pressable inside it carries
                // the visible box, which keeps the share of the row apart from the box's own
                // border and spacing.
                return (
                  <View key={slot.timeSlotId} style={styles.third}>
                    <Pressable
                      role="radio"
                      aria-checked={isMarked}
                      onPress={() => onTimeSlotPres(index, slot)}
                      style={[pdpStyles.timeSlotBox, styles.slot, isMarked && styles.markedSlot]}
                    >
                      <Text style={isMarked ? textStyle.sWhiteMedium : textStyle.sPrimaryBlack}>
                        {slotTimes24(slot)}
                      </Text>
                    </Pressable>
                  </View>
                );
              })}
            </View>
          )}
        </View>
      );
    })}
  </View>
);

/**
 * Three slots of 33.33% come to 99.99%, just under the full width, so rounding up does not push
 * the third one out. markedSlot comes last in the style array and thereby overrides the white
 * background of slot.
 */
const styles = StyleSheet.create({
  method: { borderBottomWidth: 1, borderBottomColor: Color.GREY_2, paddingVertical: 4 },
  head: { ...row, columnGap: 12, minHeight: 48, paddingHorizontal: 16 },
  name: { flexShrink: 1 },
  free: { color: Color.GREEN },
  message: { ...row, columnGap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  third: { width: '33.33%' },
  slot: { ...outline(Color.GREY_3), minHeight: 44, backgroundColor: Color.WHITE },
  markedSlot: { borderColor: Color.VLR_GREEN_NEW, backgroundColor: Color.VLR_GREEN_NEW },
});
