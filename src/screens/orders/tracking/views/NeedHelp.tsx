/*
 * Offers call, chat and e-mail below the order. Calls and chats go through the page's model, which
 * counts them first; the e-mail goes straight to `care`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { ContactUs } from '../../../account/ContactUs';
import { useTrackOrder } from '../trackOrderContext';

/** The ways to somebody who can help with this order. */
export const NeedHelp = () => {
  const { care, call, chat } = useTrackOrder();
  // Undefined until the contact details have arrived, and drawn again once they do.
  const contactEmail = useStore(care.store, ({ info }) => info?.support_email);
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
        {String.Still_Need_Our_Help}
      </Text>
      <ContactUs
        fromOrderDertail
        callNumber={call}
        composeMail={chat}
        eMailRedirection={care.eMailRedirection}
        contactEmail={contactEmail}
      />
    </View>
  );
};

const styles = StyleSheet.create({ heading: { marginTop: 24, textAlign: 'center' } });
