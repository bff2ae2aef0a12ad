import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import type { ProductDetails } from '@/base/product';
import { asList, asRecord, asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import { MM_DD_YYYY_FORMAT } from './dateFormats';
import { getCurrentDate, getDateDiffrence } from './days';

/**
 * A list that is kept as JSON text. Each change reads the list and writes it back, so changes wait for each other:
 * two at once would lose one.
 */
const storedList = <Entry>(key: string, tag: string, readEntry: (value: unknown) => Entry) => {
  let lastChange = Promise.resolve();

  /** Nothing when no list is stored. */
  const read = async (): Promise<Entry[] | undefined> => {
    const text = await Preferences.getItem(key);
    return text ? asList(parseJson(text, tag, [])).map(readEntry) : undefined;
  };
  /** A change that gives no list leaves what is stored. */
  const change = (changed: (list: Entry[] | undefined) => Entry[] | undefined): Promise<void> => {
    lastChange = lastChange.then(async () => {
      const list = changed(await read());
      if (list) await Preferences.setItem(key, JSON.stringify(list));
    });
    return lastChange;
  };
  return { read, change };
};

/** A gift that the shopper looked at lately, with the catalogue and category it was opened from. */
interface RecentlyViewedEntry {
  productId: string;
  /** The last visit, "MM-DD-YYYY". */
  date: string;
  prodCatalogId: string;
  prodCategoryId: string;
}

const MOST_VIEWED = 30;
const DAYS_KEPT = 30;

const recentlyViewed = storedList(
  Preferences.RECENTLY_VIEWED_LIST,
  'RECENTLY_VIEWED_LIST',
  (value): RecentlyViewedEntry => {
    const entry = asRecord(value);
    return {
      productId: asText(entry.productId),
      date: asText(entry.date),
      prodCatalogId: asText(entry.prodCatalogId),
      prodCategoryId: asText(entry.prodCategoryId),
    };
  },
);

/** The id that the page was opened with wins over the id of the gift itself. */
export const saveProductAsRecentlyViewed = async (
  product: ProductDetails | undefined,
  categoryId = '',
  productId = '',
): Promise<void> => {
  if (!product) {
    logError('saveProductAsRecentlyViewed', 'no product');
    return;
  }
  const viewed: RecentlyViewedEntry = {
    productId: productId || asText(product.productId),
    date: getCurrentDate(MM_DD_YYYY_FORMAT),
    prodCatalogId: asText(product.catalogId),
    prodCategoryId: categoryId,
  };
  await recentlyViewed.change((list = []) => {
    const others = list.filter(
      (entry) =>
        entry.productId !== viewed.productId && getDateDiffrence(entry.date, MM_DD_YYYY_FORMAT) <= DAYS_KEPT,
    );
    return [viewed, ...others].slice(0, MOST_VIEWED);
  });
};

/** The ids joined by ",", the last one seen first. */
export const getProductRecentlyViewed = async (): Promise<string> =>
  ((await recentlyViewed.read()) ?? []).map(({ productId }) => productId).join(',');

/** Where the gift was found when it was last seen; nothing for one that was not. */
export const getCatalogAndCategoryIdRecentlyViewed = async (
  productId: string,
): Promise<Partial<RecentlyViewedEntry> | undefined> => {
  const list = await recentlyViewed.read();
  return list ? list.find((entry) => entry.productId === productId) : {};
};

/** Gifts that were put into the cart again from an earlier order, until the next order is paid. */
const giftAgain = storedList(Preferences.GIFT_AGAIN_PRODUCTS, 'GIFT_AGAIN_PRODUCTS', asText);

export const addGiftAgainProductID = (productId: string): Promise<void> =>
  giftAgain.change((ids = []) => [...new Set([...ids, productId])]);

export const deleteGiftAgainProductID = (productId: string): Promise<void> =>
  giftAgain.change((ids) => ids?.filter((id) => id !== productId));

/** The gifts that are left in the cart's list when one is deleted. */
export const filterCartProductIds = <Gift extends { productId?: string }>(
  gifts: Gift[],
  productId: string,
): Gift[] => gifts.filter((gift) => gift.productId !== productId);
