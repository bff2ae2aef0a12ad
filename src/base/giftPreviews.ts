import type { PriceRecord } from './product';

/** What the shopper has already seen of a gift. Its page shows it at once, until the gift itself has come. */
export interface GiftPreview {
  name: string;
  /** Address of its picture, as the list has loaded it. */
  picture: string;
  price: PriceRecord;
}

const previews = new Map<string, GiftPreview>();

export const notePreview = (productId: string, preview: GiftPreview): void => {
  previews.set(productId, preview);
};

export const previewOf = (productId = ''): GiftPreview | undefined => previews.get(productId);
