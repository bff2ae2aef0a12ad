import BottomPopUp from '@/components/sheets/BottomPopUp';
import { useGiftList, useGiftListState } from '../giftListContext';
import { GiftFilterModal } from './GiftFilterModal';
import { SortDialog } from './SortDialog';

export const SortSheet = () => {
  const { filters } = useGiftList();
  const isOpen = useGiftListState((state) => state.sortDialogVisible);
  const options = useGiftListState((state) => state.sortOptions);
  const position = useGiftListState((state) => state.selectedSortPosition);
  return (
    <BottomPopUp isVisible={isOpen} closeModal={filters.closeSort}>
      <SortDialog data={options} selectedSortPosition={position} onApply={filters.sortBy} />
    </BottomPopUp>
  );
};

export const FilterSheet = () => {
  const { filters } = useGiftList();
  const isOpen = useGiftListState((state) => state.r2FilterModalVisible);
  return (
    <BottomPopUp isVisible={isOpen} closeModal={filters.dismissSheet}>
      <GiftFilterModal />
    </BottomPopUp>
  );
};
