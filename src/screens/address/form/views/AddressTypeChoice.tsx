/*
 * Offers home, office and other as a radio group for the type of the address. The chosen type is
 * read from the form, and a press hands the new one to the receiver model from the context, so
 * nothing is kept here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { useFormState } from '@/components/form/useFormField';
import { String as Texts } from '@/config/texts';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useReceiver } from '../receiverContext';

export const AddressTypeChoice = () => {
  const { form, chooseAddressType } = useReceiver();
  // A press hands over the title in lower case, while the comparison lowers both sides, so a
  // stored type in other capitals still marks its row.
  const chosen = useFormState(form, ({ values }) => values.addressType);
  return (
    <View role="radiogroup" aria-label={Texts.type_of_address} style={styles.choices}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {Texts.type_of_address}
      </Text>
      <View style={styles.row}>
        {[Texts.home, Texts.office, Texts.other].map((title) => (
          <ChoiceRow
            key={title}
            text={title}
            isChosen={title.toLowerCase() === chosen.toLowerCase()}
            onPress={() => chooseAddressType(title.toLowerCase())}
            style={styles.choice}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  choices: { gap: 4 },
  row: { ...row, columnGap: 16 },
  choice: { paddingHorizontal: 0, columnGap: 8 },
});
