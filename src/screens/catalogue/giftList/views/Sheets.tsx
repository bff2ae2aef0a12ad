/*
 * Puts the sort choices and the filter form into the page's sheets, each found by its name in the
 * shared `sheets`. Content is passed as a function, which leaves it to the sheet when to build it.
 * Only the filter sheet reports that it has closed.
 */
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { useGiftList, useGiftListState } from '../giftListContext';
import { GiftFilterModal } from './GiftFilterModal';
import { SortDialog } from './SortDialog';

export const SortSheet = () => {
  const { filters, sheets } = useGiftList();
  const options = useGiftListState((state) => state.sortOptions);
  const position = useGiftListState((state) => state.selectedSortPosition);
  return (
    <PageSheet sheets={sheets} name="sort" label={String.sort_by}>
      {() => <SortDialog data={options} selectedSortPosition={position} onApply={filters.sortBy} />}
    </PageSheet>
  );
};

export const FilterSheet = () => {
  const { filters, sheets } = useGiftList();
  return (
    <PageSheet sheets={sheets} name="filter" label={String.filter} onClosed={filters.sheetClosed}>
      {() => <GiftFilterModal />}
    </PageSheet>
  );
};
