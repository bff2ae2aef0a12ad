/*
 * Tells the shopper that the payment is still being checked and warns against paying twice.
 * Whether the shopper is logged in decides the buttons: the way to the orders and a new check, or
 * the login alone. A new check runs in the model, and its result comes back through the model's
 * state, so nothing is awaited here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { openLogin } from '../../login/openLogin';
import { useThankYou, useThankYouState } from '../thankYouContext';

const TITLE = 'We are checking your payment';

/** Nobody knows yet whether the payment has arrived: the shopper must neither worry nor pay again. */
export const PaymentCheck = () => {
  // Both functions are arrow properties of the model, so they keep their this when passed as
  // handlers, and they take no parameters, so a press event does no harm.
  const { params, orderDetail, openOrders } = useThankYou();
  // Also true while the model asks again by itself, so Check Again can look busy without having
  // been pressed.
  const isAsking = useThankYouState((state) => state.isAsking);
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const { orderId } = params;
  useAnnouncement(TITLE);
  // An empty orderId hides the number and Check Again, for there is nothing to ask about; the
  // model's onOpen stops for the same reason. openLogin is wrapped in an arrow to keep the press
  // event from becoming its argument.
  return (
    <View role="status" style={styles.page}>
      <Image source={icons.clock} style={square(48)} />
      <Text role="heading" style={[textStyle.xlBlackBold, styles.text]}>
        {TITLE}
      </Text>
      {orderId !== '' && <Text style={textStyle.mPrimaryBlackMedium}>{`${String.orderId} ${orderId}`}</Text>}
      <Text style={[textStyle.mGrey5, styles.text]}>
        {isLoggedIn ? 'This takes longer than usual.' : 'Please log in to see how your order stands.'} Please
        do not pay again: your order shows it as soon as the payment has arrived.
      </Text>
      {isLoggedIn ? (
        <View style={styles.buttons}>
          <ButtonVLR look="main" title="See My Orders" onPress={openOrders} />
          {orderId !== '' && (
            <ButtonVLR look="second" title="Check Again" isBusy={isAsking} onPress={orderDetail} />
          )}
        </View>
      ) : (
        <View style={styles.buttons}>
          <ButtonVLR look="main" title={String.Sign_Up_Login} onPress={() => openLogin()} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...centred, flex: 1, gap: 12, padding: 24 },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 12 },
});
