import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { plp } from '@/analytics/engagement/browsing';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import type { AppliedFilter, ClassicFacet } from '@/base/giftFilters';
import { asText } from '@/base/records';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { showNotice } from '@/platform/alert';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { filterRecord } from './facets';
import type { GiftListStore, ListSheets } from './giftListState';
import type { ListPages } from './loading';
import type { FilterResult, QuickFilterPill, SortOption } from './records';
import type { ListReports } from './reports';

const { PLP, CDP_PLP, FILTER_APPLIED, CLEAR_FILTER } = AppConstant;

const textOf = (filters: AppliedFilter[]): string =>
  JSON.stringify(filters.map(({ filterTag, filterQuery }) => [filterTag, filterQuery]));
const sameFilters = (some: AppliedFilter[], others: AppliedFilter[]): boolean =>
  textOf(some) === textOf(others);

/** Sorts the list and narrows it. */
export class ListFilters {
  private report = (): void => undefined;

  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly reports: ListReports,
    private readonly navigation: ScreenNavigation,
    private readonly sheets: ListSheets,
  ) {}

  openSort = (): void => this.sheets.open('sort');

  sortBy = (option: SortOption, position: number): void => {
    const { level = '', value = '' } = option;
    this.sheets.close('sort');
    this.pages.startOver({ selectedSortPosition: position, sortFields: value });
    AdobeAnalyticsTracker.productSort(level, 'plp:sort');
    CDPAnalyticsTracker.cdp_sorting(level, CDP_PLP);
    plp.sortSelected({ ...this.page(), page_number: 0, updated_sort: level });
  };

  /** For the bar at the bottom. */
  openFilters = (): void => {
    this.openSheet();
    const { categoryId, isPlpListR2 } = this.list.getState();
    if (!isPlpListR2) return;
    CDPAnalyticsTracker.onFilterClick(PLP, { page: categoryId, device: 'app' }, 'Filter_Clicked');
    AdobeAnalyticsTracker.onFilterClick('Filter_Clicked', { pagecategory: categoryId, pageURL: categoryId });
  };

  /** For the pill above the gifts. Lists that the platform does not serve have the classic filter screen. */
  openSheet = (): void => {
    const { isPlpListR2, filterOptions, allFilters } = this.list.getState();
    if (isPlpListR2) {
      this.sheets.open('filter');
      return;
    }
    this.navigation.navigate('GiftFilterScreen', {
      tempFilterOptions: filterOptions as ClassicFacet[],
      filterTag: allFilters[0]?.filterTag ?? '',
      filterQuery: allFilters[0]?.filterQuery ?? '',
      onResultReceived: this.receive,
    });
  };
  closeSheet = (): void => this.sheets.close('filter');
  /** The sheet has gone: reports what was filtered. */
  sheetClosed = (): void => this.report();

  /** The report that follows the sheet. */
  keepReport = (report: () => void): void => {
    this.report = report;
  };

  /** An option was added in the sheet. */
  noteChoice = ({ filterName = '', filterQuery }: AppliedFilter): void =>
    plp.filterSelected({ ...this.page(), filter: `${filterName} : ${filterQuery}` });

  /** Says once a run that the numbers beside the options may change. */
  explainCounts = (): void => {
    if (!store.getState().pdp.showSupressedProductPopUp) return;
    showNotice(String.suppressionInfoToastText);
    store.dispatch(PdpAction.setSupressedProductPopUpStatus());
  };

  /** Takes what the filter sheet or a classic filter screen hands back. */
  receive = (result: FilterResult): void => {
    if (result.filterStatus === CLEAR_FILTER) this.narrow([]);
    if (result.filterStatus !== FILTER_APPLIED) return;
    if (this.list.getState().isPlpListR2) this.narrow(result.allFilters ?? []);
    else this.takeClassicChoice(result);
  };

  togglePill = (pill: QuickFilterPill): void => {
    if (pill.type) return;
    const { allFilters } = this.list.getState();
    const { value: filterQuery, facetFieldName: filterTag } = pill;
    const chosen = allFilters.findIndex((applied) => applied.filterQuery === filterQuery);
    this.narrow(
      chosen < 0
        ? [...allFilters, { filterQuery, filterTag }]
        : allFilters.filter((_, place) => place !== chosen),
    );
  };

  /** Shows everything again that is available: so says the button of a list that the filters have emptied. */
  reset = (): void => {
    const { categoryId, categoryName } = this.list.getState();
    const campaign = String.adobe_vag_pdp_sameplp_allgifts + store.getState().pdp.pinCode;
    AdobeAnalyticsTracker.onClickViewAvailableGifts(campaign, PLP, categoryName);
    CDPAnalyticsTracker.onFilterReset(PLP, { page: categoryId, device: 'app' }, 'Filter_Reset');
    AdobeAnalyticsTracker.onFilterReset('Filter_Reset', { pagecategory: categoryId, pageURL: categoryId });
    this.reports.expectPage();
    this.pages.startOver({ filterApplied: false, allFilters: [], isForPinCode: true });
  };

  private page() {
    return { page_name: this.list.getState().categoryId, page_type: CDP_PLP };
  }

  private narrow(chosen: AppliedFilter[]): void {
    if (!this.apply(chosen)) return;
    CDPAnalyticsTracker.onFilterApply(PLP, filterRecord(this.list.getState()), 'Filter_Applied');
  }

  /** The classic screens know a single filter; one without a value takes it back. */
  private takeClassicChoice({
    filterTag = '',
    filterQuery = '',
    tempFilterOptions = [],
  }: FilterResult): void {
    const facet = tempFilterOptions.find(({ filterFacetField }) => filterFacetField === filterTag);
    const { filterName = '', filterOptions = [] } = facet ?? {};
    const isApplied = this.apply(filterQuery ? [{ filterTag, filterQuery, filterName }] : []);
    if (!isApplied || !filterQuery) return;
    const group = asText(filterOptions[0]?.parentTypeId);
    AdobeAnalyticsTracker.productFilter(`${filterName}-${group}-${filterQuery}`, 'filterby:apply');
  }

  /** The sheet hands back its filters once more when it closes: the same ones change nothing. */
  private apply(chosen: AppliedFilter[]): boolean {
    const { allFilters, failedPage } = this.list.getState();
    if (failedPage === undefined && sameFilters(chosen, allFilters)) return false;
    this.pages.startOver({ filterApplied: chosen.length > 0, allFilters: chosen });
    return true;
  }
}
