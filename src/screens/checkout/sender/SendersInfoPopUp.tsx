/*
 * Shows the form for the sender's details, with one `SenderModel` behind all its parts. Each part
 * reads its values and errors from the form of that model and sends typing, presses and choices
 * back to its methods. Titles, countries and the question about the profile city open over the
 * page through the sheets of the model. Saving starts from the button in the footer, which is tied
 * to the same form.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { TitleButton } from '@/components/choices/TitleButton';
import { TitleSheet } from '@/components/choices/TitleSheet';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FieldError } from '@/components/fields/FieldError';
import { PlaceSuggestions } from '@/components/fields/PlaceSuggestions';
import { FormButton } from '@/components/form/FormButton';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormField, useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { ActionConfirmationDialog } from '@/components/sheets/ActionConfirmationDialog';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { useScreen } from '@/components/useScreen';
import { String as Texts } from '@/config/texts';
import { CountryCodeButton } from '@/screens/login/CountryCodeButton';
import { LoginCountryList } from '@/screens/login/CountryCodeList';
import { useModelState, useScreenModel } from '@/screens/screenModel';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { aboveBottomBar, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { SenderModel } from './senderModel';
import { WarningComponent } from './WarningComponent';

/**
 * The parts share one instance, so a change made in one of them is seen by the others.
 */
interface SenderProps {
  sender: SenderModel;
}

/**
 * The email address is not among these names: it is shown by `Email` and cannot be typed here.
 */
interface SenderFieldProps extends SenderProps {
  name: 'senderName' | 'primaryContactNumber' | 'senderCity';
  label: string;
  maxLength?: number;
  leftIcon?: 'location-on';
}

/** What is wrong stands below the whole row. */
const SenderField = ({ sender, name, ...input }: SenderFieldProps) => {
  // `box` goes to the input as its ref, which ties the field on the screen to its entry in the
  // form. On leaving, the name is passed along so that the model knows which field it was.
  const { box, boxProps } = useFormField(sender.form, name);
  return (
    <CustomFloatingInput
      {...boxProps}
      {...input}
      name={name}
      inputRef={box}
      handleChangeText={sender.typeText}
      onFocus={sender.enterField}
      onBlur={() => sender.leaveField(name)}
      viewstyle={styles.field}
      mainViewstyle={styles.filling}
    />
  );
};

const Name = ({ sender }: SenderProps) => {
  // "Mr." is just what the button shows while no title is set. Nothing is written to the form
  // here, so its value stays empty until a title is chosen.
  const title = useFormState(sender.form, ({ values }) => values.salutation.value) || 'Mr.';
  const error = useFormState(sender.form, ({ errors }) => errors.senderName);
  return (
    <View>
      <View style={styles.pair}>
        <TitleButton title={title} onPress={sender.openSalutations} />
        <SenderField sender={sender} name="senderName" label="Sender's Name" maxLength={50} />
      </View>
      <FieldError>{error}</FieldError>
    </View>
  );
};

const PhoneNumber = ({ sender }: SenderProps) => {
  const country = useFormState(sender.form, ({ values }) => values.country);
  // The warning is put up for a text that is not empty, so its margin takes no room while the
  // number is fine.
  const error = useFormState(sender.form, ({ errors }) => errors.primaryContactNumber);
  return (
    <View>
      <View style={styles.pair}>
        <CountryCodeButton country={country} onPress={sender.openCountries} />
        <SenderField sender={sender} name="primaryContactNumber" label="Sender's Number" />
      </View>
      {error ? <WarningComponent text={error} containerStyle={styles.warning} /> : null}
    </View>
  );
};

/**
 * Looks like a field but is a button: a press calls `explainEmail` instead of opening the
 * keyboard. The address is part of the label, so a screen reader speaks it along with the word
 * "Email".
 */
const Email = ({ sender }: SenderProps) => {
  const email = useFormState(sender.form, ({ values }) => values.emailAddress);
  // An error can still be shown for the address, although it cannot be changed in this form.
  const error = useFormState(sender.form, ({ errors }) => errors.emailAddress);
  return (
    <View>
      <Pressable
        role="button"
        aria-label={`Email, ${email}`}
        onPress={sender.explainEmail}
        style={[styles.box, styles.locked]}
      >
        <MaterialIcons aria-hidden name="mail-outline" size={20} color={Color.LIGHT_BLACK} />
        <Text numberOfLines={1} style={[textStyle.lLightBlack, styles.filling]}>
          {email}
        </Text>
      </Pressable>
      <FieldError>{error}</FieldError>
    </View>
  );
};

