/*
 * Shows the day, method and slot of a gift that goes abroad, and what is still missing. A feature
 * flag decides between choosing the days on the page itself and a single box that opens the host's
 * shipping screen. The box reads the choice from the store, so it follows whatever is stored
 * there. Below either form stand a warning for an incomplete choice and a retry for a price that
 * failed to load.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import { shippingAmount } from '@/base/shipping';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { methodsAbroad } from '@/store/pdp/chooseDayAbroad';
import { PdpAction } from '@/store/pdp/pdpAction';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { DaysAbroad } from './abroad/DaysAbroad';
import { nearDayText } from './dayTexts';
import type { DeliveryHost } from './deliveryHost';

/** The method with what it costs on the chosen day, as far as that is known. */
const Method = () => {
  const name = useAppSelector(({ pdp }) => pdp.sShipMethodName);
  const ofDay = useAppSelector(({ pdp }) => shippingAmount(pdp.sShipMethodPrice));
  // With nothing listed or no position selected, the index -1 finds no entry and the amount is
  // taken from undefined. The selector returns the amount and not the fallback objects, which
  // would be new references on each run and cause needless renders.
  const listed = useAppSelector(({ pdp }) => {
    const { shippingDetails = [], selectedPosition = -1 } = methodsAbroad(pdp) ?? {};
    return shippingAmount(shippingDetails[selectedPosition]?.price);
  });
  // Until the product has a price, neither an amount nor the word for free is shown; the name
  // stands alone.
  const isPriceKnown = useAppSelector(({ pdp }) => pdp.productPrice !== undefined);
  // The day's own amount wins if it is a number other than zero. With 120 for the day and 150
  // listed, the text shows 120; with an empty or zero amount for the day it shows 150. Free
  // therefore appears when the listed amount is 0 as well.
  const price = Number(ofDay) ? ofDay : listed;
  return (
    <Text style={textStyle.sGrey5}>
      {`${name} `}
      {isPriceKnown && price === 0 && <Text style={styles.free}>{String.Free}</Text>}
      {isPriceKnown && price !== 0 && price !== '' && priceText(price)}
    </Text>
  );
};

/**
 * The whole box is one button, so the "change" text and the arrow at its end are mere hints
 * without a press handler of their own.
 */
const Chosen = ({ host, isMissing }: { host: DeliveryHost; isMissing: boolean }) => {
  const day = useAppSelector(({ pdp }) => pdp.selectedDeliveryDate);
  const start = useAppSelector(({ pdp }) => pdp.sTimeSlotStart);
  const end = useAppSelector(({ pdp }) => pdp.sTimeSlotEnd);
  // A day without a start time still shows the invitation to choose. The end time is not needed
  // for the summary, but without it the arrow stays in place of "change".
  const isChosen = Boolean(day && start);
  const today = useToday();
  return (
    <Pressable
      role="button"
      onPress={host.openShippingAbroad}
      style={({ pressed }) => [styles.box, isMissing && styles.missing, pressed && styles.pressed]}
    >
      <Image source={icons.calendarDelivery} style={square(20)} />
      <View style={styles.texts}>
        {isChosen ? (
          <>
            <Text
              style={textStyle.mPrimaryBlackMedium}
            >{`${nearDayText(day, today)}, ${getTimeSlot12hr(start, end)}`}</Text>
            <Method />
          </>
        ) : (
          <Text style={textStyle.mGrey5}>{String.Select_Date_Time}</Text>
        )}
      </View>
      {isChosen && end ? (
        <Text style={textStyle.sPrimaryGreenMedium}>{String.change}</Text>
      ) : (
        <Ionicons aria-hidden name="chevron-forward" size={18} color={Color.GREY_5} />
      )}
    </Pressable>
  );
};

interface IntlDateTimeViewProps {
  host: DeliveryHost;
  isChoiceMissing: boolean;
}

/** When and how a gift arrives abroad. */
export const IntlDateTimeView = ({ host, isChoiceMissing }: IntlDateTimeViewProps) => {
  const dispatch = useAppDispatch();
  // DaysAbroad is not told of a missing choice, so with the flag on the strip below is the one
  // sign of it that this component gives.
  const hasDaysOnPage = useFeature((features) => features.intlShippingMethodOldflow);
  // Completeness hangs on the id of the slot, while the summary in the box goes by its start time.
  const isComplete = useAppSelector(({ pdp }) => Boolean(pdp.selectedDeliveryDate && pdp.sTimeSlotId));
  // A failed load counts here just while there is no price. If one from before is still in the
  // store, this notice stays away.
  const isPriceMissing = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.day) && !pdp.productPrice);
  // The parent's flag alone does not show the warning: it goes as soon as day and slot are both
  // stored, even if the flag is still set.
  const isMissing = isChoiceMissing && !isComplete;
  return (
    <View style={styles.block}>
      {hasDaysOnPage ? <DaysAbroad host={host} /> : <Chosen host={host} isMissing={isMissing} />}
      {isMissing && (
        <ErrorMsgStrip msg={String.Please_select_delivery_date_and_time} style={styles.warning} />
      )}
      {isPriceMissing && (
        <LoadFailed part="The price of this day" onRetry={() => dispatch(PdpAction.loadOffer())} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  box: { ...row, ...outline(Color.GREY_3), columnGap: 12, minHeight: 56, padding: 12, borderRadius: 8 },
  missing: { borderColor: Color.ERROR_RED },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  texts: { flex: 1, rowGap: 4 },
  free: { color: Color.GREEN },
  warning: { marginTop: 8 },
});
