/*
 * Shows the facets in one column and the options of the open facet beside it. A tap builds a new
 * array of applied filters and hands it to filters.receive; the ticks and counts are then drawn
 * from allFilters in the store, not from a copy in the sheet. While showProgress is set, a cover
 * lies over everything. The filters found at opening are kept, so that the report made after
 * closing can tell whether anything changed.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { AppliedFilter } from '@/base/giftFilters';
import { asRecords } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { filterStyle } from '@/theme/filterStyle';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { offeredFacets } from '../facets';
import { useGiftList, useGiftListState } from '../giftListContext';
import type { GiftListState } from '../giftListState';
import type { FilterFacet, FilterOption } from '../records';
import { FilterSubListItem, FilterVarientItem } from './FilterRows';

/** A reply sooner than this needs no loader: the sheet would only flicker. */
const NOTICEABLE = 250;

/** Covers the sheet while the list is filtered anew, and takes its touches. */
const Busy = () => {
  const [isLong, setLong] = useState(false);
  // Clearing the timer matters when the reply is quick: after 100 ms the cover is unmounted and
  // the loader has never been seen.
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), NOTICEABLE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[filterStyle.loaderView, !isLong && styles.unseen]}>
      <ActivityIndicator size="large" color={Color.WHITE} accessibilityLabel="Loading" />
    </View>
  );
};

/** "Price:500TO999|Occasion:birthday" */
const filterText = (filters: AppliedFilter[]): string =>
  filters
    .map(({ filterName, filterTag, filterQuery }) => `${filterName ?? filterTag}:${filterQuery}`)
    .join('|');

const reportFilters = (before: AppliedFilter[], { allFilters, categoryName }: GiftListState): void => {
  // The texts are compared, so order counts: a filter removed and chosen again may land behind the
  // others and be reported as a change. A sheet closed with the same filters in the same order
  // reports nothing.
  const text = filterText(allFilters);
  if (text !== filterText(before)) AdobeAnalyticsTracker.onApplyFilter(text, categoryName);
};

/** Filters the list behind it with every tap. */
export const GiftFilterModal = () => {
  const { filters, store } = useGiftList();
  const allFilters = useGiftListState((state) => state.allFilters);
  const isLoading = useGiftListState((state) => state.showProgress);
  const total = useGiftListState((state) => state.totalResults);
  const facets = offeredFacets(useGiftListState((state) => state.filterOptions));
  // Empty until a facet is tapped; the first facet is open until then.
  const [openField, setOpenField] = useState('');

  // The list calls it when the sheet has closed.
  const [before] = useState(allFilters);
  // The two sides are read at different times: before is fixed at the first render, while getState
  // runs only when the report is made and so sees the final filters.
  useEffect(() => {
    filters.keepReport(() => reportFilters(before, store.getState()));
  }, [filters, before, store]);

  // The facets can change with each reply. If the open one is gone, the first takes its place;
  // with no facets at all the option column stays empty.
  const facet = facets.find(({ filterFacetField }) => filterFacetField === openField) ?? facets[0];
  const options = asRecords(facet?.filterOptions);
  // An option is recognised by its value alone, here and in toggle, so a value has to be unique
  // across all facets.
  const isChosen = ({ value }: FilterOption) => allFilters.some(({ filterQuery }) => filterQuery === value);

  // Expects the complete set of filters, not just the one that changed.
  const handBack = (chosen: AppliedFilter[]) =>
    filters.receive({ filterStatus: AppConstant.FILTER_APPLIED, allFilters: chosen });

  // With A and B applied, a tap on B hands back A alone, and a tap on C hands back A, B and C.
  // Only an added filter is passed to noteChoice, and that happens before the list is filtered
  // anew.
  const toggle = ({ filterFacetField = '', filterName }: FilterFacet, { value = '' }: FilterOption) => {
    const chosen = allFilters.find(({ filterQuery }) => filterQuery === value);
    if (chosen) handBack(allFilters.filter((applied) => applied !== chosen));
    else {
      // The facet's field goes into filterTag because FilterSubListItem counts the chosen options
      // by it.
      const added = { filterTag: filterFacetField, filterQuery: value, filterName };
      filters.noteChoice(added);
      handBack([...allFilters, added]);
    }
  };

  // Both buttons end here. The taps have already filtered the list, so Close undoes nothing; the
  // current filters are handed back once more before the sheet goes.
  const close = () => {
    handBack(allFilters);
    filters.explainCounts();
    filters.closeSheet();
  };

  // The option list is keyed by the facet's field, so another facet starts with a fresh list
  // instead of the old scroll position. It needs extraData because the ticks depend on allFilters,
  // which is not part of its data.
  return (
    <View style={[giftStyle.filterPopUpContainer, styles.panel]}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, filterStyle.filterPopupTitle]}>
        {`${String.filter} `}
        <Text style={textStyle.mGrey5}>{`(${total} Gifts available)`}</Text>
      </Text>
      <View style={filterStyle.filterR2Container}>
        <ScrollView role="tablist" nestedScrollEnabled style={styles.facets}>
          {facets.map((entry) => (
            <FilterSubListItem
              key={entry.filterFacetField}
              facet={entry}
              isOpen={entry === facet}
              allFilters={allFilters}
              onPress={() => setOpenField(entry.filterFacetField ?? '')}
            />
          ))}
        </ScrollView>
        <View style={styles.options}>
          {facet && (
            <FlashList
              key={facet.filterFacetField}
              data={options}
              extraData={allFilters}
              nestedScrollEnabled
              renderItem={({ item }) => (
                <FilterVarientItem
                  option={item}
                  facetField={facet.filterFacetField}
                  isChosen={isChosen(item)}
                  onPress={() => toggle(facet, item)}
                />
              )}
            />
          )}
        </View>
      </View>
      <View style={[filterStyle.filterR2Bottom, styles.buttons]}>
        <ButtonVLR look="second" title="Close" onPress={close} style={styles.button} />
        <ButtonVLR look="main" title="Apply" onPress={close} style={styles.button} />
      </View>
      {isLoading && <Busy />}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { backgroundColor: Color.WHITE },
  unseen: { opacity: 0 },
  facets: { flexGrow: 0, flexShrink: 0, width: '43%', borderRightWidth: 1, borderRightColor: Color.DIVIDER },
  options: { flex: 1 },
  buttons: { gap: 12, borderTopWidth: 1, borderTopColor: Color.GREY_2 },
  button: { flex: 1 },
});
