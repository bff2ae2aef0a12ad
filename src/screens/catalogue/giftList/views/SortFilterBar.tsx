import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { offeredFacets } from '../facets';
import { useGiftList, useGiftListState } from '../giftListContext';
import { SortFilterBottomBar } from './SortFilterBottomBar';

const HEIGHT = 60;

/**
 * Sorts and filters a list that has no row of filters above it. It lies over the end of the list and makes way while
 * the list moves, so that the gifts keep their place.
 */
export const SortFilterBar = ({ isAway }: { isAway: boolean }) => {
  const { filters } = useGiftList();
  const sortOptions = useGiftListState((state) => state.sortOptions);
  const selectedSortPosition = useGiftListState((state) => state.selectedSortPosition);
  const allFilters = useGiftListState((state) => state.allFilters);
  const isR2 = useGiftListState((state) => state.isPlpListR2);
  const showFilterButton = useGiftListState((state) => offeredFacets(state.filterOptions).length > 0);
  const isWanted = useGiftListState((state) => !state.quickFilters.length && state.rows.length > 0);

  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = { toValue: isAway ? HEIGHT : 0, duration: 100, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(offset, move).start();
  }, [isAway, offset]);

  if (!isWanted) return null;
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: offset }] }]}>
      <SortFilterBottomBar
        sort={{ sortOptions, selectedSortPosition }}
        allFilters={allFilters}
        showFilterButton={showFilterButton}
        isR2={isR2}
        onClicked={({ actionType }) => (actionType === 'sort' ? filters.openSort() : filters.openFilters())}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ bar: { position: 'absolute', right: 0, bottom: 0, left: 0 } });
