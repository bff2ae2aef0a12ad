/*
 * Shows the form that changes an address of the address book. `EditAddress` creates the model from
 * the route's parameters and shares it with the fields through `ReceiverProvider`, so most of them
 * need only a field name. What is asked depends on two sources: flags in the model's state and the
 * country in the form's values. `MembersOnly` wraps it all.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FieldError } from '@/components/fields/FieldError';
import { useFormState } from '@/components/form/useFormField';
import { useScreen } from '@/components/useScreen';
import { String as Texts } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { getLandMarkHint } from '@/utils/validation';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { INDIA } from './addressForm';
import { EditAddressModel } from './editAddressModel';
import { ReceiverProvider } from './receiverContext';
import { AddressField } from './views/AddressField';
import { AddressTypeChoice } from './views/AddressTypeChoice';
import { AreaField } from './views/AreaField';
import { ContactFields } from './views/ContactFields';
import { CustomFloatingText } from './views/CustomFloatingText';
import { DoorbellField } from './views/DoorbellField';
import { PartDivider, ReceiverForm } from './views/ReceiverForm';

/** Postal code and city stay as they are. */
const Place = ({ page }: { page: EditAddressModel }) => {
  const { pincode, city, countryGeoId } = useFormState(page.form, ({ values }) => values);
  // Selected apart from the values. The message stands below both columns, as it concerns a code
  // that cannot be typed here.
  const error = useFormState(page.form, ({ errors }) => errors.pincode);
  // Other countries see the same two values, only without these labels.
  const isIndian = countryGeoId === INDIA;
  return (
    <View>
      <View style={styles.pair}>
        <View style={styles.filling}>
          <CustomFloatingText label={isIndian ? Texts.Pincode : ''} value={pincode} />
        </View>
        <View style={styles.filling}>
          <CustomFloatingText label={isIndian ? Texts.City : ''} value={city} />
        </View>
      </View>
      <FieldError>{error}</FieldError>
    </View>
  );
};

/**
 * A component of its own, so that its hooks, and with them the model, start only when
 * `MembersOnly` renders its children.
 */
const EditAddress = () => {
  const { navigation, params } = useScreen<'EditAddressScreen'>();
  const page = useScreenModel(() => new EditAddressModel(params, navigation));
  // `hasHouseNumber` brings two fields, `flatHouseNo` and `directions`; `isGermanAddress` brings
  // `address3`.
  const { hasHouseNumber, isGermanAddress } = useModelState(page, (state) => state);
  // Decides on the area field, which only India has, and on the hint for the landmark.
  const country = useFormState(page.form, ({ values }) => values.countryGeoId);

  return (
    <ReceiverProvider value={page}>
      <ReceiverForm title={Texts.edit_address} onPressBack={page.back}>
        <ContactFields title="Contact Info" />
        <PartDivider />
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          {Texts.asterisk_address}
        </Text>
        {hasHouseNumber && <AddressField name="flatHouseNo" label="*House, Flat, Building, Block No." />}
        <AddressField name="address1" label={Texts.Address_1_suggestion} maxLength={255} />
        {country === INDIA && <AreaField />}
        {isGermanAddress && <AddressField name="address3" label="House No." maxLength={100} />}
        {hasHouseNumber && <AddressField name="directions" label="*Locality/Area" />}
        <AddressField name="address2" label={getLandMarkHint(country)} maxLength={100} />
        <DoorbellField />
        <Place page={page} />
        <PartDivider />
        <AddressTypeChoice />
      </ReceiverForm>
    </ReceiverProvider>
  );
};

/** Changes an address of the address book. */
export const EditAddressScreen = () => (
  <MembersOnly title={Texts.edit_address} invitation="Log in to change your address.">
    <EditAddress />
  </MembersOnly>
);

/**
 * Both columns grow equally, so each takes half of what the gap leaves: in a row 300 wide, (300 -
 * 12) / 2 = 144.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', columnGap: 12 },
  filling: { flex: 1 },
});
