/*
 * Lists the sort orders as a group of radio rows with one marked. It keeps no choice of its own: a
 * tap hands the option and its position to the caller, and the mark moves when a new position
 * comes back in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { SortOption } from '../records';

interface SortDialogProps {
  /**
   * The index in this array is what is compared and reported, so it must be in the same order as
   * the list that `selectedSortPosition` refers to. Values serve as keys and must differ.
   */
  data: SortOption[];
  selectedSortPosition: number;
  /** Also called for the order that is already chosen. */
  onApply: (option: SortOption, position: number) => void;
}

/** The orders that a list can be put in. */
export const SortDialog = ({ data, selectedSortPosition, onApply }: SortDialogProps) => (
  <View role="radiogroup" aria-label={String.sort_by} style={styles.panel}>
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
      {String.sort_by}
    </Text>
    {data.map((option, position) => (
      <ChoiceRow
        key={option.value}
        text={option.level ?? ''}
        isChosen={position === selectedSortPosition}
        markColor={Color.BLACK}
        textStyle={textStyle.mBlack}
        onPress={() => onApply(option, position)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { ...topCorners(16), paddingBottom: 12, backgroundColor: Color.WHITE },
  heading: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
});
