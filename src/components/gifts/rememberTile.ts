import { notePreview } from '@/base/giftPreviews';
import type { PriceRecord } from '@/base/product';
import { asRecord, asText, type LooseRecord } from '@/base/records';

/** Keeps what the tile shows, for the gift's page to begin with. The fields are those of `readPrices`. */
export const rememberTile = (gift: LooseRecord, sellingField: string, struckField: string): void => {
  const price = asRecord(gift.price);
  const shown = { price: price[sellingField], listPrice: price[struckField] } as PriceRecord;
  notePreview(asText(gift.productId), {
    name: asText(gift.productName),
    picture: asText(asRecord(gift.productImage).path),
    price: shown,
  });
};
