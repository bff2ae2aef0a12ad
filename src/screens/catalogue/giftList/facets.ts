import type { ClassicFilterGroup, ClassicFilterOption } from '@/base/giftFilters';
import { asRecords, asText, type LooseRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { priceText } from '@/utils/prices';
import type { GiftListState } from './giftListState';
import type { FilterFacet, QuickFilterPill } from './records';

/** Says which kinds of gifts belong together; nobody filters by it. */
const HIDDEN_FACET = 'product_type_tags_relation';

/** The facets that a shopper can choose from. */
export const offeredFacets = (facets: FilterFacet[]): FilterFacet[] =>
  facets.filter(({ filterFacetField = '' }) => {
    return filterFacetField !== HIDDEN_FACET && !FeatureControl.hideFiltersForR2.includes(filterFacetField);
  });

/** The options by their parent, in the order in which the parents first come up. */
const grouped = (options: ClassicFilterOption[]): ClassicFilterGroup[] => {
  const groups = new Map<string, ClassicFilterOption[]>();
  for (const option of options) {
    const parent = asText(option.parentTypeId).toLowerCase();
    groups.set(parent, [...(groups.get(parent) ?? []), option]);
  }
  return [...groups.values()].map((value) => ({ parentTypeId: value[0]?.parentTypeId, value }));
};

/** The classic screens know an option's label as `text`. */
const classicOptions = ({ filterOptions, facetOptions }: LooseRecord): ClassicFilterOption[] =>
  filterOptions
    ? asRecords(filterOptions)
    : asRecords(facetOptions).map((option) => ({ ...option, text: asText(option.displayName) }));

/** The facets of a reply, for the filter sheet or for the classic filter screens. */
export const readFacets = (facets: unknown, isForSheet: boolean): FilterFacet[] =>
  asRecords(facets).map((facet) => ({
    filterFacetField: asText(facet.facetFieldName ?? facet.filterFacetField),
    filterName: asText(facet.facetFieldDisplayName ?? facet.filterName),
    filterOptions: isForSheet ? asRecords(facet.facetOptions) : grouped(classicOptions(facet)),
  }));

/** The row above the gifts: sort, filter, and each option that the reply proposes and one can filter by. */
export const readQuickFilters = (facets: unknown): QuickFilterPill[] => [
  { type: 'sort' },
  { type: 'filter' },
  ...asRecords(facets).flatMap(({ facetFieldName, facetOptions }) =>
    asRecords(facetOptions).flatMap(({ value, ...option }) =>
      value && typeof value === 'string'
        ? [{ ...option, value, type: undefined, facetFieldName: asText(facetFieldName) }]
        : [],
    ),
  ),
];

/** "500TO999" as "₹500 TO ₹999", and "2000TO*" as "₹2000 AND ABOVE". */
const priceRange = (value: string): string => {
  const [from = '', to = ''] = value.split('TO');
  const upTo = Number.parseInt(to, 10);
  const end = Number.isNaN(upTo) ? ' AND ABOVE' : ` TO ${priceText(upTo)}`;
  return `${priceText(Number.parseInt(from, 10))}${end}`;
};

/** What an option of the row above the gifts is called. */
export const quickFilterLabel = (facetFieldName: string, value: string): string =>
  facetFieldName === 'listprice'
    ? priceRange(value)
    : value.charAt(0).toUpperCase() + value.slice(1).toLowerCase();

/** What analytics is told about the filters in force: a facet with several options names the last one. */
export const filterRecord = ({
  categoryId,
  allFilters,
}: Pick<GiftListState, 'categoryId' | 'allFilters'>) => ({
  page: categoryId,
  device: 'app',
  attributes: [...new Set(allFilters.map(({ filterTag }) => filterTag))],
  filters: Object.fromEntries(allFilters.map(({ filterTag, filterQuery }) => [filterTag, filterQuery])),
});
