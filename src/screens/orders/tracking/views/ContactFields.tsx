import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { TitleButton } from '@/components/choices/TitleButton';
import { FormField } from '@/components/form/FormField';
import type { Form } from '@/components/form/form';
import { commonStyle } from '@/theme/commonStyle';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { Contact } from '../orderEdits';
import { useTrackOrder, useTrackOrderState } from '../trackOrderContext';
import type { Side } from '../trackOrderState';

interface ContactFieldsProps {
  form: Form<Contact>;
  side: Side;
  nameLabel: string;
  numberLabel: string;
}

/** Title, name and number of the recipient or the sender. */
export const ContactFields = ({ form, side, nameLabel, numberLabel }: ContactFieldsProps) => {
  const { edits } = useTrackOrder();
  const countryCode = useTrackOrderState(({ orderedPart }) => orderedPart.countryCode);
  const title = useTrackOrderState((state) =>
    side === 'recipient' ? state.recipientSalutation.salutationValue : state.senderSalutation.salutationValue,
  );
  return (
    <>
      <View style={styles.row}>
        <TitleButton title={title} onPress={() => edits.showSalutationMenu(side)} />
        <FormField
          form={form}
          name="name"
          label={nameLabel}
          placeholder={nameLabel}
          disableAnimation
          maxLength={50}
          autoComplete="off"
          style={styles.field}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.box}>
          <Image source={icons.call} style={square(16)} />
          <Text style={textStyle.mPrimaryBlackMedium}>{`+${countryCode}`}</Text>
        </View>
        <FormField
          form={form}
          name="number"
          label={numberLabel}
          placeholder={numberLabel}
          disableAnimation
          autoComplete="off"
          rightIcon="clear"
          onPressClear={() => form.set({ number: '' })}
          style={styles.field}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  row: { ...row, alignItems: 'flex-start', gap: 12 },
  box: {
    ...commonStyle.customtextinput,
    margin: 0,
    ...row,
    ...centred,
    gap: 6,
    minWidth: 92,
    height: 48,
    paddingHorizontal: 8,
  },
  field: { flex: 1 },
});
