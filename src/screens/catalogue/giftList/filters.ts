import type { ScreenNavigation } from '@/components/useScreen';
import type { AppliedFilter } from '@/network/forms/listing';
import type { GiftListStore } from './giftListState';
import type { ListPages } from './loading';
import type { FilterResult, QuickFilterPill, SortOption } from './records';

/** Sorts the list and narrows it. */
export class ListFilters {
  constructor(
    private readonly list: GiftListStore,
    private readonly pages: ListPages,
    private readonly navigation: ScreenNavigation,
  ) {}

  openSort = (): void => {};
  closeSort = (): void => {};
  sortBy = (option: SortOption, position: number): void => {};

  /** For the bar at the bottom: the filter sheet, or the classic filter screen. */
  openFilters = (): void => {};
  /** For the pill above the gifts. */
  openSheet = (): void => {};
  /** For the sheet's own buttons. */
  closeSheet = (): void => {};
  /** For the sheet's frame: a tap beside it, the close icon, the back key. Reports what was filtered. */
  dismissSheet = (): void => {};
  /** The report that a dismissal sends (`filterEventCall`). */
  keepReport = (report: () => void): void => {};
  /** An option was added in the sheet (`singleFilterCalled`). */
  noteChoice = (applied: AppliedFilter): void => {};
  /** Says once a run that numbers may change (`displaySuppressionPopUp`). */
  explainCounts = (): void => {};

  /** Takes what a sheet, a pill or a classic screen hands back (`onResultReceived`). */
  receive = (result: FilterResult): void => {};
  togglePill = (pill: QuickFilterPill): void => {};
  /** Shows everything again. */
  reset = (): void => {};
}
