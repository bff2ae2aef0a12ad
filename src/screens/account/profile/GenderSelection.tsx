/*
 * Offers two genders as radio rows and reports the pressed one at once, with no button to confirm.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { useHiddenKeyboard } from '@/components/sheets/useHiddenKeyboard';
import { String } from '@/config/texts';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface GenderSelectionProps {
  chosen: string;
  onChoose: (gender: string) => void;
}

/**
 * The chosen row is found by comparing texts, so the form has to hold the very text shown here.
 * When the profile is written, only the first letter of its gender goes to the server.
 */
export const GenderSelection = ({ chosen, onChoose }: GenderSelectionProps) => {
  useHiddenKeyboard(true);
  return (
    <View role="radiogroup" aria-label="Gender" style={[loginStyles.bottomPopUpWrapper, styles.box]}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, loginStyles.genderPopUpHeader]}>
        Gender
      </Text>
      {[String.male, String.female].map((gender) => (
        <ChoiceRow key={gender} text={gender} isChosen={gender === chosen} onPress={() => onChoose(gender)} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ box: { paddingBottom: 16 } });
