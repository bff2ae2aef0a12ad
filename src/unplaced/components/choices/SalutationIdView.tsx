/*
 * Shows the chosen title on a button and, while open, a list of titles to pick from. The state is
 * split: the choice comes from useSalutationChoice, while the parent decides through
 * showSalutation whether the list is open. Pressing the button calls showSalutationMenu with true,
 * and pressing a row hands that entry to the hook's choose function.
 */
import EvilIcons from '@expo/vector-icons/EvilIcons';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { icons } from '@/assets/icons';
import { type SalutationChoiceProps, useSalutationChoice } from '@/components/choices/salutationChoice';
import { Image } from '@/platform/image';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SalutationIdViewProps extends SalutationChoiceProps {
  /**
   * Comes after the button's own style, so its keys win over those.
   */
  extraStyle?: StyleProp<ViewStyle>;
  textExtraStyle?: StyleProp<TextStyle>;
}

/** The chosen title as a button, with the list of titles under it. */
export const SalutationIdView = ({ extraStyle, textExtraStyle, ...props }: SalutationIdViewProps) => {
  // The hook gets the remaining props, without the two style props, and returns the current value
  // with the function that changes it.
  const [chosen, choose] = useSalutationChoice(props);
  const { salutationIds, showSalutation, showSalutationMenu } = props;

  // The list is mounted only while showSalutation is true. It follows the button in the normal
  // layout, so it takes up room there. With no choice yet, the fallback keeps the word undefined
  // out of the spoken label.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Title, ${chosen ?? ''}`}
        aria-expanded={showSalutation}
        hitSlop={4}
        onPress={() => showSalutationMenu(true)}
        style={[styles.button, extraStyle]}
      >
        <Image source={icons.userEdit} contentFit="contain" style={addressStyle.addressIcons} />
        <Text style={[textStyle.mPrimaryBlackBold, textExtraStyle]}>{chosen}</Text>
        <EvilIcons aria-hidden name="chevron-down" size={30} color={Color.PRIMARY_BLACK} />
      </TouchableOpacity>
      {showSalutation && (
        <View style={styles.list}>
          {salutationIds.map((salutation) => {
            // The match is by value, while key only identifies the row for React; two entries with
            // equal values would both appear chosen.
            const isChosen = salutation.value === chosen;
            return (
              <TouchableOpacity
                key={salutation.key}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => choose(salutation)}
                style={[styles.item, isChosen && styles.chosenItem]}
              >
                <Text style={isChosen ? textStyle.mWhite : textStyle.mPrimaryBlack}>{salutation.value}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
      )}
    </View>
  );
};

/**
 * overflow hidden clips the filled background of a chosen first or last row to the list's rounded
 * corners. The minHeight of 44 keeps each row easy to press, even with small text.
 */
const styles = StyleSheet.create({
  button: row,
  list: { ...outline(Color.GREY_2), borderRadius: 4, overflow: 'hidden', backgroundColor: Color.WHITE },
  item: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  chosenItem: { backgroundColor: Color.HOME_BLUE },
});
