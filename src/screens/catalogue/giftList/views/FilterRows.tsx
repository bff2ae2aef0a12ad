/*
 * Draws the two kinds of row in the filter sheet: a facet that can be opened and an option that
 * can be ticked. Neither keeps state; what is open or chosen comes in through the props, and taps
 * go back out through onPress. The option's text is put together separately from its name or price
 * range and its count.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AppliedFilter } from '@/base/giftFilters';
import { CheckBoxListItem } from '@/components/choices/CheckBoxListItem';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import type { FilterFacet, FilterOption } from '../records';

interface FilterSubListItemProps {
  facet: FilterFacet;
  isOpen: boolean;
  allFilters: AppliedFilter[];
  onPress: () => void;
}

/** Something to filter by, and how many of its options are chosen. */
export const FilterSubListItem = ({ facet, isOpen, allFilters, onPress }: FilterSubListItemProps) => {
  // Counts by the facet's field, which the sheet writes into filterTag when an option is chosen;
  // the two must stay the same.
  const count = allFilters.filter(({ filterTag }) => filterTag === facet.filterFacetField).length;
  return (
    <Pressable
      role="tab"
      aria-selected={isOpen}
      onPress={onPress}
      style={[styles.facet, isOpen && styles.open]}
    >
      {isOpen && <View style={styles.bar} />}
      <Text style={[isOpen ? textStyle.mPrimaryBlackBold : textStyle.mPrimaryBlack, styles.name]}>
        {facet.filterName}
      </Text>
      {count > 0 && <Text style={textStyle.sGrey5}>{count}</Text>}
    </Pressable>
  );
};

/**
 * Takes numbers and text alike and drops what follows the whole number: "500.75" becomes 500.
 */
const inRupees = (amount: unknown): string => priceText(Number.parseInt(`${amount}`, 10));

/** "₹500 TO ₹999 (12)", "₹2000 AND ABOVE (3)", "Birthday (7)" */
export const optionTitle = ({ displayName = '', count, priceFrom, priceTo }: FilterOption): string => {
  // A count that is 0 or missing is left out instead of being shown as (0).
  const shownCount = count ? `(${count})` : '';
  // A range needs both ends; with either one undefined the display name is used.
  if (priceFrom === undefined || priceTo === undefined) return `${displayName} ${shownCount}`;
  // An upper end of 0, or one that is not a number, means an open range: 2000 and 0 give AND
  // ABOVE, 500 and 999 give TO.
  const end = Number.parseInt(`${priceTo}`, 10) ? ` TO ${inRupees(priceTo)}` : ' AND ABOVE';
  return `${inRupees(priceFrom)}${end} ${shownCount}`;
};

interface FilterVarientItemProps {
  option: FilterOption;
  /** Ratings are drawn with stars. */
  facetField?: string;
  isChosen: boolean;
  onPress: () => void;
}

export const FilterVarientItem = ({ option, facetField, isChosen, onPress }: FilterVarientItemProps) => (
  <CheckBoxListItem
    title={optionTitle(option)}
    checked={isChosen}
    onPress={onPress}
    selectedCategory={facetField}
    data={option}
  />
);

/**
 * The bar is positioned absolutely, so opening a facet does not shift its name.
 */
const styles = StyleSheet.create({
  facet: { ...row, gap: 8, minHeight: 48, paddingHorizontal: 16, paddingVertical: 8 },
  open: { backgroundColor: Color.PRIMARY_GREY_BG },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 4,
    backgroundColor: Color.VLR_GREEN_NEW,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  name: { flex: 1 },
});
