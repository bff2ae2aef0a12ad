/** A filter that narrows a list of gifts. */
export interface AppliedFilter {
  /** The facet's field. */
  filterTag: string;
  /** The value of its option. */
  filterQuery: string;
  /** The facet as shoppers know it; not known for quick filters. */
  filterName?: string;
}

/** One choice on the filter screens of the classic back end. */
export interface ClassicFilterOption {
  /** The label. */
  text?: string;
  value?: string;
  parentTypeId?: string;
  selected?: boolean;
}

export interface ClassicFilterGroup {
  parentTypeId?: string;
  value: ClassicFilterOption[];
}

/** Something that gifts can be narrowed by on those screens. */
export interface ClassicFacet {
  /** "CITY_TAGS" for the cities, which can be searched. */
  filterFacetField?: string;
  filterName?: string;
  filterOptions?: ClassicFilterGroup[];
}

/** What those screens hand back: their facets and the one choice. */
export interface ClassicFilterResult {
  /** NO_FILTER (the shopper went back) or FILTER_APPLIED of `AppConstant`. */
  filterStatus: 0 | 1;
  tempFilterOptions: ClassicFacet[];
  filterTag: string;
  /** "" takes the filter back. */
  filterQuery: string;
}
