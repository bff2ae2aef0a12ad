import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { SortOption } from '../records';

interface SortDialogProps {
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
    {data.map((option, position) => {
      const isChosen = position === selectedSortPosition;
      return (
        <Pressable
          key={option.value}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onApply(option, position)}
          style={({ pressed }) => [styles.option, pressed && styles.pressed]}
        >
          <MaterialIcons
            aria-hidden
            name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
            size={22}
            color={isChosen ? Color.VLR_GREEN_NEW : Color.BLACK}
          />
          <Text style={isChosen ? textStyle.mDarkGreenMedium : textStyle.mBlack}>{option.level}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  panel: { ...topCorners(16), paddingBottom: 12, backgroundColor: Color.WHITE },
  heading: { padding: 16, borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
  option: { ...row, gap: 12, minHeight: 48, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
});
