/*
 * Tells what an order still lacks, or when the gift arrives, above the two buttons that place it.
 * What is missing and the arrival are worked out from the Redux store, while orders sent and the
 * button pressed come from the page's own state. Both kinds of press end in `ordering`: the line
 * calls `goOn` with the missing part, a button calls `addToCart` with its own kind. While days and
 * price are being looked up, the line says so instead of naming a step.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import type { ClockTime } from '@/base/clockTime';
import { TouchableOpacityAMC } from '@/components/buttons/TouchableOpacityAMC';
import { AppConstant } from '@/config/constants';
import { Image, type ImageProps } from '@/platform/image';
import type { PdpState } from '@/store/pdp/state';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { rowApart, square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { getMultiOrderDateRange } from '@/utils/deliveryDays';
import { getTimeSlot12hr } from '@/utils/slotTimes';
import { nearDayText } from '../../daysAndSlots/dayTexts';
import { findMissing, type Missing } from '../missing';
import { chosenDelivery } from '../pageFacts';
import { usePdp, usePdpState } from '../pdpContext';
import type { Press } from '../pdpState';
import { useShownGift } from './useShownGift';

const IN_CART = 'In your cart. Another:';

/**
 * 'offer' is left out because `stepText` answers it with a sentence of its own. The `Record` type
 * makes the compiler demand a text for any new kind of `Missing`.
 */
const steps: Record<Exclude<Missing, 'offer'>, string> = {
  place: 'choose where it goes',
  day: 'choose the delivery date',
  photo: 'add your photo',
  text: 'add your text',
  slot: 'choose a time slot',
};

/**
 * With 'day' missing this gives "Next: choose the delivery date", or "In your cart. Another:
 * choose the delivery date" once the gift was ordered.
 */
const stepText = (missing: Missing, isInCart: boolean): string =>
  missing === 'offer'
    ? 'Days and price did not arrive. Try again'
    : `${isInCart ? IN_CART : 'Next:'} ${steps[missing]}`;

/** "Today, 01:00 pm - 05:00 pm"; with the last day too when the gift comes on several. */
const arrivalText = (pdp: PdpState, today: ClockTime): string => {
  // Without a day the result is empty even if a slot is set, and `NextStep` takes that as no
  // arrival to show.
  const { selectedDeliveryDate: day, timeSlot } = chosenDelivery(pdp);
  if (!day) return '';
  // An empty range makes `at(-1)` undefined, and then the first day stands alone.
  const lastDay = getMultiOrderDateRange(pdp.productDetails, day).at(-1);
  // Two days are joined as "first to last"; a single one gets no "to".
  const days = [day, ...(lastDay ? [lastDay] : [])].map((each) => nearDayText(each, today)).join(' to ');
  // A start time in `dynamicStartTime` wins over the text of the chosen slot.
  const hours = pdp.dynamicStartTime ? getTimeSlot12hr(pdp.dynamicStartTime, pdp.dynamicEndTime) : timeSlot;
  // `filter(Boolean)` drops missing hours, so the text does not end in a stray comma.
  return [days, hours].filter(Boolean).join(', ');
};

/** What an order still needs; once it has all, when the gift arrives. */
const NextStep = ({ isWaiting }: { isWaiting: boolean }) => {
  const { ordering } = usePdp();
  const missing = useAppSelector(({ pdp }) => findMissing(pdp));
  const today = useToday();
  // The selector builds a new string on each run, but strings compare by value, so the line is
  // drawn again only when the text differs.
  const arrival = useAppSelector(({ pdp }) => arrivalText(pdp, today));
  // Who comes back from the next page and presses again would pay for two.
  const isSuchInCart = useAppSelector(({ pdp }) => pdp.isProductAddedToCart);
  // Either source is enough: an order of this page marked as in the cart, or the store's flag.
  // Both hooks run on each render, since `isSuchInCart` is read before the `||`.
  const isInCart = usePdpState(({ sent }) => sent.some((each) => each.isInCart)) || isSuchInCart;
  // This return stands below all hooks, whose number must not change between renders.
  if (isWaiting) return <Text style={[textStyle.sGrey5, styles.step]}>Looking up days and price…</Text>;
  if (!missing) {
    // An e-mail has no day to choose.
    const text = arrival ? `${isInCart ? IN_CART : 'Arrives'} ${arrival}` : isInCart && 'In your cart';
    // With nothing missing, no arrival and nothing in the cart, `text` is false and no line is
    // drawn.
    return text && <Text style={[textStyle.sGreenMedium, styles.step]}>{text}</Text>;
  }
  return (
    <Pressable role="button" onPress={() => ordering.goOn(missing)} style={[styles.step, styles.open]}>
      <Text style={[textStyle.sPrimaryBlackMedium, styles.openText]}>{stepText(missing, isInCart)}</Text>
      <Image source={icons.arrowBack} style={styles.forward} />
    </Pressable>
  );
};

interface OrderButtonProps {
  press: Press;
  icon: ImageProps['source'];
  text: string;
  color: string;
  ground?: string;
}

/** A press counts at any time: while days and prices are on their way the button shows that it goes on with them. */
const OrderButton = ({ press, icon, text, color, ground }: OrderButtonProps) => {
  const { ordering } = usePdp();
  // The page state holds one `pressed` at a time, so the spinner shows in the button whose kind it
  // names and not in the other.
  const isBusy = usePdpState(({ pressed }) => pressed?.press === press);
  return (
    <TouchableOpacityAMC
      isBusy={isBusy}
      style={[pdpStyles.pdpAddToCart, pdpStyles.pdpFooterButton, { backgroundColor: ground }]}
      onPress={() => ordering.addToCart(press)}
    >
      {isBusy ? (
        <ActivityIndicator color={color} style={square(scaled(25))} />
      ) : (
        <Image source={icon} tintColor={color} style={square(scaled(25))} />
      )}
      <Text style={[textStyle.mWhiteBold, { color }]}>{text}</Text>
    </TouchableOpacityAMC>
  );
};

/** Into the cart, or straight on to the order. */
export const PdpFooter = () => {
  // A gift that is not there yet counts as waiting too, even when the loader is idle; otherwise
  // the line would name steps for no gift.
  const { gift } = useShownGift();
  const isLoading = useAppSelector(({ loader }) => loader.isLoading);
  return (
    <>
      <NextStep isWaiting={isLoading || !gift} />
      <View style={styles.buttons}>
        <OrderButton
          press={AppConstant.ADDTOCART}
          icon={icons.cart}
          text="Add To Cart"
          color={Color.PRIMARY_GREEN}
        />
        <OrderButton
          press={AppConstant.BUYNOW}
          icon={icons.buyNow}
          text="Gift Now"
          color={Color.WHITE}
          ground={Color.PRIMARY_GREEN}
        />
      </View>
    </>
  );
};

/**
 * `forward` turns the back arrow by 180 degrees so that it points onward. `step` is shared by all
 * forms of the line, and its `minHeight` keeps the buttons below in place when a short text
 * replaces another.
 */
const styles = StyleSheet.create({
  step: { minHeight: 36, paddingTop: 10, paddingBottom: 8, paddingHorizontal: 16 },
  open: rowApart,
  openText: { flexShrink: 1 },
  forward: { ...square(16), transform: [{ rotate: '180deg' }] },
  buttons: { flexDirection: 'row', height: scaled(50), marginHorizontal: 8, marginBottom: 8 },
});
