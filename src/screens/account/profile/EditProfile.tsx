/*
 * Shows the form of a loaded profile: fields to type in, fields that open a sheet, and a button in
 * the footer. Typed fields find their value in the form by name, while the chosen ones are handed
 * their text from the form's values here. A press on a chosen field opens a sheet, and the choice
 * made there comes back through the same form. The view keeps no state of its own; the profile
 * model holds the form, the sheets and the numbers already proved.
 */
import { StyleSheet, View } from 'react-native';
import { CustomAnimatedDropDown } from '@/components/fields/CustomAnimatedDropDown';
import { FormButton } from '@/components/form/FormButton';
import { FormChoice } from '@/components/form/FormChoice';
import { FormField } from '@/components/form/FormField';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { loginStyles } from '@/theme/loginStyles';
import { CountryCodeButton } from '../../login/CountryCodeButton';
import { useModelState } from '../../screenModel';
import { type EditProfileModel, numberOf } from './editProfileModel';
import { ProfileSheets } from './ProfileSheets';

const SaveButton = ({ profile }: { profile: EditProfileModel }) => {
  // Numbers whose code was entered correctly join this list, and the button changes its title
  // without another edit of the form.
  const provedNumbers = useModelState(profile, (state) => state.provedNumbers);
  // Taken from the values in the form now, so changing the phone to one not yet proved turns the
  // button back to sending a code.
  const number = useFormState(profile.form, ({ values }) => numberOf(values));
  // The title is only a label: both buttons call the same submit, which decides for itself whether
  // to send a code or to save.
  const title = provedNumbers.includes(number) ? String.Save_and_Continue : String.Send_OTP_For_Verification;
  return (
    <View style={[loginStyles.bottomButton, styles.footer]}>
      {/* Two buttons in one place: a press on the first does not make the second one wait. */}
      <FormButton key={title} form={profile.form} title={title} onPress={profile.submit} />
    </View>
  );
};

export const EditProfile = ({ profile }: { profile: EditProfileModel }) => {
  // Sheets are opened by name. The date sheet serves two fields, so it is also told which of them
  // it is for.
  const { form, sheets } = profile;
  // These are the values that are picked, not typed. Name, email and phone are missing here
  // because their fields read the form themselves.
  const { title, country, gender, birthday, anniversary } = useFormState(form, ({ values }) => values);
  return (
    <>
      <FormScroll footer={<SaveButton profile={profile} />} style={styles.fields}>
        <View style={styles.row}>
          <FormChoice
            form={form}
            name="title"
            label="Title"
            text={title}
            onPress={profile.openTitles}
            style={styles.title}
          />
          <FormField form={form} name="name" label="Name" maxLength={50} style={styles.filling} />
        </View>
        <FormField form={form} name="email" label="Email" editable={false} />
        <View style={styles.row}>
          <CountryCodeButton country={country} onPress={profile.openCountries} />
          <FormField form={form} name="phone" label={String.Mobile_Number} style={styles.filling} />
        </View>
        <CustomAnimatedDropDown label="Gender" value={gender} handlePress={() => sheets.open('gender')} />
        <CustomAnimatedDropDown
          label={String.dob}
          value={birthday}
          placeholder="DD/MM/YYYY"
          handlePress={() => sheets.open('date', 'birthday')}
        />
        <CustomAnimatedDropDown
          label={String.doa}
          value={anniversary}
          placeholder="DD/MM/YYYY"
          handlePress={() => sheets.open('date', 'anniversary')}
        />
      </FormScroll>
      <ProfileSheets profile={profile} />
    </>
  );
};

const styles = StyleSheet.create({
  fields: { paddingTop: 24 },
  row: { flexDirection: 'row', gap: 8 },
  title: { width: 96 },
  filling: { flex: 1 },
  footer: { paddingBottom: 8 + appWindow.bottomBar },
});
