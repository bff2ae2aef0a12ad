import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes } from '@/base/navigation';
import type { LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { getCatalogAndCategoryIdRecentlyViewed } from './storedProducts';

/** What a product list hears when the shopper comes back from a gift with another place of delivery. */
export interface PlaceChange {
  pinCode: string;
  delivery_location: string;
  isRefresh: true;
  fromPDP?: true;
  /** The gift is sold abroad. */
  intl: boolean;
  /** Set for the list of gifts for today. */
  productCategoryId?: string;
}

/** Which gift the product page shows and how it was opened: the parameter `param` of the route "Pdp". */
export interface ProductPageRequest {
  productId?: string;
  /** "<catalogue>/<name on the site>"; finds the gift where its id is not known. */
  urlIdentifier?: string;
  currencyUomId: 'INR';
  /** "" and "india" make the page ask for a pincode, all others for a city. */
  catalogId: string;
  categoryId?: string;
  /** Name of the page before, for analytics. */
  fromScreen?: string;
  /** The gift's page on the site, for sharing. */
  url?: string;
  /** Place in the list before, counted from 1; 0 for none. */
  pos?: number;
  isFrom?: string;
  isSameDayDelivery?: 'Y';
  backToPlp?: (change: PlaceChange) => void;
  /** Takes the request for other gifts when the page goes back to its list. */
  getDatafromPDP?: (request: LooseRecord) => void;
  /** "plp" when a product list lies beneath. */
  previousScreen?: string;
  isWidgetAddedFrom?: string;
  /** Going back leads to the home page. */
  isFromDeepLink?: boolean;
  /** The gift was in an earlier order. */
  isGiftAgain?: boolean;
  /** The place chosen in the address form, which opens the page again. */
  pincode?: string;
  city?: string;
  estimatedDeliveryDate?: string;
  widgetName?: string;
  deliveryFrom?: string;
}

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

export const YouMayAlsoLikeTomoveToPDP = (
  { productId, pos = 0 }: ProductTile,
  navigation: Navigation,
  catalogId = '',
  categoryId = '',
): void => {
  const param: ProductPageRequest = {
    productId,
    currencyUomId: 'INR',
    catalogId,
    categoryId,
    fromScreen: AppConstant.PLP,
    widgetName: AppConstant.you_may_also_like,
    pos,
  };
  navigation.navigate('Pdp', { param });
};
