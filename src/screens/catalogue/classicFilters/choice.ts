import type { ClassicFacet, ClassicFilterOption, ClassicFilterResult } from '@/base/giftFilters';

/** The one filter in force: the field of a facet and the value of an option; both "" for none. */
export interface Choice {
  filterTag: string;
  filterQuery: string;
}

export const isChosen = (
  { filterFacetField }: ClassicFacet,
  { value }: ClassicFilterOption,
  { filterTag, filterQuery }: Choice,
): boolean => filterQuery !== '' && filterFacetField === filterTag && value === filterQuery;

/** What a filter page hands back: the choice, also as a mark on its option. */
export const resultOf = (
  filterStatus: ClassicFilterResult['filterStatus'],
  facets: ClassicFacet[],
  choice: Choice,
): ClassicFilterResult => ({
  filterStatus,
  filterTag: choice.filterTag,
  filterQuery: choice.filterQuery,
  tempFilterOptions: facets.map((facet) => ({
    ...facet,
    filterOptions: facet.filterOptions?.map((group) => ({
      ...group,
      value: group.value.map((option) => ({ ...option, selected: isChosen(facet, option, choice) })),
    })),
  })),
});

/** The cities whose name holds the typed text. */
export const findCities = (cities: ClassicFilterOption[], text: string): ClassicFilterOption[] =>
  cities.filter((city) => city.text?.toUpperCase().includes(text.toUpperCase()));