/**
 * What is typed, suggested and ticked all concern one value, `senderCity`. The tick box is
 * disabled while the model has no recipient to take a city from.
 */
const City = ({ sender }: SenderProps) => {
  // The suggestions live in a store of their own, apart from the form. They are plain names,
  // dressed up below as the places that `PlaceSuggestions` expects: "Pune" serves as both
  // `placeId` and text, and the `placeId` that comes back is the name given to `chooseCity`.
  const cities = useStore(sender.cities.store, (state) => state.cities);
  const isRecipientsCity = useFormState(sender.form, ({ values }) => values.isRecipientsCity);
  const error = useFormState(sender.form, ({ errors }) => errors.senderCity);
  return (
    <View>
      <SenderField sender={sender} name="senderCity" label="Enter City" leftIcon="location-on" />
      <PlaceSuggestions
        places={cities.map((name) => ({ placePrediction: { placeId: name, text: { text: name } } }))}
        onChoose={({ placePrediction }) => sender.chooseCity(placePrediction?.placeId ?? '')}
      />
      <FieldError>{error}</FieldError>
      <ChoiceRow
        kind="checkbox"
        text={Texts.same_as_recipient_city}
        isChosen={isRecipientsCity}
        disabled={!sender.hasRecipient}
        onPress={sender.toggleRecipientsCity}
        style={styles.tick}
      />
    </View>
  );
};

/**
 * Stands beside the scrolling form, not inside it. `useSheet` is a hook although it is called
 * within the markup, so the dialog must not be put behind a condition.
 */
const Sheets = ({ sender }: SenderProps) => {
  // The methods are taken off the model and called without it, so they must stay bound to it, as
  // arrow functions are.
  const { sheets, chooseSalutation, chooseCountry, answerCity, profileCity } = sender;
  const { salutationObj, countryList } = useModelState(sender, (state) => state);
  // Reads all the values, so a change to any field draws this part again. The question about the
  // city needs that, since it quotes the city as it stands, without outer spaces: " Pune " is
  // shown as "Pune". Both of its buttons end in `answerCity`, with false for cancel and true for
  // OK.
  const { salutation, country, senderCity } = useFormState(sender.form, ({ values }) => values);
  return (
    <>
      <TitleSheet
        sheets={sheets}
        name="salutations"
        titles={salutationObj}
        chosen={salutation.value}
        onChoose={chooseSalutation}
      />
      <PageSheet sheets={sheets} name="countries" label={Texts.All_Countries} screenName="gate">
        {() => (
          <LoginCountryList
            data={countryList}
            selectedItem={country.countryCode}
            onSelectOption={chooseCountry}
          />
        )}
      </PageSheet>
      <ActionConfirmationDialog
        isVisible={useSheet(sheets, 'city').isOpen}
        title={`Your current profile city is ${profileCity}. Do you want to update it to ${senderCity.trim()} ?`}
        onPressCancel={() => answerCity(false)}
        onPressOK={() => answerCity(true)}
      />
    </>
  );
};

/** Who sends the gifts of an order. */
export const SendersInfoPopUp = () => {
  const { navigation, params } = useScreen<'SendersInfoPopUp'>();
  // Given as a function, so that the hook decides when the model is built. The route's params go
  // to the model alone; the parts below get everything from `sender`.
  const sender = useScreenModel(() => new SenderModel(params, navigation));
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={Texts.Edit_Senders_Details} onPressBack={sender.back} />
      <FormScroll
        footer={
          <View style={styles.footer}>
            <FormButton form={sender.form} title="Save" onPress={sender.save} />
          </View>
        }
      >
        <Text style={textStyle.mGrey5}>Order related communication will also be sent to the sender.</Text>
        <Name sender={sender} />
        <PhoneNumber sender={sender} />
        <Email sender={sender} />
        <City sender={sender} />
      </FormScroll>
      <Sheets sender={sender} />
    </View>
  );
};

/**
 * `filling` lets a field take the width that the button beside it leaves, and the email text the
 * width beside its icon. `locked` is laid over `box`, so its gap of 8 replaces the 4 there.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  filling: { flex: 1 },
  pair: { flexDirection: 'row', columnGap: 8 },
  field: { margin: 0 },
  box: { ...commonStyle.customtextinput, ...row, margin: 0, paddingHorizontal: 8, columnGap: 4 },
  locked: { columnGap: 8, backgroundColor: Color.LL_GRAY },
  warning: { marginTop: 4 },
  tick: { marginTop: 4, paddingHorizontal: 0 },
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
    backgroundColor: Color.WHITE,
  },
});
