/*
 * Shows the bottom sheet in which the recipient's name and number are edited. The fields and the
 * button work on the same `edits.recipientForm` from the tracking context, so the sheet holds no
 * values of its own, and a press hands over to `edits.updateRecipientInfo`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormButton } from '@/components/form/FormButton';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { useTrackOrder } from '../trackOrderContext';
import { ContactFields } from './ContactFields';

/** Changes who a placed gift goes to. */
export const RecipientInfoPopUp = () => {
  // The form belongs to `edits`, not to this component, so what was typed does not depend on the
  // sheet staying mounted.
  const { edits } = useTrackOrder();
  return (
    <View style={[myAccountStyle.bottomPopUpView, styles.content]}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.Receiver_Detail}
      </Text>
      <Divider />
      <ContactFields
        form={edits.recipientForm}
        side="recipient"
        nameLabel={String.Receiver_Name}
        numberLabel={String.Recevier_Number}
      />
      <FormButton form={edits.recipientForm} title="Update" onPress={edits.updateRecipientInfo} />
    </View>
  );
};

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
