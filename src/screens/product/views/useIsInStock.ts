import { useAppSelector } from '@/store/store';

/** A gift that the shop says nothing of is there. */
export const useIsInStock = (): boolean =>
  useAppSelector(({ pdp }) => (pdp.productStock[pdp.productDetails?.productId ?? ''] ?? 'Y') === 'Y');
