/*
 * Draws the e-mail step of the login: a heading, one field and a button. It keeps no state; the
 * text lives in the model's `emailForm`, and both the keyboard's "go" key and the button end in
 * `login.submitEmail`. Focus and blur are passed to `login.setTyping`, so the model knows when
 * somebody is typing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import type { LoginModel } from './loginModel';

/** The first step: the e-mail address tells whether the shopper is known. */
export const Login = ({ login }: { login: LoginModel }) => {
  const { emailForm } = login;
  // Decides on the icon at the right: none for an empty field, "clear" from the first character
  // on. Pressing it resets the whole form, not just the text.
  const isEmpty = useFormState(emailForm, ({ values }) => values.email === '');

  return (
    <View style={styles.step}>
      <View style={styles.heading}>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          Sign Up / Login to VLR!
        </Text>
        <Text style={textStyle.mGrey5}>For a personalized experience & faster checkout</Text>
      </View>
      <FormField
        form={emailForm}
        name="email"
        label="Enter Email Address"
        leftIcon="mail-outline"
        rightIcon={isEmpty ? null : 'clear'}
        onPressClear={() => emailForm.reset()}
        returnKeyType="go"
        onSubmitEditing={login.submitEmail}
        onFocus={() => login.setTyping(true)}
        onBlur={() => login.setTyping(false)}
      />
      <FormButton form={emailForm} title={String.Continue} onPress={login.submitEmail} />
    </View>
  );
};

const styles = StyleSheet.create({
  step: { gap: 16 },
  heading: { alignItems: 'center', gap: 4 },
});
