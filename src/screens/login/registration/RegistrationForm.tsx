/*
 * Draws the sign-up step and leaves its rules to a RegistrationModel, made at the first render.
 * The fields write into the form that the login screen hands in, and the button calls the model's
 * start, which signs up or asks for a code first. The question about the e-mail address and the
 * list of countries both open through the model's sheets. The address itself cannot be edited
 * here: a press on it asks whether to go back and change it.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import DailogBox from '@/components/sheets/DailogBox';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { CountryCodeButton } from '../CountryCodeButton';
import { LoginCountryList } from '../CountryCodeList';
import type { RegistrationFormProps } from './registration';
import { RegistrationModel } from './registrationModel';

/** By then the loader has gone, which would take the focus along. */
const TIME_TO_SETTLE = 350;

/** Name and number of a new shopper; no password is needed. A step of the login screen. */
export const RegistrationForm = ({ countryList, children, ...opening }: RegistrationFormProps) => {
  const { email, isLoginView, onTyping } = opening;
  // The initialiser runs once per mount, so the model keeps the callbacks and the address of the
  // first render. The country list stays out of it because it may come later; start is given the
  // current one at each press. The methods can be taken out of the model because they are arrow
  // functions bound to it.
  const [{ form, sheets, start, chooseCountry }] = useState(() => new RegistrationModel(opening));
  // Subscribes to the chosen country, so the button and the mark in the list follow both a choice
  // here and a change made on the code screen.
  const country = useFormState(form, ({ values }) => values.placeHolder);
  const question = useSheet(sheets, 'changeEmail');
  const typing = { onFocus: () => onTyping?.(true), onBlur: () => onTyping?.(false) };

  useEffect(() => {
    const timer = setTimeout(() => form.focus('name'), TIME_TO_SETTLE);
    // Leaving the step within the 350 ms cancels the focus, which would otherwise be set for a
    // form that is gone.
    return () => clearTimeout(timer);
  }, [form]);

  return (
    <View style={styles.form}>
      <View style={styles.welcome}>
        <Text role="heading" style={textStyle.xxlBlackBold}>
          {String.Welcome_To_Vlr}
        </Text>
        <Text style={textStyle.mGrey5}>{AppConstant.Happiness_note}</Text>
      </View>
      <FormField form={form} name="name" label="Name" {...typing} />
      <Pressable role="button" aria-label={`Email, ${email}`} onPress={() => sheets.open('changeEmail')}>
        <View pointerEvents="none">
          <CustomFloatingInput
            name="email"
            label="Email"
            value={email}
            editable={false}
            handleChangeText={() => undefined}
            rightIcon="clear"
            viewstyle={styles.email}
          />
        </View>
      </Pressable>
      <View style={styles.number}>
        <CountryCodeButton country={country} onPress={() => sheets.open('countries')} />
        <FormField
          form={form}
          name="mobileNum"
          label="Enter mobile number"
          style={styles.filling}
          {...typing}
        />
      </View>
      <FormButton form={form} title="Start Gifting" onPress={() => start(countryList)} />
      {children}

      <DailogBox
        visible={question.isOpen}
        status="Do you want to change the email"
        handleonCancel={question.close}
        onTouchOutside={question.close}
        handleonOk={() => {
          // The sheet closes first, then the banner is told that typing is over, so that it does
          // not stay in its typing state once isLoginView has replaced this step.
          question.close();
          onTyping?.(false);
          isLoginView();
        }}
      />
      <PageSheet sheets={sheets} name="countries" label={String.All_Countries} screenName="gate">
        {() => (
          <LoginCountryList
            data={countryList}
            selectedItem={country.countryCode}
            catelogID={country.catelogID}
            onSelectOption={chooseCountry}
          />
        )}
      </PageSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: 20 },
  welcome: { gap: 4 },
  email: { margin: 0 },
  number: { flexDirection: 'row', gap: 8 },
  filling: { flex: 1 },
});
