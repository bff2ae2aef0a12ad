import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes } from '@/base/navigation';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { Preferences } from '@/config/preferences';
import { getCatalogAndCategoryIdRecentlyViewed } from './storedProducts';

type Navigation = Pick<NativeStackNavigationProp<MainRoutes>, 'navigate' | 'replace'>;

interface ProductTile {
  productId: string;
  url?: string;
  pos?: number;
}

/**
 * Opens a gift under the catalogue and category where it was last seen. With `isHandedOver` a product page that is
 * open already shows the gift when the shopper is back on it.
 */
export const moveToPDP = async (
  { productId, url = '', pos = 0 }: ProductTile,
  fromScreen: string,
  navigation: Navigation,
  isReplacing = false,
  isHandedOver = false,
): Promise<void> => {
  const seen = await getCatalogAndCategoryIdRecentlyViewed(productId);
  const param: ProductPageRequest = {
    productId,
    currencyUomId: 'INR',
    catalogId: seen?.prodCatalogId ?? '',
    categoryId: seen?.prodCategoryId ?? '',
    fromScreen,
    url,
    pos,
  };
  if (isReplacing) {
    navigation.replace('Pdp', { param });
    return;
  }
  if (isHandedOver) {
    await Promise.all([
      Preferences.setItem(Preferences.IS_SEARCHED, 'true'),
      Preferences.setItem(Preferences.PRODUCT_ID, productId),
    ]);
  }
  navigation.navigate('Pdp', { param });
};
