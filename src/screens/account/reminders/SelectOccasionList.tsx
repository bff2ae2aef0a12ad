/*
 * Draws a heading and a wrapping row of chips that act as a radio group. The choice is held by the
 * caller: a press only reports the option, and the mark moves when a new selected value comes
 * back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';

interface SelectOccasionListProps {
  heading: string;
  options: string[];
  selected: string;
  onSelect: (option: string) => void;
}

/** Occasions or relations to choose from, for a sheet. */
export const SelectOccasionList = ({ heading, options, selected, onSelect }: SelectOccasionListProps) => (
  <View role="radiogroup" aria-label={heading} style={styles.box}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      {heading}
    </Text>
    <View style={styles.chips}>
      {options.map((option) => {
        // A document that fills the form in advance may write it otherwise.
        const isSelected = option.toLowerCase() === selected.toLowerCase();
        // The option's text is also its key, so the list must not hold the same text twice. A
        // selected "birthday" marks the chip "Birthday", while a press reports the chip's own
        // spelling.
        return (
          <Pressable
            key={option}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(option)}
            style={({ pressed }) => [styles.chip, (isSelected || pressed) && styles.selected]}
          >
            <Text style={isSelected ? textStyle.mPrimaryGreenDarkMedium : textStyle.mGrey6}>{option}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

/**
 * A radius of 22 is half the minimum height of 44, which gives a one-line chip fully round ends.
 */
const styles = StyleSheet.create({
  box: { ...topCorners(16), gap: 16, padding: 16, paddingBottom: 24, backgroundColor: Color.WHITE },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    ...outline(Color.GREY_4),
    ...centred,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Color.WHITE,
  },
  selected: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.GREEN_2 },
});
