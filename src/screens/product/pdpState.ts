import type { StoreApi } from 'zustand';
import type { ProductPageRequest } from '@/base/productPageRequest';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import type { AppConstant } from '@/config/constants';
import type { Offer } from './offers';
import type { Form } from './twins';

export type Press = typeof AppConstant.ADDTOCART | typeof AppConstant.BUYNOW;

/**
 * What the page itself knows. The gift, its place, day, price and what makes it personal stand in the store, which
 * several screens share: nothing of that is copied here.
 */
export interface PdpPageState {
  /** The gift that the page is about: the one it was opened with, or one that was picked on it since. */
  param: ProductPageRequest;
  /** The last one that came from another screen: it tells where the shopper found the page. */
  routeParam: ProductPageRequest;
  /** The store holds this page's gift. A page that lies beneath another one's gift shows only what it remembers. */
  isInCharge: boolean;

  /** The free card, once it is written. */
  messagecardDetails?: WrittenMessageCard;
  /**
   * A press on one of the order buttons while days and prices were on their way, with what the page said then. It counts
   * once they are here, unless the shopper chooses otherwise or leaves.
   */
  pressed?: { press: Press; price: string; arrival: string };
  /** The gift is on its way into the cart. */
  isOrdering: boolean;
  /** A gift that arrives as a file is still to be reported with its order; its own page may do so before. */
  callCDP: boolean;

  /** A form of the gift that was tapped and is still to come. */
  formAskedFor?: Form;

  /** Points at the missing day of a gift that goes abroad. */
  dateTimeErrorIntl: boolean;
  /** The gift as it went to the cart from here, perhaps in several sizes and to several places. */
  sent: { gift: Record<'baseProductId' | 'productId' | 'pincode', unknown>; isInCart: boolean }[];

  /** Address of the shopper's own photo that stands large over the page. */
  shownPhoto?: string;

  /** Missing until they have come, and when there are none. */
  offersAvailable?: Offer[];
  /** The hint about the faster way of delivery is up. */
  toolTipVisible: boolean;
}

export type PdpPageStore = StoreApi<PdpPageState>;

/** What belongs to one gift and ends with it. */
export const ofOneGift = {
  messagecardDetails: undefined,
  pressed: undefined,
  formAskedFor: undefined,
  dateTimeErrorIntl: false,
  sent: [],
} satisfies Partial<PdpPageState>;

export const newPdpPageState = (param: ProductPageRequest): PdpPageState => ({
  param,
  routeParam: param,
  isInCharge: false,
  ...ofOneGift,
  isOrdering: false,
  callCDP: true,
  toolTipVisible: false,
});
