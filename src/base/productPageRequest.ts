import type { GiftChosenAnew } from './giftInCart';
import type { WithRequired } from './records';

/** What a product list hears when the shopper comes back from a gift with another place of delivery. */
interface PlaceChange {
  pinCode: string;
  delivery_location: string;
  isRefresh: true;
  fromPDP?: true;
  /** The gift is sold abroad. */
  intl: boolean;
  /** Set for the list of gifts for today. */
  productCategoryId?: string;
}

/** What a product list hears when its gift cannot be had and the shopper asks for others. */
export interface OtherGiftsQuery {
  pinCode: string;
  pageType: 'search';
  catalogId: string;
  filterApplied: boolean;
  productTypeFilter: { filterTag: string; filterQuery: string }[];
  fromScreen: 'pdp';
}

interface ProductPageFields {
  productId?: string;
  /** "<catalogue>/<name on the site>"; finds the gift where its id is not known. */
  urlIdentifier?: string;
  currencyUomId: 'INR';
  /** "" and "india" make the page ask for a pincode, all others for a city. */
  catalogId?: string;
  /** The category that the gift was found in. */
  categoryId?: string;
  /** Name of the page before, for analytics. After "ADD/UPDATE ADDRESS" the gift is loaded for `pincode` and `city`. */
  fromScreen?: string;
  /** The gift's page on the site, for sharing; "" or " " for none. */
  url?: string;
  /** Place in the list before, counted from 1; 0 for none. */
  pos?: number;
  /** "CountryList" when the gift was found through the list of countries. */
  isFrom?: string;
  /** "Y" when a list of gifts for today lies beneath. */
  isSameDayDelivery?: 'Y' | '';
  /** Called on the way back to the list, when the place of delivery has changed. */
  backToPlp?: (change: PlaceChange) => void;
  /** Called when the shopper asks for gifts that can be had; the page then goes back to its list. */
  getDatafromPDP?: (query: OtherGiftsQuery) => void;
  /** Set when a product list lies beneath. */
  previousScreen?: 'plp';
  /** Going back leads to the home page. */
  isFromDeepLink?: boolean;
  /** The gift was in an earlier order. */
  isGiftAgain?: boolean;
  /** The place chosen in the address form, which opens the page again. */
  pincode?: string;
  city?: string;
  /** The gift whose place was to change there: it stays in the cart until the shopper has put another one in. */
  chosenAnew?: GiftChosenAnew;
}

/** Which gift the product page shows and how it was opened. */
export type ProductPageRequest =
  WithRequired<ProductPageFields, 'productId'> | WithRequired<ProductPageFields, 'urlIdentifier'>;
