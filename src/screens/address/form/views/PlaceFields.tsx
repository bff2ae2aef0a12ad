/*
 * Shows the postal code and city of an address in one of three ways: as buttons when the place is
 * fixed, through a chooser in India, or as a typed code elsewhere. PlaceFields picks the way from
 * the page and the country in the form. The views read the form of the page model and send presses
 * to its place and sheets. DigitalCity stands apart from this choice, for gifts that need just a
 * city.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomText } from '@/components/fields/CustomText';
import { FieldError } from '@/components/fields/FieldError';
import { FormChoice } from '@/components/form/FormChoice';
import { useFormState } from '@/components/form/useFormField';
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String as Texts } from '@/config/texts';
import { useModelState } from '@/screens/screenModel';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getPincodeHint } from '@/utils/validation';
import { INDIA, isStreetLocked } from '../addressForm';
import { locationName } from '../deliveryPlace';
import type { UpdateAddressModel } from '../updateAddressModel';
import { AddressField } from './AddressField';
import { CustomFloatingText } from './CustomFloatingText';

interface PlaceProps {
  page: UpdateAddressModel;
}

/**
 * Looks like a field but is a button. The height is fixed by styles.box, so a long city is cut to
 * one line.
 */
const FixedBox = ({ caption, text, onPress }: { caption: string; text: string; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [addressStyle.addressPinCodeView, styles.box, pressed && styles.pressed]}
  >
    <Text style={textStyle.xsGrey5}>{caption}</Text>
    <Text numberOfLines={1} style={textStyle.mPrimaryBlack}>
      {text}
    </Text>
  </Pressable>
);

/** The gift goes to this place already: another one is chosen on its page. */
const FixedPlace = ({ page }: PlaceProps) => {
  const { pincode, city } = useFormState(page.form, ({ values }) => values);
  // The two boxes draw no errors themselves, so an error of the pincode is shown beneath the pair.
  const error = useFormState(page.form, ({ errors }) => errors.pincode);
  // Either box asks the same question. Cancel closes the sheet, and "Yes" goes on to
  // navigateToPdp, so the place is not changed in this form.
  const ask = () => page.sheets.open('changePincode');
  return (
    <View>
      <View style={styles.pair}>
        <FixedBox caption={Texts.Pincode} text={pincode} onPress={ask} />
        <FixedBox caption={Texts.City} text={city} onPress={ask} />
      </View>
      <FieldError>{error}</FieldError>
      <PageSheet sheets={page.sheets} name="changePincode" label="Change Pincode?">
        {() => (
          <ActionConfirmationPopUp
            header="Change Pincode?"
            title={Texts.Pincode_Location_is_not_editable}
            description={Texts.YouWill_be_redirected_to_the_product_page}
            cancelButtonText={Texts.cancel}
            okayButtonText="Yes"
            onPressCancel={() => page.sheets.close('changePincode')}
            onPressOK={page.navigateToPdp}
          />
        )}
      </PageSheet>
    </View>
  );
};

/**
 * The pincode is picked through place.choosePincode and the city is for reading. While the pincode
 * is empty the city is left out and the pincode fills the row; after that both have flex 1 and
 * share it equally.
 */
const ChosenPlace = ({ page }: PlaceProps) => {
  const { pincode, city } = useFormState(page.form, ({ values }) => values);
  return (
    <View style={styles.pair}>
      <FormChoice
        form={page.form}
        name="pincode"
        label={getPincodeHint(INDIA, page.params.from)}
        text={pincode}
        onPress={page.place.choosePincode}
        style={styles.filling}
      />
      {pincode !== '' && (
        <View style={styles.filling}>
          <CustomFloatingText label={Texts.City} value={city} />
        </View>
      )}
    </View>
  );
};

/**
 * The code becomes a text to read when isPinEditable is off and the street is locked too. If
 * either condition fails, it can be typed. The locked box gets no onClear and so has no cross of
 * its own.
 */
const PlaceAbroad = ({ page }: PlaceProps) => {
  const { pincode, city, countryGeoId } = useFormState(page.form, ({ values }) => values);
  const isGermanAddress = useModelState(page, (state) => state.isGermanAddress);
  // The street has the way to free both.
  const isLocked = useFormState(
    page.form,
    ({ values }) => !values.isPinEditable && isStreetLocked(values, { isGermanAddress }),
  );
  // The hint follows the country and the page the shopper came from. Both forms of the field use
  // it, so the label stays the same when the code is locked or freed.
  const hint = getPincodeHint(countryGeoId, page.params.from);
  return (
    <>
      {isLocked ? (
        <CustomFloatingText label={hint} value={pincode} />
      ) : (
        <AddressField name="pincode" label={hint} autoCapitalize="characters" />
      )}
      <View style={styles.city}>
        <MaterialIcons aria-hidden name="place" size={20} color={Color.ERROR_RED} />
        <Text style={textStyle.mPrimaryBlack}>{city}</Text>
      </View>
    </>
  );
};

/** Postal code and city of an address. */
export const PlaceFields = ({ page }: PlaceProps) => {
  const country = useFormState(page.form, ({ values }) => values.countryGeoId);
  // This check comes before the country, so a fixed place looks the same in India and abroad.
  if (page.isPlaceFixed) return <FixedPlace page={page} />;
  return country === INDIA ? <ChosenPlace page={page} /> : <PlaceAbroad page={page} />;
};

/** Whoever gets a digital gift needs no street. */
export const DigitalCity = ({ page }: PlaceProps) => {
  // The label is made from the city by locationName, while the form keeps the city as it is.
  const city = useFormState(page.form, ({ values }) => values.city);
  return (
    <CustomText
      label={locationName(city)}
      onPress={page.place.chooseCity}
      rightIcon="keyboard-arrow-right"
      viewstyle={{ margin: 0 }}
    />
  );
};

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', columnGap: 12 },
  filling: { flex: 1 },
  box: { height: 52 },
  pressed: { opacity: 0.6 },
  city: { ...row, columnGap: 6 },
});
