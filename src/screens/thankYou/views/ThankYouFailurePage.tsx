/*
 * Shows an order whose payment failed, with a refund notice, a way to give feedback and a bar for
 * paying again. The bar and the feedback form both reach the model's handlePressPay, which ignores
 * a call while an earlier one is still at work. The order number and the amount come from the
 * page's parameters, not from the order the server returned.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FeedBackFormPopUp } from '@/components/feedback/FeedBackFormPopUp';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { Image, ImageBackground } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { rowApart } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { thankYouStyle as sheet } from '@/theme/thankYouStyle';
import { amountText } from '../../payment/views/amountText';
import { SafeAndSecureText } from '../../payment/views/SafeAndSecureText';
import { useThankYou, useThankYouState } from '../thankYouContext';

const Feedback = () => {
  // The form gets handlePressPay itself and has to supply the order number. That way skips retry,
  // and with it the retryPayment event.
  const { params, handlePressPay, handlePressFeedBack } = useThankYou();
  // Open or closed is kept in the model as a number: the banner sets 1, handleClose sets 0. The
  // form stays mounted throughout and follows the value through toValue.
  const feedBackToValue = useThankYouState((state) => state.feedBackToValue);
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => handlePressFeedBack(1)}
        style={({ pressed }) => [styles.feedback, pressed && styles.pressed]}
      >
        <ImageBackground source={icons.pncFeedbackBgImage} contentFit="fill" style={styles.banner}>
          <View style={styles.bannerTexts}>
            <Text style={textStyle.mPrimaryGreenDarkBold}>{String.feedbackMsgPnc}</Text>
            <Text style={textStyle.sPrimaryBlackMedium}>{String.FeedBack}</Text>
          </View>
          <MaterialIcons aria-hidden name="chevron-right" size={24} color={Color.PRIMARY_GREEN_DARK} />
        </ImageBackground>
      </Pressable>
      <FeedBackFormPopUp
        toValue={feedBackToValue}
        orderId={params.orderId}
        isLogggedIn={isLoggedIn}
        fromScreen="PNC "
        handleClose={() => handlePressFeedBack(0)}
        handlePressPay={handlePressPay}
      />
    </>
  );
};

/** The order stands, but is not paid. */
export const ThankYouFailurePage = () => {
  // retry takes its order number and amount from the same params, so the total on the button
  // equals the cart_value that is tracked.
  const { params, retry } = useThankYou();
  // Set while handlePressPay asks for the data of a new payment. If only a text comes back, it
  // stays set while the order is looked up again, for at most LONGEST_LOOK, 3000 ms.
  const loading = useThankYouState((state) => state.loading);
  useAnnouncement(String.sorryPaymentMsg);
  // The security line and the bar stand outside the ScrollView, so the retry button stays in view
  // however far the text is scrolled.
  return (
    <>
      <ScrollView style={styles.page}>
        <View role="alert" style={sheet.orderFailImageContainer}>
          <Image source={icons.orderFailed} contentFit="contain" style={sheet.paymentFailedImage} />
          <Text role="heading" style={[textStyle.xlBlackBold, styles.title]}>
            {String.sorryPaymentMsg}
          </Text>
          <Text style={textStyle.mPrimaryBlackBold}>{` ${String.orderId} ${params.orderId}`}</Text>
          <Text style={[textStyle.mGrey6, styles.refund]}>{String.refundMsg}</Text>
        </View>
        <Feedback />
      </ScrollView>
      <SafeAndSecureText extraStyle={styles.safe} />
      <View style={[loginStyles.bottomButton, styles.bar]}>
        <ButtonVLR
          look="main"
          showIcon
          title={`${String.retryPaymentBtn} ${amountText(params.total)}`}
          onPress={retry}
        />
      </View>
      <ProgressLoader isVisible={loading} />
    </>
  );
};

/**
 * title follows xlBlackBold in its style array, so its red wins over the black. overflow: 'hidden'
 * cuts the banner's picture to the rounded corners. bar adds the height of the system's bottom bar
 * to its own 8, so a height of 34 gives 42; the sum is made once, when this module loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { marginTop: 16, marginBottom: 8, color: Color.ERROR_RED },
  refund: { marginTop: 12, paddingHorizontal: 32, textAlign: 'center' },
  feedback: { margin: 16 },
  pressed: { opacity: 0.7 },
  banner: {
    ...rowApart,
    minHeight: 64,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Color.GREY_2,
    borderRadius: 8,
    overflow: 'hidden',
  },
  bannerTexts: { gap: 4 },
  safe: { justifyContent: 'center', paddingVertical: 12 },
  bar: { paddingBottom: 8 + appWindow.bottomBar },
});
