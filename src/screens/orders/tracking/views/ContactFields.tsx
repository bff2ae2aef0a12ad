/*
 * Draws the fields that the recipient's and the sender's sheet have in common. `side` picks the
 * title and the dialling code from the page's state, while the name and the number live in the
 * `form` that the caller hands in. Pressing the title opens the choice of titles for the same
 * side.
 */
import { StyleSheet, View } from 'react-native';
import { TitleButton } from '@/components/choices/TitleButton';
import { CallingCode } from '@/components/fields/CallingCode';
import { FormField } from '@/components/form/FormField';
import type { Form } from '@/components/form/form';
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
  // The recipient's code comes with the order, the sender's is kept on its own, so the two can
  // differ on one page.
  const countryCode = useTrackOrderState(({ orderedPart, senderCountryCode }) =>
    side === 'recipient' ? orderedPart.countryCode : senderCountryCode,
  );
  const title = useTrackOrderState((state) =>
    side === 'recipient' ? state.recipientSalutation.salutationValue : state.senderSalutation.salutationValue,
  );
  // No dialling code is drawn while it is "". Clearing the number leaves the name as it was.
  return (
    <>
      <View style={styles.row}>
        <TitleButton title={title} onPress={() => edits.showSalutationMenu(side)} />
        <FormField
          form={form}
          name="name"
          label={nameLabel}
          maxLength={50}
          autoComplete="off"
          style={styles.field}
        />
      </View>
      <View style={styles.row}>
        {countryCode !== '' && <CallingCode code={countryCode} />}
        <FormField
          form={form}
          name="number"
          label={numberLabel}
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
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
});
