/*
 * Shows the texts about saved cards that the payment state holds under saveCardRBIGuidelines,
 * inside the common titled sheet. It takes no props and reads the state itself, so it has to be
 * rendered where usePaymentState works.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { asText } from '@/base/records';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { usePaymentState } from '../paymentContext';
import { TitledSheet } from './TitledSheet';

/** How a card is kept, in the shop's words. */
export const SavedCardGuidelines = () => {
  // Selects this one part of the state. Its fields go through asText before they are shown, and
  // the heading is read from the key "tittle", which has to keep that spelling to match the data.
  const guidelines = usePaymentState((state) => state.saveCardRBIGuidelines);
  return (
    <TitledSheet title={String.RBI_Guidelines}>
      <Text style={textStyle.mPrimaryBlackBold}>{asText(guidelines.tittle)}</Text>
      <Text style={textStyle.mPrimaryBlack}>{asText(guidelines.tokanizationDetails)}</Text>
      <View style={styles.line}>
        <MaterialIcons aria-hidden name="verified-user" size={23} color={Color.VLR_GREEN_NEW} />
        <Text style={[textStyle.mPrimaryBlack, styles.text]}>{asText(guidelines.safeAndSecureText)}</Text>
      </View>
      <View style={styles.line}>
        <Image source={icons.cardNew} contentFit="contain" style={square(23)} />
        <Text style={[textStyle.mPrimaryBlack, styles.text]}>{asText(guidelines.fasterCheckOutText)}</Text>
      </View>
      <Text style={textStyle.sGrey5}>{asText(guidelines.rbiGuideLines)}</Text>
    </TitledSheet>
  );
};

/**
 * With flex 1 a text takes the room left beside its icon and wraps there; without it a long text
 * would run past the edge of the row.
 */
const styles = StyleSheet.create({
  line: { ...row, gap: 12 },
  text: { flex: 1 },
});
