import { asRecords, asText, type LooseRecord } from '@/base/records';
import type { GiftListScreenParams, MenuCategory } from '@/base/routes/listsAndDates';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';

const readEntries = (entries: unknown): MenuCategory[] =>
  asRecords(entries).map((entry) => ({
    productCategoryId: asText(entry.productCategoryId),
    categoryName: asText(entry.categoryName),
    childCategoryLists: readEntries(entry.childCategoryLists),
    parentProductCategoryId: asText(entry.parentProductCategoryId),
    imageSource: asText(entry.imageSource),
    imageUrl: asText(entry.imageUrl),
    promo: asText(entry.promo),
    shopByCat: asText(entry.shopByCat),
  }));

/** The entries of one of the menu's two groups, which are known by their ids in any case. */
export const filterListData = (menu: LooseRecord[], groupId: string): MenuCategory[] => {
  const group = menu.find(({ productCategoryId }) => asText(productCategoryId).toLowerCase() === groupId);
  return readEntries(group?.childCategoryLists);
};

/** The list of gifts behind an entry. "uk/flowers" belongs to the catalogue "uk". */
export const listOf = ({ productCategoryId, categoryName }: MenuCategory): GiftListScreenParams => {
  const [start = ''] = productCategoryId.split('/');
  return {
    productCategoryId,
    title: categoryName,
    catalogId: runValues.countryCatalogIdArray.includes(start) ? start : '',
    fromScreen: AppConstant.BOTTOM_NAV_MENU,
  };
};
