/*
 * Takes the shopper through a LazyPay payment in one or two steps, as the model's state tells.
 * With tokens, one press makes the order and pays. Without them the same press makes the order and
 * has a code sent; then the code field appears, and the main button sends the code instead. The
 * first press is still waiting in the model meanwhile, and the accepted code ends that wait, so
 * both steps belong to one payment.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FormField } from '@/components/form/FormField';
import { FormScroll } from '@/components/form/FormScroll';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { amountText } from '../views/amountText';
import { ReadFirst } from '../views/ReadFirst';
import { SafeAndSecureText } from '../views/SafeAndSecureText';
import { SinglePaymentPage } from '../views/SinglePaymentPage';
import { LazyPayModel } from './lazyPay';

/**
 * Drawn only once a code was sent. The keyboard's submit key calls the same payWithOtp as the main
 * button, so both take the same path through the form.
 */
const CodeStep = ({ page }: { page: LazyPayModel }) => {
  const phoneNum = useModelState(page, (state) => state.phoneNum);
  return (
    <View style={styles.code}>
      <Text style={[textStyle.mPrimaryBlack, styles.message]}>
        {`${String.one_time_password_sent} `}
        <Text style={textStyle.mPrimaryBlackBold}>{phoneNum || 'your phone'}</Text>
        {`. ${String.resend_otp_msg}`}
      </Text>
      <FormField
        form={page.form}
        name="otp"
        label="Enter Code"
        maxLength={8}
        autoFocus
        onSubmitEditing={page.payWithOtp}
      />
    </View>
  );
};

const Content = ({ page }: { page: LazyPayModel }) => {
  const isReady = useModelState(page, (state) => state.isReady);
  const dueDate = useModelState(page, (state) => state.dueDate);
  // The model empties the tokens when LazyPay answers with an error, so the button can fall back
  // from PAY to SEND OTP while the page is open.
  const hasTokens = useModelState(page, ({ tokens }) => tokens.accessToken !== '');
  const isCodeSent = useModelState(page, ({ sentCode }) => sentCode !== undefined);
  const isResending = useModelState(page, (state) => state.isResending);
  const total = useStore(page.payment.store, ({ bill }) => bill.total);
  // Comes from the payment, not from this page's state: payWithOtp sets the step to 'confirming'
  // while the code is checked, and clears it when the code is wrong.
  const isBusy = useStore(page.payment.store, ({ step }) => step !== undefined);
  const more = useFeature(({ textOnPayButton }) => textOnPayButton);
  // Must stay below the hooks, which React needs in the same number and order each time.
  if (!isReady) return <LoaderCenter />;
  // A sent code counts before tokens, and tokens before neither: each case charges in its own way
  // and so has its own terms.
  const terms = isCodeSent
    ? String.otp_send_terms_detail
    : hasTokens
      ? String.auto_debit_terms_detail
      : String.otp_pay_terms_detail;
  return (
    <FormScroll style={styles.content}>
      <Text style={[textStyle.lPrimaryBlack, styles.message]}>
        {String.lazy_pay_msg}
        <Text style={textStyle.lPrimaryBlackBold}>{amountText(total)}</Text>
        {dueDate && ' by '}
        <Text style={textStyle.lPrimaryBlackBold}>{dueDate}</Text>
        {`. ${String.lazy_pay_relax_msg}`}
      </Text>
      {isCodeSent && <CodeStep page={page} />}
      <ReadFirst takesMoney isNeeded={hasTokens && !isCodeSent}>
        <ButtonVLR
          // A new button each time: the old one drops a quick second press.
          key={isCodeSent ? 'pay' : 'order'}
          look="main"
          title={isCodeSent || hasTokens ? `PAY ${amountText(total)}${more}` : 'SEND OTP'}
          isBusy={isBusy}
          onPress={isCodeSent ? page.payWithOtp : page.createOrder}
        />
      </ReadFirst>
      <Text style={[textStyle.sGrey5, styles.terms]}>{terms}</Text>
      {isCodeSent && (
        <ButtonVLR
          title="Resend OTP"
          color={Color.PRIMARY_GREEN}
          textStyles={textStyle.mPrimaryGreenBold}
          isBusy={isResending}
          onPress={page.resendOtp}
          style={styles.resend}
        />
      )}
      <SafeAndSecureText extraStyle={styles.foot} />
    </FormScroll>
  );
};

/** Pays with a LazyPay account. */
export const LazyPayOtpAndPayScreen = () => {
  const { navigation, params } = useScreen<'LazyPay'>();
  // The frame gets the inner payment, but its way back is the model's own, which passes it on to
  // that payment.
  const page = useScreenModel(() => new LazyPayModel(params, navigation));
  return (
    <SinglePaymentPage payment={page.payment} title={params.title} onBack={page.back}>
      <Content page={page} />
    </SinglePaymentPage>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24 },
  message: { lineHeight: 24 },
  code: { gap: 16 },
  terms: { textAlign: 'center' },
  resend: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  foot: { justifyContent: 'center', paddingVertical: 16 },
});
