/*
 * Builds the day row for courier gifts and leaves the rest to the slot block, which also gets the
 * function that words each method. The days come from the store, and pressing the row asks the
 * host to open the calendar.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { icons } from '@/assets/icons';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getDayNameFromDate } from '@/utils/dayTexts';
import { priceText } from '@/utils/prices';
import { shortDay } from './dayTexts';
import type { DeliveryHost } from './deliveryHost';
import { SlotBlock } from './SlotBlock';
import type { MethodRow } from './slotList';

/**
 * A cost of 0 reads as free delivery, whatever the name. An undefined cost means that no price is
 * known, so the name stands alone; testing for a falsy cost would mix the two up. A missing name
 * is filled in for the courier method alone.
 */
const methodText = ({ id, name, cost }: MethodRow): string => {
  if (cost === 0) return `${String.Courier} - ${String.Free_Delivery}`;
  const shownName = name || (id === AppConstant.COURIER ? String.Courier : '');
  return cost === undefined ? shownName : `${shownName} - ${priceText(cost)}`;
};

/** For gifts that a courier brings: a day is proposed, and the month shows all others. */
export const CourierProduct = ({ host }: { host: DeliveryHost }) => {
  const chosen = useAppSelector(({ pdp }) => pdp.selectedDeliveryDate);
  // A day that was asked for is shown in the row before the chosen one, while the block below
  // still works with the chosen day.
  const day = useAppSelector(({ pdp }) => pdp.dayAskedFor) || chosen;
  return (
    <SlotBlock
      host={host}
      day={chosen}
      methodText={methodText}
      dayRow={
        <>
          <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
            {String.Select_a_Date}
          </Text>
          <Pressable role="button" onPress={host.openCalendar} style={styles.day}>
            <Image source={icons.calendarDelivery} style={square(20)} />
            <Text style={[textStyle.mPrimaryBlackMedium, styles.text]}>
              {`${shortDay(day)}, ${getDayNameFromDate(day)}`}
            </Text>
            <Ionicons aria-hidden name="chevron-forward" size={18} color={Color.GREY_5} />
          </Pressable>
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  day: {
    ...row,
    ...outline(Color.GREY_3),
    columnGap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
