/*
 * Shows two password fields and a save button over one PasswordForm, which holds the values and
 * errors. Focusing a field tells the form through turnTo, and pressing the button hands the form
 * and the host's props to savePassword, which does the checking and saving.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { isValidPassword, PasswordForm, type SetNewPasswordProps, savePassword } from './newPassword';

/** Sets a new password, for somebody who has just proved with a code who they are. */
export const SetNewPassword = (host: SetNewPasswordProps) => {
  // The initialiser runs once per mount, so typed values survive renders.
  const [form] = useState(() => new PasswordForm());
  // Equality is not tested here: 'roses1' and 'roses2' enable the button, and savePassword then
  // puts the error on the second field.
  const isReady = useFormState(
    form,
    ({ values }) => isValidPassword(values.newPwd) && values.retypePwd !== '',
  );
  const save = () => {
    // Puts the keyboard away first, so that it does not cover errors or notices that saving brings
    // up.
    Keyboard.dismiss();
    savePassword(form, host);
  };

  return (
    <View style={styles.form}>
      <View>
        <Text style={textStyle.sGrey5}>{String.setPwdInfo_1}</Text>
        <Text style={textStyle.sGrey5}>{String.setPwdInfo_2}</Text>
      </View>
      <FormField
        form={form}
        name="newPwd"
        label={String.enterNewPassword}
        maxLength={AppConstant.MAX_PASSWORD_LENGTH}
        onFocus={() => form.turnTo('newPwd')}
      />
      <FormField
        form={form}
        name="retypePwd"
        label={String.reEnterNewPassword}
        maxLength={AppConstant.MAX_PASSWORD_LENGTH}
        onFocus={() => form.turnTo('retypePwd')}
      />
      <FormButton form={form} title={String.SAVE_PASSWORD} disable={!isReady} onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { gap: 16, padding: 16 } });
