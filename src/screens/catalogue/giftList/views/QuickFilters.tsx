/*
 * Draws the row of pills above the gifts: sorting, the filter sheet and single filters that a tap
 * puts on or takes off. Which pills there are, and in what order, comes from `quickFilters` in the
 * list state; whether one is on is worked out from the filters in force. Taps go to the `filters`
 * actions of the context, and the row changes when the state does. Until the pills are known, grey
 * outlines may hold their place.
 */
import type { ReactNode } from 'react';
import { Pressable, type Role, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { quickFilterLabel } from '../facets';
import { useGiftList, useGiftListState } from '../giftListContext';

interface PillProps {
  label: string;
  /** For screen readers, where the label does not say what it is about. */
  name?: string;
  isOn?: boolean;
  role?: Role;
  /** Drawn before the label. */
  icon?: number;
  /** Drawn behind it. */
  children?: ReactNode;
  onPress: () => void;
}

/**
 * The checked state is announced for the checkbox role alone; a button that is on, such as sort,
 * differs by its colours. Without `name`, screen readers fall back on the text inside.
 */
const Pill = ({ label, name, isOn = false, role = 'button', icon, children, onPress }: PillProps) => (
  <Pressable
    role={role}
    aria-label={name}
    aria-checked={role === 'checkbox' ? isOn : undefined}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, isOn && styles.on, pressed && styles.pressed]}
  >
    {icon !== undefined && <Image source={icon} style={square(18)} />}
    <Text style={isOn ? textStyle.sPrimaryGreenDarkMedium : textStyle.sGrey6Medium}>{label}</Text>
    {children}
  </Pressable>
);

const SortPill = () => {
  const { filters } = useGiftList();
  const position = useGiftListState((state) => state.selectedSortPosition);
  // The position may point past the options, for instance while there are none, hence the optional
  // access.
  const chosen = useGiftListState((state) => state.sortOptions[state.selectedSortPosition]?.level);
  // Position 0 is the order nobody had to choose, so the pill then reads "Sort" and stays plain.
  // At position 2 with the level "Newest" it reads "Newest" and is announced as "Sort, Newest".
  const order = position > 0 ? chosen : undefined;
  return (
    <Pill
      label={order ?? 'Sort'}
      name={order && `Sort, ${order}`}
      isOn={position > 0}
      icon={icons.sort}
      onPress={filters.openSort}
    />
  );
};

const FilterPill = () => {
  const { filters } = useGiftList();
  // Counts all filters in force, so those put on by a pill of this row are included.
  const count = useGiftListState((state) => state.allFilters.length);
  return (
    <Pill label={String.filter} isOn={count > 0} icon={icons.filter} onPress={filters.openSheet}>
      {count > 0 && (
        <View style={giftStyle.filterCountContainer}>
          <Text style={textStyle.xsWhiteMedium}>{count}</Text>
        </View>
      )}
    </Pill>
  );
};

/** The place of the row while nobody knows yet what a category proposes. A search proposes nothing. */
const Outlines = () => (
  <View aria-hidden style={styles.row}>
    {[76, 84, 108, 120].map((width) => (
      <View key={width} style={[styles.outline, { width }]} />
    ))}
  </View>
);

/** The filters that most shoppers want, in a row above the gifts. It stays while the gifts are loaded anew. */
export const QuickFilters = () => {
  const { filters } = useGiftList();
  const pills = useGiftListState((state) => state.quickFilters);
  const applied = useGiftListState((state) => state.allFilters);
  // Once loading ends without pills, this turns false and the row disappears instead of leaving
  // outlines behind.
  const isExpected = useGiftListState(
    (state) => state.showProgress && !state.searchString && !state.dataType,
  );
  // Pills are looked at before progress. That is why a reload with pills in the state does not
  // swap them for outlines.
  if (!pills.length) return isExpected ? <Outlines /> : null;
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
      >
        {pills.map((pill) => {
          // An entry with a type is one of the two fixed pills; one without is a filter with a
          // field and a value. The fixed keys allow one sort pill and one filter pill in a row.
          if (pill.type) return pill.type === 'sort' ? <SortPill key="sort" /> : <FilterPill key="filter" />;
          const { value, facetFieldName } = pill;
          // The pill keeps no state of its own: it is on when an applied filter has exactly its
          // value as query. A filter removed elsewhere therefore turns the pill off too.
          const isOn = applied.some(({ filterQuery }) => filterQuery === value);
          return (
            <Pill
              key={`${facetFieldName}:${value}`}
              role="checkbox"
              label={quickFilterLabel(facetFieldName, value)}
              isOn={isOn}
              onPress={() => filters.togglePill(pill)}
            >
              {isOn && (
                <Image source={icons.crossIcon} tintColor={Color.PRIMARY_GREEN_DARK} style={square(12)} />
              )}
            </Pill>
          );
        })}
      </ScrollView>
    </View>
  );
};

/**
 * Outlines are as high as the least height of a pill, 36, and share the row's padding, so the
 * gifts below hardly move when pills replace them. The radius of 18 is half of that height and
 * makes the ends round.
 */
const styles = StyleSheet.create({
  row: { ...row, gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  pill: {
    ...row,
    ...centred,
    ...outline(Color.GREY_3),
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    backgroundColor: Color.WHITE,
    borderRadius: 18,
  },
  on: { borderColor: Color.PRIMARY_GREEN, backgroundColor: Color.VLR_Light_BG },
  pressed: { opacity: 0.6 },
  outline: { height: 36, backgroundColor: Color.GREY_1, borderRadius: 18 },
});
