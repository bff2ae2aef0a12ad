/*
 * Draws the page for a one-time code: the receiver, the code field, a button to send again and one
 * to confirm. `LoginOtpModel` holds the state in three places: its own state has the number shown,
 * `model.code` the progress of the check, and `model.change` the number being entered. Two sheets
 * work as a pair: "number" asks for a new number, "countries" is opened from it, and closing the
 * latter calls `model.returnToNumber`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { useModelState, useScreenModel } from '@/screens/screenModel';
import { Color } from '@/theme/color';
import { row, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { LoginCountryList } from '../CountryCodeList';
import { showNumber } from '../phoneCountries';
import { ChangePhoneNum } from './ChangePhoneNum';
import type { CodeState } from './codeCheck';
import { LoginOtpModel } from './loginOtpModel';
import { OneTimeCodeField } from './OneTimeCodeField';
import { ResendCode } from './ResendCode';

/**
 * Turns the state of the check into the text under the field. A refusal for a "disabled" user
 * shows the message that came with it; if that message is empty, or the status is another one, the
 * text is the one for a wrong code.
 */
const describeFault = ({ fault, errorMessage, isUserStatus }: CodeState): string | undefined => {
  // Text that isn't digits is a fault in the state as well, but gets no message here.
  if (!fault || fault === 'notDigits') return undefined;
  // Must come before the last return, which would call a lost request a wrong code.
  if (fault === 'lost') return String.Something_Went_Wrong_Please_try_Again;
  // Another code would not help.
  return fault === 'refused' && isUserStatus === 'disabled' && errorMessage
    ? errorMessage
    : String.incorrect_otp;
};

/** Asks for the code that was sent to the shopper's number and e-mail address. */
export const LoginOtpScreen = () => {
  const { navigation, params } = useScreen<'LoginOtpScreen'>();
  const model = useScreenModel(() => new LoginOtpModel(params, navigation));
  // The number in use, from the model's own state; the one still being typed in the sheet is in
  // `model.change`. An empty result hides the whole line, and "Change" with it.
  const number = useModelState(model, ({ placeHolder, mobileNum }) => showNumber(placeHolder, mobileNum));
  // The selector gives back a plain string, so the page is drawn again for a new message and not
  // for each digit in the store.
  const error = useStore(model.code.store, describeFault);
  // It stays busy until the opener has closed the page.
  const isBusy = useStore(model.code.store, ({ isValidating, isVerified }) => isValidating || isVerified);
  // Read from the form, because the list has to mark the country picked for the new number, even
  // before that number is submitted.
  const country = useFormState(model.change, ({ values }) => values.placeHolder);

  // "Change" needs both the flow for new users and a `handleChangeMobileNum` from the opener;
  // without either, the number is shown but can't be altered. The country list gets code and
  // catalogue together, since countries may share a code.
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="Verify Details" onPressBack={model.back} />
      <FormScroll style={styles.content}>
        <View style={styles.receiver}>
          <Text style={textStyle.mGrey5}>OTP sent to your mobile & email Id</Text>
          {number !== '' && (
            <View style={styles.number}>
              <Text style={textStyle.lPrimaryBlackBold}>{number}</Text>
              {params.isNewUserFlow && params.handleChangeMobileNum && (
                <Pressable accessibilityRole="button" onPress={model.openChange} style={tapRoom}>
                  <Text style={[textStyle.mPrimaryGreenBold, styles.underlined]}>Change</Text>
                </Pressable>
              )}
            </View>
          )}
          <Text style={textStyle.mPrimaryBlack}>{params.email}</Text>
        </View>
        <OneTimeCodeField code={model.code} error={error} autoFocus />
        <ResendCode code={model.code} onPress={model.resend} />
        <ButtonPage look="main" status="Confirm OTP" isBusy={isBusy} handlePress={model.confirm} />
      </FormScroll>

      <PageSheet sheets={model.sheets} name="number" label="Enter new mobile number">
        {() => <ChangePhoneNum model={model} />}
      </PageSheet>
      <PageSheet
        sheets={model.sheets}
        name="countries"
        label={String.All_Countries}
        screenName="gate"
        onClosed={model.returnToNumber}
      >
        {() => (
          <LoginCountryList
            data={params.countryList}
            selectedItem={country.countryCode}
            catelogID={country.catelogID}
            onSelectOption={model.chooseCountry}
          />
        )}
      </PageSheet>
    </View>
  );
};

/**
 * The page paints its own white background and fills the screen; `content` spaces the receiver,
 * field and buttons by 24.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { gap: 24, paddingTop: 24 },
  receiver: { gap: 6 },
  number: { ...row, gap: 12 },
  underlined: { textDecorationLine: 'underline' },
});
