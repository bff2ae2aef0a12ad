/*
 * Checks the facet helpers on plain values, and the list's filters on lists opened against a shop
 * that is started once for all tests. The list tests hand a result to `filters.receive`, let the
 * world rest, then read the `fq` values of the requests in `world.asked`. That log is shared, so a
 * test empties it first or looks at its last entry.
 */
import type { GiftFilterScreenParams } from '@/base/routes/listsAndDates';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { offeredFacets, quickFilterLabel, readFacets, readQuickFilters } from './facets';
import { startListShop } from './testLists';

let world: Awaited<ReturnType<typeof startListShop>>;
beforeAll(async () => {
  world = await startListShop();
});
afterAll(() => world.shop.close());

const { FILTER_APPLIED } = AppConstant;

test.each([
  ['listprice', '500TO999', '₹500 TO ₹999'],
  ['listprice', '2000TO*', '₹2000 AND ABOVE'],
  ['badge', 'BEST seller', 'Best seller'],
  ['badge', '', ''],
])('the quick filter %s:%s reads "%s"', (facet, value, label) => {
  expect(quickFilterLabel(facet, value)).toBe(label);
});

test('a quick filter without a value to filter by is left out, and the others stay', () => {
  const facetOptions = [
    { value: 'Bestseller' },
    { displayName: 'New' },
    { value: { from: 5 } },
    { value: '' },
  ];
  // The first two entries are skipped, so only what follows them is compared. Of the four options,
  // the ones with no value, an object or "" must drop out without taking 'Bestseller' along.
  const [, , ...pills] = readQuickFilters([{ facetFieldName: 'badge', facetOptions }]);
  expect(pills).toEqual([{ facetFieldName: 'badge', value: 'Bestseller' }]);
});

test('a facet that only the shop needs is not offered', () => {
  const facets = [{ facetFieldName: 'product_type_tags_relation' }, { facetFieldName: 'rating' }];
  expect(offeredFacets(readFacets(facets, true))).toMatchObject([{ filterFacetField: 'rating' }]);
});

test('closing the filter sheet loads nothing new unless the filters have changed', async () => {
  const { list, leave } = world.openList({ productCategoryId: 'cakes' });
  await world.rest();
  // Drops the requests of the opening. `apply` returns everything asked since then, so an
  // unchanged result means that nothing was loaded.
  world.asked.length = 0;
  const apply = async (...values: string[]) => {
    const allFilters = values.map((filterQuery) => ({ filterTag: 'listprice', filterQuery }));
    list.filters.receive({ filterStatus: FILTER_APPLIED, allFilters });
    await world.rest();
    // A request without filters has no `fq` and shows as '', which is the second entry after the
    // filter is taken back.
    return world.asked.map((query) => query.getAll('fq').join());
  };
  expect(await apply()).toEqual([]);
  expect(await apply('500TO999')).toEqual(['listprice:500TO999']);
  expect(await apply('500TO999')).toEqual(['listprice:500TO999']);
  expect(await apply()).toEqual(['listprice:500TO999', '']);
  leave();
});

test('the classic filter screen gets its options in groups, and its choice narrows the list', async () => {
  // The new state reads the platform switches, so this has to come before `openList`. With
  // `isPlpListR2` true, `openFilters` would open the sheet instead of navigating.
  FeatureControl.setR2Configuration({});
  const { list, went, leave, state } = world.openList({ productCategoryId: 'cakes' });
  await world.rest();
  list.filters.openFilters();
  const [[, screen, params] = []] = went;
  const { tempFilterOptions } = params as GiftFilterScreenParams;
  const option = expect.objectContaining({ text: '500 to 999', value: '500TO999' });
  expect([screen, tempFilterOptions[0]]).toMatchObject([
    'GiftFilterScreen',
    { filterFacetField: 'listprice', filterOptions: [{ value: expect.arrayContaining([option]) }] },
  ]);
  const all = state().totalResults;
  const choice = { filterTag: 'listprice', filterQuery: '500TO999', tempFilterOptions };
  list.filters.receive({ filterStatus: FILTER_APPLIED, ...choice });
  await world.rest();
  expect(world.asked.at(-1)?.getAll('fq')).toEqual(['listprice:500TO999']);
  // An empty `filterQuery` becomes an empty list of filters, so the same facet now restores the
  // first total.
  list.filters.receive({ filterStatus: FILTER_APPLIED, ...choice, filterQuery: '' });
  await world.rest();
  expect([state().allFilters, state().totalResults]).toEqual([[], all]);
  leave();
});
