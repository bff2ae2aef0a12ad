import type { ClassicFacet, ClassicFilterResult } from '@/base/giftFilters';
import type { GiftSubFilterScreenParams } from '@/base/routes/listsAndDates';
import { testNavigation } from '../../../../scripts/testNavigation';
import { findCities } from './choice';
import { GiftFilterModel } from './giftFilterModel';
import { GiftSubFilterModel } from './giftSubFilterModel';

/**
 * Makes one group without a name. The text is the value in capitals, so a mark read from an option
 * can be told from the query itself.
 */
const facet = (filterFacetField: string, ...values: string[]): ClassicFacet => ({
  filterFacetField,
  filterOptions: [{ value: values.map((value) => ({ text: value.toUpperCase(), value })) }],
});
/**
 * Both facets have an option "low", which shows that a mark depends on the field and not on the
 * value alone.
 */
const price = facet('listprice', 'low', 'high');
const occasion = facet('occasion', 'birthday', 'low');

const openFilters = (filterTag: string, filterQuery: string) => {
  const { navigation, went } = testNavigation();
  const results: ClassicFilterResult[] = [];
  const filters = new GiftFilterModel(
    {
      tempFilterOptions: [price, occasion],
      filterTag,
      filterQuery,
      onResultReceived: (result) => results.push(result),
    },
    navigation,
  );
  const openOptions = (about: ClassicFacet) => {
    filters.openFacet(about);
    // An entry of went holds the method, the route name and the params, hence index 2. Popping it
    // also takes the push off the record, so later checks see only the navigation that follows.
    const params = went.pop()?.[2] as GiftSubFilterScreenParams;
    return new GiftSubFilterModel(params, navigation);
  };
  /** The choices handed back, with the options that are marked in them. */
  const handedBack = () =>
    results.map(({ filterStatus, filterTag: tag, filterQuery: query, tempFilterOptions }) => {
      const options = tempFilterOptions.flatMap((entry) => entry.filterOptions?.[0]?.value ?? []);
      const marked = options.filter(({ selected }) => selected).map(({ text }) => text);
      return [filterStatus, tag, query, ...marked];
    });
  return { filters, openOptions, handedBack, went };
};

test('the last choice of all facets counts, and applying it closes both pages', () => {
  const { openOptions, handedBack, went } = openFilters('', '');
  const prices = openOptions(price);
  prices.choose({ value: 'high' });
  // Closing without applying hands the choice to the first model only, so the list has heard
  // nothing yet.
  prices.close();
  expect(handedBack()).toEqual([]);

  const occasions = openOptions(occasion);
  occasions.choose({ value: 'low' });
  occasions.apply();
  // The earlier "high" is gone, as one choice replaces the other, and only the "low" of the
  // occasion is marked, not that of the price.
  expect(handedBack()).toEqual([[1, 'occasion', 'low', 'LOW']]);
  expect(went).toEqual([['popTo', 'GiftFilterScreen', expect.anything()], ['goBack']]);
});

test('looking at another facet changes nothing', () => {
  const { filters, openOptions, handedBack } = openFilters('listprice', 'low');
  openOptions(occasion).close();
  filters.apply();
  filters.back();
  // Applying and going back hand over the same choice; only the status differs, 1 for applied and
  // 0 for not.
  expect(handedBack()).toEqual([
    [1, 'listprice', 'low', 'LOW'],
    [0, 'listprice', 'low', 'LOW'],
  ]);
});

test('cities are found by any part of their name', () => {
  const cities = [{ text: 'Bangalore' }, { text: 'Durban' }, { text: 'Pune' }];
  // Both sides are compared in capitals: "BAN" is in "BANGALORE" and at the end of "DURBAN", but
  // not in "PUNE".
  expect(findCities(cities, 'bAn')).toEqual(cities.slice(0, 2));
});
