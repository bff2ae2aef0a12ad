/*
 * Lists countries as a group of radio rows under a heading. It keeps no choice of its own: the
 * mark comes from `isSelected` in the entries, so after `onSelect` the caller has to pass entries
 * with the flag moved.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface CountryOption {
  /**
   * Serves as the React key too, so it must be unique within the list.
   */
  countryName: string;
  /**
   * Missing counts as not chosen. Nothing here stops two entries from being marked at once.
   */
  isSelected?: boolean;
}

/**
 * Generic so that `onSelect` gives back the caller's own type, with fields such as a country code
 * that the list never reads.
 */
interface SelectOptionListProps<Option extends CountryOption> {
  heading: string;
  options: Option[];
  onSelect: (option: Option) => void;
}

/** Countries to choose from, for a sheet. */
export const SelectOptionList = <Option extends CountryOption>({
  heading,
  options,
  onSelect,
}: SelectOptionListProps<Option>) => (
  <View role="radiogroup" aria-label={heading} style={[loginStyles.bottomPopUpWrapper, styles.box]}>
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
      {heading}
    </Text>
    {options.map((option) => (
      <Pressable
        key={option.countryName}
        role="radio"
        aria-checked={option.isSelected === true}
        onPress={() => onSelect(option)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={option.isSelected ? textStyle.mOrangeMedium : textStyle.mBlack}>
          {option.countryName}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingVertical: 16 },
  heading: { paddingHorizontal: 16, paddingBottom: 8 },
  row: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.GREY_1 },
});
