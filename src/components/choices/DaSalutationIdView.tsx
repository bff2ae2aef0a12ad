import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { checkoutMessageEntries } from '@/theme/checkoutMessageEntries';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { type SalutationChoiceProps, useSalutationChoice } from './salutationChoice';

/** The titles to choose from, for a bottom sheet. */
export const DaSalutationIdView = (props: SalutationChoiceProps) => {
  const [chosen, choose] = useSalutationChoice(props);
  const { salutationIds, showSalutation } = props;

  return (
    <View style={checkoutMessageEntries.salutationIdContainer}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, checkoutMessageEntries.salutationIdTitle]}>
        Title
      </Text>
      {showSalutation &&
        salutationIds.map((salutation) => {
          const isChosen = salutation.value === chosen;
          return (
            <TouchableOpacity
              key={salutation.key}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => choose(salutation)}
              style={checkoutMessageEntries.salutationIdItem}
            >
              <Ionicons
                aria-hidden
                name={isChosen ? 'radio-button-on' : 'radio-button-off'}
                size={20}
                color={isChosen ? Color.VLR_GREEN_NEW : Color.GREY_8}
              />
              <Text style={[isChosen ? textStyle.mPrimaryGreenDarkMedium : textStyle.mGrey5, styles.value]}>
                {salutation.value}
              </Text>
            </TouchableOpacity>
          );
        })}
    </View>
  );
};

const styles = StyleSheet.create({ value: { marginLeft: 12 } });
