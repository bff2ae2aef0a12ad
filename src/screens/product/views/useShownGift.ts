import { type GiftPreview, previewOf } from '@/base/giftPreviews';
import type { ProductDetails } from '@/base/product';
import { useAppSelector } from '@/store/store';
import { usePdpState } from '../pdpContext';

/**
 * The page's gift as far as it is known: what the shopper has seen of it in a list, and the gift itself once it has
 * come. Everything below name and price is drawn for the gift itself only.
 */
export const useShownGift = (): { gift?: ProductDetails; preview?: GiftPreview } => {
  const isInCharge = usePdpState((state) => state.isInCharge);
  const productId = usePdpState((state) => state.param.productId);
  const gift = useAppSelector(({ pdp }) => pdp.productDetails);
  return { gift: isInCharge && gift?.productId ? gift : undefined, preview: previewOf(productId) };
};
