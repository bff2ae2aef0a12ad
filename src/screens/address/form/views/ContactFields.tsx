/*
 * Draws the receiver's name with its title, an email where one is wanted, and one or two phone
 * numbers. Values live in the form and the switches for optional parts in the receiver state, both
 * reached through the context. Presses go back to the model through openTitles, selectContact and
 * showAlternative, and the views redraw from what changes there.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TitleButton } from '@/components/choices/TitleButton';
import { CallingCode } from '@/components/fields/CallingCode';
import { useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { ContactPicker } from '@/platform/contactPicker';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useReceiver, useReceiverState } from '../receiverContext';
import { AddressField } from './AddressField';

const NameField = () => {
  const { form, openTitles } = useReceiver();
  const title = useFormState(form, ({ values }) => values.sInfo.salutationValue);
  return (
    <View style={styles.pair}>
      <TitleButton title={title ?? ''} onPress={openTitles} />
      <AddressField name="toName" label={String.Receiver_Name} maxLength={50} style={styles.filling} />
    </View>
  );
};

interface PhoneFieldProps {
  name: 'phone' | 'altPhone';
  label: string;
}

/**
 * The name ties number, calling code and contact together: "phone" is shown with countryCode,
 * "altPhone" with altCountryCode, and selectContact gets the same name to know which field asked.
 * Without an available contact picker there is no icon.
 */
const PhoneField = ({ name, label }: PhoneFieldProps) => {
  const { form, selectContact } = useReceiver();
  const code = useFormState(form, ({ values }) =>
    name === 'phone' ? values.countryCode : values.altCountryCode,
  );
  return (
    <View style={styles.pair}>
      <CallingCode code={code} />
      <AddressField
        name={name}
        label={label}
        keyboardType="number-pad"
        rightIcon={ContactPicker.isAvailable ? 'contacts' : null}
        rightIconLabel="Choose from contacts"
        onPressRightIcon={() => selectContact(name)}
        style={styles.filling}
      />
    </View>
  );
};

const AlternativePhone = () => {
  // Until the flag is set a link stands in place of the second number. Nothing in this view takes
  // the field away again.
  const isShown = useReceiverState((state) => state.showAlternativeNumField);
  const { showAlternative } = useReceiver();
  if (isShown) return <PhoneField name="altPhone" label="Alternate Mobile No.*" />;
  return (
    <Pressable role="button" onPress={showAlternative} style={styles.link}>
      <Text style={styles.linkText}>+ Add Alternate Mobile No.</Text>
    </Pressable>
  );
};

/**
 * The email is kept in the form under attnName, so its value and errors are found by that name.
 */
export const EmailField = ({ label }: { label: string }) => (
  <AddressField name="attnName" label={label} keyboardType="email-address" />
);

/** Who receives the gift. */
export const ContactFields = ({ title }: { title: string }) => {
  // For a digital gift the email is left out here even when isEmailShown is set.
  const hasEmail = useReceiverState((state) => state.isEmailShown && !state.isDigital);
  return (
    <>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {title}
      </Text>
      <NameField />
      {hasEmail && <EmailField label={String.email_id} />}
      <PhoneField name="phone" label={String.Recevier_Number} />
      <AlternativePhone />
    </>
  );
};

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', columnGap: 8 },
  filling: { flex: 1 },
  link: { justifyContent: 'center', alignSelf: 'flex-start', minHeight: 44, marginVertical: -12 },
  linkText: { ...textStyle.mPrimaryBlackMedium, color: Color.VLR_GREEN_NEW },
});
