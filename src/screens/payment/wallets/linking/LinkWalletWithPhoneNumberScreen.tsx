/*
 * Asks for the mobile number of the wallet that is to be linked. `LinkPhoneModel` is built from
 * the route's params and the navigation and holds the form; the field is tied to it by the name
 * `phoneNum`, and the button calls `getOtp`. `LinkingPage` supplies the frame.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CallingCode } from '@/components/fields/CallingCode';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../../screenModel';
import { LinkingPage } from './LinkingPage';
import { LinkPhoneModel } from './linkPhone';

/** The first step of linking a wallet: its telephone number, to which a code is sent. */
export const LinkWalletWithPhoneNumberScreen = () => {
  const { navigation, params } = useScreen<'LinkWalletWithPhoneNumberScreen'>();
  // The field and the button both have to get this model's `form`; otherwise the button would go
  // by another form than the one typed into.
  const page = useScreenModel(() => new LinkPhoneModel(params, navigation));
  return (
    <LinkingPage
      wallet={params.item.paymentOption}
      onBack={page.back}
      button={<FormButton form={page.form} title="Get OTP" onPress={page.getOtp} />}
    >
      <Text style={textStyle.lPrimaryBlackBold}>Please enter your mobile number to proceed</Text>
      <View style={styles.number}>
        <CallingCode code="91" />
        <FormField form={page.form} name="phoneNum" label={String.Mobile_Number} style={styles.field} />
      </View>
    </LinkingPage>
  );
};

const styles = StyleSheet.create({
  number: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
});
