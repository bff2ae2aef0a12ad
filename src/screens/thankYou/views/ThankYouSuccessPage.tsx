/*
 * Lays out the page as one scrolling column with a bar fixed below it. The order comes in as a
 * prop and supplies the deliveries and the mark for a gift abroad. The question about the relation
 * takes its options and its answered mark from the thank-you context instead, so it can go away
 * without the order changing. Presses on an option or on the bar's button go to handlers of that
 * context, and no component here keeps state of its own.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { StatusArea } from '@/components/header/StatusArea';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { thankYouStyle as sheet } from '@/theme/thankYouStyle';
import type { OrderDetail } from '../orderDetail';
import { useThankYou, useThankYouState } from '../thankYouContext';
import { DeliveryCard } from './DeliveryCard';
import { OfferSheets } from './OfferSheets';

/**
 * The note needs both an order abroad and a configured text: with `isAbroad` true and a note of
 * '', only the heading and the payment line show.
 */
const Confirmation = ({ isAbroad }: { isAbroad: boolean }) => {
  const note = useFeature(({ intlThankYouPageMessage }) => intlThankYouPageMessage);
  return (
    <View style={styles.confirmation}>
      <View style={styles.placed}>
        <Image source={icons.success} style={square(24)} />
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {String.orderPlacedMsg}
        </Text>
      </View>
      <Text style={[textStyle.mGrey5, sheet.confirmText]}>{String.comfirmationOfPayment}</Text>
      {isAbroad && note !== '' && <Text style={[textStyle.sPrimaryBlack, styles.note]}>{note}</Text>}
    </View>
  );
};

/**
 * Each press hands over the whole option, not just its value. The values also serve as React keys,
 * so two options must not share one.
 */
const RelationQuestion = () => {
  const { onOptionPressed } = useThankYou();
  const options = useThankYouState((state) => state.options);
  const feedbackReceived = useThankYouState((state) => state.feedbackReceived);
  // Stands after the three hooks, because React needs the same hooks in the same order on every
  // render. Returning above them would break the render in which the feedback arrives.
  if (feedbackReceived) return null;
  return (
    <View style={sheet.orderRelationMainContainer}>
      <Text role="heading" style={textStyle.mPrimaryBlackBold}>
        {String.whom_you_order_for}
      </Text>
      <View style={styles.options}>
        {options.map((option) => (
          <Pressable
            key={option.value}
            accessibilityRole="button"
            onPress={() => onOptionPressed(option)}
            style={({ pressed }) => [sheet.orderRelationLable, styles.option, pressed && styles.pressed]}
          >
            <Text style={textStyle.mPrimaryBlack}>{option.label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

/** The order is paid: what was ordered, for whom, when it arrives, and where to follow it. */
export const ThankYouSuccessPage = ({ order }: { order: OrderDetail }) => {
  const { continueShopping } = useThankYou();
  // The bar stands outside the ScrollView, so its button stays in view while the page scrolls.
  // Each delivery has a boundary of its own, to keep a card that throws from taking the others
  // with it. With no suborders, the order number is shown in place of the cards.
  return (
    <>
      <StatusArea />
      <ScrollView style={styles.page}>
        <Confirmation isAbroad={order.isIntelProductInOrder} />
        <View style={styles.band} />
        <View style={styles.deliveries}>
          <Text role="heading" style={textStyle.lPrimaryBlackBold}>
            {String.orderDetials}
          </Text>
          {order.allSubOrders.map((delivery) => (
            <ErrorBoundary key={delivery.subOrderId} name="DeliveryCard">
              <DeliveryCard orderId={order.orderId} delivery={delivery} />
            </ErrorBoundary>
          ))}
          {!order.allSubOrders.length && (
            <Text style={textStyle.mPrimaryBlack}>{`Order No. ${order.orderId}`}</Text>
          )}
        </View>
        <View style={styles.band} />
        <RelationQuestion />
      </ScrollView>
      <View style={[loginStyles.bottomButton, styles.bar]}>
        <ButtonVLR
          look="main"
          title={String.continue_shopping}
          icon={icons.cart}
          onPress={continueShopping}
        />
      </View>
      <OfferSheets />
    </>
  );
};

/**
 * The `bar` adds the window's bottom inset to its own 8: an inset of 34 gives 42. The sum is made
 * once, when the module loads. An option at its least height of 44 has round ends, as its radius
 * of 22 is half of that.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  confirmation: { gap: 8, paddingVertical: 20 },
  placed: { ...row, justifyContent: 'center', gap: 8 },
  note: {
    marginTop: 8,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.VLR_Light_BG,
  },
  band: { height: 5, backgroundColor: Color.GREY_1 },
  deliveries: { gap: 16, padding: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  option: { ...centred, minHeight: 44, margin: 0, paddingHorizontal: 16, borderRadius: 22 },
  pressed: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.GREEN_2 },
  bar: { paddingBottom: 8 + appWindow.bottomBar },
});
