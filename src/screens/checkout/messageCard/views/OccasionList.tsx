/*
 * Lists the occasions it is given as rows under a title, marks the chosen one and hands a pressed
 * entry to its owner. The choice itself is kept by the owner.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CommonObject } from '@/base/options';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface OccasionListProps {
  /**
   * Each entry needs a key of its own, which serves both as the React key and for finding the
   * chosen row.
   */
  occasionList: CommonObject[];
  /** Key of the chosen one. */
  occasion?: string;
  onSelectOption: (kind: 'occasion', entry: CommonObject) => void;
}

/** All occasions. */
export const OccasionList = ({ occasionList, occasion, onSelectOption }: OccasionListProps) => (
  <View role="radiogroup" aria-label="Occasions">
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
      {Texts.SELECT_OCCASION}
    </Text>
    {occasionList.map((entry) => (
      <ChoiceRow
        key={entry.key}
        text={entry.value ?? ''}
        isChosen={entry.key === occasion}
        onPress={() => onSelectOption('occasion', entry)}
        style={styles.row}
      />
    ))}
  </View>
);

/**
 * The line is on top of each row, so the first one is also set apart from the title.
 */
const styles = StyleSheet.create({
  title: { padding: 16 },
  row: { borderTopWidth: 1, borderTopColor: Color.GREY_2 },
});
