/*
 * Draws the titles as radio rows, with the chosen text kept by useSalutationChoice. A tap marks
 * its row at once, hands the whole entry to updateSalutation and then asks for the list to be
 * closed.
 */
import { Text, View } from 'react-native';
import { checkoutMessageEntries } from '@/theme/checkoutMessageEntries';
import { textStyle } from '@/theme/textStyle';
import { ChoiceRow } from './ChoiceRow';
import { type SalutationChoiceProps, useSalutationChoice } from './salutationChoice';

/** The titles to choose from, for a bottom sheet. */
export const DaSalutationIdView = (props: SalutationChoiceProps) => {
  // The chosen text is compared with the value of each entry, not its key, so entries that share a
  // value are marked together.
  const [chosen, choose] = useSalutationChoice(props);
  const { salutationIds, showSalutation } = props;

  return (
    <View role="radiogroup" aria-label="Title" style={checkoutMessageEntries.salutationIdContainer}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, checkoutMessageEntries.salutationIdTitle]}>
        Title
      </Text>
      {showSalutation &&
        salutationIds.map((salutation) => (
          <ChoiceRow
            key={salutation.key}
            text={salutation.value ?? ''}
            isChosen={salutation.value === chosen}
            onPress={() => choose(salutation)}
            style={checkoutMessageEntries.salutationIdItem}
          />
        ))}
    </View>
  );
};
