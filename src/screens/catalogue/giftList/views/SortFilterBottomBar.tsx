/*
 * Draws a bar with a sort button and, where there is something to filter by, a filter button. Both
 * report through one callback, told apart by `actionType`. What is in force is shown in one of two
 * ways: R2 lists spell out the number of filters, the others get a mark beside the icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { AppliedFilter } from '@/base/giftFilters';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { SortOption } from '../records';

interface SortFilterBottomBarProps {
  onClicked: (tap: { actionType: 'sort' | 'filter' }) => void;
  /**
   * The position is an index into these options. If none stands there, the button shows the text
   * for the recommended order.
   */
  sort: { sortOptions: SortOption[]; selectedSortPosition: number };
  allFilters: AppliedFilter[];
  /** The list has something to filter by. */
  showFilterButton: boolean;
  /** The content platform serves the list; it counts the filters in force. */
  isR2: boolean;
}

interface HalfProps {
  icon: number;
  title: string;
  /** What is in force now. */
  detail?: string;
  /**
   * Draws the small circle, which tells that filters are in force but not how many.
   */
  isMarked?: boolean;
  onPress: () => void;
}

/**
 * An undefined `detail` leaves the second line out altogether, while an empty string would still
 * take up its height.
 */
const Half = ({ icon, title, detail, isMarked = false, onPress }: HalfProps): ReactNode => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={giftStyle.sortFilterBBSubContainer}>
    <View style={giftStyle.sortContainer}>
      {isMarked && <View testID="filtered" style={giftStyle.activeFilterCircle} />}
      <Image source={icon} tintColor={Color.PRIMARY_GREEN} style={square(22)} />
      <View style={styles.lines}>
        <Text style={textStyle.mPrimaryGreenBold}>{title}</Text>
        {detail !== undefined && (
          <Text numberOfLines={1} style={textStyle.sGrey5}>
            {detail}
          </Text>
        )}
      </View>
    </View>
  </TouchableOpacity>
);

/** Sorts and filters a list that proposes no filters of its own above the gifts. */
export const SortFilterBottomBar = ({
  onClicked,
  sort: { sortOptions, selectedSortPosition },
  allFilters,
  showFilterButton,
  isR2,
}: SortFilterBottomBarProps) => {
  // Three filters give "3 Applied". The text is worked out for each list but shown only for R2.
  const filtersInForce = allFilters.length ? `${allFilters.length} Applied` : 'No Filter';
  return (
    <View style={giftStyle.sortFilterBBContainer}>
      <Half
        icon={icons.sort}
        title={String.sort_by}
        detail={sortOptions[selectedSortPosition]?.level ?? String.recommended}
        onPress={() => onClicked({ actionType: 'sort' })}
      />
      {showFilterButton && (
        <Half
          icon={icons.filter}
          title={String.filter}
          detail={isR2 ? filtersInForce : undefined}
          isMarked={!isR2 && allFilters.length > 0}
          onPress={() => onClicked({ actionType: 'filter' })}
        />
      )}
    </View>
  );
};

/**
 * Shrinking lets a long sort order be cut to one line within its half, instead of pushing into the
 * other button.
 */
const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 1, marginLeft: 8 },
});
