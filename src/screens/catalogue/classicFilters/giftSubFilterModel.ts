/*
 * Keeps what the shopper picks in one facet, along with the open group and the typed city search.
 * Picks stay here until handBack sends them, with their marks, through the callback in the params.
 * That happens on APPLY and again whenever the page closes, so the receiver has to cope with both.
 */
import type { ClassicFilterOption } from '@/base/giftFilters';
import type { GiftSubFilterScreenParams } from '@/base/routes/listsAndDates';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { ScreenModel } from '../../screenModel';
import { type Choice, resultOf } from './choice';

const { SUBFILTER, FILTER_APPLIED, NO_FILTER } = AppConstant;

interface SubFilterState extends Choice {
  /** The open group; -1 for none. */
  selectedPosition: number;
  /** Looks for a city. */
  searchedText: string;
}

/** The options of one facet, of which the shopper takes one. */
export class GiftSubFilterModel extends ScreenModel<SubFilterState> {
  constructor(
    private readonly params: GiftSubFilterScreenParams,
    navigation: ScreenNavigation,
  ) {
    const { filterTag = '', filterQuery = '' } = params;
    super({ filterTag, filterQuery, selectedPosition: -1, searchedText: '' }, navigation);
    // It may be swiped away.
    this.untilClosed(() => this.handBack(NO_FILTER));
  }

  protected override get pageName(): string {
    return SUBFILTER;
  }

  /**
   * Pressing the open group closes it: with position 2 open, 2 gives -1, while 0 gives 0.
   */
  toggleGroup = (position: number): void =>
    this.set({ selectedPosition: position === this.state.selectedPosition ? -1 : position });

  search = (searchedText: string): void => this.set({ searchedText });

  /**
   * Tag and query are set together, so a choice from another facet is replaced as a whole. An
   * option without a value gives "", which counts as no filter.
   */
  choose = ({ value: filterQuery = '' }: ClassicFilterOption): void =>
    this.set({ filterTag: this.params.currentFilter.filterFacetField ?? '', filterQuery });

  /** The page beneath closes both. */
  apply = (): void => this.handBack(FILTER_APPLIED);

  /**
   * Does not navigate; with FILTER_APPLIED the receiver closes the pages, otherwise this one is
   * closing already.
   */
  private handBack(status: typeof FILTER_APPLIED | typeof NO_FILTER): void {
    this.params.onResultReceived(resultOf(status, this.params.tempFilterOptions, this.state));
  }
}
