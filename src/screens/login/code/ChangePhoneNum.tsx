/*
 * Draws the form for a new telephone number: a country button, a number field and a button that
 * sends. Both values live in the model's `change` form, so they don't depend on this component
 * staying on the screen. The country button opens the sheet "countries" of the same
 * `model.sheets`, and the main button calls `model.changeNumber`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { CountryCodeButton } from '../CountryCodeButton';
import type { LoginOtpModel } from './loginOtpModel';

/** Asks for another number to send the code to, inside a sheet. */
export const ChangePhoneNum = ({ model }: { model: LoginOtpModel }) => {
  // In this form `placeHolder` is the chosen country, not a hint text. Reading it through
  // `useFormState` redraws the button when the list sets another one.
  const country = useFormState(model.change, ({ values }) => values.placeHolder);
  return (
    <View style={[loginStyles.changeMobileNumContainer, styles.box]}>
      <Text role="heading" style={textStyle.xxlBlackBold}>
        Enter new mobile number
      </Text>
      <View style={styles.number}>
        <CountryCodeButton country={country} onPress={() => model.sheets.open('countries')} />
        <FormField
          form={model.change}
          name="mobileNum"
          label="Mobile number"
          autoFocus
          style={styles.field}
        />
      </View>
      <ButtonVLR look="main" title={String.Send_OTP_for_Verification} onPress={model.changeNumber} />
    </View>
  );
};

/**
 * The number field takes the width that the country button leaves.
 */
const styles = StyleSheet.create({
  box: { gap: 20, paddingTop: 20 },
  number: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
});
