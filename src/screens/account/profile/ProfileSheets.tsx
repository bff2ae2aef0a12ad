/*
 * Puts the sheets for title, gender, country and date beside the form. The form's view opens one
 * by its name; the sheet shows what the form holds now and passes a choice to the profile model,
 * which changes the form. Birthday and anniversary share one sheet: the field it was opened for
 * arrives as its argument and picks the heading, the date shown and the field to write.
 */
import { TitleSheet } from '@/components/choices/TitleSheet';
import { useFormState } from '@/components/form/useFormField';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { LoginCountryList } from '../../login/CountryCodeList';
import { useModelState } from '../../screenModel';
import { DatePicker } from './DatePicker';
import type { EditProfileModel } from './editProfileModel';
import { GenderSelection } from './GenderSelection';

/** Where the parts of a profile are chosen that nobody types. */
export const ProfileSheets = ({ profile }: { profile: EditProfileModel }) => {
  const { form, sheets } = profile;
  // All values are read, because the date sheet looks up its field by a name known only when it
  // opens.
  const values = useFormState(form, (state) => state.values);
  // Titles and countries can still be empty when the form appears, as they are not waited for.
  const titles = useModelState(profile, (state) => state.titles);
  const countries = useModelState(profile, (state) => state.countries);
  return (
    <>
      <TitleSheet
        sheets={sheets}
        name="title"
        titles={titles}
        chosen={values.title}
        onChoose={({ value = '' }) => profile.chooseTitle(value)}
      />
      <PageSheet sheets={sheets} name="gender" label="Gender">
        {() => <GenderSelection chosen={values.gender} onChoose={profile.chooseGender} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="countries" label={String.All_Countries} screenName="gate">
        {() => (
          <LoginCountryList
            data={countries}
            selectedItem={values.country.countryCode}
            catelogID={values.country.catelogID}
            onSelectOption={profile.chooseCountry}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="date" label="Date">
        {(name) => (
          <DatePicker
            title={name === 'birthday' ? String.dob : String.doa}
            date={values[name]}
            onChoose={(day) => profile.chooseDate(name, day)}
          />
        )}
      </PageSheet>
    </>
  );
};
