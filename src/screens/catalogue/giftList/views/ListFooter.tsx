import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { useGiftList, useGiftListState } from '../giftListContext';
import { hasMorePages } from '../giftListState';

/** The end of what has come: more is on its way, or can be asked for again. */
export const ListFooter = () => {
  const { pages } = useGiftList();
  const hasFailed = useGiftListState((state) => state.failedPage !== undefined);
  const hasMore = useGiftListState(hasMorePages);
  if (hasFailed) return <LoadFailed part="The next gifts" onRetry={pages.retry} />;
  return hasMore ? <LoaderFooter /> : null;
};
