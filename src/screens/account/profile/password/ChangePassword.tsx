/*
 * Shows the page for choosing a new password, with a list of rules that are ticked off while the
 * shopper types. The page draws from two sources: the form holds both passwords, and the model's
 * state holds the single message under the second field. Saving and going back are left to the
 * model, while the ticks are worked out here from the rule list that the model also checks before
 * sending.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FieldError } from '@/components/fields/FieldError';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../../screenModel';
import { MembersOnly } from '../../MembersOnly';
import { ChangePasswordModel, passwordRules } from './changePasswordModel';

/**
 * Sighted users tell a kept rule by the colour of its tick alone. The icon is hidden from screen
 * readers, so the label says ": done" instead.
 */
const Rule = ({ text, isKept }: { text: string; isKept: boolean }) => (
  <View accessible role="listitem" aria-label={isKept ? `${text}: done` : text} style={styles.rule}>
    <MaterialIcons aria-hidden name="check" size={20} color={isKept ? Color.GREEN : Color.GREY_4} />
    <Text style={textStyle.mLightBlack}>{text}</Text>
  </View>
);

/**
 * A component apart from ChangePassword, so its hooks run and its model is made only when
 * MembersOnly renders its children.
 */
const NewPassword = () => {
  const { navigation, params } = useScreen<'ChangePassword'>();
  const page = useScreenModel(() => new ChangePasswordModel(params, navigation));
  const message = useModelState(page, (state) => state.message);
  // Subscribing to this value redraws the rules at each change. Only the first password is tested:
  // "abc" ticks the lower case rule and leaves the other three grey, whatever the second field
  // holds.
  const newPwd = useFormState(page.form, ({ values }) => values.newPwd);
  const buttons = (
    <View style={[loginStyles.bottomButton, styles.buttons]}>
      <ButtonVLR look="second" title="CANCEL" onPress={page.back} style={styles.filling} />
      <FormButton form={page.form} title="SAVE" onPress={page.save} style={styles.filling} />
    </View>
  );
  // Shared by both fields, so focusing either one calls advise, which puts the advice in place of
  // the message shown before.
  const field = {
    form: page.form,
    maxLength: AppConstant.MAX_PASSWORD_LENGTH,
    onFocus: page.advise,
  };

  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.change_password} onPressBack={page.back} />
      <FormScroll footer={buttons} style={styles.fields}>
        <FormField {...field} name="newPwd" label={String.newPassword.trim()} />
        <View>
          <FormField {...field} name="retypePwd" label={String.reTypeNewPassword.trim()} />
          <FieldError>{message}</FieldError>
        </View>
        <View role="list" style={styles.rules}>
          <Text style={textStyle.mPrimaryBlackBold}>Password Must Contain:</Text>
          {passwordRules.map(({ name, pattern, text }) => (
            <Rule key={name} text={text} isKept={pattern.test(newPwd)} />
          ))}
        </View>
      </FormScroll>
    </View>
  );
};

export const ChangePassword = () => (
  <MembersOnly title={String.change_password} invitation="Log in to change your password.">
    <NewPassword />
  </MembersOnly>
);

/**
 * The buttons keep 8 above the system's bottom bar: a bar of 34 gives a padding of 42. The sum is
 * made once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  fields: { paddingTop: 24 },
  rules: { gap: 10 },
  rule: { ...row, gap: 8 },
  buttons: { flexDirection: 'row', gap: 12, paddingBottom: 8 + appWindow.bottomBar },
  filling: { flex: 1 },
});
